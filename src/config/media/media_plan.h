// Media plans: which videos, pictures and sounds a device plays, and when. The library has no request classes for these
// records; applications define their own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct MediaPlanFileHead {
  Bool Downloaded;
  int32_t FileType;  // 1 video, 2 image, 3 audio
  char LocalPath[128];
  int32_t Sustain;  // how long the file is played
  char URL[128], URLEx[512];
};
struct MediaPlanFile : MediaPlanFileHead {
  uint8_t Reserved[512];
};
static_assert(sizeof(MediaPlanFile) == 1292);
struct MediaPlanFileEx : MediaPlanFileHead {
  WeekTimeSchedule TimeSection;
  int32_t Size, ID;
  uint8_t Reserved[1024];
};
static_assert(sizeof(MediaPlanFileEx) == 3160);

struct MediaPlan {
  uint32_t dwSize;
  Bool Enable;
  DateTime StartTime, EndTime;
  char ModeName[20];
  int32_t FileListNum;
  MediaPlanFile FileList[20];
  int32_t Mode;  // 1 "Once", 2 "Repeat", 3 "Alone"
  int32_t FileListExNum;
  MediaPlanFileEx FileListEx[20];
  char Name[128];
  int32_t Number;
  WeekTimeSchedule TimeSection;
};
static_assert(sizeof(MediaPlan) == 90608);
void Map(Fields f, MediaPlan& r);  // for reading only

struct MediaPlanList {
  uint32_t dwSize;
  int32_t capacity;  // capacity of plans, set by the caller
  int32_t count;
  uint32_t Reserved;
  MediaPlan* plans;  // the caller's array, with `capacity` elements
};
// For reading only. The JSON may be an array of plans or a single plan. Returns false if it is null.
bool Map(Fields f, MediaPlanList& r);

}  // namespace Quorin
