#include "zqprotocolstack/traffic/signal_controller.h"

#include <bit>

namespace Quorin {

bool Map(Fields f, NET_OUT_RTSC_SET_BACKUP_MODE& r) {
  const uint32_t error = uint32_t(f["error"].asInt());
  r.error = f.has("error") && error <= 0x4000 && std::popcount(error) <= 1 ? std::bit_width(error) : -1;
  return !f.isNull();
}

void Map(Fields f, NET_IN_RTSC_SET_GLOBAL_PARAMETER& r) {
  f.inRange("faultLevel", r.faultLevel, 1, 5, 0);
  f.inRange("countDownType", r.countDownType, 1, 4, 0);
  f("pulseWidth", r.pulseWidth);
  f("pulseTime", r.pulseTime);
  f("baudRat", r.baudRat);
  f("GATType", r.GATType);
  f("halfTime", r.halfTime);
  f("defaultRunModel", r.defaultRunModel);
  f("varLaneCommunicationType", r.varLaneCommunicationType);
  f("autoProtectEnable", r.autoProtectEnable);
  f.inRange("autoProtectWeek", r.autoProtectWeek, 1, 8, 0);
  f("autoProtectHour", r.autoProtectHour);
  f("autoProtectMinute", r.autoProtectMinute);
  f("controlUnlockTime", r.controlUnlockTime);
  f("faultReport", r.faultReport);
  f("ratedVoltage", r.ratedVoltage);
  f("percentageVal", r.percentageVal, r.percentageValNum);
  f("StartUpLamp", r.StartUpLamp, r.StartUpLampNum);
  f("StartUpTime", r.StartUpTime, r.StartUpTimeNum);
  f("platformCtrl", r.platformCtrl);
  f("platformCtrlVal", r.platformCtrlVal, r.platformCtrlValNum);
}

void Map(Fields f, NET_RTSC_LANE_INFO& r) { f("Type", r.Type); }
static void Map(Fields f, NET_RTSC_ENTER_LANE_STATE& r) {
  f("EnterDir", r.EnterDir);
  f("LaneNumber", r.LaneNumber);
  f("LaneInfo", r.LaneInfo, r.LaneInfoNum);
}
static void Map(Fields f, NET_RTSC_LANE_STATE& r) {
  f("EnterNumber", r.EnterNumber);
  f("EnterLaneState", r.EnterLaneState, r.EnterLaneStateNum);
}

static void Map(Fields f, NET_RTSC_LANE_CTRL_INFO& r) {
  f("Type", r.Type);
  f("No", r.No);
  f("Dir", r.Dir);
  f("Status", r.Status);
}
static void Map(Fields f, NET_RTSC_LANE_CTRL_STATE& r) {
  f("Number", r.Number);
  f("CtrlInfo", r.CtrlInfo, r.CtrlInfoNum);
}

static void Map(Fields f, NET_RTSC_STEP_SEQUENCE& r) {
  f("Color", r.Color, r.ColorNum);
  f("Time", r.Time);
}
static void Map(Fields f, NET_RTSC_LAMP_INFO& r) {
  f.inRange("Type", r.Type, 1, 15, 0);
  f("No", r.No);
  f("StepNumber", r.StepNumber);
  f("StepSequence", r.StepSequence, r.StepSequenceNum);
}
static void Map(Fields f, NET_RTSC_STEP_INFO& r) {
  f("EnterDir", r.EnterDir);
  f("EnterLampNumber", r.EnterLampNumber);
  f("LampInfo", r.LampInfo, r.LampInfoNum);
}
void Map(Fields f, NET_RTSC_STEP_STATE& r) {
  f("LampNumber", r.LampNumber);
  f("EnterNumber", r.EnterNumber);
  f("StepInfo", r.StepInfo, r.StepInfoNum);
}

void Map(Fields f, NET_OUT_RTSC_GET_RUNNING_INFO& r) {
  f("Type", r.Type);
  f("Longitude", r.Longitude, r.LongitudeNum);
  f("Latitude", r.Latitude, r.LatitudeNum);
  f("Altitude", r.Altitude);
  f("Time", r.Time);
  f.inRange("Status", r.Status, 0, 3, -1);
  f.inRange("ControlMode", r.ControlMode, 1, 9, 0);
  f("LaneState", r.LaneState);
  f("LaneCtrlState", r.LaneCtrlState);
  f("CurStepInfo", r.CurStepInfo);
  f("NextStepInfo", r.NextStepInfo);
}

}  // namespace Quorin
