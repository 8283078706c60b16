// Results of algorithms and tasks that the user arranges on the device.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/object.h"
#include "zqprotocolstack/records/human.h"
#include "zqprotocolstack/records/person.h"

namespace Quorin {

struct DEV_EVENT_SAME_OBJECT_SEARCH_DETECT_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128], Class[16];
  double PTS;
  int32_t GroupID, CountInGroup, IndexInGroup, ObjectsNum;
  ZQ_MSG_OBJECT Objects[64];
  char AlgName[128], ObjectType[32];
  ImageRefIndexed Image;
  uint8_t Reserved1[52];
  uint32_t AlarmId, ObjectTypeID, AlgId;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_SAME_OBJECT_SEARCH_DETECT_INFO) == 49904);

struct DEV_EVENT_SAME_OBJECT_SEARCH_COUNT_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  char Name[128], Class[16];
  uint8_t Reserved1[4];
  double PTS;
  uint32_t UTCMS;
  int32_t EventID, GroupID, CountInGroup, IndexInGroup, ObjectsNum;
  VideoObjectFull Objects[64];
  char AlgName[128], ObjectType[32];
  uint32_t ObjectTypeID, AlarmId;
  ImageRefIndexed Image;  // its place 0 when there was none
  uint8_t Reserved2[52];
  uint32_t AlgId, Count;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(DEV_EVENT_SAME_OBJECT_SEARCH_COUNT_INFO) == 183040);

struct DEV_EVENT_RULE_CORRELATION_ALARM_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128], Class[16];
  double PTS;
  int32_t GroupID, CountInGroup, IndexInGroup, Sequence;
  ZQ_MSG_OBJECT Objects[128];
  int32_t ObjectsNum;
  uint32_t AlarmID;
  SCENE_IMAGE_INFO_EX SceneImage;
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_RULE_CORRELATION_ALARM_INFO) == 97824);

struct DEV_EVENT_PERSON_SPACE_TRACK_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t MapID;
  char Name[128];
  struct Track {
    int32_t ObjectID, FusionId;
    double TrackPoint[3];
    int32_t CameraId, CandidatesNum;
    struct Candidate {
      FaceDbPersonInfo Person;
      int32_t Similarity;
      uint8_t Reserved[1020];
    } Candidates[4];
    ImageRefIndexed FaceImage;
    uint8_t Reserved1[52];
    ImageRefIndexed HumanImage;
    uint8_t Reserved2[52];
    char ChannelCode[32];
    DateTime UTC;
    int32_t ActionType, ActiveChannelsNum;
    struct Camera {
      char ChannelCode[32];
      int32_t CameraId;
      uint8_t Reserved[20];
    } ActiveChannels[16];
    uint8_t Reserved3[120];
  } Objects[8];
  int32_t ObjectNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_PERSON_SPACE_TRACK_INFO) == 195928);

struct DEV_EVENT_AUDIO_ANALYSIS_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t GroupID;
  char Name[128], Class[16], TargetType[32];
  double PTS;
  int32_t CountInGroup, IndexInGroup;
  int32_t SceneImageIndexInData;  // -1: not among the pictures sent along, here and below
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_AUDIO_ANALYSIS_INFO) == 2328);

struct DEV_EVENT_VISION_LANG_MODEL_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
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

struct DEV_EVENT_SMART_MOTION_EQUIPMENT_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t ObjectNum;
  struct Equipment {
    struct Rect Rect;
    int32_t ImageIndexInData;
    uint8_t Reserved1[124];
    int32_t MotionStatus;  // 1 or 2; 0 for any other
    uint32_t AlarmRegionId;
    uint8_t Reserved2[256];
  } Object[64];
  int32_t SceneImageIndexInData;
  uint8_t Reserved1[252];
  int32_t EventID;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_SMART_MOTION_EQUIPMENT_INFO) == 28504);

struct NET_DEV_EVENT_TARGET_PROPORTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128], Class[16];
  uint32_t RuleID;
  float Ratio;
  uint32_t Level;
  int32_t ObjectsNum;
  VideoObjectFull Objects[128];
  uint8_t Reserved1[276];
  int32_t SceneImageIndexInData;
  uint8_t Reserved2[512];
  double PTS;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(NET_DEV_EVENT_TARGET_PROPORTION_INFO) == 364056);

struct NET_DEV_EVENT_OPEN_ALG_ARRANGE_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128], Class[16];
  uint32_t RuleID;
  int32_t ObjectsNum;
  VideoObjectFull Objects[128];
  uint8_t Reserved1[276];
  int32_t SceneImageIndexInData;
  uint8_t Reserved2[512];
  double PTS;
  uint8_t Reserved3[1024];
};
static_assert(sizeof(NET_DEV_EVENT_OPEN_ALG_ARRANGE_INFO) == 364048);

struct DEV_EVENT_PUBLIC_SECURITY_ABNORMAL_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  uint32_t RuleID;
  char Name[128], Class[32];
  double PTS;
  int32_t EventID, HumansNum;
  CrowdHumanObject Humans[100];
  char PublicSecurityAbnormalType[32];
  int32_t SceneImageIndexInData, HumanImageIndexInData;
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_PUBLIC_SECURITY_ABNORMAL_INFO) == 19160);

struct DEV_EVENT_PATROL_TASK_FAILURE_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t PresetNo;
  char Name[128], Error[32], TaskID[64];
  int32_t SceneImageIndexInData;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_PATROL_TASK_FAILURE_INFO) == 2360);

struct DEV_EVENT_INTELLI_TASK_CUSTOM_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  uint32_t AlarmID;
  char Name[128];
  struct Flow {
    char FlowID[64];
    struct Node {
      char Class[64], Code[64];
      uint64_t EventUUID;
      uint32_t UTC;
      int32_t SceneImageIndexInData;
      uint32_t Channel;
      uint8_t Reserved[260];
    } LinkNode[32];
    int32_t LinkNodeNum;
    uint8_t Reserved1[4];
    char FlowName[256];
    uint8_t Reserved2[512];
  } FlowTaskInfo;
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_INTELLI_TASK_CUSTOM_INFO) == 16168);

}  // namespace Quorin
