#include "config/legacy/translator.h"

#include "check.h"
#include "config/legacy/devices.h"
#include "config/legacy/overlays.h"
#include "config/legacy/serial.h"
#include "config/legacy/system.h"

static int Parse(const char* name, const std::string& text, void* record, uint32_t size, int variant = 0) {
  ProtocolFixParam param = {};
  param.Name = name, param.ParseTarget = record, param.ParseTargetSize = size, param.Variant = variant;
  CReqConfigProtocolFix request;
  request.SetParam(&param);
  return request.Deserialize(text.c_str(), 0);
}
static std::string Packet(const char* name, const void* record, int variant = 0, const char* current = nullptr) {
  ProtocolFixParam param = {};
  param.Name = name, param.PackSource = record, param.Variant = variant, param.CurrentText = current;
  CReqConfigProtocolFix request;
  request.SetParam(&param);
  int length = 0;
  const std::string text = request.Serialize(&length);
  EXPECT_EQ(text.size(), size_t(length));
  const Json::Value root = Tree(text);
  return root["result"].asBool() ? Json::Write(root["params"]["table"]) : "failed";
}

TEST(LegacySettings, AreReadAndWrittenAgain) {
  const struct {
    const char *name, *text, *again;
    int variant = 0;
    const char* current = nullptr;
  } cases[] = {
      {"locales", R"({"TimeFormat": "dd-MM-yyyy hh:mm:ss", "DSTEnable": true})",
       R"({"TimeFormat": "dd-MM-yyyy hh:mm:ss", "DSTEnable": true})"},
      {"Locales", R"({"DSTStart": {"Week": 0, "Year": 2024, "Month": 3}, "DSTEnd": {"Week": 2, "Day": 1}})",
       R"({"DSTEnable": true, "DSTStart": {"Week": 0, "Year": 0, "Month": 3, "Day": 0, "Hour": 0, "Minute": 0},
           "DSTEnd": {"Week": 2, "Year": 0, "Month": 0, "Day": 1, "Hour": 0, "Minute": 0}})",
       1, R"({"params": {"table": {"DSTEnable": true}}})"},
      {"Language", R"("indonesian")", R"("Indonesia")"},
      {"Language", R"("French")", R"("French")"},
      {"NTP", R"({"Enable": true, "Address": "a.example", "Port": 123, "TimeZone": "x"})",
       R"({"Enable": true, "Address": "a.example", "Port": 123, "TimeZone": 0, "UpdatePeriod": 0})"},
      {"AutoMaintain", R"({"AutoRebootDay": 7, "AutoRebootHour": 2})", R"({"AutoRebootDay": 7, "AutoRebootHour": 2})"},
      {"AutoMaintain", R"({"AutoRebootDay": 6})", R"({"AutoRebootDay": 6, "AutoRebootHour": 0})"},
      {"StorageGlobal", R"({"FileHoldTime": 257})", R"({"FileHoldTime": 1})"},
      {"MediaGlobal", R"({"PacketLength": -5})", R"({"PacketLength": 0})"},
      {"General", R"({"MachineName": "a", "MachineAddress": 5})", R"({"MachineName": "a", "MachineAddress": ""})"},
      {"General", R"({"LocalNo": 70000})", R"({"LocalNo": 4464, "MachineName": "kept"})", 1,
       R"({"params": {"table": {"MachineName": "kept", "LocalNo": 1}}})"},
      {"General", R"({"LocalNo": 7})", "failed", 1, "{"},
      {"ChannelTitle", R"({"Name": "Door"})", R"({"Name": "Door"})"},
      {"VideoStandard", R"("ntsc")", R"("NTSC")"},
      {"RemoteDevice", R"({"x": {"Enable": true, "Port": 70000, "ProtocolType": "tarvortsp", "Name": "n"}, "y": null})",
       R"({"uuid:0": {"Enable": true, "Address": "", "Port": 4464, "ProtocolType": "TarvoRtsp", "UserName": "",
                      "Password": "", "DeviceClass": "IPC", "Name": "n"},
           "uuid:1": {"Enable": false, "Address": "", "Port": 0, "ProtocolType": "Tarvo", "UserName": "",
                      "Password": "", "DeviceClass": "IPC", "Name": ""}})"},
      {"StorageGroup", R"([{"OverWrite": true}])", R"([{"Name": "ReadWrite", "OverWrite": true}])"},
      {"StorageGroup", R"({"OverWrite": 1})", R"([{"Name": "ReadWrite", "OverWrite": false}])"},
      {"DVRIP_NET", R"({"TCPPort": 70000, "SSLPort": -1, "MCASTEnable": true, "MCASTAddress": "224.0.0.1"})",
       R"({"TCPPort": 4464, "SSLPort": 0, "MaxConnections": 0, "UDPPort": 0, "MCASTEnable": true,
           "MCASTAddress": "224.0.0.1", "MCASTPort": 0})"},
      {"Web", R"({"Port": 80})", R"({"Port": 80})"},
      {"Multicast", R"({"ZEZI": [{"Enable": true, "MulticastAddr": "224.0.0.1", "Port": 9}]})",
       R"({"ZEZI": [{"Enable": true, "MulticastAddr": "224.0.0.1", "Port": 9}]})"},
      {"PPPoE", R"({"Enable": true, "UserName": "u", "Password": "p"})",
       R"({"Enable": true, "UserName": "u", "Password": "p"})"},
      {"DVRIP_REGISTER",
       R"({"RegisterServer": {"Enable": true, "DeviceID": "d", "Servers": [{"Address": "a", "Port": 7}]}})",
       R"({"RegisterServer": {"Enable": true, "DeviceID": "d", "Servers": [{"Address": "a", "Port": 7}]}})"},
      {"DVRIP_TRANS", R"({"StreamPolicy": "autoadapt"})", R"({"StreamPolicy": "AutoAdapt"})"},
      {"DVRIP_TRANS", R"({"StreamPolicy": "Other"})", R"({"StreamPolicy": "None"})"},
      {"IPv6", R"({"Enable": true, "eth0": {"IPAddress": "fe80::1", "Prefix": 64, "DhcpEnable": true,
                   "DnsServerEnable": true, "DnsServers": ["::1"]}})",
       R"({"Enable": true, "eth0": {"LinkLocalAddress": "", "IPAddress": "fe80::1", "Prefix": 64, "DefaultGateway": "",
           "DhcpEnable": true, "DnsServerEnable": true, "DnsServers": ["::1", ""]}})"},
      {"WLan", R"({"wlan0": {"Enable": true, "SSID": "s", "LinkMode": "Adhoc", "Encryption": "WPA2-PSK-AES",
                   "KeyType": "ASCII", "KeyID": 1, "Keys": ["a", "b"], "KeyFlag": true}})",
       R"({"wlan0": {"Enable": true, "SSID": "s", "LinkMode": "", "Encryption": "WPA2-PSK-AES", "KeyType": "ASCII",
           "KeyID": 1, "Keys": ["a", "b", "", ""], "KeyFlag": true}})"},
      {"VideoWidget_CHANNEL",
       R"({"ChannelTitle": {"FrontColor": [255, 1, 2, 128], "BackColor": [1, 2, 3], "Rect": [-5, 10, 100, 200]},
           "TimeTitle": {"EncodeBlend": true, "ShowWeek": true}})",
       R"({"ChannelTitle": {"FrontColor": [255, 1, 2, 128], "BackColor": [0, 0, 0, 0], "Rect": [0, 10, 100, 200],
                            "EncodeBlend": false},
           "TimeTitle": {"FrontColor": [0, 0, 0, 0], "BackColor": [0, 0, 0, 0], "Rect": [0, 0, 0, 0],
                         "EncodeBlend": true, "ShowWeek": true}})"},
  };
  for (const auto& c : cases) {
    const auto record = std::make_unique<LegacyRemoteDeviceList>();  // the largest
    EXPECT_EQ(Parse(c.name, c.text, record.get(), sizeof *record, c.variant), 1) << c.name;
    const std::string again = Packet(c.name, record.get(), c.variant, c.current);
    EXPECT_EQ(again, c.again == std::string("failed") ? c.again : Line(c.again)) << c.name;
  }
}

TEST(LegacySettings, LeaveWhatIsNotGiven) {
  LegacyGeneralConfig general, before;
  memset(static_cast<void*>(&general), 3, sizeof general);
  before = general;
  for (const char* name : {"Locales", "AutoMaintain", "StorageGlobal", "MediaGlobal"})
    EXPECT_EQ(Parse(name, "{}", &general, sizeof general), 1);
  EXPECT_EQ(Parse("General", R"({"LocalNo": 0})", &general, sizeof general, 1), 1);
  EXPECT_EQ(Parse("Language", R"("Other")", &general, sizeof general), 1);
  EXPECT_EQ(memcmp(&general, &before, sizeof general), 0);

  char title[5] = "old";
  EXPECT_EQ(Parse("ChannelTitle", R"({"Name": "Entrance"})", title, sizeof title), 1);
  EXPECT_STREQ(title, "Entr");
  EXPECT_EQ(Parse("ChannelTitle", "{}", nullptr, 0), -1);
  EXPECT_EQ(Parse("Locales", "{}", &general, sizeof general, 2), -1);
  EXPECT_EQ(Parse("Unknown", "{}", title, sizeof title), 0);
  EXPECT_EQ(Parse("NTP", "{", title, sizeof title), 0);
  EXPECT_EQ(Packet("Unknown", title), "failed");
}

TEST(LegacySettings, HoldAsManyAsTheCallerTakes) {
  LegacyCoverConfig covers = {};
  covers.Capacity = 2;
  const std::string cover =
      R"({"Rect": [-5, 1, 2, 3], "FrontColor": [255, 0, 1, 128], "PreviewBlend": true, "EncodeBlend": false})";
  EXPECT_EQ(Parse("VideoWidget_COVER", R"({"Covers": )" + ListOf(3, cover) + "}", &covers, sizeof covers), 1);
  EXPECT_EQ(covers.Covers[1].Color, 0x80ff0001);
  EXPECT_EQ(Packet("VideoWidget_COVER", &covers), Line(R"({"Covers": )" + ListOf(2, cover) + "}"));
  EXPECT_EQ(Parse("VideoWidget_COVER", "{}", &covers, sizeof covers), 1);
  EXPECT_EQ(covers.Covers[1].Color + covers.Count, 0u);

  LegacyOsdConfig titles = {};
  EXPECT_EQ(
      Parse("VideoWidget_OSD", R"({"CustomTitle": )" + ListOf(10, R"({"Text": "t", "BackColor": [1, 2, 3, 4]})") + "}",
            &titles, sizeof titles),
      1);
  EXPECT_EQ(titles.Titles[7].BackColor, 0x04030201u);
  EXPECT_EQ(Tree(Packet("VideoWidget_OSD", &titles))["CustomTitle"].size(), 8u);
}

TEST(LegacySettings, HoldSerialPorts) {
  LegacyPtzConfig serial = {};
  serial.FunctionCount = serial.ProtocolCount = 2, serial.PortCount = 1;
  strcpy(serial.Functions[1], "Console"), strcpy(serial.Functions[2], "Far"), strcpy(serial.Protocols[1], "P");
  const auto again = [&](const char* port) {
    EXPECT_EQ(Parse("Comm", port, &serial, sizeof serial), 1);
    return Packet("Comm", &serial);
  };
  EXPECT_EQ(again(R"([{"Attribute": [9600, 8, "Even", "1.5"], "ProtocolName": "console"}])"),
            Line(R"([{"Attribute": [9600, 8, "Even", "1.5"], "ProtocolName": "Console"}])"));
  EXPECT_EQ(again(R"([{"Attribute": [110, 7, "even", "3"], "ProtocolName": "Far"}])"),
            Line(R"([{"Attribute": [115200, 7, "Even", "1.5"], "ProtocolName": "Console"}])"));
  serial.Ports[0].StopBits = 3;
  EXPECT_EQ(Tree(again("[]"))[0]["Attribute"].size(), 3u);

  EXPECT_EQ(Parse("Ptz", R"({"Address": 5, "ProtocolName": "p"})", &serial, sizeof serial), 1);
  EXPECT_EQ(Packet("Ptz", &serial),
            Line(R"({"Address": 5, "NumberInMatrixs": 0, "Attribute": [300, 5, "None", "1"], "ProtocolName": "P"})"));
}

TEST(LegacySettings, RefuseWhatTheRecordCannotHold) {
  char record[256] = {};
  for (const char* text : {"{}", R"({"Enable": true, "eth0": {}})", R"({"Enable": true, "eth1": {}})",
                           R"({"Enable": true, "eth0": {"DnsServerEnable": true, "DnsServers": ["a", "b", "c"]}})"})
    EXPECT_EQ(Parse("IPv6", text, record, sizeof record), -1) << text;
}
