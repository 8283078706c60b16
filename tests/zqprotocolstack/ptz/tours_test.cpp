#include "zqprotocolstack/ptz/tours.h"

#include "zqprotocolstack/check_request.h"

TEST(PtzTours, Patterns) {
  EXPECT_EQ(Call<CReqPtzStartPatternRecord>({0, "p", 2}),
            "ptz.startPatternRecord " + Line(R"({"index":2,"name":"p"})"));
  const std::string index = Line(R"({"index":2})");
  EXPECT_EQ(Call<CReqPtzStopPatternRecord>({0, 2}), "ptz.stopPatternRecord " + index);
  EXPECT_EQ(Call<CReqPtzStartPatternReplay>({0, 2}), "ptz.startPatternReplay " + index);
  EXPECT_EQ(Call<CReqPtzStopPatternReplay>({0, 2}), "ptz.stopPatternReplay " + index);
  const auto get = std::make_unique<CReqGetPTZPatterns>();
  EXPECT_EQ(Call(*get), "ptz.getPatterns null\n");
  EXPECT_TRUE(
      Accepts(*get, R"({"result":true,"params":{"patterns":)" + ListOf(70, R"({"Index":5,"Name":"p"})") + "}}"));
  EXPECT_EQ(Values(get->m_stuOut.patternsNum, get->m_stuOut.patterns[63].Index, get->m_stuOut.patterns[63].Name),
            "64 5 p");
}

TEST(PtzTours, Tours) {
  CReqPtzGetTours get;
  EXPECT_EQ(Call(get), "ptz.getTours null\n");
  const std::string reply =
      R"({"result":true,"params":{"tours":)" +
      ListOf(3, R"({"Index":1,"Name":"t","Presets":[[1,2],)" + ListOf(70, "[3,4,5]").substr(1) + "}") + "}}";
  EXPECT_EQ(get.Deserialize(reply.c_str(), 0), ERR_DATA_INVALID);
  const auto tours = std::make_unique<NET_PTZ_TOUR_INFO[]>(2);
  get.SetRequest({}, {}, {0, 2, tours.get(), 0});
  EXPECT_TRUE(Accepts(get, reply));
  const NET_PTZ_TOUR_INFO& r = tours[1];
  EXPECT_EQ(Values(get.m_stuOut.count, r.Index, r.Name, r.PresetsNum, r.Presets[63].Numbers[2]), "2 1 t 64 5");

  const auto points = std::make_unique<CReqGetTourPoints>();
  points->SetRequest({}, {0, 1, 2, 3});
  EXPECT_EQ(Call(*points), "ptz.getTourPoints " + Line(R"({"index":2})"));
  EXPECT_TRUE(
      Accepts(*points, R"({"result":true,"params":{"points":[[7,8],)" + ListOf(200, "[1,2,3]").substr(1) + "}}"));
  const NET_OUT_PTZ_GET_TOUR_POINTS& p = points->m_stuOut;
  EXPECT_EQ(Values(p.pointsNum, p.points[0].Numbers[1], p.points[0].Numbers[2], p.points[127].Numbers[2]), "128 8 0 3");
}

TEST(PtzTours, Changes) {
  CPTZStartTour start;
  start.SetRequest({}, {0, 1, 2});
  EXPECT_EQ(Sent(start), Line(R"({"id":0,"method":"ptz.startTour","object":0,"params":{"index":2},"session":0})"));
  EXPECT_EQ(Call<CPTZStopTour>({0, 1, 2}), "ptz.stopTour " + Line(R"({"index":2})"));
  EXPECT_EQ(Call<CPTZSetTour>({0, UINT32_MAX, "t"}), "ptz.setTour " + Line(R"({"index":4294967295,"name":"t"})"));
  const std::string point = Line(R"({"duration":5,"index":2,"point":3,"presetIndex":4,"speed":0.5})");
  EXPECT_EQ(Call<CAddTourPoint>({0, 1, 2, 3, 4, 5, 0.5}), "ptz.addTourPoint " + point);
  EXPECT_EQ(Call<CAddSoftTourPoint>({0, 1, 2, 3, 4, 5, 0.5}), "ptz.addSoftTourPoint " + point);
  EXPECT_EQ(Call<CRemoveTourPoint>({0, 1, 2, 3, 4}),
            "ptz.removeTourPoint " + Line(R"({"index":2,"point":3,"presetIndex":4})"));
  EXPECT_EQ(Call<CReqGotoPtzHomePosition>({}), "ptz.gotoHomePosition null\n");
  EXPECT_EQ(Call<CReqSetPtzHomePosition>({}), "ptz.setHomePosition null\n");
}
