// Cameras that take an infrared picture and one in visible light: converts a point of either picture to the same point
// in the other picture.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_VIDEO_FUSION_CONVERT_POINT {
  uint32_t dwSize;
  uint32_t x, y;
};
void Map(Fields f, NET_IN_VIDEO_FUSION_CONVERT_POINT& r);
using NET_OUT_VIDEO_FUSION_CONVERT_POINT = NET_IN_VIDEO_FUSION_CONVERT_POINT;

struct CIntelliVideoFusionConvertPointIr2Vis
    : Request<"IntelliVideoFusion.convertPointIr2Vis", One<"IrInPoint", NET_IN_VIDEO_FUSION_CONVERT_POINT>,
              One<"VisOutPoint", NET_OUT_VIDEO_FUSION_CONVERT_POINT>> {};
struct CIntelliVideoFusionConvertPointVis2Ir
    : Request<"IntelliVideoFusion.convertPointVis2Ir", One<"VisInPoint", NET_IN_VIDEO_FUSION_CONVERT_POINT>,
              One<"IrOutPoint", NET_OUT_VIDEO_FUSION_CONVERT_POINT>> {};

}  // namespace Quorin
