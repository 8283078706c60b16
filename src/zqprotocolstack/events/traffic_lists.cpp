#include "zqprotocolstack/events/traffic_lists.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_TRAFFIC_TRUST_CAR_INFO& r) {
  MapViolation(f, r);
  MapTrafficList(f["CarInfo"], r.CarInfo, TrafficList::Allowed);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_SUSPICIOUS_CAR_INFO& r) {
  MapViolation(f, r);
  MapTrafficList(f["CarInfo"], r.CarInfo, TrafficList::Blocked);
}

extern const Rows<EventType> TrafficListEvents = {
    {1177, TypeOf<DEV_EVENT_TRAFFIC_TRUST_CAR_INFO>},
    {1178, TypeOf<DEV_EVENT_TRAFFIC_SUSPICIOUS_CAR_INFO>},
};

}  // namespace Quorin
