#include "zqprotocolstack/alarm/analog_alarm.h"

#include "Json/value.h"
#include "Texts/device_names.h"

namespace Quorin {

static void Map(Fields f, NET_ANALOGALARM_SENSOR_INFO& r) {
  f("index", r.nIndex);
  f("type", r.nType, SensorTypeNames);
  f("value", r.fValue);
  MapUtcSeconds(f["time"], r.stuTime);
  f("status", r.emStatus, MeasureStateNames);
  f("GPS", r.stuGPS);
  f("unit", r.emUnit, ",Centigrade,Fahrenheit");
}

void Map(Fields f, NET_ANALOGALARM_DATA& r) {
  if (f.writing()) return f["index"][0].store(r.nIndex);
  const Fields info = f["info"];
  MapAny<NET_ANALOGALARM_SENSOR_INFO>(info.isArray() ? info[0] : info, &r.stuInfo);
  r.nIndex = r.stuInfo.nIndex;
}

bool Map(Fields f, NET_OUT_GET_ANALOGALARM_SENSOR_LIST& r) {
  f("sensorList", r.szSensor, r.nSensorNum);
  return f.has("sensorList") && f["sensorList"].isArray();
}

void Map(Fields f, NET_ANALOGALARM_IN_CHANNEL& r) {
  f("Slot", r.nSlot);
  f("Level1", r.nLevel1, -1);
  f("Level2", r.nLevel2, -1);
  f("Name", r.szName);
  f("SenseMethod", r.szSenseMethod);
  f("IsNull", r.bIsNull);
}

void Map(Fields f, NET_IN_ANALOGALARM_ATTACH& r) { f["index"][0].store(r.nChannel); }

bool CReqAnalogAlarmAttach::ReadNotice(const Json::Value& params) {
  Arena arena;
  List<"content", NET_ANALOGALARM_SENSOR_INFO> values = {};
  Read(params, values, &arena);
  if (arena.exhausted()) return false;
  for (int32_t i = 0; i < values.count; ++i) values.items[i].nChannel = params["channel"].asInt();
  Notify(values.items, uint32_t(values.count));
  return true;
}

}  // namespace Quorin
