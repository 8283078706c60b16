#include "zqprotocolstack/stream/access/visitors.h"

#include <cstring>

#include "Mapping/binary.h"
#include "Utils/log.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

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

static void Map(Fields f, BankCardInsert& r) {
  MapEvent(f, r);
  r.Action = EdgeOf(f);
}

// Copies the fingerprint to r.Data. It is either in the JSON, as Base64, or in the payload: the binary data after the
// JSON. Returns false if there isn't enough memory. Otherwise, sets CollectResult to false if nothing was copied.
static bool TakeData(Fields f, Fingerprint& r) {
  const EventContext& event = EventOf(f);
  const int64_t length = int64_t(r.PacketCount) * r.PacketLength;
  if (f.has("FingerprintData")) {
    if (length <= 0) {
      r.CollectResult = false;
      return true;
    }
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

static void Map(Fields f, MaliciousAccessControl& r) {
  MapEvent(f, r);
  f("Method", r.Method, ",Card,PWD,FingerPrint");
  f("SN", r.SN);
  f("UserID", r.UserID);
}

static void Map(Fields f, UserIDRegister& r) {
  MapEvent(f, r);
  f("UserID", r.UserID);
  f("Type", r.Type);
  f("SN", r.SN);
}

static void Map(Fields f, UserIDDelete& r) {
  MapEvent(f, r);
  f("Type", r.Type);
  f("SN", r.SN);
}

static void Map(Fields f, FaceVerificationAccessSnap::Person& r) {
  f.strict("CheckResult", r.CheckResult);
  f("Name", r.Name);
  f("SnapURL", r.SnapURL);
}

static void Map(Fields f, FaceVerificationAccessSnap::Good& r) {
  f("Code", r.Code);
  f("SnapURL", r.SnapURL);
}

static void Map(Fields f, FaceVerificationAccessSnap& r) {
  MapEvent(f, r);
  f.strict("RecNo", r.RecNo);
  f("Type", r.Type, ",Entry,Exit");
  f("PersonInfo", r.PersonInfo, r.PersonInfoNum);
  f("GoodInfo", r.GoodInfo, r.GoodInfoNum);
  f("Operation", r.Operation, ",Fetch,Store,Exchange,Check");
}

static void Map(Fields f, AccessControlBlacklist& r) {
  MapEvent(f, r);
  f("UserID", r.UserID);
  f("CardNo", r.CardNo);
  f("CitizenIDNo", r.CitizenIDNo);
  f("UserID", r.UserIDEx);
}

static void Map(Fields f, UserLock& r) {
  MapEvent(f, r);
  f("User", r.User);
  f("Group", r.Group);
  f("IP", r.IP);
}

static void Map(Fields f, UnAuthorizedMaliciousSwip& r) {
  MapEvent(f, r);
  f("UserID", r.UserID);
  f("CardNo", r.CardNo);
}

static int32_t SexOf(Fields f) {
  const int32_t code = f.isInt() ? f.asInt() : 0;
  if (code == 9) return 3;
  return code == 1 || code == 2 ? code : 0;
}
static void Map(Fields f, CitizenPictureCompare& r) {
  MapEvent(f, r);
  f("CompareResult", r.CompareResult);
  f("Similarity", r.Similarity);
  f("Threshold", r.Threshold);
  r.Sex = SexOf(f["Sex"]);
  f("Minzu", r.Ethnicity);
  f.ifPresent("Ethnicity", r.Ethnicity);
  f("Citizen", r.Citizen);
  f("Address", r.Address);
  f("Number", r.Number);
  f("Authority", r.Authority);
  f("Birth", r.Birth);
  f("Start", r.Start);
  r.Endless = !std::strcmp(f["End"].asText(), "Endless");
  if (!r.Endless) f("End", r.End);
  f("CardNo", r.CardNo);
  f("CellPhone", r.CellPhone);
  f("EventType", r.EventType);
  f("UserID", r.UserID);
  f("FaceIndex", r.FaceIndex);
  const uint32_t mask = f["Mask"].asUInt();
  r.Mask = mask == 1 || mask == 2 ? int32_t(mask) + 1 : 0;
  f("Score", r.Score);
  f("IDPhysicalNumber", r.IDPhysicalNumber);
}

static void Map(Fields f, QRCodeCheck& r) {
  MapEvent(f, r);
  f("QRCode", r.QRCode);
  f("QRCode", r.QRCodeEx);
}

static void Map(Fields f, RemoteApproval& r) {
  MapEvent(f, r);
  f("ApprovalNo", r.ApprovalNo);
  f("Type", r.Type);
  f("CabinIndex", r.CabinIndex);
  f("AccessorID", r.AccessorID);
  f("AccessorName", r.AccessorName);
  f("ReviewerID", r.ReviewerID);
  f("ReviewerName", r.ReviewerName);
  f("CabinList", r.CabinList, r.CabinListNum);
}

static void Map(Fields f, SyncUserInfo& r) {
  MapEvent(f, r);
  f("UserID", r.UserID);
  f("Type", r.Type, Names("Add,Update,Remove").readUnknownAs(-1));
}

extern const Rows<AlarmType> VisitorAlarms = {
    {"UserPassConfirm", TypeOf<UserPassConfirm>},
    {"RequestAppointmentInfo", TypeOf<RequestAppointmentInfo>},
    {"BankCardInsert", TypeOf<BankCardInsert>},
    {"Fingerprint", TypeOf<Fingerprint>},
    {"AccessControlCardOperate", TypeOf<AccessControlCardOperate>},
    {"AccessIdentify", TypeOf<AccessIdentify>},
    {"MaliciousAccessControl", TypeOf<MaliciousAccessControl>},
    {"UserIDRegister", TypeOf<UserIDRegister>},
    {"UserIDDelete", TypeOf<UserIDDelete>},
    {"FaceVerificationAccessSnap", TypeOf<FaceVerificationAccessSnap>},
    {"AccessControlBlacklist", TypeOf<AccessControlBlacklist>},
    {"UserLock", TypeOf<UserLock>},
    {"UnAuthorizedMaliciousSwip", TypeOf<UnAuthorizedMaliciousSwip>},
    {"CitizenPictureCompare", TypeOf<CitizenPictureCompare>},
    {"QRCodeCheck", TypeOf<QRCodeCheck>},
    {"RemoteApproval", TypeOf<RemoteApproval>},
    {"SyncUserInfo", TypeOf<SyncUserInfo>},
};

}  // namespace Quorin::Stream
