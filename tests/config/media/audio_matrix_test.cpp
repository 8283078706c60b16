/*
 * Feeds audio matrix replies through parse and pack and checks what fixed sizes do to them. Entry
 * lists live in arrays owned by the tests, so the pointer and the capacity are set before parsing.
 * Later steps reuse the same record, which shows what an earlier reply leaves behind.
 */
#include "config/media/audio_matrix.h"

#include "config/check_command.h"

TEST(AudioMatrix, Spirit) {
  AudioSpiritProperty properties[2] = {};
  Buffer<AudioSpirit> r("AudioSpirit", 1, 0);
  r->Properties = properties;
  // Capacity going in, number of stored properties coming out: five are sent, two fit, and an
  // empty reply makes it 0.
  r->PropertyNum = 2;
  EXPECT_TRUE(r.parse(Reply(R"({"Enable":true,"Property":)" + ListOf(5, R"({"Channel":3})") + "}")));
  EXPECT_EQ(Values(r.length, r->PropertyNum, properties[1].Channel), "160 2 3");
  EXPECT_TRUE(r.parse(Reply("{}")));
  EXPECT_EQ(r->PropertyNum, 0);
  EXPECT_EQ(r.pack(), Line(R"({"AudioLimit":0,"DelayTime":0,"Enable":false,"Linkage":{"LowerMatrix":{"Out":null}}})"));
}

TEST(AudioMatrix, Config) {
  // 70000 does not fit 16 bits and comes back as 70000 - 65536 = 4464; the 40 inputs are cut to
  // 32.
  const std::string output = R"({"InputChannel":)" + ListOf(40, "70000") + "}";
  const Json::Value text = Echo("AudioMatrixConfig", "[[" + output + ",null,{}],null,[],[],[],[]]");
  EXPECT_EQ(
      Values(text.size(), text[0].size(), text[0][0]["InputChannel"].size(), text[0][0]["InputChannel"][0].asInt()),
      "4 3 32 4464");
  EXPECT_TRUE(text[0][1].isNull() && text[1].isNull());
  const char* const empty = R"([[{"InputChannel":[]}],[]])";
  EXPECT_EQ(Json::Write(Echo("AudioMatrixConfig", empty)), Line(empty));
}

TEST(AudioMatrix, Silence) {
  AudioSilenceEntry entries[2] = {};
  Buffer<AudioMatrixSilence> r("AudioMatrixSilence", 1, 0);
  r->Entries = entries;
  r->MaxEntryNum = 2;
  EXPECT_TRUE(r.parse(Reply(R"([null,[null,null,{"InputChannel":[5]}],[{},{}]])")));
  EXPECT_EQ(Values(r->RetEntryNum, entries[0].MatrixIndex, entries[0].OutputIndex, entries[1].MatrixIndex), "2 1 2 2");
  r->MaxEntryNum = 1;
  EXPECT_EQ(r.pack(), Line(R"([null,[null,null,{"InputChannel":[5]}]])"));
  r->MaxEntryNum = 2;
  EXPECT_TRUE(r.parse(Reply(R"([[{"InputChannel":[7]}]])")));
  EXPECT_EQ(r.pack(), Line(R"([[{"InputChannel":[7]}]])"));  // without those silenced before
  // Output index 8 is refused, and the whole pack fails rather than skipping the entry.
  entries[0].OutputIndex = 8;
  EXPECT_EQ(r.pack(), "failed");
}

TEST(AudioMatrix, Volumes) {
  Buffer<AudioVolume> r("AudioMixVolume");
  EXPECT_TRUE(r.parse(Reply("[300,-1]")));
  EXPECT_EQ(r.pack(), Line("[44,255]"));
  EXPECT_FALSE(r.parse(Reply("null")));
}
