#include "zqprotocolstack/record_sets/accounts.h"

#include "Texts/device_names.h"

namespace Quorin {

void Map(Fields f, AlarmRecordInfo& r) {
  if (f.reading()) f("RecNo", r.RecNo);
  MapUtcSeconds(f["CreateTime"], r.CreateTime);
  f("Channel", r.Channel);
  if (f.reading() || r.SenseMethod < 66) f("SenseMethod", r.SenseMethod, SensorTypeNames.orMinusOne());
  const bool isNewer = f.reading() ? r.SenseMethod < 0 : r.SenseMethod >= 66;
  if (isNewer) f("SenseMethod", r.SenseMethod, NewerSensorNames);
  f("RoomNumber", r.RoomNumber);
  if (f.reading() || uint32_t(r.ReadFlag) < 2) f("ReadFlag", r.ReadFlag, 2);
  if (f.reading() && uint32_t(r.ReadFlag) > 1) r.ReadFlag = 2;
  f("Notes", r.Notes);
}

void Map(Fields f, AccessBlueToothInfo& r) {
  if (f.reading()) f("RecNo", r.RecNo);
  f("UserName", r.UserName);
  f("UserPassword", r.UserPassword);
  f("Mac", r.Mac);
  f("Note", r.Note);
}

void Map(Fields f, HttpPlanContactInfo& r) {
  if (f.reading()) f("RecNo", r.RecNo);
  f("IP_SIP", r.IP_SIP);
  f("UserName", r.UserName);
  f("Password", r.Password);
  f.wholeOrEmpty("URL", r.URL);
}

void Map(Fields f, RtspRingMonitorInfo& r) {
  if (f.reading()) f("RecNo", r.RecNo);
  f("DeviceNumber", r.DeviceNumber);
  f("DeviceName", r.DeviceName);
  f.wholeOrEmpty("URL", r.URL);
  f("UserName", r.UserName);
  f("Password", r.Password);
  f("Display", r.Display);
  f("UTC", r.UTC);
}

}  // namespace Quorin
