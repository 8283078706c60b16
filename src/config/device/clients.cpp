#include "config/device/clients.h"

#include "config/command.h"

namespace Quorin {

// Maps the addresses, and the flags that say which of them are enabled.
static void MapAddresses(Fields f, const char* key, char (&addresses)[1024][96], int32_t& count, const char* flagsKey,
                         Bool (&flags)[1024]) {
  f.orEmptyList(key, addresses, count);
  int32_t flagCount = count;
  f(flagsKey, flags, flagCount);
}

static void Map(Fields f, CFG_ACCESS_FILTER_INFO& r) {
  f("Enable", r.bEnable);
  f("Type", r.emType, Names("BannedList,TrustList").writeUnnamedAs(1));
  MapAddresses(f, "TrustList", r.szTrustList, r.nTrustListNum, "TrustEnable", r.bTrustEnable);
  MapAddresses(f, "BannedList", r.szBannedList, r.nBannedListNum, "BannedEnable", r.bBannedEnable);
}

static void Map(Fields f, CFG_CLIENT_CUSTOM_DATA_INFO& r) {
  f.preserve(r.pData, r.nDataLen);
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

static void Map(Fields f, CFG_ACTIVE_USER_INFO& r) {
  f("Id", r.nId);
  f("Name", r.szName);
  f("Group", r.szGroup);
  f("GroupLevel", r.nGroupLevel);
  f("ClientType", r.szClientType);
  f("ClientAddress", r.szClientAddress);
  f("LoginTime", r.stuLoginTime);
}

static void Map(Fields f, CFG_ACTIVE_USER_LIST_INFO& r) { f.list(r.stuUsers, r.nUserNum); }

extern const Rows<Command> ClientCommands = {
    Row<CFG_ACCESS_FILTER_INFO>("AccessFilter", {.mayBeArray = false}, NullForShort),
    Row<CFG_CLIENT_CUSTOM_DATA_INFO>(
        "ClientCustomData",
        {.clears = ParseRules::AllButCallersMembers, .ifMissing = ParseRules::ReadsAnyway, .mayBeArray = false},
        ExactRecordText),
    Row<CFG_DEVICE_KEEP_ALIVE_INFO>("DeviceKeepAlive", OneOrEmpty, WholeText),
    InPlace(
        ReadRow<CFG_ACTIVE_USER_LIST_INFO>("userManager.getActiveUserInfoAll", {.table = "users",
                                                                                .result = ParseRules::IsIgnored,
                                                                                .ifMissing = ParseRules::ReadsAnyway,
                                                                                .ifOtherType = ParseRules::ReadsAnyway,
                                                                                .mayBeArray = false,
                                                                                .recordIsArray = true})),
};

}  // namespace Quorin
