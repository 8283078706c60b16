// Information from a managed switch about itself, its ports, and the devices that are connected to them.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

inline constexpr Names PortDuplexModeNames = ",Auto,HalfDuplex,FullDuplex";  // the modes to which a port can be set

struct NET_NMP_NEIGHBOR_INFO {
  char RemotePortId[64], RemoteDevice[128], Address[40], ProtocolType[32], DeviceType[64], Mac[18], Name[64];
  char Vendor[32];
  uint8_t Reserved[254];
};
static_assert(sizeof(NET_NMP_NEIGHBOR_INFO) == 696);

struct NET_NMP_SPEED_DUPLEX_CAP {
  uint32_t SpeedCap;
  int32_t DuplexModeNum;
  int32_t DuplexMode[4];  // codes of PortDuplexModeNames
};
static_assert(sizeof(NET_NMP_SPEED_DUPLEX_CAP) == 24);

struct NET_NMP_PORT_INFO {
  uint32_t LocalPortId;
  int32_t PoEStatus;  // 0 to 2; -1 any other or missing
  char LocalPortDescr[64];
  int32_t ChassisId, SlotId;
  char AliasName[64];
  uint32_t AggregationId, Speed;
  int32_t Status;      // 0 or 1; -1 any other or missing
  int32_t Media;       // 1 copper, 2 fibre
  int32_t DuplexMode;  // 1 half, 2 full
  float PoEPower;
  uint64_t InUcastPkts, OutUcastPkts, InBroadcastPkts, OutBroadcastPkts, InMulticastPkts, OutMulticastPkts;
  uint64_t InDiscardPkts, OutDiscardPkts;
  int64_t InPausePkts, OutPausePkts, InFilterPkts;
  uint64_t InOctets, OutOctets, InRate, OutRate;
  int32_t FlowStatus;  // 0 or 1; -1 any other or missing
  int32_t NeighborNum;
  NET_NMP_NEIGHBOR_INFO Neighbors[255];
  int32_t EnableCfg;  // 0 or 1; -1 any other or missing
  uint32_t SpeedCfg;
  int32_t DuplexModeCfg;                   // code of PortDuplexModeNames
  int32_t LongDistanceCfg;                 // 0 to 2; -1 any other or missing
  int32_t FlowState, FlowCfg, PDAliveCfg;  // 0 or 1; -1 any other or missing
  uint32_t InPortUsage, OutPortUsage, InThresholdCfg, OutThresholdCfg;
  int32_t SpeedDuplexCapabilityNum;
  NET_NMP_SPEED_DUPLEX_CAP SpeedDuplexCapability[32];
  uint64_t InTopRate, OutTopRate;
  int32_t MediaCap;
  uint8_t Reserved[188];
};
static_assert(sizeof(NET_NMP_PORT_INFO) == 178800);
void Map(Fields f, NET_NMP_PORT_INFO& r);

struct NET_NMP_DEVICE_INFO {
  char Address[40], DeviceClass[64], DeviceType[64], Mac[18];
  uint8_t Reserved[6];
  char ProtocolType[32], Version[32], SerialNo[64], Name[64];
  uint32_t PortNum, MaxPortNum;
  NET_NMP_PORT_INFO* Ports;  // the caller's array, with `MaxPortNum` elements
  Bool PoESupport;
  float PoETotalPower, PoERemainPower;
  uint32_t Uptime;
  int32_t CPUUsage;
  int32_t Status;  // 0 or 1; -1 any other or missing
  char SubnetMask[40], Parent[128], Vendor[32];
  uint32_t PortNumber;
  float PoETopPower;
  int32_t MemUsage;
};
struct NET_OUT_NMPMANAGER_GET_DEVICE_INFO {
  uint32_t dwSize;
  NET_NMP_DEVICE_INFO Device;
};
void Map(Fields f, NET_OUT_NMPMANAGER_GET_DEVICE_INFO& r);

struct NET_OUT_NMPMANAGER_GET_CAPS {
  uint32_t dwSize;
  Bool SupportPage;
};
static_assert(sizeof(NET_OUT_NMPMANAGER_GET_CAPS) == 8);
void Map(Fields f, NET_OUT_NMPMANAGER_GET_CAPS& r);

struct NET_IN_NMPMANAGER_GET_NEIGHBOR_INFO_BY_PAGE {
  uint32_t dwSize, Offset, Length;
  Given32 HasCondition;
  uint32_t LocalPortId, ProtocolType;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_IN_NMPMANAGER_GET_NEIGHBOR_INFO_BY_PAGE) == 1048);
void Map(Fields f, NET_IN_NMPMANAGER_GET_NEIGHBOR_INFO_BY_PAGE& r);
struct NET_NMP_PORT_NEIGHBOR_INFO {
  uint32_t LocalPortId;
  char LocalPortDescr[64];
  int32_t NeighborNum;
  NET_NMP_NEIGHBOR_INFO Neighbors[256];
};
static_assert(sizeof(NET_NMP_PORT_NEIGHBOR_INFO) == 178248);
struct NET_OUT_NMPMANAGER_GET_NEIGHBOR_INFO_BY_PAGE {
  uint32_t dwSize, TotalSize, MatchSize, MaxPortNum;
  NET_NMP_PORT_NEIGHBOR_INFO* Ports;  // the caller's array, with `MaxPortNum` elements
  uint32_t PortNum;
};
void Map(Fields f, NET_OUT_NMPMANAGER_GET_NEIGHBOR_INFO_BY_PAGE& r);

struct NET_IN_NMPMANAGER_GET_PORT_INFO_BY_PAGE {
  uint32_t dwSize, Offset, Length;
};
static_assert(sizeof(NET_IN_NMPMANAGER_GET_PORT_INFO_BY_PAGE) == 12);
void Map(Fields f, NET_IN_NMPMANAGER_GET_PORT_INFO_BY_PAGE& r);
struct NET_OUT_NMPMANAGER_GET_PORT_INFO_BY_PAGE {
  uint32_t dwSize, TotalSize, MaxPortNum, PortNum;
  NET_NMP_PORT_INFO* Ports;  // the caller's array, with `MaxPortNum` elements
};
void Map(Fields f, NET_OUT_NMPMANAGER_GET_PORT_INFO_BY_PAGE& r);

struct CReqGetNMPDeviceInfo
    : Request<"NMPManager.getDeviceInfo", NoRecord, CallersRecord<NET_OUT_NMPMANAGER_GET_DEVICE_INFO>> {};
struct CReqGetNMPDevCaps : NeedsParams<"NMPManager.getCaps", NoRecord, NET_OUT_NMPMANAGER_GET_CAPS> {};
struct CReqGetNMPNeighborInfoByPage
    : NeedsParams<"NMPManager.getNeighborInfoByPage", NET_IN_NMPMANAGER_GET_NEIGHBOR_INFO_BY_PAGE,
                  CallersRecord<NET_OUT_NMPMANAGER_GET_NEIGHBOR_INFO_BY_PAGE>> {};
struct CReqGetNMPPortInfoByPage : NeedsParams<"NMPManager.getPortInfoByPage", NET_IN_NMPMANAGER_GET_PORT_INFO_BY_PAGE,
                                              CallersRecord<NET_OUT_NMPMANAGER_GET_PORT_INFO_BY_PAGE>> {};

}  // namespace Quorin
