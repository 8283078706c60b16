// A recognised vehicle and the registered ones that it resembles.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/traffic_common.h"
#include "zqprotocolstack/records/gps.h"

namespace Quorin {

struct CarCandidate {
  uint32_t UID;
  char GroupID[64], GroupName[128], PlateNumber[64], PlateCountry[4];
  uint32_t PlateType, Type, Brand, Serie, CarSeriesModelYearIndex;
  Color VehicleColor, PlateColor;
  char Name[64];            // of the owner, as all down to the telephone
  int32_t Sex;              // 1 male, 2 female
  int32_t CertificateType;  // 1 identity card, 2 passport, 3 military, 4 another
  char ID[32], Country[4], Province[64], City[64], HomeAddress[128], Email[32], PhoneNo[128];
  uint32_t VehicleColorState, PlateColorState;
  char UUID[64];
  DateTime ModifyTime, RegisterStorageTime;
  uint8_t Reserved1[392];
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
