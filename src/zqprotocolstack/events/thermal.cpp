/*
 * Fills the records of thermal events from their JSON fields. Each event's Map first calls a
 * shared mapper for the common part and then reads what is special to it; nested records such as a
 * single fire or a person's temperature have a Map of their own. The table at the end ties event
 * numbers to the record types.
 */
#include "zqprotocolstack/events/thermal.h"

#include "config/media/thermometry.h"
#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, NET_FIREWARNING_INFO& r) {
  f("PresetId", r.PresetId);
  f("BoundingBox", r.BoundingBox);
  f("TemperatureUnit", r.TemperatureUnit, TemperatureUnitNames);
  f("Temperature", r.Temperature);
  f("Distance", r.Distance);
  const Fields gps = f["GPS"], fire = f["FiringGPS"];
  gps("Longitude", r.Longitude);
  gps("Latitude", r.Latitude);
  gps("Altitude", r.Altitude);
  // The same JSON number is read twice, into a float for the older field and into a double that
  // keeps its full precision.
  gps("Altitude", r.AltitudeEx);
  fire("Longitude", r.FiringGPS.Longitude);
  fire("Latitude", r.FiringGPS.Latitude);
  fire("Altitude", r.FiringGPS.Altitude);
  f.all("Postion", r.Postion);
  f("ThermoHFOV", r.ThermoHFOV);
  f("ThermoVFOV", r.ThermoVFOV);
  f("FSID", r.FSID);
  f.inRange("FireType", r.FireType, 0, 2, -1);
}

void Map(Fields f, DEV_EVENT_FIREWARNING_INFO& r) {
  MapEvent(f, r);
  f("FSID", r.FSID);
  // The list opens with an empty name so that real names count from 1: "Overview" gives 2.
  f("PicType", r.PicType, ",None,Overview,Detail");
  f("IsLeaveFireDetect", r.IsLeaveFireDetect);
  f("Info", r.Info, r.InfoNum);
}

void Map(Fields f, DEV_EVENT_HOTSPOTWARNING_INFO& r) {
  MapEvent(f, r);
  f("Point", r.Point);
  f("HotSpotValue", r.HotSpotValue);
  f("TemperatureUnit", r.TemperatureUnit, TemperatureUnitNames);
  f("Threshold", r.Threshold);
}

void Map(Fields f, PersonTemperature& r) {
  f("ObjectID", r.ObjectID);
  f("BoundingBox", r.BoundingBox);
  f("HighTemp", r.HighTemp);
  f("TempUnit", r.TempUnit);
  f("IsOverTemp", r.IsOverTemp);
  f("IsUnderTemp", r.IsUnderTemp);
  f("Offset", r.Offset);
  f("Length", r.Length);
  f.inRange("IsMask", r.IsMask, 1, 2, 0);
  f("TherBoundingBox", r.TherBoundingBox);
  f("Age", r.Age);
  f("Sex", r.Sex, ",Man,Woman");
  // The default is -1 because 0 is a valid index.
  f("IndexInData", r.IndexInData, -1);
}

void Map(Fields f, DEV_EVENT_ANATOMYTEMPDETECT_INFO& r) {
  MapSceneEvent(f, r);
  f("ManTempInfo", r.ManTempInfo);
  f("VisSceneImage", r.VisSceneImage);
  f("ThermalSceneImage", r.ThermalSceneImage);
  f("EventRelevanceID", r.EventRelevanceID);
  f("IsFaceRecognition", r.IsFaceRecognition);
}

// Without extern, a const object at namespace scope would be visible in this file only.
extern const Rows<EventType> ThermalEvents = {
    {581, TypeOf<DEV_EVENT_FIREWARNING_INFO>},
    {616, TypeOf<DEV_EVENT_HOTSPOTWARNING_INFO>},
    {771, TypeOf<DEV_EVENT_ANATOMYTEMPDETECT_INFO>},
};

}  // namespace Quorin
