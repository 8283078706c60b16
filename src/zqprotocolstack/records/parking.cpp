#include "zqprotocolstack/records/parking.h"

namespace Quorin {

void Map(Fields f, ParkingArea& r) {
  f("Name", r.Name);
  f("Count", r.Count);
  f.inRange("SpaceType", r.SpaceType, 0, 5, -1);
  f("RemainCnt", r.RemainCnt);
}

void Map(Fields f, ParkingLotStatus& r) {
  f("Name", r.Name);
  f("ID", r.ID);
  f("ParkedNumber", r.ParkedNumber);
  f.inRange("ChangeStatus", r.ChangeStatus, 0, 2, -1);
}

void Map(Fields f, ParkingSpaceUpdate& r) {
  f.inRange("Type", r.Type, 0, 2, -1);
  f("Name", r.Name);
  f.inRange("BeforeUpdateType", r.BeforeUpdateType, 0, 5, -1);
  f.inRange("AfterUpdateType", r.AfterUpdateType, 0, 5, -1);
}

}  // namespace Quorin
