/*
 * Checks that JSON about fog, visibility and the road surface turns into the matching event
 * records. The tests decode small JSON texts through Structure and compare joined member values,
 * including the limits on lists and the defaults for values that are missing or not accepted.
 */
#include "zqprotocolstack/events/traffic/weather.h"

#include "zqprotocolstack/events/check_event.h"

TEST(WeatherEvents, FogAndSight) {
  const auto fog =
      Structure<DEV_EVENT_FOG_DETECTION_INFO>(776, R"({"Fog":{"FogLevel":"Orange"},"EventType":"Alarm","GroupID":9})");
  EXPECT_EQ(Values(fog->FogLevel, fog->EventType, fog->GroupID, fog->FileInfo.GroupID), "4 2 9 9");
  const auto sight = Structure<DEV_EVENT_TRAFFIC_VISIBILITY_DETECT_INFO>(
      823, R"({"Visibility":50,"DetectRegion":[[1,2],[4,5]],"TrafficCar":{"PlateNumber":"A1"},"RuleID":3})");
  EXPECT_EQ(Values(sight->Visibility, sight->DetectRegion[1].y, sight->pstuTrafficCar->PlateNumber, sight->TriggerType,
                   sight->RuleID),
            "50 5 A1 -1 3");
}

TEST(WeatherEvents, Surface) {
  const auto road = Structure<DEV_EVENT_ROAD_DAMAGE_INFO>(
      1038, R"({"Class":"Highway","Objects":)" + ListOf(100, R"({"ObjectID":1})") + "}");
  // Of the 100 objects the record keeps 64, so Objects[63] is the last one filled.
  EXPECT_EQ(Values(road->Class, road->ObjectsNum, road->Objects[63].ObjectID, road->PicturesNum), "Highway 64 1 2");
  const auto state =
      Structure<DEV_EVENT_ROAD_CONDITIONS_DETECTION_INFO>(922, R"({"RoadLevel":7,"DamageArea":1.5,"LineName":"l"})");
  // RoadLevel 7 is not accepted and becomes -1, whereas the area and the line name pass through
  // unchanged.
  EXPECT_EQ(Values(state->RoadLevel, state->DamageArea, state->LineName), "-1 1.5 l");
  const auto collapse =
      Structure<DEV_EVENT_ROAD_SURFACE_COLLAPSE_INFO>(1226, R"({"Objects":[{"BoundingBox":[1,2,3,4],"ObjectID":5}]})");
  EXPECT_EQ(Values(collapse->PictureType, collapse->Objects[0].BoundingBox.bottom, collapse->Objects[0].ObjectID,
                   collapse->SceneImageIndexInData, collapse->Pictures[0].Width),
            "-1 4 5 -1 30");
}
