// What a radar sees enter a region or cross a line, and crowds and people that a camera watches.
#pragma once
#include "Mapping/points.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

// Describes one object seen by a radar, which the region and line alarms hold in arrays of 100,
// followed by the records for crowds, distance, staying and leaving. Sizes are fixed and checked
// by static_assert, with a count field for each list. Field order differs between records that
// share names, so each must be read through its own type.
struct RadarTarget {
  uint32_t ObjectID;
  int32_t ObjectType;  // 1 human, 2 vehicle
  uint8_t Reserved[1024];
};
static_assert(sizeof(RadarTarget) == 1032);

// The arrays make this record large: 100 targets of 1032 bytes and 256 cards of 280 bytes take
// 174880 of its 177260 bytes. Keep that in mind before placing one on a thread's stack.
struct ALARM_RADAR_REGIONDETECTION_INFO : ActionTimeHead {
  int32_t Index, ObjectsNum;
  RadarTarget Objects[100];
  char Name[128];
  int32_t PresetID, DetectRegionNum;
  Point16 DetectRegion[20];
  int32_t AlarmType;  // 1 alarm, 2 warning, here and below
  int32_t Longitude, Latitude;
  uint32_t RuleID;
  int32_t RFIDCardInfoNum;
  struct Card {
    char CardId[24];
    uint8_t Reserved[256];
  } RFIDCardInfo[256];
  int32_t AlarmLevel;  // 1 warning, 2 alarm, here and below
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
  // AlarmType comes last here, after the level and flag, while the region record has it before
  // Longitude.
  int32_t Longitude, Latitude, AlarmLevel, AlarmFlag, AlarmType;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2032];
};
static_assert(sizeof(ALARM_RADAR_LINEDETECTION_INFO) == 105560);

struct CrowdDetection {
  int32_t Index;
  uint32_t EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t Action;
  // Both bits may be set at once, so 3 is a valid value; test the bits instead of comparing the
  // number.
  int32_t AlarmMask;  // of 1 and 2
  char Name[128];
  // These count the entries of CrowdList, with room for 5, and RegionList, with room for 8.
  int32_t CrowdListNum, RegionListNum;
  struct Crowd {
    Point16 Center;
    uint32_t Radius;
    uint8_t Reserved[1024];
  } CrowdList[5];
  struct Region {
    uint32_t RegionID, PeopleNum;
    uint8_t Reserved[1024];
  } RegionList[8];
  uint8_t Reserved1[132];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1916];
};
static_assert(sizeof(CrowdDetection) == 15704);

struct DistanceDetection {
  int32_t Action;
  uint32_t EventID;
  double PTS;
  int32_t Index;
  DateTimeEx UTC;
  int32_t PresetID;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1528];
};
static_assert(sizeof(DistanceDetection) == 1632);

// Matches DistanceDetection up to UTC; the three group fields and Count then add 16 bytes, so
// PresetID and all after it lie further on.
struct StayDetection {
  int32_t Action;
  uint32_t EventID;
  double PTS;
  int32_t Index;
  DateTimeEx UTC;
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t Count;
  int32_t PresetID;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1528];
};
static_assert(sizeof(StayDetection) == 1648);

// Also used under the name FireDetection, so a change here affects both alarms.
struct LeaveDetection : IndexActionTimeHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(LeaveDetection) == 2132);
using FireDetection = LeaveDetection;

}  // namespace Quorin::Stream
