#include "zqprotocolstack/statistics/crowd_maps.h"

namespace Quorin {

constexpr Names HeatMapDataNames = ",Graydata,Sourcedata";

static void Map(Fields f, NET_CROWD_REGION_PEOPLE_INFO& r) {
  f("RegionID", r.RegionID);
  f("RegionName", r.RegionName);
  f("Region", r.Region, r.RegionNum);
  f("RegionPeopleNum", r.RegionPeopleNum);
}

void Map(Fields f, NET_QUERY_HEAT_MAP_INFO& r) {
  if (f.writing()) {
    const Fields info = f["info"];
    MapDateTime(info["StartTime"], r.StartTime);
    MapDateTime(info["EndTime"], r.EndTime);
    if (r.PlanId) info("PlanId", r.PlanId);
    if (r.Type == 2) f("Type", r.Type, HeatMapDataNames);
    info("PtzPresetId", r.PtzPresetId);
    return;
  }
  f.preserve(r.Reserved, r.StartTime, r.EndTime, r.PlanId, r.Type, r.PtzPresetId);
  f("width", r.Width);
  f("height", r.Height);
  const Fields data = f["dataInfo"];
  data("Average", r.Average);
  data("PlanId", r.DataPlanId);
  data("Type", r.DataType, HeatMapDataNames);
  if (!*data["Type"].asText()) r.DataType = 1;
  data("Max", r.Max);
  data("Min", r.Min);
  data("PtzPresetId", r.DataPtzPresetId);
}

void Map(Fields f, NET_IN_HEAT_MAP_GET_CAPS& r) { f("channel", r.nChannel); }

void Map(Fields f, NET_OUT_HEAT_MAP_GET_CAPS& r) { f["caps"]("SupportSourcedata", r.bSupportSourcedata); }

void Map(Fields f, NET_IN_ATTACH_CROWD_DISTRI_MAP& r) { f("channel", r.channel); }

static void Map(Fields f, NET_CROWD_STAT_DATA& r) {
  f("Channel", r.Channel);
  f("GloabalPeopleNum", r.GloabalPeopleNum);
  f("RegionPeopleList", r.RegionPeopleList, r.RegionPeopleListNum);
}

void Map(Fields f, NET_CROWD_DISTRI_STREAM_INFO& r) { f("CrowdStatData", r.CrowdStatData, r.CrowdStatDataNum); }

void Map(Fields f, NET_IN_GET_SUMMARY_CROWD_DISTRI_MAP& r) { f("channel", r.channel); }

static void Map(Fields f, NET_REGION_PEOPLE_NUM& r) {
  f("RegionID", r.RegionID);
  f(f.has("PeopleNum") ? "PeopleNum" : "RegionPeopleNum", r.PeopleNum);
  f("Region", r.Region, r.RegionNum);
}

static void Map(Fields f, NET_CROWD_SUMMARY_DATA& r) {
  f("Channel", r.Channel);
  f("GloabalPeopleNum", r.GloabalPeopleNum);
  f("RegionPeopleList", r.RegionPeopleList, r.RegionPeopleListNum);
  f("CrowdList", r.CrowdList, r.CrowdListNum);
  f("RegionList", r.RegionList, r.RegionListNum);
}

void Map(Fields f, NET_OUT_GET_SUMMARY_CROWD_DISTRI_MAP& r) { f("CrowdStatData", r.CrowdStatData, r.CrowdStatDataNum); }

static void Map(Fields f, NET_CROWD_CHANNEL_CAPS& r) {
  f("channel", r.channel);
  f("Support", r.Support);
}

void Map(Fields f, NET_OUT_GET_CROWD_DISTRI_MAP_CAPS& r) { f("CrowdCapsList", r.CrowdCapsList, r.CrowdCapsListNum); }

void Map(Fields f, CrowdMapSubscription& r) {
  f("SID", r.SID);
  f("channel", r.channel);
}

}  // namespace Quorin
