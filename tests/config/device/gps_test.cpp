#include "config/device/gps.h"

#include "config/check_command.h"

TEST(Gps, BothWays) {
  Buffer<GPSConfigInfo> r("GPS");
  EXPECT_TRUE(r.parse(Reply(ListOf(20, R"({"CurMode":"BEIDOU","SupportModes":["GPS","gps","MIX",1,1,1,1],
      "TransferPlatform":["JTBB"]})"))));
  const GPSModuleInfo& last = r->Modules[15];
  EXPECT_EQ(Values(r->ModuleNum, last.CurMode, last.SupportModesNum, last.SupportModes[1], last.SupportModes[2],
                   last.TransferPlatform[0]),
            "16 2 5 0 4 2");
  r->ModuleNum = 1;
  r->Modules[0].TransferPlatformNum = 0;
  EXPECT_TRUE(Has(Tree(r.pack())[0], R"({"SupportModes":["GPS","","MIX","",""],"TransferPlatform":"absent"})"));
}
