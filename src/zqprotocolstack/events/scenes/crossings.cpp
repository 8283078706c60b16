/*
 * Fills the records of events about crossing a line, a region or a fence, seen by camera or radar,
 * and lists them in CrossingEvents. MapCrossLine serves the two line records, and MapRadar the two
 * radar records. For a line crossing, Choose looks at the JSON and can pick the larger record with
 * code 337. The region record is the most detailed: its Map starts with MapSceneEvent, then reads
 * some fields again, either to store them in a second form or to replace a value, so the order of
 * its steps matters.
 */
#include "zqprotocolstack/events/scenes/crossings.h"

#include "Mapping/registry.h"

namespace Quorin {

template <class T> static void MapCrossLine(Fields f, T& r) {
  MapEvent(f, r);
  f.ifPresent("Object", r.Object);
  f("Track", r.Track, r.TrackNum);
  f("DetectLine", r.DetectLine, r.DetectLineNum);
  f("Direction", r.Direction, AnyCase("LeftToRight,RightToLeft"));
  f("Class", r.Class, SceneClassNames);
  f.ifPresent("SceneImage", r.SceneImage);
  // Accepts both spellings of the key, and "RuleID" wins if the event has both.
  const char* const ruleId = f.has("RuleID") ? "RuleID" : "RuleId";
  f(ruleId, r.RuleID);
  f("PresetID", r.PresetID);
  // The same field goes into two members, PresetID and PresetNumber.
  f("PresetID", r.PresetNumber);
  f("PresetName", r.PresetName);
  f("Humans", r.Humans, r.HumansNum);
  f.natural("Level", r.Level, -1);
  f.all("Position", r.Position);
  f("VisibleHFOV", r.VisibleHFOV);
  f("VisibleVFOV", r.VisibleVFOV);
  f("CurChannelHFOV", r.CurChannelHFOV);
  f("CurChannelVFOV", r.CurChannelVFOV);
  f.natural("CarMirrorStatus", r.CarMirrorStatus, -1);
  f.natural("CarLightStatus", r.CarLightStatus, -1);
  f("BoatObjects", r.BoatObjects, r.BoatObjectsNum);
  // UpGoing is 1 and DownGoing is 2; a name that is not in the list is read as 3.
  f("UpDownGoing", r.UpDownGoing, Names(",UpGoing,DownGoing").readUnknownAs(3));
  f["HumanImage"]("IndexInData", r.HumanImageIndexInData, -1);
  f["FaceImage"]("IndexInData", r.FaceImageIndexInData, -1);
  f["FaceSceneImage"]("IndexInData", r.FaceSceneImageIndexInData, -1);
  f("MisReport", r.MisReport);
  f("SecondEvaluation", r.SecondEvaluation);
}

// Returns the row with DEV_EVENT_CROSSLINE_OBJECTS_INFO if the event has "Objects", or if its "Object" has "Person".
// Otherwise returns null.
static const EventType* Choose(Fields f) {
  const bool needsObjects = f.has("Objects") || f["Object"].has("Person");
  // Finds the row by its number, so it relies on the entry for 337 in CrossingEvents below.
  return needsObjects ? EventTypes().find(337) : nullptr;
}

static void Map(Fields f, DEV_EVENT_CROSSLINE_INFO& r) {
  MapCrossLine(f, r);
  f["Extension"]("EventLongID", r.EventLongID);
}

static void Map(Fields f, AISFuseObject::Picture& r) { f("IndexInData", r.IndexInData, -1); }

// `f` is one boat. Its ship data is nested in "AISFuseObject", but the images come from "Boat"
// beside it.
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
  // Sets BoatObjectsNum, which the loop below needs as its limit, so this has to come first.
  f.list(r.BoatObjects, r.BoatObjectsNum);
  for (int i = 0; i < r.BoatObjectsNum; ++i) {
    const Fields boat = f[i]["Boat"];
    // Values from 1 to 3 are kept; others, such as 4, become 0.
    boat.inRange("BoatCargoType", r.BoatObjects[i].BoatCargoType, 1, 3, 0);
    boat("WarehouseClosed", r.BoatObjects[i].WarehouseClosed);
    boat("HangFlag", r.BoatObjects[i].HangFlag);
    boat("CarryJacket", r.BoatObjects[i].CarryJacket);
  }
}

static void Map(Fields f, DEV_EVENT_CROSSREGION_INFO& r) {
  MapSceneEvent(f, r);
  // MapSceneEvent has already read "RuleID". The other spelling is tried if that key is missing,
  // so it can't overwrite a value.
  if (!f.has("RuleID")) f("RuleId", r.RuleID);
  f("PresetID", r.PresetNumber);
  f("Track", r.Track, r.TrackNum);
  f("Direction", r.Direction, AnyCase("Enter,Leave,Appear,Disappear"));
  // The same name has different numbers in the two lists: Appear is 2 as Direction but 0 as
  // RegionAction.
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
  // Takes the counts that the two list calls below give back. The second call reuses it, and
  // nothing here reads it afterwards.
  int32_t count = 0;
  f.ifPresent("Object", r.FullObject);
  f("Objects", r.FullObjects, count);
  f("BoatObjects", r.AISFuseObjects, count);
  // The boats are read twice: the line above fills AISFuseObjects, and this call fills BoatObjects
  // with cargo and equipment details.
  MapBoats(f["BoatObjects"], r);

  f("VehicleCount", r.VehicleCount);
  f.ifPresent("Vehicle", r.Vehicle);
  // The same "Vehicle" is stored a second time, in another form.
  f.ifPresent("Vehicle", r.FullVehicle);
  f.ifPresent("TrafficCar", r.TrafficCar);
  f.ifPresent("CommInfo", r.CommInfo);
  f.inRange("TriggerType", r.TriggerType, 0, 2, -1);
  f("Mark", r.Mark);
  f("Source", r.Source);
  // Replaces the Sequence that MapSceneEvent stored, so it must run later: 0 and 1 are kept, while
  // 2 becomes -1.
  f.inRange("Sequence", r.Sequence, 0, 1, -1);
}

// MapSceneEvent reads Object, Class and the like as far as the record has them, so just the two
// lines, the track and the direction are left.
static void Map(Fields f, DEV_EVENT_CROSSFENCE_INFO& r) {
  MapSceneEvent(f, r);
  f("UpstairsLine", r.UpstairsLine);
  f("DownstairsLine", r.DownstairsLine);
  f("Track", r.Track);
  f("Direction", r.Direction, AnyCase("LeftToRight,RightToLeft"));
}

static void Map(Fields f, DEV_EVENT_CROSSLINE_OBJECTS_INFO& r) {
  MapCrossLine(f, r);
  f("Objects", r.Objects, r.ObjectsNum);
}

// `T` must have the alarm members and SceneImageEx with its count, but their order in the record
// doesn't matter.
template <class T> static void MapRadar(Fields f, T& r) {
  MapGroup(f);
  MapSceneEvent(f, r);
  f("AlarmLevel", r.AlarmLevel);
  f("AlarmChannel", r.AlarmChannel);
  // Because of the leading comma, Alarm is 1 and Warning is 2.
  f("AlarmType", r.AlarmType, ",Alarm,Warning");
  f("SceneImageEx", r.SceneImageEx, r.SceneImageExNum);
}

static void Map(Fields f, DEV_EVENT_RADAR_LINE_DETECTION_INFO& r) { MapRadar(f, r); }
static void Map(Fields f, RadarRfidCard& r) { f("CardId", r.CardId); }

static void Map(Fields f, DEV_EVENT_RADAR_REGION_DETECTION_INFO& r) {
  MapRadar(f, r);
  f("RFIDCardInfo", r.RFIDCardInfo, r.RFIDCardInfoNum);
  f("Speed", r.Speed);
  f("TrackID", r.TrackID);
  f("ObjectType", r.ObjectType);
  f("AlarmFlag", r.AlarmFlag);
  f("Longitude", r.Longitude);
  f("Latitude", r.Latitude);
  f("UpDownGoing", r.UpDownGoing);
  f("Distance", r.Distance);
  f("Angle", r.Angle);
  f("TargetUUID", r.TargetUUID);
}

// A line crossing has Choose as a third entry, which can replace its record. The replacement is
// listed by number, since Choose looks it up that way.
extern const Rows<EventType> CrossingEvents = {
    {"CrossLineDetection", TypeOf<DEV_EVENT_CROSSLINE_INFO>, Choose},
    {"CrossRegionDetection", TypeOf<DEV_EVENT_CROSSREGION_INFO>},
    {"CrossFenceDetection", TypeOf<DEV_EVENT_CROSSFENCE_INFO>},
    {337, TypeOf<DEV_EVENT_CROSSLINE_OBJECTS_INFO>},
    {"RadarLineDetection", TypeOf<DEV_EVENT_RADAR_LINE_DETECTION_INFO>},
    {"RadarRegionDetection", TypeOf<DEV_EVENT_RADAR_REGION_DETECTION_INFO>},
    {"RegionDefenseDetection", EventOnly<DEV_EVENT_REGION_DEFENSE_DETECTION_INFO>},
};

}  // namespace Quorin
