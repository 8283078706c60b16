#include "zqprotocolstack/analysis/intelligence.h"

#include "zqprotocolstack/check_request.h"

TEST(Intelligence, Subscriptions) {
  CReqAttachAISolutionList solutions;
  EXPECT_EQ(Call(solutions), "intelli.attachAISolutionList null\n");
  EXPECT_TRUE(Accepts(solutions, R"({"method":"client.notifyAISolutionList","params":{"SID":7,
      "AISolutionList":[{"AMCC":"a","SolutionType":"OD_OC_Solution"},{"SolutionType":"odsolution"}]}})"));
  const NET_NOTIFY_AI_SOLUTION_LIST& list = solutions.m_stuNotice;
  EXPECT_EQ(Values(solutions.m_nSID, list.AISolutionListNum, list.AISolutionList[0].AMCC,
                   list.AISolutionList[0].SolutionType, list.AISolutionList[1].SolutionType),
            "7 2 a 3 0");

  CReqAttachRemainAnalyseResource resources;
  EXPECT_TRUE(Accepts(resources, R"({"method":"client.notifyIntelliResource","params":{"RemainDecodeCaps":1,
      "RemainComputingCaps":2,"RemainCapacity":[{"Class":"City","Number":3,"AlgorithmLib":"l"}],
      "TotalCapacity":[{},{"Class":"Normal","Number":4}],"RemainPictureCapacity":[{"Number":5}],
      "TotalPictureCapacity":[{"Number":6},{},{}],"FeatureMatch":[{"Class":"Normal","RepositoryType":[3,4,1.5,"x"],
      "ComparePerSecond":7,"FeatureCapacity":8,"FreeFeatureCapacity":9}]}})"));
  const NET_NOTIFY_REMAIN_ANALYSE_RESOURCE& r = resources.m_stuNotice;
  EXPECT_EQ(Values(r.RemainDecodeCaps, r.RemainComputingCaps, r.RemainCapacityNum, r.RemainCapacity[0].Class,
                   r.RemainCapacity[0].Number, r.RemainCapacity[0].AlgorithmLib, r.TotalCapacityNum,
                   r.TotalCapacity[1].Class, r.TotalCapacity[1].Number, r.RemainPictureCapacity[0].Number,
                   r.TotalPictureCapacityNum, r.TotalPictureCapacity[0].Number),
            "1 2 1 22 3 l 2 1 4 5 3 6");
  const NET_FEATURE_MATCH_INFO& match = r.FeatureMatch[0];
  EXPECT_EQ(Values(match.RepositoryTypeNum, match.RepositoryType[0], match.RepositoryType[1], match.RepositoryType[2],
                   match.RepositoryType[3], match.ComparePerSecond, match.FeatureCapacity, match.FreeFeatureCapacity),
            "4 3 -1 -1 -1 7 8 9");

  CAttachIntelliEnableInfo enabled;
  EXPECT_TRUE(Accepts(enabled, R"({"method":"client.notifyEnableInfo","params":{"Info":[{"Channel":1,"Enable":true,
      "AlgorithmClass":"Normal","State":0,"EnableRuleNum":2},{}]}})"));
  const NET_INTELLI_ENABLE_INFO(&info)[1024] = enabled.m_stuNotice.Info;
  EXPECT_EQ(Values(info[0].Channel, info[0].Enable, info[0].AlgorithmClass, info[0].State, info[0].EnableRuleNum,
                   info[1].State, enabled.GetResult()),
            "1 1 1 1 2 0 1");
  CReqAttachIntelliState state;
  EXPECT_TRUE(Accepts(state, R"({"method":"client.notifyState","params":{"SupportOnlyAlgorithmUpgrade":"yes",
      "Algorithm":[{"AlgorithmVendor":"Tarvo"}]}})"));
  EXPECT_EQ(Values(state.m_stuNotice.SupportOnlyAlgorithmUpgrade, state.m_stuNotice.Algorithm[0].AlgorithmVendor),
            "1 1");
  EXPECT_EQ(Call<CDetachIntelliEnableInfo>({-7}), "intelli.detachEnableInfo " + Line(R"({"SID":-7})"));
}

TEST(Intelligence, Channels) {
  const auto states = std::make_unique<NET_CHANNEL_INTELLI_STATE[]>(1);
  const auto more = std::make_unique<NET_CHANNEL_INTELLI_STATE_EX[]>(1);
  CReqGetChannelState get;
  EXPECT_EQ(Call(get), "intelli.getChannelState " + Line("{}"));
  get.SetRequest({}, {0, 2, {4, 5}}, {0, 0, 1, states.get(), more.get()});
  EXPECT_EQ(Call(get), "intelli.getChannelState " + Line(R"({"Channel":[4,5]})"));
  EXPECT_TRUE(
      Accepts(get, R"({"result":true,"params":{"State":[{"Channel":4,"IntelliInfo":[{"Class":"c","Type":["a","b"]}],
      "IntelliClosedInfo":[{},{"Class":"d"}]},{}]}})"));
  EXPECT_EQ(Values(get.m_stuOut.StateNum, states[0].Channel, states[0].IntelliInfoNum, states[0].IntelliInfo[0].Class,
                   states[0].IntelliInfo[0].TypeNum, states[0].IntelliInfo[0].Type[1], more[0].Channel,
                   more[0].IntelliClosedInfoNum, more[0].IntelliClosedInfo[1].Class),
            "1 4 1 c 2 b 4 2 d");
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"State":{"Channel":1}}})"));  // is no list
  EXPECT_EQ(get.m_stuOut.StateNum, 0);

  CReqGetIntelliInfo info;
  EXPECT_EQ(Call(info), "intelli.getIntelliInfo " + Line(R"({"AlgType":"","Channel":0})"));
  EXPECT_TRUE(Accepts(info, R"({"result":true,"params":{"VersionInfo":[{"AlgType":"t","FeatureVersion":"f",
      "AlgorithmVersion":"a"},{"Match":0}]}})"));
  const NET_INTELLI_VERSION_INFO(&r)[32] = info.m_stuOut.VersionInfo;
  EXPECT_EQ(Values(info.m_stuOut.VersionInfoNum, r[0].AlgType, r[0].FeatureVersion, r[0].AlgorithmVersion, r[0].Match,
                   r[1].Match),
            "2 t f a -1 0");

  const auto polling = std::make_unique<CSetPollingConfig>();
  EXPECT_EQ(Call(*polling), "intelli.setPollingConfig " + Line(R"({"Config":null})"));
  polling->m_stuIn.ConfigCount = 1;
  polling->m_stuIn.Configs[0].Channel = 4;
  polling->m_stuIn.Configs[0].RuleTypeCount = 1;
  EXPECT_EQ(Call(*polling), "intelli.setPollingConfig " +
                                Line(R"({"Config":[{"Channel":4,"Enable":false,"GlobalType":"","RulelType":[""]}]})"));
}

TEST(Intelligence, Params) {
  char text[10] = {}, rule[100] = {};
  const auto data = std::make_unique<NET_INTELLI_INFO_DATA>();
  data->ISDGlobal = {sizeof text, 0, text};
  data->ISDRules[0].Text = rule;
  data->ISDRules[0].Size = sizeof rule;
  ParseIntelliInfoData(Tree(R"({"Info":{"Message":"m","Data":{"ISDGlobal":"a long text","SchemaVersion":"v",
      "ISDRules":[{"ISDRuleType":"t","ISDRuleConfig":5},{}]}}})"),
                       *data);
  EXPECT_EQ(Values(data->Message, data->ISDGlobal.Length, std::string(text, 10), data->ISDModule.Length,
                   data->ISDRulesNum, data->ISDRules[0].ISDRuleType, data->ISDRules[0].Length, data->SchemaVersion),
            "m 10 \"a long te 0 2 t 2 v");
  EXPECT_STREQ(rule, "5\n");

  const auto errors = std::make_unique<NET_OUT_CHANNEL_ERROR_CODES>();
  errors->Info[1].ErrorCode = 9;
  Read(Tree(R"({"Info":[{"ErrorCode":0},{}]})"), *errors);
  EXPECT_EQ(Values(errors->InfoNum, errors->Info[0].ErrorCode), "2 1");
  const auto capacity = std::make_unique<NET_ANALYSE_RESOURCE_CAPACITY>();
  Read(Tree(R"({"RemainPictureCapacity":[{},{},{}],"TotalPictureCapacity":[{},{},{},{},{}]})"), *capacity);
  EXPECT_EQ(Values(capacity->RemainPictureCapacityNum, capacity->TotalPictureCapacityNum), "3 5");
}
