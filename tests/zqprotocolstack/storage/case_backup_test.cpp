#include "zqprotocolstack/storage/case_backup.h"

#include "zqprotocolstack/check_request.h"

TEST(CaseBackup, Conditions) {
  CReqCaseBackUpSessionAttach attach;
  EXPECT_EQ(Call(attach), "CaseBackup.attach null\n");

  const std::string text = R"({"Condition":{"Channels":[4,5],"StartTime":"2024-01-05 03:04:05",
      "EndTime":"2024-01-06 00:00:00","FileType":["dav","txt"],"CaseNo":"c","InquestInfo":[{"Title":"t","Text":")" +
                           std::string(300, 'x') + R"("}]},"Mode":{"BackupMode":"Cycle","DeviceName":["d","e"],
      "Pack":"VODE","ExtraFile":true,"DataCheck":true}})";
  const auto r = std::make_unique<CaseBackupCondition>();
  Read(Tree(text), *r);
  EXPECT_EQ(Values(r->ChannelsNum, r->FileType[1], r->BackupMode, r->Pack), "2 3 2 1");
  Json::Value again;
  Write(again, *r);
  EXPECT_EQ(Json::Write(again), Line(text));
}

TEST(CaseBackup, States) {
  CaseBackupAttachResult result;
  Read(Tree(R"({"ErrorCode":"DeviceBusy"})"), result);
  EXPECT_EQ(result.ErrorCode, 4);
  const auto r = std::make_unique<CaseBackupState>();
  Read(Tree(R"({"BackupRetState":{"State":"ChangeDisk","ErrorCode":"SpaceFull"},"BackupFileInfo":{"FileCount":1,
      "CurFileNum":2,"FileTotalLengthH":1,"FileTotalLengthL":5,"CurBackupTotalLengthL":6,
      "CurBackupFileTotalLengthL":7,"CurBackupFileLengthL":4294967295},"DeviceInfo":)" +
            ListOf(10, R"({"Device":{"DeviceId":1,"DeviceName":"d","TotalSpace":2,"RemainSpace":3,"State":"Init",
      "ErrorCode":"Normal"}})") +
            "}"),
       *r);
  const CaseBackupDevice& d = r->DeviceInfo[7];
  EXPECT_EQ(Values(r->State, r->ErrorCode, r->FileCount, r->CurFileNum, r->FileTotalLength, r->CurBackupTotalLength,
                   r->CurBackupFileTotalLength, r->CurBackupFileLength, r->DeviceInfoNum),
            "5 2 1 2 4294967301 6 7 4294967295 8");
  EXPECT_EQ(Values(d.DeviceId, d.DeviceName, d.TotalSpace, d.RemainSpace, d.State, d.ErrorCode), "1 d 2 3 1 1");
}
