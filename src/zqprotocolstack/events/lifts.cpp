#include "zqprotocolstack/events/lifts.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_TRAPPED_IN_LIFT_DETECTION_INFO& r) { MapTrapped(f, r); }

void Map(Fields f, DEV_EVENT_ELEVATOR_WORK_INFO& r) {
  MapSceneEvent(f, r);
  f("ElevatorFloor", r.ElevatorFloor);
  f("ElevatorWorkState", r.ElevatorWorkState);
  f("ElevatorWorkSpeed", r.ElevatorWorkSpeed);
  f("IsCheckFloor", r.IsCheckFloor);
  f("Temperature", r.Temperature);
  f("TemperatureUnit", r.TemperatureUnit);
  f("AlarmButtonStat", r.AlarmButtonStat);
  f("DoorState", r.DoorState);
  f("CurrentNumber", r.CurrentNumber);
  f("LevelingStat", r.LevelingStat);
  f("Brightness", r.Brightness);
}

void Map(Fields f, DEV_EVENT_ELEVATOR_ALARM_INFO& r) {
  MapSceneEvent(f, r);
  f("AlarmType", r.AlarmType);
  const Fields data = f["Data"];
  data("MaxAccel", r.MaxAccel);
  data("MaxSpeed", r.MaxSpeed);
  data("Speed", r.Speed);
  data("Accel", r.Accel);
  data("UnderFloor", r.UnderFloor);
  data("UpFloor", r.UpFloor);
  data("CurrentTemperature", r.CurrentTemperature);
  data("PeripheralData", r.PeripheralData);
  data("PeripheralAddress", r.PeripheralAddress);
}

extern const Rows<EventType> LiftEvents = {
    {1122, TypeOf<DEV_EVENT_TRAPPED_IN_LIFT_DETECTION_INFO>},
    {1171, TypeOf<DEV_EVENT_ELEVATOR_WORK_INFO>},
    {1172, TypeOf<DEV_EVENT_ELEVATOR_ALARM_INFO>},
};

}  // namespace Quorin
