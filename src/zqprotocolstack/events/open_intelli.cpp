#include "zqprotocolstack/events/open_intelli.h"

#include "Mapping/registry.h"
#include "Utils/log.h"
#include "zqprotocolstack/events/dictionary.h"
#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_OBJECT_NUM_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Number", r.Number);
  f("Image", r.Image);
}

static void Map(Fields f, NET_DEV_EVENT_CROSSLINE_STAT_INFO::Statistic::AttributeCount::Pair& r) {
  f("AttrTypeID", r.AttrTypeID);
  f("ValueID", r.ValueID);
  f("AttrType", r.AttrType);
  f("Value", r.Value);
}

static void Map(Fields f, NET_DEV_EVENT_CROSSLINE_STAT_INFO::Statistic::AttributeCount& r) {
  f("Number", r.Number);
  f("AttrMap", r.AttrMap, r.AttrMapNum);
}

static void Map(Fields f, NET_DEV_EVENT_CROSSLINE_STAT_INFO::Statistic& r) {
  f("Type", r.Type);
  f("TypeID", r.TypeID);
  f("Number", r.Number);
  f("Attribute", r.Attribute, r.AttributeNum);
}

void Map(Fields f, NET_DEV_EVENT_CROSSLINE_STAT_INFO& r) {
  MapSceneEvent(f, r);
  f("Direction", r.Direction, ",LeftToRight,RightToLeft,Both");
  f("Number", r.Number);
  f("StatDetail", r.StatDetail, r.StatDetailNum);
}

void Map(Fields f, NET_DEV_EVENT_AUDIO_MUTATION_INFO& r) {
  MapEvent(f, r);
  f("StartTime", r.StartTime);
  f("ACK", r.ACK);
  f("GroupID", r.SoundGroupID);
  f("Type", r.Type, ",AudioCry,AudioAlarm,AudioGunshot,AudioExplosion,AudioScream,AudioCrashingGlass");
  f("MaxEnergyValue", r.MaxEnergyValue);
  f("MinEnergyValue", r.MinEnergyValue);
  f("AverageEnergyValue", r.AverageEnergyValue);
}

void Map(Fields f, NET_DEV_EVENT_AUDIO_SAMPLE_INFO& r) {
  MapEvent(f, r);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("AudioRtsp", r.AudioRtsp);
  f("AudioDownload", r.AudioDownload);
}

// The structure of the event that the rule stands for. Its name and times are those that the data tell.
static void* ReadOpenData(Fields f, const char* ruleType) {
  static constexpr EventType Others[] = {
      {924, TypeOf<DEV_EVENT_OBJECT_NUM_DETECTION_INFO>}, {1091, TypeOf<NET_DEV_EVENT_CROSSLINE_STAT_INFO>},
      {1092, TypeOf<NET_DEV_EVENT_REGIONNUM_STAT_INFO>},  {1118, TypeOf<NET_DEV_EVENT_AUDIO_MUTATION_INFO>},
      {1190, TypeOf<NET_DEV_EVENT_AUDIO_SAMPLE_INFO>},
  };
  static constexpr uint32_t Events[] = {2, 3, 6, 7, 831, 908, 1218, 1219};
  const uint32_t code = EventTypeNameToCode(ruleType);
  const EventType* type = nullptr;
  for (uint32_t event : Events)
    if (event == code) type = EventTypes().find(code);
  for (const EventType& other : Others)
    if (other.code == code) type = &other;
  if (!type) {
    LOG(LogError, "OpenIntelli(EVENT_IVS_OPEN_INTELLI) do not support the rule type :%s, EventCode is %x", ruleType,
        code);
    return nullptr;
  }
  EventContext event = EventOf(f);
  event.Common = {};
  event.FileInfo = {};
  event.Action = 0;
  if (code > 3) event.PicturesNum = 0;
  const Fields data = f.with(event);
  Map(data, event.Common);
  CorrectGroup(data, event.FileInfo);
  void* const structure = f.allocate(type->record.size);
  if (structure) type->record.map(data, structure);
  return structure;
}

static void Map(Fields f, DEV_EVENT_OPEN_INTELLI_INFO::Object::Attribute& r) {
  f("AttrTypeName", r.AttrTypeName);
  f("AttrValueName", r.AttrValueName);
}

static void Map(Fields f, DEV_EVENT_OPEN_INTELLI_INFO::Object& r) {
  f("ObjectId", r.ObjectId);
  f("BoundingBox", r.BoundingBox);
  f("ObjectTypeName", r.ObjectTypeName);
  f("ObjectAttribute", r.ObjectAttribute, r.ObjectAttributeNum);
}

void Map(Fields f, DEV_EVENT_OPEN_INTELLI_INFO& r) {
  MapSceneEvent(f, r);
  f("OpenCode", r.OpenCode);
  f("OpenName", r.OpenName);
  f("RuleType", r.RuleType);
  r.pstuOpenData = ReadOpenData(f["OpenData"], r.RuleType);
  f["UserData"]("AlarmId", r.AlarmId);
}

extern const Rows<EventType> OpenIntelliEvents = {
    {925, TypeOf<DEV_EVENT_OPEN_INTELLI_INFO>},
};

}  // namespace Quorin
