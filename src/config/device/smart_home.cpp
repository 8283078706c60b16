#include "config/device/smart_home.h"

#include "config/command.h"

namespace Quorin {

constexpr Names StateNames = Names("Close,Open").readUnknownAs(2).omitUnnamed();

static void Map(Fields f, CFG_COMM_ADDRESS_INFO& r) { f.orNull("Address", r.addresses, r.count); }

template <class Device> static void MapDevice(Fields f, Device& r) {
  f("DeviceID", r.DeviceID);
  f("Name", r.Name);
  f("Brand", r.Brand);
  f("Comm", r.Comm);
}
template <class Device> static void MapPlaced(Fields f, Device& r) {
  MapDevice(f, r);
  f("PosID", r.PosID);
  f.exactly("Point", r.Point);
  f("State", r.State, StateNames);
}

static void Map(Fields f, SmartLightConfig& r) {
  MapPlaced(f, r);
  f("Range", r.Range);
  f("Type", r.Type, ",CommLight,LevelLight");
}

static void Map(Fields f, CFG_CURTAIN_INFO& r) {
  MapPlaced(f, r);
  if (f.writing()) f["Type"].store("Curtain");
}

static void Map(Fields f, CFG_FRESH_AIR_INFO& r) {
  MapDevice(f, r);
  if (f.reading() || r.Mode != -1) f("Mode", r.Mode);
  for (int i = 0; i < 2; ++i)
    if (f.reading() || r.MotorSpeed[i] != -1) Map(f["MotorSpeed"][i], r.MotorSpeed[i]);
}

static void Map(Fields f, CFG_GROUND_HEAT_INFO& r) {
  MapDevice(f, r);
  f("State", r.State, StateNames);
  f("Range", r.Range);
}

static void Map(Fields f, CFG_SCENE_PROFILE_INFO& r) {
  f("SceneID", r.SceneID);
  f("Brand", r.Brand);
  f("Name", r.Name, ",AtHome,LeaveHome,InSleeping");
  f("Comm", r.Comm);
}
static void Map(Fields f, CFG_SCENE_MODE_INFO& r) {
  f("CurrentProfileID", r.CurrentProfileID);
  f.orNull("Profiles", r.Profiles, r.count);
}

static void Map(Fields f, CFG_SMART_HOME_SCENE_LIST_INFO& r) {
  f("SceneID", r.szSceneID);
  f("Name", r.szName);
}

extern const Rows<Command> SmartHomeCommands = {
    TableRow<SmartLightConfig>("Light", Holds::AlwaysMany),
    TableRow<CFG_CURTAIN_INFO>("Curtain", Holds::AlwaysMany),
    TableRow<CFG_FRESH_AIR_INFO>("FreshAir", Holds::AlwaysMany),
    TableRow<CFG_GROUND_HEAT_INFO>("GroundHeat", Holds::AlwaysMany),
    TableRow<CFG_SCENE_MODE_INFO>("SceneMode", Holds::Many),
    Row<CFG_SMART_HOME_SCENE_LIST_INFO>("SmartHomeSceneList", {.ifOtherType = ParseRules::ReadsAnyway},
                                        {.ifTooShort = PackRules::FailsIfEmpty, .root = PackRules::Array}),
};

}  // namespace Quorin
