/*
 * Checks a translator that turns a device's JSON settings into fixed-layout records, or into an
 * older JSON text, and back again. Each check goes through one request object: a parameter block
 * is filled in and handed over with SetParam, then Deserialize reads a setting into the target, or
 * Serialize writes one from the source. Two helpers do this for records and two more, with Mode
 * set to 1, for older texts. The tests compare what comes back after a round trip, so the expected
 * values show what the target can hold, what is cut or wrapped and what is left out. Several tests
 * read into the same record more than once, and there the order of the calls is part of the check.
 */
#include "check.h"
#include "config/legacy/alarms.h"
#include "config/legacy/devices.h"
#include "config/legacy/encoding.h"
#include "config/legacy/interfaces.h"
#include "config/legacy/overlays.h"
#include "config/legacy/recording.h"
#include "config/legacy/serial.h"
#include "config/legacy/servers.h"
#include "config/legacy/system.h"
#include "read_only.h"
#include "zqprotocolstack/configuration/protocol_fix.h"

// Passes on Deserialize's own result, because the tests tell three outcomes apart: 1 when the
// setting was read, 0 for an unknown name or malformed JSON, and -1 when the record, the variant
// or the content is refused. The request is given only the address of `param`, so `param` has to
// live until Deserialize returns.
static int Parse(const char* name, const std::string& text, void* record, uint32_t size, int variant = 0) {
  ProtocolFixParam param = {};
  param.Name = name;
  param.ParseTarget = record;
  param.ParseTargetSize = size;
  param.Variant = variant;
  CReqConfigProtocolFix request;
  request.SetParam(&param);
  return request.Deserialize(text.c_str(), 0);
}
// Returns just the table inside the reply. "failed" means that the reply's result flag is false,
// while "null" means that packing succeeded but had no value to give, as for a Language that isn't
// known. Tests must not mix the two up. `current` is the device's present setting as text, for
// variants that merge the record into it.
static std::string Packet(const char* name, const void* record, int variant = 0, const char* current = nullptr) {
  ProtocolFixParam param = {};
  param.Name = name;
  param.PackSource = record;
  param.Variant = variant;
  param.CurrentText = current;
  param.PackSourceSize = sizeof(LegacyEncodeConfig);  // no other setting looks at this size
  CReqConfigProtocolFix request;
  request.SetParam(&param);
  int length = 0;
  const std::string text = request.Serialize(&length);
  // Serialize reports the length separately from the text, and the two have to agree for every
  // setting packed through this helper.
  EXPECT_EQ(text.size(), size_t(length));
  const Json::Value root = Tree(text);
  return root["result"].asBool() ? Json::Write(root["params"]["table"]) : "failed";
}

// The numbers show how each field narrows its input. A port of 70000 comes back as 4464, which is
// 70000 - 65536, and a Brightness of 300 as 44, which is 300 - 256. Negative values such as a
// PacketLength of -5 or an SSLPort of -1 become 0. ExternalSync keeps 258, so it is wider than a
// byte. Words are matched without regard to case and come back in the translator's spelling:
// "ntsc" returns as "NTSC".
TEST(LegacySettings, AreReadAndWrittenAgain) {
  const struct {
    // `text` is read into the record and `again` is what packing that record must give. They
    // differ where something is dropped, defaulted or respelled. For example, AccessFilter gets
    // its non-text entry back as an empty string, so that the addresses after it keep their
    // places.
    const char *name, *text, *again;
    int variant = 0;
    // Needed where packing merges. With variant 1, General keeps the MachineName found in this
    // text and replaces LocalNo, and Locales keeps DSTEnable from it. If the text is malformed,
    // such as "{", packing fails although reading the setting succeeded.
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
      {"Language", R"("Other")", "null"},
      {"NTP", R"({"Enable": true, "Address": "a.example", "Port": 123, "TimeZone": "x"})",
       R"({"Enable": true, "Address": "a.example", "Port": 123, "TimeZone": 0, "UpdatePeriod": 0})"},
      {"AutoMaintain", R"({"AutoRebootDay": 7, "AutoRebootHour": 2})", R"({"AutoRebootDay": 7, "AutoRebootHour": 2})"},
      {"AutoMaintain", R"({"AutoRebootDay": 6})", R"({"AutoRebootDay": 6, "AutoRebootHour": 0})"},
      {"StorageGlobal", R"({"FileHoldTime": 30})", R"({"FileHoldTime": 30})"},
      {"StorageGlobal", R"({"FileHoldTime": 365})", "null"},
      {"MediaGlobal", R"({"PacketLength": -5})", R"({"PacketLength": 0})"},
      {"MediaGlobal", R"({"PacketLength": 300})", "null"},
      {"General", R"({"MachineName": "a", "MachineAddress": 5})", R"({"MachineName": "a", "MachineAddress": ""})"},
      {"General", R"({"LocalNo": 70000})", R"({"LocalNo": 4464, "MachineName": "kept"})", 1,
       R"({"params": {"table": {"MachineName": "kept", "LocalNo": 1}}})"},
      {"General", R"({"LocalNo": 7})", "failed", 1, "{"},
      {"ChannelTitle", R"({"Name": "Door"})", R"({"Name": "Door"})"},
      {"VideoStandard", R"("ntsc")", R"("NTSC")"},
      {"VideoStandard", R"("PAL-M")", "null"},
      {"RemoteDevice",
       R"({"uuid:5": {"Enable": true, "Port": 70000, "ProtocolType": "tarvortsp", "Name": "n"}, "y": null})",
       R"({"uuid:5": {"Enable": true, "Address": "", "Port": 4464, "ProtocolType": "TarvoRtsp", "UserName": "",
                      "Password": "", "DeviceClass": "IPC", "Name": "n"}})"},
      {"RemoteDevice",
       R"({"f81d4fae": {"Name": "b", "ProtocolType": "Onvif", "DeviceClass": "VTO"}, "uuid:0": {"Name": "a"}})",
       R"({"uuid:1": {"Enable": false, "Address": "", "Port": 0, "UserName": "", "Password": "", "Name": "b"},
           "uuid:0": {"Enable": false, "Address": "", "Port": 0, "UserName": "", "Password": "",
                      "DeviceClass": "IPC", "Name": "a"}})"},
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
      {"DVRIP_REGISTER", "{}", R"({"RegisterServer": {"Enable": false, "DeviceID": "", "Servers": []}})"},
      {"DVRIP_TRANS", R"({"StreamPolicy": "autoadapt"})", R"({"StreamPolicy": "AutoAdapt"})"},
      {"DVRIP_TRANS", R"({"StreamPolicy": "none"})", R"({"StreamPolicy": "None"})"},
      {"DVRIP_TRANS", R"({"StreamPolicy": "Other"})", "null"},
      {"IPv6",
       R"({"Enable": true, "eth0": {"LinkLocalAddress": "l", "IPAddress": "fe80::1", "Prefix": 64, "DhcpEnable": true,
                   "DnsServerEnable": true, "DnsServers": ["::1"]}})",
       R"({"Enable": true, "eth0": {"LinkLocalAddress": "l", "IPAddress": "fe80::1", "Prefix": 64, "DefaultGateway": "",
           "DhcpEnable": true, "DnsServerEnable": true, "DnsServers": ["::1", ""]}})"},
      {"WLan", R"({"wlan0": {"Enable": true, "SSID": "s", "LinkMode": "Adhoc", "Encryption": "WPA2-PSK-AES",
                   "KeyType": "ASCII", "KeyID": 1, "Keys": ["a", "b"], "KeyFlag": true}})",
       R"({"wlan0": {"Enable": true, "SSID": "s", "Encryption": "WPA2-PSK-AES", "KeyType": "ASCII",
           "KeyID": 1, "Keys": ["a", "b", "", ""], "KeyFlag": true}})"},
      {"RTSP", R"({"Port": 65000})", R"({"Port": 65000})"},
      {"Network_DNS", R"({"DefaultInterface": "eth1", "eth1": {"DnsServers": ["10.0.0.1", 5]}})",
       R"({"DnsServers": ["10.0.0.1", ""]})"},
      {"AccessFilter", R"({"Enable": true, "Type": "bannedlist", "BannedList": ["10.0.0.1", 5, "10.0.0.3"]})",
       R"({"Enable": true, "Type": "BannedList", "TrustList": [], "BannedList": ["10.0.0.1", "", "10.0.0.3"]})"},
      {"AccessFilter", R"({"TrustList": ["10.0.0.1", "2001:db8:85a3::8a2e:370:7334"], "BannedList": ["10.0.0.2"]})",
       R"({"Enable": false, "Type": "TrustList", "BannedList": ["10.0.0.2"]})"},
      {"DDNS", "[]", "[]"},
      {"DDNS",
       R"([{"Enable": true, "Protocol": "Tarvo DDNS", "Address": "a", "Port": 1, "HostName": "h", "UserName": "u",
            "Password": "p", "KeepAlive": 5, "EmailAddress": "e", "DefaultHostName": {"Enable": true, "HostName": "d"}},
           {"DefaultHostName": {"HostName": "d"}}])",
       R"([{"Enable": true, "Protocol": "ROVADU", "Address": "a", "Port": 1, "HostName": "h", "UserName": "u",
            "Password": "p", "KeepAlive": 5, "EmailAddress": "e", "DefaultHostName": {"Enable": true, "HostName": "d"}},
           {"Enable": false, "Protocol": "", "Address": "", "Port": 0, "HostName": "", "UserName": "", "Password": "",
            "KeepAlive": 0, "EmailAddress": "", "DefaultHostName": {"Enable": false, "HostName": ""}}])"},
      {"Email",
       R"({"Enable": true, "SslEnable": false, "TlsEnable": true, "Anonymous": true, "AttachEnable": true,
           "Address": "a", "SendAddress": "s", "UserName": "u", "Password": "p", "Title": "t", "Port": 25,
           "SendInterv": 60, "Receivers": ["", "", "r"]})",
       R"({"Enable": true, "SslEnable": false, "TlsEnable": true, "Anonymous": true, "AttachEnable": true,
           "Address": "a", "SendAddress": "s", "UserName": "u", "Password": "p", "Title": "t", "Port": 25,
           "SendInterv": 60, "Receivers": [null, null, "r"]})"},
      {"AlarmServer", R"({"Enable": true, "Address": "a", "Port": 9, "ReportWeekDay": 7, "ReportTime": "14:30:00"})",
       R"({"Enable": true, "Address": "a", "Port": 9, "ReportWeekDay": 7, "ReportTime": "14:30:0"})"},
      {"AlarmServer", R"({"ReportWeekDay": -1, "ReportTime": "14:30"})",
       R"({"Enable": false, "Address": "", "Port": 0, "ReportWeekDay": -1, "ReportTime": "0:0:0"})"},
      {"AlarmServer", R"({"Enable": true, "Address": "alarm.example.com"})",
       R"({"Enable": true, "Port": 0, "ReportWeekDay": -1, "ReportTime": "0:0:0"})"},
      {"NAS", R"([{"Enable": true, "Address": "a", "Port": 21, "UserName": "u", "Password": "p", "Directory": "d",
                   "SubDirectory": "s", "Protocol": "NFS"}])",
       R"([{"Enable": true, "Address": "a", "Port": 21, "UserName": "u", "Password": "p", "Directory": "d",
            "SubDirectory": "s", "Protocol": "NFS"}])"},
      {"RecordSource", R"({"VideoStream": "extra2"})", R"({"VideoStream": "Extra2"})"},
      {"VideoColor",
       R"({"Brightness": 300, "Contrast": 2, "Saturation": 3, "Hue": 4, "TimeSection": "23 08:00:00-17:30:00"})",
       R"([{"Brightness": 44, "Contrast": 2, "Saturation": 3, "Hue": 4, "TimeSection": "23 08:00:00-17:30:00"},
           {"Brightness": 0, "Contrast": 0, "Saturation": 0, "Hue": 0, "TimeSection": "0 00:00:00-00:00:00"}])"},
      {"VideoWaterMark", R"([{"Enable": true, "String": "s"}])", R"({"Enable": true, "String": "s"})"},
      {"VideoInOptions",
       R"({"Flip": true, "Mirror": true, "IrisAuto": true, "ExternalSyncPhase": 300.7, "ExternalSync": 258,
           "Backlight": 1, "Rotate90": 2, "WideDynamicRange": 3, "ExposureSpeed": 4, "GainRed": 5, "GainBlue": 6,
           "GainGreen": 7, "SignalFormat": "1080sF", "WhiteBalance": "StreetLamp", "ExposureValue1": 0.5,
           "ExposureValue2": 1.5, "FlashControl": {"Mode": 8, "Pole": 9, "PreValue": 10, "Value": 11},
           "NightOptions": {"SunriseHour": 12, "SunriseMinute": 13, "SunriseSecond": 14, "SunsetHour": 15,
             "SunsetMinute": 16, "SunsetSecond": 17, "WhiteBalance": "sunny", "GainRed": 18, "GainBlue": 19,
             "GainGreen": 20, "Gain": 21, "GainAuto": 22, "BrightnessThreshold": 23, "ReferenceLevel": 24,
             "ExposureSpeed": 25, "ExposureValue1": 2.5, "ExposureValue2": 3.5, "WideDynamicRange": 26}})",
       R"({"Flip": 1, "Mirror": true, "IrisAuto": true, "ExternalSyncPhase": 44, "ExternalSync": 258,
           "Backlight": 1, "Rotate90": 2, "WideDynamicRange": 3, "ExposureSpeed": 4, "GainRed": 5, "GainBlue": 6,
           "GainGreen": 7, "SignalFormat": "1080sF", "WhiteBalance": "StreetLamp", "ExposureValue1": 0.5,
           "ExposureValue2": 1.5, "FlashControl": {"Mode": 8, "Pole": 9, "PreValue": 10, "Value": 11},
           "NightOptions": {"SunriseHour": 12, "SunriseMinute": 13, "SunriseSecond": 14, "SunsetHour": 15,
             "SunsetMinute": 16, "SunsetSecond": 17, "GainRed": 18, "GainBlue": 19,
             "GainGreen": 20, "Gain": 21, "GainAuto": 22, "BrightnessThreshold": 23, "ReferenceLevel": 24,
             "ExposureSpeed": 25, "ExposureValue1": 2.5, "ExposureValue2": 3.5, "WideDynamicRange": 26}})"},
      {"VideoWidget_CHANNEL",
       R"({"ChannelTitle": {"FrontColor": [255, 1, 2, 128], "BackColor": [1, 2, 3], "Rect": [-5, 10, 100, 200]},
           "TimeTitle": {"EncodeBlend": true, "ShowWeek": true}})",
       R"({"ChannelTitle": {"FrontColor": [255, 1, 2, 128], "BackColor": [0, 0, 0, 0], "Rect": [0, 10, 100, 200],
                            "EncodeBlend": false},
           "TimeTitle": {"FrontColor": [0, 0, 0, 0], "BackColor": [0, 0, 0, 0], "Rect": [0, 0, 0, 0],
                         "EncodeBlend": true, "ShowWeek": true}})"},
  };
  for (const auto& c : cases) {
    // One size serves every case, whatever record the setting really uses. A new case with a
    // larger record needs a larger size here, or reading could be refused for lack of room instead
    // of testing the translation.
    constexpr uint32_t Largest = sizeof(LegacyAccessFilterConfig);
    Record memory(Largest);
    void* const record = memory.clear();
    EXPECT_EQ(Parse(c.name, c.text, record, Largest, c.variant), 1) << c.name;
    // The packer gets the address that `write` passes in as `r`, not the `record` pointer used for
    // reading, so the helper decides through which memory the record is seen while it is packed.
    const std::string again = memory.write([&](void* r) { return Packet(c.name, r, c.variant, c.current); });
    // "failed" isn't JSON and is compared as it stands. Other expectations go through Line first,
    // so that the spacing and line breaks in the table don't matter.
    EXPECT_EQ(again, c.again == std::string("failed") ? c.again : Line(c.again)) << c.name;
    Json::Value text = Tree(c.text);
    // The lambda captures `text` by reference, so it sends whatever Mistreat has made of it by
    // then. No result is expected of these calls, since altered input may be accepted or refused.
    // What counts is that they return. The record isn't cleared between them by this code.
    Mistreat(text, [&] { Parse(c.name, Json::Write(text), record, Largest, c.variant); });
  }
}

// A member missing from the JSON normally leaves its field alone, so that a partial setting can be
// laid over a filled record. The mail password is an exception, and so is a LocalNo of 0.
TEST(LegacySettings, LeaveWhatIsNotGiven) {
  LegacyGeneralConfig general, before;
  // Filling every byte with 3 gives each field a value that isn't zero, so a field that gets reset
  // to 0 by mistake shows up in the comparison with `before`.
  memset(static_cast<void*>(&general), 3, sizeof general);
  before = general;
  // These settings have other records than the one passed here. That works because an empty object
  // gives them nothing to store, so the memory only has to be large enough and must come back
  // unchanged.
  for (const char* name : {"Locales", "AutoMaintain", "StorageGlobal", "MediaGlobal"})
    EXPECT_EQ(Parse(name, "{}", &general, sizeof general), 1);
  // In variant 1 a LocalNo of 0 counts as not given. If it were stored, the threes in that field
  // would turn into zeros and the memcmp below would fail.
  EXPECT_EQ(Parse("General", R"({"LocalNo": 0})", &general, sizeof general, 1), 1);
  EXPECT_EQ(memcmp(&general, &before, sizeof general), 0);

  LegacyMailConfig mail = {.Port = 25};
  strcpy(mail.Password, "that of another device");
  // An empty object keeps the port but clears the password. A password left in the record from
  // another device is therefore not taken over into this one's setting. The expected "25 " is the
  // port, a space and then the empty password.
  EXPECT_EQ(Parse("Email", "{}", &mail, sizeof mail), 1);
  EXPECT_EQ(Values(mail.Port, mail.Password), "25 ");
  // With no receiver in the record the list is written empty. When a later place is filled, the
  // empty places before it are written as null instead, as the Email case in the first test shows,
  // so that the receiver keeps its index.
  EXPECT_TRUE(Has(Tree(Packet("Email", &mail)), R"({"Receivers": []})"));

  char title[5] = "old";
  // For this setting the record is the text itself, and its size is the room for the text with its
  // ending NUL. Five bytes therefore hold four characters, and "Entrance" becomes "Entr". With no
  // record at all the same setting gives -1.
  EXPECT_EQ(Parse("ChannelTitle", R"({"Name": "Entrance"})", title, sizeof title), 1);
  EXPECT_STREQ(title, "Entr");
  EXPECT_EQ(Parse("ChannelTitle", "{}", nullptr, 0), -1);
  // Locales knows the variants 0 and 1, which the first test uses. Another variant is answered
  // with -1, like an unusable record, and not with 0, which stands for a name or text that can't
  // be understood.
  EXPECT_EQ(Parse("Locales", "{}", &general, sizeof general, 2), -1);
  EXPECT_EQ(Parse("Unknown", "{}", title, sizeof title), 0);
  EXPECT_EQ(Parse("NTP", "{", title, sizeof title), 0);
  EXPECT_EQ(Packet("Unknown", title), "failed");
}

TEST(LegacySettings, HoldAsManyAsTheCallerTakes) {
  LegacyCoverConfig covers = {};
  // The caller says how many covers the record has room for, and the reader sets Count to how many
  // it stored. Of the three covers sent below, two are kept and the third is dropped without an
  // error.
  covers.Capacity = 2;
  const std::string cover =
      R"({"Rect": [-5, 1, 2, 3], "FrontColor": [255, 0, 1, 128], "PreviewBlend": true, "EncodeBlend": false})";
  EXPECT_EQ(Parse("VideoWidget_COVER", R"({"Covers": )" + ListOf(3, cover) + "}", &covers, sizeof covers), 1);
  // Covers keep alpha in the highest byte, then red, green and blue: [255, 0, 1, 128] gives 80 ff
  // 00 01. The titles further down use the opposite order for their colors, so the two conversions
  // can't be shared.
  EXPECT_EQ(covers.Covers[1].Color, 0x80ff0001);
  // The left edge of -5 survives here, whereas the channel title's rectangle in the first test
  // turns -5 into 0.
  EXPECT_EQ(Packet("VideoWidget_COVER", &covers), Line(R"({"Covers": )" + ListOf(2, cover) + "}"));
  EXPECT_EQ(Parse("VideoWidget_COVER", "{}", &covers, sizeof covers), 1);
  // Reading an object without covers empties the list. The sum is 0 when both the count and the
  // color of the old second entry are cleared, so no stale cover is left behind the count.
  EXPECT_EQ(covers.Covers[1].Color + covers.Count, 0u);
  EXPECT_EQ(Packet("VideoWidget_COVER", &covers), Line(R"({"Covers": []})"));

  LegacyOsdConfig titles = {};
  EXPECT_EQ(
      Parse("VideoWidget_OSD", R"({"CustomTitle": )" + ListOf(10, R"({"Text": "t", "BackColor": [1, 2, 3, 4]})") + "}",
            &titles, sizeof titles),
      1);
  // Titles keep alpha in the highest byte but red in the lowest, so [1, 2, 3, 4] becomes 04 03 02
  // 01. Index 7 is the last title kept of the ten sent, as the size of 8 below confirms.
  EXPECT_EQ(titles.Titles[7].BackColor, 0x04030201u);
  EXPECT_EQ(Tree(Packet("VideoWidget_OSD", &titles))["CustomTitle"].size(), 8u);
}

TEST(LegacySettings, HoldSerialPorts) {
  LegacyPtzConfig serial = {};
  // The caller fills in the counts and name tables before reading, because names in the JSON are
  // stored as indexes into these tables. With a count of 2 just the indexes 0 and 1 are valid.
  // "Far" is put at index 2 on purpose, to show that the search stops at the count.
  serial.FunctionCount = serial.ProtocolCount = 2;
  serial.PortCount = 1;
  strcpy(serial.Functions[1], "Console");
  strcpy(serial.Functions[2], "Far");
  strcpy(serial.Protocols[1], "P");
  // Both steps use the one `serial` record, so what an earlier call stored is still there when the
  // next one starts.
  const auto again = [&](const char* port) {
    EXPECT_EQ(Parse("Comm", port, &serial, sizeof serial), 1);
    return Packet("Comm", &serial);
  };
  // The name is found without regard to case and written in the table's spelling, so "console"
  // returns as "Console".
  EXPECT_EQ(again(R"([{"Attribute": [9600, 8, "Even", "1.5"], "ProtocolName": "console"}])"),
            Line(R"([{"Attribute": [9600, 8, "Even", "1.5"], "ProtocolName": "Console"}])"));
  // Values that can't be stored are not replaced by a nearby one. The rate 110 and the parity
  // "even" come back as null, to keep the data bits in second place, and the unknown stop bits
  // simply end the list. Parity is matched with its case, unlike the protocol name. "Far" lies
  // past the count, so no name is written.
  EXPECT_EQ(again(R"([{"Attribute": [110, 7, "even", "3"], "ProtocolName": "Far"}])"),
            Line(R"([{"Attribute": [null, 7, null]}])"));

  EXPECT_EQ(Parse("Ptz", R"({"Address": 5, "ProtocolName": "p"})", &serial, sizeof serial), 1);
  EXPECT_EQ(Packet("Ptz", &serial), Line(R"({"Address": 5, "NumberInMatrixs": 0, "ProtocolName": "P"})"));
  // The name "p" was stored as index 1 by the read before. A setting without a ProtocolName must
  // leave that index alone and not reset it to 0, which is a valid index too.
  EXPECT_EQ(Parse("Ptz", R"({"Address": 6})", &serial, sizeof serial), 1);
  EXPECT_EQ(serial.Drives[0].Protocol, 1);
}

// Here the name is known and the JSON is well formed, so the answer is -1 and not 0. The refused
// texts have no eth0, an empty eth0, another interface or three DNS servers. The IPv6 case in the
// first test shows two places for servers, the unused one written as an empty string.
TEST(LegacySettings, RefuseWhatTheRecordCannotHold) {
  char record[256] = {};
  for (const char* text : {"{}", R"({"Enable": true, "eth0": {}})", R"({"Enable": true, "eth1": {}})",
                           R"({"Enable": true, "eth0": {"DnsServerEnable": true, "DnsServers": ["a", "b", "c"]}})"})
    EXPECT_EQ(Parse("IPv6", text, record, sizeof record), -1) << text;
}

TEST(LegacySettings, HoldInterfaces) {
  // The interfaces follow directly after the configuration that counts them, so the order of the
  // two members matters, and the size passed to the reader has to cover both.
  struct {
    LegacyInterfaceConfig config;
    LegacyInterface all[2];
  } r = {};
  // The count and the names come from the caller, and the reader looks its interfaces up by these
  // names. That is why eth1, which is in the JSON but not in the record, leaves no trace in the
  // result.
  r.config.Count = 2;
  strcpy(r.all[0].Name, "eth0");
  strcpy(r.all[1].Name, "bond0");
  // A flag that the JSON knows nothing about. It has to survive the reading, so bits must be set
  // or cleared one at a time and the field not overwritten.
  r.all[0].Flags = 4;
  EXPECT_EQ(Parse("Network", R"({"Hostname": "h", "DefaultInterface": "ETH0", "eth1": {"IPAddress": "x"},
      "eth0": {"IPAddress": "10.0.0.1", "SubnetMask": "255.0.0.0", "DefaultGateway": "10.0.0.2", "Enable": true},
      "bond0": {"Bonding": true, "Mode": "activebackup", "DhcpEnable": true}})",
                  &r, sizeof r),
            1);
  // For eth0 the flags are 5, the old 4 plus 1 for Enable. For bond0 they are 2, for DhcpEnable
  // alone. The 3 is the Bonding value that eth0 gets when the JSON gives it no bonding. The last 1
  // shows that "ETH0" was matched to "eth0" without regard to case.
  EXPECT_EQ(Values(r.all[0].Flags, r.all[1].Flags, r.all[0].Bonding, r.all[0].IsDefault), "5 2 3 1");
  EXPECT_EQ(Packet("Network", &r), Line(R"({"Hostname": "h", "DefaultInterface": "eth0",
      "eth0": {"IPAddress": "10.0.0.1", "SubnetMask": "255.0.0.0", "DefaultGateway": "10.0.0.2", "Enable": true,
               "DhcpEnable": false},
      "bond0": {"IPAddress": "", "SubnetMask": "", "DefaultGateway": "", "Enable": false, "DhcpEnable": true,
                "Bonding": true, "Mode": "ActiveBackup"}})"));
  // A bonding mode that isn't known makes the interface count as not bonded when it is written, so
  // both members are missing. "absent" in the expected text marks a member that must not be there.
  EXPECT_EQ(Parse("Network", R"({"bond0": {"Bonding": true, "Mode": "LACP"}})", &r, sizeof r), 1);
  EXPECT_TRUE(Has(Tree(Packet("Network", &r)), R"({"bond0": {"Bonding": "absent", "Mode": "absent"}})"));
}

// Contains every action. "VoiceEnable" is a number and not a flag.
static const char* const Handler = R"({"RecordEnable": true, "AlarmOutEnable": true, "PtzLinkEnable": true,
    "SnapshotEnable": true, "TipEnable": true, "MailEnable": true, "BeepEnable": true, "VoiceEnable": 1,
    "MessageEnable": true, "LogEnable": true, "MMSEnable": true, "MatrixEnable": true, "RecordChannels": [0, 32, -1, 9],
    "AlarmOutChannels": [1], "SnapshotChannels": [2, 16], "RecordLatch": 3, "AlarmOutLatch": 4, "Dejitter": 5,
    "SnapshotPeriod": 6, "PtzLink": [["Preset", 3, 0, 0, 2], ["Tour", 4], ["Pattern", 7, 0, 0, 20]],
    "MailDetail": {"AttachmentType": "Video", "MaxSize": 1500, "MaxTimeLength": 7},
    "MonitorTour": [{"Enable": true, "Channels": [8]}]})";

// `common` is what remains of Handler in a record. Channels 32 and -1 have no place and vanish
// from the list. VoiceEnable comes back false, since the number 1 isn't taken as a flag. MaxSize
// returns as 1024, because 1500 is kept as one whole unit of 1024.
TEST(LegacySettings, HoldWhatAnAlarmSetsOff) {
  std::string common = R"("RecordEnable": true, "AlarmOutEnable": true, "PtzLinkEnable": true,
      "SnapshotEnable": true, "TipEnable": true, "MailEnable": true, "BeepEnable": true, "VoiceEnable": false,
      "MessageEnable": true, "LogEnable": true, "MMSEnable": true, "MatrixEnable": true, "RecordChannels": [0, 9],
      "AlarmOutChannels": [1], "SnapshotChannels": [2], "RecordLatch": 3, "AlarmOutLatch": 4, "Dejitter": 5,
      "SnapshotPeriod": 6, "MailDetail": {"AttachmentType": "video", "MaxSize": 1024, "MaxTimeLength": 7},
      "MonitorTour": [{"Enable": true, "Channels": [8]}])";
  // One block of memory serves both alarm settings although their layouts differ, so it must be at
  // least as large as either. make_unique starts it out zeroed.
  const auto record = std::make_unique<LegacyStorageAlarmConfig>();
  const std::string setting = R"({"Enable": true, "EventHandler": )" + std::string(Handler) + "}";
  EXPECT_EQ(Parse("IPConflict", setting, record.get(), sizeof *record), 1);
  EXPECT_EQ(Packet("IPConflict", record.get()), Line(R"({"Enable": true, "EventHandler": {)" + common + "}}"));

  // NetAbort has room for channel 16, which IPConflict drops, so the expected snapshot list
  // changes. The text "[2]" occurs once in `common`, and the 3 is its length.
  common.replace(common.find("[2]"), 3, "[2, 16]");
  *record = {};
  EXPECT_EQ(Parse("NetAbort", setting, record.get(), sizeof *record), 1);
  // NetAbort also keeps the camera movements, which IPConflict doesn't write at all. The "Tour"
  // entry, sent with just two elements, is missing from the result, while the two full entries
  // return with their last numbers, 2 and 20.
  EXPECT_EQ(Packet("NetAbort", record.get()),
            Line(R"({"Enable": true, "EventHandler": {"PtzLink": [["Preset", 3, 0, 0, 2], ["Pattern", 7, 0, 0, 20]],)" +
                 common + "}}"));
  // This relies on the record filled by the read before. An empty handler keeps flags and numbers,
  // here RecordEnable and the Dejitter of 5, but empties the lists of channels and movements.
  EXPECT_EQ(Parse("NetAbort", R"({"EventHandler": {}})", record.get(), sizeof *record), 1);
  const Json::Value kept = Tree(Packet("NetAbort", record.get()))["EventHandler"];
  EXPECT_TRUE(Has(kept, R"({"RecordEnable": true, "RecordChannels": [], "PtzLink": [], "Dejitter": 5})"));

  const struct {  // writing leaves out lists whose elements don't fit into the record
    const char *name, *sent, *again;
  } elsewhere[] = {
      {"NetAbort", R"({"RecordChannels": [40], "AlarmOutChannels": [], "PtzLink": [["Zoom", 1, 0, 0, 2]]})",
       R"({"RecordChannels": "absent", "AlarmOutChannels": [], "PtzLink": "absent"})"},
      {"NetAbort", R"({"PtzLink": [["None", 0]]})", R"({"PtzLink": []})"},
      {"IPConflict", R"({"RecordChannels": [16], "SnapshotChannels": [15, 16]})",
       R"({"RecordChannels": "absent", "SnapshotChannels": [15]})"},
  };
  // Sending [] gives [] back, but sending just channel 40 gives no list, so a reader of the result
  // can tell "none chosen" from "can't be shown". If some elements fit, those are written: [15,
  // 16] returns as [15] from IPConflict. A movement of "None" counts as an empty list, while the
  // unsupported "Zoom" leaves the list out.
  for (const auto& c : elsewhere) {
    EXPECT_EQ(Parse(c.name, R"({"EventHandler": )" + std::string(c.sent) + "}", record.get(), sizeof *record), 1);
    EXPECT_TRUE(Has(Tree(Packet(c.name, record.get()))["EventHandler"], c.again));
  }
}

TEST(LegacySettings, HoldAlarms) {
  // Seven days with six periods each, the full size of a schedule, so that a wrong index into
  // either dimension would show.
  const std::string week = ListOf(7, ListOf(6, R"("1 08:00:00-17:30:00")"));
  const auto record = std::make_unique<LegacyStorageAlarmConfig>();
  const struct {
    // `text` and `again` are members without braces, placed into the object that `rest` opens. A
    // LowerLimit of 20 is kept, while 300 is left out and not wrapped. MotionDetect limits Col 40
    // to 32, since each number in Region holds the columns of one row as bits, and it writes as
    // many rows as Row says, here 2 of the 3 sent.
    const char *name, *text, *again;
  } cases[] = {
      {"Alarm", R"("SensorType": "no")", R"("SensorType": "NO")"},
      {"NetAlarm", R"("SensorType": "NC")", R"("SensorType": "NC")"},
      {"StorageNotExist", R"("LowerLimit": 300)", R"("LowerLimit": "absent")"},
      {"StorageLowSpace", R"("LowerLimit": 20)", R"("LowerLimit": 20)"},
      {"StorageLowSpace", R"("LowerLimit": 300)", R"("LowerLimit": "absent")"},
      {"StorageFailure", R"("LowerLimit": 300)", R"("LowerLimit": "absent")"},
      {"LossDetect", R"("Level": 3)", R"("Level": "absent")"},
      {"BlindDetect", R"("Level": 3)", R"("Level": 3)"},
      {"MotionDetect", R"("Level": 3, "Row": 2, "Col": 40, "Region": [5, -2147483648, 1])",
       R"("Level": 3, "Row": 2, "Col": 32, "Region": [5, -2147483648])"},
  };
  for (const auto& c : cases) {
    *record = {};
    // Ends inside the open object, after a comma, so it is only valid JSON once a member and the
    // closing brace are added. The same beginning is used for sending and for the expected result,
    // because the schedule must return unchanged.
    const std::string rest = R"({"Enable": true, "EventHandler": {"TimeSection": )" + week + "}, ";
    EXPECT_EQ(Parse(c.name, rest + c.text + "}", record.get(), sizeof *record), 1) << c.name;
    EXPECT_EQ(Parse(c.name, "{}", record.get(), sizeof *record), 1) << c.name;  // changes nothing
    EXPECT_TRUE(Has(Tree(Packet(c.name, record.get())), rest + c.again + "}")) << c.name;
  }
}

// The record uses other scales than the JSON: quality steps become percentages and slow picture
// rates become negative numbers. Values that have no counterpart are left out when writing, not
// rounded to something the device never sent.
TEST(LegacySettings, HoldEncodings) {
  LegacyEncodeConfig r = {};
  r.SnapFormat[0].Quality = 50;
  const std::string text = R"({"MainFormat": [null, {"VideoEnable": true, "AudioEnable": true, "QualityRange": 100,
        "Video": {"Compression": "H.265", "Width": 1920, "Height": 1080, "BitRateControl": "VBR", "Quality": 4,
                  "GOP": 50, "BitRate": 4096, "FPS": 25, "Profile": "main"},
        "Audio": {"Compression": "AAC", "Frequency": 48000, "Depth": 16}}],
      "ExtraFormat": [{"Video": {"Compression": "?", "Width": 5, "Height": 5, "GOP": 300, "BitRate": 70000}}],
      "SnapFormat": [{"Video": {"Quality": 5, "FPS": 0.25}, "SnapEnable": true}, {"Video": {"FPS": 0.001}}]})";
  EXPECT_EQ(Parse("Encode", text, &r, sizeof r - 1), -1);  // the record ends before the snapshots
  // The snapshots must be untouched after the refusal. Nothing is checked about the other formats,
  // so don't rely on them being unchanged when -1 is returned.
  EXPECT_EQ(r.SnapFormat[0].FrameRate, 0);
  EXPECT_EQ(Parse("Encode", text, &r, sizeof r), 1);
  // A Quality of 5 replaces the preset 50 with 80. The rate of 0.25 is stored as -4, meaning one
  // picture every 4 seconds. An unknown compression is stored as 255, which keeps it apart from
  // the valid values.
  EXPECT_EQ(Values(r.SnapFormat[0].Quality, r.SnapFormat[0].FrameRate, r.ExtraFormat[0].Compression), "80 -4 255");
  // The first main format was sent as null, which must neither stop the reading nor shift the
  // entries after it, so the full one is expected at index 1.
  EXPECT_TRUE(Has(Tree(Packet("Encode", &r))["MainFormat"][1], R"({"VideoEnable": true, "AudioEnable": true,
      "QualityRange": 100, "Video": {"Compression": "H.265", "Width": 1920, "Height": 1080, "BitRateControl": "VBR",
      "Quality": 4, "GOP": 50, "BitRate": 4096, "FPS": 25, "Profile": "Main"},
      "Audio": {"Compression": "AAC", "Frequency": 48000, "Depth": 16}})"));
  // 300 and 70000 are left out here, while ports and colors in the first test wrap around. The
  // size of 5 by 5 is dropped in the same way.
  EXPECT_TRUE(
      Has(Tree(Packet("Encode", &r))["ExtraFormat"][0]["Video"],
          R"({"Compression": "absent", "Width": "absent", "Height": "absent", "GOP": "absent", "BitRate": "absent"})"));
  // The stored 80 and -4 are turned back into 5 and 0.25. QualityRange is added by the writer, to
  // say that the 5 counts in steps of up to 6 and isn't a percentage.
  EXPECT_TRUE(Has(Tree(Packet("Encode", &r))["SnapFormat"][0],
                  R"({"SnapEnable": true, "Video": {"Quality": 5, "QualityRange": 6, "FPS": 0.25}})"));
  // A rate of 0.001 would be one picture in 1000 seconds. It is left out instead of being written
  // as some other rate.
  EXPECT_TRUE(Has(Tree(Packet("Encode", &r))["SnapFormat"][1]["Video"], R"({"FPS": "absent"})"));
}

TEST(LegacySettings, HoldSchedules) {
  const auto record = std::make_unique<LegacyRemoteStorageConfig>();
  const std::string week = ListOf(7, ListOf(6, R"("6 08:00:00-17:30:00")"));
  EXPECT_EQ(Parse("Record", R"({"PreRecord": 260, "TimeSection": )" + week + "}", record.get(), sizeof *record), 1);
  // The record holds the period's mask one bit lower than the JSON does: 6 is binary 110 and is
  // stored as 3, binary 011. Packing shifts it back, so the week below returns with its 6. The
  // cast is needed because the larger remote storage record lends its memory to the Record
  // setting.
  EXPECT_EQ(reinterpret_cast<LegacyRecordConfig*>(record.get())->Schedule[6][5].Enable, 3);
  // PreRecord is missing from what this record gives back, although the read succeeded. The older
  // text form, tested further down, does keep the 260.
  EXPECT_EQ(Packet("Record", record.get()), Line(R"({"TimeSection": )" + week + "}"));

  *record = {};
  // One day with two periods. An end of 24:00:00 is kept as such and doesn't turn into 00:00:00,
  // which would leave the period empty.
  const std::string day = R"({"TimeSchedule": [["6 00:00:00-24:00:00", "16 00:00:00-01:00:00"]]})";
  EXPECT_EQ(Parse("RemoteStorageLimit", R"([{"FileLength": 5, "Interval": 6, "Channels": )" + ListOf(20, day) + "}]",
                  record.get(), sizeof *record),
            1);
  const Json::Value again = Tree(Packet("RemoteStorageLimit", record.get()))[0];
  // Of the twenty channels sent, the record keeps sixteen. The rest are dropped and the reading
  // still succeeds. Index 15 is therefore the last one and is compared in full below.
  EXPECT_EQ(Values(again["FileLength"].asInt(), again["Interval"].asInt(), again["Channels"].size()), "5 6 16");
  EXPECT_EQ(Json::Write(again["Channels"][15]["TimeSchedule"][0]),
            Line(R"(["6 00:00:00-24:00:00", "16 00:00:00-01:00:00"])"));
  // The setting has to be a list. A bare object is refused here, though StorageGroup and
  // VideoColor accept one in place of a list.
  EXPECT_EQ(Parse("RemoteStorageLimit", R"({"FileLength": 5})", record.get(), sizeof *record), -1);
}

// Reads a setting into the legacy JSON `old` and returns the changed JSON.
static std::string Change(const char* name, const std::string& setting, const std::string& old, int size = 4096) {
  std::vector<char> text(std::max(old.size() + 1, size_t(4096)));
  strcpy(text.data(), old.c_str());
  ProtocolFixParam param = {};
  // Switches the translator from records to texts. The setting's name stays the same, but the
  // target is now read and written as JSON.
  param.Mode = 1;
  param.Name = name;
  param.ParseTarget = text.data();
  param.ParseTargetSize = uint32_t(size);
  CReqConfigProtocolFix request;
  request.SetParam(&param);
  // Results 0 and -1 both end up as "failed" here, so use Parse where the difference matters. The
  // text is copied into the returned string before the buffer is freed.
  return request.Deserialize(setting.c_str(), 0) == 1 ? text.data() : "failed";
}
// Returns the device's setting that is written from the legacy JSON `old`.
static std::string FromText(const char* name, const std::string& old) {
  ProtocolFixParam param = {};
  param.Mode = 1;
  param.Name = name;
  param.PackSource = old.c_str();
  CReqConfigProtocolFix request;
  request.SetParam(&param);
  int length;
  const Json::Value root = Tree(request.Serialize(&length));
  return root["result"].asBool() ? Json::Write(root["params"]["table"]) : "failed";
}

// The older text is edited and not rebuilt: members that the translator doesn't know, such as
// "Kept", have to survive. It also holds numbers that a record can't, so Brightness stays 300 here
// instead of becoming 44. Some units change. A report interval of 1799 seconds is stored as 29
// whole minutes and read back as 1740, and a rate of 12.5 is cut to 12.
TEST(LegacySettings, ChangeOlderTexts) {
  // Motion regions become strings of digits, one for each column with the highest bit first. With
  // Col 4 the 5 becomes "0101", and -2147483648 becomes "0000", because its only bit lies outside
  // the four columns, so it is read back as 0. Without Col all 32 digits are written.
  const struct {
    // `old` and `setting` go in and `changed` must come out. `again` is the setting read back from
    // `changed`, or null where that way isn't compared. Protocol names are stored as an index into
    // the text's own list: "b" gives 1 and returns as "B", while the unknown "C" gives null and no
    // name at all.
    const char *name, *old, *setting, *changed, *again;
  } cases[] = {
      {"NAS", R"({"NAS": {"Kept": 1}, "Other": 2})",
       R"({"Enable": 1, "Address": "a", "Port": 21, "UserName": "u", "Password": "p", "Directory": "d",
           "Protocol": "SMB", "FileLength": 5, "Interval": 6})",
       R"({"NAS": {"Kept": 1, "En": 1, "Address": "a", "Port": 21, "UserName": "u", "Password": "p", "Directory": "d",
                   "Protocol": 1, "FileLen": 5, "Interval": 6}, "Other": 2})",
       R"([{"Enable": true, "Address": "a", "Port": 21, "UserName": "u", "Password": "p", "Directory": "d",
            "Protocol": "SMB"}])"},
      {"HealthMail", "{}", R"({"HealthReport": {"Enable": true, "Interval": 1799}})",
       R"({"HealthMail": {"En": 1, "Interval": 29}})", R"({"HealthReport": {"Enable": true, "Interval": 1740}})"},
      {"Encode", R"({"Encode": {"MainFormat": [{"Video": {"FPS": 1}}]}})",
       R"({"MainFormat": [{"VideoEnable": true, "AudioEnable": false, "Audio": {"Compression": "G.711A"},
              "Video": {"Compression": "H.264", "Width": 704, "Height": 576, "BitRateControl": "CBR", "Quality": 3,
                        "BitRate": 512, "FPS": 12.5, "GOP": 25}}],
           "ExtraFormat": [{"Video": {"FPS": 6, "GOP": 12}}],
           "SnapFormat": [{"Video": {"Width": 352, "Height": 288, "Quality": 2, "FPS": 0.5}}]})",
       R"({"Encode": {"Audio": {"Format": "G711A"}, "MainFormat": [{"VideoEn": 1, "AudioEn": 0,
              "Video": {"Compression": "H.264", "Width": 704, "Height": 576, "BitRateControl": "CBR", "Quality": 3,
                        "BitRate": 512, "FPS": 12, "GOP": 25}}],
           "ExtraFormat": [{"Video": {"FPS": 6, "GOP": 12}}],
           "SnapFormat": [{"Video": {"Width": 352, "Height": 288, "Quality": 2, "FPS": -2}}]}})",
       nullptr},
      {"VideoColor", R"({"Encode": {"Kept": 1}})", R"([{"Brightness": 300, "Hue": 4}, {"Hue": 5}])",
       R"({"Encode": {"Kept": 1, "VideoColor": {"Brightness": 300, "Hue": 4}}})", R"([{"Brightness": 300, "Hue": 4}])"},
      {"Record", "{}", R"({"PreRecord": 260, "TimeSection": [[1, "6 08:00:00-17:30:00"]]})",
       R"({"Record": {"PreRec": 260, "TimeSection": [[null, "3 08:00:00-17:30:00"]]}})",
       R"({"PreRecord": 260, "TimeSection": [[null, "6 08:00:00-17:30:00"]]})"},
      {"RecordSource", "{}", R"({"VideoStream": "extra1"})", R"({"Record": {"Stream": 1}})",
       R"({"VideoStream": "Extra1"})"},
      {"RecordSource", R"({"Record": {"Stream": 7}})", R"({"VideoStream": "Extra4"})", R"({"Record": {"Stream": 7}})",
       "null"},
      {"RemoteStorageLimit", R"({"NAS": {"Kept": 1}})",
       R"([{"FileLength": 5, "Interval": 6, "Channels": [null, {"TimeSchedule": [["6 08:00:00-17:30:00"]]}]}])",
       R"({"NAS": {"Kept": 1, "FileLen": 5, "Interval": 6,
                   "ChnTime": [null, [{"En0": 6, "Time0": "08:00:00-17:30:00"}]]}})",
       nullptr},
      {"VideoWidget", R"({"Encode": {"Covers": {"CoverBlock": [1, 2]}, "TimeTitle": {"Show": 1}}})",
       R"({"ChannelTitle": {"FrontColor": [1, 2, 3, 4], "BackColor": [1, 2, 3], "EncodeBlend": true},
           "CustomTitle": [{"BackColor": [5, 6, 7, 8], "PreviewBlend": true},
                           {"Rect": [1, 2, 3, 4], "EncodeBlend": false}]})",
       R"({"Encode": {"Covers": {"CoverBlock": null}, "TimeTitle": {"Show": 1},
            "ChnTitle": {"FrontColor": {"Red": 1, "Green": 2, "Blue": 3, "Alpha": 4}, "Show": 1},
            "UserDefinedOSD": {"OSDs": [
              {"BackColor": {"Red": 5, "Green": 6, "Blue": 7, "Alpha": 8}, "PreviewBlend": 1},
              {"Rect": {"Left": 1, "Top": 2, "Right": 3, "Bottom": 4}, "EncodeBlend": 0}]}}})",
       R"({"ChannelTitle": {"FrontColor": [1, 2, 3, 4], "EncodeBlend": true}, "TimeTitle": {"EncodeBlend": true},
           "CustomTitle": [{"BackColor": [5, 6, 7, 8], "PreviewBlend": true},
                           {"Rect": [1, 2, 3, 4], "EncodeBlend": false}]})"},
      {"VideoWaterMark", R"({"WaterMark": [{"En": 0, "Kept": 1}]})", R"([{"Enable": true, "String": "s"}, {}])",
       R"({"WaterMark": [{"En": 1, "String": "s", "Kept": 1}, {"En": 0, "String": null}]})",
       R"({"Enable": true, "String": "s"})"},
      {"Ptz", R"({"Ptz": {"DecProName": [{"name": "A"}, {"name": "B"}]}})",
       R"({"Address": 1, "NumberInMatrixs": 2, "Attribute": [110, 8, "Odd", "1.5"], "ProtocolName": "b"})",
       R"({"Ptz": {"DecProName": [{"name": "A"}, {"name": "B"}], "Address": 1, "MartixID": 2, "BaudBase": 10,
                   "DataBits": 3, "Parity": 1, "StopBits": 1, "ProName": 1}})",
       R"({"Address": 1, "NumberInMatrixs": 2, "Attribute": [null, 8, "Odd", "1.5"], "ProtocolName": "B"})"},
      {"Ptz", R"({"Ptz": {"DecProName": [{"name": "A"}], "ProName": 0}})", R"({"Address": 1, "ProtocolName": "C"})",
       R"({"Ptz": {"DecProName": [{"name": "A"}], "Address": 1, "ProName": null}})", R"({"Address": 1})"},
      {"MotionDetect", "{}", R"({"Enable": true, "Level": 3, "Row": 2, "Col": 4, "Region": [5, -2147483648]})",
       R"({"MotionDetect": {"En": 1, "Level": 3, "Row": 2, "Col": 4, "Region": [{"En": "0101"}, {"En": "0000"}]}})",
       R"({"Enable": true, "Level": 3, "Row": 2, "Col": 4, "Region": [5, 0]})"},
      {"MotionDetect", "{}", R"({"Region": [-2147483647]})",
       R"({"MotionDetect": {"Region": [{"En": "10000000000000000000000000000001"}]}})", R"({"Region": [-2147483647]})"},
      {"StorageLowSpace", "{}", R"({"Enable": true, "LowerLimit": 300})",
       R"({"StorageLowSpace": {"En": 1, "LowerLimit": 300}})", R"({"Enable": true, "LowerLimit": 300})"},
      {"NetAlarm", R"({"NetAlarm": {"En": 0, "Name": "n"}})", R"({"Enable": true})",
       R"({"NetAlarm": {"En": 1, "Name": "n"}})", R"({"Enable": true, "Name": "n", "SensorType": null})"},
  };
  for (const auto& c : cases) {
    const std::string changed = Change(c.name, c.setting, c.old);
    EXPECT_EQ(changed, Line(c.changed)) << c.name;
    // The second value comes from the changed text and not from `c.old`, since it contains the
    // members that the translator itself reads and writes. Altering those reaches more of its code
    // than the nearly empty old texts would.
    Json::Value setting = Tree(c.setting), old = Tree(c.changed);
    Mistreat(setting, [&] { Change(c.name, Json::Write(setting), c.old); });
    // One side is altered at a time while the other stays valid, so a damaged old text is tried
    // both as the target of a change and as the source of a setting.
    Mistreat(old, [&] {
      Change(c.name, c.setting, Json::Write(old));
      FromText(c.name, Json::Write(old));
    });
    // Reads back the text that was really produced, not the one in the table, so both directions
    // are tested together.
    if (c.again) { EXPECT_EQ(FromText(c.name, changed), Line(c.again)) << c.name; }
  }
  // The translator picks the quality scale from the stored number: 80 is passed on as a percentage
  // with a range of 100, while a missing one counts as 0 in a range of 6. A rate of -4 is read as
  // one picture in 4 seconds, 0.25.
  EXPECT_TRUE(Has(Tree(FromText("Encode", R"({"Encode": {"Audio": {"Format": "G711U"},
                  "SnapFormat": [{"Video": {"FPS": -4}}, {"Video": {"Quality": 80}}]}})")),
                  R"({"SnapFormat": [{"Video": {"FPS": 0.25, "Height": 0, "Quality": 0, "QualityRange": 6, "Width": 0}},
                      {"Video": {"FPS": 0.0, "Height": 0, "Quality": 80, "QualityRange": 100, "Width": 0}}]})"));
  // An empty list of covers is reported as such. In the table above the list is null, and there
  // the setting has no Covers member at all.
  EXPECT_EQ(FromText("VideoWidget", R"({"Encode": {"Covers": {"CoverBlock": []}}})"), Line(R"({"Covers": []})"));
  // For main formats the range stands beside Video, while for snapshots it stands inside it.
  EXPECT_TRUE(
      Has(Tree(FromText("Encode", R"({"Encode": {"MainFormat": [{"Video": {"Quality": 80}}]}})"))["MainFormat"][0],
          R"({"Video": {"Quality": 80}, "QualityRange": 100})"));

  const std::string changed = Change("NetAbort", R"({"Enable": true})", "{}");
  // The text normally ends with a line break. `changed` is n characters long with that break, so n
  // bytes hold the text without it and the final NUL. The break is then given up instead of
  // failing.
  EXPECT_EQ(Change("NetAbort", R"({"Enable": true})", "{}", int(changed.size())) + "\n", changed);
  for (const char* old : {"{", ""}) EXPECT_EQ(FromText("NetAbort", old), "failed");
  // With one byte less, the text and its NUL no longer fit even without the line break, so the
  // change is refused and no shortened JSON is left as a result.
  EXPECT_EQ(Change("NetAbort", R"({"Enable": true})", "{}", int(changed.size()) - 1), "failed");
  // The times lack their seconds. One period that can't be read makes the whole change fail,
  // unlike the single values elsewhere that become null.
  EXPECT_EQ(Change("RemoteStorageLimit", R"([{"Channels": [{"TimeSchedule": [["1 08:00-17:30"]]}]}])", "{}"), "failed");
}

TEST(LegacySettings, ChangeWhatAnAlarmSetsOffInOlderTexts) {
  // The lists already in the older text decide how many channels there are, here three. Channels
  // beyond that are ignored and the lists don't grow.
  const std::string off = R"([{"En": 1}, {"En": 0}, {"En": 0}])";
  const std::string changed = Change(
      "NetAbort", R"({"EventHandler": )" + std::string(Handler) + "}",
      R"({"NetAbort": {"EventHandler": {"Record": )" + off + R"(, "Tour": )" + off + R"(, "PtzLink": [0, 1, 2]}}})");
  // Of the channels to record, 0 is switched on and 9 has no place. Movements are stored under
  // their channel: the preset's last number is 2, so it lands at index 2, while the pattern for
  // channel 20 is dropped and the unused places become "None". Lists missing from the old text
  // become null. VoiceEnable, sent as the number 1, is kept here, unlike in a record.
  EXPECT_EQ(changed, Line(R"({"NetAbort": {"EventHandler": {"TimeSection": null, "SnapshotTimes": null,
      "RecordLatch": 3, "AlarmOutLatch": 4, "SnapshotPeriod": 6, "EventLatch": 5, "RecordEn": 1, "AlarmOutEn": 1,
      "PtzLinkEn": 1, "SnapshotEn": 1, "TipEn": 1, "MailEn": 1, "MessageToNetEn": 1, "BeepEn": 1, "VoiceEn": 1,
      "LogEn": 1, "MMSEn": 1, "MatrixEn": 1, "TourEn": 1, "AlarmOut": null, "Snapshot": null,
      "Record": [{"En": 1}, {"En": 0}, {"En": 0}], "Tour": [{"En": 0}, {"En": 0}, {"En": 0}],
      "PtzLink": [{"Type": "None", "Value": 0}, {"Type": "None", "Value": 0}, {"Type": "Preset", "Value": 3}]}}})"));
  // On the way back the places that are switched on turn into channel numbers, so Record gives
  // [0]. The preset's channel is taken from its index, 2, and "None" entries are skipped. The tour
  // stays enabled with an empty channel list, because its flag is stored apart from its channels.
  EXPECT_EQ(FromText("NetAbort", changed), Line(R"({"EventHandler": {"TimeSection": null, "SnapshotTimes": null,
      "RecordLatch": 3, "AlarmOutLatch": 4, "SnapshotPeriod": 6, "Dejitter": 5, "RecordEnable": true,
      "AlarmOutEnable": true, "PtzLinkEnable": true, "SnapshotEnable": true, "TipEnable": true, "MailEnable": true,
      "MessageEnable": true, "BeepEnable": true, "VoiceEnable": true, "LogEnable": true, "MMSEnable": true,
      "MatrixEnable": true, "MonitorTour": [{"Enable": true, "Channels": []}], "RecordChannels": [0],
      "PtzLink": [["Preset", 3, 0, 0, 2]]}})"));
}
