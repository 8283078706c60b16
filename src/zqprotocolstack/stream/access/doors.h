// Alarms about doors and card readers, such as doors that stay open, break-ins, duress, and people who enter. Also
// about slots that are opened with a card.
#pragma once
#include "zqprotocolstack/records/object.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct DoorNotClosed : SizedNameHead {
  DateTime UTC;
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  uint32_t EventID;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
};
static_assert(sizeof(DoorNotClosed) == 208);

struct BreakIn : SizedNameHead {
  DateTime UTC;
  uint32_t EventID;
  int32_t Method;  // the number in the JSON (1 to 3), otherwise 0
  uint8_t Reserved[44];
};
static_assert(sizeof(BreakIn) == 212);

struct RepeatEnter : SizedNameHead {
  DateTime UTC;
  char CardNo[32];
  uint32_t EventID;
  char UserID[64], ReaderID[64];
};
static_assert(sizeof(RepeatEnter) == 324);

struct Duress : SizedNameHead {
  char CardNo[32];
  DateTime UTC;
  uint32_t EventID;
  char SN[32], UserID[12];
  uint8_t Reserved[40];
  char UserIDEx[64];
};
static_assert(sizeof(Duress) == 344);

struct AccessControl : SizedNameHead {
  DateTime UTC;
  int32_t Type;      // 1 entry, 2 exit
  Bool Status;       // true if missing
  int32_t CardType;  // the number in the JSON (0 to 8, 19 or 255), otherwise -1
  // The number in the JSON plus 1, except 10 for 8 and 11 for 9. It is 0 if the number is missing, negative, 10 or 16.
  int32_t Method;
  char CardNo[32], Password[64], ReaderID[32], UserID[64], SnapURL[256];
  int32_t ErrorCode, RecNo;
  int32_t Numbers;  // if missing, 1 with a SnapURL and 0 without
  int32_t CardStatus;
  char SN[32];
  int32_t AttendanceState;
  char QRCode[512];
  uint8_t Reserved1[16];
  uint32_t ReadCardState;
  char CitizenIDNo[20], CompanionCards[6][32];
  int32_t CompanionCardsNum, HatType;
  int32_t HatColor;    // code of HatColorNames
  int32_t LiftCaller;  // the number in the JSON (1 to 4), otherwise 0
  Bool HasTemperature;
  float CurrentTemperature;
  int32_t TemperatureUnit;  // the number in the JSON (0 to 2); 0 if missing, otherwise -1
  Bool IsOverTemperature;
  int32_t TemperatureType;  // the number in the JSON (0 to 2); 0 if missing, otherwise -1
  uint8_t Reserved2[256];
  char CitizenName[256];
  int32_t Mask;  // 0 if the number in the JSON is below 1 or missing, otherwise that number plus 1
  char CardName[64];
  uint32_t FaceIndex;
  int32_t UserType;  // the number in the JSON (0 to 5), otherwise -1
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  char CompanyName[200];
  int32_t Score, LiftNo;
  int32_t QRCodeIsExpired;  // the number in the JSON (1 or 2), otherwise 0
  int32_t QRCodeState;      // 1 cleared, 2 not cleared
  DateTime QRCodeValidTo;
  char DynPWD[32];
  uint32_t BlockId;
  char Section[64], WorkClass[256];
  int32_t TestItems;  // the number in the JSON (0 to 4); 0 if missing, otherwise -1
  uint32_t HandValue, LeftFootValue, RightFootValue;
  int32_t ESDResult;  // the number in the JSON (0 to 6); 0 if missing, otherwise -1
  uint8_t Reserved3[128];
  char DeviceID[128], UserUniqueID[128];
  Bool HasCardName;  // always true
  char CardNameEx[128], TempPassword[64], Note[512];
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
  char QRCodeEx[2048], HSJCReportDate[32];
  int32_t HSJCExpiresIn;
  int32_t HSJCInfoResult;  // -1 if missing in "HSJCInfo", 0 if "HSJCInfo" itself is missing
  uint8_t Reserved6[1024];
  char AntigenReportDate[32];
  int32_t AntigenStatus;  // -1 if missing in "AntigenInfo", 0 if "AntigenInfo" itself is missing
  int32_t AntigenExpiresIn;
  uint8_t Reserved7[256];
  char HealthGreenStatus[20];
  int32_t Age;
  char CheckOutType[32], CheckOutCause[512];
  uint8_t Reserved8[4];
  int32_t RedScarfResult;  // the number in the JSON plus 1, except 255 for 255; 0 if missing
  uint8_t Reserved9[60];
  int32_t ButtonOperate;
  uint32_t ButtonDoorIndex;
  uint8_t Reserved10[56];
  uint32_t Similarity;
  int32_t PassResult;
  int32_t CustomerPWDType;  // the number in the JSON plus 1; 0 if missing
  char OperatorID[36], TransmissionUuid[64];
  uint8_t Reserved11[1256];
};
static_assert(sizeof(AccessControl) == 13768);

struct DoorStatus : SizedIndexTimeHead {
  int32_t Status;  // 1 open, 2 closed, 5 always closed, 6 always open, 7 normal
  char SN[256];
  Bool HasRealUTC;
  DateTimeEx RealUTC;
};
static_assert(sizeof(DoorStatus) == 332);

struct AccessSnap {
  uint32_t dwSize;
  int32_t Type;  // 1 card, 2 password, 3 remote, 4 button, 5 fingerprint, 6 QR code, 7 Bluetooth, 8 face
  char CardNo[32], Password[64], FtpUrl[260];
  int32_t Numbers;
  DateTime UTC;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
};
static_assert(sizeof(AccessSnap) == 432);

struct OpenDoorGroup : SizedIndexTimeHead {};
static_assert(sizeof(OpenDoorGroup) == 32);

struct DoorClosedManually {
  int32_t Action;
  uint32_t EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t Index;
  char Name[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DoorClosedManually) == 1208);
using DoorNotClosedLongTime = DoorClosedManually;

struct DoorControl : IndexedEventHead {
  int32_t Method, State;  // the number in the JSON (0 or 1), otherwise -1
  char SourceID[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DoorControl) == 1248);

struct SwipCardStatus {
  int32_t Index, Action;
  char Name[128];
  DateTimeEx UTC;
  uint32_t EventID;
  DateTime CurrentTime;
  struct Reader {
    int32_t BusinessType;
    int32_t Status;  // the number in the JSON plus 1; 0 if missing
    uint8_t Reserved[1016];
  } Device[5];
  int32_t DeviceNum;
  uint8_t Reserved[2044];
};
static_assert(sizeof(SwipCardStatus) == 7368);

struct AlarmDoubleDoor {
  int32_t Action;
  int32_t DoubleDoorStatus;  // the number in the JSON (0 to 2), otherwise -1
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC, UTC;
  uint8_t Reserved2[128];
};
static_assert(sizeof(AlarmDoubleDoor) == 216);

struct AlarmOpenOutTimeSection {
  int32_t Action;
  Bool HasRealUTC;
  DateTimeEx UTC, RealUTC;
  uint8_t Reserved[128];
};
static_assert(sizeof(AlarmOpenOutTimeSection) == 208);

struct NoPassage {
  uint8_t Reserved1[4];
  int32_t Index, Action;
  DateTimeEx UTC;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(NoPassage) == 1112);

struct DoorStateAbnormal {
  WeekTimeSchedule DSTimeSection;
  uint32_t DoorState;
  uint8_t Reserved[124];
};
struct OpenDoorAbnormal {
  WeekTimeSchedule ODTimeSection;
  uint32_t LongTime;
  uint8_t Reserved[124];
};
struct DoorStateDetection {
  int32_t Index, Action;
  char Name[128], Class[16];
  int32_t RuleId, GroupID, CountInGroup, IndexInGroup;
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID, PresetID;
  int32_t DetectRegionNum;
  Point16 DetectRegion[20];
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[52];
  char AlarmType[32];
  Stream::DoorStateAbnormal DoorStateAbnormal;
  Stream::OpenDoorAbnormal OpenDoorAbnormal;
  ZQ_MSG_OBJECT* Objects;
  int32_t ObjectsNum;
  uint8_t Reserved2[1012];
};
static_assert(sizeof(DoorStateDetection) == 4384);

struct OpenCloseDoorDetection : NamedEventHead {
  uint32_t RuleId;
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t PresetID;
  int32_t ObjectsNum;
  ImageRefWithId SceneImage;
  uint8_t Reserved1[464];
  ZQ_MSG_OBJECT Objects[64];
  PointU16 DetectRegion[20];
  int32_t DetectRegionNum, OpenCloseCount;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(OpenCloseDoorDetection) == 50544);

struct OpenSlotWithCard : EventHeaderBlock {
  uint32_t Mode;
  char CardID[32], SN[32], DeviceSN[32], OperateType[16], UserID[32], UserName[64];
  uint8_t Reserved[912];
};
static_assert(sizeof(OpenSlotWithCard) == 2232);

}  // namespace Quorin::Stream
