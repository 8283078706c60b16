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

constexpr ParseRules IotTable = {.result = ParseRules::MustBeBool, .ifOtherType = ParseRules::SucceedsWithLength0};

extern const Rows<Command> SensorCommands = {
    Row<CFG_IOT_INFRARED_DETECT_INFO>("IOT_InfraredDetect", IotTable, ArrayUnlessOne(UnclearedText)),
    Row<CFG_IOT_RECORD_HANDLE_INFO>("IOT_RecordHandle", IotTable, ArrayUnlessOne(UnclearedText)),
    Row<CFG_IOT_SNAP_HANDLE_INFO>("IOT_SnapHandle", IotTable, ArrayUnlessOne(UnclearedText)),
};

}  // namespace Quorin
