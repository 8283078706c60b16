#include "zqprotocolstack/analysis/variable_caps.h"

namespace Quorin {

static void Map(Fields f, NET_VARIABLE_CAPS_TABLE& r) { f("Enable", r.bEnable); }

void Map(Fields f, NET_IN_VARIABLE_CAPS_CHECK_START& r) {
  f("Channel", r.Channel);
  f("PtzPresetID", r.PtzPresetID, r.PtzPresetIDCount);
  f("FuncType", r.FuncType, FunctionTypeNames);
  if (r.FuncType == 7 && r.pTable) Map(f["Table"], *r.pTable);
}

static void Map(Fields f, NET_VARIABLE_FUN_TYPE_INFO& r) {
  f("ExclusionType", r.ExclusionType, r.ExclusionTypeCount, FunctionTypeNames);
  f("PtzPresetID", r.PtzPresetID);
  f.inRange("OutofResourcesType", r.OutofResourcesType, r.OutofResourcesTypeCount, 1, 5, 0);
}

bool Map(Fields f, NET_OUT_VARIABLE_CAPS_CHECK_START& r) {
  f.inRange("Reboot", r.Reboot, 0, 1, -1);
  f.callersArray("FunTypes", r.FunTypes, r.nMaxCount, r.nRetCount);
  return r.FunTypes;
}

void Map(Fields f, NET_OUT_GET_FUNC_TYPE_LIST& r) {
  f("FuncTypeList", r.FuncTypeList, r.FuncTypeListNum, FunctionTypeNames);
}

}  // namespace Quorin
