// Who stands at a door: identity cards, faces, strangers, locks of flats, calls between them.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct CitizenPictureCompare : IndexEventTimeHead {
  Bool CompareResult;
  uint8_t Similarity, Threshold;
  uint8_t Reserved1[2];
  int32_t Sex;  // 1 male, 2 female, 3 unknown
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
  int32_t Mask;  // one more than the 1 or 2 sent, 0 for another
  int32_t Score;
  char IDPhysicalNumber[20];
  uint8_t Reserved5[956];
};
static_assert(sizeof(CitizenPictureCompare) == 1864);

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

struct FaceFeatureAbstract : EventTimePtsHead {
  uint8_t Reserved1[4];
  int32_t InfosNum;
  struct Progress {
    int32_t State;  // 1 success, 2 false, 3 process
    uint32_t Process;
    char UID[32], GroupID[64];
    uint32_t SucceedCnt, FailedCnt;
    int32_t Errcode;
    uint32_t Token;
    uint8_t Reserved[496];
  } Infos[100];
  uint8_t Reserved2[512];
};
static_assert(sizeof(FaceFeatureAbstract) == 62168);

struct VTHConflict {
  int32_t Action;
  uint32_t EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t ConflictInfoNum;
  struct Slave {
    char SlaveMac[32];
    int32_t SlaveId, SlavePort;
    uint8_t Reserved[64];
  } ConflictInfo[16];
  char VTNCNum[32], VTHNum[32];
  uint8_t Reserved[512];
};
static_assert(sizeof(VTHConflict) == 2296);

struct UserLock : PtsTimeHead {
  char User[128], Group[128], IP[40];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(UserLock) == 2432);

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

struct UnAuthorizedMaliciousSwip {
  int32_t Index;
  char Name[128], UserID[16], CardNo[64];
  DateTimeEx UTC;
  uint8_t Reserved[476];
};
static_assert(sizeof(UnAuthorizedMaliciousSwip) == 724);

struct StrangerAlarm {
  int32_t Index;
  uint32_t EventID;
  int32_t Action;
  DateTimeEx UTC;
  uint8_t Reserved[1024];
};
static_assert(sizeof(StrangerAlarm) == 1072);

struct QRCodeCheck : EventTimePtsHead {
  char QRCode[256];
  int32_t Index;
  uint8_t Reserved1[4];
  char QRCodeEx[512];
  uint8_t Reserved2[504];
};
static_assert(sizeof(QRCodeCheck) == 1328);

struct LockMode : EventTimePtsHead {
  char SN[32];
  int32_t Mode;  // 0, 1, or 2 for another
  uint8_t Reserved[1020];
};
static_assert(sizeof(LockMode) == 1104);

struct LockRoomNumBind : EventTimePtsHead {
  char SN[32], Name[64];
  uint32_t TaskID;
  char RoomNo[64];
  uint8_t Reserved[956];
};
static_assert(sizeof(LockRoomNumBind) == 1168);

struct FaceRecognition : IndexActionTimeHead {
  int32_t FaceID;
  int32_t Color[4];  // of the box around the face
  uint8_t Reserved[4204];
};
static_assert(sizeof(FaceRecognition) == 4268);

struct VideoTalkPath {
  int32_t Action, Index;
  double PTS;
  DateTimeEx UTC;
  char SrcDevID[128], DstDevID[128];
  uint8_t Reserved[1028];
};
static_assert(sizeof(VideoTalkPath) == 1336);

struct CancelCall {
  DateTimeEx UTC;
  char CallID[32];
};
static_assert(sizeof(CancelCall) == 68);

}  // namespace Quorin::Stream
