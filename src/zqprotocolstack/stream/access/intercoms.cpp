#include "zqprotocolstack/stream/access/intercoms.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, Invite& r) {
  MapEvent(f, r);
  f("Caller", r.Caller, ",Platform,Leader,Security");
  f("CallID", r.CallID);
  f("Level", r.Level);
  const Fields device = f["RemoteDevice"];
  device("Address", r.Address);
  device("Port", r.Port);
  device("ProtocolType", r.ProtocolType, AnyCase(",HIKVISION"));
  device("UserName", r.UserName);
  device("Password", r.Password);
}

static void Map(Fields f, VTSCallingState& r) {
  MapEvent(f, r);
  f("Time", r.Time);
  f("State", r.State, ",Answer,HangUp,Missed");
  f("DevID", r.DevID);
  f("DevIP", r.DevIP);
}

static void Map(Fields f, Hangup& r) {
  MapEvent(f, r);
  f("RoomNo", r.RoomNo);
  f("Caller", r.Caller);
}

static void Map(Fields f, TelephoneCheck& r) {
  MapEvent(f, r);
  f("Action", r.Action, ",ComeIn,ComeOut");
  f("Telephone", r.Telephone);
}

static void Map(Fields f, VTStateUpdate& r) {
  MapEvent(f, r);
  f("State", r.State, ",Busy,Idle");
  f("LongNumber", r.LongNumber);
}

static void Map(Fields f, CallNoAnswered& r) {
  MapEvent(f, r);
  f("CallID", r.CallID);
}

static void Map(Fields f, DoorBell& r) {
  MapEvent(f, r);
  f("SN", r.SN);
}

static void Map(Fields f, VideoTalkPath& r) {
  MapEvent(f, r);
  f("SrcDevID", r.SrcDevID);
  f("DstDevID", r.DstDevID);
}

static void Map(Fields f, VTHConflict::Slave& r) {
  f("SlaveMac", r.SlaveMac);
  f("SlaveId", r.SlaveId);
  f("SlavePort", r.SlavePort);
}

static void Map(Fields f, VTHConflict& r) {
  MapEvent(f, r);
  f("ConflictInfo", r.ConflictInfo, r.ConflictInfoNum);
  f("VTNCNum", r.VTNCNum);
  f("VTHNum", r.VTHNum);
}

static void Map(Fields f, CancelCall& r) {
  MapEvent(f, r);
  f("CallID", r.CallID);
}

static void Map(Fields f, VideoTalk& r) {
  MapEvent(f, r);
  f("LocalID", r.LocalID);
  f("RemoteID", r.RemoteID);
  f("Type", r.Type, ",Invite,Ring,Answer,Hangup");
  f("Time", r.Time);
  f("IP", r.IP);
}

static void Map(Fields f, SIPRegisterResult& r) {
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

static void Map(Fields f, PhoneCalling& r) {
  MapEvent(f, r);
  f("NetcardName", r.NetcardName);
  f("Phonenum", r.Phonenum);
}

extern const Rows<AlarmType> IntercomAlarms = {
    {"Invite", TypeOf<Invite>},
    {"VTSCallingState", TypeOf<VTSCallingState>},
    {"Hangup", TypeOf<Hangup>},
    {"IgnoreInvite", EventOnly<IgnoreInvite>},
    {"TelephoneCheck", TypeOf<TelephoneCheck>},
    {"VTStateUpdate", TypeOf<VTStateUpdate>},
    {"CallNoAnswered", TypeOf<CallNoAnswered>},
    {"DoorBell", TypeOf<DoorBell>},
    {"VideoTalkPath", TypeOf<VideoTalkPath>},
    {"VTHConflict", TypeOf<VTHConflict>},
    {"CancelCall", TypeOf<CancelCall>},
    {"VideoTalk", TypeOf<VideoTalk>},
    {"SIPRegisterResult", TypeOf<SIPRegisterResult>},
    {"PhoneCalling", TypeOf<PhoneCalling>},
    {"InviteTimeout", EventOnly<InviteTimeout>},
};

}  // namespace Quorin::Stream
