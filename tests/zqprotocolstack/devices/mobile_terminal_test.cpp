#include "zqprotocolstack/devices/mobile_terminal.h"

#include "zqprotocolstack/check_request.h"

TEST(MobileTerminal, States) {
  CReqQueryMPTStatus query;
  NET_MPT_STATUS status = {8, 9};
  EXPECT_NE(query.GetMPTStatus(&status), 0);
  const struct {
    uint32_t type;
    const char *name, *sent;
    int32_t status;
  } cases[] = {{1, "MPTBase", "on", 0}, {2, "ExtCamera", "Abnormal", 2}, {3, "NetConnection", "MPTBase", 4}};
  for (const auto& c : cases) {
    query.SetRequest({}, c.type);
    EXPECT_EQ(Call(query), "MPTStatus.getStatus " + Line(std::string(R"({"name":")") + c.name + "\"}"));
    EXPECT_TRUE(Accepts(query, std::string(R"({"result":true,"params":{"status":")") + c.sent + "\"}}"));
    EXPECT_EQ(query.GetMPTStatus(&status), 0);
    EXPECT_EQ(status.status, c.status) << c.name;
  }
  EXPECT_NE(query.GetMPTStatus(nullptr), 0);
  query.SetRequest({}, 5);
  EXPECT_EQ(Call(query), "MPTStatus.getStatus " + Line(R"({"name":""})"));
}
