#include "zqprotocolstack/stream/passenger_transport.h"

#include <cstring>

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, SwipeOverTime& r) { MapEvent(f, r); }

static void Map(Fields f, TiredPhysiological& r) {
  MapEvent(f, r);
  f("GPS", r.GPS);
}

static void Map(Fields f, GpsNotAligned& r) {
  MapEvent(f, r);
  MapTimeWithMs(f["StartTime"], r.StartTime);
}

static void Map(Fields f, Oil4GOverFlow& r) {
  MapEvent(f, r);
  f("FlowRateCur", r.FlowRateCur);
  f("FlowRateMax", r.FlowRateMax);
}

// 0 not told, 1 on, 2 off.
static int32_t PowerOf(Fields f) { return f.isNull() ? 0 : std::strcmp(f.asText(), "On") ? 2 : 1; }
static void Map(Fields f, VehicleACC& r) {
  MapEvent(f, r);
  r.Status = PowerOf(f["Status"]);
  f("GPS", r.GPS);
  r.ConstantElectricStatus = PowerOf(f["ConstantElectricStatus"]);
  f("TotalMileage", r.TotalMileage);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  f.ifPresent("StartGPS", r.StartGPS);
}

static void Map(Fields f, BusSharpTurn& r) {
  MapEvent(f, r);
  f.ifPresent("GPS", r.GPS);
}

static void Map(Fields f, BusScram& r) {
  MapEvent(f, r);
  f.ifPresent("GPS", r.GPS);
}

static void Map(Fields f, PassengerCardCheck& r) {
  MapEvent(f, r);
  f("EventConfirm", r.EventConfirm);
  f("CardNum", r.CardNum);
  f.ifPresent("GPS", r.GPS);
  f("UTC", r.UTCSeconds);
}

static void Map(Fields f, TicketStatistic& r) {
  MapEvent(f, r);
  f.ifPresent("GPS", r.GPS);
  f("Time", r.Time);
  const Fields count = f["Count"], price = f["Price"];
  count("Normal", r.NormalCount);
  count("Discount", r.DiscountCount);
  count("Subsidy", r.SubsidyCount);
  count("Driver", r.DriverCount);
  price("Normal", r.NormalPrice);
  price("Discount", r.DiscountPrice);
  price("Subsidy", r.SubsidyPrice);
}

static void Map(Fields f, EmergencyHelp& r) {
  MapEvent(f, r);
  f("ID", r.ID);
  f("GPS", r.GPS);
  f("IMEI", r.IMEI);
  f("Distance", r.Distance);
  f("PlateNumber", r.PlateNumber);
  f("ReplyNumber", r.ReplyNumber);
  f("Line", r.Line);
}

static void Map(Fields f, SubWayDoorState& r) {
  MapEvent(f, r);
  f("State", r.State, ",Lost,Isolation,UnLock,Normal");
  f("CarriageNumber", r.CarriageNumber);
}

static void Map(Fields f, SubWayPECESwitch& r) {
  MapEvent(f, r);
  f("State", r.State, Names("Close,Open").unknown(-1));
  f("CarriageNumber", r.CarriageNumber);
}

static void Map(Fields f, SubWayFireAlarm& r) {
  MapEvent(f, r);
  f("State", r.State);
}

static void Map(Fields f, SubWayEmerHandle& r) {
  MapEvent(f, r);
  f("State", r.State);
  f("CarriageNumber", r.CarriageNumber);
}

static void Map(Fields f, SubWayCabCover& r) {
  MapEvent(f, r);
  f("State", r.State, Names("Close,Open").unknown(-1));
  f("CarriageNumber", r.CarriageNumber);
}

static void Map(Fields f, SubWayPECUCall& r) {
  MapEvent(f, r);
  f("State", r.State);
  f("CarriageNumber", r.CarriageNumber);
}

extern const Rows<AlarmType> PassengerTransportAlarms = {
    {12674, TypeOf<EmergencyHelp>},      {12691, TypeOf<TicketStatistic>},  {12710, TypeOf<VehicleACC>},
    {12716, TypeOf<BusSharpTurn>},       {12717, TypeOf<BusScram>},         {12718, TypeOf<BusSharpTurn>},
    {12734, TypeOf<PassengerCardCheck>}, {12774, TypeOf<SwipeOverTime>},    {12775, TypeOf<SwipeOverTime>},
    {12778, TypeOf<Oil4GOverFlow>},      {12799, TypeOf<SubWayDoorState>},  {12800, TypeOf<SubWayPECESwitch>},
    {12801, TypeOf<SubWayFireAlarm>},    {12802, TypeOf<SubWayEmerHandle>}, {12803, TypeOf<SubWayCabCover>},
    {12804, TypeOf<SubWayEmerHandle>},   {12805, TypeOf<SubWayPECUCall>},   {12829, TypeOf<GpsNotAligned>},
    {12852, TypeOf<TiredPhysiological>},
};

}  // namespace Quorin::Stream
