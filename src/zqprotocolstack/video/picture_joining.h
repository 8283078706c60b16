// Joins the pictures of neighbouring cameras into one, by means of points that are in both pictures.
#pragma once
#include "Mapping/points.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct CReqVideoJoinServerInstance : Instance<"VideoJoinServer.factory.instance"> {};
struct CReqVideoJoinServerDestroy : Order<"VideoJoinServer.destroy"> {};

struct VideoJoinStatus {
  uint32_t dwSize;
  int32_t JoinStatus;  // 1 not started, 2 going on, 3 finished
};
void Map(Fields f, VideoJoinStatus& r);
struct CReqVideoJoinServerGetJoinStatus : Request<"VideoJoinServer.getJoinStatus", NoRecord, VideoJoinStatus> {};

struct PointPair {
  Point16 a, b;
};
struct NET_VIDEO_JOIN_POINT_GROUP {
  uint32_t dwSize;
  uint32_t pointPairNum;
  PointPair pointPair[128];
  int32_t channelID[2];
};
static_assert(sizeof(NET_VIDEO_JOIN_POINT_GROUP) == 1040);
struct NET_VIDEO_JOIN_CALIBRATE_INFO {
  uint32_t dwSize;
  int32_t mode;  // 1 the device finds the points, 2 the caller sets them
  uint32_t pointGroupNum;
  NET_VIDEO_JOIN_POINT_GROUP pointGroups[32];  // only written if mode is 2
};
static_assert(sizeof(NET_VIDEO_JOIN_CALIBRATE_INFO) == 33292);
void Map(Fields f, NET_VIDEO_JOIN_CALIBRATE_INFO& r);
struct CReqVideoJoinServerGetCalibratePoints
    : Request<"VideoJoinServer.getCalibratePoints", NoRecord, NET_VIDEO_JOIN_CALIBRATE_INFO> {};
struct CReqVideoJoinServerCalibrate : Order<"VideoJoinServer.calibrate", NET_VIDEO_JOIN_CALIBRATE_INFO> {};

}  // namespace Quorin
