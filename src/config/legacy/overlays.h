// Legacy records: titles, covers and watermarks that a device draws into its pictures.
#pragma once
#include <cstddef>

#include "Mapping/types.h"

namespace Quorin {

struct LegacyOsdTitle {
  uint32_t FrontColor, BackColor;  // red in the lowest byte
  int32_t Rect[4];                 // left, top, right, bottom
  int32_t PreviewBlend, EncodeBlend;
  char Reserved[4];
  char Text[64];
};
static_assert(sizeof(LegacyOsdTitle) == 100);

struct LegacyOsdConfig {  // "VideoWidget_OSD"
  char Reserved[4];
  LegacyOsdTitle Titles[8];
};

struct LegacyCoverBlock {
  int64_t Rect[4];
  uint32_t Color;  // blue in the lowest byte
  char Reserved1;
  uint8_t EncodeBlend, PreviewBlend;
  char Reserved2[33];
};
static_assert(sizeof(LegacyCoverBlock) == 72);

struct LegacyCoverConfig {  // "VideoWidget_COVER"
  char Reserved1[36];
  uint8_t Capacity;  // how many covers to read at most, set by the caller
  uint8_t Count;
  char Reserved2[2];
  LegacyCoverBlock Covers[16];
};
static_assert(offsetof(LegacyCoverConfig, Covers) == 40);

struct LegacyTitleWidget {
  uint32_t FrontColor, BackColor;  // red in the lowest byte
  uint64_t Rect[4];
  uint8_t EncodeBlend, ShowWeek;
  char Reserved[6];
};
struct LegacyChannelWidgetConfig {  // "VideoWidget_CHANNEL"
  char Reserved[256];
  LegacyTitleWidget Time, Channel;
};
static_assert(offsetof(LegacyChannelWidgetConfig, Channel) == 304);

struct LegacyWaterMarkConfig {
  char Reserved1[4];
  ExactBool Enable;
  char Reserved2[4];
  Given32 HasText;  // set when the device sends a text; Text is written in any case
  char Text[128];
};
static_assert(sizeof(LegacyWaterMarkConfig) == 144);

}  // namespace Quorin
