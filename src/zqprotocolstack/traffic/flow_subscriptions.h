// Subscriptions to the traffic that a camera or a radar observes on lanes and in areas. The data of a notification
// belongs to the request, and is valid until the next notification.
#pragma once
#include "zqprotocolstack/events/traffic/flow.h"
#include "zqprotocolstack/records/radar.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_ATTACH_INSTANT_FLOW {
  uint32_t dwSize;
  int32_t nChannel;
  uint64_t Reserved[2];
};
static_assert(sizeof(NET_IN_ATTACH_INSTANT_FLOW) == 24);
void Map(Fields f, NET_IN_ATTACH_INSTANT_FLOW& r);
using NET_IN_ATTACH_AREA_FLOW = NET_IN_ATTACH_INSTANT_FLOW;
using NET_IN_ATTACH_AREA_INST_FLOW = NET_IN_ATTACH_INSTANT_FLOW;
using NET_IN_ATTACH_AREA_PERIOD_FLOW = NET_IN_ATTACH_INSTANT_FLOW;

struct NET_REAL_FLOW_INFO {
  char szName[128];
  double dbPTS;
  DateTimeEx stuUTC;
  uint8_t Reserved1[4];
  uint32_t nSequence;
  int32_t nFrameSequence;
  RadarTrackObject* pstuObjects;
  int32_t nObjectNum;
  int32_t nLaneNum;
  LaneFlowState stuLanes[8];
  double dbRadarInstallAngle;
  uint8_t Reserved2[2048];
};
static_assert(sizeof(NET_REAL_FLOW_INFO) == 4624);
void Map(Fields f, NET_REAL_FLOW_INFO& r);

struct NET_FLOW_STAT_INFO_EX {
  DEV_EVENT_TRAFFIC_FLOW_STAT_INFO stuStat;
  uint8_t Reserved[2048];
};
static_assert(sizeof(NET_FLOW_STAT_INFO_EX) == 11584);
void Map(Fields f, NET_FLOW_STAT_INFO_EX& r);

struct NET_INSTANT_FLOW_ITEM {
  double dbPTS;
  int32_t nSequence;
  uint8_t Reserved1[4];
  DateTimeEx stuUTC;
  uint32_t nPeriodByMili;
  uint8_t Reserved2[1016];
  LaneFlowState stuLanes[16];
  int32_t nLaneNum;
  int32_t nChannel;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(NET_INSTANT_FLOW_ITEM) == 6840);
struct NET_INSTANT_FLOW_INFO {
  NET_INSTANT_FLOW_ITEM stuItems[64];
  int32_t nItemNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_INSTANT_FLOW_INFO) == 438784);
void Map(Fields f, NET_INSTANT_FLOW_INFO& r);

struct NET_AREA_FLOW_ITEM {
  uint32_t nAreaID, nAreaMask, nNonMotorNum, nPedNum;
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_AREA_FLOW_ITEM) == 528);
struct NET_AREA_FLOW_INFO {
  NET_AREA_FLOW_ITEM stuAreas[64];
  int32_t nAreaNum;
  uint64_t nPTS;
  uint32_t nSequence;
  uint8_t Reserved1[4];
  DateTimeEx stuUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(NET_AREA_FLOW_INFO) == 35896);
void Map(Fields f, NET_AREA_FLOW_INFO& r);

struct NET_AREA_STAT_FLOW_AREA {
  uint32_t nAreaID, nAreaType, nObjectNum, nObjectWaitTime;
  uint32_t nObjectDownNum, nObjectUpNum, nObjectLeftNum, nObjectRightNum;
  float fObjectSpaceOcpRatio;
  uint32_t nReportPeriod;
  uint8_t Reserved[160];
};
static_assert(sizeof(NET_AREA_STAT_FLOW_AREA) == 200);
struct NET_AREA_STAT_FLOW_CHANNEL {
  int32_t nChannel;
  int32_t nAreaNum;
  NET_AREA_STAT_FLOW_AREA stuAreas[64];
  uint64_t nPTS, nSequence, nUTC;
  int32_t nUTCMS;
  uint32_t nPeriodByMili;
  uint8_t Reserved[392];
};
static_assert(sizeof(NET_AREA_STAT_FLOW_CHANNEL) == 13232);
struct NET_AREA_STAT_FLOW_INFO {
  NET_AREA_STAT_FLOW_CHANNEL stuChannels[64];
  int32_t nChannelNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_AREA_STAT_FLOW_INFO) == 847872);
void Map(Fields f, NET_AREA_STAT_FLOW_INFO& r);

struct NET_OUT_ATTACH_AREA_INST_FLOW {  // the device's error
  uint32_t dwSize;
  int32_t nErrorCode;
  char szErrorMsg[64];
};
static_assert(sizeof(NET_OUT_ATTACH_AREA_INST_FLOW) == 72);
void Map(Fields f, NET_OUT_ATTACH_AREA_INST_FLOW& r);
using NET_OUT_ATTACH_AREA_PERIOD_FLOW = NET_OUT_ATTACH_AREA_INST_FLOW;

// Its notifications have their data beside "params", not inside it. The method of a notification isn't checked.
class CAttachVehicleInOutAnalyseProc : public Attach<"trafficFlowStat.attachRealFlow", "", NET_REAL_FLOW_INFO> {
  bool ParseResult(const Json::Value& root) override;
};

struct CAttachTrafficFlowPeriodStat
    : Attach<"trafficFlowStat.attachPeriodStat", "client.notifyFlowStatInfoEx", NET_FLOW_STAT_INFO_EX> {};
struct CAttachTrafficInstantFlowStat : Attach<"trafficFlowStat.attachInstantFlow", "client.notifyInstantFlow",
                                              NET_INSTANT_FLOW_INFO, NET_IN_ATTACH_INSTANT_FLOW> {};
struct CAttachAreaFlow
    : Attach<"trafficFlowStat.attachAreaFlow", "client.notifyAreaFlow", NET_AREA_FLOW_INFO, NET_IN_ATTACH_AREA_FLOW> {};

// A base class for subscriptions to statistics of areas. The method of a notification isn't checked.
class AreaFlowAttach : public AttachRequest {
 public:
  void SetRequest(const RequestInfo& info, const NET_IN_ATTACH_AREA_INST_FLOW& in) {
    SetRequestInfo(info);
    m_stuIn = in;
  }
  NET_IN_ATTACH_AREA_INST_FLOW m_stuIn;
  NET_OUT_ATTACH_AREA_INST_FLOW m_stuOut = {};
  NET_AREA_STAT_FLOW_INFO m_stuNotice;

 protected:
  explicit AreaFlowAttach(const char* method) : AttachRequest(method, "", m_stuIn, m_stuNotice, Envelope::Standard) {
    clear();
    m_stuOut.dwSize = sizeof m_stuOut;
  }
  bool ParseResult(const Json::Value& root) override;
};
struct CReqAttachTrafficAreaInstFlowStat : AreaFlowAttach {
  CReqAttachTrafficAreaInstFlowStat() : AreaFlowAttach("trafficFlowStat.attachAreaInstFlow") {}
};
struct CReqAttachTrafficAreaPeriodFlowStat : AreaFlowAttach {
  CReqAttachTrafficAreaPeriodFlowStat() : AreaFlowAttach("trafficFlowStat.attachAreaPeriodFlow") {}
};

struct CDetachVehicleInOutAnalyseProc : Detach<"trafficFlowStat.detachRealFlow", One<"SID">> {};
struct CDttachTrafficFlowPeriodStat : Detach<"trafficFlowStat.detachPeriodStat", One<"SID">> {};
struct CDetachTrafficInstantFlowStat : Detach<"trafficFlowStat.detachInstantFlow", One<"SID">> {};
struct CDetachAreaFlow : Detach<"trafficFlowStat.detachAreaFlow", One<"SID">> {};
struct CReqDetachTrafficAreaInstFlowStat : Detach<"trafficFlowStat.detachAreaInstFlow"> {};
struct CReqDetachTrafficAreaPeriodFlowStat : Detach<"trafficFlowStat.detachAreaPeriodFlow"> {};

}  // namespace Quorin
