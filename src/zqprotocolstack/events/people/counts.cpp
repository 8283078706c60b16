#include "zqprotocolstack/events/people/counts.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_NUMBERSTAT_INFO& r) {
  MapSceneEvent(f, r);
  f("Number", r.Number);
  f("UpperLimit", r.UpperLimit);
  f("EnteredNumber", r.EnteredNumber);
  f("ExitedNumber", r.ExitedNumber);
  f("IsCompliant", r.IsCompliant);
  f("Type", r.Type, ",EnterOver,ExitOver,InsideOver,PassOver");
  f("PassedNumber", r.PassedNumber);
}

static void Map(Fields f, NET_EVENT_MANNUM_DETECTION_INFO_EX& r) {
  f("RelatedChannels", r.RelatedChannels, r.RelatedChannelsNum);
}

static void Map(Fields f, DEV_EVENT_MANNUM_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("ManList", r.ManList, r.ManListNum);
  f("PrevNumber", r.PrevNumber);
  f("CurrentNumber", r.CurrentNumber);
  f("RuleName", r.RuleName);
  f.inRange("DetectType", r.DetectType, 0, 8, -1);
  f("AlertNum", r.AlertNum);
  f("AlarmType", r.AlarmType);
  Map(f, r.Extension);
}

static void Map(Fields f, DEV_EVENT_STAY_ALONE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  const Fields human = f["Human"];
  human("BoundingBox", r.Human.BoundingBox);
  human("ObjectID", r.Human.ObjectID);
  human("SerialUUID", r.Human.SerialUUID);
  f("HumanAttributes", r.HumanAttributesEx);
  f.ifPresent("HumanAttributes", r.HumanAttributes);
  f("HumanImage", r.HumanImage);
  f("FaceImage", r.FaceImage);
  f("FaceSceneImage", r.FaceSceneImage);
  f.ifPresent("FaceAttributes", r.FaceAttributes);
}

static void Map(Fields f, DEV_EVENT_MULTI_MAN_NUM_DETECTION_INFO::Region& r) {
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

static void Map(Fields f, DEV_EVENT_MULTI_MAN_NUM_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Info", r.Info, r.InfoNum);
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

static void Map(Fields f, DEV_EVENT_ACTION_COUNT_INFO& r) {
  MapSceneEvent(f, r);
  f("AlgorithmName", r.AlgorithmName);
  f("AlarmID", r.AlarmID);
  f("ActionName", r.ActionName);
  f("ActionCount", r.ActionCount);
}

static void Map(Fields f, DEV_EVENT_POSE_EXCEPTION_NUM_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("PostureType", r.PostureType, r.PostureTypeNum, "Unknown,Lying,Upright,Bend,SitGround,SitChair");
}

static void Map(Fields f, DEV_EVENT_PERSONNEL_CATEGORY_COUNT_INFO::Category& r) {
  f("Type", r.Type);
  f("TotalNum", r.TotalNum);
}

static void Map(Fields f, DEV_EVENT_PERSONNEL_CATEGORY_COUNT_INFO& r) {
  MapSceneEvent(f, r);
  const Fields sceneImage = f["SceneImage"];
  sceneImage("IndexInData", r.SceneImageIndexInData, -1);
  sceneImage("Offset", r.SceneImageOffset);
  sceneImage("Length", r.SceneImageLength);
  f("PersonInfo", r.PersonInfo, r.PersonInfoNum);
}

extern const Rows<EventType> CountEvents = {
    {"NumberStat", TypeOf<DEV_EVENT_NUMBERSTAT_INFO>},
    {"ManNumDetection", TypeOf<DEV_EVENT_MANNUM_DETECTION_INFO>},
    {"GenerateGraphDetection", SceneOnly<DEV_EVENT_GENERATEGRAPH_INFO>},
    {"StayAloneDetection", TypeOf<DEV_EVENT_STAY_ALONE_DETECTION_INFO>},
    {"PersonnelCoexistence", SceneOnly<DEV_EVENT_PERSONNEL_COEXISTENCE_INFO>},
    {"MultiManNumDetection", TypeOf<DEV_EVENT_MULTI_MAN_NUM_DETECTION_INFO>},
    {"ActionCount", TypeOf<DEV_EVENT_ACTION_COUNT_INFO>},
    {"PoseExceptionNumDetection", TypeOf<DEV_EVENT_POSE_EXCEPTION_NUM_DETECTION_INFO>},
    {"PersonnelCategoryCount", TypeOf<DEV_EVENT_PERSONNEL_CATEGORY_COUNT_INFO>},
};

}  // namespace Quorin
