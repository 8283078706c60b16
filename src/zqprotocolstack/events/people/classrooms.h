// Events about people in class, such as what pupils do, writing on the board, and the attendance rate.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/records/face.h"

namespace Quorin {

struct DEV_EVENT_CLASSROOM_BEHAVIOR_INFO : PlainEventHead {
  EventFileInfo FileInfo;
  int32_t Class;
  uint32_t RuleID, ObjectID, Sequence;
  // 1 plays with a phone, 2 raises a hand, 3 listens, 4 reads or writes, 5 sent as "Table", 6 turns around.
  int32_t PupilAction;
  Point16 DetectRegion[20];
  int32_t DetectRegionNum;
  uint32_t PresetID;
  char PresetName[64], SerialUUID[22];
  Rect64 BoundingBox;
  ImageRefIndexed SceneImage;
  uint8_t Reserved1[44];
  ImageRefIndexed FaceImage;
  uint8_t Reserved2[44];
  struct FaceAttributes FaceAttributes;
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  uint8_t Reserved3[1028];
};
static_assert(sizeof(DEV_EVENT_CLASSROOM_BEHAVIOR_INFO) == 10464);

struct DEV_EVENT_WALK_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t Class;
  DateTimeEx UTC;
  double PTS;
  int32_t EventID, PresetID;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_WALK_INFO) == 1216);

struct DEV_EVENT_BACKTO_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t Class;
  DateTimeEx UTC;
  double PTS;
  int32_t EventID, PresetID;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(DEV_EVENT_BACKTO_INFO) == 2280);

struct DEV_EVENT_WRITE_ON_THE_BOARD_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t Class;
  DateTimeEx UTC;
  double PTS;
  int32_t EventID, PresetID;
  uint8_t Reserved[1024];
};
static_assert(sizeof(DEV_EVENT_WRITE_ON_THE_BOARD_DETECTION_INFO) == 1216);

struct DEV_EVENT_HEAD_LIFT_DETECTION_INFO {
  int32_t Channel, Action;
  char Name[128];
  int32_t Class;  // code of RuleClassNames
  uint32_t UTCMS;
  int32_t EventID;
  uint8_t Reserved1[4];
  double PTS;
  DateTimeEx UTC;
  uint32_t PresetID, FaceCount, HumanCount;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(DEV_EVENT_HEAD_LIFT_DETECTION_INFO) == 1232);

struct DEV_EVENT_ATTENDANCE_RATE_DETECTION_INFO : NamedEventHead {
  uint32_t PresetID, TotalCount, HumanCount;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_ATTENDANCE_RATE_DETECTION_INFO) == 2296);

struct DEV_EVENT_SEATING_RATE_DETECTION_INFO : NamedEventHead {
  uint32_t PresetID, SeatCount, HumanCount;
  uint8_t Reserved[1020];
};
static_assert(sizeof(DEV_EVENT_SEATING_RATE_DETECTION_INFO) == 2296);

}  // namespace Quorin
