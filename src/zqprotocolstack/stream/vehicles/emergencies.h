// Alarms about accidents, calls for help, and vehicles in regions with special rules. Also "VehicleConfirmInfo" and
// "VehicleLargeAngle".
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct VehicleTurnover {
  GpsInfo GPS;
  uint8_t Action;
  uint8_t Reserved1[3];
  DateTimeEx UTC;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved2[944];
};
static_assert(sizeof(VehicleTurnover) == 1800);
using VehicleCollision = VehicleTurnover;

struct EnclosureEvent {
  uint8_t Reserved1[124];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
  int32_t EnclosureNum;  // always 1
  struct Fence {
    int32_t Index, Action;
    DateTimeEx UTC;
    int32_t Type;  // 1 speed limit, 2 driving allowed, 3 driving forbidden, 4 loading, 5 unloading goods
    int32_t DetailNum;
    int32_t Detail[16];  // 1 drives in, 2 drives out, 3 too fast, 4 no longer too fast
    int32_t DriverNo, EnclosureID;
    uint32_t Longitude, Latitude;  // in millionths of a degree
    int32_t LimitSpeed, Speed;
    char DeviceID[32];
    int32_t StartEnclosureID, EndEnclosureID;
    DateTimeEx StartTime, EndTime;
    int32_t Mileage, TriggerCount, MultiTypeNum;
    char MultiType[16][32];
    GpsInfo* GPS;  // null if missing
    uint8_t Reserved[632];
  } Enclosure;
};
static_assert(sizeof(EnclosureEvent) == 2608);

struct VehicleConfirmInfo {
  uint32_t dwSize;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  uint8_t Action;
  uint8_t Reserved2[3];
  char Info[128];
  uint8_t Reserved3[4];
};
static_assert(sizeof(VehicleConfirmInfo) == 920);

struct VehicleLargeAngle {
  uint32_t dwSize;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  uint8_t Action;
  uint8_t Reserved2[3];
  int32_t Index;
};
static_assert(sizeof(VehicleLargeAngle) == 792);

struct SOSAlert {
  int32_t Index, EventID;
  double PTS;
  DateTimeEx UTC;
  char PlateNumber[128];
  uint8_t Reserved1[4];
  GpsInfo GPS;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(SOSAlert) == 1984);

struct EmergencyHelp {  // the alarm "Emergency"
  uint32_t dwSize;
  DateTime UTC;
  uint32_t ID;
  int32_t Action;
  uint8_t Reserved1[4];
  GpsInfo GPS;
  char IMEI[16];
  uint32_t Distance;
  char PlateNumber[64], ReplyNumber[16], Line[64];
  uint8_t Reserved2[4];
};
static_assert(sizeof(EmergencyHelp) == 984);

struct ALARM_ENCLOSURE_ALARM_INFO {
  uint32_t dwSize;
  uint32_t AlarmType;    // bits: 1 speed limit, 2 driving allowed, 4 driving forbidden, 8 loading, 16 unloading goods
  uint32_t AlarmDetail;  // bits: 1 drives in, 2 drives out, 4 too fast, 8 no longer too fast
  int32_t State;         // 1 illegal, 2 legal
  int32_t DriverNo, EnclosureID, LimitSpeed, CurrentSpeed;
  DateTime CurrentTime;
  uint8_t Reserved[16];
  GpsInfo GPS;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
};
static_assert(sizeof(ALARM_ENCLOSURE_ALARM_INFO) == 888);

}  // namespace Quorin::Stream
