#include "zqprotocolstack/network/net_app.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/records/check_record.h"

TEST(NetApp, Wps) {
  NET_CONNECT_BY_WPS_INFO wps = {{}, 2, "home", "1234", "5678", {}};
  CReqControlWifiConnectByWps connect;
  EXPECT_EQ(Call(connect), "netApp.connectByWps null\n");
  connect.SetRequest({5, 3, 0}, &wps);
  EXPECT_EQ(Sent(connect), Line(R"({"id":3,"method":"netApp.connectByWps","object":0,"session":5,"params":{"info":
                                    {"ApPin":"1234","SSID":"home","Type":2,"WLanPin":"5678"}}})"));
  EXPECT_TRUE(Accepts(connect, R"({"result":true,"params":{"info":{"WLanPin":"12345678901234567890"}}})"));
  EXPECT_EQ(Values(wps.WLanPin, wps.RetWLanPin), "5678 123456789012345");
}

TEST(NetApp, Interfaces) {
  const std::string card = R"({"Valid":true,"Virtual":true,"Speed":100,"DHCP":"Success","Name":"eth0","Type":"t",
    "PhysicalAddress":"mac","ApSSID":"ap","ConnStatus":"c","SupportedModes":)" +
                           ListOf(70, "\"" + std::string(70, 'm') + "\"") +
                           R"(,"SupportLongPoE":true,"NetCardName":"n","ModuleName":"mod","IMEI":"1","ICCID":"2",
    "IMSI":"3"})";
  const auto cards = std::make_unique<NET_NETAPP_INTERFACE_INFO[]>(64);
  CReqNetInterfaces get;
  EXPECT_EQ(Call(get), "netApp.getNetInterfaces null\n");
  get.SetRequest({}, cards.get());
  EXPECT_EQ(get.Deserialize((R"({"result":true,"params":{"netInterface":)" + ListOf(70, card) + "}}").c_str(), 0), 0);
  const NET_NETAPP_INTERFACE_INFO& r = cards[63];
  EXPECT_EQ(Values(get.m_stuOut.count, r.Valid, r.Virtual, r.Speed, r.DHCP, r.Name, r.Type, r.PhysicalAddress, r.ApSSID,
                   r.ConnStatus, r.SupportedModesNum, std::strlen(r.SupportedModes[63]), r.SupportLongPoE,
                   r.NetCardName, r.ModuleName, r.IMEI, r.ICCID, r.IMSI),
            "64 1 1 100 2 eth0 t mac ap c 64 63 1 n mod 1 2 3");
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{"netInterface":[{"DHCP":"disable"},{}]}})", 0), 0);
  EXPECT_EQ(Values(get.m_stuOut.count, cards[0].DHCP, cards[1].DHCP), "2 -1 0");

  Parsed<NET_OUT_NETAPP_NET_INTERFACES> list(R"({"netInterface":[{"Speed":1},{"Speed":2}]})");
  EXPECT_EQ(Values(list->netInterfaceNum, list->netInterface[1].Speed), "2 2");
}

TEST(NetApp, States) {
  CReqGetPingStatus ping;
  ping.SetRequest({}, {0, "10.0.0.1"});
  EXPECT_EQ(Call(ping), "netApp.getPingStatus " + Line(R"({"info":{"Address":"10.0.0.1"}})"));
  EXPECT_TRUE(Accepts(ping, R"({"result":true,"params":{"status":{"AveDelay":1.5,"LossRate":0.25}}})"));
  EXPECT_EQ(Values(ping.m_stuOut.AveDelay, ping.m_stuOut.LossRate), "1.5 0.25");
  EXPECT_EQ(ping.Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);

  CReqNetAppGetNetResourceStat stat;
  EXPECT_EQ(Call(stat), "netApp.getNetResourceStat null\n");
  EXPECT_EQ(stat.Deserialize(R"({"result":true,"params":{"IPChanneIn":1,"NetRemain":"2M","NetCapability":3,
      "RemotePreview":4,"RemotePlayAndDownload":5,"RemoteSendRemain":6,"RemoteSendCapability":7.5}})",
                             0),
            0);
  const NET_OUT_NETAPP_NET_RESOURCE_STAT& r = stat.m_stuOut;
  EXPECT_EQ(Values(r.Values[0], r.Forms[0], r.Texts[1], r.Forms[1], r.Values[5], r.Forms[6], r.Texts[6]),
            "1 0 2M 1 6 1 ");
}

TEST(NetApp, MobileSignal) {
  EXPECT_EQ(Call<CReqNetAppGetMobileRSSI>({0, 2}), "netApp.getMobileRSSI " + Line(R"({"name":"3G1"})"));
  CReqNetAppGetMobileRSSI get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"info":{"WorkMode":"NOService","TD-SCDMA":1,"WCDMA":2,"CDMA1x":3,
      "EDGE":4,"EVDO":5,"TD-LTE":6,"FDD-LTE":7,"NR":8,"RSSI":-9,"SINR":10,"SignalLevel":11,"BAND":"b","ARFCN":12,
      "BandWidth":13,"PCI":14,"V2X_SINR":15,"V2X_RSRP":16,"CELLID":"cell","PLMN":17,"TAC":"tac","RSRP":18,
      "CSQ_RSSI":19}}})"));
  const NET_OUT_GET_MOBILE_RSSI& r = get.m_stuOut;
  EXPECT_EQ(Values(r.WorkMode, r.TD_SCDMA, r.WCDMA, r.CDMA1x, r.EDGE, r.EVDO, r.TD_LTE, r.FDD_LTE, r.NR, r.RSSI, r.SINR,
                   r.SignalLevel, r.BAND, r.ARFCN, r.BandWidth, r.PCI, r.V2X_SINR, r.V2X_RSRP, r.CELLID, r.PLMN, r.TAC,
                   r.RSRP, r.CSQ_RSSI),
            "10 1 2 3 4 5 6 7 8 -9 10 11 b 12 13 14 15 16 cell 17 tac 18 19");
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{"info":{"PCI":1}}})", 0), 0);
  EXPECT_EQ(Values(r.RSSI, r.PCI, r.CSQ_RSSI), "0 1 99");
}

TEST(NetApp, Records) {
  Parsed<NET_OUT_NETAPP_WLAN_DEVICES> wlans(
      R"({"wlanDevice":)" + ListOf(130, R"({"SSID":"s","Strength":1,"AuthMode":2,"EncrAlgr":3})") + "}");
  const NET_NETAPP_WLAN_DEVICE& wlan = wlans->wlanDevice[127];
  EXPECT_EQ(Values(wlans->wlanDeviceNum, wlan.SSID, wlan.Strength, wlan.AuthMode, wlan.EncrAlgr), "128 s 1 2 3");

  Parsed<NET_NETAPP_NETWORK_LINK_INFO> link(R"({"IPAddress":"a","SubnetMask":"b","DefaultGateway":"c",
      "DnsServers":["d","e"],"IPv6Address":"f","IPv6DefaultGateway":"g","IPv6Prefix":64,"IPv6DnsServers":["h","i"],
      "IPv6LinkLocalAddress":"j","Vendor":"k","Network":"EVDO","State":"dialing"})");
  EXPECT_EQ(Values(link->IPAddress, link->SubnetMask, link->DefaultGateway, link->DnsServers[1], link->IPv6Address,
                   link->IPv6DefaultGateway, link->IPv6Prefix, link->IPv6DnsServers[1], link->IPv6LinkLocalAddress,
                   link->Vendor, link->Network, link->State),
            "a b c e f g 64 i j k 14 2");

  EXPECT_EQ(Written(NET_NETAPP_NET_CARD{0, 2}), Line(R"({"Name":"eth2"})"));
  EXPECT_EQ(Written(NET_NETAPP_WLAN_TARGET{}), Line(R"({"Name":"eth2"})"));
  EXPECT_EQ(Written(NET_NETAPP_WLAN_TARGET{0, "s", "wlan0"}), Line(R"({"Name":"wlan0","SSID":"s"})"));
}

TEST(NetApp, RemoteCaps) {
  CReqGetRemoteNetAppCaps get;
  get.SetRequest({}, {0, 3});
  EXPECT_EQ(Call(get), "RemoteNetApp.getCaps " + Line(R"({"Channel":3})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"caps":{"LLDPPoint":true,"NetAccessPriority":{"NetTypes":)" +
                               ListOf(40, R"("WIFI")") + R"(},"3G":true,"Wifi":["a","b"],"ConnectionRange":[10],
      "SupportDownloadSpeed":["1"],"SupportNetCardList":["c"],"BandWidthLimit":"l","P2P":{"Support":true},
      "NetModeList":{"eth0":["x","y","z"]},"SupportEmailPics":true,"NetworkModules":["4G"]}}})"));
  const NetAppCaps& r = get.m_stuOut;
  EXPECT_EQ(Values(r.dwSize, r.LLDP, r.NetTypesNum, r.NetTypes[31], r._3G, r.VPN, r.WifiNum, r.ConnectionRange[0],
                   r.ConnectionRange[1], r.SupportDownloadSpeedNum, r.SupportNetCardList[0], r.BandWidthLimit, r.Bond,
                   r.P2P, r.eth0[2], r.SupportEmailPics, r.NetworkModules[0]),
            "6768 1 32 WIFI 1 0 2 10 0 1 c l -1 1 z 1 4G");
}
