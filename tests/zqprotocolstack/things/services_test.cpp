#include "zqprotocolstack/things/services.h"

#include "zqprotocolstack/check_request.h"

static std::string Service(const char* id, const std::string& in) {
  return "Things.service " +
         Line(R"({"DeviceID":"d","ProductID":"p","ServiceID":")" + std::string(id) + R"(","ParamIn":)" + in + "}");
}

TEST(ThingServices, Devices) {
  CReqServiceValveControl valve;
  valve.SetRequest({}, {0, {1}, "p", "d"});
  EXPECT_EQ(Call(valve), Service("valveControl", R"([{"switch":true}])"));
  EXPECT_TRUE(Accepts(valve, R"({"result":true,"params":{"ParamOut":[{"result":true}]}})"));
  EXPECT_TRUE(valve.m_stuOut.result);
  EXPECT_NE(valve.Deserialize(R"({"result":true,"params":{"ParamOut":"x"}})", 0), 0);
  CReqServiceChargeClear clear;
  clear.SetRequest({}, {0, "p", "d"});
  EXPECT_EQ(Call(clear), Service("chargeClear", "[]"));
  EXPECT_NE(clear.Deserialize(R"({"result":false,"params":{"Errcode":7,"DeviceID":"e"}})", 0), 0);
  EXPECT_EQ(Values(clear.m_stuOut.Errcode, clear.m_stuOut.DeviceID), "7 e");
  CReqServiceLeakCurtPost leak;
  EXPECT_TRUE(Accepts(leak, R"({"result":true,"params":{"ParamOut":[{"JCJG":true},{"SBYY":"why"}]}})"));
  EXPECT_EQ(Values(leak.m_stuOut.JCJG, leak.m_stuOut.SBYY), "1 why");

  EXPECT_EQ(Call<CReqServiceAddDevice>({{0, "p", "d"}, 1, 2, "s", "n"}),
            Service("addDevice", R"([{"devCata":1},{"dev485Addr":2},{"devSn":"s"},{"devName":"n"}])"));
  EXPECT_EQ(Call<CReqServiceDevReplace>({{0, "p", "d"}, "a", "b"}),
            Service("devReplace", R"([{"ReplacedDevID":"a"},{"NewDevID":"b"}])"));
  const auto remove = std::make_unique<CReqServiceDelDevice>();
  std::strcpy(remove->m_stuIn.ProductID, "p");
  std::strcpy(remove->m_stuIn.DeviceID, "d");
  EXPECT_EQ(Call(*remove), Service("delDevice", "[]"));
  remove->m_stuIn.delIdListNum = 70;
  EXPECT_EQ(Tree(Sent(*remove))["params"]["ParamIn"][0]["delIdList"].size(), 64u);

  const auto status = std::make_unique<CReqServiceCurrentStatusGet>();
  EXPECT_TRUE(Accepts(*status, R"({"result":true,"params":{"ParamOut":[{"status":[{"a":2},{"b":3}]}]}})"));
  const NET_THINGS_STATUS_INFO* r = status->m_stuOut.status;
  EXPECT_EQ(Values(status->m_stuOut.statusNum, r[0].name, r[0].status, r[1].name, r[1].status), "2 a 2 b -1");
}

static const std::string Content = R"({"Type":"IFTTT","Trigger":[{"Uri":"trigger/timer","Params":{"CronType":"linux",
    "Cron":"1 2 3 4 5","TimezoneID":"z"}},{"Uri":"trigger/device/property","Params":{"ProductId":"a","DeviceName":"b",
    "PropertyName":"c","CompareType":">","CompareValue":6.5}}],"Condition":[{"Uri":"condition/timeRange","Params":{
    "CronType":"quartz_cron","Cron":"0 1 2 3 4 5 6","TimezoneID":""}}],"Action":[{"Uri":"action/device/setProperty",
    "Params":{"ProductId":"d","DeviceName":"e","PropertyName":"f","PropertyValue":true}}]})";

TEST(ThingServices, Rules) {
  NET_THINGS_RULE_TRIGGER_INFO triggers[3] = {}, conditions[2] = {};
  NET_THINGS_RULE_ACTION_INFO actions[2] = {};
  NET_THINGS_RULE_INFO rules[1] = {};
  NET_THINGS_RULE_CONTENT_OUT_INFO& content = rules[0].RuleContent;
  content.Trigger = triggers;
  content.MaxTriggerNum = 3;
  content.Condition = conditions;
  content.MaxConditionNum = 2;
  content.Action = actions;
  content.MaxActionNum = 2;
  CReqServiceQueRule query;
  query.SetRequest({}, {{0, "p", "d"}, 1, 2, "c"});
  EXPECT_EQ(Call(query), Service("queRule", R"([{"PageSize":1},{"Page":2},{"ClassName":"c"}])"));
  query.m_stuOut.Rules = rules;
  query.m_stuOut.MaxRulesNum = 1;
  Json::Value rule;
  rule["RuleID"] = "r";
  rule["Enable"] = true;
  rule["RuleContent"] = Line(Content).c_str();
  const auto reply = [&] {
    return R"({"result":true,"params":{"ParamOut":[{"PageCount":1},{"PageSize":2},{"Total":3},{"Page":4},{"Rules":[)" +
           Json::Write(rule) + ",{}]}]}}";
  };
  EXPECT_TRUE(Accepts(query, reply()));
  const NET_OUT_THINGS_SERVICE_QUERULE& r = query.m_stuOut;
  EXPECT_EQ(Values(r.PageCount, r.PageSize, r.Total, r.Page, r.RulesNum, rules[0].RuleID, rules[0].Enable),
            "1 2 3 4 1 r 1");
  EXPECT_EQ(Values(content.TriggerNum, triggers[0].Cron.Cron[1], triggers[0].Cron.Cron[5], triggers[1].CompareValue,
                   content.ConditionNum, conditions[0].Cron.Cron[6], content.ActionNum, actions[0].PropertyValue),
            "2 1 5 6.5 1 6 1 true");
  EXPECT_EQ(content.Type, 1);

  const NET_THINGS_RULE_CONTENT_INFO written = {1, 2, triggers, actions, 1, 1, conditions, {}};
  CReqServiceAddRule add;
  add.SetRequest({}, {{0, "p", "d"}, "", written});
  EXPECT_EQ(Tree(Sent(add))["params"]["ParamIn"][0]["RuleContent"].asText(), Line(Content));
  triggers[0].Cron.CronType = 0;
  triggers[1].CompareValueType = 2;
  EXPECT_TRUE(Has(Tree(Tree(Sent(add))["params"]["ParamIn"][0]["RuleContent"].asText())["Trigger"][0]["Params"],
                  R"({"CronType":"absent","Cron":""})"));
  EXPECT_TRUE(Has(Tree(Tree(Sent(add))["params"]["ParamIn"][0]["RuleContent"].asText())["Trigger"][1]["Params"],
                  R"({"CompareType":">","CompareValue":"absent"})"));
  int length = 0;
  for (const auto& [cut, by] : {std::pair("6.5", "\"" + std::string(32, 'x') + "\""),
                                {"1 2 3 4 5", "1 2 3 4 12345678"},
                                {"trigger/timer", "trigger/sun"},
                                {"true", "{\"r\":255}"},
                                {"\"Action\":[", "\"Action\":[{},{},"}}) {
    std::string odd = Content;
    rule["RuleContent"] = odd.replace(odd.find(cut), std::strlen(cut), by).c_str();
    EXPECT_EQ(query.Deserialize(reply().c_str(), 0), 0);
    EXPECT_EQ(content.Type, 0) << odd;  // can't be sent back
  }
  std::string yearless = Content;
  rule["RuleContent"] = yearless.replace(yearless.find(" 6\""), 2, "").c_str();
  EXPECT_EQ(query.Deserialize(reply().c_str(), 0), 0);
  EXPECT_EQ(content.Type, 1);
  add.m_stuIn.RuleContent.Type = 0;
  EXPECT_FALSE(add.Serialize(&length));
  EXPECT_TRUE(Accepts(add, R"({"result":true,"params":{"ParamOut":[{"RuleID":"r"}]}})"));
  EXPECT_STREQ(add.m_stuOut.RuleID, "r");
  EXPECT_EQ(
      Call<CReqServiceModRule>({{0, "p", "d"}, "r", "c", "", {1}}),
      Service("modRule", R"([{"RuleID":"r"},{"RuleContent":"{ \"Type\" : \"IFTTT\" }\n"},null,{"ClassName":"c"}])"));
  EXPECT_EQ(Call<CReqServiceDelRule>({{0, "p", "d"}, "r", ""}), Service("delRule", R"([{"RuleID":"r"}])"));
  EXPECT_EQ(Call<CReqServiceEnableRule>({{0, "p", "d"}, {1}, "r", ""}),
            Service("enableRule", R"([{"RuleID":"r"},{"Enable":true}])"));
}
