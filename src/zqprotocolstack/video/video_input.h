// Requests to the video inputs of a device: their number and state, focus, raw frames, and the windows in the picture
// of a fisheye lens. Also has records for their lights and for features that exclude each other.
#pragma once
#include "Mapping/points.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

inline constexpr Names FishEyeEPtzNames =
    Names("ZoomIn,ZoomOut,Up,Down,Left,Right,RotateClock,RotateAntiClock,Stop,TapView,ShowRegion").from(1);

struct NET_IN_SET_FISHEYE_EPTZ {
  uint32_t dwSize;
  uint32_t winID;
  int32_t cmd;  // code of FishEyeEPtzNames; if 0, no parameters are written
  uint32_t arg1, arg2, arg3, arg4;
};
static_assert(sizeof(NET_IN_SET_FISHEYE_EPTZ) == 28);
void Map(Fields f, NET_IN_SET_FISHEYE_EPTZ& r);

struct NET_IN_GET_FISHEYE_WIN_INFO {
  uint32_t dwSize;
  uint32_t Reserved;
  uint32_t winIdSetNum;
  int32_t winIdSet[8];
};
static_assert(sizeof(NET_IN_GET_FISHEYE_WIN_INFO) == 44);
void Map(Fields f, NET_IN_GET_FISHEYE_WIN_INFO& r);

struct NET_FISHEYE_WIN_INFO {
  uint32_t dwSize;
  int32_t winID, focusX, focusY, hAngle, vAngle;
};
static_assert(sizeof(NET_FISHEYE_WIN_INFO) == 24);
struct NET_OUT_GET_FISHEYE_WIN_INFO {
  uint32_t dwSize;
  int32_t winInfoNum;
  NET_FISHEYE_WIN_INFO winInfo[8];
};
static_assert(sizeof(NET_OUT_GET_FISHEYE_WIN_INFO) == 200);
void Map(Fields f, NET_OUT_GET_FISHEYE_WIN_INFO& r);

struct NET_OUT_GET_VIDEOIN_COLLECT {
  uint32_t dwSize;
  uint32_t channels;
};
void Map(Fields f, NET_OUT_GET_VIDEOIN_COLLECT& r);

struct NET_IN_GET_RAW_FRAME_DATA {
  uint32_t dwSize;
  int32_t channel, sensorID;
  char rawFrameType[8];
};
void Map(Fields f, NET_IN_GET_RAW_FRAME_DATA& r);
struct NET_OUT_GET_RAW_FRAME_DATA {
  uint32_t dwSize;
  uint32_t height, width, dataLen;
};
void Map(Fields f, NET_OUT_GET_RAW_FRAME_DATA& r);

struct NET_OUT_GET_VIDEOIN_STATUS {
  uint32_t dwSize;
  int32_t Gain[2], Brightness[2];
  double ExposureValue[2];
};
static_assert(sizeof(NET_OUT_GET_VIDEOIN_STATUS) == 40);
void Map(Fields f, NET_OUT_GET_VIDEOIN_STATUS& r);

struct NET_IN_FOCUS_REGION {
  uint32_t dwSize;
  uint32_t Reserved;
  int32_t mode;  // 0 global, 1 automatic, 2 inside the region, 3 outside; any other value is not written
  RectU16 rect;
};
static_assert(sizeof(NET_IN_FOCUS_REGION) == 20);
void Map(Fields f, NET_IN_FOCUS_REGION& r);

// The library has no request classes for the following records; applications define their own classes
// (zqprotocolstack/request.h).

struct NET_VIDEOIN_LIGHT_OPTION {
  uint32_t dwSize;
  uint32_t Reserved;
  int32_t LightType;  // 1 white light
  int32_t Type;       // 1 on, 2 off, 3 flicker
};
void Map(Fields f, NET_VIDEOIN_LIGHT_OPTION& r);

struct NET_IN_GET_VIDEOIN_CONFLICT_CAPS {
  uint32_t dwSize;
  int32_t channel;
  int32_t name;  // 0 "VideoInConflict"; any other value is not written
};
void Map(Fields f, NET_IN_GET_VIDEOIN_CONFLICT_CAPS& r);

inline constexpr Names VideoInputItemNames =
    "unknown,Main,Extra1,Extra2,TVOut,DSP,SmartEnc,SetGOP,ROI,CBR,SVC,MJPEG,Rotate_90";

struct VideoInConflict {  // two items that exclude each other
  int32_t Items[2];       // codes of VideoInputItemNames
  uint8_t Reserved[64];
};
struct NET_VIDEOIN_CONFLICT_CAPS {
  uint32_t dwSize;
  Given32 HasIsConflict;
  int32_t ConflictTableNum;
  VideoInConflict ConflictTable[128];
};
static_assert(sizeof(NET_VIDEOIN_CONFLICT_CAPS) == 9228);
void Map(Fields f, NET_VIDEOIN_CONFLICT_CAPS& r);

struct CReqDevVideoInInstance : Instance<"devVideoInput.factory.instance", One<"channel">> {};
struct CReqDevVideoInDestroy : Order<"devVideoInput.destroy"> {};
struct CReqGetDevVideoInputCollect
    : NeedsNoResult<"devVideoInput.factory.getCollect", NoRecord, NET_OUT_GET_VIDEOIN_COLLECT> {};
struct CReqGetRawFrameData : Request<"devVideoInput.getRawFrameData", CallersRecord<NET_IN_GET_RAW_FRAME_DATA>,
                                     CallersRecord<NET_OUT_GET_RAW_FRAME_DATA>> {};
struct CReqDevVideoIngetVideoInStatus
    : Request<"devVideoInput.getVideoInStatus", NoRecord, NET_OUT_GET_VIDEOIN_STATUS> {};
struct CReqStopVideoInputAutoFocus : Order<"devVideoInput.stopAutoFocus"> {};
struct CReqFocusVideoInputRegion : Order<"devVideoInput.focusRegion", NET_IN_FOCUS_REGION> {};
struct CReqDevVideoInFishEyeEptz : Request<"devVideoInput.setFishEyeEPtz", NET_IN_SET_FISHEYE_EPTZ> {};
struct CReqDevVideoIngetFishEyeWinInfo
    : Request<"devVideoInput.getFishEyeWinInfo", NET_IN_GET_FISHEYE_WIN_INFO, NET_OUT_GET_FISHEYE_WIN_INFO> {};

}  // namespace Quorin
