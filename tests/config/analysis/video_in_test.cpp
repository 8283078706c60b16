#include "client.h"
#include "config/analysis/templates.h"
#include "config/analysis/video_in_rules.h"
#include "config/check_command.h"
#include "config/rules/rule_list.h"
#include "config/rules/works.h"

static int Propose(const std::string& what, int sceneClass, const std::string& params, void* out, size_t size) {
  const std::string reply = R"({"params":)" + params + "}";
  return CLIENT_ParseVideoInAnalyse(("VideoInAnalyse.getTemplate" + what).c_str(), sceneClass, reply.c_str(), 1, out,
                                    int32_t(size));
}

TEST(VideoInput, Templates) {
  auto global = std::make_unique<VideoInAnalyseGlobalTemplate>();
  const size_t size = sizeof *global;
  const std::string scene =
      R"({"CalibrateArea":[{},{}],"Scene":{"Type":"Normal","PtzPresetId":3,"Detail":{"CameraHeight":2.5}}})";
  EXPECT_FALSE(Propose("Global", 0, scene, global.get(), size - 1));
  EXPECT_FALSE(CLIENT_ParseVideoInAnalyse("VideoInAnalyse.getTemplateGlobal", 0, "{}", 2, global.get(), -1));
  EXPECT_TRUE(Propose("global", 0, scene, global.get(), size));
  EXPECT_EQ(global->PtzPresetId, 0);
  EXPECT_TRUE(Propose("Global", 0, scene, global.get(), size));
  EXPECT_EQ(Values(global->CalibrateArea.AreaNum, global->SceneClass, global->PtzPresetId,
                   global->Detail.Normal.CameraHeight),
            "2 1 3 2.5");

  auto module = std::make_unique<AnalyseModule>();
  EXPECT_TRUE(Propose("Module", 1, R"({"Normal":{"Sensitivity":5}})", module.get(), sizeof *module));
  EXPECT_EQ(module->Sensitivity, 5);
  EXPECT_FALSE(Propose("Module", 2, R"({"Normal":{}})", module.get(), sizeof *module));

  std::vector<char> buffer(2 * (sizeof(CFG_RULE_INFO) + sizeof(FireDetectionRule)));
  RuleListInfo rules = {0, buffer.data(), int32_t(buffer.size())};
  const std::string fire = R"({"Type":"FireDetection","Class":"Normal"})";
  EXPECT_TRUE(Propose("Rule", 1, R"({"Normal":{"B":)" + fire + R"(,"A":)" + fire + "}}", &rules, sizeof rules));
  EXPECT_EQ(rules.nRules, 2);
  EXPECT_FALSE(Propose("Rule", 1, R"({"Normal":{"B":{"Type":"FireDetection"}}})", &rules, sizeof rules));
  EXPECT_FALSE(Propose("Rule", 1, "{}", &rules, sizeof rules));
}

TEST(VideoInput, Rules) {
  std::vector<char> buffer(2 * sizeof(FireDetectionRule) + 1);
  TimePeriodInfo periods[1] = {};
  Buffer<VideoInAnalyseRuleList> r("VideoInAnalyseRule");
  for (VideoInAnalyseChannel& channel : r->Channels) {
    channel.Rules[0].Rules = buffer.data();
    channel.Rules[0].RulesLength = int32_t(buffer.size());
    channel.Rules[1].Rules = nullptr;
    channel.Global.TimePeriods = periods;
    channel.Global.MaxTimePeriods = 1;
    channel.Global.MaxCalibrateAreas = 0;
  }
  EXPECT_TRUE(r.parse(R"({"params":{}})"));
  EXPECT_EQ(Values(r.length, r->ChannelNum, r->Channels[2].Rules[0].RulesLength == int32_t(buffer.size())), "0 0 1");
  EXPECT_FALSE(r.parse(Reply("{}")));

  const std::string rules =
      R"({"A":{},"FireDetection":{"Enable":true,"Rule":)" + ListOf(5, R"({"Name":"F"})") +
      R"(,"EventHandler":{"TimeSection":[["1 08:00:00-18:30:00"]]}},"SmokeDetection":{"Rule":[{}]}})";
  EXPECT_TRUE(r.parse(Reply(R"([{"Global":{"TimePeriod1":{}},"Module":[{}],"Rules":)" + rules + "},{},{},{}]")));
  const VideoInAnalyseChannel& channel = r->Channels[0];
  EXPECT_EQ(
      Values(r.length, r->ChannelNum, channel.RuleNum.value, channel.Global.TimePeriodNum, channel.Module.ModuleNum),
      "28830080 3 2 1 1");
  EXPECT_EQ(Values(channel.Rules[0].Size == sizeof(FireDetectionRule), channel.Rules[0].RuleNum, channel.Rules[1].Size),
            "1 2 341472");
  const Json::Value text = Tree(r.pack());
  const Json::Value fire = text[0]["Rules"]["FireDetection"];
  EXPECT_EQ(fire["Rule"].size(), 2u);
  EXPECT_TRUE(Has(fire["Rule"][1], R"({"Name":"F","EventHandler":"absent"})"));
  EXPECT_EQ(Values(fire["EventHandler"]["TimeSection"][0][0].asText()), "1 08:00:00-18:30:00");
  EXPECT_TRUE(
      Has(text[0]["Rules"], R"({"SmokeDetection":{"Enable":false,"Rule":"absent"}})"));  // the caller has no buffer
  EXPECT_TRUE(Has(text[1], R"({"Rules":[],"Module":[]})"));
  r->Channels[0].Rules[0].RuleNum = 3;  // more than the buffer holds
  EXPECT_EQ(r.pack(), "failed");
}
