/*
 * Covers the log requests together: starting a search, fetching pages of ordinary and thermal
 * logs, exporting, and backup notices. A page goes into an array the test provides through
 * m_stuOut before the reply is read, whereas backup records are fetched from the notice by
 * GetNotifyInfo. The same reply serves both kinds of search, which shows where they read it
 * differently.
 */
#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/logs/device_log.h"
#include "zqprotocolstack/logs/log_backup.h"
#include "zqprotocolstack/logs/thermal_log.h"

constexpr DateTime Start = {2024, 1, 2, 3, 4, 5}, End = {2024, 1, 2, 3, 4, 6};
static const std::string Times = R"("StartTime":"2024-01-02 03:04:05","EndTime":"2024-01-02 03:04:06")";

TEST(Logs, Conditions) {
  const std::string start = "log.startFind ";
  // Cases in order: Type alone as a list of one; an end without a start, where neither time is
  // sent and "all" leaves out the types; two Types that replace Type, with times in UTC form; and
  // an empty condition, which still sends one empty type.
  const std::pair<LogQueryCondition, std::string> cases[] = {
      {{.StartTime = Start, .EndTime = End, .Type = "System", .StartNo = 2, .UseTypes = {1}, .Order = 2},
       Times + R"(,"Types":["System"],"StartNo":2,"Order":"Descent")"},
      {{.EndTime = End, .Type = "all", .UseTypes = {2}, .TypesNum = 2, .Order = 3}, R"("Order":"")"},
      {{.Type = "System",
        .UseTypes = {1},
        .TypesNum = 2,
        .Types = {"a", "b"},
        .UseRealUTC = {1},
        .StartTimeRealUTC = Start,
        .EndTimeRealUTC = End},
       R"("Types":["a","b"],"StartTimeRealUTC":"2024-01-02T03:04:05Z","EndTimeRealUTC":"2024-01-02T03:04:06Z")"},
      {{}, R"("Types":[""])"}};
  for (const auto& [condition, expected] : cases)
    EXPECT_EQ(Call<CReqQueryLogStart>(condition), start + Line(R"({"condition":{"Translate":true,)" + expected + "}}"));

  EXPECT_EQ(Call<CReqStartFindThermLog>({56, 9, Start, End}),
            start + Line(R"({"condition":{"Types":["Temperature"],)" + Times + "}}"));
  EXPECT_EQ(Call<CReqStartFindThermLog>({56, 10, {}, End}), start + Line("null"));
}

TEST(Logs, Pages) {
  const std::string reply =
      R"({"result":true,"params":{"items":[{"Time":"2024-01-02 03:04:05","User":"u","Type":"Laser",
      "Detail":{"a":1},"TimeRealUTC":"2024-01-02T03:04:06Z"},{"Type":"laser","Detail":"d"},{}]}})";
  CReqQueryLog find;
  find.SetRequest({}, {7, 3});
  EXPECT_EQ(Call(find), "log.doFind " + Line(R"({"token":7,"count":3})"));
  const auto items = std::make_unique<LogItem[]>(2);
  // Space for two items, so the third in the reply is dropped and nRetNum is 2.
  find.m_stuOut = {24, 2, items.get(), 0};
  EXPECT_TRUE(Accepts(find, reply));
  // Detail is kept as JSON text: an object is written out in styled form, and the string d keeps
  // its quotes and gains a line end.
  EXPECT_EQ(Values(find.m_stuOut.nRetNum, items[0].Time.Second, items[0].User, items[0].Type,
                   items[0].TimeRealUTC.Second, items[0].stuDetail.Detail, items[1].stuDetail.Detail),
            "2 5 u Laser 6 " + Tree(R"({"a":1})").toStyledString() + " \"d\"\n");
  // An object in place of the list is an error, but a reply without params is an empty page and
  // resets nRetNum to 0.
  EXPECT_EQ(find.Deserialize(R"({"result":true,"params":{"items":{"a":1}}})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(find.Deserialize(R"({"result":true})", 0), 0);
  EXPECT_EQ(find.m_stuOut.nRetNum, 0);

  CReqDoSeekFindThermLog seek;
  seek.SetRequest({}, {{16, 5, 3, 0}, 7});
  // Unlike doFind, the seek also sends an offset, here 5, from the same structure as the count.
  EXPECT_EQ(Call(seek), "log.doSeekFind " + Line(R"({"token":7,"count":3,"offset":5})"));
  const auto thermal = std::make_unique<ThermLogItem[]>(2);
  seek.m_stuOut = {24, 2, thermal.get(), 0};
  EXPECT_TRUE(Accepts(seek, reply));
  // Thermal types are numbers matched by exact case: "Laser" is 2, but "laser" is unknown and
  // gives -1.
  EXPECT_EQ(Values(seek.m_stuOut.nRetNum, thermal[0].Time.Second, thermal[0].Type, thermal[1].Type, thermal[1].Detail),
            "2 5 2 -1 \"d\"\n");
  CReqThermLogCount count;
  EXPECT_TRUE(Accepts(count, R"({"result":true,"params":{"count":7}})"));
  EXPECT_EQ(count.m_stuOut.count, 7u);
  // For the count, missing params are an error, unlike for a page.
  EXPECT_EQ(count.Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);
}

TEST(Logs, Others) {
  EXPECT_EQ(Call<CReqThermLogInstance>({}), "log.factory.instance " + Line(R"({"type":"ThermoLog"})"));
  CExportEncrypedLog exported;
  exported.SetRequest({}, {{8, 2}, 7});
  EXPECT_EQ(Call(exported), "log.exportEncrypedLog " + Line(R"({"Token":7,"Condition":{"RequestLength":2}})"));
  EXPECT_TRUE(Accepts(exported, R"({"result":true,"params":{"Info":{"DataLength":9}}})"));
  EXPECT_EQ(exported.m_stuOut.DataLength, 9);
  EXPECT_EQ(Call<CSetLogEncryptKey>({{40, "p"}, 7}),
            "log.setEncryptKey " + Line(R"({"Condition":{"Token":7,"Password":"p"}})"));
}

TEST(Logs, Backup) {
  EXPECT_EQ(Call<CReqAttachLogOnlineBackUp>({32, 7, -1, {}}),
            "LogOnlineBackup.attach " + Line(R"({"Filter":{"Type":"Log.Clear"}})"));
  // A level of 0 is a real level and is sent, in contrast to the -1 above.
  EXPECT_EQ(Call<CReqDetachOnlineBackUp>({{32, 200, 0, {}}, 5}),
            "LogOnlineBackup.detach " + Line(R"({"Filter":{"Type":"All","Level":0},"SID":5})"));
  CReqLogOnlineBackUpNotify notice;
  LogOnlineBackupRecord* records = nullptr;
  int32_t count = 0;
  // The call reports false until a notice has been read, so callers must check it before using
  // records.
  EXPECT_FALSE(notice.GetNotifyInfo(&records, &count));
  EXPECT_TRUE(
      Accepts(notice, R"({"method":"client.notifyLogOnlineBackup","params":{"Info":[{"User":"u","Time":1704164645,
      "Type":"File","Level":2,"Detail":"d"},{}]}})"));
  EXPECT_TRUE(notice.GetNotifyInfo(&records, &count));
  // 1704164645 is 2024-01-02 03:04:05 UTC, hence second 5. The empty second record still counts.
  EXPECT_EQ(
      Values(count, records[0].User, records[0].Time.Second, records[0].LogType, records[0].Level, records[0].Detail),
      "2 u 5 5 2 \"d\"\n");
  EXPECT_EQ(notice.Deserialize(R"({"method":"client.notifylogonlinebackup","params":{"Info":[]}})", 0),
            ERR_DATA_INVALID);
}
