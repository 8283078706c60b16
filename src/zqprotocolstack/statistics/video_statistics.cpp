#include "zqprotocolstack/statistics/video_statistics.h"

#include <algorithm>
#include <utility>

#include "Json/value.h"
#include "Mapping/current_record.h"

namespace Quorin {

void Map(Fields f, NET_IN_VIDEOSTATISTICS_ATTACH& r) {
  f("Channel", r.Channel);
  f("Type", r.Type);
}

static void Map(Fields f, NET_VIDEOSTAT_STREAM_POSXS& r) {
  f("UTC", r.UTC);
  f("Channel", r.Channel);
  f("PtzPresetId", r.PtzPresetId);
  f("Type", r.Type);
  f["InsideSubtotal"]("PosXs", r.PosXs, r.PosXsCount);
}

static void Map(Fields f, NET_VIDEOSTAT_STREAM_REGIONLIST::Region& r) {
  f("RegionName", r.RegionName);
  f("RegionPeopleNum", r.RegionPeopleNum);
}
static void Map(Fields f, NET_VIDEOSTAT_STREAM_REGIONLIST& r) {
  f("UTC", r.UTC);
  f("Channel", r.Channel);
  f("PresetId", r.PresetId);
  f("RegionList", r.Regions, r.RegionCount);
  r.RegionCount = f.has("RegionList") ? std::min(f["RegionNum"].asUInt(), 16u) : 0;
}

static void Map(Fields f, NET_VIDEOSTAT_STREAM_PLANAREA::Place& r) {
  f("Id", r.Id);
  f("IsUsed", r.IsUsed);
}
static void Map(Fields f, NET_VIDEOSTAT_STREAM_PLANAREA& r) {
  f("UTC", r.UTC);
  f("Channel", r.Channel);
  f("PtzPresetId", r.PtzPresetId);
  f("Type", r.Type);
  if (r.Type == 0) f["PlanArea"]("IDInfoArray", r.PlanArea, r.PlanAreaCount);
  if (r.Type != 1) return;
  f["OpenArea"]("Id", r.OpenAreaId);
  f["OpenArea"]("ParkingNum", r.OpenAreaParkingNum);
}

static void Map(Fields f, NET_VIDEOSTAT_STREAM_FACECOUNT& r) {
  f("Channel", r.Channel);
  f("PtzPresetId", r.PtzPresetId);
  f("UTC", r.UTC);
  f("FaceCount", r.FaceCount);
  f("HumanCount", r.HumanCount);
}

static void Map(Fields f, NET_VIDEOSTAT_STREAM_TANKSTATUS& r) {
  f("Channel", r.Channel);
  f("TankStatus", r.TankStatus, ",Discharging,Charging,Idle");
  f("UTC", r.UTC);
  f("CurrentRatio", r.CurrentRatio);
}

template <class Counts> static void MapCounts(Fields f, Counts& r) {
  f("Name", r.Name);
  f("Class", r.Class);
  f("PTS", r.PTS);
  f("UTC", r.UTC);
  f("UTCMS", r.UTC.Millisecond);
  f("EventID", r.EventID);
  f("PtzPresetId", r.PtzPresetId);
  f("HumanCount", r.HumanCount);
  f("Channel", r.Channel);
}
static void Map(Fields f, NET_VIDEOSTAT_STREAM_TOTALCOUNT& r) {
  MapCounts(f, r);
  f("TotalCount", r.TotalCount);
}
static void Map(Fields f, NET_VIDEOSTAT_STREAM_SEATCOUNT& r) {
  MapCounts(f, r);
  f("SeatCount", r.SeatCount);
}

static void Map(Fields f, NET_VIDEOSTAT_STREAM_ENERGYVALUE& r) {
  f("Channel", r.Channel);
  f("EnergyValue", r.EnergyValue);
  f("Temperature", r.Temperature);
  f("UTC", r.UTC);
}

void ReqVideoStatistics::Map(Fields f, Subscription& r) {
  f("SID", r.SID);
  f("proc", r.proc);
}

// Returns the type of the record for a stream, or null if streams of this type have no record.
static const RecordType* StreamRecord(uint32_t type) {
  static const RecordType* const records[] = {&TypeOf<NET_VIDEOSTAT_STREAM_POSXS>,
                                              &TypeOf<NET_VIDEOSTAT_STREAM_REGIONLIST>,
                                              nullptr,
                                              &TypeOf<NET_VIDEOSTAT_STREAM_PLANAREA>,
                                              &TypeOf<NET_VIDEOSTAT_STREAM_FACECOUNT>,
                                              &TypeOf<NET_VIDEOSTAT_STREAM_TANKSTATUS>,
                                              &TypeOf<NET_VIDEOSTAT_STREAM_TOTALCOUNT>,
                                              &TypeOf<NET_VIDEOSTAT_STREAM_SEATCOUNT>,
                                              &TypeOf<NET_VIDEOSTAT_STREAM_ENERGYVALUE>};
  return type < sizeof records / sizeof records[0] ? records[type] : nullptr;
}

namespace ReqVideoStatistics {

CNotifyVideoStatStream::~CNotifyVideoStatStream() { FreeRecord(); }
uint32_t CNotifyVideoStatStream::GetRecordSize() const {
  const RecordType* record = StreamRecord(m_nStream);
  return record ? record->size : 0;
}
int CNotifyVideoStatStream::FreeRecord() {
  Arena::release(std::exchange(m_pRecord, nullptr));
  return 1;
}
bool CNotifyVideoStatStream::ParseResult(const Json::Value& root) {
  FreeRecord();
  const RecordType* record = StreamRecord(m_nStream);
  Context context{true};
  if (!record) return true;
  m_pRecord = ReadNew(*record, {root["params"]["VideoStatSummary"], context}, context);
  return m_pRecord;
}

}  // namespace ReqVideoStatistics

template <class Condition> static void MapPlace(Fields f, Condition& r) {
  f("Channel", r.Channel);
  f("PtzPresetId", r.PtzPresetId);
}
void Map(Fields f, NET_IN_VIDEOSTATISTICS_GETSTATDATA& r) {
  const Fields condition = f["condition"];
  MapPlace(condition, r);
  condition("StartTime", r.StartTime);
  condition("EndTime", r.EndTime);
  condition["VideoStatDataInfo"]("Type", r.Type);
  condition["VideoStatDataInfo"]("PartitionNum", r.PartitionNum);
}
int CopyVideoStatData(const VideoStatData* from, NET_OUT_VIDEOSTATISTICS_GETSTATDATA* to) {
  if (!from || !to) return 0;
  const CurrentRecord current(to);
  current->Value = from->Value;
  current->Count = std::min(from->Count, 128u);
  std::copy_n(from->Values, current->Count, current->Values);
  current.giveBack();
  return 1;
}

void Map(Fields f, NET_IN_VIDEOSTATISTICS_GETHEADLIFTDATA& r) { MapPlace(f["condition"], r); }
void Map(Fields f, NET_OUT_VIDEOSTATISTICS_GETHEADLIFTDATA& r) {
  f("FaceCount", r.FaceCount);
  f("HumanCount", r.HumanCount);
}

void Map(Fields f, NET_IN_VIDEOSTATISTICS_STARTFIND& r) {
  const Fields condition = f["Condition"];
  condition("StartTime", r.StartTime);
  condition("EndTime", r.EndTime);
  condition("ClassType", r.ClassType);
  condition("Channel", r.Channel);
  condition("PresetId", r.PresetId);
  condition("RuleNameList", r.RuleNameList, r.RuleNameCount);
  condition("AreaNameList", r.AreaNameList, r.AreaNameCount);
  condition("Granularity", r.Granularity, ",Day,Week,Month");
}
static void Map(Fields f, NET_OUT_VIDEOSTATISTICS_STARTFIND& r) { f("TotalCount", r.TotalCount); }
void Map(Fields f, VideoStatisticsSearch& r) {
  f("Token", r.Token);
  MapAny<NET_OUT_VIDEOSTATISTICS_STARTFIND>(f, &r.Out);
}
void Map(Fields f, VideoStatisticsPage& r) {
  f("Token", r.Token);
  f("Channel", r.Channel);
  f("BeginNumber", r.Page.BeginNumber);
  f("Count", r.Page.Count);
}
void Map(Fields f, VideoStatisticsToken& r) {
  f("Token", r.Token);
  f("Channel", r.Channel);
}

static void Map(Fields f, NET_VIDEOSTATISTICS_CROWD_DATA& r) {
  f("UTC", r.UTC);
  f("LocalTime", r.LocalTime);
  f("AreaName", r.AreaName);
  f("PeopleNum", r.PeopleNum);
}
static void Map(Fields f, NET_VIDEOSTATISTICS_VEHICLE_DATA& r) {
  f("UTC", r.UTC);
  f("LocalTime", r.LocalTime);
  f("RuleName", r.RuleName);
  f("VehiclesNum", r.VehiclesNum);
}
void Map(Fields f, NET_OUT_VIDEOSTATISTICS_DOFIND& r) {
  f("Found", r.Found);
  const Fields info = f["Info"], vehicles = info["VehiclesDistri"];
  info["CrowdDistriMap"]["CrowdDistriMap"]("DataList", r.CrowdData, r.CrowdDataCount);
  vehicles["CongestionDetection"]("DataNum", r.CongestionDataNum);
  vehicles["CongestionDetection"]("DataList", r.CongestionData, r.CongestionDataCount);
  vehicles["VehicleLimitDetection"]("DataNum", r.VehicleLimitDataNum);
  vehicles["VehicleLimitDetection"]("DataList", r.VehicleLimitData, r.VehicleLimitDataCount);
}

}  // namespace Quorin
