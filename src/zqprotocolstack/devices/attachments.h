// What is attached to a device: alarm boxes, card readers, the filter for infrared light, a cooler, remote controls.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/answered.h"

namespace Quorin {

struct NET_IN_CONTROL_THERMO_SENSOR {
  uint32_t dwSize;
  int32_t nChannel, nState, Reserved;
};
static_assert(sizeof(NET_IN_CONTROL_THERMO_SENSOR) == 16);
void Map(Fields f, NET_IN_CONTROL_THERMO_SENSOR& r);

struct NET_OUT_ALARM_BOX_CAPS {
  uint32_t dwSize, maxBoxNumber, maxInputPerBox, maxOutputPerBox;
};
static_assert(sizeof(NET_OUT_ALARM_BOX_CAPS) == 16);
bool Map(Fields f, NET_OUT_ALARM_BOX_CAPS& r);
struct NET_ALARM_BOX_VIDEO_STATUS {
  uint32_t dwSize;
  int32_t nStateNum, nState[16];
};
void Map(Fields f, NET_ALARM_BOX_VIDEO_STATUS& r);

struct NET_OUT_ICCARD_GET_DRIVER_INFO {
  uint32_t dwSize;
  DateTime Time;
  char DriverName[64], DriverID[64], CertificateID[64], Organize[64];
  DateTime UsefulLife;
  char DriverCode[32];
  int32_t Type;  // 1 signs in, 2 signs out
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_OUT_ICCARD_GET_DRIVER_INFO) == 1364);
void Map(Fields f, NET_OUT_ICCARD_GET_DRIVER_INFO& r);
struct NET_OUT_ICCARD_GET_VEHICLE_INFO {
  uint32_t dwSize;
  DateTime UTC;
  char Plate[32], PlateType[32], DriverCode[64], DriverID[64], VehicleVIN[64];
  int32_t PulseFactor;
};
static_assert(sizeof(NET_OUT_ICCARD_GET_VEHICLE_INFO) == 288);
void Map(Fields f, NET_OUT_ICCARD_GET_VEHICLE_INFO& r);

struct NET_OUT_ICR_STATE {  // of the filter for infrared light
  uint32_t dwSize;
  int32_t State;  // -1 when the device tells none
  int32_t Type;   // 1 normal, 2 infrared, 3 CPL
};
static_assert(sizeof(NET_OUT_ICR_STATE) == 12);
void Map(Fields f, NET_OUT_ICR_STATE& r);

struct NET_HUMAN_INPUT {
  uint32_t Type, Message, Param1, Param2;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_HUMAN_INPUT) == 1040);
void Map(Fields f, NET_HUMAN_INPUT& r);

struct NET_REGULATOR_ALARM_SUPPORT {  // for requests that applications make up themselves
  uint32_t dwSize;
  Bool bSupport;
};
void Map(Fields f, NET_REGULATOR_ALARM_SUPPORT& r);

struct CReqControlThermoSensor : Request<"ThermoRefrigerate.controlSensor", NET_IN_CONTROL_THERMO_SENSOR> {};
struct CReqControlThermoDelayShutDown : Request<"ThermoRefrigerate.delayShutDown", One<"Channel">> {};
struct CReqGetAlarmBoxCaps : Request<"AlarmBoxManager.getCaps", NoRecord, NET_OUT_ALARM_BOX_CAPS> {};
struct ReqGetAlarmBoxVideoConnectionStatus
    : Answered<"AlarmBoxVideo.getConnectionStatus", NoRecord, Lent<NET_ALARM_BOX_VIDEO_STATUS>> {};
struct CReqGetDriverInfo : Fetch<"ICCard.getDriverInfo", NoRecord, NET_OUT_ICCARD_GET_DRIVER_INFO> {};
struct CReqGetVehicleInfo : Fetch<"ICCard.getVehicleInfo", NoRecord, NET_OUT_ICCARD_GET_VEHICLE_INFO> {};
struct CReqICRGetState : Request<"ICR.getState", NoRecord, NET_OUT_ICR_STATE> {};
struct CAttachHook : Attach<"HumanInput.attachHook", "client.notifyHumanInput", NET_HUMAN_INPUT> {};
struct CDetachHook : Detach<"HumanInput.detachHook"> {};
struct CReqInfraredIntance : Instance<"Infrared.factory.instance", One<"channel">> {};
struct CReqInfraredDestroy : Order<"Infrared.destroy"> {};
struct CReqInfraredKeyCmd : Order<"Infrared.keyCommand", One<"id", uint32_t>> {};

}  // namespace Quorin
