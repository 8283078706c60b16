#include "zqprotocolstack/stream/people/duty.h"

#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, GuardDetect& r) {
  MapEvent(f, r);
  f("ID", r.ID, r.IDNum);
}

static void Map(Fields f, GuardInfoUpdate& r) {
  MapEvent(f, r);
  f("Type", r.Type, AnyCase(",OnGuard,OffGuard"));
  f("ID", r.ID, r.IDNum);
}

static void Map(Fields f, PatrolStatus& r) {
  MapEvent(f, r);
  f("Status", r.Status, ",Start,End,Fail");
}

static void Map(Fields f, SecurityInspectorOverTimeOnDuty& r) {
  MapEvent(f, r);
  f("UserName", r.UserName);
}

static void Map(Fields f, ReqWorkTimeCalc& r) {
  MapEvent(f, r);
  f("UserID", r.UserID);
  f("UserName", r.UserName);
  f("Type", r.Type, -1);
  f("OverTime", r.OverTime);
  f("CurrentTime", r.CurrentTime);
  f("WorkStartTime", r.WorkStartTime);
}

static void Map(Fields f, UWOperateInfo& r) {
  MapEvent(f, r);
  f("ResultCode", r.ResultCode, -1);
  f("Message", r.Message);
  f("AdminID", r.AdminID);
  f("StaffID", r.StaffID);
}

static void Map(Fields f, RequestingLeave& r) {
  MapEvent(f, r);
  f("Type", r.Type);
  f("UserID", r.UserID);
  f("UserName", r.UserName);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
}

static void Map(Fields f, PatrolTaskFailure& r) {
  MapEvent(f, r);
  f("PresetNo", r.PresetNo);
  f("Error", r.Error);
  f("TaskID", r.TaskID);
}

static void Map(Fields f, ManLeavingDetection& r) {
  MapSceneEvent(f, r);
  f("DetectType", r.DetectType);
  f("PrevNumber", r.PrevNumber);
  f("CurrentNumber", r.CurrentNumber);
  f("ManList", r.ManList, r.ManListNum);
}

extern const Rows<AlarmType> DutyAlarms = {
    {"GuardDetect", TypeOf<GuardDetect>},
    {"GuardInfoUpdate", TypeOf<GuardInfoUpdate>},
    {"PatrolStatus", TypeOf<PatrolStatus>},
    {"LeaveDetection", EventOnly<LeaveDetection>},
    {"AbnPostDetection", EventOnly<AbnPostDetection>},
    {"SecurityInspectorOverTimeOnDuty", TypeOf<SecurityInspectorOverTimeOnDuty>},
    {"SecurityInspectorNotConfirmPackage", TypeOf<SecurityInspectorNotConfirmPackage>},
    {"ReqWorkTimeCalc", TypeOf<ReqWorkTimeCalc>},
    {"WorkCheck", EventOnly<WorkCheck>},
    {"PersonPeccancy", EventOnly<PersonPeccancy>},
    {"UWOperateInfo", TypeOf<UWOperateInfo>},
    {"RequestingLeave", TypeOf<RequestingLeave>},
    {"PatrolTaskFailure", TypeOf<PatrolTaskFailure>},
    {"ManLeavingDetection", TypeOf<ManLeavingDetection>},
};

}  // namespace Quorin::Stream
