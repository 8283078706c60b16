/*
 * Checks the search of a recording for a certain auxiliary frame and the item taken from it.
 * Helpers build frames byte by byte, and each case writes them to a temporary file and reads that
 * back.
 */
#include "zqprotocolstack/security/aux_frames.h"

#include <cstdio>
#include <fstream>
#include <numeric>

#include "check.h"

// Writes the lowest byte first: Number(3, 2) gives the bytes 3 and 0.
static std::string Number(uint32_t n, int bytes) {
  std::string text;
  for (; bytes--; n >>= 8) text += char(n);
  return text;
}
static std::string Frame(int type, int subType, const std::string& body) {
  // The length covers the whole frame: 24 bytes of head, 2 of "ex", the body and 8 of tail, hence
  // 34.
  std::string head = "VODE" + Number(uint32_t(type), 1) + Number(uint32_t(subType), 1) + std::string(6, 'x') +
                     Number(uint32_t(body.size()) + 34, 4) + std::string(6, 'x') + '\2';
  // The checksum is the sum of the 23 bytes before it, cut to one byte. It comes last, at index
  // 23.
  head += char(std::accumulate(head.begin(), head.end(), 0, [](int sum, char c) { return sum + uint8_t(c); }));
  return head + "ex" + body + "vode" + Number(uint32_t(body.size()) + 34, 4);
}
static std::string Items(const std::string& second) {
  return '\1' + Number(3, 2) + "abc" + '\2' + Number(uint32_t(second.size()), 2) + second;
}

TEST(AuxFrames, AreFoundInFiles) {
  const std::string good = Frame(0xf1, 0x16, Items("-data")), path = testing::TempDir() + "aux_frames.dav";
  std::string wrongSum = good, wrongTail = good, tooLong = Frame(0xf1, 0x16, Items("-data"));
  wrongSum[23] ^= 1;
  wrongTail.back() ^= 1;
  // The first item takes six bytes, so its successor's length starts at body offset 7. The head is
  // untouched and its checksum still holds.
  tooLong[24 + 2 + 7] = 100;  // the second item, past the body
  // Damaged frames are skipped and the last good one wins. The lengths of filler put the frame
  // past 3 MiB or across the 2 MiB offset. The leading '-' of an item is not part of the data.
  const struct {
    std::string content, data;
  } cases[] = {
      {good, "data"},
      {"VOVODE" + std::string(100, 'V') + Frame(0xfd, 1, "video") + good, "data"},
      {std::string(3 << 20, 'x') + good, "data"},
      {std::string((2 << 20) - 10, 'x') + good, "data"},
      {wrongSum + wrongTail + tooLong + Frame(0xf1, 0x16, Items("-two")) + Frame(0xf1, 0x16, Items("-other")), "other"},
      {Frame(0xf1, 0x17, Items("-data")), "none"},
      {good.substr(0, good.size() - 1), "none"},
      {"", "none"},
  };
  for (const auto& c : cases) {
    // The temporary stream is closed at the end of the statement, so the content is on disk before
    // it is read.
    std::ofstream(path, std::ios::binary) << c.content;
    std::vector<uint8_t> data;
    EXPECT_EQ(ReadAuxFrameItem(path, data) ? std::string(data.begin(), data.end()) : "none", c.data);
  }
  std::remove(path.c_str());
  std::vector<uint8_t> data;
  EXPECT_FALSE(ReadAuxFrameItem(path, data));
  // A failed read must not create the file.
  EXPECT_FALSE(std::ifstream(path).is_open());
}
