// The passwords, QR codes, holidays and residents of an access controller.
#pragma once
#include "zqprotocolstack/record_sets/access_cards.h"

namespace Quorin {

// Record set 5, "AccessControlCustomPassword". Search condition: AccessCustomPasswordCondition.
struct AccessCustomPasswordRecord {
  uint32_t dwSize;
  int32_t RecNo;
  DateTime CreateTime;  // in UTC when read, in local time when written
  char UserID[32], OpenDoorPassword[64], AlarmPassword[64];
  AccessNumbers Doors;
  char VTOPosition[64];
  AccessNumbers TimeSections;
  // If set, DoorsEx and TimeSectionsEx are written. The comment on AccessNumbers says what is written otherwise.
  Bool UseDoorsEx;
  AccessNumbersEx DoorsEx, TimeSectionsEx;
  DateTime ValidDateStart, ValidDateEnd;
  int32_t ValidCounts;
  char CitizenIDNo[20];
};
static_assert(sizeof(AccessCustomPasswordRecord) == 1628);
void Map(Fields f, AccessCustomPasswordRecord& r);

// Record set 25, "AccessControlCommonPassword". Search condition: AccessCommonPasswordCondition.
struct AccessCommonPasswordRecord {
  uint32_t dwSize, RecNo;
  DateTime CreateTime;  // in UTC when read, in local time when written
  char UserID[256], CommonPassword[128], VTONumber[16];
  uint32_t DoorsNum, Doors[128];
  DateTime ValidFrom, ValidTo;
  uint32_t UseTimes, LeftTimes;
};
static_assert(sizeof(AccessCommonPasswordRecord) == 1004);
void Map(Fields f, AccessCommonPasswordRecord& r);

// Record set 20, "AccessQRCode".
struct AccessQRCodeRecord {
  uint32_t dwSize;
  int32_t RecNo;
  char QRCode[128];
  uint32_t LeftTimes;
  DateTime ValidDateStart, ValidDateEnd;
  char RoomNumber[16], UserID[32];
};
void Map(Fields f, AccessQRCodeRecord& r);

// Record set 7, "Holiday". Search condition: HolidayCondition.
struct HolidayRecord {
  uint32_t dwSize;
  int32_t RecNo;
  int32_t DoorsNum, Doors[32];
  DateTime DateStart, DateEnd;
  Bool Enable;
  char HolidayNo[32], Name[128];
};
static_assert(sizeof(HolidayRecord) == 352);
void Map(Fields f, HolidayRecord& r);

// Record set 18, "ResidentInfo". Search condition: ResidentCondition.
struct ResidentRecord {
  uint32_t dwSize;
  int32_t RecNo;
  char ResidentName[32], CardNo[32];
  DateTime ValidDateStart, ValidDateEnd;
  char IC[32];
};
static_assert(sizeof(ResidentRecord) == 152);
void Map(Fields f, ResidentRecord& r);

}  // namespace Quorin
