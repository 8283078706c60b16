// A pass at an access point.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/object.h"

namespace Quorin {

struct NET_EVENT_ACCESS_CTL_INFO_EX {
  char AttendanceMode[256];
  uint8_t Reserved[2048];
};
static_assert(sizeof(NET_EVENT_ACCESS_CTL_INFO_EX) == 2304);

struct DEV_EVENT_ACCESS_CONTROL_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  int32_t Type;  // 1 entry, 2 exit
  Bool Status;   // on when nothing was sent
  int32_t CardType, Method;
  char CardNo[32], Password[64], ReaderID[32], UserID[64], SnapURL[128];
  int32_t ErrorCode, RecNo;
  int32_t Numbers;  // of pictures
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t AttendanceState;
  char ClassNumber[32], PhoneNumber[16], CardName[64];
  uint32_t Similarity;
  struct Image {
    int32_t Type;  // -1: not told
    uint32_t Offset, Length, Width, Height;
    Rect BoundingBox;
    uint8_t Reserved[48];
  } Images[6];
  int32_t ImagesNum;
  char CitizenIDNo[20];
  uint32_t EventGroupID;
  int32_t CompanionCardsNum;
  char CompanionCards[6][32];
  struct Worker {
    int32_t Sex;  // 1 male, 2 female
    char Role[32], ProjNo[32], ProjName[64], BuilderName[64], BuilderID[32], BuilderType[32], BuilderTypeID[8];
    char PictureID[64], ContractID[16], WorkerTypeID[8], WorkerTypeName[32];
    Bool PersonStatus;
  } CustomWorkerInfo;
  uint8_t Reserved1[256];
  int32_t ReadCardState;
  char SN[32];
  int32_t HatType;
  int32_t
      HatColor;  // -1 transparent, from 1: white, orange, pink, black, red, yellow, gray, blue, green, purple, brown
  int32_t LiftCaller;
  Bool HasTemperature;
  float CurrentTemperature;
  int32_t TemperatureUnit;
  Bool IsOverTemperature;
  int32_t TemperatureType;
  uint8_t Reserved2[256];
  char CitizenName[256];
  int32_t CompanionsNum;
  struct Companion {
    char Card[32], UserID[32], Name[120];
    uint8_t Reserved[256];
  } Companions[12];
  int32_t Mask;  // one more than the number sent, when that isn't 0
  uint32_t FaceIndex;
  Bool HasClassNumber;
  char ClassNumberEx[512], SubUserID[64], StudentNum[64];
  int32_t UserType;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  char QRCode[512], CompanyName[200];
  int32_t Score, FaceCheck, QRCodeIsExpired;
  int32_t QRCodeState;  // 1 cleared, 2 not cleared
  DateTime QRCodeValidTo;
  uint32_t BlockId;
  char Section[64], WorkClass[256];
  int32_t TestItems;
  uint32_t HandValue, LeftFootValue, RightFootValue;
  int32_t ESDResult;
  uint8_t Reserved3[128];
  char DeviceID[128], UserUniqueID[128];
  Bool HasCardName;
  char CardNameEx[128];
  int32_t HSJCResult, VaccinateFlag;
  char VaccineName[128];
  int32_t VaccinateDatesNum;
  char VaccinateDates[8][32];
  uint8_t Reserved4[1024];
  int32_t TravelCodeColor;  // 1 red, 2 green, 3 yellow, 4 orange
  int32_t PassingCitiesNum;
  char PassingCities[16][128];
  uint8_t Reserved5[1024];
  char TrafficPlate[32], QRCodeEx[2048], RecordUrl[128];
  char HSJCReportDate[32];
  int32_t HSJCExpiresIn, HSJCInfoResult;
  uint8_t Reserved6[1024];
  char AntigenReportDate[32];
  int32_t AntigenStatus, AntigenExpiresIn;
  uint8_t Reserved7[256];
  char HealthGreenStatus[20], CitizenIDAddress[108];
  uint32_t CitizenIDEthnicity;
  DateTime CitizenIDBirth;
  Bool HasRealUTC2;
  uint8_t Reserved8[4];
  DateTimeEx RealUTC2;  // the same again
  uint8_t Reserved9[1020];
  int32_t Age;
  char CheckOutType[32], CheckOutCause[512], LocationName[256], LocationAddress[256], LocationType[256];
  char CallLiftFloor[16];
  int32_t RedScarfResult;  // one more than the number sent, but 255 for 255
  uint8_t Reserved10[60];
  int32_t RemoteQRCodeType, ButtonOperate;
  uint32_t ButtonDoorIndex;
  uint8_t Reserved11[56];
  int32_t PassResult;
  int32_t CustomerPWDType;               // one more than the number sent
  NET_EVENT_ACCESS_CTL_INFO_EX* InfoEx;  // owned
  char OperatorID[36];
  uint8_t Reserved12[204];
};
static_assert(sizeof(DEV_EVENT_ACCESS_CONTROL_INFO) == 22000);

}  // namespace Quorin
