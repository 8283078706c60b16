#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/devices/sensors.h"
#include "zqprotocolstack/events/traffic/car_parks.h"
#include "zqprotocolstack/events/traffic/flow.h"
#include "zqprotocolstack/events/traffic/hazards.h"
#include "zqprotocolstack/events/traffic/signals.h"
#include "zqprotocolstack/events/traffic/weather.h"

TEST(RoadConditions, Damage) {
  EventContext event = Notification();
  const auto road = Structure<DEV_EVENT_ROAD_DAMAGE_INFO>(
      1038, event, R"({"Class":"Highway","Objects":)" + ListOf(100, R"({"ObjectID":1})") + "}");
  EXPECT_EQ(Values(road->Class, road->ObjectsNum, road->Objects[63].ObjectID, road->PicturesNum), "Highway 64 1 2");
  const auto state = Structure<DEV_EVENT_ROAD_CONDITIONS_DETECTION_INFO>(
      922, event, R"({"RoadLevel":7,"DamageArea":1.5,"LineName":"l"})");
  EXPECT_EQ(Values(state->RoadLevel, state->DamageArea, state->LineName), "-1 1.5 l");
  const auto collapse = Structure<DEV_EVENT_ROAD_SURFACE_COLLAPSE_INFO>(
      1226, event, R"({"Objects":[{"BoundingBox":[1,2,3,4],"ObjectID":5}]})");
  EXPECT_EQ(Values(collapse->PictureType, collapse->Objects[0].BoundingBox.bottom, collapse->Objects[0].ObjectID,
                   collapse->SceneImageIndexInData, collapse->Pictures[0].Width),
            "-1 4 5 -1 30");
}

TEST(SignalLights, Faults) {
  EventContext event = Notification();
  const auto bits = [](const auto& all) {
    std::string text;
    for (const Bool bit : all) text += bit ? '1' : '0';
    return text;
  };
  const auto r = Structure<DEV_EVENT_TRAFFIC_LIGHT_FAULT_INFO>(
      889, event,
      R"({"FaultStates":{"StraightLightMask":5,"U-TurnLightMask":2},"FaultType":{"StraightLightFaultType":10},
          "DetectSource":3})");
  EXPECT_EQ(Values(bits(r->StraightLightMask), bits(r->U_TurnLightMask), bits(r->StraightFaultBits),
                   r->StraightLightFaultType, r->U_TurnLightFaultType, r->DetectSource, r->CommInfo == nullptr),
            "101 010 0101 10 -1 0 1");
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_LIGHT_FAULT_INFO>(889, event, "{}")->StraightLightFaultType, 0);
  const auto dim = Structure<NET_DEV_EVENT_SIGNAL_LIGHT_NOBRIGHT_DETECTION_INFO>(
      1050, event, R"({"DetectRegion":[[1,2],[3,4]],"ChannelId":"c"})");
  EXPECT_EQ(Values(dim->DetectRegionNum, dim->DetectRegion[1].y, dim->ChannelId, dim->SceneImageIndexInData),
            "2 4 c -1");
}

TEST(ParkingReports, Spaces) {
  EventContext event = Notification();
  const auto snap = Structure<DEV_EVENT_TRAFFIC_MANUAL_PARKING_SPACE_SNAP_INFO>(
      838, event, R"({"TrafficCar":{"GroupID":9},"ParkingInfo":)" + ListOf(40, R"({"ParkingNo":"p"})") + "}");
  EXPECT_EQ(
      Values(snap->FileInfo.GroupID, event.FileInfo.GroupID, snap->ParkingInfoNum, snap->ParkingInfo[31].ParkingNo),
      "9 3 32 p");
  const auto all = Structure<DEV_EVENT_TRAFFIC_PARKING_STATISTICS_INFO>(
      859, event,
      R"({"AreaModeInfo":[{"Name":"a","SpaceType":6,"RemainCnt":1}],"SpaceModeInfo":[{"ParkNo":"b","Used":true}],
          "UpdateInfo":[{"Type":1,"BeforeUpdateType":5}],"StatisticsMode":"SpaceMode","CrossDesId":[7,8]})");
  EXPECT_EQ(Values(all->AreaModeInfo[0].Name, all->AreaModeInfo[0].SpaceType, all->SpaceModeInfo[0].Used,
                   all->UpdateInfo[0].BeforeUpdateType, all->UpdateInfo[0].AfterUpdateType, all->StatisticsMode,
                   all->CrossDesIdNum, all->CrossDesId[1]),
            "a -1 1 5 -1 2 2 8");
}

TEST(TrafficFlowStat, Lanes) {
  EventContext event = Notification();
  const auto r = Structure<DEV_EVENT_TRAFFIC_FLOW_STAT_INFO>(
      281, event,
      R"({"FlowStates":[{"Lane":1,"OverflowState":0,"JamState":"Jammed","DrivingDirection":["Approach","N","S"],
          "DetailInfo":{"BackOfQueue":2.5,"Direction":["straight","TURNLEFT","?"],"Rank":"SubTrunk","State":3,
          "VehicleTypeFlow":{"SUVVehicles":4,"TaxiVehicles":5},"DisplaceSpeed":[6,7]}},null,
          {"DrivingDirection":["Leave","N"],"DetailInfo":{"Rank":"Rapid"}}]})");
  const LaneFlow &first = r->FlowStates[0], &last = r->FlowStates[2];
  EXPECT_EQ(Values(r->FlowStatesNum, first.Lane, first.OverflowState, first.JamState, first.Driving, first.DrivingTo,
                   first.BackOfQueue, first.BackOfQueueEx, first.DirectionNum, first.Direction[0], first.Direction[1],
                   first.Rank, first.DetailState, first.SUVVehicles, first.pstuVehicleTypeFlow->TaxiVehicles,
                   first.Extension->DisplaceSpeed[1], first.Extension->HumanFlag),
            "3 1 1 2 1 S 2 2.5 3 3 1 3 3 4 5 7 -1");
  EXPECT_EQ(Values(r->FlowStates[1].Extension == nullptr, last.Driving, last.DrivingFrom, last.Rank,
                   last.Extension == nullptr, last.OverflowState),
            "1 2 N 0 1 0");
}

TEST(RadarEvents, Conflict) {
  EventContext event = Notification();
  const auto r = Structure<NET_DEV_EVENT_COLLISION_CONFLICT_INFO>(
      1115, event,
      R"({"Position":[1.5,2.5,3.5],"GPSPosition":[4.5,5.5],"LeftTime":6,"Objects":)" +
          ListOf(5, R"({"ObjectType":"Vehicle","Posture":{"Yaw":7.5},"Velocity":[8.5],
                        "Vehicle":{"ObjectID":9,"BrandYearText":"b"},"OriginalObjects":[{"ID":10}]})") +
          "}");
  const NET_VIDEO_ANALYSE_OBJECT& last = r->Objects[3];
  EXPECT_EQ(Values(r->Position[2], r->GPSPosition[1], r->LeftTime, r->ObjectsNum, last.emObjectType, last.fYaw,
                   last.fVelocity[0], last.stuVehicle.ObjectID, last.szBrandYearText, last.stuOriginalObjects[0].nID),
            "3.5 5.5 6 4 2 7.5 8.5 9 b 10");
  const auto radar = Structure<DEV_EVENT_RADAR_ANALYSE_DETECTION_INFO>(
      1191, event, R"({"LocaleTime":"2024-05-06 07:08:09","LinkInfo":{"LinkObjectID":7,"LinkTargetUUID":"u"}})");
  EXPECT_EQ(Values(radar->LocaleTime.Second, radar->LinkInfo.LinkObjectID, radar->LinkInfo.LinkTargetUUID), "9 7 u");
}
