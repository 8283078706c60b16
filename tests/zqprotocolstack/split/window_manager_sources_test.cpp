#include "zqprotocolstack/split/window_manager_sources.h"

#include "zqprotocolstack/check_request.h"

TEST(WindowManagerSources, SourceNotices) {
  CReqAttachWindowSource attach;
  attach.SetRequest({5, 3}, {2}, 1);
  EXPECT_EQ(Call(attach), "windowManager.attachWindowSource " + Line(R"({"channel":1,"window":2,"proc":5})"));

  CReqNotifyWindowSource notice;
  notice.m_nWindow = -1;
  const std::string text = R"({"method":"client.notifyWindowSource","params":{"list":[{"window":3},{"window":4,"info":
    {"CameraChannel":5,"StartTime":"2024-05-01 10:20:30","Mode":"Replay"}}]}})";
  EXPECT_TRUE(Accepts(notice, text));
  const WindowSourceNotice& r = notice.m_stuOut;
  EXPECT_EQ(Values(r.count, r.list[0].Mode, r.list[1].CameraChannel, r.list[1].StartTime.Second, r.list[1].Mode),
            "2 2 5 30 1");
  notice.m_nWindow = 4;
  EXPECT_TRUE(Accepts(notice, text));
  EXPECT_EQ(Values(r.count, r.list->window, r.list->CameraChannel), "1 4 5");
  notice.m_nWindow = 6;
  EXPECT_TRUE(Accepts(notice, text));
  EXPECT_EQ(Values(r.count, r.list->window, r.list->CameraChannel), "1 6 0");
}
