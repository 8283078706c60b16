// Controls a camera, for example its movement, zoom, focus and auxiliary functions. Also reads the zoom.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_PTZ_MOVE_ABSOLUTELY {
  int32_t Pan;   // 0 to 3600 tenths of a degree
  int32_t Tilt;  // -1800 to 1800
  int32_t Zoom;  // 1 to 128
  uint8_t Reserved[32];
  float Speed[3];  // of pan, tilt and zoom
};
static_assert(sizeof(NET_IN_PTZ_MOVE_ABSOLUTELY) == 56);
void Map(Fields f, NET_IN_PTZ_MOVE_ABSOLUTELY& r);

struct NET_IN_PTZ_MOVE_CONTINUOUSLY {
  float Speed[3];  // of pan, tilt and zoom
  uint8_t Reserved[32];
  int32_t timeout;
};
static_assert(sizeof(NET_IN_PTZ_MOVE_CONTINUOUSLY) == 48);
void Map(Fields f, NET_IN_PTZ_MOVE_CONTINUOUSLY& r);

struct NET_IN_PTZ_FOCUS_ABSOLUTELY {
  uint32_t Position;  // 0 to 8191
  uint32_t Speed;     // 0 to 7
};
void Map(Fields f, NET_IN_PTZ_FOCUS_ABSOLUTELY& r);

struct NET_IN_PTZ_MOVE_DIRECTLY {
  uint32_t dwSize;
  float Screen[3];
  uint8_t Reserved1[32];
  float Speed[3];  // of pan, tilt and zoom
  uint8_t Reserved2[32];
};
static_assert(sizeof(NET_IN_PTZ_MOVE_DIRECTLY) == 92);
void Map(Fields f, NET_IN_PTZ_MOVE_DIRECTLY& r);

// The library has no request classes for PtzRelativeMove, PtzDirection and PtzChannelMode; applications define their
// own classes (zqprotocolstack/request.h).
struct PtzRelativeMove {  // Screen from -1 to 1, Speed from 0 to 1; any other number is written as null or left out
  NET_IN_PTZ_MOVE_DIRECTLY move;
};
void Map(Fields f, PtzRelativeMove& r);

struct PtzDirection {
  uint32_t dwSize;
  int32_t direction;  // 1 east, 2 south, 3 west, 4 north
};
void Map(Fields f, PtzDirection& r);
struct PtzChannelMode {
  uint32_t dwSize;
  int32_t channel, mode;
};
void Map(Fields f, PtzChannelMode& r);

struct NET_OUT_PTZ_ZOOM_VALUE {
  uint32_t dwSize;
  int32_t value;
};
static_assert(sizeof(NET_OUT_PTZ_ZOOM_VALUE) == 8);
void Map(Fields f, NET_OUT_PTZ_ZOOM_VALUE& r);

struct NET_IN_PTZ_START_STOP {
  uint32_t dwSize;
  char code[32];
  int32_t arg1, arg2, arg3, arg4;
};
static_assert(sizeof(NET_IN_PTZ_START_STOP) == 52);
void Map(Fields f, NET_IN_PTZ_START_STOP& r);

struct NET_IN_PTZ_AUX_CONTROL {
  uint32_t dwSize;
  char function[32];
};
static_assert(sizeof(NET_IN_PTZ_AUX_CONTROL) == 36);
struct PtzAuxSwitch {
  NET_IN_PTZ_AUX_CONTROL control;
  Bool open;
};
void Map(Fields f, PtzAuxSwitch& r);

// Creates the device's object for a channel. The other requests need the number of this object in their RequestInfo.
struct CReqPtzControlInstance : Instance<"ptz.factory.instance", One<"channel">> {
  explicit CReqPtzControlInstance(int32_t channel = 0) { m_stuIn.value = channel; }
};
struct CReqPtzControlDestroy : Acknowledged<"ptz.destroy"> {};
struct CReqPtzReset : Order<"ptz.reset"> {};

struct CReqPtzControlAbsolutely
    : Request<"ptz.moveAbsolutely", NET_IN_PTZ_MOVE_ABSOLUTELY, NoRecord, Envelope::WithObject> {};
struct CReqPtzControlContinuously
    : Request<"ptz.moveContinuously", NET_IN_PTZ_MOVE_CONTINUOUSLY, NoRecord, Envelope::WithObject> {};
struct CReqPtzFocusAbsolutely
    : Request<"ptz.focusAbsolutely", NET_IN_PTZ_FOCUS_ABSOLUTELY, NoRecord, Envelope::WithObject> {};
struct CReqPtzMoveDirectly : Request<"ptz.moveDirectly", NET_IN_PTZ_MOVE_DIRECTLY> {};
struct CReqPtzStopMove : Request<"ptz.stopMove"> {};
struct CReqPtzControlZoomInfo_Get
    : NeedsParams<"ptz.getZoomValue", NoRecord, NET_OUT_PTZ_ZOOM_VALUE, Envelope::WithObject> {};
struct CReqPtzStart : Request<"ptz.start", NET_IN_PTZ_START_STOP> {};
struct CReqPtzStop : Request<"ptz.stop", NET_IN_PTZ_START_STOP> {};
struct CReqPtzControlAuxiliary : Request<"ptz.auxControl", PtzAuxSwitch> {};

struct PtzCommand {  // the library has no request class for this record
  uint32_t dwSize;
  uint32_t channel;
  int32_t code;  // 0 up, 1 down, 2 left, 3 right, 4 set preset, 5 clear preset, 6 go to preset
  uint32_t arg1, arg2, arg3;
};
void Map(Fields f, PtzCommand& r);

}  // namespace Quorin
