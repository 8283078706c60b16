#include "zqprotocolstack/storage/publisher.h"

namespace Quorin {

void Map(Fields f, DevFormatNotifyInfo& r) {
  f("State", r.State);
  f("Percent", r.Percent);
  const Fields info = f["Info"];
  info("name", r.name);
  info("aliasName", r.aliasName);
  info("physicNo", r.physicNo);
}

void Map(Fields f, DevOperateStateInfo& r) {
  const Fields device = f["deviceOperateInfo"];
  device("Name", r.Name);
  device("AliasName", r.AliasName);
  device("PhysicNo", r.PhysicNo);
  f("state", r.state);
}

}  // namespace Quorin
