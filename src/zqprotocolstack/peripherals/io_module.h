// A module of analog and digital inputs and outputs that is attached to a device.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_GET_MVTQ_INFO {
  uint32_t dwSize;
  int32_t indexNum;
  uint32_t index[64];
};
static_assert(sizeof(NET_IN_GET_MVTQ_INFO) == 264);
void Map(Fields f, NET_IN_GET_MVTQ_INFO& r);

struct NET_MVTQ_CHANNEL_INFO {
  uint32_t index, AI_MODE, AIO, AINum, AI[8], DINum, DI[4], DONum, DO[4];
};
static_assert(sizeof(NET_MVTQ_CHANNEL_INFO) == 88);

struct NET_OUT_GET_MVTQ_INFO {
  uint32_t dwSize;
  uint32_t infoNum;
  NET_MVTQ_CHANNEL_INFO info[64];
};
static_assert(sizeof(NET_OUT_GET_MVTQ_INFO) == 5640);
bool Map(Fields f, NET_OUT_GET_MVTQ_INFO& r);

struct NET_OUT_GET_MVTQ_CAPS {
  uint32_t dwSize;
  char Mod[32];
  uint32_t Ver, Analogs, DI, DO;
};
static_assert(sizeof(NET_OUT_GET_MVTQ_CAPS) == 52);
bool Map(Fields f, NET_OUT_GET_MVTQ_CAPS& r);

struct CReqGetMVTQData : NeedsParams<"MVTQ.getInfo", NET_IN_GET_MVTQ_INFO, NET_OUT_GET_MVTQ_INFO> {};
struct CReqGetMVTQCaps : Request<"MVTQ.getCaps", NoRecord, NET_OUT_GET_MVTQ_CAPS> {};

}  // namespace Quorin
