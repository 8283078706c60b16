// The lens of a camera: zoom, focus and iris.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_PTZ_SET_ZOOM_VALUE {
  uint32_t dwSize;
  int32_t Reserved, value;
};
void Map(Fields f, NET_IN_PTZ_SET_ZOOM_VALUE& r);
struct NET_IN_PTZ_SET_FOCUS_VALUE {
  uint32_t dwSize;
  int32_t channel, value;
};
void Map(Fields f, NET_IN_PTZ_SET_FOCUS_VALUE& r);
struct NET_IN_PTZ_ADJUST_IRIS {
  uint32_t dwSize;
  int32_t Reserved;
  float change;
};
void Map(Fields f, NET_IN_PTZ_ADJUST_IRIS& r);
struct NET_IN_PTZ_FOCUS_CONTINUOUSLY {
  uint32_t dwSize;
  int32_t Reserved;
  float speed;
  int32_t timeout;
};
void Map(Fields f, NET_IN_PTZ_FOCUS_CONTINUOUSLY& r);

struct CPTZSetZoomValue : Request<"ptz.setZoomValue", NET_IN_PTZ_SET_ZOOM_VALUE, NoRecord, Envelope::WithObject> {};
struct CPTZSetFocusValue : Request<"ptzBase.setFocusValue", NET_IN_PTZ_SET_FOCUS_VALUE> {};
struct CPTZAdjustIris : Request<"ptz.adjustIris", NET_IN_PTZ_ADJUST_IRIS, NoRecord, Envelope::WithObject> {};
struct CPTZLensInit : Request<"ptz.lensInit", NoRecord, NoRecord, Envelope::WithObject> {};
struct CReqFocusContinuously : Request<"ptz.focusContinuously", NET_IN_PTZ_FOCUS_CONTINUOUSLY> {};

}  // namespace Quorin
