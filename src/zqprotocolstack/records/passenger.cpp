#include "zqprotocolstack/records/passenger.h"

#include "Mapping/fields.h"

namespace Quorin {

void Map(Fields f, PassengerInfo& r) {
  f("Flag", r.Flag);
  f("Name", r.Name);
  f("CitizenID", r.CitizenID);
  MapDateTimeSlashed(f["DepartureTime"], r.DepartureTime);
  f("Destination", r.Destination);
  f("ScheduleID", r.ScheduleID);
}

}  // namespace Quorin
