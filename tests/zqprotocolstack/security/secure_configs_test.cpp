#include "zqprotocolstack/security/secure_configs.h"

#include "zqprotocolstack/check_request.h"

template <class T> static std::string Set(int32_t type, T* records, int32_t count = 1) {
  CConfigSetSecureReq set;
  set.SetType(type);
  EXPECT_EQ(set.SetConfigBuffer({}, records, count), 0);
  return Call(set);
}
template <class T> static bool Get(int32_t type, T* records, int32_t count, const std::string& table) {
  CConfigGetSecureReq get;
  get.SetType(type);
  EXPECT_EQ(get.SetConfigBuffer({}, records, count), 0);
  return Accepts(get, R"({"result":true,"params":{"table":)" + table + "}}");
}
static std::string Table(const std::string& name, const std::string& table) {
  return "Security.setConfig " + Line(R"({"name":")" + name + R"(","table":)" + table + "}");
}

TEST(SecureConfigs, Tables) {
  const std::string nas = R"({"Enable":true,"Name":"n","Address":"a","Port":65535,"Directory":"d","UserName":"u",
      "Password":"p","Interval":5,"Anonymity":false,"Protocol":"ISCSI"})";
  SecureNASInfo store[4] = {{sizeof store[0]}, {100}, {sizeof store[0]}, {sizeof store[0]}};
  EXPECT_TRUE(Get(1700, store, 3, ListOf(5, nas)));
  EXPECT_EQ(Values(store[0].Protocol, store[1].Enable, store[1].Protocol, store[2].Port, store[3].Port),
            "4 1 0 65535 0");
  EXPECT_EQ(Set(1700, store), Table("NAS", ListOf(1, nas)));
  EXPECT_TRUE(Get(1700, store, 3, ListOf(1, nas)));  // another device has fewer of them
  EXPECT_EQ(Set(1700, store, 3), Table("NAS", ListOf(1, nas)));

  const std::string dial = R"({"Enable":true,"UserName":"u","Password":"p"})";
  SecurePPPoEInfo dials[2] = {{sizeof dials[0]}, {sizeof dials[0]}};
  EXPECT_TRUE(Get(1701, dials, 2, dial));
  EXPECT_EQ(Values(dials[0].Password, dials[1].Password), "p ");
  EXPECT_EQ(Set(1701, dials), Table("PPPoE", ListOf(1, dial)));
}

TEST(SecureConfigs, Mail) {
  char receivers[2][128] = {};
  SecureEmailInfo mail = {.dwSize = sizeof mail, .ReceiverBufferNum = 2};
  for (int i = 0; i < 2; ++i) mail.ReceiverBuffers[i] = &receivers[i];
  const std::string common = R"({"Enable":true,"Address":"a","Port":25,"SendAddress":"s","UserName":"u","Password":"p",
      "Title":"t","SslEnable":true,"TlsEnable":false,"SendInterv":9,"Anonymous":false,"AttachEnable":true)";
  EXPECT_TRUE(
      Get(1702, &mail, 1, common + R"(,"Receivers":["x","y","z"],"HealthReport":{"Enable":true,"Interval":6}})"));
  EXPECT_EQ(Values(receivers[0], receivers[1], mail.ReceiversNum, mail.ReceiverBufferNum, mail.HealthReportInterval),
            "x y 3 2 6");
  EXPECT_EQ(Set(1702, &mail), Table("Email", ListOf(1, common + "}")));
  mail.Receivers[0] = 'r';
  EXPECT_EQ(Set(1702, &mail), Table("Email", ListOf(1, common + R"(,"Receivers":["r"]})")));
  EXPECT_TRUE(Get(1702, &mail, 1, R"({"Receivers":["v"]})"));
  EXPECT_EQ(Values(receivers[0], receivers[1], mail.Receivers), "v  ");  // none of the device before
  EXPECT_TRUE(Get(1702, &mail, 1, "null"));
  EXPECT_EQ(Values(mail.ReceiversNum, mail.ReceiverBufferNum), "0 2");
}

TEST(SecureConfigs, Names) {
  DdnsServerList names = {.dwSize = sizeof names};
  const auto entry = [](const char* protocol, const char* host) {
    return std::string(R"({"Enable":true,"Protocol":")") + protocol + R"(","Address":"a","Port":80,"HostName":"h",
      "UserName":"u","Password":"p","Name":"n","KeepAlive":3,"EmailAddress":"e","DefaultHostName":)" +
           host + "}";
  };
  const std::string on = R"({"Enable":true,"HostName":"d"})", off = R"({"Enable":false,"HostName":""})";
  EXPECT_TRUE(Get(1703, &names, 1, ListOf(12, entry("tarvo ddns", on.c_str()))));
  EXPECT_EQ(Values(names.count, names.items[9].Protocol, names.items[9].KeepAlive), "10 ROVADU 180");
  EXPECT_TRUE(Get(1703, &names, 1, entry("Other", R"({"Enable":false,"HostName":"d"})")));
  EXPECT_EQ(Set(1703, &names), Table("DDNS", ListOf(1, entry("Other", off.c_str()))));
  EXPECT_TRUE(Get(1703, &names, 1, "null"));
  EXPECT_EQ(Set(1703, &names), Table("DDNS", "[]"));
}

TEST(SecureConfigs, Telephony) {
  const auto phone = std::make_unique<SecureSIPInfo[]>(2);
  phone[0].dwSize = phone[1].dwSize = sizeof phone[0];
  const std::string all = R"({"SIPServerPort":1,"SIPServer":"a","AccoutName":"b","OutboundProxy":"c",
      "OutboundProxyID":"d","OutboundProxyPort":2,"UserType":3,"UserID":"e","AuthID":"f","AuthPassword":"g",
      "STUNServer":"h","RegisterRealm":"i","RegExpiration":4,"LocalSIPPort":5,"LocalRTPPort":6,
      "UnregisterOnReboot":true,"DefaultCallNumber":"j","MediaDetail":{"VideoStream":"Main","AudioStream":"Extra3"},
      "RouteEnable":true,"Route":["k",""],"SIPServerLoginUserName":"l","SIPServerLoginPWD":"m",
      "SIPServerRedundancy":"n","SIPServerRedundancyUserName":"o","SIPServerRedundancyPassWord":"p",
      "AnalogNumberStart":"q","AnalogNumberEnd":"r","SIPServerID":"s","IsMainVTO":7,"UserEnable":true})";
  EXPECT_TRUE(Get(1704, phone.get(), 1, all));
  EXPECT_EQ(Set(1704, phone.get()), Table("SIP", all));
  const std::string none = R"({"SIPServerPort":0,"OutboundProxyPort":0,"UserType":0,"RegExpiration":0,"LocalSIPPort":0,
      "LocalRTPPort":0,"UnregisterOnReboot":false,"MediaDetail":{"VideoStream":"","AudioStream":""},
      "RouteEnable":false,"Route":[],"IsMainVTO":0,"UserEnable":false})";
  EXPECT_EQ(Set(1704, phone.get(), 2), Table("SIP", all));
  EXPECT_EQ(Set(1704, &phone[1]), Table("SIP", none));
  EXPECT_TRUE(Get(1704, phone.get(), 1, R"({"AuthPassword":")" + std::string(64, 'p') + "\"}"));
  EXPECT_EQ(Set(1704, phone.get()), Table("SIP", none));  // without a password, rather than with a part of it
}

TEST(SecureConfigs, Refusals) {
  CConfigGetSecureReq get;
  CConfigSetSecureReq set;
  int length = 0;
  SecurePPPoEInfo dial = {};
  EXPECT_EQ(set.SetConfigBuffer({}, nullptr, 1), -1);
  EXPECT_EQ(set.SetConfigBuffer({}, &dial, 0), -1);
  EXPECT_FALSE(set.Serialize(&length));
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{"table":{}}})", 0), ERR_DATA_INVALID);
  get.SetConfigBuffer({}, &dial, 1);
  get.SetType(1705);
  EXPECT_EQ(Call(get), "Security.getConfig " + Line(R"({"name":""})"));
  EXPECT_EQ(get.Deserialize(R"({"result":true,"params":{"table":{}}})", 0), ERR_DATA_INVALID);
}
