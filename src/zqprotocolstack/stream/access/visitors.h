// Alarms about people and how they identify themselves, for example by cards, fingerprints, faces and codes. Also about
// approvals and appointments, and about the users of a device.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct UserPassConfirm : ActionIndexTimeHead {
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  uint8_t Reserved1[4];
  uint32_t Count;
  int32_t Type;  // 1 entry, 2 exit
  uint8_t Reserved2[1024];
};
static_assert(sizeof(UserPassConfirm) == 1120);

struct RequestAppointmentInfo : ActionIndexTimeHead {
  int32_t ProofType;  // the number in the JSON plus 1; 0 if missing
  char ProofInfo[64];
  uint32_t UniqueID;
};
static_assert(sizeof(RequestAppointmentInfo) == 116);

struct BankCardInsert {
  uint32_t dwSize;
  int32_t Action;  // 0 start, 1 stop, otherwise -1
};
static_assert(sizeof(BankCardInsert) == 8);

struct Fingerprint : SizedIndexTimeHead {
  char ReaderID[32];
  int32_t PacketLength, PacketCount;
  char* Data;  // PacketLength * PacketCount bytes; valid only if CollectResult is true
  Bool CollectResult;
  char CardNo[32], UserID[32];
  int32_t ErrorCode;  // -1 if missing
  int32_t ImageLength;
  uint8_t Image[204800];
  uint8_t Reserved[4];
};
static_assert(sizeof(Fingerprint) == 204960);

struct AccessControlCardOperate {
  uint32_t dwSize;
  int32_t ActionType;  // 1 insert, 2 update, 3 remove
  char CardNo[32];
  int32_t Result;  // the number in the JSON (0 or 1), otherwise 2
  int32_t Index;
  char CredentialHolder[16];
  int32_t UserType;
  char SN[32];
  int32_t CardIndex, TaskID;
  int32_t ErrorCode;  // set only if Result is 0
};
static_assert(sizeof(AccessControlCardOperate) == 112);

struct AccessIdentify {
  DateTimeEx UTC;
  char VTOBuilding[8], VTOUnit[8];
  uint8_t Reserved[1024];
};
static_assert(sizeof(AccessIdentify) == 1076);

struct MaliciousAccessControl : ActionTimeHead {
  int32_t Method;  // 1 card, 2 password, 3 fingerprint
  char SN[32];
  int32_t Index;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  char UserID[64];
  uint8_t Reserved[908];
};
static_assert(sizeof(MaliciousAccessControl) == 1092);

struct UserIDRegister : ActionTimeHead {
  char UserID[32];
  uint32_t Type;
  char SN[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(UserIDRegister) == 1132);

struct UserIDDelete : ActionTimeHead {
  uint32_t Type;
  char SN[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(UserIDDelete) == 1100);

struct FaceVerificationAccessSnap : PtsTimeHead {
  int32_t RecNo;
  int32_t Type;  // 1 entry, 2 exit
  struct Person {
    Bool CheckResult;
    char Name[32], SnapURL[128];
    uint8_t Reserved[512];
  } PersonInfo[4];
  int32_t PersonInfoNum;
  struct Good {
    char Code[64], SnapURL[128];
    uint8_t Reserved[512];
  } GoodInfo[128];
  int32_t GoodInfoNum;
  int32_t Operation;  // 1 fetch, 2 store, 3 exchange, 4 check
  uint8_t Reserved[1020];
};
static_assert(sizeof(FaceVerificationAccessSnap) == 93904);

struct AccessControlBlacklist {
  int32_t Index;
  char Name[64], UserID[32], CardNo[64], CitizenIDNo[20];
  DateTimeEx UTC;
  Bool HasRealUTC;
  DateTimeEx RealUTC;
  char UserIDEx[64];
  uint8_t Reserved[352];
};
static_assert(sizeof(AccessControlBlacklist) == 676);

struct UserLock : PtsTimeHead {
  char User[128], Group[128], IP[40];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(UserLock) == 2432);

struct UnAuthorizedMaliciousSwip {
  int32_t Index;
  char Name[128], UserID[16], CardNo[64];
  DateTimeEx UTC;
  uint8_t Reserved[476];
};
static_assert(sizeof(UnAuthorizedMaliciousSwip) == 724);

struct CitizenPictureCompare : IndexEventTimeHead {
  Bool CompareResult;
  uint8_t Similarity, Threshold;
  uint8_t Reserved1[2];
  int32_t Sex;  // 1 male, 2 female, 3 not specified
  uint32_t Ethnicity;
  char Citizen[64], Address[256], Number[64], Authority[256];
  CalendarDate Birth;
  uint8_t Reserved2[12];
  CalendarDate Start;
  uint8_t Reserved3[12];
  Bool Endless;
  CalendarDate End;
  uint8_t Reserved4[12];
  char CardNo[32], CellPhone[32];
  uint32_t EventType;
  char UserID[32];
  uint32_t FaceIndex;
  int32_t Mask;  // the number in the JSON (1 or 2) plus 1, otherwise 0
  int32_t Score;
  char IDPhysicalNumber[20];
  uint8_t Reserved5[956];
};
static_assert(sizeof(CitizenPictureCompare) == 1864);

struct QRCodeCheck : EventTimePtsHead {
  char QRCode[256];
  int32_t Index;
  uint8_t Reserved1[4];
  char QRCodeEx[512];
  uint8_t Reserved2[504];
};
static_assert(sizeof(QRCodeCheck) == 1328);

struct RemoteApproval : IndexActionTimeHead {
  uint32_t UTCMS;
  int32_t ApprovalNo, Type, CabinIndex;
  char AccessorID[64], AccessorName[64], ReviewerID[64], ReviewerName[64];
  int32_t CabinListNum, CabinList[32];
  uint8_t Reserved[888];
};
static_assert(sizeof(RemoteApproval) == 1336);

struct SyncUserInfo : IndexActionTimeHead {
  uint32_t UTCMS;
  char UserID[32];
  int32_t Type;  // 0 add, 1 update, 2 remove, -1 any other or missing
  uint8_t Reserved[1020];
};
static_assert(sizeof(SyncUserInfo) == 1104);

}  // namespace Quorin::Stream
