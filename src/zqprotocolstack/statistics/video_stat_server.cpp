#include "zqprotocolstack/statistics/video_stat_server.h"

#include "Json/value.h"
#include "Utils/log.h"

namespace Quorin {

static constexpr Names GranularityNames = ",Minute";

void Map(Fields f, NET_IN_VIDEOSTATSERVER_ATTACHSTATISTICS& r) {
  const Fields condition = f["condition"];
  condition("RuleType", r.RuleType);
  condition("Granularity", r.Granularity, GranularityNames);
  condition("Cycle", r.Cycle);
  condition("StartTime", r.StartTime);
  condition("MinStayTime", r.MinStayTime, r.MinStayTimeCount);
}

void Map(Fields f, NET_VIDEOSTATSERVER_STATISTICS_INFO& r) {
  f("Channel", r.Channel);
  f("PtzPresetId", r.PtzPresetId);
  f("RuleName", r.RuleName);
  f("StartTime", r.StartTime);
  f("RuleType", r.RuleType);
  f("Granularity", r.Granularity, GranularityNames);
  f("Cycle", r.Cycle);
  f("AreaID", r.AreaID);
  f("EnteredSubtotal", r.EnteredSubtotal);
  f("ExitedSubtotal", r.ExitedSubtotal);
  f("PassedSubtotal", r.PassedSubtotal);
  const Fields inside = f["InsideSubtotal"];
  inside("Total", r.InsideTotal);
  inside("TotalStayTime", r.InsideTotalStayTime);
  inside("ManStaySummary", r.ManStaySummary, r.ManStaySummaryCount);
  inside("TotalStayTimeSummary", r.TotalStayTimeSummary, r.TotalStayTimeSummaryCount);
  f("RealNumber", r.RealNumber);
  f("EnteredSpecSubtotal", r.EnteredSpecSubtotal);
  f("ExitedSpecSubtotal", r.ExitedSpecSubtotal);
}

static void Map(Fields f, NET_VIDEOSTATSERVER_AREA_INFO& r) {
  f("AreaID", r.AreaID);
  f("Type", r.Type, ",QueueDetection,ManNumDetection,NumberStat,StereoNumberStat");
  f("DetectRegion", r.DetectRegion, r.DetectRegionCount);
  f("AreaName", r.AreaName);
}
void Map(Fields f, NET_OUT_VIDEOSTATSERVER_GETAREAINFO& r) {
  f("Channel", r.Channel);
  f("info", r.Areas, r.AreaCount);
}

void Map(Fields f, NET_VIDEOSTATSERVER_HEATMAP_NOTIFY& r) {
  f("Token", r.Token);
  f("HeatMapType", r.HeatMapType, HeatMapTypeNames);
}

static bool Map(Fields f, NET_IN_VIDEOSTATSERVER_GETHEATMAP& r) {
  if (r.emHeatMapType < 1 || r.emHeatMapType > 3) {
    LOG(LogError, "m_pstuIn->emHeatMapType is Unknown or value is out of range");
    return false;
  }
  f("PlanID", r.PlanID);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("HeatMapType", r.emHeatMapType, HeatMapTypeNames);
  return true;
}
bool Map(Fields f, HeatMapQuery& r) {
  if (!r.m_pstuIn) {
    LOG(LogError, "m_pstuIn is NULL");
    return false;
  }
  f("SID", r.SID);
  return f["condition"].mapCallersRecord(r.m_pstuIn, TypeOf<NET_IN_VIDEOSTATSERVER_GETHEATMAP>);
}
bool ReqVideoStatServer::CGetHeatMap::ParseResult(const Json::Value& root) {
  return root["params"]["SID"].asUInt() == m_stuIn.SID && Request::ParseResult(root);
}

void Map(Fields f, NET_IN_VIDEOSTATSERVER_ATTACHHEATMAPMETADATA& r) {
  if (!r.ConditionEnable) return;
  const Fields condition = f["condition"];
  condition("OverX", r.OverX);
  condition("OverY", r.OverY);
  condition("OverTimeUpload", r.OverTimeUpload);
  condition("OverPieceUpload", r.OverPieceUpload);
}
static void Map(Fields f, NET_VIDEOSTATSERVER_HEATMAP_METADATA& r) {
  f("ObjectID", r.ObjectID);
  f("PersonX", r.PersonX);
  f("PersonY", r.PersonY);
  f("Duration", r.Duration);
  f("StartTime", r.StartTime);
}
void Map(Fields f, NET_VIDEOSTATSERVER_HEATMAP_METADATA_RESULT& r) {
  f["Info"]("Channel", r.Channel);
  f["Info"]("MetaData", r.pstuMetaDataInfo, r.MetaDataCount);
}

}  // namespace Quorin
