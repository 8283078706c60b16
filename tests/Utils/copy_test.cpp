/*
 * Checks the bounded copy helpers, which differ in whether they end the text with a zero, pad the
 * rest or return a count.
 */
#include "Utils/copy.h"

#include <algorithm>

#include "check.h"

TEST(Copies, EndWithTheBuffer) {
  const std::string dots(8, '.');
  // Shows each written zero as '0' over a background of dots, so untouched bytes remain visible.
  const auto with = [&](auto copy) {
    std::string to = dots;
    const int n = copy(to.data());
    std::replace(to.begin(), to.end(), '\0', '0');
    return to + " " + std::to_string(n);
  };
  EXPECT_EQ(with([](char* to) { return SafeStrCopy("abcdef", to, 4), 0; }), "abc0.... 0");
  EXPECT_EQ(with([](char* to) { return SafeStrCopy("a", to, 4), 0; }), "a000.... 0");
  EXPECT_EQ(with([](char* to) { return SafeStrCopy("a", to, 1), 0; }), "0....... 0");
  EXPECT_EQ(with([](char* to) { return SafeStrCopy(nullptr, to, 4), 0; }), "........ 0");
  EXPECT_EQ(with([](char* to) { return StringToBuffer("abcdef", to, 4), 0; }), "abc0.... 0");
  // Copies at most one byte less than the buffer holds and adds no terminating zero.
  EXPECT_EQ(with([](char* to) { return StrCopyBounded("abcdefghij", 10, to, 4); }), "abc..... 3");
  EXPECT_EQ(with([](char* to) { return StrCopyBounded("a", 3, to, 8); }), "a00..... 3");
  EXPECT_EQ(with([](char* to) { return StrCopyBounded("a", 0, to, 8); }), "........ 0");
  EXPECT_EQ(with([](char* to) { return MemCopyBounded("abcdefgh", 8, to, 8); }), "abcdefg. 7");
  EXPECT_EQ(with([](char* to) { return CopyMin("abcde", 5, to, 3), 0; }), "abc..... 0");
  EXPECT_EQ(with([](char* to) { return CopyMin("abcde", -1, to, 3), 0; }), "........ 0");
  // The ranges overlap: copying byte by byte from the front spreads the first 'a' over all four
  // places.
  EXPECT_EQ(with([](char* to) { return to[0] = 'a', CopyBytes(to + 1, to, 3), 0; }), "aaaa.... 0");
}
