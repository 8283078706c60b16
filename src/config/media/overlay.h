// The colours of a channel's picture, and the titles and other overlays on it.
#pragma once
#include "Mapping/points.h"
#include "Mapping/times.h"

namespace Quorin {

struct VideoColorSection {
  // Has no member in the JSON mapping, here or in the other records that start with it. It still
  // takes part in the layout: without it the fields behind it would move and the size check would
  // fail.
  uint32_t dwSize;
  TimeSectionEx TimeSection;
  int32_t Brightness, Contrast, Saturation, Hue, Gamma, ChromaSuppress;
  int32_t Style;  // 1 gentle, 2 standard, 3 flamboyant
};
static_assert(sizeof(VideoColorSection) == 64);

struct VideoColorConfig {
  uint32_t dwSize;
  // Number of sections in use, at most 24.
  int32_t Count;
  VideoColorSection Sections[24];
};
// Two fields of 4 bytes and 24 sections of 64 bytes: 8 + 1536 = 1544.
static_assert(sizeof(VideoColorConfig) == 1544);

// The plain set of overlay settings, used as it is for the channel title, the covers and two
// further titles. The time title and custom titles repeat its fields instead of containing it, so
// a field added to MapItem is needed in all three records.
struct VideoWidgetItem {
  uint32_t dwSize;
  Bool EncodeBlend, EncodeBlendExtra1, EncodeBlendExtra2, EncodeBlendExtra3, EncodeBlendSnapshot;
  ColorEx FrontColor, BackColor;
  RectEx Rect;
  IntBool PreviewBlend;
};
static_assert(sizeof(VideoWidgetItem) == 88);

// ShowWeek comes before PreviewBlend, so this record isn't a VideoWidgetItem with a field at its
// end and must not be cast to one.
struct VideoWidgetTimeTitle {
  uint32_t dwSize;
  Bool EncodeBlend, EncodeBlendExtra1, EncodeBlendExtra2, EncodeBlendExtra3, EncodeBlendSnapshot;
  ColorEx FrontColor, BackColor;
  RectEx Rect;
  Bool ShowWeek;
  IntBool PreviewBlend;
};
static_assert(sizeof(VideoWidgetTimeTitle) == 92);

struct VideoWidgetCustomTitle {
  uint32_t dwSize;
  Bool EncodeBlend, EncodeBlendExtra1, EncodeBlendExtra2, EncodeBlendExtra3, EncodeBlendSnapshot;
  ColorEx FrontColor, BackColor;
  RectEx Rect;
  char Text[1024];
  IntBool PreviewBlend;
  char TitleType[32];
  int32_t TextAlign;  // 1 to 9 stand for 0, 1, 16, 17, 2, 32, 64, 128 and 256 in the JSON; 0 any other or missing
  Bool Update;
};
// The 88 bytes of the plain settings, 1024 for Text, 32 for TitleType and 4 each for TextAlign and
// Update.
static_assert(sizeof(VideoWidgetCustomTitle) == 1152);

struct VideoWidgetSensorDescription {
  uint32_t dwSize;
  int32_t ID;
  char DevID[32], PointID[32], Text[256];
};
static_assert(sizeof(VideoWidgetSensorDescription) == 328);

struct VideoWidgetSensorInfo {
  uint32_t dwSize;
  Bool PreviewBlend, EncodeBlend;
  RectEx Rect;
  // Number of Descriptions in use, at most 4.
  int32_t DescriptionCount;
  VideoWidgetSensorDescription Descriptions[4];
};
static_assert(sizeof(VideoWidgetSensorInfo) == 1348);

struct VideoWidgetConfig {
  uint32_t dwSize;
  VideoWidgetItem ChannelTitle;
  VideoWidgetTimeTitle TimeTitle;
  int32_t CoverCount;
  VideoWidgetItem Covers[16];
  int32_t CustomTitleCount;
  VideoWidgetCustomTitle CustomTitles[8];
  int32_t SensorInfoCount;
  VideoWidgetSensorInfo SensorInfos[2];
  // Needs an offset that is a multiple of 8. The fields before it end at 13516, so 4 bytes of
  // padding put it at 13520; ChannelName ends at 13988, and 4 more bytes round the record up to
  // 13992.
  double FontSizeScale;
  int32_t FontSize, FontSizeExtra1, FontSizeExtra2, FontSizeExtra3, FontSizeSnapshot, FontSizeMergeSnapshot;
  int32_t FontSolutionSnapshot;          // 1 the default, 2 Kaiti, 3 Songti
  VideoWidgetItem GPSTitle, CarNoTitle;  // unchanged if missing
  char ChannelName[256];
};
static_assert(sizeof(VideoWidgetConfig) == 13992);

// Starts with its first setting and has no dwSize, like the other records below that are listed as
// table rows.
struct OsdAbnormalOverlay {  // "OSDSysAbnormal"
  ColorEx BackColor;
  Bool EncodeBlend;
  ColorEx FrontColor;
  Bool PreviewBlend;
  RectEx Rect;
  int32_t DisplayTime;
  Bool NetAbort, IPConflict, VoltageStatus, OutputCurrentStatus, SDHotPlug, SDLowSpace, SDFailure, Destroy;
};
static_assert(sizeof(OsdAbnormalOverlay) == 104);

struct OsdLineSpacing {  // "VideoWidget2"
  uint32_t OSDLineSpacing;
};

struct EncodeBlendWidget {  // "VideoWidgetNumberStat": the numbers of entries and exits
  Bool EncodeBlend;
  ColorEx FrontColor, BackColor;
  int32_t TextAlign;  // 1 to 9 stand for 0, 1, 16, 17, 2, 32, 64, 128 and 256 in the JSON; 0 any other or missing
  RectEx Rect;
  Bool ShowEnterNum, ShowExitNum;
};
static_assert(sizeof(EncodeBlendWidget) == 76);

struct ChannelTitleConfig {
  uint32_t dwSize;
  int32_t SerialNo;
  char Name[256];
};
static_assert(sizeof(ChannelTitleConfig) == 264);

struct AtmosphereOverlay {  // "AtmosphereOSD"
  // An int32_t and not a Bool, which is why its Map treats reading and writing separately.
  int32_t EncodeBlend;      // 0 or 1
  uint32_t Mask;
};

}  // namespace Quorin
