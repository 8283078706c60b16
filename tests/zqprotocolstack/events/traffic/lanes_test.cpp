#include "zqprotocolstack/events/traffic/lanes.h"

#include "zqprotocolstack/events/check_event.h"

TEST(LaneEvents, Routes) {
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_QUEUE_JUMP_INFO>(540, "{}")->EventType, 1);
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFIC_QUEUE_JUMP_INFO>(540, R"({"EventType":0})")->EventType, 0);
  const auto truck = Structure<DEV_EVENT_TRAFFIC_TRUCK_FORBID_INFO>(553, R"({"GroupID":9})");
  EXPECT_EQ(Values(truck->GroupID, truck->FileInfo.GroupID, truck->FileInfo.CountInGroup), "9 9 0");
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFICVEHICLEINROUTE_INFO>(283, R"({"Class":"City"})")->Class, 25);
  const auto bus = Structure<DEV_EVENT_TRAFFICVEHICLEINBUSROUTE_INFO>(292, "{}");
  EXPECT_EQ(Values(bus->HasNonMotor, bus->NonMotor->ObjectID), "0 0");
}

TEST(LaneEvents, Bans) {
  EXPECT_EQ(Structure<DEV_EVENT_TRAFFICWAITINGAREA_INFO>(564, R"({"Lane":2})")->Lane, 2);
  const auto ban = Structure<DEV_EVENT_TRAFFICBAN_INFO>(
      565, R"({"TriggerType":3,"PreAlarm":1,"Custom":{"GPS":{"Longitude":[1,30,0],"Speed":2.5}}})");
  EXPECT_EQ(Values(ban->TriggerType, ban->PreAlarm, ban->StartParking.Year, ban->GPS.Longitude, ban->GPS.Speed),
            "-1 1 0 1.5e+06 2.5");
  const auto lane =
      Structure<DEV_EVENT_TRAFFICVEHICLEINEMERGENCYLANE_INFO>(785, R"({"Name":"n","NonMotor":{"ObjectID":6}})");
  EXPECT_EQ(Values(lane->Name, lane->NonMotor.ObjectID, lane->SceneImage->IndexInData, lane->PicturesNum), "n 6 -1 2");
}

TEST(LaneEvents, BusLane) {
  const auto bus = Structure<DEV_EVENT_OCCUPY_BUS_LANE_INFO>(
      843, R"({"Custom":{"GPS":{"Speed":8}},"Image":[{"Type":2},{"Type":1}]})");
  EXPECT_EQ(Values(bus->GPS.Speed, bus->ImageNum, bus->Image[0].Type, bus->Image[1].Type), "8 2 -1 1");
}
