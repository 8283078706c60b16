#include "zqprotocolstack/system/upgrade_params.h"

namespace Quorin {

void Map(Fields f, UpgradeCheckInfo& r) {
  const Fields info = f["info"];
  info("OldVersion", r.OldVersion);
  info("NewVersion", r.NewVersion);
  info("State", r.State, UpgradeCheckStateNames);
  info("type", r.type, ",Regular,Emergency");
  if (!r.State && !r.type) info("State", r.type, ",Regular,Emergency");  // "State" may contain the type
  info("Progress", r.Progress);
}

void Map(Fields f, UpgraderProc& r) { f("proc", r.proc); }

void Map(Fields f, UpgraderInstallParams& r) {
  f("appName", r.appName);
  f("action", r.action, ",Install,Update");
  f("totalLength", r.totalLength);
  f("reliable", r.reliable);
}

void Map(Fields f, UpgraderAutoReboot& r) { f("autoReboot", r.autoReboot); }

void Map(Fields f, UpgraderInstallState& r) {
  f("State", r.State, InstallStateNames);
  f("Progress", r.Progress);
  f("File", r.File);
}

void Map(Fields f, UpgraderInstallUrl& r) {
  f("action", r.action, ",installApp,updateApp,updateMainFirmware");
  f("urlString", r.urlString);
  f("appName", r.appName);
}

void Map(Fields f, UpgradeStartParams& r) {
  f("url", r.url);
  f("spareUrl", r.spareUrl, r.spareUrlNum);
  const Fields param = f["param"];
  param("checkType", r.checkType);
  param("checkSum", r.checkSum);
  param("upgradeType", r.upgradeType, "Main,Sub,ExternDevice,APK,MPT");
  param("reboot", r.reboot, r.HasReboot);
  const Fields apk = param.in("apkInfo", r.HasApkInfo);
  apk("appPackage", r.appPackage);
  apk("appActivityName", r.appActivityName);
  apk("appReboot", r.appReboot);
}

}  // namespace Quorin
