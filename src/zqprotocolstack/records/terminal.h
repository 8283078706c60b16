// What vehicle terminals, gates and tills report.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct FrontBackPlates {
  char FrontPlateNumber[32];
  int32_t FrontPlateColor;  // of PlateColorNames
  char BackPlateNumber[32];
  int32_t BackPlateColor;  // the same; that of the front plate when it is not known
};
static_assert(sizeof(FrontBackPlates) == 72);

struct DeviceStatusInfo {
  uint32_t AlarmID, Speed, Altitude, Latitude, Longtitude;
  DateTime Time;                     // UTC
  uint32_t VehicleStatus, MediaNum;  // MediaNum: of all; MediaInfoNum of them are told
  int32_t MediaInfoNum;
  struct Media {
    int32_t MediaType;  // one more than the number sent; 0 when there was none
    uint32_t MediaID;
    uint8_t Reserved[64];
  } MediaInfo[16];
  uint32_t AlarmSequence;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DeviceStatusInfo) == 2232);

struct PosItem {
  char Name[32];
  double Price, Quantity, Amount;
  char Unit[8];
  uint8_t Reserved[256];
};
static_assert(sizeof(PosItem) == 320);

// These only read; the record must be zeroed.
void Map(Fields f, FrontBackPlates& r);
void Map(Fields f, DeviceStatusInfo& r);
void Map(Fields f, PosItem& r);

}  // namespace Quorin
