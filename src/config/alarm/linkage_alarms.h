// Alarms that have a linkage and few other settings.
#pragma once
#include "config/alarm/linkage.h"

namespace Quorin {

// The record of "AntiPassback", "BreakIn", "ChassisIntrusion", "DoorNotClosed", "Emergency", "IPConflict",
// "MacConflict", "NetAbort", "NetMonitorAbort", "NoFlyTime", "ParkingCard", "PSTNBreakLine", "StorageFailure",
// "StorageNotExist", and those of storage clusters: "MCSCatalogServerAbnormal", "MCSCatalogServerOnline",
// "MCSDataNodeOffline", "MCSDataNodeOnline", "MCSDiskBroken", "MCSDiskOffline", "MCSDiskOnline", "MCSDiskSlow",
// "MCSDiskUnknowError", "MCSGeneralCapacityLow", "MCSGeneralCapacityResume", "MCSMetadataServerAbnormal" and
// "MCSMetadataSlaveOnline".
struct LinkageAlarmConfig {
  Bool Enable;
  AlarmLinkage EventHandler;
};
static_assert(sizeof(LinkageAlarmConfig) == 337156);

struct UserLockAlarmConfig {
  AlarmLinkage EventHandler;
};

// The record of these commands. Behind each stands the JSON member that Parameter holds:
//   "Duress": DelayLinkTime
//   "GpsNotAligned", "WireLessNotConnected": NotifyTimes
//   "LoginFailureAlarm": TryLoginTimes
//   "MaliciousAccessControl": LimitedTimes
//   "MovedDetect": Sensitivity
//   "RegulatorDetect": Senstivity
//   "StorageLowSpace": LowerLimit
struct LinkageAlarmValueConfig {
  Bool Enable;
  int32_t Parameter;
  AlarmLinkage EventHandler;
};
static_assert(sizeof(LinkageAlarmValueConfig) == 337160);

struct RCEmergencyCallConfig {
  Bool Enable;
  int32_t Mode;       // 1 keyboard, 2 wireless control
  int32_t AlarmType;  // 1 fire, 2 duress, 3 robbery, 4 medical
  AlarmLinkage EventHandler;
};
static_assert(sizeof(RCEmergencyCallConfig) == 337164);

struct HighSpeedConfig {
  Bool Enable;
  int32_t SpeedHighLine, Time, AlertSpeed, InstantSpeed;
  AlarmLinkage EventHandler;
};
static_assert(sizeof(HighSpeedConfig) == 337172);

struct LowSpeedConfig {
  Bool Enable;
  int32_t SpeedLowLine, Time, SpeedMotion;
  AlarmLinkage EventHandler;
};
static_assert(sizeof(LowSpeedConfig) == 337168);

struct FluxAlarmConfig {  // "DiskFluxAlarm", "NetFluxAlarm"
  Bool Enable;
  uint32_t Normal[2];  // the bounds of the normal range
  AlarmLinkage EventHandler;
  Quorin::TimeSection TimeSection[7][6];  // replaces the first seven rows of EventHandler.Schedule when writing
  uint8_t Reserved[784];
};
static_assert(sizeof(FluxAlarmConfig) == 339124);

struct PowerFaultEntry {
  Bool Enable;
  AlarmLinkage EventHandler;
  int32_t CheckInterval;
  Bool EncodeBlend;
  int32_t Rect[4];
};
static_assert(sizeof(PowerFaultEntry) == 337180);

struct PowerFaultConfig {
  CountOrNone Count;
  PowerFaultEntry Entries[8];
};
static_assert(sizeof(PowerFaultConfig) == 2697444);

}  // namespace Quorin
