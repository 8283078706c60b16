/*
 * Writes the filters of a register search and reads its pages of candidates, and does the same for
 * a separate request that lists UUIDs. Both kinds of search share one helper for the optional time
 * ranges.
 */
#include "zqprotocolstack/traffic/vehicle_register_search.h"

namespace Quorin {

// Each flag decides whether both ends of its range are written. The flags themselves aren't sent,
// so a cleared flag leaves no trace in the message.
static void MapTimes(Fields f, VehicleRegisterTimes& r) {
  if (r.HasRegisterStorageTime) {
    f("StartRegisterStorageTime", r.StartRegisterStorageTime);
    f("EndRegisterStorageTime", r.EndRegisterStorageTime);
  }
  if (r.HasModifyTime) {
    f("StartModifyTime", r.StartModifyTime);
    f("EndModifyTime", r.EndModifyTime);
  }
}

void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_START_FIND& r) {
  f("vehicle", r.vehicle);
  // This must follow the mapping of the vehicle, because it replaces the colour numbers written
  // there.
  for (int i = 0; i < 4; ++i) {  // [0, 0, 0, 255] stands for a colour that isn't valid
    if (!r.vehicle.VehicleColorState) f["vehicle"]["VehicleColor"][i].store(i == 3 ? 255 : 0);
    if (!r.vehicle.PlateColorState) f["vehicle"]["PlateColor"][i].store(i == 3 ? 255 : 0);
  }
  f["condition"]("UUIDs", r.UUIDs, r.UUIDsNum);
  MapTimes(f["condition"], r.Times);
}

void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_DO_FIND& r) {
  const Fields condition = f["condition"];
  condition("token", r.token);
  condition("beginNumber", r.beginNumber);
  condition("count", r.count);
}
static void Map(Fields f, NET_VEHICLE_REGISTER_CANDIDATE& r) {
  f("Vehicle", r.Vehicle);
  f("DifferentAttributres", r.DifferentAttributres, r.DifferentAttributresNum, VehicleDifferenceNames);
}
void Map(Fields f, NET_OUT_VEHICLE_REGISTER_DB_DO_FIND& r) {
  f["results"]("found", r.found);
  f["results"]("candidates", r.candidates, r.candidatesNum);
}

void Map(Fields f, NET_IN_VEHICLE_REGISTER_DB_FIND_UUID& r) {
  f["Condition"]("GroupID", r.GroupID);
  MapTimes(f["Condition"], r.Times);
}
bool Map(Fields f, NET_OUT_VEHICLE_REGISTER_DB_FIND_UUID& r) {
  f.callersArray("UUID", r.UUID, r.UUIDMax, r.UUIDNum);
  // A null array makes the result false. A capacity of 0 with a valid pointer doesn't.
  return r.UUID;
}

}  // namespace Quorin
