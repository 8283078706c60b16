#include "zqprotocolstack/peripherals/light_speaker.h"

#include <algorithm>

namespace Quorin {

void Map(Fields f, NET_LIGHT_SPEAKER_CAPS& r) {
  const Fields caps = f["caps"];
  const auto isOne = [&](Json::Name key) { return caps[key].asInt() == 1; };
  r.bLight = isOne("SupportControlLight");
  r.bSpeaker = isOne("SupportControlSpeaker");
  r.bFullcolorLight = isOne("SupportControlFullcolorLight");
  r.bSuperLight = isOne("SupportControlSuperLight");
  r.bIntelliLight = isOne("SupportControlIntelliLight");
  r.bIntelliSpeaker = isOne("SupportControlIntelliSpeaker");
  r.bWhiteBlueLight = isOne("SupportControlWhiteBlueLight");
}

void Map(Fields f, NET_LIGHT_SPEAKER_STATUS& r) {
  f["status"]("WhiteLight", r.emWhiteLight, ",On,Off");
  f["status"]("Speaker", r.emSpeaker, ",On,Off");
}

static void Map(Fields f, NET_LIGHT_CONTROL_ENTRY& r) {
  if (f.reading() || r.nType) f("Type", r.nType);
  if (f.reading() || r.nIO) f("IO", r.nIO);
  if (f.reading() || r.nTriggerMode) f("TriggerMode", r.nTriggerMode);
  if (f.reading() || r.nLightMode) f("LightMode", r.nLightMode);
}
void Map(Fields f, NET_IN_LIGHT_CONTROL& r) {
  f("channel", r.nChannel);
  uint32_t n = std::min(uint32_t(r.nInfoNum), 8u);
  const auto isEmpty = [](const NET_LIGHT_CONTROL_ENTRY& e) {
    return !(e.nType | e.nIO | e.nTriggerMode | e.nLightMode);
  };
  while (n && isEmpty(r.stuInfo[n - 1])) --n;  // leave out empty elements at the end, which would be written as null
  f.orNull("info", r.stuInfo, n);
}

}  // namespace Quorin
