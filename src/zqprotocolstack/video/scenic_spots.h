// Numbered views of a camera, each with a marked point and a title.
#pragma once
#include "Mapping/points.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_SCENICSPOT_POINT_INFO {
  int32_t Index;
  Bool8 Enable, TitleAttribute;
  int32_t Position[3];  // of the camera
  int32_t Point[2];
  char TitleName[64];
  uint8_t TitleType;
  int32_t ShapType;  // 0 or 1; -1 any other or missing; -1 is not written
  Point16 Polygon[16];
  int32_t PolygonNum;
};
static_assert(sizeof(NET_SCENICSPOT_POINT_INFO) == 168);

struct NET_OUT_SCENICSPOT_GETCAPS {
  uint32_t dwSize;
  Bool Enable;
  int32_t TotalNum, RegionNum;
  int32_t SyncToChannelsNum;
  uint16_t SyncToChannels[16];
  uint8_t Reserved[220];
};
static_assert(sizeof(NET_OUT_SCENICSPOT_GETCAPS) == 272);
void Map(Fields f, NET_OUT_SCENICSPOT_GETCAPS& r);

struct NET_IN_SCENICSPOT_GETPOINTINFOS {
  uint32_t dwSize;
  int32_t channel, offset, limit;
};
static_assert(sizeof(NET_IN_SCENICSPOT_GETPOINTINFOS) == 16);
void Map(Fields f, NET_IN_SCENICSPOT_GETPOINTINFOS& r);
struct ScenicSpotEntry {
  NET_SCENICSPOT_POINT_INFO Info;
  uint8_t Reserved[184];
};
struct NET_OUT_SCENICSPOT_GETPOINTINFOS {
  uint32_t dwSize;
  int32_t total, PointInfosNum;
  ScenicSpotEntry PointInfos[256];
};
static_assert(sizeof(NET_OUT_SCENICSPOT_GETPOINTINFOS) == 90124);
void Map(Fields f, NET_OUT_SCENICSPOT_GETPOINTINFOS& r);

struct NET_IN_SCENICSPOT_SETPOINTINFO {
  uint32_t dwSize;
  int32_t channel;
  NET_SCENICSPOT_POINT_INFO Info;
  int32_t SyncToChannelsNum;
  uint16_t SyncToChannels[16];
};
static_assert(sizeof(NET_IN_SCENICSPOT_SETPOINTINFO) == 212);
void Map(Fields f, NET_IN_SCENICSPOT_SETPOINTINFO& r);
struct NET_OUT_SCENICSPOT_SETPOINTINFO {
  uint32_t dwSize;
  int32_t SyncToChannelsNum;
  uint16_t SyncToChannels[16];
};
static_assert(sizeof(NET_OUT_SCENICSPOT_SETPOINTINFO) == 40);
void Map(Fields f, NET_OUT_SCENICSPOT_SETPOINTINFO& r);

struct NET_IN_SCENICSPOT_TURNTOPOINT {
  uint32_t dwSize;
  int32_t channel, Index;
};
static_assert(sizeof(NET_IN_SCENICSPOT_TURNTOPOINT) == 12);
void Map(Fields f, NET_IN_SCENICSPOT_TURNTOPOINT& r);

struct CReqScenicSpotGetCaps : Request<"ScenicSpot.getCaps", One<"channel">, NET_OUT_SCENICSPOT_GETCAPS> {};
struct CReqScenicSpotGetPointinfos
    : Request<"ScenicSpot.getPointInfos", NET_IN_SCENICSPOT_GETPOINTINFOS, NET_OUT_SCENICSPOT_GETPOINTINFOS> {};
struct CReqScenicSpotSetPointinfo
    : Request<"ScenicSpot.setPointInfo", NET_IN_SCENICSPOT_SETPOINTINFO, NET_OUT_SCENICSPOT_SETPOINTINFO> {};
struct CReqScenicSpotTurnToPoint : Request<"ScenicSpot.turnToPoint", NET_IN_SCENICSPOT_TURNTOPOINT> {};

}  // namespace Quorin
