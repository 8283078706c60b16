#include "zqprotocolstack/events/people/faces.h"

#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/notification.h"

TEST(FaceEvents, Detection) {
  EventContext event = Notification();
  event.UUID = "u1";
  event.CameraID = "c1";
  const std::string data =
      R"({"Sex":"Woman","Age":30,"Angle":[10],"DetectStatus":0,"Attractive":101,"Feature":["Smile","Grin"],"Temp":36.5,
          "FeatureAlarm":[{"AlarmMode":"m"}],"SourceID":"s","EventUUID":5000000000,"GPS":{"Speed":1},"Faces":)" +
      ListOf(11, R"({"nRelativeID":1,"Eye":1,"Mask":2,"Hat":3})") + "}";
  const auto r = Structure<DEV_EVENT_FACEDETECT_INFO>(26, event, data);
  EXPECT_EQ(Values(r->Sex, r->Age, r->Angle[0], r->Angle[2], r->DetectStatus, r->Attractive, r->FaceClarity),
            "2 30 10 0 1 -1 -1");
  EXPECT_EQ(Values(r->FeatureNum, r->Feature[0], r->Feature[1], r->HasTemp, r->Temp), "2 2 0 1 36.5");
  EXPECT_EQ(Values(r->FacesNum, r->Faces[9].RelativeID, r->Eye, r->FaceInfoEx[9].Hat, r->FaceInfoEx[9].Mask),
            "10 1 2 3 3");
  EXPECT_EQ(Values(r->FeatureAlarmNum, r->FeatureAlarm->AlarmMode, r->CameraID, r->GPS->Speed), "1 m c1 1");
  EXPECT_EQ(Values(r->Source->NotificationUUID, r->Source->EventUUID, r->Source->SourceID), "u1 5000000000 s");
  EXPECT_EQ(Structure<DEV_EVENT_FACEDETECT_INFO>(26, event, "{}")->Angle[1], 999);
}

// The three records of one event type.
TEST(FaceEvents, Recognition) {
  const Json::Value events = Tree(R"([{"Code":"FaceRecognition","Data":{"StayEvent":1,"PerFlag":4,
      "Object":{"ObjectID":8,"ObjectUUID":{"uuid":"x"}},"Face":{"Mask":0,"OriginalSize":{"Width":7}},
      "Custom":{"PTZInfo":{"PresetName":"p"}},"IsHighFrequencyAlarm":true,"FrequencyAlarmName":"f",
      "Candidates":[null,{"Similarity":90,"Person":{"GroupName":"staff","NameEX":"Li"}}]}}])");
  const auto read = [&](uint32_t variant) {
    SetEventVariant(279, variant);
    CReqRealPicture request;
    request.ParseEventValue(events);
    SetEventVariant(279, 0);
    EXPECT_EQ(request.m_lstEvents.at(0).type, 279u);
    return std::move(request.m_lstEvents[0]);
  };
  const EventRecord usual = read(0), compact = read(1), candidates = read(2);
  EXPECT_EQ(Values(usual.size, compact.size, candidates.size), "465952 13952 11168");

  const auto& r = *static_cast<DEV_EVENT_FACERECOGNITION_INFO*>(usual.structure.get());
  EXPECT_EQ(Values(r.CandidatesNum, r.Candidates[0].bySimilarity, r.Candidates[0].stPersonInfo.pszGroupName,
                   r.CandidatesExNum, r.CandidatesEx[0].stPersonInfo.pstuPersonInfoExtra->NameEX),
            "1 90 staff 1 Li");
  EXPECT_EQ(Values(r.Object.ObjectID, r.ObjectUUID, r.Face.Mask, r.Face.OriginalWidth, r.Place.PresetName,
                   r.Place.StayEvent, r.PerFlag, r.FrequencyAlarmName, r.RecognitionType),
            "8 x 1 7 p 2 4 f -1");
  const auto& second = *static_cast<DEV_EVENT_FACERECOGNITION_COMPACT_INFO*>(compact.structure.get());
  EXPECT_EQ(Values(second.CandidatesNum, second.Candidates[1].bySimilarity, second.ObjectUUID), "2 90 x");
  const auto& third = *static_cast<DEV_EVENT_FACERECOGNITION_CANDIDATES_INFO*>(candidates.structure.get());
  EXPECT_EQ(Values(third.CandidatesNum, third.Object.ObjectID), "2 8");
}

TEST(FaceEvents, Features) {
  const auto features = Structure<DEV_EVENT_FEATURE_ABSTRACT_INFO>(
      TypeOf<DEV_EVENT_FEATURE_ABSTRACT_INFO>,
      R"({"FeatureVectorList":[{"FeatureErrCode":30,"FeatureVector":{"Length":7}},
          {"FeatureErrCode":0,"FaceAttributes":{"Angle":[1,2,3],"FaceAlignScore":4}}]})");
  const AbstractedFeature *const first = features->FeatureVectorList, *const second = first + 1;
  EXPECT_EQ(Values(features->FeatureVectorListNum, first->FeatureErrCode, first->Length, first->Angle[0],
                   first->FaceAlignScore, second->FeatureErrCode, second->Angle[2], second->FaceAlignScore),
            "2 1 7 999 -1 0 3 4");
}
