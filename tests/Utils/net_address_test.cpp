#include "Utils/net_address.h"

#include "Utils/hex.h"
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

static std::string Hex(const uint8_t* bytes) {
  return BytesToHex(std::string(reinterpret_cast<const char*>(bytes), 16));
}

TEST(NetAddress, ReadsIPv6) {
  const struct {
    const char *text, *bytes, *mask = "";
  } cases[] = {
      {"FE80::1/64", "FE800000000000000000000000000001", "FFFFFFFFFFFFFFFF0000000000000000"},
      {"1::/9", "00010000000000000000000000000000", "FF800000000000000000000000000000"},
      {":::", "00000000000000000000000000000000"},
      {"1:2:3:4:5:6:7:abcd", "0001000200030004000500060007ABCD"},
      {"::2:3:4:5:6:7:8", "00000002000300040005000600070008"},
  };
  for (const auto& c : cases) {
    uint8_t bytes[16], mask[16];
    ASSERT_TRUE(ParseIPv6Address(c.text, bytes, mask)) << c.text;
    EXPECT_EQ(Hex(bytes), c.bytes);
    EXPECT_EQ(*c.mask ? Hex(mask) : "", c.mask);
  }
  uint8_t bytes[16], mask[16];
  EXPECT_TRUE(ParseIPv6Address("::/129", bytes, nullptr));
  for (const char* bad : {"::/129", "1:2", "1:2:3:4:5:6:7:8:9", "1::2::3", "12345::", "::1.2.3.4", "::-1", ""})
    EXPECT_FALSE(ParseIPv6Address(bad, bytes, mask)) << bad;
}

TEST(NetAddress, WritesIPv6) {
  const struct {
    const char *address, *mask, *text;
  } cases[] = {{"2001:db8::ff00:42:8329", nullptr, "2001:0db8::ff00:0042:8329"},
               {"::", "::/128", "::/128"},
               {"1::", "::/65", "0001::/65"},
               {"::1:0:0:2", nullptr, "::0001:0000:0000:0002"},
               {"1:2:3:4:5:6:7:8", nullptr, "0001:0002:0003:0004:0005:0006:0007:0008"}};
  for (const auto& c : cases) {
    uint8_t bytes[16], mask[16], unused[16];
    ASSERT_TRUE(ParseIPv6Address(c.address, bytes, nullptr));
    ASSERT_TRUE(ParseIPv6Address(c.mask ? c.mask : "::/0", unused, mask));
    std::string text(std::strlen(c.text) + 1, 'x');
    EXPECT_TRUE(FormatIPv6Address(bytes, c.mask ? mask : nullptr, text.data(), text.size()));
    EXPECT_STREQ(text.c_str(), c.text);
    EXPECT_FALSE(FormatIPv6Address(bytes, c.mask ? mask : nullptr, text.data(), text.size() - 1));
    EXPECT_STREQ(text.c_str(), "");
  }
}

TEST(NetAddress, KnowsInterfacesAndMakers) {
  uint8_t mac[6] = {1};
  EXPECT_EQ(GetLocalMacAddress(mac, "127.0.0.1"), 0);
  EXPECT_EQ(mac[0], 0);
  EXPECT_EQ(GetLocalMacAddress(mac, "127.0.0.10"), -1);
  EXPECT_EQ(Values(IsHoneywellDevice("00:1F:55:01:02:03", 0), IsHoneywellDevice(nullptr, 95),
                   IsHoneywellDevice("00:1F:56:01:02:03", 0), IsHoneywellDevice("00:1F", 0)),
            "1 1 0 0");
  EXPECT_FALSE(TextStartsWith("00:1F:55", "00:1f:55", true));
  EXPECT_EQ(Values(IsIPv6Address("::1"), IsIPv6Address("127.0.0.1"), IsIPv6Address(nullptr)), "1 0 0");
}
