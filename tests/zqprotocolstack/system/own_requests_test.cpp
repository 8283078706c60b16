// Records for requests that applications make up themselves.
#include "check.h"
#include "zqprotocolstack/alarm/sensor_list.h"
#include "zqprotocolstack/display/custom_layouts.h"
#include "zqprotocolstack/display/play_lists.h"
#include "zqprotocolstack/display/source_groups.h"
#include "zqprotocolstack/logs/alarm_log.h"
#include "zqprotocolstack/network/link_states.h"
#include "zqprotocolstack/peripherals/light_speaker.h"
#include "zqprotocolstack/system/nations.h"
#include "zqprotocolstack/system/online_upgrade.h"
#include "zqprotocolstack/video/privacy_masks.h"

TEST(OwnRequests, OnlineUpgrade) {
  const auto check = ReadNew<NET_OUT_ONLINE_UPGRADE_CHECK>(R"({"info":{"State":"Automatic","PackageType":"ptz_heater",
      "OldVersion":"o","NewVersion":"n","Attention":"a","PackageUrl":"u","PackageId":"i","CheckSum":"c",
      "BuildTime":"b"}})");
  EXPECT_EQ(Values(check->emState, check->emPackageType, check->szOldVersion, check->szNewVersion, check->szAttention,
                   check->szPackageUrl, check->szPackageId, check->szCheckSum, check->szBuildTime),
            "4 11 o n a u i c b");
  EXPECT_EQ(Written(NET_IN_ONLINE_UPGRADE_EXECUTE{0, "n", 1, {"ip", 2}, {}, "u", "i", "c"}),
            Line(R"({"NewVersion":"n","way":1,"proxy":{"IP":"ip","Port":2},
      "info":{"PackageUrl":"u","PackageId":"i","CheckSum":"c"}})"));
}

TEST(OwnRequests, LightSpeaker) {
  const auto caps = ReadNew<NET_LIGHT_SPEAKER_CAPS>(R"({"caps":{"SupportControlLight":2,"SupportControlSpeaker":true,
      "SupportControlWhiteBlueLight":1}})");
  EXPECT_EQ(Values(caps->bLight, caps->bSpeaker, caps->bWhiteBlueLight), "0 1 1");
  EXPECT_EQ(Written(NET_IN_LIGHT_CONTROL{0, 1, {3}, {{2, 3, 4, 5, {}}, {}, {.nIO = 6}}}),
            Line(R"({"channel":1,"info":[{"Type":2,"IO":3,"TriggerMode":4,"LightMode":5},null,{"IO":6}]})"));
  EXPECT_EQ(Written(NET_IN_LIGHT_CONTROL{0, 1, {-1}, {{2, 3, 4, 5, {}}}}), Line(R"({"channel":1,"info":null})"));
}

TEST(OwnRequests, Lists) {
  const auto sensors = ReadNew<NET_CHANNEL_ALARM_SENSORS>(
      R"({"sensorInfo":)" + ListOf(300, R"({"SensorId":{"MediaType":"433","SensorType":"Ext"},"IsOnline":true,
      "AlarmName":"a","SensorClass":"Analogalarm","SN":"s"})") +
      "}");
  const NET_CHANNEL_ALARM_SENSOR& sensor = sensors->stuSensor[255];
  EXPECT_EQ(Values(sensors->nSensorNum, sensor.stuSensorId.MediaType, sensor.stuSensorId.SensorType, sensor.bIsOnline,
                   sensor.szAlarmName, sensor.emSensorClass, sensor.szSN),
            "256 2 9 1 a 3 s");
  const auto links = ReadNew<NET_LINK_STATES>(R"({"States":[{"Ip":"i","Port":2,"IsOnline":true}]})");
  EXPECT_EQ(Values(links->nStateNum, links->stuState[0].szIp, links->stuState[0].nPort, links->stuState[0].bIsOnline),
            "1 i 2 1");
  const auto logs = ReadNew<NET_OUT_ALARM_LOG_LIST>(R"({"LogList":[{"EventType":"Power fault","Channel":2,
      "StartTime":"2024-01-02 03:04:05"},{"EventType":"power fault"}],"DeviceName":"d","QueryID":4})");
  EXPECT_EQ(
      Values(logs->nLogNum, logs->stuLog[0].emEventType, logs->stuLog[0].nChannel, logs->stuLog[0].stuStartTime.Second,
             logs->stuLog[1].emEventType, logs->szDeviceName, logs->nQueryID),
      "2 10 2 5 0 d 4");
}

TEST(OwnRequests, PlayLists) {
  const auto list = std::make_unique<NET_MEDIA_PLAY_LIST_EX>();
  list->emMode = 3;
  list->emType = 2;
  list->nFileNum = 1;
  list->stuFile[0] = {4, "u", 2, 3, "x"};
  Json::Value sent;
  Write(sent, *list);
  EXPECT_TRUE(Has(sent, R"({"Mode":"Alone","Type":"Add","FileList":[{"FileType":"TXT","URL":"u","Sustain":2,
      "PlayWithMode":3,"URLEx":"x"}]})"));
  list->nFileNumEx = 1;
  list->stuFileEx[0].nID = 5;
  Write(sent, *list);
  EXPECT_EQ(
      Values(sent["FileList"].size(), sent["FileList"][0]["ID"].asInt(), sent["FileList"][0]["TimeSection"].size()),
      "1 5 7");
  list->nFileNum = list->nFileNumEx = 0;
  EXPECT_TRUE(Has(Tree(Written(*list)), R"({"FileList":[]})"));

  const auto plain = std::make_unique<NET_MEDIA_PLAY_LIST>();
  plain->emMode = 3;
  EXPECT_EQ(Written(*plain), Line(R"({"Port":0,"Mode":""})"));
}

TEST(OwnRequests, Nations) {
  const auto nations = ReadNew<NET_NATION_INFO_LIST>(R"({"NationInfo":[{"Country":"c","Abbreviation":"abcd",
      "Language":"SimplifiedChinese","VideoStandard":"NTSC","TimeZoneDesc":"t"}]})");
  const NET_NATION_INFO& r = nations->NationInfo[0];
  EXPECT_EQ(Values(nations->NationInfoNum, r.Country, r.Abbreviation, r.Language, r.LongLanguage, r.VideoStandard,
                   r.TimeZoneDesc),
            "1 c abc SimplifiedC SimplifiedChinese 2 t");
  const auto texts = ReadNew<NET_DUAL_WIDTH_TEXT_LIST>(ListOf(60, "\"SimplifiedChinese\""));
  EXPECT_EQ(Values(texts->ShortNum, texts->Short[49], texts->LongNum, texts->Long[49]),
            "50 SimplifiedC 50 SimplifiedChinese");
}

TEST(OwnRequests, WindowLayouts) {
  const std::string window = R"({"rect":[1,2,3,4],"logicChannel":5,"zOrder":6})";
  const auto layouts = ReadNew<NET_WINDOW_LAYOUTS>(R"({"res":[{"mode":7,"info":{"name":"n","windows":[)" + window +
                                                   R"(,{"rect":[1,2,3]}]}},{"mode":8}]})");
  EXPECT_EQ(Values(layouts->infoNum, layouts->info[0].windowsNum, layouts->info[0].windows[1].rect.left), "2 2 0");
  layouts->infoNum = 1;
  layouts->info[0].windowsNum = 1;
  EXPECT_EQ(Written(*layouts), Line(R"({"mode":[7],"info":[{"name":"n","windows":[)" + window + "]}]}"));
  const auto codes = ReadNew<NET_WINDOW_LAYOUT_RETURN_CODES>(R"({"res":)" + ListOf(100, R"({"returnCode":9})") + "}");
  EXPECT_EQ(Values(codes->returnCodeNum, codes->returnCode[63]), "64 9");
}

TEST(OwnRequests, SourceGroups) {
  NET_SOURCE_GROUP_SOURCE sources[2] = {{.Channel = 1, .VideoStream = 6, .DeviceID = "d"},
                                        {.Channel = 3,
                                         .VideoStream = 5,
                                         .Definition = 1,
                                         .Address = "a",
                                         .UserName = "u",
                                         .Password = "p",
                                         .Port = 2,
                                         .Hint = 1,
                                         .MainStreamUrl = "m"}};
  const std::string sent = Written(NET_IN_SET_GROUP_SOURCES{0, "g", 2, sources});
  EXPECT_TRUE(Has(Tree(sent)["Sources"][1], R"({"Channel":3,"VideoStream":"Preview","DeviceID":"absent","DeviceInfo":{
      "Definition":"High","Address":"a","UserName":"u","Password":"p","Port":2,"Hint":"Alarm",
      "VideoInputs":[null,null,null,{"MainStreamUrl":"m"}]}})"));
  EXPECT_EQ(Json::Write(Tree(sent)["Sources"][0]), Line(R"({"Channel":1,"DeviceID":"d"})"));

  const auto groups = std::make_unique<NET_OUT_GET_GROUP_SOURCES>();
  std::vector<NET_SOURCE_GROUP_SOURCE> read(2);
  groups->InfoList[0].Sources = read.data();
  groups->InfoList[0].MaxSourcesNum = 2;
  Read(Tree("{\"InfoList\":[" + sent + "]}"), *groups);
  const NET_SOURCE_GROUP_SOURCE& r = read[1];
  EXPECT_EQ(Values(groups->InfoList[0].SourcesNum, read[0].VideoStream, read[0].DeviceID, r.VideoStream, r.Definition,
                   r.Address, r.Password, r.Port, r.Hint, r.MainStreamUrl),
            "2 -1 d 5 1 a p 2 1 m");
  EXPECT_EQ(Written(NET_IN_SOURCE_GROUP_CELLS{0, "g", {1, 2}, {3, 4}}),
            Line(R"({"GroupID":"g","Start":[1,2],"End":[3,4]})"));
}

TEST(OwnRequests, PrivacyMasks) {
  const std::string mask = R"({"Index":1,"Enable":5,"Name":"n","ShapeType":"Polygon","Rect":[1,2,3,4],
      "Polygon":[[5,6],[7,8]],"Color":[9,10,11,12],"Mosaic":13,"ShieldZoom":14})";
  const auto page = ReadNew<NET_OUT_PRIVACY_MASKING_PAGE>(R"({"total":40,"PrivacyMasking":)" + ListOf(30, mask) + "}");
  EXPECT_EQ(Values(page->total, page->PrivacyMaskingNum), "40 24");
  EXPECT_EQ(Written(NET_IN_SET_PRIVACY_MASKING{0, 2, page->PrivacyMasking[23]}),
            Line(R"({"channel":2,"PrivacyMasking":)" + mask + "}"));
  EXPECT_EQ(Written(NET_IN_PRIVACY_MASKING_ENABLE{0, 2, {5}}), Line(R"({"channel":2,"Enable":true})"));
}
