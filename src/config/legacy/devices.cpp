#include "config/legacy/devices.h"

#include <algorithm>
#include <cstdio>
#include <cstring>

#include "Utils/text.h"
#include "config/legacy/translator.h"

namespace Quorin {

static constexpr Names Protocols = AnyCase("Tarvo,TarvoII,TarvoBRQN,TarvoQMS,TarvoRtsp,TS").orMinusOne();

static void Device(const Fields& f, LegacyRemoteDevice& r) {
  f("Enable", r.Enable);
  f.wholeOrEmpty("Address", r.Address);
  f.wholeOrEmpty("UserName", r.UserName);
  f.wholeOrEmpty("Password", r.Password);
  f("Name", r.Name);
  f("Port", r.Port);
  f("ProtocolType", r.ProtocolType, Protocols);
  f.ifPresent("DeviceClass", r.DeviceClass, Names("IPC").orMinusOne());
}

// In the JSON, each device is a member. The member "uuid:3" belongs to Devices[3]. Elements of the array that are all
// zeros are free: reading uses them for devices whose names have another form, and writing skips them.
static void RemoteDevice(const Fields& f, LegacyRemoteDeviceList& r) {
  static constexpr LegacyRemoteDevice Free = {};
  const auto isFree = [](const LegacyRemoteDevice& device) { return !std::memcmp(&device, &Free, sizeof Free); };
  if (f.reading()) r = {};
  for (const bool isNumbered : {true, false})
    for (int i = 0; f.reading() && f.isObject() && i < int(f.size()); ++i) {
      const char* const name = f.keyAt(i);
      int32_t index = 0, end = 0;
      if ((std::sscanf(name, "uuid:%d%n", &index, &end) == 1 && !name[end]) != isNumbered) continue;
      if (!isNumbered) index = int32_t(std::find_if(r.Devices, r.Devices + 32, isFree) - r.Devices);
      if (index < 0 || index > 31 || f[Json::Name(name)].isNull()) continue;
      Device(f[Json::Name(name)], r.Devices[index]);
      r.Count = std::max(r.Count, index + 1);
    }
  for (int32_t i = 0; f.writing() && i < std::min(r.Count, 32); ++i) {
    char name[64];
    FormatString(name, sizeof name, "uuid:%d", i);
    if (!isFree(r.Devices[i])) Device(f[Json::Name(name)], r.Devices[i]);
  }
}

static void VideoStandard(const Fields& f, LegacyVideoStandard& r) {
  f.name(r.Standard, AnyCase("PAL,NTSC,SECAM").orMinusOne());
}

static const LegacySetting Settings[] = {
    {"RemoteDevice", AsRecord<LegacyRemoteDeviceList, RemoteDevice>},
    {"VideoStandard", AsRecord<LegacyVideoStandard, VideoStandard>},
};
const LegacySettings LegacyDeviceSettings = Settings;

}  // namespace Quorin
