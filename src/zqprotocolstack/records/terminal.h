// Parts of events: the front and back plates of a vehicle, the status of a vehicle terminal, and a sold item.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct FrontBackPlates {
  char FrontPlateNumber[32];
  int32_t FrontPlateColor;  // code of PlateColorNames
  char BackPlateNumber[32];
  int32_t BackPlateColor;  // code of PlateColorNames; for an unknown name, the colour of the front plate
};
static_assert(sizeof(FrontBackPlates) == 72);

struct DeviceStatusInfo {
  uint32_t AlarmID, Speed, Altitude, Latitude, Longtitude;
  DateTime Time;  // in UTC
  uint32_t VehicleStatus;
  uint32_t MediaNum;  // the number of all media; MediaInfo may have fewer
  int32_t MediaInfoNum;
  struct Media {
    int32_t MediaType;  // the number in the JSON plus 1; 0 if missing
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

// These functions are for reading only.
void Map(Fields f, FrontBackPlates& r);
void Map(Fields f, DeviceStatusInfo& r);
void Map(Fields f, PosItem& r);

}  // namespace Quorin
