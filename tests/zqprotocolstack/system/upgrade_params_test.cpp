#include "zqprotocolstack/system/upgrade_params.h"

#include "zqprotocolstack/check_request.h"

TEST(UpgradeParams, Parameters) {
  UpgradeCheckInfo check;
  Read(Tree(R"({"info":{"OldVersion":"1","NewVersion":"2","State":"Emergency","Progress":3}})"), check);
  EXPECT_EQ(Values(check.OldVersion, check.NewVersion, check.State, check.type, check.Progress), "1 2 0 2 3");
  UpgraderInstallState state;
  Read(Tree(R"({"State":"AppExist","Progress":3,"File":"f"})"), state);
  EXPECT_EQ(Values(state.State, state.Progress, state.File), "13 3 f");

  Json::Value install, url, start;
  Write(install, UpgraderInstallParams{0, "app", 2, 5, {1}});
  EXPECT_EQ(Json::Write(install), Line(R"({"appName":"app","action":"Update","totalLength":5,"reliable":true})"));
  Write(url, UpgraderInstallUrl{0, 3, "u", "app"});
  EXPECT_EQ(Json::Write(url), Line(R"({"action":"updateMainFirmware","urlString":"u","appName":"app"})"));
  UpgradeStartParams params = {.url = "u",
                               .checkType = 1,
                               .checkSum = "s",
                               .spareUrlNum = 1,
                               .spareUrl = {"x"},
                               .upgradeType = 5,
                               .appPackage = "p",
                               .appActivityName = "a",
                               .appReboot = {1}};
  Write(start, params);
  EXPECT_EQ(Json::Write(start),
            Line(R"({"url":"u","spareUrl":["x"],"param":{"checkType":1,"checkSum":"s","upgradeType":""}})"));
  params.HasReboot = params.HasApkInfo = true;
  Write(start, params);
  EXPECT_TRUE(Has(start, R"({"param":{"reboot":false,"apkInfo":{"appPackage":"p","appActivityName":"a",
                             "appReboot":true}}})"));
}
