#include "zqprotocolstack/stream/classrooms.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

void Map(Fields f, HeadLiftDetection& r) {
  MapEvent(f, r);
  f("PresetID", r.PresetID);
  f("FaceCount", r.FaceCount);
  f("HumanCount", r.HumanCount);
}

void Map(Fields f, AttendanceRateDetection& r) {
  MapEvent(f, r);
  f("PresetID", r.PresetID);
  f("TotalCount", r.TotalCount);
  f("HumanCount", r.HumanCount);
}

void Map(Fields f, SeatingRateDetection& r) {
  MapEvent(f, r);
  f("PresetID", r.PresetID);
  f("SeatCount", r.SeatCount);
  f("HumanCount", r.HumanCount);
}

void Map(Fields f, ClassroomBehavior& r) {
  MapEvent(f, r);
  f("RuleID", r.RuleID);
  f("ObjectID", r.ObjectID);
  f("Sequence", r.Sequence);
  f("PresetID", r.PresetID);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("PresetName", r.PresetName);
  f("Action", r.DataAction);
  f("SerialUUID", r.SerialUUID);
  f("BoundingBox", r.BoundingBox);
  f("SceneImage", r.SceneImage);
  f("FaceImage", r.FaceImage);
  f.ifPresent("FaceAttributes", r.FaceAttributes);
}

void Map(Fields f, GestureDetection& r) {
  MapEvent(f, r);
  f["GestureInfo"]("Type", r.Type);
  f["GestureInfo"]("Count", r.Count);
}

extern const Rows<AlarmType> ClassroomAlarms = {
    {13458, TypeOf<GestureDetection>},        {13583, TypeOf<ClassroomBehavior>},    {13584, TypeOf<HeadLiftDetection>},
    {13585, TypeOf<AttendanceRateDetection>}, {13586, TypeOf<SeatingRateDetection>},
};

}  // namespace Quorin::Stream
