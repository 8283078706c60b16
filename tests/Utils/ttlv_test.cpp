#include "Utils/ttlv.h"

#include "check.h"

using namespace std::string_literals;

TEST(Ttlv, WritesItems) {
  const struct {
    uint16_t tag;
    uint8_t type;
    const char* value;
    uint16_t length;
    std::string written;
  } cases[] = {
      {0x123, 5, "\4\3\2\1", 0, "\x23\x51\4\3\2\1"},
      {0, 3, "\4\3\2\1", 9, "\4\3"},
      {1, 1, "\4\3\2\1", 9, "\1\x10\4"},
      {2, 11, "abc", 3, "\2\xb0\3\0abc"s},
      {2, 11, nullptr, 7, "\2\xb0\7\0-------"s},
  };
  for (const auto& c : cases) {
    std::string buffer(20, '-');
    uint8_t* const begin = reinterpret_cast<uint8_t*>(buffer.data());
    uint8_t* cursor = begin;
    uint16_t total = 12;
    TTLVAppendItem(cursor, &total, c.tag, c.type, c.value, c.length);
    EXPECT_EQ(cursor - begin, total - 12);
    EXPECT_EQ(buffer.substr(0, total - 12), c.written);
    EXPECT_EQ(buffer.substr(total - 12), std::string(32 - total, '-'));
  }
}

TEST(Ttlv, ReadsFrames) {
  const struct {
    std::string body;
    int sent;  // the length in the head
    std::string found;
  } cases[] = {
      {"\1\x30\xe9\3"s, 4, "0 0 1001 0 - -"},
      {"\1\x30\xe9\3"s, 5, "1 4 0 0 - -"},
      {"\3\xb0\2\0ab\4\x50\1\2\0\0\5\x10x\6\xd0\1\0c"s, 20, "0 0 0 513 ab c"},
      {"\1\x10\7\2\xd0\3\0abc\3\xb0\1\0a"s, 15, "0 8 7 0 - -"},  // stops at tag 2, whose value isn't read
      {"\1\x10\7\2\x10x\3\xb0\1\0a"s, 11, "0 5 7 0 - -"},
      {"\1\x10\7\1\x20\5\5"s, 7, "0 4 7 0 - -"},      // no such type
      {"\1\x10\7\3\xb0\4\0abc"s, 10, "0 7 7 0 - -"},  // cut off
      {"\1\x10\7\3\xb0\4"s, 6, "0 3 7 0 - -"},
      {"\4\x10\7"s, 3, "0 0 0 7 - -"},  // shorter than the number
      {"", 0, "0 0 0 0 - -"},
  };
  for (const auto& c : cases) {
    const std::string frame = "ZIRE * 1\r\n\r\n\1\xd0" + std::string{char(c.sent), 0} + c.body;
    // A copy on the heap, without a terminator: the sanitizer notices reads beyond its end.
    const std::vector<uint8_t> bytes(frame.begin(), frame.end());
    EXPECT_EQ(TTLVFrameLength(bytes.data(), bytes.size()), c.sent > int(c.body.size()) ? 0 : frame.size());
    uint16_t length = bytes.size(), number = 0, length3 = 1, length6 = 1;
    uint32_t id = 0;
    const uint8_t none = '-', *bytes3 = &none, *bytes6 = &none;
    const int result = TTLVParseFrame(bytes.data(), length, number, id, bytes3, length3, bytes6, length6);
    EXPECT_EQ(Values(result, length, number, id, std::string(bytes3, bytes3 + length3),
                     std::string(bytes6, bytes6 + length6)),
              c.found);
  }
  std::vector<uint8_t> longest(0x10010, 0xff);
  EXPECT_EQ(TTLVFrameLength(longest.data(), longest.size()), 0);
  EXPECT_EQ(TTLVFrameLength(longest.data(), 15), 0);
}

TEST(Ttlv, MakesDeviceIds) {
  const struct {
    const char* mac;
    uint16_t size;
    const char* id;
  } cases[] = {{"3c:EF:8c:01:02:03", 40, "xj:mac:3cEF8c010203"},
               {"3c-EF-8c-01-02-03", 40, "xj:mac:3c-EF-8c-01-02-03"},
               {"3c:EF:8c:01:02:03:04:05:06", 40, "xj:mac:3cEF8c010203040"},
               {"3c:EF", 8, "xj:mac:"},
               {"3c:EF", 4, "xj:"}};
  for (const auto& c : cases) {
    char id[40];
    EXPECT_EQ(MakeMacDeviceId(c.mac, id, c.size), 0);
    EXPECT_STREQ(id, c.id);
  }
  char id[4];
  EXPECT_EQ(Values(MakeMacDeviceId(nullptr, id, 4), MakeMacDeviceId("", nullptr, 4), MakeMacDeviceId("", id, 0)),
            "1 1 1");
}
