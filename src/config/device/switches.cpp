#include "config/device/switches.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, EnableConfig& r) { f("Enable", r.Enable); }

static void Map(Fields f, KeyValidInfo& r) {
  f("Key", r.Key);
  f("KeyValid", r.KeyValid);
}

static void Map(Fields f, DevLocationConfig& r) {
  f("Longitude", r.Longitude);
  f("Latitude", r.Latitude);
  f("Altitude", r.Altitude);
  f("Enable", r.Enable);
  f("SurfaceHeight", r.SurfaceHeight);
}

static void Map(Fields f, DeviceSerialInfo& r) {
  f("Serial", r.Serial);
  f("Mode", r.Mode);
  f("Resolution", r.Resolution);
  f("CameraID", r.CameraID);
}
constexpr Command DeviceInfo = [] {
  Command row = TableRow<DeviceSerialInfo>("DeviceInfo", Holds::Many);
  row.packs = false;
  return row;
}();

extern const Rows<Command> SwitchCommands = {
    TableRow<EnableConfig>("CabinLedTimeSchedule"),
    TableRow<EnableConfig>("G3G4AutoChange"),
    TableRow<EnableConfig>("PwdReset"),
    TableRow<KeyValidInfo>("DropBoxToken", Holds::Many),
    TableRow<DevLocationConfig>("DevLocation", Holds::Many),
    DeviceInfo,
};

}  // namespace Quorin
