// Requests to the door service of an access controller, such as those that open a door, read its state, set its
// passwords, call a lift or capture a card.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct OpenDoorParam {
  uint32_t dwSize;
  int32_t DoorIndex;
  uint8_t Reserved1[8];
  char UserID[32];
  int32_t Type;             // 1 remote, 2 password, 3 card, 4 button
  int32_t Direction;        // 1 or 2; other values are not written
  int32_t RemoteCheckCode;  // -1 is not written
  char ShortNumber[16], OperatorID[36];
  uint8_t Reserved2[8];
};
static_assert(sizeof(OpenDoorParam) == 120);
void Map(Fields f, OpenDoorParam& r);

struct DoorStatus {
  uint32_t dwSize;
  uint32_t Reserved;
  int32_t status;  // 1 open, 2 closed, 3 broken, 4 always closed, 5 always open
};
static_assert(sizeof(DoorStatus) == 12);
void Map(Fields f, DoorStatus& r);

struct DoorPasswordParam {
  uint32_t dwSize;
  uint32_t Reserved;
  int32_t type;  // which password: 1 opens the door, 2 raises an alarm; with any other value Serialize returns null
  char user[32], newPassword[32];
};
static_assert(sizeof(DoorPasswordParam) == 76);
bool Map(Fields f, DoorPasswordParam& r);

struct CallLiftParam {
  uint32_t dwSize;
  uint32_t Reserved;
  char SrcFloor[16], DestFloor[16];
  int32_t CallLiftCmd, CallLiftAction;  // -1 is not written
  // The members from UserID to LiftCaller are written only by CReqAccessControlCallLiftEx.
  char UserID[16];
  int32_t CallLiftNoNum, CallLiftNo[16];
  int32_t LiftCaller;
};
static_assert(sizeof(CallLiftParam) == 136);
struct CallLiftExParam : CallLiftParam {};
void Map(Fields f, CallLiftParam& r);
void Map(Fields f, CallLiftExParam& r);

struct ConsumeResult {
  uint32_t dwSize;
  uint32_t Reserved;
  char UserID[32];
  int32_t RemainAmount;
  Bool ConsumeFlag;
  int32_t ErrorCode;
  uint32_t ConsumptionAmount;
  Bool ExcessConsumption;
  int32_t RemainingTimes;
  char TransactionSerialNumber[128], PlatDisplayText[128];
};
static_assert(sizeof(ConsumeResult) == 320);
void Map(Fields f, ConsumeResult& r);

struct IssuedAuthority {
  uint32_t dwSize;
  char RoomNo[32], CitizenID[32];
  int32_t AuthorityType;  // 0 is not written
};
static_assert(sizeof(IssuedAuthority) == 72);
void Map(Fields f, IssuedAuthority& r);

struct CaptureCommand {
  uint32_t dwSize;
  int32_t type;  // 0 is not written
  char UserID[12];
};
static_assert(sizeof(CaptureCommand) == 20);
void Map(Fields f, CaptureCommand& r);

struct AppointmentAnswer {
  uint32_t dwSize;
  uint32_t Reserved1;
  int32_t Result;  // the number in the JSON plus 1
  uint32_t Reserved2;
  char CitizenID[32], Name[128], IntervieweeName[128];
  const char* VisitReason;    // the caller's string
  int32_t VisitReasonLength;  // if 0, VisitReason is not written
  uint32_t UniqueID;
};
static_assert(sizeof(AppointmentAnswer) == 320);
void Map(Fields f, AppointmentAnswer& r);

struct FingerprintCapture {
  uint32_t dwSize;
  uint32_t Reserved;
  char ReaderID[32], UserID[12];
};
static_assert(sizeof(FingerprintCapture) == 52);
void Map(Fields f, FingerprintCapture& r);

struct IdentityResult {
  uint32_t dwSize;
  uint32_t Reserved1, Result, Reserved2;
  char CitizenID[64];
  int32_t SpecShowColor;  // the number in the JSON plus 1; 0 is not written
  uint32_t DataType;
};
static_assert(sizeof(IdentityResult) == 88);
void Map(Fields f, IdentityResult& r);

struct DoorWorkMode {
  uint32_t dwSize;
  int32_t mode;  // 1 normal, 2 locked, 3 unused, 4 stays open; 0 is not written
  uint32_t Reserved;
};
static_assert(sizeof(DoorWorkMode) == 12);
void Map(Fields f, DoorWorkMode& r);

struct SpeedGateState {
  uint32_t dwSize;
  int32_t InfraredStateMaskNum, InfraredStateMask[6];
  int32_t DoorWingState;  // 1 to 3; 0 any other or missing
  int32_t CanState;       // 0 or 1; -1 any other or missing
  int32_t EnterNum, LeaveNum;
  int32_t BatteryState;  // the number in the JSON plus 1; 0 if missing
  uint32_t MotorExceptionNum, MotorRotationNum;
};
static_assert(sizeof(SpeedGateState) == 60);
void Map(Fields f, SpeedGateState& r);

struct CallLiftExCaps {
  Bool SupportCallLiftEx;
};
bool Map(Fields f, CallLiftExCaps& r);

struct CReqAccessControlInstance : Instance<"accessControl.factory.instance", One<"Channel">> {};
struct CReqAccessControlDestroy : Order<"accessControl.destroy"> {};
struct CReqAccessControlCaps : Request<"accessControlManager.getCaps", NoRecord, CallLiftExCaps> {};

struct CReqAccessControlOpenDoor : Request<"accessControl.openDoor", OpenDoorParam> {};
struct CReqAccessControlCloseDoor : Request<"accessControl.closeDoor"> {};
struct CReqAccessControlGetDoorStatus : Request<"accessControl.getDoorStatus", NoRecord, DoorStatus> {};
struct CReqAccessControlSetDoorWorkMode : Order<"accessControl.setDoorWorkMode", DoorWorkMode> {};
struct CReqAccessControlResetPassword : Request<"accessControl.resetPassword", DoorPasswordParam> {};
struct CReqAccessControlCallLift : Request<"accessControl.callLift", CallLiftParam> {};
struct CReqAccessControlCallLiftEx : Request<"accessControl.callLiftEx", CallLiftExParam> {};
struct CReqGetASGState : NeedsParams<"accessControl.getASGState", NoRecord, SpeedGateState> {};

struct CReqAccessControlConsumeResult : Order<"accessControl.consumeResult", ConsumeResult> {};
struct CReqAccessControlIssueAuthority : Order<"accessControl.authorityIssued", IssuedAuthority> {};
struct CReqAccessControlCaptureNewCard : Order<"accessControl.captureNewCard", One<"allowTime", uint32_t>> {};
struct CReqAccessControlCaptureCmd : Order<"accessControl.captureCmd", CaptureCommand> {};
struct CReqAccessControlReturnAppointmentInfo : Order<"accessControl.returnAppointmentInfo", AppointmentAnswer> {};
struct CReqCaptureFingerPrint : Request<"accessControl.captureFingerprint", FingerprintCapture> {};
struct CReqAccessControlInputResult : Order<"accessControl.inputResult", IdentityResult> {};

}  // namespace Quorin
