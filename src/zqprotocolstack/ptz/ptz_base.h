// Pans, tilts and zooms a camera, to a position or continuously, and sets its focus. Reads its focus, its field of
// view, its optical centre, the GPS position at the centre of its picture, and the angle of due north.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_PTZ_BASE_AXES {
  int32_t value[3];  // pan, tilt, zoom
  uint8_t Reserved[52];
};
struct NET_IN_PTZ_BASE_MOVE_ABSOLUTELY {
  uint32_t dwSize;
  int32_t zoomFlag;
  NET_PTZ_BASE_AXES position, speed;
  int32_t RegionCode;
};
void Map(Fields f, NET_IN_PTZ_BASE_MOVE_ABSOLUTELY& r);
struct NET_IN_PTZ_BASE_MOVE_ONLY_PT {
  uint32_t dwSize;
  int32_t positionP, positionT, speedP, speedT;
};
void Map(Fields f, NET_IN_PTZ_BASE_MOVE_ONLY_PT& r);
struct NET_IN_PTZ_BASE_MOVE_ONLY_ZOOM {
  uint32_t dwSize;
  int32_t zoomFlag, zoomValue, zoomSpeed;
};
void Map(Fields f, NET_IN_PTZ_BASE_MOVE_ONLY_ZOOM& r);
struct NET_IN_PTZ_BASE_MOVE_CONTINUOUSLY {
  uint32_t dwSize;
  int32_t speed[3];  // of pan, tilt and zoom
  int32_t timeout;
  uint8_t Reserved[1020];
};
void Map(Fields f, NET_IN_PTZ_BASE_MOVE_CONTINUOUSLY& r);
struct NET_IN_PTZ_BASE_FOCUS_MAP_VALUE {
  uint32_t dwSize;
  int32_t focusMapValue;
};
void Map(Fields f, NET_IN_PTZ_BASE_FOCUS_MAP_VALUE& r);

struct NET_IN_PTZ_BASE_ZOOM {
  uint32_t dwSize;
  int32_t channel;
  float zoom;
};
void Map(Fields f, NET_IN_PTZ_BASE_ZOOM& r);
struct NET_OUT_PTZ_BASE_RANGE {
  uint32_t dwSize;
  int32_t value, minValue, maxValue;
};
void Map(Fields f, NET_OUT_PTZ_BASE_RANGE& r);

struct NET_IN_PTZ_BASE_CENTER_GPS {
  uint32_t dwSize;
  int32_t channel;
  Bool PosEnable;
  uint8_t Reserved[4];
  double Position[2];
};
void Map(Fields f, NET_IN_PTZ_BASE_CENTER_GPS& r);
struct NET_OUT_PTZ_BASE_CENTER_GPS {
  uint32_t dwSize, Reserved;
  double Longitude, Latitude;
};
void Map(Fields f, NET_OUT_PTZ_BASE_CENTER_GPS& r);

struct NET_OUT_PTZ_BASE_OPTICAL {
  uint32_t dwSize;
  int32_t CentreX, CentreY;
};
void Map(Fields f, NET_OUT_PTZ_BASE_OPTICAL& r);

struct CReqPtzBaseGetHFovValue : Request<"ptzBase.getHFovValue", NET_IN_PTZ_BASE_ZOOM, NET_OUT_PTZ_BASE_RANGE> {};
struct CReqPtzBaseGetVFovValue : Request<"ptzBase.getVFovValue", NET_IN_PTZ_BASE_ZOOM, NET_OUT_PTZ_BASE_RANGE> {};
struct CReqPtzBaseGetFocusValue : Request<"ptzBase.getFocusValue", NET_IN_PTZ_BASE_ZOOM, NET_OUT_PTZ_BASE_RANGE> {};
struct CReqPtzCurrentFovValue : Request<"ptzBase.getCurrentFovValue", One<"channel">, NET_OUT_PTZ_BASE_RANGE> {};
struct CReqPtzBaseGetCenterGps
    : Request<"ptzBase.getCenterGps", NET_IN_PTZ_BASE_CENTER_GPS, NET_OUT_PTZ_BASE_CENTER_GPS> {};
struct CReqGetPTZBaseOptical : Request<"ptzBase.getOptical", One<"channel">, NET_OUT_PTZ_BASE_OPTICAL> {};

namespace PtzBase {

template <class T> struct OnChannel {
  T record;
  int32_t channel;
};
template <class T> void Map(Fields f, OnChannel<T>& r) {
  f("channel", r.channel);
  MapAny<T>(f, &r.record);
}
template <class T> bool Map(Fields f, OnChannel<T*>& r) {  // r.record is the caller's and must not be null
  if (!r.record) return false;
  f("channel", r.channel);
  return f.mapCallersRecord(r.record, TypeOf<T>);
}

struct CReqMoveAbsolutely : Order<"ptzBase.moveAbsolutely", OnChannel<NET_IN_PTZ_BASE_MOVE_ABSOLUTELY*>> {};
struct CReqMoveAbsolutelyOnlyPT : Order<"ptzBase.moveAbsolutelyOnlyPT", OnChannel<NET_IN_PTZ_BASE_MOVE_ONLY_PT*>> {};
struct CReqMoveAbsolutelyOnlyZoom
    : Order<"ptzBase.moveAbsolutelyOnlyZoom", OnChannel<NET_IN_PTZ_BASE_MOVE_ONLY_ZOOM*>> {};
struct CReqPtzBaseMoveContinuously
    : Request<"ptzBase.moveContinuouslyEx", OnChannel<NET_IN_PTZ_BASE_MOVE_CONTINUOUSLY>> {};
struct CReqPtzBasesetFocusMapValue : Request<"ptzBase.setFocusMapValue", OnChannel<NET_IN_PTZ_BASE_FOCUS_MAP_VALUE>> {};
struct CGetDueNorthDirectionAngle : Request<"ptzBase.getDueNorthDirectionAngle", One<"channel">, One<"angle", double>> {
};

}  // namespace PtzBase

}  // namespace Quorin
