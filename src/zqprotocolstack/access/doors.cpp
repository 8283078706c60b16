#include "zqprotocolstack/access/doors.h"

namespace Quorin {

void Map(Fields f, OpenDoorParam& r) {
  f("DoorIndex", r.DoorIndex);
  f("UserID", r.UserID);
  f("Type", r.Type, ",Remote,Password,Card,Button");
  if (r.Direction == 1 || r.Direction == 2) f("Direction", r.Direction);
  if (r.RemoteCheckCode != -1) f("RemoteCheckCode", r.RemoteCheckCode);
  f("ShortNumber", r.ShortNumber);
  f("OperatorID", r.OperatorID);
}

void Map(Fields f, DoorStatus& r) {
  f["Info"]("status", r.status, AnyCase(",Open,Close,Break,CloseAlways,OpenAlways"));
}

bool Map(Fields f, DoorPasswordParam& r) {
  f("type", r.type, ",OpenDoor,Alarm");
  f("user", r.user);
  f("newPassword", r.newPassword);
  return r.type == 1 || r.type == 2;
}

void Map(Fields f, CallLiftParam& r) {
  f("SrcFloor", r.SrcFloor);
  f("DestFloor", r.DestFloor);
  if (r.CallLiftCmd != -1) f("CallLiftCmd", r.CallLiftCmd);
  if (r.CallLiftAction != -1) f("CallLiftAction", r.CallLiftAction);
}
void Map(Fields f, CallLiftExParam& r) {
  Map(f, static_cast<CallLiftParam&>(r));
  f("UserID", r.UserID);
  f("CallLiftNo", r.CallLiftNo, r.CallLiftNoNum);
  f("LiftCaller", r.LiftCaller);
}

void Map(Fields f, ConsumeResult& r) {
  f("UserID", r.UserID);
  f("RemainAmount", r.RemainAmount);
  f("ConsumeFlag", r.ConsumeFlag);
  f("ErrorCode", r.ErrorCode);
  f("ConsumptionAmount", r.ConsumptionAmount);
  f("ExcessConsumption", r.ExcessConsumption);
  f("RemainingTimes", r.RemainingTimes);
  f("TransactionSerialNumber", r.TransactionSerialNumber);
  f("PlatDisplayText", r.PlatDisplayText);
}

void Map(Fields f, IssuedAuthority& r) {
  f("RoomNo", r.RoomNo);
  f("CitizenID", r.CitizenID);
  if (r.AuthorityType) f("AuthorityType", r.AuthorityType);
}

void Map(Fields f, CaptureCommand& r) {
  if (r.type) f("type", r.type);
  f("UserID", r.UserID);
}

void Map(Fields f, AppointmentAnswer& r) {
  f["Result"].store(int32_t(uint32_t(r.Result) - 1));
  f("CitizenID", r.CitizenID);
  f("Name", r.Name);
  f("IntervieweeName", r.IntervieweeName);
  if (r.VisitReason && r.VisitReasonLength) f["VisitReason"].store(r.VisitReason);
  f("UniqueID", r.UniqueID);
}

void Map(Fields f, FingerprintCapture& r) {
  f["info"]("ReaderID", r.ReaderID);
  f["info"]("UserID", r.UserID);
}

void Map(Fields f, IdentityResult& r) {
  f("Result", r.Result);
  f("CitizenID", r.CitizenID);
  if (r.SpecShowColor) f["SpecShowColor"].store(int32_t(uint32_t(r.SpecShowColor) - 1));
  f("DataType", r.DataType);
}

void Map(Fields f, DoorWorkMode& r) {
  if (r.mode) f("mode", r.mode, ",Normal,ShutLock,Unused,OpenDoorContinue");
}

void Map(Fields f, SpeedGateState& r) {
  f("InfraredStateMask", r.InfraredStateMask, r.InfraredStateMaskNum);
  f.inRange("DoorWingState", r.DoorWingState, 1, 3, 0);
  f.inRange("CanState", r.CanState, 0, 1, -1);
  f("EnterNum", r.EnterNum);
  f("LeaveNum", r.LeaveNum);
  f.plusOne("BatteryState", r.BatteryState);
  f("MotorExceptionNum", r.MotorExceptionNum);
  f("MotorRotationNum", r.MotorRotationNum);
}

bool Map(Fields f, CallLiftExCaps& r) {
  f["caps"]("SupportCallLiftEx", r.SupportCallLiftEx);
  return f.has("caps");
}

}  // namespace Quorin
