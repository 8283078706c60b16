#include "zqprotocolstack/stream/devices/cameras.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamCameras, Changes) {
  const auto ptz = Structure<PtzAbnormal>("PtzAbnormal", R"("Action":"Tour","Reason":4)");
  EXPECT_EQ(Values(ptz.Action, ptz.PtzAction, ptz.Reason), "2 4 0");
  const auto info =
      Large<ChannelInfoChange>("ChannelInfoChange", R"("ChangeInfo":[{},{"Channel":3,"OperationType":"o"}])");
  EXPECT_EQ(Values(info->ChangeInfoNum, info->ChangeInfo[1].Channel, info->ChangeInfo[1].OperationType), "2 3 o");
  EXPECT_FALSE(Large<ChannelInfoChange>("ChannelInfoChange", "\"ChangeInfo\":[]")->ChangeInfo);
  const auto caps =
      Structure<ChannelCapsChange>("ChannelCapsChange", R"("Channel":7,"OldCaps":"a","NewCaps":["b","c"])");
  EXPECT_EQ(Values(caps.Channel, caps.OldCapsNum, caps.NewCapsNum, caps.NewCaps[1]), "7 0 2 c");
  const auto types = Structure<IntelliTypeChange>("IntelliTypeChange", R"("LocaleTime":"2024-05-06 07:08:09.123",
      "TypeListAfterChange":)" + ListOf(20, "\"Traffic\""));
  EXPECT_EQ(Values(types.TypeListAfterChangeNum, types.TypeListAfterChange[15], types.LocaleTime.Millisecond),
            "16 2 123");
}
