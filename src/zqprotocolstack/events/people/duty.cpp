#include "zqprotocolstack/events/people/duty.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_LEAVE_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("TriggerMode", r.TriggerMode, ",NoPerson,Leave,Static,OutPersonLimit,NoMoving,OnTable");
  f.plusOne("State", r.State);
  f("UserName", r.UserName);
}

static void Map(Fields f, DEV_EVENT_SLEEP_DETECT_INFO& r) {
  MapSceneEvent(f, r);
  f("RuleType", r.RuleType, r.RuleTypeNum);
}

static void Map(Fields f, DEV_EVENT_PLAY_MOBILEPHONE_INFO& r) {
  MapSceneEvent(f, r);
  f["Custom"]("GPS", r.GPS);
  CopyRelatingVideos(f, r.RelatingVideoInfo, r.RelatingVideoInfoNum);
}

static void Map(Fields f, DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO::Image& r) {
  f.inRange("Type", r.Type, 0, 1, -1);
  f("Offset", r.Offset);
  f("Length", r.Length);
}

static void Map(Fields f, DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO& r) {
  MapEvent(f, r);
  f("UserName", r.UserName);
  f("ImageInfo", r.ImageInfo, r.ImageInfoNum);
}

static void Map(Fields f, DEV_EVENT_PATROL_TASK_FAILURE_INFO& r) {
  MapEvent(f, r);
  f("PresetNo", r.PresetNo);
  f("Error", r.Error);
  f("TaskID", r.TaskID);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

static void Map(Fields f, DEV_EVENT_MAN_LEAVING_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("DetectType", r.DetectType);
  f("PrevNumber", r.PrevNumber);
  f("CurrentNumber", r.CurrentNumber);
  f("ManList", r.ManList, r.ManListNum);
}

extern const Rows<EventType> DutyEvents = {
    {"LeaveDetection", TypeOf<DEV_EVENT_LEAVE_DETECTION_INFO>},
    {"PatrolDetection", TypeOf<DEV_EVENT_PATROL_INFO>},
    {"OnDutyDetection", TypeOf<DEV_EVENT_ONDUTY_INFO>},
    {"SleepDetect", TypeOf<DEV_EVENT_SLEEP_DETECT_INFO>},
    {"WalkAroundDetect", SceneOnly<DEV_EVENT_WALK_AROUND_DETECT_INFO>},
    {"PlayMobilephone", TypeOf<DEV_EVENT_PLAY_MOBILEPHONE_INFO>},
    {"SecurityInspectorLookAround", TypeOf<DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO>},
    {"SecurityInspectorLowerHead", TypeOf<DEV_EVENT_SECURITY_INSPECTOR_LOWER_HEAD_INFO>},
    {"SecurityInspectorTired", TypeOf<DEV_EVENT_SECURITY_INSPECTOR_TIRED_INFO>},
    {"SecurityInspectorYawn", TypeOf<DEV_EVENT_SECURITY_INSPECTOR_YAWN_INFO>},
    {"WorkCheck", EventOnly<DEV_EVENT_WORK_CHECK_INFO>},
    {"PersonPeccancy", EventOnly<DEV_EVENT_PERSON_PECCANCY_INFO>},
    {"PatrolTaskFailure", TypeOf<DEV_EVENT_PATROL_TASK_FAILURE_INFO>},
    {0x1000005, TypeOf<DEV_EVENT_MAN_LEAVING_DETECTION_INFO>},
};

}  // namespace Quorin
