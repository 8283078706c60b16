#include "zqprotocolstack/stream/fire_control.h"

#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

template <class T> static void MapFire(Fields f, T& r) {
  MapEvent(f, r);
  f("PresetID", r.PresetID);
  f.inRange("TriggerType", r.TriggerType, 0, 2, -1);
  f.ifPresent("Vehicle", r.Vehicle);
  f.ifPresent("Object", r.Object);
  f("Mark", r.Mark);
  f("Source", r.Source);
  f("FrameSequence", r.FrameSequence);
  f("Sequence", r.Sequence);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f.ifPresent("TrafficCar", r.TrafficCar);
  f.ifPresent("CommInfo", r.CommInfo);
}
void Map(Fields f, QYFireDetection& r) {
  MapFire(f, r);
  f.exactly("PtzPosition", r.PtzPosition);
  f.exactly("Distance", r.Distance);
}
void Map(Fields f, QYSmogDetection& r) {
  MapFire(f, r);
  f("RuleID", r.RuleID);
}

template <class T> static void MapPassage(Fields f, T& r) {
  MapEvent(f, r);
  f("PresetID", r.PresetID);
  if (r.PresetID) f("PresetName", r.PresetName);
  f("Objects", r.Objects, r.ObjectsNum);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}
void Map(Fields f, InFirePassageDetection& r) {
  MapPassage(f, r);
  f("RuleID", r.RuleID);
  f.inRange("Level", r.Level, 0, 2, -1);
  f.ifPresent("GPS", r.GPS);
}
void Map(Fields f, OutFirePassageDetection& r) {
  MapPassage(f, r);
  f("AlarmNum", r.AlarmNum);
  f.inRange("PreAlarm", r.PreAlarm, 0, 1, -1);
  f("ParkingDuration", r.ParkingDuration);
  f("SourceID", r.SourceID);
  f.exactly("Position", r.Position);
}

static void Map(Fields f, ManLeavingDetection::Man& r) {
  f("BoundingBox", r.BoundingBox);
  f("Stature", r.Stature);
}
void Map(Fields f, ManLeavingDetection& r) {
  MapEvent(f, r);
  f("PresetID", r.PresetID);
  f("AreaID", r.AreaID);
  f("DetectType", r.DetectType);
  f("PrevNumber", r.PrevNumber);
  f("CurrentNumber", r.CurrentNumber);
  f("ManList", r.ManList, r.ManListNum);
  f("SourceID", r.SourceID);
}

template <class T> static void MapDevice(Fields f, T& r) {
  MapEvent(f, r);
  f("Address", r.Address);
  if constexpr (requires { r.DeviceName; }) f("Name", r.DeviceName);
  f("SN", r.SN);
  f("DeviceType", r.DeviceType, ",WirelessAlarmHost");
  f("Time", r.Time);
}
void Map(Fields f, FireControlOfflineFault& r) { MapDevice(f, r); }
void Map(Fields f, FireControlSensorFault& r) { MapDevice(f, r); }
void Map(Fields f, FireControlDismantleFault& r) { MapDevice(f, r); }

void Map(Fields f, FireLineDetection& r) {
  MapEvent(f, r);
  f("Class", r.Class, SceneClassNames);
  f("RuleID", r.RuleID);
  f("Objects", r.Objects, r.ObjectsNum);
}

void Map(Fields f, FireLaneDetection& r) {
  MapEvent(f, r);
  f("Class", r.Class, SceneClassNames);
  f("Objects", r.Objects, r.ObjectsNum);
  f("RuleID", r.RuleID);
}

extern const Rows<AlarmType> FireControlAlarms = {
    {13415, TypeOf<FireLaneDetection>},      {13416, TypeOf<FireLineDetection>},
    {24577, TypeOf<QYFireDetection>},        {24578, TypeOf<QYSmogDetection>},
    {24579, TypeOf<InFirePassageDetection>}, {24580, TypeOf<OutFirePassageDetection>},
    {24581, TypeOf<ManLeavingDetection>},    {24582, TypeOf<FireControlOfflineFault>},
    {24583, TypeOf<FireControlSensorFault>}, {24584, TypeOf<FireControlDismantleFault>},
};

}  // namespace Quorin::Stream
