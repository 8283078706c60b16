#include "zqprotocolstack/system/installed_apps.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/records/check_record.h"

TEST(InstalledApps, Control) {
  CReqGetInstalledAppInfo get;
  EXPECT_EQ(Call(get), "installManager.getInstallProcInfo null\n");
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"ListInfo":)" +
                               ListOf(20, R"({"AppName":"a","Version":"b","Extend":"c","AppID":4,"DebugState":"disable",
                   "RunState":"error","Caps":{"ShowWebConsole":true,"ShowPerformance":false,"ShowDebug":true}})") +
                               "}}"));
  const NET_INSTALLED_APP_INFO& r = get.m_stuOut.ListInfo[15];
  EXPECT_EQ(Values(get.m_stuOut.ListInfoNum, r.AppName, r.Version, r.Extend, r.AppID, r.DebugState, r.RunState,
                   r.ShowWebConsole, r.ShowPerformance, r.ShowDebug),
            "16 a b c 4 2 3 1 0 1");
  EXPECT_EQ(get.Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);
  const std::string app = Line(R"({"appid":4,"appname":"a"})");
  EXPECT_EQ(Call<CReqStartApp>({0, 4, "a"}), "installManager.start " + app);
  EXPECT_EQ(Call<CReqStopApp>({0, 4, "a"}), "installManager.stop " + app);
  EXPECT_EQ(Call<CReqRemoveApp>({0, 4, "a"}), "installManager.remove " + app);
}

TEST(InstalledApps, Command) {
  NET_APP_UPGRADE_DATA data = {"a", "b", "c", "d"};
  CReqSendCmdToApp send;
  send.SetRequest({}, {0, 0, &data, "id"});
  EXPECT_EQ(Call(send), "installManager.sendCmd2App " + Line(R"({"Type":"","Uuid":"id"})"));
  const char reply[] = R"({"result":true,"params":{"Type":"UpgradeCustom"}})";
  EXPECT_EQ(send.Deserialize(reply, 0), ERR_DATA_INVALID);
  send.m_stuIn.Type = 1;
  EXPECT_EQ(Call(send), "installManager.sendCmd2App " + Line(R"({"Data":{"AppName":"a","Md5Sum":"d","Uri":"b",
                                                                 "Version":"c"},"Type":"UpgradeCustom","Uuid":"id"})"));
  EXPECT_TRUE(Accepts(send, reply));
}

TEST(InstalledApps, Platform) {
  Parsed<NET_OUT_PLATFORM_CAPS> r(R"({"Platform":"a","Version":{"YurnOs":"b","YurnSdk":"c","SocSdk":"d"},
      "Memory":{"System":{"Total":5000000000,"Free":2},"Intelli":{"Total":3,"Free":4}},"Flash":{"Total":5,"Free":6},
      "WorkCaps":{"Total":7.5,"Free":8.5},"Network":{"Type":"EVDO","Spec":9}})");
  EXPECT_EQ(Values(r->Platform, r->YurnOs, r->YurnSdk, r->SocSdk, r->SystemMemory.Total, r->SystemMemory.Free,
                   r->IntelliMemory.Total, r->IntelliMemory.Free, r->Flash.Total, r->Flash.Free, r->WorkCapsTotal,
                   r->WorkCapsFree, r->NetworkType, r->NetworkSpec),
            "a b c d 5000000000 2 3 4 5 6 7.5 8.5 14 9");
  Parsed<NET_OUT_APP_LIST_CAPS> list(R"({"ListCap":[{"AppName":"a","Class":["b","c"]}]})");
  EXPECT_EQ(Values(list->ListCapNum, list->ListCap[0].AppName, list->ListCap[0].ClassNum, list->ListCap[0].Class[1]),
            "1 a 2 c");
  EXPECT_TRUE(Parsed<AppSupportCaps>(R"({"Support":true})")->Support);
}
