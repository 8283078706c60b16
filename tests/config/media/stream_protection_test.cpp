/*
 * Checks the settings for watermarks, stream encryption and encryption towards a recorder. The
 * channel number plays a part in each of the three records: it is shifted by one, taken from
 * beside the table, or decides the shape of the written list.
 */
#include "config/media/stream_protection.h"

#include "config/check_command.h"

TEST(StreamProtection, WaterMark) {
  Buffer<WaterMarkConfig> r("WaterMark");
  // The object stands beside "result", not in a table. Channels count from 1 in the text and from
  // 0 in the record, so 1 is read as 0 and written as 1.
  EXPECT_TRUE(r.parse(R"({"WaterMark":{"Chn":1,"En":1,"String":"Q"}})"));
  EXPECT_EQ(Values(r.length, r->Channel, r->String), "4112 0 Q");
  EXPECT_EQ(r.pack(), Line(R"({"WaterMark":{"Chn":1,"En":1,"Key":0,"Stream":0,"String":"Q"}})"));
  EXPECT_FALSE(r.parse(R"({"result":false,"WaterMark":{}})"));
}

TEST(StreamProtection, EncodeEncrypt) {
  EncodeEncryptEntry entries[2] = {};
  Buffer<EncodeEncryptConfig> r("EncodeEncrypt", 1, 0);
  r->Entries = entries;
  r->MaxEntryNum = 2;
  const std::string entry = R"({"Type":"AES","Mode":"CBC","Key":"0123","Length":16,"Time":"2024-03-05 07:08:09"})";
  // Three entries are sent and two fit.
  EXPECT_TRUE(r.parse(R"({"params":{"channel":3,"table":)" + ListOf(3, entry) + "}}"));
  EXPECT_EQ(Values(r.length, r->Channel, r->RetEntryNum, entries[1].Mode, entries[1].Key, entries[0].Time.nDay,
                   entries[1].Time.nDay),
            "24 3 2 1 0123 5 5");
  EXPECT_TRUE(Has(Tree(r.pack())[1], R"({"Type":"AES","Mode":"CBC","Key":"0123"})"));
  EXPECT_TRUE(r.parse(Reply("[" + entry + ",null," + entry + "]")));
  // Reading stops at the null, so the entry behind it is not counted.
  EXPECT_EQ(r->RetEntryNum, 1);
  EXPECT_TRUE(r.parse(Reply(R"([{"Type":"AES"},{"Type":"SM4","Mode":"GCM","Key":"4567"}])")));
  // The key from the earlier parse must not reappear for an entry that came without one.
  EXPECT_TRUE(Has(Tree(r.pack())[0], R"({"Type":"AES","Key":"absent"})"));
  // An entry of a type that is not known is written without type, mode and key.
  EXPECT_TRUE(Has(Tree(r.pack())[1], R"({"Type":"absent","Mode":"absent","Key":"absent"})"));
}

TEST(StreamProtection, NvrEncrypt) {
  Buffer<NvrEncryptConfig> r("NvrEncrypt", 2);
  const std::string entries = ListOf(5, R"({"Enable":true,"NvrAddress":"10.0.0.1"})");
  EXPECT_TRUE(r.parse(R"({"result":true,"params":{"channel":-1,"table":)" + entries + "}}"));
  EXPECT_EQ(Values(r.length, r->Channel, r->EntryNum.value), "264 -1 4");
  r.size = sizeof r[0];
  // With Channel -1 the entries are wrapped in a list of channels; with channel 0 they are written
  // directly.
  EXPECT_EQ(Tree(r.pack())[0].size(), 4u);
  r->Channel = 0;
  EXPECT_EQ(Tree(r.pack()).size(), 4u);
  r.size = 2 * sizeof r[0];
  // Three channels for two records are refused, not cut.
  EXPECT_FALSE(r.parse(Reply(ListOf(3, entries))));
  EXPECT_TRUE(r.parse(Reply(ListOf(2, entries))));
  EXPECT_EQ(Values(r.length, Tree(r.pack()).size()), "528 2");
}
