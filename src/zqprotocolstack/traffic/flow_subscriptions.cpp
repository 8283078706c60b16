#include "zqprotocolstack/traffic/flow_subscriptions.h"

#include "Json/value.h"
#include "zqprotocolstack/events/event_data.h"

namespace Quorin {

void Map(Fields f, NET_IN_ATTACH_INSTANT_FLOW& r) { f["filter"]("Channel", r.nChannel); }

static void MapTime(Fields f, DateTimeEx& time) {
  f.ifPresent("UTC", time);
  if (f.has("UTCMS")) time.Millisecond = int32_t(f["UTCMS"].asUInt());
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
  r = {};
  MapEventData(info["TrafficFlowStatData"]["Data"], 281, event, &r.stuStat);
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

// What a notification doesn't tell stays as it was.
static void Map(Fields f, NET_AREA_STAT_FLOW_AREA& r) {
  f.ifPresent("AreaID", r.nAreaID);
  f.ifPresent("AreaType", r.nAreaType);
  f.ifPresent("ObjectNum", r.nObjectNum);
  f.ifPresent("ObjectWaitTime", r.nObjectWaitTime);
  f.ifPresent("ObjectDownNum", r.nObjectDownNum);
  f.ifPresent("ObjectUpNum", r.nObjectUpNum);
  f.ifPresent("ObjectLeftNum", r.nObjectLeftNum);
  f.ifPresent("ObjectRightNum", r.nObjectRightNum);
  f.ifPresent("ObjectSpaceOcpRatio", r.fObjectSpaceOcpRatio);
  f.ifPresent("ReportPeriod", r.nReportPeriod);    // of the flow of the moment
  f.ifPresent("ReportTimeIntv", r.nReportPeriod);  // and of a period
}
static void Map(Fields f, NET_AREA_STAT_FLOW_CHANNEL& r) {
  f.ifPresent("Channel", r.nChannel);
  f.lent("FlowPackets", r.stuAreas, 64, r.nAreaNum);
  const Fields info = f["AreaFlowInfo"];
  info.ifPresent("PTS", r.nPTS);
  info.ifPresent("Sequence", r.nSequence);
  info.ifPresent("UTC", r.nUTC);
  info.ifPresent("UTCMS", r.nUTCMS);
  info.ifPresent("PeriodByMili", r.nPeriodByMili);
}
void Map(Fields f, NET_AREA_STAT_FLOW_INFO& r) { f.lent("info", r.stuChannels, 64, r.nChannelNum); }

void Map(Fields f, NET_OUT_ATTACH_AREA_INST_FLOW& r) {
  f("code", r.nErrorCode);
  f("message", r.szErrorMsg);
}

bool CAttachVehicleInOutAnalyseProc::ParseResult(const Json::Value& root) {
  m_nResult = root["result"].isNull();
  if (!m_nResult) return ParseReplyOrNotice(root);
  m_nSID = root["params"]["SID"].asUInt();
  return ReadNotice(root);
}

bool AreaFlowAttach::ParseResult(const Json::Value& root) {
  m_nResult = root["result"].isNull();
  if (m_nResult) {
    m_nSID = root["params"]["SID"].asUInt();
    return ReadNotice(root["params"]);
  }
  if (ParseReplyOrNotice(root)) return true;
  Read(root["error"], m_stuOut);
  return false;
}

}  // namespace Quorin
