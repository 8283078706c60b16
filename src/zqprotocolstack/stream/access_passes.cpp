#include "zqprotocolstack/stream/access_passes.h"

#include "zqprotocolstack/events/access_pass.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, AccessControl& r) {
  MapEvent(f, r);
  f("Type", r.Type, AnyCase(",Entry,Exit"));
  r.Status = !f.has("Status") || f["Status"].asInt();
  r.CardType = CardTypeOf(f["CardType"]);
  r.Method = OpenMethodOf(f["Method"]);
  f("CardNo", r.CardNo);
  f("Password", r.Password);
  f("ReaderID", r.ReaderID);
  f("UserID", r.UserID);
  f("SnapURL", r.SnapURL);
  f("ErrorCode", r.ErrorCode);
  f("RecNo", r.RecNo);
  f("Numbers", r.Numbers, r.SnapURL[0] != 0);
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

static void Map(Fields f, DoorNotClosed& r) { MapEvent(f, r); }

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

static void Map(Fields f, OpenDoorGroup& r) { MapEvent(f, r); }

static void Map(Fields f, UserPassConfirm& r) {
  MapEvent(f, r);
  f("Type", r.Type, ",Entry,Exit");
}

static void Map(Fields f, RequestAppointmentInfo& r) {
  MapEvent(f, r);
  f.plusOne("ProofType", r.ProofType);
  f("ProofInfo", r.ProofInfo);
  f("UniqueID", r.UniqueID);
}

static void Map(Fields f, Hangup& r) {
  MapEvent(f, r);
  f("RoomNo", r.RoomNo);
  f("Caller", r.Caller);
}

static void Map(Fields f, BankCardInsert& r) {
  MapEvent(f, r);
  r.Action = r.Action == 1 ? 0 : r.Action == 2 ? 1 : -1;
}

static void Map(Fields f, Invite& r) {
  MapEvent(f, r);
  f("Caller", r.Caller, ",Platform,Leader,Security");
  f("CallID", r.CallID);
  f("Level", r.Level);
  const Fields device = f["RemoteDevice"];
  device("Address", r.Address);
  device("Port", r.Port);
  device("ProtocolType", r.ProtocolType, AnyCase(",HIKVISION"));
  device("UserName", r.UserName);
  device("Password", r.Password);
}

static void Map(Fields f, VTSCallingState& r) {
  MapEvent(f, r);
  f("Time", r.Time);
  f("State", r.State, ",Answer,HangUp,Missed");
  f("DevID", r.DevID);
  f("DevIP", r.DevIP);
}

extern const Rows<AlarmType> AccessPassAlarms = {
    {8561, TypeOf<Invite>},           {8610, TypeOf<UserPassConfirm>}, {12330, TypeOf<RequestAppointmentInfo>},
    {12335, TypeOf<VTSCallingState>}, {12663, TypeOf<DoorNotClosed>},  {12664, TypeOf<BreakIn>},
    {12665, TypeOf<RepeatEnter>},     {12672, TypeOf<Duress>},         {12673, TypeOf<AccessControl>},
    {12677, TypeOf<DoorStatus>},      {12678, TypeOf<AccessSnap>},     {12681, TypeOf<Hangup>},
    {12682, TypeOf<BankCardInsert>},  {12684, TypeOf<OpenDoorGroup>},
};

}  // namespace Quorin::Stream
