/*
 * Decodes base64 from JSON into a buffer of limited room and encodes bytes back into JSON.
 */
#include "Mapping/binary.h"

#include "Mapping/fields.h"
#include "check.h"

TEST(Binary, ReadAndWritten) {
  const struct {
    const char* sent;
    int32_t room;
    const char* found;  // the result, the length and the bytes
  } cases[] = {
      {"\"YWJj\"", 3, "1 3 abcxx"}, {"\"YWJj\"", 2, "0 9 xxxxx"}, {"\"\"", 3, "1 0 xxxxx"},
      {"\"YQ==\"", 5, "1 1 axxxx"}, {"5", 5, "0 9 xxxxx"},        {"\"YWJj\"", 0, "0 9 xxxxx"},
  };
  const Context reading{true}, writing{false};
  for (const auto& c : cases) {
    // The x and the 9 show what a refused call leaves untouched: YWJj is abc, which does not fit
    // into a room of 2.
    char bytes[] = "xxxxx";
    int32_t length = 9;
    const bool good = GetJsonBase64Binary({Tree(c.sent), reading}, bytes, c.room, length);
    EXPECT_EQ(Values(good, length, bytes), c.found) << c.sent;
  }
  Json::Value text;
  // Zero bytes are refused and leave the value null.
  EXPECT_FALSE(SetJsonBase64Binary({&text, writing}, "a", 0));
  EXPECT_TRUE(text.isNull());
  EXPECT_TRUE(SetJsonBase64Binary({&text, writing}, "\0b", 2));
  EXPECT_STREQ(text.asCString(), "AGI=");
}
