// What mobile robots report about themselves: model, state, and the result of their self-check.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct RobotPosition {
  int32_t x, y;
};
void Map(Fields f, RobotPosition& r);

template <Key method, Key notification, class Notice, class In = NoRecord> using RobotAttach =
    Attach<method, notification, Notice, In, Proc::Id>;

struct NET_ROBOT_STATE_INFO {
  char TaskID[64];
  int32_t State;  // 1 idle, 2 in a task, 3 fault, 4 offline, 5 charging, 6 initialising, 7 upgrading
  RobotPosition Position;
  uint32_t Battery;
  int32_t Oritation, Speed;
  double Odom, PayLoad, MotorVoltage;
  char Last2DCode[64];
  double MainBoardTemperature, MotorTemperature, BatteryTemperature;
  uint8_t Reserved1[128];
  double BatteryOutputVoltage, BatteryOutputCurrent;
  uint8_t Reserved2[64];
  int32_t AngularVelocity;
  uint32_t ExtraStateFirst, TotalRunningTime, ExtraStateSecond;
  int32_t BatteryPerformance;
  uint8_t Reserved3[428];
};
static_assert(sizeof(NET_ROBOT_STATE_INFO) == 856);
struct NET_ROBOT_SELFCHECK_INFO {
  uint32_t RobotModules, Equipment;
};

struct NET_OUT_ROBOT_GETSYSTEMINFO {
  uint32_t dwSize;
  char Model[64];
  uint32_t Frequency, DspNum;
  uint8_t Reserved1[1024];
  uint32_t Memory;
  char System[64], Software[64], Hardware[32], NavProtocal[32], NavSoftware[32];
  uint8_t Reserved2[992];
  char Name[64], Class[32], SubClass[32], DeviceType[32], SerialNumber[32];
  int32_t Dimension[3];
  char ExternalDeviceType[32];
  uint8_t Reserved3[980];
  uint32_t RobotModules, Equipment;
  char Vendor[64];
};
static_assert(sizeof(NET_OUT_ROBOT_GETSYSTEMINFO) == 3608);
void Map(Fields f, NET_OUT_ROBOT_GETSYSTEMINFO& r);
struct CReqRobotGetSystemInfo : NeedsParams<"Robot.getSystemInfo", NoRecord, NET_OUT_ROBOT_GETSYSTEMINFO> {};

struct NET_NOTIFY_ROBOTSTATE {
  NET_ROBOT_STATE_INFO State;
  NET_ROBOT_SELFCHECK_INFO SelfCheckingInfo;
  uint8_t Reserved1[512];
  char SerialNumber[32];
  uint8_t Reserved2[480];
};
void Map(Fields f, NET_NOTIFY_ROBOTSTATE& r);
struct CReqRobotStateAttach : RobotAttach<"Robot.attachState", "client.notifyRobotState", NET_NOTIFY_ROBOTSTATE> {};

struct NET_OUT_ROBOT_GETSTATE {
  uint32_t dwSize;
  NET_ROBOT_STATE_INFO State;
  NET_ROBOT_SELFCHECK_INFO SelfCheckingInfo;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_OUT_ROBOT_GETSTATE) == 1896);
void Map(Fields f, NET_OUT_ROBOT_GETSTATE& r);
struct CReqRobotGetState : NeedsParams<"Robot.getState", NoRecord, NET_OUT_ROBOT_GETSTATE> {};

struct NET_OUT_ROBOT_SELFCHECK {
  uint32_t dwSize;
  Bool Result;
  char Reason[256];
};
static_assert(sizeof(NET_OUT_ROBOT_SELFCHECK) == 264);
void Map(Fields f, NET_OUT_ROBOT_SELFCHECK& r);
class CReqRobotSelfCheck : public ReadsRefusals<"Robot.selfCheck", NoRecord, NET_OUT_ROBOT_SELFCHECK> {
 protected:
  bool ParseResult(const Json::Value& root) override { return m_stuOut.Result = ReadsRefusals::ParseResult(root); }
};

}  // namespace Quorin
