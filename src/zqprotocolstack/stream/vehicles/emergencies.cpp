#include "zqprotocolstack/stream/vehicles/emergencies.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, EnclosureEvent::Fence& r) {
  MapEvent(f, r);
  f("Type", r.Type, ",LimitSpeed,DriveAllow,ForbidDrive,LoadGoods,UploadGoods");
  f("Action", r.Detail, r.DetailNum, ",DriveIn,DriveOut,Overspeed,SpeedClear,OverSpeed");
  for (int i = 0; i < r.DetailNum; ++i)
    if (r.Detail[i] == 5) r.Detail[i] = 3;  // "OverSpeed" means the same as "Overspeed"
  f("DriverNo", r.DriverNo);
  f("EnclosureID", r.EnclosureID);
  r.Longitude = GpsDmsToMicrodegrees(f["Longitude"]);
  r.Latitude = GpsDmsToMicrodegrees(f["Latitude"]);
  f("LimitSpeed", r.LimitSpeed);
  f("Speed", r.Speed);
  f("DeviceID", r.DeviceID);
  const Fields trip = f["DvrMileageUnit"];
  trip("StartEnclosureID", r.StartEnclosureID);
  trip("EndEnclosureID", r.EndEnclosureID);
  MapTimeWithMs(trip["StartTime"], r.StartTime);
  MapTimeWithMs(trip["EndTime"], r.EndTime);
  trip("Mileage", r.Mileage);
  trip("TriggerCount", r.TriggerCount);
  f("MultiType", r.MultiType, r.MultiTypeNum);
  f.ifPresent("GPS", r.GPS);
}

static void Map(Fields f, EnclosureEvent& r) {
  MapEvent(f, r);
  r.EnclosureNum = 1;
  Map(f, r.Enclosure);
}

static void Map(Fields f, VehicleConfirmInfo& r) {
  MapEvent(f, r);
  f("Info", r.Info);
}

static void Map(Fields f, SOSAlert& r) {
  MapEvent(f, r);
  f("PlateNumber", r.PlateNumber);
}

static void Map(Fields f, EmergencyHelp& r) {
  MapEvent(f, r);
  f("ID", r.ID);
  f("IMEI", r.IMEI);
  f("Distance", r.Distance);
  f("PlateNumber", r.PlateNumber);
  f("ReplyNumber", r.ReplyNumber);
  f("Line", r.Line);
}

// Reads a string, or an array of strings, into a mask: bit 0 is set for the first name in `names`, and so on.
static uint32_t MaskOf(Fields f, Names names) {
  if (f.isNull()) return 0;
  uint32_t mask = 0;
  const int count = f.isArray() ? int(f.size()) : 1;
  for (int i = 0; i < count; ++i) {
    int32_t bit;
    const Fields item = f.isArray() ? f[i] : f;
    item.name(bit, AnyCase(names).readUnknownAs(32));
    if (bit < 32) mask |= 1u << bit;
  }
  return mask;
}
static void Map(Fields f, ALARM_ENCLOSURE_ALARM_INFO& r) {
  MapEvent(f, r);
  r.AlarmType = MaskOf(f["AlarmType"], "LimitSpeed,DriveAllow,ForbidDrive,LoadGoods,UploadGoods");
  r.AlarmDetail = MaskOf(f["AlarmDetail"], "DriveIn,DriveOut,Overspeed,SpeedClear");
  f("State", r.State, AnyCase(",Illegal,Legal"));
  f("DriverNo", r.DriverNo);
  f("EnclosureID", r.EnclosureID);
  f("LimitSpeed", r.LimitSpeed);
  f("CurrentSpeed", r.CurrentSpeed);
  f("CurrentTime", r.CurrentTime);
}

extern const Rows<AlarmType> EmergencyAlarms = {
    {"EnclosureEvent", TypeOf<EnclosureEvent>},
    {"VehicleTurnover", EventOnly<VehicleTurnover>},
    {"VehicleCollision", EventOnly<VehicleCollision>},
    {"VehicleConfirmInfo", TypeOf<VehicleConfirmInfo>},
    {"VehicleLargeAngle", EventOnly<VehicleLargeAngle>},
    {"SOSAlert", TypeOf<SOSAlert>},
    {"Emergency", TypeOf<EmergencyHelp>},
    {"EnclosureAlarm", TypeOf<ALARM_ENCLOSURE_ALARM_INFO>},
};

}  // namespace Quorin::Stream
