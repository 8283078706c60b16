#include "zqprotocolstack/robots/robot.h"

namespace Quorin {

void Map(Fields f, RobotPosition& r) {
  Map(f[0], r.x);
  Map(f[1], r.y);
}

static void Map(Fields f, NET_ROBOT_STATE_INFO& r) {
  f("TaskID", r.TaskID);
  f("State", r.State, ",Idle,InTask,Fault,Offline,InCharging,Initializing,InUpgrading");
  f("Position", r.Position);
  f("Battery", r.Battery);
  f("Oritation", r.Oritation);
  f("Speed", r.Speed);
  f("Odom", r.Odom);
  f("PayLoad", r.PayLoad);
  f("MotorVoltage", r.MotorVoltage);
  f("Last2DCode", r.Last2DCode);
  const Fields temperature = f["Temperature"], output = f["BatteryOutput"];
  temperature("MainBoard", r.MainBoardTemperature);
  temperature("Motor", r.MotorTemperature);
  temperature("Battery", r.BatteryTemperature);
  output("Voltage", r.BatteryOutputVoltage);
  output("Current", r.BatteryOutputCurrent);
  f("AngularVelocity", r.AngularVelocity);
  f("ExtraStateFirst", r.ExtraStateFirst);
  f("TotalRunningTime", r.TotalRunningTime);
  f("ExtraStateSecond", r.ExtraStateSecond);
  f("BatteryPerformance", r.BatteryPerformance);
}
static void Map(Fields f, NET_ROBOT_SELFCHECK_INFO& r) {
  f("RobotModules", r.RobotModules);
  f("Equipment", r.Equipment);
}

void Map(Fields f, NET_OUT_ROBOT_GETSYSTEMINFO& r) {
  const Fields processor = f["Processorinfo"], version = f["Version"], device = f["DeviceInfo"];
  processor("Model", r.Model);
  processor("Frequency", r.Frequency);
  processor("DspNum", r.DspNum);
  f("Memory", r.Memory);
  version("System", r.System);
  version("Software", r.Software);
  version("Hardware", r.Hardware);
  version("NavProtocal", r.NavProtocal);
  version("NavSoftware", r.NavSoftware);
  device("Name", r.Name);
  device("Class", r.Class);
  device("SubClass", r.SubClass);
  device("DeviceType", r.DeviceType);
  device("SerialNumber", r.SerialNumber);
  device.all("Dimension", r.Dimension);
  device("ExternalDeviceType", r.ExternalDeviceType);
  f("RobotModules", r.RobotModules);
  f("Equipment", r.Equipment);
  f("Vendor", r.Vendor);
}
void Map(Fields f, NET_NOTIFY_ROBOTSTATE& r) {
  f("SerialNumber", r.SerialNumber);
  f("State", r.State);
  f("SelfCheckingInfo", r.SelfCheckingInfo);
}
void Map(Fields f, NET_OUT_ROBOT_GETSTATE& r) {
  f("State", r.State);
  f("SelfCheckingInfo", r.SelfCheckingInfo);
}
void Map(Fields f, NET_OUT_ROBOT_SELFCHECK& r) { f("Reason", r.Reason); }

}  // namespace Quorin
