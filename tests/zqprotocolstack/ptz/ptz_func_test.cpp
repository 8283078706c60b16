#include "zqprotocolstack/ptz/ptz_func.h"

#include "zqprotocolstack/check_request.h"

TEST(PtzPresetLists, Snapshot) {
  CReqPtzFuncGotoPresetSnap snap;
  snap.SetRequest({3, 4, 5}, {1, 2, {0.5, 1, 2}});
  EXPECT_EQ(Sent(snap), Line(R"({"id":4,"method":"PtzFunc.gotoPresetSnap","session":3,
      "params":{"channel":2,"index":1,"speed":[0.5,1.0,2.0]}})"));
  EXPECT_TRUE(Accepts(snap, R"({"result":true})"));
  EXPECT_FALSE(snap.Deserialize("{}", 0) == 0);
}

TEST(PtzPresetLists, Set) {
  std::vector<NET_PTZ_PRESET_POSITION_INFO> presets(600, {{5}, "n", {0.5, 1, 2}, 7, {}});
  const std::string preset = R"({"Enable":true,"Name":"n","PositionNew":[0.5,1.0,2.0],"TiltBoundary":7})";
  const auto sent = [&](int32_t count) { return Call<CPTZSetPreset>({0, -1, 2, count, presets.data()}); };
  EXPECT_EQ(sent(1), "PtzFunc.setPreset " + Line(R"({"channel":-1,"index":2,"preset":[)" + preset + "]}"));
  EXPECT_EQ(sent(600), "PtzFunc.setPreset " + Line(R"({"channel":-1,"index":2,"preset":)" + ListOf(512, preset) + "}"));
  EXPECT_EQ(sent(0), "PtzFunc.setPreset " + Line(R"({"channel":-1,"index":2})"));
}

TEST(PtzPresetLists, Get) {
  NET_PTZ_PRESET_POSITION_INFO presets[3] = {{{1}, "old", {1, 2, 3}, 4, {}}};
  CPTZGetPreset get;
  get.SetRequest({}, {0, 1, 2}, {0, 0, 0, 2, presets, 0});
  EXPECT_EQ(Call(get), "PtzFunc.getPreset " + Line(R"({"channel":1,"index":2})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"channel":3,"index":4,"preset":[{"PositionNew":[0.5]},
      {"Enable":true,"Name":")" +
                               std::string(300, 'n') +
                               R"(","PositionNew":[4,5,6],"TiltBoundary":7},{"Enable":true}]}})"));
  EXPECT_EQ(Values(get.m_stuOut.channel, get.m_stuOut.index, get.m_stuOut.presetNum), "3 4 2");
  EXPECT_EQ(Values(presets[0].Enable, presets[0].Name, presets[0].PositionNew[0], presets[0].PositionNew[2]),
            "0  0.5 0");
  EXPECT_EQ(Values(presets[1].Enable, std::strlen(presets[1].Name), presets[1].PositionNew[2], presets[1].TiltBoundary),
            "1 255 6 7");
  EXPECT_FALSE(presets[2].Enable);
}

TEST(PtzPresetLists, WashingAndTours) {
  EXPECT_EQ(Call<CPtzSetWashPosistion>({0, 1, 1.5, UINT32_MAX}),
            "PtzFunc.setWashPosistion " + Line(R"({"channel":4294967295,"height":1.5,"index":1})"));
  CPtzGetWashInfo wash;
  wash.SetRequest({}, {0, 2});
  EXPECT_EQ(Call(wash), "PtzFunc.getWashInfo " + Line(R"({"channel":2})"));
  EXPECT_TRUE(Accepts(wash, R"({"result":true,"params":{"info":{"Anagle":0.5,"Distance":2}}})"));
  EXPECT_EQ(Values(wash.m_stuOut.Anagle, wash.m_stuOut.Distance), "0.5 2");
  EXPECT_EQ(Call<CReqPTZStartOneClickTour>({3}), "PtzFunc.startOneClickTour " + Line(R"({"channel":3})"));
  EXPECT_EQ(Call<CReqPTZSetTourDuration>({0, 1, -2, UINT32_MAX}),
            "PtzFunc.setTourDuration " + Line(R"({"channel":1,"duration":4294967295,"index":-2})"));
  EXPECT_EQ(Call<CReqPTZSetScanSpeed>({0, 1, 2, -3}),
            "PtzFunc.setScanSpeed " + Line(R"({"channel":1,"index":2,"speed":-3})"));
}
