#include "zqprotocolstack/stream/devices/network.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, NetMonitorAbort& r) {
  MapEvent(f, r);
  r.Index = int32_t(uint32_t(r.Index) + 1);  // this adds unsigned numbers, since signed ones must not overflow
  f("Address", r.Address);
}

static void Map(Fields f, APConnect& r) {
  MapEvent(f, r);
  f("MAC", r.MAC);
  f("IPAddress", r.IPAddress);
}

static void Map(Fields f, DGSErrorReport& r) {
  MapEvent(f, r);
  f("ErrorCode", r.ErrorCode);
}

static void Map(Fields f, NetAbort& r) {
  MapEvent(f, r);
  f("Interface", r.Interface);
}

static void Map(Fields f, IPConflict& r) {
  MapEvent(f, r);
  f("Interface", r.Interface);
  f("Mac", r.Mac, r.MacNum);
}

static void Map(Fields f, MacConflict& r) {
  MapEvent(f, r);
  f("Interface", r.Interface);
}

static void Map(Fields f, FailedLogin& r) {
  MapEvent(f, r);
  f("Type", r.Type);
  f("Address", r.Address);
  f("Error", r.Error);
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
  const bool isInfoArray = info.isArray() && !info.isNull();
  if (isInfoArray || !f["DevInfo"].isArray()) return false;
  f("DevInfo", r.DevInfo, r.DevInfoNum);
  info("PeriodUTC", r.PeriodUTC);
  info("DeviceSum", r.DeviceSum);
  info("CurDeviceCount", r.CurDeviceCount);
  r.HasGPS = f.has("GPS");
  if (r.HasGPS) gps.plusOne("PositioningResult", r.PositioningResult, 1);
  if (r.PositioningResult != 2) return true;
  gps("Longitude", r.Longitude);
  gps("Latitude", r.Latitude);
  gps("Speed", r.Speed);
  return true;
}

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

static void Map(Fields f, Aroud4GProbeSearch& r) {
  MapEvent(f, r);
  f("IMSI", r.IMSI);
  f("IMEI", r.IMEI);
  r.APN = -1;
  f.ifPresent("APN", r.APN, ",ChinaTelecom,ChinaMobile,ChinaUnicom");
  f("Strength", r.Strength);
  f("Time", r.Time);
}

static void Map(Fields f, SafetyAbnormal& r) {
  MapEvent(f, r);
  f("ExceptionType", r.ExceptionType, ExceptionTypeNames);
  f("Address", r.Address);
  f("AbnormalTime", r.AbnormalTime);
  f("User", r.User);
}

static void Map(Fields f, BlueToothEvent& r) {
  MapEvent(f, r);
  f("Status", r.Status, -1);
  f("Power", r.Power);
  f("Result", r.Result, -1);
}

static void Map(Fields f, LoginFailure& r) {
  MapEvent(f, r);
  f("Error", r.Error);
  f("Type", r.Type);
  f("Address", r.Address);
  f("MACInfo", r.MACInfo);
  f("AlarmType", r.AlarmType, ",unauthorized access,security breaches");
  f("TimeZone", r.TimeZone);
  f("DSTTune", r.DSTTune);
}

extern const Rows<AlarmType> NetworkAlarms = {
    {"NetMonitorAbort", TypeOf<NetMonitorAbort>},
    {"APConnect", TypeOf<APConnect>},
    {"DGSErrorReport", TypeOf<DGSErrorReport>},
    {"NetAbort", TypeOf<NetAbort>},
    {"IPConflict", TypeOf<IPConflict>},
    {"MacConflict", TypeOf<MacConflict>},
    {12692, TypeOf<FailedLogin>},
    {"RegisterReOnline", EventOnly<RegisterReOnline>},
    {"AroudWifiSearch", TypeOf<AroudWifiSearch>},
    {"AroudWifiVirtualInfo", TypeOf<AroudWifiVirtualInfo>},
    {"FibreOpticAbort", EventOnly<FibreOpticAbort>},
    {"Aroud4GProbeSearch", TypeOf<Aroud4GProbeSearch>},
    {"SafetyAbnormal", TypeOf<SafetyAbnormal>},
    {"Abnormallogin", EventOnly<Abnormallogin>},
    {"BlueToothEvent", TypeOf<BlueToothEvent>},
    {"LoginFailure", TypeOf<LoginFailure>},
};

}  // namespace Quorin::Stream
