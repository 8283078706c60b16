#include "config/device/wireless.h"

#include "config/check_command.h"

TEST(Wireless, ReadAndWritten) {
  const struct {
    const char *sent, *back;
  } cases[] = {
      {"{}", R"({"WorkMode":"absent","AuthMode":"No","3GFluxTactic":0})"},
      {R"({"WorkMode":"CDMA1x","3GFluxTactic":5})", R"({"WorkMode":"CDMA1x","3GFluxTactic":"absent"})"},
      {R"({"WorkMode":"LTE","AuthMode":"EAP","APN":"cmnet","Day3GFluxTactic":"ByTime"})",
       R"({"WorkMode":"absent","AuthMode":"absent","APN":"cmnet","Day3GFluxTactic":"ByTime"})"},
  };
  for (const auto& c : cases)
    EXPECT_TRUE(Has(Echo("Wireless", std::string(R"({"3G":)") + c.sent + "}")["3G"], c.back)) << c.sent;
}

TEST(Wireless, KeepsWhatIsAbsentButTheLogin) {
  Buffer<WirelessConfig> r("Wireless");
  EXPECT_TRUE(r.parse(Reply("null")));
  EXPECT_EQ(Values(r.length, r->WorkMode, r->DailNumber[0], r->Password), "1420 1431655765 85 ");
  EXPECT_TRUE(r.parse(Reply(R"({"3G":{"APN":"UNINET"}})")));
  EXPECT_EQ(Values(r->WorkMode, r->DailNumber, r->ApnType, r->KeepAlive, r->UserName), "-1  2 1431655765 ");
}
