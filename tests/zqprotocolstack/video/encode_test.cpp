#include "zqprotocolstack/video/encode.h"

#include "zqprotocolstack/check_request.h"

TEST(Encode, Plans) {
  NET_IN_GET_ENCODE_PLAN in = {.nChannel = 1, .nExpectTime = 30, .nCapacity = 500};
  NET_OUT_GET_ENCODE_PLAN out = {};
  CReqEncodePlan plan;
  plan.SetRequest({7, 9, 3}, {&in}, {&out});
  EXPECT_EQ(Sent(plan), Line(R"({"id":9,"method":"encode.getEncodePlan","session":7,
                                 "params":{"Capacity":500,"Channel":1,"ExpectTime":30}})"));
  EXPECT_TRUE(
      Accepts(plan, R"({"result":true,"params":{"BitRate":4,"Resolution":"VGA","ResolutionTypes":["1080p","x"]}})"));
  EXPECT_EQ(Values(out.nBitRate, out.emResolution, out.nResolutionTypeNum, out.emResolutionTypes[0],
                   out.emResolutionTypes[1]),
            "4 5 2 18 255");
  EXPECT_EQ(plan.Deserialize(R"({"result":false})", 0), ERR_DATA_INVALID);
  plan.SetRequest({}, {nullptr});
  EXPECT_EQ(Call(plan), "encode.getEncodePlan null\n");

  NET_IN_GET_ENCODE_PLAN_BY_RESOLUTION by = {.nChannel = 1, .emResolution = 254, .nBitRate = 2, .nCapacity = 3};
  NET_OUT_GET_ENCODE_PLAN_BY_RESOLUTION time = {.nExpectTime = 8};
  CReqEncodePlanByResolution resolution;
  resolution.SetRequest({}, {&by}, {&time});
  EXPECT_EQ(Call(resolution), "encode.getEncodePlanByResolution " +
                                  Line(R"({"BitRate":2,"Capacity":3,"Channel":1,"Resolution":"Original"})"));
  EXPECT_TRUE(Accepts(resolution, R"({"result":true,"params":{"ExpectTime":7}})"));
  EXPECT_EQ(time.nExpectTime, 7u);
  EXPECT_EQ(resolution.Deserialize(R"({"result":true})", 0), 0);
  EXPECT_EQ(time.nExpectTime, 0u);
}

TEST(Encode, Lists) {
  NET_ENCODE_CONFIG_LIST config = {.nChannel = 1, .nConfigNum = {1}, .stuConfig = {{"H.264", 2, {1}, 3, 4, 12.5f, {}}}};
  Json::Value written;
  Write(written, config);
  EXPECT_EQ(Json::Write(written),
            Line(R"({"channel":1,"config":[{"Compression":"H.264","Enable":true,"FPS":12.5,"Height":4,
                                           "Policy":2,"Width":3}]})"));
  written = {}, config.nConfigNum.value = -1;
  Write(written, config);
  EXPECT_EQ(Json::Write(written), Line(R"({"channel":1})"));
  NET_ENCODE_CAPS_LIST caps = {};
  Read(Tree(R"({"caps":[5,6]})"), caps);
  EXPECT_EQ(Values(caps.nCapsNum, caps.stuCaps[1].nValue), "2 6");
}
