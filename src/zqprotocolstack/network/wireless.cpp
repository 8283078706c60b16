#include "zqprotocolstack/network/wireless.h"

namespace Quorin {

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
