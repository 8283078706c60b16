// The texts and icons over the picture of a window, and its watermark.
#pragma once
#include "Mapping/points.h"
#include "zqprotocolstack/display/composite_scene.h"
#include "zqprotocolstack/split/windows.h"

namespace Quorin {

// The codes of Type are 0 text, 1 icon, 2 time, 3 day of the week, 4 date, 5 date and day of the week, 6 date and time,
// 7 day of the week and time, 8 date, day of the week and time, 255 any other; 0 if missing.
struct NET_SPLIT_OSD_INFO : Display::WindowOsdItem {};
void Map(Fields f, NET_SPLIT_OSD_INFO& r);

struct SplitOsdOutput {
  uint32_t dwSize;
  int32_t OSDNum;
  NET_SPLIT_OSD_INFO OSD[256];
};
void Map(Fields f, SplitOsdOutput& r);
struct CReqSplitGetOSD : SplitRequest<"split.getOSD", SplitWindowInput, LargeRecord<SplitOsdOutput>> {};

struct SplitOsdInput {
  uint32_t dwSize;
  int32_t channel, window;
  CountOrNone OSDNum;
  NET_SPLIT_OSD_INFO OSD[256];
};
void Map(Fields f, SplitOsdInput& r);
struct CReqSplitSetOSD : Addressed<Order<"split.setOSD", SplitOsdInput>, SignedSplitAddress> {};

struct NET_IN_SPLIT_SETWATERMARK {
  uint32_t dwSize;
  int32_t channel;
  char compositeID[64];
  int32_t window;
  char content[1024];
  Bool enable;
  uint32_t font;
  Color frontColor;
  uint32_t rotationAngle;
};
void Map(Fields f, NET_IN_SPLIT_SETWATERMARK& r);
struct CReqSetWaterMark : SplitRequest<"split.setWaterMark", NET_IN_SPLIT_SETWATERMARK> {};

}  // namespace Quorin
