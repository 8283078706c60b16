#include "zqprotocolstack/things/properties.h"

#include "zqprotocolstack/check_request.h"

TEST(Things, Properties) {
  NET_THINGS_PROPERTY_NAME_INFO names[2] = {{"a", {}}, {"b", {}}};
  const auto properties = std::make_unique<NET_THINGS_PROPERTY_INFO[]>(7);
  CReqThignsGetConfig get;
  get.SetRequest({}, {0, "p", "d", {2}, names}, {0, "", "", 0, 7, properties.get()});
  EXPECT_EQ(Call(get), "Things.get " + Line(R"({"DeviceID":"d","ProductID":"p","Properties":["a","b"]})"));
  EXPECT_TRUE(Accepts(
      get, R"({"result":true,"params":{"DeviceID":"e","ProductID":"q","Properties":[{"a":true},{"b":-5000000000},
      {"c":"text"},{"d":)" +
               ListOf(200, "7.0") + R"(},{"e":2.5},{"f":null},{"g":[1,5000000000]},{"h":1}]}})"));
  const auto value = [&](int i) {
    const NET_THINGS_PROPERTY_INFO& r = properties[size_t(i)];
    return Values(r.name, r.type, r.type && r.type != 4 ? r.value : "", r.type == 4 ? r.count : 0);
  };
  EXPECT_EQ(Values(get.m_stuOut.DeviceID, get.m_stuOut.ProductID, get.m_stuOut.PropertiesNum), "e q 7");
  EXPECT_EQ(Values(value(0), value(1), value(2), value(3), value(4), value(5), value(6)),
            "a 2 true 0 b 1 -5000000000 0 c 3 text 0 d 4  128 e 1 2.5 0 f 4  0 g 0  0");

  CReqThignsSetConfig set;
  properties[3].count = 2;
  set.SetRequest({}, {0, "p", "d", 6, properties.get()});
  EXPECT_EQ(Call(set),
            "Things.set " + Line(R"({"DeviceID":"d","ProductID":"p","Properties":[{"a":true},{"b":-5000000000},
      {"c":"text"},{"d":[7,7]},{"e":2.5},{"f":[]}]})"));
  std::strcpy(properties[0].value, "TRUE");
  int length = 0;
  EXPECT_FALSE(set.Serialize(&length));
  set.SetRequest({}, {0, "p", "d", 0, nullptr});
  EXPECT_EQ(Call(set), "Things.set " + Line(R"({"DeviceID":"d","ProductID":"p","Properties":null})"));
  EXPECT_NE(get.Deserialize(R"({"result":true,"params":{"Properties":"a"}})", 0), 0);
}

TEST(Things, Devices) {
  NET_THINGS_PROPERTY_NAME_INFO names[1] = {};
  CReqThignsGetDevCaps caps;
  caps.SetRequest({}, {0, "d"}, {0, 1, 0, names});
  EXPECT_EQ(Call(caps), "Things.getDevCaps " + Line(R"({"DeviceID":"d"})"));
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"Caps":["a","b"]}})"));
  EXPECT_EQ(Values(caps.m_stuOut.CapsNum, names[0].name), "1 a");
  NET_THINGS_DEVICE_INFO devices[2] = {};
  CReqThignsGetDevList list;
  list.SetRequest({}, {}, {0, 2, 0, devices});
  EXPECT_TRUE(Accepts(list, R"({"result":true,"params":{"Devlist":[{"DevID":"a","DevClass":"b"}]}})"));
  EXPECT_EQ(Values(list.m_stuOut.DevlistNum, devices[0].DevID, devices[0].DevClass), "1 a b");
  CReqThignsGetNetState state;
  EXPECT_TRUE(Accepts(state, R"({"result":true,"params":{"Info":{"ConnectState":1}}})"));
  EXPECT_EQ(state.m_stuOut.ConnectState, 1);
  EXPECT_TRUE(Accepts(state, R"({"result":true,"params":{"Info":{"ConnectState":"1"}}})"));
  EXPECT_EQ(state.m_stuOut.ConnectState, -1);
  EXPECT_NE(state.Deserialize(R"({"result":true})", 0), 0);
}
