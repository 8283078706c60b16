// The quality of water: the current values, and searches in earlier ones.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

inline constexpr Names WaterDataTypeNames =
    ",Quality,PH,NTU,NH3-N,TN,SD,COD,NN,DO,Chl-a,TP,CODMn,SS,BOD5,NO3-N,TSI,BlackSmellyLevel";

struct WaterMeasures {
  float PH, NTU, NH3N, TN, SD, COD, NN, DO, ChlA, TP, CODMn, SS, BOD5, NO3N, TSI;
  int32_t BlackSmellyLevel;  // 1 normal, 2 light, 3 heavy
};
void Map(Fields f, WaterMeasures& r);

struct NET_OUT_WATER_DATA_CAPS {
  uint32_t dwSize;
  int32_t Support, SupportLocalDataStore;  // 0 or 1, -1 any other or missing
};
void Map(Fields f, NET_OUT_WATER_DATA_CAPS& r);

struct NET_IN_GET_WATER_DATA {
  uint32_t dwSize;
  int32_t TypeCount, Type[32];  // codes of WaterDataTypeNames
};
static_assert(sizeof(NET_IN_GET_WATER_DATA) == 136);
void Map(Fields f, NET_IN_GET_WATER_DATA& r);
struct NET_OUT_GET_WATER_DATA {
  uint32_t dwSize;
  int32_t Quality;  // 1 to 5, 0 any other or missing
  WaterMeasures Measures;
  uint8_t Reserved[512];
  int32_t FlunkTypeCount, FlunkType[32];  // codes of WaterDataTypeNames, for the measures that fail their limits
};
static_assert(sizeof(NET_OUT_GET_WATER_DATA) == 716);
void Map(Fields f, NET_OUT_GET_WATER_DATA& r);

struct NET_IN_WATER_DATA_START_FIND {
  uint32_t dwSize;
  DateTimeEx StartTime;
  int32_t Type[32], TypeCount;  // codes of WaterDataTypeNames
  int32_t PresetIDCount, PresetID[32];
  DateTimeEx EndTime;
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_IN_WATER_DATA_START_FIND) == 596);
void Map(Fields f, NET_IN_WATER_DATA_START_FIND& r);
struct NET_OUT_WATER_DATA_START_FIND {
  uint32_t dwSize, Token, TotalCount;
};
void Map(Fields f, NET_OUT_WATER_DATA_START_FIND& r);

struct NET_IN_WATER_DATA_DO_FIND {
  uint32_t dwSize, Token, BeginNumber;
  int32_t Count;
};
void Map(Fields f, NET_IN_WATER_DATA_DO_FIND& r);
struct NET_WATER_DATA_RECORD {
  DateTimeEx StartTime;
  int32_t Quality;  // 1 to 5, 0 any other or missing
  WaterMeasures Measures;
  uint8_t Reserved[768];
};
static_assert(sizeof(NET_WATER_DATA_RECORD) == 872);
struct NET_OUT_WATER_DATA_DO_FIND {
  uint32_t dwSize, Found;
  int32_t InfoCount;
  NET_WATER_DATA_RECORD Info[64];
};
static_assert(sizeof(NET_OUT_WATER_DATA_DO_FIND) == 55820);
void Map(Fields f, NET_OUT_WATER_DATA_DO_FIND& r);

struct CReqWaterDataStatServerGetCaps : Request<"WaterDataStatServer.getCaps", NoRecord, NET_OUT_WATER_DATA_CAPS> {};
struct CReqWaterDataStatServerGetWaterData
    : Request<"WaterDataStatServer.getWaterData", NET_IN_GET_WATER_DATA, NET_OUT_GET_WATER_DATA> {};
struct CReqStartFindWaterDataStatServer
    : Request<"WaterDataStatServer.startFind", NET_IN_WATER_DATA_START_FIND, NET_OUT_WATER_DATA_START_FIND> {};
struct CReqDoFindWaterDataStatServer
    : Request<"WaterDataStatServer.doFind", NET_IN_WATER_DATA_DO_FIND, NET_OUT_WATER_DATA_DO_FIND> {};
struct CReqStopFindWaterDataStatServer : Request<"WaterDataStatServer.stopFind", One<"token", uint32_t>> {};

}  // namespace Quorin
