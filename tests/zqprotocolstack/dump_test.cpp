#include "zqprotocolstack/dump.h"

#include "check.h"

TEST(Dump, RecognisedFaces) {
  const auto faces = std::make_unique<MEDIAFILE_FACE_RECOGNITION_RECORD[]>(2);
  MEDIAFILE_FACE_RECOGNITION_RECORD& face = faces[0];
  face.Object.BoundingBox.left = 4294967297;
  face.Object.Contour[15] = {1, -2};
  face.Object.ContourNum = 20;
  face.Object.HasImage = true;
  face.Object.ColorSimilar[7] = 200;
  face.CandidatesNum = 2;
  face.CandidatesImages[1].ImageNum = -1;
  std::strcpy(face.CandidatesEx[1].stPersonInfo.szPersonName, "Ada");
  face.StartTime = {2024, 1, 5, 3, 4, 5};
  face.Age = -1;
  FaceRecognitionQueryResult result = {sizeof result, 2, faces.get()};
  Json::Value text;
  EXPECT_TRUE(DumpFaceRecognitionQueryResult(&result, text));
  EXPECT_EQ(text["pstuMediaFileInfo"].size(), 2u);
  const Json::Value& r = text["pstuMediaFileInfo"][0];
  EXPECT_TRUE(Has(r, R"({"stTime":"2024-01-05 03:04:05","stuFaceInfoObject":{"nAge":4294967295},
      "stuCandidates":[{"stPersonInfo":null},{"stPersonInfo":null}],
      "stuObject":{"BoundingBox":{"left":1},"bPicEnble":true,"byColorSimilar":[0,0,0,0,0,0,0,200]}})"));
  EXPECT_TRUE(Has(r["stuCandidatesPic"][1], R"({"nFileCount":-1,"stFiles":"absent"})"));
  EXPECT_TRUE(Has(r["stuCandidatesEx"][1], R"({"stPersonInfo":{"szPersonName":"Ada"}})"));
  EXPECT_EQ(r["stuObject"]["Contour"].size(), 16u);
  EXPECT_EQ(r["stuObject"]["Contour"][15]["ny"].asInt(), -2);

  result.pstuMediaFileInfo = nullptr;
  text = {};
  EXPECT_TRUE(DumpFaceRecognitionQueryResult(&result, text));
  EXPECT_EQ(Json::Write(text), Line(R"({"nRetNum":2})"));
  EXPECT_FALSE(DumpFaceRecognitionQueryResult(nullptr, text));
}

TEST(Dump, Events) {
  const auto dump = [](auto function, const auto& event) {
    Json::Value text;
    EXPECT_TRUE(function(&event, text));
    return text;
  };
  const Stream::ElevatorWorkInfo work = {.Index = 1, .UTC = {2024, 1, 5, 3, 4, 5, 250}, .Temperature = 36.6f};
  EXPECT_TRUE(Has(dump(DumpElevatorStateEvent, work), R"({"nChannelID":1,"stuUTC":"2024-01-05 03:04:05.250",
      "fTemperature":36.59999847412109,"bIsCheckFloor":0,"stuEventInfoEx":{"szEventsType":0}})"));
  const Stream::ElevatorAlarm alarm = {.EventID = 5, .MaxAccel = 1.5, .UpFloor = "2F", .CurrentTemperature = -7};
  EXPECT_TRUE(Has(dump(DumpElevatorMotionEvent, alarm),
                  R"({"nEventID":5,"dbMaxAccel":1.5,"szUpFloor":"2F","nCurrentTemperature":-7})"));
  Stream::DoorStateDetection door = {.PTS = 2.5};
  door.OpenDoorAbnormal.LongTime = 7;
  const Json::Value opened = dump(DumpOpenDoorAbnormalEvent, door);
  EXPECT_TRUE(Has(opened, R"({"dbPTS":2.5,"stuOpenDoorAbnormal":{"nLongTime":7}})"));
  EXPECT_EQ(opened["stuOpenDoorAbnormal"]["stuODTimeSection"].size(), 7u);
  FaceCaptureAngleEvent angles = {.nFaceCount = 50};
  angles.stuFaces[9] = {1, 2, 3, {{4, 5}}};
  const Json::Value faces = dump(DumpFaceCaptureAngleEvent, angles)["stuFaces"];
  EXPECT_EQ(faces.size(), 10u);
  EXPECT_EQ(Json::Write(faces[9]), Line(R"({"stuFaceCaptureAngle":{"nPitch":1,"nYaw":2,"nRoll":3},
      "stuAngelRange":[{"nMin":4,"nMax":5},{"nMin":0,"nMax":0},{"nMin":0,"nMax":0}]})"));
}
