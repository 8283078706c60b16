#include "Utils/net_address.h"

#include "check.h"

TEST(NetAddress, ReadsAndWritesIPv4) {
  const std::pair<const char*, const char*> cases[] = {{"192.168.1.2", "192.168.1.2"},
                                                       {"255.255.255.255", "255.255.255.255"},
                                                       {"300.1.1.1", "44.1.1.1"},
                                                       {"7", "7.0.0.0"},
                                                       {"1.2.3.4.5", "1.2.3.4"}};
  for (const auto& [text, expected] : cases) {
    char buffer[16];
    EXPECT_STREQ(IpToText(TextToIp(text), buffer, sizeof buffer), expected);
  }
  EXPECT_EQ(TextToIp("192.168.1.2"), 0x0201A8C0u);
}
