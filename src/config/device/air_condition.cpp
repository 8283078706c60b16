#include "config/device/air_condition.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_AIR_CONDITION_DEVICE_INFO& r) {
  f.ifPresent("DeviceID", r.szDeviceID);
  f.ifPresent("Name", r.szName);
  f.ifPresent("Brand", r.szBrand);
  if (f["Comm"].has("Address")) f["Comm"].strict("Address", r.nCommAddress, r.nCommAddressNum);
  f.ifPresent("State", r.emState, AnyCase("Close,Open"));
  f.ifPresent("Range", r.nRange);
  f.ifPresent("Mode", r.emMode, AnyCase(",Auto,Hot,Cold,Wet,Wind"));
  f.ifPresent("WindMode", r.emWindMode, AnyCase(",Stop,Auto,High,Middle,Low"));
}

static void Map(Fields f, CFG_AIR_CONDITION_INFO& r) {
  if (f.writing() || f.isArray()) f.list(r.stuAirConditions, r.nAirConditionNum);
}

extern const Rows<Command> AirConditionCommands = {
    Row<CFG_AIR_CONDITION_INFO>("AirCondition", Keeping(OneRecord), WholeText),
};

}  // namespace Quorin
