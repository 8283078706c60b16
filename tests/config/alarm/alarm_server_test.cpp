#include "config/alarm/alarm_server.h"

#include "config/check_command.h"

TEST(AlarmServer, ReadAndWritten) {
  const struct {
    const char *command, *sent, *back;
  } cases[] = {
      {"AlarmServer",
       R"({"ReportTime":"8:5:30","BackupAlarmServers":[{"Port":5}],"MultiServer":[{"MaxBufferSize":0}]})",
       R"({"ReportTime":"08:05:30","MaxBufferSize":"absent"})"},
      {"AlarmServer", R"({"ReportTime":"0830"})", R"({"ReportTime":"08:00:00","BackupAlarmServers":"absent"})"},
      {"PSTNAlarmServer", R"({"Servers":[],"Rule":"DoubleMix"})", R"({"Servers":"absent","Rule":"DoubleMix"})"},
      {"PSTNAlarmServer", R"({"Servers":[],"Rule":"doublemix"})", R"({"Rule":""})"},
  };
  for (const auto& c : cases) EXPECT_TRUE(Has(Echo(c.command, c.sent), c.back)) << c.command << c.sent;
  const char* modes = R"({"Servers":[{"Mode":"dtmf 10/s","Protocol":"x"}]})";
  EXPECT_TRUE(Has(Echo("PSTNAlarmServer", modes)["Servers"][0], R"({"Mode":"DTMF 10/S","Protocol":""})"));
}

TEST(AlarmServer, ReadingClearsTheRecord) {
  Buffer<AlarmServerConfig> r("AlarmServer");
  EXPECT_TRUE(r.parse(Reply(R"({"BackupAlarmServers":)" + ListOf(10, R"({"Port":5})") + "}")));
  EXPECT_EQ(Values(r->BackupAlarmServerCount, r->Backup[7].Port, r->Main.Port), "8 5 0");
  EXPECT_TRUE(r.parse(Reply("null")));
  EXPECT_EQ(Values(r.length, r->BackupAlarmServerCount), "4748 0");
}

TEST(PSTNAlarmServer, NeedsServers) {
  Buffer<PSTNAlarmServerConfig> r("PSTNAlarmServer");
  EXPECT_FALSE(r.parse(Reply(R"({"Enable":true})")));
  EXPECT_EQ(Values(r.length, r->Enable.value), "-1 1431655765");  // unchanged
}
