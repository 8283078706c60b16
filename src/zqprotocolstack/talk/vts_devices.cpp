#include "zqprotocolstack/talk/vts_devices.h"

namespace Quorin {

static void Map(Fields f, NET_VTS_VTO_DETAIL& r) {
  f("Enable", r.bEnable);
  f("MiddleNumber", r.szMiddleNumber);
  f("MachineAddress", r.szMachineAddress);
  f("RingFile", r.szRingFile);
  f("RingVolume", r.dwRingVolume);
  f("RtspPort", r.dwRtspPort);
  f("LockNumber", r.dwLockNumber);
  f("UnlockDtmf1", r.szUnlockDtmf1);
  f("UnlockDtmf2", r.szUnlockDtmf2);
  f("LinkIPC", r.szLinkIPC);
  f("SN", r.szSN);
  f("VTOName", r.szVTOName);
  f("Type", r.szType);
}
static void Map(Fields f, NET_VTS_DEVICE_INFO& r) {
  f("DevType", r.emDevType, Names("VTO,VTA,VTS").from(1).omitUnnamed());
  f("AccessMode", r.emAccessMode, Names("IP,AutoReg").from(1).omitUnnamed());
  const Fields ip = f["IPMode"], detail = f["Detail"];
  ip("IP", r.szIP);
  ip("Port", r.dwPort);
  ip("Username", r.szUsername);
  ip("Password", r.szPassword);
  f["AutoRegMode"]("DevID", r.szDevID);
  detail("DevName", r.szDevName);
  detail("Model", r.szModel);
  detail("ParentID", r.szParentID);
  f("VTOInfoDetail", r.stuVTOInfoDetail);
}
static void Map(Fields f, NET_VTS_DEVICE_INDEX& r) {
  f("IP", r.szIP);
  f("ID", r.szID);
  f("Type", r.szType);
}
static void Map(Fields f, NET_VTS_DEVICE_UPDATE& r) {
  f("Index", r.stuIndex);
  f("InfoDetail", r.stuInfoDetail);
}
static void Map(Fields f, NET_VTS_NODE_INFO& r) {
  f("ID", r.szID);
  f("Name", r.szName);
  f("ParentID", r.szParentID);
}

void Map(Fields f, NET_IN_VTS_ADD_DEVICE& r) { f("AddInfo", r.stuDevices, r.nCount); }
void Map(Fields f, NET_IN_VTS_UPDATE_DEVICE& r) { f("UpdateInfo", r.stuUpdates, r.nCount); }
void Map(Fields f, NET_IN_VTS_REMOVE_DEVICE& r) { f("Index", r.stuIndexes, r.nCount); }

void Map(Fields f, NET_IN_VTS_FIND_DEVICE& r) {
  f("Type", r.szType);
  f("Offset", r.nOffset);
}
void Map(Fields f, NET_OUT_VTS_FIND_DEVICE& r) {
  f("Info", r.stuDevices, r.nCount);
  f("IsCompleted", r.bIsCompleted);
}

void Map(Fields f, NET_IN_VTS_GET_NODES& r) { f("Offset", r.nOffset); }
void Map(Fields f, NET_OUT_VTS_GET_NODES& r) {
  f("IsCompleted", r.bIsCompleted);
  f("Nodes", r.stuNodes, r.nCount);
}
void Map(Fields f, NET_IN_VTS_SET_NODES& r) {
  f("NodeInfo", r.stuNodes, r.nCount);
  f("NeedReset", r.bNeedReset);
}
void Map(Fields f, NET_OUT_VTS_SET_NODES& r) { f("ErrorCode", r.nErrorCode); }

void Map(Fields f, NET_IN_VTS_TRANSFER_RESULT& r) {
  f("Operator", r.nOperator);
  f("Result", r.bResult);
  f("ErrorInfo", r.szErrorInfo);
  f("SrcHostCode", r.szSrcHostCode);
  f("DestHostCode", r.szDestHostCode);
}

}  // namespace Quorin
