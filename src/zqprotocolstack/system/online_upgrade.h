// Online upgrades: the device looks for a package, downloads and installs it. The library has no request classes for
// these records; applications define their own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct OnlineUpgradeProxy {
  char szIP[40];
  uint32_t nPort;
};

struct NET_IN_ONLINE_UPGRADE_CHECK {
  uint32_t dwSize, nWay;
  OnlineUpgradeProxy stuProxy;
};
void Map(Fields f, NET_IN_ONLINE_UPGRADE_CHECK& r);

inline constexpr Names PackageTypeNames = ",all,ptz,web,logo,custom,gui,pd,data,ptz_power,ptz_light,ptz_heater";

struct NET_OUT_ONLINE_UPGRADE_CHECK {
  uint32_t dwSize;
  int32_t emState;        // 1 none, 2 regular, 3 urgent, 4 automatic
  int32_t emPackageType;  // code of PackageTypeNames
  char szOldVersion[64], szNewVersion[64], szAttention[2048], szPackageUrl[256], szPackageId[64], szCheckSum[64];
  char szBuildTime[32];
};
void Map(Fields f, NET_OUT_ONLINE_UPGRADE_CHECK& r);

struct NET_IN_ONLINE_UPGRADE_EXECUTE {
  uint32_t dwSize;
  char szNewVersion[64];
  uint32_t nWay;
  OnlineUpgradeProxy stuProxy;
  uint8_t Reserved[84];
  char szPackageUrl[256], szPackageId[64], szCheckSum[64];
};
void Map(Fields f, NET_IN_ONLINE_UPGRADE_EXECUTE& r);

inline constexpr Names OnlineUpgradeStateNames =
    ",Noupgrade,Preparing,Downloading,DownloadFailed,Upgrading,Invalid,Failed,Succeeded";

struct NET_OUT_ONLINE_UPGRADE_STATE {
  uint32_t dwSize;
  int32_t emState;  // code of OnlineUpgradeStateNames
  uint32_t nProgress;
};
void Map(Fields f, NET_OUT_ONLINE_UPGRADE_STATE& r);

struct NET_ONLINE_UPGRADE_FLAG {
  uint32_t dwSize;
  Bool bFlag;
};
void Map(Fields f, NET_ONLINE_UPGRADE_FLAG& r);

}  // namespace Quorin
