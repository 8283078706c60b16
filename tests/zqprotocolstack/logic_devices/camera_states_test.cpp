#include "zqprotocolstack/logic_devices/camera_states.h"

#include "zqprotocolstack/logic_devices/check_logic_devices.h"

TEST(CameraStates, Manager) {
  CReqLogicDevMngerIns instance;
  EXPECT_EQ(Sent(instance),
            Line(R"({"id":0,"session":0,"method":"LogicDeviceManager.factory.instance","params":null})"));
  EXPECT_TRUE(Accepts(instance, R"({"result":7})"));
  EXPECT_EQ(instance.GetObject(), 7u);
  EXPECT_EQ(instance.Deserialize(R"({"result":false,"error":{"code":268632064}})", 0), int(0x8000043e));
}

TEST(CameraStates, StateSubscription) {
  static std::string told;
  int32_t channels[] = {3, 4};
  CReqLogicDevAttach attach;
  attach.SetRequest({1, 2, 5},
                    {0,
                     channels,
                     {2},
                     [](uint64_t first, uint64_t second, const CameraStateNotice* r, uint32_t size, uint64_t user) {
                       told = Values(first, second, size, user, r->dwSize, r->channel, r->connectionState);
                     },
                     9},
                    7, 8);
  EXPECT_EQ(Call(attach), Text("attachCameraState", R"({"channel":[3,4],"proc":5})"));
  EXPECT_TRUE(Accepts(attach, R"({"result":true})"));
  EXPECT_EQ(attach.GetResult(), 1);
  const struct {
    const char *state, *told;
  } cases[] = {{R"({"channel":3,"connectionState":"Changed"})", "7 8 12 9 12 3 4"},
               {R"({"channel":3,"connectionState":"Disable"})", "7 8 12 9 12 3 255"},
               {"{}", "7 8 12 9 12 0 255"}};
  for (const auto& c : cases) {
    EXPECT_TRUE(
        Accepts(attach, R"({"method":"client.notifyCameraState","params":{"state":)" + std::string(c.state) + "}}"));
    EXPECT_EQ(told, c.told);
  }
  EXPECT_EQ(attach.GetResult(), 2);
  CReqLogicDevDetach detach;
  detach.SetRequestInfo({1, 2, 5});
  EXPECT_EQ(Call(detach), Text("detachCameraState", R"({"proc":5})"));
}

TEST(CameraStates, States) {
  const auto get = std::make_unique<CReqLogicGetCameraState>();
  get->m_stuIn.uniqueChannelNum = 2;
  get->m_stuIn.uniqueChannels[0] = 6;
  EXPECT_EQ(Call(*get), Text("getCameraState", R"({"uniqueChannels":[6,0]})"));
  get->m_stuIn.all = true;
  EXPECT_EQ(Call(*get), Text("getCameraState", R"({"uniqueChannels":[-1]})"));
  CameraStateItem room[2];
  get->m_stuOut = {sizeof get->m_stuOut, 0, 2, room};
  EXPECT_TRUE(Accepts(*get, R"({"result":true,"params":{"states":[{"channel":"3","connectionState":"Disable"},
                                {"channel":4,"capsState":true},{}]}})"));
  EXPECT_EQ(Values(get->m_stuOut.stateNum, room[0].channel, room[0].connectionState, room[0].HasCapsState,
                   room[1].channel, room[1].HasCapsState, room[1].capsState),
            "2 -1 5 0 4 1 1");
}
