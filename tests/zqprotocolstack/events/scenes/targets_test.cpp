#include "zqprotocolstack/events/scenes/targets.h"

#include "zqprotocolstack/events/check_event.h"

TEST(TargetEvents, Features) {
  EventContext event = Notification();
  event.FilePath = "/mnt/1.jpg";
  const std::string data = R"({"PlateNumber":"A1","Sex":"Female","Emotion":"Scream","Age":30,"BoundingBox":[1,2,3,4],
                               "Image":{"FilePath":"b.jpg","Height":7}})";
  const auto person = Structure<DEV_EVENT_PERSON_FEATURE_INFO>(373, event, data);
  EXPECT_EQ(Values(person->FilePath, person->Person.Sex, person->Person.Emotion, person->Person.Age,
                   person->Person.BoundingBox.bottom, person->Person.ImagePath, person->Person.ImageHeight,
                   person->Person.Repeat),
            "/mnt/1.jpg 2 13 30 4 b.jpg 7 258");
  const auto rider = Structure<DEV_EVENT_NON_MOTOR_FEATURE_INFO>(374, event, data);
  EXPECT_EQ(Values(rider->PlateNumber, rider->Rider.Sex, rider->Rider.ImageHeight, rider->Action), "A1 2 7 2");
}

TEST(TargetEvents, HumanTrait) {
  const auto r = Structure<DEV_EVENT_HUMAN_TRAIT_INFO>(
      533, R"({"Class":"City","DetectObject":1,"FaceAttributes":{"Glass":1,"Age":20},"UniqueID":-5000000000,
                      "HumanAttributes":{"CoatType":1,"HumanState":2},"FeatureVersion":"1.2","CompliantMode":0,
                      "CompliantDetails":["Vest","Tie"],"PortraitGather":{"InOutStatus":3,"ObjTraceRectList":)" +
               ListOf(70, R"({"OriginalBoundingBox":[1,2,3,4]})") + "}}");
  EXPECT_EQ(Values(r->Class, r->DetectObject, r->FaceAttributes.Glass, r->FaceAttributes.Age, r->UniqueID),
            "25 2 2 20 -5000000000");
  EXPECT_EQ(Values(r->HumanAttributes.CoatType, r->HumanAttributesEx.HumanState, r->FeatureVersionText,
                   r->HasCompliantMode, r->CompliantDetailsNum, r->CompliantDetails[0]),
            "1 2 1.2 1 2 3");
  EXPECT_EQ(
      Values(r->PortraitGather->ObjTraceRectListNum, r->PortraitGather->ObjTraceRectList[63].OriginalBoundingBox[3],
             r->PicturesNum, r->PicturesEx[0].Width, r->Pictures[0].Path, r->HumanImage.IndexInData),
      "64 4 2 30 a.jpg -1");
}

TEST(TargetEvents, Rider) {
  const auto rider = Structure<DEV_EVENT_NON_MOTOR_DETECT_INFO>(
      574, R"({"NonMotorColor":"Orangered","Mask":"Wear","Emotion":"Calmness","Category":"Bicycle","Image":{"Length":5},
          "Sex":"Female","Bag":3})");
  EXPECT_EQ(
      Values(rider->NonMotorColor, rider->Mask, rider->Emotion, rider->Category, rider->Length, rider->Sex, rider->Bag),
      "36 2 13 0 5 2 3");
}

TEST(TargetEvents, FaceAndBody) {
  const auto r = Structure<DEV_EVENT_FACE_BODY_ANALYSE_INFO>(
      642, R"({"GroupID":5,"FaceAttributes":{"Age":9},"BodyImage":{"FilePath":"b"},"HumanObject":{"ObjectID":6},
                      "Candidates":[{"Similarity":80}]})");
  EXPECT_EQ(Values(r->GroupID, r->FaceAttributes.Age, r->BodyImage.FilePath, r->SceneImage.IndexInData,
                   r->HumanObject.ObjectID, r->CandidatesNum, r->Candidates[0].bySimilarity),
            "5 9 b -1 6 1 80");
  EXPECT_EQ(Structure<DEV_EVENT_FACE_BODY_DETECT_INFO>(641, R"({"ObjectID":3})")->ObjectID, 3);
}

TEST(TargetEvents, Tracks) {
  const auto r = Structure<DEV_EVENT_PERSON_SPACE_TRACK_INFO>(
      1189, R"({"Objects":[{"UTC":0,"TrackPoint":[1.5,2.5],"Candidates":)" +
                ListOf(6, R"({"Similarity":3,"Person":{"Name":"p"}})") + R"(,"ActiveChannels":[{"CameraId":4}]},{}]})");
  const auto& track = r->Objects[0];
  EXPECT_EQ(Values(track.UTC.Year, r->Objects[1].UTC.Year, track.TrackPoint[1], track.CandidatesNum,
                   track.Candidates[3].Person.szPersonName, track.Candidates[3].Similarity,
                   track.ActiveChannels[0].CameraId, track.HumanImage.IndexInData),
            "1970 0 2.5 4 p 3 4 -1");
}
