#include "config/storage/burning.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_BURN_RECORD_FORMAT_INFO& r) { f.strict("RecordPack", r.szRecordPack); }

static void Map(Fields f, CFG_MULTI_BURN_INFO& r) {
  // A number or string in "Enable" leaves bEnable as it was. Callers may rely on this.
  if (f.has("Enable")) f.preserve(r.bEnable);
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
  f("Recordpack", r.emRecordPack, AnyCase("UNKNOWN,VODE,PS,ASF,MP4,TS").writeUnnamedAs(0));
  f("Mode", r.emMode, AnyCase("Unknown,Sync,Turn,Cycle").writeUnnamedAs(0));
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

static void Map(Fields f, CFG_JUDICATURE_TEXT_INFO& r) {
  f("Text", r.szText);
  f("OsdEnable", r.bOsdEnable);
}

static void Map(Fields f, CFG_JUDICATURE_CUSTOM_CASE_INFO& r) {
  f("Title", r.szTitle);
  f("Text", r.szText);
  f("OsdEnable", r.bOsdEnable);
}

static void Map(Fields f, CFG_JUDICATURE_INFO& r) {
  f.wholeOrEmpty("DiskPassword", r.szDiskPassword);
  f.wholeOrEmpty("Password", r.szPassword);
  f("PasswordLen", r.nPasswordLen);
  if (f.has("CustomCase", r.bCustomCase)) f.strict("CustomCase", r.stuCustomCase, r.nCustomCaseNum);
  if (f.reading() || !r.bCustomCase || !r.nCustomCaseNum) {
    const Fields lines = f["Case"];
    lines("CaseNo", r.stuCaseNo);
    lines("Title", r.stuTitle);
    lines("OfficialMan", r.stuOfficialMan);
    lines("Position", r.stuPosition);
    lines("RelatedMan", r.stuRelatedMan);
    lines("DiskNo", r.stuDiskNo);
    if (f.reading()) r.stuOfficialMan.bOsdEnable.value = lines["OfficialMan"]["OsdEnable"].asBool();
  }
  f["DataCheck"]("OsdEnable", r.bDataCheckOsdEnable);
  f("AttachFileEn", r.bAttachFileEn);
  f("StartTime", r.stuStartTime);
  f("Period", r.nPeriod);
}

// Writes all records into "ExChannels", and the first one also into the table itself. Reads the table itself only if
// "ExChannels" has no records.
static uint32_t MapCases(Fields table, const Records& records) {
  const uint32_t listed = records.list(table["ExChannels"]);
  if (table.reading() && listed) return listed;
  records.map(0, table);
  return 1;
}

extern const Rows<Command> BurningCommands = {
    ReadRow<CFG_BURN_MANAGER_GET_CAPS_INFO>("BurnManager.getCaps",
                                            Caps.withOptionalResult().withoutLength().withExactSize()),
    Row<CFG_BURN_PLAN_INFO>("BurnPlan", OneOrEmpty.withAnyResult().withExactSize().asArray(),
                            {.needsExactSize = true, .clearsBuffer = false}),
    Row<CFG_BURN_RECORD_FORMAT_INFO>("BurnRecordFormat", OneOrEmpty.withAnyResult().withExactSize().withoutClearing(),
                                     {.needsExactSize = true, .clearsBuffer = false}),
    ReadRow<CFG_FILE_MANAGER_GET_CAPS_INFO>("FileManager.getCaps",
                                            {.table = "caps", .ifMissing = ParseRules::Fails, .mayBeArray = false}),
    ReadRow<CFG_LOG_GET_CAPS_INFO>("log.getCaps", Caps),
    Row<CFG_MULTI_BURN_INFO>("MultiBurn", {.result = ParseRules::IsIgnored, .clears = ParseRules::AllButCallersMembers},
                             {.root = PackRules::Array, .clearsBuffer = false}),
    Row<CFG_JUDICATURE_INFO>(
        "Judicature",
        {.result = ParseRules::IsIgnored, .ifMissing = ParseRules::Fails, .ifOtherType = ParseRules::ReadsAnyway},
        WholeText, MapCases),
};

}  // namespace Quorin
