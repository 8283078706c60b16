// What cameras see in classrooms.
#pragma once
#include "zqprotocolstack/records/face.h"
#include "zqprotocolstack/records/images.h"
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct HeadLiftDetection : NamedEventHead {
  uint32_t PresetID, FaceCount, HumanCount;
  uint8_t Reserved[1020];
};
static_assert(sizeof(HeadLiftDetection) == 2296);
void Map(Fields f, HeadLiftDetection& r);

struct AttendanceRateDetection : NamedEventHead {
  uint32_t PresetID, TotalCount, HumanCount;
  uint8_t Reserved[1020];
};
static_assert(sizeof(AttendanceRateDetection) == 2296);
void Map(Fields f, AttendanceRateDetection& r);

struct SeatingRateDetection : NamedEventHead {
  uint32_t PresetID, SeatCount, HumanCount;
  uint8_t Reserved[1020];
};
static_assert(sizeof(SeatingRateDetection) == 2296);
void Map(Fields f, SeatingRateDetection& r);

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
  RectU16 BoundingBox;
  ImageRefIndexed SceneImage;
  uint8_t Reserved2[52];
  ImageRefIndexed FaceImage;
  uint8_t Reserved3[52];
  struct FaceAttributes FaceAttributes;
  uint8_t Reserved4[1024];
};
static_assert(sizeof(ClassroomBehavior) == 2840);
void Map(Fields f, ClassroomBehavior& r);

struct GestureDetection {
  int32_t Channel, Action;
  char Name[128], Class[16];
  double PTS;
  DateTimeEx UTC;
  uint32_t UTCMS, EventID;
  char Type[32];
  uint32_t Count;
  uint8_t Reserved1[256];
  int32_t GroupID, CountInGroup, IndexInGroup;
  uint8_t Reserved2[1028];
};
static_assert(sizeof(GestureDetection) == 1536);
void Map(Fields f, GestureDetection& r);

}  // namespace Quorin::Stream
