// Where a device or a vehicle is. Devices send longitude and latitude as [degrees, minutes, seconds].
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

// In millionths of a degree; 0 for what is no such list. The first counts fractions of minutes, the second none.
uint32_t GpsDmsToMicrodegrees(Fields f);
double GpsDmsToDouble(Fields f);
void DoubleToGpsDms(Fields f, double degrees);

struct GpsInfo {
  int32_t Time[6];  // year to second
  uint8_t Reserved1[56];
  double Longitude, Latitude;  // in millionths of a degree
  double Altitude, Bearing, Speed;
  uint16_t SatelliteCount;
  int32_t AntennasStatus, PositioningResult;  // 0, 1, or 2 when unknown
  int32_t WorkStatus;
  int32_t AlarmPointsNum, AlarmPoints[128];  // numbers of event types
  uint8_t NotRealTime;                       // set by those who know
  uint8_t SNR;
  int32_t Source;  // 0 GPS, 1 inertial navigation
  uint32_t SignalStrength;
  float HDOP, PDOP;
  int32_t Mileage;
  uint8_t Reserved2[100];
};
static_assert(sizeof(GpsInfo) == 776);

struct GpsPoint {
  uint32_t Longitude, Latitude;  // in millionths of a degree
  Packed<double> Altitude, Speed, Bearing;
  uint8_t Reserved[8];
};
static_assert(sizeof(GpsPoint) == 40);

struct GeoPoint {  // sent as plain numbers
  int32_t Longitude, Latitude;
  double Altitude;
};

// These only read; but for the first the record must be zeroed.
void Map(Fields f, GpsInfo& r);
void Map(Fields f, GpsPoint& r);
void Map(Fields f, GeoPoint& r);

}  // namespace Quorin
