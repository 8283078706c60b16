#include "zqprotocolstack/bus/bus_events.h"

#include "Utils/text.h"

namespace Quorin {

// In the Map functions of the events, f is the JSON object of the event. Its member "Data" contains the event's data.

static int32_t ActionOf(Fields f) { return CodeOf(f["Action"].asText(), ",Start,Stop"); }
static bool Stops(Fields f) { return ActionOf(f) == 2; }

static void MapLineDirection(Fields data, int32_t& direction) {
  data("LineDirection", direction, AnyCase(",Positive,Negative,Around,Disperse"));
}
static void MapDataType(Fields data, int32_t& type) { data("DataType", type, AnyCase(",RealTime,History")); }

static void MapTime(Fields data, Json::Name key, DateTime& r) {
  if (data.has(key)) MapUtcSeconds(data[key], r);
}
static void MapTimeWithMs(Fields data, Json::Name key, DateTimeEx& r) {
  data(key, r);
  data("UTCMS", r.Millisecond);
}
static void SetDateTime(DateTimeEx& r, const DateTime& t) { r = {t.Year, t.Month, t.Day, t.Hour, t.Minute, t.Second}; }

static void Map(Fields f, BusDriverCheckInfo& r) {
  const Fields data = f["Data"];
  data("CarNo", r.CarNo);
  data("DriverName", r.DriverName);
  data("DriverID", r.DriverID);
  data("Organize", r.Organize);
  data("UsefulLife", r.UsefulLife);
  data("GPS", r.GPS);
  data("Time", r.Time);
  data("Method", r.Method, AnyCase(",POS,Hand"));
  data("Type", r.Type, AnyCase(",Signin,Signout"));
}

template <class Site> static void MapSite(Fields data, Site& r, Json::Name timeKey, Json::Name typeKey) {
  data("SiteID", r.SiteID);
  data("SiteNum", r.SiteNum);
  MapLineDirection(data, r.LineDirection);
  data("LineID", r.LineID);
  DateTime time = {};
  if (data.has(timeKey)) Map(data[timeKey], time);
  MapTime(data, "UTC", time);
  SetDateTime(r.SiteTime, time);
  data("UTC", r.UTC);
  data("State", r.State, AnyCase(",Illegal,Legal"));
  data(typeKey, r.RecordType, AnyCase(",Manual,GPS"));
  data("GPS", r.GPS);
  data("SiteCount", r.SiteCount);
  data("SiteName", r.SiteName);
  data("Designation", r.Designation);
  MapDataType(data, r.DataType);
  data("EventConfirm", r.EventConfirm);
  data("FromMileage", r.FromMileage);
  data("TotalMileage", r.TotalMileage);
  data("FromCostTime", r.FromCostTime);
  data("TotalCostTime", r.TotalCostTime);
  data("ScheduleUniqueId", r.ScheduleUniqueId);
}
static void Map(Fields f, BusImportSiteInfo& r) { MapSite(f["Data"], r, "ImportTime", "ImportType"); }

static void Map(Fields f, BusSubtotalEntry& r) {
  f("DevNum", r.DevNum);
  f("Inside", r.Inside);
  f("Exited", r.Exited);
}
static void Map(Fields f, BusExportSiteInfo& r) {
  const Fields data = f["Data"];
  MapSite(data, r, "ExportTime", "ExportType");
  data("CurrentPeople", r.CurrentPeople);
  data("TotalIn", r.TotalIn);
  data("TotalOut", r.TotalOut);
  data("Subtotal", r.Subtotal, r.SubtotalNum);
}

static void Map(Fields f, BusAbnormalInfo& r) {
  const Fields data = f["Data"];
  data("EventType", r.EventType, BusAbnormalEventTypeNames);
  data("CarNo", r.CarNo);
  data("LineID", r.LineID);
  MapLineDirection(data, r.LineDirection);
  data("UTC", r.Time);
  data("GPS", r.GPS);
}

static void Map(Fields f, VehicleDoorOpenInfo& r) {
  const Fields data = f["Data"];
  data("State", r.State, AnyCase(",Open,Close"));
  data("Num", r.Num);
  MapTime(data, "UTC", r.Time);
  data("UTC", r.UTC);
  data("GPS", r.GPS);
  MapDataType(data, r.DataType);
  data("EventConfirm", r.EventConfirm);
}

static void MapHead(Fields data, BusEventHead& r) {
  data("EventConfirm", r.EventConfirm);
  data("UTC", r.UTC);
  MapDataType(data, r.DataType);
  MapTime(data, "UTC", r.Time);
  data("GPS", r.GPS);
}
static void Map(Fields f, CurMileageInfo& r) {
  const Fields data = f["Data"];
  MapHead(data, r);
  MapTime(data, "StartUTC", r.StartTime);
  data("StartGPS", r.StartGPS);
  data("Mileage", r.Mileage);
  data("DriverID", r.DriverID);
}
void Map(Fields f, OilSubTankEntry& r) {
  f("CurOilSub", r.CurOilSub);
  f("OilTankageSub", r.OilTankageSub);
  f("OilChangeSub", r.OilChangeSub);
}
static void Map(Fields f, CurOilInfo& r) {
  const Fields data = f["Data"];
  MapHead(data, r);
  MapTime(data, "StartUTC", r.StartTime);
  data("StartGPS", r.StartGPS);
  data("CurOil", r.CurOil);
  data("OilTankage", r.OilTankage);
  data("OilChange", r.OilChange);
  data("CarNo", r.CarNo);
  data("SubOilList", r.SubOilList, r.SubOilListNum);
}
static void Map(Fields f, LowOilInfo& r) {
  const Fields data = f["Data"];
  MapHead(data, r);
  data("CurOil", r.CurOil);
  data("OilLine", r.OilLine);
  data("OilTankage", r.OilTankage);
  data("CarNo", r.CarNo);
}
static void Map(Fields f, StealOilInfo& r) {
  const Fields data = f["Data"];
  MapHead(data, r);
  data("CurOil", r.CurOil);
  data("OilTankage", r.OilTankage);
  data("CarNo", r.CarNo);
  if (data.has("RealUTC", r.HasRealUTC)) MapTimeWithMs(data, "RealUTC", r.RealUTC);
  data("OilDecreased", r.OilDecreased);
}

static void Map(Fields f, PassengerCardCheckInfo& r) {
  const Fields data = f["Data"];
  data("EventConfirm", r.EventConfirm);
  data("CardNum", r.CardNum);
  data("GPS", r.GPS);
  data("UTC", r.Time);
  data("UTC", r.UTC);
  data("Type", r.Type, ",Signin,Signout,Normal");
  bool hasMac = false;  // whether "Mac" is there, even if it is null
  for (int i = 0; i < int(data.size()) && !hasMac; ++i) hasMac = !std::strcmp(data.keyAt(i), "Mac");
  if (hasMac) data("Mac", r.Mac);
  else std::strcpy(r.Mac, "0000");
}

static void Map(Fields f, VehicleStandingOverTimeInfo& r) {
  const Fields data = f["Data"];
  data("GPS", r.GPS);
  DateTime time = {};
  if (data.has("Time")) Map(data["Time"], time);
  SetDateTime(r.StandingTime, time);
  data("UTC", r.Time);
  data("UTC", r.UTC);
  data("EventConfirm", r.EventConfirm);
}

static void Map(Fields f, DriveAfterWorkInfo& r) {
  const Fields data = f["Data"];
  data("EventConfirm", r.EventConfirm);
  data("GPS", r.GPS);
  data("UTC", r.Time);
  data("UTC", r.UTC);
}

static void Map(Fields f, PadShutdownInfo& r) {
  const Fields data = f["Data"];
  data("DelayTime", r.DelayTime);
  data("EventConfirm", r.EventConfirm);
  data("UTC", r.Time);
  data("UTC", r.UTC);
}

static void Map(Fields f, TiredDriveCheckInfo& r) {
  const Fields data = f["Data"];
  data("EventConfirm", r.EventConfirm);
  r.Stop = Stops(f);
  data("DriveTime", r.DriveTime);
  data("GPS", r.GPS);
  data("UTC", r.Time);
  data("UTC", r.UTC);
}

template <class Event> static void MapPlaceAndTime(Fields data, Event& r) {
  data.strict("EventConfirm", r.EventConfirm);
  data("UTC", r.UTC);
  data("GPS", r.GPS);
  MapTime(data, "UTC", r.Time);
}
static void Map(Fields f, CircuitShiftInfo& r) {
  const Fields data = f["Data"];
  MapPlaceAndTime(data, r);
  data("LineState", r.LineState, ",Normal,Away");
  data.strict("ShiftAndPark", r.ShiftAndPark);
}
static void Map(Fields f, RouteOverTimeInfo& r) { MapPlaceAndTime(f["Data"], r); }
static void Map(Fields f, VehicleAlarmInfo& r) {
  MapPlaceAndTime(f["Data"], r);
  r.Stop = Stops(f);
}

static void Map(Fields f, FirePressureAlarmInfo& r) {
  const Fields data = f["Data"];
  r.Stop = Stops(f);
  data("UTC", r.UTC);
  data("FirePressureThreshold", r.FirePressureThreshold);
  data("FirePressureValue", r.FirePressureValue);
  MapTime(data, "UTC", r.Time);
  data("GPS", r.GPS);
}

static void Map(Fields f, AddOilInfo& r) {
  const Fields data = f["Data"];
  r.State = ActionOf(f);
  data.strict("EventConfirm", r.EventConfirm);
  data("UTC", r.UTC);
  MapTime(data, "UTC", r.Time);
  data("DataType", r.DataType, ",Realtime,History");
  data("CarNo", r.CarNo);
  data("AddOilVolume", r.AddOilVolume);
  data("StartTime", r.StartTime);
  data("EndTime", r.EndTime);
}

static void Map(Fields f, BusLineEventInfo& r) {
  const Fields data = f["Data"];
  f("Index", r.Index);
  r.Action = ActionOf(f);
  if (data.has("RealUTC", r.HasRealUTC)) MapTimeWithMs(data, "RealUTC", r.RealUTC);
  MapTimeWithMs(data, "UTC", r.Time);
  data("EventId", r.EventId);
  data("Longitude", r.Longitude);
  data("Latitude", r.Latitude);
  data("State", r.State);
  data("Speed", r.Speed);
  data("StartTime", r.StartTime);
  data("EndTime", r.EndTime);
  data("PlanId", r.PlanId);
  data("SiteNumber", r.SiteNumber);
}

static constexpr BusEventType BusEvents[] = {
    {1, "BusDriverCheck", TypeOf<BusDriverCheckInfo>},
    {2, "BusImportSite", TypeOf<BusImportSiteInfo>},
    {3, "BusExportSite", TypeOf<BusExportSiteInfo>},
    {4, "BusAbnormal", TypeOf<BusAbnormalInfo>},
    {5, "VehicleDoorOpen", TypeOf<VehicleDoorOpenInfo>},
    {6, "CurMileage", TypeOf<CurMileageInfo>},
    {7, "CurOil", TypeOf<CurOilInfo>},
    {8, "LowOil", TypeOf<LowOilInfo>},
    {9, "PassengerCardCheck", TypeOf<PassengerCardCheckInfo>},
    {10, "VehicleStandingOverTime", TypeOf<VehicleStandingOverTimeInfo>},
    {11, "DriveAfterWork", TypeOf<DriveAfterWorkInfo>},
    {12, "PadShutdown", TypeOf<PadShutdownInfo>},
    {13, "TiredDriveCheck", TypeOf<TiredDriveCheckInfo>},
    {14, "StealOil", TypeOf<StealOilInfo>},
    {15, "CircuitShift", TypeOf<CircuitShiftInfo>},
    {16, "RouteOverTime", TypeOf<RouteOverTimeInfo>},
    {17, "VehicleCarryAlarm", TypeOf<VehicleAlarmInfo>},
    {18, "VehiclePaulinAlarm", TypeOf<VehicleAlarmInfo>},
    {19, "VehicleLiftAlarm", TypeOf<VehicleAlarmInfo>},
    {20, "FirePressureAlarm", TypeOf<FirePressureAlarmInfo>},
    {21, "AddOil", TypeOf<AddOilInfo>},
    {13595, "LineEvent", TypeOf<BusLineEventInfo>},
};

const BusEventType* FindBusEvent(const char* code) {
  for (const BusEventType& event : BusEvents)
    if (!StrCaseCompare(event.code, code)) return &event;
  return nullptr;
}
const char* BusEventCodeToName(uint32_t number) {
  for (const BusEventType& event : BusEvents)
    if (event.number == number) return event.code;
  return "";
}

}  // namespace Quorin
