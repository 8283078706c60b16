#include "zqprotocolstack/video/picture_joining.h"

namespace Quorin {

void Map(Fields f, VideoJoinStatus& r) { f("JoinStatus", r.JoinStatus, ",NotStart,Doing,Finish"); }

// Reads the points only if there are exactly two.
static void Map(Fields f, PointPair& r) {
  if (f.reading() && f.size() != 2) return;
  Map(f[0], r.a);
  Map(f[1], r.b);
}

static void Map(Fields f, NET_VIDEO_JOIN_POINT_GROUP& r) {
  const Fields set = f["pointSet"];
  set.exactly("channelID", r.channelID);
  set("pointPair", r.pointPair, r.pointPairNum);
}

void Map(Fields f, NET_VIDEO_JOIN_CALIBRATE_INFO& r) {
  f("mode", r.mode, Names(",Auto,Manual").omitUnnamed());
  if (f.reading() || r.mode == 2) f("pointGroups", r.pointGroups, r.pointGroupNum);
}

}  // namespace Quorin
