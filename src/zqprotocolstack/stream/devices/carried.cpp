#include "zqprotocolstack/stream/devices/carried.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, AlarmFalling& r) {
  MapEvent(f, r);
  f("UserID", r.UserID);
  f("UserName", r.UserName);
}

static void Map(Fields f, PoliceCheck& r) {
  MapEvent(f, r);
  f("ID", r.ID);
  f("Type", r.Type, ",Signin,Signout");
  f("Comment", r.Comment);
}

static void Map(Fields f, PoliceRecordProgress& r) {
  MapEvent(f, r);
  f("TotalSize", r.TotalSize);
  f("Transfer", r.Transfer);
}

static void Map(Fields f, PolicePlugin& r) {
  MapEvent(f, r);
  f("State", r.State);
  f("SN", r.SN);
}

static void Map(Fields f, BlueToothHeadsetAlarm& r) {
  MapEvent(f, r);
  f("SN", r.SN);
}

static void Map(Fields f, SorvikAlarm& r) {
  MapEvent(f, r);
  f("RealUTC", r.RealUTC);
  f("DeviceID", r.DeviceID);
  f("FileType", r.FileType);
  f.all("FileUrl", r.FileUrl);
  f("AlarmTime", r.AlarmTime);
  f("SignalStrength", r.SignalStrength);
  f("Power", r.Power);
  f("SDTotal", r.SDTotal);
  f("SDFree", r.SDFree);
  f("Temperature", r.Temperature);
  f("Longitude", r.Longitude);
  f("Latitude", r.Latitude);
}

static void Map(Fields f, BatteryAbnormalStateAlarm& r) {
  MapEvent(f, r);
  f.all("Range", r.Range);
  f("Current", r.Current);
}

static void Map(Fields f, AlarmDrasticMotion& r) {
  MapEvent(f, r);
  f("UserID", r.UserID);
  f("UserName", r.UserName);
}

static void Map(Fields f, SorvikHeartbeat& r) {
  MapEvent(f, r);
  f("Gps", r.Gps);
  f("DeviceID", r.DeviceID);
  f("Longitude", r.Longitude);
  f("Latitude", r.Latitude);
  f("Temperature", r.Temperature);
  f("SignalStrength", r.SignalStrength);
  f("Power", r.Power);
  f("SDTotal", r.SDTotal);
  f("SDFree", r.SDFree);
  f("Altitude", r.Altitude);
  f("Model", r.Model);
  f("IccId", r.IccId);
  f("Firmware", r.Firmware);
  f("CameraCode", r.CameraCode);
}

extern const Rows<AlarmType> CarriedAlarms = {
    {"AlarmFalling", TypeOf<AlarmFalling>},
    {"PoliceCheck", TypeOf<PoliceCheck>},
    {"PoliceRecordProgress", TypeOf<PoliceRecordProgress>},
    {"PolicePlugin", TypeOf<PolicePlugin>},
    {"BlueToothHeadsetAlarm", TypeOf<BlueToothHeadsetAlarm>},
    {"SorvikAlarm", TypeOf<SorvikAlarm>},
    {"BatteryAbnormalStateAlarm", TypeOf<BatteryAbnormalStateAlarm>},
    {"AlarmDrasticMotion", TypeOf<AlarmDrasticMotion>},
    {"SorvikHeartbeat", TypeOf<SorvikHeartbeat>},
};

}  // namespace Quorin::Stream
