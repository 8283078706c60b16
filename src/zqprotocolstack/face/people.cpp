#include "zqprotocolstack/face/people.h"

#include <algorithm>

#include "Json/value.h"

namespace Quorin {

void Map(Fields f, FacePersonInput& r) {
  if (r.UseEx) f("person", r.PersonEx);
  else f("person", r.Person);
}

void Map(Fields f, NET_OUT_FACE_RECOGNITION_DB& r) {
  f("UID", r.szUID);
  f("UID2", r.szUID2);
  f("UIDType", r.nUIDType);
  f("ErrCode", r.nErrCodes, r.nErrCodeNum);
}
void Map(Fields f, RemovedByUUID& r) { f.inRange("ErrCode", r.nErrCodes, r.nErrCodeNum, 0, 2, -1); }

void Map(Fields f, NET_IN_FACE_RECOGNITION_MULTI_APPEND& r) {
  f("person", r.pstuPersons, r.nPersonNum);
  f["Info"]("Token", r.nToken);
  f["Info"]("State", r.emState, ",Start,Run,Stop,Cancle");
}

static uint32_t LibraryError(uint32_t code) {
  if (!code) return 0;
  uint32_t error = 0;
  return MapDeviceErrorCode(int32_t(code), &error, false) ? error : uint32_t(ERR_DATA_INVALID);
}
void Map(Fields f, NET_OUT_FACE_RECOGNITION_MULTI_APPEND& r) {
  f.preserve(r.nResultNum, r.pstuResults);
  const Fields uids = f["UID"];
  f("UIDType", r.nUIDType);
  const uint32_t sent = uids.isArray() && r.pstuResults ? uids.size() : 0;
  r.nResultNum = std::clamp(r.nResultNum, 0, int32_t(sent));
  for (int i = 0; i < r.nResultNum; ++i) {
    NET_FACE_RECOGNITION_APPEND_RESULT& result = r.pstuResults[i] = {};
    if (r.nUIDType == 1) Map(f["UID2"][i], result.szUID2);
    else Map(uids[i], result.nUID);
    Map(f["ErrCode"][i], result.nErrCode);
    Map(f["ErrorMsg"][i], result.szErrorMsg);
    result.nError = LibraryError(result.nErrCode);
  }
}

void Map(Fields f, NET_IN_DELETE_BY_CONDITION& r) {
  f("groupID", r.GroupID);
  f("UID", r.UID, r.UIDCount);
  const Fields filter = f["filterCondition"];
  filter("Sex", r.Sex, "Unknown,Male,Female");
  filter("Name", r.Name);
  filter("CertificateType", r.CertificateType);
  filter("ID", r.ID);
  filter("Country", r.Country);
  filter("FeatureState", r.FeatureState);
}

void Map(Fields f, NET_IN_FIND_UUID& r) {
  const Fields condition = f["Condition"];
  condition("GroupID", r.GroupID);
  condition("StartRegisterStorageTime", r.StartRegisterStorageTime, r.RegisterStorageTimeEnable);
  condition("EndRegisterStorageTime", r.EndRegisterStorageTime, r.RegisterStorageTimeEnable);
  condition("StartModifyTime", r.StartModifyTime, r.ModifyTimeEnable);
  condition("EndModifyTime", r.EndModifyTime, r.ModifyTimeEnable);
}
bool Map(Fields f, NET_OUT_FIND_UUID& r) {
  f.callersArray("UUID", r.UUIDs, r.MaxCount, r.ReturnCount);
  return r.UUIDs != nullptr;
}

void Map(Fields f, NET_OUT_GET_APPEND_TOKEN& r) { f("Token", r.Token); }

void Map(Fields f, NET_OUT_GET_PERSON_TYPES& r) { f("Types", r.Types, r.TypeCount); }
void Map(Fields f, NET_IN_ADD_PERSON_TYPE& r) { f("Type", r.Type); }
void Map(Fields f, NET_IN_MODIFY_PERSON_TYPE& r) {
  f("Type", r.Type);
  f("NewType", r.NewType);
}
void Map(Fields f, NET_OUT_DELETE_PERSON_TYPE& r) { f("FailedCode", r.FailedCode); }

bool CReqGetFaceRecognitionServerPersonType::ParseResult(const Json::Value& root) {
  const bool good = ReadsRefusals::ParseResult(root);
  if (root["params"].isNull()) return good;
  const Context context{true};
  const Fields params(root["params"], context);
  params("Default", m_stuOut.Default, m_stuOut.DefaultCount,
         Names(m_nTypeNameMode & 1 ? ",Normal,Suspicion,ArgXYF,VIP,FateCheck,Staff"
                                   : ",Normal,Suspicion,Thief,VIP,FateCheck,Staff"));
  return good;
}

}  // namespace Quorin
