#include "zqprotocolstack/events/analysis_tasks.h"

namespace Quorin {

void Map(Fields f, DEV_EVENT_SAME_OBJECT_SEARCH_DETECT_INFO& r) {
  MapEvent(f, r);
  f("Objects", r.Objects, r.ObjectsNum);
  f("AlgName", r.AlgName);
  f("ObjectType", r.ObjectType);
  f.ifPresent("Image", r.Image);
  f("AlarmId", r.AlarmId);
  f("ObjectTypeID", r.ObjectTypeID);
  f("AlgId", r.AlgId);
}

void Map(Fields f, DEV_EVENT_SAME_OBJECT_SEARCH_COUNT_INFO& r) {
  MapEvent(f, r);
  f("Objects", r.Objects, r.ObjectsNum);
  f("AlgName", r.AlgName);
  f("ObjectType", r.ObjectType);
  f("ObjectTypeID", r.ObjectTypeID);
  f("AlarmId", r.AlarmId);
  f("Image", r.Image);
  if (!f["Image"].has("IndexInData")) r.Image.IndexInData = 0;
  f("AlgId", r.AlgId);
}

void Map(Fields f, DEV_EVENT_RULE_CORRELATION_ALARM_INFO& r) {
  MapEvent(f, r);
  f("Sequence", r.Sequence);
  f("Objects", r.Objects, r.ObjectsNum);
  f("AlarmID", r.AlarmID);
  f("SceneImage", r.SceneImage);
}

static void Map(Fields f, DEV_EVENT_PERSON_SPACE_TRACK_INFO::Track::Candidate& r) {
  f.ifPresent("Person", r.Person);
  f("Similarity", r.Similarity);
}

static void Map(Fields f, DEV_EVENT_PERSON_SPACE_TRACK_INFO::Track::Camera& r) {
  f("ChannelCode", r.ChannelCode);
  f("CameraId", r.CameraId);
}

static void Map(Fields f, DEV_EVENT_PERSON_SPACE_TRACK_INFO::Track& r) {
  f("ObjectID", r.ObjectID);
  f("FusionId", r.FusionId);
  f.all("TrackPoint", r.TrackPoint);
  f("CameraId", r.CameraId);
  f("Candidates", r.Candidates, r.CandidatesNum);
  f("FaceImage", r.FaceImage);
  f("HumanImage", r.HumanImage);
  f("ChannelCode", r.ChannelCode);
  if (f.has("UTC")) MapUtcSeconds(f["UTC"], r.UTC);
  f("ActionType", r.ActionType);
  f("ActiveChannels", r.ActiveChannels, r.ActiveChannelsNum);
}

void Map(Fields f, DEV_EVENT_PERSON_SPACE_TRACK_INFO& r) {
  MapEvent(f, r);
  f("MapID", r.MapID);
  f.all("Objects", r.Objects);
  f("ObjectNum", r.ObjectNum);
}

void Map(Fields f, DEV_EVENT_AUDIO_ANALYSIS_INFO& r) {
  MapEvent(f, r);
  f("TargetType", r.TargetType);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

static void Map(Fields f, DEV_EVENT_VISION_LANG_MODEL_DETECTION_INFO::Vector& r) {
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("FeatureVersion", r.FeatureVersion);
  f("FeatureEnc", r.FeatureEnc);
}

void Map(Fields f, DEV_EVENT_VISION_LANG_MODEL_DETECTION_INFO& r) {
  MapEvent(f, r);
  f("Sequence", r.Sequence);
  f("FrameSequence", r.FrameSequence);
  f("AlarmId", r.AlarmId);
  f("AlgId", r.AlgId);
  f("AlgName", r.AlgName);
  f("RuleID", r.RuleID);
  f("FeatureVectors", r.FeatureVectors, r.FeatureVectorsNum);
  f("Image", r.Image);
}

static void Map(Fields f, DEV_EVENT_SMART_MOTION_EQUIPMENT_INFO::Equipment& r) {
  f("Rect", r.Rect);
  f["Image"]("IndexInData", r.ImageIndexInData, -1);
  f.inRange("MotionStatus", r.MotionStatus, 1, 2, 0);
  f("AlarmRegionId", r.AlarmRegionId);
}

void Map(Fields f, DEV_EVENT_SMART_MOTION_EQUIPMENT_INFO& r) {
  MapEvent(f, r);
  f("Object", r.Object, r.ObjectNum);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

void Map(Fields f, NET_DEV_EVENT_TARGET_PROPORTION_INFO& r) {
  MapEvent(f, r);
  f("RuleID", r.RuleID);
  f("Ratio", r.Ratio);
  f("Level", r.Level);
  f("Objects", r.Objects, r.ObjectsNum);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

void Map(Fields f, NET_DEV_EVENT_OPEN_ALG_ARRANGE_INFO& r) {
  MapEvent(f, r);
  f("RuleID", r.RuleID);
  f("Objects", r.Objects, r.ObjectsNum);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

void Map(Fields f, DEV_EVENT_PUBLIC_SECURITY_ABNORMAL_INFO& r) {
  MapEvent(f, r);
  f("RuleID", r.RuleID);
  f("Humans", r.Humans, r.HumansNum);
  f("PublicSecurityAbnormalType", r.PublicSecurityAbnormalType);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
  f["HumanImage"]("IndexInData", r.HumanImageIndexInData, -1);
}

void Map(Fields f, DEV_EVENT_PATROL_TASK_FAILURE_INFO& r) {
  MapEvent(f, r);
  f("PresetNo", r.PresetNo);
  f("Error", r.Error);
  f("TaskID", r.TaskID);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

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

void Map(Fields f, DEV_EVENT_INTELLI_TASK_CUSTOM_INFO& r) {
  MapEvent(f, r);
  f("AlarmID", r.AlarmID);
  f("FlowTaskInfo", r.FlowTaskInfo);
}

extern const Rows<EventType> AnalysisTaskEvents = {
    {1138, TypeOf<DEV_EVENT_SAME_OBJECT_SEARCH_DETECT_INFO>},
    {1152, TypeOf<DEV_EVENT_SAME_OBJECT_SEARCH_COUNT_INFO>},
    {1174, TypeOf<DEV_EVENT_RULE_CORRELATION_ALARM_INFO>},
    {1189, TypeOf<DEV_EVENT_PERSON_SPACE_TRACK_INFO>},
    {1208, TypeOf<DEV_EVENT_AUDIO_ANALYSIS_INFO>},
    {1210, TypeOf<DEV_EVENT_VISION_LANG_MODEL_DETECTION_INFO>},
    {1215, TypeOf<DEV_EVENT_SMART_MOTION_EQUIPMENT_INFO>},
    {1218, TypeOf<NET_DEV_EVENT_TARGET_PROPORTION_INFO>},
    {1219, TypeOf<NET_DEV_EVENT_OPEN_ALG_ARRANGE_INFO>},
    {1222, TypeOf<DEV_EVENT_PUBLIC_SECURITY_ABNORMAL_INFO>},
    {1223, TypeOf<DEV_EVENT_PATROL_TASK_FAILURE_INFO>},
    {1225, TypeOf<DEV_EVENT_INTELLI_TASK_CUSTOM_INFO>},
};

}  // namespace Quorin
