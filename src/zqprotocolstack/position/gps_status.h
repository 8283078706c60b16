// The state of the satellite receiver of a device. Also records for addresses, roads and channels.
#pragma once
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_OUT_GET_GPS_STATUS {
  uint32_t dwSize;
  GpsInfo status;
};
static_assert(sizeof(NET_OUT_GET_GPS_STATUS) == 784);
void Map(Fields f, NET_OUT_GET_GPS_STATUS& r);

struct CGetGpsStatus : Request<"GpsControl.getGpsStatus", NoRecord, NET_OUT_GET_GPS_STATUS> {};

// The library has no request classes for the following records; applications define their own classes
// (zqprotocolstack/request.h).

struct NET_OUT_GPS_STATUS_SIMPLE {
  uint32_t dwSize;
  int32_t Time[6];             // year to second
  double Longitude, Latitude;  // in millionths of a degree
  double Altitude, Speed, Bearing;
  int32_t AntennasStatus, PositioningResult;  // 0 or 1; 2 if missing
  int32_t SatelliteCount;
  int32_t WorkStatus;                        // 1 to 5 stand for 0, 1, 2, 3 and 6 in the JSON; 0 any other or missing
  int32_t AlarmPointsNum, AlarmPoints[128];  // alarm codes (Texts/dictionary.h); -1 any other
  float HDOP;
};
void Map(Fields f, NET_OUT_GPS_STATUS_SIMPLE& r);

struct NET_IN_GPS_STATUS {
  uint32_t dwSize;
  Bool enable;
  int32_t channel;
  int32_t Reserved;
  int32_t Source;  // 0 "GPS", else "InertialNavigation"
  int32_t Time[6];
  double Longitude, Latitude;  // in degrees
  double Altitude, Speed, Bearing;
  int32_t AntennasStatus, PositioningResult;  // 0 or 1; any other number isn't written
  int32_t SatelliteCount;
  int32_t WorkStatus;  // 1 to 5 are written as 0, 1, 2, 3 and 6; any other number isn't written
  int32_t AlarmPointsNum, AlarmPoints[128];
  double HDOP;
};
void Map(Fields f, NET_IN_GPS_STATUS& r);

struct NET_OUT_GPS_MODULE_INFO {
  uint32_t dwSize;
  char Latitude[16], Longitude[16], Speed[16], ModuleState[16], Position[16], RfState[16], Signal[16];
  int32_t BD, GPS, GLONASS, BDEffect, GPSEffect, GLONASSEffect, InfoEffect, InfoTotal;  // members of "SearchNumber"
};
void Map(Fields f, NET_OUT_GPS_MODULE_INFO& r);

struct PositionAddress {
  uint32_t dwSize;
  char Address[512];
};
void Map(Fields f, PositionAddress& r);

struct NET_OUT_CITY_ROAD_LIST {
  uint32_t dwSize;
  char City[32], RoadList[2048][256];
  int32_t RoadListNum;
};
void Map(Fields f, NET_OUT_CITY_ROAD_LIST& r);

struct PositionChannel {
  uint32_t dwSize;
  int32_t channel;
};
void Map(Fields f, PositionChannel& r);
struct ChannelTimeLevel {
  uint32_t dwSize;
  int32_t channel, time, level;
};
void Map(Fields f, ChannelTimeLevel& r);

}  // namespace Quorin
