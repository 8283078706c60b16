#include "zqprotocolstack/access/floor_counter.h"

#include "Mapping/binary.h"
#include "Utils/log.h"

namespace Quorin {

void Map(Fields f, NET_IN_GET_ELEVATOR_WORK_INFO& r) { f("Channel", r.Channel); }
void Map(Fields f, NET_OUT_GET_ELEVATOR_WORK_INFO& r) {
  f("ElevatorFloor", r.Floor);
  f("ElevatorWorkState", r.WorkState);
  f("ElevatorWorkSpeed", r.WorkSpeed);
  f.strict("IsCheckFloor", r.IsCheckFloor);
  MapUtcSeconds(f["UTC"], r.UTC);
  MapUtcSeconds(f["RealUTC"], r.RealUTC);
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
  const Fields info = f["Info"];
  info.ifPresent("CurrentNumber", r.CurrentNumber);
  info.ifPresent("Speed", r.Speed);
  info.ifPresent("FloorNum", r.FloorNum);
  info.ifPresent("Temperature", r.Temperature);
  info.ifPresent("Acceleration", r.Acceleration);
  if (info.has("VibrationAcceleration")) info.all("VibrationAcceleration", r.VibrationAcceleration);
  info.ifPresent("Brightness", r.Brightness);
  f.ifPresent("Channel", r.Channel);
  r.ExtData = nullptr;  // the data of the previous notification becomes invalid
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
  f["cfg"]("Height", r.Height);
  f["cfg"]("LastFloor", r.LastFloor);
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
  f("isElevatorFloorCounter", r.IsElevatorFloorCounter);
  many("Support", r.Support);
  many("SupportTemperature", r.SupportTemperature);
  many("SupportCurrentNumber", r.SupportCurrentNumber);
  many("SupportSpeed", r.SupportSpeed);
  many("SupportFloorNumber", r.SupportFloorNumber);
  many("SupportDoorState", r.SupportDoorState);
  many("SupportBrightness", r.SupportBrightness);
  many("SupportAutoCalibrate", r.SupportAutoCalibrate);
  alarm["OpenDoorMove"]("Support", r.OpenDoorMove);
  alarm["TemperatureAbnormal"]("Support", r.TemperatureAbnormal);
  alarm["StopBetweenFloors"]("Support", r.StopBetweenFloors);
  alarm["MoveUnderBottom"]("Support", r.MoveUnderBottom);
  alarm["MoveOverTop"]("Support", r.MoveOverTop);
  alarm["OverSpeed"]("Support", r.OverSpeed);
  alarm["SwayAbnormal"]("Support", r.SwayAbnormal);
  f("AccelUpdateCountPerSec", r.AccelUpdateCountPerSec);
}

}  // namespace Quorin
