// The log that a device keeps of its operation. An object on the device gives access to it; a search tells a token, by
// which its entries are counted and read page by page.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

const char* LogTypeToName(uint32_t type);                                // 1 "System" to 8 "Play", "All" for any other
void ReadLogDetail(const Json::Value& entry, char* text, int32_t size);  // of whatever kind, as JSON on many lines

struct LogQueryCondition {
  DateTime StartTime, EndTime;  // sent when both are set
  char Type[128];               // "All" for any
  uint32_t StartNo;
  ExactBool UseTypes;  // the list in place of the one type
  uint32_t TypesNum;
  char Types[64][128];
  int32_t Order;    // 1 ascending, 2 descending
  Bool UseRealUTC;  // in place of the first two times
  DateTime StartTimeRealUTC, EndTimeRealUTC;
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
  LogItem* pItems;  // the caller's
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
