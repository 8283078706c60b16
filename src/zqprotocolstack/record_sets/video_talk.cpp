#include "zqprotocolstack/record_sets/video_talk.h"

#include "Mapping/short_and_long.h"
#include "zqprotocolstack/record_sets/record_fields.h"

namespace Quorin {

void Map(Fields f, VideoTalkLogInfo& r) {
  if (f.reading()) {
    f("RecNo", r.RecNo);
    const Fields offline = f["OfflineCall"];
    r.OfflineCall = offline.asInt();
    if (uint32_t(r.OfflineCall) > 1) r.OfflineCall = 255;
    if (offline.isNull()) r.OfflineCall = -1;
    f("CreateTimeRealUTC", r.CreateTimeRealUTC);
  }
  MapUtcSeconds(f["CreateTime"], r.CreateTime);
  f("CallType", r.CallType, AnyCase("Unknown,Incoming,Outgoing"));
  f("EndState", r.EndState, AnyCase("Unknown,Missed,Received"));
  f("PeerNumber", r.PeerNumber);
  f("PeerType", r.PeerType, AnyCase("Unknown,VTO,VTH,VTS"));
  f("LocalNumber", r.LocalNumber);
  f("TalkTime", r.TalkTime);
  f("MessageTime", r.MessageTime);
  f("PicturePath", r.PicturePath);
}

// Reads a string or a number of seconds; writes a string.
static void MapTextOrSeconds(Fields f, DateTime& r) {
  if (f.writing() || f.isNull() || f.isString()) Map(f, r);
  else MapUtcSeconds(f, r);
}

// VideoTalkState is read as a number, but written as a name.
void Map(Fields f, RegistarUserStateInfo& r) {
  const Fields talk = f["VideoTalkState"];
  if (f.reading()) {
    f("RecNo", r.RecNo);
    if (f["Online"].isBool() || f["Online"].isInt()) f("Online", r.Online);
    r.VideoTalkState = talk.asIntIn(0, 5, -1) + 1;
    f.inRange("MonitorState", r.MonitorState, 0, 2, 3);
  } else {
    f("Online", r.Online);
    talk.name(r.VideoTalkState, Names("Unknown,Idle,Calling,Ringing,Previewing,LeavingMessage,Talking").omitUnnamed());
  }
  MapUtcSeconds(f["CreateTime"], r.CreateTime);
  f("UserID", r.UserID);
  f("Address", r.Address);
  f("Port", r.Port);
  MapTextOrSeconds(f["OnlineTime"], r.OnlineTime);
  MapTextOrSeconds(f["OfflineTime"], r.OfflineTime);
  f("DevType", r.DevType, AnyCase("Unknown,DigitVTH,AnalogVTH,DigitVTO,AnalogVTO").omitUnnamed());
  MapYesNo(f["SupportLock"], r.SupportLock);
}

void Map(Fields f, VideoTalkContactInfo& r) {
  if (f.reading()) f("RecNo", r.RecNo);
  MapUtcSeconds(f["CreateTime"], r.CreateTime);
  f("FirstName", r.FirstName);
  f("FamilyName", r.FamilyName);
  f("VTShortNumber", r.VTShortNumber);
  f("VTMiddleNumber", r.VTMiddleNumber);
  f("VTLongNumber", r.VTLongNumber);
  f("VTNetAddress", r.VTNetAddress);
  f("VTOPosition", r.VTOPosition);
  if (f.reading() || r.VTSlaveBindMode == 1 || r.VTSlaveBindMode == 2) f.plusOne("VTSlaveBindMode", r.VTSlaveBindMode);
  if (f.reading() && uint32_t(r.VTSlaveBindMode) > 2) r.VTSlaveBindMode = 0;
  f("VTSlaveAddress", r.VTSlaveAddress);
  MapShortAndLongFlagged(f, "Nickname", r.Nickname, r.NicknameEx, r.UseNicknameEx);
  if (f.reading() && r.NicknameEx[0]) f.ifPresent("NickName", r.Nickname);
  else if (f.has("NickName")) MapShortAndLong(f, "NickName", r.Nickname, r.NicknameEx, r.UseNicknameEx);
  f("Notes", r.Notes);
  f("Type", r.Type, ",VTH,VTO,VTS");
  f("RegisterType", r.RegisterType, "Unknown,public,local");
  f("VTHPassword", r.VTHPassword);
  f("VTOBuilding", r.VTOBuilding);
  f("VTOUnit", r.VTOUnit);
  f("GroupNumber", r.GroupNumber);
  f("VTSlaveId", r.VTSlaveId);
  f("VTSlavePort", r.VTSlavePort);
  if (f.has("MemberNames")) f.orEmptyList("MemberNames", r.MemberNames, r.MemberNamesNum);
}

}  // namespace Quorin
