// The text display in a cabin: what it shows, when, and what it is told to do.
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
  TimeSection TimeSections[8];  // only those that are on are sent
};
void Map(Fields f, CabinLedSchedule& r);  // only writes

struct CabinLedSections {
  uint32_t dwSize;
  TimeSection TimeSections[8];
};
bool Map(Fields f, CabinLedSections& r);  // only reads; false at a text that is no section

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
  int32_t action;  // 1 to 9, one more than the number sent, but 9 for 255; no other is sent
};
void Map(Fields f, CabinLedAction& r);  // only writes

struct CabinLedEncoding {
  uint32_t dwSize;
  int32_t CharacterEncoding;
};
void Map(Fields f, CabinLedEncoding& r);

}  // namespace Quorin
