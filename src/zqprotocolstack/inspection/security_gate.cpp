#include "zqprotocolstack/inspection/security_gate.h"

namespace Quorin {

void Map(Fields f, NET_GATE_SENSITIVITY_CONFIG& r) {
  f.inRange("Scence", r.Scence, 0, 101, -1);
  f("Sensitivity", r.Sensitivity, r.SensitivityCount);
  f("SecurityLevel", r.SecurityLevel);
  f.inRange("RateType", r.RateType, 0, 1, -1);
  f.inRange("ExcludeSmallMetal", r.ExcludeSmallMetal, 0, 2, -1);
}
void Map(Fields f, NET_OUT_GATE_SENSITIVITY_CAPS& r) {
  f("SensitivityMinValue", r.SensitivityMinValue);
  f("SensitivityMaxValue", r.SensitivityMaxValue);
  f("SupportRateType", r.SupportRateType);
  f("SupportRecurityLevel", r.SupportRecurityLevel);
  f("SensitivityMode", r.SensitivityMode, r.SensitivityModeCount);
}

void Map(Fields f, NET_GATE_SYSTEM_CONFIG& r) {
  f("Frequency", r.Frequency);
  f.inRange("DetectType", r.DetectType, 0, 2, -1);
  f.inRange("CountType", r.CountType, 0, 2, -1);
  f("InfraredTriggerEnable", r.InfraredTriggerEnable);
  f("AutoSetFreqEnable", r.AutoSetFreqEnable);
  f.inRange("InfraredMode", r.InfraredMode, 0, 3, -1);
  f.inRange("DigitalFilterType", r.DigitalFilterType, 0, 3, -1);
}
void Map(Fields f, NET_OUT_GATE_SYSTEM_CAPS& r) {
  f("FrequencyMin", r.FrequencyMin);
  f("FrequencyMax", r.FrequencyMax);
  f("SupportDetectType", r.SupportDetectType);
  f("SupportInfraredMode", r.SupportInfraredMode);
  f("SupportAutoSetFreqEnable", r.SupportAutoSetFreqEnable);
  f("SupportAutoSearchFreq", r.SupportAutoSearchFreq);
  f("SupportDigitalFilterType", r.SupportDigitalFilterType);
}

void Map(Fields f, NET_GATE_ACOUSTO_OPTIC_ALARM_CONFIG& r) {
  f.inRange("DoorRegion", r.DoorRegion, 0, 18, -1);
  f("AlarmTime", r.AlarmTime);
  f.inRange("BellMode", r.BellMode, 0, 1, -1);
  f.inRange("BellType", r.BellType, 1, 9, 0);
  f("SetVolume", r.SetVolume);
  f.inRange("AlarmRegion", r.AlarmRegion, 0, 2, -1);
}
void Map(Fields f, NET_OUT_GATE_ACOUSTO_OPTIC_ALARM_CAPS& r) {
  f("VolumeMin", r.VolumeMin);
  f("VolumeMax", r.VolumeMax);
  f("AlarmTimeMax", r.AlarmTimeMax);
  f("SupportBellMode", r.SupportBellMode);
  f("SupportAuditionBell", r.SupportAuditionBell);
}
void Map(Fields f, NET_IN_GATE_AUDITION_BELL& r) {
  f("BellMode", r.BellMode);
  f("BellType", r.BellType);
  f("Volume", r.Volume);
}

void Map(Fields f, NET_GATE_POPULATION_STATISTICS& r) {
  f("PassPopulation", r.PassPopulation);
  f("MetalAlarmPopulation", r.MetalAlarmPopulation);
  f("ReversePassPopulation", r.ReversePassPopulation);
  f("ReverseMetalAlarmPopulation", r.ReverseMetalAlarmPopulation);
  f("TempNormalPopulation", r.TempNormalPopulation);
  f("TempAlarmPopulation", r.TempAlarmPopulation);
}

void Map(Fields f, NET_OUT_GATE_PERIPHERAL_INFO& r) { f.inRange("TrafficLightState", r.TrafficLightState, 0, 3, -1); }
void Map(Fields f, NET_IN_GATE_SWITCH_PERIPHERAL_POWER& r) {
  f("PeripheralType", r.PeripheralType);
  f("SwitchPower", r.SwitchPower);
}
void Map(Fields f, NET_GATE_SENSOR_DATA_INFO& r) {
  f("Channel", r.Channel);
  f.inRange("ElectricalLevel", r.ElectricalLevel, 0, 1, -1);
}
void Map(Fields f, NET_OUT_GATE_GET_SENSOR_DATA& r) { f.inRange("ElectricalLevel", r.ElectricalLevel, 0, 1, -1); }
void Map(Fields f, NET_GATE_KEY_CODE_INFO& r) { f.inRange("KeyCode", r.KeyCode, 0, 9, -1); }

}  // namespace Quorin
