#include "zqprotocolstack/network/wireless.h"

#include "zqprotocolstack/check_request.h"

TEST(WirelessNetwork, Cells) {
  CReqGetNeighbourCellInfo get;
  get.SetRequest({}, {0, 4});
  EXPECT_EQ(Call(get), "Wireless.getNeighbourCellInfo " + Line(R"({"EthName":"3G3"})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"NeighbourCellInfo":)" +
                               ListOf(12, R"({"ARFCN":1,"RSRP":-2,"PLMN":3,"BAND":"b","TAC":"t","PCI":4,"CELLID":"c",
                                              "RSRQ":-5})") +
                               "}}"));
  const NeighbourCell& cell = get.m_stuOut.Cells[9];
  EXPECT_EQ(Values(get.m_stuOut.CellNum, cell.ARFCN, cell.RSRP, cell.PLMN, cell.BAND, cell.TAC, cell.PCI, cell.CELLID,
                   cell.RSRQ),
            "10 1 -2 3 b t 4 c -5");
}

TEST(WirelessNetwork, Wlan) {
  CReqWlanManagerGetCaps get;
  EXPECT_EQ(Call(get), "WlanManager.getCaps null\n");
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"IgnoreNetCardToConn":true,"Wifi":["AP","client","WPS"]}})"));
  const WlanCaps& r = get.m_stuOut;
  EXPECT_EQ(Values(r.IgnoreNetCardToConn, r.WifiNum, r.Wifi[0], r.Wifi[1], r.Wifi[2]), "1 3 2 0 3");

  EXPECT_EQ(Call<CReqSetWlanConfigInfo>({0, "b", "s", 1, 2, 1, {"k", "", "m"}}),
            "WlanManager.setWlanConfigInfo " +
                Line(R"({"BSSID":"b","SSID":"s","Channel":1,"KeyID":2,"Encryption":"AUTO","Keys":["k","","m",""]})"));
}
