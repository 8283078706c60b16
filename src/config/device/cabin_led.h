// Parameters and replies of requests to the LED text display in a cabin: its texts and their encoding, schedules and
// actions. The library has no request classes for these records; applications define their own classes
// (zqprotocolstack/request.h).
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct CabinLedCommand {
  uint32_t dwSize;
  int32_t Cmd, MsgId, Effect, Speed, Duration;
  char Text[512];
};
void Map(Fields f, CabinLedCommand& r);

struct CabinLedMessage {
  uint32_t dwSize;
  int32_t MsgId, Effect, Speed, Duration;
  char Text[512];
};
void Map(Fields f, CabinLedMessage& r);

struct CabinLedSchedule {
  uint32_t dwSize;
  int32_t index;
  TimeSection TimeSections[8];  // only those with a positive Enable are written
};
void Map(Fields f, CabinLedSchedule& r);  // for writing only

struct CabinLedSections {
  uint32_t dwSize;
  TimeSection TimeSections[8];
};
// For reading only. Returns false if "timeSection" is missing or no array, or if one of its first 8 strings is
// incomplete.
bool Map(Fields f, CabinLedSections& r);

struct CabinLedIndex {
  uint32_t dwSize;
  int32_t index;
};
void Map(Fields f, CabinLedIndex& r);

struct CabinLedMessageId {
  uint32_t dwSize;
  int32_t msgId;
};
void Map(Fields f, CabinLedMessageId& r);

struct CabinLedAction {
  uint32_t dwSize;
  int32_t action;  // 1 to 8 are written as 0 to 7, and 9 as 255; other values aren't written
};
void Map(Fields f, CabinLedAction& r);  // for writing only

struct CabinLedEncoding {
  uint32_t dwSize;
  int32_t CharacterEncoding;
};
void Map(Fields f, CabinLedEncoding& r);

}  // namespace Quorin
