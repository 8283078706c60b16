// The layouts of the window manager, the display of fish-eye cameras, and lines that users draw on the windows.
#pragma once
#include "zqprotocolstack/split/window_manager.h"

namespace Quorin {

struct WindowModeInput {
  uint32_t dwSize;
  int32_t channel, window;
  int32_t mode;  // as returned by ConvertSplitModeName (config/media/split_mode.h)
};
void Map(Fields f, WindowModeInput& r);
struct LaidOutWindow {
  int32_t rect[4];
  int32_t window, zorder;
  char ControlID[32];
};
struct NET_OUT_WM_SETMODE {
  uint32_t dwSize;
  int32_t windowNum;
  LaidOutWindow windows[144];
};
bool Map(Fields f, NET_OUT_WM_SETMODE& r);
struct CReqWindowSetMode : WindowRequest<"windowManager.setMode", WindowModeInput, NET_OUT_WM_SETMODE> {};

struct FishEyeRegion {
  int32_t X, Y, H, V, Available;
};
struct NET_IN_WM_SETFISHEYEPARAM {
  uint32_t dwSize;
  int32_t channel;
  const char* compositeID;
  int32_t window;
  int32_t PlaceHolder, CalibrateMode;  // 0 is not written
  int32_t UseRegion, Circular, Panorama;
  CountOrNone RegionNum;
  FishEyeRegion Region[9];
  int32_t OptWayType, OptWinNum, OptWayData;
};
void Map(Fields f, NET_IN_WM_SETFISHEYEPARAM& r);
struct CReqWindowManagerSetFishEyeParam
    : WindowRequest<"windowManager.setFishEyeParam", NET_IN_WM_SETFISHEYEPARAM, NoRecord> {};

struct AnnotationInput {  // one point of a line
  uint32_t dwSize;
  int32_t channel, Window;
  Point16 Point;
  int32_t AnnotationState;  // 1 start, 2 continue, 3 end
  int32_t Thickness;
  Quorin::Color Color;
};
static_assert(sizeof(AnnotationInput) == 40);
void Map(Fields f, AnnotationInput& r);
struct CReqWindowSetAnnotation
    : Addressed<NeedsParams<"windowManager.setPostil", AnnotationInput, NoRecord>, WindowAddress> {};

struct ClearAnnotationInput {
  uint32_t dwSize;
  int32_t channel, Window, Reserved;
};
void Map(Fields f, ClearAnnotationInput& r);
struct CReqWindowClearAnnotation
    : Addressed<NeedsParams<"windowManager.clearPostil", ClearAnnotationInput, NoRecord>, WindowAddress> {};

}  // namespace Quorin
