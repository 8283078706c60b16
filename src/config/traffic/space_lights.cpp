#include "config/traffic/space_lights.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_PARK_SPACE_LIGHT_COLOR& r) {
  f("Red", r.Red);
  f("Yellow", r.Yellow);
  f("Bule", r.Blue);  // as devices spell it
  f("Green", r.Green);
  f("Purple", r.Purple);
  f("White", r.White);
}
static void Map(Fields f, SpaceLights& r) {
  f("SpaceFree", r.SpaceFree);
  f("SpaceFull", r.SpaceFull);
  f("SpaceOrder", r.SpaceOrder);
}
static void Map(Fields f, CFG_PARK_SPACE_OUT_LIGHT_INFO& r) {
  f("NormalSpace", r.NormalSpace);
  f("SpecialSpace", r.SpecialSpace);
}

extern const Rows<Command> SpaceLightCommands = {TableRow<CFG_PARK_SPACE_OUT_LIGHT_INFO>("ParkSpaceOutLight")};

}  // namespace Quorin
