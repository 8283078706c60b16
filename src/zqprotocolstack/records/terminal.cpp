/*
 * Reads parts of events: a pair of plates, the status of a vehicle terminal with its media, and a
 * sold item. Only the plates depend on order, because the back colour starts from the front
 * colour.
 */
#include "zqprotocolstack/records/terminal.h"

#include "zqprotocolstack/records/traffic_car.h"

namespace Quorin {

void Map(Fields f, FrontBackPlates& r) {
  f("FrontPlateNumber", r.FrontPlateNumber);
  f("BackPlateNumber", r.BackPlateNumber);
  f("FrontPlateColor", r.FrontPlateColor, PlateColorNames.ignoreUnknown());
  if (!f.has("BackPlateColor")) return;
  // ignoreUnknown leaves the field as it is, so this value remains if the back colour has an
  // unknown name. Without the member, the return above leaves BackPlateColor untouched.
  r.BackPlateColor = r.FrontPlateColor;
  f("BackPlateColor", r.BackPlateColor, PlateColorNames.ignoreUnknown());
}

static void Map(Fields f, DeviceStatusInfo::Media& r) {
  // A type 0 in the JSON becomes 1, which keeps 0 free for a missing type.
  f.plusOne("MediaType", r.MediaType);
  f("MediaID", r.MediaID);
}

void Map(Fields f, DeviceStatusInfo& r) {
  f("AlarmID", r.AlarmID);
  f("Speed", r.Speed);
  f("Altitude", r.Altitude);
  f("Latitude", r.Latitude);
  f("Longtitude", r.Longtitude);
  MapUtcSeconds(f["Time"], r.Time);
  f("VehicleStatus", r.VehicleStatus);
  f("MediaNum", r.MediaNum);
  f("MediaInfo", r.MediaInfo, r.MediaInfoNum);
  f("AlarmSequence", r.AlarmSequence);
}

void Map(Fields f, PosItem& r) {
  f("Name", r.Name);
  f("Price", r.Price);
  f("Quantity", r.Quantity);
  f("Amount", r.Amount);
  f("Unit", r.Unit);
}

}  // namespace Quorin
