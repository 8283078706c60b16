#include "zqprotocolstack/ptz/status.h"

#include <cmath>
#include <cstring>

#include "Json/value.h"

namespace Quorin {

// Returns value * factor + offset, rounded to an integer, or 0 if value is below low or above high.
static int32_t Scale(double value, double low, double high, double factor, double offset = 0) {
  return value >= low && value <= high ? int32_t(std::round(value * factor + offset)) : 0;
}
// Returns tenths of a degree. Devices send 0 to 180 degrees as 0 to 1, and 180 to 360 degrees as -1 to 0.
static int32_t Azimuth(double value) { return Scale(value, -1, 1, 1800, value < 0 ? 3600 : 0); }

// Returns 1 if the string begins with the first word, 2 if it begins with the second one, otherwise 0.
static uint8_t StateOf(Fields f, const char* first, const char* second) {
  const auto begins = [&](const char* word) { return !std::strncmp(f.asText(), word, std::strlen(word)); };
  if (begins(first)) return 1;
  return begins(second) ? 2 : 0;
}

static void ReadPosition(Fields f, NET_PTZ_STATUS_INFO& r) {
  if (!f.isArray() || f.size() != 3) return;
  const double pan = f[0].asDouble();
  r.Pan = Scale(pan, -1, 1, 1800);
  if (pan < 0 && pan >= -1) r.Pan += 3600;
  r.Tilt = Scale(f[1].asDouble(), -1, 1, -1800);
  r.Zoom = Scale(f[2].asDouble(), 0, 1, 128);
}
bool Map(Fields f, NET_PTZ_STATUS_INFO& r) {
  const Fields status = f["status"], focus = status["Focus"];
  ReadPosition(status["Postion"], r);
  r.MoveStatus = StateOf(status["MoveStatus"], "Moving", "Idle");
  status("Action", r.Action, PtzActionNames);
  r.FocusStatus = StateOf(focus["Status"], "Focusing", "Idle");
  r.IsEffectiveInTimeSection = status["IsEffectiveInTimeSection"].asBool();
  status("ActionID", r.ActionID);
  status("PresetID", r.PresetID);
  focus("FocusPosition", r.FocusPosition);
  r.ZoomStatus = StateOf(status["ZoomStatus"], "Zooming", "Idle");
  status("Sequence", r.Sequence);
  status("UTC", r.UTC);
  status("PresetStatus", r.PresetStatus, ",Reach,Unreach");
  status("ZoomValue", r.ZoomValue);
  status.exactly("AbsPosition", r.AbsPosition);
  status("FocusMapValue", r.FocusMapValue);
  status("ZoomMapValue", r.ZoomMapValue);
  r.PanTiltStatus = StateOf(status["PanTiltStatus"], "Idle", "Moving");
  return !status.isNull();
}

void Map(Fields f, NET_PTZ_VIEW_RANGE_STATUS& r) {
  const Fields status = f["status"];
  status("Distance", r.Distance);
  r.AngelH = Clamped<int32_t>(std::round(status["AngelH"].asDouble() * 10));
  r.AzimuthH = Azimuth(status["AzimuthH"].asDouble());
  r.InclinationH = Scale(status["InclinationH"].asDouble(), -1, 1, 900);
  r.AngelV = Clamped<int32_t>(std::round(status["AngelV"].asDouble() * 10));
  r.AzimuthV = Azimuth(status["AzimuthV"].asDouble());
  status("Pan", r.Pan);
  status("Tilt", r.Tilt);
  status("Zoom", r.Zoom);
}

void Map(Fields f, NET_PTZ_WEATHER_INFO& r) {
  const Fields info = f["info"];
  info("WindSpeed", r.WindSpeed);
  info("Temperature", r.Temperature);
  info("Humidity", r.Humidity);
  info("Light", r.Light);
  info("WindDirection", r.WindDirection);
  info("AirPressure", r.AirPressure);
  info("Rainfall", r.Rainfall);
}

void Map(Fields f, NET_IN_PTZ_SET_VIEW_RANGE& r) {
  const Fields azimuth = f["viewRange"]["AzimuthH"];
  if (r.AzimuthH < 0 || r.AzimuthH > 3600) azimuth.store(0);
  else azimuth.store((r.AzimuthH > 1800 ? r.AzimuthH - 3600 : r.AzimuthH) / 1800.0);
}
void Map(Fields f, NET_IN_PTZ_SET_VIEW_RANGE_BY_GPS& r) {
  f("Channel", r.Channel);
  f("Longtitude", r.Longitude);
  f("Latitude", r.Latitude);
}
void Map(Fields f, NET_IN_PTZ_SET_VIEW_RANGE_BY_OBJECT& r) {
  f("channel", r.channel);
  f("distance", r.distance);
  f("width", r.width);
  f("screenRatio", r.screenRatio);
}

bool CReqPtzStatusProcAttach::PacketParams(Json::Value& root) {
  root["params"]["proc"] = int32_t(GetProc());
  return true;
}

}  // namespace Quorin
