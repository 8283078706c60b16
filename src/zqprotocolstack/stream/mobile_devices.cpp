#include "zqprotocolstack/stream/mobile_devices.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

void Map(Fields f, AlarmDrasticMotion& r) {
  MapEvent(f, r);
  f("UserID", r.UserID);
  f("UserName", r.UserName);
  f.ifPresent("GPS", r.GPS);
}

void Map(Fields f, BatteryAbnormalStateAlarm& r) {
  MapEvent(f, r);
  f.ifPresent("GPS", r.GPS);
  f.all("Range", r.Range);
  f("Current", r.Current);
}

void Map(Fields f, SorvikHeartbeat& r) {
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

void Map(Fields f, SorvikAlarm& r) {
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

void Map(Fields f, BlueToothEvent& r) {
  MapEvent(f, r);
  f("Status", r.Status, -1);
  f("Power", r.Power);
  f("Result", r.Result, -1);
}

void Map(Fields f, Aroud4GProbeSearch& r) {
  MapEvent(f, r);
  f("IMSI", r.IMSI);
  f("IMEI", r.IMEI);
  r.APN = -1;
  f.ifPresent("APN", r.APN, ",ChinaTelecom,ChinaMobile,ChinaUnicom");
  f("Strength", r.Strength);
  f("Time", r.Time);
}

void Map(Fields f, BlueToothHeadsetAlarm& r) {
  MapEvent(f, r);
  f("SN", r.SN);
}

extern const Rows<AlarmType> MobileDeviceAlarms = {
    {13406, TypeOf<BlueToothHeadsetAlarm>},
    {13420, TypeOf<Aroud4GProbeSearch>},
    {13474, TypeOf<SorvikAlarm>},
    {13527, TypeOf<BlueToothEvent>},
    {13555, TypeOf<BatteryAbnormalStateAlarm>},
    {13556, TypeOf<AlarmDrasticMotion>},
    {13573, TypeOf<SorvikHeartbeat>},
};

}  // namespace Quorin::Stream
