// Alarms about faults of mobile robots, such as faulty parts, charging errors and failed upgrades.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

// Dev is the part with the fault. Each part has its own member for the reason, such as MotorReason, and most parts have
// one for the module, such as MotorModule. Of these members, only those of the part in Dev are read; the rest are 0 or
// -1.
struct RobotFault : ActionTimePtsHead {
  int32_t Position[2];
  int32_t Dev;  // 1 motor, 2 lidar, 3 IMU, 4 DM camera, 5 MCU, 6 partial discharge, 7 camera, 8 TOF, 9 CAN, 10 light,
                // 11 voice, 12 I2C, 13 MCU config, 14 transport station, 15 wifi
  int32_t MotorModule;  // 0 to 21; -1 if larger or if Dev isn't 1
  int32_t MotorReason;  // 0 to 15; -1 if larger or if Dev isn't 1
  int32_t LidarReason, IMUReason;
  int32_t DMCameraModule;  // 0 or 1; -1 if larger or if Dev isn't 4
  int32_t DMCameraReason;
  int32_t MCUModule;  // for both MCU and MCU config
  int32_t MCUReason, PartialDischargeReason;
  int32_t CameraModule;  // 0 to 2; -1 if larger or if Dev isn't 7
  int32_t CameraReason;
  int32_t LidarModule;  // 1 to 255, otherwise -1
  int32_t TOFModule, TOFReason, CanModule, CanReason, LightReason, LightModule, VoiceReason, VoiceModule, I2CReason,
      I2CModule, MCUConfigReason;
  uint8_t Reserved1[4];
  int32_t TransportStationReason, TransportStationModule, WifiReason, WifiModule;
  uint32_t Version;
  uint8_t ErrorNo[6];   // the upper 48 bits of "ErrorNo" in the JSON, highest byte first
  uint16_t ErrorNoLow;  // the lower 16 bits of "ErrorNo" in the JSON
  int32_t FaultLevel;   // the number in the JSON (0 to 3), otherwise -1
  char ReMarks[128];
  uint8_t Reserved2[276];
};
static_assert(sizeof(RobotFault) == 592);

struct RobotSensorError : ActionTimePtsHead {
  int32_t Error;  // 1 IMU hop, 2 IMU non periodic, 3 wheel encoder hop, 4 wheel encoder non periodic
  uint8_t Reserved[516];
};
static_assert(sizeof(RobotSensorError) == 568);

struct RobotMotorUninit : ActionTimePtsHead {
  uint8_t Reserved[520];
};
static_assert(sizeof(RobotMotorUninit) == 568);

// The error numbers that devices send for failed upgrades.
inline constexpr int32_t RobotUpgradeErrors[] = {0,      0x100,  0x101,  0x102,  0x103,  0x104,  0x105,  0x106,  0x107,
                                                 0x108,  0x109,  0x205,  0x206,  0x209,  0x210,  0x211,  0x3800, 0x3801,
                                                 0x3802, 0x3803, 0x3804, 0x3805, 0x3806, 0x4000, 0x4001, 0x4002, 0x4003,
                                                 0x4004, 0x4005, 0x4006, 0x4007, 0x4008, 0x4009, 0x4010, 0x4011};
struct RobotUpgraderFail : ActionTimePtsHead {
  int32_t Type;     // 0 to 2; 0 if missing or negative, -1 if larger
  int32_t ErrCode;  // the index of the sent number in RobotUpgradeErrors; 0 if it isn't there
  uint8_t Reserved[520];
};
static_assert(sizeof(RobotUpgraderFail) == 576);

struct RobotChargingError : ActionTimePtsHead {
  int32_t Error;  // 1 over current, 2 under current, 3 over voltage, 4 under voltage, 5 quantity unchanged,
                  // 6 station not connected, 7 over temp, 8 under temp, 9 wireless charging abnormal
  uint8_t Reserved[516];
};
static_assert(sizeof(RobotChargingError) == 568);

struct RobotStationChargingError : ActionTimePtsHead {
  int32_t Error;  // 1 over current, 2 under current, 3 over voltage, 4 under voltage
  uint8_t Reserved[516];
};
static_assert(sizeof(RobotStationChargingError) == 568);

struct RobotCameraAbnormal : ActionTimePtsHead {
  int32_t Index;
  int32_t Reason;  // 1 disconnected, 2 restart, 3 device not found, 4 security dog not found
  uint8_t Reserved[512];
};
static_assert(sizeof(RobotCameraAbnormal) == 568);

struct RobotErrorReport : ActionTimePtsHead {
  int32_t Level;  // 1 to 3, 0 any other
  int32_t Kind;   // 1 to 7, 0 any other
  int32_t Error;  // number of the error; 0 if Kind has no error with this number
  uint8_t Reserved[516];
};
static_assert(sizeof(RobotErrorReport) == 576);

}  // namespace Quorin::Stream
