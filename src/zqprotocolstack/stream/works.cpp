#include "zqprotocolstack/stream/works.h"

#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, SmokeDetection& r) {
  MapSceneEvent(f, r);
  if (f.has("Position")) f.exactly("Position", r.Position);
  else f.exactly("Postion", r.Position);  // some devices misspell the name
}

static void Map(Fields f, WorkSuitFeatures& r) {
  f("GroupID", r.GroupID);
  f("Process", r.Process);
  f("Token", r.Token);
  f("SucceedCnt", r.SucceedCnt);
  f("FailedCnt", r.FailedCnt);
  f("FailedSourceFileNames", r.FailedSourceFileNames, r.FailedSourceFileNamesNum);
  f("FailedSourceUID", r.FailedSourceUID, r.FailedSourceUIDNum);
  f.inRange("Errcodes", r.Errcodes, r.ErrcodesNum, 1, 5, 0);
}
static void Map(Fields f, WorkSuitFeatureAbstract& r) {
  MapEvent(f, r);
  f("Infos", r.Infos, r.InfosNum);
}

static void Map(Fields f, GasTankDetection& r) {
  MapEvent(f, r);
  f("RuleID", r.RuleID);
  f("Objects", r.Objects, r.ObjectsNum);
  if (f.has("Object")) {
    Map(f["Object"], r.Object);
    if (!f.has("Objects")) {
      r.Objects[0] = r.Object;
      r.ObjectsNum = 1;
    }
  } else if (r.ObjectsNum) {
    r.Object = r.Objects[0];
  }
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f.inRange("Level", r.Level, 0, 2, -1);
  f("PresetID", r.PresetID);
  f("PresetName", r.PresetName);
}

static void Map(Fields f, HelmetAlarm& r) {
  MapEvent(f, r);
  f("Type", r.Type);
}

template <class T> static void MapFire(Fields f, T& r) {
  MapSceneEvent(f, r);
  f.inRange("TriggerType", r.TriggerType, 0, 2, -1);
  f.ifPresent("Vehicle", r.Vehicle);
  f("Mark", r.Mark);
  f("Source", r.Source);
  f.ifPresent("TrafficCar", r.TrafficCar);
  f.ifPresent("CommInfo", r.CommInfo);
}
static void Map(Fields f, QYFireDetection& r) {
  MapFire(f, r);
  f.exactly("PtzPosition", r.PtzPosition);
  f.exactly("Distance", r.Distance);
}
static void Map(Fields f, QYSmogDetection& r) { MapFire(f, r); }

template <class T> static void MapPassage(Fields f, T& r) {
  MapEvent(f, r);
  f("PresetID", r.PresetID);
  if (r.PresetID) f("PresetName", r.PresetName);
  f("Objects", r.Objects, r.ObjectsNum);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}
static void Map(Fields f, InFirePassageDetection& r) {
  MapPassage(f, r);
  f("RuleID", r.RuleID);
  f.inRange("Level", r.Level, 0, 2, -1);
}
static void Map(Fields f, OutFirePassageDetection& r) {
  MapPassage(f, r);
  f("AlarmNum", r.AlarmNum);
  f.inRange("PreAlarm", r.PreAlarm, 0, 1, -1);
  f("ParkingDuration", r.ParkingDuration);
  f("SourceID", r.SourceID);
  f.exactly("Position", r.Position);
}

template <class T> static void MapDevice(Fields f, T& r) {
  MapEvent(f, r);
  f("Address", r.Address);
  if constexpr (requires { r.DeviceName; }) f("Name", r.DeviceName);
  f("SN", r.SN);
  f("DeviceType", r.DeviceType, ",WirelessAlarmHost");
  f("Time", r.Time);
}
static void Map(Fields f, FireControlOfflineFault& r) { MapDevice(f, r); }
static void Map(Fields f, FireControlSensorFault& r) { MapDevice(f, r); }
static void Map(Fields f, FireControlDismantleFault& r) { MapDevice(f, r); }

extern const Rows<AlarmType> WorkAlarms = {
    {"SmokeDetection", TypeOf<SmokeDetection>},
    {"FireDetection", EventOnly<FireDetection>},
    {"WorkSuitFeatureAbstract", TypeOf<WorkSuitFeatureAbstract>},
    {"GasTankDetection", TypeOf<GasTankDetection>},
    {"HelmetAlarm", TypeOf<HelmetAlarm>},
    {"QYFireDetection", TypeOf<QYFireDetection>},
    {"QYSmogDetection", TypeOf<QYSmogDetection>},
    {"InFirePassageDetection", TypeOf<InFirePassageDetection>},
    {"OutFirePassageDetection", TypeOf<OutFirePassageDetection>},
    {"FireControlOfflineFault", TypeOf<FireControlOfflineFault>},
    {"FireControlSensorFault", TypeOf<FireControlSensorFault>},
    {"FireControlDismantleFault", TypeOf<FireControlDismantleFault>},
};

}  // namespace Quorin::Stream
