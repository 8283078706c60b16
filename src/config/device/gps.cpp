#include "config/device/gps.h"

#include "config/command.h"

namespace Quorin {

constexpr Names GpsModeNames = ",GPS,BEIDOU,GLONASS,MIX";

static void Map(Fields f, GPSModuleInfo& r) {
  f("Enable", r.Enable);
  f("SampleInterval", r.SampleInterval);
  f("NotifyInterval", r.NotifyInterval);
  f("SyncTime", r.SyncTime);
  f("CurMode", r.CurMode, GpsModeNames);
  f("SupportModes", r.SupportModes, r.SupportModesNum, GpsModeNames);
  f("CurModule", r.CurModule);
  f("ShowLocation", r.ShowLocation);
  f("SaveDays", r.SaveDays);
  f("TransferPlatform", r.TransferPlatform, r.TransferPlatformNum, ",QMS,JTBB");
}
static void Map(Fields f, GPSConfigInfo& r) { f.list(r.Modules, r.ModuleNum); }

static void Map(Fields f, GPSLocationVersionInfo& r) { f("Version", r.Version); }

static void Map(Fields f, DevLocationConfig& r) {
  f("Longitude", r.Longitude);
  f("Latitude", r.Latitude);
  f("Altitude", r.Altitude);
  f("Enable", r.Enable);
  f("SurfaceHeight", r.SurfaceHeight);
}

extern const Rows<Command> GpsCommands = {
    TableRow<GPSConfigInfo>("GPS", Holds::OneArray),
    TableRow<GPSLocationVersionInfo>("GPSLocationVersion"),
    TableRow<DevLocationConfig>("DevLocation", Holds::Many),
};

}  // namespace Quorin
