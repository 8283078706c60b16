// How many people there are, of which kind and in which posture.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/object.h"

namespace Quorin {

// New members have to come out of a Reserved array to keep the size that the assertion demands: a
// uint32_t in front of Reserved4 leaves 2028 bytes of it.
struct DEV_EVENT_CROWD_LEVEL_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID;
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  uint32_t PresetID;
  int32_t TriggerMode;  // 1 adaptive, 2 custom
  uint32_t CrowdDetectNum, CrowdRankResult;
  uint8_t Reserved1[4];
  char CrowdGroupName[128];
  uint8_t Reserved2[4];
  // A copy of the record copies only this address, so two copies must not both free the pictures.
  UnsizedImage* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[2032];
};
static_assert(sizeof(DEV_EVENT_CROWD_LEVEL_DETECTION_INFO) == 2528);

struct DEV_EVENT_REGION_DEFENSE_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128], Class[16];
  int32_t GroupID, CountInGroup, IndexInGroup;
  // Fills bytes 164 to 167, so that PTS starts at 168, a multiple of 8.
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS;
  int32_t EventID;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(DEV_EVENT_REGION_DEFENSE_DETECTION_INFO) == 1248);

// UTCMS and EventID come before PTS here, but after UTC in the two records above. The beginnings
// of these records therefore differ, and a cast from one to another would read the wrong members.
struct DEV_EVENT_HEAD_LIFT_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t Class;
  uint32_t UTCMS;
  int32_t EventID;
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  uint32_t PresetID, FaceCount, HumanCount;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_HEAD_LIFT_DETECTION_INFO) == 1232);

struct DEV_EVENT_MULTI_MAN_NUM_DETECTION_INFO : EventHeaderBlock {
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[128];
  // With 4 bytes per point, a region takes 4 + 80 + 428 = 512 bytes. The regions lie outside the
  // record, so its size assertion doesn't notice when this struct changes.
  struct Region {
    int32_t DetectRegionNum;
    PointU16 DetectRegion[20];
    uint8_t Reserved[428];
  } * Info;  // owned
  int32_t InfoNum;
  uint8_t Reserved[1012];
};
static_assert(sizeof(DEV_EVENT_MULTI_MAN_NUM_DETECTION_INFO) == 97008);

// The region uses PointU32, where other records here use 16-bit points, so copying a region
// between them means converting each point.
struct DEV_EVENT_OBJECT_QUANTITY_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128], Class[16];
  double PTS;
  ZQ_MSG_OBJECT Objects[128];
  int32_t ObjectsNum, DetectRegionNum;
  PointU32 DetectRegion[20];
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_OBJECT_QUANTITY_DETECTION_INFO) == 97176);

// Has room for 100 objects, while the other records here that contain objects have room for 128.
// Don't share a limit between them.
struct DEV_EVENT_ACTION_COUNT_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128], Class[16];
  double PTS;
  uint32_t RuleID;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[100];
  ImageRefWithId SceneImage;
  uint8_t Reserved1[464];
  char AlgorithmName[64], AlarmID[32], ActionName[64];
  uint32_t ActionCount;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_ACTION_COUNT_INFO) == 77248);

struct DEV_EVENT_POSE_EXCEPTION_NUM_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t RuleID;
  char Name[128], Class[16];
  int32_t EventID, ObjectsNum;
  ZQ_MSG_OBJECT Objects[128];
  double PTS;
  SCENE_IMAGE_INFO_EX SceneImage;
  PointU16 DetectRegion[20];
  // These count the arrays on either side: up to 20 points before them and up to 32 postures after
  // them.
  int32_t DetectRegionNum, PostureTypeNum;
  int32_t PostureType[32];  // 1 lies, 2 stands, 3 bends, 4 sits on the ground, 5 on a chair
  uint8_t Reserved[1028];
};
static_assert(sizeof(DEV_EVENT_POSE_EXCEPTION_NUM_DETECTION_INFO) == 98024);

// Holds the two counts, not the rate. Whoever needs it has to work it out, such as 30 of 40 as 75
// percent, and must allow for a TotalCount of 0.
struct DEV_EVENT_ATTENDANCE_RATE_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128], Class[16];
  double PTS;
  uint32_t PresetID, TotalCount, HumanCount;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_ATTENDANCE_RATE_DETECTION_INFO) == 2296);

// Same layout as the attendance record, with SeatCount in the place of TotalCount. The types stay
// separate because each has its own Map and its own row.
struct DEV_EVENT_SEATING_RATE_DETECTION_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  int32_t EventID;
  char Name[128], Class[16];
  double PTS;
  uint32_t PresetID, SeatCount, HumanCount;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_SEATING_RATE_DETECTION_INFO) == 2296);

struct DEV_EVENT_PERSONNEL_CATEGORY_COUNT_INFO : EventHeaderBlock {
  DateTimeEx UTC;
  uint32_t UTCMS, RuleID;
  int32_t EventID;
  char Name[128], Class[64];
  double PTS;
  int32_t SceneImageIndexInData;  // -1: not among the pictures sent along
  uint32_t SceneImageOffset, SceneImageLength;
  uint8_t Reserved1[108];
  // A category takes 4 + 4 + 1024 = 1032 bytes, so the 64 of them fill 66048 of the record's 68512
  // bytes. A change to its Reserved counts 64 times.
  struct Category {
    int32_t Type;
    uint32_t TotalNum;
    uint8_t Reserved[1024];
  } PersonInfo[64];
  int32_t PersonInfoNum;
  uint8_t Reserved2[1020];
};
static_assert(sizeof(DEV_EVENT_PERSONNEL_CATEGORY_COUNT_INFO) == 68512);

}  // namespace Quorin
