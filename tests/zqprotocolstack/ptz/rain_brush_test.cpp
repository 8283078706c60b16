#include "zqprotocolstack/ptz/rain_brush.h"

#include "zqprotocolstack/check_request.h"

TEST(Wiper, Moves) {
  EXPECT_EQ(Call<CReqRainBrushMoveContinuously>({0, -1, UINT32_MAX}),
            "rainBrush.moveContinuously " + Line(R"({"channel":-1,"interval":4294967295})"));
  EXPECT_EQ(Call<CReqRainBrushMoveOnce>({0, 1}), "rainBrush.moveOnce " + Line(R"({"channel":1})"));
  EXPECT_EQ(Call<CReqRainBrushStopMove>({0, 1}), "rainBrush.stopMove " + Line(R"({"channel":1})"));
}

TEST(Wiper, Caps) {
  CReqGetRainBrushCaps get;
  get.SetRequest({}, {0, 2});
  EXPECT_EQ(Call(get), "rainBrush.getCaps " + Line(R"({"channel":2})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"caps":{"Support":true,"BrushNumber":3,
      "BrushMode":["Auto","manual",3,"Cycle"],"SupportSelfClean":true,"ProtectTimeRange":[4,5],"CycleUnit":["Day","Hour"],
      "DayRange":[6,7],"HourRange":[8,9],"MinuteRange":[10,11],"CycleRunTime":[12,13],"CycleInterval":[14,15],
      "IntervalRange":[16,17],"IsHideProtectTime":true,"IsHideInterval":true}}})"));
  const NET_OUT_GET_RAINBRUSH_CAPS& r = get.m_stuOut;
  EXPECT_EQ(Values(r.Support, r.BrushNumber, r.BrushModeNum, r.BrushMode[0], r.BrushMode[1], r.BrushMode[2],
                   r.BrushMode[3], r.SupportSelfClean, r.ProtectTimeRange[1], r.CycleUnitNum, r.CycleUnit[1]),
            "1 3 4 3 0 0 5 1 5 2 Hour");
  EXPECT_EQ(Values(r.DayRange[0], r.HourRange[0], r.MinuteRange[0], r.CycleRunTime[0], r.CycleInterval[0],
                   r.IntervalRange[1], r.IsHideProtectTime, r.IsHideInterval),
            "6 8 10 12 14 17 1 1");
  EXPECT_EQ(get.Deserialize(R"({"params":{"caps":{"ProtectTimeRange":[10]}}})", 0), 0);
  EXPECT_EQ(Values(r.BrushModeNum, r.ProtectTimeRange[0], r.ProtectTimeRange[1]), "0 10 0");
}
