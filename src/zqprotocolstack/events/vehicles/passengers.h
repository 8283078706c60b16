// Events about vehicles that carry passengers: the number of passengers, their cards, and illegal carriage. Also
// "NotClearCar", "OverLoad" and "UnattendedDetention".
#pragma once
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

// Defines the structs that passengers.cpp fills, one for each event in its table. This one and the
// next add nothing to their base but remain separate types, so each can have its own row. The
// others hold fixed arrays, pointers with a count, and reserved bytes, and static_assert pins
// their sizes.
struct DEV_EVENT_NOT_CLEAR_CAR_INFO : VehicleNotice {};
struct DEV_EVENT_OVER_LOAD_INFO : VehicleNotice {};

struct DEV_EVENT_UNATTENDED_DETENTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  int32_t PicturesNum;
  NET_EVENT_PIC_INFO* Pictures;
  char VideoPath[256], PlateNumber[32], SN[32];
  uint8_t Reserved[512];
};
// A new field has to take its bytes from Reserved to keep the size: an int32_t placed before it
// leaves 508 of the 512 bytes.
static_assert(sizeof(DEV_EVENT_UNATTENDED_DETENTION_INFO) == 1040);

struct DEV_EVENT_ILLEGAL_CARRIAGE_INFO {
  int32_t Channel, Action;
  char Name[128], Class[128];
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved2[4];
  uint32_t UTCMS;
  int32_t EventID;
  // VehicleNum tells how many of the ten elements were read from the JSON array "Vehicle".
  VideoObjectFull Vehicle[10];
  int32_t VehicleNum, ObjectNum;
  VideoObjectFull Object[10];
  ImageRefIndexed SceneImage;
  uint8_t Reserved3[52];
  uint32_t BusDoorStatus, IsTrunk;
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum, DetectRegionNum;
  PointU16 DetectRegion[20];
  uint8_t Reserved4[1928];
};
static_assert(sizeof(DEV_EVENT_ILLEGAL_CARRIAGE_INFO) == 58848);

struct DEV_EVENT_PASSENGER_FLOW_ALARM_INFO : EventHeaderBlock {
  int32_t AlarmType;
  DateTime Time;
  GpsInfo GPS;
  char CarNo[12];
  uint32_t PassengerNum;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_PASSENGER_FLOW_ALARM_INFO) == 2952);

struct DEV_EVENT_SCHOOL_BUS_SWIPE_CARD_INFO : EventHeaderBlock {
  char CardID[64];
  DateTimeEx SwipeTime;
  char SiteName[64];
  int32_t SiteType;               // 1 signing in, 2 signing out, 3 normal
  DateTimeEx StartTime, EndTime;  // begin and end of the trip
  uint8_t Reserved1[4];
  GpsInfo GPS;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_SCHOOL_BUS_SWIPE_CARD_INFO) == 3152);

}  // namespace Quorin
