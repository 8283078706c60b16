/*
 * Checks Base64 in both directions, including sizes, embedded zeros and where decoding stops.
 */
#include "Utils/base64.h"

#include "check.h"

TEST(Base64, EncodesAndDecodes) {
  const struct {
    std::string bytes, text;
  } cases[] = {
      {"", ""}, {"a", "YQ=="}, {"ab", "YWI="}, {"abc", "YWJj"}, {std::string("\xff\x00\xfe\xfb", 4), "/wD++w=="}};
  for (const auto& [bytes, text] : cases) {
    // The size includes the terminating zero, which lets the result be compared as a C string.
    const int32_t size = Base64EncodeLen(int32_t(bytes.size()));
    const std::unique_ptr<char[]> encoded(new char[size]);
    EXPECT_EQ(Base64Encode(encoded.get(), bytes.data(), int32_t(bytes.size())), size);
    EXPECT_EQ(encoded.get(), text);

    const std::unique_ptr<char[]> decoded(new char[Base64DecodeLen(text.c_str())]);
    EXPECT_EQ(Base64Decode(decoded.get(), text.c_str()), int32_t(bytes.size()));
    // Reads one byte past the decoded data, since the decoder adds a zero that its result does not
    // count.
    EXPECT_EQ(std::string(decoded.get(), bytes.size() + 1), bytes + '\0');
  }
}

TEST(Base64, DecodesUpToTheFirstForeignCharacter) {
  char out[16];
  // The newline ends decoding, so the second group is ignored.
  EXPECT_EQ(Base64Decode(out, "YWJj\nYWJj"), 3);
  EXPECT_EQ(Base64Decode(out, "YWJjY"), 3);  // one character is not yet a byte
  EXPECT_EQ(Base64Decode(out, "=YWJj"), 0);
}
