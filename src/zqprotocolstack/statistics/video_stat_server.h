// The statistics of a device's video analysis that the service videoStatServer has: counts, areas and heat maps.
#pragma once
#include "Mapping/points.h"
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_VIDEOSTATSERVER_ATTACHSTATISTICS {
  uint32_t dwSize;
  uint32_t Reserved1;
  int32_t Granularity;  // 1 minute
  uint32_t Reserved2;
  char RuleType[32], StartTime[40];
  uint16_t Cycle;
  uint8_t Reserved3[2];
  int32_t MinStayTimeCount, MinStayTime[8];
};
static_assert(sizeof(NET_IN_VIDEOSTATSERVER_ATTACHSTATISTICS) == 128);
void Map(Fields f, NET_IN_VIDEOSTATSERVER_ATTACHSTATISTICS& r);

struct NET_VIDEOSTATSERVER_STATISTICS_INFO {
  int32_t Channel, PtzPresetId;
  char RuleName[128], StartTime[20], RuleType[32];
  int32_t Granularity;  // 1 minute
  uint16_t Cycle, AreaID;
  uint32_t EnteredSubtotal, ExitedSubtotal, PassedSubtotal;
  int32_t InsideTotal, InsideTotalStayTime;
  int32_t ManStaySummaryCount, ManStaySummary[8];
  int32_t TotalStayTimeSummaryCount, TotalStayTimeSummary[8];
  uint32_t RealNumber, EnteredSpecSubtotal, ExitedSpecSubtotal;
  uint8_t Reserved[928];
};
static_assert(sizeof(NET_VIDEOSTATSERVER_STATISTICS_INFO) == 1228);
void Map(Fields f, NET_VIDEOSTATSERVER_STATISTICS_INFO& r);

struct NET_VIDEOSTATSERVER_AREA_INFO {
  uint32_t AreaID;
  int32_t Type;  // 1 QueueDetection, 2 ManNumDetection, 3 NumberStat, 4 StereoNumberStat
  int32_t DetectRegionCount;
  Point16 DetectRegion[20];
  char AreaName[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_VIDEOSTATSERVER_AREA_INFO) == 1180);
struct NET_OUT_VIDEOSTATSERVER_GETAREAINFO {
  uint32_t dwSize;
  int32_t Channel;
  int32_t AreaCount;
  NET_VIDEOSTATSERVER_AREA_INFO Areas[20];
};
static_assert(sizeof(NET_OUT_VIDEOSTATSERVER_GETAREAINFO) == 23612);
void Map(Fields f, NET_OUT_VIDEOSTATSERVER_GETAREAINFO& r);

inline constexpr Names HeatMapTypeNames = ",AverageStayTime,HumanStatistics,HumanTrack";

struct NET_VIDEOSTATSERVER_HEATMAP_NOTIFY {
  uint32_t Token;
  int32_t HeatMapType;  // code of HeatMapTypeNames
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_VIDEOSTATSERVER_HEATMAP_NOTIFY) == 1032);
void Map(Fields f, NET_VIDEOSTATSERVER_HEATMAP_NOTIFY& r);

struct NET_IN_VIDEOSTATSERVER_GETHEATMAP {
  uint32_t dwSize;
  int32_t PlanID;
  DateTime StartTime, EndTime;
  int32_t emHeatMapType;  // code of HeatMapTypeNames
};
struct NET_OUT_VIDEOSTATSERVER_GETHEATMAP {
  uint32_t dwSize;
  uint32_t Token;  // NET_VIDEOSTATSERVER_HEATMAP_NOTIFY has the same Token
};
struct HeatMapQuery {
  uint32_t SID;
  NET_IN_VIDEOSTATSERVER_GETHEATMAP* m_pstuIn;  // the caller's record
};
bool Map(Fields f, HeatMapQuery& r);
inline void Map(Fields f, NET_OUT_VIDEOSTATSERVER_GETHEATMAP& r) { f("Token", r.Token); }

struct NET_IN_VIDEOSTATSERVER_ATTACHHEATMAPMETADATA {
  uint32_t dwSize;
  uint32_t Reserved1[2];
  ExactGiven ConditionEnable;  // whether OverX, OverY, OverTimeUpload and OverPieceUpload are written
  uint32_t OverX, OverY, OverTimeUpload, OverPieceUpload;
  uint8_t Reserved2[144];
};
static_assert(sizeof(NET_IN_VIDEOSTATSERVER_ATTACHHEATMAPMETADATA) == 176);
void Map(Fields f, NET_IN_VIDEOSTATSERVER_ATTACHHEATMAPMETADATA& r);

struct NET_VIDEOSTATSERVER_HEATMAP_METADATA {
  uint32_t ObjectID;
  int32_t PersonX, PersonY;
  uint32_t Duration;
  DateTime StartTime;
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_VIDEOSTATSERVER_HEATMAP_METADATA) == 296);
struct NET_VIDEOSTATSERVER_HEATMAP_METADATA_RESULT {
  uint32_t Channel;
  int32_t MetaDataCount;
  // Belongs to the request, and is valid until the next notification.
  NET_VIDEOSTATSERVER_HEATMAP_METADATA* pstuMetaDataInfo;
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_VIDEOSTATSERVER_HEATMAP_METADATA_RESULT) == 272);
void Map(Fields f, NET_VIDEOSTATSERVER_HEATMAP_METADATA_RESULT& r);

namespace ReqVideoStatServer {

struct CInstance : Instance<"videoStatServer.factory.instance", One<"channel">> {
  CInstance() { m_stuIn.value = -1; }
};
struct CDestroy : Order<"videoStatServer.destroy"> {};
struct CAttachStatistics
    : Request<"videoStatServer.attachStatistics", NET_IN_VIDEOSTATSERVER_ATTACHSTATISTICS, One<"SID", uint32_t>> {};
struct CNotifyStream
    : Notified<"client.notifyVideoStatisticsStream", One<"info", NET_VIDEOSTATSERVER_STATISTICS_INFO>> {};
struct CDetachStreamProc : Request<"videoStatServer.detachStatistics", One<"SID", uint32_t>> {};
struct CReqGetAreaInfo : Request<"videoStatServer.getAreaInfo", NoRecord, NET_OUT_VIDEOSTATSERVER_GETAREAINFO> {};

// Subscribes to heat maps. CGetHeatMap then requests one, with the SID of this subscription.
struct CAttachHeatMapProc : Attach<"videoStatServer.attachHeatMapProc", "videoStatServer.notifyHeatMap",
                                   NET_VIDEOSTATSERVER_HEATMAP_NOTIFY, NoRecord, Proc::IdXorSession> {};
struct CNotifyHeatMap : Notified<"videoStatServer.notifyHeatMap", NET_VIDEOSTATSERVER_HEATMAP_NOTIFY> {};
struct CDetachHeatMapProc : Request<"videoStatServer.detachHeatMapProc", One<"SID", uint32_t>> {};
struct CGetHeatMap
    : Request<"videoStatServer.getHeatMap", HeatMapQuery, CallersRecord<NET_OUT_VIDEOSTATSERVER_GETHEATMAP>> {
 protected:
  bool ParseResult(const Json::Value& root) override;  // also returns false if the reply has another SID than m_stuIn
};

}  // namespace ReqVideoStatServer

struct CReqClearSectionStat : Order<"videoStatServer.clearSectionStat"> {};
struct CReqAttachHeatMapMetaData
    : Attach<"videoStatServer.attachHeatMapMetaData", "client.notifyHeatMapMetaData",
             NET_VIDEOSTATSERVER_HEATMAP_METADATA_RESULT, NET_IN_VIDEOSTATSERVER_ATTACHHEATMAPMETADATA> {};
struct CReqDetachHeatMapMetaData : Detach<"videoStatServer.detachHeatMapMetaData", One<"SID">> {};

}  // namespace Quorin
