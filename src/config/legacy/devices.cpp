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
  if (f.writing()) f["DeviceClass"].store("IPC");
}

// Each has the place that its name tells. Free places are not written.
static void RemoteDevice(const Fields& f, LegacyRemoteDeviceList& r) {
  static constexpr LegacyRemoteDevice Free = {};
  if (f.reading()) r = {};
  for (int32_t i = 0; f.reading() && f.isObject() && i < int(f.size()); ++i) {
    const char* const name = f.nameAt(i);
    int32_t place = i;
    std::sscanf(name, "uuid:%d", &place);
    if (place < 0 || place > 31 || f[Json::Name(name)].isNull()) continue;
    Device(f[Json::Name(name)], r.Devices[place]);
    r.Count = std::max(r.Count, place + 1);
  }
  for (int32_t i = 0; f.writing() && i < std::min(r.Count, 32); ++i) {
    char name[64];
    FormatString(name, sizeof name, "uuid:%d", i);
    if (std::memcmp(&r.Devices[i], &Free, sizeof Free)) Device(f[Json::Name(name)], r.Devices[i]);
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
