// The log that a thermal camera keeps beside the one in device_log.h. ThermLogTypeNames lists the types of its entries.
// The requests are used like those in device_log.h, but each page begins at an offset that the caller sets.
#pragma once
#include "zqprotocolstack/logs/device_log.h"

namespace Quorin {

inline constexpr Names ThermLogTypeNames =
    Names(",CoreOp,Laser,Ptz,VisualZoom,VisualFocus,ThermZoom,ThermFocus,ClearLog,Temperature").readUnknownAs(-1);

struct ThermLogQueryCondition {
  uint32_t dwSize;
  int32_t LogType;              // code of ThermLogTypeNames; 0 for entries of any type
  DateTime StartTime, EndTime;  // only written if both are set
};
static_assert(sizeof(ThermLogQueryCondition) == 56);
void Map(Fields f, ThermLogQueryCondition& r);

struct ThermLogCountResult {
  uint32_t dwSize, count;
};
void Map(Fields f, ThermLogCountResult& r);

struct ThermLogSeekRange {
  uint32_t dwSize;
  int32_t offset, count;
  uint32_t Reserved;
};
struct ThermLogPage {
  ThermLogSeekRange Range;
  uint32_t token;
};
void Map(Fields f, ThermLogPage& r);

struct ThermLogItem {
  DateTime Time;
  int32_t Type;  // code of ThermLogTypeNames; 0 if missing, -1 any other
  char Detail[512];
  uint8_t Reserved[1024];
};
static_assert(sizeof(ThermLogItem) == 1564);

struct ThermLogItemList {
  uint32_t dwSize;
  int32_t nMaxNum;
  ThermLogItem* pItems;  // the caller's array, with `nMaxNum` elements
  int32_t nRetNum;
};
static_assert(sizeof(ThermLogItemList) == 24);
void Map(Fields f, ThermLogItemList& r);

struct ThermLog {};
void Map(Fields f, ThermLog&);

struct CReqThermLogInstance : Instance<"log.factory.instance", ThermLog> {};
struct CReqThermLogDestroy : Request<"log.destroy"> {};
struct CReqStartFindThermLog : Request<"log.startFind", ThermLogQueryCondition, LogToken> {};
struct CReqThermLogCount : NeedsParams<"log.getCount", LogToken, ThermLogCountResult> {};
struct CReqDoSeekFindThermLog : NeedsParams<"log.doSeekFind", ThermLogPage, ThermLogItemList> {
 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CReqStopFindThermLog : Request<"log.stopFind", LogToken> {};

}  // namespace Quorin
