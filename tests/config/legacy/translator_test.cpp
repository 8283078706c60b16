#include "config/legacy/translator.h"

#include "check.h"
#include "config/legacy/devices.h"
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
