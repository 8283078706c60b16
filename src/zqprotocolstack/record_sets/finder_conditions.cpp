#include "zqprotocolstack/record_sets/finder_conditions.h"

#include "zqprotocolstack/records/traffic_car.h"

namespace Quorin {

// Conditions are only written, never read. Some members are written as arrays: StoreComparison and StoreRange write an
// operator with its operands, StoreLimits only the lower and the upper limit.
static void StoreComparison(Fields f, const char* operation, uint32_t value) {
  f[0].store(operation);
  f[1].store(value);
}
static void StoreRange(Fields f, uint32_t low, uint32_t high) {
  StoreComparison(f, "<>", low);
  f[2].store(high);
}
static void StoreRange(Fields f, const DateTime& start, const DateTime& end) {
  StoreRange(f, UtcDateTimeToSeconds(start), UtcDateTimeToSeconds(end));
}
static void StoreLimits(Fields f, uint32_t low, uint32_t high) {
  f[0].store(low);
  f[1].store(high);
}
static void StoreLimits(Fields f, const DateTime& start, const DateTime& end) {
  StoreLimits(f, DateTimeToUtcSeconds(start), DateTimeToUtcSeconds(end));
}

void Map(Fields f, TrafficListCondition& r) {
  f.unlessEmpty("PlateNumber", r.PlateNumber);
  f.unlessEmpty("PlateNumberVague", r.PlateNumberVague);
  f("QueryResultBegin", r.QueryResultBegin);
  f("RapidQuery", r.RapidQuery);
  f.unlessEmpty("Province", r.Province);
  if (r.PlateType) f("PlateType", r.PlateType, PlateTypeNames);
  else f["PlateType"].store("Unknown");
}

void Map(Fields f, BurnCaseCondition& r) {
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
}

void Map(Fields f, AccessCardCondition& r) {
  f("CardNo", r.CardNo, r.HasCardNo);
  f("UserID", r.UserID, r.HasUserID);
  f("IsValid", r.IsValid, r.HasIsValid);
}

void Map(Fields f, AccessCustomPasswordCondition& r) { f("UserID", r.UserID); }

void Map(Fields f, HolidayCondition& r) { f.unlessEmpty("HolidayNo", r.HolidayNo); }

void Map(Fields f, TrafficFlowCondition& r) {
  f("Channel", r.Channel, r.HasChannel);
  f("Lane", r.Lane, r.HasLane);
  if (r.UseStatisticsTime) {
    if (r.HasStartTime && r.HasEndTime) StoreRange(f["StatisticsTime"], r.StartTime, r.EndTime);
    return;
  }
  if (r.HasStartTime == 1) f("StartTime", r.StartTime);
  if (r.HasEndTime == 1) f("EndTime", r.EndTime);
}

// Writes the names of the kinds, but each kind only once, and skips numbers below 0 or above 3. The kinds 0 and 3 have
// no name and are written as "".
static void MapKinds(Fields f, const int32_t (&kinds)[16], int32_t count, Names names) {
  uint32_t done = 0;
  for (int32_t i = 0, n = 0; i < count && i < 16; ++i) {
    int32_t kind = kinds[i];
    if (kind < 0 || kind > 3 || done & 1u << kind) continue;
    done |= 1u << kind;
    f[n++].name(kind, names);
  }
}
void Map(Fields f, VideoTalkLogCondition& r) {
  if (r.HasCreateTime) StoreRange(f["CreateTime"], r.StartTime, r.EndTime);
  if (r.HasCallType) MapKinds(f["CallType"], r.CallType, r.CallTypeNum, ",Incoming,Outgoing");
  if (r.HasEndState) MapKinds(f["EndState"], r.EndState, r.EndStateNum, ",Missed,Received");
}

void Map(Fields f, RegistarUserStateCondition& r) {
  if (r.HasUserID) f.unlessEmpty("UserID", r.UserID);
  f("Online", r.Online, r.HasOnline);
  if (r.HasVideoTalkState && uint32_t(r.VideoTalkState) < 8) f["VideoTalkState"].store(r.VideoTalkState - 1);
}

void Map(Fields f, VideoTalkContactCondition& r) {
  f("VTShortNumber", r.VTShortNumber, r.HasVTShortNumber);
  f("VTLongNumber", r.VTLongNumber, r.HasVTLongNumber);
}

void Map(Fields f, NoticeCondition& r) { f("ID", r.ID, r.HasID); }

static void Map(Fields f, AccessEventOrder& r) {
  f("Field", r.Field, ",RecNo,CreateTime");
  f("Type", r.Type, ",Ascent,Descent");
}
void Map(Fields f, AccessEventCondition& r) {
  f("CardNo", r.CardNo, r.HasCardNo);
  if (r.HasRealUTC) StoreLimits(f["CreateTimeRealUTC"], r.StartRealUTC, r.EndRealUTC);
  else if (r.HasCreateTime) StoreLimits(f["CreateTime"], r.StartTime, r.EndTime);
  if (r.OrdersNum > 0) f("Orders", r.Orders, r.OrdersNum);
}

void Map(Fields f, ResidentCondition& r) { f("IC", r.IC); }

void Map(Fields f, SensorCondition& r) {
  StoreRange(f["time"], r.StartTime, r.EndTime);
  if (r.HasID && r.ID != UINT32_MAX) StoreComparison(f["ID"], "==", r.ID);
  if (r.HasStatus && r.Status != 255) StoreComparison(f["Status"], "==", r.Status);
}

void Map(Fields f, TrafficEleTagCondition& r) {
  StoreRange(f["ThroughTime"], r.StartTime, r.EndTime);
  f("DevID", r.DevID, r.HasDevID);
  if (r.HasMatch) f.zeroOrOne("Match", r.Match);
  f("PlateNumber", r.PlateNumber, r.HasPlateNumber);
}

void Map(Fields f, AccessBlueToothCondition& r) { f("UserName", r.UserName); }

void Map(Fields f, AccessAlarmCondition& r) {
  f.unlessEmpty("UserID", r.UserID);
  if (r.HasRealUTC) return StoreLimits(f["CreateTimeRealUTC"], r.StartRealUTC, r.EndRealUTC);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
}

void Map(Fields f, DoorStatusCondition& r) {
  if (DateTimeToUtcSeconds(r.StartTime) && DateTimeToUtcSeconds(r.EndTime))
    StoreLimits(f["CreateTime"], r.StartTime, r.EndTime);
  if (r.Status) f("Status", r.Status, ",Open,Close,CloseAlways,OpenAlways");
}

void Map(Fields f, AccessCommonPasswordCondition& r) {
  f("VTONumber", r.VTONumber);
  f("UserID", r.UserID);
}

void Map(Fields f, AppPushCondition& r) {
  constexpr uint32_t FirstEvent = 0x13090000;
  f("Channel", r.Channel, r.HasChannel);
  if (r.HasCreateTime) StoreRange(f["CreateTime"], r.StartUTC, r.EndUTC);
  if (r.Code == 2 || r.Code == 3) StoreComparison(f["Code"], r.Code == 2 ? "==" : "!=", FirstEvent);
}

void Map(Fields f, HospitalUserCondition& r) {
  if (!r.IsAnyID) f("ID", r.ID);
  if (r.Type) f("Type", r.Type);
  f("DeviceCode", r.DeviceCode, r.HasDeviceCode);
}

void Map(Fields f, HospitalDeviceCondition& r) { f("DeviceCode", r.DeviceCode); }

void Map(Fields f, ConsumptionCondition& r) {
  f("UserID", r.UserID, r.HasUserID);
  f("CardNo", r.CardNo, r.HasCardNo);
  if (r.HasTime) {
    f("StartTime", r.StartTime);
    f("EndTime", r.EndTime);
  }
  f.unlessEmpty("TransactionSerialNumber", r.TransactionSerialNumber);
}

void Map(Fields f, TrafficSnapCondition& r) {
  if (r.HasRecNo) StoreRange(f["RecNo"], r.FirstRecNo, r.LastRecNo);
  if (r.HasTime) StoreRange(f["Time"], r.StartUTC, r.EndUTC);
  StoreComparison(f["Event"], "==", r.Event);
}

void Map(Fields f, SerialRecordCondition& r) { StoreLimits(f["CreateTime"], r.StartUTC, r.EndUTC); }

void Map(Fields f, HospitalVisitationCondition& r) {
  if (r.CallUTC) f("CallUTC", r.CallUTC);
  if (r.HandleMethod) f("HandleMethod", r.HandleMethod);
  f.unlessEmpty("UUID", r.UUID);
}

}  // namespace Quorin
