/*
 * Fills the records of seven inspection events from message fields and lists their event codes.
 * The four traffic records hand their common part to MapTriggeredEvent, the other three to
 * MapSceneEvent, and after that a Map reads just what its own event adds. Where nothing is added,
 * that one call is the whole Map.
 */
#include "zqprotocolstack/events/vehicle_inspection.h"

namespace Quorin {

// A name's place, counted from 0, is the number stored: Blue gives 2 and BlackBottomWhiteText 12.
// A new name belongs at the end, or the numbers of those behind it shift.
constexpr Names MeasuredPlateColorNames =
    "Unknown,Other,Blue,Yellow,White,Black,Red,Green,ShadowGreen,YellowGreen,YellowbottomBlackText,"
    "BluebottomWhiteText,BlackBottomWhiteText";

void Map(Fields f, DEV_EVENT_TRAFFIC_CAR_MEASUREMENT_INFO& r) {
  MapTriggeredEvent(f, r);
  // 0 is a real value here, so a number other than 0 or 1 becomes -1.
  f.inRange("TriggerOccur", r.TriggerOccur, 0, 1, -1);
  f.inRange("Sequence", r.Sequence, 0, 1, -1);
  f("RedLightUTC", r.RedLightUTC);
  f["CardInfo"]("CardNumber", r.CardNumber);
  f("JunctionDirection", r.JunctionDirection, ",Obverse,Reverse");
  f.upTo("LightState", r.LightState, 3);
  // Turns the order sent into the record's own: 1 becomes 3, 2 becomes 1 and 3 becomes 2. 0 is
  // left alone, since the subtraction would make it -1.
  if (r.LightState) r.LightState = r.LightState == 1 ? 3 : r.LightState - 1;
  f("OpenStrobeState", r.OpenStrobeState, StrobeStateNames);
  f("VehicleDirection", r.VehicleDirection, ",Head,Tail,VehBodySide");
  f("MainSeat", r.MainSeat, SafeBeltStateNames);
  f("SlaveSeat", r.SlaveSeat, SafeBeltStateNames);
  const Fields plates = f["PlateInfo"];
  plates("FrontPlateNumber", r.FrontPlate.Number);
  plates("FrontPlateColor", r.FrontPlate.Color, MeasuredPlateColorNames);
  plates("BackPlateNumber", r.BackPlate.Number);
  plates("BackPlateColor", r.BackPlate.Color, MeasuredPlateColorNames);
  f.ifPresent("CarWeightInfo", r.CarWeightInfo);
  f.ifPresent("RadarInfo", r.RadarInfo);
}

void Map(Fields f, DEV_EVENT_TRAFFIC_SPECIAL_VEHICLE_DETECT_INFO& r) { MapTriggeredEvent(f, r); }
void Map(Fields f, DEV_EVENT_TRAFFIC_BOARD_DETECT_INFO& r) { MapTriggeredEvent(f, r); }

void Map(Fields f, DEV_EVENT_TRAFFIC_VEHICLE_CLEANLINESS_DETECT_INFO& r) {
  MapTriggeredEvent(f, r);
  f("CleanValue", r.CleanValue);
}

void Map(Fields f, DEV_EVENT_TRUCK_NOT_CLEAN_FOR_DUVO_INFO& r) { MapSceneEvent(f, r); }

void Map(Fields f, DEV_EVENT_DREGS_UNCOVERED_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f["Vehicle"]("PlateNumber", r.PlateNumber);
  f["Vehicle"]("BoundingBox", r.BoundingBox);
}

void Map(Fields f, DEV_EVENT_TRAM_CAR_SECTIONS_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("CarSections", r.CarSections);
}

extern const Rows<EventType> VehicleInspectionEvents = {
    {638, TypeOf<DEV_EVENT_TRAM_CAR_SECTIONS_DETECTION_INFO>},
    {665, TypeOf<DEV_EVENT_DREGS_UNCOVERED_DETECTION_INFO>},
    {800, TypeOf<DEV_EVENT_TRAFFIC_CAR_MEASUREMENT_INFO>},
    {819, TypeOf<DEV_EVENT_TRAFFIC_SPECIAL_VEHICLE_DETECT_INFO>},
    {822, TypeOf<DEV_EVENT_TRAFFIC_BOARD_DETECT_INFO>},
    {824, TypeOf<DEV_EVENT_TRAFFIC_VEHICLE_CLEANLINESS_DETECT_INFO>},
    {826, TypeOf<DEV_EVENT_TRUCK_NOT_CLEAN_FOR_DUVO_INFO>},
};

}  // namespace Quorin
