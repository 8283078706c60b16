#include "zqprotocolstack/alarm/alarm_channels.h"

#include "zqprotocolstack/check_request.h"

TEST(AlarmChannels, BypassModes) {
  int32_t local[] = {1, 2, 3}, extended[] = {8}, modes[3] = {9, 9, 9}, extendedMode = 9;
  CReqAlarmGetBypassMode get;
  get.SetRequest({}, {.nLocalNum = 3,
                      .pnLocal = local,
                      .nExtendedNum = 1,
                      .pnExtended = extended,
                      .pemLocalMode = modes,
                      .pemExtendedMode = &extendedMode});
  EXPECT_EQ(Call(get), "alarm.getBypassMode " + Line(R"({"channels":{"Extended":[8],"Local":[1,2,3]}})"));
  EXPECT_TRUE(get.Deserialize(R"({"result":true,"params":{}})", 0));
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{"modes":{"Local":["bypass","NORMAL","x"],"Extended":{}}}})", 0),
            0);
  EXPECT_EQ(Values(modes[0], modes[1], modes[2], extendedMode), "1 2 0 0");

  CReqAlarmSetBypassMode set;
  set.m_bPwdAsGiven = true;
  set.m_stuIn = {.pszPwd = "p", .emMode = 3, .nLocalNum = 1, .pnLocal = local};
  EXPECT_EQ(Call(set), "alarm.setBypassMode " + Line(R"({"channels":{"Local":[1]},"mode":"Isolated","pwd":"p"})"));
  set.m_stuIn.emMode = 4;
  int length = 1;
  EXPECT_FALSE(set.Serialize(&length));
}

TEST(AlarmChannels, States) {
  Bool in[2], extension[2];
  int32_t index[2];
  CReqAlarmGetChannelsState states;
  const NET_GET_CHANNELS_STATE& r = states.m_stuIn;
  states.SetRequest({}, {.emType = 4, .In = {2, 0, in}, .ExIn = {2, 0, extension, index}});
  EXPECT_EQ(Call(states), "alarm.getChannelsState " + Line(R"({"condition":{"Type":"ExAlarmIn"}})"));
  EXPECT_TRUE(Accepts(states, R"({"result":true,"params":{"states":{"In":[0,2,1],"ExIn":[true,null,false,true]}}})"));
  EXPECT_EQ(Values(r.In.nRet, in[0], in[1], r.ExIn.nRet, extension[0], extension[1], index[0], index[1]),
            "3 0 1 3 1 0 0 2");

  CReqAlarmGetInState bits;
  EXPECT_TRUE(Accepts(bits, R"({"params":{"state":2147483649}})"));
  EXPECT_EQ(bits.m_stuOut.value, 2147483649u);
  NET_ALARM_STATE_BITS b;
  Read(Tree(R"({"state":2147483649})"), b);
  EXPECT_EQ(Values(b.state[0], b.state[1], b.state[31]), "1 0 1");
}

TEST(AlarmChannels, Extensions) {
  NET_EX_ALARM_CHANNEL_INFO out[2] = {};
  CReqExAlarmChannels channels;
  channels.SetRequest({}, {}, {.nRetIn = 5, .nMaxOut = 2, .pstuOut = out});
  EXPECT_EQ(Call(channels), "alarm.getExAlarmChannels " + Line(R"({"inCount":0,"outCount":0})"));
  EXPECT_TRUE(
      Accepts(channels, R"({"result":true,"params":{"out":[null,{"ExAlarmBox":1,"Channel":2,"Name":"n"},{}]}})"));
  EXPECT_EQ(Values(channels.m_stuOut.nRetIn, channels.m_stuOut.nRetOut, out[0].nExAlarmBox, out[0].nChannel,
                   out[0].szName, out[1].nExAlarmBox, out[1].nChannel, out[1].szName),
            "0 3 -1 -1 NULL 1 2 n");

  CReqGetAlarmInChannels inputs;
  EXPECT_TRUE(Accepts(inputs, R"({"result":true,"params":{"channels":[null,{"Channel":3,"Device":"d","Name":"n"}]}})"));
  const NET_ALARM_IN_CHANNEL_INFO* input = inputs.m_stuOut.items;
  EXPECT_EQ(Values(inputs.m_stuOut.count, input[0].bValid, input[1].bValid, input[1].nChannel, input[1].szDevice,
                   input[1].szName),
            "2 0 1 3 d n");

  CReqGetExModuleDetail detail;
  detail.m_stuIn = {.nSlot = 1, .nAddr = 2};
  EXPECT_EQ(Call(detail), "alarm.getExModuleDetail " + Line(R"({"addr":2,"slot":1})"));
  EXPECT_TRUE(Accepts(detail, R"({"result":true,"params":{"detail":{"AlarmInChannel":[4],"AlarmOutChannel":[5,6]}}})"));
  EXPECT_EQ(Values(detail.m_stuOut.nAlarmInNum, detail.m_stuOut.anAlarmIn[0], detail.m_stuOut.anAlarmOut[1]), "1 4 6");

  CReqGetExAlarmBoxCaps caps;
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"caps":{"AlarmIn":1,"AlarmOut":2,"Remote":3}}})"));
  EXPECT_EQ(Values(caps.m_stuOut.nAlarmInNum, caps.m_stuOut.nAlarmOutNum, caps.m_stuOut.nRemoteNum), "1 2 3");
  EXPECT_NE(caps.Deserialize(R"({"result":true,"params":{}})", 0), 0);

  NET_OUT_GET_ALARM_MODULE_STATUS status = {};
  ReqGetAlarmModuleStatus modules;
  modules.SetRequest({}, {}, {&status});
  EXPECT_TRUE(Accepts(modules, R"({"result":true,"params":{"state":[1,0]}})"));
  EXPECT_EQ(Values(status.nCount, status.anState[0]), "2 1");

  NET_EX_MODULE_LIST list;
  Read(Tree(R"({"exModule":[{"Type":"RS-485","Channel":1,"Addr":[5,6]}]})"), list);
  EXPECT_EQ(Values(list.exModuleNum, list.exModule[0].emType, list.exModule[0].nAddrNum, list.exModule[0].anAddr[1]),
            "1 2 2 6");
}

TEST(AlarmChannels, Calls) {
  CReqAlarmBell bell("alarm.startBell");
  bell.SetRequest({}, {3});
  EXPECT_EQ(Call(bell), "alarm.startBell " + Line(R"({"channel":3})"));
  EXPECT_EQ(Call<CReqAlarmSetAlarmOut>({.nChannel = 1, .emAction = 1}),
            "alarm.setAlarmOut " + Line(R"({"action":"on","channel":1})"));
  EXPECT_EQ(Call<CReqAlarmSetAlarmOut>({.emAction = 2}),
            "alarm.setAlarmOut " + Line(R"({"action":"off","channel":0})"));
  CReqAlarmGetAllInSlots in;
  EXPECT_TRUE(Accepts(in, R"({"result":true,"params":{"inputs":{"Local":1,"Remote":2}}})"));
  EXPECT_EQ(Values(in.m_stuOut.value.nLocal, in.m_stuOut.value.nRemote), "1 2");
}

TEST(AlarmChannels, Inputs) {
  CReqAlarmInChannels inputs;
  EXPECT_TRUE(Accepts(inputs, R"({"result":true,"params":{"channels":[{"Slot":1,"Channel":2,"Name":"n"}]}})"));
  EXPECT_EQ(Values(inputs.m_stuOut.items->nSlot, inputs.m_stuOut.items->nChannel, inputs.m_stuOut.items->szName),
            "1 2 n");
}
