// Alarms and notices of a few values.
#pragma once
#include "zqprotocolstack/events/event.h"

namespace Quorin {

struct DEV_EVENT_CO_LOW_ALARM_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t COConcentration;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_CO_LOW_ALARM_INFO) == 2136);
struct DEV_EVENT_CO_HIGH_ALARM_INFO : DEV_EVENT_CO_LOW_ALARM_INFO {};

struct DEV_EVENT_WORK_CHECK_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_WORK_CHECK_INFO) == 2128);
struct DEV_EVENT_PERSON_PECCANCY_INFO : DEV_EVENT_WORK_CHECK_INFO {};

struct DEV_EVENT_VIDEO_OUT_SNAP_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  uint32_t Height, Width;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_VIDEO_OUT_SNAP_INFO) == 2136);

struct DEV_EVENT_COLD_SPOT_WARNING_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  PointU16 Point;
  float ColdSpotValue;
  int32_t TemperatureUnit;  // 1 centigrade, 2 Fahrenheit
  float Threshold;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_COLD_SPOT_WARNING_INFO) == 2144);

struct DEV_EVENT_DOOR_STATUS_FOR_BOX_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  struct BoxDoor {
    int32_t Number, Status;
    uint8_t Reserved[64];
  } DoorStatus[256];
  int32_t DoorStatusNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_DOOR_STATUS_FOR_BOX_INFO) == 20564);

struct DEV_EVENT_TIME_CHANGE_FOR_QKSDK_INFO : EventHeaderBlock {
  DateTime BeforeModifyTime, ModifiedTime;
  char SN[32];
  DateTimeEx UTC;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_TIME_CHANGE_FOR_QKSDK_INFO) == 2208);

struct EventImageInfo {
  uint32_t Offset, Length;
  uint16_t Width, Height;
  int32_t Type;  // -1 when there was none
  uint8_t Reserved[64];
};
static_assert(sizeof(EventImageInfo) == 80);
void Map(Fields f, EventImageInfo& r);

struct DEV_EVENT_HOSPITAL_TALK_CONTROL_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  char CitizenName[128], CitizenIDNo[20], PatientIdentity[20];
  uint32_t Mode, Status, CardType;
  int32_t ImageInfoNum;
  EventImageInfo ImageInfo[6];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_HOSPITAL_TALK_CONTROL_INFO) == 2796);

}  // namespace Quorin
