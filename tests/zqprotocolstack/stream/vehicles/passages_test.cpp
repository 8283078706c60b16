#include "zqprotocolstack/stream/vehicles/passages.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamPassages, Junction) {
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

TEST(StreamPassages, Radar) {
  const std::string vehicle = R"({"ObjectID":1,"Speed":2,"ObjectType":"t","Category":"Microbus","Lane":3,"SensorType":6,
      "DrivingDirection":["a","b","c","d"],"CarType":"human","Extra":{"DrivingDirection":"Leave","Direction":"U-Turn"},
      "ObjectInVideoLane":0,"SpeedY":2.5,"CarBoundingBox":[1,2,3,4],"AccelerationY":1.5,"PlateColorEnglish":"White",
      "MainColor":[1,2,3],"ExtraPlates":[{"Color":"Red","Image":{"Length":7}},{},{},{}]})";
  const std::string lane = R"({"Lane":5,"State":3,"OccupyHeadCoil":1,"OccupyTailCoil":2,"TimeHeadWay":1.5,
      "DisplaceSpeed":[1,2],"DisplaceSpeedValue":[0.5],"MovingVehicles":9,"LaneInfo":{"Type":"Bus"},
      "SpaceOccupyMulti":[{"ID":4}]})";
  const std::string entry = R"({"Code":"VehicleInOut","Action":"Start","Index":9,"Data":{"Name":"n","EventID":6,
      "RadarInstallAngle":1.5,"ObjectList":[)" +
                            vehicle + ",{}],\"FlowPackets\":" + ListOf(10, lane) + "}}";
  EventRecord record = {};
  ASSERT_TRUE(ParseEvent(Tree(entry), 3, record));
  const Owned<VehicleInOutInfo> r(static_cast<VehicleInOutInfo*>(record.Structure), ReleaseEvent);
  EXPECT_EQ(Values(r->Action, r->Index, r->Name, r->EventID, r->ObjectListNum, r->FlowPacketsNum, r->RadarInstallAngle),
            "1 9 n 6 2 8 1.5");
  const RadarTrackObject &o = r->ObjectList[0], &none = r->ObjectList[1];
  EXPECT_EQ(Values(o.ObjectID, o.Speed, o.ObjectType, o.Category, o.Lane, o.SensorType, o.DrivingDirection[2],
                   o.CarType, o.Approach, o.Direction),
            "1 2 t 22 3 0 c 8 2 4");
  EXPECT_EQ(Values(o.ObjectInVideoLane, none.ObjectInVideoLane, o.SpeedY, o.CarBoundingBox.bottom, o.AccelerationY),
            "1 0 2.5 4 1.5");
  const NET_VEHICLE_OBJECT_EX& ex = *o.VehicleEx;
  EXPECT_EQ(Values(ex.PlateColorEnglish, ex.IdentifyType, ex.MainColor[0], ex.ExtraPlatesNum, ex.ExtraPlates[0].Color,
                   ex.ExtraPlates[0].Length, ex.ExtraPlates[0].IndexInData, none.VehicleEx->FusionAreaMask),
            "3 -1 0 3 12 7 -1 -1");
  const LaneFlowState& flow = r->FlowPackets[7];
  EXPECT_EQ(Values(flow.Lane, flow.State, flow.OccupyHeadCoil, flow.OccupyTailCoil, flow.TimeHeadWay,
                   flow.DisplaceSpeedNum, flow.DisplaceSpeed[1], flow.DisplaceSpeedValue[0], flow.MovingVehicles),
            "5 0 1 -1 1.5 2 2 0.5 9");
  EXPECT_EQ(Values(flow.FlowEx->LaneType, flow.FlowEx->SpaceOccupyMultiNum, flow.FlowEx->SpaceOccupyMulti[0].ID),
            "4 1 4");
}

TEST(StreamPassages, Vehicles) {
  const auto weight = Structure<JVDTAlarm>("JVDTAlarm", R"("AlarmType":"Low","WeightChange":-5)");
  EXPECT_EQ(Values(weight.Stopped, weight.AlarmType, weight.WeightChange), "1 1 -5");
  const auto picture =
      Structure<TrafficPictureAnalyse>("TrafficPictureAnalyse", R"("Object":{"ObjectID":3},"AnalyseInfo":{
      "Object":{"ObjectID":4},"Vehicle":{"ObjectID":5}})");
  EXPECT_EQ(Values(picture.Object.ObjectID, picture.Vehicle.ObjectID, picture.AnalysedObject.ObjectID,
                   picture.AnalysedVehicle.ObjectID),
            "3 0 4 5");
  const auto car = Structure<TrafficSuspiciousCar>("TrafficSuspiciousCar", R"("CarInfo":{"PlateNumber":"p"})");
  EXPECT_EQ(Values(car.State, car.CarInfo.szPlateNumber), "-1 p");
  const auto cars = Large<TrafficCarPassing>(
      "TrafficCarPassing",
      R"("Name":"n","CarPassing":)" +
          ListOf(20, R"({"CarId":4,"MoveState":"Leave","Time":"2024-05-06 07:08:09.123","CarAngle":1.5})"));
  const PassingVehicle& last = cars->CarPassing[15];
  EXPECT_EQ(Values(cars->Name, cars->UTCMS, cars->CarPassingNum, last.CarId, last.MoveState, last.Time.Millisecond,
                   last.CarAngle),
            "n 250 16 4 2 123 1.5");
  const auto trusted =
      Large<TrafficTrustCar>("TrafficTrustCar", R"("Source":3,"Object":{"ObjectID":4},"FrameSequence":5,
      "CarInfo":{"PlateNumber":"p","Location":7})");
  EXPECT_EQ(Values(trusted->Source, trusted->Vehicle.ObjectID, trusted->Object.ObjectID, trusted->FrameSequence,
                   trusted->CarInfo.szPlateNumber, trusted->CarInfo.nLocation),
            "3 0 4 5 p 7");
}
