// Platforms and servers that a device registers with or sends streams to, its DVRIP service, and the address in
// "AIOAppConfig".
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct CFG_VSP_GAYS_ITEM_INFO {
  char szId[64];
  int32_t nAlarmLevel;
};
struct CFG_VSP_GAYS_INFO {
  Bool bEnable;
  char szSipSvrId[64], szDomain[256], szSipSvrIp[32], szDeviceId[64], szPassword[64];
  uint16_t nLocalSipPort, nSipSvrPort;
  int32_t nSipRegExpires, nKeepAliveCircle, nMaxTimeoutTimes;
  char szCivilCode[64], szIntervideoID[64];
  uint16_t nChannelInfoCount, nAlarmInfoCount;
  CFG_VSP_GAYS_ITEM_INFO stuChannelInfo[256], stuAlarmInfo[32];
};
static_assert(sizeof(CFG_VSP_GAYS_INFO) == 20216);

struct VSPWPNFRTConfig {  // "VSP_WPNFRT"
  Bool Enable;
  char ServerIP[128];
  int32_t ServerPort;
  char DeviceID[32], UserName[32];
};
static_assert(sizeof(VSPWPNFRTConfig) == 200);

struct CFG_RTMP_INFO {
  Bool bEnable;
  char szAddress[256];
  int32_t nPort;
  CountOrNone nMainChannelCount;
  int32_t nMainChannels[1024];
  CountOrNone nExtraChannelCount;
  int32_t nExtraChannels[1024];
  char szCustomPath[256], szStreamPath[256];
};
static_assert(sizeof(CFG_RTMP_INFO) == 8976);

struct CFG_REGISTER_SERVER_ADDRESS_INFO {
  int32_t nPort;
  char szAddress[256];
  Given32 bEnableValid;
  Bool bEnable;
  uint8_t byReserved[64];
};
static_assert(sizeof(CFG_REGISTER_SERVER_ADDRESS_INFO) == 332);

struct CFG_REGISTER_SERVER_INFO {
  Bool bEnable;
  char szDeviceID[256];
  CountOrNone nServersNum;
  CFG_REGISTER_SERVER_ADDRESS_INFO stuServers[10];
};
static_assert(sizeof(CFG_REGISTER_SERVER_INFO) == 3584);

struct CFG_REGISTER_SERVER_VEHICLE_INFO {
  Bool bEnable, bRepeatEnable;
  char szDeviceID[256];
  int32_t nSendInterval;
  char szAddress[256];
  int32_t nPort;
  int32_t emSendPolicy;  // 0 timed, 1 at events, -1 any other or missing
  char szTestAddress[256];
  int32_t nTestPort;
};
static_assert(sizeof(CFG_REGISTER_SERVER_VEHICLE_INFO) == 792);

struct CFG_DVRIP_INFO {
  int32_t nTCPPort, nSSLPort, nUDPPort, nMaxConnections;
  ExactBool bMCASTEnable;
  int32_t nMCASTPort;
  char szMCASTAddress[256];
  CountOrNone nRegisterServerNum;
  CFG_REGISTER_SERVER_INFO stuRegisterServers[10];
  int32_t emStreamPolicy;  // 1 none, 2 for quality, 3 for fluency, 4 automatic
  CFG_REGISTER_SERVER_VEHICLE_INFO stuRegisterServerVehicle;
  uint8_t byReserved[1024];
};
static_assert(sizeof(CFG_DVRIP_INFO) == 37944);

struct CFG_AIO_APP_CONFIG_INFO {  // "AIOAppConfig"
  char szAddress[16];
};

}  // namespace Quorin
