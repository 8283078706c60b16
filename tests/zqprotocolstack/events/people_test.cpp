#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/people/crowds.h"
#include "zqprotocolstack/events/people/movements.h"
#include "zqprotocolstack/events/scenes/regions.h"
#include "zqprotocolstack/events/scenes/targets.h"
#include "zqprotocolstack/events/traffic/hazards.h"

TEST(PeopleEvents, Features) {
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

TEST(PeopleEvents, Crowd) {
  EventContext event = Notification();
  const auto crowd = Structure<DEV_EVENT_CROWD_DETECTION_INFO>(
      556, event, R"({"AlarmMask":7,"CrowdList":[{"Center":[1,2],"Radius":3}],"CrowdRectList":[{"Rect":[[1,2],[3,4]]}],
                      "RegionList":[{"PeopleNum":5,"DetectRegion":[[1,2],3,[5,6]]}]})");
  EXPECT_EQ(Values(crowd->AlarmMask, crowd->CrowdsNum, crowd->Crowds[0].Radius, crowd->CrowdRects[0].Rect[1].y),
            "3 1 3 4");
  EXPECT_EQ(Values(crowd->Regions[0].DetectRegionNum, crowd->Regions[0].DetectRegion[1].x, crowd->PicturesNum),
            "2 5 2");
}

TEST(PeopleEvents, Others) {
  EventContext event = Notification();
  const auto shooting = Structure<DEV_EVENT_SHOOTING_SCORE_RECOGNITION_INFO>(
      362, event, R"({"DetectRegion":[5,6],"BulletHoles":)" + ListOf(12, R"({"Score":9})") + "}");
  EXPECT_EQ(Values(shooting->Target.y, shooting->BulletHolesNum, shooting->BulletHoles[9].Score), "6 10 9");
  const auto tumble = Structure<DEV_EVENT_TUMBLE_DETECTION_INFO>(
      375, event,
      R"({"Object":{"ObjectID":4},"HumanAttributes":{"CoatType":1},"DetectRegion":)" + ListOf(25, "[1,2]") + "}");
  EXPECT_EQ(Values(tumble->ObjectID, tumble->SceneImage.IndexInData, tumble->HumanImageIndexInData,
                   tumble->HumanAttributes->CoatType, tumble->DetectRegionNum),
            "4 -1 -1 1 20");
  const auto block = Structure<DEV_EVENT_ROAD_BLOCK_INFO>(539, event, R"({"BoundingBox":[1,-2],"Class":"Traffic"})");
  EXPECT_EQ(Values(block->BoundingBox[1], block->BoundingBox[2], block->Class), "-2 0 6");
}
