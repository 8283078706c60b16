// Upgrades that a device fetches from the network, for requests that applications make up themselves.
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

struct NET_OUT_ONLINE_UPGRADE_CHECK {
  uint32_t dwSize;
  int32_t emState;        // 1 none, 2 regular, 3 urgent, 4 automatic
  int32_t emPackageType;  // 1 all, 2 ptz, 3 web ... 11 ptz_heater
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

struct NET_OUT_ONLINE_UPGRADE_STATE {
  uint32_t dwSize;
  int32_t emState;  // 1 no upgrade, 2 preparing, 3 downloading ... 8 succeeded
  uint32_t nProgress;
};
void Map(Fields f, NET_OUT_ONLINE_UPGRADE_STATE& r);

struct NET_ONLINE_UPGRADE_FLAG {
  uint32_t dwSize;
  Bool bFlag;
};
void Map(Fields f, NET_ONLINE_UPGRADE_FLAG& r);

}  // namespace Quorin
