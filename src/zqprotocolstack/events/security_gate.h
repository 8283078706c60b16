// What a security gate found on a person, and whom the person resembles.
#pragma once
#include "zqprotocolstack/events/event.h"

namespace Quorin {

struct GateCandidate {
  char UID[32], GroupID[64];
  int32_t Sex;  // of GenderNames
  char Name[64];
  CalendarDate Birthday;
  uint8_t Reserved1[12];
  char Country[3], Province[64], City[64], HomeAddress[128];
  uint8_t Reserved2;
  int32_t CertificateType;  // 1 identity card, 2 passport, 3 military, 4 student, 5 police, 6 lawyer
  char ID[32], ExamineeNumber[64], ExamineeRoomNumber[64], ExamineeSeatNumber[64];
  uint8_t Reserved3[828];
  uint32_t Similarity;
  uint8_t Reserved4[260];
};
static_assert(sizeof(GateCandidate) == 1768);

struct GateAlarmInfo {
  uint32_t Position, ObjectType;
  uint8_t Reserved[128];
};
struct GatePosition {
  int32_t Code;  // 0 to 17, else -1
};
struct GatePicture {
  uint32_t Offset, Length;
  uint8_t Reserved[24];
};

// Several lists stand twice in it, a short one and one with room for more.
struct DEV_EVENT_SECURITY_GATE_PERSON_ALARM_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  uint8_t Reserved1[4];
  int32_t Direction, Level;  // one more than the number sent; 0 when there was none
  int32_t ChannelIn, ChannelOut;
  GatePicture SceneImage;
  uint8_t Reserved2[32];
  int32_t FirstPositionsNum;
  GatePosition FirstPositions[18];
  GatePicture FaceImage;
  struct {
    int32_t Sex;  // 0 man, 1 woman, 2 unknown
    uint32_t Age;
    int32_t Emotion, Glass;  // -1 when there was none
    int32_t Mask, Beard;     // one more, as mouth and eye
    uint32_t Attractive;
    uint8_t Reserved1[4];
    int32_t Mouth, Eye;
    float Temperature;
    int32_t TempUnit, TempType;  // -1 when there was none
  } FaceInfo;
  uint8_t Reserved3[1028];
  int32_t CandidatesNum;
  GateCandidate Candidates[50];
  uint32_t DoorRegion;
  int32_t FirstAlarmPositionsNum;
  uint32_t FirstAlarmPositions[18];
  int32_t PositionNum;
  GatePosition Position[128];
  int32_t AlarmPositionNum;
  uint32_t AlarmPosition[128];
  int32_t FirstAlarmInfosNum;
  GateAlarmInfo FirstAlarmInfos[32];
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1020];
  uint32_t PartitionRow, PartitionColumn;
  GatePicture CandidateImages[16];
  int32_t CandidateImagesNum;
  int32_t AlarmInfoNum;
  GateAlarmInfo AlarmInfo[128];
  uint8_t Reserved6[500];
};
static_assert(sizeof(DEV_EVENT_SECURITY_GATE_PERSON_ALARM_INFO) == 114824);

}  // namespace Quorin
