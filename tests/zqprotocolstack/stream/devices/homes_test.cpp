#include "zqprotocolstack/stream/devices/homes.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamHomes, Changes) {
  EXPECT_EQ(Structure<AlarmServiceStart>("AlarmServiceStart", "\"ServiceStatus\":5").ServiceStatus, -1);
  const auto siren = Structure<LeFunctionStatusSync>("LeFunctionStatusSync", R"("Function":"Siren","Status":true)");
  EXPECT_EQ(Values(siren.Function, siren.Status), "2 1");
  const auto read =
      Structure<PublishInfoConfirm>("PublishInfoConfirm", R"("DeviceIP":"1.2.3.4","ReadInfoID":["a","b"])");
  EXPECT_EQ(Values(read.DeviceIP, read.ReadInfoIDNum, read.ReadInfoID[1]), "1.2.3.4 2 b");
  const auto time = Structure<JablotronAlarm>("JablotronAlarm", R"("JablotronTimestamp":"12:34")").JablotronTimestamp;
  EXPECT_EQ(Values(time.Hour, time.Minute, time.Second), "12 34 0");
  const auto scene =
      Structure<HomeSceneChange>("HomeSceneChange", R"("SceneID":"s","State":{"Name":"n","Online":true})");
  EXPECT_EQ(Values(scene.SceneID, scene.Name, scene.Online), "s n 1");
}
