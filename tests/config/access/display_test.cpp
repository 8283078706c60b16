#include "config/access/display.h"

#include "config/check_command.h"

TEST(Display, Texts) {
  Buffer<CFG_ACCESS_CONTROL_TEXT_DISPLAY_INFO> r("AccessControlTextDisplay", 1, 0);
  EXPECT_TRUE(r.parse(Reply(R"({"OpenDoorTipType":0})")));
  EXPECT_EQ(Values(r.length, r->emOpenDoorTipType), "1088 1");
  EXPECT_EQ(r.pack(), Line(R"({"OpenDoorTipType":0,"OpenFailed":"","OpenSucceed":""})"));

  Buffer<CFG_ACCESS_OEM_SETTINGS_INFO> oem("AccessOEMSettings");
  EXPECT_TRUE(
      oem.parse(Reply(R"({"OEMData":{"zoneno":"12345678","eGuardArea":"16","eGuardType":"3","goldService":-1}})")));
  EXPECT_EQ(Values(oem->stuOEMData.szZoneNo, oem->stuOEMData.emGuardArea, oem->stuOEMData.emGuardType), "12345 16 0");
  EXPECT_TRUE(Has(Tree(oem.pack())["OEMData"], R"({"goldService":"absent","eGuardArea":"16"})"));
}
