#include "config/device/vehicle.h"

#include <algorithm>
#include <cstdio>

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, FlashLightConfig& r) {
  f("Enable", r.Enable);
  f("Brightness", r.Brightness);
  f.all("TimeSection", r.TimeSection);
}

static void MapWeight(Fields f, uint32_t& weight) {  // -1 reads as 4294967295
  if (f.reading()) weight = uint32_t(f.asInt());
  else f.store(weight);
}
static void Map(Fields f, JVDTSetConfig& r) {
  MapWeight(f["MaxGoodsWeight"], r.MaxGoodsWeight);
  MapWeight(f["MinGoodsWeight"], r.MinGoodsWeight);
  MapWeight(f["SelfWeight"], r.SelfWeight);
  MapWeight(f["StandardWeight"], r.StandardWeight);
  MapWeight(f["AlarmWeight"], r.AlarmWeight);
  f("CheckTime", r.CheckTime);
}

static void Map(Fields f, TimeSpeedLimitEntry& r) {
  f.preserve(r.NightSpeedLimit);
  f("Enable", r.Enable);
  f["BeginDay"]("Month", r.BeginMonth);
  f["BeginDay"]("Day", r.BeginDay);
  f["EndDay"]("Month", r.EndMonth);
  f["EndDay"]("Day", r.EndDay);
  f("DaySpeedLimit", r.DaySpeedLimit);
  f.ifPresent("NightSpeedLimit", r.NightSpeedLimit);
  f("DayTime", r.DayTime);
}
static void Map(Fields f, TimeSpeedLimitConfig& r) { f.list(r.Entries, r.Count); }

static void MapClock(Fields time, int32_t& hour, int32_t& minute) {
  if (time.reading()) {
    std::sscanf(time.asText(), "%d:%d", &hour, &minute);
    return;
  }
  char text[32];
  std::snprintf(text, sizeof text, "%02d:%02d", hour, minute);
  time.store(text);
}
static void Map(Fields f, VoiceAlertEntry& r) {
  MapClock(f["Time"], r.Hour, r.Minute);
  f("Interval", r.Interval);
  f("Text", r.Text);
}
static void Map(Fields f, VoiceAlertConfig& r) { f.list(r.Entries, r.Count); }

static void Map(Fields f, Oil4GFlowConfig& r) {
  f("FlowRateMode", r.FlowRateMode);
  f("FlowRateMax", r.FlowRateMax);
}

static void Map(Fields f, VideoWidget4GFlowConfig& r) {
  f("EncodeBlend", r.EncodeBlend);
  f.all("Rect", r.Rect);
}

static void Map(Fields f, CarDiverStateConfig& r) {
  f("AccelerationThreshold", r.AccelerationThreshold);
  f("DecelerationThreshold", r.DecelerationThreshold);
}

static void Map(Fields f, IdlingThresholdInfo& r) {
  f("IdlingTimeThreshold", r.IdlingTimeThreshold);
  f("SpeedThreshold", r.SpeedThreshold);
}

static void Map(Fields f, PlateNumberConfig& r) { f("PlateNumber", r.PlateNumber); }

static void Map(Fields f, CanFilterInfo& r) {
  f("ResponseTimeout", r.ResponseTimeout);
  f("RequestTimeout", r.RequestTimeout);
  const Fields filter = f["Filter"];
  filter.callersArrayToCapacity("PID", r.PIDs, r.MaxPIDNum, r.RetPIDNum);
  if (f.reading()) r.RetPIDNum = filter["PID"].isArray() ? int32_t(filter["PID"].size()) : 0;
  filter.orNull("Policy", r.Policy, Names("None,White,Black").from(1).omitUnnamed());
}
static bool Map(Fields f, CanFilterTable& r) {
  f.preserve(r.MaxFilterNum);
  for (const CanFilterInfo& filter : r.Filters) f.preserve(filter.MaxPIDNum, filter.PIDs);
  if (f.reading()) r.RetFilterNum = int32_t(f.size());
  // Reading empties the filters that the device didn't send, since writing includes all filters up to MaxFilterNum.
  for (int32_t i = 0; i < std::min(r.MaxFilterNum, 16); ++i) {
    if (!r.Filters[i].PIDs && (f.writing() || i < r.RetFilterNum)) return false;
    Map(f[i], r.Filters[i]);
  }
  return true;
}

static uint32_t MapFilters(Fields f, const Records& records) {
  if (records.map(0, f)) return 1;
  return f.reading() ? FailedWithLength0 : Failed;
}

static void Map(Fields f, CFG_OIL_MASS_INFO& r) {
  f.ifPresent("TankVolume", r.nTankVolume);
  f.ifPresent("NotifyInterval", r.nNotifyInterval);
  f.ifPresent("LowOil", r.nLowOil);
  f.ifPresent("AlarmInterval", r.nAlarmInterval);
}

extern const Rows<Command> VehicleCommands = {
    Row<FlashLightConfig>(
        "FlashLight", {.result = ParseRules::IsIgnored, .ifOtherType = ParseRules::ReadsAnyway, .mayBeArray = false},
        {}),
    Row<JVDTSetConfig>("JVDTSet", {.ifOtherType = ParseRules::ReadsAnyway, .mayBeArray = false}, WholeText),
    Row<Oil4GFlowConfig>("Oil4GFlow", OneRecord.withAnyResult(), {}),
    Row<TimeSpeedLimitConfig>("TimeSpeedLimit", OneOrEmpty.withCallersMembers().asArray(),
                              {.ifTooShort = PackRules::WritesNull, .mayDropNewline = false}),
    Row<VideoWidget4GFlowConfig>("VideoWidget4GFlow", OneRecord.withAnyResult(), {}),
    Row<VoiceAlertConfig>("VoiceAlert", OneOrEmpty.asArray(),
                          {.ifTooShort = PackRules::WritesNull, .mayDropNewline = false}),
    TableRow<CarDiverStateConfig>("CarDiverState", Holds::Many),
    TableRow<IdlingThresholdInfo>("IdlingTime", Holds::Many),
    TableRow<PlateNumberConfig>("Vehicle", Holds::Many),
    Row<CanFilterTable>("CANFilter",
                        {.clears = ParseRules::AllButCallersMembers, .mayBeArray = false, .recordIsArray = true},
                        WholeText, MapFilters),
    Row<CFG_OIL_MASS_INFO>("OilMassInfo", OneRecord.withoutLength().withoutClearing(), WholeText),
};

}  // namespace Quorin
