#include "zqprotocolstack/system/console.h"

#include "zqprotocolstack/check_request.h"

TEST(Console, Runs) {
  char buffer[100];
  CReqRunConsoleCmdSync run;
  run.SetRequest({}, {260, "ls"}, {24, 100, 0, buffer});
  EXPECT_EQ(Call(run), "console.runCmdSync " + Line(R"({"command":"ls"})"));
  const struct {
    int size, length;
    const char *lines, *text;
  } cases[] = {
      {100, 5, R"(["a","bc"])", "a\nbc"}, {4, 4, R"(["a","bc"])", "a\nb"}, {1, 1, R"(["a"])", ""}, {9, 0, "[]", ""}};
  for (const auto& c : cases) {
    run.m_stuOut.BufSize = c.size;
    EXPECT_TRUE(Accepts(run, R"({"result":true,"params":{"info":{"Data":)" + std::string(c.lines) + "}}}"));
    EXPECT_EQ(Values(run.m_stuOut.RetLen, buffer), Values(c.length, c.text));
  }
  run.m_stuOut.Buf = nullptr;
  EXPECT_FALSE(Accepts(run, R"({"result":true,"params":{}})"));
}

TEST(Console, GathersLines) {
  CReqConsoleAsyncResultAttach attach;
  attach.SetRequest({1, 7, 0}, {"top"});
  EXPECT_EQ(Call(attach), "console.attachAsyncResult " + Line(R"({"proc":7,"cmd":"top"})"));
  for (const char* line : {"x", "y"})
    EXPECT_EQ(attach.Deserialize((R"({"method":"client.notifyConsoleAsyncResult","params":{"info":{"Data":[")" +
                                  std::string(line) + "\"]}}}")
                                     .c_str(),
                                 0),
              0);
  EXPECT_NE(attach.Deserialize(R"({"method":"client.notifyConsoleAsyncResult"})", 0), 0);
  EXPECT_EQ(Values(attach.GetText().Length, attach.GetText().Text), "4 x\ny\n");
  EXPECT_EQ(Call<CReqDetachConsoleAsyncResult>({7, "top"}),
            "console.detachAsyncResult " + Line(R"({"proc":7,"cmd":"top"})"));
}
