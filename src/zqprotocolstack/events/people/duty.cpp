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
    {297, TypeOf<DEV_EVENT_LEAVE_DETECTION_INFO>},
    {342, TypeOf<DEV_EVENT_PATROL_INFO>},
    {343, TypeOf<DEV_EVENT_ONDUTY_INFO>},
    {670, TypeOf<DEV_EVENT_SLEEP_DETECT_INFO>},
    {671, SceneOnly<DEV_EVENT_WALK_AROUND_DETECT_INFO>},
    {768, TypeOf<DEV_EVENT_PLAY_MOBILEPHONE_INFO>},
    {884, TypeOf<DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO>},
    {885, TypeOf<DEV_EVENT_SECURITY_INSPECTOR_LOWER_HEAD_INFO>},
    {886, TypeOf<DEV_EVENT_SECURITY_INSPECTOR_TIRED_INFO>},
    {887, TypeOf<DEV_EVENT_SECURITY_INSPECTOR_YAWN_INFO>},
    {1132, EventOnly<DEV_EVENT_WORK_CHECK_INFO>},
    {1133, EventOnly<DEV_EVENT_PERSON_PECCANCY_INFO>},
    {1223, TypeOf<DEV_EVENT_PATROL_TASK_FAILURE_INFO>},
    {0x1000005, TypeOf<DEV_EVENT_MAN_LEAVING_DETECTION_INFO>},
};

}  // namespace Quorin
