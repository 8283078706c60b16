#include "config/device/identity.h"

#include <algorithm>

#include "Mapping/resolution.h"
#include "config/command.h"

namespace Quorin {

static bool Map(Fields f, CFG_DEVICE_CLASS_INFO& r) {
  if (!f.has("params")) return false;
  f["params"]("type", r.emDeviceClass, DeviceClassNames);
  return true;
}

static void Map(Fields f, CFG_ENCODING_RESOLUTION_LIMIT_INFO& r) {
  r.nResolutionCount = int32_t(std::min(f.size(), 10u));
  for (int i = 0; i < r.nResolutionCount; ++i) r.nResolutions[i] = ResolutionCodeFromName(f[i].asText());
}

static bool Map(Fields f, CFG_PRODUCT_DEFINITION_INFO& r) {  // devices send one of the two lists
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

static void Map(Fields f, CFG_TRAFFIC_SNAP_DEVICE_INFO& r) {
  f("Type", r.szType);
  f("SerialNo", r.szSerialNo);
  f("Vendor", r.szVendor);
  f("WokingState", r.nWokingState);
  f("LightState", r.ucLightState);
}

static void Map(Fields f, CFG_TRAFFIC_SNAP_GET_DEVICE_STATUS_INFO& r) { f.list(r.stuDevices, r.nDeviceNum); }

static void Map(Fields f, CFG_NET_APP_GET_CAPS_INFO& r) {
  const Fields priority = f["NetAccessPriority"], types = priority["NetTypes"];
  priority("NetCardCount", r.nNetCardCount);
  for (uint32_t i = 0; types.isArray() && i < types.size() && i < 8; ++i)
    if (!types[int(i)].isNull()) Map(types[int(i)], r.szNetTypes[r.nNetTypesNum++]);
}

static void Map(Fields f, CFG_LOWRATEWPAN_CAPS_INFO& r) {
  f.ifPresent("MaxPageSize", r.nMaxPageSize);
  f.ifPresent("433GatewayCount", r.n433GatewayCount);
}

extern const Rows<Command> IdentityCommands = {
    ReadRow<CFG_DEVICE_CLASS_INFO>("magicBox.getDeviceClass", {.table = nullptr}),
    ReadRow<CFG_PRODUCT_DEFINITION_INFO>(
        "magicBox.getProductDefinition",
        Keeping({.table = "definition", .missing = ParseRules::Fails, .arrays = false})),
    ReadRow<CFG_TRAFFIC_SNAP_GET_DEVICE_STATUS_INFO>(
        "trafficSnap.getDeviceStatus",
        {.table = "status", .other = ParseRules::Succeeds, .arrays = false, .lists = true}),
    ReadRow<CFG_NET_APP_GET_CAPS_INFO>("netApp.getCaps",
                                       {.table = "caps", .other = ParseRules::ReadsEmpty, .arrays = false}),
    ReadRow<CFG_LOWRATEWPAN_CAPS_INFO>("LowRateWPAN.getCaps", Keeping(Caps)),
};

}  // namespace Quorin
