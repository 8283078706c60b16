#include "zqprotocolstack/stream/devices/sensors.h"

#include "zqprotocolstack/stream/check_stream.h"
#include "zqprotocolstack/stream/devices/power.h"
#include "zqprotocolstack/stream/traffic/car_parks.h"
#include "zqprotocolstack/stream/traffic/signals.h"
#include "zqprotocolstack/stream/vehicles/emergencies.h"
#include "zqprotocolstack/stream/vehicles/state.h"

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
  EXPECT_EQ(Values(none.SensorType, none.IsValid, none.Status, none.GPS.AntennasStatus), "0 -1 -1 0");
}

TEST(StreamSensors, Supplies) {
  const auto ups = Structure<ALARM_UPS_REPORT_INFO>("UPSInfoReport", R"("CommPortInfo":{"UPSInfo":{"Temp":1.5,
      "Status":"101000009","Version":"v"}})");
  EXPECT_EQ(Values(ups.UPSInfo.dwSize, ups.UPSInfo.Temp, ups.UPSInfo.Status[7], ups.UPSInfo.Status[6],
                   ups.UPSInfo.Status[5], ups.UPSInfo.Status[0], ups.UPSInfo.Version),
            "160 1.5 1 0 1 0 v");
  EXPECT_EQ(Structure<ALARM_UPS_REPORT_INFO>("UPSInfoReport", "").UPSInfo.dwSize, 0u);
  const auto coil = Structure<ALARM_COIL_FAULT_INFO>("CoilFault", R"("Lane":3,"DevID":[11,12,13,14,15,16,17,18,19])");
  EXPECT_EQ(Values(coil.Lane, coil.DevID, coil.Started, coil.DevIDCount, coil.DevIDs[7]), "3 11 0 8 18");
}

TEST(StreamSensors, Vehicles) {
  const auto tyres = Large<ALARM_TYRE_INFO>("TyreInfoEvent", R"("TyreInfo":[{},{"AlarmFlag":"HIGHTEMP","Pressure":1.5,
      "SensorID":)" + ListOf(25, "6") + R"(},{"AlarmFlag":"?"}])");
  const NET_TYRE_INFO& tyre = tyres->Tyres[1];
  EXPECT_EQ(Values(tyres->TyreCount, tyres->Tyres[0].AlarmFlag, tyre.AlarmFlag, tyre.Pressure, tyre.SensorIDCount,
                   tyre.SensorIDs[19], tyres->Tyres[2].AlarmFlag),
            "3 0 4 1.5 20 6 7");
  EXPECT_EQ(Large<ALARM_TYRE_INFO>("TyreInfoEvent", "\"TyreInfo\":" + ListOf(200, "{}"))->TyreCount, 128);

  const struct {
    const char *type, *values;
  } types[] = {{R"(["LimitSpeed","loadgoods","?"])", "9"}, {R"("ForbidDrive")", "4"}, {"3", "0"}, {"null", "0"}};
  for (const auto& c : types) {
    const auto fence = Structure<ALARM_ENCLOSURE_ALARM_INFO>(
        "EnclosureAlarm",
        R"("AlarmDetail":"SpeedClear","State":"legal","EnclosureID":5,"AlarmType":)" + std::string(c.type));
    EXPECT_EQ(Values(fence.AlarmType), c.values);
    EXPECT_EQ(Values(fence.AlarmDetail, fence.State, fence.EnclosureID), "8 2 5");
  }
  const auto state = Structure<ALARM_AUXILIARY_DEV_STATE_INFO>("AuxiliaryDevState", R"("CarDetector":"LoopOffLine",
      "LED":"Offline","ICCardStatus":"FullCards","WorkMode":"Online")");
  EXPECT_EQ(Values(state.dwSize, state.CarDetector, state.LED, state.ICDetectBoard, state.ICCardStatus, state.WorkMode),
            "28 2 -1 0 3 2");
}
