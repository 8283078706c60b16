#include "zqprotocolstack/ptz/movement.h"

#include "zqprotocolstack/check_request.h"

TEST(PtzMovement, Object) {
  CReqPtzControlInstance create(2);
  EXPECT_EQ(Call(create), "ptz.factory.instance " + Line(R"({"channel":2})"));
  EXPECT_EQ(create.Deserialize(R"({"result":7})", 0), 0);
  EXPECT_EQ(create.GetObject(), 7u);
  EXPECT_EQ(create.Deserialize("{}", 0), ERR_DATA_INVALID);
  EXPECT_EQ(Call<CReqPtzControlDestroy>({}), "ptz.destroy null\n");
  EXPECT_EQ(Call<CReqPtzReset>({}), "ptz.reset null\n");
}

TEST(PtzMovement, Absolutely) {
  const struct {
    int32_t pan, tilt, zoom;
    const char* position;
  } cases[] = {
      {900, -900, 64, "[0.5,0.5,0.5]"}, {1800, 900, 128, "[-1.0,-0.5,1.0]"}, {2700, 1800, 32, "[-0.5,-1.0,0.25]"},
      {3600, 1801, 0, "[0.0,0.0,0.0]"}, {3601, -1801, 129, "[0.0,0.0,0.0]"}, {-1, -1800, 1, "[0.0,1.0,0.0078125]"},
  };
  for (const auto& c : cases)
    EXPECT_EQ(
        Call<CReqPtzControlAbsolutely>({c.pan, c.tilt, c.zoom, {}, {0.5, 0.25, 1}}),
        "ptz.moveAbsolutely " + Line(std::string(R"({"position":)") + c.position + R"(,"speed":[0.5,0.25,1.0]})"));
}

TEST(PtzMovement, Others) {
  EXPECT_EQ(Call<CReqPtzControlContinuously>({{0.5, 0.25, 1}, {}, 6}),
            "ptz.moveContinuously " + Line(R"({"speed":[0.5,0.25,1.0],"timeout":6})"));
  EXPECT_EQ(Call<CReqPtzFocusAbsolutely>({8191, 7}), "ptz.focusAbsolutely " + Line(R"({"speed":1.0,"value":1.0})"));
  EXPECT_EQ(Call<CReqPtzFocusAbsolutely>({8192, 8}), "ptz.focusAbsolutely " + Line(R"({"speed":0.0,"value":0.0})"));
  EXPECT_EQ(Call<CReqPtzMoveDirectly>({0, {1, 2, 3}, {}, {4, 5, 6}, {}}),
            "ptz.moveDirectly " + Line(R"({"screen":[1.0,2.0,3.0],"speed":[4.0,5.0,6.0]})"));
  EXPECT_EQ(Call<CReqPtzStopMove>({}), "ptz.stopMove null\n");
  EXPECT_EQ(Written(PtzRelativeMove{{0, {2, 0.5, -3}, {}, {-0.5, 0, 1}, {}}}),
            Line(R"({"speed":[null,0.0,1.0],"translation":[null,0.5]})"));
  EXPECT_EQ(Written(PtzDirection{0, 3}), Line(R"({"direction":"West"})"));
  EXPECT_EQ(Written(PtzChannelMode{0, 3, 4}), Line(R"({"channel":3,"mode":4})"));
  const std::string command = Line(R"({"arg1":1,"arg2":2,"arg3":3,"arg4":4,"code":"Up"})");
  EXPECT_EQ(Call<CReqPtzStart>({0, "Up", 1, 2, 3, 4}), "ptz.start " + command);
  EXPECT_EQ(Call<CReqPtzStop>({0, "Up", 1, 2, 3, 4}), "ptz.stop " + command);
  EXPECT_EQ(Call<CReqPtzControlAuxiliary>({{0, "Light"}, {2}}),
            "ptz.auxControl " + Line(R"({"function":"Light","open":true})"));

  CReqPtzControlZoomInfo_Get zoom;
  EXPECT_EQ(Sent(zoom), Line(R"({"id":0,"method":"ptz.getZoomValue","object":0,"params":null,"session":0})"));
  EXPECT_TRUE(Accepts(zoom, R"({"result":true,"params":{"value":12}})"));
  EXPECT_EQ(zoom.m_stuOut.value, 12);
  EXPECT_EQ(zoom.Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);
}
