#include "zqprotocolstack/access/fingerprint_manager.h"

#include "Json/value.h"

namespace Quorin {

static constexpr int32_t AccessCardRecord = 4;

bool Map(Fields f, FingerPrintIsolation& r) {
  f["params"]["caps"]("FingerPrintIsolate", r.FingerPrintIsolate);
  return f["result"].asBool();
}

void Map(Fields f, FingerPrintCardNo& r) { f("cardNo", r.cardNo); }
void Map(Fields f, NET_IN_FINGERPRINT_INSERT& r) {
  const Fields info = f["info"];
  info("FingerPrintName", r.FingerPrintName);
  info("UserID", r.UserID);
  info("CardNo", r.CardNo);
  info["FingerPrintPacket"]("Length", r.Length);
  info["FingerPrintPacket"]("Count", r.Count);
}

bool Map(Fields f, NET_IN_FINGERPRINT_GET_CARD& r) {
  if (r.RecordType != AccessCardRecord || !r.Record) return false;
  f("recno", r.Record->nRecNo);
  return true;
}
bool CReqFingerPrintGet::ParseResult(const Json::Value& root) {
  const Json::Value& record = root["params"]["record"];
  if (!root["result"].asBool() || record.isNull()) return false;
  if (m_stuIn.RecordType != AccessCardRecord || !m_stuIn.Record) return false;
  return RecordRef(*m_stuIn.Record).read(record, m_arena);
}
void CReqFingerPrintGet::SetPacketLength(uint32_t length) {
  if (m_stuIn.RecordType == AccessCardRecord && m_stuIn.Record) m_stuIn.Record->nPacketLengthEx = int32_t(length);
}

void Map(Fields f, NET_IN_FINGERPRINT_INSERT_BY_USER& r) {
  f["info"]("UserID", r.UserID);
  f["info"]["FingerPrintPacket"]("Length", r.Length);
  f["info"]["FingerPrintPacket"]("Count", r.Count);
}
bool Map(Fields f, NET_OUT_FINGERPRINT_INSERT_BY_USER& r) {
  f["params"]("FingerPrintID", r.FingerPrintID, r.FingerPrintIDNum);
  f["params"]("FailedCode", r.FailedCode);
  return f["result"].asBool() && !r.FailedCode;
}

void Map(Fields f, NET_IN_FINGERPRINT_BY_USER& r) { f("UserID", r.UserID); }
void Map(Fields f, NET_IN_FINGERPRINT_BY_ID& r) { f("FingerPrintID", r.FingerPrintID); }

void Map(Fields f, NET_OUT_FINGERPRINT_GET& r) {
  f.preserve(r.length, r.Room, r.Buffer);
  f.ifPresent("length", r.length);
  f["info"]("FingerPrintName", r.FingerPrintName);
  f["info"]("UserID", r.UserID);
  f["info"]("FingerPrintID", r.FingerPrintID);
}
bool Map(Fields f, NET_OUT_FINGERPRINT_GET_BY_USER& r) {
  f.preserve(r.Room, r.PacketLength, r.Buffer);
  const Fields packet = f["fingerPrintPacket"], ids = packet["FingerPrintID"];
  packet("Length", r.Length);
  if (ids.isNull() || !ids.isArray()) return false;
  ids.list(r.FingerPrintID, r.FingerPrintIDNum);
  return true;
}

}  // namespace Quorin
