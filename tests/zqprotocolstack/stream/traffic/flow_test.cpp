#include "zqprotocolstack/stream/traffic/flow.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamFlow, Jams) {
  const auto jam = Structure<CongestionDetection>("CongestionDetection", R"("Class":"Traffic","RuleID":3,"GroupID":4,
      "CountInGroup":5,"PresetName":"p","CrowdRankResult":6,"DetectRegion":[[5],)" +
                                                                             ListOf(40, "[1,2]").substr(1));
  EXPECT_EQ(Values(jam.Class, jam.RuleID, jam.GroupID, jam.CountInGroup, jam.PresetName, jam.CrowdRankResult),
            "6 3 4 5 p 6");
  EXPECT_EQ(Values(jam.DetectRegionNum, jam.DetectRegion[0].y), "32 2");
  const auto full = Structure<VehicleLimitDetection>("VehicleLimitDetection", R"("VehicleQuantity":3,"AreaModeInfo":[
      {"Name":"a","SpaceType":6},{"Count":4,"SpaceType":5,"RemainCnt":7}])");
  EXPECT_EQ(
      Values(full.VehicleQuantity, full.AreaModeInfoNum, full.AreaModeInfo[0].Name, full.AreaModeInfo[0].SpaceType,
             full.AreaModeInfo[1].Count, full.AreaModeInfo[1].SpaceType, full.AreaModeInfo[1].RemainCnt),
      "3 2 a -1 4 5 7");
}

TEST(StreamFlow, Junctions) {
  const auto state =
      Large<TrafficXinKong>("TrafficXinKong", R"("PedestrationNum":3,"LaneInfo":[{},{"Lane":4,"CarSpeed":5.5,
      "Coils":[[],[{"CarId":6},{"CarId":7,"CarType":36,"Direction":0},{"CarId":8}]],"SolidLaneNum":[1,2],
      "VehicleNumByType":[3]}])");
  const auto& lane = state->LaneInfo[1];
  EXPECT_EQ(Values(state->PedestrationNum, state->LaneInfoNum, lane.Lane, lane.CarSpeed, lane.CoilsNum,
                   lane.SolidLaneNumNum, lane.SolidLaneNum[1], lane.VehicleNumByType[0]),
            "3 2 4 5.5 2 2 2 3");
  EXPECT_EQ(Values(lane.Coils[1][0].CarId, lane.Coils[1][0].Direction, lane.Coils[1][1].CarId, lane.Coils[1][1].CarType,
                   lane.Coils[1][1].Direction, lane.Coils[2][0].CarId),
            "6 0 7 0 1 0");
  EXPECT_EQ(Structure<TrafficPLKTQueue>("TrafficPLKTQueue", R"("Info":[{},{"Lane":3}])").Info[1].Lane, 3u);
}

TEST(StreamFlow, States) {
  const auto flow =
      Large<TrafficFlowStat>("TrafficFlowStat", R"("PTS":12.9,"Sequence":3,"StopVehiclenum":4,"FlowStates":[
      {"Lane":1,"OverflowState":5,"DrivingDirection":["Approach",null],"DetailInfo":{"Rank":"Trunk","State":6}},
      {"Lane":2,"JamState":"Slowed","DrivingDirection":["Leave","north","south"],"DetailInfo":{"Rank":"Trunk",
       "BackOfQueue":7.5,"Direction":["straight","U-Turn","up"],"VehicleTypeFlow":{"UnknownVehicles":8},
       "SpaceOccupyRatioMulti":[{"ID":9}],"Occupyheadcoil":3,"QueueEnd":[10,-11],"TotalNum":12,"PresetID":13}}])");
  EXPECT_EQ(Values(flow->PTS, flow->Sequence, flow->StopVehiclenum, flow->FlowStatesNum), "12 3 4 2");
  const FlowState &cut = flow->FlowStates[0], &whole = flow->FlowStates[1];
  EXPECT_EQ(Values(cut.Lane, cut.OverflowState, cut.Approach, cut.Rank, cut.DetailState), "1 6 1 0 0");
  EXPECT_EQ(Values(whole.Lane, whole.OverflowState, whole.JamState, whole.Approach, whole.DrivingDirection[1],
                   whole.Rank, whole.BackOfQueue, whole.WholeBackOfQueue),
            "2 0 3 2 south 2 7.5 7");
  EXPECT_EQ(
      Values(whole.DirectionNum, whole.Direction[0], whole.Direction[1], whole.Direction[2], whole.UnknownVehicles,
             whole.SpaceOccupyRatioMulti[0].ID, whole.Occupyheadcoil, whole.QueueEnd.y, whole.TotalNum, whole.PresetID),
      "3 3 4 0 8 9 1 -11 12 13");
}

TEST(StreamFlow, Messages) {
  const auto flow = Structure<TrafficFlowInfo>("TrafficFlowInfo", R"("Name":"n","Lane":3,"Count":4)");
  EXPECT_EQ(Values(flow.Common.Channel, flow.Common.Name, flow.Action, flow.Lane, flow.Count), "3 n 2 3 4");
  const auto queues = Large<TrafficFlowQueueInfo>("TrafficFlowQueueInfo", R"("FlowQueueInfo":{"DirNo":3,"QueueInfo":
      [{"OverflowState":0},{"OverflowState":1},{"OverflowState":5},{"OccTime":4}]})");
  EXPECT_EQ(Values(queues->DirNo, queues->QueueInfoNum, queues->QueueInfo[0].OverflowState,
                   queues->QueueInfo[1].OverflowState, queues->QueueInfo[2].OverflowState,
                   queues->QueueInfo[3].OverflowState, queues->QueueInfo[3].OccTime),
            "3 4 1 2 0 0 4");
  const auto lanes =
      Large<TrafficFlowStatEx>("TrafficFlowStatEx", R"("FlowStatEx":{"SecNo":5,"LaneInfo":[{"Flow":6}]})");
  EXPECT_EQ(Values(lanes->SecNo, lanes->LaneInfoNum, lanes->LaneInfo[0].Flow), "5 1 6");
  EXPECT_EQ(Structure<TrafficFlowJunction>("TrafficFlowJunction", R"("FlowJunction":{"OccTime":7})").OccTime, 7u);
  EXPECT_EQ(Structure<TrafficFlowVehicleStop>("TrafficFlowVehicleStop", R"("FlowVehicleStop":{"LaneNo":8})").LaneNo,
            8u);
  EXPECT_EQ(Structure<TrafficAccident>("TrafficAccident", "\"Lane\":-1").Lane, 0u);
}
