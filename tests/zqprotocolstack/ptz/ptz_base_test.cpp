#include "zqprotocolstack/ptz/ptz_base.h"

#include "zqprotocolstack/check_request.h"

TEST(PtzBase, Moves) {
  NET_IN_PTZ_BASE_MOVE_ABSOLUTELY move = {0, 1, {{2, 3, 4}, {}}, {{5, 6, 7}, {}}, 8};
  EXPECT_EQ(Call<PtzBase::CReqMoveAbsolutely>({&move, 9}), "ptzBase.moveAbsolutely " + Line(R"({"channel":9,
      "zoomFlag":1,"position":[2,3,4],"speed":[5,6,7],"RegionCode":8})"));
  PtzBase::CReqMoveAbsolutelyOnlyPT none;
  int length = 0;
  EXPECT_FALSE(none.Serialize(&length));
  NET_IN_PTZ_BASE_MOVE_ONLY_PT turn = {0, 1, 2, 3, 4};
  EXPECT_EQ(
      Call<PtzBase::CReqMoveAbsolutelyOnlyPT>({&turn, 5}),
      "ptzBase.moveAbsolutelyOnlyPT " + Line(R"({"channel":5,"positionP":1,"positionT":2,"speedP":3,"speedT":4})"));
  NET_IN_PTZ_BASE_MOVE_ONLY_ZOOM zoom = {0, 1, 2, 3};
  EXPECT_EQ(Call<PtzBase::CReqMoveAbsolutelyOnlyZoom>({&zoom, 4}),
            "ptzBase.moveAbsolutelyOnlyZoom " + Line(R"({"channel":4,"zoomFlag":1,"zoomValue":2,"zoomSpeed":3})"));
  EXPECT_EQ(Call<PtzBase::CReqPtzBaseMoveContinuously>({{0, {5, -5, 0}, 3, {}}, 2}),
            "ptzBase.moveContinuouslyEx " +
                Line(R"({"channel":2,"speedFlag":1,"speedParams":{"speed":[5,-5,0],"timeout":3,"zoomSource":0}})"));
  EXPECT_EQ(Call<PtzBase::CReqPtzBasesetFocusMapValue>({{0, 7}, 2}),
            "ptzBase.setFocusMapValue " + Line(R"({"channel":2,"focusMapValue":7})"));
}

TEST(PtzBase, Queries) {
  CReqPtzBaseGetHFovValue view;
  view.SetRequest({}, {0, 1, 1.5f});
  EXPECT_EQ(Call(view), "ptzBase.getHFovValue " + Line(R"({"channel":1,"zoom":1.5})"));
  EXPECT_TRUE(Accepts(view, R"({"result":true,"params":{"value":60,"minValue":1,"maxValue":90}})"));
  EXPECT_EQ(Values(view.m_stuOut.value, view.m_stuOut.minValue, view.m_stuOut.maxValue), "60 1 90");

  CReqPtzBaseGetCenterGps centre;
  centre.SetRequest({}, {0, 1, {1}, {}, {2.5, 3.5}});
  EXPECT_EQ(Call(centre), "ptzBase.getCenterGps " + Line(R"({"channel":1,"PosEnable":true,"Position":[2.5,3.5]})"));
  EXPECT_TRUE(Accepts(centre, R"({"result":true,"params":{"Longitude":4.5,"Latitude":5.5}})"));
  EXPECT_EQ(Values(centre.m_stuOut.Longitude, centre.m_stuOut.Latitude), "4.5 5.5");

  CReqGetPTZBaseOptical optical;
  EXPECT_TRUE(Accepts(optical, R"({"result":true,"params":{"CentreX":6,"CentreY":7}})"));
  EXPECT_EQ(Values(optical.m_stuOut.CentreX, optical.m_stuOut.CentreY), "6 7");
  PtzBase::CGetDueNorthDirectionAngle north;
  EXPECT_TRUE(Accepts(north, R"({"result":true,"params":{"angle":8.5}})"));
  EXPECT_NE(north.Deserialize(R"({"result":false})", 0), 0);
  EXPECT_EQ(north.m_stuOut.value, 8.5);
}
