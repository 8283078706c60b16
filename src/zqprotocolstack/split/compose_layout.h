// The windows of channels that are composed of several pictures. The library has no request classes for these records:
// applications can define their own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/points.h"

namespace Quorin {

struct ComposeChannelQuery {
  uint32_t dwSize;
  int32_t ComposeChannel;
};
void Map(Fields f, ComposeChannelQuery& r);

struct ComposeWindowId {
  int32_t WindowId, UniqueChannel;
  uint8_t Reserved[128];
};
static_assert(sizeof(ComposeWindowId) == 136);
struct ComposeWindowList {
  uint32_t dwSize;
  int32_t ComposeChannel, WindowsNum;
  ComposeWindowId Windows[36];
};
void Map(Fields f, ComposeWindowList& r);

struct ComposeWindow {
  int32_t Channel;
  Bool Audio;
  Rect64 Position;
  uint8_t Reserved[128];
};
static_assert(sizeof(ComposeWindow) == 168);
struct ComposeSplitConfig {
  uint32_t dwSize;
  int32_t ComposeChannel;
  int32_t Split;  // as returned by ConvertSplitModeName (config/media/split_mode.h)
  int32_t WindowsNum;
  ComposeWindow Windows[36];
};
void Map(Fields f, ComposeSplitConfig& r);

struct ComposeSplitInfo {
  uint32_t dwSize;
  int32_t Split;  // as returned by ConvertSplitModeName (config/media/split_mode.h)
  int32_t WindowsNum;
  uint32_t Reserved;
  ComposeWindow Windows[36];
};
void Map(Fields f, ComposeSplitInfo& r);

}  // namespace Quorin
