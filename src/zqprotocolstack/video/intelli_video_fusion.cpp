#include "zqprotocolstack/video/intelli_video_fusion.h"

namespace Quorin {

void Map(Fields f, NET_IN_VIDEO_FUSION_CONVERT_POINT& r) {
  Map(f[0], r.x);
  Map(f[1], r.y);
}

}  // namespace Quorin
