#include "zqprotocolstack/network/net_app.h"

namespace Quorin {

void Map(Fields f, WpsConnection& r) {
  f.preserve(r.info);
  if (!r.info) return;
  const Fields info = f["info"];
  if (f.reading()) return info("WLanPin", r.info->RetWLanPin);
  info("Type", r.info->Type);
  info("SSID", r.info->SSID);
  info("ApPin", r.info->ApPin);
  info("WLanPin", r.info->WLanPin);
}

void Map(Fields f, NET_NETAPP_INTERFACE_INFO& r) {
  f("Valid", r.Valid);
  f("Virtual", r.Virtual);
  f("Speed", r.Speed);
  f.ifPresent("DHCP", r.DHCP, Names("Disable,Working,Success").readUnknownAs(-1));
  f("Name", r.Name);
  f("Type", r.Type);
  f("PhysicalAddress", r.PhysicalAddress);
  f("ApSSID", r.ApSSID);
  f("ConnStatus", r.ConnStatus);
  f("SupportedModes", r.SupportedModes, r.SupportedModesNum);
  f("SupportLongPoE", r.SupportLongPoE);
  f("NetCardName", r.NetCardName);
  f("ModuleName", r.ModuleName);
  f("IMEI", r.IMEI);
  f("ICCID", r.ICCID);
  f("IMSI", r.IMSI);
}
void Map(Fields f, NetInterfaces& r) { f.callersArray("netInterface", r.interfaces, 64, r.count); }
void Map(Fields f, NET_OUT_NETAPP_NET_INTERFACES& r) { f("netInterface", r.netInterface, r.netInterfaceNum); }

void Map(Fields f, NET_IN_GET_PING_STATUS& r) { f["info"]("Address", r.Address); }
void Map(Fields f, NET_OUT_GET_PING_STATUS& r) {
  f["status"]("AveDelay", r.AveDelay);
  f["status"]("LossRate", r.LossRate);
}

void Map(Fields f, NET_OUT_NETAPP_NET_RESOURCE_STAT& r) {
  static const char* const keys[] = {
      "IPChanneIn",       "NetRemain",           "NetCapability", "RemotePreview", "RemotePlayAndDownload",
      "RemoteSendRemain", "RemoteSendCapability"};
  for (int i = 0; i < 7 && !f.isNull(); ++i) {
    r.Forms[i] = !f[keys[i]].isInt();
    if (r.Forms[i]) f(keys[i], r.Texts[i]);
    else f(keys[i], r.Values[i]);
  }
}

void Map(Fields f, NET_IN_GET_MOBILE_RSSI& r) { f("name", r.name, ",3G,3G1,3G2,3G3"); }
void Map(Fields f, NET_OUT_GET_MOBILE_RSSI& r) {
  const Fields info = f["info"];
  info("WorkMode", r.WorkMode, EM_MOBILE_WORK_MODE);
  info("TD-SCDMA", r.TD_SCDMA);
  info("WCDMA", r.WCDMA);
  info("CDMA1x", r.CDMA1x);
  info("EDGE", r.EDGE);
  info("EVDO", r.EVDO);
  info("TD-LTE", r.TD_LTE);
  info("FDD-LTE", r.FDD_LTE);
  info("NR", r.NR);
  info("RSSI", r.RSSI);
  info("SINR", r.SINR);
  info("SignalLevel", r.SignalLevel);
  info("BAND", r.BAND);
  info("ARFCN", r.ARFCN);
  info("BandWidth", r.BandWidth);
  info("PCI", r.PCI);
  info("V2X_SINR", r.V2X_SINR);
  info("V2X_RSRP", r.V2X_RSRP);
  info("CELLID", r.CELLID);
  info("PLMN", r.PLMN);
  info("TAC", r.TAC);
  info("RSRP", r.RSRP);
  r.CSQ_RSSI = 99;
  info.ifPresent("CSQ_RSSI", r.CSQ_RSSI);
}

static void Map(Fields f, NET_NETAPP_WLAN_DEVICE& r) {
  f("SSID", r.SSID);
  f("Strength", r.Strength);
  f("AuthMode", r.AuthMode);
  f("EncrAlgr", r.EncrAlgr);
}
void Map(Fields f, NET_OUT_NETAPP_WLAN_DEVICES& r) { f("wlanDevice", r.wlanDevice, r.wlanDeviceNum); }

void Map(Fields f, NET_NETAPP_NETWORK_LINK_INFO& r) {
  f("IPAddress", r.IPAddress);
  f("SubnetMask", r.SubnetMask);
  f("DefaultGateway", r.DefaultGateway);
  f.all("DnsServers", r.DnsServers);
  f("IPv6Address", r.IPv6Address);
  f("IPv6DefaultGateway", r.IPv6DefaultGateway);
  f("IPv6Prefix", r.IPv6Prefix);
  f.all("IPv6DnsServers", r.IPv6DnsServers);
  f("IPv6LinkLocalAddress", r.IPv6LinkLocalAddress);
  f("Vendor", r.Vendor);
  f("Network", r.Network, EM_NETAPP_NETWORK_TYPE);
  f("State", r.State, ",success,dialing,failed");
}

void Map(Fields f, NET_NETAPP_RSSI_INFO& r) { f("rssi", r.rssi); }
void Map(Fields f, NET_NETAPP_NET_CARD& r) { f("Name", r.Name, ",eth0,eth2,3G"); }
void Map(Fields f, NET_NETAPP_WLAN_TARGET& r) {
  f.unlessEmpty("SSID", r.SSID);
  if (f.reading() || r.Name[0]) f("Name", r.Name);
  else f["Name"].store("eth2");
}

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

}  // namespace Quorin
