// The lights and the speaker of a camera. The library has no request classes for these records; applications
// define their own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct NET_LIGHT_SPEAKER_CAPS {
  uint32_t dwSize;
  Bool bLight, bSpeaker, bFullcolorLight, bSuperLight, bIntelliLight, bIntelliSpeaker, bWhiteBlueLight;
};
void Map(Fields f, NET_LIGHT_SPEAKER_CAPS& r);  // only for reading

struct NET_LIGHT_SPEAKER_STATUS {
  uint32_t dwSize;
  int32_t emWhiteLight, emSpeaker;  // 1 on, 2 off
};
void Map(Fields f, NET_LIGHT_SPEAKER_STATUS& r);

struct NET_LIGHT_CONTROL_ENTRY {  // members that are 0 aren't written
  int32_t nType, nIO, nTriggerMode, nLightMode;
  uint8_t Reserved[124];
};
static_assert(sizeof(NET_LIGHT_CONTROL_ENTRY) == 140);
struct NET_IN_LIGHT_CONTROL {
  uint32_t dwSize;
  int32_t nChannel;
  CountOrNone nInfoNum;
  NET_LIGHT_CONTROL_ENTRY stuInfo[8];
};
void Map(Fields f, NET_IN_LIGHT_CONTROL& r);

}  // namespace Quorin
