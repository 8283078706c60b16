#include "config/traffic/parking_guidance.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_PARKING_SPACE_SCREEN_INFO& r) {
  f("ipAddr", r.szIpAddr);
  f("port", r.nPort);
  f("authorization", r.szAuthorization);
  f("deviceNo", r.szDeviceNo);
  f.strict("enable", r.bEnable);
}

static void Map(Fields f, CFG_PARKING_SPACE_CELL_STATUS_INFO& r) {
  f("cellNumber", r.nCellNumber);
  f("cellType", r.nCellType);
}

constexpr PackRules WholeRecords{.wholeRecords = true, .root = PackRules::Array, .clears = false, .cutsNewline = false};

extern const Rows<Command> ParkingGuidanceCommands = {
    Row<CFG_PARKING_SPACE_SCREEN_INFO>("ParkingSpaceScreen", SomeCleared, WholeRecords),
    Row<CFG_PARKING_SPACE_CELL_STATUS_INFO>("ParkingSpaceCellStatus", SomeCleared, WholeRecords),
};

}  // namespace Quorin
