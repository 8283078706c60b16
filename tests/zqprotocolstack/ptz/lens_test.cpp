#include "zqprotocolstack/ptz/lens.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/ptz/ptz_intelli.h"

TEST(Lens, Settings) {
  EXPECT_EQ(Call<CPTZSetZoomValue>({0, 1, 2}), "ptz.setZoomValue " + Line(R"({"value":2})"));
  EXPECT_EQ(Call<CPTZSetFocusValue>({0, 1, 2}), "ptzBase.setFocusValue " + Line(R"({"channel":1,"value":2})"));
  EXPECT_EQ(Call<CPTZAdjustIris>({0, 1, -0.25}), "ptz.adjustIris " + Line(R"({"change":-0.25})"));
  EXPECT_EQ(Call<CPTZLensInit>({}), "ptz.lensInit null\n");
  EXPECT_EQ(Call<CReqFocusContinuously>({0, 1, 0.5, 3}),
            "ptz.focusContinuously " + Line(R"({"speed":0.5,"timeout":3})"));
  EXPECT_EQ(Call<CReqPtzControlIntelliSetLensWisdomState>({0, 1, 2}),
            "PtzIntelli.setLensWisdomState " + Line(R"({"Channel":1,"Mode":2})"));
  EXPECT_EQ(Call<CReqPtzControlIntelliSetFocusArea>({0, 1, 2, {10, 20, 30, 40}}),
            "PtzIntelli.setFocusArea " + Line(R"({"Channel":1,"Rect":[10,20,30,40],"State":2})"));
}
