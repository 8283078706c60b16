#include "zqprotocolstack/stream/body.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

void Map(Fields f, InfraredTemperatureDetection& r) { MapEvent(f, r); }

void Map(Fields f, HumanTrait& r) {
  MapEvent(f, r);
  f("RuleID", r.RuleID);
  f("StaffType", r.StaffType);
  f("AreaIDEx", r.AreaIDEx);
  f["ObjectUUID"]("uuid", r.uuid);
  f("PtzPresetId", r.PtzPresetId);
  f("ObjectID", r.ObjectID);
  f("UniqueID", r.UniqueID);
  f.ifPresent("FaceAttributes", r.FaceAttributes);
  if (!f["FaceAttributes"].has("Angle")) std::memset(r.FaceAttributes.Angle, 0, sizeof r.FaceAttributes.Angle);
  f.ifPresent("HumanAttributes", r.HumanAttributes);
  f.ifPresent("HumanAttributes", r.HumanAttributesEx);
}

void Map(Fields f, AnatomyTempDetect& r) {
  MapEvent(f, r);
  f("PresetID", r.PresetID);
  f("ManTempInfo", r.ManTempInfo);
  f["ManTempInfo"]("IndexInData", r.ManTempInfo.IndexInData, -1);
  f("Sequence", r.Sequence);
  f("EventRelevanceID", r.EventRelevanceID);
  f("IsFaceRecognition", r.IsFaceRecognition);
}

void Map(Fields f, AnatomyTempDetectToPhone& r) {
  MapEvent(f, r);
  f("ObjPath", r.ObjPath);
  f("VisSceneImagePath", r.VisSceneImagePath);
  f("HighTemp", r.HighTemp);
  MapOneMore(f["TempType"], r.TempType, 2);
  MapOneMore(f["TempUnit"], r.TempUnit, 2);
}

void Map(Fields f, MiniIndoorRadarAlarm& r) {
  MapEvent(f, r);
  f("BreatheAbnormal", r.BreatheAbnormal);
  f("HeartBeatAbnormal", r.HeartBeatAbnormal);
  f("AFBStatusAbnormal", r.AFBStatusAbnormal);
  f("FallAlarm", r.FallAlarm);
  f("NumAbnormal", r.NumAbnormal);
}

void Map(Fields f, CoaxialHighTemperatureAlarm& r) {
  MapEvent(f, r);
  f("alarmChannel", r.alarmChannel);
  f("Value", r.Value);
}

extern const Rows<AlarmType> BodyAlarms = {
    {13396, TypeOf<AnatomyTempDetect>},
    {13434, TypeOf<CoaxialHighTemperatureAlarm>},
    {13435, TypeOf<CoaxialLowTemperatureAlarm>},
    {13443, TypeOf<AnatomyTempDetectToPhone>},
    {13479, TypeOf<MiniIndoorRadarAlarm>},
    {13558, TypeOf<HumanTrait>},
    {13596, TypeOf<InfraredTemperatureDetection>},
};

}  // namespace Quorin::Stream
