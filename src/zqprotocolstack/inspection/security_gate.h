// Security gates: detection, system settings, alarms, counts of people, lights, sensors and keys.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

// ---- detection ----
struct NET_GATE_SENSITIVITY_CONFIG {
  uint32_t dwSize;
  int32_t Scence;  // 0 to 101, -1 any other or missing
  uint32_t SecurityLevel, Sensitivity[32];
  int32_t SensitivityCount;
  int32_t RateType, ExcludeSmallMetal;  // RateType: 0 or 1, ExcludeSmallMetal: 0 to 2; both -1 any other or missing
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_GATE_SENSITIVITY_CONFIG) == 408);
void Map(Fields f, NET_GATE_SENSITIVITY_CONFIG& r);
struct NET_OUT_GATE_SENSITIVITY_CAPS {
  uint32_t dwSize, SensitivityMinValue, SensitivityMaxValue;
  Bool SupportRateType, SupportRecurityLevel;
  int32_t SensitivityModeCount;
  uint32_t SensitivityMode[128];
};
static_assert(sizeof(NET_OUT_GATE_SENSITIVITY_CAPS) == 536);
void Map(Fields f, NET_OUT_GATE_SENSITIVITY_CAPS& r);

struct CAttachSecurityGateSenvitityManager
    : Attach<"SecurityGateSenvitityManager.attachConfig", "client.notifySecurityGateSenvitityManager",
             One<"Config", NET_GATE_SENSITIVITY_CONFIG>> {};
struct CDetachSecurityGateSenvitityManager : Detach<"SecurityGateSenvitityManager.detachConfig"> {};
struct CGetSecurityGateSenvitityManagerConfig
    : Request<"SecurityGateSenvitityManager.getConfig", One<"Timeout", uint32_t>, NET_GATE_SENSITIVITY_CONFIG> {};
struct CSetSecurityGateSenvitityManagerConfig
    : Request<"SecurityGateSenvitityManager.setConfig", NET_GATE_SENSITIVITY_CONFIG> {};
struct CSecurityGateSenvitityManagerGetSensitivityCaps
    : Request<"SecurityGateSenvitityManager.getSensitivityCaps", NoRecord, NET_OUT_GATE_SENSITIVITY_CAPS> {};

// ---- system ----
struct NET_GATE_SYSTEM_CONFIG {
  uint32_t dwSize, Frequency;
  int32_t DetectType, CountType;  // 0 to 2, -1 any other or missing
  uint32_t InfraredTriggerEnable, AutoSetFreqEnable;
  int32_t InfraredMode, DigitalFilterType;  // 0 to 3, -1 any other or missing
};
static_assert(sizeof(NET_GATE_SYSTEM_CONFIG) == 32);
void Map(Fields f, NET_GATE_SYSTEM_CONFIG& r);
struct NET_OUT_GATE_SYSTEM_CAPS {
  uint32_t dwSize, FrequencyMin, FrequencyMax;
  Bool SupportDetectType, SupportInfraredMode, SupportAutoSetFreqEnable, SupportAutoSearchFreq,
      SupportDigitalFilterType;
};
static_assert(sizeof(NET_OUT_GATE_SYSTEM_CAPS) == 32);
void Map(Fields f, NET_OUT_GATE_SYSTEM_CAPS& r);

struct CAttachSecurityGateSystemManager
    : Attach<"SecurityGateSystemManager.attach", "client.notifySecurityGateSystemManager",
             One<"Config", NET_GATE_SYSTEM_CONFIG>> {};
struct CDetachSecurityGateSystemManager : Detach<"SecurityGateSystemManager.detach"> {};
// In spite of their names, CSecurityGateSenvitityManagerGetConfig and CSecurityGateSenvitityManagerSetConfig read and
// change the system settings, not the sensitivity.
struct CSecurityGateSenvitityManagerGetConfig
    : Request<"SecurityGateSystemManager.getConfig", One<"Timeout", uint32_t>, NET_GATE_SYSTEM_CONFIG> {};
struct CSecurityGateSenvitityManagerSetConfig : Request<"SecurityGateSystemManager.setConfig", NET_GATE_SYSTEM_CONFIG> {
};
struct CSecurityGateSystemManagerGetCaps
    : Request<"SecurityGateSystemManager.getCaps", One<"Timeout", uint32_t>, NET_OUT_GATE_SYSTEM_CAPS> {};
struct CSecurityGateSystemManagerStartAutoSearchFreq
    : Request<"SecurityGateSystemManager.startAutoSearchFreq", NoRecord, One<"Frequency", uint32_t>> {};

// ---- bell and lamps ----
struct NET_GATE_ACOUSTO_OPTIC_ALARM_CONFIG {
  uint32_t dwSize;
  int32_t DoorRegion;  // 0 to 18, -1 any other or missing
  uint32_t AlarmTime;
  int32_t BellMode;  // 0 or 1, -1 any other or missing
  int32_t BellType;  // 1 to 9, 0 any other or missing
  uint32_t SetVolume;
  int32_t AlarmRegion;  // 0 to 2, -1 any other or missing
};
static_assert(sizeof(NET_GATE_ACOUSTO_OPTIC_ALARM_CONFIG) == 28);
void Map(Fields f, NET_GATE_ACOUSTO_OPTIC_ALARM_CONFIG& r);
struct NET_GATE_ACOUSTO_OPTIC_ALARM_INFO : NET_GATE_ACOUSTO_OPTIC_ALARM_CONFIG {
  uint8_t Reserved[236];
};
static_assert(sizeof(NET_GATE_ACOUSTO_OPTIC_ALARM_INFO) == 264);
struct NET_OUT_GATE_ACOUSTO_OPTIC_ALARM_CAPS {
  uint32_t dwSize, VolumeMin, VolumeMax, AlarmTimeMax;
  Bool SupportBellMode, SupportAuditionBell;
};
static_assert(sizeof(NET_OUT_GATE_ACOUSTO_OPTIC_ALARM_CAPS) == 24);
void Map(Fields f, NET_OUT_GATE_ACOUSTO_OPTIC_ALARM_CAPS& r);
struct NET_IN_GATE_AUDITION_BELL {
  uint32_t dwSize;
  int32_t BellMode, BellType;
  uint32_t Volume;
};
static_assert(sizeof(NET_IN_GATE_AUDITION_BELL) == 16);
void Map(Fields f, NET_IN_GATE_AUDITION_BELL& r);

struct CAttachSecurityGateAcoustoOpticAlarm
    : Attach<"SecurityGateAcoustoOpticAlarm.attachConfig", "client.notifySecurityGateAcoustoOpticAlarm",
             NET_GATE_ACOUSTO_OPTIC_ALARM_INFO> {};
struct CDetachSecurityGateAcoustoOpticAlarm : Detach<"SecurityGateAcoustoOpticAlarm.detachConfig"> {};
struct CGetSecurityGateAcoustoOpticAlarmConfig
    : Request<"SecurityGateAcoustoOpticAlarm.getConfig", One<"Timeout", uint32_t>,
              NET_GATE_ACOUSTO_OPTIC_ALARM_CONFIG> {};
struct CSetSecurityGateAcoustoOpticAlarmConfig
    : Order<"SecurityGateAcoustoOpticAlarm.setConfig", NET_GATE_ACOUSTO_OPTIC_ALARM_CONFIG> {};
struct CSecurityGateAcoustoOpticAlarmGetCaps
    : Request<"SecurityGateAcoustoOpticAlarm.getCaps", One<"Timeout", uint32_t>,
              NET_OUT_GATE_ACOUSTO_OPTIC_ALARM_CAPS> {};
struct CSecurityGateAcoustoOpticAlarmAuditionBell
    : Order<"SecurityGateAcoustoOpticAlarm.auditionBell", NET_IN_GATE_AUDITION_BELL> {};

// ---- people who passed ----
struct NET_GATE_POPULATION_STATISTICS {
  uint32_t dwSize, PassPopulation, MetalAlarmPopulation, ReversePassPopulation, ReverseMetalAlarmPopulation;
  uint64_t TempNormalPopulation, TempAlarmPopulation;
};
static_assert(sizeof(NET_GATE_POPULATION_STATISTICS) == 40);
void Map(Fields f, NET_GATE_POPULATION_STATISTICS& r);

struct CAttachPopulationStatisticsProc
    : Attach<"SecurityGatePopulationStatistics.attach", "client.notifySecurityGatePopulationStatistics",
             NET_GATE_POPULATION_STATISTICS> {};
struct CDetachPopulationStatistics : Detach<"SecurityGatePopulationStatistics.detach"> {};
struct CGetPopulationStatistics
    : Request<"SecurityGatePopulationStatistics.getPopulationStatistics", NoRecord, NET_GATE_POPULATION_STATISTICS> {};
struct CStartPopulationOverrunAlarm : Request<"SecurityGatePopulationStatistics.startPopulationOverrunAlarm",
                                              One<"OverrunAlarmInfo", One<"MaxPopulation", uint32_t>>> {};
struct CResetPopulationStatistics : Request<"SecurityGatePopulationStatistics.resetPopulationStatistics"> {};
struct CReqSetPopulationStatistics : Request<"SecurityGatePopulationStatistics.setPopulationStatistics",
                                             One<"StatisticsInfo", One<"TotalPopulation", uint64_t>>> {};

// ---- lights, sensors and keys ----
struct NET_OUT_GATE_PERIPHERAL_INFO {
  uint32_t dwSize;
  int32_t TrafficLightState;  // 0 to 3, -1 any other or missing
};
void Map(Fields f, NET_OUT_GATE_PERIPHERAL_INFO& r);
struct NET_GATE_PERIPHERAL_INFO : NET_OUT_GATE_PERIPHERAL_INFO {
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_GATE_PERIPHERAL_INFO) == 264);
struct NET_IN_GATE_SWITCH_PERIPHERAL_POWER {
  uint32_t dwSize;
  int32_t PeripheralType;
  uint32_t SwitchPower;
};
void Map(Fields f, NET_IN_GATE_SWITCH_PERIPHERAL_POWER& r);
struct NET_GATE_SENSOR_DATA_INFO {
  uint32_t dwSize, Channel;
  int32_t ElectricalLevel;  // 0 or 1, -1 any other or missing
};
void Map(Fields f, NET_GATE_SENSOR_DATA_INFO& r);
struct NET_OUT_GATE_GET_SENSOR_DATA {
  uint32_t dwSize;
  int32_t ElectricalLevel;  // 0 or 1, -1 any other or missing
};
void Map(Fields f, NET_OUT_GATE_GET_SENSOR_DATA& r);
struct NET_GATE_KEY_CODE_INFO {
  uint32_t dwSize;
  int32_t KeyCode;  // 0 to 9, -1 any other or missing
};
void Map(Fields f, NET_GATE_KEY_CODE_INFO& r);

struct CAttachSecurityGateManager
    : Attach<"SecurityGateManager.attachPeripheralInfo", "client.notifySecurityGateManagerPeripheralInfo",
             One<"PeripheralInfo", NET_GATE_PERIPHERAL_INFO>> {};
struct CDetachSecurityGateManager : Detach<"SecurityGateManager.detachPeripheralInfo"> {};
struct CGetSecurityGateManagerInfo
    : Request<"SecurityGateManager.getPeripheralInfo", One<"Timeout", uint32_t>, NET_OUT_GATE_PERIPHERAL_INFO> {};
struct CReqSecurityGateSwitchPeripheralPower
    : Request<"SecurityGateManager.switchPeripheralPower", NET_IN_GATE_SWITCH_PERIPHERAL_POWER> {};
struct CAttachSecurityGateSensorData
    : Attach<"SecurityGateInfraredManager.attachSensorData", "client.notifySecurityGateInfraredManager",
             One<"Data", NET_GATE_SENSOR_DATA_INFO>> {};
struct CDetachSecurityGateSensorData : Detach<"SecurityGateInfraredManager.detachSensorData"> {};
struct CGetSecurityGateSensorData
    : Request<"SecurityGateInfraredManager.getSensorData", One<"Channel", uint32_t>, NET_OUT_GATE_GET_SENSOR_DATA> {};
struct CAttachSecurityGateKeyCode
    : Attach<"SecurityGateKeyManager.attachKeyCode", "client.notifySecurityGateKeyManager",
             One<"KeyMessage", NET_GATE_KEY_CODE_INFO>> {};
struct CDetachSecurityGateKeyCode : Detach<"SecurityGateKeyManager.detachKeyCode"> {};

}  // namespace Quorin
