// Records for requests that applications make up themselves.
#include "check.h"
#include "zqprotocolstack/alarm/sensor_list.h"
#include "zqprotocolstack/display/play_lists.h"
#include "zqprotocolstack/logs/alarm_log.h"
#include "zqprotocolstack/network/link_states.h"
#include "zqprotocolstack/peripherals/light_speaker.h"
#include "zqprotocolstack/system/online_upgrade.h"

template <class Record> static std::string Written(const Record& r) {
  Json::Value root;
  Write(root, r);
  return Json::Write(root);
}
template <class Record> static std::unique_ptr<Record> ReadFrom(const std::string& text) {
  auto r = std::make_unique<Record>();
  Read(Tree(text), *r);
  return r;
}

TEST(OwnRequests, OnlineUpgrade) {
  const auto check = ReadFrom<NET_OUT_ONLINE_UPGRADE_CHECK>(R"({"info":{"State":"Automatic","PackageType":"ptz_heater",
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
  const auto caps = ReadFrom<NET_LIGHT_SPEAKER_CAPS>(R"({"caps":{"SupportControlLight":2,"SupportControlSpeaker":true,
      "SupportControlWhiteBlueLight":1}})");
  EXPECT_EQ(Values(caps->bLight, caps->bSpeaker, caps->bWhiteBlueLight), "0 1 1");
  EXPECT_EQ(Written(NET_IN_LIGHT_CONTROL{0, 1, {3}, {{2, 3, 4, 5, {}}, {}, {.nIO = 6}}}),
            Line(R"({"channel":1,"info":[{"Type":2,"IO":3,"TriggerMode":4,"LightMode":5},null,{"IO":6}]})"));
  EXPECT_EQ(Written(NET_IN_LIGHT_CONTROL{0, 1, {-1}, {{2, 3, 4, 5, {}}}}), Line(R"({"channel":1,"info":null})"));
}

TEST(OwnRequests, Lists) {
  const auto sensors = ReadFrom<NET_CHANNEL_ALARM_SENSORS>(
      R"({"sensorInfo":)" + ListOf(300, R"({"SensorId":{"MediaType":"433","SensorType":"Ext"},"IsOnline":true,
      "AlarmName":"a","SensorClass":"Analogalarm","SN":"s"})") +
      "}");
  const NET_CHANNEL_ALARM_SENSOR& sensor = sensors->stuSensor[255];
  EXPECT_EQ(Values(sensors->nSensorNum, sensor.stuSensorId.MediaType, sensor.stuSensorId.SensorType, sensor.bIsOnline,
                   sensor.szAlarmName, sensor.emSensorClass, sensor.szSN),
            "256 2 9 1 a 3 s");
  const auto links = ReadFrom<NET_LINK_STATES>(R"({"States":[{"Ip":"i","Port":2,"IsOnline":true}]})");
  EXPECT_EQ(Values(links->nStateNum, links->stuState[0].szIp, links->stuState[0].nPort, links->stuState[0].bIsOnline),
            "1 i 2 1");
  const auto logs = ReadFrom<NET_OUT_ALARM_LOG_LIST>(R"({"LogList":[{"EventType":"Power fault","Channel":2,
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
