#include "zqprotocolstack/records/gps.h"

#include <cmath>

#include "Texts/dictionary.h"

namespace Quorin {

uint32_t GpsDmsToMicrodegrees(Fields f) {
  if (f.size() < 3) return 0;
  const float minutes = float(f[1].asDouble()) / 60, seconds = float(f[2].asDouble()) / 3600;
  return Clamped<uint32_t>((f[0].asUInt() + double(minutes) + double(seconds)) * 1e6);
}

double GpsDmsToDouble(Fields f) {
  if (f.size() < 3) return 0;
  return (f[0].asUInt() + f[1].asUInt() / 60.0 + f[2].asDouble() / 3600) * 1e6;
}

void DoubleToGpsDms(Fields f, double degrees) {
  const int32_t whole = Clamped<int32_t>(degrees);
  const double minutes = (degrees - whole) * 60;
  const int32_t wholeMinutes = Clamped<int32_t>(minutes);
  f[0].store(whole);
  f[1].store(wholeMinutes);
  f[2].store(std::trunc((minutes - wholeMinutes) * 60 * 100) / 100);
}

void Map(Fields f, GpsInfo& r) {
  r = {};
  if (f["Time"].size() > 5) f.all("Time", r.Time);
  r.Longitude = GpsDmsToDouble(f["Longitude"]);
  r.Latitude = GpsDmsToDouble(f["Latitude"]);
  f("Altitude", r.Altitude);
  f("Bearing", r.Bearing);
  f("Speed", r.Speed);
  f("SatelliteCount", r.SatelliteCount);
  f.inRange("AntennasStatus", r.AntennasStatus, 0, 1, 2);
  f.inRange("PositioningResult", r.PositioningResult, 0, 1, 2);
  f("WorkStatus", r.WorkStatus);
  f("AlarmPoints", r.AlarmPoints, r.AlarmPointsNum);
  for (int i = 0; i < r.AlarmPointsNum; ++i) r.AlarmPoints[i] = AlarmTypeToEventCode(r.AlarmPoints[i]);
  f("SNR", r.SNR);
  f("Source", r.Source, "GPS,InertialNavigation");
  f("SignalStrength", r.SignalStrength);
  f("HDOP", r.HDOP);
  f("PDOP", r.PDOP);
  f("Mileage", r.Mileage);
}

void Map(Fields f, GpsPoint& r) {
  r.Longitude = GpsDmsToMicrodegrees(f["Longitude"]);
  r.Latitude = GpsDmsToMicrodegrees(f["Latitude"]);
  f("Altitude", r.Altitude);
  f("Speed", r.Speed);
  f("Bearing", r.Bearing);
}

void Map(Fields f, GeoPoint& r) {
  f("Longitude", r.Longitude);
  f("Latitude", r.Latitude);
  f("Altitude", r.Altitude);
}

}  // namespace Quorin
