#include "zqprotocolstack/statistics/number_statistics.h"

#include <algorithm>

#include "Json/value.h"
#include "Mapping/versions.h"
#include "Utils/log.h"

namespace Quorin {

static void Map(Fields f, NET_NUMBERSTAT_TEMP_COUNT& r) {
  f("TotalCount", r.TotalCount);
  f("HighTempCount", r.HighTempCount);
  f("LowTempCount", r.LowTempCount);
  f("NormalTempCount", r.NormalTempCount);
  f("NoMaskCount", r.NoMaskCount);
  f("TimeKey", r.TimeKey);
}
static void Map(Fields f, NET_NUMBERSTAT_INFO& r) {
  f("Channel", r.Channel);
  f("RuleName", r.RuleName);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("EnteredSubtotal", r.EnteredSubtotal);
  f("ExitedSubtotal", r.ExitedSubtotal);
  f("AvgInside", r.AvgInside);
  f("MaxInside", r.MaxInside);
  f("EnteredWithHelmet", r.EnteredWithHelmet);
  f("EnteredWithoutHelmet", r.EnteredWithoutHelmet);
  f("ExitedWithHelmet", r.ExitedWithHelmet);
  f("ExitedWithoutHelmet", r.ExitedWithoutHelmet);
  f("InsideSubtotal", r.InsideSubtotal);
  f("PlanID", r.PlanID);
  f("AreaID", r.AreaID);
  f("AverageStayTime", r.AverageStayTime);
  Map(f, r.TempCount);
  f("PassedSubtotal", r.PassedSubtotal);
  f("EnteredDupSubtotal", r.EnteredDupSubtotal);
  f("ExitedDupSubtotal", r.ExitedDupSubtotal);
  f("EnteredNoDupSubtotal", r.EnteredNoDupSubtotal);
  f("ExitedNoDupSubtotal", r.ExitedNoDupSubtotal);
  f("ClusterAreaID", r.ClusterAreaID);
  f("BatchTotal", r.BatchTotal);
  f("RealNumber", r.RealNumber);
  f("EnteredSpecSubtotal", r.EnteredSpecSubtotal);
  f("ExitedSpecSubtotal", r.ExitedSpecSubtotal);
  f("EnteredUmbrellaSubtotal", r.EnteredUmbrellaSubtotal);
  f("ExitedUmbrellaSubtotal", r.ExitedUmbrellaSubtotal);
  f("PowerOff", r.PowerOff);
}

bool CopyNumberStatResult(const NET_OUT_NUMBERSTAT_RESULT* found, NET_OUT_NUMBERSTAT_RESULT* pOutput) {
  if (!found || !pOutput) return false;
  if (!pOutput->nBufferLen) {
    LOG(LogError, " pOutput->nBufferLen == 0");
    return false;
  }
  if (CallersSize(*pOutput) < 16 || !pOutput->pstuNumberStat) return false;
  const uint32_t stride = CallersSize(*pOutput->pstuNumberStat);
  pOutput->nCount = std::min(found->nCount, int32_t(std::min(pOutput->nBufferLen / stride, uint32_t(INT32_MAX))));
  for (int i = 0; i < pOutput->nCount; ++i)
    CopyElement(LayoutOf<NET_NUMBERSTAT_INFO>, &found->pstuNumberStat[i], pOutput->pstuNumberStat, size_t(i));
  return true;
}

int CReqNumberStat::Deserialize(const char* text, int) {
  if (m_nSubType != FindStart && m_nSubType != FindStep && m_nSubType != FindStop) return 0;
  Json::Value parsed;
  if (!text || !Json::Parse(text, parsed)) return 0;
  const Json::Value& root = parsed;
  const Json::Value &result = root["result"], &params = root["params"];
  if (!IsReply(root)) return 1;
  m_nResult = m_nSubType == FindStep;
  m_bReply = result.asBool();
  if (m_nSubType == FindStart && !params["token"].isNull()) {
    m_nToken = params["token"].asUInt();
    m_nTotalCount = params["totalCount"].asInt();
  }
  if (m_nSubType != FindStep) return 1;
  m_arena.clear();
  List<"info", NET_NUMBERSTAT_INFO> found = {};
  Read(params, found, &m_arena);
  m_stuFound.nCount = std::min(found.count, std::max(params["found"].asInt(), 0));
  m_stuFound.pstuNumberStat = found.items;
  m_stuFound.nBufferLen = uint32_t(m_stuFound.nCount) * uint32_t(sizeof(NET_NUMBERSTAT_INFO));
  return !m_arena.exhausted();
}

static void Map(Fields f, NET_VIDEOSTAT_SUBTOTAL& r) {
  f("Total", r.Total);
  f("Hour", r.Hour);
  f("Today", r.Today);
  f("TotalInTimeSection", r.TotalInTimeSection);
  f("TotalNonMotor", r.TotalNonMotor);
  f("HourNonMotor", r.HourNonMotor);
  f("TodayNonMotor", r.TodayNonMotor);
  f("TotalPig", r.TotalPig);
  f("HourPig", r.HourPig);
  f("TodayPig", r.TodayPig);
  f("TotalPigInTimeSection", r.TotalPigInTimeSection);
}
template <size_t reserved> static void Map(Fields f, PlainSubtotal<reserved>& r) {
  f("Total", r.Total);
  f("Hour", r.Hour);
  f("Today", r.Today);
  f("TotalInTimeSection", r.TotalInTimeSection);
}
template <class Stay> static void MapStay(Fields f, Stay& r) {
  f("EnterTime", r.EnterTime);
  f("ExitTime", r.ExitTime);
}
template <size_t reserved> static void Map(Fields f, StayStat<reserved>& r) { MapStay(f, r); }
static void Map(Fields f, ManStayStat& r) {
  MapStay(f, r);
  f("ManID", r.ManID);
}

void Map(Fields f, NET_VIDEOSTAT_SUMMARY& r) {
  const Fields summary = f[f.has("VideoStatSummary") ? "VideoStatSummary" : "summary"];
  summary("Channel", r.Channel);
  summary("RuleName", r.RuleName);
  ReadUtcWithMs(summary["UTC"], r.UTC);
  summary("EnteredSubtotal", r.EnteredSubtotal);
  summary("ExitedSubtotal", r.ExitedSubtotal);
  r.RuleType = 1;
  summary.ifPresent("RuleType", r.RuleType, ",NumberStat,ManNumDetection,QueueDetection");
  summary("PlanID", r.PlanID);
  summary("AreaID", r.AreaID);

  const Fields inside = summary["InsideSubtotal"];
  inside("Total", r.InsideTotal);
  inside("ManStayStat", r.ManStayStat, r.ManStayStatCount);
  inside("Today", r.InsideToday);
  inside("TotalNonMotor", r.InsideTotalNonMotor);
  inside("TodayNonMotor", r.InsideTodayNonMotor);
  inside("NonMotorStayStat", r.NonMotorStayStat, r.NonMotorStayStatCount);
  inside("TotalPig", r.InsideTotalPig);
  inside("PigStayStat", r.PigStayStat, r.PigStayStatCount);
  inside("TodayPig", r.InsideTodayPig);

  summary("PassedSubtotal", r.PassedSubtotal);
  summary("EnteredNoDupSubtotal", r.EnteredNoDupSubtotal);
  summary("ExitedNoDupSubtotal", r.ExitedNoDupSubtotal);
  summary("EnteredDupSubtotal", r.EnteredDupSubtotal);
  summary("ExitedDupSubtotal", r.ExitedDupSubtotal);
  summary("RuleClass", r.RuleClass);
}

}  // namespace Quorin
