// What the screens of one block of a monitor wall show: a split into windows, each with its source and its texts.
#pragma once
#include "zqprotocolstack/records/remote_device_desc.h"

namespace Quorin::Display {

struct WindowOsdItem {
  uint32_t dwSize;
  LooseNumberBool Enable;
  int32_t FrontColor[4], BackColor[4];
  int64_t ForegroundRect[4], BackgroundRect[4];
  LooseNumberBool IsRoll;
  uint8_t RollMode;  // 0 to the right, 1 to the left, 2 down, 3 up, 255 another
  uint8_t RollSpeed, Font;
  uint8_t TextAlign;  // 0 left, 1 centre, 2 right, 255 another
  uint8_t Type;       // 0 text, 1 icon, 2 time, 255 another
  uint8_t Reserved1[3];
  char Content[260];
  float Pitch;
  char FontType[64];
  char Pattern[8];       // only of a single window's texts
  char ContentEx[1024];  // the whole text; Content counts when it is empty
};
static_assert(sizeof(WindowOsdItem) == 1480);
void Map(Fields f, WindowOsdItem& r);

struct WindowSource {
  uint32_t dwSize;
  LooseNumberBool Enable;
  char Device[128], ControlID[128];
  int32_t VideoChannel, VideoStream, AudioChannel, AudioStream;  // streams: SplitStreamNames
  int32_t UniqueChannel;
  Given32 HasDeviceInfo;
  RemoteDeviceDesc DeviceInfo;
  int32_t SRect[4];
  int32_t Interval;
};
static_assert(sizeof(WindowSource) == 1048);
void Map(Fields f, WindowSource& r);

struct SceneWindow {
  uint32_t dwSize;
  LooseNumberBool Enable;
  int32_t WindowID;
  char ControlID[128];
  int64_t Rect[4];
  LooseNumberBool Directable;
  int32_t Zorder;
  WindowSource Source;
  int32_t OSDNum;
  WindowOsdItem OSD[256];
  Bool Lock, Dock, MeetingMode, AudioEnable, TourEnable;
};
static_assert(sizeof(SceneWindow) == 380144);

struct SceneWindowCompact {
  uint32_t dwSize;
  LooseNumberBool Enable;
  int32_t WindowID;
  char ControlID[128];
  int64_t Rect[4];
  LooseNumberBool Directable;
  int32_t Zorder;
  WindowSource Source;
  Bool Lock, Dock, MeetingMode, AudioEnable, TourEnable;
  ListRoom OSDNum;
  int32_t OSDReturned;
  WindowOsdItem* OSD;
};
static_assert(sizeof(SceneWindowCompact) == 1272);

// Reading gives the windows in both forms. CopyVersion fills the lists of a caller. Writing takes the compact ones only
// when there are no others: who closes the last window sets both numbers to 0.
struct CompositeSceneInfo {
  uint32_t dwSize;
  char Name[128];  // of the block
  char ControlID[128];
  int32_t Mode;  // of ConvertSplitModeName
  SceneWindow* Windows;
  ListRoom WindowNum;
  int32_t WindowsReturned;
  SceneWindowCompact* CompactWindows;
  ListRoom CompactWindowNum;
  int32_t CompactWindowsReturned;
};
static_assert(sizeof(CompositeSceneInfo) == 296);
void Map(Fields f, CompositeSceneInfo& r);

}  // namespace Quorin::Display
