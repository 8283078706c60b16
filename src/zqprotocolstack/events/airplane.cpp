#include "zqprotocolstack/events/airplane.h"

namespace Quorin {

static void Map(Fields f, ApronLine& r) { Map(f, r.Points); }

void Map(Fields f, DEV_EVENT_AIRPLANE_DETECT_INFO& r) {
  MapGroup(f);
  MapEvent(f, r);
  f("Class", r.Class, SceneClassNames);
  f("PresetID", r.PresetID);
  f("GuideLine", r.GuideLine);
  f("StopLine", r.StopLine, r.StopLineNum);
  f("AirPlaneID", r.AirPlaneID);
  f("AirPlaneStopLine", r.AirPlaneStopLine);
  f("Rect", r.Rect);
  f("AirPlaneState", r.AirPlaneState,
    ",Enter,Leave,ChockOn,ChockOff,NearBridge,LeaveBridge,OpenDoor,CloseDoor,FuelStart,FuelEnd,FoodStart,FoodEnd,"
    "BeltStart,BeltEnd,TractorIn,TractorOut,GuideIn,GuideOut");
}

static void Map(Fields f, AirportVehicle& r) {
  f("ObjectID", r.ObjectID);
  f("VehicleType", r.VehicleType, ",Tanker,ConveyorCar,TrailerCar");
  f("Rect", r.Rect);
  f("Action", r.Action, ",EnterRegion,LeaveRegion,StartWork,OverWork,StartRefuel,OverRefuel");
}

void Map(Fields f, DEV_EVENT_AIRPORT_VEHICLE_DETECT_INFO& r) {
  MapSceneEvent(f, r);
  f("VehicleObject", r.VehicleObject, r.VehicleObjectNum);
}

extern const Rows<EventType> AirplaneEvents = {
    {601, TypeOf<DEV_EVENT_AIRPLANE_DETECT_INFO>},
    {650, TypeOf<DEV_EVENT_AIRPORT_VEHICLE_DETECT_INFO>},
};

}  // namespace Quorin
