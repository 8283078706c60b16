#include "zqprotocolstack/drones/commands.h"

#include "zqprotocolstack/drones/check_frames.h"

static NET_UAV_COMMAND_INFO Command(std::initializer_list<double> values, const char* kinds) {
  NET_UAV_COMMAND_INFO r = {0x1ff, 2, 3, {}, {}};
  for (int i = 0; kinds[i]; ++i) {
    const double value = values.begin()[i];
    if (kinds[i] == 'f') r.stuValues[i].fValue = float(value);
    else r.stuValues[i].nValue = int32_t(value);
  }
  return r;
}
static std::string Numbers(const NET_UAV_COMMAND_INFO& r, const char* kinds) {
  std::string text;
  for (int i = 0; kinds[i]; ++i)
    text += kinds[i] == 'f' ? Values(r.stuValues[i].fValue, "") : Values(r.stuValues[i].nValue, "");
  return text;
}

TEST(DroneCommands, ThereAndBack) {
  const struct {
    int type;
    std::initializer_list<double> values;
    const char *kinds, *params, *back;  // values that come back otherwise
  } cases[] = {
      {UAVCmdTakeOff, {1.5, 2, 3, 4, 30}, "fffff", "1.5 0 0 2 3 4 30 22", nullptr},
      {UAVCmdLoiterUnlimit, {1, 2, 3, 4, 5}, "fffff", "0 0 1 2 3 4 5 17", nullptr},
      {UAVCmdLand, {1, 2, 3, 4}, "ffff", "0 0 0 1 2 3 4 21", nullptr},
      {UAVCmdSetHome, {1, 2, 3, 4}, "nfff", "1 0 0 0 2 3 4 179", nullptr},
      {UAVCmdRebootShutdown, {1, -2}, "nn", "1 -2 0 0 0 0 0 248", nullptr},
      {UAVCmdImageStartCapture, {1, 2, 5, 4, 5, 6}, "nnnnnn", "1 2 0.3 4 5 6 0 2000", nullptr},
      {UAVCmdVideoStartCapture, {1, 2, 17, 4, 5}, "nnnnn", "1 2 1.3 4 5 0 0 2500", nullptr},
      {UAVCmdVideoStartCapture, {1, 2, 3, 4, 5}, "nnnnn", "1 2 -1 4 5 0 0 2500", "1 2 255 4 5 "},
      {UAVCmdWaypoint, {1, 2, 3, 4, 5}, "nffff", "1 2 0 0 3 4 5 16", nullptr},
      {UAVCmdLoiterTurns, {1, 2, 3, 4, 5}, "nffff", "1 0 2 0 3 4 5 18", nullptr},
      {UAVCmdCuidedEnable, {1}, "n", "0.6 0 0 0 0 0 0 92", nullptr},
      {UAVCmdCuidedEnable, {2}, "n", "0.4 0 0 0 0 0 0 92", "0 "},
      {UAVCmdSetRoi, {3, 4, 5}, "nnn", "3 4 5 0 0 0 0 201", nullptr},
      {UAVCmdSetRoi, {4, 4, 5}, "nnn", "4 4 5 0 0 0 0 201", "0 4 5 "},
      {UAVCmdLoadControl, {1, 2.5}, "nf", "1 0 2.5 0 0 0 0 199", nullptr},
      {UAVCmdLoadControl, {4, 3}, "nn", "4 0 3 0 0 0 0 199", nullptr},
      {UAVCmdLoadControl, {3, 3}, "nn", "3 0 0 0 0 0 0 199", "3 0 "},
      {UAVCmdLoadControl, {6, 3, 4}, "nnn", "6 3 4 0 0 0 0 199", nullptr},
      {UAVCmdLoadControl, {8, 3, 4}, "nnn", "8 0 0 0 0 0 0 199", "0 0 0 "},
  };
  for (const auto& c : cases) {
    SCOPED_TRACE(c.params);
    const NET_UAV_COMMAND_INFO command = Command(c.values, c.kinds);
    NET_UAV_COMMAND_LONG sent;
    ASSERT_TRUE(PackUAVCommand(c.type, command, sent));
    const float* p = sent.fParams;
    EXPECT_EQ(Values(p[0], p[1], p[2], p[3], p[4], p[5], p[6], sent.wCommand), c.params);
    EXPECT_EQ(Values(sent.byTargetSystem, sent.byTargetComponent, sent.byConfirmation), "255 2 3");
    int32_t type = -1;
    NET_UAV_COMMAND_INFO back;
    ASSERT_TRUE(UnpackUAVCommand(sent, type, back));
    EXPECT_EQ(type, c.type);
    EXPECT_EQ(Numbers(back, c.kinds), c.back ? c.back : Numbers(command, c.kinds));
  }
  const std::pair<int, int> ids[] = {{246, -1}, {248, 10}, {16, 20}, {115, 4}, {321, 36}};
  for (const auto& [id, type] : ids) EXPECT_EQ(UAVCommandTypeFromCommandId(id), type);
}

TEST(DroneCommands, Requests) {
  using u8 = uint8_t;
  const u8 ff = 255, two = 2;
  const struct {
    int type;
    NET_UAV_COMMAND_INFO input;
    Bytes frame;
  } cases[] = {
      {UAVCmdReturnToLaunch, Command({}, ""), Frame(76, Bytes(28) + Payload(int16_t(20), ff, two, u8(3)))},
      {UAVCmdMountConfigure, Command({0x104}, "n"), Frame(156, Payload(ff, two, u8(4)))},
      {UAVCmdWaypoint, Command({3, 4, 5, 6, 7}, "nffff"),
       Frame(39, Payload(3.f, 4.f, 0, 0, 5.f, 6.f, 7.f, int16_t(0), int16_t(16), ff, two, u8(3), u8(0), u8(1)))},
      {UAVCmdGoTo, Command({5, 6, 7}, "fff"),
       Frame(39, Payload(0, 0, 0, 0, 5.f, 6.f, 7.f, int16_t(0), int16_t(16), ff, two, u8(3), two, u8(1)))},
      {UAVCmdDoMountControl, Command({-45.5, 90}, "ff"), Frame(157, Payload(-4550, 0, 9000, ff, two, u8(0)))},
      {UAVCmdSetMode, Command({105}, "n"), Frame(11, Payload(5, ff, u8(1)))},
  };
  for (const auto& c : cases) {
    SCOPED_TRACE(c.type);
    CReqUAVCommand request(c.type);
    EXPECT_TRUE(request.SetRequest({}, &c.input));
    EXPECT_EQ(Frames(request), c.frame);
    EXPECT_EQ(Call(request), "uavService.command " + Line(R"({"length":)" + std::to_string(c.frame.size()) + "}"));
  }
  CReqUAVCommand beat(UAVCmdHeartBeat), channels(UAVCmdRCOverride), none(40);
  const NET_UAV_HEARTBEAT_MSG message = {5, 1, 2, 3, 4, 6};
  EXPECT_TRUE(beat.SetRequest({}, &message));
  EXPECT_EQ(Frames(beat), Frame(0, Payload(5, u8(1), u8(2), u8(3), u8(4), u8(6))));
  const NET_UAV_RC_OVERRIDE override = {{1500, 1600}, 7, 8};
  EXPECT_TRUE(channels.SetRequest({}, &override));
  EXPECT_EQ(Frames(channels), Frame(70, Payload(int16_t(1500), int16_t(1600)) + Bytes(32) + Payload(u8(7), u8(8))));
  EXPECT_FALSE(channels.SetRequest({}, nullptr));
  EXPECT_EQ(channels.GetRequestLength(), 0);
  EXPECT_FALSE(none.SetRequest({}, &cases[0].input));
  EXPECT_EQ(Call(none), "uavService.command " + Line(R"({"length":0})"));
  EXPECT_TRUE(Accepts(beat, R"({"result":true})"));
  EXPECT_FALSE(Accepts(beat, R"({"params":{"length":3}})"));
}
