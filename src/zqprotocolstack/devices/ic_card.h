// Information about a vehicle and its driver, from an IC card.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_OUT_ICCARD_GET_DRIVER_INFO {
  uint32_t dwSize;
  DateTime Time;  // in UTC
  char DriverName[64], DriverID[64], CertificateID[64], Organize[64];
  DateTime UsefulLife;  // in UTC
  char DriverCode[32];
  int32_t Type;  // 1 signs in, 2 signs out
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_OUT_ICCARD_GET_DRIVER_INFO) == 1364);
void Map(Fields f, NET_OUT_ICCARD_GET_DRIVER_INFO& r);
struct NET_OUT_ICCARD_GET_VEHICLE_INFO {
  uint32_t dwSize;
  DateTime UTC;
  char Plate[32], PlateType[32], DriverCode[64], DriverID[64], VehicleVIN[64];
  int32_t PulseFactor;
};
static_assert(sizeof(NET_OUT_ICCARD_GET_VEHICLE_INFO) == 288);
void Map(Fields f, NET_OUT_ICCARD_GET_VEHICLE_INFO& r);

struct CReqGetDriverInfo : NeedsParams<"ICCard.getDriverInfo", NoRecord, NET_OUT_ICCARD_GET_DRIVER_INFO> {};
struct CReqGetVehicleInfo : NeedsParams<"ICCard.getVehicleInfo", NoRecord, NET_OUT_ICCARD_GET_VEHICLE_INFO> {};

}  // namespace Quorin
