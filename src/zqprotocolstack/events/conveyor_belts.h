// Conveyor belts that carry bulky things, nothing, or run off their track, and the packages that suffer.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/object.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

struct DEV_EVENT_CONVEYER_BELT_BULK_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint32_t RuleID;
  // DetectLineNum and DetectRegionNum each count the used points of an array with room for 20;
  // entries past the count mean nothing.
  int32_t Class, DetectLineNum;
  Point16 DetectLine[20];
  int32_t EventID, DetectRegionNum;
  Point16 DetectRegion[20];
  uint32_t SizeFilterThreshold, ObjectsNum;
  // Stored inline at 740 bytes each, so the 20 objects make up 14800 of the 16976 bytes.
  // ObjectsNum must stay within 20.
  ZQ_MSG_OBJECT Objects[20];
  SCENE_IMAGE_INFO_EX SceneImage;
  uint32_t ConveyorBeltWidth, BulkEventCount;
  uint8_t Reserved[1012];
};
static_assert(sizeof(DEV_EVENT_CONVEYER_BELT_BULK_INFO) == 16976);

struct DEV_EVENT_CONVEYER_BELT_NONLOAD_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint32_t RuleID;
  int32_t EventID, Class;
  Point16 DetectRegion[20];
  // Here the count follows its array, while the bulk structure has it in front. The order is part
  // of the layout, so don't even it out.
  int32_t DetectRegionNum;
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t AlarmLevel;
  int32_t EventDataType;  // 1 a report, 2 an alarm
  float LoadingRate;
  uint8_t Reserved[1012];
};
static_assert(sizeof(DEV_EVENT_CONVEYER_BELT_NONLOAD_INFO) == 2088);

// Close to the bulk structure but with another field order, EventID standing before PTS, so
// neither can be read through the other's type.
struct DEV_EVENT_CONVEYER_BELT_RUNOFF_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t EventID;
  double PTS;
  DateTimeEx UTC;
  uint32_t RuleID;
  int32_t Class;
  uint32_t DetectRegionNum;
  Point16 DetectRegion[20];
  uint32_t WarningThreshold, DowntimeThreshold, AlarmType, ObjectsNum;
  ZQ_MSG_OBJECT Objects[20];
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t RunOffEventCount;
  float RunoffRate;
  int32_t RunoffDirection, AlarmLevel;
  uint32_t RunOffFlag;
  uint8_t Reserved[1000];
};
static_assert(sizeof(DEV_EVENT_CONVEYER_BELT_RUNOFF_INFO) == 16904);

// Adds spare room behind the base fields. This makes each object 1052 bytes, and the 128 of them
// take 134656 of the 134984 bytes below.
struct PackageObject : ObjectCenterType {
  uint8_t Reserved[1024];
};
struct DEV_EVENT_PACK_BROKEN_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  int32_t Class;
  DateTimeEx UTC;
  int32_t EventID;
  uint8_t Reserved[4];
  EventFileInfo FileInfo;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  int32_t ObjectsNum;
  PackageObject Objects[128];
  int32_t PresetID;
};
static_assert(sizeof(DEV_EVENT_PACK_BROKEN_DETECTION_INFO) == 134984);
// Adds no fields. The separate type gives the event its own row in the table, while the mapper for
// broken packages serves it through the base class; the same goes for the next one. A field added
// here would not be mapped by that function.
struct DEV_EVENT_PACK_LAND_DETECTION_INFO : DEV_EVENT_PACK_BROKEN_DETECTION_INFO {};
struct DEV_EVENT_PACK_OPEN_DETECTION_INFO : DEV_EVENT_PACK_BROKEN_DETECTION_INFO {};

}  // namespace Quorin
