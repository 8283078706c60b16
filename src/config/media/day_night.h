// When a camera changes between day and night, and two texts that it writes into its picture.
#pragma once
#include "Mapping/fields.h"
#include "Mapping/points.h"

namespace Quorin {

struct DayNightProfile {
  int32_t Type;  // 1 electronic, 2 mechanical
  int32_t Mode;  // 1 colour, 2 by brightness, 3 black and white, 4 by light sensor, 5 by gain, 6 by alarm input, 7 IO
  int32_t Sensitivity, Delay;
};
struct VideoInDayNight {
  DayNightProfile Profiles[3];  // empty ones at the end are not written
};
static_assert(sizeof(VideoInDayNight) == 48);

struct OsdLineSpacing {  // "VideoWidget2"
  uint32_t OSDLineSpacing;
};

struct EncodeBlendWidget {  // "VideoWidgetNumberStat": how many came and went
  Bool EncodeBlend;
  ColorEx FrontColor, BackColor;
  int32_t TextAlign;  // 1 left, 2 centred, ... 0 unknown
  RectEx Rect;
  Bool ShowEnterNum, ShowExitNum;
};
static_assert(sizeof(EncodeBlendWidget) == 76);

// A camera has up to so many profiles. The record doesn't tell how many, so empty ones at its end are none.
template <class Profile, size_t N> void MapUsed(Fields f, Profile (&profiles)[N]) {
  constexpr Profile Empty = {};
  uint32_t count = N;
  while (f.writing() && count && std::memcmp(&profiles[count - 1], &Empty, sizeof Empty) == 0) --count;
  f.list(profiles, count);
}

// Where a text stands in its place: 1 to 9 for the numbers 0, 1, 16, 17, 2, 32, 64, 128 and 256; 0 for any other.
void MapTextAlign(Fields f, int32_t& align);

}  // namespace Quorin
