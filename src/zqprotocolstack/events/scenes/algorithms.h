// Events of general or custom algorithms, such as searches for the same object, correlated rules, and what vision
// language models detect.
#pragma once
#include "config/rules/rule.h"
#include "zqprotocolstack/events/scene_event.h"
#include "zqprotocolstack/records/small_objects.h"

namespace Quorin {

// Class is text, and AppName and AppVersion come from the nested "AppInfo" of the event.
struct DEV_EVENT_YURN_CUSTOM_ONCE_INFO {  // for "YurnCustom" and "YurnCustomOnce"
  int32_t Channel, Action;
  char Name[128];
  DateTimeEx UTC;
  int32_t EventID, SourceIndex;
  uint8_t Reserved1[4];
  char AppName[128], AppVersion[64];
  uint8_t Reserved2[1024];
  char CustomData[4096];
  double PTS;
  char Class[32];
  uint8_t Reserved3[2008];
};
static_assert(sizeof(DEV_EVENT_YURN_CUSTOM_ONCE_INFO) == 7544);

// Objects is a pointer, unlike the arrays inside most records here, so the size of the record
// doesn't depend on the number of objects.
struct DEV_EVENT_ANYTHING_DETECT_INFO : PlainEventHead {
  int32_t Class;
  uint32_t RuleID, PresetID;
  EventFileInfo FileInfo;
  SCENE_IMAGE_INFO_EX SceneImage;
  int32_t ObjectsNum;
  ObjectTrackFrame* Objects;
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved[1012];
};
static_assert(sizeof(DEV_EVENT_ANYTHING_DETECT_INFO) == 2064);

// The attributes alone take 100 * 128 * 256 = 3276800 bytes, so a record of more than 3 MB is a
// poor fit for a local variable.
struct DEV_EVENT_OPEN_INTELLI_INFO {
  int32_t Channel, Action;
  char OpenCode[32], OpenName[128], RuleType[32];
  // The record of the event type that RuleType names. It is null if the library can't read that type inside of this
  // event. For "CrossLineDetection" it is always a DEV_EVENT_CROSSLINE_INFO.
  void* pstuOpenData;
  int32_t ObjectsNum;
  // ObjectAttributeNum counts the filled entries of this object's ObjectAttribute; ObjectsNum
  // outside counts the objects. Both arrays have a fixed size, so a reader must stop at the count.
  struct Object {
    int32_t ObjectId;
    Rect BoundingBox;
    char ObjectTypeName[128];
    int32_t ObjectAttributeNum;
    struct Attribute {
      char AttrTypeName[128], AttrValueName[128];
    } ObjectAttribute[128];
  } Objects[100];
  // Read from the event's "UserData", not from its top level.
  int32_t AlarmId;
  uint8_t Reserved[1536];
};
static_assert(sizeof(DEV_EVENT_OPEN_INTELLI_INFO) == 3293752);

// Holds up to 64 objects. Image is read through ifPresent, unlike Image in the count record below.
struct DEV_EVENT_SAME_OBJECT_SEARCH_DETECT_INFO : NamedEventHead {
  int32_t GroupID, CountInGroup, IndexInGroup, ObjectsNum;
  ZQ_MSG_OBJECT Objects[64];
  char AlgName[128], ObjectType[32];
  ImageRefIndexed Image;
  uint8_t Reserved1[52];
  uint32_t AlarmId, ObjectTypeID, AlgId;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_SAME_OBJECT_SEARCH_DETECT_INFO) == 49904);

// Class is a char array, so the test `r.Class % 2` in MapSceneEvent fails and the member isn't
// read as a number from SceneClassNames. The same goes for the other records here with a text
// Class.
struct DEV_EVENT_SAME_OBJECT_SEARCH_COUNT_INFO : EventHeaderBlock {
  char Name[128], Class[16];
  uint8_t Reserved1[4];
  double PTS;
  uint32_t UTCMS;
  int32_t EventID, GroupID, CountInGroup, IndexInGroup, ObjectsNum;
  VideoObjectFull Objects[64];
  char AlgName[128], ObjectType[32];
  uint32_t ObjectTypeID, AlarmId;
  ImageRefIndexed Image;  // its IndexInData is 0 if missing, not -1
  uint8_t Reserved2[52];
  uint32_t AlgId, Count;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(DEV_EVENT_SAME_OBJECT_SEARCH_COUNT_INFO) == 183040);

// Sequence, Objects and SceneImage are filled by MapSceneEvent because of their names; AlarmID is
// the one member that the record's own Map adds.
struct DEV_EVENT_RULE_CORRELATION_ALARM_INFO : NamedEventHead {
  int32_t GroupID, CountInGroup, IndexInGroup, Sequence;
  ZQ_MSG_OBJECT Objects[128];
  int32_t ObjectsNum;
  uint32_t AlarmID;
  SCENE_IMAGE_INFO_EX SceneImage;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_RULE_CORRELATION_ALARM_INFO) == 97824);

struct DEV_EVENT_VISION_LANG_MODEL_DETECTION_INFO : EventHeaderBlock {
  int32_t EventID;
  char Name[128], Class[32];
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint32_t Sequence;
  double PTS;
  uint32_t FrameSequence;
  int32_t AlarmId;
  char AlgId[32], AlgName[128];
  uint32_t RuleID;
  int32_t FeatureVectorsNum;
  // Says where a feature vector lies by offset and length; the vector's data is not in the record.
  // FeatureVectorsNum tells how many of the 8 entries are filled.
  struct Vector {
    uint32_t Offset, Length;
    char FeatureVersion[32];
    Bool FeatureEnc;
    uint8_t Reserved[252];
  } FeatureVectors[8];
  SCENE_IMAGE_INFO_EX Image;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_VISION_LANG_MODEL_DETECTION_INFO) == 5656);

// Differs from the next record by Ratio and Level, which add 8 bytes: 364056 against 364048.
struct NET_DEV_EVENT_TARGET_PROPORTION_INFO : EventHeaderBlock {
  int32_t EventID;
  char Name[128], Class[16];
  uint32_t RuleID;
  float Ratio;
  uint32_t Level;
  int32_t ObjectsNum;
  VideoObjectFull Objects[128];
  uint8_t Reserved1[276];
  int32_t SceneImageIndexInData;  // index among the event's pictures; -1 if missing
  uint8_t Reserved2[512];
  double PTS;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(NET_DEV_EVENT_TARGET_PROPORTION_INFO) == 364056);

struct NET_DEV_EVENT_OPEN_ALG_ARRANGE_INFO : EventHeaderBlock {
  int32_t EventID;
  char Name[128], Class[16];
  uint32_t RuleID;
  int32_t ObjectsNum;
  VideoObjectFull Objects[128];
  uint8_t Reserved1[276];
  int32_t SceneImageIndexInData;  // index among the event's pictures; -1 if missing
  uint8_t Reserved2[512];
  double PTS;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(NET_DEV_EVENT_OPEN_ALG_ARRANGE_INFO) == 364048);

// Carries a single flow with up to 32 nodes. The alarm and the flow are read by its own Map, the
// rest of the event by MapEvent.
struct DEV_EVENT_INTELLI_TASK_CUSTOM_INFO : EventHeaderBlock {  // for "IntelliTaskCustomEvent"
  uint32_t AlarmID;
  char Name[128];
  struct Flow {
    char FlowID[64];
    // Takes 128 + 8 + 4 + 4 + 4 + 260 = 408 bytes, a multiple of 8, so EventUUID stays aligned in
    // each entry of the array.
    struct Node {
      char Class[64], Code[64];
      uint64_t EventUUID;
      uint32_t UTC;
      int32_t SceneImageIndexInData;  // index among the event's pictures; -1 if missing
      uint32_t Channel;
      uint8_t Reserved[260];
    } LinkNode[32];
    int32_t LinkNodeNum;
    uint8_t Reserved1[4];
    char FlowName[256];
    uint8_t Reserved2[512];
  } FlowTaskInfo;
  // Points to pictures outside of the record; PicturesNum is their number.
  NET_IMAGE_INFO_EX3* Pictures;
  int32_t PicturesNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_INTELLI_TASK_CUSTOM_INFO) == 16168);

}  // namespace Quorin
