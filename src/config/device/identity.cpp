#include "config/device/identity.h"

#include <algorithm>

#include "Texts/resolution.h"
#include "config/command.h"

namespace Quorin {

static bool Map(Fields f, CFG_DEVICE_CLASS_INFO& r) {
  if (!f.has("params")) return false;
  f["params"]("type", r.emDeviceClass, DeviceClassNames);
  return true;
}

static void Map(Fields f, CFG_ENCODING_RESOLUTION_LIMIT_INFO& r) {
  r.nResolutionCount = int32_t(std::min(f.size(), 10u));
  for (int i = 0; i < r.nResolutionCount; ++i) r.nResolutions[i] = ExactResolutionFromName(f[i].asText());
}

// If the device sends both "CoaxialAlarm" and "EncodingResolutionLimit", only "CoaxialAlarm" is read.
static bool Map(Fields f, CFG_PRODUCT_DEFINITION_INFO& r) {
  for (CFG_ENCODING_RESOLUTION_LIMIT_INFO& limit : r.stuEncodingResolutionLimit)
    std::fill_n(limit.nResolutions, 10, -1);
  if (f.has("CoaxialAlarm") && f["CoaxialAlarm"].isArray()) {
    f("CoaxialAlarm", r.emCoaxialAlarm, r.nCoaxialAlarmCount,
      ",ExtAlarm,MotionAlarm,VoltageAlarm,AlarmLocal,AlarmBel,TemperatureAlarm,HumidityAlarm");
    return true;
  }
  f("EncodingResolutionLimit", r.stuEncodingResolutionLimit, r.nEncodingResolutionLimitCount);
  return f.has("EncodingResolutionLimit");
}

static void Map(Fields f, DeviceSerialInfo& r) {
  f("Serial", r.Serial);
  f("Mode", r.Mode);
  f("Resolution", r.Resolution);
  f("CameraID", r.CameraID);
}
constexpr Command DeviceInfo = [] {
  Command row = TableRow<DeviceSerialInfo>("DeviceInfo", Holds::Many);
  row.packs = false;
  return row;
}();

static void Map(Fields f, ServiceList& r) { f.list(r.Services, r.ServiceNum); }

extern const Rows<Command> IdentityCommands = {
    ReadRow<CFG_DEVICE_CLASS_INFO>("magicBox.getDeviceClass", {.table = nullptr}),
    ReadRow<CFG_PRODUCT_DEFINITION_INFO>(
        "magicBox.getProductDefinition",
        {.table = "definition", .clears = ParseRules::Nothing, .ifMissing = ParseRules::Fails, .mayBeArray = false}),
    DeviceInfo,
    ReadRow<ServiceList>("system.listService", {.table = "service",
                                                .result = ParseRules::MustBeTrueOrMissing,
                                                .clears = ParseRules::AllButCallersMembers,
                                                .ifMissing = ParseRules::SucceedsWithoutLength,
                                                .ifOtherType = ParseRules::ReadsAnyway,
                                                .mayBeArray = false,
                                                .recordIsArray = true}),
};

}  // namespace Quorin
