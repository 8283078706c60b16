// Geographic positions. In JSON, longitude and latitude are arrays [degrees, minutes, seconds], or plain numbers for a
// GeoPoint.
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

// GpsDmsToMicrodegrees and GpsDmsToDouble read [degrees, minutes, seconds] and return millionths of a degree, or 0 if
// the array has fewer than three elements. Both ignore fractions of a degree, and GpsDmsToDouble also those of a
// minute.
uint32_t GpsDmsToMicrodegrees(Fields f);
double GpsDmsToDouble(Fields f);

void DoubleToGpsDms(Fields f, double degrees);  // expects degrees, not millionths of a degree

struct GpsInfo {
  int32_t Time[6];  // year to second
  uint8_t Reserved1[56];
  double Longitude, Latitude;  // in millionths of a degree
  double Altitude, Bearing, Speed;
  uint16_t SatelliteCount;
  int32_t AntennasStatus, PositioningResult;  // 0 or 1; 2 any other or missing
  int32_t WorkStatus;
  int32_t AlarmPointsNum, AlarmPoints[128];  // alarm codes (Texts/dictionary.h); -1 any other
  uint8_t NotRealTime;  // 1 if the position isn't current; only set in the position reports of CReqListenPosition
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

struct GeoPoint {  // for JSON that has plain numbers instead of arrays
  int32_t Longitude, Latitude;
  double Altitude;
};

// These functions are for reading only.
void Map(Fields f, GpsInfo& r);
void Map(Fields f, GpsPoint& r);
void Map(Fields f, GeoPoint& r);

}  // namespace Quorin
