// Alarms about people, vehicles and other objects that cross a line or a fence, or enter, leave or are in a region.
#pragma once
#include "zqprotocolstack/records/object.h"
#include "zqprotocolstack/records/small_objects.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct CrossLineDetection : SizedEventHead {
  int32_t Action;
  int32_t Direction;  // 1 left to right, 2 right to left, 3 any
  uint32_t Count;
  int32_t Level;
  Given32 HasObject;
  ZQ_MSG_OBJECT Object;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[100];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  char PresetName[64];
  uint32_t PresetID;
};
static_assert(sizeof(CrossLineDetection) == 75952);

struct CrossRegionDetection : SizedEventHead {
  int32_t Action;
  int32_t Direction;     // 1 enter, 2 leave, 3 appear, 4 disappear
  int32_t RegionAction;  // 1 inside, 2 cross, 3 appear, 4 disappear
  uint32_t Count;
  int32_t Level;
  char Name[128];
  Given32 HasObject;
  ZQ_MSG_OBJECT Object;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[100];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  char Mac[32];
  int32_t VehicleCount;
  uint32_t PresetID;
  char PresetName[64];
  uint8_t Reserved3[952];
};
static_assert(sizeof(CrossRegionDetection) == 77072);

struct CrossFenceDetection : StreamEventHead {
  int32_t Direction;  // 1 left to right, 2 right to left, 3 any
  uint32_t Count;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(CrossFenceDetection) == 2152);

struct CrossRegionInfo : EventHeaderBlock {
  int32_t ChnType;
  char Name[32];
  DateTime TrackTime, StartTime, EndTime;
  char LinkTargetUUID[64];
  struct Crossing {
    int32_t ObjectType;  // 0 unknown, 1 human, 2 vehicle, 3 non motor, 4 animal
    DateTime ObjectTime;
    char ObjectUUID[64];
    uint8_t Reserved[252];
  } ObjectInfo[128];
  int32_t ObjectInfoNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(CrossRegionInfo) == 46336);

struct ALARM_RADAR_REGIONDETECTION_INFO : ActionTimeHead {
  int32_t Index, ObjectsNum;
  RadarTarget Objects[100];
  char Name[128];
  int32_t PresetID, DetectRegionNum;
  Point16 DetectRegion[20];
  int32_t AlarmType;  // 1 alarm, 2 warning
  int32_t Longitude, Latitude;
  uint32_t RuleID;
  int32_t RFIDCardInfoNum;
  struct Card {
    char CardId[24];
    uint8_t Reserved[256];
  } RFIDCardInfo[256];
  int32_t AlarmLevel;  // 1 warning, 2 alarm
  int32_t AlarmFlag, AlarmChannel;
  uint32_t EventID;
  int32_t Speed, TrackID, ObjectType, UpDownGoing;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  int32_t Distance, Angle;
  char TargetUUID[32];
  uint8_t Reserved3[960];
};
static_assert(sizeof(ALARM_RADAR_REGIONDETECTION_INFO) == 177260);

struct ALARM_RADAR_LINEDETECTION_INFO {
  int32_t Index, Action;
  char Name[128];
  DateTimeEx UTC;
  int32_t ObjectsNum;
  RadarTarget Objects[100];
  int32_t PresetID, DetectRegionNum;
  Point16 DetectRegion[20];
  int32_t Longitude, Latitude;
  int32_t AlarmLevel;  // 1 warning, 2 alarm
  int32_t AlarmFlag;
  int32_t AlarmType;  // 1 alarm, 2 warning
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2032];
};
static_assert(sizeof(ALARM_RADAR_LINEDETECTION_INFO) == 105560);

}  // namespace Quorin::Stream
