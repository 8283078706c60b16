#include "config/storage/burning.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_BURN_RECORD_FORMAT_INFO& r) { f.strict("RecordPack", r.szRecordPack); }

static void Map(Fields f, CFG_MULTI_BURN_INFO& r) {
  f.strict("Enable", r.bEnable);
  f.strict("DataCheck", r.bDataCheck);
  f.strict("DataCheckSpeed", r.szDataCheckSpeed);
}

static void Map(Fields f, CFG_BURN_MANAGER_GET_CAPS_INFO& r) {
  f.strict("SupportMultiBurn", r.bSupportMultiBurn);
  f("MultiBurnGroups", r.nMultiBurnGroups);
}

static void Map(Fields f, CFG_BURN_PLAN_ITEM_INFO& r) {
  f("SessionId", r.nSessionId);
  f("Devices", r.nDevices, r.nDeviceNum);
  f("Channels", r.nChannels, r.nChannelNum);
  f("Recordpack", r.emRecordPack, AnyCase("UNKNOWN,VODE,PS,ASF,MP4,TS").writeOthersAs(0));
  f("Mode", r.emMode, AnyCase("Unknown,Sync,Turn,Cycle").writeOthersAs(0));
  f("Starttime", r.stuStartTime);
}

static void Map(Fields f, CFG_BURN_PLAN_INFO& r) { f.list(r.stuPlans, r.nPlanNum); }

static bool Map(Fields f, CFG_FILE_MANAGER_GET_CAPS_INFO& r) {
  f("MaxUploadFileSize", r.nMaxUploadFileSize);
  return f.has("MaxUploadFileSize");
}

static void Map(Fields f, CFG_LOG_GET_CAPS_INFO& r) {
  f("MaxSize", r.nMaxSize);
  f("MaxPageSize", r.nMaxPageSize);
  f("SupportStartNo", r.bSupportStartNo);
  f("SupportTypeFilter", r.bSupportTypeFilter);
  f("SupportTimeFilter", r.bSupportTimeFilter);
  f("SupportRealUTC", r.bSupportRealUTC);
}

// Burners answer without a "result".

extern const Rows<Command> BurningCommands = {
    ReadRow<CFG_BURN_MANAGER_GET_CAPS_INFO>("BurnManager.getCaps",
                                            But(Untold(UnlessFalse(Caps)), &ParseRules::exact, true)),
    Row<CFG_BURN_PLAN_INFO>("BurnPlan",
                            But(But(AnyResult(OneOrNone), &ParseRules::exact, true), &ParseRules::lists, true),
                            {.exact = true, .clears = false}),
    Row<CFG_BURN_RECORD_FORMAT_INFO>("BurnRecordFormat", Keeping(But(AnyResult(OneOrNone), &ParseRules::exact, true)),
                                     {.exact = true, .clears = false}),
    ReadRow<CFG_FILE_MANAGER_GET_CAPS_INFO>("FileManager.getCaps",
                                            {.table = "caps", .missing = ParseRules::Fails, .arrays = false}),
    ReadRow<CFG_LOG_GET_CAPS_INFO>("log.getCaps", Caps),
    Row<CFG_MULTI_BURN_INFO>("MultiBurn", Keeping({.result = ParseRules::Unread}),
                             {.root = PackRules::Array, .clears = false}),
};

}  // namespace Quorin
