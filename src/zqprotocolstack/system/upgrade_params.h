// Parameters and states of upgrades, and of installing applications on a device. The library has no request classes for
// these records; applications define their own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

inline constexpr Names UpgradeCheckStateNames =
    ",None,Invalid,NotEnoughMemory,Downloading,DownloadFailed,DownloadSucess,Preparing,Upgrading,Failed,Succeeded,"
    "Cancelled";

struct UpgradeCheckInfo {
  uint32_t dwSize;
  char OldVersion[64], NewVersion[64];
  int32_t State;  // code of UpgradeCheckStateNames
  int32_t type;   // 1 regular, 2 urgent
  int32_t Progress;
};
void Map(Fields f, UpgradeCheckInfo& r);

struct UpgraderProc {
  uint32_t dwSize;
  int32_t proc;
};
void Map(Fields f, UpgraderProc& r);

struct UpgraderInstallParams {
  uint32_t dwSize;
  char appName[32];
  int32_t action;  // 1 install, 2 update
  uint32_t totalLength;
  Bool reliable;
};
void Map(Fields f, UpgraderInstallParams& r);

struct UpgraderAutoReboot {
  uint32_t dwSize;
  Bool autoReboot;
};
void Map(Fields f, UpgraderAutoReboot& r);

inline constexpr Names InstallStateNames =
    ",Preparing,Downloading,DownloadFailed,Upgrading,Invalid,Failed,Succeeded,Cancelled,NotEnoughMemory,FileUnmatch,"
    "UnmatchVersion,SameAsOldApp,AppExist";

struct UpgraderInstallState {
  uint32_t dwSize;
  int32_t State;  // code of InstallStateNames
  int32_t Progress;
  char File[256];
};
void Map(Fields f, UpgraderInstallState& r);

struct UpgraderInstallUrl {
  uint32_t dwSize;
  int32_t action;  // 1 install, 2 update an application, 3 update the firmware
  char urlString[1024], appName[256];
};
void Map(Fields f, UpgraderInstallUrl& r);

struct UpgradeStartParams {
  uint32_t dwSize;
  char url[256];
  uint32_t checkType;
  char checkSum[128];
  int32_t spareUrlNum;
  char spareUrl[4][256];
  int32_t upgradeType;  // 0 main, 1 sub, 2 external device, 3 APK, 4 MPT
  ExactGiven HasReboot;
  Bool reboot;
  ExactGiven HasApkInfo;
  char appPackage[256], appActivityName[256];
  Bool appReboot;
};
void Map(Fields f, UpgradeStartParams& r);

}  // namespace Quorin
