// The applications that are installed on a device, and the platform on which they run.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_INSTALLED_APP_INFO {
  char AppName[128], Version[64], Extend[64];
  uint32_t AppID;
  int32_t DebugState;  // 1 enabled, 2 disabled
  int32_t RunState;    // 1 running, 2 stopped, 3 error
  int32_t Reserved1;
  Bool ShowWebConsole, ShowPerformance, ShowDebug;
  uint8_t Reserved2[384];
};
static_assert(sizeof(NET_INSTALLED_APP_INFO) == 668);
struct NET_OUT_GET_INSTALLED_APP_INFO {
  uint32_t dwSize;
  int32_t ListInfoNum;
  NET_INSTALLED_APP_INFO ListInfo[16];
};
static_assert(sizeof(NET_OUT_GET_INSTALLED_APP_INFO) == 10696);
void Map(Fields f, NET_OUT_GET_INSTALLED_APP_INFO& r);

struct NET_IN_APP_CONTROL {
  uint32_t dwSize, appid;
  char appname[128];
};
static_assert(sizeof(NET_IN_APP_CONTROL) == 136);
void Map(Fields f, NET_IN_APP_CONTROL& r);

struct NET_APP_UPGRADE_DATA {
  char AppName[128], Uri[256], Version[32], Md5Sum[64];
};
struct NET_IN_SEND_CMD_TO_APP {
  uint32_t dwSize;
  int32_t Type;                // 1 "UpgradeCustom"
  NET_APP_UPGRADE_DATA* Data;  // the caller's record, or null; only written if Type is 1
  char Uuid[64];
};
static_assert(sizeof(NET_IN_SEND_CMD_TO_APP) == 80);
void Map(Fields f, NET_IN_SEND_CMD_TO_APP& r);
struct NET_OUT_SEND_CMD_TO_APP {
  uint32_t dwSize;
  int32_t Type;  // 1 "UpgradeCustom"
  uint8_t Reserved[8];
};
static_assert(sizeof(NET_OUT_SEND_CMD_TO_APP) == 16);
void Map(Fields f, NET_OUT_SEND_CMD_TO_APP& r);

struct AppSupportCaps {
  uint32_t dwSize;
  Bool Support;
};
void Map(Fields f, AppSupportCaps& r);

struct NET_OUT_PLATFORM_CAPS {
  struct Amount {
    uint64_t Total, Free;
  };
  uint32_t dwSize;
  char Platform[32], YurnOs[32], YurnSdk[32], SocSdk[32];
  uint8_t Reserved1[260];
  Amount SystemMemory;
  uint8_t Reserved2[256];
  Amount IntelliMemory;
  uint8_t Reserved3[384];
  Amount Flash;
  uint8_t Reserved4[128];
  double WorkCapsTotal, WorkCapsFree;
  uint8_t Reserved5[128];
  int32_t NetworkType;  // code of EM_NETAPP_NETWORK_TYPE (zqprotocolstack/network/net_app.h)
  int32_t NetworkSpec;
};
void Map(Fields f, NET_OUT_PLATFORM_CAPS& r);

struct NET_OUT_APP_LIST_CAPS {
  uint32_t dwSize;
  int32_t ListCapNum;
  struct Item {
    char AppName[128], Class[128][32];
    int32_t ClassNum;
    uint8_t Reserved[2048];
  } ListCap[16];
};
static_assert(sizeof(NET_OUT_APP_LIST_CAPS::Item) == 6276);
void Map(Fields f, NET_OUT_APP_LIST_CAPS& r);

struct CReqGetInstalledAppInfo
    : NeedsParams<"installManager.getInstallProcInfo", NoRecord, NET_OUT_GET_INSTALLED_APP_INFO> {};
struct CReqStartApp : Request<"installManager.start", NET_IN_APP_CONTROL> {};
struct CReqStopApp : Request<"installManager.stop", NET_IN_APP_CONTROL> {};
struct CReqRemoveApp : Request<"installManager.remove", NET_IN_APP_CONTROL> {};

// A reply fails if its Type differs from the Type of the command.
struct CReqSendCmdToApp : NeedsParams<"installManager.sendCmd2App", NET_IN_SEND_CMD_TO_APP, NET_OUT_SEND_CMD_TO_APP> {
 protected:
  bool ParseResult(const Json::Value& root) override;
};

}  // namespace Quorin
