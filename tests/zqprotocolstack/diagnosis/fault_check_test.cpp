#include "zqprotocolstack/diagnosis/fault_check.h"

#include "zqprotocolstack/check_request.h"

TEST(FaultCheck, Progress) {
  CAttachFaultCheckProgress attach;
  EXPECT_EQ(Call(attach), "FaultCheck.attachProgress null\n");
  EXPECT_TRUE(Accepts(attach, R"({"result":true,"params":{"SID":2}})"));
  EXPECT_EQ(Values(attach.GetResult(), attach.m_nSID), "0 2");
  const std::string text = R"({"method":"client.notifyFaultCheckProgress","params":{"SID":3,"progress":{
      "CheckResult":"Good","CheckTime":"2024-01-02 03:04:05","Progress":6,"CheckState":"Checked","WarningNum":7,
      "AbnormalNum":8,"Items":)" +
                           ListOf(200, R"({"Name":"n","CheckResult":"Excellent","Progress":9,
      "CheckState":"Ignore","Class":"c","ResultDataEx":[{"FaultCode":10,"FaultChannel":11}]})") +
                           "}}}";
  EXPECT_EQ(attach.Deserialize(text.c_str(), 0), 0);
  const NET_FAULT_CHECK_PROGRESS& r = attach.m_stuNotice->value;
  const NET_FAULT_CHECK_ITEM& item = r.stuItem[127];
  EXPECT_EQ(Values(attach.GetResult(), attach.m_nSID, r.emCheckResult, r.stuCheckTime.Second, r.nProgress,
                   r.emCheckState, r.nWarningNum, r.nAbnormalNum, r.nItemNum, item.szName, item.emCheckResult,
                   item.nProgress, item.emCheckState, item.szClass, item.nFaultNum, item.stuFault[0].nFaultCode,
                   item.stuFault[0].nFaultChannel),
            "1 3 2 5 6 3 7 8 128 n 0 9 5 c 1 10 11");
}

TEST(FaultCheck, OwnRequests) {
  const auto caps = std::make_unique<NET_OUT_FAULT_CHECK_CAPS>();
  const Json::Value told = Tree(R"({"SupportAsyncCheck":true,"DetectItems":["d"],"ReportModes":["Continuous"],
      "OneKeyItems":[{},{"Class":"c","Items":["i"]},{}]})");
  caps->nOneKeyItemNum = 5;
  Read(told, *caps);
  EXPECT_EQ(Values(caps->bSupportAsyncCheck, caps->szDetectItem[0], caps->emReportMode[0], caps->nOneKeyItemNum),
            "1 d 2 0");
  std::vector<NET_FAULT_CHECK_ONE_KEY_ITEM> items(2);
  caps->pstuOneKeyItem = items.data();
  caps->nMaxOneKeyItemNum = 2;
  Read(told, *caps);
  EXPECT_EQ(Values(caps->nOneKeyItemNum, items[1].szClass, items[1].szItem[0]), "2 c i");

  const auto start = std::make_unique<NET_IN_FAULT_CHECK_START>();
  start->bCheckAll = true;
  Json::Value sent;
  Write(sent, *start);
  EXPECT_EQ(Json::Write(sent), Line(R"({"CheckAll":true,"OnekeyDiagnosis":false})"));
}
