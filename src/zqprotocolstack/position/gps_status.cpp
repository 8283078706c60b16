#include "zqprotocolstack/position/gps_status.h"

#include <algorithm>
#include <iterator>

#include "Texts/dictionary.h"

namespace Quorin {

void Map(Fields f, NET_OUT_GET_GPS_STATUS& r) { f("status", r.status); }

constexpr int32_t WorkStates[] = {-1, 0, 1, 2, 3, 6};  // the device's number for each WorkStatus; -1 is not written

static void ReadState(Fields f, int32_t& state) { state = f.isNull() ? 2 : f.asBool(); }
void Map(Fields f, NET_OUT_GPS_STATUS_SIMPLE& r) {
  const Fields status = f["status"], work = status["WorkStatus"];
  status["Time"].readNumbers(r.Time, 6);
  r.Longitude = GpsDmsToDouble(status["Longitude"]);
  r.Latitude = GpsDmsToDouble(status["Latitude"]);
  status("Altitude", r.Altitude);
  status("Speed", r.Speed);
  status("Bearing", r.Bearing);
  ReadState(status["AntennasStatus"], r.AntennasStatus);
  ReadState(status["PositioningResult"], r.PositioningResult);
  status("SatelliteCount", r.SatelliteCount);
  const auto* const state = std::find(std::begin(WorkStates) + 1, std::end(WorkStates), work.asInt());
  r.WorkStatus = work.isNull() || state == std::end(WorkStates) ? 0 : int32_t(state - WorkStates);
  status("AlarmPoints", r.AlarmPoints, r.AlarmPointsNum);
  for (int i = 0; i < r.AlarmPointsNum; ++i) r.AlarmPoints[i] = AlarmTypeToEventCode(r.AlarmPoints[i]);
  status("HDOP", r.HDOP);
}

void Map(Fields f, NET_IN_GPS_STATUS& r) {
  const Fields status = f["status"];
  f("enable", r.enable);
  f("channel", r.channel);
  status["Source"].store(r.Source ? "InertialNavigation" : "GPS");
  status.all("Time", r.Time);
  DoubleToGpsDms(status["Longitude"], r.Longitude);
  DoubleToGpsDms(status["Latitude"], r.Latitude);
  status("Altitude", r.Altitude);
  status("Speed", r.Speed);
  status("Bearing", r.Bearing);
  if (uint32_t(r.AntennasStatus) < 2) status("AntennasStatus", r.AntennasStatus);
  if (uint32_t(r.PositioningResult) < 2) status("PositioningResult", r.PositioningResult);
  status("SatelliteCount", r.SatelliteCount);
  if (r.WorkStatus > 0 && r.WorkStatus < 6) status["WorkStatus"].store(WorkStates[r.WorkStatus]);
  status("AlarmPoints", r.AlarmPoints, r.AlarmPointsNum);
  status("HDOP", r.HDOP);
}

void Map(Fields f, NET_OUT_GPS_MODULE_INFO& r) {
  const Fields gps = f["GPS"], satellites = gps["SearchNumber"];
  gps("Latitude", r.Latitude);
  gps("Longitude", r.Longitude);
  gps("Speed", r.Speed);
  gps("ModuleState", r.ModuleState);
  gps("Position", r.Position);
  gps("RfState", r.RfState);
  gps("Signal", r.Signal);
  satellites("BD", r.BD);
  satellites("GPS", r.GPS);
  satellites("GLONASS", r.GLONASS);
  satellites("BDEffect", r.BDEffect);
  satellites("GPSEffect", r.GPSEffect);
  satellites("GLONASSEffect", r.GLONASSEffect);
  satellites("InfoEffect", r.InfoEffect);
  satellites("InfoTotal", r.InfoTotal);
}

void Map(Fields f, PositionAddress& r) { f["position"]("Address", r.Address); }

void Map(Fields f, NET_OUT_CITY_ROAD_LIST& r) {
  f["info"]("City", r.City);
  f["info"]("RoadList", r.RoadList, r.RoadListNum);
}

void Map(Fields f, PositionChannel& r) { f("channel", r.channel); }
void Map(Fields f, ChannelTimeLevel& r) {
  f("channel", r.channel);
  f("time", r.time);
  f("level", r.level);
}

}  // namespace Quorin
