// What people do together: they fight, pass, gather and queue.
#pragma once
#include "zqprotocolstack/events/event.h"
#include "zqprotocolstack/events/object.h"
#include "zqprotocolstack/records/human.h"

namespace Quorin {

// Objects lie inside the structure, while pictures and attributes hang on pointers that must be
// released with it. Copying the structure copies just the pointers.
struct DEV_EVENT_FIGHT_INFO {
  EventCommonInfo Common;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[16];
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  // Holds the points together with their count, unlike the separate pairs of count and array in
  // other structures.
  PointList DetectRegion;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t Class;
  uint8_t Reserved2[128];
  char EventLongID[52];
  uint8_t Reserved3[80];
  char SourceID[32];
  int32_t ActionType;  // 1 drastic motion, 2 of one, 3 of several
  ImageRefIndexed SceneImage;
  uint8_t Reserved4[56];
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved5[4];
  DateTimeEx RealUTC;
  uint8_t Reserved6[1020];
  int32_t HumanImageIndexInData, FaceImageIndexInData, FaceSceneImageIndexInData;  // -1: not among the pictures
  HumanAttributesFull* HumanAttributes;  // owned, as the next two; null when there were none
  // The word struct is needed because the member has the same name as its type; without it the
  // name would change its meaning inside the class.
  struct HumanAttributesEx* HumanAttributesEx;
  FaceAttributesEx* FaceAttributes;
  uint8_t Reserved7[208];
};
static_assert(sizeof(DEV_EVENT_FIGHT_INFO) == 14128);

// The mapper sets Left, Right and UpperLimit itself and leaves the rest to MapEvent.
struct DEV_EVENT_FLOWSTAT_INFO {
  EventCommonInfo Common;
  int32_t Left, Right, UpperLimit;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags, Count;
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1992];
};
// Adds up as 184 for Common, 12 for the three numbers, 44 for FileInfo, 12 from Action to Count, 8
// up to RealUTC, 36 for RealUTC and 1992 spare: 2288.
static_assert(sizeof(DEV_EVENT_FLOWSTAT_INFO) == 2288);

struct DEV_EVENT_NUMBERSTAT_INFO {
  EventCommonInfo Common;
  int32_t Number, UpperLimit;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  // Entered, exited and passed people are separate numbers; PassedNumber stands further down, so
  // the three are not neighbours.
  int32_t EnteredNumber, ExitedNumber;
  uint32_t Flags, Count;
  int32_t Class;
  uint8_t Reserved2[128];
  uint32_t AreaID;
  Bool IsCompliant;
  int32_t Type;                  // too many 1 enter, 2 leave, 3 are inside, 4 pass
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  int32_t PassedNumber;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1820];
};
static_assert(sizeof(DEV_EVENT_NUMBERSTAT_INFO) == 2280);

// No FileInfo or Action here; their place between Objects and DetectRegion is held by reserved
// bytes.
struct DEV_EVENT_DENSITYDETECTION_INFO {
  EventCommonInfo Common;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[16];
  uint8_t Reserved1[48];
  PointList DetectRegion;
  uint8_t Reserved2[272];
  int32_t Class;
  uint8_t Reserved3[128];
  int32_t Unit, Value;
  // Another picture type than in the fight and count structures, so code that releases pictures
  // must go by the type of this field.
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved4[604];
};
static_assert(sizeof(DEV_EVENT_DENSITYDETECTION_INFO) == 13192);

struct QueueObjectInfo {
  uint32_t ObjectID;
  // Brings BoundingBox to offset 8. With two boxes of 16 bytes each, QueueDuration then falls on
  // offset 40, a multiple of 8.
  uint8_t Reserved1[4];
  Rect BoundingBox, OriginalBoundingBox;
  uint64_t QueueDuration;
  uint8_t Reserved2[120];
};
static_assert(sizeof(QueueObjectInfo) == 168);

struct DEV_EVENT_QUEUE_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  // Both points are always meant, so no count goes with them.
  Point16 DetectLine[2];
  uint32_t Count;
  // An array of ObjectsNum entries, released along with the event. QueueDuration further down
  // belongs to the queue as a whole, the one in each entry to a single object.
  QueueObjectInfo* Objects;  // owned
  int32_t ObjectsNum;
  int32_t DetectRegionNum;
  PointU16 DetectRegion[20];
  uint64_t QueueDuration;
  uint32_t QueueNumber;
  uint8_t Reserved2[908];
};
static_assert(sizeof(DEV_EVENT_QUEUE_INFO) == 1264);

// Objects are allocated here, not stored inline, so their number is not bound by the structure.
struct DEV_EVENT_OBJECTDETECTION_INFO {
  EventCommonInfo Common;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t ObjectsNum;
  VideoObjectEx* Objects;  // owned
  int32_t Class;
  uint8_t Reserved2[1020];
};
// With 8-byte pointers, Objects moves from offset 508 to 512 and the total is 1544; with 4-byte
// pointers this would be 1536 and the check would fail.
static_assert(sizeof(DEV_EVENT_OBJECTDETECTION_INFO) == 1544);

}  // namespace Quorin
