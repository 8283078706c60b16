// Events about the state of a vehicle, such as its ignition, fuel, gear and position, and about devices that are
// connected to it.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/records/gps.h"

namespace Quorin {

struct DEV_EVENT_VEHICLEACC_INFO {
  EventCommonInfo Common;
  GpsInfo GPS;
  int32_t Status;  // 1 on, 2 off or any other; 0 if missing
  uint8_t Action;
  uint8_t ConstantElectricStatus;  // 1 on, 2 off or any other; 0 if missing
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved[984];
};
static_assert(sizeof(DEV_EVENT_VEHICLEACC_INFO) == 1992);

struct DEV_EVENT_OIL_4G_FLOW_RATE_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[12];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  uint32_t FlowRate;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(DEV_EVENT_OIL_4G_FLOW_RATE_INFO) == 1224);

struct DEV_EVENT_INSTALL_CARD_READER_INFO {
  EventCommonInfo Common;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_INSTALL_CARD_READER_INFO) == 1208);
struct DEV_EVENT_ACC_OFF_SNAP_INFO : DEV_EVENT_INSTALL_CARD_READER_INFO {};

struct DEV_EVENT_VEHICLE_PERIPHERAL_ALARM_INFO {
  int32_t Channel, Action;
  char Name[128];
  uint32_t PTS;
  DateTimeEx UTC;
  GpsInfo GPS;
  int32_t PeripheralType;  // 1 CAN module
  int32_t AlarmType;       // the number in the JSON (1 to 7), otherwise 0
  double Speed, Distance;
  char VideoPath[256];
  uint8_t Reserved[768];
};
static_assert(sizeof(DEV_EVENT_VEHICLE_PERIPHERAL_ALARM_INFO) == 2000);

struct DEV_EVENT_VEHICLE_STATE_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID;
  uint32_t UTCMS, ACK;
  char Status[32], TaskID[64];
  uint32_t OilTankage, CurrentFuel, ConsumptionOil, TotalUsedFuel, TotalDistance;
  int32_t ServiceDistance;
  int32_t AlarmFlag;    // the number in the JSON (0 to 2), -1 any other, 0 if missing
  int32_t CurrentGear;  // -1 if missing
  uint32_t Speed;
  int32_t CoverStatus;             // the number in the JSON (1 or 2), otherwise 0
  int32_t LiftStatus, LoadStatus;  // the number in the JSON (1 or 2), otherwise 0
  GpsInfo GPS;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_VEHICLE_STATE_INFO) == 2152);

// Reads what the event and the alarm "VehicleState" have in common.
template <class T> void MapVehicleState(Fields f, T& r) {
  f("TaskID", r.TaskID);
  f("OilTankage", r.OilTankage);
  f("CurrentFuel", r.CurrentFuel);
  f("ConsumptionOil", r.ConsumptionOil);
  f("TotalUsedFuel", r.TotalUsedFuel);
  f("TotalDistance", r.TotalDistance);
  f("ServiceDistance", r.ServiceDistance);
  f("CurrentGear", r.CurrentGear, -1);
  f("Speed", r.Speed);
  f.inRange("CoverStatus", r.CoverStatus, 1, 2, 0);
  f.inRange("LiftStatus", r.LiftStatus, 1, 2, 0);
  f.inRange("LoadStatus", r.LoadStatus, 1, 2, 0);
}

struct DEV_EVENT_POSITION_SNAP_INFO {
  int32_t Channel, Action;
  DateTimeEx UTC;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  char Type[64];
  int32_t PresetID;
  char PresetName[64];
  GpsPoint GPS;
  int32_t Absposition[3];
  GpsPoint PresetGPS;
  char OperationMileage[64];
  uint8_t Reserved3[920];
};
static_assert(sizeof(DEV_EVENT_POSITION_SNAP_INFO) == 2316);

struct DEV_EVENT_STEAL_OIL_INFO : EventHeaderBlock {
  int32_t EventID;
  Bool EventConfirm;
  int32_t DataType;  // 1 current data, 2 earlier data
  char CarNo[12];
  uint32_t CurOil;
  GpsInfo GPS;
  uint32_t OilTankage, OilDecreased, TimeZone, DSTTune;
  uint8_t Reserved[512];
};
static_assert(sizeof(DEV_EVENT_STEAL_OIL_INFO) == 2440);

}  // namespace Quorin
