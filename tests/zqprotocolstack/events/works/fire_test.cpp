#include "zqprotocolstack/events/works/fire.h"

#include "zqprotocolstack/events/check_event.h"

TEST(FireEvents, FireAndSmoke) {
  const auto fire = Structure<DEV_EVENT_FIRE_INFO>(
      12, R"({"Object":{"Speed":4},"TriggerType":3,"Sequence":1,"SceneImage":{"Width":5},"Position":[1,2],
                     "TrafficCar":{"Lane":2},"Custom":{"GPS":{"Longitude":[120,30,0],"Altitude":1.5}}})");
  EXPECT_EQ(Values(fire->FullObject->Speed, fire->TriggerType, fire->Sequence, fire->HasSceneImage), "4 -1 1 1");
  EXPECT_EQ(
      Values(fire->HasPosition, fire->Position[1], fire->TrafficCar.Lane, fire->GPS.Longitude, fire->GPS.Altitude),
      "1 2 2 120500000 1.5");

  const auto smoke = Structure<DEV_EVENT_SMOKE_INFO>(
      13, R"({"RuleID":6,"Postion":[1,2,3],"SmokeColor":["Black","Blue"],"GPS":{"Longitude":-73}})");
  EXPECT_EQ(Values(smoke->Common.RuleID, smoke->Position[2], smoke->SmokeColorNum, smoke->SmokeColor[0],
                   smoke->SmokeColor[1], smoke->GPS.Longitude),
            "6 3 2 2 0 -73");
  const auto both = Structure<DEV_EVENT_SMOKE_INFO>(13, R"({"Position":[1,2],"Postion":[4,5,6]})");
  EXPECT_EQ(Values(both->Position[0], both->HasSceneImage, both->SceneImage.IndexInData), "0 0 -1");
}

TEST(FireEvents, Equipment) {
  const auto r = Structure<DEV_EVENT_FIRE_EXTINGUISHER_DETECTION_INFO>(
      876, R"({"Class":"Traffic","ObjectInfo":{"AlertNum":2,"CategoryInfo":[{"Category":"RoadCone","Num":4},
          {"Category":"roadcone"}]}})");
  EXPECT_EQ(Values(r->Class, r->AlertNum, r->CategoryInfoNum, r->CategoryInfo[0].Category, r->CategoryInfo[0].Num,
                   r->CategoryInfo[1].Category),
            "2 2 2 6 4 0");
  const auto fire = Structure<DEV_EVENT_QY_FIRE_DETECTION_INFO>(
      0x1000001, R"({"Distance":[1,2,3],"PtzPosition":[4,5,6],"DetectRegion":[[7,8]]})");
  EXPECT_EQ(Values(fire->TriggerType, fire->Distance[0], fire->PtzPosition[2], fire->DetectRegionNum), "-1 0 6 1");
  const auto named = [&](const char* data) {
    return std::string(Structure<DEV_EVENT_IN_FIRE_PASSAGE_DETECTION_INFO>(0x1000003, data)->PresetName);
  };
  EXPECT_EQ(named(R"({"PresetID":0,"PresetName":"Gate"})") + named(R"({"PresetID":5,"PresetName":"Gate"})"), "Gate");
}
