// The controller of a junction's traffic lights: its modes, its parameters, and its current state.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_OUT_RTSC_SET_BACKUP_MODE {
  uint32_t dwSize;
  // 0 no error; 1 to 15 the number of the bit that the device sent, 1 for the lowest; -1 any other or missing
  int32_t error;
};
static_assert(sizeof(NET_OUT_RTSC_SET_BACKUP_MODE) == 8);
bool Map(Fields f, NET_OUT_RTSC_SET_BACKUP_MODE& r);

struct NET_IN_RTSC_SET_GLOBAL_PARAMETER {
  uint32_t dwSize;
  // faultLevel is 1 to 5, countDownType 1 to 4, and autoProtectWeek 1 to 8. Any other number reads as 0, and 0 isn't
  // written.
  int32_t faultLevel, countDownType, pulseWidth, pulseTime, baudRat, GATType, halfTime, defaultRunModel;
  int32_t varLaneCommunicationType, autoProtectEnable, autoProtectWeek, autoProtectHour, autoProtectMinute;
  int32_t controlUnlockTime, faultReport, ratedVoltage;
  int32_t percentageValNum, percentageVal[4];
  int32_t StartUpLampNum, StartUpLamp[3];
  int32_t StartUpTimeNum, StartUpTime[3];
  int32_t platformCtrl;
  int32_t platformCtrlValNum, platformCtrlVal[16];
  uint8_t Reserved[952];
};
static_assert(sizeof(NET_IN_RTSC_SET_GLOBAL_PARAMETER) == 1144);
void Map(Fields f, NET_IN_RTSC_SET_GLOBAL_PARAMETER& r);
using NET_OUT_RTSC_GET_GLOBAL_PARAMETER = NET_IN_RTSC_SET_GLOBAL_PARAMETER;

struct NET_RTSC_LANE_INFO {
  uint32_t Type;
  uint8_t Reserved[128];
};
void Map(Fields f, NET_RTSC_LANE_INFO& r);

struct NET_RTSC_ENTER_LANE_STATE {
  int32_t EnterDir, LaneNumber, LaneInfoNum;
  NET_RTSC_LANE_INFO LaneInfo[8];
  uint8_t Reserved[128];
};
struct NET_RTSC_LANE_STATE {
  int32_t EnterNumber, EnterLaneStateNum;
  NET_RTSC_ENTER_LANE_STATE EnterLaneState[8];
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_RTSC_LANE_STATE) == 9704);

struct NET_RTSC_LANE_CTRL_INFO {
  int32_t Type, No, Dir, Status;
  uint8_t Reserved[128];
};
struct NET_RTSC_LANE_CTRL_STATE {
  int32_t Number, CtrlInfoNum;
  NET_RTSC_LANE_CTRL_INFO CtrlInfo[64];
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_RTSC_LANE_CTRL_STATE) == 9352);

struct NET_RTSC_STEP_SEQUENCE {
  int32_t ColorNum, Color[4], Time;
  uint8_t Reserved[128];
};
struct NET_RTSC_LAMP_INFO {
  int32_t Type;  // 1 to 15; 0 any other
  int32_t No, StepNumber, StepSequenceNum;
  NET_RTSC_STEP_SEQUENCE StepSequence[10];
  uint8_t Reserved[256];
};
struct NET_RTSC_STEP_INFO {
  int32_t EnterDir, EnterLampNumber, LampInfoNum;
  NET_RTSC_LAMP_INFO LampInfo[10];
  uint8_t Reserved[128];
};
struct NET_RTSC_STEP_STATE {
  int32_t LampNumber, EnterNumber, StepInfoNum;
  NET_RTSC_STEP_INFO StepInfo[8];
  uint8_t Reserved[128];
};
static_assert(sizeof(NET_RTSC_STEP_STATE) == 144620);
void Map(Fields f, NET_RTSC_STEP_STATE& r);

struct NET_OUT_RTSC_GET_RUNNING_INFO {
  uint32_t dwSize, Type;
  int32_t LongitudeNum;
  uint8_t Reserved1[4];
  double Longitude[3];
  int32_t LatitudeNum;
  uint8_t Reserved2[4];
  double Latitude[3], Altitude;
  DateTimeEx Time;      // in UTC
  int32_t Status;       // 0 to 3; -1 any other or missing
  int32_t ControlMode;  // 1 to 9; 0 any other
  NET_RTSC_LANE_STATE LaneState;
  NET_RTSC_LANE_CTRL_STATE LaneCtrlState;
  NET_RTSC_STEP_STATE CurStepInfo, NextStepInfo;
  uint8_t Reserved3[4];
};
static_assert(sizeof(NET_OUT_RTSC_GET_RUNNING_INFO) == 308424);
void Map(Fields f, NET_OUT_RTSC_GET_RUNNING_INFO& r);

struct CReqSetBackupMode : Request<"RtscTask.setBackupMode", One<"ctrl">, NET_OUT_RTSC_SET_BACKUP_MODE> {};
struct CReqSetGlobalMode : Request<"RtscTask.setGlobalMode", One<"mode">> {};
struct CReqGetGlobalMode : Request<"RtscTask.getGlobalMode", NoRecord, One<"mode">> {};
struct CReqGetGlobalParameter : Request<"RtscTask.getGlobalParameter", NoRecord, NET_OUT_RTSC_GET_GLOBAL_PARAMETER> {};
struct CReqSetGlobalParameter : Request<"RtscTask.setGlobalParameter", NET_IN_RTSC_SET_GLOBAL_PARAMETER> {};
struct CReqGetRunningInfo : Request<"RtscTask.getRunningInfo", One<"Type", uint32_t>, NET_OUT_RTSC_GET_RUNNING_INFO> {};

}  // namespace Quorin
