#include "zqprotocolstack/access/service_caps.h"

#include "zqprotocolstack/check_request.h"

TEST(AccessServiceCaps, Get) {
  COperateAccessService_GetCaps get;
  EXPECT_EQ(Call(get), "AC.getCaps " + Line(R"({"WantCaps":true,"WantMethods":true})"));
  const ACS_SERVICE_CAPS& r = get.m_stuOut;
  EXPECT_TRUE(
      Accepts(get, R"({"result":true,"params":{"Caps":{"AC":{"Channels":1,"HasAlarmRecord":true,"EncryptionMethod":2,
      "HasFingerprintAuth":2,"HasCardAuth":true,"OnlySingleDoorAuth":2,"IsAsynAuth":1,"MaxInsertRate":3,
      "ScheduleCaps":{"Support":true,"MaxSchedules":4,"MaxTimePeriodsPerDay":5,"MaxSpecialDayGroups":6,
      "MaxDaysInSpecialDayGroup":7},"UnlockModes":[0,2],"SupportHelmet":8,"UserNameMaxLen":9,"HasIrisAuth":true,
      "SupportCollectUserByDev":true,"SupportAttendanceOnly":true,"DevCollectAttribute":)" +
                       ListOf(20, R"({"DoorIndex":10,"ReaderInfo":[11,12]})") + "}}}}"));
  EXPECT_EQ(Values(r.dwSize, r.nChannels, r.bHasAlarmRecord, r.nEncryptionMethod, r.nHasFingerprintAuth, r.bHasCardAuth,
                   r.bHasFaceAuth, r.bOnlySingleDoorAuth, r.bAsynAuth, r.nMaxInsertRate, r.bScheduleSupport,
                   r.nMaxSchedules, r.nMaxTimePeriodsPerDay, r.nMaxSpecialDayGroups, r.nMaxDaysInSpecialDayGroup),
            "9564 1 1 2 2 1 0 0 1 3 1 4 5 6 7");
  EXPECT_EQ(Values(r.nUnlockModeNum, r.nUnlockModes[0], r.nUnlockModes[1], r.nSupportHelmet, r.nUserNameMaxLen,
                   r.bHasIrisAuth, r.bSupportCollectUserByDev, r.bSupportAttendanceOnly, r.nCollectAttributeNum,
                   r.stuCollectAttributes[15].nDoorIndex, r.stuCollectAttributes[15].nReaderInfo[1]),
            "2 1 3 8 9 1 1 1 16 10 12");

  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"Caps":{
      "AccessUser":{"MaxInsertRate":1,"MaxUsers":2,"MaxFingerPrintsPerUser":3,"MaxCardsPerUser":4},
      "AccessCard":{"MaxInsertRate":5,"MaxCards":6},
      "AccessFingerprint":{"MaxInsertRate":7,"MaxFingerprintSize":8,"MaxFingerprints":9,"SupportFpRepeatCheckCfg":true},
      "AccessFace":{"MaxInsertRate":10,"MaxFaces":11,"RecognitionType":12,"RecognitionAlgorithmVender":13,
                    "RecognitionVersion":14,"MinPhotoSize":15,"MaxPhotoSize":16,"MaxGetPhotoRate":17,
                    "IsSupportOnlyIssueFaceEigen":true},
      "AccessIris":{"MaxInsertRate":18,"MinIrisPhotoSize":19,"MaxIrisPhotoSize":20,"MaxIrisGroup":21,"MaxIrisesCount":22},
      "AccessHandPrint":{"MaxInsertRate":23,"MinHandPrintPhotoSize":24,"MaxHandPrintPhotoSize":25,"MaxHandPrintGroup":26,
                         "MaxHandPrintCount":27},
      "Antisubmarine":{"Types":28,"Main":{"MaxRouteRule":29,"OneRouteMaxNode":30,"OneNodeMaxReaderID":31}},
      "InterLockCaps":{"Types":32,"Main":{"MaxRule":33,"Within":{"MaxDoors":34},"Between":{"MaxDoors":35}}},
      "AccessTimeSchedule":{"MaxInsertRate":36,"MaxTimeScheduleCounts":37}}}})"));
  EXPECT_EQ(Values(r.nUserInsertRate, r.nMaxUsers, r.nMaxFingerPrintsPerUser, r.nMaxCardsPerUser, r.nCardInsertRate,
                   r.nMaxCards, r.nFingerprintInsertRate, r.nMaxFingerprintSize, r.nMaxFingerprints,
                   r.bSupportFpRepeatCheckCfg, r.nFaceInsertRate, r.nMaxFaces, r.nRecognitionType,
                   r.nRecognitionAlgorithmVender, r.nRecognitionVersion, r.nMinPhotoSize, r.nMaxPhotoSize,
                   r.nMaxGetPhotoRate, r.bSupportGetPhoto, r.bSupportOnlyIssueFaceEigen),
            "1 2 3 4 5 6 7 8 9 1 10 11 12 13 14 15 16 17 0 1");
  EXPECT_EQ(Values(r.stuIris.nMaxInsertRate, r.stuIris.nMinPhotoSize, r.stuIris.nMaxPhotoSize, r.stuIris.nMaxGroup,
                   r.stuIris.nMaxCount, r.stuHandPrint.nMaxInsertRate, r.stuHandPrint.nMinPhotoSize,
                   r.stuHandPrint.nMaxPhotoSize, r.stuHandPrint.nMaxGroup, r.stuHandPrint.nMaxCount),
            "18 19 20 21 22 23 24 25 26 27");
  EXPECT_EQ(Values(r.nAntisubmarineTypes, r.nMaxRouteRule, r.nOneRouteMaxNode, r.nOneNodeMaxReaderID, r.nInterLockTypes,
                   r.nInterLockMaxRule, r.nInterLockWithinMaxDoors, r.nInterLockBetweenMaxDoors,
                   r.nTimeScheduleInsertRate, r.nMaxTimeSchedules),
            "28 29 30 31 32 33 34 35 36 37");
}
