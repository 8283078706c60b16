/*
 * Reads settings held as text and writes them again, comparing the second text with the first or
 * with its normalised form. Again does the round trip for each record type: a parser's error code
 * becomes the result, otherwise the packed text does. Optional DDNS fields are tracked in flags,
 * which the parser sets and the packer needs to write the same fields back. Records are passed by
 * reference, so they can be inspected or altered after the trip.
 */
#include "Texts/colon_texts.h"

#include "check.h"

static const std::string Item = "3&&1&&Dyn&&d.example&&80&&h.example&&user&&secret&&";

// Reads a text and writes it again.
template <class Record, class Parse, class Packet>
static std::string Again(const std::string& text, Record& record, Parse parse, Packet packet) {
  if (const int result = parse(text.data(), int(text.size()), &record)) return std::to_string(result);
  char out[1024];
  // Holds the capacity on the way in and the number of bytes written on the way out.
  int32_t length = sizeof out;
  EXPECT_EQ(packet(&record, out, &length), 0) << text;
  return std::string(out, size_t(length));
}

TEST(ColonTexts, HoldDdnsServers) {
  const std::string lengthy(40, 'n');
  // The flags grow with the fields present: 8 for the one after the name, 0x10 for the next and
  // 0x20 for the last pair, so all of them give 0x38. "default" is written back as "Default",
  // "Own" becomes "Manual", and a further field is dropped. A name of 40 letters is cut to 31 when
  // it comes last but fails when another field follows.
  const struct {
    std::string text, again;
    uint32_t flags;
  } cases[] = {
      {Item + "Name", Item + "Name", 0},
      {Item + "Name&&5", Item + "Name&&5", 8},
      {Item + "Name&&5&&a@b", Item + "Name&&5&&a@b", 0x18},
      {Item + "Name&&5&&a@b&&default&&x.example", Item + "Name&&5&&a@b&&Default&&x.example", 0x38},
      {Item + "Name&&5&&a@b&&Own&&x.example&&13", Item + "Name&&5&&a@b&&Manual&&x.example", 0x38},
      {Item + lengthy, Item + lengthy.substr(0, 31), 0},
      {Item + lengthy + "&&5", "-1", 0},
      {"", "-1", 0},
  };
  for (const auto& c : cases) {
    DdnsServerItem item = {};
    // Starts at 1 so that the expected 0 proves the parser clears it.
    uint32_t flags = 1;
    // Again passes three arguments, and the lambdas add the flags as the fourth.
    EXPECT_EQ(Again(
                  c.text, item, [&](auto... a) { return ParseDdnsServerItem(a..., &flags); },
                  [&](auto... a) { return PacketDdnsServerItem(a..., flags); }),
              c.again);
    if (c.again != "-1") { EXPECT_EQ(flags, c.flags) << c.text; }
  }

  DdnsServerList list;
  uint32_t flags = 0;
  const auto again = [&](const std::string& text) {
    return Again(
        text, list, [&](auto... a) { return ParseDdnsServerList(a..., &flags); },
        [&](auto... a) { return PacketDdnsServerList(a..., flags); });
  };
  const std::string one = Item + "a", two = one + "::" + Item + "b";
  EXPECT_EQ(again(one + "::"), "-1");
  EXPECT_EQ(again(two), two);
  char out[1024];
  // One byte more than the text is still too little for the packer. After the failure, size holds
  // the length of the first item alone.
  int32_t size = int(two.size()) + 1;
  EXPECT_EQ(PacketDdnsServerList(&list, out, &size, 0), -1);
  EXPECT_EQ(size, int(one.size()));
  // The eleventh item is dropped without an error, so the text comes back shorter by one item and
  // its separator.
  std::string eleven = one;
  for (int i = 0; i < 10; ++i) eleven += "::" + one;
  EXPECT_EQ(again(eleven), eleven.substr(0, eleven.size() - one.size() - 2));
  EXPECT_EQ(list.count, 10);

  strcpy(list.items[0].Address, "fe80::1");  // would be two items
  size = sizeof out;
  EXPECT_EQ(PacketDdnsServerList(&list, out, &size, 0), -1);
  list.count = 0;
  size = sizeof out;
  EXPECT_EQ(PacketDdnsServerList(&list, out, &size, 0), 0);
  EXPECT_EQ(size, 0);
  strcpy(list.items[0].Password, "a&&b");
  EXPECT_EQ(PacketDdnsServerItem(&list.items[0], out, &size, 0), -1);
}

TEST(ColonTexts, HoldOtherSettings) {
  // A nonzero first field comes back as 1, and the eighth and ninth fields come back empty. In
  // "1::2::3" the unfinished third field is lost and the rest take defaults. Sixteen letters are
  // too many for the third field, and a separator after the tenth is an error.
  const std::pair<const char*, const char*> records[] = {
      {"1::2::short::3::4::one::two::::::tail", "1::2::short::3::4::one::two::::::tail"},
      {"5::2::short::3::4::one::two::x::y::tail", "1::2::short::3::4::one::two::::::tail"},
      {"1::2::3", "1::2::::0::0::::::::::"},
      {"1::2::sixteen letters!::3", "-1"},
      {"1::2::short::3::4::one::two::::::tail::", "-1"}};
  for (const auto& [text, again] : records) {
    DoubleColonRecord record = {};
    EXPECT_EQ(Again(text, record, ParseDoubleColonRecord, PacketDoubleColonRecord), again);
  }
  // Names match in any case and are written in one fixed spelling. An unknown mode falls back to
  // ImgQlty-First, and a lone "1" without a separator does not even set the first field.
  const std::pair<const char*, const char*> modes[] = {{"1::auto", "1::Auto"},
                                                       {"0::Fluency-First::x", "0::Fluency-First"},
                                                       {"1::other", "1::ImgQlty-First"},
                                                       {"1", "0::ImgQlty-First"}};
  for (const auto& [text, again] : modes) {
    PriorityModeRecord record = {0, {0}, 7};
    EXPECT_EQ(Again(text, record, ParsePriorityMode, PacketPriorityMode), again);
  }
  EnableFlagRecord record = {};
  // Only the first field counts, and any nonzero value such as 7 is written as 1. A text of 32
  // characters is refused.
  EXPECT_EQ(Again("7::0", record, ParseEnableFlagText, PacketEnableFlagText), "1");
  EXPECT_EQ(Again("0", record, ParseEnableFlagText, PacketEnableFlagText), "0");
  EXPECT_EQ(Again(std::string(32, '1'), record, ParseEnableFlagText, PacketEnableFlagText), "-1");
}
