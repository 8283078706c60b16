#include "zqprotocolstack/record_sets/device_records.h"

#include "Texts/device_names.h"
#include "zqprotocolstack/record_sets/record_fields.h"

namespace Quorin {

static void MapPeople(Fields f, char (&people)[32][32]) {
  if (f.reading()) return Map(f, people);
  f.create();
  int count = 0;
  for (auto& person : people)
    if (person[0]) Map(f[count++], person);
}

void Map(Fields f, BurnCaseRecord& r) {
  f("StartTime", r.stuStartTime);
  f("EndTime", r.stuEndTime);
  f("Channel", r.nChannel);
  const Fields title = f["TitleInfo"];
  title("no", r.nNo);
  title("num", r.nNum);
  title("discNum", r.nDiscNum);
  title("name", r.szName);
  title("place", r.szPlace);
  MapPeople(title["police"], r.szPolice);
  const bool isOther = f.reading() ? title.has("ArgXYF") : RecordKeys::isOther(f, RecordKeys::Suspects);
  MapPeople(title[isOther ? "ArgXYF" : "suspect"], r.szSuspect);
  title("memo", r.szMemo);
  title("videoName", r.szVideoName);
  title("clonePerson", r.szClonePerson);
}

void Map(Fields f, SensorRecord& r) {
  f("RecNo", r.nRecordNo);
  MapUtcSeconds(f["time"], r.stuTime);
  f("ID", r.nID);
  f("Status", r.byStatus);
  f("ExceptionCode", r.byExceptionCode);
  f("SwitchOn", r.bySwitchOn);
  f("PowerVoltage", r.nPowerVoltage);
  f("PowerCurrent", r.nPowerCurrent);
  f("PowerValue", r.nPowerValue);
  f("ActualValue", r.dbActualValue);
  f("Name", r.szName);
  r.emSenseMethod = r.emUnit = -1;
  if (r.nID >> 24 != 1) return;
  f("SenseMethod", r.emSenseMethod, SensorTypeNames);
  f("Unit", r.emUnit, SensorUnitNames);
}

int32_t MapPushEventCode(int32_t code) {
  static constexpr uint8_t Codes[] = {0x00, 0x01, 0x02, 0x03, 0x04, 0x05, 0x06, 0x07, 0x21, 0x22, 0x23, 0x41, 0x42,
                                      0x43, 0x44, 0x45, 0x46, 0x5f, 0x61, 0x62, 0x63, 0x64, 0x81, 0x82, 0xff};
  for (int32_t i = 0; i < int32_t(sizeof Codes); ++i)
    if (code == 0x13090000 + Codes[i]) return i + 1;
  return 0;
}

void Map(Fields f, AppPushRecord& r) {
  f("RecNo", r.nRecordNo);
  f("CreateTime", r.nCreateTime);
  f("ServerType", r.emServerType, ",Apple,Android,TARVO_CLOUD");
  f("EventName", r.szEventName);
  r.emEventCode = MapPushEventCode(f["Code"].asInt());
  f("Channel", r.nChannel);
  f("AppRegisterID", r.szAppRegisterID);
  f("AppID", r.szAppID);
  f("DevName", r.szDevName);
}

void Map(Fields f, SerialRecord& r) {
  f("RecNo", r.nRecordNo);
  f("CreateTime", r.nCreateTime);
  f("Serial", r.szSerial);
}

void Map(Fields f, GPSLocationRecord& r) {
  f("Longitude", r.dLongitude);
  f("Latitude", r.dLatitude);
  f("PlaceName", r.szPlaceName);
  f("Radius", r.szRadius);
}

}  // namespace Quorin
