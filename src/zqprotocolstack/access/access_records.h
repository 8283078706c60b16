// What an access controller keeps of its users: a set each of persons, cards, fingerprints, faces ... All sets are
// asked in the same way. This is what their requests share; every set adds its record and the names of its lists.
#pragma once
#include "Mapping/both.h"
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/started_search.h"

namespace Quorin {

void AddService(Json::Value& root);

// The reply's record reads the whole reply, for what it needs may be in its "params", in its "error" or beside them. A
// reply is good unless the record's Map says otherwise or the device refuses.
template <Key method, class In = NoRecord, class Out = NoRecord> class RecordSetRequest
    : public Request<method, In, Out> {
 protected:
  bool ParseResult(const Json::Value& root) override { return this->m_out.read(root, this->m_arena); }
};
// The same for the sets that belong to the access control service.
template <Key method, class In = NoRecord, class Out = NoRecord> class AccessRequest
    : public RecordSetRequest<method, In, Out> {
 protected:
  bool PacketParams(Json::Value& root) override {
    return AddService(root), Request<method, In, Out>::PacketParams(root);
  }
};

// Records to add or to change. The caller keeps the arrays of these structures.
template <Key key, class Record> struct ACS_BATCH_IN {
  uint32_t dwSize;
  CountOrNone nNum;
  Record* pstuInfo;
};
template <Key key, class Record> void Map(Fields f, ACS_BATCH_IN<key, Record>& r) { f(key.name, r.pstuInfo, r.nNum); }

// Why single records of a batch failed: 0 success, 1 unknown, from 2 the reasons of access controllers. Only a refusal
// says so, with one code for each record.
struct ACS_FAIL_OUT {
  uint32_t dwSize;
  int32_t nMaxRetNum;
  int32_t* pFailCodes;  // the caller's, with room for nMaxRetNum
};
static_assert(sizeof(ACS_FAIL_OUT) == 16);
void Map(Fields f, ACS_FAIL_OUT& r);

struct ACS_FAIL_EXTRA_OUT {
  uint32_t dwSize;
  int32_t nMaxRetNum;
  int32_t* pFailCodes;  // the same
  char szExtraInfo[20][256];
  int32_t nExtraInfoNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(ACS_FAIL_EXTRA_OUT) == 6160);
void Map(Fields f, ACS_FAIL_EXTRA_OUT& r);

int32_t ReadFailCodes(Fields reply, int32_t* codes, int32_t room, bool ofIrises = false);  // how many

// Other sets keep more of a refusal: the device's code and message, and how many records failed.
template <class Out> void ReadRefusal(Fields reply, Out& r) {
  const Fields error = reply["error"];
  error("code", r.nErrorCode);
  error("message", r.szMessage);
  error["detail"]("FailCount", r.nFailCount);
}
// And a code for each as it was sent, or as the library has it.
void ReadSentCodes(Fields reply, int32_t* codes, int32_t room, int32_t& count, const char* owner = "m_stuOutParam");
void ReadLibraryCodes(Fields reply, int32_t* codes, int32_t room, int32_t& count, const char* owner = "m_stuOutParam");

// Users to look up or to remove.
struct ACS_ID_LIST_IN {
  uint32_t dwSize;
  int32_t nNum;
  char szUserID[100][32], szUserIDEx[100][128];
  Bool bUserIDEx;  // the long ones count
};
static_assert(sizeof(ACS_ID_LIST_IN) == 16012);
void Map(Fields f, ACS_ID_LIST_IN& r);

// The same for other sets, each of whose methods has its own name for the list.
template <Key key, class Users> struct Under : Users {};
template <Key key, class Users> void Map(Fields f, Under<key, Users>& r) { f(key.name, r.szUserIDs, r.nNum); }

// The records of users, or of a refusal those that it is about, with a code for each.
template <Key key, class Record> struct ACS_RECORD_LIST_OUT {
  uint32_t dwSize;
  int32_t nMaxNum;  // the room of both arrays, which are the caller's
  Record* pstuInfo;
  int32_t* pFailCodes;
};
template <Key key, class Record> void Map(Fields f, ACS_RECORD_LIST_OUT<key, Record>& r) {
  f.keep(r.nMaxNum, r.pstuInfo, r.pFailCodes);
  int32_t n = 0;
  const bool good = f["result"].asBool();
  const Fields told = good ? f["params"] : f["error"]["detail"];
  if (!told.isNull()) told.kept(key.name, r.pstuInfo, r.nMaxNum, n);
  if (!good) ReadFailCodes(f, r.pFailCodes, r.nMaxNum);
}

struct ACS_FIND_START_IN {
  uint32_t dwSize;
  char szUserID[32];
};
static_assert(sizeof(ACS_FIND_START_IN) == 36);

// A search: the first reply tells its token, the next ones bring its records page by page.
struct AccessSearch {
  uint32_t Token, Total, Caps, ErrCode;
};
void Map(Fields f, AccessSearch& r);

// Starts a search by a condition that the caller writes as JSON.
template <int size> struct AccessCondition {
  uint32_t dwSize;
  char szCondition[size];
};
template <int size> void Map(Fields, AccessCondition<size>&) {}
bool AddCondition(Json::Value& root, const char* text);
template <Key method, class In> class AccessStartFind : public RecordSetRequest<method, In, AccessSearch> {
 protected:
  bool PacketParams(Json::Value& root) override {
    return RecordSetRequest<method, In, AccessSearch>::PacketParams(root) &&
           AddCondition(root, this->m_stuIn.szCondition);
  }
};

struct ACS_FIND_PAGE_IN {
  uint32_t dwSize;
  int32_t nOffset, nCount;
};
using AccessPage = SearchPage<ACS_FIND_PAGE_IN, "Token", "Offset", "Count">;

template <class Record> struct AccessFound {
  Record* pstuInfo;  // valid until the next reply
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
    const int32_t asked = this->m_stuIn.Page.nCount;
    if (asked >= 0 && this->m_stuOut.nRetNum > asked) this->m_stuOut.nRetNum = asked;
    return good;
  }
};
// A page that goes into the caller's array.
template <class Record> struct AccessFoundPage {
  uint32_t dwSize;
  int32_t nMaxNum;
  Record* pstuInfo;
  int32_t nRetNum;
};
template <class Record> bool Map(Fields f, AccessFoundPage<Record>& r) {
  f.keep(r.nMaxNum, r.pstuInfo);
  if (!f["result"].asBool() || !r.pstuInfo || f["params"].isNull()) return false;
  f["params"].kept("Info", r.pstuInfo, r.nMaxNum, r.nRetNum);
  return true;
}
template <Key method> using AccessStopFind = AccessRequest<method, One<"Token", uint32_t>>;

}  // namespace Quorin
