#include "zqprotocolstack/record_sets/accounts.h"

#include "Mapping/device_names.h"

namespace Quorin {

static constexpr Names NewerSensorNames =
    Names(
        "VideoMotion,PIRCam,IntercomSiren,SingleChannel,Curtain,Relay,WallSwitch,LEDKeypad,Keypad,LCDKeypad,Smoke,"
        "ProRepeater,GlassBreak,OutDoorPIRCam,MultiIOTransmitter,MultiIOTransmitterP,CarbonMonoxideAlarm")
        .from(66);

void Map(Fields f, AlarmRecordInfo& r) {
  if (f.reading()) f.ifPresent("RecNo", r.RecNo);
  if (f.has("CreateTime")) MapUtcSeconds(f["CreateTime"], r.CreateTime);
  f.ifPresent("Channel", r.Channel);
  if (f.reading() ? f["SenseMethod"].isString() : r.SenseMethod < 66) f("SenseMethod", r.SenseMethod, SensorTypeNames);
  else if (f.writing()) f("SenseMethod", r.SenseMethod, NewerSensorNames);
  f.ifPresent("RoomNumber", r.RoomNumber);
  if (f.reading() || uint32_t(r.ReadFlag) < 2) f("ReadFlag", r.ReadFlag, 2);
  if (f.reading() && uint32_t(r.ReadFlag) > 1) r.ReadFlag = 2;
  f.ifPresent("Notes", r.Notes);
}

void Map(Fields f, AccessBlueToothInfo& r) {
  if (f.reading()) f("RecNo", r.RecNo);
  f("UserName", r.UserName);
  f("UserPassword", r.UserPassword);
  f("Mac", r.Mac);
  f("Note", r.Note);
}

void Map(Fields f, HttpPlanContactInfo& r) {
  if (f.reading()) f.ifPresent("RecNo", r.RecNo);
  f.ifPresent("IP_SIP", r.IP_SIP);
  f.ifPresent("UserName", r.UserName);
  f.ifPresent("Password", r.Password);
  f.ifPresent("URL", r.URL);
}

void Map(Fields f, RtspRingMonitorInfo& r) {
  if (f.reading()) f.ifPresent("RecNo", r.RecNo);
  f.ifPresent("DeviceNumber", r.DeviceNumber);
  f.ifPresent("DeviceName", r.DeviceName);
  f.ifPresent("URL", r.URL);
  f.ifPresent("UserName", r.UserName);
  f.ifPresent("Password", r.Password);
  f.ifPresent("Display", r.Display);
  f.ifPresent("UTC", r.UTC);
}

}  // namespace Quorin
