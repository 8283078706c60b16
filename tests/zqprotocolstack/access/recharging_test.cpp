#include "zqprotocolstack/access/recharging.h"

#include "zqprotocolstack/check_request.h"

static NET_NOTIFY_RECHARGEBUSINESS Notice(const std::string& params, Arena& arena) {
  NET_NOTIFY_RECHARGEBUSINESS notice;
  EXPECT_TRUE(ParseRechargeBusinessNotify(notice, ("{\"params\":{" + params + "}}").c_str(), arena));
  return notice;
}

TEST(Recharging, Notices) {
  Arena arena;
  const std::string event = R"("businessID":"b","event":{"queryType":1,"cardNo":"c","userID":"u","amount":500,
      "localTime":"2024-05-06 07:08:09.123","photoData":"AAEC"})";
  const auto recharge = Notice(event + R"(,"businessType":1)", arena);
  ASSERT_TRUE(recharge.event);
  const NET_RECHARGE_EVENT_INFO& r = *recharge.event;
  EXPECT_EQ(Values(recharge.businessType, recharge.businessID, r.queryType, r.cardNo, r.userID, r.localTime.Year,
                   r.localTime.Millisecond, r.amount, r.photoLength),
            "2 b 2 c u 2024 123 500 3");
  EXPECT_EQ(std::memcmp(r.photoData, "\0\1\2", 3), 0);
  const auto query = Notice(event, arena);
  EXPECT_EQ(Values(query.businessType, query.event->queryType, query.event->amount), "1 2 0");
  const auto other = Notice(event + R"(,"businessType":2)", arena);
  EXPECT_TRUE(other.businessType == 0 && !other.event);
  for (const auto& [type, expected] : {std::pair{"0", 1}, {"5", 0}, {"null", 0}}) {
    const auto empty = Notice(R"("event":{"photoData":"","queryType":)" + std::string(type) + "}", arena);
    EXPECT_EQ(empty.event->queryType, expected);
    EXPECT_FALSE(empty.event->photoData);
  }
  NET_NOTIFY_RECHARGEBUSINESS notice;
  EXPECT_FALSE(ParseRechargeBusinessNotify(notice, "", arena));
  Json::Value root = Tree("{\"params\":{" + event + "}}");
  Mistreat(root, [&] { ParseRechargeBusinessNotify(notice, Json::Write(root).c_str(), arena); });
}

TEST(Recharging, Answers) {
  CReqRechargeBusinessAttach attach;
  EXPECT_EQ(Call(attach), "RechargeBusiness.attach null\n");
  EXPECT_TRUE(Accepts(attach, R"({"params":{"SID":77}})"));
  EXPECT_EQ(attach.m_stuOut.value, 77u);
  EXPECT_EQ(Call<CReqRechargeBusinessDetach>({77}), "RechargeBusiness.detach " + Line(R"({"SID":77})"));
  EXPECT_EQ(Call<CReqRechargeBusinessSetQueryResult>(
                {.cardNo = "c", .userID = "u", .businessID = "b", .balance = 1500, .errorCode = 0}),
            "RechargeBusiness.setQueryResult " + Line(R"({"businessID":"b","queryResult":{"result":true,"errorCode":0,
                "cardNo":"c","userID":"u","balance":1500}})"));
  EXPECT_EQ(Call<CReqRechargeBusinessSetRechargeResult>({{.businessID = "b", .errorCode = 3}}),
            "RechargeBusiness.setRechargeResult " + Line(R"({"businessID":"b","rechargeResult":{"result":false,
                "errorCode":3,"cardNo":"","userID":"","balance":0}})"));
}
