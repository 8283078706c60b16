/*
 * Maps the crossing of a region by people, vehicles or boats into one large structure.
 * MapSceneEvent fills the common part, then the mapper adds directions, positions and pictures.
 * Some parts of the input are read twice, once into a fixed record and once into a fuller,
 * allocated one. Boats take three passes: transponder data, the general boat list, and a few extra
 * fields for each boat.
 */
#include "zqprotocolstack/events/cross_region.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

static void Map(Fields f, AISFuseObject::Picture& r) { f("IndexInData", r.IndexInData, -1); }

// One element of the boat list has two parts: the transponder values come from its AISFuseObject
// part, the pictures from its Boat part.
static void Map(Fields f, AISFuseObject& r) {
  const Fields ais = f["AISFuseObject"];
  ais("ID", r.ID);
  ais("Confidence", r.Confidence);
  ais("Longitude", r.Longitude);
  ais("Latitude", r.Latitude);
  ais("HeadingAngle", r.HeadingAngle);
  ais("ObjectPosition", r.ObjectPosition);
  ais("Breadth", r.Breadth);
  ais("NavigationalStatus", r.NavigationalStatus);
  ais("ShipType", r.ShipType);
  ais("StaticDraft", r.StaticDraft);
  ais("CourseOverGround", r.CourseOverGround);
  ais("BoatCodeEnglish", r.BoatCodeEnglish);
  ais("Destination", r.Destination);
  ais("Wail", r.Wail);
  ais("EstimatedTimeArrival", r.EstimatedTimeArrival);
  ais("Status", r.Status);
  ais("IMONumber", r.IMONumber);
  f["Boat"]("BoatImage", r.BoatImage, r.BoatImageNum);
}

static void MapBoats(Fields f, DEV_EVENT_CROSSREGION_INFO& r) {
  // Must come first: it sets BoatObjectsNum, which bounds the loop, and the loop then adds to the
  // entries it has filled.
  f.list(r.BoatObjects, r.BoatObjectsNum);
  for (int i = 0; i < r.BoatObjectsNum; ++i) {
    const Fields boat = f[i]["Boat"];
    // Accepts 1 to 3 and turns anything else into 0, so a 5 becomes 0.
    boat.inRange("BoatCargoType", r.BoatObjects[i].BoatCargoType, 1, 3, 0);
    boat("WarehouseClosed", r.BoatObjects[i].WarehouseClosed);
    boat("HangFlag", r.BoatObjects[i].HangFlag);
    boat("CarryJacket", r.BoatObjects[i].CarryJacket);
  }
}

void Map(Fields f, DEV_EVENT_CROSSREGION_INFO& r) {
  MapSceneEvent(f, r);
  if (!f.has("RuleID")) f("RuleId", r.RuleID);
  f("PresetID", r.PresetNumber);
  f("Track", r.Track, r.TrackNum);
  f("Direction", r.Direction, AnyCase("Enter,Leave,Appear,Disappear"));
  // The same words have other numbers than in Direction: Appear is 2 there but 0 here. The key
  // Action goes to RegionAction, not to the field Action.
  f("Action", r.RegionAction, AnyCase("Appear,Disappear,Inside,Cross"));
  f["Custom"]("CargoChannelInfo", r.CargoChannelInfo, r.CargoChannelInfoNum);
  f["Custom"]("GPS", r.GPS);
  f.all("Position", r.Position);
  f.all("AbsPosition", r.AbsPosition);
  f("VisibleHFOV", r.VisibleHFOV);
  f("VisibleVFOV", r.VisibleVFOV);
  f("HFovValue", r.HFovValue);
  f("FocusPosition", r.FocusPosition);
  f("RealEventType", r.RealEventType);
  f("EventType", r.EventType, ",BoatGlobal,BoatDetail");
  f("LinkTargetUUID", r.LinkTargetUUID);
  f("ReviewMode", r.ReviewMode, ",TrackingMode,VideoMode");
  f["HumanImage"]("IndexInData", r.HumanImageIndexInData, -1);
  f["FaceImage"]("IndexInData", r.FaceImageIndexInData, -1);
  f["FaceSceneImage"]("IndexInData", r.FaceSceneImageIndexInData, -1);

  f("Humans", r.Humans, r.HumansNum);
  // Takes the length of each allocated list in turn and is not kept in r.
  int32_t count = 0;
  f.ifPresent("Object", r.FullObject);
  f("Objects", r.FullObjects, count);
  f("BoatObjects", r.AISFuseObjects, count);
  MapBoats(f["BoatObjects"], r);

  f("VehicleCount", r.VehicleCount);
  f.ifPresent("Vehicle", r.Vehicle);
  f.ifPresent("Vehicle", r.FullVehicle);
  f.ifPresent("TrafficCar", r.TrafficCar);
  f.ifPresent("CommInfo", r.CommInfo);
  // Values 0 to 2 pass and any other becomes -1, so 0 stays a real value.
  f.inRange("TriggerType", r.TriggerType, 0, 2, -1);
  f("Mark", r.Mark);
  f("Source", r.Source);
  f.inRange("Sequence", r.Sequence, 0, 1, -1);
}

extern const Rows<EventType> CrossRegionEvents = {{3, TypeOf<DEV_EVENT_CROSSREGION_INFO>}};

}  // namespace Quorin
