// The log that a thermal camera keeps of its lenses, beside the one of the device.
#pragma once
#include "zqprotocolstack/logs/device_log.h"

namespace Quorin {

inline constexpr Names ThermLogTypeNames =
    Names(",CoreOp,Laser,Ptz,VisualZoom,VisualFocus,ThermZoom,ThermFocus,ClearLog,Temperature").unknown(-1);

struct ThermLogQueryCondition {
  uint32_t dwSize;
  int32_t LogType;              // of ThermLogTypeNames, 0 for any
  DateTime StartTime, EndTime;  // sent when both are set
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
  int32_t Type;  // of ThermLogTypeNames, -1 another
  char Detail[512];
  uint8_t Reserved[1024];
};
static_assert(sizeof(ThermLogItem) == 1564);

struct ThermLogItemList {
  uint32_t dwSize;
  int32_t nMaxNum;
  ThermLogItem* pItems;  // the caller's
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
