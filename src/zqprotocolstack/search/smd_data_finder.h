// Searches for the motions of people and vehicles that a device has recorded.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

inline constexpr Names SmdTypeNames = ",smdTypeHuman,smdTypeVehicle,smdTypeHumanAndVehicle";

struct NET_IN_SMDDATAFINDER_STARTFIND {
  uint32_t dwSize;
  int32_t Channel;  // used if ChannelsNum is 0
  int32_t ChannelsNum, Channels[128];
  int32_t SmdType[8], SmdTypeNum;  // SmdType: 1 people, 2 vehicles, 3 both
  int32_t Order;                   // 1 ascending, 2 descending
  DateTime StartTime, EndTime;
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_IN_SMDDATAFINDER_STARTFIND) == 868);
void Map(Fields f, NET_IN_SMDDATAFINDER_STARTFIND& r);
struct NET_OUT_SMDDATAFINDER_STARTFIND {
  uint32_t dwSize;
  int32_t Token, Count;
};
static_assert(sizeof(NET_OUT_SMDDATAFINDER_STARTFIND) == 12);
void Map(Fields f, NET_OUT_SMDDATAFINDER_STARTFIND& r);

struct NET_IN_SMDDATAFINDER_DOFIND {
  uint32_t dwSize;
  int32_t Token, Offset, Count;
};
static_assert(sizeof(NET_IN_SMDDATAFINDER_DOFIND) == 16);
void Map(Fields f, NET_IN_SMDDATAFINDER_DOFIND& r);
struct NET_SMD_INFO {
  int32_t Channel, Type;  // Type: 1 people, 2 vehicles, 3 both
  DateTime StartTime, EndTime;
  uint8_t Reserved[64];
};
static_assert(sizeof(NET_SMD_INFO) == 120);
struct NET_OUT_SMDDATAFINDER_DOFIND {
  uint32_t dwSize;
  int32_t SmdInfoNum;
  NET_SMD_INFO SmdInfo[1024];
};
static_assert(sizeof(NET_OUT_SMDDATAFINDER_DOFIND) == 122888);
void Map(Fields f, NET_OUT_SMDDATAFINDER_DOFIND& r);

struct CStartFindSMDData
    : Request<"SmdDataFinder.startFind", NET_IN_SMDDATAFINDER_STARTFIND, NET_OUT_SMDDATAFINDER_STARTFIND> {};
struct CDoFindSMDData : Request<"SmdDataFinder.doFind", NET_IN_SMDDATAFINDER_DOFIND, NET_OUT_SMDDATAFINDER_DOFIND> {};
struct CStopFindSMDData : Request<"SmdDataFinder.stopFind", One<"Token">> {};

}  // namespace Quorin
