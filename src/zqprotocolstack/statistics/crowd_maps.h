// Heat maps of a period of time, and crowd maps, which have the number of people in each region.
#pragma once
#include "Mapping/points.h"
#include "Mapping/times.h"
#include "zqprotocolstack/records/small_objects.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_QUERY_HEAT_MAP_INFO {  // StartTime to PtzPresetId are sent, Width to DataPtzPresetId are read
  uint32_t Reserved[2];
  DateTimeEx StartTime, EndTime;
  uint32_t PlanId;  // 0 is not written
  int32_t Type;     // 2 source data; others are not written
  uint8_t PtzPresetId;
  int32_t Width, Height, Average;
  uint32_t DataPlanId;
  int32_t DataType;  // 1 grey values, 2 source data; 1 if missing or empty, 0 any other
  uint32_t Max, Min;
  uint8_t DataPtzPresetId;
};
void Map(Fields f, NET_QUERY_HEAT_MAP_INFO& r);

// The library has no request classes for NET_IN_HEAT_MAP_GET_CAPS and NET_OUT_HEAT_MAP_GET_CAPS; applications define
// their own classes (zqprotocolstack/request.h).
struct NET_IN_HEAT_MAP_GET_CAPS {
  uint32_t dwSize;
  int32_t nChannel;
};
void Map(Fields f, NET_IN_HEAT_MAP_GET_CAPS& r);

struct NET_OUT_HEAT_MAP_GET_CAPS {
  uint32_t dwSize;
  Bool bSupportSourcedata;
};
void Map(Fields f, NET_OUT_HEAT_MAP_GET_CAPS& r);

struct NET_IN_ATTACH_CROWD_DISTRI_MAP {
  uint32_t dwSize;
  uint32_t channel;
  uint8_t Reserved[16];
};
static_assert(sizeof(NET_IN_ATTACH_CROWD_DISTRI_MAP) == 24);
void Map(Fields f, NET_IN_ATTACH_CROWD_DISTRI_MAP& r);

struct NET_CROWD_REGION_PEOPLE_INFO {
  uint32_t RegionID;
  char RegionName[128];
  uint32_t RegionNum;
  Point16 Region[20];
  uint32_t RegionPeopleNum;
  uint8_t Reserved[1024];
};
struct NET_CROWD_STAT_DATA {
  uint32_t Channel, GloabalPeopleNum;
  uint32_t RegionPeopleListNum;
  NET_CROWD_REGION_PEOPLE_INFO RegionPeopleList[8];
  uint8_t Reserved[1024];
};

struct NET_CROWD_DISTRI_STREAM_INFO {
  uint32_t CrowdStatDataNum;
  NET_CROWD_STAT_DATA CrowdStatData[8];
  uint8_t Reserved[2048];
};
static_assert(sizeof(NET_CROWD_DISTRI_STREAM_INFO) == 89956);
void Map(Fields f, NET_CROWD_DISTRI_STREAM_INFO& r);

struct NET_IN_GET_SUMMARY_CROWD_DISTRI_MAP {
  uint32_t dwSize;
  uint32_t channel;
};
void Map(Fields f, NET_IN_GET_SUMMARY_CROWD_DISTRI_MAP& r);

struct NET_REGION_PEOPLE_NUM {
  uint32_t RegionID, PeopleNum;
  uint32_t RegionNum;
  Point16 Region[20];
  uint8_t Reserved[1024];
};

struct NET_CROWD_SUMMARY_DATA {
  uint32_t Channel, GloabalPeopleNum;
  uint32_t RegionPeopleListNum;
  NET_REGION_PEOPLE_NUM RegionPeopleList[16];
  uint32_t CrowdListNum;
  NET_CROWD_CIRCLE CrowdList[5];
  uint32_t RegionListNum;
  NET_REGION_PEOPLE_NUM RegionList[8];
  uint8_t Reserved[1024];
};

struct NET_OUT_GET_SUMMARY_CROWD_DISTRI_MAP {
  uint32_t dwSize;
  int32_t CrowdStatDataNum;
  NET_CROWD_SUMMARY_DATA CrowdStatData[8];
};
static_assert(sizeof(NET_OUT_GET_SUMMARY_CROWD_DISTRI_MAP) == 263912);
void Map(Fields f, NET_OUT_GET_SUMMARY_CROWD_DISTRI_MAP& r);

struct NET_CROWD_CHANNEL_CAPS {
  uint32_t channel;
  Bool Support;
  uint8_t Reserved[1024];
};

struct NET_OUT_GET_CROWD_DISTRI_MAP_CAPS {
  uint32_t dwSize;
  NET_CROWD_CHANNEL_CAPS CrowdCapsList[8];
  int32_t CrowdCapsListNum;
};
static_assert(sizeof(NET_OUT_GET_CROWD_DISTRI_MAP_CAPS) == 8264);
void Map(Fields f, NET_OUT_GET_CROWD_DISTRI_MAP_CAPS& r);

// Writes the request from the caller's record `query`, and reads the reply into the same record.
struct CReqQueryHeatMap : NeedsNoResult<"HeatMap.getPicByTime", CallersRecord<NET_QUERY_HEAT_MAP_INFO>,
                                        CallersRecord<NET_QUERY_HEAT_MAP_INFO>> {
  void SetRequest(const RequestInfo& info, NET_QUERY_HEAT_MAP_INFO* query) {
    NeedsNoResult::SetRequest(info, {query}, {query});
  }
};
struct CReqQueryHeatMapInstance : Instance<"HeatMap.factory.instance", One<"channel">> {};
struct CReqQueryHeatMapDestroy : Order<"HeatMap.destroy"> {};

struct CrowdMapSubscription {
  uint32_t SID, channel;
};
void Map(Fields f, CrowdMapSubscription& r);

struct CReqAttachCrowdDistriMap : Attach<"crowdDistriMap.attach", "client.notifyCrowdDistriStream",
                                         LargeRecord<NET_CROWD_DISTRI_STREAM_INFO>, NET_IN_ATTACH_CROWD_DISTRI_MAP> {};
struct CReqDetachCrowdDistriMap : Detach<"crowdDistriMap.detach", CrowdMapSubscription> {};
struct CReqGetSummaryCrowdDistriMap : NeedsNoResult<"crowdDistriMap.getSummary", NET_IN_GET_SUMMARY_CROWD_DISTRI_MAP,
                                                    NET_OUT_GET_SUMMARY_CROWD_DISTRI_MAP> {};
struct CReqGetCrowdDistriMapCaps
    : NeedsNoResult<"crowdDistriMap.getCaps", NoRecord, NET_OUT_GET_CROWD_DISTRI_MAP_CAPS> {};

}  // namespace Quorin
