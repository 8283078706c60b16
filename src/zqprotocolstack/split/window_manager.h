// The window manager of an output or a composite screen: the order, tours, modes, background and other settings of its
// windows.
#pragma once
#include "zqprotocolstack/split/windows.h"

namespace Quorin {

inline constexpr Names WindowTourStatusNames = ",start,stop";

struct WindowInstanceInput {
  uint32_t dwSize;
  int32_t channel;
  const char* composite;  // null: the window manager of the output `channel`
};
void Map(Fields f, WindowInstanceInput& r);
struct CReqWindowManagerInstance : Instance<"windowManager.factory.instance", WindowInstanceInput> {};
struct CReqWindowManagerDestroy : Order<"windowManager.destroy"> {};

template <Key method, class In, class Out> using WindowRequest = SplitRequest<method, In, Out, WindowAddress>;
template <Key method, class In> using WindowOrder = Addressed<Order<method, In>, WindowAddress>;

struct WindowQuery {
  uint32_t dwSize;
  int32_t channel;
  const char* compositeID;  // null for a window of an output
  int32_t window;
};
void Map(Fields f, WindowQuery& r);

// The input of requests that set one value of a window. `key` is the name of the value in the JSON.
template <Key key, class T, class Screen = const char*> struct WindowSetting {
  uint32_t dwSize;
  int32_t channel;
  Screen compositeID;
  int32_t window;
  T value;
};
template <Key key, class T, class Screen> void Map(Fields f, WindowSetting<key, T, Screen>& r) {
  f("window", r.window);
  f(key.name, r.value);
}

using WindowWorkMode = Named<",Display,Replay">;
struct CReqWindowManagerSetZOrder
    : WindowRequest<"windowManager.setZorder", WindowSetting<"zorder", Named<"Top,Bottom,Up,Down">>,
                    List<"zorders", NET_SPLIT_WINDOW_ZORDER>> {};
struct CReqWindowManagerSetTour : WindowOrder<"windowManager.setTour", WindowSetting<"action", Named<"start,stop">>> {};
struct CReqWindowManagerSetWorkMode : WindowOrder<"windowManager.setWorkMode", WindowSetting<"mode", WindowWorkMode>> {
};
struct CReqWindowManagerGetWorkMode
    : WindowRequest<"windowManager.getWorkMode", WindowQuery, One<"mode", WindowWorkMode>> {};
struct CReqWindowManagerSetCorridorMode
    : WindowOrder<"windowManager.setCorridorMode", WindowSetting<"corridor", Bool>> {};
struct CReqWindowManagerGetCorridorMode
    : WindowRequest<"windowManager.getCorridorMode", WindowQuery, One<"corridor", Bool>> {};
struct CReqWmSetRotateMode : WindowOrder<"windowManager.setRotateMode", WindowSetting<"rotate", int32_t>> {};
struct CReqWindowSetMeetingMode
    : WindowRequest<"windowManager.setMeetingMode", WindowSetting<"enable", Bool, char[64]>, NoRecord> {};
struct CReqWindowLockPosition
    : WindowRequest<"windowManager.lockPosition", WindowSetting<"lock", ExactBool, char[64]>, NoRecord> {};

struct WindowTourStatus {
  uint32_t dwSize;
  int32_t window;
  int32_t status;  // code of WindowTourStatusNames
};
void Map(Fields f, WindowTourStatus& r);
struct CReqWindowManagerGetTourStatus
    : WindowRequest<"windowManager.getTourStatus", WindowQuery, List<"status", WindowTourStatus>> {};

struct WindowExceptionLevelInput {
  uint32_t dwSize;
  int32_t channel, window, level;
};
void Map(Fields f, WindowExceptionLevelInput& r);
struct CReqWindowSetExceptionLevel
    : WindowRequest<"windowManager.setExceptionLevel", WindowExceptionLevelInput, NoRecord> {};

struct VolumeColumnInput {
  uint32_t dwSize;
  int32_t channel;
  const char* compositeID;
  Bool enable;
};
void Map(Fields f, VolumeColumnInput& r);
struct CReqWindowManagerSetVolumeColumnMode : WindowOrder<"windowManager.setVolumeColumn", VolumeColumnInput> {};
struct CReqWindowManagerGetVolumeColumnMode
    : WindowRequest<"windowManager.getVolumeColumn", NoRecord, One<"enable", Bool>> {};

struct WindowBackgroundInput {
  uint32_t dwSize;
  int32_t channel;
  const char* compositeID;
  int32_t window;
  Bool enable;
  char name[128];
};
void Map(Fields f, WindowBackgroundInput& r);
// This request sends neither channel nor compositeID, so it needs an object in its RequestInfo.
struct CReqWmSetBackground : Order<"windowManager.setBackground", WindowBackgroundInput> {};
struct WindowBackground {
  uint32_t dwSize;
  Bool enable;
  char name[128];
};
void Map(Fields f, WindowBackground& r);
struct CReqWmGetBackground : WindowRequest<"windowManager.getBackground", WindowQuery, WindowBackground> {};

// The library has no request classes for the following records; applications define their own classes
// (zqprotocolstack/request.h).

struct WindowRectInput {
  uint32_t dwSize;
  int32_t channel, window;
  Rect rect;
};
void Map(Fields f, WindowRectInput& r);
struct WindowOperationInput {
  uint32_t dwSize;
  int32_t channel, window;
  int32_t Operation, Flag, ZDelta;
  Point16 Point;
};
void Map(Fields f, WindowOperationInput& r);

}  // namespace Quorin
