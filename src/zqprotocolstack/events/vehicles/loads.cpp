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
    {360, TypeOf<DEV_EVENT_WKF_TRAFFIC_CAR_WEIGHT_INFO>},
    {364, TypeOf<DEV_EVENT_TRANSFINITE_INFO>},
    {778, TypeOf<DEV_EVENT_TRAFFIC_MOTOR_OVERLOAD_INFO>},
    {868, ViolationOnly<DEV_EVENT_TRAFFIC_MOTORCYCLE_FORBID_INFO>},
    {895, TypeOf<DEV_EVENT_TRAFFIC_MOTOR_STRICTLY_PROHIBIT_MANNED_INFO>},
    {1036, ViolationOnly<DEV_EVENT_TRAFFIC_SMALL_DISPLACEMENT_INFO>},
    {1079, ViolationOnly<DEV_EVENT_TRAFFIC_VEHICLE_OVER_LOAD_INFO>},
};

}  // namespace Quorin
