// The stored positions of a camera.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_PTZ_PRESET_INFO {
  int32_t Index;
  char Name[64];
  int32_t Position[3];  // pan, tilt and zoom, in the device's units; not written
  Bool SendsLongName;   // the caller sets it after changing LongName, and clears it after changing Name
  char LongName[256];
  uint8_t Reserved[52];
};
static_assert(sizeof(NET_PTZ_PRESET_INFO) == 392);
void Map(Fields f, NET_PTZ_PRESET_INFO& r);

struct NET_OUT_PTZ_PRESET_LIST {
  uint32_t dwSize;
  int32_t capacity, count;
  NET_PTZ_PRESET_INFO* presets;  // the caller's array, with `capacity` elements
};
static_assert(sizeof(NET_OUT_PTZ_PRESET_LIST) == 24);

struct NET_IN_PTZ_GOTO_PRESET {
  int32_t index;
  float Speed[3];  // of pan, tilt and zoom
};
void Map(Fields f, NET_IN_PTZ_GOTO_PRESET& r);

struct CReqPtzGetPreset
    : Request<"ptz.getPresets", NoRecord, List<"presets", NET_PTZ_PRESET_INFO>, Envelope::WithObject> {
  // Copies as many presets as fit into the list. The oldest version of the list ends behind `count`: there, only
  // `count` is set.
  void GetPresets(NET_OUT_PTZ_PRESET_LIST* list) const;
};
struct CReqPtzSetPreset : Request<"ptz.setPreset", NET_PTZ_PRESET_INFO, NoRecord, Envelope::WithObject> {};
struct CReqPtzGotoPreset : Request<"ptz.gotoPreset", NET_IN_PTZ_GOTO_PRESET, NoRecord, Envelope::WithObject> {};
struct CReqPtzRemovePreset : Request<"ptz.removePreset", One<"index">, NoRecord, Envelope::WithObject> {};

}  // namespace Quorin
