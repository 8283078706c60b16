#include "zqprotocolstack/access/face_board_sensors.h"

namespace Quorin {

void Map(Fields f, NET_FACE_BOARD_CAPS& r) {
  const Fields caps = f["caps"];
  caps("HasBattery", r.HasBattery);
  caps("PowerVoltageDetect", r.PowerVoltageDetect);
  r.SupportTemperatures = caps.has("Temperatures");
  r.SupportOSDTemperatureUnit = caps.has("OSDTemperatureUnit");
  caps("OSDTemperatureUnit", r.Units, r.UnitCount, Names("Centigrade,Fahrenheit,Kelvin"));
  caps("SupportDevStateLight", r.SupportDevStateLight);
  caps("WaterLevelDetect", r.WaterLevelDetect);
}

static constexpr const char* PartNames = ",All,Power,Cabinet,Global,Mainboard,Card,Backboard,CPU";
void Map(Fields f, BoardPart& r) { f("type", r.Type, PartNames); }
void Map(Fields f, BoardPlace& r) { f("type", r.Type, "All,CPU,Cabinet,Mainboard,Power"); }
void Map(Fields f, BoardProcessor& r) { f("type", r.Type, "CPU"); }

void Map(Fields f, BoardValues& r) {
  static constexpr const char* Parts[] = {"Power", "Cabinet", "Global", "Mainboard", "Card", "Backboard", "CPU"};
  r.Count = 0;
  for (const char* part : Parts) {
    if (!f["info"].has(part)) continue;
    BoardValues::Part& values = r.Parts[r.Count++];
    values.Type = CodeOf(part, PartNames);
    f["info"](part, values.Values, values.ValueCount);
  }
}

static void Map(Fields f, BoardNumbers::Place& r) {
  f.list(r.Values, r.Count);
  for (int i = 0; i < r.Count; ++i)
    if (f[i].isNull()) r.Values[i] = -1;
}
void Map(Fields f, BoardNumbers& r) {
  const Fields info = f["info"];
  info("CPU", r.CPU);
  info("Cabinet", r.Cabinet);
  info("Mainboard", r.Mainboard);
  info("Power", r.Power);
}

static void Map(Fields f, BoardMatrix::Row& r) { f.list(r.Values, r.ValueCount); }
void Map(Fields f, BoardMatrix& r) { f["info"]("Value", r.Lists, r.ListCount); }

static void Map(Fields f, BoardCommands::Command& r) {
  f("TypeId", r.TypeId);
  f("Cmd", r.Cmd);
}
void Map(Fields f, BoardCommands& r) { f("Info", r.Commands, r.Count); }

void Map(Fields f, BoardWeather& r) {
  const Fields info = f["info"];
  info("WindSpeed", r.WindSpeed);
  info("WindDirection", r.WindDirection);
  info("Humidity", r.Humidity);
  info("Temperture", r.Temperture);
  info("AirPressure", r.AirPressure);
  info("SunBathe", r.SunBathe);
}

}  // namespace Quorin
