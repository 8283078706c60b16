#include "zqprotocolstack/access/service_caps.h"

namespace Quorin {

void Map(Fields f, ACS_WANTED_CAPS&) {
  f["WantCaps"].store(true);
  f["WantMethods"].store(true);
}

static void Map(Fields f, ACS_COLLECT_ATTRIBUTE& r) {
  f("DoorIndex", r.nDoorIndex);
  f("ReaderInfo", r.nReaderInfo, r.nReaderNum);
}

static void MapController(Fields f, ACS_SERVICE_CAPS& r) {
  const Fields schedules = f["ScheduleCaps"];
  f("Channels", r.nChannels);
  f("HasAlarmRecord", r.bHasAlarmRecord);
  f("EncryptionMethod", r.nEncryptionMethod);
  f("HasFingerprintAuth", r.nHasFingerprintAuth);
  f("HasCardAuth", r.bHasCardAuth);
  f("HasFaceAuth", r.bHasFaceAuth);
  r.bOnlySingleDoorAuth = f["OnlySingleDoorAuth"].asInt() == 1;
  r.bAsynAuth = f["IsAsynAuth"].asInt() == 1;
  r.bUserIsolate = f["IsUserIsolate"].asInt() == 1;
  f("MaxInsertRate", r.nMaxInsertRate);
  schedules("Support", r.bScheduleSupport);
  schedules("MaxSchedules", r.nMaxSchedules);
  schedules("MaxTimePeriodsPerDay", r.nMaxTimePeriodsPerDay);
  schedules("MaxSpecialDayGroups", r.nMaxSpecialDayGroups);
  schedules("MaxDaysInSpecialDayGroup", r.nMaxDaysInSpecialDayGroup);
  f("UnlockModes", r.nUnlockModes, r.nUnlockModeNum);
  for (int32_t i = 0; i < r.nUnlockModeNum; ++i) r.nUnlockModes[i] = int32_t(uint32_t(r.nUnlockModes[i]) + 1);
  f("SupportHelmet", r.nSupportHelmet);
  f("UserNameMaxLen", r.nUserNameMaxLen);
  f("SupportASGManager", r.bSupportASGManager);
  f("HasIrisAuth", r.bHasIrisAuth);
  f("SupportDoorMultiSection", r.bSupportDoorMultiSection);
  f("SupportCollectUserInfo", r.bSupportCollectUserInfo);
  f("SupportTimeScheduleDB", r.bSupportTimeScheduleDB);
  f("SupportOutDoorMethodSetting", r.bSupportOutDoorMethodSetting);
  f("SupportCollectUserByDev", r.bSupportCollectUserByDev);
  f("DevCollectAttribute", r.stuCollectAttributes, r.nCollectAttributeNum);
  f("SupportAttendanceOnly", r.bSupportAttendanceOnly);
}

void Map(Fields f, ACS_SERVICE_CAPS& r) {
  const Fields caps = f["params"]["Caps"];
  MapController(caps["AC"], r);

  const Fields users = caps["AccessUser"], cards = caps["AccessCard"];
  users("MaxInsertRate", r.nUserInsertRate);
  users("MaxUsers", r.nMaxUsers);
  users("MaxFingerPrintsPerUser", r.nMaxFingerPrintsPerUser);
  users("MaxCardsPerUser", r.nMaxCardsPerUser);
  cards("MaxInsertRate", r.nCardInsertRate);
  cards("MaxCards", r.nMaxCards);

  const Fields prints = caps.has("AccessFingerPrint") ? caps["AccessFingerPrint"] : caps["AccessFingerprint"];
  prints("MaxInsertRate", r.nFingerprintInsertRate);
  prints("MaxFingerprintSize", r.nMaxFingerprintSize);
  prints("MaxFingerprints", r.nMaxFingerprints);
  prints("SupportFpRepeatCheckCfg", r.bSupportFpRepeatCheckCfg);

  const Fields faces = caps["AccessFace"];
  faces("MaxInsertRate", r.nFaceInsertRate);
  faces("MaxFaces", r.nMaxFaces);
  faces("RecognitionType", r.nRecognitionType);
  faces("RecognitionAlgorithmVender", r.nRecognitionAlgorithmVender);
  faces("RecognitionVersion", r.nRecognitionVersion);
  faces("MinPhotoSize", r.nMinPhotoSize);
  faces("MaxPhotoSize", r.nMaxPhotoSize);
  faces("MaxGetPhotoRate", r.nMaxGetPhotoRate);
  faces("IsSupportGetPhoto", r.bSupportGetPhoto);
  faces("IsSupportOnlyIssueFaceEigen", r.bSupportOnlyIssueFaceEigen);
  faces("IsSupportOnlyImportFaceEigen", r.bSupportOnlyImportFaceEigen);

  const Fields irises = caps["AccessIris"], hands = caps["AccessHandPrint"];
  irises("MaxInsertRate", r.stuIris.nMaxInsertRate);
  irises("MinIrisPhotoSize", r.stuIris.nMinPhotoSize);
  irises("MaxIrisPhotoSize", r.stuIris.nMaxPhotoSize);
  irises("MaxIrisGroup", r.stuIris.nMaxGroup);
  irises("RecognitionAlgorithmVender", r.stuIris.nRecognitionAlgorithmVender);
  irises("RecognitionVersion", r.stuIris.nRecognitionVersion);
  irises("MaxIrisesCount", r.stuIris.nMaxCount);
  hands("MaxInsertRate", r.stuHandPrint.nMaxInsertRate);
  hands("MinHandPrintPhotoSize", r.stuHandPrint.nMinPhotoSize);
  hands("MaxHandPrintPhotoSize", r.stuHandPrint.nMaxPhotoSize);
  hands("MaxHandPrintGroup", r.stuHandPrint.nMaxGroup);
  hands("RecognitionAlgorithmVender", r.stuHandPrint.nRecognitionAlgorithmVender);
  hands("RecognitionVersion", r.stuHandPrint.nRecognitionVersion);
  hands("MaxHandPrintCount", r.stuHandPrint.nMaxCount);

  const Fields routes = caps["Antisubmarine"], locks = caps["InterLockCaps"], schedules = caps["AccessTimeSchedule"];
  routes("Types", r.nAntisubmarineTypes);
  routes["Main"]("MaxRouteRule", r.nMaxRouteRule);
  routes["Main"]("OneRouteMaxNode", r.nOneRouteMaxNode);
  routes["Main"]("OneNodeMaxReaderID", r.nOneNodeMaxReaderID);
  locks("Types", r.nInterLockTypes);
  locks["Main"]("MaxRule", r.nInterLockMaxRule);
  locks["Main"]["Within"]("MaxDoors", r.nInterLockWithinMaxDoors);
  locks["Main"]["Between"]("MaxDoors", r.nInterLockBetweenMaxDoors);
  schedules("MaxInsertRate", r.nTimeScheduleInsertRate);
  schedules("MaxTimeScheduleCounts", r.nMaxTimeSchedules);
}

}  // namespace Quorin
