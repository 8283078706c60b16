// Legacy records: linkage of an alarm, which is what a device does when the alarm fires.
#pragma once
#include "Mapping/fields.h"
#include "config/legacy/types.h"

namespace Quorin {

struct LegacyText;

struct LegacyPtzLink {
  int32_t Type;   // 0 none, 1 preset, 2 tour, 3 pattern
  int32_t Value;  // number of the preset, tour or pattern
};

struct LegacyEventHandler {
  uint32_t Reserved1;
  uint32_t Actions;  // bit mask: 2 record, 4 PTZ link, 8 mail, 16 tour, 32 tip, 64 alarm output, 256 beep, 512 voice,
                     // 1024 snapshot
  uint8_t AlarmOutChannels[32];  // indexed by channel: 1 if the channel is included, otherwise 0
  int32_t AlarmOutLatch;
  uint8_t RecordChannels[32];
  int32_t RecordLatch;
  uint8_t SnapshotChannels[32], TourChannels[32];
  LegacyPtzLink PtzLinks[32];  // one for each channel
  int32_t Dejitter;
  char Reserved2[16], Reserved3[16];
  LegacySwitch MessageEnable, MMSEnable;
  uint8_t Reserved4;
  LegacySwitch MatrixEnable;
  uint32_t Reserved5;
  LegacySwitch LogEnable;
  uint8_t SnapshotPeriod;  // 255 or more reads as 255, which is not written
  char Reserved6[32];
  uint8_t AttachmentType;  // 0 picture, 1 video; 255 any other, not written
  uint8_t MaxSize;         // maximum size of an attachment, in KiB; 255 or more reads as 255, which is not written
  uint8_t MaxTimeLength;   // 255 or more reads as 255, which is not written
  // Reading sets a bit for each list that has entries on the device, but none that this record can hold: 1 record, 2
  // alarm output, 4 snapshot, 8 tour, 16 PTZ link. Writing leaves out an empty list whose bit is set. To empty the
  // device's list, clear the bit.
  uint8_t Elsewhere;
  char Reserved7[474];
};
static_assert(sizeof(LegacyEventHandler) == 956 && offsetof(LegacyEventHandler, LogEnable) == 444);

struct LegacyEventHandlerShort {  // like LegacyEventHandler, but with 16 channels and without PTZ links
  uint32_t Reserved1;
  uint32_t Actions;
  uint8_t AlarmOutChannels[16];
  int32_t AlarmOutLatch;
  uint8_t RecordChannels[16];
  int32_t RecordLatch;
  uint8_t SnapshotChannels[16], TourChannels[16];
  char Reserved8[128];
  int32_t Dejitter;
  char Reserved2[16];
  LegacySwitch MessageEnable, MMSEnable;
  uint8_t Reserved4;
  LegacySwitch MatrixEnable;
  uint32_t Reserved5;
  LegacySwitch LogEnable;
  uint8_t SnapshotPeriod, AttachmentType, MaxSize, MaxTimeLength, Elsewhere;
};
static_assert(offsetof(LegacyEventHandlerShort, MaxTimeLength) == 240);

// MapLinkage reads missing lists of channels and links as empty lists. Other missing members leave the record as it is.
void MapLinkage(const Fields& f, LegacyEventHandler& r);
void MapLinkage(const Fields& f, LegacyEventHandlerShort& r);
void TranslateLinkage(LegacyText t);

void MapSchedule(const Fields& f, LegacyWeekSchedule& schedule);

}  // namespace Quorin
