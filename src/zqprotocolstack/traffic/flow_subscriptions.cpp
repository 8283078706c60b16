#include "zqprotocolstack/traffic/flow_subscriptions.h"

#include "Json/value.h"
#include "zqprotocolstack/events/event_data.h"

namespace Quorin {

void Map(Fields f, NET_IN_ATTACH_INSTANT_FLOW& r) { f["filter"]("Channel", r.nChannel); }

static void MapTime(Fields f, DateTimeEx& time) {
  f("UTC", time);
  f("UTCMS", time.Millisecond);
}

void Map(Fields f, NET_REAL_FLOW_INFO& r) {
  f("Name", r.szName);
  f("PTS", r.dbPTS);
  MapTime(f, r.stuUTC);
  f("Sequence", r.nSequence);
  f("FrameSequence", r.nFrameSequence);
  f("ObjectList", r.pstuObjects, r.nObjectNum);
  f("FlowPackets", r.stuLanes, r.nLaneNum);
  f("RadarInstallAngle", r.dbRadarInstallAngle);
}

void Map(Fields f, NET_FLOW_STAT_INFO_EX& r) {
  const Fields info = f["info"];
  EventContext event;
  event.Common.Channel = info["Channel"].asInt();
  MapEventData(info["TrafficFlowStatData"]["Data"], "TrafficFlowStat", event, &r.stuStat);
}

static void Map(Fields f, NET_INSTANT_FLOW_ITEM& r) {
  f("Channel", r.nChannel);
  f("FlowPackets", r.stuLanes, r.nLaneNum);
  const Fields info = f["InstantFlowInfo"];
  info("PTS", r.dbPTS);
  info("Sequence", r.nSequence);
  MapTime(info, r.stuUTC);
  info("PeriodByMili", r.nPeriodByMili);
}
void Map(Fields f, NET_INSTANT_FLOW_INFO& r) { f("info", r.stuItems, r.nItemNum); }

static void Map(Fields f, NET_AREA_FLOW_ITEM& r) {
  f("AreaID", r.nAreaID);
  f("AreaMask", r.nAreaMask);
  f("NonMotorNum", r.nNonMotorNum);
  f("PedNum", r.nPedNum);
}
void Map(Fields f, NET_AREA_FLOW_INFO& r) {
  const Fields info = f["info"], flow = info["AreaFlowInfo"];
  info("FlowPackets", r.stuAreas, r.nAreaNum);
  flow("PTS", r.nPTS);
  flow("Sequence", r.nSequence);
  MapTime(flow, r.stuUTC);
}

static void Map(Fields f, NET_AREA_STAT_FLOW_AREA& r) {
  f("AreaID", r.nAreaID);
  f("AreaType", r.nAreaType);
  f("ObjectNum", r.nObjectNum);
  f("ObjectWaitTime", r.nObjectWaitTime);
  f("ObjectDownNum", r.nObjectDownNum);
  f("ObjectUpNum", r.nObjectUpNum);
  f("ObjectLeftNum", r.nObjectLeftNum);
  f("ObjectRightNum", r.nObjectRightNum);
  f("ObjectSpaceOcpRatio", r.fObjectSpaceOcpRatio);
  // Notifications have "ReportPeriod" after attachAreaInstFlow, and "ReportTimeIntv" after attachAreaPeriodFlow.
  f(f.has("ReportPeriod") ? "ReportPeriod" : "ReportTimeIntv", r.nReportPeriod);
}
static void Map(Fields f, NET_AREA_STAT_FLOW_CHANNEL& r) {
  f("Channel", r.nChannel);
  f("FlowPackets", r.stuAreas, r.nAreaNum);
  const Fields info = f["AreaFlowInfo"];
  info("PTS", r.nPTS);
  info("Sequence", r.nSequence);
  info("UTC", r.nUTC);
  info("UTCMS", r.nUTCMS);
  info("PeriodByMili", r.nPeriodByMili);
}
void Map(Fields f, NET_AREA_STAT_FLOW_INFO& r) { f("info", r.stuChannels, r.nChannelNum); }

void Map(Fields f, NET_OUT_ATTACH_AREA_INST_FLOW& r) {
  f("code", r.nErrorCode);
  f("message", r.szErrorMsg);
}

bool CAttachVehicleInOutAnalyseProc::ParseResult(const Json::Value& root) {
  return Attach::ParseResult(root) && (!m_nResult || ReadNotice(root));
}

bool AreaFlowAttach::ParseResult(const Json::Value& root) {
  Read(root["error"], m_stuOut);
  return AttachRequest::ParseResult(root);
}

}  // namespace Quorin
