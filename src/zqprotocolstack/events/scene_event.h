// Members that many events share: the rule that was broken, the detected objects, the detection region and the like.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/records/object.h"

namespace Quorin {

// Calls MapEvent, and fills more members, as far as `r` has them.
template <class T> void MapSceneEvent(Fields f, T& r) {
  MapEvent(f, r);
  if constexpr (requires { r.Class % 2; }) f("Class", r.Class, SceneClassNames);
  if constexpr (requires { r.RuleID; }) f("RuleID", r.RuleID);
  if constexpr (requires { r.ObjectID; }) f("ObjectID", r.ObjectID);
  if constexpr (requires { r.Sequence; }) f("Sequence", r.Sequence);
  if constexpr (requires { r.FrameSequence; }) f("FrameSequence", r.FrameSequence);
  if constexpr (requires { r.AreaID; }) f("AreaID", r.AreaID);
  if constexpr (requires { r.PresetID; }) f("PresetID", r.PresetID);
  if constexpr (requires { r.PresetName; }) f("PresetName", r.PresetName);
  if constexpr (requires { r.SourceID; }) f("SourceID", r.SourceID);
  if constexpr (requires { r.EventLongID; }) f["Extension"]("EventLongID", r.EventLongID);
  if constexpr (requires { r.ObjectNum; }) f("Object", r.Object, r.ObjectNum);  // Object is an array
  else if constexpr (requires { r.Object; }) f.ifPresent("Object", r.Object);
  if constexpr (requires { r.ObjectsNum; }) f("Objects", r.Objects, r.ObjectsNum);
  if constexpr (requires { r.TracksNum; }) f("Tracks", r.Tracks, r.TracksNum);
  if constexpr (requires { r.DetectRegion.Num; }) f("DetectRegion", r.DetectRegion);
  if constexpr (requires { r.DetectRegionNum; }) f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  if constexpr (requires { r.SceneImage; }) f("SceneImage", r.SceneImage);
  if constexpr (requires { r.HasSceneImage; }) r.HasSceneImage = f.has("SceneImage");
  if constexpr (requires { r.CurChannelHFOV; }) {
    f("CurChannelHFOV", r.CurChannelHFOV);
    f("CurChannelVFOV", r.CurChannelVFOV);
  }
  if constexpr (requires { r.MisReport; }) f("MisReport", r.MisReport);
  if constexpr (requires { r.SecondEvaluation; }) f("SecondEvaluation", r.SecondEvaluation);
}

// Use SceneOnly in place of TypeOf for a record whose Map would only call MapSceneEvent.
template <class Event> constexpr RecordType SceneOnly = TypeOf<Bare<Event, MapSceneEvent<Event>>>;

struct EventLinkInfo {
  uint32_t LinkObjectID, LinkEventID, SpeedValue, AlarmType, Longitude, Latitude, Distance;
  char ObjectType[16];
  DateTimeEx LinkRealUTC;
  char LinkTargetUUID[32];
};
void Map(Fields f, EventLinkInfo& r);

struct MonitoredRegionHead : PlainEventHead {
  uint32_t RuleID;
  int32_t Class;
  EventFileInfo FileInfo;
  uint32_t PresetID;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
};

// Some records of events about an object in a detection region begin with this struct.
struct RegionEventHead {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t HeadReserved1[2];
  uint8_t PictureIndex;
  PointList DetectRegion;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t Class;
  uint8_t HeadReserved2[124];
};
static_assert(sizeof(RegionEventHead) == 1456);

struct EventImageInfo {
  uint32_t Offset, Length;
  uint16_t Width, Height;
  int32_t Type;  // the number in the JSON (0 to 5), otherwise -1
  uint8_t Reserved[64];
};
static_assert(sizeof(EventImageInfo) == 80);
void Map(Fields f, EventImageInfo& r);

// Several events about people have this record, without further members.
struct WatchedPersonEvent {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  PointList DetectRegion;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(WatchedPersonEvent) == 2088);
void Map(Fields f, WatchedPersonEvent& r);

}  // namespace Quorin
