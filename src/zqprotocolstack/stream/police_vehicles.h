// What police cars push: records, and the alert that a record belongs to.
#pragma once
#include "zqprotocolstack/records/police_vehicle.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct PoliceAlert : PoliceAlertInfo {
  uint8_t Reserved[1020];
};
static_assert(sizeof(PoliceAlert) == 2280);

struct PoliceRecordPlace {
  char Url[256];
};
struct PoliceVehicleData : PoliceRecordPlace, PoliceVehicleRecord {
  PoliceAlert* Alert;  // owned; null when there was no data
};
static_assert(sizeof(PoliceVehicleData) == 2120);

struct PoliceVehicleDataPush {
  int32_t Index, Action;
  uint8_t Reserved1[1064];
  PoliceVehicleData Data;
  uint8_t Reserved2[1304];
};
static_assert(sizeof(PoliceVehicleDataPush) == 4496);
void Map(Fields f, PoliceVehicleDataPush& r);

struct VehicleTriggerMode {
  int32_t Index, Action;
  uint8_t Reserved1[1064];
  DateTimeEx StartTime, StopTime;
  PoliceVehicleData Data;
  uint8_t Reserved2[1304];
};
static_assert(sizeof(VehicleTriggerMode) == 4568);
void Map(Fields f, VehicleTriggerMode& r);

}  // namespace Quorin::Stream
