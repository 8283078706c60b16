// An airplane on an apron.
#pragma once
#include "zqprotocolstack/events/event.h"

namespace Quorin {

struct ApronLine {
  Point16 Points[2];
};

struct DEV_EVENT_AIRPLANE_DETECT_INFO {
  int32_t Channel;
  uint8_t Reserved1[4];
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  EventFileInfo FileInfo;
  int32_t Class;
  uint32_t PresetID;
  uint8_t Reserved2[124];
  ApronLine GuideLine, StopLine[10];
  int32_t StopLineNum, AirPlaneID;
  ApronLine AirPlaneStopLine;
  struct Rect Rect;
  // 1 enters, 2 leaves, then on and off or begin and end of each: chocks, bridge, door, fuel, food, belt, tractor,
  // guide
  int32_t AirPlaneState;
  uint8_t Reserved3[4100];
};
static_assert(sizeof(DEV_EVENT_AIRPLANE_DETECT_INFO) == 4584);

}  // namespace Quorin
