#include "zqprotocolstack/access/lift_params.h"

namespace Quorin {

static void Map(Fields f, LiftCaller& r) {
  f("RoomNo", r.RoomNo);
  f("UserID", r.UserID);
  f("CardNo", r.CardNo);
  f("Src", r.Src);
}
void Map(Fields f, LiftCallInfo& r) {
  f("floor", r.floor);
  f("detail", r.detail);
}
void Map(Fields f, LiftCallInfoEx& r) {
  f("floor", r.floor, r.floorNum);
  f("detail", r.detail);
}
void Map(Fields f, LiftFloors& r) { f("floors", r.floors, r.floorNum); }

static void Map(Fields f, LiftModule& r) {
  f("Floor", r.Floor);
  f("ControlModuleToken", r.ControlModuleToken);
  f("ControlModulePort", r.ControlModulePort);
  f("CallLiftModuleToken", r.CallLiftModuleToken);
  f("CallLiftModulePort", r.CallLiftModulePort);
}
void Map(Fields f, LiftModules& r) { f("info", r.info, r.infoNum); }

void Map(Fields f, LiftSignalInfo& r) {
  const Fields info = f["info"];
  info("LevelSignal1", r.LevelSignal1);
  info("LevelSignal2", r.LevelSignal2);
  info("LevelSignal3", r.LevelSignal3);
  info("LiftStatus", r.LiftStatus);
}

void Map(Fields f, AccessUserStatus& r) {
  f("Type", r.Type);
  f("UserID", r.UserID);
  f("Status", r.Status);
}
void Map(Fields f, AccessClearResult& r) { f("ClearResult", r.ClearResult); }
void Map(Fields f, AccessDealResult& r) {
  f("DealResult", r.DealResult);
  f("Status", r.Status);
}

bool Map(Fields f, AccessNameList& r) {
  if (!f.has("list") || !f["list"].isArray()) return false;
  f("list", r.list, r.listNum);
  return true;
}

}  // namespace Quorin
