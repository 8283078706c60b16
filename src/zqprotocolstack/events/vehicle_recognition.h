// A recognised vehicle and the registered ones that it resembles.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/traffic_common.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/traffic/vehicle_register.h"

namespace Quorin {

struct CarCandidate : NET_VEHICLE_REGISTER_INFO {
  int32_t DifferentAttributresNum;
  int32_t DifferentAttributres[16];  // 1 country, 2 brand, 3 type, 4 colour, 5 colour of the plate
  int32_t GroupType;                 // 1 of those to be stopped, 2 of those to be let through
  uint8_t Reserved2[508];
};
static_assert(sizeof(CarCandidate) == 1932);
void Map(Fields f, CarCandidate& r);  // only reads

struct DEV_EVENT_VEHICLE_RECOGNITION_INFO {
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  int32_t VehicleAction;  // 1 appears, 2 disappears
  ZQ_MSG_OBJECT Object, Vehicle;
  struct Seat {
    Rect Face;
    uint8_t SunShade, DriverCalling, DriverSmoking, SafeBelt;
    uint8_t Reserved[32];
  } MainSeat, SlaveSeat;
  int32_t VehicleAttachsNum;
  struct Attachment {
    int32_t Type;  // 1 inspection mark, 2 pendant, 3 tissue box, 4 perfume
    Rect BoundingBox;
    uint8_t Reserved[32];
  } VehicleAttachs[8];
  char Country[32];
  int32_t CarCandidateNum;
  struct CarCandidate CarCandidate[50];
  uint8_t Reserved1[4];
  EVENT_COMM_INFO CommInfo;
  int32_t Channel;
  int32_t PicturesNum;
  NET_EVENT_PIC_INFO* Pictures;  // owned
  uint8_t Reserved2[304];
  char SourceID[32];
  GpsPoint GPS;
  uint8_t Reserved3[640];
};
static_assert(sizeof(DEV_EVENT_VEHICLE_RECOGNITION_INFO) == 101952);

}  // namespace Quorin
