#include "zqprotocolstack/events/traffic_parking.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_TRAFFICPARKING_INFO& r) {
  MapTrafficEvent(f, r);
  f("RuleID", r.Common.RuleID);
  f.ifPresent("StartParking", r.StartParking);
  f("AlarmInterval", r.AlarmInterval);
  f("ParkingAllowedTime", r.ParkingAllowedTime);
  f("PreAlarm", r.PreAlarm);
  f("PresetID", r.PresetID, int32_t(EventOf(f).PtzPresetId));
  f("SN", r.SN);
  f.inRange("ViolationSnapSource", r.ViolationSnapSource, 0, 12, 0);
  f["Custom"]("IsStrictArea", r.IsStrictArea);
  f("PreParkingPlace", r.PreParkingPlace);
  f("recordEndTime", r.recordEndTime);
  f["TrafficCar"]("LaneType", r.TrafficCar.LaneType,
                  "Unknown,Normal,NonMotor,Light-duty,Bus,Emergency,Dangerous,TidalLane");
  f("ParkingDuration", r.ParkingDuration);
}

extern const Rows<EventType> TrafficParkingEvents = {
    {264, TypeOf<DEV_EVENT_TRAFFICPARKING_INFO>}, {576, TypeOf<DEV_EVENT_TRAFFICPARKING_INFO>},
    {577, TypeOf<DEV_EVENT_TRAFFICPARKING_INFO>}, {578, TypeOf<DEV_EVENT_TRAFFICPARKING_INFO>},
    {613, TypeOf<DEV_EVENT_TRAFFICPARKING_INFO>},
};

}  // namespace Quorin
