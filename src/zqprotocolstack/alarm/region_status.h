// The areas, zones, inputs, outputs and accessories of an alarm control panel: their states and properties, how many
// inputs and outputs there are, and a request that switches an output.
//
// Some records have a list twice: as a short array, and as a longer one whose name ends in Ex. Reading fills both.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_OUT_GET_ALARM_REGION_SLOTS {
  uint32_t dwSize;
  int32_t nLocal, nWired, nWireless;
};
static_assert(sizeof(NET_OUT_GET_ALARM_REGION_SLOTS) == 16);
void Map(Fields f, NET_OUT_GET_ALARM_REGION_SLOTS& r);

struct NET_OUT_GET_ZONE_CONNECTION_STATUS {
  uint32_t dwSize;
  int32_t nStateNum;
  uint8_t abyState[72];  // 1 if the device sent 1, otherwise 0
  int32_t nStateNumEx;
  Bool abStateEx[256];
};
static_assert(sizeof(NET_OUT_GET_ZONE_CONNECTION_STATUS) == 1108);
void Map(Fields f, NET_OUT_GET_ZONE_CONNECTION_STATUS& r);

struct NET_IN_GET_AREAS_STATUS {
  uint32_t dwSize;
  int32_t emType;  // 1 active, 2 open
};
static_assert(sizeof(NET_IN_GET_AREAS_STATUS) == 8);
void Map(Fields f, NET_IN_GET_AREAS_STATUS& r);

struct NET_ALARM_REGION_ZONE_STATUS {
  int32_t nIndex;
  int32_t emStatus;  // 1 alarm, 2 tamper, 3 mask, 4 short
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_ALARM_REGION_ZONE_STATUS) == 1032);

struct NET_ALARM_REGION_AREA_STATUS {
  int32_t nArea, nZoneNum;
  NET_ALARM_REGION_ZONE_STATUS stuZone[72];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_ALARM_REGION_AREA_STATUS) == 75336);

struct NET_ALARM_REGION_AREA_STATUS_EX {
  int32_t nArea, nZoneNum;
  NET_ALARM_REGION_ZONE_STATUS stuZone[256];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_ALARM_REGION_AREA_STATUS_EX) == 265224);

struct NET_OUT_GET_AREAS_STATUS {
  uint32_t dwSize;
  int32_t nAreaNum;
  NET_ALARM_REGION_AREA_STATUS stuArea[8];
  int32_t nAreaNumEx;
  NET_ALARM_REGION_AREA_STATUS_EX stuAreaEx[64];
};
static_assert(sizeof(NET_OUT_GET_AREAS_STATUS) == 17577036);
void Map(Fields f, NET_OUT_GET_AREAS_STATUS& r);

struct NET_IN_GET_ALARM_REGION_OUTPUT_STATE {
  uint32_t dwSize;
  int32_t emType;  // 1 siren, 2 alarm output
};
static_assert(sizeof(NET_IN_GET_ALARM_REGION_OUTPUT_STATE) == 8);
void Map(Fields f, NET_IN_GET_ALARM_REGION_OUTPUT_STATE& r);

struct NET_OUT_GET_ALARM_REGION_OUTPUT_STATE {
  uint32_t dwSize;
  int32_t nStateNum;
  Bool8 abyState[82];
  uint8_t Reserved1[6];
  int32_t nStateNumEx;
  Bool abStateEx[256];
  uint8_t Reserved2[4];
};
static_assert(sizeof(NET_OUT_GET_ALARM_REGION_OUTPUT_STATE) == 1128);
void Map(Fields f, NET_OUT_GET_ALARM_REGION_OUTPUT_STATE& r);

struct NET_IN_GET_ALARM_REGION_CHANNELS_STATE {
  uint32_t dwSize;
  int32_t emType;  // 1 all, 2 alarm inputs, 3 alarm outputs, 4 sirens
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_IN_GET_ALARM_REGION_CHANNELS_STATE) == 1028);
void Map(Fields f, NET_IN_GET_ALARM_REGION_CHANNELS_STATE& r);

struct NET_ALARM_REGION_CHANNEL_STATE {
  int32_t emType;  // 2 alarm input, 3 alarm output, 4 siren
  uint32_t nIndex;
  int32_t nOnlineState;  // 0 or 1; -1 any other or missing
  int32_t emAlarmState;  // 1 alarm, 2 tamper, 3 mask, 4 short, 5 normal; only for inputs
  int32_t nOutputState;  // for outputs and sirens: 0 or 1, -1 any other or missing; for inputs: -1
  char szName[64], szSN[32];
  int32_t nExPowerState, nTamper, nLowPowerState;
  uint8_t Reserved[304];
};
static_assert(sizeof(NET_ALARM_REGION_CHANNEL_STATE) == 432);

struct NET_OUT_GET_ALARM_REGION_CHANNELS_STATE {
  uint32_t dwSize;
  int32_t nStateNum;
  NET_ALARM_REGION_CHANNEL_STATE stuState[1024];
};
static_assert(sizeof(NET_OUT_GET_ALARM_REGION_CHANNELS_STATE) == 442376);
void Map(Fields f, NET_OUT_GET_ALARM_REGION_CHANNELS_STATE& r);

struct NET_IN_SET_ALARM_REGION_OUTPUT_STATE {
  uint32_t dwSize;
  int32_t emType, nChannel;  // emType: 1 siren, 2 alarm output
  Bool8 bAction;
  uint8_t Reserved[3];
};
static_assert(sizeof(NET_IN_SET_ALARM_REGION_OUTPUT_STATE) == 16);
void Map(Fields f, NET_IN_SET_ALARM_REGION_OUTPUT_STATE& r);

struct NET_ALARM_REGION_ZONE_TROUBLE {
  int32_t nIndex;
  int32_t emType;  // 1 tamper, 2 mask, 3 short, 4 alarm, 5 normal
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_ALARM_REGION_ZONE_TROUBLE) == 1032);

struct NET_OUT_GET_ZONES_TROUBLE {
  uint32_t dwSize;
  int32_t nZoneNum;
  NET_ALARM_REGION_ZONE_TROUBLE stuZone[72];
  int32_t nZoneNumEx;
  NET_ALARM_REGION_ZONE_TROUBLE stuZoneEx[256];
};
static_assert(sizeof(NET_OUT_GET_ZONES_TROUBLE) == 338508);
void Map(Fields f, NET_OUT_GET_ZONES_TROUBLE& r);

struct NET_IN_GET_ALARM_REGION_ACCESSORY_INFO {
  uint32_t dwSize;
  int32_t emAccessoryType;  // 1 keypad, 2 M-BUS expansion module, 3 RS-485 expansion module, 4 M-BUS motherboard
};
void Map(Fields f, NET_IN_GET_ALARM_REGION_ACCESSORY_INFO& r);

struct NET_ALARM_REGION_ACCESSORY_INFO {
  int32_t emType;  // 1 keypad, 2 M-BUS expansion module, 3 RS-485 expansion module, 4 M-BUS motherboard
  uint32_t nChannel, nAddr;
  uint32_t nAlarmInCount;  // how many inputs the accessory has; may be more than 16
  int32_t anAlarmInChannels[16];
  uint8_t Reserved1[4];
  uint32_t nAlarmOutCount;  // how many outputs the accessory has; may be more than 16
  int32_t anAlarmOutChannels[16];
  char szModel[32], szName[64], szVersion[64];
  Bool8 bSupportSensitivity;
  uint8_t Reserved2[295];
};
static_assert(sizeof(NET_ALARM_REGION_ACCESSORY_INFO) == 608);

struct NET_OUT_GET_ALARM_REGION_ACCESSORY_INFO {
  uint32_t dwSize, nMaxInfoNum;
  // The caller's array, with `nMaxInfoNum` elements. If it is null or has no elements, reading the reply fails.
  NET_ALARM_REGION_ACCESSORY_INFO* pstuInfo;
  uint32_t nRetInfoNum;
};
bool Map(Fields f, NET_OUT_GET_ALARM_REGION_ACCESSORY_INFO& r);

struct NET_IN_GET_ZONES_INFO {
  uint32_t dwSize;
  int32_t anZone[512], nZoneNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_IN_GET_ZONES_INFO) == 3076);
void Map(Fields f, NET_IN_GET_ZONES_INFO& r);

struct NET_ZONE_INFO_EX {
  char szSN[64];
  int32_t nSupportSnapshot;  // 0 no, 1 yes, 2 if missing
  uint8_t Reserved1[1020];
  int32_t nZone;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(NET_ZONE_INFO_EX) == 2112);

struct NET_OUT_GET_ZONES_INFO {
  uint32_t dwSize, nRetInfoNum;
  NET_ZONE_INFO_EX* pstuInfo;  // the caller's array, with `nMaxInfoNum` elements
  uint32_t nMaxInfoNum;
};
static_assert(sizeof(NET_OUT_GET_ZONES_INFO) == 24);
void Map(Fields f, NET_OUT_GET_ZONES_INFO& r);

struct CReqGetAllInSlotsOfAlarmRegion
    : Request<"AlarmRegion.getAllInSlots", NoRecord, One<"inputs", NET_OUT_GET_ALARM_REGION_SLOTS>> {};
struct CReqGetAllOutSlotsOfAlarmRegion
    : Request<"AlarmRegion.getAllOutSlots", NoRecord, One<"outputs", NET_OUT_GET_ALARM_REGION_SLOTS>> {};
struct CReqGetZoneConnectionStatusOfAlarmRegion
    : Request<"AlarmRegion.getZoneConnectionStatus", NoRecord, NET_OUT_GET_ZONE_CONNECTION_STATUS> {};
struct CReqGetAreasStatusOfAlarmRegion
    : Request<"AlarmRegion.getAreasStatus", NET_IN_GET_AREAS_STATUS, LargeRecord<NET_OUT_GET_AREAS_STATUS>> {};
struct CReqGetOutputStateOfAlarmRegion : Request<"AlarmRegion.getOutputState", NET_IN_GET_ALARM_REGION_OUTPUT_STATE,
                                                 NET_OUT_GET_ALARM_REGION_OUTPUT_STATE> {};
struct CReqGetChannelsStateOfAlarmRegion
    : Request<"AlarmRegion.getChannelsState", NET_IN_GET_ALARM_REGION_CHANNELS_STATE,
              NET_OUT_GET_ALARM_REGION_CHANNELS_STATE> {};
struct CReqSetOutputStateOfAlarmRegion : Order<"AlarmRegion.setOutputState", NET_IN_SET_ALARM_REGION_OUTPUT_STATE> {};
struct CReqGetZonesTroubleOfAlarmRegion : Request<"AlarmRegion.getZonesTrouble", NoRecord, NET_OUT_GET_ZONES_TROUBLE> {
};
struct CReqGetAccessoryInfoOfAlarmRegion
    : Request<"AlarmRegion.getAccessoryInfo", CallersRecord<NET_IN_GET_ALARM_REGION_ACCESSORY_INFO>,
              CallersRecord<NET_OUT_GET_ALARM_REGION_ACCESSORY_INFO>> {};
struct CReqGetZonesInfo : NeedsNoResult<"AlarmRegion.getZonesInfo", NET_IN_GET_ZONES_INFO, NET_OUT_GET_ZONES_INFO> {};

}  // namespace Quorin
