/*
 * Checks how JSON event data about animals, thrown objects and custom detections is turned into
 * typed records. Each test takes one notification, passes it to Structure with a type number and a
 * JSON text, and compares chosen members of the record with one string joined by Values. Some
 * inputs are too long or incomplete, so the expected strings also fix the array limits and the
 * defaults.
 */
#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/people/movements.h"
#include "zqprotocolstack/events/places/farms.h"
#include "zqprotocolstack/events/scenes/algorithms.h"

TEST(FarmAnimalEvents, Kinds) {
  EventContext event = Notification();
  const auto animals = Structure<DEV_EVENT_ANIMAL_DETECTION_INFO>(
      646, event, R"({"ObjectsStatistics":{"AnimalsAmount":40,"AnimalTypes":[{"Category":"Pig"},{"Category":"Cat"}]},
                      "DetectionSceneType":"PigScene","ObjectList":[{"Point":[5,6],"ObjectNumber":7}]})");
  // Category slot 31 was not sent and reads 0, while a picture that was not sent is marked by
  // index -1.
  EXPECT_EQ(Values(animals->AnimalsAmount, animals->AnimalTypes[1].Category, animals->AnimalTypes[31].Category,
                   animals->DetectionSceneType, animals->ObjectList[0].Point.y, animals->ObjectList[0].ObjectNumber,
                   animals->ScenePicture.IndexInData),
            "40 2 0 3 6 7 -1");
  const auto breed = Structure<DEV_EVENT_BREED_DETECTION_INFO>(
      649, event, R"({"BreedStallTemp":36.6,"Objects":)" + ListOf(70, R"({"ObjectWeight":90})") + "}");
  // 70 objects are sent and 64 are kept; slot 63, the last one kept, must still be filled.
  EXPECT_EQ(Values(breed->BreedStallTemp, breed->ObjectsNum, breed->Objects[63].ObjectWeight), "36.6 64 90");
  const auto odd = Structure<DEV_EVENT_OBJECT_ABNORMAL_INFO>(
      832, event,
      R"({"ObjectType":"Pig","AbnormalType":"Retrograde","Objects":[{"BoundingBox":[1,2,3,4]}],"AreaID":5})");
  EXPECT_EQ(Values(odd->ObjectType, odd->AbnormalType, odd->Objects[0].BoundingBox.bottom, odd->AreaID), "1 1 4 5");
}

TEST(ThrownObjectEvents, Kinds) {
  EventContext event = Notification();
  const auto violent = Structure<DEV_EVENT_VIOLENT_THROW_DETECTION_INFO>(
      637, event, R"({"RegionName":"hall","SceneImage":{"FilePath":"s"}})");
  EXPECT_EQ(Values(violent->RegionName, violent->SceneImage.FilePath, violent->SceneImage.IndexInData), "hall s -1");
  const auto toss = Structure<DEV_EVENT_HIGH_TOSS_DETECTION_INFO>(
      653, event, R"({"Objects":[{"Action":"Move","ObjectType":"Package","StartPoint":{"BoxInfo":"b"},"Center":[5]}],
                      "IsGlobalScene":true,"GroupID":-2,"DetectRegion":[[1,2],[3],[4,5]]})");
  // A point needs two numbers. [5] leaves Center at 0, and [3] is dropped from the region, so
  // [4,5] moves up to index 1 and the count is 2.
  EXPECT_EQ(Values(toss->Objects[0].Action, toss->Objects[0].ObjectType, toss->Objects[0].StartPoint.BoxInfo,
                   toss->Objects[0].Center.x, toss->IsGlobalScene, toss->GroupID, toss->DetectRegionNum,
                   toss->DetectRegion[1].x),
            "2 13 b 0 1 -2 2 4");
}

TEST(CustomEvents, Kinds) {
  EventContext event = Notification();
  const auto anything = Structure<DEV_EVENT_ANYTHING_DETECT_INFO>(
      831, event, R"({"Class":6,"Objects":[{"GEObjectType":{"TypeName":"cup"}}]})");
  // Class is looked up by name in this record, so the number 6 gives 0.
  EXPECT_EQ(Values(anything->Class, anything->ObjectsNum, anything->Objects->TypeName), "0 1 cup");
  for (const int type : {774, 775}) {
    const auto custom = Structure<DEV_EVENT_YURN_CUSTOM_ONCE_INFO>(
        type, event,
        R"({"AppInfo":{"AppName":"n","AppVersion":"v"},"Class":"text","CustomData":")" + std::string(5000, 'x') +
            "\"}");
    // Of the 5000 characters 4095 are kept, which leaves room for the terminating zero.
    EXPECT_EQ(Values(custom->AppName, custom->AppVersion, custom->Class, strlen(custom->CustomData)), "n v text 4095");
  }
}
