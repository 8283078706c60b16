#include "zqprotocolstack/system/network.h"

namespace Quorin {

void Map(Fields f, NetAppCapsRequest& r) { f("Channel", r.Channel); }

void Map(Fields f, NetAppCaps& r) {
  const Fields caps = f["caps"];
  caps("LLDPPoint", r.LLDP);
  caps["NetAccessPriority"]("NetTypes", r.NetTypes, r.NetTypesNum);
  caps("3G", r._3G);
  caps("IEEE802_1X", r.IEEE802_1X);
  caps("VPN", r.VPN);
  caps("Wifi", r.Wifi, r.WifiNum);
  caps("SupportedMobilePush", r.SupportedMobilePush);
  caps("SupportHTTPS", r.HTTPS);
  caps.all("ConnectionRange", r.ConnectionRange);
  caps("SupportAnonymityEmail", r.SupportAnonymityEmail);
  caps("SupportDownloadSpeed", r.SupportDownloadSpeed, r.SupportDownloadSpeedNum);
  caps("SupportNetCardList", r.SupportNetCardList, r.SupportNetCardListNum);
  caps("BandWidthLimit", r.BandWidthLimit);
  caps("Bond", r.Bond, -1);
  caps("DeviceDiscoveryPrivate", r.DeviceDiscoveryPrivate);
  caps("SupportLinkAgg", r.SupportLinkAgg);
  caps["P2P"]("Support", r.P2P);
  caps["NetModeList"]("eth0", r.eth0, r.eth0Num);
  caps("IsSupportSetMtu", r.IsSupportSetMtu);
  caps("SupportEmailPics", r.SupportEmailPics);
  caps("NetworkModules", r.NetworkModules, r.NetworkModulesNum);
}

void Map(Fields f, NeighbourCellRequest& r) { f("EthName", r.EthName, ",3G,3G1,3G2,3G3"); }

static void Map(Fields f, NeighbourCell& r) {
  f("ARFCN", r.ARFCN);
  f("RSRP", r.RSRP);
  f("PLMN", r.PLMN);
  f("BAND", r.BAND);
  f("TAC", r.TAC);
  f("PCI", r.PCI);
  f("CELLID", r.CELLID);
  f("RSRQ", r.RSRQ);
}
void Map(Fields f, NeighbourCellInfo& r) { f("NeighbourCellInfo", r.Cells, r.CellNum); }

void Map(Fields f, WlanCaps& r) {
  f("IgnoreNetCardToConn", r.IgnoreNetCardToConn);
  f("Wifi", r.Wifi, r.WifiNum, ",Client,AP,WPS");
}

void Map(Fields f, WlanConfigInfo& r) {
  f("BSSID", r.BSSID);
  f("SSID", r.SSID);
  f("Channel", r.Channel);
  f("KeyID", r.KeyID);
  f("Encryption", r.Encryption, ",AUTO");
  f.all("Keys", r.Keys);
}

}  // namespace Quorin
