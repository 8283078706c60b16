// An airplane on an apron, and the vehicles that serve it.
#pragma once
#include "zqprotocolstack/events/scene_event.h"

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

struct AirportVehicle {
  uint32_t ObjectID;
  int32_t VehicleType;  // 1 tanker, 2 conveyor, 3 trailer
  struct Rect Rect;
  int32_t Action;  // 1 enters, 2 leaves, 3 starts and 4 ends its work, 5 starts and 6 ends refuelling
  uint8_t Reserved[1020];
};
static_assert(sizeof(AirportVehicle) == 1048);

struct DEV_EVENT_AIRPORT_VEHICLE_DETECT_INFO : SceneEventHead {
  uint32_t RuleID, Sequence;
  int32_t Class, DetectRegionNum;
  Point16 DetectRegion[20];
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t VehicleObjectNum;
  AirportVehicle VehicleObject[16];
  uint8_t Reserved[504];
};
static_assert(sizeof(DEV_EVENT_AIRPORT_VEHICLE_DETECT_INFO) == 18344);

}  // namespace Quorin
