// The spaces of a car park, and how many vehicles stand there.
#pragma once
#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

struct DEV_EVENT_PARKING_SPACE_STATUS_INFO {
  int32_t Channel, EventID;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  EventFileInfo FileInfo;
  int32_t Source, FrameSequence, Mark;
  int32_t ParkingSpaceStatus;  // one more than the number sent
  char ParkingNum[32], Text[32];
  int32_t CarDoorState;
  int32_t WorkerNum;  // -1 when unknown
  Point16 BoxcarDetectRegion[4];
  int32_t BoxcarDetectRegionNum, LoadingRate, UnLoadLength;
  int32_t PersonIntrudeStatus;  // -1 when unknown
  uint8_t Reserved[472];
};
static_assert(sizeof(DEV_EVENT_PARKING_SPACE_STATUS_INFO) == 816);

struct CrowdedRegionHead {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  EventFileInfo FileInfo;
  int32_t Class, EventID;
  uint32_t RuleID, PresetID;
  char PresetName[64];
};
static_assert(sizeof(CrowdedRegionHead) == 304);

struct DEV_EVENT_CONGESTION_DETECTION_INFO : CrowdedRegionHead {
  uint32_t AlarmMask, VehicleQuantity, QueueLength;
  int32_t DetectRegionNum;
  Point16 DetectRegion[32];
  uint32_t CrowdRankResult;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_CONGESTION_DETECTION_INFO) == 1472);

struct ParkingSpaceUpdate {
  int32_t Type;  // these are -1 when unknown
  char Name[32];
  int32_t BeforeUpdateType, AfterUpdateType;
  uint8_t Reserved[256];
};
struct DEV_EVENT_VEHICLE_LIMIT_DETECTION_INFO : CrowdedRegionHead {
  uint32_t VehicleQuantity;
  int32_t DetectRegionNum;
  Point16 DetectRegion[32];
  int32_t SpaceType;  // -1 when unknown
  int32_t UpdateInfoNum;
  ParkingSpaceUpdate UpdateInfo[20];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_VEHICLE_LIMIT_DETECTION_INFO) == 7472);

struct ParkingLotStatus {
  char Name[32];
  int32_t ID;
  uint32_t ParkedNumber;
  int32_t ChangeStatus;  // -1 when unknown
  uint8_t Reserved[252];
};
struct DEV_EVENT_PARKING_LOT_STATUS_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t Class;
  DateTimeEx UTC;
  double PTS;
  int32_t EventID;
  uint32_t RuleID, Sequence;
  int32_t ParkingStatusNum;
  ParkingLotStatus ParkingStatus[100];
  SCENE_IMAGE_INFO_EX SceneImage;
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_PARKING_LOT_STATUS_DETECTION_INFO) == 40320);

struct ParkingLimitStatus {
  int32_t ID;
  char Name[32];
  uint32_t ParkedNumber;
  int32_t ChangeStatus;  // -1 when unknown
};
struct DEV_EVENT_PARKING_LIMIT_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID;
  int32_t Class;  // of RuleClassNames
  uint32_t RuleID, Sequence;
  ParkingLimitStatus ParkingStatus[100];
  int32_t ParkingStatusNum;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_PARKING_LIMIT_DETECTION_INFO) == 5632);
struct DEV_EVENT_PARKING_STATUS_CHANGE_DETECTION_INFO : DEV_EVENT_PARKING_LIMIT_DETECTION_INFO {};

}  // namespace Quorin
