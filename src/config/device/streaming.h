// How a device offers its streams to the network: by RTSP and by multicast.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

class Fields;

struct CFG_RTSP_INFO {
  uint32_t dwSize;
  Bool bEnable;
  int32_t nPort, nRtpStartPort, nRtpEndPort;
  Bool bRtspOverHttpEnable;
  int32_t nRtspOverHttpPort;
};
static_assert(sizeof(CFG_RTSP_INFO) == 28);

struct CFG_MULTICAST_ENTRY_INFO {
  uint32_t dwSize;
  uint8_t byReserved1;
  uint8_t byReserved2[3];
  Bool bEnable;
  char szMulticastAddr[256];
  int32_t nPort;
  char szLocalAddr[256];
  int32_t nChannel;
  // 0 main stream, 4 snapshots, 5 objects; 1 to 3 extra streams 1 to 3, 7 to 10 extra streams 4 to 7, 14 to 18 extra
  // streams 8 to 12
  int32_t emStreamType;
};
static_assert(sizeof(CFG_MULTICAST_ENTRY_INFO) == 536);
void Map(Fields f, CFG_MULTICAST_ENTRY_INFO& r);

struct CFG_MULTICAST_GROUP_INFO {
  uint32_t dwSize;  // the caller sets this to 0 or to the size of the struct
  CFG_MULTICAST_ENTRY_INFO stuEntries[256];
  int32_t nCount;
};
static_assert(sizeof(CFG_MULTICAST_GROUP_INFO) == 137224);

struct CFG_MULTICAST_INFO {  // "Multicast"
  uint32_t dwSize;
  CFG_MULTICAST_GROUP_INFO stuTS, stuRTP, stuZEZI, stuRTPAudio;
};
static_assert(sizeof(CFG_MULTICAST_INFO) == 548900);

// The settings of CFG_MULTICAST_INFO in the caller's arrays, which may consist of older records. For writing only.
struct CFG_MULTICAST_PACKET_INFO {  // "Multicast"
  uint32_t dwSize;
  CFG_MULTICAST_ENTRY_INFO* pstuTS;
  CountOrNone nTSCount;
  CFG_MULTICAST_ENTRY_INFO* pstuRTP;
  CountOrNone nRTPCount;
  CFG_MULTICAST_ENTRY_INFO* pstuZEZI;
  CountOrNone nZEZICount;
  CFG_MULTICAST_ENTRY_INFO* pstuRTPAudio;
  CountOrNone nRTPAudioCount;
};
static_assert(sizeof(CFG_MULTICAST_PACKET_INFO) == 72);

}  // namespace Quorin
