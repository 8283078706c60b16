// What devices in vehicles report of the vehicle, its driver's papers and its passengers.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/terminal.h"

namespace Quorin {

// Keeps the shared fields in a member, Common, as does the next record, while most of the later
// ones inherit them from EventHeaderBlock. Code that reaches for them has to allow for both forms.
struct DEV_EVENT_VEHICLEACC_INFO {
  EventCommonInfo Common;
  GpsInfo GPS;
  int32_t Status;  // 1 on, 2 off, as the next
  // ConstantElectricStatus takes the same numbers as Status but is a single byte, so the two
  // cannot be read through one pointer type.
  uint8_t Action, ConstantElectricStatus;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved[984];
};
static_assert(sizeof(DEV_EVENT_VEHICLEACC_INFO) == 1992);

struct DEV_EVENT_VEHICLETURNOVER_INFO {
  EventCommonInfo Common;
  GpsInfo GPS;
  EventFileInfo FileInfo;
  uint8_t Action;
  // With Action before it and PictureIndex after it this makes four bytes, so Flags follows
  // without a gap.
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  PictureSize Resolution;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved2[984];
};
static_assert(sizeof(DEV_EVENT_VEHICLETURNOVER_INFO) == 2040);

struct DEV_EVENT_DRIVE_ASSISTANT_ALARM_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128], Class[16];
  double PTS;
  uint32_t ForwardCollideFlag, ForwardCollideReportFlag;
  float ForwardCollideTime;
  uint32_t TooCloseFlag, TooCloseReportFlag, DepartureState, DepartureReportState, DepartureLaneType;
  uint32_t SolidLaneChangeFlag, SolidLaneChangeReportFlag;
  ImageInfoEx ImageInfo;
  uint8_t Reserved1[504];
  uint32_t FrontCarGoFlag, PedestrianOnZebraFlag, PedestrianOnZebraDiscourtesyFlag, TrafficLightStateFlag;
  uint32_t TrafficSignsHighSpeed, TrafficSignsLowSpeed;
  char ForwardCollideObjectType[16];
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_DRIVE_ASSISTANT_ALARM_INFO) == 3152);

struct DEV_EVENT_POSITION_SNAP_INFO {
  int32_t Channel, Action;
  DateTimeEx UTC;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  char Type[64];
  int32_t PresetID;
  char PresetName[64];
  GpsPoint GPS;
  // Has no count, so a reader cannot tell from the record how many of the three were sent.
  int32_t Absposition[3];
  GpsPoint PresetGPS;
  char OperationMileage[64];
  uint8_t Reserved3[920];
};
// 2316 is not a multiple of eight. A member that must lie on an eight-byte boundary, such as a
// double on common 64-bit platforms, would round the size up and fail this check.
static_assert(sizeof(DEV_EVENT_POSITION_SNAP_INFO) == 2316);

// 320 bytes, as is CardIdentity, while VehicleIdentity has 288 because it lacks an ID of 32 bytes.
struct DriverIdentity {
  char FaceID[32], Organization[32];
  uint8_t Reserved[256];
};
struct CardIdentity {
  char CardID[32], Organization[32];
  uint8_t Reserved[256];
};
struct VehicleIdentity {
  char Organization[32];
  uint8_t Reserved[256];
};
// Takes 1888 bytes. The driver and card record adds 320 + 320 + 1024 to reach 3552; the two with a
// vehicle add 320 + 288 + 1024 to reach 3520.
struct MismatchHead : EventHeaderBlock {
  DateTimeEx UTC;
  uint8_t HeadReserved3[4];
  GpsInfo GPS;
};
// MapMismatch finds DriverInfo, CardInfo and VehicleInfo by these very names, here and in the next
// two records. A renamed member would still compile but would no longer be read.
struct DEV_EVENT_DRIVER_MISMATCH_CERTIFICATE_INFO : MismatchHead {
  DriverIdentity DriverInfo;
  CardIdentity CardInfo;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_DRIVER_MISMATCH_CERTIFICATE_INFO) == 3552);
struct DEV_EVENT_DRIVER_MISMATCH_VEHICLE_INFO : MismatchHead {
  DriverIdentity DriverInfo;
  VehicleIdentity VehicleInfo;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_DRIVER_MISMATCH_VEHICLE_INFO) == 3520);
struct DEV_EVENT_CERTIFICATE_MISMATCH_VEHICLE_INFO : MismatchHead {
  CardIdentity CardInfo;
  VehicleIdentity VehicleInfo;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_CERTIFICATE_MISMATCH_VEHICLE_INFO) == 3520);

struct DEV_EVENT_PASSENGER_FLOW_ALARM_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t AlarmType;
  DateTime Time;
  GpsInfo GPS;
  char CarNo[12];
  uint32_t PassengerNum;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_PASSENGER_FLOW_ALARM_INFO) == 2952);

struct DEV_EVENT_SCHOOL_BUS_SWIPE_CARD_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  char CardID[64];
  DateTimeEx SwipeTime;
  char SiteName[64];
  int32_t SiteType;               // 1 getting on, 2 getting off, 3 neither
  DateTimeEx StartTime, EndTime;  // of the trip
  uint8_t Reserved1[4];
  GpsInfo GPS;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_SCHOOL_BUS_SWIPE_CARD_INFO) == 3152);

// LineType and the 764 reserved bytes together take the 768 that the next record reserves, so both
// come to 4368 bytes. AlarmLevel and DeviceStatus must keep their names in both, since
// MapTerminalAlarm reads them through one template.
struct DEV_EVENT_FREQUENT_CHANGE_LANE_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  DeviceStatusInfo DeviceStatus;
  uint32_t AlarmLevel, LineType;
  char VideoPath[256];
  uint8_t Reserved[764];
};
static_assert(sizeof(DEV_EVENT_FREQUENT_CHANGE_LANE_INFO) == 4368);

struct DEV_EVENT_PYROTECHNIC_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  DeviceStatusInfo DeviceStatus;
  uint32_t AlarmLevel;
  char VideoPath[256];
  uint8_t Reserved[768];
};
static_assert(sizeof(DEV_EVENT_PYROTECHNIC_DETECTION_INFO) == 4368);

}  // namespace Quorin
