#include "zqprotocolstack/video/intelli_video_fusion.h"

#include "zqprotocolstack/check_request.h"

TEST(IntelliVideoFusion, Points) {
  CIntelliVideoFusionConvertPointIr2Vis visible;
  visible.SetRequest({}, {{.x = 4, .y = 5}});
  EXPECT_EQ(Call(visible), "IntelliVideoFusion.convertPointIr2Vis " + Line(R"({"IrInPoint":[4,5]})"));
  EXPECT_TRUE(Accepts(visible, R"({"result":true,"params":{"VisOutPoint":[6]}})"));
  EXPECT_EQ(Values(visible.m_stuOut.value.x, visible.m_stuOut.value.y), "6 0");
  CIntelliVideoFusionConvertPointVis2Ir infrared;
  infrared.SetRequest({}, {{.x = 4, .y = 5}});
  EXPECT_EQ(Call(infrared), "IntelliVideoFusion.convertPointVis2Ir " + Line(R"({"VisInPoint":[4,5]})"));
  EXPECT_TRUE(Accepts(infrared, R"({"result":true,"params":{"IrOutPoint":[6,7]}})"));
  EXPECT_EQ(infrared.m_stuOut.value.y, 7u);
}
