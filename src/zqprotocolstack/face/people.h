// Adds, changes and removes people in a device's face databases, and finds their UUIDs. Also manages the types of
// people.
#pragma once
#include "zqprotocolstack/records/person.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct FacePersonInput {
  ExactBool UseEx;  // send PersonEx instead of Person
  FaceDbPersonInfoBasic Person;
  FaceDbPersonInfo PersonEx;
};
void Map(Fields f, FacePersonInput& r);

// NET_IN_FACE_RECOGNITION_DB and NET_OUT_FACE_RECOGNITION_DB_APPEND are for applications: the library itself doesn't
// use them. CopyVersion (Mapping/versions.h) copies them between their versions.
struct NET_IN_FACE_RECOGNITION_DB {
  uint32_t dwSize;
  uint32_t Reserved1;
  FaceDbPersonInfoBasic stPersonInfo;
  uint32_t Reserved2;
  void *Reserved3, *Reserved4;
  uint32_t Reserved5, Reserved6;
  FaceDbPersonInfo stPersonInfoEx;
  uint32_t Reserved7;
  void* Reserved8;
};
static_assert(sizeof(NET_IN_FACE_RECOGNITION_DB) == 7016);
struct NET_OUT_FACE_RECOGNITION_DB_APPEND {
  uint32_t dwSize;
  char szUID[32];
};
static_assert(sizeof(NET_OUT_FACE_RECOGNITION_DB_APPEND) == 36);

struct NET_OUT_FACE_RECOGNITION_DB {
  uint32_t dwSize;
  char szUID[32];  // ID of the person who was added
  int32_t nErrCodeNum;
  uint32_t nErrCodes[512];  // a code for each person to be removed
  char szUID2[64];
  uint32_t nUIDType;
};
static_assert(sizeof(NET_OUT_FACE_RECOGNITION_DB) == 2156);
void Map(Fields f, NET_OUT_FACE_RECOGNITION_DB& r);

struct RemovedByUUID : NET_OUT_FACE_RECOGNITION_DB {};  // nErrCodes: 0 to 2, 0xffffffff any other
void Map(Fields f, RemovedByUUID& r);

struct NET_IN_FACE_RECOGNITION_MULTI_APPEND {
  uint32_t dwSize;
  uint32_t nPersonNum;
  FaceDbPersonInfo* pstuPersons;  // the caller's array
  uint8_t Reserved1[16];
  uint32_t nToken;
  int32_t emState;  // 1 start, 2 run, 3 stop, 4 cancel
  uint8_t Reserved2[248];
};
static_assert(sizeof(NET_IN_FACE_RECOGNITION_MULTI_APPEND) == 288);
void Map(Fields f, NET_IN_FACE_RECOGNITION_MULTI_APPEND& r);

struct NET_FACE_RECOGNITION_APPEND_RESULT {
  uint32_t nUID;    // the person's ID; if the output's nUIDType is 1, the ID is in szUID2 instead
  uint32_t nError;  // error code of the library (Utils/rpc_error.h)
  char szUID2[64], szErrorMsg[128];
  uint32_t nErrCode;  // error code of the device
  uint8_t Reserved[316];
};
static_assert(sizeof(NET_FACE_RECOGNITION_APPEND_RESULT) == 520);

struct NET_OUT_FACE_RECOGNITION_MULTI_APPEND {
  uint32_t dwSize;
  int32_t nResultNum;                               // the capacity of pstuResults; reading changes it to the count
  NET_FACE_RECOGNITION_APPEND_RESULT* pstuResults;  // the caller's array
  uint32_t nUIDType;
};
static_assert(sizeof(NET_OUT_FACE_RECOGNITION_MULTI_APPEND) == 24);
void Map(Fields f, NET_OUT_FACE_RECOGNITION_MULTI_APPEND& r);

struct CReqAddFaceRecognitionDB
    : Request<"faceRecognitionServer.append", PersonInput<FacePersonInput>, NET_OUT_FACE_RECOGNITION_DB> {};
struct CReqDeleteFaceRecognitionDB : Request<"faceRecognitionServer.delete", PersonInput<FacePersonInput>> {};
struct CReqModifyFaceRecognitionDB : Request<"faceRecognitionServer.modify", PersonInput<FacePersonInput>> {};
struct CReqBatchAppendFaceRecognition
    : Request<"faceRecognitionServer.multiAppend", PersonInput<NET_IN_FACE_RECOGNITION_MULTI_APPEND>,
              NET_OUT_FACE_RECOGNITION_MULTI_APPEND> {};

// Removes people by their IDs, which the constructor copies.
template <Key method, Key key, size_t size, class Out> class RemovePeople
    : public Request<method, List<key, char[size]>, Out> {
 public:
  RemovePeople(int32_t count, const char (*ids)[size]) {
    if (count <= 0 || !ids) return;
    const size_t bytes = size_t(count) * size;
    this->m_stuIn.items = static_cast<char(*)[size]>(m_ids.allocate(bytes));
    if (!this->m_stuIn.items) return;
    this->m_stuIn.count = count;
    std::memcpy(this->m_stuIn.items, ids, bytes);
  }

 protected:
  bool PacketParams(Json::Value& root) override {  // returns false if there are no IDs: then nothing is sent
    return this->m_stuIn.count && Request<method, List<key, char[size]>, Out>::PacketParams(root);
  }

 private:
  Arena m_ids;
};
struct CReqDeleteByUIDFaceRecognitionDB
    : RemovePeople<"faceRecognitionServer.deleteByUID", "UID", 32, NET_OUT_FACE_RECOGNITION_DB> {
  using RemovePeople::RemovePeople;
};
struct CDeleteByUUIDFaceRecognitionDB : RemovePeople<"faceRecognitionServer.deleteByUUID", "UUID", 64, RemovedByUUID> {
  using RemovePeople::RemovePeople;
};

struct NET_IN_DELETE_BY_CONDITION {
  uint32_t dwSize;
  int32_t Sex;  // 0 unknown, 1 male, 2 female
  int32_t FeatureState;
  char Name[64], CertificateType[64], ID[64], Country[1032], GroupID[64];
  char UID[1024][32];
  int32_t UIDCount;
  uint32_t Reserved;
};
static_assert(sizeof(NET_IN_DELETE_BY_CONDITION) == 34076);
void Map(Fields f, NET_IN_DELETE_BY_CONDITION& r);

struct NET_OUT_DELETE_BY_CONDITION {
  uint32_t dwSize;
};
inline void Map(Fields, NET_OUT_DELETE_BY_CONDITION&) {}

struct NET_IN_FIND_UUID {
  uint32_t dwSize;
  char GroupID[64];
  Given32 RegisterStorageTimeEnable;
  DateTime StartRegisterStorageTime, EndRegisterStorageTime;
  Given32 ModifyTimeEnable;
  DateTime StartModifyTime, EndModifyTime;
};
static_assert(sizeof(NET_IN_FIND_UUID) == 172);
void Map(Fields f, NET_IN_FIND_UUID& r);

struct NET_OUT_FIND_UUID {
  uint32_t dwSize;
  int32_t ReturnCount;
  char (*UUIDs)[64];  // the caller's array
  int32_t MaxCount;
};
bool Map(Fields f, NET_OUT_FIND_UUID& r);

struct NET_OUT_GET_APPEND_TOKEN {
  uint32_t dwSize;
  uint32_t Token;
};
void Map(Fields f, NET_OUT_GET_APPEND_TOKEN& r);

struct CReqGetFaceRecognitionAppendToken
    : Request<"faceRecognitionServer.getAppendToken", NoRecord, NET_OUT_GET_APPEND_TOKEN> {};
struct CReqDeletePersonByCondition
    : Request<"faceRecognitionServer.deleteByCondition", NET_IN_DELETE_BY_CONDITION, NET_OUT_DELETE_BY_CONDITION> {};
struct CReqFindFaceRecognitionUUID
    : Request<"faceRecognitionServer.findUUID", NET_IN_FIND_UUID, CallersRecord<NET_OUT_FIND_UUID>> {};

// ---- types of people ----
struct NET_OUT_GET_PERSON_TYPES {
  uint32_t dwSize;
  char Types[64][16];
  int32_t TypeCount;
  uint8_t Default[16];  // 1 normal, 2 suspect, 3 thief, 4 VIP, 5 FateCheck, 6 staff
  int32_t DefaultCount;
};
static_assert(sizeof(NET_OUT_GET_PERSON_TYPES) == 1052);
void Map(Fields f, NET_OUT_GET_PERSON_TYPES& r);

struct NET_IN_ADD_PERSON_TYPE {
  uint32_t dwSize;
  char Type[16];
};
void Map(Fields f, NET_IN_ADD_PERSON_TYPE& r);
using NET_IN_DELETE_PERSON_TYPE = NET_IN_ADD_PERSON_TYPE;

struct NET_IN_MODIFY_PERSON_TYPE {
  uint32_t dwSize;
  char Type[16], NewType[16];
};
void Map(Fields f, NET_IN_MODIFY_PERSON_TYPE& r);

struct NET_OUT_DELETE_PERSON_TYPE {
  uint32_t dwSize;
  char FailedCode[16];
};
void Map(Fields f, NET_OUT_DELETE_PERSON_TYPE& r);

struct CReqGetFaceRecognitionServerPersonType
    : ReadsRefusals<"faceRecognitionServer.getPersonTypes", NoRecord, NET_OUT_GET_PERSON_TYPES> {
  void SetTypeNameMode(uint32_t mode) { m_nTypeNameMode = mode; }  // bit 0: the device calls a thief "ArgXYF"

 protected:
  bool ParseResult(const Json::Value& root) override;

 private:
  uint32_t m_nTypeNameMode = 0;
};
struct CReqAddFaceRecognitionServerPersonType : Request<"faceRecognitionServer.addPersonType", NET_IN_ADD_PERSON_TYPE> {
};
struct CReqModifyFaceRecognitionServerPersonType
    : Request<"faceRecognitionServer.modifyPersonType", NET_IN_MODIFY_PERSON_TYPE> {};
struct CReqDeleteFaceRecognitionServerPersonType
    : ReadsRefusals<"faceRecognitionServer.deletePersonType", NET_IN_DELETE_PERSON_TYPE, NET_OUT_DELETE_PERSON_TYPE> {};

}  // namespace Quorin
