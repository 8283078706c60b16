#include "config/legacy/devices.h"

#include <algorithm>
#include <cstdio>
#include <cstring>

#include "Utils/text.h"
#include "config/legacy/translator.h"

namespace Quorin {

static constexpr Names Protocols = AnyCase("Tarvo,TarvoII,TarvoBRQN,TarvoQMS,TarvoRtsp,TS").orNone();

static void Device(const Fields& f, LegacyRemoteDevice& r) {
  f("Enable", r.Enable);
  f.whole("Address", r.Address);
  f.whole("UserName", r.UserName);
  f.whole("Password", r.Password);
  f("Name", r.Name);
  f("Port", r.Port);
  f("ProtocolType", r.ProtocolType, Protocols);
  f.ifPresent("DeviceClass", r.DeviceClass, Names("IPC").orNone());
}

// Each has the place that its name tells; those with real UUIDs take the free ones. Free places are not written.
static void RemoteDevice(const Fields& f, LegacyRemoteDeviceList& r) {
  static constexpr LegacyRemoteDevice Free = {};
  const auto isFree = [](const LegacyRemoteDevice& device) { return !std::memcmp(&device, &Free, sizeof Free); };
  if (f.reading()) r = {};
  for (const bool isNumbered : {true, false})
    for (int i = 0; f.reading() && f.isObject() && i < int(f.size()); ++i) {
      const char* const name = f.nameAt(i);
      int32_t place = 0, end = 0;
      if ((std::sscanf(name, "uuid:%d%n", &place, &end) == 1 && !name[end]) != isNumbered) continue;
      if (!isNumbered) place = int32_t(std::find_if(r.Devices, r.Devices + 32, isFree) - r.Devices);
      if (place < 0 || place > 31 || f[Json::Name(name)].isNull()) continue;
      Device(f[Json::Name(name)], r.Devices[place]);
      r.Count = std::max(r.Count, place + 1);
    }
  for (int32_t i = 0; f.writing() && i < std::min(r.Count, 32); ++i) {
    char name[64];
    FormatString(name, sizeof name, "uuid:%d", i);
    if (!isFree(r.Devices[i])) Device(f[Json::Name(name)], r.Devices[i]);
  }
}

static void VideoStandard(const Fields& f, LegacyVideoStandard& r) {
  f.name(r.Standard, AnyCase("PAL,NTSC,SECAM").orNone());
}

static const LegacySetting Settings[] = {
    {"RemoteDevice", AsRecord<LegacyRemoteDeviceList, RemoteDevice>},
    {"VideoStandard", AsRecord<LegacyVideoStandard, VideoStandard>},
};
const LegacySettings LegacyDeviceSettings = Settings;

}  // namespace Quorin
