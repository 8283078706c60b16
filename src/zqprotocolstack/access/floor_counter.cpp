#include "zqprotocolstack/access/floor_counter.h"

#include "Mapping/binary.h"
#include "Utils/log.h"

namespace Quorin {

void Map(Fields f, NET_IN_GET_ELEVATOR_WORK_INFO& r) { f("Channel", r.Channel); }
void Map(Fields f, NET_OUT_GET_ELEVATOR_WORK_INFO& r) {
  f.ifPresent("ElevatorFloor", r.Floor);
  f.ifPresent("ElevatorWorkState", r.WorkState);
  f.ifPresent("ElevatorWorkSpeed", r.WorkSpeed);
  f.ifStrict("IsCheckFloor", r.IsCheckFloor);
  if (f.has("UTC")) MapUtcSeconds(f["UTC"], r.UTC);
  if (f.has("RealUTC")) MapUtcSeconds(f["RealUTC"], r.RealUTC);
  f("CurrentNumber", r.CurrentNumber);
  f("DoorState", r.DoorState);
}
void Map(Fields f, NET_IN_SET_ELEVATOR_WORK_INFO& r) {
  f("Channel", r.Channel);
  f("CheckBaseFloor", r.CheckBaseFloor);
}

void Map(Fields f, NET_IN_ELEVATOR_FLOOR_COUNTER_ATTACH& r) { f("Filter", r.Channels, r.ChannelCount); }

static void Map(Fields f, NET_NOTIFY_ELEVATOR_FLOOR_COUNTER_EXTDATA_INFO& r) {
  f("Transfer", r.Transfer);
  f("StartTime", r.StartTime);
  f("StopTime", r.StopTime);
  f("FileName", r.FileName);
  f("Length", r.Length);
  f("Offset", r.Offset);
  if (f.has("BinaryData") &&
      !GetJsonBase64Binary(f["BinaryData"], r.BinaryData, sizeof r.BinaryData, r.BinaryDataLength))
    LOG(LogInfo, "Failed to ParaseBase64Code in BinaryData");
}
void Map(Fields f, NET_NOTIFY_ELEVATOR_FLOOR_COUNTER_INFO& r) {
  const Fields info = f["Info"], vibration = info["VibrationAcceleration"];
  info.ifPresent("CurrentNumber", r.CurrentNumber);
  info.ifPresent("Speed", r.Speed);
  info.ifPresent("FloorNum", r.FloorNum);
  info.ifPresent("Temperature", r.Temperature);
  info.ifPresent("Acceleration", r.Acceleration);
  if (!vibration.isNull() && vibration.isArray())
    for (int i = 0; i < 2; ++i) r.VibrationAcceleration[i] = vibration[i].asDouble();
  info.ifPresent("Brightness", r.Brightness);
  f.ifPresent("Channel", r.Channel);
  if (!info.has("ExtData")) return;
  info("ExtData", r.ExtData);
  if (!r.ExtData) LOG(LogError, "NEW NET_NOTIFY_ELEVATOR_FLOOR_COUNTER_EXTDATA_INFO failed.");
}

void Map(Fields f, NET_IN_FLOOR_CALIBRATE& r) {
  f("Channel", r.Channel);
  f["param"]("FloorNum", r.FloorNum);
  f["param"]("Benchmark", r.Benchmark);
}
void Map(Fields f, NET_OUT_FLOOR_CALIBRATE& r) {
  f["cfg"].ifPresent("Height", r.Height);
  f["cfg"].ifPresent("LastFloor", r.LastFloor);
}

void Map(Fields f, NET_IN_AUTO_CALIBRATE& r) { f("Mode", r.Mode); }
void Map(Fields f, NET_OUT_GET_CALIBRATE_STATUS& r) { f("AutoCalibrateResult", r.AutoCalibrateResult); }

void Map(Fields f, NET_IN_MODIFY_FLOOR_HEIGHT& r) {
  f("Channel", r.Channel);
  f("Floors", r.Floors, r.FloorCount);
  f("Height", r.Heights, r.HeightCount);
}

void Map(Fields f, NET_IN_GET_ELEVATOR_FLOOR_COUNTER_CAPS& r) { f("Channel", r.Channel); }
void Map(Fields f, NET_OUT_GET_ELEVATOR_FLOOR_COUNTER_CAPS& r) {
  const Fields many = f["IsMultidimensionalElevatorFloorCounter"], alarm = f["ElevatorAlarm"];
  f.ifPresent("isElevatorFloorCounter", r.IsElevatorFloorCounter);
  many.ifPresent("Support", r.Support);
  many.ifPresent("SupportTemperature", r.SupportTemperature);
  many.ifPresent("SupportCurrentNumber", r.SupportCurrentNumber);
  many.ifPresent("SupportSpeed", r.SupportSpeed);
  many.ifPresent("SupportFloorNumber", r.SupportFloorNumber);
  many.ifPresent("SupportDoorState", r.SupportDoorState);
  many.ifPresent("SupportBrightness", r.SupportBrightness);
  many.ifPresent("SupportAutoCalibrate", r.SupportAutoCalibrate);
  alarm["OpenDoorMove"].ifPresent("Support", r.OpenDoorMove);
  alarm["TemperatureAbnormal"].ifPresent("Support", r.TemperatureAbnormal);
  alarm["StopBetweenFloors"].ifPresent("Support", r.StopBetweenFloors);
  alarm["MoveUnderBottom"].ifPresent("Support", r.MoveUnderBottom);
  alarm["MoveOverTop"].ifPresent("Support", r.MoveOverTop);
  alarm["OverSpeed"].ifPresent("Support", r.OverSpeed);
  alarm["SwayAbnormal"].ifPresent("Support", r.SwayAbnormal);
  f.ifPresent("AccelUpdateCountPerSec", r.AccelUpdateCountPerSec);
}

}  // namespace Quorin
