/*
 * Checks the filter sent for the online log backup and the reading of its notices.
 */
#include "zqprotocolstack/logs/log_backup.h"

#include "zqprotocolstack/check_request.h"

TEST(LogBackup, Backup) {
  // Type 7 is "Log.Clear". Level -1 means no level and is left out, while 0 below is sent.
  EXPECT_EQ(Call<CReqAttachLogOnlineBackUp>({32, 7, -1, {}}),
            "LogOnlineBackup.attach " + Line(R"({"Filter":{"Type":"Log.Clear"}})"));
  EXPECT_EQ(Call<CReqDetachOnlineBackUp>({{32, 200, 0, {}}, 5}),
            "LogOnlineBackup.detach " + Line(R"({"Filter":{"Type":"All","Level":0},"SID":5})"));
  CReqLogOnlineBackUpNotify notice;
  LogOnlineBackupRecord* records = nullptr;
  int32_t count = 0;
  // Before a notice arrives there is nothing to hand out.
  EXPECT_FALSE(notice.GetNotifyInfo(&records, &count));
  EXPECT_TRUE(
      Accepts(notice, R"({"method":"client.notifyLogOnlineBackup","params":{"Info":[{"User":"u","Time":1704164645,
      "Type":"File","Level":2,"Detail":"d"},{}]}})"));
  EXPECT_TRUE(notice.GetNotifyInfo(&records, &count));
  EXPECT_EQ(
      Values(count, records[0].User, records[0].Time.Second, records[0].LogType, records[0].Level, records[0].Detail),
      "2 u 5 5 2 \"d\"\n");
  // The method name is matched with its case.
  EXPECT_EQ(notice.Deserialize(R"({"method":"client.notifylogonlinebackup","params":{"Info":[]}})", 0),
            ERR_DATA_INVALID);
}
