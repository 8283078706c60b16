// The capabilities of a device's access control service: what it supports, and how many users, cards, faces ... it can
// store.
#pragma once
#include "zqprotocolstack/access/access_records.h"

namespace Quorin {

// The capabilities of recognition by irises, or by hands.
struct ACS_PHOTO_SET_CAPS {
  uint32_t nMaxInsertRate, nMinPhotoSize, nMaxPhotoSize, nMaxGroup, nRecognitionAlgorithmVender, nRecognitionVersion;
  uint32_t nMaxCount;
};

struct ACS_COLLECT_ATTRIBUTE {
  int32_t nDoorIndex;
  int32_t nReaderNum;
  uint32_t nReaderInfo[16];
  uint32_t Reserved[32];
};
static_assert(sizeof(ACS_COLLECT_ATTRIBUTE) == 200);

struct ACS_SERVICE_CAPS {
  uint32_t dwSize;
  int32_t nChannels;
  Bool bHasAlarmRecord;
  int32_t nEncryptionMethod, nHasFingerprintAuth;
  Bool bHasCardAuth, bHasFaceAuth;
  Bool bOnlySingleDoorAuth, bAsynAuth, bUserIsolate;
  int32_t nMaxInsertRate;
  Bool bScheduleSupport;
  int32_t nMaxSchedules, nMaxTimePeriodsPerDay, nMaxSpecialDayGroups, nMaxDaysInSpecialDayGroup;
  uint32_t Reserved1[32];
  int32_t nUnlockModeNum, nUnlockModes[128];  // nUnlockModes: the numbers in the JSON plus 1
  int32_t nSupportHelmet;
  uint32_t nUserNameMaxLen;
  Bool bSupportASGManager, bHasIrisAuth, bSupportDoorMultiSection, bSupportCollectUserInfo, bSupportTimeScheduleDB;
  Bool bSupportOutDoorMethodSetting;
  uint32_t Reserved2[56];
  int32_t nUserInsertRate, nMaxUsers, nMaxFingerPrintsPerUser, nMaxCardsPerUser;
  uint32_t Reserved3[128];
  int32_t nCardInsertRate, nMaxCards;
  uint32_t Reserved4[128];
  int32_t nFingerprintInsertRate, nMaxFingerprintSize, nMaxFingerprints;
  Bool bSupportFpRepeatCheckCfg;
  uint32_t Reserved5[127];
  int32_t nFaceInsertRate, nMaxFaces, nRecognitionType, nRecognitionAlgorithmVender;
  uint32_t nRecognitionVersion;
  int32_t nMinPhotoSize, nMaxPhotoSize, nMaxGetPhotoRate;
  Bool bSupportGetPhoto, bSupportOnlyIssueFaceEigen, bSupportOnlyImportFaceEigen;
  uint32_t Reserved6[124];
  ACS_PHOTO_SET_CAPS stuIris;
  uint32_t Reserved7[125];
  uint32_t nAntisubmarineTypes, nMaxRouteRule, nOneRouteMaxNode, nOneNodeMaxReaderID;
  uint32_t Reserved8[128];
  uint32_t nInterLockTypes, nInterLockMaxRule, nInterLockWithinMaxDoors, nInterLockBetweenMaxDoors;
  uint32_t Reserved9[128];
  Bool bSupportCollectUserByDev;
  int32_t nCollectAttributeNum;
  ACS_COLLECT_ATTRIBUTE stuCollectAttributes[16];
  Bool bSupportAttendanceOnly;
  uint32_t Reserved10[255];
  ACS_PHOTO_SET_CAPS stuHandPrint;
  uint32_t Reserved11[31];
  int32_t nTimeScheduleInsertRate, nMaxTimeSchedules;
  uint32_t Reserved12[128];
};
static_assert(sizeof(ACS_SERVICE_CAPS) == 9564);
void Map(Fields f, ACS_SERVICE_CAPS& r);

struct ACS_WANTED_CAPS {};
void Map(Fields f, ACS_WANTED_CAPS& r);

struct COperateAccessService_GetCaps : AccessRequest<"AC.getCaps", ACS_WANTED_CAPS, ACS_SERVICE_CAPS> {};

}  // namespace Quorin
