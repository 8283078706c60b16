#include "zqprotocolstack/system/online_upgrade.h"

namespace Quorin {

static void Map(Fields f, OnlineUpgradeProxy& r) {
  f("IP", r.szIP);
  f("Port", r.nPort);
}

void Map(Fields f, NET_IN_ONLINE_UPGRADE_CHECK& r) {
  f("way", r.nWay);
  f("proxy", r.stuProxy);
}

void Map(Fields f, NET_OUT_ONLINE_UPGRADE_CHECK& r) {
  const Fields info = f["info"];
  info("State", r.emState, ",None,Regular,Emergency,Automatic");
  info("PackageType", r.emPackageType, PackageTypeNames);
  info("OldVersion", r.szOldVersion);
  info("NewVersion", r.szNewVersion);
  info("Attention", r.szAttention);
  info("PackageUrl", r.szPackageUrl);
  info("PackageId", r.szPackageId);
  info("CheckSum", r.szCheckSum);
  info("BuildTime", r.szBuildTime);
}

void Map(Fields f, NET_IN_ONLINE_UPGRADE_EXECUTE& r) {
  f("NewVersion", r.szNewVersion);
  f("way", r.nWay);
  f("proxy", r.stuProxy);
  const Fields info = f["info"];
  info("PackageUrl", r.szPackageUrl);
  info("PackageId", r.szPackageId);
  info("CheckSum", r.szCheckSum);
}

void Map(Fields f, NET_OUT_ONLINE_UPGRADE_STATE& r) {
  f("State", r.emState, OnlineUpgradeStateNames);
  f("Progress", r.nProgress);
}

void Map(Fields f, NET_ONLINE_UPGRADE_FLAG& r) { f("flag", r.bFlag); }

}  // namespace Quorin
