#include "zqprotocolstack/traffic/vehicle_flow.h"

#include "zqprotocolstack/check_request.h"

TEST(VehicleFlow, Station) {
  CReqVehicleFlowStatGetGasStationCar get;
  get.m_stuIn = {.RequestTime = 1, .OperationType = 1, .OilgunIndex = 3, .ReturnType = 4};
  EXPECT_EQ(Call(get), "VehicleFlowStat.getGasStationCar " +
                           Line(R"({"RequestTime":1,"OperationType":2,"OilgunIndex":3,"ReturnType":4})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"RespondCode":8,"Plate":"p","Category":"Motorcycle",
                               "CarImage":{"Offset":5,"Length":6}}})"));
  const NET_OUT_VEHICLE_FLOW_STAT_GET_GAS_STATION_CAR& r = get.m_stuOut;
  EXPECT_EQ(Values(r.RespondCode, r.Plate, r.Category, r.CarImage.Offset, r.CarImage.Length), "8 p 14 5 6");
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{"RespondCode":9}})", 0), 0);
  EXPECT_EQ(r.RespondCode, -1);

  const auto cameras = std::make_unique<CReqVehicleFlowStatGetCameraList>();
  EXPECT_EQ(Call(*cameras), "VehicleFlowStat.getCameraList null\n");
  EXPECT_TRUE(Accepts(*cameras, R"({"result":true,"params":{"Cameras":[{"Channel":4,"Location":3},{"Location":4}]}})"));
  const NET_VEHICLE_FLOW_STAT_CAMERA* c = cameras->m_stuOut.Cameras;
  EXPECT_EQ(Values(cameras->m_stuOut.CamerasNum, c->Channel, c->Location, c[1].Location), "2 4 3 0");
}

TEST(VehicleFlow, Search) {
  NET_IN_VEHICLE_FLOW_STAT_START_FIND in = {
      .StartTime = {2024, 1, 2, 3, 4, 5}, .EndTime = {2025, 1, 2, 3, 4, 5}, .Granularity = "Hour", .Channels = {7}};
  const std::string rest = R"(,"StartTime":"2024-01-02 03:04:05","EndTime":"2025-01-02 03:04:05",
                              "Granularity":"Hour"}})";
  EXPECT_EQ(Call<CReqStartFindVehicleFlowStat>(in),
            "VehicleFlowStat.startFind " + Line(R"({"Condition":{"Channels":[])" + rest));
  in.ChannelsNum = 1;
  EXPECT_EQ(Call<CReqStartFindVehicleFlowStat>(in),
            "VehicleFlowStat.startFind " + Line(R"({"Condition":{"Channels":[7])" + rest));
  CReqStartFindVehicleFlowStat start;
  EXPECT_TRUE(Accepts(start, R"({"params":{"Token":8,"TotalCount":9}})"));
  EXPECT_EQ(Values(start.m_nToken, start.m_stuOut.TotalCount), "8 9");

  NET_VEHICLE_FLOW_STAT_INFO records[1] = {};
  CReqDoFindVehicleFlowStat find;
  find.SetRequest({}, {{0, 5, 6}, 8}, {.InfoMax = 1, .Info = records});
  EXPECT_EQ(Json::Write(Tree(Sent(find))["params"]), Line(R"({"Token":8,"BeginNumber":5,"Count":6})"));
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"Found":3,"Info":[{"StartTime":"2024-01-02 03:04:05",
                                "EndTime":"2025-01-02 03:04:05","Total":4},{}]}})"));
  EXPECT_EQ(Values(find.m_stuOut.Found, find.m_stuOut.InfoNum, records->StartTime.Year, records->EndTime.Year,
                   records->Total),
            "3 1 2024 2025 4");
  EXPECT_EQ(Call<CReqStopFindVehicleFlowStat>({8}), "VehicleFlowStat.stopFind " + Line(R"({"Token":8})"));
}
