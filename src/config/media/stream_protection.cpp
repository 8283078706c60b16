#include "config/media/stream_protection.h"

#include "config/command.h"

namespace Quorin {

// Devices count these channels from 1.
static void Map(Fields whole, WaterMarkConfig& r) {
  const Fields f = whole["WaterMark"];
  int32_t number = int32_t(uint32_t(r.Channel) + 1);
  f("Chn", number, 1);
  if (f.reading()) r.Channel = int32_t(uint32_t(number) - 1);
  f("En", r.Enable);
  f("Stream", r.Stream);
  f("Key", r.Key);
  f("String", r.String);
}

static void Map(Fields f, EncodeEncryptEntry& r) {
  f("EncryptEnable", r.EncryptEnable);
  f("Type", r.Type, Names("AES").unknown(1));
  f("Mode", r.Mode, Names("ECB,CBC,CFB,OFB").unknown(4));
  f("Length", r.Length);
  if (f.writing() || r.Time.dwSize == sizeof r.Time) f("Time", r.Time);
  if (f.writing() || r.Type == 0) f.ifPresent("Key", r.Key);
}

static void Map(Fields f, EncodeEncryptConfig& r) {
  if (f.reading()) {
    r.Channel = TableOf(f).reply["params"]["channel"].asInt();
    r.RetEntryNum = 0;
  }
  const uint8_t room = r.Entries ? r.MaxEntryNum : 0;
  for (uint8_t i = 0; i < room; ++i) {
    if (f.reading() && f[i].isNull()) break;
    Map(f[i], r.Entries[i]);
    if (f.reading()) ++r.RetEntryNum;
  }
}

static void Map(Fields f, NvrEncryptEntry& r) {
  f("Enable", r.Enable);
  f("MatchNvrEnable", r.MatchNvrEnable);
  f("NvrAddress", r.NvrAddress);
  f("MatchPort", r.MatchPort);
  f("TalkPort", r.TalkPort);
  f("DevID", r.DevID);
}

static void Map(Fields f, NvrEncryptConfig& r) {
  const bool first = TableOf(f).index <= 0, alone = TableOf(f).index < 0;
  if (f.reading()) {
    r = {};
    if (first) r.Channel = TableOf(f).reply["params"]["channel"].asInt();
  }
  if (f.writing() && alone && r.Channel == -1) f[0].list(r.Entries, r.EntryNum);
  else f.list(r.Entries, r.EntryNum);
}

extern const Rows<Command> StreamProtectionCommands = {
    Row<WaterMarkConfig>("WaterMark", {.table = nullptr, .result = ParseRules::MustNotBeFalse}, {}),
    Row<EncodeEncryptConfig>("EncodeEncrypt",
                             {.result = ParseRules::Unread,
                              .clears = ParseRules::Nothing,
                              .missing = ParseRules::Fails,
                              .other = ParseRules::SucceedsUntold,
                              .arrays = false,
                              .lists = true},
                             {.clears = false}),
    Row<NvrEncryptConfig>("NvrEncrypt",
                          {.clears = ParseRules::Nothing,
                           .missing = ParseRules::SucceedsUntold,
                           .other = ParseRules::Succeeds,
                           .lists = true,
                           .emptyLists = false,
                           .allOrNone = true},
                          {.root = PackRules::ArrayUnlessOne, .clears = false}),
};

}  // namespace Quorin
