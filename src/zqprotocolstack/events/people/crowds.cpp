#include "zqprotocolstack/events/people/crowds.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_FLOWSTAT_INFO& r) {
  MapEvent(f, r);
  f("Left", r.Left);
  f("Right", r.Right);
  f("UpperLimit", r.UpperLimit);
}

static void Map(Fields f, DEV_EVENT_DENSITYDETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Unit", r.Unit);
  f("Value", r.Value);
}

static void Map(Fields f, QueueObjectInfo& r) {
  f("ObjectID", r.ObjectID);
  f("BoundingBox", r.BoundingBox);
  f("OriginalBoundingBox", r.OriginalBoundingBox);
  f("QueueDuration", r.QueueDuration);
}

static void Map(Fields f, DEV_EVENT_QUEUE_INFO& r) {
  MapSceneEvent(f, r);
  f.exactly("DetectLine", r.DetectLine);
  f("QueueDuration", r.QueueDuration);
  f("QueueNumber", r.QueueNumber);
}

static void Map(Fields f, StandingMan& r) {
  f("Center", r.Center);
  f("SerialUUID", r.SerialUUID);
  f("BoundingBox", r.BoundingBox);
}

static void Map(Fields f, DEV_EVENT_MANSTAND_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("ManList", r.ManList, r.ManListNum);
}

static void Map(Fields f, CrowdRegion& r) {
  f("RegionID", r.RegionID);
  f("PeopleNum", r.PeopleNum);
  f("Name", r.Name);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
}

static void Map(Fields f, CrowdRect& r) { f.all("Rect", r.Rect); }

static void Map(Fields f, DEV_EVENT_CROWD_DETECTION_INFO& r) {
  MapEvent(f, r);
  f("AlarmMask", r.AlarmMask);
  r.AlarmMask &= 3;
  f("CrowdList", r.Crowds, r.CrowdsNum);
  f("RegionList", r.Regions, r.RegionsNum);
  f["Extension"]("EventLongID", r.EventLongID);
  f("CrowdRectList", r.CrowdRects, r.CrowdRectsNum);
  f("GlobalPeopleNum", r.GlobalPeopleNum);
}

static void Map(Fields f, QueueRegionPoint& r) { Map(f, r.At); }

static void Map(Fields f, DEV_EVENT_QUEUESTAY_INFO& r) {
  MapSceneEvent(f, r);
  f.ifPresent("UTCMS", r.Common.UTC.Millisecond);
}

static void Map(Fields f, DEV_EVENT_QUEUENUM_INFO& r) {
  MapSceneEvent(f, r);
  f.ifPresent("UTCMS", r.Common.UTC.Millisecond);
  f("ManList", r.People, r.PeopleNum);
}

static void Map(Fields f, DEV_EVENT_CROWD_LEVEL_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("TriggerMode", r.TriggerMode, ",Adaptive,Custom");
  f("CrowdDetectNum", r.CrowdDetectNum);
  f("CrowdRankResult", r.CrowdRankResult);
  f("CrowdGroupName", r.CrowdGroupName);
}

extern const Rows<EventType> CrowdEvents = {
    {"FlowStat", TypeOf<DEV_EVENT_FLOWSTAT_INFO>},
    {"DensityDetection", TypeOf<DEV_EVENT_DENSITYDETECTION_INFO>},
    {"QueueDetection", TypeOf<DEV_EVENT_QUEUE_INFO>},
    {"NearDistanceDetection", SceneOnly<DEV_EVENT_NEAR_DISTANCE_DETECTION_INFO>},
    {"ManStandDetection", TypeOf<DEV_EVENT_MANSTAND_DETECTION_INFO>},
    {"LeHeadDetection", EventOnly<DEV_EVENT_LE_HEAD_DETECTION_INFO>},
    {"CrowdDetection", TypeOf<DEV_EVENT_CROWD_DETECTION_INFO>},
    {"DistanceDetection", SceneOnly<DEV_EVENT_DISTANCE_INFO>},
    {"QueueStayDetection", TypeOf<DEV_EVENT_QUEUESTAY_INFO>},
    {"QueueNumDetection", TypeOf<DEV_EVENT_QUEUENUM_INFO>},
    {"CrowdLevelDetection", TypeOf<DEV_EVENT_CROWD_LEVEL_DETECTION_INFO>},
};

}  // namespace Quorin
