// The sources and the number of channels of video analysis, the sources of snapshots, the wipers of cameras, and which
// remote devices are online.
#pragma once
#include <cstddef>

#include "Mapping/times.h"
#include "config/device/remote_device.h"

namespace Quorin {

struct VideoAnalyseSourceInfo {
  Bool8 Enable;
  int32_t Channel;
  int32_t Stream;  // 0 snapshots, 1 main, 2 to 4 extra, 5 objects
  char Device[128];
  Given32 HasDeviceInfo;
  CFG_REMOTE_DEVICE_INFO DeviceInfo;  // the caller sets its pstuVideoInputs and nMaxVideoInputs before reading
  int32_t SourceType;                 // 0 a live stream, 1 a file
  char FilePath[260];
  int32_t FileStreamType;  // 1 recording, 2 picture
};
static_assert(sizeof(VideoAnalyseSourceInfo) == 1488);

struct RainBrushInfo {
  Bool8 Enable;
  uint8_t SpeedRate;
  TimeSection TimeSchedule[7][6];
  uint32_t Interval;
  Bool ProtectEnable;
  uint32_t ProtectTime;
  int32_t TourTimes, TourPeriod;
  char CycleUnit[32];
  int32_t CycleLength, CycleRunTime, CycleInterval, CycleSelfCleanTimes;
  uint8_t Reserved1[1024];
  int32_t SelfCleanRunTime;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(RainBrushInfo) == 3300);

struct SnapSourceInfo {
  Bool8 Enable;
  uint8_t Reserved1[3];
  char Device[64];
  int32_t Channel, LinkVideoChannel;
  uint8_t Reserved2[512];
};
static_assert(offsetof(SnapSourceInfo, Device) == 4);
struct SnapSourceList {  // "SnapSource"
  int32_t SourceNum;
  SnapSourceInfo Sources[256];
};
static_assert(sizeof(SnapSourceList) == 150532);

struct VideoAnalyseDeviceChannels {  // "devVideoAnalyse.factory.getCollect", "intelli.getVideoAnalyseDeviceChannels"
  // The number of channels. If the reply lacks it, this may be the integer in "result", such as the id of an object.
  int32_t Channels;
};

struct RemoteDeviceStatus {
  char Device[32];
  Bool8 Online;
  uint8_t Reserved[63];
};
struct RemoteDeviceStatusList {  // "netApp.getRemoteDeviceStatus"
  RemoteDeviceStatus Devices[256];
  int32_t DeviceNum;
  uint8_t Reserved[1024];
};
static_assert(sizeof(RemoteDeviceStatusList) == 25604);

}  // namespace Quorin
