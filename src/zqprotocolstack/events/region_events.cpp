/*
 * Fills the records of events about objects in watched regions, and lists them by event code in
 * RegionEvents. Records with an Object, a DetectRegion and a Class go through MapRegionEvent first
 * and then read their own members. The electric spark, in-region and fence records lack at least
 * one of these, so they start from MapEvent and read what they have.
 */
#include "zqprotocolstack/events/region_events.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_PASTE_INFO& r) {
  MapRegionEvent(f, r);
  f("SpecialRegion", r.SpecialRegion, ",Highlight,RegularBlink,IrregularBlink");
}

void Map(Fields f, DEV_EVENT_PRESERVATION_INFO& r) {
  MapRegionEvent(f, r);
  // The record keeps just the index of the scene image, with -1 as the fallback.
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
  f("Objects", r.Objects, r.ObjectsNum);
}

void Map(Fields f, DEV_EVENT_TAIL_INFO& r) { MapRegionEvent(f, r); }

void Map(Fields f, DEV_EVENT_ELECTROSPARK_INFO& r) {
  MapEvent(f, r);
  f.ifPresent("Object", r.Object);
}

void Map(Fields f, DEV_EVENT_RUN_INFO& r) {
  MapRegionEvent(f, r);
  f("Speed", r.Speed);
  f("TriggerSpeed", r.TriggerSpeed);
  f("Track", r.Track);
  // No comma in front, so counting starts at 0: FastRun is 0 and AbruptSlowdown is 2.
  // SpecialRegion above starts at 1 instead.
  f("Type", r.Type, AnyCase("FastRun,AbruptSpeedup,AbruptSlowdown"));
  f("SceneImage", r.SceneImage);
}

void Map(Fields f, DEV_EVENT_RETROGRADE_INFO& r) {
  MapRegionEvent(f, r);
  f("Track", r.Track);
  // Direction is a list of points here, not a name from a list as in the fence event.
  f("Direction", r.Direction);
}

void Map(Fields f, DEV_EVENT_INREGION_INFO& r) {
  MapEvent(f, r);
  f("Objects", r.Objects, r.ObjectsNum);
  f("Tracks", r.Tracks, r.TracksNum);
  f("DetectRegion", r.DetectRegion);
}

void Map(Fields f, DEV_EVENT_TAKENAWAY_INFO& r) {
  MapRegionEvent(f, r);
  f("PresetID", r.PresetID);
  f("PresetName", r.PresetName);
  f["Extension"]("EventLongID", r.EventLongID);
  f("SceneImage", r.SceneImage);
}

void Map(Fields f, DEV_EVENT_CROSSFENCE_INFO& r) {
  MapEvent(f, r);
  f.ifPresent("Object", r.Object);
  f("UpstairsLine", r.UpstairsLine);
  f("DownstairsLine", r.DownstairsLine);
  f("Track", r.Track);
  f("Direction", r.Direction, AnyCase("LeftToRight,RightToLeft"));
  f("Class", r.Class, SceneClassNames);
  f("PresetID", r.PresetID);
}

// A const at namespace scope is local to its file by default; extern gives the table external
// linkage.
extern const Rows<EventType> RegionEvents = {
    {4, TypeOf<DEV_EVENT_PASTE_INFO>},        {8, TypeOf<DEV_EVENT_PRESERVATION_INFO>},
    {10, TypeOf<DEV_EVENT_TAIL_INFO>},        {272, TypeOf<DEV_EVENT_ELECTROSPARK_INFO>},
    {274, TypeOf<DEV_EVENT_RUN_INFO>},        {275, TypeOf<DEV_EVENT_RETROGRADE_INFO>},
    {276, TypeOf<DEV_EVENT_INREGION_INFO>},   {277, TypeOf<DEV_EVENT_TAKENAWAY_INFO>},
    {287, TypeOf<DEV_EVENT_CROSSFENCE_INFO>},
};

}  // namespace Quorin
