#include "zqprotocolstack/events/vehicles/loads.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_WKF_TRAFFIC_CAR_WEIGHT_INFO& r) {
  f.ifPresent("CarWeightInfo", r.CarWeightInfo);
  Map(f, r.Junction);
}

static void Map(Fields f, DEV_EVENT_TRANSFINITE_INFO& r) {
  MapEvent(f, r);
  f("Text", r.Text);
  f("Time", r.Time);
  f("Long", r.Long);
  f("Width", r.Width);
  f("Height", r.Height);
  f("ViolationCode", r.ViolationCode);
  f("Describe", r.Describe);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_MOTOR_OVERLOAD_INFO& r) {
  MapGroup(f);
  MapVehicleEvent(f, r);
  f["Object"]("Category", r.ObjectCategory);
}

static void Map(Fields f, DEV_EVENT_TRAFFIC_MOTOR_STRICTLY_PROHIBIT_MANNED_INFO& r) {
  MapViolation(f, r);
  f("HumanNum", r.HumanNum);
}

extern const Rows<EventType> LoadEvents = {
    {"WKFTrafficCarWeight", TypeOf<DEV_EVENT_WKF_TRAFFIC_CAR_WEIGHT_INFO>},
    {"Transfinite", TypeOf<DEV_EVENT_TRANSFINITE_INFO>},
    {"TrafficMotorOverload", TypeOf<DEV_EVENT_TRAFFIC_MOTOR_OVERLOAD_INFO>},
    {"TrafficMotorcycleForbid", ViolationOnly<DEV_EVENT_TRAFFIC_MOTORCYCLE_FORBID_INFO>},
    {"TrafficMotorStrictlyProhibitManned", TypeOf<DEV_EVENT_TRAFFIC_MOTOR_STRICTLY_PROHIBIT_MANNED_INFO>},
    {"TrafficSmallDisplacement", ViolationOnly<DEV_EVENT_TRAFFIC_SMALL_DISPLACEMENT_INFO>},
    {"TrafficVehicleOverLoad", ViolationOnly<DEV_EVENT_TRAFFIC_VEHICLE_OVER_LOAD_INFO>},
};

}  // namespace Quorin
