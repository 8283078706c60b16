// Watermarks, encrypted streams, and the pairing with network video recorders (NVR).
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct WaterMarkConfig {
  int32_t Channel;  // the number in the JSON minus 1; 0 if missing
  int32_t Enable, Stream, Key;
  char String[4096];
};
static_assert(sizeof(WaterMarkConfig) == 4112);

struct EncodeEncryptEntry {
  Bool EncryptEnable;
  int32_t Type;  // 0 AES; 1 any other or missing, not written
  int32_t Mode;  // 0 ECB, 1 CBC, 2 CFB, 3 OFB; 4 any other or missing, not written
  uint16_t Length;
  char Key[32];  // only read and written if Type is 0; not written if empty
  uint8_t Reserved[2];
  DateTimeSized Time;
};
static_assert(sizeof(EncodeEncryptEntry) == 76);

struct EncodeEncryptConfig {
  int32_t Channel;  // the channel in the reply; not written
  uint8_t Reserved1[4];
  EncodeEncryptEntry* Entries;  // the caller's array, with `MaxEntryNum` elements
  uint8_t MaxEntryNum;          // capacity of Entries, set by the caller; this many are written
  uint8_t RetEntryNum;          // number of entries, set by reading
  uint8_t Reserved2[6];
};
static_assert(sizeof(EncodeEncryptConfig) == 24);

struct NvrEncryptEntry {
  Bool Enable, MatchNvrEnable;
  char NvrAddress[16];
  int32_t MatchPort, TalkPort;
  char DevID[32];
};
static_assert(sizeof(NvrEncryptEntry) == 64);

struct NvrEncryptConfig {
  // The channel in the reply, which only the first record gets. If it is -1, a single record is written as an array of
  // one record.
  int32_t Channel;
  CountOrNone EntryNum;
  NvrEncryptEntry Entries[4];
};
static_assert(sizeof(NvrEncryptConfig) == 264);

}  // namespace Quorin
