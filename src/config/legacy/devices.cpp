#include "config/legacy/devices.h"

#include <algorithm>

#include "Utils/text.h"
#include "config/legacy/translator.h"

namespace Quorin {

static constexpr Names Protocols = AnyCase("Tarvo,TarvoII,TarvoBRQN,TarvoQMS,TarvoRtsp,TS").writeOthersAs(0);

static void Device(const Fields& f, LegacyRemoteDevice& r) {
  IfGiven(f, "Enable", r.Enable);
  IfGiven(f, "Address", r.Address);
  IfGiven(f, "UserName", r.UserName);
  IfGiven(f, "Password", r.Password);
  IfGiven(f, "Name", r.Name);
  int32_t port = r.Port;
  IfGiven(f, "Port", port);
  r.Port = uint16_t(port);
  if (f.writing() || !f["ProtocolType"].isNull()) f("ProtocolType", r.ProtocolType, Protocols);
  if (f.writing()) f["DeviceClass"].store("IPC");
  else if (!strcmp(f["DeviceClass"].asText(), "IPC")) r.DeviceClass = 0;
}

static void RemoteDevice(const Fields& f, LegacyRemoteDeviceList& r) {
  if (f.reading()) r.Count = int32_t(std::min(f.size(), 32u));
  if (f.reading() && !f.isObject()) return;
  for (int32_t i = 0; i < std::min(r.Count, 32); ++i) {
    char name[64];
    FormatString(name, sizeof name, "uuid:%d", i);
    Device(f.named(i, name), r.Devices[i]);
  }
}

static void VideoStandard(const Fields& f, LegacyVideoStandard& r) {
  static const char* const Standards[] = {"PAL", "NTSC", "SECAM"};
  for (int32_t i = 0; i < 3; ++i) {
    if (f.writing() && r.Standard == i) f.store(Standards[i]);
    if (f.reading() && f.isString() && !StrCaseCompare(f.asText(), Standards[i])) r.Standard = i;
  }
}

static const LegacySetting Settings[] = {
    {"RemoteDevice", AsRecord<LegacyRemoteDeviceList, RemoteDevice>},
    {"VideoStandard", AsRecord<LegacyVideoStandard, VideoStandard>},
};
const LegacySettings LegacyDeviceSettings = Settings;

}  // namespace Quorin
