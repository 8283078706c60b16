#include "zqprotocolstack/storage/backup_task.h"

#include "zqprotocolstack/check_request.h"

TEST(BackupTask, Start) {
  EXPECT_EQ(Call<CStartBackupTaskSessionInstance>({4}), "BackupTask.factory.create " + Line(R"({"group":4})"));
  EXPECT_EQ(Call<CStopBackupTaskSessionDestroy>({}), "BackupTask.destroy null\n");
  const auto paths = std::make_unique<BackupTaskPathInfo[]>(2);
  paths[0] = {2, 0, "from", "as"};
  paths[1] = {1, 0, "to", "other"};
  BackupTaskStartInput in = {0, 1, 2, 1, &paths[0], &paths[1], 1, 2, 0, {5}};
  EXPECT_EQ(Call<CStartBackupTask>(in),
            "BackupTask.start " + Line(R"({"info":{"SourceMode":"Combin","TargetMode":"Cycle","Format":"mp4",
                "TakePlayer":true,"Source":[{"Type":"Network","Path":"from","Rename":"as"}],
                "Target":[{"Type":"Network","Path":"to","Rename":"other"}]}})"));
  in.SourceNum = in.TargetNum = 0;
  in.TargetMode = 3;
  EXPECT_EQ(Call<CStartBackupTask>(in), "BackupTask.start " + Line(R"({"info":{"SourceMode":"Combin","TargetMode":"",
                                                                       "Format":"mp4","TakePlayer":true}})"));
  CStartBackupTask none;
  none.m_stuIn.Source = in.Source;
  int length = 5;
  EXPECT_FALSE(none.Serialize(&length));
}

TEST(BackupTask, States) {
  const auto attach = std::make_unique<CAttachBackupTaskState>();
  EXPECT_EQ(Call(*attach), "BackupTask.attachState null\n");
  EXPECT_TRUE(Accepts(*attach, R"({"result":true,"params":{"SID":77}})"));
  const std::string notice = R"({"method":"client.notifyBackupState","params":{"States":)";
  const std::string state = R"({"DeviceName":"d","State":"Pause","Progress":50})";
  EXPECT_EQ(attach->Deserialize((notice + ListOf(5, state) + "}}").c_str(), 0), 0);
  EXPECT_EQ(attach->Deserialize((notice + R"([{},{"State":"pause"}]}})").c_str(), 0), 0);
  const BackupTaskStateList& r = attach->m_stuNotice;
  EXPECT_EQ(Values(r.count, r.States[1].State, r.States[4].State), "2 0 0");
  EXPECT_EQ(attach->m_nSID, 77u);  // notifications have none

  for (const uint32_t object : {0u, 4u}) {
    CDetachBackupTaskState detach;
    detach.SetRequest({5, 3, object}, {77});
    detach.m_nObject = 9;
    EXPECT_TRUE(Has(Tree(Sent(detach)), R"({"params":{"SID":77},"object":)" + std::to_string(object ? 4 : 9) + "}"));
  }
}
