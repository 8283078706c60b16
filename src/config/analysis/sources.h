// The sources of video analysis, and the number of its channels.
#pragma once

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

struct VideoAnalyseDeviceChannels {  // "devVideoAnalyse.factory.getCollect", "intelli.getVideoAnalyseDeviceChannels"
  // The number of channels. If the reply lacks it, this may be the integer in "result", such as the id of an object.
  int32_t Channels;
};

}  // namespace Quorin
