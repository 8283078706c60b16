/*
 * Fills the records of events about banks, cash and valuables from their JSON. BankEvents leads
 * from the name of an event to its record type, whose Map reads the common members through
 * MapSceneEvent or MapEvent and then adds its own. Values from a fixed list of names are stored as
 * the position in that list, with 0 left to the empty first name.
 */
#include "zqprotocolstack/events/places/banks.h"

#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_PASTE_INFO& r) {
  MapSceneEvent(f, r);
  f("SpecialRegion", r.SpecialRegion, ",Highlight,RegularBlink,IrregularBlink");
}

// A template, not a function on BankCounterHead, so that MapSceneEvent gets the complete record,
// including the members that the two derived types add after the common head.
template <class T> static void MapBankCounter(Fields f, T& r) {
  MapSceneEvent(f, r);
  f("HumanDetectRegion", r.HumanDetectRegion, r.HumanDetectRegionNum);
}
static void Map(Fields f, DEV_EVENT_FINANCE_CONTRABAND_DETECT_INFO& r) { MapBankCounter(f, r); }
static void Map(Fields f, DEV_EVENT_FINANCE_CASH_TRANSACTION_INFO& r) { MapBankCounter(f, r); }

static void Map(Fields f, DEV_EVENT_GOODS_DETECTION_INFO& r) {
  MapSignedGroup(f);
  MapSceneEvent(f, r);
  f("ObjectType", r.ObjectType, ",RMB,Key,Seal,Card");
}

static void Map(Fields f, DEV_EVENT_CASH_BOX_STATE_INFO& r) {
  MapSceneEvent(f, r);
  f("State", r.State);
}

static void Map(Fields f, CabinetSensor& r) {
  f("Value", r.Value);
  f("Unit", r.Unit);
}

static void Map(Fields f, DEV_EVENT_FINANCIAL_CABINET_ALARM_EVENT_INFO& r) {
  MapEvent(f, r);
  f("UserID", r.UserID);
  f("AlarmType", r.AlarmType);
  const Fields alarm = f["AlarmInfo"];
  // The battery values are two levels down, in BatteryLowPower within AlarmInfo, but the record
  // keeps them at its top level.
  alarm["BatteryLowPower"]("Voltage", r.Voltage);
  alarm["BatteryLowPower"]("Percent", r.Percent);
  alarm("TempSensor", r.TempSensor);
  alarm("HumiditySensor", r.HumiditySensor);
  f("AlarmLevel", r.AlarmLevel);
}

static void Map(Fields f, DEV_EVENT_ANTI_COUNTERFEIT_INFO& r) {
  MapEvent(f, r);
  f("RuleID", r.RuleID);
  f("Sequence", r.Sequence);
  f("FrameSequence", r.FrameSequence);
  f("DetectRegion", r.DetectRegion, r.DetectRegionNum);
  f("Direction", r.Direction);
  // The JSON's Action is a text here. It goes to DataAction because the record's Action is an
  // int32_t.
  f("Action", r.DataAction);
  f("SceneImage", r.SceneImage);
  f("Object", r.Object);
  f("Mark", r.Mark);
  f("Source", r.Source);
  f("EventSeq", r.EventSeq);
}

// ATMSmashDetection uses SceneOnly because its record has no Map above. If it gets one, change the
// row to TypeOf.
extern const Rows<EventType> BankEvents = {
    {"PasteDetection", TypeOf<DEV_EVENT_PASTE_INFO>},
    {"FinanceContrabandDetect", TypeOf<DEV_EVENT_FINANCE_CONTRABAND_DETECT_INFO>},
    {"FinanceCashTransaction", TypeOf<DEV_EVENT_FINANCE_CASH_TRANSACTION_INFO>},
    {"GoodsDetection", TypeOf<DEV_EVENT_GOODS_DETECTION_INFO>},
    {"CashBoxState", TypeOf<DEV_EVENT_CASH_BOX_STATE_INFO>},
    {"FinancialCabinetAlarmEvent", TypeOf<DEV_EVENT_FINANCIAL_CABINET_ALARM_EVENT_INFO>},
    {"AntiCounterfeit", TypeOf<DEV_EVENT_ANTI_COUNTERFEIT_INFO>},
    {"ATMSmashDetection", SceneOnly<DEV_EVENT_ATM_SMASH_DETECTION_INFO>},
};

}  // namespace Quorin
