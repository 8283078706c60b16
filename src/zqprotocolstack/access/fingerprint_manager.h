// The service "FingerPrintManager" for the fingerprints of cards and users. The requests neither write nor read the
// fingerprints themselves. The caller can store the length of received fingerprints with SetPacketLength.
#pragma once
#include "zqprotocolstack/access/access_records.h"
#include "zqprotocolstack/access/card_manager.h"

namespace Quorin {

struct FingerPrintIsolation {
  Bool FingerPrintIsolate;
};
bool Map(Fields f, FingerPrintIsolation& r);

struct FingerPrintCardNo {
  char cardNo[32];
};
void Map(Fields f, FingerPrintCardNo& r);

struct NET_IN_FINGERPRINT_INSERT {
  char FingerPrintName[32], UserID[32], CardNo[32];
  int32_t Length, Count;
};
static_assert(sizeof(NET_IN_FINGERPRINT_INSERT) == 104);
void Map(Fields f, NET_IN_FINGERPRINT_INSERT& r);

struct NET_IN_FINGERPRINT_GET_CARD {
  uint32_t dwSize;
  int32_t RecordType;              // 4 access card; with any other value Serialize returns null
  NET_ACCESS_CARD_RECORD* Record;  // the caller's record: its nRecNo selects the card, and the reply is read into it
  uint8_t Reserved[8];
};
static_assert(sizeof(NET_IN_FINGERPRINT_GET_CARD) == 24);
bool Map(Fields f, NET_IN_FINGERPRINT_GET_CARD& r);

struct NET_IN_FINGERPRINT_INSERT_BY_USER {
  uint32_t dwSize;
  char UserID[32];
  int32_t Length, Count;
  uint8_t Reserved[12];
};
static_assert(sizeof(NET_IN_FINGERPRINT_INSERT_BY_USER) == 56);
void Map(Fields f, NET_IN_FINGERPRINT_INSERT_BY_USER& r);
struct NET_OUT_FINGERPRINT_INSERT_BY_USER {
  uint32_t dwSize;
  int32_t FingerPrintID[10], FingerPrintIDNum, FailedCode;
};
static_assert(sizeof(NET_OUT_FINGERPRINT_INSERT_BY_USER) == 52);
bool Map(Fields f, NET_OUT_FINGERPRINT_INSERT_BY_USER& r);

struct NET_IN_FINGERPRINT_BY_USER {
  uint32_t dwSize;
  char UserID[32];
};
static_assert(sizeof(NET_IN_FINGERPRINT_BY_USER) == 36);
void Map(Fields f, NET_IN_FINGERPRINT_BY_USER& r);
struct NET_IN_FINGERPRINT_BY_ID {
  uint32_t dwSize;
  int32_t FingerPrintID;
};
static_assert(sizeof(NET_IN_FINGERPRINT_BY_ID) == 8);
void Map(Fields f, NET_IN_FINGERPRINT_BY_ID& r);

struct NET_OUT_FINGERPRINT_GET {
  uint32_t dwSize;
  char UserID[32], FingerPrintName[32];
  int32_t FingerPrintID, length;
  uint32_t Room;  // Room and Buffer are for the caller's own use: the request doesn't fill Buffer
  void* Buffer;
};
static_assert(sizeof(NET_OUT_FINGERPRINT_GET) == 88);
void Map(Fields f, NET_OUT_FINGERPRINT_GET& r);
struct NET_OUT_FINGERPRINT_GET_BY_USER {
  uint32_t dwSize;
  int32_t FingerPrintID[10], FingerPrintIDNum, Length;
  uint32_t Room, PacketLength, Reserved;  // Room and Buffer are for the caller's own use
  void* Buffer;
};
static_assert(sizeof(NET_OUT_FINGERPRINT_GET_BY_USER) == 72);
bool Map(Fields f, NET_OUT_FINGERPRINT_GET_BY_USER& r);

struct CReqFingerPrintGetCaps : ReadsWholeReply<"FingerPrintManager.getCaps", NoRecord, FingerPrintIsolation> {};
struct CReqFingerPrintRemoveByCardNo : Order<"FingerPrintManager.removeByCardNo", FingerPrintCardNo> {};
struct CReqFingerPrintInsert : Order<"FingerPrintManager.insertMulti", NET_IN_FINGERPRINT_INSERT> {};
struct CReqFingerPrintRemoveByRecNo : Order<"FingerPrintManager.removeByCardRecno", One<"recno">> {};
struct CReqFingerPrintClear : Order<"FingerPrintManager.clearCardAndFingerPrint"> {};
struct CReqFingerPrintGet : Request<"FingerPrintManager.getCardAndFingerPrint", NET_IN_FINGERPRINT_GET_CARD> {
  void SetPacketLength(uint32_t length);

 protected:
  bool ParseResult(const Json::Value& root) override;
};

struct CReqFingerPrintInsertByUserID
    : ReadsWholeReply<"FingerPrintManager.insertByUserID", NET_IN_FINGERPRINT_INSERT_BY_USER,
                      NET_OUT_FINGERPRINT_INSERT_BY_USER> {};
struct CReqFingerPrintRemoveByUserID : Request<"FingerPrintManager.removeByUserID", NET_IN_FINGERPRINT_BY_USER> {};
struct CReqFingerPrintRemove : Request<"FingerPrintManager.remove", NET_IN_FINGERPRINT_BY_ID> {};
struct CReqFingerPrintGetEx : Request<"FingerPrintManager.get", NET_IN_FINGERPRINT_BY_ID, NET_OUT_FINGERPRINT_GET> {
  void SetPacketLength(uint32_t length) { m_stuOut.length = int32_t(length); }
};
struct CReqFingerPrintGetByUserID
    : Request<"FingerPrintManager.getByUserID", NET_IN_FINGERPRINT_BY_USER, NET_OUT_FINGERPRINT_GET_BY_USER> {
  void SetPacketLength(uint32_t length) { m_stuOut.PacketLength = length; }
};

}  // namespace Quorin
