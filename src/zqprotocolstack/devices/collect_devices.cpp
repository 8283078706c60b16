#include "zqprotocolstack/devices/collect_devices.h"

namespace Quorin {

void Map(Fields f, NET_IN_COLLECT_DEVICE_BODY_INFO& r) { f("SlotBodyIndex", r.nSlotBodyIndex, r.nSlotBodyNum); }

static void Map(Fields f, NET_COLLECT_DEVICE_BODY& r) {
  f("Exist", r.bExist);
  f("SlotNum", r.nSlotNum);
}
void Map(Fields f, NET_OUT_COLLECT_DEVICE_BODY_INFO& r) { f("BodyInfo", r.stuBody, r.nBodyNum); }

static void Map(Fields f, NET_COLLECT_DEVICE_SLOT_ID& r) {
  f("SlotBodyIndex", r.nSlotBodyIndex);
  f("SlotIndex", r.nSlotIndex);
}
void Map(Fields f, NET_IN_COLLECT_DEVICE_INFO& r) { f("SlotID", r.stuSlotID, r.nSlotNum); }

static void Map(Fields f, NET_COLLECT_FILE_INFO& r) {
  f("FileTotal", r.nFileTotal);
  f("FileOkCounts", r.nFileOkCounts);
  f("FileFailCounts", r.nFileFailCounts);
  f("FileTotalLength", r.nFileTotalLength);
  f("FileOkTotalLength", r.nFileOkTotalLength);
  f("FileFailTotalLength", r.nFileFailTotalLength);
}
void Map(Fields f, NET_COLLECT_DEVICE_SLOT& r) {
  f("SlotID", r.stuSlotID);
  f("State", r.nState);
  f("PriorityCollectEnable", r.bPriorityCollectEnable);
  f("CollectBindwith", r.nCollectBindwith);
  f("Lock", r.nLock);
  const Fields device = f["DeviceInfo"];
  device("Serial", r.szSerial);
  device("Name", r.szName);
  device("Battery", r.nBattery);
  f("LoginTryCount", r.nLoginTryCount);
  f("LoginLockLeftSeconds", r.nLoginLockLeftSeconds);
  f["UpgradeInfo"]("Process", r.nUpgradeProcess);
  f("VideoFileInfo", r.stuVideoFile);
  f("AudioFileInfo", r.stuAudioFile);
  f("PicFileInfo", r.stuPicFile);
}
void Map(Fields f, NET_OUT_COLLECT_DEVICE_INFO& r) { f("SlotInfo", r.stuSlot, r.nSlotNum); }

void Map(Fields f, NET_OUT_COLLECT_DEVICE_AVAILABLE_MOBILE& r) { f("Count", r.nCount); }

}  // namespace Quorin
