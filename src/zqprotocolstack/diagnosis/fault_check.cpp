#include "zqprotocolstack/diagnosis/fault_check.h"

namespace Quorin {

constexpr Names CheckStateNames = ",NotCheck,Checking,Checked,WaitCheck,Ignore";

static void Map(Fields f, NET_FAULT_CHECK_FAULT& r) {
  f("FaultCode", r.nFaultCode);
  f("FaultChannel", r.nFaultChannel);
}
static void Map(Fields f, NET_FAULT_CHECK_ITEM& r) {
  f("Name", r.szName);
  f("CheckResult", r.emCheckResult, ",Normal,Warning,Abnormal");
  f("Progress", r.nProgress);
  f("CheckState", r.emCheckState, CheckStateNames);
  f("Class", r.szClass);
  f("ResultDataEx", r.stuFault, r.nFaultNum);
}
void Map(Fields f, NET_FAULT_CHECK_PROGRESS& r) {
  f("CheckResult", r.emCheckResult, ",Excellent,Good");
  f("CheckTime", r.stuCheckTime);
  f("Progress", r.nProgress);
  f("CheckState", r.emCheckState, CheckStateNames);
  f("WarningNum", r.nWarningNum);
  f("AbnormalNum", r.nAbnormalNum);
  f("Items", r.stuItem, r.nItemNum);
}

static void Map(Fields f, NET_FAULT_CHECK_ONE_KEY_ITEM& r) {
  f("Class", r.szClass);
  f("Items", r.szItem, r.nItemNum);
}
void Map(Fields f, NET_OUT_FAULT_CHECK_CAPS& r) {
  f("SupportAsyncCheck", r.bSupportAsyncCheck);
  f("SupportPtzOneCheck", r.bSupportPtzOneCheck);
  f("DetectItems", r.szDetectItem, r.nDetectItemNum);
  f("SupportConfigImportAndExport", r.bSupportConfigImportAndExport);
  f("ReportModes", r.emReportMode, r.nReportModeNum, ",OnCompletion,Continuous");
  f.callersArray("OneKeyItems", r.pstuOneKeyItem, r.nMaxOneKeyItemNum, r.nOneKeyItemNum);
}

void Map(Fields f, NET_IN_FAULT_CHECK_START& r) {
  f("CheckAll", r.bCheckAll);
  f("Items", r.szItem, r.nItemNum);
  f("OnekeyDiagnosis", r.bOnekeyDiagnosis);
}
void Map(Fields f, NET_FAULT_CHECK_ITEMS& r) { f("checkItem", r.szCheckItem, r.nCheckItemNum); }
void Map(Fields f, NET_OUT_FAULT_CHECK_STATE& r) { f("state", r.bState); }
void Map(Fields f, NET_OUT_FAULT_CHECK_PROGRESS& r) { f("progress", r.stuProgress); }
void Map(Fields f, NET_OUT_FAULT_CHECK_LAST_RESULT& r) { f("lastResult", r.stuLastResult); }

}  // namespace Quorin
