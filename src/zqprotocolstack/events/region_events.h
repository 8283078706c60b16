// What is put down, taken away or moves the wrong way in a watched region.
#pragma once
#include "zqprotocolstack/events/region_event.h"

namespace Quorin {

// Has the members that MapRegionEvent needs, but DetectRegion stands before Action and there is no
// SourceIndex, so it can't derive from RegionEventHead.
struct DEV_EVENT_PASTE_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  PointList DetectRegion;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags, Count;
  int32_t SpecialRegion;  // 1 highlight, 2 blinks regularly, 3 irregularly
  int32_t Class;
  uint8_t Reserved2[128];
  // Copying the struct copies this pointer and not the pictures, so both copies would then refer
  // to the same memory.
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved3[740];
};
// Pins the layout. A new member has to take its bytes from a reserved array, or the build stops
// here.
static_assert(sizeof(DEV_EVENT_PASTE_INFO) == 1952);

// Without Objects the record takes 2560 bytes, which leaves 360960 for the 128 entries, or 2820
// for each. ObjectsNum tells how many of them are filled.
struct DEV_EVENT_PRESERVATION_INFO : RegionEventHead {
  uint8_t Reserved1[20];
  int32_t SceneImageIndexInData;  // -1: not among the pictures sent along
  uint8_t Reserved2[52];
  int32_t ObjectsNum;
  VideoObjectFull Objects[128];
  NET_IMAGE_INFO_EX3* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved3[1012];
};
static_assert(sizeof(DEV_EVENT_PRESERVATION_INFO) == 363520);

struct DEV_EVENT_TAIL_INFO : RegionEventHead {
  uint8_t Reserved1[4];
  Bool HasRealUTC;
  uint8_t Reserved2[4];
  DateTimeEx RealUTC;
  uint8_t Reserved3[1024];
  UnsizedImage* Pictures;  // owned
  int32_t PicturesNum;
  uint8_t Reserved4[476];
};
static_assert(sizeof(DEV_EVENT_TAIL_INFO) == 3016);

// Has neither DetectRegion nor Class, so its Map can't use MapRegionEvent.
struct DEV_EVENT_ELECTROSPARK_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  uint8_t Reserved2[976];
};
static_assert(sizeof(DEV_EVENT_ELECTROSPARK_INFO) == 1952);

// Speed and TriggerSpeed stand right behind Object, where RegionEventHead has FileInfo, so the
// shared members are repeated here in this record's own order.
struct DEV_EVENT_RUN_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  double Speed, TriggerSpeed;
  PointList DetectRegion, Track;
  EventFileInfo FileInfo;
  uint8_t Action;
  // Takes one of the bytes that other records reserve. Action, Type, Reserved1 and PictureIndex
  // still add up to 4 bytes, which keeps Flags aligned without hidden padding.
  uint8_t Type;  // 0 runs fast, 1 speeds up, 2 slows down abruptly
  uint8_t Reserved1;
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t Class;
  uint8_t Reserved2[132];
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1024];
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  uint8_t Reserved5[592];
};
static_assert(sizeof(DEV_EVENT_RUN_INFO) == 3248);

// Track, Direction and DetectRegion are all point lists; MapRegionEvent reads the last one, and
// the record's own Map the other two.
struct DEV_EVENT_RETROGRADE_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  PointList Track, Direction, DetectRegion;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t Class;
  uint8_t Reserved2[132];
  NET_EVENT_PIC_INFO* Pictures;  // owned
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1624];
};
static_assert(sizeof(DEV_EVENT_RETROGRADE_INFO) == 3312);

// Holds several objects instead of one. Objects and Tracks have room for 16 entries each and are
// counted separately, so ObjectsNum must not be used as the limit for Tracks.
struct DEV_EVENT_INREGION_INFO {
  EventCommonInfo Common;
  int32_t ObjectsNum;
  ZQ_MSG_OBJECT Objects[16];
  int32_t TracksNum;
  PointList Tracks[16];
  PointList DetectRegion;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  uint8_t Reserved2[1016];
};
static_assert(sizeof(DEV_EVENT_INREGION_INFO) == 14528);

// Keeps its 32 pictures inside the record, while the run and retrograde records point to theirs.
// SceneImage is a pointer here too.
struct DEV_EVENT_TAKENAWAY_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  PointList DetectRegion;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Reserved1[2];
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t Class;
  uint8_t Reserved2[128];
  // A 16-bit number, so it ends at 32767. With PresetName, EventLongID and Reserved3 it takes 2 +
  // 64 + 52 + 82 = 200 bytes, and the members behind them stay aligned to 4.
  int16_t PresetID;
  char PresetName[64], EventLongID[52];
  uint8_t Reserved3[82];
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved4[4];
  DateTimeEx RealUTC;
  uint8_t Reserved5[1028];
  SCENE_IMAGE_INFO_EX* SceneImage;  // owned
  uint8_t Reserved6[408];
};
static_assert(sizeof(DEV_EVENT_TAKENAWAY_INFO) == 11856);

// Describes the fence by two lines, one for each side, instead of a DetectRegion. That is why its
// Map reads Object and Class itself.
struct DEV_EVENT_CROSSFENCE_INFO {
  EventCommonInfo Common;
  ZQ_MSG_OBJECT Object;
  PointList UpstairsLine, DownstairsLine, Track;
  EventFileInfo FileInfo;
  uint8_t Action;
  uint8_t Direction;  // 0 left to right, 1 right to left
  uint8_t Reserved1;
  uint8_t PictureIndex;
  uint32_t Flags;
  int32_t SourceIndex;
  char SourceDevice[260];
  uint32_t Count;
  int32_t Class, PresetID;
  uint8_t Reserved2[124];
  NET_EVENT_PIC_INFO Pictures[32];
  int32_t PicturesNum;
  Bool HasRealUTC;
  uint8_t Reserved3[4];
  DateTimeEx RealUTC;
  uint8_t Reserved4[1636];
};
static_assert(sizeof(DEV_EVENT_CROSSFENCE_INFO) == 12016);

}  // namespace Quorin
