#include "config/access/phone.h"

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, CFG_DEV_LIST_DEVICE_INFO& r) {
  f("DevType", r.szDevType);
  f("DevName", r.szDevName);
  f("IP", r.szIP);
  f("Port", r.nPort);
  f.wholeOrEmpty("UserName", r.szUserName);
  f.wholeOrEmpty("PassWord", r.szPassWord);
  f("DevID", r.szDevID);
  f("ParentID", r.szParentID);
}

// A reply may contain a single device in place of an array.
static bool Map(Fields f, CFG_DEV_LIST_INFO& r) {
  f.preserve(r.pstuDevs, r.nMaxDevNum);
  if (!r.pstuDevs || r.nMaxDevNum == 0 || (f.writing() && r.nMaxDevNum < 0)) return false;
  f.createList();
  const bool single = f.reading() && !f.isArray();
  // A single device is an object, which has no f[0]: mapping f[0] empties the caller's array before the device is read
  // into it.
  (single ? f[0] : f).callersArrayWithAdded(nullptr, r.pstuDevs, r.nMaxDevNum, r.nRetDevNum);
  if (f.writing()) return true;
  r.nRetDevNum = single ? 1 : int32_t(f.size());
  if (single && r.nMaxDevNum > 0) f.readInto(r.pstuDevs, TypeOf<CFG_DEV_LIST_DEVICE_INFO>);
  return true;
}
static uint32_t MapDevices(Fields f, const Records& records) { return records.map(0, f) ? 1 : Failed; }

static void Map(Fields f, CFG_VT_TIME_LIMIT_INFO& r) {
  f("MaxRingingTime", r.nMaxRingingTime);
  f("MaxConnectingTime", r.nMaxConnectingTime);
  f("MaxLeaveWordTime", r.nMaxLeaveWordTime);
}

static void Map(Fields f, CFG_VIDEO_TALK_PHONE_GENERAL_INFO& r) {
  f("RingFile", r.szRingFile);
  f("RingVolume", r.nRingVolume);
  f("TalkVolume", r.nTalkVolume);
  f("DisableRingStartTime", r.stuDisableRingStartTime);
  f("DisableRingEndTime", r.stuDisableRingEndTime);
  f.all("TimeLimit", r.stuTimeLimit);
  f("MaxMonitorTime", r.nMaxMonitorTime);
  f("MaxRecordTime", r.nMaxRecordTime);
  f("SnapEnable", r.bSnapEnable);
  f("RingSoundEnable", r.bRingSoundEnable);
  f("VthRingFile", r.szVthRingFile);
  f("VthRingVolume", r.nVthRingVolume);
  f("LeaveMsgSoundEnable", r.bLeaveMsgSoundEnable);
  f("SilenceEnable", r.bSilenceEnable);
  f("MaxMonitorIPCTime", r.nMaxMonitorIPCTime);
  f("ReviseTime", r.nReviseTime);
  f("TalkRecordUpload", r.bTalkRecordUpload);
  f("SnapShotCount", r.nSnapShotCount);
  f("RemoteControl", r.bRemoteControl);
  f("LeaveMessageEnable", r.bLeaveMessageEnable);
  f("LeaveMessageUpload", r.bLeaveMessageUpload);
  f("LocalVideoEnable", r.bLocalVideoEnable);
  f("PublishInfoOverlayingEnable", r.bPublishInfoOverlayingEnable);
}

// Maps a flag whose key may end in a space. Reading prefers the key with the space, and writing writes both keys.
static void MapSwitch(Fields f, const char* key, const char* withBlank, Bool& on) {
  if (f.writing() || !f.has(withBlank)) f(key, on);
  if (f.has(withBlank)) f(withBlank, on);
}

static void Map(Fields f, CFG_VT_AUTO_ANSWER_INFO& r) {
  MapSwitch(f, "Enable", "Enable ", r.bEnable);
  f("InviteNumberList", r.szInviteNumberList, r.nInviteNumberListNum);
}

static void Map(Fields f, CFG_VIDEO_TALK_PHONE_BASIC_INFO& r) {
  f("AlarmOutputEnable ", r.bAlarmOutputEnable);  // the space at the end belongs to the key
  MapSwitch(f, "NoAnswerTransferPlatformEnable", "NoAnswerTransferPlatformEnable ", r.bNoAnswerTransferPlatformEnable);
  MapSwitch(f, "EachCallEnable", "EachCallEnable ", r.bEachCallEnable);
  f("AutoAnswer", r.stuAutoAnswer);
  f("VTOCallSoundEnable", r.bVTOCallSoundEnable);
  f("VTOCallSound", r.szVTOCallSound);
  f("EnableCall", r.bEnableCall);
}

constexpr ParseRules PhoneRules{
    .ifMissing = ParseRules::SucceedsWithoutLength, .ifOtherType = ParseRules::ReadsAnyway, .mayBeArray = false};

static void Map(Fields f, CallForwardConfig& r) {
  f("AlwaysForwardEnable", r.AlwaysForwardEnable);
  f("AlwaysForwardNumber", r.AlwaysForwardNumber);
  f("BusyForwardEnable", r.BusyForwardEnable);
  f("BusyForwardNumber", r.BusyForwardNumber);
  f("NoAnswerForwardEnable", r.NoAnswerForwardEnable);
  f("NoAnswerForwardNumber", r.NoAnswerForwardNumber);
}

static void Map(Fields f, VTOCallInfoConfig& r) {
  f("MainVtoIP", r.MainVtoIP);
  f("GroupCallEnable", r.GroupCallEnable);
  f("ManagerNumber", r.ManagerNumber);
  f("UrgentNumber", r.UrgentNumber);
  f["CallVTSEnable"]("TimeSection", r.CallVTSEnable);
  f("MaxExtensionIndex", r.MaxExtensionIndex);
  f("RoomRule", r.RoomRule, ",Serial,Noserial");
  f("MulticastEnable", r.MulticastEnable);
}

extern const Rows<Command> PhoneCommands = {
    Row<CFG_DEV_LIST_INFO>(
        "DevList", {.clears = ParseRules::AllButCallersMembers, .ifOtherType = ParseRules::SucceedsWithoutLength},
        UnclearedText, MapDevices),
    Row<CFG_VIDEO_TALK_PHONE_GENERAL_INFO>("VideoTalkPhoneGeneral", PhoneRules, NullForShort),
    Row<CFG_VIDEO_TALK_PHONE_BASIC_INFO>("VideoTalkPhoneBasic", PhoneRules, NullForShort),
    TableRow<CallForwardConfig>("CallForward", Holds::Many),
    TableRow<VTOCallInfoConfig>("VTOCallInfo"),
};

}  // namespace Quorin
