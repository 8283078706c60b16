#include "zqprotocolstack/access/fingerprints.h"

#include <algorithm>

#include "Mapping/versions.h"
#include "Utils/log.h"

namespace Quorin {

void Map(Fields f, ACS_FINGERPRINT_RECORD& r) {
  const Fields packet = f["FingerprintPacket"];
  MapShortAndLongFlagged(f, "UserID", r.szUserID, r.szUserIDEx, r.bUserIDEx);
  packet("Length", r.nLength);
  packet("Count", r.nCount);
  packet("DuressIndex", r.nDuressIndex);
  if (f.writing()) packet("FingerPrintName", r.szFingerPrintName, r.nCount);
}

void Map(Fields f, ACS_FINGERPRINT_FIND_RECORD& r) {
  f("UserID", r.szUserID);
  f("FingerPrintName", r.szFingerPrintName);
  f.wholeOrEmpty("FingerPrintData", r.szFingerPrintData);
  f("FingerPrintID", r.nFingerPrintID);
  f("Force", r.nForce);
  if (f.writing()) {  // times are written as strings, but read as numbers
    f("CreateTime", r.stuCreateTime);
    MapTimeWithMs(f["CreateTimeRealUTC"], r.stuCreateTimeRealUTC);
    return;
  }
  MapUtcSeconds(f["CreateTime"], r.stuCreateTime);
  f("CreateTimeRealUTC", r.stuCreateTimeRealUTC);
}

void Map(Fields f, ACS_FINGERPRINT_GET_IN& r) {
  if (r.bUserIDEx) f("UserID", r.szUserIDEx);
  else f("UserID", r.szUserID);
}
void Map(Fields f, ACS_FINGERPRINT_GET_EX_IN& r) { f("UserID", r.szUserID); }

void Map(Fields f, FingerprintReply& r) {
  ACS_FINGERPRINT_GET_OUT& out = r.stuOut;
  const Fields packet = f["params"]["FingerprintPacket"];
  out.dwSize = sizeof out;
  if (!f["result"].asBool()) return f["error"]("code", r.nError);
  if (packet.isNull()) return;
  packet("Length", out.nLength);
  packet("Count", out.nCount);
  packet("DuressIndex", out.nDuressIndex);
  MapUtcSeconds(packet["UpdateTime"], out.stuUpdateTime);
  for (uint32_t i = 0; i < std::min(uint32_t(out.nCount), 3u); ++i)
    Map(packet["FingerPrintName"][int(i)], out.szFingerPrintName[i]);
}

static void Map(Fields f, ACS_FINGERPRINT_INFO& r) {
  f("FingerPrintName", r.szFingerPrintName);
  f("FingerPrintID", r.nFingerPrintID);
}
void Map(Fields f, FingerprintReplyEx& r) {
  ACS_FINGERPRINT_GET_EX_OUT& out = r.stuOut;
  const Fields params = f["params"], packet = params["FingerprintPacket"];
  out.dwSize = sizeof out;
  if (!f["result"].asBool()) return f["error"]("code", r.nError);
  if (params.has("FingerPrintInfo")) params("FingerPrintInfo", out.stuInfo, out.nInfoNum);
  if (packet.isNull()) return;
  packet("Length", out.nLength);
  packet("Count", out.nCount);
  packet("DuressIndex", out.nDuressIndex);
  packet("UpdateTime", out.nUpdateTime);
  for (uint32_t i = 0; i < std::min(out.nCount, 3u); ++i) {
    Map(packet["DataURL"][int(i)], out.szDataURL[i]);
    Map(packet["FingerPrintName"][int(i)], out.szFingerPrintName[i]);
    packet["FingerprintData"][int(i)].wholeOrEmpty(out.szFingerprintData[i]);
  }
}

template <class Out> static void MapFailures(Fields f, Out& r) {
  Map(f, r.stuFailed);
  // This also reads fail codes that come with a "result" of true, which Map ignores.
  ReadFailCodes(f, r.stuFailed.pFailCodes, r.stuFailed.nMaxRetNum);
  f["error"]("code", r.nError);
}
void Map(Fields f, ACS_FINGERPRINT_UPDATE_OUT& r) { MapFailures(f, r); }
void Map(Fields f, ACS_FINGERPRINT_REMOVE_OUT& r) { MapFailures(f, r); }
bool CReqFingerPrintServiceUpdate::SetRequest(const RequestInfo& info, const ACS_FINGERPRINT_BATCH_IN& in,
                                              const ACS_FAIL_EXTRA_OUT* out) {
  AccessRequest::SetRequest(info, in);
  if (!out || CallersSize(*out) < 4) {
    LOG(LogError, "_ParamConvert: invalid dwSize");
    return false;
  }
  TakeVersion(out, &m_stuOut.stuFailed);
  m_stuOut.stuFailed.dwSize = sizeof m_stuOut.stuFailed;
  return true;
}

void Map(Fields f, ACS_FINGERPRINT_FIND_START_IN& r) { f("Condition", r.szUserID); }

}  // namespace Quorin
