// Cameras of several lenses: how their pictures are spliced, and where a point of one lies in the other.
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
  int32_t PlatformFlag;  // 0, 1, or -1 when not told
  uint8_t Reserved[508];
};
static_assert(sizeof(NET_SPLICE_CHANNEL_INFO) == 1640);

struct NET_OUT_GET_SPLICE_DATA {
  uint32_t dwSize;
  int32_t channelsNum;
  NET_SPLICE_CHANNEL_INFO channels[16];
};
void Map(Fields f, NET_OUT_GET_SPLICE_DATA& r);

struct CReqGetSpliceData : Fetch<"MultiVideo.getSpliceData", NoRecord, Lent<NET_OUT_GET_SPLICE_DATA>> {
  void SetRequest(const RequestInfo& info, NET_OUT_GET_SPLICE_DATA* out) { Request::SetRequest(info, {}, {out}); }
};

struct NET_IN_VIDEO_FUSION_CONVERT_POINT {
  uint32_t dwSize;
  uint32_t x, y;
};
void Map(Fields f, NET_IN_VIDEO_FUSION_CONVERT_POINT& r);
using NET_OUT_VIDEO_FUSION_CONVERT_POINT = NET_IN_VIDEO_FUSION_CONVERT_POINT;

// From the infrared picture to the visible one, and back.
struct CIntelliVideoFusionConvertPointIr2Vis
    : Request<"IntelliVideoFusion.convertPointIr2Vis", One<"IrInPoint", NET_IN_VIDEO_FUSION_CONVERT_POINT>,
              One<"VisOutPoint", NET_OUT_VIDEO_FUSION_CONVERT_POINT>> {};
struct CIntelliVideoFusionConvertPointVis2Ir
    : Request<"IntelliVideoFusion.convertPointVis2Ir", One<"VisInPoint", NET_IN_VIDEO_FUSION_CONVERT_POINT>,
              One<"IrOutPoint", NET_OUT_VIDEO_FUSION_CONVERT_POINT>> {};

}  // namespace Quorin
