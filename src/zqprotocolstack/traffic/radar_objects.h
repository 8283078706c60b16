// The objects that a traffic radar tracks at the moment.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_TRAFFICRADAR_OBJECT_INFO {
  uint32_t ID, VerticalPos, HorizontalPos, ObjectLen;
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_TRAFFICRADAR_OBJECT_INFO) == 272);
struct NET_IN_TRAFFICRADAR_GET_OBJECT {
  uint32_t dwSize;
  int32_t objectsMax;
  NET_TRAFFICRADAR_OBJECT_INFO* objects;  // the caller's array, with `objectsMax` elements
  int32_t objectsNum;
  uint8_t Reserved[4];
};
static_assert(sizeof(NET_IN_TRAFFICRADAR_GET_OBJECT) == 24);
void Map(Fields f, NET_IN_TRAFFICRADAR_GET_OBJECT& r);

struct NET_TRAFFICRADAR_OBJECT_INFO_EX {
  uint32_t ID, BelongId;
  int32_t ObjectType;  // 0 to 62; -1 any other or missing
  uint32_t RadarObjAtt, RadarObjSource, VideoObjAtt, VerticalPos, HorizontalPos, ObjectLen;
  uint8_t Reserved1[4];
  double SpeedX, SpeedY;
  uint8_t Reserved2[976];
};
static_assert(sizeof(NET_TRAFFICRADAR_OBJECT_INFO_EX) == 1032);
struct NET_IN_TRAFFICRADAR_GET_OBJECT_EX {
  uint32_t dwSize;
  int32_t objectNum;  // the count that the device sends; the count of `objects` is objectsNum
  int32_t objectsMax, objectsNum;
  NET_TRAFFICRADAR_OBJECT_INFO_EX* objects;  // the caller's array, with `objectsMax` elements
};
static_assert(sizeof(NET_IN_TRAFFICRADAR_GET_OBJECT_EX) == 24);
void Map(Fields f, NET_IN_TRAFFICRADAR_GET_OBJECT_EX& r);

struct CReqTrafficRadarFactoryInstance : Instance<"trafficRadar.factory.instance", One<"channel">> {};
struct CReqTrafficRadarGetObject : Request<"trafficRadar.getObject", NoRecord, NET_IN_TRAFFICRADAR_GET_OBJECT> {};
struct CReqTrafficRadarGetObjectEx : Request<"trafficRadar.getObjectEx", NoRecord, NET_IN_TRAFFICRADAR_GET_OBJECT_EX> {
};
struct CReqTrafficRadarDestory : Order<"trafficRadar.destroy"> {};

}  // namespace Quorin
