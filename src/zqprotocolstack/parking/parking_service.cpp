#include "zqprotocolstack/parking/parking_service.h"

#include "Json/value.h"

namespace Quorin {

static void Map(Fields f, NET_PARKING_ORDER_STATE_INFO& r) {
  f("Lane", r.Lane);
  f("State", r.State, ",Free,Ordered");
}
void Map(Fields f, NET_IN_SET_ORDER_STATE& r) { f("state", r.state, r.stateNum); }
bool CReqSetOrderState::ParseResult(const Json::Value& root) {
  return root["result"].isNull() || Request::ParseResult(root);
}

void Map(Fields f, NET_IN_SET_PARK_INFO& r) {
  f("PlateNumber", r.PlateNumber);
  f("ParkTime", r.ParkTime);
  f("MasterofCar", r.MasterofCar);
  f("UserType", r.UserType);
  f("RemainDay", r.RemainDay);
  f("ParkCharge", r.ParkCharge);
  f("RemainSpace", r.RemainSpace);
  f("PassEnable", r.PassEnable);
  f("InTime", r.InTime);
  f("OutTime", r.OutTime);
  f("Status", r.Status, ",CarPass,Normal");
  f("Custom", r.Custom);
  f("SubUserType", r.SubUserType);
  f("Remarks", r.Remarks);
  f("Resource", r.Resource);
  f("ParkTimeout", r.ParkTimeout);
  f("Channel", r.Channel);
}

void Map(Fields f, NET_IN_SET_PARKING_RULE& r) { f("ParkingTimeThreshold", r.ParkingTimeThreshold); }

void Map(Fields f, NET_IN_REMOVE_PARKING_CAR_INFO& r) {
  f("ParkingNo", r.ParkingNo);
  f("PlateNumber", r.PlateNumber, r.PlateNumberNum);
}

static void Map(Fields f, NET_PARKING_SCREEN_SHOW_INFO& r) {
  f("ScreenNo", r.ScreenNo);
  f("Text", r.Text);
  f("Type", r.Type);
  f("Color", r.Color);
  f("RollMode", r.RollMode);
  f("RollSpeed", r.RollSpeed);
  f("DisplayEffect", r.DisplayEffect);
}
static void Map(Fields f, NET_PARKING_BROADCAST_INFO& r) {
  f("Text", r.Text);
  f("Type", r.Type);
}
void Map(Fields f, NET_PARKING_SCREEN_INFO& r) {
  f("ScreenShowInfo", r.ScreenShowInfo, r.ScreenShowInfoNum);
  f("BroadcastInfo", r.BroadcastInfo, r.BroadcastInfoNum);
  f("Channel", r.Channel);
}

static void Map(Fields f, NET_PARKING_LIGHT_PLAN_ITEM& r) {
  constexpr Names ColorNames = ",Red,Yellow,Green,Blue,Purple,White,Pink,Cyan";
  f("Color", r.Color, ColorNames);
  f("ColorEx", r.ColorEx, ColorNames);
  f("State", r.State);
  f("KeepTime", r.KeepTime);
}
bool Map(Fields f, NET_PARKING_SPACE_LIGHT_PLAN& r) {
  if (r.PhysicalLane > 255) return false;
  if (r.PhysicalLane >= 0) f("PhysicalLane", r.PhysicalLane);
  f("CustomParkNo", r.CustomParkNo);
  for (int i = 0, sent = 0; r.LightPlan && i < r.LightPlanNum; ++i)
    if (r.LightPlan[i].State >= 0 && r.LightPlan[i].State <= 4) Map(f["LightPlan"][sent++], r.LightPlan[i]);
  f("Channel", r.Channel);
  return true;
}

void Map(Fields f, NET_PARKING_CAR_CONDITION& r) {
  f("Channel", r.Channel);
  f("PlateNumber", r.PlateNumber);
  f("ParkingNo", r.ParkingNo);
  if (r.Status != -1) f("Status", r.Status);
  f["NeedPicData"].store(int32_t(r.NeedPicData));
}

static void Map(Fields f, NET_PARKING_INFO& r) {
  f("Channel", r.Channel);
  f("PlateNumber", r.PlateNumber);
  f("ParkingNo", r.ParkingNo);
}
void Map(Fields f, NET_MODIFY_PARKING_INFO& r) {
  f("ParkingInfoOld", r.ParkingInfoOld);
  f("ModifiedParkingInfo", r.ModifiedParkingInfo);
}

void Map(Fields f, NET_PARKING_REMAIN_SPACE& r) { f("RemainSpace", r.RemainSpace); }
void Map(Fields f, NET_PARKING_CUSTOM_INFO& r) { f("Custom", r.Custom); }

}  // namespace Quorin
