// Additional chips in a device, such as those that analyse or compress video.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_PERIPHERAL_CHIP_CAP {
  int32_t type;  // 1 "MOVIDIUS", 2 "TX1", 3 "AI1"
  uint32_t count;
  int32_t model;  // always 0
  char chipType[32];
  uint8_t Reserved[256];
};
struct NET_OUT_PERIPHERAL_CHIP_CAPS {
  uint32_t dwSize;
  int32_t capsNum;
  NET_PERIPHERAL_CHIP_CAP caps[128];
};
void Map(Fields f, NET_OUT_PERIPHERAL_CHIP_CAPS& r);

struct NET_IN_PERIPHERAL_CHIP_USAGE {
  uint32_t dwSize;
  char chip[16];
};
void Map(Fields f, NET_IN_PERIPHERAL_CHIP_USAGE& r);

inline constexpr Names FunctionalStateNames =
    ",Compress,Intelli,Combination,SwitchToCompress,SwitchToIntelli,SwitchToCombina,Error,SwitchToOpenAI,OpenAI,"
    "SwitchToVLM,VLM,TLM,SwitchToTLM,SEMtf,SwitchToSEMtf";

struct NET_PERIPHERAL_CHIP_USAGE {
  char chip[16];
  int32_t functionalState;  // code of FunctionalStateNames
  int32_t compressUsagePercent, videoChannel[128], videoChannelNum;
  uint8_t Reserved[512];
};
struct NET_OUT_PERIPHERAL_CHIP_USAGE {
  uint32_t dwSize;
  int32_t infoNum;
  NET_PERIPHERAL_CHIP_USAGE info[64];
};
void Map(Fields f, NET_OUT_PERIPHERAL_CHIP_USAGE& r);

struct NET_IN_PERIPHERAL_CHIP_LIST {
  uint32_t dwSize;
  int32_t listNum;
  char list[32][16];
};
void Map(Fields f, NET_IN_PERIPHERAL_CHIP_LIST& r);
struct NET_PERIPHERAL_CHIP_STATE {
  char chip[16];
  int32_t state;  // 1 normal, 2 exception, 3 not running
  uint8_t Reserved[128];
};
struct NET_OUT_PERIPHERAL_CHIP_STATES {
  uint32_t dwSize;
  int32_t statesNum;
  NET_PERIPHERAL_CHIP_STATE states[32];
};
void Map(Fields f, NET_OUT_PERIPHERAL_CHIP_STATES& r);

struct NET_IN_PERIPHERAL_CHIP_VERSION {
  uint32_t dwSize;
  int32_t type;  // 1 "MOVIDIUS", 2 "Rarovor", 3 "TX1", 4 "Proto", 5 "Blob"
};
void Map(Fields f, NET_IN_PERIPHERAL_CHIP_VERSION& r);
struct NET_PERIPHERAL_CHIP_VERSION {
  char hardwareVersion[16], softwareVersion[64];
  int32_t isMatching;  // -1 if missing
  uint8_t Reserved[252];
};
struct NET_OUT_PERIPHERAL_CHIP_VERSIONS {
  uint32_t dwSize;
  int32_t versionsNum;
  NET_PERIPHERAL_CHIP_VERSION versions[32];
};
void Map(Fields f, NET_OUT_PERIPHERAL_CHIP_VERSIONS& r);

struct NET_PERIPHERAL_CHIP_PERFORMANCE {
  char chip[16];
  uint32_t power, memTotal, memFree, cpuUsagePercent, gpuUsagePercent, Reserved1;
  float cpuTemperature, gpuTemperature;
  int32_t encryChipState;  // the number in the JSON plus 1; 0 if missing
  uint32_t transSpeed;
  uint8_t Reserved2[128];
};
struct NET_OUT_PERIPHERAL_CHIP_PERFORMANCE {
  uint32_t dwSize;
  int32_t infoNum;
  NET_PERIPHERAL_CHIP_PERFORMANCE info[32];
};
void Map(Fields f, NET_OUT_PERIPHERAL_CHIP_PERFORMANCE& r);

struct CReqPeripheralChipCaps : NeedsParams<"PeripheralChip.getCaps", NoRecord, NET_OUT_PERIPHERAL_CHIP_CAPS> {};
struct CReqPeripheralChipGetChipUsageInfo
    : NeedsParams<"PeripheralChip.getChipUsageInfo", NET_IN_PERIPHERAL_CHIP_USAGE, NET_OUT_PERIPHERAL_CHIP_USAGE> {};
struct CReqPeripheralChipGetStateByID
    : Request<"PeripheralChip.getStateByID", NET_IN_PERIPHERAL_CHIP_LIST, NET_OUT_PERIPHERAL_CHIP_STATES> {};
struct CReqGetPeripheralChipVersion
    : Request<"PeripheralChip.getVersion", NET_IN_PERIPHERAL_CHIP_VERSION, NET_OUT_PERIPHERAL_CHIP_VERSIONS> {};
struct CReqGetPeripheralChipPerformanceInfoByID
    : Request<"PeripheralChip.getPerformanceInfoByID", NET_IN_PERIPHERAL_CHIP_LIST,
              NET_OUT_PERIPHERAL_CHIP_PERFORMANCE> {};

}  // namespace Quorin
