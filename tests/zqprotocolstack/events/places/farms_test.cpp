/*
 * Checks the farm events: animals, crops and fish. Each case gives Structure an event number and a
 * JSON text, then compares the numbers that names were mapped to, the limits of lists and the
 * values used for missing fields.
 */
#include "zqprotocolstack/events/places/farms.h"

#include "zqprotocolstack/events/check_event.h"

TEST(FarmEvents, Animals) {
  const auto animals = Structure<DEV_EVENT_ANIMAL_DETECTION_INFO>(
      646, R"({"ObjectsStatistics":{"AnimalsAmount":40,"AnimalTypes":[{"Category":"Pig"},{"Category":"Cat"}]},
                      "DetectionSceneType":"PigScene","ObjectList":[{"Point":[5,6],"ObjectNumber":7}]})");
  // AnimalsAmount is taken from the text, not counted from the two types listed. Slots past the
  // end of the list stay readable and hold 0, as index 31 shows.
  EXPECT_EQ(Values(animals->AnimalsAmount, animals->AnimalTypes[1].Category, animals->AnimalTypes[31].Category,
                   animals->DetectionSceneType, animals->ObjectList[0].Point.y, animals->ObjectList[0].ObjectNumber,
                   animals->ScenePicture.IndexInData),
            "40 2 0 3 6 7 -1");
  const auto breed = Structure<DEV_EVENT_BREED_DETECTION_INFO>(
      649, R"({"BreedStallTemp":36.6,"Objects":)" + ListOf(70, R"({"ObjectWeight":90})") + "}");
  // The array holds 64 objects, so the last 6 of the 70 are dropped and the count says 64.
  EXPECT_EQ(Values(breed->BreedStallTemp, breed->ObjectsNum, breed->Objects[63].ObjectWeight), "36.6 64 90");
  const auto odd = Structure<DEV_EVENT_OBJECT_ABNORMAL_INFO>(
      832, R"({"ObjectType":"Pig","AbnormalType":"Retrograde","Objects":[{"BoundingBox":[1,2,3,4]}],"AreaID":5})");
  EXPECT_EQ(Values(odd->ObjectType, odd->AbnormalType, odd->Objects[0].BoundingBox.bottom, odd->AreaID), "1 1 4 5");
}

TEST(FarmEvents, Crops) {
  const auto crop =
      Structure<DEV_EVENT_CROP_DETECTION_INFO>(1182, R"({"CropType":"Rice","CropGrowthAttitude":"YellowRipening"})");
  EXPECT_EQ(Values(crop->CropType, crop->CropGrowthAttitude, crop->SceneImage.IndexInData), "1 21 -1");
  const auto animals = Structure<DEV_EVENT_HUMAN_ANIMAL_COEXISTENCE_INFO>(
      1041, R"({"Class":"OpenIntelli","DetectionSceneType":"PigScene","AlarmType":5})");
  // The number 5 is not accepted as an AlarmType and becomes 0.
  EXPECT_EQ(Values(animals->Class, animals->DetectionSceneType, animals->AlarmType), "95 3 0");
}

TEST(FarmEvents, Fish) {
  const auto fish = Structure<DEV_EVENT_FISH_STATE_DETECTION_INFO>(
      1093, R"({"LowFish":-2,"UserName":"u","Objects":)" + ListOf(10, R"({"ObjectID":7})") + "}");
  // LowFish is signed, so -2 survives. This event keeps just 8 objects, so index 7 is the last one
  // of the 10 sent.
  EXPECT_EQ(Values(fish->LowFish, fish->UserName, fish->ObjectsNum, fish->Objects[7].ObjectID), "-2 u 8 7");
}
