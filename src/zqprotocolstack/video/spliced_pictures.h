// Asks a camera with several sensors how it joins their pictures.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_SPLICE_DATA {
  int32_t Scale, Offset_x, Offset_y;
  uint32_t CenterX, CenterY, FovX, FovY, PanoWidth, PanoHeight;
  uint8_t Reserved[104];
};
static_assert(sizeof(NET_SPLICE_DATA) == 140);

struct NET_SPLICE_CHANNEL_INFO {
  int32_t Channel, SpliceDataNum;
  NET_SPLICE_DATA SpliceData[8];
  int32_t PlatformFlag;  // 0 or 1; -1 any other or missing
  uint8_t Reserved[508];
};
static_assert(sizeof(NET_SPLICE_CHANNEL_INFO) == 1640);

struct NET_OUT_GET_SPLICE_DATA {
  uint32_t dwSize;
  int32_t channelsNum;
  NET_SPLICE_CHANNEL_INFO channels[16];
};
void Map(Fields f, NET_OUT_GET_SPLICE_DATA& r);

struct CReqGetSpliceData : NeedsParams<"MultiVideo.getSpliceData", NoRecord, CallersRecord<NET_OUT_GET_SPLICE_DATA>> {
  void SetRequest(const RequestInfo& info, NET_OUT_GET_SPLICE_DATA* out) { Request::SetRequest(info, {}, {out}); }
};

}  // namespace Quorin
