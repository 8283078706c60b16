#include "zqprotocolstack/parking/car_pass_records.h"

#include <algorithm>

#include "Json/value.h"
#include "Mapping/versions.h"

namespace Quorin {

void Map(Fields f, NET_CAR_PASS_RECORD& r) {
  f("Time", r.Time);
  f("CardNo", r.CardNo);
  f("CardType", r.CardType, Names("Temp,Long,Admin,BlackList").from(2));
  if (f["Flag"].isString()) f("Flag", r.Flag, Names("Normal").readUnknownAs(1));
}

static void MapProc(Fields f, const void* callback) { f["proc"].store(int32_t(reinterpret_cast<uintptr_t>(callback))); }
void Map(Fields f, NET_IN_PARKINGCONTROL_ATTACH_RECORD& r) { MapProc(f, reinterpret_cast<const void*>(r.cbNotify)); }
bool CReqParkingControlAttach::ReadNotice(const Json::Value& params) {
  NET_CAR_PASS_RECORD record = {};
  Read(params["item"], record);
  Notify(&record);
  return true;
}

void Map(Fields f, NET_PARK_INFO& r) {
  f("ParkNo", r.ParkNo);
  f("State", r.State, ",Park,NoPark");
  f("ScreenIndex", r.ScreenIndex);
  f("FreeParkNum", r.FreeParkNum);
}
void Map(Fields f, NET_IN_PARKINGCONTROL_ATTACH_PARKINFO& r) {
  MapProc(f, reinterpret_cast<const void*>(r.cbNotify));
  f["filter"]("detectorType", r.filter.detectorType, r.filter.detectorTypeNum,
              Names("Sonic,Camera,All").writeUnnamedAs(2));
}
bool CReqParkInfoAttach::ReadNotice(const Json::Value& params) {
  Arena arena;
  List<"info", NET_PARK_INFO> spaces = {};
  Read(params, spaces, &arena);
  if (spaces.count) Notify(spaces.items, uint32_t(spaces.count));
  return !arena.exhausted();
}

bool Map(Fields f, NET_IN_PARKINGCONTROL_START_FIND& r) {
  if (r.SearchCount < 1 || r.SearchCount > 100) return false;
  const Fields condition = f["condition"];
  condition.orNull("SearchCount", r.SearchCount, r.bSearchCount);
  condition.orNull("StartTime", r.StartTime, r.bStartTime);
  condition.orNull("EndTime", r.EndTime, r.bEndTime);
  condition.orNull("CardType", r.CardType, Names("All,Temp,Long,Admin,BlackList").from(1).omitUnnamed(), r.bCardType);
  condition.orNull("Flag", r.Flag, Names("Normal,Abnormal,ALL").omitUnnamed(), r.bFlag);
  return true;
}
void Map(Fields f, CarPassPage& r) {
  f("count", r.count);
  f("token", r.token);
}
bool Map(Fields f, CarPassRecords& r) {
  const uint32_t found = f["found"].asUInt();
  f("items", r.items, r.count);
  r.count = int32_t(std::min(uint32_t(r.count), found));
  return !found || f.has("items");
}
void CReqParkingControlDoFind::GetRecords(NET_OUT_PARKINGCONTROL_DO_FIND& out) {
  out.returned = 0;
  if (!out.records || out.capacity < 1) return;
  out.returned = std::min(m_stuOut.count, out.capacity);
  for (int i = 0; i < out.returned; ++i)
    CopyElement(LayoutOf<NET_CAR_PASS_RECORD>, &m_stuOut.items[i], out.records, size_t(i));
  m_stuOut.count = 0;
}

}  // namespace Quorin
