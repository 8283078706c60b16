#include "config/device/ips_server.h"

#include "config/check_command.h"

TEST(IpsServer, NamesKeepTheirPlaces) {
  Buffer<CFG_IPS_SERVER_INFO> r("IpsServer");
  EXPECT_TRUE(r.parse(R"({"IpsServer":{"SupportServer":["CMS",null,"DMS"],"Svr":{"SS":{"Status":300}}}})"));
  EXPECT_EQ(Values(r.length, r->nSupportServerNum, r->szSupportServer[1], r->szSupportServer[2], r->byStatusSS),
            "4124 2  DMS 44");
}

TEST(IpsServer, Machine) {
  Buffer<CFG_DEVICE_STATUS_INFO> r("DeviceStatus");
  EXPECT_TRUE(r.parse(R"({"DeviceStatus":{"FAN":[{"RotatoSpeed":5},{},{"RotatoSpeed":6}],"Power":[{"Status":257}]}})"));
  EXPECT_EQ(Values(r.length, r->nFANNum, r->nFANRotatoSpeed[2], r->byPowerStatus[0]), "84 2 6 1");
}
