// Identity cards, and live faces compared with the pictures on them.
#pragma once
#include "zqprotocolstack/events/event.h"

namespace Quorin {

struct CardDate {
  CalendarDate Date;
  uint32_t Time[3];  // always 0
};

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

struct DEV_EVENT_CITIZENIDCARD_INFO {
  int32_t Channel;
  char Name[128];
  uint8_t Reserved1[8];
  uint32_t PTS;
  DateTimeEx UTC;
  int32_t EventID, GroupID, CountInGroup, IndexInGroup;
  char Citizen[64];
  int32_t Sex;  // 1 male, 2 female, 3 not told
  uint32_t Ethnicity;
  CardDate Birth;
  char Address[256], Number[64], Authority[256];
  CardDate Start;
  Bool Endless;
  CardDate End;  // unless endless
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_CITIZENIDCARD_INFO) == 1944);

struct DEV_EVENT_CITIZEN_PICTURE_COMPARE_INFO {
  int32_t Channel, Action;
  double PTS;
  char Name[128];
  DateTimeEx UTC;
  int32_t EventID;
  Bool8 CompareResult;
  uint8_t Similarity, Threshold;
  int32_t Sex;  // 1 male, 2 female, 3 not told
  uint32_t Ethnicity;
  char Citizen[64], Address[256], Number[64], Authority[256];
  CardDate Birth, Start;
  Bool Endless;
  CardDate End;  // unless endless
  struct Image {
    uint32_t Offset, Length;
    uint16_t Width, Height;
    uint8_t Reserved[256];
  } Images[2];
  char CardNo[32], CellPhone[20], EventLongID[52];
  uint8_t Reserved1[80];
  struct ImageEx {
    int32_t Type;  // 0 or 1; -1 for any other
    uint32_t Offset, Length;
    uint16_t Width, Height;
    uint8_t Reserved[64];
  } ImagesEx[6];
  char CallNumber[20];
  int32_t Method;  // one more than the number sent
  uint32_t EventGroupID, EventType;
  char UserID[32], BuildingNumber[16], BuildingUnitNumber[16], BuildingRoomNumber[16];
  uint32_t FaceIndex;
  int32_t Mask;  // 2 without, 3 with one
  Bool HasTemperature;
  float CurrentTemperature;
  int32_t TemperatureUnit;  // from 0 to 2; -1 for any other
  Bool IsOverTemperature;
  uint8_t Reserved2[264];
  double OilMass;
  int32_t Score;
  CitizenCardNumbers* CardNumbers;  // owned, as the next
  CitizenFingerprints* Fingerprints;
  char IDPhysicalNumber[20];
  int32_t CardType;  // one more than the number sent, as in the list
  int32_t CardTypesNum, CardTypes[5];
  uint32_t VisitorNumber;
  char TrafficPlate[32], RespondentsName[32], StudentNum[32];
};
static_assert(sizeof(DEV_EVENT_CITIZEN_PICTURE_COMPARE_INFO) == 2696);

}  // namespace Quorin
