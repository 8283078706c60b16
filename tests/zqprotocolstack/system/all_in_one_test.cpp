#include "zqprotocolstack/system/all_in_one.h"

#include "zqprotocolstack/check_request.h"

TEST(AllInOne, Files) {
  CReqAIOManagerAttachFileproc attach;
  CReqAIOManagerDetachFileproc detach;
  attach.SetRequestInfo({5, 3, 0});
  detach.SetRequestInfo({5, 4, 0});
  EXPECT_EQ(Call(attach), "AIOManager.attachFileproc " + Line(R"({"proc":5})"));
  EXPECT_EQ(Call(detach), "AIOManager.detachFileproc " + Line(R"({"proc":5})"));

  CReqNotifyAIOFile notify;
  const struct {
    const char *info, *read;
  } cases[] = {{R"({"status":"Uploading","type":"upApp","length":9})", "2 2 9"},
               {R"({"status":"begin","type":""})", "0 0 0"}};
  for (const auto& c : cases) {
    EXPECT_TRUE(Accepts(notify, std::string(R"({"method":"client.notifyAIOFile","params":{"info":)") + c.info + "}}"));
    EXPECT_EQ(Values(notify.m_stuOut.status, notify.m_stuOut.type, notify.m_stuOut.length), c.read) << c.info;
  }

  EXPECT_EQ(Call<CReqAIOManagerUpload>({{.text = "a", .length = 8, .type = 1}, 3}),
            "AIOManager.uploadFile " + Line(R"({"length":8,"status":"End","type":"upSystem"})"));
  EXPECT_EQ(Call<CReqAIOManagerUpload>({{.text = "a"}, 4}), "AIOManager.uploadFile " + Line(R"({"length":0})"));
  CReqAIOManagerUpload none;
  none.m_stuIn = {{.text = ""}, 1};
  int length = 5;
  EXPECT_FALSE(none.Serialize(&length));
}

TEST(AllInOne, Screen) {
  EXPECT_EQ(Call<CReqAIOManagerControlAndroidAdb>({0, {5}}), "AIOManager.androidAdb " + Line(R"({"Enable":true})"));
  EXPECT_EQ(Call<CReqAIOManagersetAdvert>({0, 2, 5, 3}),
            "AIOManager.setAdvert " + Line(R"({"action":"stop","speed":5,"Position":"bottom"})"));
  EXPECT_EQ(Call<CReqAIOManagersetAdvert>({0, 0, 5, 4}), "AIOManager.setAdvert " + Line(R"({"speed":5})"));
  CReqAIOManagerScreen screen;
  EXPECT_EQ(Call(screen), "AIOManager.screen null\n");
  EXPECT_TRUE(Accepts(screen, R"({"result":true,"params":{"name":"s"}})"));
  EXPECT_EQ(Values(screen.m_stuOut.dwSize, screen.m_stuOut.name), "260 s");
}
