#include "zqprotocolstack/inspection/statistics.h"

#include "zqprotocolstack/inspection/object_type.h"

namespace Quorin {

void Map(Fields f, NET_IN_XRAY_ATTACH_STATISTICS& r) { f("UUID", r.UUID); }
void Map(Fields f, NET_IN_XRAY_ATTACH_MASS_STATISTICS& r) { f["Condition"]("UUID", r.UUID); }
void Map(Fields f, StatisticsAck& r) {
  f("SID", r.SID);
  f("StatisticsInfoID", r.StatisticsInfoID);
  f("UUID", r.UUID);
}
void Map(Fields f, MassStatisticsAck& r) {
  f["AckInfo"]("StatisticsInfoID", r.StatisticsInfoID);
  f["AckInfo"]("UUID", r.UUID);
}
void Map(Fields f, StatisticsDetach& r) {
  f("SID", r.SID);
  f("UUID", r.UUID);
}
void Map(Fields f, XRayMassStatisticsDetach& r) {
  f("SID", r.SID);
  f["Condition"]("UUID", r.UUID);
}

static void Map(Fields f, NET_XRAY_STATISTICS_BY_GRADE& r) {
  f.inRange("Grade", r.Grade, 0, 2, -1);
  f("Count", r.Count);
}
static void Map(Fields f, NET_XRAY_STATISTICS_BY_TYPE& r) {
  MapObjectType(f, "Type", r.Type, r.TypeName);
  f("Count", r.Count);
}
void Map(Fields f, NET_XRAY_PACKAGE_STATISTICS_INFO& r) {
  f("UUID", r.UUID);
  f("StatisticsInfoID", r.StatisticsInfoID);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  MapTimeWithMs(f["EndTime"], r.EndTime);
  f("TotalCount", r.TotalCount);
  f("StatisticsByGrade", r.StatisticsByGrade, r.GradeCount);
  f("StatisticsByType", r.StatisticsByType, r.TypeCount);
}
static void Map(Fields f, NET_PACKAGE_STATISTICS_INFO& r) {
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("TotalCount", r.TotalCount);
  f("StatisticsByGrade", r.StatisticsByGrade, r.GradeCount);
  f("StatisticsByType", r.StatisticsByType, r.TypeCount);
}
void Map(Fields f, NET_XRAY_MASS_STATISTICS_INFO& r) {
  f("UUID", r.UUID);
  f("StatisticsInfoID", r.StatisticsInfoID);
  f("StatisticsInfos", r.Infos, r.InfoCount);
  f.plusOne("StatiticsType", r.StatisticsType);
}

void Map(Fields f, NET_XRAY_STATISTICS_CONDITION& r) {
  f("channels", r.Channels, r.ChannelCount);
  f["condition"]("StartTime", r.StartTime);
  f["condition"]("EndTime", r.EndTime);
}
static void Map(Fields f, NET_XRAY_PACK_INFO& r) {
  static constexpr const char* Kinds[] = {
      "Unknow",    "Knife", "BottleLiquid", "Gun",       "Umbrella",  "Phone",          "Notebook",
      "Powerbank", "Shoes", "Rod",          "Metal",     "Explosive", "ContainerSpray", "ExplosiveFireworks",
      "Lighter",   "Stick", "Brassknuckle", "Handcuffs", "Ivory"};
  f("TotalNum", r.TotalNum);
  f.all("GradePack", r.GradePack);
  uint32_t* number = r.TypeNum;
  for (const char* kind : Kinds) f["TypeNum"](kind, *number++);
  f("Channel", r.Channel);
}
void Map(Fields f, NET_XRAY_PACK_STATISTICS& r) { f("packinfo", r.PackInfo, r.PackInfoCount); }

void Map(Fields f, StatisticsPage& r) {
  f("Token", r.Token);
  f("Count", r.Count);
}
void Map(Fields f, NET_IN_XRAY_PACKAGE_STATISTICS_START_FIND& r) {
  const Fields condition = f["Condition"];
  condition("StartTime", r.StartTime);
  condition("EndTime", r.EndTime);
  condition("Granularity", r.Granularity);
}
static void Map(Fields f, NET_XRAY_PACKAGE_STATISTICS_PERIOD_INFO& r) {
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("TotalCount", r.TotalCount);
  f("StatisticsByGrade", r.ByGrade, r.GradeCount);
  f("StatisticsByType", r.ByType, r.TypeCount);
}
void Map(Fields f, NET_OUT_XRAY_PACKAGE_STATISTICS_FIND_NEXT& r) {
  f.callersArray("ResultList", r.Records, r.MaxCount, r.RetCount);
}

static void Map(Fields f, NET_GATE_CLASSIFY_STATISTICS& r) {
  f("ObjectType", r.ObjectType);
  f("InCount", r.InCount);
  f("OutCount", r.OutCount);
}
// Maps the members Counts and Classify.
template <class T> static void MapGate(Fields f, T& r) {
  f("InNormalCount", r.Counts.InNormalCount);
  f("InAlarmCount", r.Counts.InAlarmCount);
  f("OutNormalCount", r.Counts.OutNormalCount);
  f("OutAlarmCount", r.Counts.OutAlarmCount);
  f("TempNormalCount", r.Counts.TempNormalCount);
  f("TempAlarmCount", r.Counts.TempAlarmCount);
  f("ClassifyResultStatistics", r.Classify, r.ClassifyCount);
}
void Map(Fields f, NET_GATE_ALARM_STATISTICS_INFO& r) {
  f("UUID", r.UUID);
  f("StatisticsInfoID", r.StatisticsInfoID);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  MapTimeWithMs(f["EndTime"], r.EndTime);
  MapGate(f, r);
}
static void Map(Fields f, NET_GATE_ALARM_STATISTICS_PERIOD& r) {
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  MapGate(f, r);
}
void Map(Fields f, NET_GATE_ALARM_MASS_STATISTICS_INFO& r) {
  f("UUID", r.UUID);
  f("StatisticsInfoID", r.StatisticsInfoID);
  f("StatisticsInfos", r.Statistics, r.StatisticsCount);
  f.plusOne("StatiticsType", r.StatisticsType);
}

void Map(Fields f, NET_IN_GATE_STATISTICS_START_FIND& r) {
  const Fields condition = f["Condition"];
  condition("StartTime", r.StartTime);
  condition("EndTime", r.EndTime);
  condition("Granularity", r.Granularity);
}
void Map(Fields f, NET_IN_GATE_STATISTICS_FIND_NEXT& r) {
  f("Token", r.Token);
  f("Count", r.Count);
}
static void Map(Fields f, NET_GATE_STATISTICS_INFO& r) {
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  MapGate(f, r);
}
void Map(Fields f, NET_OUT_GATE_STATISTICS_FIND_NEXT& r) {
  f("Found", r.Found);
  f("StatisticsList", r.StatisticsList, r.StatisticsCount);
}

}  // namespace Quorin
