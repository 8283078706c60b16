#include "zqprotocolstack/display/screen_control.h"

#include <algorithm>

#include "Texts/resolution.h"

namespace Quorin {

static void Map(Fields f, ScreenInPortConnection& r) {
  f("Type", r.Type);
  f.wholeOrEmpty("Address", r.Address);
  f["Connection"]("Device", r.Device);
  f["Connection"]("OutputChannel", r.OutputChannel);
}
static void Map(Fields f, ScreenInPort& r) { f.list(r.connections, r.count); }

// A list that contains the code 255, which stands for an unknown name, is not written.
static void MapResolutions(Fields f, ScreenControlParams& r) {
  constexpr int32_t unknown = 255;
  if (f.reading()) r.resolutionCount = f.isArray() ? int32_t(std::min(f.size(), 64u)) : 0;
  const uint32_t count = std::min(uint32_t(r.resolutionCount), 64u);
  if (f.writing() && std::count(r.resolutions, r.resolutions + count, unknown)) return;
  f.create();
  for (uint32_t i = 0; i < count; ++i) {
    if (f.reading()) r.resolutions[i] = ResolutionNameToCode(f[int(i)].asText());
    else f[int(i)].store(ResolutionCodeToName(r.resolutions[i]));
  }
}

void Map(Fields f, ScreenControlParams& r) {
  const Fields line = f["CommPort"];
  line("PortIndex", r.PortIndex);
  line("Attribute", r.Attribute);
  line("Protocol", r.Protocol);
  line.orNull("ScreenCode", r.screenCodes, r.screenCodeCount);
  MapResolutions(f["VideoOutputResolution"], r);
  f.orNull("ScreenInPorts", r.ports, r.portCount);
}

void Map(Fields f, MonitorWallScreenControlInput& r) {
  f["compositeID"].store(r.compositeID);
  f("screenParams", r.screenParams);
}

}  // namespace Quorin
