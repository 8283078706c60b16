// Settings of monitor walls, such as their blocks, scenes and tours, and settings of video outputs and touch screens.
#pragma once
#include "Mapping/points.h"
#include "Mapping/times.h"
#include "config/device/remote_device.h"

namespace Quorin {

struct MonitorWallMode {
  int32_t width, height;
  uint8_t reserved[256];
};

struct MonitorWallOutput {
  uint32_t dwSize;
  char device[64];
  int32_t channel;
  char name[64];
  Bool isVirtual;
  char address[40];
  MonitorWallMode mode;
  int32_t posX, posY;  // only written if the wall's coordinateType is 2
};
static_assert(sizeof(MonitorWallOutput) == 452);

struct MonitorWallBlock {
  uint32_t dwSize;
  int32_t line, column;
  RectEx rect;
  int32_t outputCount;
  MonitorWallOutput outputs[128];
  TimeSection powerSchedule[7][6];
  char name[64], compositeId[64], blockType[32];
  int32_t delay;
};
static_assert(sizeof(MonitorWallBlock) == 59232);

struct MonitorWall {
  uint32_t dwSize;
  char name[64];
  int32_t gridLines, gridColumns;
  int32_t blockCount;
  MonitorWallBlock blocks[128];
  Bool disabled;  // true if "Enable" is false or missing in the JSON
  char description[256];
  int32_t coordinateType;  // the number in the JSON plus 1; 0 if missing
};
static_assert(sizeof(MonitorWall) == 7582040);
bool Map(Fields f, MonitorWall& r);

struct VideoOutputComposite {
  uint32_t dwSize;
  char name[64], monitorWallName[64];
  int32_t blockIndex;
  RectEx rect;
};
static_assert(sizeof(VideoOutputComposite) == 156);

struct CompositeWindowSource {
  IntBool enable;
  char device[128], controlId[128];
  int32_t videoChannel;
  int32_t videoStream;  // code of SplitStreamNames (config/media/split_mode.h); unchanged if missing
  int32_t audioChannel;
  int32_t audioStream;  // code of SplitStreamNames; unchanged if missing
  Given32 hasDeviceInfo;
  CFG_REMOTE_DEVICE_INFO deviceInfo;
};
static_assert(sizeof(CompositeWindowSource) == 1352);

struct CompositeWindow {
  IntBool enable;
  int32_t windowId;
  char controlId[128];
  int32_t rect[4];
  IntBool directable;
  int32_t zorder;
  CompositeWindowSource source;  // only written if the window's `enable` is true
};
static_assert(sizeof(CompositeWindow) == 1512);

// The arrays of windows, blocks and scenes belong to the caller, who sets their capacity. Writing goes through the
// whole capacity, not just through the elements that were read. The name of a block or a scene is that of its JSON
// member. Blocks and scenes without a name are not written.
struct CompositeSceneBlock {
  char name[128], controlId[128];
  int32_t splitMode;  // as returned by ConvertSplitModeName (config/media/split_mode.h)
  CompositeWindow* windows;
  int32_t windowCapacity, windowCount;
};
static_assert(sizeof(CompositeSceneBlock) == 280);

struct MonitorWallScene {
  char name[128], controlId[128];
  MonitorWall monitorWall;
  CompositeSceneBlock* blocks;
  int32_t blockCapacity, blockCount;
  int32_t type;  // 1 video, 2 additional
};
static_assert(sizeof(MonitorWallScene) == 7582320);

struct MonitorWallCollection {
  MonitorWallScene* scenes;
  int32_t capacity, count;
};
static_assert(sizeof(MonitorWallCollection) == 16);

struct MonitorWallCollectionTour {
  int32_t interval;
  int32_t groupCount;
  char groups[64][128];
};
static_assert(sizeof(MonitorWallCollectionTour) == 8200);

struct MonitorWallMapEntry {
  // Name of the JSON member that contains this entry. Reading cuts a name that doesn't fit, and writing then uses the
  // cut name.
  char name[32];
  char videoName[32], additionalName[32], controlId[32];
  uint8_t reserved[64];
};
static_assert(sizeof(MonitorWallMapEntry) == 192);

struct MonitorWallMapWall {
  MonitorWallMapEntry maps[32];
  int32_t mapCount;
  uint8_t reserved[132];
};
static_assert(sizeof(MonitorWallMapWall) == 6280);

struct MonitorWallCollectionMap {
  uint32_t reserved1;
  Bool isArray;  // true if the JSON is an array of walls, false if it is a single wall
  uint32_t reserved2;
  int32_t wallCount;
  MonitorWallMapWall walls[16];
};
static_assert(sizeof(MonitorWallCollectionMap) == 100496);

struct VideoOutConfig {
  uint32_t dwSize;
  int32_t Margin[4];
  int32_t Brightness, Contrast, Saturation, Hue;
  int32_t Width, Height, BPP;
  int32_t Format;  // 0 automatic, 1 TV, 2 VGA, 3 DVI, 4 HDMI, 5 spot; -1 any other or missing, written as automatic
  int32_t RefreshRate;
  Bool IQIMode;
  int32_t ScanFormat;  // 0 progressive, 1 interlaced
};
static_assert(sizeof(VideoOutConfig) == 64);

struct CFG_TS_POINT_INFO {  // "TSPoint": three points in each array, as x, y, x, y, x, y
  uint32_t stuDisplay[6], stuScreen[6];
};
static_assert(sizeof(CFG_TS_POINT_INFO) == 48);

struct VideoOutputTitle {
  char name[128];
};
static_assert(sizeof(VideoOutputTitle) == 128);

}  // namespace Quorin
