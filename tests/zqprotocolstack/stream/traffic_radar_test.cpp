#include "zqprotocolstack/stream/check_stream.h"
#include "zqprotocolstack/stream/vehicles/passages.h"

TEST(TrafficRadar, VehicleInOut) {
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
  const std::unique_ptr<VehicleInOutInfo, decltype(&ReleaseEvent)> r(static_cast<VehicleInOutInfo*>(record.Structure),
                                                                     ReleaseEvent);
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
