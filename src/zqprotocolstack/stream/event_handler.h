// What a device does by itself when an alarm occurs, such as recording, taking pictures, moving cameras and sending
// mail. The arrays whose names end in Channels have an element for each of the first 32 channels: 1 if the channel is
// selected, otherwise 0.
#pragma once
#include "Mapping/fields.h"

namespace Quorin::Stream {

struct EventHandlerInfo {
  struct PtzLink {
    int32_t Type;  // 1 preset, 2 tour, 3 pattern
    int32_t Value;
  };

  uint32_t ActionMask;  // 0xFB, or 0 if the alarm has no "EventHandler"
  uint32_t EnableMask;  // enabled actions: 0x2 recording, 0x4 PTZ, 0x8 mail, 0x10 tour, 0x20 tip, 0x40 alarm output,
                        // 0x100 beep, 0x200 voice, 0x400 snapshots
  uint8_t AlarmOutChannels[32];
  int32_t AlarmOutLatch;
  uint8_t RecordChannels[32];
  int32_t RecordLatch;
  uint8_t SnapshotChannels[32], TourChannels[32];
  PtzLink PtzLinks[32];  // one for each of the first 32 channels
  int32_t Dejitter;
  uint8_t Reserved1[32];
  Bool8 MessageEnable, MMSEnable;
  uint8_t Reserved2;
  Bool8 MatrixEnable;
  uint8_t Reserved3[4];
  Bool8 LogEnable;
  uint8_t SnapshotPeriod;  // 255 also for larger numbers
  uint8_t Reserved4[32];
  uint8_t AttachmentType;  // what the mail contains: 0 pictures, 1 videos
  uint8_t MaxSize;         // largest size of the mail's attachment, in KiB; 255 also for larger sizes
  uint8_t MaxTimeLength;   // 255 also for larger numbers
  uint8_t Reserved5[475];
};
static_assert(sizeof(EventHandlerInfo) == 956);
void Map(Fields f, EventHandlerInfo& r);  // for reading only; the record must be zeroed first

}  // namespace Quorin::Stream
