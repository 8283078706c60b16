#include "zqprotocolstack/events/access/inspection.h"

#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/notification.h"

TEST(InspectionEvents, Packages) {
  using Detection = DEV_EVENT_XRAY_DETECTION_INFO;
  EventContext event = Notification();
  event.PayloadSize = 1234;
  static const char item[] = R"({"Type":"Pistol","Grade":2,"CommonGrade":0,"BoundingBox":[1,2,3,4]})";
  const auto r =
      Structure<Detection>(547, event,
                           R"({"Packet":{"Grade":3},"SlaveViewInside":[{"Grade":9}],"WaybillInfo":[{"Number":"w"}],
                      "BarCodeInfo":[{"Code":["c1","c2"],"Image":{"Length":5}},{"Image":{"Length":5}}],
                      "XRayCustomInfo":[{"ViewType":1,"SerialNumber":"sn"}],"RelatedChannel":{"OutChannel":2},
                      "CutInfo":{"TimeMS":5000000000},"Inside":)" +
                               ListOf(40, item) + "}");
  EXPECT_EQ(Values(r->Grade, r->FirstInsideNum, r->InsideNum, r->pstuInside[39].Type, r->FirstInside[0].TypeText,
                   r->FirstInside[0].Grade, r->FirstInside[0].CommonGrade, r->FirstSlaveViewInside[0].Grade,
                   r->pstuWaybillInfo->Number),
            "-1 32 40 35 Pistol 2 1 -1 w");
  EXPECT_EQ(Values(r->BarCodeInfo[0].CodeNum, r->BarCodeInfo[0].Code[1], r->BarCodeInfo[0].ImageLength,
                   r->BarCodeInfo[1].ImageLength, r->XRayCustomInfo[0].SerialNumber, r->InChannel, r->OutChannel,
                   r->CutTimeMS, r->ImageInfoNum, r->ImageInfo[0].ImageType, r->ImageInfo[0].Length),
            "2 c2 5 0 sn -1 2 5000000000 1 1 1234");
  EXPECT_EQ(Structure<Detection>(547, event, R"({"ImageInfo":[{},{}]})")->ImageInfoNum, 2);

  const auto package = Structure<DEV_EVENT_XRAY_DETECT_PACKAGE_INFO>(
      1099, event, R"({"ModelName":"m","ChannelInfoList":[{"Channel":1,"PartFlag":1,"AppearInfo":{"UTCTimeMS":7},
                       "ImageList":[{"Type":"Color","YOffset":3}],"Inside":[{"SubType":"Gun"}]}],
                       "AllChannelInfoList":{"ImageList":[{"Path":"p"}]}})");
  const XRayPackageChannel& channel = package->ChannelInfoList[0];
  EXPECT_EQ(Values(package->ModelName, package->ImageList[0].Path, channel.PartFlag, channel.UTCTimeMS,
                   channel.ImageList[0].Type, channel.ImageList[0].YOffset, channel.Inside[0].SubType,
                   channel.Inside[0].Grade, package->Action),
            "m p 2 7 2 3 3 -1 2");
}

TEST(InspectionEvents, EncryptedPicture) {
  CReqRealPicture request;
  request.SetPayload("encrypted");
  request.SetPayloadLength(9);
  request.Deserialize(R"({"params":{"info":{"EncryptInfo":{},"Events":[{"Code":"XRayDetection","Data":{}}]}}})", 0);
  ASSERT_EQ(request.m_lstEvents.size(), 1u);
  const auto* r = static_cast<DEV_EVENT_XRAY_DETECTION_INFO*>(request.m_lstEvents[0].structure.get());
  EXPECT_EQ(r->ImageInfo[0].Length, request.GetDecryptedPayload().size());
}

TEST(InspectionEvents, SecurityGate) {
  using Alarm = DEV_EVENT_SECURITY_GATE_PERSON_ALARM_INFO;

  static const char face[] =
      R"({"FaceInfo":{"Sex":"Woman","Emotion":12,"Glass":2,"Mask":1,"Temperature":36.5},
          "Candidates":[{"Similarity":90,"Person":{"Birthday":"2001-02-03","CertificateType":"Police",
              "CustomExamineeInfo":{"ExamineeSeatNumber":"s7"}}}],
          "Position":[3,20,"x"],"AlarmPosition":[5],"AlarmInfo":[{"Position":6,"ObjectType":7}],"Direction":0,
          "FaceImage":{"Length":8},"CandidateImages":[{"Offset":9}],"PartitionRow":4})";
  const auto r = Structure<Alarm>(623, face);
  EXPECT_EQ(
      Values(r->FaceInfo.Sex, r->FaceInfo.Emotion, r->FaceInfo.Glass, r->FaceInfo.Mask, r->FaceInfo.Beard,
             r->FaceInfo.Temperature, r->FaceInfo.TempUnit, r->CandidatesNum, r->Candidates[0].Similarity,
             r->Candidates[0].Birthday.Day, r->Candidates[0].CertificateType, r->Candidates[0].ExamineeSeatNumber),
      "1 -1 2 2 1 36.5 -1 1 90 3 5 s7");
  EXPECT_EQ(Values(r->FirstPositionsNum, r->FirstPositions[0].Code, r->PositionNum, r->Position[0].Code,
                   r->Position[1].Code, r->Position[2].Code, r->AlarmPosition[0], r->FirstAlarmPositions[0],
                   r->AlarmInfo[0].ObjectType, r->FirstAlarmInfos[0].Position, r->Direction, r->Level,
                   r->FaceImage.Length, r->CandidateImages[0].Offset, r->PartitionRow),
            "3 3 3 3 -1 -1 5 5 7 6 1 0 8 9 4");
  const auto faceless = Structure<Alarm>(623, R"({"Candidates":[{}]})");
  EXPECT_EQ(Values(faceless->FaceInfo.Emotion, faceless->CandidatesNum), "0 0");
}

TEST(InspectionEvents, Unpacking) {
  const auto r = Structure<DEV_EVENT_XRAY_UNPACKING_CHECK_INFO>(
      900,
      R"({"CheckInfo":{"UTC":1,"IdentityInfo":{"Sex":"Female","Age":30},"ContrabandClass":["Knife","Teapot","Unknow"],
          "ProcessMode":6,"Checker":"c"}})");
  EXPECT_EQ(
      Values(r->CheckUTC, r->Sex, r->Age, r->ContrabandClassNum, r->ContrabandClass[0], r->OtherContraband[0].Text,
             r->ContrabandClass[1], r->OtherContraband[1].Text, r->OtherContraband[2].Text, r->ProcessMode, r->Checker),
      "1 2 30 3 1  0 Teapot Unknow -1 c");
}
