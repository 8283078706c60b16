// Opening, moving, stacking and closing the windows of a split.
#pragma once
#include "Mapping/points.h"
#include "zqprotocolstack/split/split_request.h"

namespace Quorin {

struct NET_IN_SPLIT_OPENWINDOW {
  uint32_t dwSize;
  int32_t channel;
  int64_t rect[4];
  Bool directable;
};
static_assert(sizeof(NET_IN_SPLIT_OPENWINDOW) == 48);
void Map(Fields f, NET_IN_SPLIT_OPENWINDOW& r);
struct NET_OUT_SPLIT_OPENWINDOW {
  uint32_t dwSize;
  int32_t window, zorder;
};
static_assert(sizeof(NET_OUT_SPLIT_OPENWINDOW) == 12);
void Map(Fields f, NET_OUT_SPLIT_OPENWINDOW& r);
struct CReqSplitOpenWindow
    : SplitRequest<"split.openWindow", NET_IN_SPLIT_OPENWINDOW, NET_OUT_SPLIT_OPENWINDOW, SignedSplitAddress> {};

struct NET_IN_SPLIT_OPENWINDOWS {
  uint32_t dwSize;
  int32_t channel;
  const char* compositeID;
  CountOrNone rectNum;
  Rect* rects;
  Bool directable;
};
static_assert(sizeof(NET_IN_SPLIT_OPENWINDOWS) == 40);
bool Map(Fields f, NET_IN_SPLIT_OPENWINDOWS& r);
struct NET_SPLIT_OPENED_WINDOW {
  uint32_t dwSize;
  int32_t window, zorder;
  char ControlID[128];
};
static_assert(sizeof(NET_SPLIT_OPENED_WINDOW) == 140);
void Map(Fields f, NET_SPLIT_OPENED_WINDOW& r);
struct CReqSplitOpenWindows
    : SplitRequest<"split.openWindows", NET_IN_SPLIT_OPENWINDOWS, List<"windows", NET_SPLIT_OPENED_WINDOW>> {};

struct NET_IN_SPLIT_CLOSEWINDOW {
  uint32_t dwSize;
  int32_t channel, window;
  const char* compositeID;
};
static_assert(sizeof(NET_IN_SPLIT_CLOSEWINDOW) == 24);
void Map(Fields f, NET_IN_SPLIT_CLOSEWINDOW& r);
struct CReqSplitCloseWindow : SplitRequest<"split.closeWindow", NET_IN_SPLIT_CLOSEWINDOW> {};

struct NET_IN_SPLIT_GETRECT {
  uint32_t dwSize;
  int32_t channel;
  uint32_t window;
};
void Map(Fields f, NET_IN_SPLIT_GETRECT& r);
struct NET_OUT_SPLIT_GETRECT {
  uint32_t dwSize;
  int64_t rect[4];
};
static_assert(sizeof(NET_OUT_SPLIT_GETRECT) == 40);
void Map(Fields f, NET_OUT_SPLIT_GETRECT& r);
struct CReqSplitGetRect : SplitRequest<"split.getRect", NET_IN_SPLIT_GETRECT, NET_OUT_SPLIT_GETRECT> {};

struct NET_IN_SPLIT_SETRECT {
  uint32_t dwSize;
  int32_t channel;
  uint32_t window;
  int64_t rect[4];
  Bool directable;
};
static_assert(sizeof(NET_IN_SPLIT_SETRECT) == 56);
void Map(Fields f, NET_IN_SPLIT_SETRECT& r);
struct CReqSplitSetRect : SplitRequest<"split.setRect", NET_IN_SPLIT_SETRECT, NoRecord, SignedSplitAddress> {};

struct SplitWindowInput {  // the input of requests that only need a window
  uint32_t dwSize;
  int32_t channel, window;
};
static_assert(sizeof(SplitWindowInput) == 12);
void Map(Fields f, SplitWindowInput& r);
struct NET_SPLIT_WINDOW_ZORDER {
  uint32_t dwSize;
  int32_t window, zorder;
};
static_assert(sizeof(NET_SPLIT_WINDOW_ZORDER) == 12);
void Map(Fields f, NET_SPLIT_WINDOW_ZORDER& r);
struct CReqSplitSetTopWindow : SplitRequest<"split.setTopWindow", SplitWindowInput,
                                            List<"zorders", NET_SPLIT_WINDOW_ZORDER>, SignedSplitAddress> {};

}  // namespace Quorin
