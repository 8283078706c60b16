// Records and class templates for the requests that insert, update, list, remove and find the data of an access
// controller, such as users, cards, fingerprints and faces.
#pragma once
#include "Mapping/short_and_long.h"
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/started_search.h"

namespace Quorin {

void AddService(Json::Value& root);  // adds the member "service" with the name of the access control service

// Reads the record Out from the whole reply, so that its Map can use "result" and "error", too. This class doesn't
// require a "result" in the reply, but the Map of Out may.
template <Key method, class In = NoRecord, class Out = NoRecord> class ReadsWholeReply
    : public Request<method, In, Out> {
 protected:
  bool ParseResult(const Json::Value& root) override { return this->m_out.read(root, this->m_arena); }
};
// A ReadsWholeReply that also sends the name of the access control service.
template <Key method, class In = NoRecord, class Out = NoRecord> class AccessRequest
    : public ReadsWholeReply<method, In, Out> {
 protected:
  bool PacketParams(Json::Value& root) override {
    AddService(root);
    return Request<method, In, Out>::PacketParams(root);
  }
};

// The records that a request sends. pstuInfo is the caller's array, with `nNum` elements.
template <Key key, class Record> struct ACS_BATCH_IN {
  uint32_t dwSize;
  CountOrNone nNum;
  Record* pstuInfo;
};
template <Key key, class Record> void Map(Fields f, ACS_BATCH_IN<key, Record>& r) { f(key.name, r.pstuInfo, r.nNum); }

// When the device refuses, its reply may have a list with a code for each record or ID in the request. Reading stores
// the codes in pFailCodes: 0 success, 1 an unknown reason, 2 or higher a known reason. Without the list, pFailCodes
// stays unchanged.
struct ACS_FAIL_OUT {
  uint32_t dwSize;
  int32_t nMaxRetNum;   // capacity of pFailCodes
  int32_t* pFailCodes;  // the caller's array
};
static_assert(sizeof(ACS_FAIL_OUT) == 16);
void Map(Fields f, ACS_FAIL_OUT& r);

struct ACS_FAIL_EXTRA_OUT {
  uint32_t dwSize;
  int32_t nMaxRetNum;   // capacity of pFailCodes
  int32_t* pFailCodes;  // the caller's array; for its codes see ACS_FAIL_OUT
  char szExtraInfo[20][256];
  int32_t nExtraInfoNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(ACS_FAIL_EXTRA_OUT) == 6160);
void Map(Fields f, ACS_FAIL_EXTRA_OUT& r);

// Reads the codes of ACS_FAIL_OUT from an error reply and returns how many it has stored in `codes`. The caller sets
// `ofIrises` if the request was about irises, which have some codes of their own.
int32_t ReadFailCodes(Fields reply, int32_t* codes, int32_t capacity, bool ofIrises = false);

// Reads the device's error code, its message and the number of failed records from an error reply.
template <class Out> void ReadRefusal(Fields reply, Out& r) {
  const Fields error = reply["error"];
  error("code", r.nErrorCode);
  error("message", r.szMessage);
  error["detail"]("FailCount", r.nFailCount);
}
// Reads the list of the device's error codes from an error reply. `owner` names the output record in log messages.
void ReadDeviceCodes(Fields reply, int32_t* codes, int32_t capacity, int32_t& count,
                     const char* owner = "m_stuOutParam");
// Like ReadDeviceCodes, but translates the device's codes to error codes of the library (Utils/rpc_error.h): 0 stays 0,
// and an unknown code becomes ERR_DATA_INVALID.
void ReadLibraryCodes(Fields reply, int32_t* codes, int32_t capacity, int32_t& count,
                      const char* owner = "m_stuOutParam");

// The users whose data the device should list or remove.
struct ACS_ID_LIST_IN {
  uint32_t dwSize;
  int32_t nNum;
  char szUserID[100][32], szUserIDEx[100][128];
  Bool bUserIDEx;  // use szUserIDEx instead of szUserID
};
static_assert(sizeof(ACS_ID_LIST_IN) == 16012);
void Map(Fields f, ACS_ID_LIST_IN& r);

// Users is a record with the IDs of users. In the JSON, their list has the name `key`.
template <Key key, class Users> struct Under : Users {};
template <Key key, class Users> void Map(Fields f, Under<key, Users>& r) { f(key.name, r.szUserIDs, r.nNum); }

// Reading stores the records of the reply in pstuInfo, also when the device refuses but sends some records. For
// pFailCodes, see ACS_FAIL_OUT.
template <Key key, class Record> struct ACS_RECORD_LIST_OUT {
  uint32_t dwSize;
  int32_t nMaxNum;  // capacity of pstuInfo and pFailCodes, the caller's arrays
  Record* pstuInfo;
  int32_t* pFailCodes;
};
template <Key key, class Record> void Map(Fields f, ACS_RECORD_LIST_OUT<key, Record>& r) {
  f.preserve(r.nMaxNum, r.pstuInfo, r.pFailCodes);
  int32_t n = 0;
  const bool good = f["result"].asBool();
  const Fields source = good ? f["params"] : f["error"]["detail"];
  if (!source.isNull()) source.callersArray(key.name, r.pstuInfo, r.nMaxNum, n);
  if (!good) ReadFailCodes(f, r.pFailCodes, r.nMaxNum);
}

struct ACS_FIND_START_IN {
  uint32_t dwSize;
  char szUserID[32];
};
static_assert(sizeof(ACS_FIND_START_IN) == 36);

// The reply to the start of a search. The requests for its pages send the Token.
struct AccessSearch {
  uint32_t Token, Total, Caps, ErrCode;
};
void Map(Fields f, AccessSearch& r);

// The input of a request that starts a search. szCondition is a JSON text. If it can't be parsed, it is not written.
template <int size> struct AccessCondition {
  uint32_t dwSize;
  char szCondition[size];
};
template <int size> void Map(Fields, AccessCondition<size>&) {}
void AddCondition(Json::Value& root, const char* condition, size_t size);
template <Key method, class In> class AccessStartFind : public ReadsWholeReply<method, In, AccessSearch> {
 protected:
  bool PacketParams(Json::Value& root) override {
    const bool good = ReadsWholeReply<method, In, AccessSearch>::PacketParams(root);
    AddCondition(root, this->m_stuIn.szCondition, sizeof this->m_stuIn.szCondition);
    return good;
  }
};

struct ACS_FIND_PAGE_IN {
  uint32_t dwSize;
  int32_t nOffset, nCount;
};
using AccessPage = SearchPage<ACS_FIND_PAGE_IN, "Token", "Offset", "Count">;

template <class Record> struct AccessFound {
  Record* pstuInfo;  // belongs to the request, and is valid until the next reply
  int32_t nRetNum;
};
template <class Record> bool Map(Fields f, AccessFound<Record>& r) {
  const Fields info = f["params"]["Info"];
  if (!f["result"].asBool() || info.isNull()) return false;
  f["params"]("Info", r.pstuInfo, r.nRetNum);
  return true;
}
template <Key method, class Record> class AccessDoFind : public AccessRequest<method, AccessPage, AccessFound<Record>> {
 protected:
  bool ParseResult(const Json::Value& root) override {
    const bool good = AccessRequest<method, AccessPage, AccessFound<Record>>::ParseResult(root);
    const int32_t requested = this->m_stuIn.Page.nCount;
    if (requested >= 0 && this->m_stuOut.nRetNum > requested) this->m_stuOut.nRetNum = requested;
    return good;
  }
};
// A page of a search. pstuInfo is the caller's array, with `nMaxNum` elements.
template <class Record> struct AccessFoundPage {
  uint32_t dwSize;
  int32_t nMaxNum;
  Record* pstuInfo;
  int32_t nRetNum;
};
template <class Record> bool Map(Fields f, AccessFoundPage<Record>& r) {
  f.preserve(r.nMaxNum, r.pstuInfo);
  if (!f["result"].asBool() || !r.pstuInfo || f["params"].isNull()) return false;
  f["params"].callersArray("Info", r.pstuInfo, r.nMaxNum, r.nRetNum);
  return true;
}
template <Key method> using AccessStopFind = AccessRequest<method, One<"Token", uint32_t>>;

}  // namespace Quorin
