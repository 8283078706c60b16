// Anti-theft gates: their capabilities, channels, power supply, alarms, and the original data of their channels.
#pragma once
#include "zqprotocolstack/eas/channels.h"

namespace Quorin {

using NET_IN_ATTACH_EAS_DEVICE_CHANNEL = EasSubscription<EasChannel<252>>;
using NET_IN_GET_EAS_DEVICE_CHANNEL_INFO = EasChannels<EasChannel<252>>;
static_assert(sizeof(NET_IN_ATTACH_EAS_DEVICE_CHANNEL) == 16416);
static_assert(sizeof(NET_IN_GET_EAS_DEVICE_CHANNEL_INFO) == 16392);

struct NET_EAS_DETECT_CHANNEL_INFO {
  char szName[128];
  int32_t nDetectChannel, nDetectChannelState;
  uint8_t byReserved[256];
};
static_assert(sizeof(NET_EAS_DETECT_CHANNEL_INFO) == 392);

struct NET_EAS_DEVICE_CHANNEL_INFO {
  int32_t nDeviceChannel, nChannelState;
  char szName[128];
  int32_t nDetectChannelNum;
  NET_EAS_DETECT_CHANNEL_INFO stuDetectChannel[32];
  char szSN[32];
  uint8_t byReserved[256];
};
static_assert(sizeof(NET_EAS_DEVICE_CHANNEL_INFO) == 12972);

struct NET_CB_EAS_DEVICE_CHANNEL_INFO {
  int32_t nInfoNum;
  NET_EAS_DEVICE_CHANNEL_INFO stuInfo[64];
  uint8_t byReserved[256];
};
static_assert(sizeof(NET_CB_EAS_DEVICE_CHANNEL_INFO) == 830468);
void Map(Fields f, NET_CB_EAS_DEVICE_CHANNEL_INFO& r);

struct NET_OUT_GET_EAS_DEVICE_CHANNEL_INFO {
  uint32_t dwSize;
  int32_t nInfoNum;
  NET_EAS_DEVICE_CHANNEL_INFO stuInfo[64];
};
static_assert(sizeof(NET_OUT_GET_EAS_DEVICE_CHANNEL_INFO) == 830216);
void Map(Fields f, NET_OUT_GET_EAS_DEVICE_CHANNEL_INFO& r);

// A gate, and the alarm data that it should send: "All", "FalseAlarm", "AlarmCount" or "AlarmSignalStrength".
template <int reserved> struct EasAlarmTypes {
  int32_t nDeviceChannel;
  int32_t nTypeNum;
  char szType[32][32];
  uint8_t byReserved[reserved];
};
template <int reserved> void Map(Fields f, EasAlarmTypes<reserved>& r) {
  f("DeviceChannel", r.nDeviceChannel);
  f("Type", r.szType, r.nTypeNum);
}
using NET_EAS_ALARM_INFO_FILTER = EasAlarmTypes<124>;
using NET_EAS_ALARM_INFO_QUERY = EasAlarmTypes<128>;
using NET_IN_ATTACH_EAS_ALARM_INFO = EasSubscription<NET_EAS_ALARM_INFO_FILTER>;
using NET_IN_GET_EAS_ALARM_INFO = EasChannels<NET_EAS_ALARM_INFO_QUERY>;
static_assert(sizeof(NET_IN_ATTACH_EAS_ALARM_INFO) == 74016 && sizeof(NET_IN_GET_EAS_ALARM_INFO) == 74248);

struct EasAlarms {
  uint32_t nDeviceChannel;
  char szType[32];
  int32_t nFalseAlarmCountNum;
  uint32_t nFalseAlarmCount[64];
};
struct NET_EAS_ALARM_INFO_NOTIFY : EasAlarms {
  uint8_t byReserved1[256];
  uint32_t nAlarmCount, nAlarmSignalStrength;
  uint32_t nAlarmChannel;
  uint8_t byReserved2[244];
};
static_assert(sizeof(NET_EAS_ALARM_INFO_NOTIFY) == 808);
struct NET_CB_EAS_ALARM_INFO {
  int32_t nInfoNum;
  NET_EAS_ALARM_INFO_NOTIFY stuInfo[64];
  uint8_t byReserved[256];
};
static_assert(sizeof(NET_CB_EAS_ALARM_INFO) == 51972);
void Map(Fields f, NET_CB_EAS_ALARM_INFO& r);

struct NET_EAS_ALARM_INFO : EasAlarms {
  uint8_t byReserved[384];
};
static_assert(sizeof(NET_EAS_ALARM_INFO) == 680);
struct NET_OUT_GET_EAS_ALARM_INFO {
  uint32_t dwSize;
  int32_t nInfoNum;
  NET_EAS_ALARM_INFO stuInfo[64];
  uint32_t nAlarmCount[64], nAlarmSignalStrength[64];  // one for each element of stuInfo
};
static_assert(sizeof(NET_OUT_GET_EAS_ALARM_INFO) == 44040);
void Map(Fields f, NET_OUT_GET_EAS_ALARM_INFO& r);

using NET_EAS_ALARM_TEST_CHANNEL = EasChannel<2048>;
struct NET_IN_EAS_ALARM_TEST {
  uint32_t dwSize;
  uint32_t nChannelNum;
  NET_EAS_ALARM_TEST_CHANNEL* pstuChannels;
};
static_assert(sizeof(NET_IN_EAS_ALARM_TEST) == 16);
void Map(Fields f, NET_IN_EAS_ALARM_TEST& r);

struct NET_EAS_ORIGINAL_DATA_CHANNEL {
  int32_t nDeviceChannel, nDetectChannel;
  uint8_t byReserved[1024];
};
static_assert(sizeof(NET_EAS_ORIGINAL_DATA_CHANNEL) == 1032);
struct NET_IN_GET_EAS_CHANNEL_ORIGINAL_DATA {
  uint32_t dwSize;
  CountOrNone nChannelNum;
  NET_EAS_ORIGINAL_DATA_CHANNEL* pstuChannels;
};
static_assert(sizeof(NET_IN_GET_EAS_CHANNEL_ORIGINAL_DATA) == 16);
void Map(Fields f, NET_IN_GET_EAS_CHANNEL_ORIGINAL_DATA& r);

struct NET_EAS_ORIGINAL_DATA {
  int32_t nData[4096], nDataNum;
  int32_t nUpperLimit, nLowerLimit;
  uint8_t byReserved[1020];
};
static_assert(sizeof(NET_EAS_ORIGINAL_DATA) == 17416);
struct NET_EAS_CHANNEL_ORIGINAL_DATA {
  int32_t nDeviceChannel, nDetectChannel;
  int32_t nOriginalDataNum;  // how many the device sent; stuOriginalData has the first 64
  NET_EAS_ORIGINAL_DATA stuOriginalData[64];
  uint8_t byReserved[128];
};
static_assert(sizeof(NET_EAS_CHANNEL_ORIGINAL_DATA) == 1114764);
struct NET_OUT_GET_EAS_CHANNEL_ORIGINAL_DATA {
  uint32_t dwSize;
  int32_t nEASChannelOriDataNum;                         // capacity of pstuEASChannelOriData; must not be 0
  NET_EAS_CHANNEL_ORIGINAL_DATA* pstuEASChannelOriData;  // the caller's array; must not be null
  int32_t nRetEASChannelOriDataNum;                      // how many the device sent; may exceed the capacity
};
static_assert(sizeof(NET_OUT_GET_EAS_CHANNEL_ORIGINAL_DATA) == 24);
bool Map(Fields f, NET_OUT_GET_EAS_CHANNEL_ORIGINAL_DATA& r);

struct NET_OUT_GET_EAS_CAPS {
  uint32_t dwSize;
  Bool bSupportEASManager;
};
static_assert(sizeof(NET_OUT_GET_EAS_CAPS) == 8);
void Map(Fields f, NET_OUT_GET_EAS_CAPS& r);

using NET_IN_GET_EAS_DEVICE_CAPS = EasChannels<EasChannel<128>>;
static_assert(sizeof(NET_IN_GET_EAS_DEVICE_CAPS) == 8456);
struct NET_EAS_DEVICE_CAPS {
  uint32_t nDeviceChannel;
  Bool bSupportLedColor;
  uint32_t nToneNum, nVolumeMin, nVolumeMax;
  uint8_t byReserved[116];
};
static_assert(sizeof(NET_EAS_DEVICE_CAPS) == 136);
struct NET_EAS_ALARM_INFO_CAPS {
  int32_t nAlarmInfoCapsNum;
  int32_t emAlarmInfoCaps[32];  // 1 all, 2 false alarms, 3 number of alarms, 4 signal strength
  uint8_t byReserved[60];
};
static_assert(sizeof(NET_EAS_ALARM_INFO_CAPS) == 192);
struct NET_OUT_GET_EAS_DEVICE_CAPS {
  uint32_t dwSize;
  int32_t nInfoNum;
  NET_EAS_DEVICE_CAPS stuCaps[64];
  NET_EAS_ALARM_INFO_CAPS stuAlarmInfoCaps[64];  // one for each gate in stuCaps
};
static_assert(sizeof(NET_OUT_GET_EAS_DEVICE_CAPS) == 21000);
void Map(Fields f, NET_OUT_GET_EAS_DEVICE_CAPS& r);

using NET_IN_GET_EAS_SYSTEM_STATUS = EasChannels<EasChannel<124>>;
static_assert(sizeof(NET_IN_GET_EAS_SYSTEM_STATUS) == 8200);
struct NET_EAS_SYSTEM_STATUS {
  uint32_t nDeviceChannel, nPowerFrequency, nPowerVoltage;
  uint8_t byReserved[120];
};
struct NET_OUT_GET_EAS_SYSTEM_STATUS {
  uint32_t dwSize;
  int32_t nInfoNum;
  NET_EAS_SYSTEM_STATUS stuInfo[64];
};
static_assert(sizeof(NET_OUT_GET_EAS_SYSTEM_STATUS) == 8456);
void Map(Fields f, NET_OUT_GET_EAS_SYSTEM_STATUS& r);

struct CAttachDeviceChannelInfo : Attach<"EASManager.attachDeviceChannelInfo", "client.notifyEASDeviceChannelInfo",
                                         NET_CB_EAS_DEVICE_CHANNEL_INFO, NET_IN_ATTACH_EAS_DEVICE_CHANNEL> {};
struct CDetachEASManager : Detach<"EASManager.detachDeviceChannelInfo"> {};
struct CGetDeviceChannelInfo : NeedsNoResult<"EASManager.getDeviceChannelnfo", NET_IN_GET_EAS_DEVICE_CHANNEL_INFO,
                                             NET_OUT_GET_EAS_DEVICE_CHANNEL_INFO> {};
struct CAttachEASDevAlarmInfo : Attach<"EASAlarmInfo.attachAlarmInfo", "client.notifyEASAlarmInfo",
                                       NET_CB_EAS_ALARM_INFO, NET_IN_ATTACH_EAS_ALARM_INFO> {};
struct CDetachEASDevAlarmInfo : Detach<"EASAlarmInfo.detachAlarmInfo"> {};
struct CGetEASDevAlarmInfo
    : NeedsNoResult<"EASAlarmInfo.getAlarmInfo", NET_IN_GET_EAS_ALARM_INFO, NET_OUT_GET_EAS_ALARM_INFO> {};
struct CEASAlarmInfoAlarmTest : Order<"EASAlarmInfo.AlarmTest", NET_IN_EAS_ALARM_TEST> {};
struct CGetEASChannelOriginalData
    : NeedsNoResult<"EASAlarmInfo.getChannelOriginalData", NET_IN_GET_EAS_CHANNEL_ORIGINAL_DATA,
                    NET_OUT_GET_EAS_CHANNEL_ORIGINAL_DATA> {};
struct CGetEASCaps : NeedsNoResult<"EASManager.getCaps", NoRecord, NET_OUT_GET_EAS_CAPS> {};
struct CGetDeviceCaps
    : NeedsNoResult<"EASManager.getDeviceCaps", NET_IN_GET_EAS_DEVICE_CAPS, NET_OUT_GET_EAS_DEVICE_CAPS> {};
struct CGetEASSystemStatus
    : NeedsNoResult<"EASSystemStatus.getSystemStatus", NET_IN_GET_EAS_SYSTEM_STATUS, NET_OUT_GET_EAS_SYSTEM_STATUS> {};

}  // namespace Quorin
