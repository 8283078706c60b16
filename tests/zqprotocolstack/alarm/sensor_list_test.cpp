#include "zqprotocolstack/alarm/sensor_list.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/logs/alarm_log.h"
#include "zqprotocolstack/network/link_states.h"

TEST(SensorList, ReadsAccessories) {
  const auto list = std::make_unique<NET_ALARM_SENSOR_LIST>();
  Read(Tree(R"({"sensorId":[{"MediaType":"433","APIndex":1,"AlarmChannel":2,"DeviceType":"WirelessRepeater",
                "SensorType":"PIR"},{"MediaType":"coaxial"}]})"),
       *list);
  const NET_ALARM_SENSOR_INFO& r = list->Sensors[0];
  EXPECT_EQ(Values(list->SensorCount, r.MediaType, r.APIndex, r.AlarmChannel, r.DeviceType, r.SensorType),
            "2 2 1 2 8 5");
  EXPECT_EQ(list->Sensors[1].MediaType, 0);
}

TEST(SensorList, Lists) {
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
