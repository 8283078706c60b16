#include "config/device/sensors.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_IOT_INFRARED_DETECT_INFO& r) {
  f.all("Enable", r.bEnable);
  f("DetectRadius", r.nDetectRadius);
}

static void Map(Fields f, CFG_IOT_RECORD_HANDLE_INFO& r) {
  f("Enable", r.bEnable);
  f("RecordTime", r.nRecordTime);
}

static void Map(Fields f, CFG_IOT_SNAP_HANDLE_INFO& r) {
  f("Enable", r.bEnable);
  f("SnapNum", r.nSnapNum);
}

static void Map(Fields f, CFG_OIL_MASS_INFO& r) {
  f.ifPresent("TankVolume", r.nTankVolume);
  f.ifPresent("NotifyInterval", r.nNotifyInterval);
  f.ifPresent("LowOil", r.nLowOil);
  f.ifPresent("AlarmInterval", r.nAlarmInterval);
}

static void Map(Fields f, CFG_TELNET_INFO& r) { f("Enable", r.bEnable); }

constexpr ParseRules IotTable = {.result = ParseRules::MustBeBool, .other = ParseRules::Succeeds};

extern const Rows<Command> SensorCommands = {
    Row<CFG_IOT_INFRARED_DETECT_INFO>("IOT_InfraredDetect", IotTable, ArrayUnlessOne(KeptText)),
    Row<CFG_IOT_RECORD_HANDLE_INFO>("IOT_RecordHandle", IotTable, ArrayUnlessOne(KeptText)),
    Row<CFG_IOT_SNAP_HANDLE_INFO>("IOT_SnapHandle", IotTable, ArrayUnlessOne(KeptText)),
    Row<CFG_OIL_MASS_INFO>("OilMassInfo", Keeping(Untold(OneRecord)), WholeText),
    Row<CFG_TELNET_INFO>("Telnet", OneRecord, WholeText),
};

}  // namespace Quorin
