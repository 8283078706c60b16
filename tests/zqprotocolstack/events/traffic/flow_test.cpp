#include "zqprotocolstack/events/traffic/flow.h"

#include "zqprotocolstack/events/check_event.h"

TEST(FlowEvents, Jams) {
  const auto jam = Structure<DEV_EVENT_TRAFFICJAM_INFO>(
      27,
      R"({"JamLenght":300,"JamRealLength":300,"JamRegionFlag":0,"TrafficCar":{"GroupID":7},
          "Extension":{"EventLongID":"id"}})");
  EXPECT_EQ(Values(jam->JamLenght, jam->JamRealLength, jam->HasJamRegionFlag, jam->FileInfo.GroupID, jam->EventLongID),
            "44 300 1 7 id");
  EXPECT_STREQ(Structure<DEV_EVENT_TRAFFICIDLE_INFO>(303, "{}")->CommInfo.FTPPath, "/ftp/1");
}

TEST(FlowEvents, Lanes) {
  const auto r = Structure<DEV_EVENT_TRAFFIC_FLOW_STAT_INFO>(
      281, R"({"FlowStates":[{"Lane":1,"OverflowState":0,"JamState":"Jammed","DrivingDirection":["Approach","N","S"],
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

TEST(FlowEvents, Congestion) {
  const auto jam = Structure<DEV_EVENT_CONGESTION_DETECTION_INFO>(
      644, R"({"QueueLength":3,"CrowdRankResult":4,"PresetName":"p","DetectRegion":)" + ListOf(40, "[1,2]") + "}");
  EXPECT_EQ(Values(jam->QueueLength, jam->CrowdRankResult, jam->PresetName, jam->DetectRegionNum), "3 4 p 32");
  const auto limit = Structure<DEV_EVENT_VEHICLE_LIMIT_DETECTION_INFO>(
      645, R"({"SpaceType":6,"UpdateInfo":[{"Type":2,"Name":"n","AfterUpdateType":5}]})");
  EXPECT_EQ(Values(limit->SpaceType, limit->UpdateInfoNum, limit->UpdateInfo[0].Type, limit->UpdateInfo[0].Name,
                   limit->UpdateInfo[0].BeforeUpdateType, limit->UpdateInfo[0].AfterUpdateType),
            "-1 1 2 n -1 5");
  const auto flow = Structure<DEV_EVENT_TRAFFIC_FLOW_OVER_INFO>(828, R"({"VehicleNums":30,"Class":"Traffic"})");
  EXPECT_EQ(Values(flow->VehicleNums, flow->Class), "30 6");
}
