#include "zqprotocolstack/stream/access/doors.h"

#include "zqprotocolstack/events/access/doors.h"
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, BreakIn& r) {
  MapEvent(f, r);
  f.inRange("Method", r.Method, 1, 3, 0);
}

static void Map(Fields f, RepeatEnter& r) {
  MapEvent(f, r);
  f("CardNo", r.CardNo);
  f("UserID", r.UserID);
  f("ReaderID", r.ReaderID);
}

static void Map(Fields f, Duress& r) {
  MapEvent(f, r);
  f("CardNo", r.CardNo);
  f("SN", r.SN);
  f("UserID", r.UserID);
  f("UserID", r.UserIDEx);
}

static void Map(Fields f, AccessControl& r) {
  MapEvent(f, r);
  MapAccessPass(f, r);
  f("CardStatus", r.CardStatus);
  f("SN", r.SN);
  f("AttendanceState", r.AttendanceState);
  f("ReadCardState", r.ReadCardState);
  f("CitizenIDNo", r.CitizenIDNo);
  f("CompanionCards", r.CompanionCards, r.CompanionCardsNum);
  f.inRange("LiftCaller", r.LiftCaller, 1, 4, 0);
  f("CitizenName", r.CitizenName);
  f("CardName", r.CardName);
  f("FaceIndex", r.FaceIndex);
  f.inRange("UserType", r.UserType, 0, 5, -1);
  f("CompanyName", r.CompanyName);
  f("Score", r.Score);
  f("LiftNo", r.LiftNo);
  f("DynPWD", r.DynPWD);
  f("BlockId", r.BlockId);
  f("Section", r.Section);
  f("WorkClass", r.WorkClass);
  f("DeviceID", r.DeviceID);
  f("UserUniqueID", r.UserUniqueID);
  r.HasCardName = true;
  f("CardName", r.CardNameEx);
  f("TempPassword", r.TempPassword);
  f("Note", r.Note);
  f("Age", r.Age);
  f("CheckOutType", r.CheckOutType);
  f("CheckOutCause", r.CheckOutCause);
  const Fields button = f["ButtonControlInfo"];
  button("Operate", r.ButtonOperate);
  button("DoorIndex", r.ButtonDoorIndex);
  f("Similarity", r.Similarity);
  f("PassResult", r.PassResult);
  f.plusOne("CustomerPWDType", r.CustomerPWDType);
  f("OperatorID", r.OperatorID);
  f("TransmissionUuid", r.TransmissionUuid);
  MapAccessTraits(f, r);
  MapAccessHealth(f, r);
}

static void Map(Fields f, DoorStatus& r) {
  MapEvent(f, r);
  f("Status", r.Status, AnyCase(",Open,Close,,,CloseAlways,OpenAlways,Normal"));
  f("SN", r.SN);
}

static void Map(Fields f, AccessSnap& r) {
  MapEvent(f, r);
  f("Type", r.Type, ",Card,Password,Remote,Button,FingerPrint,QRCode,BlueTooth,Face");
  f("CardNo", r.CardNo);
  f("Password", r.Password);
  f("FtpUrl", r.FtpUrl);
  f("Numbers", r.Numbers);
}

static void Map(Fields f, DoorControl& r) {
  MapEvent(f, r);
  f.inRange("Method", r.Method, 0, 1, -1);
  f.inRange("State", r.State, 0, 1, -1);
  f("SourceID", r.SourceID);
}

static void Map(Fields f, SwipCardStatus::Reader& r) {
  f("BusinessType", r.BusinessType);
  f.plusOne("Status", r.Status);
}
static void Map(Fields f, SwipCardStatus& r) {
  MapEvent(f, r);
  f("CurrentTime", r.CurrentTime);
  f("Device", r.Device, r.DeviceNum);
}

static void Map(Fields f, AlarmDoubleDoor& r) {
  MapEvent(f, r);
  f.inRange("DoubleDoorStatus", r.DoubleDoorStatus, 0, 2, -1);
}

static void Map(Fields f, DoorStateAbnormal& r) {
  f("DSTimeSection", r.DSTimeSection);
  f("DoorState", r.DoorState);
}
static void Map(Fields f, OpenDoorAbnormal& r) {
  f("ODTimeSection", r.ODTimeSection);
  f("LongTime", r.LongTime);
}
static void Map(Fields f, DoorStateDetection& r) {
  MapSceneEvent(f, r);
  f("RuleId", r.RuleId);
  f("AlarmType", r.AlarmType);
  f("DoorStateAbnormal", r.DoorStateAbnormal);
  f("OpenDoorAbnormal", r.OpenDoorAbnormal);
}

static void Map(Fields f, OpenCloseDoorDetection& r) {
  MapSceneEvent(f, r);
  f("RuleId", r.RuleId);
  f("OpenCloseCount", r.OpenCloseCount);
}

static void Map(Fields f, OpenSlotWithCard& r) {
  MapEvent(f, r);
  f("Mode", r.Mode);
  f("CardID", r.CardID);
  f("SN", r.SN);
  f("DeviceSN", r.DeviceSN);
  f("OperateType", r.OperateType);
  f("UserID", r.UserID);
  f("UserName", r.UserName);
}

extern const Rows<AlarmType> DoorAlarms = {
    {"DoorNotClosed", EventOnly<DoorNotClosed>},
    {"BreakIn", TypeOf<BreakIn>},
    {"RepeatEnter", TypeOf<RepeatEnter>},
    {"Duress", TypeOf<Duress>},
    {"AccessControl", TypeOf<AccessControl>},
    {"DoorStatus", TypeOf<DoorStatus>},
    {"AccessSnap", TypeOf<AccessSnap>},
    {"OpenDoorGroup", EventOnly<OpenDoorGroup>},
    {"DoorClosedManually", EventOnly<DoorClosedManually>},
    {"DoorNotClosedLongTime", EventOnly<DoorNotClosedLongTime>},
    {"DoorControl", TypeOf<DoorControl>},
    {"SwipCardStatus", TypeOf<SwipCardStatus>},
    {"AlarmDoubleDoor", TypeOf<AlarmDoubleDoor>},
    {"AlarmOpenOutTimeSection", EventOnly<AlarmOpenOutTimeSection>},
    {"NoPassage", EventOnly<NoPassage>},
    {"DoorStateDetection", TypeOf<DoorStateDetection>},
    {"OpenCloseDoorDetection", TypeOf<OpenCloseDoorDetection>},
    {"OpenSlotWithCard", TypeOf<OpenSlotWithCard>},
};

}  // namespace Quorin::Stream
