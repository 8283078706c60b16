#include "zqprotocolstack/peripherals/water_data.h"

#include "zqprotocolstack/check_request.h"

TEST(WaterData, IsMeasured) {
  EXPECT_EQ(Call<CReqWaterDataStatServerGetWaterData>({0, 2, {2, 17}}),
            "WaterDataStatServer.getWaterData " + Line(R"({"Type":["PH","BlackSmellyLevel"]})"));
  EXPECT_EQ(Call<CReqWaterDataStatServerGetWaterData>({0, 2, {0, 18}}),
            "WaterDataStatServer.getWaterData " + Line(R"({"Type":["",""]})"));
  EXPECT_EQ(Call<CReqWaterDataStatServerGetWaterData>({}), "WaterDataStatServer.getWaterData null\n");

  const std::string measures = R"("PH":1,"NTU":2,"NH3-N":3,"TN":4,"SD":5,"COD":6,"NN":7,"DO":8,"Chl-a":9,"TP":10,
      "CODMn":11,"SS":12,"BOD5":13,"NO3-N":14,"TSI":15.5,"BlackSmellyLevel":"Heavy")";
  const auto values = [](const WaterMeasures& r) {
    return Values(r.PH, r.NTU, r.NH3N, r.TN, r.SD, r.COD, r.NN, r.DO, r.ChlA, r.TP, r.CODMn, r.SS, r.BOD5, r.NO3N,
                  r.TSI, r.BlackSmellyLevel);
  };
  CReqWaterDataStatServerGetWaterData get;
  EXPECT_TRUE(Accepts(
      get, R"({"result":true,"params":{"Quality":5,"UploadInfo":{)" + measures + R"(},"FlunkType":["TSI","Ph"]}})"));
  EXPECT_EQ(values(get.m_stuOut.Measures), "1 2 3 4 5 6 7 8 9 10 11 12 13 14 15.5 3");
  EXPECT_EQ(
      Values(get.m_stuOut.Quality, get.m_stuOut.FlunkTypeCount, get.m_stuOut.FlunkType[0], get.m_stuOut.FlunkType[1]),
      "5 2 16 0");

  const auto find = std::make_unique<CReqDoFindWaterDataStatServer>();
  find->SetRequest({}, {0, 1, 2, 3});
  EXPECT_EQ(Call(*find), "WaterDataStatServer.doFind " + Line(R"({"token":1,"beginNumber":2,"count":3})"));
  EXPECT_TRUE(Accepts(*find, R"({"result":true,"params":{"found":70,"info":[{"Quality":6},{"Quality":4,
                                 "StartTime":"2024-01-02 03:04:05.678",)" +
                                 measures + "}]}}"));
  const auto& [size, found, count, info] = find->m_stuOut;
  EXPECT_EQ(Values(found, count, info[0].Quality, info[1].Quality, info[1].StartTime.Millisecond), "70 2 0 4 678");
  EXPECT_EQ(values(info[1].Measures), "1 2 3 4 5 6 7 8 9 10 11 12 13 14 15.5 3");
}

TEST(WaterData, IsSearched) {
  NET_IN_WATER_DATA_START_FIND in = {0, {2024, 1, 2, 3, 4, 5, 6}, {1}, 1, 2, {7, -8}, {2025, 1, 2, 3, 4, 5, 6}};
  EXPECT_EQ(Call<CReqStartFindWaterDataStatServer>(in),
            "WaterDataStatServer.startFind " + Line(R"({"condition":{"StartTime":"2024-01-02 03:04:05.6",
                "EndTime":"2025-01-02 03:04:05.6","Type":["Quality"],"PresetID":[7,-8]}})"));
  CReqStartFindWaterDataStatServer start;
  EXPECT_TRUE(Accepts(start, R"({"result":true,"params":{"token":5,"totalCount":6}})"));
  EXPECT_EQ(Values(start.m_stuOut.Token, start.m_stuOut.TotalCount), "5 6");
  CReqWaterDataStatServerGetCaps caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"Support":1,"SupportLocalDataStore":true}})"));
  EXPECT_EQ(Values(caps.m_stuOut.Support, caps.m_stuOut.SupportLocalDataStore), "1 -1");
}
