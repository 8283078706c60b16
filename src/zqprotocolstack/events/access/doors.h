// Events about people who pass doors, and about the state of doors. The functions in this header also read the alarm
// "AccessControl" (stream/access/doors.h).
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/records/colors.h"
#include "zqprotocolstack/records/gps.h"
#include "zqprotocolstack/records/object.h"

namespace Quorin {

// Reads a number from `low` to `high`, and any other number as `other`. If the member is missing, `number` keeps its
// value.
inline void MapAccessRange(Fields f, Json::Name key, int32_t& number, int32_t low, int32_t high, int32_t other) {
  if (f.has(key)) f.inRange(key, number, low, high, other);
}

// Returns the number of the card type in the JSON, or -1 if it is missing or unknown.
inline int32_t CardTypeOf(Fields f) {
  const int32_t sent = f.isNull() ? -1 : f.asInt();
  const bool isKnown = (sent >= 0 && sent <= 8) || sent == 19 || sent == 255;
  return isKnown ? sent : -1;
}

// Returns the value of DEV_EVENT_ACCESS_CONTROL_INFO::Method for the "Method" in the JSON.
inline int32_t OpenMethodOf(Fields f) {
  const int32_t sent = f.isNull() ? -1 : f.asInt();
  if (sent < 0 || sent == 10 || sent == 16) return 0;
  return int32_t(uint32_t(sent) + (sent == 8 || sent == 9 ? 2 : 1));
}

// Reads data about the entry or exit, such as the card and the user.
template <class T> void MapAccessPass(Fields f, T& r) {
  f("Type", r.Type, AnyCase(",Entry,Exit"));
  r.Status = !f.has("Status") || f["Status"].asInt();
  r.CardType = CardTypeOf(f["CardType"]);
  r.Method = OpenMethodOf(f["Method"]);
  f("CardNo", r.CardNo);
  f("Password", r.Password);
  f("ReaderID", r.ReaderID);
  f("UserID", r.UserID);
  f("SnapURL", r.SnapURL);
  f("ErrorCode", r.ErrorCode);
  f("RecNo", r.RecNo);
  r.Numbers = r.SnapURL[0] != 0;
  f.ifPresent("Numbers", r.Numbers);
}

// Reads what the person wears.
template <class T> void MapAccessTraits(Fields f, T& r) {
  const uint32_t mask = f["Mask"].asUInt();
  r.Mask = mask ? int32_t(mask + 1) : 0;
  const Fields properties = f["ObjectProperties"], hat = properties["HatInfo"];
  hat("HatType", r.HatType);
  hat("HatColor", r.HatColor, HatColorNames);
  if (properties.has("RedScarfResult")) {
    const uint32_t scarf = properties["RedScarfResult"].asUInt();
    r.RedScarfResult = int32_t(scarf == 255 ? scarf : scarf + 1);
  }
}

struct NET_EVENT_ACCESS_CTL_INFO_EX {
  char AttendanceMode[256];
  uint8_t Reserved[2048];
};
static_assert(sizeof(NET_EVENT_ACCESS_CTL_INFO_EX) == 2304);

// Reads data about the person's health, such as temperature and vaccinations. Also reads QR codes and the results of
// ESD tests.
template <class T> void MapAccessHealth(Fields f, T& r) {
  const Fields temperature = f["ManTemperatureInfo"];
  r.HasTemperature = !temperature.isNull();
  temperature("CurrentTemperature", r.CurrentTemperature);
  MapAccessRange(temperature, "TemperatureUnit", r.TemperatureUnit, 0, 2, -1);
  temperature("IsOverTemperature", r.IsOverTemperature);
  MapAccessRange(temperature, "TempType", r.TemperatureType, 0, 2, -1);
  f("QRCode", r.QRCode);
  f("QRCodeEx", r.QRCodeEx);
  MapAccessRange(f, "QRCodeIsExpired", r.QRCodeIsExpired, 1, 2, 0);
  f("QRCodeState", r.QRCodeState, "Unknown,Cleared,Not Cleared");
  f("QRCodeValidTo", r.QRCodeValidTo);
  MapAccessRange(f, "TestItems", r.TestItems, 0, 4, -1);
  const Fields test = f["TestResult"], vaccine = f["VaccineInfo"], travel = f["TravelInfo"];
  test("HandValue", r.HandValue);
  test("LeftFootValue", r.LeftFootValue);
  test("RightFootValue", r.RightFootValue);
  MapAccessRange(test, "ESDResult", r.ESDResult, 0, 6, -1);
  vaccine("VaccinateFlag", r.VaccinateFlag);
  vaccine("VaccineName", r.VaccineName);
  vaccine("VaccinateDate", r.VaccinateDates, r.VaccinateDatesNum);
  travel("TravelCodeColor", r.TravelCodeColor, ",Red,Green,Yellow,Orange");
  travel("PassingCity", r.PassingCities, r.PassingCitiesNum);
  f("HSJCResult", r.HSJCResult, -1);
  if (const Fields report = f["HSJCInfo"]; !report.isNull()) {
    report("HSJCReportDate", r.HSJCReportDate);
    report("HSJCExpiresIn", r.HSJCExpiresIn);
    report("HSJCResult", r.HSJCInfoResult, -1);
  }
  if (const Fields antigen = f["AntigenInfo"]; !antigen.isNull()) {
    antigen("AntigenReportDate", r.AntigenReportDate);
    antigen("AntigenStatus", r.AntigenStatus, -1);
    antigen("AntigenExpiresIn", r.AntigenExpiresIn);
  }
  f("HealthGreenStatus", r.HealthGreenStatus);
}

struct DEV_EVENT_ACCESS_CONTROL_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  int32_t Type;      // 1 entry, 2 exit
  Bool Status;       // true if missing
  int32_t CardType;  // the number in the JSON (0 to 8, 19 or 255), otherwise -1
  // The number in the JSON plus 1, except 10 for 8 and 11 for 9. It is 0 if the number is missing, negative, 10 or 16.
  int32_t Method;
  char CardNo[32], Password[64], ReaderID[32], UserID[64], SnapURL[128];
  int32_t ErrorCode, RecNo;
  int32_t Numbers;  // if missing, 1 with a SnapURL and 0 without
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t AttendanceState;
  char ClassNumber[32], PhoneNumber[16], CardName[64];
  uint32_t Similarity;
  struct Image {
    int32_t Type;  // -1 if missing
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
  int32_t ReadCardState;  // the number in the JSON (0 or 1), otherwise -1
  char SN[32];
  int32_t HatType;
  int32_t HatColor;    // code of HatColorNames
  int32_t LiftCaller;  // the number in the JSON (1 to 3), otherwise 0
  Bool HasTemperature;
  float CurrentTemperature;
  int32_t TemperatureUnit;  // the number in the JSON (0 to 2); 0 if missing, otherwise -1
  Bool IsOverTemperature;
  int32_t TemperatureType;  // the number in the JSON (0 to 2); 0 if missing, otherwise -1
  uint8_t Reserved2[256];
  char CitizenName[256];
  int32_t CompanionsNum;
  struct Companion {
    char Card[32], UserID[32], Name[120];
    uint8_t Reserved[256];
  } Companions[12];
  int32_t Mask;  // 0 if the number in the JSON is below 1 or missing, otherwise that number plus 1
  uint32_t FaceIndex;
  Bool HasClassNumber;
  char ClassNumberEx[512], SubUserID[64], StudentNum[64];
  int32_t UserType;  // the number in the JSON (0 to 5), otherwise -1
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  char QRCode[512], CompanyName[200];
  int32_t Score;
  int32_t FaceCheck;        // the number in the JSON (0 to 2), otherwise -1
  int32_t QRCodeIsExpired;  // the number in the JSON (1 or 2), otherwise 0
  int32_t QRCodeState;      // 1 cleared, 2 not cleared
  DateTime QRCodeValidTo;
  uint32_t BlockId;
  char Section[64], WorkClass[256];
  int32_t TestItems;  // the number in the JSON (0 to 4); 0 if missing, otherwise -1
  uint32_t HandValue, LeftFootValue, RightFootValue;
  int32_t ESDResult;  // the number in the JSON (0 to 6); 0 if missing, otherwise -1
  uint8_t Reserved3[128];
  char DeviceID[128], UserUniqueID[128];
  Bool HasCardName;
  char CardNameEx[128];
  int32_t HSJCResult;  // -1 if missing
  int32_t VaccinateFlag;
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
  int32_t HSJCExpiresIn;
  int32_t HSJCInfoResult;  // -1 if missing in "HSJCInfo", 0 if "HSJCInfo" itself is missing
  uint8_t Reserved6[1024];
  char AntigenReportDate[32];
  int32_t AntigenStatus;  // -1 if missing in "AntigenInfo", 0 if "AntigenInfo" itself is missing
  int32_t AntigenExpiresIn;
  uint8_t Reserved7[256];
  char HealthGreenStatus[20], CitizenIDAddress[108];
  uint32_t CitizenIDEthnicity;
  DateTime CitizenIDBirth;
  Bool HasRealUTC2;
  uint8_t Reserved8[4];
  DateTimeEx RealUTC2;  // copy of RealUTC
  uint8_t Reserved9[1020];
  int32_t Age;
  char CheckOutType[32], CheckOutCause[512], LocationName[256], LocationAddress[256], LocationType[256];
  char CallLiftFloor[16];
  int32_t RedScarfResult;  // the number in the JSON plus 1, except 255 for 255; 0 if missing, 1 if negative
  uint8_t Reserved10[60];
  int32_t RemoteQRCodeType;  // -1 if missing
  int32_t ButtonOperate;
  uint32_t ButtonDoorIndex;
  uint8_t Reserved11[56];
  int32_t PassResult;
  int32_t CustomerPWDType;  // the number in the JSON plus 1; 0 if missing
  NET_EVENT_ACCESS_CTL_INFO_EX* InfoEx;
  char OperatorID[36];
  uint8_t Reserved12[204];
};
static_assert(sizeof(DEV_EVENT_ACCESS_CONTROL_INFO) == 22000);

struct DEV_EVENT_DOORSTATUS_INFO : PlainEventHead {
  char SN[256];
  int32_t Status;  // 1 open, 2 closed, 3 always closed, 4 always open
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved[972];
};
static_assert(sizeof(DEV_EVENT_DOORSTATUS_INFO) == 1456);

struct DEV_EVENT_DOOR_NOT_CLOSED_INFO : PlainEventHead {
  char SN[32];
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  int32_t OpenTimeOut;
  uint32_t ACK;
  GpsInfo GPS;
  uint8_t Reserved[240];
};
static_assert(sizeof(DEV_EVENT_DOOR_NOT_CLOSED_INFO) == 1280);

struct DEV_EVENT_DOOR_STATE_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  int32_t RuleId, GroupID, CountInGroup, IndexInGroup;
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID;
  uint32_t PresetID;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  char AlarmType[32];
  WeekTimeSchedule DSTimeSection;
  uint32_t DoorState;
  uint8_t Reserved2[124];
  WeekTimeSchedule ODTimeSection;
  uint32_t LongTime;
  uint8_t Reserved3[128];
  ZQ_MSG_OBJECT* Objects;
  int32_t ObjectsNum;
  uint8_t Reserved4[1012];
};
static_assert(sizeof(DEV_EVENT_DOOR_STATE_DETECTION_INFO) == 4392);

struct DEV_EVENT_DOOR_STATUS_FOR_BOX_INFO : EventHeaderBlock {
  struct BoxDoor {
    int32_t Number, Status;
    uint8_t Reserved[64];
  } DoorStatus[256];
  int32_t DoorStatusNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_DOOR_STATUS_FOR_BOX_INFO) == 20564);

}  // namespace Quorin
