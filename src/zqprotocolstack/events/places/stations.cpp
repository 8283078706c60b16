#include "zqprotocolstack/events/places/stations.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_ELEVATORABNORMAL_INFO& r) {
  MapSceneEvent(f, r);
  f.all("Direction", r.Direction);
}

static void Map(Fields f, ApronLine& r) { Map(f, r.Points); }

static void Map(Fields f, DEV_EVENT_AIRPLANE_DETECT_INFO& r) {
  MapGroup(f);
  MapSceneEvent(f, r);
  f("GuideLine", r.GuideLine);
  f("StopLine", r.StopLine, r.StopLineNum);
  f("AirPlaneID", r.AirPlaneID);
  f("AirPlaneStopLine", r.AirPlaneStopLine);
  f("Rect", r.Rect);
  f("AirPlaneState", r.AirPlaneState, AirPlaneStateNames);
}

static void Map(Fields f, DEV_EVENT_SCALPER_ALARM_INFO& r) {
  MapSceneEvent(f, r);
  f.strict("IsGlobalScene", r.IsGlobalScene);
  f("ImageInfo", r.ImageInfo);
  f.ifPresent("Person", r.Person);
  f("Similarity", r.Similarity);
  f.ifPresent("Face", r.Face);
  f("AppearTimes", r.AppearTimes);
  f("UID", r.UID);
  f("FeatureVersion", r.FeatureVersion);
}

static void Map(Fields f, DEV_EVENT_TRAPPED_IN_LIFT_DETECTION_INFO& r) { MapTrapped(f, r); }

static void Map(Fields f, DEV_EVENT_ELEVATOR_WORK_INFO& r) {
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

static void Map(Fields f, DEV_EVENT_ELEVATOR_ALARM_INFO& r) {
  MapSceneEvent(f, r);
  f("AlarmType", r.AlarmType);
  MapLiftData(f["Data"], r);
}

extern const Rows<EventType> StationEvents = {
    {"ElevatorAbnormal", TypeOf<DEV_EVENT_ELEVATORABNORMAL_INFO>},
    {"AirplaneDetect", TypeOf<DEV_EVENT_AIRPLANE_DETECT_INFO>},
    {"PramDetection", SceneOnly<DEV_EVENT_PRAM_DETECTION_INFO>},
    {"BigBaggageDetection", SceneOnly<DEV_EVENT_BIG_BAGGAGE_DETECTION_INFO>},
    {"TicketEvadeDetection", SceneOnly<DEV_EVENT_TICKET_EVADE_DETECTION_INFO>},
    {"ScalperAlarm", TypeOf<DEV_EVENT_SCALPER_ALARM_INFO>},
    {"TrappedInLiftDetection", TypeOf<DEV_EVENT_TRAPPED_IN_LIFT_DETECTION_INFO>},
    {"ElevatorWorkInfo", TypeOf<DEV_EVENT_ELEVATOR_WORK_INFO>},
    {"ElevatorAlarm", TypeOf<DEV_EVENT_ELEVATOR_ALARM_INFO>},
};

}  // namespace Quorin
