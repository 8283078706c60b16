// What a radar saw cross a line or enter a region.
#pragma once
#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

// One entry takes 4 + 4 + 1024 = 1032 bytes, so the 100 entries in RadarEventHead take 103200.
struct RadarSeenObject {
  uint32_t ObjectID;
  int32_t ObjectType;  // 1 person, 2 vehicle
  uint8_t Reserved[1024];
};
// The member names matter here: MapSceneEvent tests for RuleID, ObjectsNum, DetectRegionNum and
// others at compile time, and silently skips a member that has been renamed.
struct RadarEventHead : SceneEventHead {
  uint32_t RuleID;
  int32_t Class;
  EventFileInfo FileInfo;
  int32_t ObjectsNum;
  RadarSeenObject Objects[100];
  uint32_t PresetID;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  SCENE_IMAGE_INFO_EX SceneImage;
};

struct DEV_EVENT_RADAR_LINE_DETECTION_INFO : RadarEventHead {
  char AlarmLevel[16];
  int32_t AlarmChannel;
  SCENE_IMAGE_INFO_EX SceneImageEx[10];
  int32_t SceneImageExNum;
  int32_t AlarmType;  // 1 alarm, 2 warning
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(DEV_EVENT_RADAR_LINE_DETECTION_INFO) == 114312);

struct RadarRfidCard {
  char CardId[24];
  uint8_t Reserved[128];
};

// This record is 38920 bytes longer than the line record, and 256 * 152 = 38912 of them are
// RFIDCardInfo. AlarmType and AlarmLevel stand in a different order there, so the two share code
// by member name through MapRadar, not by a common layout.
struct DEV_EVENT_RADAR_REGION_DETECTION_INFO : RadarEventHead {
  int32_t AlarmType;  // 1 alarm, 2 warning
  char AlarmLevel[16];
  int32_t AlarmChannel;
  int32_t RFIDCardInfoNum;
  RadarRfidCard RFIDCardInfo[256];
  SCENE_IMAGE_INFO_EX SceneImageEx[10];
  int32_t SceneImageExNum;
  int32_t Speed, TrackID, ObjectType, AlarmFlag, Longitude, Latitude, UpDownGoing;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  int32_t Distance, Angle;
  char TargetUUID[32];
  uint8_t Reserved3[960];
};
static_assert(sizeof(DEV_EVENT_RADAR_REGION_DETECTION_INFO) == 153232);

}  // namespace Quorin
