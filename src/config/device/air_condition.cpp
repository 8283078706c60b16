#include "config/device/air_condition.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_AIR_CONDITION_DEVICE_INFO& r) {
  f("DeviceID", r.szDeviceID);
  f("Name", r.szName);
  f("Brand", r.szBrand);
  f.preserve(r.nCommAddress, r.nCommAddressNum);
  if (f["Comm"].has("Address")) f["Comm"].strict("Address", r.nCommAddress, r.nCommAddressNum);
  f("State", r.emState, AnyCase("Close,Open"));
  f("Range", r.nRange);
  f("Mode", r.emMode, AnyCase(",Auto,Hot,Cold,Wet,Wind"));
  f("WindMode", r.emWindMode, AnyCase(",Stop,Auto,High,Middle,Low"));
}

static void Map(Fields f, CFG_AIR_CONDITION_INFO& r) {
  if (f.reading() && !f.isArray()) return f.preserve(r);
  f.list(r.stuAirConditions, r.nAirConditionNum);
}

extern const Rows<Command> AirConditionCommands = {
    Row<CFG_AIR_CONDITION_INFO>("AirCondition", OneRecord.withCallersMembers().asArray(), WholeText),
};

}  // namespace Quorin
