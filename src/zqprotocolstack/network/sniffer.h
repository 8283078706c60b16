// The capture of packets on the network cards of a device.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct SnifferQuery {
  const char* NetworkCard;  // null is written like an empty string
};
void Map(Fields f, SnifferQuery& r);

struct NET_SNIFFER_INFO {
  uint32_t dwSize, NetworkSnifferID;
  char Path[256], PathEx[10][256];
  int32_t PathExNum;
  uint32_t FileSize[10];  // the sizes of the files in PathEx
};
static_assert(sizeof(NET_SNIFFER_INFO) == 2868);
void Map(Fields f, NET_SNIFFER_INFO& r);

struct NET_SNIFFER_CAP_INFO {
  char SrcIP[64], DstIP[64];
  int32_t SrcPort, DstPort;
  int32_t Protocol;  // 1 "tcp", 2 "udp"
  uint8_t Reserved[60];
};
static_assert(sizeof(NET_SNIFFER_CAP_INFO) == 200);
struct NET_SNIFFER_FILTER_EX {
  int32_t CapInfoNum;
  NET_SNIFFER_CAP_INFO CapInfo[8];
  int32_t CapType;
};
struct NET_IN_START_SNIFFER {
  uint32_t dwSize;
  const char* networkCard;  // not written if null or empty
  const char* path;         // not written if null
  int32_t saveType;         // 0 "Wireshark/Tcpdump", 1 "Remotecap"
  const char* filter;       // not written if null
  int32_t captureTime;      // not written if 0
  uint32_t currentFileSize;
  Given32 HasFilterEx;
  NET_SNIFFER_FILTER_EX filterEx;
};
void Map(Fields f, NET_IN_START_SNIFFER& r);

struct SnifferId {
  uint32_t networkSnifferID;  // reading the reply fails if this is missing or 0
};
bool Map(Fields f, SnifferId& r);

struct NET_IN_ATTACH_SNIFFER_CALL {
  uint32_t dwSize;
  uint64_t Callback, User;  // not written: for the caller's own use
};
static_assert(sizeof(NET_IN_ATTACH_SNIFFER_CALL) == 24);
inline void Map(Fields, NET_IN_ATTACH_SNIFFER_CALL&) {}

struct CReqGetSnifferInfo
    : Request<"NetworkSnifferManager.getSnifferInfo", SnifferQuery, List<"snifferInfos", NET_SNIFFER_INFO>> {};
struct CReqStartSniffer : Request<"NetworkSnifferManager.start", CallersRecord<NET_IN_START_SNIFFER>, SnifferId> {};
struct CReqStopSniffer : Order<"NetworkSnifferManager.stop", One<"networkSnifferID", uint32_t>> {};
struct CReqSnifferAttach : Subscribe<"NetworkSnifferManager.attachSnifferCall", NET_IN_ATTACH_SNIFFER_CALL> {};
struct CReqSnifferDetach : Detach<"NetworkSnifferManager.detachSnifferCall"> {};
struct CReqSnifferNotity : Notified<"client.notifyPcapInfo", One<"DataLen">> {};

}  // namespace Quorin
