// People who are looked for or locked up, and those who look after them.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/face_events.h"
#include "zqprotocolstack/events/object.h"
#include "zqprotocolstack/records/person.h"

namespace Quorin {

struct DEV_EVENT_SCALPER_ALARM_INFO {
  int32_t Channel;
  char Name[128];
  int32_t Action, EventID;
  uint32_t Sequence, RuleID;
  DateTimeEx UTC;
  Bool IsGlobalScene;
  // The member bears the name of its type, so struct is needed to name the type.
  struct ImageInfo ImageInfo;
  uint8_t Reserved1[512];
  ZQ_MSG_OBJECT Object;
  uint8_t Reserved2[4];
  // Filled only when a Person was sent, as Face below is only with its own key. Neither has a flag
  // here to tell that it was missing.
  FaceDbPersonInfo Person;
  uint32_t Similarity;
  int32_t Class;
  NET_FACE_ATTRIBUTE_INFO Face;
  uint32_t AppearTimes;
  char UID[32], FeatureVersion[32];
  uint8_t Reserved3[1028];
};
static_assert(sizeof(DEV_EVENT_SCALPER_ALARM_INFO) == 7832);

struct DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  DateTimeEx UTC;
  char UserName[32];
  // Takes 72 bytes, so the 32 places use 2304 of the 3544 bytes checked below.
  struct Image {
    int32_t Type;  // 0 or 1; -1 for any other
    uint32_t Offset, Length;
    uint8_t Reserved[60];
  } ImageInfo[32];
  uint32_t ImageInfoNum;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO) == 3544);
// An empty type gives this event a code of its own while the layout and the Map of the base are
// shared, as with the two below. A member added here would lie outside the size check of the base
// and be unknown to its Map.
struct DEV_EVENT_SECURITY_INSPECTOR_LOWER_HEAD_INFO : DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO {};
struct DEV_EVENT_SECURITY_INSPECTOR_TIRED_INFO : DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO {};
struct DEV_EVENT_SECURITY_INSPECTOR_YAWN_INFO : DEV_EVENT_SECURITY_INSPECTOR_LOOK_AROUND_INFO {};

struct DEV_EVENT_PERSON_TRANS_DETECTION_INFO : EventGroupBlock {
  int32_t ViolationNum;
  // Ten texts of 32 bytes each, 320 in all, with ViolationNum telling how many are filled.
  char Violation[10][32];
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_PERSON_TRANS_DETECTION_INFO) == 1568);

struct DEV_EVENT_PRISONER_STAND_RISE_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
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
// Shares layout and Map with its base and exists to be listed under a code of its own.
struct DEV_EVENT_PRISONER_KEY_PEO_RISE_DETECTION_INFO : DEV_EVENT_PRISONER_STAND_RISE_DETECTION_INFO {};

struct DEV_EVENT_MAN_LEAVING_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  double PTS;
  uint8_t Reserved1[4];
  DateTimeEx UTC;
  int32_t EventID;
  uint32_t PresetID;
  int32_t Class;
  uint32_t AreaID;
  int32_t DetectType;
  uint32_t PrevNumber, CurrentNumber;
  int32_t ManListNum;
  // One entry of the ManList key, read by a local Map that takes only the box and the stature.
  struct Man {
    Rect64 BoundingBox;
    int32_t Stature;
    uint8_t Reserved[132];
  } ManList[10];
  char SourceID[32];
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_MAN_LEAVING_DETECTION_INFO) == 2952);

}  // namespace Quorin
