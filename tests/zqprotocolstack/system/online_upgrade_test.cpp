#include "zqprotocolstack/system/online_upgrade.h"

#include "check.h"

TEST(OnlineUpgrade, OnlineUpgrade) {
  const auto check = ReadNew<NET_OUT_ONLINE_UPGRADE_CHECK>(R"({"info":{"State":"Automatic","PackageType":"ptz_heater",
      "OldVersion":"o","NewVersion":"n","Attention":"a","PackageUrl":"u","PackageId":"i","CheckSum":"c",
      "BuildTime":"b"}})");
  EXPECT_EQ(Values(check->emState, check->emPackageType, check->szOldVersion, check->szNewVersion, check->szAttention,
                   check->szPackageUrl, check->szPackageId, check->szCheckSum, check->szBuildTime),
            "4 11 o n a u i c b");
  EXPECT_EQ(Written(NET_IN_ONLINE_UPGRADE_EXECUTE{0, "n", 1, {"ip", 2}, {}, "u", "i", "c"}),
            Line(R"({"NewVersion":"n","way":1,"proxy":{"IP":"ip","Port":2},
      "info":{"PackageUrl":"u","PackageId":"i","CheckSum":"c"}})"));
}
