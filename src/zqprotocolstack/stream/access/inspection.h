// Alarms of security gates, anti-theft gates, X-ray machines, and detectors of drugs, explosives and liquids, for
// example about what they find, emergencies, and faults.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct ASGStay : ActionIndexTimeHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2040];
};
static_assert(sizeof(ASGStay) == 2128);
using ASGFollowing = ASGStay;
using ASGClimbOver = ASGStay;

struct ASGAlarm : ActionIndexTimeHead {
  // 1 if the number in the JSON is 0x1, 2 for 0x2, 3 for 0x4, 4 for 0x8, up to 11 for 0x400; 0 for any other number.
  int32_t AlarmType;
  uint8_t Reserved[1024];
};
static_assert(sizeof(ASGAlarm) == 1072);

struct ASGBreakDown : ActionIndexTimeHead {
  int32_t AlarmType;  // the number in the JSON (0 to 3), otherwise 0
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2036];
};
static_assert(sizeof(ASGBreakDown) == 2128);

struct ASGIntruded : ActionTimeHead {
  uint32_t ASGChannel;
  int32_t ASGRole;  // the number in the JSON (1 or 2), otherwise 0
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(ASGIntruded) == 2136);

struct DrugExplosiveDetection {
  uint8_t Reserved[4];
  int32_t Index, Action;
  DateTimeEx UTC;
  char UserName[128];
  int32_t Grade;  // the number in the JSON plus 1; 0 if missing
  struct Substance {
    char Name[128];
    uint32_t Concentration;
    uint8_t Reserved[892];
  } Objects[16];
  int32_t ObjectsNum;
};
static_assert(sizeof(DrugExplosiveDetection) == 16568);

struct LiquidDetection {
  uint8_t Reserved[4];
  int32_t Index, Action;
  DateTimeEx UTC;
  int32_t Grade;  // the number in the JSON plus 1; 0 if missing
  struct Liquid {
    int32_t Type, Grade;  // the number in the JSON plus 1; 0 if missing
    uint8_t Reserved[892];
  } Objects[16];
  int32_t ObjectsNum;
};
static_assert(sizeof(LiquidDetection) == 14456);

struct ASGAntiPinch : ActionIndexTimeHead {
  uint8_t Reserved[1024];
};
static_assert(sizeof(ASGAntiPinch) == 1068);

struct ASGSelfCheck : IndexActionTimeHead {
  int32_t Result, InfraredErrorcode;
  int32_t FaultNoListNum;
  uint32_t FaultNoList[32];
  uint8_t Reserved1[512];
  int32_t FirmwareErrorcode;
  uint8_t Reserved2[512];
  int32_t MotorErrorcode;
  uint8_t Reserved3[1536];
};
static_assert(sizeof(ASGSelfCheck) == 2752);

struct EASAntiTheft : IndexActionTimeHead {
  char Name[128];
  uint32_t alarmChannel;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2040];
};
using EASTransmitCoil = EASAntiTheft;
using EASReceiveCoil = EASAntiTheft;
using EASTagResident = EASAntiTheft;
static_assert(sizeof(EASAntiTheft) == 2260);

struct EASAntennaPowerFault : IndexActionTimeHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(EASAntennaPowerFault) == 2132);

struct XRayEmergencyAlarm : EventHeaderBlock {
  uint8_t Reserved[1024];
};
static_assert(sizeof(XRayEmergencyAlarm) == 2132);

struct XRayHead : IndexActionTimeHead {
  uint32_t EventID;
  double PTS;
  char Name[128];
};
static_assert(sizeof(XRayHead) == 184);

struct XRayEmergencyStop : XRayHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
using XRayPIPCommunicationAbnormity = XRayEmergencyStop;
using XRayAcquisitionSystemAbnormity = XRayEmergencyStop;
using XRayDetectorProtectionOpen = XRayEmergencyStop;
using XRayKeyboardAbnormity = XRayEmergencyStop;
static_assert(sizeof(XRayEmergencyStop) == 2272);

struct XRayMachineShellOpen : XRayHead {
  int32_t Position[32], PositionNum;  // Position: the numbers in the JSON (0 to 4), otherwise -1
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2040];
};
static_assert(sizeof(XRayMachineShellOpen) == 2400);

struct XRayTransmissionBeltAbnormity : XRayHead {
  uint8_t Reserved[1024];
};
using PowerGroundDetectionAbnormal = XRayTransmissionBeltAbnormity;
static_assert(sizeof(XRayTransmissionBeltAbnormity) == 1208);

struct XRaySourceAbnormity : XRayHead {
  int32_t AbnormalDetail[32], AbnormalDetailNum;  // AbnormalDetail: the numbers in the JSON (0 to 18), otherwise -1
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2040];
};
static_assert(sizeof(XRaySourceAbnormity) == 2400);

}  // namespace Quorin::Stream
