// Small records: the port mapping, the version and the channels of a device, and parameters of requests (a channel, a
// UUID, an invitation). The library has no request classes for these records; applications define their own classes
// (zqprotocolstack/request.h).
#pragma once
#include "Mapping/fields.h"
#include "Mapping/times.h"

namespace Quorin {

struct NET_PORT_MAPPING_STATUS {
  uint32_t dwSize;
  Bool Working;
  int32_t Status;  // 0 unknown, 1 success, 2 error
  char InnerAddress[64], OuterAddress[64];
  int32_t nMaxNum, nRetNum;
  int32_t* pPortMapStatus;  // the caller's array, with `nMaxNum` elements: 0 unknown, 1 success, 2 failed
};
void Map(Fields f, NET_PORT_MAPPING_STATUS& r);

struct NET_CHANNEL_GETWAY_CAPS {
  struct Caps {
    int32_t isSupportGetWay;  // 0 or 1
    uint8_t Reserved[256];
  };
  uint32_t dwSize;
  int32_t nCapsNum;
  Caps caps[128];
  int32_t nReturnCodeNum;
  int32_t returnCode[128];  // 1 success, 2 failed, 3 timed out
};
void Map(Fields f, NET_CHANNEL_GETWAY_CAPS& r);

struct NET_CHANNEL_LIST {
  uint32_t dwSize;
  int32_t nChannelNum, channel[128];
};
void Map(Fields f, NET_CHANNEL_LIST& r);

struct NET_DEVICE_VERSION_INFO {
  uint32_t dwSize;
  char Version[32];
  DateTime BuildDate;
  char WebVersion[16], SecurityBaseLineVersion[8];
};
void Map(Fields f, NET_DEVICE_VERSION_INFO& r);

struct ChannelParam {
  uint32_t dwSize;
  int32_t channel;
};
void Map(Fields f, ChannelParam& r);

struct UuidParam {
  uint32_t dwSize;
  char uuid[64];
};
void Map(Fields f, UuidParam& r);

struct InviteParam {
  int32_t action;  // 1 invite
};
void Map(Fields f, InviteParam& r);

}  // namespace Quorin
