#include "config/media/stream_protection.h"

#include "config/command.h"

namespace Quorin {

// "Chn" counts the channels from 1, the record from 0.
static void Map(Fields root, WaterMarkConfig& r) {
  const Fields f = root["WaterMark"];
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
  f("Type", r.Type, Names("AES").readUnknownAs(1).omitUnnamed());
  f("Mode", r.Mode, Names("ECB,CBC,CFB,OFB").readUnknownAs(4).omitUnnamed());
  f("Length", r.Length);
  f("Time", r.Time);
  // An empty key isn't written: the device may not have sent its key, which must not be replaced.
  if (r.Type == 0 && (f.reading() || r.Key[0])) f.wholeOrEmpty("Key", r.Key);
}

static void Map(Fields f, EncodeEncryptConfig& r) {
  f.callersArrayToCapacity(nullptr, r.Entries, r.MaxEntryNum, r.RetEntryNum);
  if (f.writing()) return;
  r.Channel = TableOf(f).reply["params"]["channel"].asInt();
  for (uint8_t i = 0; i < r.RetEntryNum; ++i)
    if (f[i].isNull()) r.RetEntryNum = i;  // the first null element ends the array
}

static void Map(Fields f, NvrEncryptEntry& r) {
  f("Enable", r.Enable);
  f("MatchNvrEnable", r.MatchNvrEnable);
  f.wholeOrEmpty("NvrAddress", r.NvrAddress);
  f("MatchPort", r.MatchPort);
  f("TalkPort", r.TalkPort);
  f.wholeOrEmpty("DevID", r.DevID);
}

static void Map(Fields f, NvrEncryptConfig& r) {
  const int index = TableOf(f).index;
  if (f.reading() && index <= 0) r.Channel = TableOf(f).reply["params"]["channel"].asInt();
  if (f.writing() && index < 0 && r.Channel == -1) f[0].list(r.Entries, r.EntryNum);
  else f.list(r.Entries, r.EntryNum);
}

extern const Rows<Command> StreamProtectionCommands = {
    Row<WaterMarkConfig>("WaterMark", WholeReply.withOptionalResult(), {}),
    Row<EncodeEncryptConfig>("EncodeEncrypt",
                             {.result = ParseRules::IsIgnored,
                              .clears = ParseRules::AllButCallersMembers,
                              .ifMissing = ParseRules::Fails,
                              .ifOtherType = ParseRules::SucceedsWithoutLength,
                              .mayBeArray = false,
                              .recordIsArray = true},
                             {.clearsBuffer = false}),
    Row<NvrEncryptConfig>("NvrEncrypt",
                          {.ifMissing = ParseRules::SucceedsWithoutLength,
                           .ifOtherType = ParseRules::SucceedsWithLength0,
                           .recordIsArray = true,
                           .mayBeEmptyArray = false,
                           .failsIfTooMany = true},
                          {.root = PackRules::ArrayUnlessOne, .clearsBuffer = false}),
};

}  // namespace Quorin
