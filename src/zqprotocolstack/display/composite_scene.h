// The scene of a split (split/split_request.h) or of a block of a monitor wall: how it is divided into windows, and the
// source and the texts of each window.
#pragma once
#include "zqprotocolstack/records/remote_device_desc.h"

namespace Quorin::Display {

// A text, an icon or the time over a picture. Pattern is only used in a NET_SPLIT_OSD_INFO (split/window_texts.h),
// which is derived from this record and has its own codes for Type.
struct WindowOsdItem {
  uint32_t dwSize;
  IntBool Enable;
  int32_t FrontColor[4], BackColor[4];
  int64_t ForegroundRect[4], BackgroundRect[4];
  IntBool IsRoll;
  uint8_t RollMode;  // 0 to the right, 1 to the left, 2 down, 3 up, 255 any other or missing
  uint8_t RollSpeed, Font;
  uint8_t TextAlign;  // 0 left, 1 centre, 2 right, 255 any other or missing
  uint8_t Type;       // 0 text, 1 icon, 2 time, 255 any other or missing
  uint8_t Reserved1[3];
  char Content[260];
  float Pitch;
  char FontType[64];
  char Pattern[8];
  char ContentEx[1024];  // the same string as Content, where it may be cut; if empty, Content is written
};
static_assert(sizeof(WindowOsdItem) == 1480);
void Map(Fields f, WindowOsdItem& r);

struct WindowSource {
  uint32_t dwSize;
  IntBool Enable;
  char Device[128], ControlID[128];
  // VideoStream and AudioStream: codes of SplitStreamNames (config/media/split_mode.h), -2 any other or missing.
  int32_t VideoChannel, VideoStream, AudioChannel, AudioStream;
  int32_t UniqueChannel;  // not written
  Given32 HasDeviceInfo;
  RemoteDeviceDesc DeviceInfo;
  int32_t SRect[4];
  int32_t Interval;
};
static_assert(sizeof(WindowSource) == 1048);
void Map(Fields f, WindowSource& r);

struct SceneWindow {
  uint32_t dwSize;
  IntBool Enable;
  int32_t WindowID;
  char ControlID[128];
  int64_t Rect[4];
  IntBool Directable;
  int32_t Zorder;
  WindowSource Source;
  int32_t OSDNum;
  WindowOsdItem OSD[256];
  Bool Lock, Dock, MeetingMode, AudioEnable, TourEnable;
};
static_assert(sizeof(SceneWindow) == 380144);

struct SceneWindowCompact {
  uint32_t dwSize;
  IntBool Enable;
  int32_t WindowID;
  char ControlID[128];
  int64_t Rect[4];
  IntBool Directable;
  int32_t Zorder;
  WindowSource Source;
  Bool Lock, Dock, MeetingMode, AudioEnable, TourEnable;
  ArrayCapacity OSDNum;
  int32_t OSDReturned;
  WindowOsdItem* OSD;
};
static_assert(sizeof(SceneWindowCompact) == 1272);

// Reading stores all windows in Windows and again in CompactWindows. CopyVersion (Mapping/versions.h) copies them to
// the caller's arrays. Writing takes CompactWindows only if Windows is null or WindowNum is below 1. So to write a
// scene without windows, set both WindowNum and CompactWindowNum to 0.
struct CompositeSceneInfo {
  uint32_t dwSize;
  char Name[128];  // the block's name in a MonitorWallScene; empty in the reply to "split.getScene"
  char ControlID[128];
  int32_t Mode;  // as returned by ConvertSplitModeName
  SceneWindow* Windows;
  ArrayCapacity WindowNum;
  int32_t WindowsReturned;
  SceneWindowCompact* CompactWindows;
  ArrayCapacity CompactWindowNum;
  int32_t CompactWindowsReturned;
};
static_assert(sizeof(CompositeSceneInfo) == 296);
void Map(Fields f, CompositeSceneInfo& r);

}  // namespace Quorin::Display
