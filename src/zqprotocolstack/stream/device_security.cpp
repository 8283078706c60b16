#include "zqprotocolstack/stream/device_security.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

void Map(Fields f, LoginFailure& r) {
  MapEvent(f, r);
  f("Error", r.Error);
  f("Type", r.Type);
  f("Address", r.Address);
  f("MACInfo", r.MACInfo);
  f("AlarmType", r.AlarmType, ",unauthorized access,security breaches");
  f("TimeZone", r.TimeZone);
  f("DSTTune", r.DSTTune);
}

void Map(Fields f, SafetyAbnormal& r) {
  MapEvent(f, r);
  f("ExceptionType", r.ExceptionType,
    ",NotAllowedIPLogin,NotAllowedTimeLogin,URLErrorOverLimit,SessionNumOverLimit,SessionIDErrorOverLimit,FDExhaustion,"
    "ExceptionProgramRun,AccountOrPwdErrorOverLimit,RootKitDetection,HideProcessDetection");
  f("Address", r.Address);
  f("AbnormalTime", r.AbnormalTime);
  f("User", r.User);
}

void Map(Fields f, Abnormallogin& r) { MapEvent(f, r); }

void Map(Fields f, SIPRegisterResult& r) {
  MapEvent(f, r);
  f("Success", r.Success);
  f("Date", r.Date);
  const Fields user = f["User"];
  user("ID", r.User.ID);
  user("IpAddr", r.User.IpAddr);
  user("Port", r.User.Port);
  user("Online", r.User.Online);
  user("DevType", r.User.DevType);
  user("VtoType", r.User.VtoType);
  user("UserAgent", r.User.UserAgent);
  user("GroupNbr", r.User.GroupNbr);
}

extern const Rows<AlarmType> DeviceSecurityAlarms = {
    {13457, TypeOf<SIPRegisterResult>},
    {13487, TypeOf<SafetyAbnormal>},
    {13502, TypeOf<Abnormallogin>},
    {13587, TypeOf<LoginFailure>},
};

}  // namespace Quorin::Stream
