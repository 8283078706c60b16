#include "config/device/platforms.h"

#include <algorithm>

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_VSP_GAYS_ITEM_INFO& r) {
  if (f.reading() && f.isNull()) return f.preserve(r);
  f.strict("id", r.szId);
  f.strict("alarmLevel", r.nAlarmLevel);
}

static void Map(Fields f, CFG_VSP_GAYS_INFO& r) {
  // If "Enable" or "sipSvrPort" has the wrong JSON type, the record keeps the value that it had before reading.
  if (f.has("Enable")) f.preserve(r.bEnable);
  if (f.has("sipSvrPort")) f.preserve(r.nSipSvrPort);
  f.strict("Enable", r.bEnable);
  f.strict("sipSvrId", r.szSipSvrId);
  f.strict("domain", r.szDomain);
  f.wholeOrEmpty("sipSvrIp", r.szSipSvrIp);
  f.strict("deviceId", r.szDeviceId);
  f.wholeOrEmpty("password", r.szPassword);
  f.strict("localSipPort", r.nLocalSipPort);
  f.strict("sipSvrPort", r.nSipSvrPort);
  f.strict("sipRegExpires", r.nSipRegExpires);
  f.strict("keepAliveCircle", r.nKeepAliveCircle);
  f.strict("maxTimeoutTimes", r.nMaxTimeoutTimes);
  f.strict("civilCode", r.szCivilCode);
  f.strict("intervideoID", r.szIntervideoID);
  f("channelInfo", r.stuChannelInfo, r.nChannelInfoCount);
  f("alarmInfo", r.stuAlarmInfo, r.nAlarmInfoCount);
  if (f.reading()) return;
  f["channelSum"].store(std::min<uint32_t>(r.nChannelInfoCount, 256));
  f["alarmInSum"].store(std::min<uint32_t>(r.nAlarmInfoCount, 32));
}

static void Map(Fields f, VSPWPNFRTConfig& r) {
  f("Enable", r.Enable);
  f("ServerIP", r.ServerIP);
  f("ServerPort", r.ServerPort);
  f("DeviceID", r.DeviceID);
  f.wholeOrEmpty("UserName", r.UserName);
}

static bool Map(Fields f, CFG_RTMP_INFO& r) {
  if (f.reading() && !f.size()) return false;
  f.strict("Enable", r.bEnable);
  f.strict("Address", r.szAddress);
  f.strict("Port", r.nPort);
  f("MainChannels", r.nMainChannels, r.nMainChannelCount);
  f("ExtraChannels", r.nExtraChannels, r.nExtraChannelCount);
  f.strict("CustomPath", r.szCustomPath);
  f.strict("StreamPath", r.szStreamPath);
  return true;
}

static void Map(Fields f, CFG_REGISTER_SERVER_ADDRESS_INFO& r) {
  f("Port", r.nPort);
  f("Address", r.szAddress);
  f("Enable", r.bEnable, r.bEnableValid);
}

static void Map(Fields f, CFG_REGISTER_SERVER_INFO& r) {
  f("Enable", r.bEnable);
  f("DeviceID", r.szDeviceID);
  f("Servers", r.stuServers, r.nServersNum);
}

static void Map(Fields f, CFG_REGISTER_SERVER_VEHICLE_INFO& r) {
  f("Enable", r.bEnable);
  f("RepeatEnable", r.bRepeatEnable);
  f("DeviceID", r.szDeviceID);
  f("SendInterval", r.nSendInterval);
  f("Address", r.szAddress);
  f("Port", r.nPort);
  f("SendPolicy", r.emSendPolicy, Names("Timing,Event").readUnknownAs(-1).omitUnnamed());
  f("TestAddress", r.szTestAddress);
  f("TestPort", r.nTestPort);
}

// "RegisterServer" holds the first server, and the array "RegisterServerEx" the others. If a device sends only the
// array, reading takes the first server from there, too.
static void MapRegisterServers(Fields f, CFG_DVRIP_INFO& r) {
  uint32_t n = f.reading() ? f.has("RegisterServer") : std::min<uint32_t>(r.nRegisterServerNum, 10);
  if (n) f("RegisterServer", r.stuRegisterServers[0]);
  const Fields others = f["RegisterServerEx"];
  const uint32_t first = f.reading() ? n : 1;
  if (f.reading() && others.isArray()) n = std::min(n + others.size(), 10u);
  for (uint32_t i = first; i < n; ++i) Map(others[int(i - first)], r.stuRegisterServers[i]);
  if (f.reading()) r.nRegisterServerNum = n;
}

static void Map(Fields f, CFG_DVRIP_INFO& r) {
  f("TCPPort", r.nTCPPort);
  f("SSLPort", r.nSSLPort);
  f("UDPPort", r.nUDPPort);
  f("MaxConnections", r.nMaxConnections);
  f("MCASTEnable", r.bMCASTEnable);
  f("MCASTPort", r.nMCASTPort);
  f("MCASTAddress", r.szMCASTAddress);
  MapRegisterServers(f, r);
  f.orNull("StreamPolicy", r.emStreamPolicy, AnyCase("None,Quality,Fluency,AutoAdapt").from(1).omitUnnamed());
  f.ifPresent("RegisterServerVehicle", r.stuRegisterServerVehicle);
}

static bool Map(Fields f, CFG_AIO_APP_CONFIG_INFO& r) {
  f.wholeOrEmpty("Address", r.szAddress);
  // If the address didn't fit when it was read, writing fails: without an address the text would be null.
  return f.reading() || !f.wasCut(r.szAddress);
}

extern const Rows<Command> PlatformCommands = {
    Row<CFG_VSP_GAYS_INFO>("VSP_GAYS", OneRecord.withCallersMembers(), WholeText),
    TableRow<VSPWPNFRTConfig>("VSP_WPNFRT"),
    Row<CFG_RTMP_INFO>("RTMP", OneRecord.withoutClearing(), WholeText),
    Row<CFG_DVRIP_INFO>("DVRIP", OneOrEmpty, NullForShort),
    Row<CFG_AIO_APP_CONFIG_INFO>("AIOAppConfig", OneOrEmpty, NullForShort),
};

}  // namespace Quorin
