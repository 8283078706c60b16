#include "zqprotocolstack/record_sets/video_talk.h"

#include "zqprotocolstack/record_sets/record_fields.h"

namespace Quorin {

void Map(Fields f, VideoTalkLogInfo& r) {
  if (f.reading()) {
    f.ifPresent("RecNo", r.RecNo);
    const Fields offline = f["OfflineCall"];
    r.OfflineCall = offline.isNull() ? -1 : uint32_t(offline.asInt()) > 1 ? 255 : offline.asInt();
    f.ifPresent("CreateTimeRealUTC", r.CreateTimeRealUTC);
  }
  if (f.has("CreateTime")) MapUtcSeconds(f["CreateTime"], r.CreateTime);
  f("CallType", r.CallType, AnyCase("Unknown,Incoming,Outgoing"));
  f("EndState", r.EndState, AnyCase("Unknown,Missed,Received"));
  f.ifPresent("PeerNumber", r.PeerNumber);
  f("PeerType", r.PeerType, AnyCase("Unknown,VTO,VTH,VTS"));
  f.ifPresent("LocalNumber", r.LocalNumber);
  f.ifPresent("TalkTime", r.TalkTime);
  f.ifPresent("MessageTime", r.MessageTime);
  f.ifPresent("PicturePath", r.PicturePath);
}

static void MapTextOrSeconds(Fields f, DateTime& r) {  // writes the text
  if (f.writing() || f.isNull() || f.isString()) Map(f, r);
  else MapUtcSeconds(f, r);
}

// The talk state is told as a number, and by its name to the device.
void Map(Fields f, RegistarUserStateInfo& r) {
  const Fields talk = f["VideoTalkState"];
  if (f.reading()) {
    f.ifPresent("RecNo", r.RecNo);
    if (f["Online"].isBool() || f["Online"].isInt()) f("Online", r.Online);
    r.VideoTalkState = talk.isInt() && uint32_t(talk.asInt()) < 6 ? talk.asInt() + 1 : 0;
    f.inRange("MonitorState", r.MonitorState, 0, 2, 3);
  } else {
    f("Online", r.Online);
    talk.name(r.VideoTalkState, Names("Unknown,Idle,Calling,Ringing,Previewing,LeavingMessage,Talking").omitOthers());
  }
  if (f.has("CreateTime")) MapUtcSeconds(f["CreateTime"], r.CreateTime);
  f.ifPresent("UserID", r.UserID);
  f.ifPresent("Address", r.Address);
  f.ifPresent("Port", r.Port);
  MapTextOrSeconds(f["OnlineTime"], r.OnlineTime);
  MapTextOrSeconds(f["OfflineTime"], r.OfflineTime);
  f("DevType", r.DevType, AnyCase("Unknown,DigitVTH,AnalogVTH,DigitVTO,AnalogVTO").omitOthers());
  MapYesNo(f["SupportLock"], r.SupportLock);
}

void Map(Fields f, VideoTalkContactInfo& r) {
  if (f.reading()) f.ifPresent("RecNo", r.RecNo);
  if (f.has("CreateTime")) MapUtcSeconds(f["CreateTime"], r.CreateTime);
  f.ifPresent("FirstName", r.FirstName);
  f.ifPresent("FamilyName", r.FamilyName);
  f.ifPresent("VTShortNumber", r.VTShortNumber);
  f.ifPresent("VTMiddleNumber", r.VTMiddleNumber);
  f.ifPresent("VTLongNumber", r.VTLongNumber);
  f.ifPresent("VTNetAddress", r.VTNetAddress);
  f.ifPresent("VTOPosition", r.VTOPosition);
  if (f.reading() || r.VTSlaveBindMode == 1 || r.VTSlaveBindMode == 2) f.plusOne("VTSlaveBindMode", r.VTSlaveBindMode);
  if (f.reading() && uint32_t(r.VTSlaveBindMode) > 2) r.VTSlaveBindMode = 0;
  f.ifPresent("VTSlaveAddress", r.VTSlaveAddress);
  if (f.has("Nickname")) {
    if (f.reading()) r.UseNicknameEx = true;
    if (r.UseNicknameEx) f("Nickname", r.NicknameEx);
    if (f.reading() || !r.UseNicknameEx) f("Nickname", r.Nickname);
  }
  if (f.writing() && r.UseNicknameEx) f("NickName", r.NicknameEx);
  else f.ifPresent("NickName", r.Nickname);
  f.ifPresent("Notes", r.Notes);
  f("Type", r.Type, ",VTH,VTO,VTS");
  f("RegisterType", r.RegisterType, "Unknown,public,local");
  f.ifPresent("VTHPassword", r.VTHPassword);
  f.ifPresent("VTOBuilding", r.VTOBuilding);
  f.ifPresent("VTOUnit", r.VTOUnit);
  f.ifPresent("GroupNumber", r.GroupNumber);
  f.ifPresent("VTSlaveId", r.VTSlaveId);
  f.ifPresent("VTSlavePort", r.VTSlavePort);
  if (f.has("MemberNames")) f.orEmpty("MemberNames", r.MemberNames, r.MemberNamesNum);
}

}  // namespace Quorin
