#include "zqprotocolstack/alarm/remote_alarms.h"

#include "zqprotocolstack/check_request.h"

TEST(RemoteAlarms, Names) {
  NET_IN_REMOTEALARM_GETCONFIG in = {.Channel = 1, .AlarmChannel = 2, .DeviceID = "d"};
  const std::string call = "RemoteAlarm.getConfig ";
  EXPECT_EQ(Call<CGetRemoteAlarmConfig>(in), call + Line(R"({"Channel":1,"OnlyLocal":false})"));
  in.HasDeviceID = in.HasAlarmChannel = in.OnlyLocal = true;
  EXPECT_EQ(Call<CGetRemoteAlarmConfig>(in),
            call + Line(R"({"Channel":1,"OnlyLocal":true,"DeviceID":"d","AlarmChannel":2})"));

  const auto get = std::make_unique<CGetRemoteAlarmConfig>();
  const auto entries = std::make_unique<RemoteAlarmConfig[]>(3);
  const struct {
    const char *config, *expected;
  } cases[] = {
      {R"([[{"Name":"a"},{"Name":"b"}],[{"Name":"c"}]])", "2 2 1 a  c"},
      {R"([null,[{"Name":"a"},{"Name":"b"}]])", "2 0 2  b a"},
      {R"([{"Name":"a"},{},{}])", "1 3 0 a  "},
      {"null", "0 0 0   "},
      {R"({"Name":"a"})", "0 0 0   "},
  };
  for (const auto& c : cases) {
    std::memset(entries.get(), 0, 3 * sizeof entries[0]);
    get->m_stuOut.AlarmConfig[0] = {1, 0, entries.get()};
    get->m_stuOut.AlarmConfig[1] = {2, 0, entries.get() + 1};
    const std::string reply = R"({"result":true,"params":{"AlarmConfig":)" + std::string(c.config) + "}}";
    EXPECT_EQ(get->Deserialize(reply.c_str(), 0), 0);
    const NET_OUT_REMOTEALARM_GETCONFIG& r = get->m_stuOut;
    EXPECT_EQ(Values(r.AlarmConfigNum, r.AlarmConfig[0].EntriesNum, r.AlarmConfig[1].EntriesNum, entries[0].Name,
                     entries[2].Name, entries[1].Name),
              c.expected);
  }
  EXPECT_TRUE(Accepts(*get, R"({"result":true,"params":{"AlarmConfig":[[{"Name":"a"}]]}})"));
}

TEST(RemoteAlarms, Inputs) {
  EXPECT_EQ(Call<CGetDevRemoteInChannelAlarmSlots>({}), "RemoteAlarm.getInSlots null\n");
  EXPECT_EQ(Call<CGetDevRemoteInChannelAlarmSlots>({.ChannelNum = 1, .Channel = {-1}}),
            "RemoteAlarm.getInSlots " + Line(R"({"Channel":[-1]})"));
  const auto get = std::make_unique<CGetDevRemoteInChannelAlarmSlots>();
  EXPECT_TRUE(Accepts(*get, R"({"result":true,"params":{"InSlots":[{"Channel":4,"Inputs":5}]}})"));
  EXPECT_EQ(Values(get->m_stuOut.InSlotsNum, get->m_stuOut.InSlots->Channel, get->m_stuOut.InSlots->Inputs), "1 4 5");

  Json::Value params;
  Write(params, NET_ALARMIN_CHANNEL_LIST{0, 1, {4294967295}});
  EXPECT_EQ(Json::Write(params), Line(R"({"Channel":[4294967295]})"));
  const auto states = std::make_unique<NET_ALARMIN_STATE_LIST>();
  Read(Tree(R"({"States":[{"Channel":4,"AlarmInState":5}]})"), *states);
  EXPECT_EQ(Values(states->StatesNum, states->States->Channel, states->States->AlarmInState), "1 4 5");
}
