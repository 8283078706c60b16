#include "zqprotocolstack/stream/wifi_probes.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, AroudWifiVirtualInfo::Visitor& r) {
  MapTimeWithMs(f["EnterTime"], r.EnterTime);
  f("SrcMac", r.SrcMac);
  f("DstMac", r.DstMac);
  f("Protocol", r.Protocol);
  f("Url", r.Url);
  f("Domain", r.Domain);
  f("Title", r.Title);
  f("UsrName", r.UsrName);
  f("Password", r.Password);
  f("PhoneNum", r.PhoneNum);
  f("Imei", r.Imei);
  f("Imsi", r.Imsi);
  f("Latitude", r.Latitude);
  f("Longitude", r.Longitude);
  f("SrcIp", r.SrcIp);
  f("DstIp", r.DstIp);
  f("SrcPort", r.SrcPort);
  f("DstPort", r.DstPort);
  f("SiteNum", r.SiteNum);
  f("DevNum", r.DevNum);
  f("UsrID", r.UsrID);
  f("IDFA", r.IDFA);
}

static bool Map(Fields f, AroudWifiVirtualInfo& r) {
  MapEvent(f, r);
  if (!f["DevInfo"].isArray()) return false;
  f("DevInfo", r.DevInfo, r.DevInfoNum);
  return true;
}

static constexpr Names WifiEncryptionNames = "UnKnown,NONE,WEP,TKIP,AES,TKIP+AES";
static void Map(Fields f, AroudWifiSearch::Device& r) {
  f("Mac", r.Mac);
  f("LinkQuality", r.LinkQuality);
  MapTimeWithMs(f["EnterTime"], r.EnterTime);
  MapTimeWithMs(f["LeaveTime"], r.LeaveTime);
  f("SearchedCount", r.SearchedCount);
  f("SSID", r.SSID);
  f("UTC", r.UTC);
  f("DevType", r.DevType, ",Station,AccessPoint");
  f("Channel", r.Channel);
  f("Authentication", r.Authentication,
    "UnKnown,OPEN,SHARED,WPA,WPA-PSK,WPA2,WPA2-PSK,WPA-NONE,WPA-PSK/WPA2-PSK,WPA/WPA2,WPA/WPA-PSK,WPA2/WPA2-PSK,WPA/"
    "WPA-PSK/WPA2/WPA2-PSK");
  f("DataEncryption", r.DataEncryption, WifiEncryptionNames);
  f("APMac", r.APMac);
  f("APChannel", r.APChannel);
  f("APSSID", r.APSSID);
  f("APEncryption", r.APEncryption, WifiEncryptionNames);
  f("RSSIQuality", r.RSSIQuality);
  f("Manufacturer", r.Manufacturer);
  f("MacHistorySSID", r.MacHistorySSID, r.MacHistorySSIDNum);
}

static bool Map(Fields f, AroudWifiSearch& r) {
  MapEvent(f, r);
  const Fields info = f["BasicInfo"], gps = f["GPS"];
  if (!f["DevInfo"].isArray() || (!info.isNull() && info.isArray())) return false;
  f("DevInfo", r.DevInfo, r.DevInfoNum);
  info("PeriodUTC", r.PeriodUTC);
  info("DeviceSum", r.DeviceSum);
  info("CurDeviceCount", r.CurDeviceCount);
  r.HasGPS = f.has("GPS");
  if (r.HasGPS) MapOneMore(gps["PositioningResult"], r.PositioningResult, 1);
  if (r.PositioningResult != 2) return true;
  gps("Longitude", r.Longitude);
  gps("Latitude", r.Latitude);
  gps("Speed", r.Speed);
  return true;
}

extern const Rows<AlarmType> WifiProbeAlarms = {
    {12743, TypeOf<AroudWifiSearch>},
    {12783, TypeOf<AroudWifiVirtualInfo>},
};

}  // namespace Quorin::Stream
