#include "Utils/ip_address.h"

#include <arpa/inet.h>

#include "check.h"

using DEV_IVIR::IPAddress;

TEST(IPAddress, ReadsNumbersAndNames) {
  const struct {
    const char* text;
    const char* found;  // family, length, scope
  } cases[] = {{"192.168.1.10", "2 16 0"},  {nullptr, "2 16 0"},          {"::1", "10 28 0"}, {"fe80::1%lo", "10 28 1"},
               {"[fe80::1%lo]", "10 28 1"}, {"fe80::1%none", "-1 -1 -1"}, {"1:2", "-1 -1 -1"}};
  for (const auto& c : cases) {
    IPAddress address;
    EXPECT_EQ(IPAddress::tryParse(c.text, htons(80), &address), *c.found != '-');
    EXPECT_EQ(Values(address.family(), address.sockAddrLen(), address.scopeId()), c.found) << c.text;
    EXPECT_EQ(address.sockAddr() == nullptr, *c.found == '-');
  }
  EXPECT_FALSE(IPAddress::tryParse("::1", 0, nullptr));
  EXPECT_EQ(Values(IPAddress::getIpVersion("10.0.0.1", 0), IPAddress::getIpVersion("::1", 0),
                   IPAddress::getIpVersion("localhost", 0),
                   IPAddress::getIpVersion((std::string(63, '0') + ".example").c_str(), 0)),
            "1 2 0 0");
}

TEST(IPAddress, ChangesPortAndAddress) {
  IPAddress address;
  EXPECT_FALSE(address.anySockAddr() || address.sockAddrWithPort(1));
  ASSERT_TRUE(IPAddress::tryParse("10.0.0.1", htons(80), &address));
  const auto* any = reinterpret_cast<const sockaddr_in*>(address.anySockAddr());
  EXPECT_EQ(Values(ntohs(any->sin_port), any->sin_addr.s_addr), "80 0");
  const auto* changed = reinterpret_cast<const sockaddr_in*>(address.sockAddrWithPort(htons(81)));
  EXPECT_EQ(Values(ntohs(changed->sin_port), inet_ntoa(changed->sin_addr)), "81 10.0.0.1");
}
