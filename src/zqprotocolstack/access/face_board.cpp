#include "zqprotocolstack/access/face_board.h"

namespace Quorin {

void Map(Fields f, NET_IN_SET_LED_MODE& r) {
  f("LedType", r.LedType, ",Net,Power,Info,Alarm");
  if (r.Mode != -1) f("Mode", r.Mode);
}

static void Map(Fields f, NET_INK_SCREEN_MODE& r) {
  f("name", r.Name);
  f("types", r.Type);
}
void Map(Fields f, NET_OUT_GET_INK_SCREEN_CAPS& r) { f("Modes", r.Modes, r.ModeCount); }
void Map(Fields f, NET_INK_SCREEN_CONFIG& r) {
  f("name", r.Mode.Name);
  f("type", r.Mode.Type);
  f("text", r.Text);
}

void Map(Fields f, NET_IN_WRITE_CARD_INFO& r) {
  f("WriteType", r.WriteType);
  f["Content"].store(r.Content);
}
bool Map(Fields f, NET_OUT_WRITE_CARD_INFO& r) {
  f["error"]("code", r.ErrorCode);
  f["error"]("message", r.ErrorMessage);
  return f["result"].asBool();
}

static void Map(Fields f, NET_FAN_SPEED_INFO& r) { Map(f, r.Speed); }
static void Map(Fields f, NET_BOARD_TEMPERATURE_INFO& r) { Map(f, r.Temperature); }
// Reads an object that has one member for each part; the member's name is the name of the part.
template <class Part> static void ReadParts(Fields all, Part*& parts, int32_t& count) {
  const uint32_t n = all.isObject() ? all.size() : 0;
  parts = n ? static_cast<Part*>(all.allocate(n * sizeof(Part))) : nullptr;
  for (count = 0; parts && uint32_t(count) < n; ++count)
    MapAny<Part>(all.memberAt(count, parts[count].Name), &parts[count]);
}
void Map(Fields f, FaceBoardFans& r) { ReadParts(f["speed"], r.Fans, r.FanNum); }
void Map(Fields f, FaceBoardTemperatures& r) { ReadParts(f["temperature"], r.Temperatures, r.TemperatureNum); }

static void Map(Fields f, NET_POWER_STATE_INFO& r) {
  f("Switch", r.Switch, "Off,On,OnFault");
  f("CurrentState", r.CurrentState, ",OverCurrent,Normal,UnderCurrent");
  f("VoltageState", r.VoltageState, ",OverVoltage,Normal,UnderVoltage");
}
static void Map(Fields f, NET_BATTERY_STATE_INFO& r) {
  f("Percent", r.Percent);
  f("Charging", r.Charging);
  f("BatExist", r.BatExist, ",Exist,Missing");
  f("State", r.State, ",Normal,Low");
  f("Voltage", r.Voltage);
  f("TemperState", r.TemperState, ",LowTemper,NormalTemper,HighTemper,OverTemper,AbnormalTemper");
}
void Map(Fields f, FaceBoardPower& r) {
  f["state"]("Power", r.Power, r.PowerNum);
  f["state"]("Battery", r.Battery, r.BatteryNum);
}

}  // namespace Quorin
