#include "zqprotocolstack/inspection/reports.h"

#include "zqprotocolstack/check_request.h"

constexpr DateTime From = {2024, 1, 2, 3, 4, 5}, To = {2025, 1, 2, 3, 4, 5};
const std::string Times = R"("StartTime":"2024-01-02 03:04:05","EndTime":"2025-01-02 03:04:05")";

TEST(Reports, FindOperators) {
  const auto condition = std::make_unique<NET_XRAY_OPERATOR_FIND_CONDITION>();
  *condition = {From, To, {"a", "b"}, 2, "group", "user"};
  EXPECT_EQ(Call<CStartFindXRayOperator>({0, 1, condition.get()}),
            "XRayOperatorInfoFind.startFind " +
                Line(R"({"Condition":{"UserLoginTimeFilter":{)" + Times +
                     R"(,"UserNameArray":["a","b"],"GroupName":"group","UserName":"user"}}})"));
  EXPECT_EQ(Call<CStartFindXRayOperator>({0, 2}), "XRayOperatorInfoFind.startFind " + Line(R"({"Condition":null})"));
  CStartFindXRayOperator start;
  EXPECT_TRUE(Accepts(start, R"({"result":true,"params":{"Token":5,"Count":6}})"));
  EXPECT_EQ(Values(start.m_stuOut.token, start.m_stuOut.totalCount), "5 6");

  NET_XRAY_OPERATOR_INFO records[2] = {};
  const NET_IN_XRAY_FIND_NEXT in = {0, {}, 2};
  NET_OUT_XRAY_FIND_NEXT out = {0, 0, records};
  CFindNextXRayOperator next;
  int length;
  EXPECT_EQ(next.Serialize(&length), nullptr);
  next.SetRequest({}, 1, 5, &in, &out);
  EXPECT_EQ(Call(next), "XRayOperatorInfoFind.findNext " + Line(R"({"Token":5,"Count":2})"));
  EXPECT_TRUE(Accepts(next, R"({"result":true,"params":{"Infos":[{"UserName":"u","GroupName":"g",
      "LoginTime":"2024-01-02 03:04:05","LogoutTime":"2024-01-02 03:04:06","LoginHour":5000000000,"Memo":"m",
      "Location":"l","SubLocation":"s"},{},{}]}})"));
  const NET_XRAY_OPERATOR_INFO& r = records[0];
  EXPECT_EQ(Values(out.RetCount, r.UserName, r.GroupName, r.LoginTime.Second, r.LogoutTime.Second, r.LoginHour, r.Memo,
                   r.Location, r.SubLocation),
            "2 u g 5 6 5000000000 m l s");
  next.SetRequest({}, 2, 5, &in, &out);
  EXPECT_TRUE(Accepts(next, R"({"result":true,"params":{"Infos":[{}]}})"));
  EXPECT_EQ(out.RetCount, 0);
}

TEST(Reports, FindTestsOfOperators) {
  const auto condition = std::make_unique<NET_XRAY_TIP_REPORT_CONDITION>();
  *condition = {From, To, {"a", "b"}, 2};
  const std::pair<int32_t, std::string> cases[] = {
      {1, R"({"PictureInjectionReport":{)" + Times + "}}"},
      {2, R"({"SafetyOfficerPerformance":{)" + Times + R"(,"UserName":"a"}})"},
      {3, R"({"SafetyOfficerCompare":{)" + Times + R"(,"UserName":["a","b"]}})"},
      {4, R"({"OperateLog":{)" + Times + "}}"},
      {5, "null"}};
  for (const auto& [type, sent] : cases)
    EXPECT_EQ(Call<CStartFindXRayTIPSystem>({0, type, condition.get()}),
              "XRayTIPSystemReportInfoFind.startFind " + Line(R"({"Condition":)" + sent + "}"));

  const NET_IN_XRAY_FIND_NEXT in = {0, {}, 1};
  const auto find = [&](int32_t type, const std::string& name, void* record, const std::string& fields) {
    NET_OUT_XRAY_FIND_NEXT out = {0, 5, record};
    CFindNextXRayTIPSystem next;
    next.SetRequest({}, type, 5, &in, &out);
    EXPECT_TRUE(
        Accepts(next, R"({"result":true,"params":{"info":[{"Summary":{")" + name + R"(":[{)" + fields + "},{}]}}]}}"));
    return out.RetCount;
  };
  NET_XRAY_PICTURE_INJECTION_REPORT picture;
  EXPECT_EQ(find(1, "PictureInjectionReport", &picture, R"("Date":"d","Time":"t","UserName":"u","Location":"l",
      "SubLocation":"s","LibName":"b","PicName":"p","Result":"r","CheckOutTime":1,"CheckWrongTime":2,"UnCheckTime":3)"),
            1);
  EXPECT_EQ(Values(picture.Date, picture.Time, picture.UserName, picture.Location, picture.SubLocation, picture.LibName,
                   picture.PicName, picture.Result, picture.CheckOutTime, picture.CheckWrongTime, picture.UnCheckTime),
            "d t u l s b p r 1 2 3");
  const std::string officer = R"("Location":"l","SubLocation":"s","PacketNum":1,"TIPNum":2,"CheckOut":3,"CheckWrong":4,
      "UnCheck":5,"CheckPercent":6,"WrongPercent":7,"CheckOutTime":8,"CheckWrongTime":9,"EvaluationValue":10,
      "AverageCheckOutTime":11,"AverageUnCheckTime":12,"Date":"d","DutyMin":13,"DutyNum":14,"UserName":"u")";
  const auto values = [](const auto& r) {
    return Values(r.Location, r.SubLocation, r.PacketNum, r.TIPNum, r.CheckOut, r.CheckWrong, r.UnCheck, r.CheckPercent,
                  r.WrongPercent, r.CheckOutTime, r.CheckWrongTime, r.EvaluationValue, r.AverageCheckOutTime,
                  r.AverageUnCheckTime);
  };
  NET_XRAY_SAFETY_OFFICER_PERFORMANCE alone;
  EXPECT_EQ(find(2, "SafetyOfficerPerformance", &alone, officer), 1);
  EXPECT_EQ(Values(values(alone), alone.Date), "l s 1 2 3 4 5 6 7 8 9 10 11 12 d");
  NET_XRAY_SAFETY_OFFICER_COMPARE compared;
  EXPECT_EQ(find(3, "SafetyOfficerCompare", &compared, officer), 1);
  EXPECT_EQ(Values(values(compared), compared.DutyMin, compared.DutyNum, compared.UserName),
            "l s 1 2 3 4 5 6 7 8 9 10 11 12 13 14 u");
  NET_XRAY_OPERATE_LOG log;
  EXPECT_EQ(find(4, "OperateLog", &log, R"("UserName":"u","Time":"2024-01-02 03:04:05","OperateType":6)"), 1);
  EXPECT_EQ(Values(log.UserName, log.Time.Second, log.OperateType), "u 5 6");
  EXPECT_EQ(find(4, "PictureInjectionReport", &log, ""), 0);
}
