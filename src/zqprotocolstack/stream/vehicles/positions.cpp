#include "zqprotocolstack/stream/vehicles/positions.h"

#include "zqprotocolstack/records/vehicle.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, MorvessaVehicleProhibited& r) {
  MapEvent(f, r);
  f("VehicleProhibitedStartTime", r.VehicleProhibitedStartTime);
  f("VehicleProhibitedEndTime", r.VehicleProhibitedEndTime);
}

static void Map(Fields f, GyroAbnormalAttitude& r) {
  MapEvent(f, r);
  f("GyroCurRoll", r.GyroCurRoll);
  f("GyroCurPitch", r.GyroCurPitch);
  f("GyroCurAccel", r.GyroCurAccel);
}

static void Map(Fields f, RemoteDeviceGPS& r) {
  MapEvent(f, r);
  Map(f, r.GPS);
}

static void Map(Fields f, MissionConfirm& r) {
  MapEvent(f, r);
  f("Title", r.Title);
  f("ID", r.ID);
  f("Comment", r.Comment);
  f("Action", r.Answer, AnyCase(",Yes,No"));
}

static void Map(Fields f, DeviceMsgNotify& r) {
  MapEvent(f, r);
  f("Msg", r.Msg);
}

static void Map(Fields f, GpsNotAligned& r) {
  MapEvent(f, r);
  MapTimeWithMs(f["StartTime"], r.StartTime);
}

static void Map(Fields f, TrafficVehiclePosition& r) {
  MapEvent(f, r);
  f("ObjectID", r.ObjectID);
  f("PlateNumber", r.PlateNumber);
  f("Position", r.Position);
  f("OpenStrobeState", r.OpenStrobeState, StrobeStateNames);
  f("PlateConfidence", r.PlateConfidence);
  f("PlateColor", r.PlateColor);
  f("PlateType", r.PlateType);
  f("VehicleConfidence", r.VehicleConfidence);
  f("VehicleHeadDirection", r.VehicleHeadDirection);
  f("VehicleDirection", r.VehicleDirection, "Unknow,Head,Tail");
  f("JunctionDirection", r.JunctionDirection, ",Obverse,Reverse");
}

static void Map(Fields f, LatestShutDown& r) {
  MapEvent(f, r);
  f("Reason", r.Reason, ",BatteryLowPower,LostPower,Manual,Crash");
}

static void Map(Fields f, LawEnforcementInfo& r) {
  MapEvent(f, r);
  f("UserID", r.UserID);
  f("UserName", r.UserName);
}

static void Map(Fields f, IMSICheck& r) {
  MapEvent(f, r);
  f("IMSI", r.IMSI);
}

static void Map(Fields f, SleepControlStatus& r) {
  MapEvent(f, r);
  f.inRange("DevStatus", r.DevStatus, 1, 2, 0);
  f("SleepMode", r.SleepMode, ",Timing,ShortMessage,TimePeriod,MoveCtrl");
}

static void Map(Fields f, AlarmZolGPS& r) {
  MapEvent(f, r);
  f("ControlledType", r.ControlledType, ",FocalCar,GuaranteeCar,FollowCar,Other");
  f("PlateNumber", r.PlateNumber);
}

static void Map(Fields f, PoliceVehicleData& r) {
  const Fields data = f["PoliceVehicleData"];
  f("Url", r.Url);
  if (!data.isNull()) Map(data, r.Alert);
  MapPoliceVehicleRecord(data, r, true);
}

static void Map(Fields f, VehicleTriggerMode& r) {
  MapEvent(f, r);
  MapTimeWithMs(f["StartTime"], r.StartTime);
  MapTimeWithMs(f["StopTime"], r.StopTime);
  Map(f, r.Data);
}

static void Map(Fields f, PoliceVehicleDataPush& r) {
  MapEvent(f, r);
  Map(f, r.Data);
}

extern const Rows<AlarmType> PositionAlarms = {
    {"GPS", TypeOf<GpsInfo>},
    {"RegisterOff", EventOnly<RegisterOff>},
    {"MorvessaVehicleProhibited", TypeOf<MorvessaVehicleProhibited>},
    {"ViolatingNoFlyTime", EventOnly<ViolatingNoFlyTime>},
    {"GyroAbnormalAttitude", TypeOf<GyroAbnormalAttitude>},
    {"RemoteDeviceGPS", TypeOf<RemoteDeviceGPS>},
    {"MissionConfirm", TypeOf<MissionConfirm>},
    {"DeviceMsgNotify", TypeOf<DeviceMsgNotify>},
    {"GpsNotAligned", TypeOf<GpsNotAligned>},
    {"TrafficVehiclePosition", TypeOf<TrafficVehiclePosition>},
    {"MPTBaseConnect", EventOnly<MPTBaseConnect>},
    {"LatestShutDown", TypeOf<LatestShutDown>},
    {"LawEnforcementInfo", TypeOf<LawEnforcementInfo>},
    {"IMSICheck", TypeOf<IMSICheck>},
    {"DisassemblyAlarm", EventOnly<DisassemblyAlarm>},
    {"SleepControlStatus", TypeOf<SleepControlStatus>},
    {"RemoteDisassemblyAlarm", EventOnly<RemoteDisassemblyAlarm>},
    {"AlarmZolGPS", TypeOf<AlarmZolGPS>},
    {"AlarmCutLine", EventOnly<AlarmCutLine>},
    {"VehicleTriggerMode", TypeOf<VehicleTriggerMode>},
    {"PoliceVehicleDataPush", TypeOf<PoliceVehicleDataPush>},
};

}  // namespace Quorin::Stream
