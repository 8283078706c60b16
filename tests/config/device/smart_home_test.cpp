#include "config/device/smart_home.h"

#include "config/check_command.h"

TEST(SmartHome, FreshAirLeavesOutWhatIsNotSet) {
  Buffer<CFG_FRESH_AIR_INFO> r("FreshAir", 1, 0);
  r->Mode = r->MotorSpeed[0] = -1;
  r->MotorSpeed[1] = 3;
  const std::string text = r.pack();
  EXPECT_EQ(text.find("Mode"), std::string::npos);
  EXPECT_NE(text.find("[ null, 3 ]"), std::string::npos) << text;
  r->MotorSpeed[1] = -1;
  EXPECT_EQ(r.pack().find("MotorSpeed"), std::string::npos);
}

TEST(SmartHome, Scenes) {
  Buffer<CFG_SMART_HOME_SCENE_LIST_INFO> scenes("SmartHomeSceneList", 2);
  EXPECT_TRUE(scenes.parse(Reply(ListOf(3, R"({"Name":"Night","SceneID":"4"})"))));
  EXPECT_EQ(scenes.length, 328);
  EXPECT_EQ(scenes.pack(), Line(ListOf(2, R"({"Name":"Night","SceneID":"4"})")));
}
