#include "zqprotocolstack/system/discovery.h"

#include "check.h"

TEST(Discovery, Packets) {
  const std::string text = Line(R"({"method":"ZQDiscover.search","params":{"mac":"","uni":1}})");
  EXPECT_EQ(BuildSearchJson(), text);
  std::vector<uint8_t> packet(500, 7);
  const auto bytes = [&] { return std::string(packet.begin(), packet.end()); };
  BuildFramedSearchPacket(packet, 0x12345678);
  EXPECT_EQ(bytes(), std::string("\x20\0\0\0ZQIP\0\0\0\0\0\0\0\0\x49\0\0\0\0\0\0\0\x49\0\0\0\x78\0\0\0", 32) + text);
  BuildSearchProbe(packet);
  EXPECT_EQ(bytes(), std::string("\xa3\1\0\1\0\0\0\0\0\0\0\0\0\0\0\0\2\0\0\0\0\0\0\0\0\0\0\0\0\0\0\0", 32));
  BuildTtlvSearchPacket(packet, 0x12345678);
  EXPECT_EQ(bytes(), std::string("ZIRE * 1\r\n\r\n\x01\xd0\x2a\0\x01\x30\xe9\x03\x03\xb0\x07\0xj:all\0\x04\x50\x78\x56"
                                 "\x34\x12\x02\xd0\x11\0\x01\xc0\x0d\0\xb0\x04\0Net\0\x04\0Svc\0",
                                 58));
}
