// Which camera feeds which window of a monitor, and which one a recording.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

// Streams are places in SplitStreamNames.
struct WindowSource {
  uint32_t dwSize;
  int32_t WindowIndex;  // its place in the list of windows; below 0 it is not written
  Bool SourceEnable;
  char Device[64];
  int32_t VideoChannel, VideoStream, AudioChannel, AudioStream;
  Bool WindowEnable;  // of a collection
};
static_assert(sizeof(WindowSource) == 96);

struct MonitorCollectionItem {
  uint32_t dwSize;
  Bool Directory;
  char Name[64];
  char Path[260];  // the directories that it is in, with dots between them
  int32_t SplitMode;
  CountOrNone WindowCount;
  WindowSource Windows[64];
};
static_assert(sizeof(MonitorCollectionItem) == 6484);

struct MonitorCollectionConfig {
  uint32_t dwSize;
  MonitorCollectionItem* Items;  // the caller's
  int32_t Capacity;              // its room; the number of items to write
  int32_t Count;
};
static_assert(sizeof(MonitorCollectionConfig) == 24);

struct DisplaySourceConfig {
  uint32_t dwSize;
  CountOrNone Count;
  WindowSource Windows[128];
};
static_assert(sizeof(DisplaySourceConfig) == 12296);

struct RecordSourceConfig {
  uint32_t dwSize;
  Bool Enable;
  char Device[64];
  int32_t VideoChannel, VideoStream, AudioChannel, AudioStream;
};
static_assert(sizeof(RecordSourceConfig) == 88);

}  // namespace Quorin
