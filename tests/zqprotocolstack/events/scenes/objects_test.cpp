#include "zqprotocolstack/events/scenes/objects.h"

#include "zqprotocolstack/events/check_event.h"

TEST(ObjectEvents, Left) {
  EventContext event = Notification();
  event.VideoPath = "v.dav";
  const auto left = Structure<DEV_EVENT_LEFT_DETECTION_INFO>(
      5, event, R"({"PresetID":7,"PresetName":"door","Extension":{"EventLongID":"id"},"GPS":{"Speed":3},
                    "Object":{"ObjectID":4},"RealUTC":3600})");
  EXPECT_EQ(Values(left->PresetID, left->PresetName, left->EventLongID, double(left->GPS.Speed), left->VideoPath,
                   left->Object.ObjectID, left->RealUTC.Hour, left->PicturesNum, left->SceneImage.IndexInData),
            "7 door id 3 v.dav 4 1 2 -1");
}

TEST(ObjectEvents, TakenAway) {
  const auto taken = Structure<DEV_EVENT_TAKENAWAY_INFO>(
      277, R"({"PresetID":5,"PresetName":"door","Extension":{"EventLongID":"e1"}})");
  EXPECT_EQ(Values(taken->PresetID, taken->PresetName, taken->EventLongID, taken->Pictures[0].Path), "5 door e1 a.jpg");
}

TEST(ObjectEvents, Detected) {
  const auto objects = Structure<DEV_EVENT_OBJECTDETECTION_INFO>(321, R"({"Objects":[{},{"ObjectID":4}]})");
  EXPECT_EQ(Values(objects->ObjectsNum, objects->Objects[1].ObjectID), "2 4");
}

TEST(ObjectEvents, Changes) {
  const char data[] = R"({"Class":"Traffic","SceneImage":{"IndexInData":2},"Objects":[{"ObjectID":3}]})";
  const auto placed = Structure<DEV_EVENT_OBJECT_PLACEMENT_DETECTION_INFO>(873, data);
  const auto removed = Structure<DEV_EVENT_OBJECT_REMOVAL_DETECTION_INFO>(874, data);
  EXPECT_EQ(Values(placed->Class, removed->Class, removed->SceneImageIndexInData, removed->Objects[0].ObjectID),
            "6 2 2 3");
  const auto masked =
      Structure<DEV_EVENT_MOSAIC_INFO>(1202, R"({"ObjectType":"UniForm","Plate":{"Text":"A1"},"ObjectImage":{}})");
  EXPECT_EQ(Values(masked->ObjectType, masked->HasPlate, masked->Plate.Text, masked->ObjectImageIndexInData),
            "62 1 A1 0");
}

TEST(ObjectEvents, Ground) {
  const auto ground = Structure<DEV_EVENT_GROUND_THING_DETECTION_INFO>(
      1188, R"({"MaskNum":9,"MaskInfo":[{"Width":1,"Data":{"Offset":5000000000,"Length":2},"RegionID":3}],
          "MapInfo":[{},{"SubType":4}]})");
  EXPECT_EQ(
      Values(ground->MaskNum, ground->MaskInfo[0].Offset, ground->MaskInfo[0].RegionID, ground->MapInfo[1].SubType),
      "9 5000000000 3 4");
}
