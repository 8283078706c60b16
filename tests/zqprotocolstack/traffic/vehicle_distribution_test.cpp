#include "zqprotocolstack/traffic/vehicle_distribution.h"

#include "zqprotocolstack/check_request.h"

TEST(VehicleDistribution, Regions) {
  NET_IN_GET_VEHICLES_INFO in = {.Channel = 3, .Region = {{-5, 7}}};
  const std::string call = "vehiclesDistribution.getRealTimeVehiclesInfoByRegion ";
  EXPECT_EQ(Call<CReqGetVehiclesInfo>(in), call + Line(R"({"Channel":3})"));
  in.RegionNum = 1;
  EXPECT_EQ(Call<CReqGetVehiclesInfo>(in), call + Line(R"({"Channel":3,"Region":[[-5,7]]})"));
  CReqGetVehiclesInfo get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"VehiclesInfo":{"VehicleQuantity":9}}})"));
  EXPECT_EQ(get.m_stuOut.VehicleQuantity, 9u);

  CReqAttachVehiclesDistributionData attach;
  attach.m_stuIn.Channel = 3;
  EXPECT_EQ(Call(attach), "vehiclesDistribution.attach " + Line(R"({"Channel":3})"));
  EXPECT_TRUE(Accepts(attach, R"({"result":true,"params":{"SID":12}})"));
  EXPECT_EQ(attach.m_nSID, 12u);
  EXPECT_TRUE(
      Accepts(attach, R"({"method":"client.notifyVehiclesData","params":{"SID":13,"Channel":4,"VehiclesData":)" +
                          ListOf(20, R"({"PtzPresetId":1,"RuleId":2,"RuleType":3,"VehiclesNum":4,"QueueLen":5,
      "Region":[[6,7]],"VehiclesLimit":8,"RuleName":"n"})") +
                          "}}"));
  const NET_VEHICLES_DISTRIBUTION_RULE_INFO& r = attach.m_stuNotice.VehiclesData[15];
  EXPECT_EQ(
      Values(attach.m_nSID, attach.m_stuNotice.SID, attach.m_stuNotice.Channel, attach.m_stuNotice.VehiclesDataNum),
      "13 13 4 16");
  EXPECT_EQ(Values(r.PtzPresetId, r.RuleId, r.RuleType, r.VehiclesNum, r.QueueLen, r.RegionNum, r.Region[0].y,
                   r.VehiclesLimit, r.RuleName),
            "1 2 3 4 5 1 7 8 n");
  EXPECT_EQ(Call<CReqDetachVehiclesDistributionData>({12, 3}),
            "vehiclesDistribution.detach " + Line(R"({"SID":12,"Channel":3})"));
}
