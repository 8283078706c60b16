#include "zqprotocolstack/stream/staff.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

void Map(Fields f, RequestingLeave& r) {
  MapEvent(f, r);
  f("Type", r.Type);
  f("UserID", r.UserID);
  f("UserName", r.UserName);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
}

void Map(Fields f, ReqWorkTimeCalc& r) {
  MapEvent(f, r);
  f("UserID", r.UserID);
  f("UserName", r.UserName);
  f("Type", r.Type, -1);
  f("OverTime", r.OverTime);
  f("CurrentTime", r.CurrentTime);
  f("WorkStartTime", r.WorkStartTime);
}

void Map(Fields f, UWOperateInfo& r) {
  MapEvent(f, r);
  f("ResultCode", r.ResultCode, -1);
  f("Message", r.Message);
  f("AdminID", r.AdminID);
  f("StaffID", r.StaffID);
}

extern const Rows<AlarmType> StaffAlarms = {
    {13533, TypeOf<ReqWorkTimeCalc>},
    {13565, TypeOf<UWOperateInfo>},
    {13571, TypeOf<RequestingLeave>},
};

}  // namespace Quorin::Stream
