#include "zqprotocolstack/stream/vehicle_events.h"

#include <algorithm>
#include <cstring>

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, RemoteDeviceGPS& r) {
  MapEvent(f, r);
  Map(f, r.GPS);
}

static void Map(Fields f, VehicleTurnover& r) {
  MapEvent(f, r);
  f("GPS", r.GPS);
}

static void Map(Fields f, VehicleConfirmInfo& r) {
  MapEvent(f, r);
  f("GPS", r.GPS);
  f("Info", r.Info);
}

static void Map(Fields f, VehicleLargeAngle& r) {
  MapEvent(f, r);
  f("GPS", r.GPS);
}

static void Map(Fields f, RegisterOff& r) {
  MapEvent(f, r);
  f("GPS", r.GPS);
}

static void Map(Fields f, Oil4GFlowRate& r) {
  MapEvent(f, r);
  f("FlowRate", r.FlowRate);
}

static void Map(Fields f, EnclosureEvent::Fence& r) {
  MapEvent(f, r);
  f("Type", r.Type, ",LimitSpeed,DriveAllow,ForbidDrive,LoadGoods,UploadGoods");
  f("Action", r.Detail, r.DetailNum, ",DriveIn,DriveOut,Overspeed,SpeedClear,OverSpeed");
  for (int i = 0; i < r.DetailNum; ++i)
    if (r.Detail[i] == 5) r.Detail[i] = 3;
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

static void Map(Fields f, MorvessaVehicleProhibited& r) {
  MapEvent(f, r);
  f("VehicleProhibitedStartTime", r.VehicleProhibitedStartTime);
  f("VehicleProhibitedEndTime", r.VehicleProhibitedEndTime);
  f.ifPresent("GPS", r.GPS);
}

static void Map(Fields f, NotClearCar& r) { MapEvent(f, r); }

static void Map(Fields f, SOSAlert& r) {
  MapEvent(f, r);
  f("PlateNumber", r.PlateNumber);
  f.ifPresent("GPS", r.GPS);
}

static void Map(Fields f, GyroAbnormalAttitude& r) {
  MapEvent(f, r);
  f("GyroCurRoll", r.GyroCurRoll);
  f("GyroCurPitch", r.GyroCurPitch);
  f("GyroCurAccel", r.GyroCurAccel);
}

static void Map(Fields f, ViolatingNoFlyTime& r) { MapEvent(f, r); }

static void Map(Fields f, MissionConfirm& r) {
  MapEvent(f, r);
  f("Title", r.Title);
  f("ID", r.ID);
  f("Comment", r.Comment);
  f.ifPresent("GPS", r.GPS);
  f("Action", r.Answer, AnyCase(",Yes,No"));
}

static void Map(Fields f, DeviceMsgNotify& r) {
  MapEvent(f, r);
  f("Msg", r.Msg);
  f.ifPresent("GPS", r.GPS);
}

static void Map(Fields f, AlarmFalling& r) {
  MapEvent(f, r);
  f("UserID", r.UserID);
  f("UserName", r.UserName);
  f.ifPresent("GPS", r.GPS);
}

static void Map(Fields f, TrafficFlowInfo& r) {
  MapEvent(f, r);
  f("Lane", r.Lane);
  f("Speed", r.Speed);
  f("OverPercent", r.OverPercent);
  f("MetersUints", r.MetersUints);
}

static void Map(Fields f, ParkingOverload::Place& r) {
  f("ParkingNo", r.ParkingNo);
  f("PlateNumber", r.PlateNumber, r.PlateNumberNum);
}

static void Map(Fields f, ParkingOverload& r) {
  MapEvent(f, r);
  r.ParkingCapacity = std::min(f["ParkingCapacity"].asUInt(), 64u);
  f("TotalParkingCount", r.TotalParkingCount);
  uint32_t sent = 0;
  f.kept("ParkingInfo", &r.ParkingInfo[0], r.ParkingCapacity, sent);
}

static void Map(Fields f, EntranceCarStatInfo& r) {
  MapEvent(f, r);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("CarCount", r.CarCount);
  f("StatDeviceType", r.StatDeviceType, ",Radar,Strobe,Camera");
}

static void Map(Fields f, JVDTInfo& r) {
  MapEvent(f, r);
  f("GoodsWeight", r.GoodsWeight);
  f("SelfWeight", r.SelfWeight);
  f("TotalWeight", r.TotalWeight);
  f("StandardWeight", r.StandardWeight);
  f("WeightScale", r.WeightScale);
  f("CardNO", r.CardNO);
}

static void Map(Fields f, JVDTAlarm& r) {
  MapEvent(f, r);
  f("AlarmType", r.AlarmType, "High,Low,Weight");
  f("GoodsWeight", r.GoodsWeight);
  f("SelfWeight", r.SelfWeight);
  f("TotalWeight", r.TotalWeight);
  f("StandardWeight", r.StandardWeight);
  f("WeightScale", r.WeightScale);
  f("MaxGoodsWeight", r.MaxGoodsWeight);
  f("MinGoodsWeight", r.MinGoodsWeight);
  f("AlarmWeight", r.AlarmWeight);
  f("WeightChange", r.WeightChange);
  f("CheckTime", r.CheckTime);
}

extern const Rows<AlarmType> VehicleEventAlarms = {
    {8486, TypeOf<EnclosureEvent>},
    {8513, TypeOf<JVDTInfo>},
    {8514, TypeOf<JVDTAlarm>},
    {8515, TypeOf<GpsInfo>},
    {8551, TypeOf<VehicleTurnover>},
    {8552, TypeOf<VehicleTurnover>},
    {8553, TypeOf<VehicleConfirmInfo>},
    {8560, TypeOf<VehicleLargeAngle>},
    {8578, TypeOf<RegisterOff>},
    {8580, TypeOf<AlarmFalling>},
    {8594, TypeOf<Oil4GFlowRate>},
    {8603, TypeOf<NotClearCar>},
    {8609, TypeOf<MorvessaVehicleProhibited>},
    {12297, TypeOf<TrafficFlowInfo>},
    {12302, TypeOf<ViolatingNoFlyTime>},
    {12304, TypeOf<SOSAlert>},
    {12305, TypeOf<GyroAbnormalAttitude>},
    {12326, TypeOf<RemoteDeviceGPS>},
    {12327, TypeOf<EntranceCarStatInfo>},
    {12334, TypeOf<ParkingOverload>},
    {12696, TypeOf<MissionConfirm>},
    {12697, TypeOf<DeviceMsgNotify>},
};

}  // namespace Quorin::Stream
