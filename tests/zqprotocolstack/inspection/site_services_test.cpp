#include "zqprotocolstack/inspection/site_services.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/inspection/detection_levels.h"
#include "zqprotocolstack/inspection/machine.h"
#include "zqprotocolstack/inspection/package_search.h"
#include "zqprotocolstack/inspection/statistics.h"

TEST(SiteServices, Calls) {
  EXPECT_EQ(Call<CReplyRemoteApproval>({0, 1, {5}, "id", "name"}),
            "FinancialCabinetManager.replyRemoteApproval " +
                Line(R"({"ApprovalNo":1,"ApprovalResult":true,"ApproverID":"id","ApproverName":"name"})"));
  EXPECT_EQ(Call<CReqMakeToken>({0, "me", 60}), "TokenManager.makeToken " + Line(R"({"uuid":"me","keepLiveTime":60})"));
  EXPECT_EQ(
      Call<CReqSecurityExportDataEx>({0, "k", 1, 2, 3, 4, {1}}),
      "SecurityImExport.exportDataEx " + Line(R"({"key":"k","fileTypeMask":1,"offset":2,"needLength":3,"channel":4})"));
  EXPECT_EQ(Call<CReqSecurityImportDataEx>({0, "k", {5}, 3, {}, 2, 4}),
            "SecurityImExport.importDataEx " + Line(R"({"key":"k","isOverWrite":true,"status":"End","length":2})"));
  EXPECT_EQ(Call<CReqSecurityImportDataEx>({}),
            "SecurityImExport.importDataEx " + Line(R"({"key":"","isOverWrite":false,"status":"","length":0})"));
  EXPECT_EQ(Call<CReqSecurityPrepareExportData>({0, 1, "k"}),
            "SecurityImExport.prepareExportData " + Line(R"({"key":"k","fileTypeMask":1})"));
  EXPECT_EQ(Call<CReqSecurityGetCpas>({0, 2}), "SecurityImExport.getCaps null\n");
  EXPECT_EQ(Call<CReqSecurityGetTaskStatus>({0, 1, 2, {1}}),
            "SecurityImExport.getTaskStatus " + Line(R"({"Type":1,"channel":2})"));
}

template <class... Request> static void RefuseEmptyReplies() {
  for (const int error : {std::make_unique<Request>()->Deserialize(R"({"result":true})", 0)...})
    EXPECT_EQ(error, ERR_DATA_INVALID);
}

TEST(SiteServices, Answers) {
  RefuseEmptyReplies<CReqGetDiagnosisState, CGetInOutChannelInfo, CGetXRayMultiLevelDetectCfg,
                     CSecurityInspectorCheckOnJob, CReqDoFindXRayPkg, CReqFindNextXRayPackageStatistics>();
  CSecurityInspectorCheckOnJob onJob;
  EXPECT_TRUE(Accepts(onJob, R"({"result":true,"params":{"CheckInfo":{"CheckID":5}}})"));
  EXPECT_EQ(onJob.m_stuOut.CheckID, 5u);
  CGetVaultDoorState door;
  EXPECT_TRUE(Accepts(door, R"({"result":true,"params":{"LockState":"IsOpened","DoorState":"isopened"}})"));
  EXPECT_EQ(Values(door.m_stuOut.LockState, door.m_stuOut.DoorState), "2 0");
  CFinancialCabinetGetState cabinet;
  EXPECT_TRUE(Accepts(cabinet, R"({"result":true,"params":{"Temperature":25,"Humidity":0.5}})"));
  EXPECT_EQ(Values(cabinet.m_stuOut.Temperature, cabinet.m_stuOut.Humidity), "25 0.5");
  CReqMakeToken token;
  EXPECT_TRUE(Accepts(token, R"({"params":{"token":5}})"));
  EXPECT_EQ(token.m_stuOut.value, 5);
  CReqSecurityExportDataEx part;
  EXPECT_TRUE(Accepts(part, R"({"result":true,"params":{"totalLength":5,"packLength":6}})"));
  EXPECT_EQ(Values(part.m_stuOut.totalLength, part.m_stuOut.packLength), "5 6");
  CReqSecurityGetTaskStatus task;
  EXPECT_TRUE(Accepts(task, R"({"result":true,"params":{"TaskType":"Import","Status":"Failed","ErrorCode":"e",
                                "Progress":7}})"));
  EXPECT_EQ(Values(task.m_stuOut.TaskType, task.m_stuOut.Status, task.m_stuOut.ErrorCode, task.m_stuOut.Progress),
            "2 3 e 7");
  EXPECT_TRUE(Accepts(task, R"({"result":true,"params":{"Status":"Running","ErrorCode":"e"}})"));
  EXPECT_STREQ(task.m_stuOut.ErrorCode, "");
}

TEST(SiteServices, Notifications) {
  CAttachSecurityInspectorCheckResultProc check;
  EXPECT_TRUE(Accepts(check, R"({"method":"client.notifySecurityInspectorOnJobResult",
                                 "params":{"CheckResult":{"User":"me","State":2,"UTC":3,"CheckID":4}}})"));
  EXPECT_EQ(Values(check.m_stuNotice.User, check.m_stuNotice.State, check.m_stuNotice.UTC, check.m_stuNotice.CheckID),
            "me 2 3 4");
  CAttachTrunkAccessManager trunk;
  EXPECT_TRUE(Accepts(trunk, R"({"method":"client.notifyTrunkAccessManager","params":{"Info":{"Type":1,"CabinIndex":2,
      "AccessorID":"a","AccessorName":"b","ReviewerID":"c","ReviewerName":"d","ApproverID":"e","ApproverName":"f",
      "Result":3,"Time":"g","AccessorSnap":"h","ReviewerSnap":"i","ConfirmSnap":"j","RFIDNo":"k"}}})"));
  const NET_TRUNK_ACCESS_INFO& r = trunk.m_stuNotice;
  EXPECT_EQ(Values(r.Type, r.CabinIndex, r.AccessorID, r.AccessorName, r.ReviewerID, r.ReviewerName, r.ApproverID,
                   r.ApproverName, r.Result, r.Time, r.AccessorSnap, r.ReviewerSnap, r.ConfirmSnap, r.RFIDNo),
            "1 2 a b c d e f 3 g h i j k");
}

TEST(SiteServices, CashCabinets) {
  const auto cabins = std::make_unique<CReqGetFinancialCabinInfo>();
  cabins->SetRequest({}, {0, 2, {3, 4}});
  EXPECT_EQ(Call(*cabins), "FinancialCabinetManager.getCabinInfo " + Line(R"({"Index":[3,4]})"));
  EXPECT_TRUE(
      Accepts(*cabins, R"({"result":true,"params":{"Info":[{"Amount":2.5,"RFIDNo":"a","BindRFIDNo":"b","Type":"c",
                                  "DoorState":"d"}]}})"));
  const NET_FINANCIAL_CABIN_INFO& r = cabins->m_stuOut.Info[0];
  EXPECT_EQ(Values(cabins->m_stuOut.InfoNum, r.Amount, r.RFIDNo, r.BindRFIDNo, r.Type, r.DoorState), "1 2.5 a b c d");
}
