// What an alarm sets off, and when.
#pragma once
#include "Mapping/fields.h"
#include "config/legacy/types.h"

namespace Quorin {

struct LegacyText;

struct LegacyPtzLink {
  int32_t Type;   // 0 none, 1 preset, 2 tour, 3 pattern
  int32_t Value;  // its number
};

struct LegacyEventHandler {
  uint32_t Reserved1;
  uint32_t Actions;              // 2 record, 4 PTZ link, 8 mail, 16 tour, 32 tip, 64 alarm output, 256 beep, 512 voice,
                                 // 1024 snapshot
  uint8_t AlarmOutChannels[32];  // 1 for each channel that takes part
  int32_t AlarmOutLatch;
  uint8_t RecordChannels[32];
  int32_t RecordLatch;
  uint8_t SnapshotChannels[32], TourChannels[32];
  LegacyPtzLink PtzLinks[32];  // by channel
  int32_t Dejitter;
  char Reserved2[16], Reserved3[16];
  LegacySwitch MessageEnable, MMSEnable;
  uint8_t Reserved4;
  LegacySwitch MatrixEnable;
  uint32_t Reserved5;
  LegacySwitch LogEnable;
  uint8_t SnapshotPeriod;  // 255 for more, which is not written
  char Reserved6[32];
  uint8_t AttachmentType;  // 0 picture, 1 video; 255 another, not written
  uint8_t MaxSize;         // of an attachment, in KiB; 255 for more, which is not written
  uint8_t MaxTimeLength;   // 255 for more, which is not written
  // Lists of which the device has only entries without a place here. It keeps them while they are empty here: clear a
  // bit to empty the device's, too. 1 record, 2 alarm output, 4 snapshot, 8 tour, 16 PTZ link.
  uint8_t Elsewhere;
  char Reserved7[474];
};
static_assert(sizeof(LegacyEventHandler) == 956 && offsetof(LegacyEventHandler, LogEnable) == 444);

struct LegacyEventHandlerShort {  // has fewer channels, and no links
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

// Reading clears the lists of channels and links, and keeps what else is not given.
void MapLinkage(const Fields& f, LegacyEventHandler& r);
void MapLinkage(const Fields& f, LegacyEventHandlerShort& r);
void TranslateLinkage(LegacyText t);

void MapSchedule(const Fields& f, LegacyWeekSchedule& schedule);

}  // namespace Quorin
