// The cameras that the windows of a monitor show, the camera of a recording, and the cameras of snapshots.
#pragma once
#include <cstddef>

#include "Mapping/types.h"

namespace Quorin {

// VideoStream and AudioStream are codes of SplitStreamNames (config/media/split_mode.h).
struct WindowSource {
  uint32_t dwSize;
  int32_t WindowIndex;  // index of the window in the JSON; only windows with an index from 0 to 1023 are written
  Bool SourceEnable;
  char Device[64];
  int32_t VideoChannel, VideoStream, AudioChannel, AudioStream;
  Bool WindowEnable;  // only in MonitorCollectionItem
};
static_assert(sizeof(WindowSource) == 96);

struct MonitorCollectionItem {
  uint32_t dwSize;
  Bool Directory;
  char Name[64];
  char Path[260];     // the directories that contain this item, with dots between them
  int32_t SplitMode;  // as returned by ConvertSplitModeName (config/media/split_mode.h); 0 if missing
  CountOrNone WindowCount;
  WindowSource Windows[64];
};
static_assert(sizeof(MonitorCollectionItem) == 6484);

struct MonitorCollectionConfig {
  uint32_t dwSize;
  MonitorCollectionItem* Items;  // the caller's array, with `Capacity` elements
  // Capacity of Items, set by the caller. Writing ignores Count and includes all items that have a name.
  int32_t Capacity;
  int32_t Count;  // how many items were read, or would be read if Items weren't null
};
static_assert(sizeof(MonitorCollectionConfig) == 24);

struct DisplaySourceConfig {
  uint32_t dwSize;
  CountOrNone Count;
  WindowSource Windows[128];
};
static_assert(sizeof(DisplaySourceConfig) == 12296);

// VideoStream and AudioStream are codes of SplitStreamNames (config/media/split_mode.h).
struct RecordSourceConfig {
  uint32_t dwSize;
  Bool Enable;
  char Device[64];
  int32_t VideoChannel, VideoStream, AudioChannel, AudioStream;
};
static_assert(sizeof(RecordSourceConfig) == 88);

struct SnapSourceInfo {
  Bool8 Enable;
  uint8_t Reserved1[3];
  char Device[64];
  int32_t Channel, LinkVideoChannel;
  uint8_t Reserved2[512];
};
static_assert(offsetof(SnapSourceInfo, Device) == 4);
struct SnapSourceList {  // "SnapSource"
  int32_t SourceNum;
  SnapSourceInfo Sources[256];
};
static_assert(sizeof(SnapSourceList) == 150532);

}  // namespace Quorin
