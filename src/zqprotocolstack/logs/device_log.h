// The log of a device. CReqLogInstance creates an object on the device, whose number the other requests need in their
// RequestInfo. CReqQueryLogStart starts a search and returns a token. CReqLogGetCount and CReqQueryLog need the token
// to count the entries and to read them page by page. Other requests clear the log, and export it encrypted.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

// Returns the name of a log type: 1 "System", 2 "Config", 3 "Storage", 4 "Event", 6 "Account", 7 "Log.Clear", 8 "Play",
// any other "All".
const char* LogTypeToName(uint32_t type);
// Copies the member "Detail" of a log entry to `text`: as indented JSON with a newline at its end, cut to `size`. A
// missing member gives "null" and a newline.
void ReadLogDetail(const Json::Value& entry, char* text, int32_t size);

// Finds the categories of the first `max` names by keywords in them, and returns how many names it examined. Stores the
// codes of the categories in `list`, without duplicates, and the count of these codes in `count`. The caller's array
// `list` must have `max` elements. If `names` is missing or `list` is null, the function leaves `count` as it is.
//
// Codes: 1 system, 2 configuration, 3 storage, 4 event, 5 recording, 6 account, 7 log, 8 playback, 9 remote device.
int ParseKeywordCategoryList(Fields names, int32_t* list, int max, int32_t* count);

struct LogQueryCondition {
  DateTime StartTime, EndTime;  // only written if both are set
  char Type[128];               // "All" for entries of any type; an empty string is written like any other type
  uint32_t StartNo;             // not written if 0
  ExactBool UseTypes;           // whether Types is written instead of Type, if TypesNum is above 0
  uint32_t TypesNum;
  char Types[64][128];
  int32_t Order;    // 1 ascending, 2 descending; 0 not written
  Bool UseRealUTC;  // whether StartTimeRealUTC and EndTimeRealUTC are written instead of StartTime and EndTime
  DateTime StartTimeRealUTC, EndTimeRealUTC;  // in UTC; only written if both are set
};
void Map(Fields f, LogQueryCondition& r);

struct LogDetail {
  uint32_t dwSize;
  char Detail[1024];
};
struct LogItem {
  uint32_t dwSize;
  DateTime Time;
  char User[32], Type[128];
  LogDetail stuDetail;
  DateTime TimeRealUTC;
};
static_assert(sizeof(LogItem) == 1240);

struct LogItemList {
  uint32_t dwSize;
  int32_t nMaxNum;
  LogItem* pItems;  // the caller's array, with `nMaxNum` elements
  int32_t nRetNum;
};
static_assert(sizeof(LogItemList) == 24);
void Map(Fields f, LogItemList& r);

struct LogPage {
  uint32_t token, count;
};
void Map(Fields f, LogPage& r);

struct LogExportInput {
  uint32_t dwSize;
  int32_t RequestLength;
};
struct LogExportOutput {
  uint32_t dwSize;
  int32_t DataLength;
  uint8_t Reserved[16];
};
void Map(Fields f, LogExportOutput& r);
struct LogExport {
  LogExportInput Input;
  uint32_t Token;
};
void Map(Fields f, LogExport& r);

struct LogEncryptKeyInput {
  uint32_t dwSize;
  char Password[36];
};
static_assert(sizeof(LogEncryptKeyInput) == 40);
struct LogEncryptKey {
  LogEncryptKeyInput Input;
  uint32_t Token;
};
void Map(Fields f, LogEncryptKey& r);

using LogToken = One<"token", uint32_t>;

struct CReqLogInstance : Instance<"log.factory.instance"> {};
struct CReqLogDestroy : Request<"log.destroy"> {};
struct CReqQueryLogStart : Request<"log.startFind", LogQueryCondition, LogToken> {};
struct CReqLogGetCount : Request<"log.getCount", LogToken, One<"count", uint32_t>> {};
struct CReqQueryLog : Request<"log.doFind", LogPage, LogItemList> {
 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CReqQueryLogStop : Request<"log.stopFind", LogToken> {};
struct CReqLogClear : Request<"log.clear"> {};
struct CExportEncrypedLog : Request<"log.exportEncrypedLog", LogExport, LogExportOutput> {};
struct CSetLogEncryptKey : Request<"log.setEncryptKey", LogEncryptKey> {};

}  // namespace Quorin
