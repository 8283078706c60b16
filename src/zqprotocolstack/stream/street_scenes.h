// Vehicles in streets and car parks: where they stand, what they hide, where they must not go.
#pragma once
#include "zqprotocolstack/events/object.h"
#include "zqprotocolstack/records/non_motor.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct BlindSpotDetection : PtsNameHead {
  uint32_t AlarmLevel;
  // Number of elements of ObjectInfo in use, at most 32.
  int32_t ObjectInfoNum;
  struct Hidden {
    float LateralDistance;
    ZQ_MSG_OBJECT Object;
    uint8_t Reserved[256];
  } ObjectInfo[32];
  uint8_t Reserved[512];
};
static_assert(sizeof(BlindSpotDetection) == 32704);
void Map(Fields f, BlindSpotDetection& r);

struct CityMotorParking : IndexedEventHead {
  int32_t Class, ObjectsNum;
  ZQ_MSG_OBJECT Objects[64];
  char PresetName[64];
  uint32_t PresetID;
  int32_t DetectRegionNum;
  // Up to 20 points outline the region; DetectRegionNum says how many are set.
  Point16 DetectRegion[20];
  char SourceID[32];
  uint32_t ParkingDuration;
  // True only if the event sent an array of three or more numbers. Check it before using
  // PtzPosition.
  Bool HasPtzPosition;
  double PtzPosition[3];
  uint8_t Reserved1[32];
  uint32_t Status;  // one more than the number sent
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
  // Placed behind Reserved3, so the offsets of the members before it do not depend on it.
  char DetectRegionName[128];
  int32_t DetectRegionNumber;
  uint8_t Reserved4[1896];
};
static_assert(sizeof(CityMotorParking) == 50896);
void Map(Fields f, CityMotorParking& r);

struct NonMotorEntrying : IndexActionPtsHead {
  uint32_t Sequence;
  int32_t ObjectsNum;
  // Room for eight objects, which make up nearly all of the 117760 bytes.
  NonMotorObject Objects[8];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NonMotorEntrying) == 117760);
void Map(Fields f, NonMotorEntrying& r);

struct ParkingLotStatusDetection {
  int32_t Index, Action;
  char Name[128];
  int32_t Class;
  DateTimeEx UTC;
  // The members before it add up to 8 + 128 + 4 + 36 = 176 bytes, a multiple of 8, so no padding
  // is needed here. Another 4-byte member above would bring some in.
  double PTS;
  uint32_t EventID, RuleID, Sequence;
  int32_t ParkingStatusNum;
  // 32 + 12 + 252 = 296 bytes each, so 100 lots take 29600 of the 30824.
  struct Lot {
    char Name[32];
    int32_t ID;
    uint32_t ParkedNumber;
    int32_t ChangeStatus;  // 0 to 2, -1 unknown
    uint8_t Reserved[252];
  } ParkingStatus[100];
  uint8_t Reserved[1024];
};
static_assert(sizeof(ParkingLotStatusDetection) == 30824);
void Map(Fields f, ParkingLotStatusDetection& r);

}  // namespace Quorin::Stream
