// Alarms about how many people there are, whether they stand, and how far they are from each other.
#pragma once
#include "zqprotocolstack/records/small_objects.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct ManNumberAbnormal : EventHeaderBlock {
  int32_t Type;  // the number in the JSON plus 1; 0 if missing
  struct User {
    char UserID[32], UserName[32];
    uint8_t Reserved[1024];
  };
  User* UserInfoList;
  int32_t UserInfoListNum;
  uint8_t Reserved[1012];
};
static_assert(sizeof(ManNumberAbnormal) == 2136);

struct NumberStat {
  double PTS;
  DateTimeEx UTC;
  int32_t Action, Number, EnteredNumber, ExitedNumber;
  int32_t Type;  // 1 too many people entered, 2 too many left, 3 too many inside, 4 too many passed
  int32_t Index, PassedNumber;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1524];
};
static_assert(sizeof(NumberStat) == 1640);

struct NearDistanceDetection {
  int32_t Index, Action;
  uint32_t EventID;
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(NearDistanceDetection) == 1088);

struct ManStandDetection {
  int32_t Index, Action;
  uint32_t EventID;
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  int32_t ManListNum;
  struct Man {
    int16_t Center[2];
    uint8_t Reserved[156];
  } ManList[64];
  uint8_t Reserved2[1024];
};
static_assert(sizeof(ManStandDetection) == 11328);

struct ManNumDetection {
  int32_t Index, Action;
  uint32_t EventID;
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  int32_t ManListNum;
  CountedMan ManList[64];
  char Name[128];
  uint32_t PrevNumber, CurrentNumber;
  char RuleName[128];
  uint32_t AlertNum;
  int32_t AlarmType;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1772];
};
static_assert(sizeof(ManNumDetection) == 12904);

struct CrowdDetection {
  int32_t Index;
  uint32_t EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t Action;
  int32_t AlarmMask;  // the lowest two bits of "AlarmMask" in the JSON
  char Name[128];
  int32_t CrowdListNum, RegionListNum;
  NET_CROWD_CIRCLE CrowdList[5];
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

struct PersonAlarm : EventHeaderBlock {
  Bool HasPerson;
  uint8_t Reserved[1024];
};
static_assert(sizeof(PersonAlarm) == 2136);

}  // namespace Quorin::Stream
