/*
 * Fills the records of general and custom algorithm events, which AlgorithmEvents lists by name.
 * Most Map functions call MapSceneEvent for the shared members and then read the algorithm's own
 * names, numbers and images. The open event goes further: its RuleType names another event type,
 * and ReadOpenData builds a second record of that type from the nested "OpenData". Nested structs
 * such as objects, attributes, vectors and flow nodes have a Map of their own, which the Map of
 * the outer struct reaches through `f`.
 */
#include "zqprotocolstack/events/scenes/algorithms.h"

#include "Mapping/registry.h"
#include "Texts/dictionary.h"
#include "Utils/log.h"
#include "zqprotocolstack/events/people/counts.h"
#include "zqprotocolstack/events/scenes/objects.h"
#include "zqprotocolstack/events/scenes/picture_and_sound.h"

namespace Quorin {

// The name and version of the application are nested in "AppInfo", while CustomData stands at the
// top level.
static void Map(Fields f, DEV_EVENT_YURN_CUSTOM_ONCE_INFO& r) {
  MapEvent(f, r);
  f["AppInfo"]("AppName", r.AppName);
  f["AppInfo"]("AppVersion", r.AppVersion);
  f("CustomData", r.CustomData);
}

static void Map(Fields f, DEV_EVENT_ANYTHING_DETECT_INFO& r) {
  MapSignedGroup(f);
  MapSceneEvent(f, r);
}

// Reads `f` into a new record of the event type with the name `ruleType`. The record's channel and action are 0.
// Returns null if the type is not supported.
static void* ReadOpenData(Fields f, const char* ruleType) {
  // Types whose record is taken from this table and not looked up in EventTypes().
  static constexpr EventType Others[] = {
      {924, TypeOf<DEV_EVENT_OBJECT_NUM_DETECTION_INFO>}, {1091, TypeOf<NET_DEV_EVENT_CROSSLINE_STAT_INFO>},
      {1092, TypeOf<NET_DEV_EVENT_REGIONNUM_STAT_INFO>},  {1118, TypeOf<NET_DEV_EVENT_AUDIO_MUTATION_INFO>},
      {1190, TypeOf<NET_DEV_EVENT_AUDIO_SAMPLE_INFO>},
  };
  // Codes that may be looked up in EventTypes(). Being registered there is not enough: a type in
  // neither list is refused.
  static constexpr uint32_t Events[] = {2, 3, 6, 7, 831, 908, 1218, 1219};
  const uint32_t code = EventTypeNameToCode(ruleType);
  const EventType* type = nullptr;
  for (uint32_t event : Events)
    if (event == code) type = EventTypes().find(code);
  // The two lists have no code in common. If one were added to both, this later loop would win.
  for (const EventType& other : Others)
    if (other.code == code) type = &other;
  if (!type) {
    // The code is printed in hexadecimal, so 1000 appears as 3e8.
    LOG(LogError, "OpenIntelli(EVENT_IVS_OPEN_INTELLI) do not support the rule type :%s, EventCode is %x", ruleType,
        code);
    return nullptr;
  }
  // A local copy, so the resets below leave the outer event's own members as they are.
  EventContext event = EventOf(f);
  event.Common = {};
  event.FileInfo = {};
  event.Action = 0;
  // Code 2 keeps the number of pictures, code 6 sets it to 0. A new code in the lists above 3
  // loses the pictures as well.
  if (code > 3) event.PicturesNum = 0;  // only types 2 and 3 (crossing a line or a region) get the list of pictures
  const Fields data = f.with(event);
  // The common members come from the nested data, not from the outer event, and are read before
  // the record is mapped.
  Map(data, event.Common);
  CorrectGroup(data, event.FileInfo);
  void* const record = f.allocateRecord(type->record.size);
  // Uses the row's record directly and doesn't call a Choose function, so a line crossing gets the
  // plain record even if it has "Objects". Without memory nothing is mapped and the result is
  // null.
  if (record) type->record.map(data, record);
  return record;
}

static void Map(Fields f, DEV_EVENT_OPEN_INTELLI_INFO::Object::Attribute& r) {
  f("AttrTypeName", r.AttrTypeName);
  f("AttrValueName", r.AttrValueName);
}

// Reached through the "Objects" that MapSceneEvent reads. Each object in turn reads its own list
// of attributes.
static void Map(Fields f, DEV_EVENT_OPEN_INTELLI_INFO::Object& r) {
  f("ObjectId", r.ObjectId);
  f("BoundingBox", r.BoundingBox);
  f("ObjectTypeName", r.ObjectTypeName);
  f("ObjectAttribute", r.ObjectAttribute, r.ObjectAttributeNum);
}

static void Map(Fields f, DEV_EVENT_OPEN_INTELLI_INFO& r) {
  MapSceneEvent(f, r);
  f("OpenCode", r.OpenCode);
  f("OpenName", r.OpenName);
  f("RuleType", r.RuleType);
  // RuleType must be filled before this line, because it selects the type of the record.
  r.pstuOpenData = ReadOpenData(f["OpenData"], r.RuleType);
  f["UserData"]("AlarmId", r.AlarmId);
}

static void Map(Fields f, DEV_EVENT_SAME_OBJECT_SEARCH_DETECT_INFO& r) {
  MapSceneEvent(f, r);
  f("AlgName", r.AlgName);
  f("ObjectType", r.ObjectType);
  f.ifPresent("Image", r.Image);
  f("AlarmId", r.AlarmId);
  f("ObjectTypeID", r.ObjectTypeID);
  f("AlgId", r.AlgId);
}

static void Map(Fields f, DEV_EVENT_SAME_OBJECT_SEARCH_COUNT_INFO& r) {
  MapSceneEvent(f, r);
  f("AlgName", r.AlgName);
  f("ObjectType", r.ObjectType);
  f("ObjectTypeID", r.ObjectTypeID);
  f("AlarmId", r.AlarmId);
  f("Image", r.Image);
  // A missing index must end up as 0 in this record, so it is set after Image has been read. An
  // index that is present, even -1, is left alone.
  if (!f["Image"].has("IndexInData")) r.Image.IndexInData = 0;
  f("AlgId", r.AlgId);
}

static void Map(Fields f, DEV_EVENT_RULE_CORRELATION_ALARM_INFO& r) {
  MapSceneEvent(f, r);
  f("AlarmID", r.AlarmID);
}

static void Map(Fields f, DEV_EVENT_VISION_LANG_MODEL_DETECTION_INFO::Vector& r) {
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("FeatureVersion", r.FeatureVersion);
  f("FeatureEnc", r.FeatureEnc);
}

static void Map(Fields f, DEV_EVENT_VISION_LANG_MODEL_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("AlarmId", r.AlarmId);
  f("AlgId", r.AlgId);
  f("AlgName", r.AlgName);
  f("FeatureVectors", r.FeatureVectors, r.FeatureVectorsNum);
  f("Image", r.Image);
}

static void Map(Fields f, NET_DEV_EVENT_TARGET_PROPORTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Ratio", r.Ratio);
  f("Level", r.Level);
  // The record has no SceneImage member, so MapSceneEvent skips the image and its index is read
  // here.
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

static void Map(Fields f, NET_DEV_EVENT_OPEN_ALG_ARRANGE_INFO& r) {
  MapSceneEvent(f, r);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

// One step of a flow. Class is a string here, not a number from SceneClassNames.
static void Map(Fields f, DEV_EVENT_INTELLI_TASK_CUSTOM_INFO::Flow::Node& r) {
  f("Class", r.Class);
  f("Code", r.Code);
  f("EventUUID", r.EventUUID);
  f("UTC", r.UTC);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
  f("Channel", r.Channel);
}

static void Map(Fields f, DEV_EVENT_INTELLI_TASK_CUSTOM_INFO::Flow& r) {
  f("FlowID", r.FlowID);
  f("LinkNode", r.LinkNode, r.LinkNodeNum);
  f("FlowName", r.FlowName);
}

// Starts from MapEvent because the details are in FlowTaskInfo, whose Map reads the flow and then
// its nodes.
static void Map(Fields f, DEV_EVENT_INTELLI_TASK_CUSTOM_INFO& r) {
  MapEvent(f, r);
  f("AlarmID", r.AlarmID);
  f("FlowTaskInfo", r.FlowTaskInfo);
}

// The first two names share one record type. The keys are names here, whereas other tables use
// codes.
extern const Rows<EventType> AlgorithmEvents = {
    {"YurnCustom", TypeOf<DEV_EVENT_YURN_CUSTOM_ONCE_INFO>},
    {"YurnCustomOnce", TypeOf<DEV_EVENT_YURN_CUSTOM_ONCE_INFO>},
    {"AnythingDetect", TypeOf<DEV_EVENT_ANYTHING_DETECT_INFO>},
    {"OpenIntelli", TypeOf<DEV_EVENT_OPEN_INTELLI_INFO>},
    {"SameObjectSearchDetect", TypeOf<DEV_EVENT_SAME_OBJECT_SEARCH_DETECT_INFO>},
    {"SameObjectSearchCount", TypeOf<DEV_EVENT_SAME_OBJECT_SEARCH_COUNT_INFO>},
    {"RuleCorrelationAlarm", TypeOf<DEV_EVENT_RULE_CORRELATION_ALARM_INFO>},
    {"VisionLangModelDetection", TypeOf<DEV_EVENT_VISION_LANG_MODEL_DETECTION_INFO>},
    {"TargetProportion", TypeOf<NET_DEV_EVENT_TARGET_PROPORTION_INFO>},
    {"OpenAlgArrange", TypeOf<NET_DEV_EVENT_OPEN_ALG_ARRANGE_INFO>},
    {"IntelliTaskCustomEvent", TypeOf<DEV_EVENT_INTELLI_TASK_CUSTOM_INFO>},
};

}  // namespace Quorin
