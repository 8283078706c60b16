#include "zqprotocolstack/stream/check_stream.h"
#include "zqprotocolstack/stream/traffic/car_parks.h"
#include "zqprotocolstack/stream/traffic/flow.h"
#include "zqprotocolstack/stream/traffic/offences.h"
#include "zqprotocolstack/stream/traffic/signals.h"
#include "zqprotocolstack/stream/vehicles/passages.h"

TEST(TrafficFlow, States) {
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

TEST(TrafficFlow, Messages) {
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
}

TEST(RoadEvents, Lanes) {
  EXPECT_EQ(Structure<TrafficCrossLane>("TrafficCrossLane", "\"Lane\":-1").Lane, -1);
  EXPECT_EQ(Structure<TrafficAccident>("TrafficAccident", "\"Lane\":-1").Lane, 0u);
  EXPECT_EQ(Structure<TrafficOverYellowLine>("TrafficOverYellowLine", "\"RealUTC\":172800").RealUTC.Day, 3);
  const auto cars = Large<TrafficCarPassing>(
      "TrafficCarPassing",
      R"("Name":"n","CarPassing":)" +
          ListOf(20, R"({"CarId":4,"MoveState":"Leave","Time":"2024-05-06 07:08:09.123","CarAngle":1.5})"));
  const PassingVehicle& last = cars->CarPassing[15];
  EXPECT_EQ(Values(cars->Name, cars->UTCMS, cars->CarPassingNum, last.CarId, last.MoveState, last.Time.Millisecond,
                   last.CarAngle),
            "n 250 16 4 2 123 1.5");
  const char* const parked = R"("InParkTime":86400,"OutParkTime":172800,"InParkRegion":"r","TriggerSource":0)";
  const auto late = Structure<RegionParkingTimeout>("RegionParkingTimeout", parked);
  const auto out = Structure<RegionParkingNoEntryRecord>("RegionParkingNoEntryRecord", parked);
  EXPECT_EQ(Values(late.InParkTime.Day, late.InParkRegion, out.OutParkTime.Day), "2 r 3");
  EXPECT_EQ(Structure<ParkingSpaceDetectorState>("ParkingSpaceDetectorState", parked).TriggerSource, 1);
}

TEST(TrafficLights, States) {
  const auto lights = Large<TrafficLightState>("TrafficLightState", R"("LightSource":2,"LightPeriods":[{"Type":"Green",
      "U-Turn":5}],"LightStates":[{"StraightLightState":1,"TurnLeftLightState":2,"TurnRightLightState":3,
      "U-TurnLightState":4}])");
  const auto& light = lights->LightStates[0];
  EXPECT_EQ(Values(lights->LightSource, lights->LightPeriods[0].Type, lights->LightPeriods[0].UTurn), "3 3 5");
  EXPECT_EQ(
      Values(light.StraightLightState, light.TurnLeftLightState, light.TurnRightLightState, light.UTurnLightState),
      "2 1 3 0");
  EXPECT_EQ(Large<TrafficLightState>("TrafficLightState", "\"LightSource\":3")->LightSource, 0);

  const auto fault = Large<TrafficLightFault>("TrafficLightFault", R"("DetectSource":2,"CommInfo":{"Humidity":3},
      "FaultStates":{"StraightLightMask":6,"U-TurnLightMask":1})");
  EXPECT_EQ(Values(fault->DetectSource, fault->Straight[0], fault->Straight[1], fault->Straight[2], fault->UTurn[0]),
            "2 0 1 1 1");

  const auto lamps = Large<ALARM_TRAFFIC_LAMP_WORK_STATE_INFO>("TrafficLampWorkState", R"("LampStatus":[{"Port":5,
      "IsOffline":2,"BrightState":1,"WorkMode":"ZqrsFlashLamp","FlashLampParam":{"FlashCount":6},
      "SteadyLampParam":{"BrightLevel":7}}])");
  const NET_TRAFFIC_LAMP_STATUS& lamp = lamps->LampStatus[0];
  EXPECT_EQ(Values(lamps->UTCMS, lamps->LampStatusNum, lamp.Port, lamp.IsOffline, lamp.BrightState, lamp.WorkMode,
                   lamp.FlashLampParam.FlashCount, lamp.SteadyLampParam.BrightLevel),
            "250 1 5 -1 1 3 6 7");
}

TEST(StreamJunction, Vehicle) {
  const auto r = Large<TrafficJunction>(
      "TrafficJunction",
      R"("Breaking":["runredlight",5,"Overline"],"RedLightUTC":86400,
      "Object":{"Text":"a text of more than thirty-two letters"},"GroupID":5,"TrackStatus":5,"TriggerType":"3",
      "TrafficCar":{"PlateNumber":"AB 1234","GroupID":9},"CardInfo":)" +
          ListOf(20, R"({"CardNumber":"c"})") +
          R"(,"NonMotorFeature":{"Sex":"Female","UpperBodyColor":[1,2,3]},"CbirFeature":{"Offset":6},"SerialNo":"s")");
  EXPECT_EQ(Values(r->Breaking, r->RedLightUTC.Day, r->RedLightUTC.Millisecond, r->Object.Text, r->FileInfo.GroupID,
                   r->TrackStatus, r->TriggerType, r->CardInfoNum, r->CardInfo[15].CardNumber),
            "65 2 0 AB 1234 9 0 0 16 c");
  EXPECT_EQ(Values(r->HasNonMotorFeature, r->Sex, r->UpperBodyColor.left, r->Custom.featureOffset, r->SerialNo,
                   r->HasNonMotor, r->EventID),
            "1 2 0 6 s 0 0");
}

TEST(RoadEvents, TrustedCar) {
  const auto car = Large<TrafficTrustCar>("TrafficTrustCar", R"("Source":3,"Object":{"ObjectID":4},"FrameSequence":5,
      "CarInfo":{"PlateNumber":"p","ControlledType":"FakePlateCar"})");
  EXPECT_EQ(Values(car->Source, car->Vehicle.ObjectID, car->Object.ObjectID, car->FrameSequence,
                   car->CarInfo.szPlateNumber, car->CarInfo.emControlledType),
            "3 0 4 5 p 7");
}
