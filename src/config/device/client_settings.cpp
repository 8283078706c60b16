#include "config/device/client_settings.h"

#include <algorithm>

#include "config/command.h"

namespace Quorin {

// The addresses, each with a switch.
static void MapAddresses(Fields f, const char* key, char (&addresses)[1024][96], int32_t& count, const char* switchKey,
                         Bool (&switches)[1024]) {
  f.orEmpty(key, addresses, count);
  int32_t switched = count;
  f(switchKey, switches, switched);
}

static void Map(Fields f, CFG_ACCESS_FILTER_INFO& r) {
  f("Enable", r.bEnable);
  f("Type", r.emType, Names("BannedList,TrustList").writeOthersAs(1));
  MapAddresses(f, "TrustList", r.szTrustList, r.nTrustListNum, "TrustEnable", r.bTrustEnable);
  MapAddresses(f, "BannedList", r.szBannedList, r.nBannedListNum, "BannedEnable", r.bBannedEnable);
}

static void Map(Fields f, CFG_REMOTE_EVENT_INFO& r) {
  f("Enable", r.bEnable);
  f("Device", r.szDevice);
  f("Code", r.szCode);
  f("Index", r.nIndex);
  f("SensorType", r.emSensorType, Names("NC,NO").omitOthers(), r.bSensorType);
  f("EventHandler", r.stuEventHandler);
}

static void Map(Fields f, CFG_CLIENT_CUSTOM_DATA_INFO& r) {
  f.keep(r.pData, r.nDataLen);
  f("Description", r.szDescription);
  if (r.pData && f.writing()) f["Data"].store(r.pData);
  else if (r.pData && r.nDataLen) MapText(f["Data"], r.pData, r.nDataLen);
  if (f.reading()) r.bBinary = f.has("Binary") && f["Binary"].isArray();
  if (r.bBinary) f("Binary", r.nBinary, r.nBinaryNum);
}

static bool Map(Fields f, CFG_DEVICE_KEEP_ALIVE_INFO& r) {
  if (f.writing() && r.nInterval < 10) return false;
  f("Enable", r.bEnable);
  f("Interval", r.nInterval);
  f("FailTimes", r.nFailTimes);
  f("WaitBootTime", r.nWaitBootTime);
  return true;
}

static void Map(Fields f, CFG_ALARM_BELL_INFO& r) {
  f("Delay", r.nDelay);
  f("Enable", r.bEnable);
}

static void Map(Fields f, CFG_PHONE_EVENT_NOTIFY_INFO& r) {
  f("Enable", r.bEnable);
  f.orEmpty("Contacts", r.szContacts, r.nContactsNum);
}

static void Map(Fields f, CFG_COMM_SUBSCRIBE_INFO& r) {
  if (f.reading()) r.nReadCycleNum = f.isArray() ? std::min(f.size(), 16u) : 0;
  for (uint32_t i = 0; i < r.nReadCycleNum && i < 16; ++i) f[int(i)]("ReadCycle", r.nReadCycle[i]);
}

extern const Rows<Command> ClientSettingCommands = {
    Row<CFG_ACCESS_FILTER_INFO>("AccessFilter", {.arrays = false}, NullForShort),
    Row<CFG_REMOTE_EVENT_INFO>(
        "RemoteEvent", {.missing = ParseRules::FailsWithLength, .other = ParseRules::FailsWithLength, .objects = false},
        Array(KeptText)),
    Row<CFG_CLIENT_CUSTOM_DATA_INFO>("ClientCustomData", Lending({.missing = ParseRules::ReadsEmpty, .arrays = false}),
                                     ExactText),
    Row<CFG_DEVICE_KEEP_ALIVE_INFO>("DeviceKeepAlive", OneOrNone, WholeText),
    Row<CFG_ALARM_BELL_INFO>("AlarmBell", {.missing = ParseRules::Fails, .other = ParseRules::SucceedsUntold},
                             ArrayUnlessOne(KeptText)),
    Row<CFG_PHONE_EVENT_NOTIFY_INFO>("PhoneEventNotify", OneRecord, WholeText),
    Row<CFG_COMM_SUBSCRIBE_INFO>("CommSubscribe", OneRecord, WholeText),
};

}  // namespace Quorin
