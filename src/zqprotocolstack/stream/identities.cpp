#include "zqprotocolstack/stream/identities.h"

#include <cstring>

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static int32_t SexOf(Fields f) {
  const int32_t code = f.isInt() ? f.asInt() : 0;
  return code == 9 ? 3 : code == 1 || code == 2 ? code : 0;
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

static void Map(Fields f, FaceFeatureAbstract::Progress& r) {
  f("State", r.State, ",Success,False,Process");
  f("Process", r.Process);
  f("UID", r.UID);
  f("GroupID", r.GroupID);
  f("SucceedCnt", r.SucceedCnt);
  f("FailedCnt", r.FailedCnt);
  if (f.has("Errcode")) f.inRange("Errcode", r.Errcode, 0, 25, 1);
  f("Token", r.Token);
}

static void Map(Fields f, FaceFeatureAbstract& r) {
  MapEvent(f, r);
  f("Infos", r.Infos, r.InfosNum);
}

static void Map(Fields f, VTHConflict::Slave& r) {
  f("SlaveMac", r.SlaveMac);
  f("SlaveId", r.SlaveId);
  f("SlavePort", r.SlavePort);
}

static void Map(Fields f, VTHConflict& r) {
  MapEvent(f, r);
  f("ConflictInfo", r.ConflictInfo, r.ConflictInfoNum);
  f("VTNCNum", r.VTNCNum);
  f("VTHNum", r.VTHNum);
}

static void Map(Fields f, UserLock& r) {
  MapEvent(f, r);
  f("User", r.User);
  f("Group", r.Group);
  f("IP", r.IP);
}

static void Map(Fields f, DoorClosedManually& r) { MapEvent(f, r); }

static void Map(Fields f, AccessControlBlacklist& r) {
  MapEvent(f, r);
  f("UserID", r.UserID);
  f("CardNo", r.CardNo);
  f("CitizenIDNo", r.CitizenIDNo);
  f("UserID", r.UserIDEx);
}

static void Map(Fields f, UnAuthorizedMaliciousSwip& r) {
  MapEvent(f, r);
  f("UserID", r.UserID);
  f("CardNo", r.CardNo);
}

static void Map(Fields f, StrangerAlarm& r) { MapEvent(f, r); }

static void Map(Fields f, QRCodeCheck& r) {
  MapEvent(f, r);
  f("QRCode", r.QRCode);
  f("QRCode", r.QRCodeEx);
}

static void Map(Fields f, LockMode& r) {
  MapEvent(f, r);
  f("SN", r.SN);
  const int32_t mode = f["Mode"].asInt();
  r.Mode = mode == 0 || mode == 1 ? mode : 2;
}

static void Map(Fields f, LockRoomNumBind& r) {
  MapEvent(f, r);
  f("SN", r.SN);
  f("TaskID", r.TaskID);
  f("RoomNo", r.RoomNo);
}

static void Map(Fields f, FaceRecognition& r) {
  MapEvent(f, r);
  const Fields box = f["FaceBoxColor"];
  box("FaceID", r.FaceID);
  box.exactly("Color", r.Color);
}

static void Map(Fields f, VideoTalkPath& r) {
  MapEvent(f, r);
  f("SrcDevID", r.SrcDevID);
  f("DstDevID", r.DstDevID);
}

static void Map(Fields f, CancelCall& r) {
  MapEvent(f, r);
  f("CallID", r.CallID);
}

extern const Rows<AlarmType> IdentityAlarms = {
    {12807, TypeOf<DoorClosedManually>},
    {12861, TypeOf<FaceVerificationAccessSnap>},
    {12877, TypeOf<VideoTalkPath>},
    {12886, TypeOf<VTHConflict>},
    {12887, TypeOf<AccessControlBlacklist>},
    {13056, TypeOf<UserLock>},
    {13059, TypeOf<CancelCall>},
    {13060, TypeOf<UnAuthorizedMaliciousSwip>},
    {13062, TypeOf<FaceFeatureAbstract>},
    {13069, TypeOf<CitizenPictureCompare>},
    {13145, TypeOf<StrangerAlarm>},
    {13146, TypeOf<QRCodeCheck>},
    {13147, TypeOf<LockMode>},
    {13148, TypeOf<LockRoomNumBind>},
    {13365, TypeOf<FaceRecognition>},
};

}  // namespace Quorin::Stream
