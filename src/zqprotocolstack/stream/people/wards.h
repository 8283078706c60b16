// Alarms about people in hospitals and classrooms, and about people's health.
#pragma once
#include "zqprotocolstack/events/people/wards.h"
#include "zqprotocolstack/records/face.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

// Lays out one fixed-size record for each alarm, with no code that fills them. Many records build
// on a shared head, and a few spell out their index, action and time themselves. The static_assert
// after each record pins its byte count, and the Reserved arrays take up the remaining room. A new
// field therefore has to take its bytes from a Reserved array beside it, or the fields after it
// move and the build stops.
struct FaceOverHeating {
  int32_t RelativeID, TemperatureUnit;  // TemperatureUnit: 1 centigrade, 2 Fahrenheit
  float TemperatureValue;
  int32_t Index;
  uint8_t Reserved[124];
};
static_assert(sizeof(FaceOverHeating) == 140);

struct PatientDetection {
  uint8_t Action;
  uint8_t Reserved1[3];
  DateTime UTC;
  int32_t PatientAction;  // 1 crosses region, 2 light off, 3 stop detection, 4 start detection, 5 escape,
                          // 6 escape release
  uint8_t Reserved2[256];
};
static_assert(sizeof(PatientDetection) == 288);

struct AnatomyTempDetect : IndexedEventHead {
  uint32_t PresetID;
  uint8_t Reserved1[4];
  PersonTemperature ManTempInfo;
  uint32_t Sequence, EventRelevanceID;
  // HasRealUTC belongs to RealUTC below: without it a reader can't tell a time that was sent from
  // one left empty.
  Bool IsFaceRecognition, HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[2040];
};
static_assert(sizeof(AnatomyTempDetect) == 2408);

struct AnatomyTempDetectToPhone : IndexActionPtsHead {
  char ObjPath[256], VisSceneImagePath[256];
  float HighTemp;
  // Sent numbers 0, 1 and 2 become 1, 2 and 3, and a 5 becomes 0. A missing number looks the same
  // as a sent 0, since both give 1.
  int32_t TempType;  // the number in the JSON (0 to 2) plus 1; 1 if missing, 0 if invalid
  int32_t TempUnit;  // the number in the JSON (0 to 2) plus 1; 1 if missing, 0 if invalid
  uint8_t Reserved[1020];
};
static_assert(sizeof(AnatomyTempDetectToPhone) == 1600);

struct HospitalAlarm : IndexActionTimeHead {
  // 0 is a valid type as well as the fallback, so a sent 13 can't be told from a sent 0.
  int32_t Type;  // the number in the JSON (0 to 12), otherwise 0
  char RoomNumber[16], BedNumber[8], DestPhone[16], SrcPhone[16], DestDevCode[64], SrcDevCode[64];
  uint32_t UniqueID;
  DateTimeEx DataUTC;
  char UUID[64], LongBedNumber[64], LongRoomNumber[64];
  uint8_t Reserved[792];
};
static_assert(sizeof(HospitalAlarm) == 1256);

using BreatheAbnormal = PlainAlarm;
using HeartBeatAbnormal = PlainAlarm;

struct MiniIndoorRadarAlarm {
  int32_t Index, Action;
  char Name[128], Class[128];
  uint32_t EventID;
  DateTimeEx UTC;
  double PTS;
  uint32_t UTCMS;
  // Inside this struct these flags hide the namespace's alarm types of the same names, such as
  // BreatheAbnormal.
  Bool BreatheAbnormal, HeartBeatAbnormal, AFBStatusAbnormal, FallAlarm, NumAbnormal;
  uint8_t Reserved[1024];
};
static_assert(sizeof(MiniIndoorRadarAlarm) == 1360);

// The header block is a member behind four reserved bytes, not a base as in HospitalAppraise, so a
// pointer to this record is not a pointer to its header.
struct HospitalTalkControl {
  uint8_t Reserved[4];
  EventHeaderBlock Event;
  char CitizenIDNo[20], CitizenName[128], PatientIdentity[20];
  uint32_t Mode, Status;
  int32_t ImageInfoNum;
  struct Image {
    uint32_t Offset, Length;
    uint16_t Width, Height;
    // The fallback is -1 because 0 is a valid number here.
    int32_t Type;  // the number in the JSON (0 to 5), otherwise -1
    uint8_t Reserved[64];
  } ImageInfo[6];
  uint32_t CardType;
};
static_assert(sizeof(HospitalTalkControl) == 1776);

struct HospitalAppraise : EventHeaderBlock {
  // A sent 0 is stored as 1, which keeps it apart from a missing status.
  int32_t Status;  // the number in the JSON plus 1; 0 if missing
  char DevID[64], AppraiseRequestID[128];
  DateTime AppraiseUTC, DeliveryUTC;
  char TemplateID[128];
  int32_t AppraiseListsNum;
  AppraiseItem AppraiseLists[32];
  uint8_t Reserved[1020];
};
static_assert(sizeof(HospitalAppraise) == 23240);

struct ClassroomBehavior : EventHeaderBlock {
  uint32_t RuleID;
  char Name[128], Class[16];
  uint32_t ObjectID, EventID, Sequence;
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t PresetID;
  int32_t DetectRegionNum;
  PointU16 DetectRegion[20];
  char PresetName[64], DataAction[64], SerialUUID[22];
  uint8_t Reserved1[2];
  Rect16 BoundingBox;
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[52];
  ImageRefIndexed FaceImage;
  uint8_t Reserved3[52];
  // The struct keyword names the type explicitly, because the member has the same name and hides
  // the type within ClassroomBehavior.
  struct FaceAttributes FaceAttributes;
  uint8_t Reserved4[1024];
};
static_assert(sizeof(ClassroomBehavior) == 2840);

struct HeadLiftDetection : NamedEventHead {
  uint32_t PresetID, FaceCount, HumanCount;
  uint8_t Reserved[1020];
};
static_assert(sizeof(HeadLiftDetection) == 2296);

struct AttendanceRateDetection : NamedEventHead {
  uint32_t PresetID, TotalCount, HumanCount;
  uint8_t Reserved[1020];
};
static_assert(sizeof(AttendanceRateDetection) == 2296);

// Same layout as HeadLiftDetection and AttendanceRateDetection; just the middle count differs in
// meaning, so the size check can't catch a mix-up.
struct SeatingRateDetection : NamedEventHead {
  uint32_t PresetID, SeatCount, HumanCount;
  uint8_t Reserved[1020];
};
static_assert(sizeof(SeatingRateDetection) == 2296);

struct HospitalRound : EventHeaderBlock {
  char UserID[64], CardNo[64], SrcDevCode[64];
  uint8_t Reserved[1020];
};
static_assert(sizeof(HospitalRound) == 2320);

}  // namespace Quorin::Stream
