// Events that mostly concern prisons and hospitals, such as prisoners who get up, people who get out of bed, and
// infusions.
#pragma once
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/records/appraisal.h"

namespace Quorin {

// The assertion below pins the size, so a new member has to take its bytes from a Reserved array:
// an int32_t in front of Reserved4 would cut that to 552. Only the total is checked. Swapping two
// members of equal size compiles, although it changes the layout.
struct DEV_EVENT_PRISONERRISE_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  PointList DetectRegion;
  EventFileInfo FileInfo;
  double InitialUTC;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t Class;
  uint8_t Reserved2[128];
  char SerialUUID[22];
  // Only the pointer is part of the record, so a plain copy shares the pictures with the original.
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved3[4];
  ImageRefIndexed SceneImage;
  uint8_t Reserved4[556];
};
static_assert(sizeof(DEV_EVENT_PRISONERRISE_INFO) == 2088);

// Adds nothing to its base, but as a type of its own it can have its own row in WardEvents.
struct DEV_EVENT_GETOUTBED_INFO : WatchedPersonEvent {};

// DEV_EVENT_ANATOMYTEMPDETECT_INFO holds this struct by value. If it grows without an equal cut in
// Reserved, the size assertion of that record fails.
struct PersonTemperature {
  uint32_t ObjectID;
  Rect BoundingBox;
  double HighTemp;
  uint32_t TempUnit;
  Bool IsOverTemp, IsUnderTemp;
  uint32_t Offset, Length;
  int32_t IsMask;  // the number in the JSON (1 or 2), otherwise 0
  Rect TherBoundingBox;
  uint32_t Age;
  int32_t Sex;          // 1 male, 2 female
  int32_t IndexInData;  // index of the picture; -1 if missing
  uint8_t Reserved[36];
};
void Map(Fields f, PersonTemperature& r);
// Each of the two scene images has 60 reserved bytes behind it, so either can gain members without
// moving what follows.
struct DEV_EVENT_ANATOMYTEMPDETECT_INFO : PlainEventHead {
  int32_t Class, PresetID;
  PersonTemperature ManTempInfo;
  ImageRefIndexed VisSceneImage;
  uint8_t Reserved1[60];
  ImageRefIndexed ThermalSceneImage;
  uint8_t Reserved2[60];
  uint32_t Sequence, EventRelevanceID;
  Bool IsFaceRecognition;
  NET_EVENT_PIC_INFO* Pictures;
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[2024];
};
static_assert(sizeof(DEV_EVENT_ANATOMYTEMPDETECT_INFO) == 2568);

// ViolationNum tells how many of the 10 texts are in use.
struct DEV_EVENT_PERSON_TRANS_DETECTION_INFO : EventGroupBlock {
  int32_t ViolationNum;
  char Violation[10][32];
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_PERSON_TRANS_DETECTION_INFO) == 1568);

// The 128 objects make up nearly all of the 96208 bytes, so pass this record by reference and be
// careful with copies on the stack.
struct DEV_EVENT_PASS_WINDOW_DELIVERY_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  uint32_t RuleID;
  int32_t GroupID, CountInGroup, IndexInGroup;
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID, ObjectsNum;
  ZQ_MSG_OBJECT Objects[128];
  // Both counts come before both arrays. Each belongs to the array of the same name and can be 20
  // at most.
  int32_t DetectRegionNum, DeliveryRegionNum;
  Point16 DetectRegion[20], DeliveryRegion[20];
  uint8_t Reserved1[16];
  int32_t SceneImageIndexInData;  // index among the event's pictures; -1 if missing
  uint8_t Reserved2[1076];
};
static_assert(sizeof(DEV_EVENT_PASS_WINDOW_DELIVERY_INFO) == 96208);

struct DEV_EVENT_HOSPITAL_TALK_CONTROL_INFO : EventHeaderBlock {
  char CitizenName[128], CitizenIDNo[20], PatientIdentity[20];
  uint32_t Mode, Status, CardType;
  int32_t ImageInfoNum;
  EventImageInfo ImageInfo[6];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_HOSPITAL_TALK_CONTROL_INFO) == 2796);

struct DEV_EVENT_HOSPITAL_APPRAISE_INFO : EventHeaderBlock {
  int32_t Status;  // the number in the JSON plus 1; 0 if missing
  char DevID[64], AppraiseRequestID[128];
  DateTime AppraiseUTC, DeliveryUTC;
  char TemplateID[128];
  int32_t AppraiseListsNum;
  AppraiseItem AppraiseLists[32];
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_HOSPITAL_APPRAISE_INFO) == 23240);

struct DEV_EVENT_PRISONER_STAND_RISE_DETECTION_INFO : EventHeaderBlock {
  int32_t EventID;
  char Name[128], Class[16];
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t Count;
  double PTS;
  ZQ_MSG_OBJECT Object;
  PointU16 DetectRegion[20];
  uint32_t DetectRegionNum;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_PRISONER_STAND_RISE_DETECTION_INFO) == 3128);
// Has the layout of its base, so the assertion above holds for it too, and a change to the base
// changes both events.
struct DEV_EVENT_PRISONER_KEY_PEO_RISE_DETECTION_INFO : DEV_EVENT_PRISONER_STAND_RISE_DETECTION_INFO {};

struct DEV_EVENT_INFUSION_DETECTION_INFO : EventHeaderBlock {
  int32_t EventID;
  char Name[128], Class[128];
  double PTS;
  int32_t RuleID, ObjectsNum;
  // The record contains 32 of these, so growth is multiplied: an extra int32_t would add 128 bytes
  // and break the assertion below. Take new members from the Reserved array in here, not from the
  // one at the end of the record.
  struct Drip {
    uint32_t ObjectID, RelativeID;
    char ObjectType[32], Category[32];
    int32_t CategoryType;  // the number in the JSON plus 1; 0 if missing
    int32_t RemainPercent;
    Rect16 BoundingBox;
    int32_t ImageIndexInData;  // index among the event's pictures; -1 if missing
    uint8_t Reserved[124];
  } Objects[32];
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_INFUSION_DETECTION_INFO) == 9328);

}  // namespace Quorin
