#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/devices/heat.h"
#include "zqprotocolstack/events/places/farms.h"
#include "zqprotocolstack/events/places/stations.h"
#include "zqprotocolstack/events/places/waste.h"
#include "zqprotocolstack/events/places/water.h"
#include "zqprotocolstack/events/scenes/objects.h"
#include "zqprotocolstack/events/works/conveyors.h"
#include "zqprotocolstack/events/works/electricity.h"
#include "zqprotocolstack/events/works/fire.h"
#include "zqprotocolstack/events/works/gas.h"
#include "zqprotocolstack/events/works/steelworks.h"

TEST(ConveyorBelts, Packages) {
  EventContext event = Notification();  // a group of 2
  const auto r = Structure<DEV_EVENT_PACK_OPEN_DETECTION_INFO>(
      855, event,
      R"({"DetectRegion":[[1,2],[3],null,[4,5]],"Class":"Traffic","Objects":)" +
          ListOf(200, R"({"ObjectType":"HumanFace"})") + "}");
  EXPECT_EQ(Values(r->DetectRegionNum, r->DetectRegion[1].x, r->Class, r->ObjectsNum, r->Objects[127].ObjectType,
                   r->FileInfo.GroupID, r->FileInfo.CountInGroup),
            "2 4 6 128 6 3 0");
  const auto empty = Structure<DEV_EVENT_CONVEYER_BELT_NONLOAD_INFO>(
      850, event, R"({"EventDataType":"Alarm","LoadingRate":0.5,"AlarmLevel":3})");
  EXPECT_EQ(Values(empty->EventDataType, empty->LoadingRate, empty->AlarmLevel, empty->SceneImage.IndexInData),
            "2 0.5 3 -1");
}

TEST(FireSafety, Equipment) {
  EventContext event = Notification();
  const auto r = Structure<DEV_EVENT_FIRE_EXTINGUISHER_DETECTION_INFO>(
      876, event,
      R"({"Class":"Traffic","ObjectInfo":{"AlertNum":2,"CategoryInfo":[{"Category":"RoadCone","Num":4},
          {"Category":"roadcone"}]}})");
  EXPECT_EQ(Values(r->Class, r->AlertNum, r->CategoryInfoNum, r->CategoryInfo[0].Category, r->CategoryInfo[0].Num,
                   r->CategoryInfo[1].Category),
            "2 2 2 6 4 0");
  const auto fire = Structure<DEV_EVENT_QY_FIRE_DETECTION_INFO>(
      0x1000001, event, R"({"Distance":[1,2,3],"PtzPosition":[4,5,6],"DetectRegion":[[7,8]]})");
  EXPECT_EQ(Values(fire->TriggerType, fire->Distance[0], fire->PtzPosition[2], fire->DetectRegionNum), "-1 0 6 1");
  const auto named = [&](const char* data) {
    return std::string(Structure<DEV_EVENT_IN_FIRE_PASSAGE_DETECTION_INFO>(0x1000003, event, data)->PresetName);
  };
  EXPECT_EQ(named(R"({"PresetID":0,"PresetName":"Gate"})") + named(R"({"PresetID":5,"PresetName":"Gate"})"), "Gate");
}

TEST(Temperatures, Coordinates) {
  EventContext event = Notification();
  event.Index = 4;
  const auto one = Structure<DEV_EVENT_HEAT_IMAGING_TEMPER_INFO>(
      860, event,
      R"({"Name":"n","Channel":5,"Coordinate":[10,20],"Result":"Slope","AlarmCondition":"Above","HotPoint":[1,2],
          "TemperatureUnit":"Fahrenheit"})");
  EXPECT_EQ(Values(one->LongName, one->DataChannel, one->Channel, one->FirstCoordinate.y, one->CoordinateNum,
                   one->Coordinate[0].x, one->Result, one->AlarmCondition, one->HotPoint.y, one->TemperatureUnit,
                   one->Kind, one->Index),
            "n 5 3 20 1 10 9 3 2 2 1 4");
  const auto many =
      Structure<DEV_EVENT_HEAT_IMAGING_TEMPER_INFO_INFO>(1184, event, R"({"Coordinate":)" + ListOf(45, "7") + "}");
  const auto pairs =
      Structure<DEV_EVENT_PRE_HEAT_IMAGING_TEMPER_INFO>(1199, event, R"({"Coordinate":[[10,20],[30,40]]})");
  EXPECT_EQ(Values(many->CoordinateNum, many->Coordinate[19].y, pairs->CoordinateNum, pairs->Coordinate[1].x),
            "20 7 2 30");
}

TEST(Steelworks, Scrap) {
  EventContext event = Notification();
  const auto r = Structure<DEV_EVENT_SCRAPSTEEL_DETECT_INFO>(
      1047, event,
      R"({"DetectRegion":{"value":[[1,2]],"cross":"Leave"},"OrgImage":{"Width":1920},
          "ScrapsteelResult":{"Similarity":0.5,"Statistics":[{"Num":3,"AreaRatio":0.25}]}})");
  EXPECT_EQ(Values(r->DetectRegionNum, r->Cross, r->OrgImage.IndexInData, r->OrgImage.Width, r->RenderImage.IndexInData,
                   r->Similarity, r->Statistics[0].Num, r->Statistics[0].AreaRatio, r->PicturesNum),
            "1 3 -1 1920 -1 0.5 3 0.25 2");
  const auto torpedo = Structure<DEV_EVENT_TORPEDO_DETECT_INFO>(
      1074, event,
      R"({"GroupID":1,"IndexInGroup":2,"TorpedoInfo":{"IsOverTemp":1,"Temp":1500.5,"BoundingBox":[1,2]}})");
  EXPECT_EQ(
      Values(torpedo->GroupID, torpedo->IndexInGroup, torpedo->IsOverTemp, torpedo->Temp, torpedo->BoundingBox[1]),
      "1 2 0 1500.5 2");
}

TEST(WaterQuality, Colours) {
  EventContext event = Notification();
  const auto water = Structure<DEV_EVENT_WATER_COLOR_DETECTION_INFO>(
      867, event, R"({"WaterColor":"Blue","UTC":86400,"DetectRegion":[[1,2]],"SceneImage":{"Length":3}})");
  EXPECT_EQ(Values(water->WaterColor, water->UTCSeconds, water->DetectRegion[0].y, water->OriginalImage.IndexInData,
                   water->SceneImage.Length),
            "14 86400 2 -1 3");
  const auto wading =
      Structure<DEV_EVENT_WADING_DETECTION_INFO>(1135, event, R"({"DetectRegion":)" + ListOf(25, "[1,2]") + "}");
  EXPECT_EQ(Values(wading->DetectRegionNum, wading->WholeRegionNum, wading->WholeRegion[24].y), "20 25 2");
}

TEST(WaterQuality, GasTanks) {
  EventContext event = Notification();
  const struct {
    const char *data, *ids;
  } cases[] = {
      {"{}", "0 0 0"},
      {R"({"Object":{"ObjectID":1}})", "1 1 1"},
      {R"({"Objects":[{"ObjectID":2},{"ObjectID":3}]})", "2 2 2"},
      {R"({"Object":{"ObjectID":1},"Objects":[{"ObjectID":2}]})", "1 1 2"},
  };
  for (const auto& c : cases) {
    const auto r = Structure<DEV_EVENT_GAS_TANK_DETECTION_INFO>(1069, event, c.data);
    EXPECT_EQ(Values(r->Object.ObjectID, r->ObjectsNum, r->Objects[0].ObjectID), c.ids) << c.data;
  }
}

TEST(Waste, Bags) {
  EventContext event = Notification();
  const auto r = Structure<DEV_EVENT_PERSON_CARRY_TRASH_BAG_INFO>(
      1063, event,
      R"({"RuleId":1,"PresetName":"p","ViolationDuration":2,"SourceID":"s","Objects":)" + ListOf(70, "{}") + "}");
  EXPECT_EQ(Values(r->RuleId, r->PresetName, r->ViolationDuration, r->SourceID, r->ObjectsNum, r->Pictures[0].Path),
            "1 p 2 s 64 a.jpg");
}

TEST(LandUse, Crops) {
  EventContext event = Notification();
  const auto crop = Structure<DEV_EVENT_CROP_DETECTION_INFO>(
      1182, event, R"({"CropType":"Rice","CropGrowthAttitude":"YellowRipening"})");
  EXPECT_EQ(Values(crop->CropType, crop->CropGrowthAttitude, crop->SceneImage.IndexInData), "1 21 -1");
  const auto ground = Structure<DEV_EVENT_GROUND_THING_DETECTION_INFO>(
      1188, event,
      R"({"MaskNum":9,"MaskInfo":[{"Width":1,"Data":{"Offset":5000000000,"Length":2},"RegionID":3}],
          "MapInfo":[{},{"SubType":4}]})");
  EXPECT_EQ(
      Values(ground->MaskNum, ground->MaskInfo[0].Offset, ground->MaskInfo[0].RegionID, ground->MapInfo[1].SubType),
      "9 5000000000 3 4");
  const auto animals = Structure<DEV_EVENT_HUMAN_ANIMAL_COEXISTENCE_INFO>(
      1041, event, R"({"Class":"OpenIntelli","DetectionSceneType":"PigScene","AlarmType":5})");
  EXPECT_EQ(Values(animals->Class, animals->DetectionSceneType, animals->AlarmType), "95 3 0");
}

TEST(LiftEvents, Alarms) {
  EventContext event = Notification();
  const auto alarm = Structure<DEV_EVENT_ELEVATOR_ALARM_INFO>(
      1172, event, R"({"PresetID":1,"Data":{"MaxSpeed":2.5,"UpFloor":"3","PeripheralAddress":4}})");
  EXPECT_EQ(Values(alarm->PresetID, alarm->MaxSpeed, alarm->UpFloor, alarm->PeripheralAddress), "1 2.5 3 4");
  const auto trapped = [&](const char* data) {
    return Structure<DEV_EVENT_TRAPPED_IN_LIFT_DETECTION_INFO>(1122, event, data)->ElevatorWorkState;
  };
  EXPECT_EQ(Values(trapped("{}")) + Values(trapped(R"({"ElevatorWorkState":0})")), "01");
}

TEST(EquipmentChecks, Faults) {
  EventContext event = Notification();
  const auto r = Structure<DEV_EVENT_ELECTRICFAULTDETECT_INFO>(
      882, event,
      R"({"EnableRules":["DoorDetect","?"],"AirborneDetect":[{"Type":"Kite","BoundingBox":[1,2,3,4]}],
          "NestDetect":[{"BoundingBox":[5,6,7,8]}],"DoorDetect":)" +
          ListOf(12, R"({"State":"Close"})") + R"(,"WearDetect":[{"State":"Helmet"}],"Objects":)" +
          ListOf(12, R"({"FaultType":"f"})") + "}");
  EXPECT_EQ(Values(r->EnableRulesNum, r->EnableRules[0], r->EnableRules[1], r->AirborneDetect[0].State,
                   r->AirborneDetect[0].BoundingBox.bottom, r->NestDetect[0].BoundingBox.left, r->DoorDetectNum,
                   r->DoorDetect[7].State, r->WearDetect[0].State, r->ObjectsNum, r->Objects[9].FaultType),
            "2 5 0 3 4 5 8 2 2 10 f");
  const auto dial = Structure<DEV_EVENT_DIALRECOGNITION_INFO>(
      920, event,
      R"({"Type":"Meter","Channel":2,"RealUTC":0,"DialObjects":)" + ListOf(120, R"({"ObjectDialResult":"1.5"})") + "}");
  EXPECT_EQ(Values(dial->Type, dial->DataChannel, dial->pstuDialObjectsNum, dial->pstuDialObjects[99].ObjectDialResult,
                   dial->HasRealUTC, dial->RealUTC.Year),
            "3 2 100 1.5 1 1970");
}
