// Watermarks and enciphered streams.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct WaterMarkConfig {
  int32_t Channel, Enable, Stream, Key;
  char String[4096];
};
static_assert(sizeof(WaterMarkConfig) == 4112);

struct EncodeEncryptEntry {
  Bool EncryptEnable;
  int32_t Type;  // 0 AES, 1 another
  int32_t Mode;  // 0 ECB, 1 CBC, 2 CFB, 3 OFB, 4 another
  uint16_t Length;
  char Key[32];
  uint8_t Reserved[2];
  DateTimeSized Time;
};
static_assert(sizeof(EncodeEncryptEntry) == 76);

struct EncodeEncryptConfig {
  int32_t Channel;
  uint8_t Reserved1[4];
  EncodeEncryptEntry* Entries;  // the caller's
  uint8_t MaxEntryNum;          // its room; the number of entries to write
  uint8_t RetEntryNum;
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
  int32_t Channel;  // -1 for all: one record is then written as a list of one
  CountOrNone EntryNum;
  NvrEncryptEntry Entries[4];
};
static_assert(sizeof(NvrEncryptConfig) == 264);

}  // namespace Quorin
