#include "zqprotocolstack/drones/frames.h"

#include "check.h"

TEST(DroneFrames, Checked) {
  CUAVMessageBuilder builder(0, 9);
  const uint8_t payload[] = {0, 0, 0, 0, 2, 3, 0x51, 4, 3};
  std::memcpy(builder.GetPayload(), payload, sizeof payload);
  builder.Pack();
  const std::string frame("\xfe\x09\x00\xff\x03\x00\x00\x00\x00\x00\x02\x03\x51\x04\x03\xc3\xa5", 17);
  EXPECT_EQ(std::string(reinterpret_cast<const char*>(builder.GetFrame()), size_t(builder.GetFrameLength())), frame);

  const auto parses = [](std::string text) {
    CUAVMessageParser parser;
    return parser.Parse(reinterpret_cast<const uint8_t*>(text.data()), int(text.size()));
  };
  EXPECT_TRUE(parses(frame));
  for (size_t i = 0; i < frame.size(); ++i) {
    std::string damaged = frame;
    damaged[i] ^= 1;
    EXPECT_FALSE(parses(damaged)) << i;
    EXPECT_FALSE(parses(frame.substr(0, i))) << i;
  }
  EXPECT_FALSE(parses(frame + "x"));
}
