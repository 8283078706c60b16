#include "zqprotocolstack/events/finance.h"

namespace Quorin {

template <class T> static void MapCounter(Fields f, T& r) {
  MapSceneEvent(f, r);
  f("HumanDetectRegion", r.HumanDetectRegion, r.HumanDetectRegionNum);
}
void Map(Fields f, DEV_EVENT_FINANCE_CONTRABAND_DETECT_INFO& r) { MapCounter(f, r); }
void Map(Fields f, DEV_EVENT_FINANCE_CASH_TRANSACTION_INFO& r) { MapCounter(f, r); }

static void Map(Fields f, CabinetSensor& r) {
  f("Value", r.Value);
  f("Unit", r.Unit);
}

void Map(Fields f, DEV_EVENT_FINANCIAL_CABINET_ALARM_EVENT_INFO& r) {
  MapEvent(f, r);
  f("UserID", r.UserID);
  f("AlarmType", r.AlarmType);
  const Fields alarm = f["AlarmInfo"];
  alarm["BatteryLowPower"]("Voltage", r.Voltage);
  alarm["BatteryLowPower"]("Percent", r.Percent);
  alarm("TempSensor", r.TempSensor);
  alarm("HumiditySensor", r.HumiditySensor);
  f("AlarmLevel", r.AlarmLevel);
}

void Map(Fields f, DEV_EVENT_GOODS_DETECTION_INFO& r) {
  MapSignedGroup(f);
  MapSceneEvent(f, r);
  f("ObjectType", r.ObjectType, ",RMB,Key,Seal,Card");
}

extern const Rows<EventType> FinanceEvents = {
    {769, TypeOf<DEV_EVENT_FINANCE_CONTRABAND_DETECT_INFO>},
    {770, TypeOf<DEV_EVENT_FINANCE_CASH_TRANSACTION_INFO>},
    {829, TypeOf<DEV_EVENT_GOODS_DETECTION_INFO>},
    {1075, TypeOf<DEV_EVENT_FINANCIAL_CABINET_ALARM_EVENT_INFO>},
};

}  // namespace Quorin
