#include "config/device/regional.h"

#include "config/check_command.h"

TEST(Regional, Language) {
  const std::tuple<const char*, int, const char*> names[] = {{R"("german")", 8, "\"German\"\n"},
                                                             {R"("INDONESIAN")", 43, "\"Indonesia\"\n"},
                                                             {R"("Hindi")", 50, "\"Hindi\"\n"},
                                                             {R"("Klingon")", 0, "\"English\"\n"}};
  for (const auto& [table, code, text] : names) {
    Buffer<CFG_LANGUAGE_INFO> r("Language", 1, 0);
    r->dwSize = sizeof *r.operator->();
    EXPECT_TRUE(r.parse(Reply(table)));
    EXPECT_EQ(Values(r.length, r->emLanguage), Values(8, code)) << table;
    EXPECT_EQ(r.pack(), text);
    r->emLanguage = 56;
    EXPECT_EQ(r.pack(), "null\n");
    EXPECT_FALSE(r.parse(Reply("8")));
    EXPECT_FALSE(r.parse(Reply("{}")));
    EXPECT_TRUE(r.parse(Reply("null")));
    EXPECT_EQ(r.length, 0);
  }
}

TEST(Regional, EventLanguages) {
  const char* const names = R"({"AllLanguages":["Hindi","German"],"CurrLanguage":"Hindi"})";
  EXPECT_EQ(Json::Write(Echo("AppEventLanguage", names)), Line(names));
}

TEST(Regional, LocalesOfAnOlderCaller) {
  Buffer<CFG_LOCALES_INFO> r("Locales");
  r->dwSize = 36;
  EXPECT_TRUE(r.parse(Reply(R"({"TimeFormat":"yyyy","WorkDay":383,"DSTStart":{"Month":3}})")));
  EXPECT_EQ(Values(r.length, r->szTimeFormat, int(r->ucWorkDay)), "36 yyyy 85");
  r->dwSize = r->stuDSTStart.dwSize = r->stuDSTEnd.dwSize = 28;
  r->dwSize = 104;
  EXPECT_TRUE(r.parse(Reply(R"({"WorkDay":383,"DSTStart":{"Month":3}})")));
  EXPECT_EQ(Values(r->ucWorkDay, r->stuDSTStart.nMonth), "127 3");
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"WorkDay":127,"DSTEnable":false,"DSTStart":{"Month":3,"Day":0}})"));
}

TEST(Regional, NTP) {
  Buffer<CFG_NTP_INFO> r("NTP");
  EXPECT_TRUE(r.parse(Reply("{}")));
  EXPECT_EQ(Values(r.length, r->nPort), Values(1464, 0x55555555));  // missing members keep their old values
  EXPECT_FALSE(r.parse(Reply("null")));
  EXPECT_TRUE(r.parse(Reply("{\"ServerList\":" + ListOf(6, R"({"Port":123})") + R"(,"Port":5,"Address":"a"})")));
  EXPECT_EQ(Values(uint32_t(r->nServerCount), r->stuServers[3].nPort, r->nPort, r->szAddress), "4 123 5 a");
  r->nServerCount.value = -1;
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"ServerList":"absent","Port":5})"));
  r.size = 1463;
  EXPECT_EQ(r.pack(), "failed");
}

TEST(Regional, WorkTime) {
  Buffer<WorkTimeInfo> r("WorkTime");
  EXPECT_TRUE(r.parse(Reply(R"({"Enable":true,"WorkTimeEnd":"17:30:05","OutTimeStart":-4})")));
  EXPECT_EQ(Values(r->Enable, r->WorkTimeEnd.Minute, r->OutTimeStart), "1 30 0");
  r->Enable.value = 2;
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"Enable":false,"WorkTimeStart":"00:00:00","WorkTimeEnd":"17:30:05"})"));
}
