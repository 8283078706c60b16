#include "zqprotocolstack/system/upgrader.h"

#include "Json/value.h"
#include "Utils/log.h"

namespace Quorin {

void Map(Fields f, UpgradeAppendData& r) {
  f["length"].store(uint32_t(r.length));
  if (r.totalLength > 0) f("totalLength", r.totalLength);
}

void Map(Fields f, NET_OUT_UPGRADE_CHECK& r) {
  const Fields info = f["info"];
  info("State", r.State, "None,Regular,Emergency,Upgrading");
  info("OldVersion", r.OldVersion);
  info("NewVersion", r.NewVersion);
  info("Progress", r.Progress);
}

static void Map(Fields f, NET_UPGRADE_SERIAL_INFO& r) {
  MapFirmware(f, r);
  f("tag2", r.tag2);
}
bool Map(Fields f, NET_OUT_UPGRADE_SERIAL& r) {
  f("list", r.stuInfo, r.nInfoNum);
  return f.has("list") && f["list"].isArray();
}

void Map(Fields f, NET_OUT_UPGRADER_STATE& r) {
  f("State", r.State, UpgradeStateNames);
  f("Progress", r.Progress);
  f("File", r.File);
  f("File", r.FileEx);
}
void Map(Fields f, NET_OUT_UPGRADER_GET_STATE& r) {
  f("State", r.State, UpgradeStateNames);
  f("Progress", r.Progress);
  f("File", r.File);
}

void Map(Fields f, NET_OUT_UPGRADER_CAPS& r) {
  const Fields caps = f["Caps"];
  caps("OfflineTransfer", r.OfflineTransfer);
  caps("RemoteDownload", r.RemoteDownload);
  caps("Protocol", r.Protocol);
  caps.inRange("SupportExternDeviceUpgrade", r.SupportExternDeviceUpgrade, 0, 1, -1);
}

void Map(Fields f, NET_IN_UPGRADER_CHOOSE_CHIP& r) {
  f("chip", r.chip, ",Main,Sub,Geography,ExtendTank-N,ExternDevice,ExternDigitalSpeaker-N");
}

void Map(Fields f, NET_IN_UPGRADER_EXTERN_DEVICE_INFO& r) {
  f("UpgradeType", r.UpgradeType);
  f("FileLength", r.FileLength);
  f("CheckSumType", r.CheckSumType);
  f("CheckSum", r.CheckSum);
  f("SessionID", r.SessionID);
}

void Map(Fields f, NET_OUT_UPGRADER_CHIP_LIST& r) { f("list", r.szChips, r.nChipNum); }

void Map(Fields f, NET_IN_UPGRADER_INSTALL_APPEND_DATA& r) {
  f("totalLength", r.totalLength);
  f("length", r.length);
}

int CReqUpgradeInstance::Deserialize(const char* text, int length) {
  m_bNone = false;
  const int error = Instance::Deserialize(text, length);
  return m_bNone ? int(NoInstance) : error;
}
bool CReqUpgradeInstance::ParseResult(const Json::Value& root) {
  m_bNone = !ParseInstance(root);
  if (m_bNone) LOG(LogError, "Failed to get device upgrade instance!");
  return !m_bNone;
}
bool ReqUpgradeCheck::ParseResult(const Json::Value& root) {
  if (Request::ParseResult(root)) return true;
  LOG(LogError, "Failed to get device's upgrade state! Result is false.");
  return false;
}
bool CReqUpgradeStart::ParseResult(const Json::Value& root) {
  if (Request::ParseResult(root)) return true;
  LOG(LogError, "Failed to upgrade device, result false.");
  return false;
}

}  // namespace Quorin
