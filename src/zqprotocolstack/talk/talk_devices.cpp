#include "zqprotocolstack/talk/talk_devices.h"

#include "Mapping/short_and_long.h"

namespace Quorin {

static void Map(Fields f, NET_TALKDEV_CONDITION& r) {
  f("DevType", r.szDevType);
  f("MiddleNum", r.szMiddleNum);
  f("Node", r.szNode);
}

static void Map(Fields f, NET_TALKDEV_CONTACT_INFO& r) {
  f.preserve(r.pstuNickNameEx);
  f("FirstName", r.szFirstName);
  f("FamilyName", r.szFamilyName);
  f("VTShortNumber", r.szVTShortNumber);
  f("VTMiddleNumber", r.szVTMiddleNumber);
  f("VTLongNumber", r.szVTLongNumber);
  f("VTNetAddress", r.szVTNetAddress);
  f("VTOPosition", r.szVTOPosition);
  f("NickName", r.szNickName);
  f("Notes", r.szNotes);
  f("Type", r.szType);
  f("RegisterType", r.szRegisterType);
  f("VTHPassword", r.szVTHPassword);
  f("VTOBuilding", r.szVTOBuilding);
  f("VTOUnit", r.szVTOUnit);
  f("GroupNumber", r.szGroupNumber);
  f("Channel", r.dwChannel);
  f.orNull("Floors", r.szFloors, r.nFloorNum);
  f("LiftControlByVTH", r.bLiftControlByVTH);
  NET_TALKDEV_NICKNAME_EX* const longName = r.pstuNickNameEx;
  if (!longName || (f.writing() && !longName->bValid)) return;
  f("NickName", longName->szNickName);
  if (f.reading()) longName->bValid = true;
}

static void Map(Fields f, NET_TALKDEV_FRONT_INFO& r) {
  f("Enable", r.bEnable);
  f("Address", r.szAddress);
  f("Port", r.dwPort);
  f("Type", r.szType);
  f("MiddleNumber", r.szMiddleNumber);
  f("RingFile", r.szRingFile);
  f("RingVolume", r.dwRingVolume);
  f("RtspPort", r.dwRtspPort);
  f("UnlockDtmf1", r.szUnlockDtmf1);
  f("UnlockDtmf2", r.szUnlockDtmf2);
  f("Username", r.szUsername);
  f("Password", r.szPassword);
  f("LockNumber", r.dwLockNumber);
  f("LinkIPC", r.szLinkIPC);
  f("SN", r.szSN);
  MapShortAndLongFlagged(f, "MachineAddress", r.szMachineAddress, r.szMachineAddressEx, r.bMachineAddressExValid);
}

static void Map(Fields f, NET_TALKDEV_INFO& r) {
  f("Node", r.szNode);
  f("ContactInfo", r.stuContactInfo);
  f.plusOne("DevType", r.emDevType);
  f("FrontDevInfo", r.stuFrontDevInfo);
}

void Map(Fields f, NET_IN_START_FIND_TALKDEV& r) { f("Condition", r.stuCondition); }
void Map(Fields f, TalkDevSearch& r) {
  r.stuOut.dwSize = sizeof r.stuOut;
  f("Token", r.Token);
  f("Total", r.stuOut.dwTotal);
  f("Caps", r.stuOut.dwCaps);
}

static void Map(Fields f, NET_TALKDEV_RECORD& r) {
  f("RecNo", r.nRecNo);
  f(f.reading() ? "DevInfo" : "Info", r.stuInfo);
}
void Map(Fields f, NET_OUT_DO_FIND_TALKDEV& r) { f.callersArray("Info", r.pstuRecords, r.dwMaxCount, r.dwRetCount); }

void Map(Fields f, NET_TALKDEV_TASK_STATE& r) {
  f("TaskName", r.szTaskName);
  f("Index", r.nIndex);
  r.nErrorCode = f.has("ErrorCode") ? f["ErrorCode"].asUInt() + 1 : 0;
}

void Map(Fields f, NET_IN_INSERT_TALKDEV& r) { f("InsertInfo", r.stuInfo, r.nCount); }
void Map(Fields f, NET_IN_UPDATE_TALKDEV& r) { f("UpdateInfo", r.stuRecord, r.nCount); }
void Map(Fields f, NET_IN_REMOVE_TALKDEV& r) {
  f("RemoveInfo", r.dwRecNo, r.nCount);
  if (r.bUseCondition) f("RemoveCondition", r.stuCondition);
}
void Map(Fields f, NET_OUT_TALKDEV_BATCH& r) {
  f("FailCount", r.dwFailCount);
  f("FailCodes", r.dwFailCodes, r.nFailCodeNum);
}

}  // namespace Quorin
