// The record sets of a hospital's intercom: patients, call devices, calls and visits.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

class Fields;

// Record set 27, "HospitalUser". Search condition: HospitalUserCondition.
struct HospitalUserInfo {
  uint32_t dwSize, RecNo;
  char ID[32];
  int32_t DoctorIDNum;
  char DoctorID[5][32];  // an ID that is too long reads as "?"; an array with a "?" is not written
  char CitizenID[64], Name[64];
  int32_t Sex;
  uint32_t Age;
  int32_t Type;
  char RoomNumber[16], BedNumber[8];
  int32_t Level;
  DateTimeEx InUTC, OutUTC;  // in UTC when read, in local time when written
  char AdviceInfo[4096], ExpenseInfo[4096], SurgeryInfo[4096], DeviceCode[64], Intro[4096];
  int32_t CareLabelsNum;
  char CareLabels[50][64], RoomNumberEx[64];
  Bool UseRoomNumberEx;  // the caller sets it after changing RoomNumberEx, and clears it after changing RoomNumber
  int32_t DietLabelsNum;
  char DietLabels[10][64], DiagnosisInfo[512], AllergyInfo[512], UserLabelColor[32], UserTypeName[64], AgeStr[128];
  char BedNumberEx[64];
  Bool UseBedNumberEx;  // the caller sets it after changing BedNumberEx, and clears it after changing BedNumber
  char UserOrder[64], UserQrcode[2048];
  int32_t UserCardsNum;
  char UserCards[16][32], DepartmentName[128];
};
static_assert(sizeof(HospitalUserInfo) == 24880);
void Map(Fields f, HospitalUserInfo& r);

// Record set 28, "HospitalDevice". Search condition: HospitalDeviceCondition.
struct HospitalDeviceInfo {
  uint32_t dwSize, RecNo;
  char DeviceCode[64], DeviceName[128], CallNumber[32], RoomNumber[16], BedNumber[8];
  int32_t DeviceType;
  char Address[24], UserName[33], Password[33];
  int32_t HostCodeNum;
  char HostCode[10][64];
  int32_t OnlineStatus;
  Bool UseRoomNumberEx;  // the caller sets it after changing RoomNumberEx, and clears it after changing RoomNumber
  char RoomNumberEx[64], DeviceOrder[128], DeviceColorLabel[128], BedNumberEx[64];
  Bool UseBedNumberEx;  // the caller sets it after changing BedNumberEx, and clears it after changing BedNumber
  int32_t DeviceLevel;  // the number in the JSON plus 1; 0 if missing
  uint8_t Reserved[4];
};
static_assert(sizeof(HospitalDeviceInfo) == 1400);
void Map(Fields f, HospitalDeviceInfo& r);

// Record set 34, "HospitalVisitationRec". Search condition: HospitalVisitationCondition.
struct HospitalVisitationRecInfo {
  uint32_t dwSize;
  int32_t RecNo;
  char VideoUrlSrc[1024], VideoUrlDst[1024], ActiveCallName[128], PassiveCallName[128];
  uint32_t CallUTC, HandleUTC;
  int32_t HandleMethod;
  uint32_t DuringCallTime;
  char UUID[64];
};
static_assert(sizeof(HospitalVisitationRecInfo) == 2392);
void Map(Fields f, HospitalVisitationRecInfo& r);

}  // namespace Quorin
