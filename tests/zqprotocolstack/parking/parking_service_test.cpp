#include "zqprotocolstack/parking/parking_service.h"

#include "zqprotocolstack/check_request.h"

TEST(ParkingService, Spaces) {
  NET_PARKING_ORDER_STATE_INFO states[] = {{0, 3, 1}, {0, 4, 2}, {0, 5, 3}};
  CReqSetOrderState set;
  set.m_stuIn = {.state = states, .stateNum = 3};
  EXPECT_EQ(Sent(set),
            Line(R"({"session":0,"id":0,"object":0,"method":"trafficParking.setOrderState","params":{"state":[
      {"Lane":3,"State":"Free"},{"Lane":4,"State":"Ordered"},{"Lane":5,"State":""}]}})"));
  EXPECT_EQ(set.Deserialize("{}", 0), 0);
  EXPECT_NE(set.Deserialize(R"({"result":false})", 0), 0);
  EXPECT_EQ(Call<CReqSetParkingRule>({.ParkingTimeThreshold = 5}),
            "trafficParking.setParkingRule " + Line(R"({"ParkingTimeThreshold":5})"));
}

TEST(ParkingService, Cars) {
  EXPECT_EQ(Call<CReqSetParkInfo>({.PlateNumber = "p",
                                   .ParkTime = 1,
                                   .MasterofCar = "m",
                                   .UserType = "u",
                                   .RemainDay = 2,
                                   .ParkCharge = "c",
                                   .RemainSpace = 3,
                                   .PassEnable = 4,
                                   .InTime = {2024, 1, 2, 3, 4, 5},
                                   .OutTime = {2025, 1, 2, 3, 4, 5},
                                   .Status = 1,
                                   .Custom = "t",
                                   .SubUserType = "s",
                                   .Remarks = "r",
                                   .Resource = "e",
                                   .ParkTimeout = 6,
                                   .Channel = 7}),
            "trafficParking.setParkInfo " + Line(R"({"PlateNumber":"p","ParkTime":1,"MasterofCar":"m","UserType":"u",
      "RemainDay":2,"ParkCharge":"c","RemainSpace":3,"PassEnable":4,"InTime":"2024-01-02 03:04:05",
      "OutTime":"2025-01-02 03:04:05","Status":"CarPass","Custom":"t","SubUserType":"s","Remarks":"r","Resource":"e",
      "ParkTimeout":6,"Channel":7})"));

  NET_IN_REMOVE_PARKING_CAR_INFO remove = {.ParkingNo = "n", .PlateNumber = {"a", "b", "c", "d", "e"}};
  const std::string call = "trafficParking.removeParkingCarInfo ";
  EXPECT_EQ(Call<CReqRemoveParkingCarInfo>(remove), call + Line(R"({"ParkingNo":"n"})"));
  for (const int count : {5, 7, -1}) {
    remove.PlateNumberNum = count;
    EXPECT_EQ(Call<CReqRemoveParkingCarInfo>(remove),
              call + Line(R"({"ParkingNo":"n","PlateNumber":["a","b","c","d","e"]})"));
  }
}

TEST(ParkingService, Texts) {
  static NET_PARKING_SCREEN_INFO screens = {.ScreenShowInfoNum = 1, .BroadcastInfoNum = 1, .Channel = 9};
  screens.ScreenShowInfo[0] = {1, "t", 2, 3, 4, 5, 6, {}};
  screens.BroadcastInfo[0] = {"b", 7, {}};
  EXPECT_EQ(Written(screens), Line(R"({"ScreenShowInfo":[{"ScreenNo":1,"Text":"t","Type":2,"Color":3,"RollMode":4,
      "RollSpeed":5,"DisplayEffect":6}],"BroadcastInfo":[{"Text":"b","Type":7}],"Channel":9})"));

  NET_PARKING_LIGHT_PLAN_ITEM items[] = {{1, 1, 5, 8, {}}, {2, 7, 5, 0, {}}, {9, 2, 6, -1, {}}};
  NET_PARKING_SPACE_LIGHT_PLAN plan = {
      .PhysicalLane = -1, .CustomParkNo = "c", .LightPlanNum = 3, .LightPlan = items, .Channel = 4};
  EXPECT_EQ(Written(plan), Line(R"({"CustomParkNo":"c","Channel":4,"LightPlan":[
      {"Color":"Red","ColorEx":"Cyan","State":1,"KeepTime":5},{"Color":"","ColorEx":"","State":2,"KeepTime":6}]})"));
  plan.PhysicalLane = 256;
  EXPECT_EQ(Written(plan), "null\n");

  EXPECT_EQ(Written(NET_PARKING_CAR_CONDITION{0, 1, "p", "n", -1, {2}}),
            Line(R"({"Channel":1,"PlateNumber":"p","ParkingNo":"n","NeedPicData":0})"));
  EXPECT_EQ(Written(NET_MODIFY_PARKING_INFO{0, {1, "a", "b"}, {2, "c", "d"}}),
            Line(R"({"ParkingInfoOld":{"Channel":1,"PlateNumber":"a","ParkingNo":"b"},
                     "ModifiedParkingInfo":{"Channel":2,"PlateNumber":"c","ParkingNo":"d"}})"));
  EXPECT_EQ(Written(NET_PARKING_REMAIN_SPACE{0, 5}), Line(R"({"RemainSpace":5})"));
  EXPECT_EQ(Written(NET_PARKING_CUSTOM_INFO{0, "t"}), Line(R"({"Custom":"t"})"));
}
