// Events about identity cards and comparisons with their pictures, about checks in internet cafes, remote approvals,
// and the management of a device's users.
#pragma once
#include "zqprotocolstack/events/scene_event.h"

namespace Quorin {

struct CardDate {
  CalendarDate Date;
  uint32_t Time[3];  // always 0
};

struct DEV_EVENT_CITIZENIDCARD_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[8];
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID, GroupID, CountInGroup, IndexInGroup;
  char Citizen[64];
  int32_t Sex;  // 1 male, 2 female, 3 not specified
  uint32_t Ethnicity;
  CardDate Birth;
  char Address[256], Number[64], Authority[256];
  CardDate Start;
  Bool Endless;
  CardDate End;  // empty if Endless is set
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_CITIZENIDCARD_INFO) == 1944);

struct DEV_EVENT_NET_PLAY_CHECK_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[8];
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID;
  DateTimeEx Time;  // the notification's "Time"
  char IC[32], NetBarName[32], NetBarID[32], Address[64];
};
static_assert(sizeof(DEV_EVENT_NET_PLAY_CHECK_INFO) == 380);

struct CitizenCardNumbers {
  int32_t Num;
  char Numbers[5][64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(CitizenCardNumbers) == 1348);

struct CitizenFingerprints {
  int32_t Num;
  char Fingerprints[8][2048];
  uint8_t Reserved[1024];
};
static_assert(sizeof(CitizenFingerprints) == 17412);

struct DEV_EVENT_CITIZEN_PICTURE_COMPARE_INFO {
  int32_t Channel, Action;
  double PTS;
  char Name[128];
  DateTimeEx UTC;
  int32_t EventID;
  Bool8 CompareResult;
  uint8_t Similarity, Threshold;
  int32_t Sex;  // 1 male, 2 female, 3 not specified
  uint32_t Ethnicity;
  char Citizen[64], Address[256], Number[64], Authority[256];
  CardDate Birth, Start;
  Bool Endless;
  CardDate End;  // empty if Endless is set
  struct Image {
    uint32_t Offset, Length;
    uint16_t Width, Height;
    uint8_t Reserved[256];
  } Images[2];
  char CardNo[32], CellPhone[20], EventLongID[52];
  uint8_t Reserved1[80];
  struct ImageEx {
    int32_t Type;  // the number in the JSON (0 or 1); 0 if missing or negative, otherwise -1
    uint32_t Offset, Length;
    uint16_t Width, Height;
    uint8_t Reserved[64];
  } ImagesEx[6];
  char CallNumber[20];
  int32_t Method;  // the number in the JSON plus 1; 1 if missing
  uint32_t EventGroupID, EventType;
  char UserID[32], BuildingNumber[16], BuildingUnitNumber[16], BuildingRoomNumber[16];
  uint32_t FaceIndex;
  int32_t Mask;  // 2 or 3 for a 1 or 2 in the JSON, otherwise 0
  Bool HasTemperature;
  float CurrentTemperature;
  int32_t TemperatureUnit;  // the number in the JSON (0 to 2); 0 if missing, otherwise -1
  Bool IsOverTemperature;
  uint8_t Reserved2[264];
  double OilMass;
  int32_t Score;
  CitizenCardNumbers* CardNumbers;
  CitizenFingerprints* Fingerprints;
  char IDPhysicalNumber[20];
  int32_t CardType;  // the number in the JSON plus 1; 0 if missing
  int32_t CardTypesNum;
  int32_t CardTypes[5];  // the numbers in the JSON plus 1
  uint32_t VisitorNumber;
  char TrafficPlate[32], RespondentsName[32], StudentNum[32];
};
static_assert(sizeof(DEV_EVENT_CITIZEN_PICTURE_COMPARE_INFO) == 2696);

struct DEV_EVENT_REMOTE_APPROVAL_INFO {
  int32_t Channel, Action;
  uint8_t Reserved1[128];
  double PTS;
  DateTimeEx UTC;
  int32_t EventID, ApprovalNo;
  int32_t Type;  // -1 if missing
  int32_t Timeout, CabinListNum, CabinList[32];
  char AccessorID[64], AccessorName[64], ReviewerID[64], ReviewerName[64];
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  uint8_t Reserved2[508];
};
static_assert(sizeof(DEV_EVENT_REMOTE_APPROVAL_INFO) == 9800);

struct DEV_EVENT_USER_MANAGER_FOR_QK_SDK_INFO {
  int32_t Channel, Action;
  DateTimeEx UTC;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1020];
  char UserID[9];
  uint8_t Reserved3[7];
  char UserName[64];
  int32_t UserType;  // -1 if missing
  int32_t UseTime, Authority, TimeSectionsNum;
  uint32_t TimeSections[64];
  DateTime ValidTo;
  uint32_t SpecialDaysSchedule[64];
  int32_t SpecialDaysScheduleNum, Type;
  char Password[9];
  uint8_t Reserved4[7];
  char FaceList[5][2048];
  int32_t FaceListNum, CardListNum;
  char CardList[5][32], FingerList[5][256];
  int32_t FingerListNum;
  Bool DelAllUser;
  DateTime ValidFrom;
  char SN[32];
  // Numbers that the device sends. The arrays FaceList, CardList and FingerList have counts of their own.
  uint32_t UserCount, FingerCount, FaceCount, CardCount;
  EventImageInfo ImageInfo[5];
  int32_t ImageInfoNum;
  char WholeUserID[40];
  uint8_t Reserved5[532];
};
static_assert(sizeof(DEV_EVENT_USER_MANAGER_FOR_QK_SDK_INFO) == 14508);

}  // namespace Quorin
