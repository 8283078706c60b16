#include "zqprotocolstack/display/video_out_windows.h"

#include "zqprotocolstack/check_request.h"

TEST(VideoOutWindows, Texts) {
  CA4VideoOutWindows request;
  request.SetChannel(3);
  EXPECT_EQ(Sent(request), "Channel:3\r\n\r\n");

  const std::string one = "BackboardNum:1\r\nScreenNum:2\r\nWindows:3\r\n",
                    two = "BackboardNum:4\r\nScreenNum:5\r\nWindows:6\r\n";
  const struct {
    std::string reply;
    int error;
    size_t outputs;
  } cases[] = {
      {"VideoOutNum:2\r\n" + one + two, 0, 2},
      {"VideoOutNum:2\r\n" + one, ERR_DATA_INVALID, 0},
      {"VideoOutNum:0\r\n", 0, 0},
      {"VideoOutNum:1" + std::string(64, ' ') + "\r\n" + one, ERR_DATA_INVALID, 0},
      {one, ERR_DATA_INVALID, 0},
      {"VideoOutNum:2\r\n" + one + two, 0, 2},
  };
  for (const auto& c : cases) {
    EXPECT_EQ(request.Deserialize(c.reply.c_str(), 0), c.error) << c.reply;
    EXPECT_EQ(request.m_lstWindows.size(), c.outputs) << c.reply;
  }
  const VideoOutWindowInfo& last = request.m_lstWindows[1];
  EXPECT_EQ(Values(last.dwSize, last.BackboardNum, last.ScreenNum, last.Windows), "16 4 5 6");
  EXPECT_EQ(request.Deserialize(nullptr, 0), ERR_DATA_INVALID);
}
