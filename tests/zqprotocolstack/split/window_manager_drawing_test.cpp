#include "zqprotocolstack/split/window_manager_drawing.h"

#include "zqprotocolstack/check_request.h"

TEST(WindowManagerDrawing, Drawing) {
  const auto set = std::make_unique<CReqWindowSetMode>();
  set->SetRequest({}, {0, 1, 2, 4});
  EXPECT_EQ(Call(*set), "windowManager.setMode " + Line(R"({"channel":1,"window":2,"mode":"Split4"})"));
  EXPECT_FALSE(Accepts(*set, R"({"result":true})"));
  EXPECT_TRUE(Accepts(*set, R"({"result":true,"params":{"windows":[{"rect":[1,2,3,4],"window":5,"zorder":6,
      "ControlID":"c"}]}})"));
  const LaidOutWindow& r = set->m_stuOut.windows[0];
  EXPECT_EQ(Values(set->m_stuOut.windowNum, r.rect[3], r.window, r.zorder, r.ControlID), "1 4 5 6 c");

  NET_IN_WM_SETFISHEYEPARAM eye = {0, 1, nullptr, 2, 0, 3, 4, 5, 6, {1}, {{1, 2, 3, 4, 5}}, 7, 8, 9};
  EXPECT_EQ(Call<CReqWindowManagerSetFishEyeParam>(eye),
            "windowManager.setFishEyeParam " + Line(R"({"channel":1,"window":2,"operation":{"CalibrateMode":3,
              "InitParam":{"UseRegion":4,"Circular":5,"Panorama":6,"Region":[{"X":1,"Y":2,"H":3,"V":4,"Available":5}]}},
              "EPtz":{"OptWayType":7,"OptWinNum":8,"OptWayData":9}})"));

  CReqWindowSetAnnotation line;
  line.SetRequest({}, {0, 1, 2, {-3, 4}, 2, 5, {6, 7, 8, 9}});
  EXPECT_EQ(Call(line), "windowManager.setPostil " + Line(R"({"channel":1,"Window":2,"Point":[-3,4],
      "AnnotationState":"Continue","Thickness":5,"Color":[6,7,8,9]})"));
  EXPECT_FALSE(Accepts(line, R"({"result":true,"params":null})"));
  EXPECT_TRUE(Accepts(line, R"({"result":true,"params":{}})"));
  EXPECT_EQ(Call<CReqWindowClearAnnotation>({0, 1, 2}),
            "windowManager.clearPostil " + Line(R"({"channel":1,"Window":2})"));
}
