// Structs that many alarms begin with, and a record for alarms without members of their own. In all alarms, Action is 0
// pulse, 1 start, 2 stop, 3 state, unless the comment after Action lists other values.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/events/event.h"

namespace Quorin::Stream {

struct EventHead {
  int32_t Index, Action;
  Bool HasRealUTC;
  uint8_t HeadReserved1[4];
  DateTimeEx RealUTC;
  uint8_t HeadReserved2[1020];
};
struct EventHeaderBlock : EventHead {
  DateTimeEx UTC;
};
static_assert(sizeof(EventHead) == 1072 && sizeof(EventHeaderBlock) == 1108);

struct NamedEventHead : EventHeaderBlock {
  uint32_t EventID;
  char Name[128], Class[16];
  double PTS;
};
static_assert(sizeof(NamedEventHead) == 1264);

struct IndexedEventHead {
  int32_t Index, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID;
};
static_assert(sizeof(IndexedEventHead) == 184);

struct IndexActionTimeHead {
  int32_t Index, Action;
  DateTimeEx UTC;
};
struct ActionIndexTimeHead {
  int32_t Action, Index;
  DateTimeEx UTC;
};
static_assert(sizeof(IndexActionTimeHead) == 44 && sizeof(ActionIndexTimeHead) == 44);

struct ActionTimeHead {
  int32_t Action;
  DateTimeEx UTC;
};
struct ActionTimePtsHead : ActionTimeHead {
  double PTS;
};
static_assert(sizeof(ActionTimeHead) == 40 && sizeof(ActionTimePtsHead) == 48);

struct StreamEventHead {
  int32_t Action, Index;
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID;
};
struct IndexActionPtsHead {
  int32_t Index, Action;
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID;
};
struct PtsNameHead {
  int32_t Index, Action;
  double PTS;
  char Name[128];
  uint32_t EventID;
  DateTimeEx UTC;
};
static_assert(sizeof(PtsNameHead) == 184);
static_assert(sizeof(StreamEventHead) == 56 && sizeof(IndexActionPtsHead) == 56);

struct PtsTimeHead {
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID;
};
struct EventTimePtsHead {
  uint32_t EventID;
  DateTimeEx UTC;
  double PTS;
};
struct IndexEventTimeHead {
  int32_t Index;
  uint32_t EventID;
  DateTimeEx UTC;
};
static_assert(sizeof(PtsTimeHead) == 48 && sizeof(EventTimePtsHead) == 48 && sizeof(IndexEventTimeHead) == 44);

struct SizedEventHead {
  uint32_t dwSize;
  int32_t Index;
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
};
struct SizedIndexTimeHead {
  uint32_t dwSize;
  int32_t Index;
  DateTime UTC;
};
struct SizedNameHead {
  uint32_t dwSize;
  int32_t Index;
  char Name[128];
};
struct SizedStopTimeHead {
  uint32_t dwSize;
  int32_t Index;
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  DateTime UTC;
};
static_assert(sizeof(SizedEventHead) == 56 && sizeof(SizedIndexTimeHead) == 32);
static_assert(sizeof(SizedNameHead) == 136 && sizeof(SizedStopTimeHead) == 36);

// The record of several alarms that have no members of their own.
struct PlainAlarm : EventHeaderBlock {
  uint8_t Reserved[1028];
};
static_assert(sizeof(PlainAlarm) == 2136);

}  // namespace Quorin::Stream
