/*
 * Checks the records about people: their behaviour, head counts, alarms in banks, and face and
 * body features. Structure merges a JSON text with the notification, and Values joins the members
 * under test into one string. Several tests reuse one notification for many records, so whatever
 * is set on it at the start shows up in the later ones too.
 */
#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/people/counts.h"
#include "zqprotocolstack/events/people/crowds.h"
#include "zqprotocolstack/events/people/duty.h"
#include "zqprotocolstack/events/people/faces.h"
#include "zqprotocolstack/events/people/gestures.h"
#include "zqprotocolstack/events/places/banks.h"
#include "zqprotocolstack/events/scenes/targets.h"

TEST(MonitoredPeopleEvents, Behaviour) {
  EventContext event = Notification();
  // The notification keeps only a raw pointer to this header, so the header has to live until the
  // last Structure call of the test. make_unique zeroes it, which leaves every member not set here
  // at 0.
  const auto header = std::make_unique<PictureNotificationHeader>();
  header->RelatingVideoInfoNum = 1;
  std::strcpy(header->RelatingVideoInfo[0].VideoPath, "r.dav");
  event.Header = header.get();
  const auto sleep = Structure<DEV_EVENT_SLEEP_DETECT_INFO>(
      670, event, R"({"RuleType":["lies","sits"],"MisReport":true,"SceneImage":{"Length":4},"Objects":[{"ObjectID":6}],
                      "DetectRegion":[[1,2],[3],[4,5]]})");
  // HasSceneImage tells whether the JSON had a SceneImage. The incomplete point [3] is skipped, so
  // point 1 is [4,5]. GroupID 3 isn't in the JSON.
  EXPECT_EQ(
      Values(sleep->RuleTypeNum, sleep->RuleType[1], sleep->MisReport, sleep->HasSceneImage, sleep->SceneImage.Length,
             sleep->Objects[0].ObjectID, sleep->DetectRegionNum, sleep->DetectRegion[1].y, sleep->FileInfo.GroupID),
      "2 sits 1 1 4 6 2 5 3");
  const auto walk = Structure<DEV_EVENT_WALK_AROUND_DETECT_INFO>(671, event, "{}");
  // With empty JSON the image is flagged as missing and its index is -1, but the pictures and
  // their key are still there, because they don't come from the JSON.
  EXPECT_EQ(Values(walk->HasSceneImage, walk->SceneImage.IndexInData, walk->Pictures->EncryptKey), "0 -1 key");
  const auto phone = Structure<DEV_EVENT_PLAY_MOBILEPHONE_INFO>(768, event, R"({"Custom":{"GPS":{"Speed":2}}})");
  // The position is found under Custom.GPS, and the related video comes from the header set above,
  // not from the JSON.
  EXPECT_EQ(Values(double(phone->GPS.Speed), phone->RelatingVideoInfoNum, phone->RelatingVideoInfo[0].VideoPath),
            "2 1 r.dav");
  const auto alone = Structure<DEV_EVENT_STAY_ALONE_DETECTION_INFO>(
      624, event, R"({"Human":{"ObjectID":5,"SerialUUID":"u"},"HumanAttributes":{"CoatType":1,"MaskColor":"Red"},
                      "FaceAttributes":{"Age":30},"FaceImage":{"Length":7}})");
  // One JSON object feeds two members: CoatType goes to HumanAttributes, MaskColor to
  // HumanAttributesEx. Only the face image was sent, so the index of the face scene image is -1.
  EXPECT_EQ(Values(alone->Human.ObjectID, alone->Human.SerialUUID, alone->HumanAttributes.CoatType,
                   alone->HumanAttributesEx->MaskColor, alone->FaceAttributes.Age, alone->FaceImage.Length,
                   alone->FaceSceneImage.IndexInData),
            "5 u 1 5 30 7 -1");
  const auto help = Structure<DEV_EVENT_DISTRESS_DETECTION_INFO>(844, event, R"({"Sequence":3,"PresetID":4})");
  EXPECT_EQ(Values(help->Sequence, help->PresetID, help->FileInfo.CountInGroup), "3 4 2");
}

TEST(StandingPeopleEvents, Lists) {
  EventContext event = Notification();
  const auto stand = Structure<DEV_EVENT_MANSTAND_DETECTION_INFO>(
      525, event, R"({"ManList":[{"Center":[3,4],"SerialUUID":"u","BoundingBox":[1,2,3,4]}]})");
  // Action 2 and channel 3 are the notification's values, as the JSON has neither.
  EXPECT_EQ(Values(stand->ManListNum, stand->ManList[0].Center.y, int64_t(stand->ManList[0].BoundingBox.bottom),
                   stand->Action, stand->Common.Channel),
            "1 4 4 2 3");
  const auto count = Structure<DEV_EVENT_MANNUM_DETECTION_INFO>(
      526, event,
      R"({"ManList":[{"BoudingBox":[1,2,3,4]},{"BoudingBox":[1,2,3,4],"BoundingBox":[5,6,7,8]}],
                      "DetectType":9,"PrevNumber":4,"RuleName":"r","RelatedChannels":)" +
          ListOf(300, "7") + "}");
  // The key BoudingBox is read as well, but BoundingBox wins where both are present: the first
  // man's bottom is 4, the second's 8. DetectType 9 is out of range and gives -1. Of 300 channels
  // the extension keeps 256, so index 255 is the last.
  EXPECT_EQ(Values(int64_t(count->ManList[0].BoundingBox.bottom), int64_t(count->ManList[1].BoundingBox.bottom),
                   count->DetectType, count->PrevNumber, count->RuleName, count->Extension->RelatedChannelsNum,
                   count->Extension->RelatedChannels[255]),
            "4 8 -1 4 r 256 7");
}

TEST(FinanceEvents, Alarms) {
  EventContext event = Notification();
  // Shared by the two records below, which both have to read HumanDetectRegion as a list of its
  // own beside DetectRegion.
  const char regions[] = R"({"DetectRegion":[[1,2],[3,4]],"HumanDetectRegion":[[5,6]],"Objects":[{"ObjectID":7}]})";
  const auto goods = Structure<DEV_EVENT_FINANCE_CONTRABAND_DETECT_INFO>(769, event, regions);
  // Two pictures are reported although the JSON names none: they belong to the notification.
  EXPECT_EQ(Values(goods->DetectRegionNum, goods->HumanDetectRegionNum, goods->HumanDetectRegion[0].y,
                   goods->Objects[0].ObjectID, goods->PicturesNum),
            "2 1 6 7 2");
  const auto cash = Structure<DEV_EVENT_FINANCE_CASH_TRANSACTION_INFO>(770, event, regions);
  EXPECT_EQ(Values(cash->HumanDetectRegion[0].y, cash->SceneImage.IndexInData), "6 -1");
  const auto cabinet = Structure<DEV_EVENT_FINANCIAL_CABINET_ALARM_EVENT_INFO>(
      1075, event,
      R"({"UserID":"u","AlarmInfo":{"HumiditySensor":{"Value":40.5,"Unit":"%"},"BatteryLowPower":{"Percent":5}}})");
  // The nested sensors of AlarmInfo become members of the record, and BatteryLowPower shrinks to
  // its Percent. A sensor that was not sent has the value 0, so this value alone doesn't tell a
  // missing sensor from a reading of 0.
  EXPECT_EQ(Values(cabinet->UserID, cabinet->HumiditySensor.Value, cabinet->HumiditySensor.Unit, cabinet->Percent,
                   cabinet->TempSensor.Value),
            "u 40.5 % 5 0");
  EXPECT_EQ(Structure<DEV_EVENT_GOODS_DETECTION_INFO>(829, event, R"({"ObjectType":"Seal"})")->ObjectType, 3);
}

TEST(FaceBodyEvents, Features) {
  EventContext event = Notification();
  const auto r = Structure<DEV_EVENT_FACE_BODY_ANALYSE_INFO>(
      642, event, R"({"GroupID":5,"FaceAttributes":{"Age":9},"BodyImage":{"FilePath":"b"},"HumanObject":{"ObjectID":6},
                      "Candidates":[{"Similarity":80}]})");
  // Only BodyImage was sent, so SceneImage has index -1. A candidate's Similarity ends up in
  // bySimilarity.
  EXPECT_EQ(Values(r->GroupID, r->FaceAttributes.Age, r->BodyImage.FilePath, r->SceneImage.IndexInData,
                   r->HumanObject.ObjectID, r->CandidatesNum, r->Candidates[0].bySimilarity),
            "5 9 b -1 6 1 80");
  EXPECT_EQ(Structure<DEV_EVENT_FACE_BODY_DETECT_INFO>(641, event, R"({"ObjectID":3})")->ObjectID, 3);

  // TypeOf supplies the type number that belongs to the structure, so the two can't disagree here.
  const auto features = Structure<DEV_EVENT_FEATURE_ABSTRACT_INFO>(
      TypeOf<DEV_EVENT_FEATURE_ABSTRACT_INFO>, event,
      R"({"FeatureVectorList":[{"FeatureErrCode":30,"FeatureVector":{"Length":7}},
          {"FeatureErrCode":0,"FaceAttributes":{"Angle":[1,2,3],"FaceAlignScore":4}}]})");
  const AbstractedFeature *const first = features->FeatureVectorList, *const second = first + 1;
  // Error code 30 is stored as 1, while 0 stays 0. The first entry has no face attributes and gets
  // 999 for the angle and -1 for the score, values that differ from a measured 0. The second shows
  // that all three angles are read in order.
  EXPECT_EQ(Values(features->FeatureVectorListNum, first->FeatureErrCode, first->Length, first->Angle[0],
                   first->FaceAlignScore, second->FeatureErrCode, second->Angle[2], second->FaceAlignScore),
            "2 1 7 999 -1 0 3 4");
}
