#include "config/traffic/lanes.h"

#include <algorithm>

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_TRAFFIC_STROBE_INFO& r) {
  static constexpr Names ControlTypes = AnyCase(",TrafficTrustList,AllSnapCar,Order");
  f("Enable", r.bEnable);
  f.strict("ControlType", r.emControlType, r.nControlTypeNum, ControlTypes);
  f("EventHandler", r.stuEventHandler);
  f("EventHandlerClose", r.stuEventHandlerClose);
  f("AllSnapCar", r.emAllSnapCar, r.nAllSnapCarNum, ",Plate,NoPlate");
  f("FlowCarEnable", r.bFlowCarEnable);
}

static void Map(Fields f, CFG_VOICE_BROADCAST_INFO& r) {
  static constexpr Names Said = AnyCase(",Tips,Plate");
  f["Enable"].create();
  f.strict("Enable", r.emEnable, r.nEnableNum, Said);
  f("NormalCar", r.szNormalCar);
  f("TrustCar", r.szTrustCar);
  f("SuspiciousCar", r.szSuspiciousCar);
}
static void Map(Fields f, CFG_TRAFFIC_VOICE_BROADCAST_INFO& r) { f.list(r.stuBroadcast, r.nBroadcastNum); }

static void Map(Fields f, CFG_LANES_STATE_REPORT_INFO& r) {
  if (f.reading() && !f.isObject()) return f.preserve(r);
  f("Enable", r.bEnable);
  f("Period", r.nPeriod);
}

static void Map(Fields f, CFG_WORK_STATE_INFO& r) {
  f("State", r.nState);
  f("MatchMode", r.nMatchMode);
}

// Reading leaves no gaps in the caller's buffer where the JSON array has null elements.
static uint32_t MapWorkStates(Fields f, const Records& records) {
  if (f.writing() || !f.isArray()) return records.map(0, f);
  uint32_t n = 0;
  for (uint32_t i = 0; i < std::min(f.size(), records.count()); ++i)
    if (!f[int(i)].isNull()) records.map(n++, f[int(i)]);
  return n;
}

static void Map(Fields f, CFG_CONSTANT_LAMP_ITEM_INFO& r) {
  f.preserve(r.emMode);
  f("LightMask", r.nLightMask);
  f("Brightness", r.nBrightness);
  f("PreValue", r.nPreValue);
  const bool hasMode = f.reading() ? f.has("Mode") : uint32_t(r.emMode) <= 2;
  if (hasMode) f.inRange("Mode", r.emMode, 0, 2, -1);
  f("AutoMode", r.emAutoMode, ",Timing,Brightness,SpaceState,ICRCut");
  f("TimeSchedule", r.stuTimeSchedule);
  f("CarPassBrightness", r.nCarPassBrightness);
}
static void Map(Fields f, CFG_CONSTANT_LAMP_INFO& r) { f.list(r.stuLamp, r.nLampNum); }

// Reads and writes only codes from 0 to last. A missing code reads as 0.
static void MapCode(Fields f, const char* key, int32_t& code, int32_t last) {
  const int32_t given = f.reading() ? f[key].asInt() : code;
  if (given < 0 || given > last) return;
  if (f.reading()) code = given;
  else f(key, code);
}

static void Map(Fields f, CFG_TRAFFIC_IO_COIL_INFO& r) {
  f("CoilID", r.nCoilID);
  MapCode(f, "TriggerMode", r.emTriggerMode, 3);
  MapCode(f, "Type", r.emType, 1);
  f("DelayFlashID", r.nDelayFlashID);
  f("FlashSerialID", r.nFlashSerialID);
  MapCode(f, "RedDirection", r.emRedDirection, 7);
  f("NextTriggerTime", r.nNextTriggerTime);
  f("DelayTriggerTime", r.nDelayTriggerTime);
  MapCode(f, "SnapTriggerMode", r.emSnapTriggerMode, 3);
}

static void Map(Fields f, CFG_TRAFFIC_IO_LANE_INFO& r) {
  f("LaneNumber", r.nLaneNumber);
  f("CarScheme", r.nCarScheme);
  MapCode(f, "WorkMode", r.emWorkMode, 2);
  f("Coils", r.stuCoils, r.nCoilNum);
}

static void Map(Fields f, CFG_TRAFFIC_IO_INFO& r) {
  f.ifPresent("Enable", r.bEnable);
  f("Lanes", r.stuLanes, r.nLaneNum);
}

// The table is an array, and the whole array is one record.
constexpr ParseRules ArrayIsRecord{.ifMissing = ParseRules::Fails, .mayBeArray = false, .recordIsArray = true};

extern const Rows<Command> LaneCommands = {
    Row<CFG_TRAFFIC_STROBE_INFO>("TrafficStrobe", {.ifMissing = ParseRules::Fails}, ArrayUnlessExact(WholeText)),
    Row<CFG_TRAFFIC_VOICE_BROADCAST_INFO>("TrafficVoiceBroadcast", ArrayIsRecord, WholeText),
    Row<CFG_LANES_STATE_REPORT_INFO>("LanesStateReport", OneRecord.withCallersMembers(), WholeText),
    Row<CFG_WORK_STATE_INFO>("WorkState", OneOrMore, ExactRecordText, MapWorkStates),
    Row<CFG_CONSTANT_LAMP_INFO>("ConstantLamp", ArrayIsRecord.withCallersMembers(), WholeText),
    Row<CFG_TRAFFIC_IO_INFO>("TrafficIO", OneRecord.withoutClearing(), WholeText),
};

}  // namespace Quorin
