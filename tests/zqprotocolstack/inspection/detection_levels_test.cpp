#include "zqprotocolstack/inspection/detection_levels.h"

#include "zqprotocolstack/check_request.h"

TEST(DetectionLevels, ComeBackAsTheyWere) {
  const std::string group = R"({"GroupType":"Knife","GroupEnable":true,"GroupGrade":2,"GroupColor":7,
      "GroupEventHandler":{"AlarmOutChannels":[1,2],"AlarmOutEnable":true,"AlarmOutLatch":3,"MessageEnable":true,
      "VoiceEnable":false,"Voice":{"AudioFileName":"a"},"MoveStop":true,"BeepEnable":false},
      "Objects":[{"Type":"Toy","Enable":true,"DetectThreshold":4}]})";
  const std::string params = R"({"CurrentLevel":5,"MultiLevelConfig":[{"Level":6,"DefaultReferenceLevel":0,"Name":"n",
                                 "ObjectGroups":[)" +
                             group + R"(],"SlaveViewObjectGroups":[)" + group + "]}]}";
  const auto levels = std::make_unique<NET_XRAY_MULTI_LEVEL_CONFIG[]>(2);
  CGetXRayMultiLevelDetectCfg get;
  get.SetRequest({}, {}, {.dwSize = sizeof get.m_stuOut, .LevelCount = 1, .LevelConfigs = levels.get()});
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":)" + params + "}"));
  EXPECT_EQ(Values(get.m_stuOut.CurrentLevel, get.m_stuOut.ReturnedLevelCount, levels[0].ObjectGroups[0].GroupType),
            "5 1 1");
  EXPECT_EQ(Call<CSetXRayMultiLevelDetectCfg>(get.m_stuOut), "XRayMultiLevelDetectConfig.setConfig " + Line(params));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"CurrentLevel":9,"MultiLevelConfig":[{},{},{}]}})"));
  EXPECT_EQ(Values(get.m_stuOut.CurrentLevel, get.m_stuOut.ReturnedLevelCount), "-1 3");
}
