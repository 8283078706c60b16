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
  f("Type", r.Type, Names("AES").unknown(1).omitOthers());
  f("Mode", r.Mode, Names("ECB,CBC,CFB,OFB").unknown(4).omitOthers());
  f("Length", r.Length);
  f("Time", r.Time);
  // A key that was not read must not replace the device's.
  if (r.Type == 0 && (f.reading() || r.Key[0])) f.whole("Key", r.Key);
}

static void Map(Fields f, EncodeEncryptConfig& r) {
  f.keptWhole(nullptr, r.Entries, r.MaxEntryNum, r.RetEntryNum);
  if (f.writing()) return;
  r.Channel = TableOf(f).reply["params"]["channel"].asInt();
  for (uint8_t i = 0; i < r.RetEntryNum; ++i)
    if (f[i].isNull()) r.RetEntryNum = i;  // the list ends here
}

static void Map(Fields f, NvrEncryptEntry& r) {
  f("Enable", r.Enable);
  f("MatchNvrEnable", r.MatchNvrEnable);
  f.whole("NvrAddress", r.NvrAddress);
  f("MatchPort", r.MatchPort);
  f("TalkPort", r.TalkPort);
  f.whole("DevID", r.DevID);
}

static void Map(Fields f, NvrEncryptConfig& r) {
  const int index = TableOf(f).index;
  if (f.reading() && index <= 0) r.Channel = TableOf(f).reply["params"]["channel"].asInt();
  if (f.writing() && index < 0 && r.Channel == -1) f[0].list(r.Entries, r.EntryNum);
  else f.list(r.Entries, r.EntryNum);
}

extern const Rows<Command> StreamProtectionCommands = {
    Row<WaterMarkConfig>("WaterMark", UnlessFalse(WholeReply), {}),
    Row<EncodeEncryptConfig>("EncodeEncrypt",
                             {.result = ParseRules::Unread,
                              .clears = ParseRules::AllButLent,
                              .missing = ParseRules::Fails,
                              .other = ParseRules::SucceedsUntold,
                              .arrays = false,
                              .lists = true},
                             {.clears = false}),
    Row<NvrEncryptConfig>("NvrEncrypt",
                          {.missing = ParseRules::SucceedsUntold,
                           .other = ParseRules::Succeeds,
                           .lists = true,
                           .emptyLists = false,
                           .allOrNone = true},
                          {.root = PackRules::ArrayUnlessOne, .clears = false}),
};

}  // namespace Quorin
