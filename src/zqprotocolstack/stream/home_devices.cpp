#include "zqprotocolstack/stream/home_devices.h"

#include "Mapping/binary.h"
#include "Utils/log.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, WireLessNotConnected& r) { MapEvent(f, r); }

static void Map(Fields f, UserIDDelete& r) {
  MapEvent(f, r);
  f("Type", r.Type);
  f("SN", r.SN);
}

static void Map(Fields f, UserIDRegister& r) {
  MapEvent(f, r);
  f("UserID", r.UserID);
  f("Type", r.Type);
  f("SN", r.SN);
}

static void Map(Fields f, ReverseLock& r) {
  MapEvent(f, r);
  f("Status", r.Status);
  f("LockType", r.LockType);
  f("SN", r.SN);
}

static void Map(Fields f, MaliciousAccessControl& r) {
  MapEvent(f, r);
  f("Method", r.Method, ",Card,PWD,FingerPrint");
  f("SN", r.SN);
  f("UserID", r.UserID);
}

static void Map(Fields f, AccessControlCardOperate& r) {
  MapEvent(f, r);
  f("ActionType", r.ActionType, AnyCase(",Insert,Update,Remove"));
  f("CardNo", r.CardNo);
  const int32_t result = f.has("Result") ? f["Result"].asInt() : 2;
  r.Result = result == 0 || result == 1 ? result : 2;
  f("CredentialHolder", r.CredentialHolder);
  f("UserType", r.UserType);
  f("SN", r.SN);
  f("Index", r.CardIndex);
  f("TaskID", r.TaskID);
  if (!r.Result) f("ErrorCode", r.ErrorCode);
}

static void Map(Fields f, AccessIdentify& r) {
  MapEvent(f, r);
  f("VTOBuilding", r.VTOBuilding);
  f("VTOUnit", r.VTOUnit);
}

static void Map(Fields f, DoorBell& r) {
  MapEvent(f, r);
  f("SN", r.SN);
}

static void Map(Fields f, LockBreak& r) { MapEvent(f, r); }

static void Map(Fields f, LockStatus& r) {
  MapEvent(f, r);
  f("Status", r.Status, AnyCase(",Open,Close,Abnormal,FakeLocked"));
}

static void Map(Fields f, DoorNotClosedLongTime& r) { MapEvent(f, r); }

static void Map(Fields f, CallNoAnswered& r) {
  MapEvent(f, r);
  f("CallID", r.CallID);
}

static void Map(Fields f, IgnoreInvite& r) { MapEvent(f, r); }

static void Map(Fields f, VTStateUpdate& r) {
  MapEvent(f, r);
  f("State", r.State, ",Busy,Idle");
  f("LongNumber", r.LongNumber);
}

static void Map(Fields f, WireLessDevFactoryReset& r) {
  MapEvent(f, r);
  f("SN", r.SN);
}

static void Map(Fields f, WireLessDevLowPower& r) {
  MapEvent(f, r);
  f.ifPresent("LowPower", r.LowPower, AnyCase("false,true").unknown(2));
  f("ID", r.ID);
  f("Type", r.Type, AnyCase(",RemoteControl,Defence,KeyBoard,Magnetomer,AlarmBell,SmartLock"));
  f("SN", r.SN);
  f("Percent", r.Percent);
}

static void Map(Fields f, TelephoneCheck& r) {
  MapEvent(f, r);
  f("Action", r.Action, ",ComeIn,ComeOut");
  f("Telephone", r.Telephone);
}

static void Map(Fields f, Cabinet& r) {
  MapEvent(f, r);
  f("Type", r.Type, ",Open,Close");
  f("SerialNo", r.SerialNo);
  f("LinkChannel", r.LinkChannel, r.LinkChannelNum);
}

static void Map(Fields f, RemoteControlStatus& r) {
  MapEvent(f, r);
  f("ID", r.ID);
  f("User", r.User);
  f("Mode", r.Mode, ",Normal,Polling");
}

static void Map(Fields f, UserNotice& r) {
  MapEvent(f, r);
  f("User", r.User);
  f("Group", r.Group);
  f("IP", r.IP);
}

// The fingerprint comes in the text, or in the bytes behind it. False when there is no memory for it.
static bool TakeData(Fields f, Fingerprint& r) {
  const EventContext& event = EventOf(f);
  const int64_t length = int64_t(r.PacketCount) * r.PacketLength;
  if (f.has("FingerprintData")) {
    if (length <= 0) return r.CollectResult = false, true;
    if (length > INT32_MAX - 1) return false;
    r.Data = static_cast<char*>(f.allocate(size_t(length) + 1));
    int32_t read = 0;
    if (r.Data && !GetJsonBase64Binary(f["FingerprintData"], r.Data, int32_t(length) + 1, read))
      LOG(LogError, "FingerPrint length error.");
    if (!read) r.CollectResult = false;
    return r.Data;
  }
  if (length > 0 && event.Payload && event.PayloadSize >= length) {
    r.Data = static_cast<char*>(f.allocate(event.PayloadSize));
    if (r.Data) std::memcpy(r.Data, event.Payload, event.PayloadSize);
    return r.Data;
  }
  LOG(LogError, "Binary data too long. Len[%d], BinaryLen[%d]", int(length), int(event.PayloadSize));
  r.CollectResult = false;
  return true;
}
static bool Map(Fields f, Fingerprint& r) {
  MapEvent(f, r);
  f("ReaderID", r.ReaderID);
  const Fields packet = f["FingerprintPacket"];
  packet("Length", r.PacketLength);
  packet("Count", r.PacketCount);
  f("CollectResult", r.CollectResult);
  f("CardNo", r.CardNo);
  f("UserID", r.UserID);
  f("ErrorCode", r.ErrorCode, -1);
  if (!TakeData(f, r)) return false;
  if (!GetJsonBase64Binary(f["FingerImageData"], r.Image, sizeof r.Image, r.ImageLength))
    LOG(LogInfo, "Failed to ParaseBase64Code in FingerImageData");
  return true;
}

extern const Rows<AlarmType> HomeDeviceAlarms = {
    {12685, TypeOf<Fingerprint>},
    {12712, TypeOf<LockStatus>},
    {12715, TypeOf<IgnoreInvite>},
    {12720, TypeOf<AccessControlCardOperate>},
    {12733, TypeOf<RemoteControlStatus>},
    {12736, TypeOf<LockBreak>},
    {12744, TypeOf<WireLessDevLowPower>},
    {12771, TypeOf<TelephoneCheck>},
    {12779, TypeOf<AccessIdentify>},
    {12791, TypeOf<VTStateUpdate>},
    {12792, TypeOf<CallNoAnswered>},
    {12793, TypeOf<UserNotice>},
    {12808, TypeOf<DoorNotClosedLongTime>},
    {12821, TypeOf<MaliciousAccessControl>},
    {12822, TypeOf<UserIDRegister>},
    {12823, TypeOf<ReverseLock>},
    {12824, TypeOf<UserIDDelete>},
    {12825, TypeOf<DoorBell>},
    {12826, TypeOf<WireLessDevFactoryReset>},
    {12830, TypeOf<WireLessNotConnected>},
    {12831, TypeOf<Cabinet>},
};

}  // namespace Quorin::Stream
