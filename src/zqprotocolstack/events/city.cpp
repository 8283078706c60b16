#include "zqprotocolstack/events/city.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

// Every member with one of these names is filled.
template <class T> static void MapCity(Fields f, T& r) {
  MapGroup(f);
  MapSceneEvent(f, r);
  if constexpr (requires { r.ViolationDuration; }) f("ViolationDuration", r.ViolationDuration);
  if constexpr (requires { r.ShopAddress; }) f("ShopAddress", r.ShopAddress);
  if constexpr (requires { r.MosaicImage; }) {
    f("MosaicImage", r.MosaicImage);
    r.HasMosaicImage = f.has("MosaicImage");
    f("AdvanceImage", r.AdvanceImage);
    r.HasAdvanceImage = f.has("AdvanceImage");
  }
  if constexpr (requires { r.VehicleSpeed; }) {
    f("VehicleSpeed", r.VehicleSpeed);
    f("HeadingAngle", r.HeadingAngle);
    f.all("Longitude", r.Longitude);
    f.all("Latitude", r.Latitude);
  }
}

void Map(Fields f, DEV_EVENT_CITY_MOTOR_PARKING_INFO& r) {
  MapCity(f, r);
  f("ParkingDuration", r.ParkingDuration);
  r.HasPtzPosition = f["PtzPosition"].isArray() && f["PtzPosition"].size() > 2;
  if (r.HasPtzPosition) f.all("PtzPosition", r.PtzPosition);
  r.Status = f["Status"].asUInt() + 1;
  if (f.has("PreAlarm")) f.inRange("PreAlarm", r.PreAlarm, 0, 1, -1);
  f("VehicleHeadDirection", r.VehicleHeadDirection);
  f("DetectRegionNumber", r.DetectRegionNumber);
  f("DetectRegionName", r.DetectRegionName);
}

void Map(Fields f, DEV_EVENT_CITY_NON_MOTOR_PARKING_INFO& r) {
  MapCity(f, r);
  f("AlarmNum", r.AlarmNum);
  f("NoMotorNum", r.NoMotorNum);
}

void Map(Fields f, DEV_EVENT_FLOW_BUSINESS_INFO& r) { MapCity(f, r); }
void Map(Fields f, DEV_EVENT_MATERIALS_STAY_INFO& r) { MapCity(f, r); }
void Map(Fields f, DEV_EVENT_HOLD_UMBRELLA_INFO& r) { MapCity(f, r); }

void Map(Fields f, DEV_EVENT_GARBAGE_EXPOSURE_INFO& r) {
  MapCity(f, r);
  f("MisReport", r.MisReport);
  int32_t count = 0;
  f("Objects", r.pstuObjectsEx2, count);
}

void Map(Fields f, DEV_EVENT_DUSTBIN_OVERFLOW_INFO& r) {
  MapCity(f, r);
  f("RuleId", r.RuleId);
  f("RuleName", r.RuleName);
}

void Map(Fields f, DEV_EVENT_DOOR_FRONT_DIRTY_INFO& r) { MapCity(f, r); }
void Map(Fields f, DEV_EVENT_STREET_SUNCURE_INFO& r) { MapCity(f, r); }
void Map(Fields f, DEV_EVENT_OUTDOOR_AD_INFO& r) { MapCity(f, r); }
void Map(Fields f, DEV_EVENT_HUDDLE_MATERIAL_INFO& r) { MapCity(f, r); }

extern const Rows<EventType> CityEvents = {
    {590, TypeOf<DEV_EVENT_FLOW_BUSINESS_INFO>},          {591, TypeOf<DEV_EVENT_CITY_MOTOR_PARKING_INFO>},
    {592, TypeOf<DEV_EVENT_CITY_NON_MOTOR_PARKING_INFO>}, {595, TypeOf<DEV_EVENT_MATERIALS_STAY_INFO>},
    {606, TypeOf<DEV_EVENT_HOLD_UMBRELLA_INFO>},          {607, TypeOf<DEV_EVENT_GARBAGE_EXPOSURE_INFO>},
    {608, TypeOf<DEV_EVENT_DUSTBIN_OVERFLOW_INFO>},       {609, TypeOf<DEV_EVENT_DOOR_FRONT_DIRTY_INFO>},
    {839, TypeOf<DEV_EVENT_STREET_SUNCURE_INFO>},         {840, TypeOf<DEV_EVENT_OUTDOOR_AD_INFO>},
    {841, TypeOf<DEV_EVENT_HUDDLE_MATERIAL_INFO>},
};

}  // namespace Quorin
