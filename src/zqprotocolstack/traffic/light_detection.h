// Cameras that detect the states of traffic lights: their settings, and the states that they report.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_TRAFFICLIGHT_CAMERA_INFO {
  char IP[32];
  uint32_t Port;
  char UserName[32], Password[32];
  // The caller sets this flag after changing LongPassword, and clears it after changing Password. An empty password
  // isn't written.
  Bool UseLongPassword;
  char LongPassword[64];
  uint8_t Reserved[956];
};
static_assert(sizeof(NET_TRAFFICLIGHT_CAMERA_INFO) == 1124);
struct NET_IN_TRAFFICLIGHT_SET_CAMERA_CFG {
  uint32_t dwSize;
  int32_t CameraNo;
  NET_TRAFFICLIGHT_CAMERA_INFO CameraInfo;
};
static_assert(sizeof(NET_IN_TRAFFICLIGHT_SET_CAMERA_CFG) == 1132);
void Map(Fields f, NET_IN_TRAFFICLIGHT_SET_CAMERA_CFG& r);
using NET_OUT_TRAFFICLIGHT_GET_CAMERA_CFG = NET_IN_TRAFFICLIGHT_SET_CAMERA_CFG;

struct NET_TRAFFICLIGHT_CHANNEL_INFO {
  int32_t CameraNo;
  int32_t EntryDirection;  // 1 to 8; 0 any other
  int32_t EntryType[16];   // 0 to 4
  int32_t EntryTypeNum;
  int32_t LaneNo;
  // The numbers of the channel's cameras. If CameraNos isn't null and CameraNosMax is above 0, CameraNos[0] is written
  // instead of CameraNo.
  int32_t* CameraNos;
  // The capacity of CameraNos. Numbers that the caller adds after the first CameraNosNum are written, too, up to the
  // last one that isn't 0.
  int32_t CameraNosMax;
  int32_t CameraNosNum;  // how many cameras the channel has, even if that is more than CameraNosMax
  uint8_t Reserved[944];
};
static_assert(sizeof(NET_TRAFFICLIGHT_CHANNEL_INFO) == 1040);
struct NET_IN_TRAFFICLIGHT_SET_CHANNEL_CFG {
  uint32_t dwSize;
  int32_t ChannelNo;
  NET_TRAFFICLIGHT_CHANNEL_INFO ChannelInfo;
};
static_assert(sizeof(NET_IN_TRAFFICLIGHT_SET_CHANNEL_CFG) == 1048);
void Map(Fields f, NET_IN_TRAFFICLIGHT_SET_CHANNEL_CFG& r);
using NET_OUT_TRAFFICLIGHT_GET_CHANNEL_CFG = NET_IN_TRAFFICLIGHT_SET_CHANNEL_CFG;

struct NET_IN_TRAFFICLIGHT_SET_DETECT_MODE {
  uint32_t dwSize;
  int32_t DetectTimeout;
  int32_t Mode;  // 0 or 1; -1 any other or missing
};
static_assert(sizeof(NET_IN_TRAFFICLIGHT_SET_DETECT_MODE) == 12);
void Map(Fields f, NET_IN_TRAFFICLIGHT_SET_DETECT_MODE& r);
using NET_OUT_TRAFFICLIGHT_GET_DETECT_MODE = NET_IN_TRAFFICLIGHT_SET_DETECT_MODE;

struct NET_TRAFFICLIGHT_LIGHT_INFO {
  int32_t LightNo;
  int32_t LightState;  // -1 to 1; 0 if missing, -1 any other
  uint8_t Reserved[504];
};
static_assert(sizeof(NET_TRAFFICLIGHT_LIGHT_INFO) == 512);
struct NET_OUT_TRAFFICLIGHT_GET_CAMERA_INFO {
  uint32_t dwSize;
  int32_t CameraNo;
  int32_t ConnectState;  // -1 to 1; 0 if missing, -1 any other
  int32_t LightInfoNum;
  NET_TRAFFICLIGHT_LIGHT_INFO LightInfo[16];
};
static_assert(sizeof(NET_OUT_TRAFFICLIGHT_GET_CAMERA_INFO) == 8208);
void Map(Fields f, NET_OUT_TRAFFICLIGHT_GET_CAMERA_INFO& r);

struct NET_TRAFFICLIGHT_CHANNEL_STATE {
  uint32_t ChannelNo;
  int32_t EntryDirection;  // 1 to 8; 0 any other
  int32_t EntryType[32];   // 0 to 4
  int32_t EntryTypeNum;
  int32_t LightState;  // -1 to 1; -1 any other or missing
  uint8_t Reserved[368];
};
static_assert(sizeof(NET_TRAFFICLIGHT_CHANNEL_STATE) == 512);
struct NET_TRAFFICLIGHT_INFO {
  DateTime EventTime;  // in UTC
  int32_t ChannelInfoNum;
  NET_TRAFFICLIGHT_CHANNEL_STATE ChannelInfo[32];
  int32_t ChangeChannelGrpNum;
  uint32_t ChangeChannelGrp[32];
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_TRAFFICLIGHT_INFO) == 17056);
void Map(Fields f, NET_TRAFFICLIGHT_INFO& r);

struct CReqSetCameraCfg : Request<"TrafficLightDetect.setCameraCfg", NET_IN_TRAFFICLIGHT_SET_CAMERA_CFG> {};
struct CReqGetCameraCfg
    : Request<"TrafficLightDetect.getCameraCfg", One<"CameraNo">, NET_OUT_TRAFFICLIGHT_GET_CAMERA_CFG> {};
struct CReqSetChannelCfg : Request<"TrafficLightDetect.setChannelCfg", NET_IN_TRAFFICLIGHT_SET_CHANNEL_CFG> {};
struct CReqGetChannelCfg
    : Request<"TrafficLightDetect.getChannelCfg", One<"ChannelNo">, NET_OUT_TRAFFICLIGHT_GET_CHANNEL_CFG> {
  // Copies the reply to `out`. Before the call, the caller must set out.ChannelInfo.CameraNos to an array for the
  // numbers of the cameras, or to null, and out.ChannelInfo.CameraNosMax to the capacity of this array.
  void GetOutput(NET_OUT_TRAFFICLIGHT_GET_CHANNEL_CFG& out) const;
};
struct CReqSetDetectMode : Request<"TrafficLightDetect.setDetectMode", NET_IN_TRAFFICLIGHT_SET_DETECT_MODE> {};
struct CReqGetDetectMode : Request<"TrafficLightDetect.getDetectMode", NoRecord, NET_OUT_TRAFFICLIGHT_GET_DETECT_MODE> {
};
struct CReqGetCameraInfo
    : Request<"TrafficLightDetect.getCameraInfo", One<"CameraNo">, NET_OUT_TRAFFICLIGHT_GET_CAMERA_INFO> {};

struct CReqTrafficLightStateAttach : Subscribe<"TrafficLightDetect.attachTrafficLight"> {};
struct CReqTrafficLightStateNotity : Notified<"client.notifyTrafficLightState", NET_TRAFFICLIGHT_INFO> {};
struct CReqTrafficLightStateDetach : Detach<"TrafficLightDetect.detachTrafficLight"> {};

}  // namespace Quorin
