#include "zqprotocolstack/stream/devices/sensors.h"

#include "zqprotocolstack/stream/check_stream.h"

TEST(StreamSensors, Measures) {
  const char* const data = R"("SenseMethod":"DoorBell","Name":"n","IsValid":false,"status":"UPPER3","value":1.5,
      "time":172800,"GPS":{"Speed":2},"unit":"Fahrenheit","ComEq":3.5)";
  const auto alarm = Structure<ALARM_ANALOG_ALARM_INFO>("AnalogAlarm", data);
  EXPECT_EQ(Values(alarm.dwSize, alarm.Stopped, alarm.SensorType, alarm.Name, alarm.IsValid, alarm.Status, alarm.Value,
                   alarm.Time.Day, alarm.GPS.Speed, alarm.Unit),
            "2056 1 25 n 0 4 1.5 3 2 2");
  const auto pulse = Structure<ALARM_ANALOG_PULSE_INFO>("AnalogPulse", data);
  EXPECT_EQ(
      Values(pulse.Index, pulse.SensorType, pulse.Status, pulse.Value, pulse.Time.Day, pulse.GPS.Speed, pulse.ComEq),
      "9 25 4 1.5 3 2 3.5");
  const auto none = Structure<ALARM_ANALOG_ALARM_INFO>("AnalogAlarm", "");
  EXPECT_EQ(Values(none.SensorType, none.IsValid, none.Status, none.GPS.AntennasStatus), "-1 -1 -1 2");
}

TEST(StreamSensors, Alarms) {
  EXPECT_EQ(Structure<TemperatureAlarm>("TemperatureAlarm", "").UTCEx.Day, 2);
  const auto sensors = Large<SensorInfoUpload>(
      "SensorInfoUpload", R"("DeviceInfo":{"PresetID":3},"SensorInfo":)" +
                              ListOf(12, R"({"SensorValue":1.5,"AlarmType":4,"AlarmInfo":{"LowerThreshold":2.5}})"));
  const auto& sensor = sensors->SensorInfo[9];
  EXPECT_EQ(
      Values(sensors->PresetID, sensors->SensorInfoNum, sensor.SensorValue, sensor.AlarmType, sensor.LowerThreshold),
      "3 10 1.5 4 2.5");
  EXPECT_EQ(Structure<SensorAbnormal>("SensorAbnormal", "").SenseMethod, -1);
  EXPECT_EQ(Structure<SCADADevAlarm>("SCADADevAlarm", "").Action, 2);
  const auto label = Structure<LabelInfoAlarm>("LabelInfoAlarm", R"("State":"Leave","DateTime":172800)");
  EXPECT_EQ(Values(label.State, label.Time.Day), "1 3");
}
