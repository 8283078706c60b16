// Security checks: X-ray machines, gates, their staff, and the tags that keep goods from leaving a shop.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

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
void Map(Fields f, XRayEmergencyStop& r);

struct XRayTransmissionBeltAbnormity : XRayHead {
  uint8_t Reserved[1024];
};
using PowerGroundDetectionAbnormal = XRayTransmissionBeltAbnormity;
static_assert(sizeof(XRayTransmissionBeltAbnormity) == 1208);
void Map(Fields f, XRayTransmissionBeltAbnormity& r);

struct XRayMachineShellOpen : XRayHead {
  int32_t Position[32], PositionNum;  // 0 to 4, -1 unknown
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2040];
};
static_assert(sizeof(XRayMachineShellOpen) == 2400);
void Map(Fields f, XRayMachineShellOpen& r);

struct XRaySourceAbnormity : XRayHead {
  int32_t AbnormalDetail[32], AbnormalDetailNum;  // 0 to 18, -1 unknown
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2040];
};
static_assert(sizeof(XRaySourceAbnormity) == 2400);
void Map(Fields f, XRaySourceAbnormity& r);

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
void Map(Fields f, ASGSelfCheck& r);

struct SecurityInspectorOverTimeOnDuty : IndexActionTimeHead {
  char UserName[128];
  uint8_t Reserved[1024];
};
using SecurityInspectorNotConfirmPackage = SecurityInspectorOverTimeOnDuty;
static_assert(sizeof(SecurityInspectorOverTimeOnDuty) == 1196);
void Map(Fields f, SecurityInspectorOverTimeOnDuty& r);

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
void Map(Fields f, EASAntiTheft& r);

struct EASAntennaPowerFault : IndexActionTimeHead {
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(EASAntennaPowerFault) == 2132);
void Map(Fields f, EASAntennaPowerFault& r);

}  // namespace Quorin::Stream
