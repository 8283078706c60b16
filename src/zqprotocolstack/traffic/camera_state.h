// The states of a traffic device's cameras, and of the detectors and lamps that are attached to them.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_TRAFFIC_CAMERA_STORAGE_DETAIL {
  double TotalBytes, UsedBytes;
  Bool IsError;
  uint8_t Reserved[68];
};
static_assert(sizeof(NET_TRAFFIC_CAMERA_STORAGE_DETAIL) == 88);
struct NET_TRAFFIC_CAMERA_STORAGE_INFO {
  int32_t State;  // 1 faulty, 2 starting, 3 good
  int32_t DetailNum;
  NET_TRAFFIC_CAMERA_STORAGE_DETAIL Detail[8];
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_TRAFFIC_CAMERA_STORAGE_INFO) == 840);

struct NET_TRAFFIC_CAMERA_WORK_STATE {
  Bool Online;
  char Version[128];
  float Temperature, Power;
  int32_t CPUUsage;
  int32_t StorageInfoNum;
  uint8_t Reserved1[4];
  NET_TRAFFIC_CAMERA_STORAGE_INFO StorageInfo[8];
  int32_t LastUpTime, TotalUpTime;
  double TotalMemory, FreeMemory;
  uint8_t Reserved2[4];
  char DeviceType[32];
  struct {  // in kbps
    uint32_t IPChanneIn, NetRemain, NetCapability, RemotePreview, RemotePlayAndDownload, RemoteSendRemain;
    uint32_t RemoteSendCapability;
  } NetResourceStat;
  uint8_t Reserved3[40];
};
static_assert(sizeof(NET_TRAFFIC_CAMERA_WORK_STATE) == 7000);

struct TrafficPeripheral {
  char Vendor[32], Type[32], Version[128], SerialNo[128];
  uint8_t Reserved1[128];
  int32_t WokingState, MatchState;
};
static_assert(sizeof(TrafficPeripheral) == 456);
struct NET_TRAFFIC_DETECTOR_INFO : TrafficPeripheral {
  int32_t UsageNum, Usage[16];
  uint8_t Reserved2[128];
};
static_assert(sizeof(NET_TRAFFIC_DETECTOR_INFO) == 652);
struct NET_TRAFFIC_LAMP_INFO : TrafficPeripheral {
  uint8_t Reserved2[128];
};
static_assert(sizeof(NET_TRAFFIC_LAMP_INFO) == 584);
struct NET_TRAFFIC_ZQRS_LAMP_INFO : TrafficPeripheral {
  int32_t Address, WokingStateCode, Luminance, Sensibility;
  float Power;
  uint8_t Reserved2[128];
};
static_assert(sizeof(NET_TRAFFIC_ZQRS_LAMP_INFO) == 604);

struct NET_TRAFFIC_CAMERA_STATE_INFO {
  int32_t Channel;
  uint8_t Reserved1[4];
  NET_TRAFFIC_CAMERA_WORK_STATE WorkState;
  int32_t DetectorInfoNum;
  NET_TRAFFIC_DETECTOR_INFO DetectorInfo[8];
  uint8_t Reserved2[4676];
  int32_t StroboscopicLampInfoNum;
  NET_TRAFFIC_LAMP_INFO StroboscopicLampInfo[8];
  int32_t FlashLampInfoNum;
  NET_TRAFFIC_LAMP_INFO FlashLampInfo[8];
  int32_t ZqrsStroboscopicLampInfoNum;
  NET_TRAFFIC_ZQRS_LAMP_INFO ZqrsStroboscopicLampInfo[8];
  int32_t ZqrsFlashLampInfoNum;
  NET_TRAFFIC_ZQRS_LAMP_INFO ZqrsFlashLampInfo[8];
  int32_t ZqrsSteadyLampInfoNum;
  NET_TRAFFIC_ZQRS_LAMP_INFO ZqrsSteadyLampInfo[8];
  uint8_t Reserved3[260];
};
static_assert(sizeof(NET_TRAFFIC_CAMERA_STATE_INFO) == 41024);
void Map(Fields f, NET_TRAFFIC_CAMERA_STATE_INFO& r);
// Reads the member "Local" of `from` into r.WorkState. If "Local" is missing, `r` stays unchanged.
void ParseTrafficCameraLocalState(const Json::Value& from, NET_TRAFFIC_CAMERA_STATE_INFO& r);

struct CReqRemoteCameraAttach : Subscribe<"TrafficDeviceFunc.attachCameraState"> {};
struct CReqRemoteCameraStateNotityObject : Notified<"client.notifyTrafficCameraState", NET_TRAFFIC_CAMERA_STATE_INFO> {
};
struct CReqRemoteCameraDetach : Detach<"TrafficDeviceFunc.detachCameraState"> {};

}  // namespace Quorin
