#include "config/alarm/video_detection.h"

#include <algorithm>
#include <cstring>

#include "config/command.h"

namespace Quorin {

// Converts a grid of cells. In the JSON, each row is a number with a bit for each cell. The first cell is the highest
// of these bits if highestFirst is true, else the lowest.
static void MapGrid(Fields f, uint8_t (&cells)[32][32], int32_t rows, int32_t columns, bool highestFirst) {
  for (int i = 0; i < std::min(rows, 32); ++i) {
    uint32_t bits = f.reading() ? f[i].asUInt() : 0;
    for (int k = 0; k < std::min(columns, 32); ++k) {
      const int bit = highestFirst ? std::min(columns, 32) - 1 - k : k;
      if (f.reading()) cells[i][k] = bits >> bit & 1;
      else if (cells[i][k] == 1) bits |= 1u << bit;
    }
    if (f.writing()) f[i].store(bits);
  }
}
constexpr int Columns = 22;  // the number of columns of a grid, if missing in the JSON

static void Map(Fields f, MotionWindowRect& r) {
  f("Threshold", r.Threshold);
  f("Sensitive", r.Sensitive);
  f.all("Window", r.Window);
}

static void Map(Fields f, MotionWindowRegion& r) {
  f("Id", r.Id);
  f("Name", r.Name);
  f("Threshold", r.Threshold);
  f("Sensitive", r.Sensitive);
  if (f.reading()) r.Rows = int32_t(std::min(f["Region"].size(), 32u));
  MapGrid(f["Region"], r.Region, r.Rows, r.Cols, true);
}

constexpr char GridVersion[] = "V3.0";  // the "DetectVersion" for windows with grids

// A window may have both a rectangle and a grid. Then reading stores its Threshold and Sensitive in both structs, and
// writing uses those in the struct of the grid.
static void ReadWindows(Fields f, MotionDetectConfig& r) {
  const Fields windows = f["MotionDetectWindow"];
  const int32_t columns = f["Col"].asInt() > 0 ? f["Col"].asInt() : Columns;
  r.RegionWindowsPresent = std::strcmp(f["DetectVersion"].asText(), GridVersion) == 0;
  const uint32_t sent = windows.isArray() ? std::min(windows.size(), 10u) : 0;
  for (uint32_t i = 0; i < sent; ++i) {
    const Fields window = windows[int(i)];
    if (window.has("Region") && window["Region"].isArray()) {
      r.RegionWindowsPresent = true;
      r.RegionWindowCount = sent;
      r.RegionWindows[i].Cols = columns;
      Map(window, r.RegionWindows[i]);
    }
    if (window.has("Window")) {
      r.WindowRectsPresent = true;
      r.WindowRectCount = sent;
      Map(window, r.WindowRects[i]);
    }
  }
}
static void WriteWindows(Fields windows, MotionDetectConfig& r) {
  const bool given = r.WindowRectsPresent || r.RegionWindowsPresent;
  if (given && !r.WindowRectCount && !r.RegionWindowCount) windows.createList();
  const uint32_t rects = r.WindowRectsPresent ? std::min<uint32_t>(r.WindowRectCount, 10) : 0;
  const uint32_t grids = r.RegionWindowsPresent ? std::min<uint32_t>(r.RegionWindowCount, 10) : 0;
  for (uint32_t i = 0; i < std::max(rects, grids); ++i) {
    const Fields window = windows[int(i)];
    const bool hasRect = i < rects && (i >= grids || !AllZero(r.WindowRects[i]));
    if (hasRect) Map(window, r.WindowRects[i]);
    if (i < grids && (!hasRect || r.RegionWindows[i].Cols)) Map(window, r.RegionWindows[i]);
  }
}

static void ReadRegion(Fields f, MotionDetectConfig& r) {
  f("Level", r.Level, r.LevelPresent);
  if (f.has("Region") && f["Region"].isArray()) {
    r.Rows = int32_t(std::min(f["Region"].size(), 32u));
    r.Cols = Columns;
    MapGrid(f["Region"], r.Region, r.Rows, 32, false);
  }
  f.ifPresent("Row", r.Rows);
  f.ifPresent("Col", r.Cols);
}
static void WriteRegion(Fields f, MotionDetectConfig& r) {
  f["DetectVersion"].store(r.RegionWindowsPresent ? GridVersion : "V1.0");
  if (r.RegionWindowsPresent) return;
  f("Level", r.Level, r.LevelPresent);
  MapGrid(f["Region"], r.Region, r.Rows, r.Cols, false);
  f["Row"].store(std::clamp(r.Rows, 0, 32));
  f["Col"].store(std::clamp(r.Cols, 0, 32));
}

static void Map(Fields f, MotionDetectConfig& r) {
  f("Enable", r.Enable);
  f("VolumeRatio", r.VolumeRatio, r.VolumeRatioPresent);
  f("SubRatio", r.SubRatio, r.SubRatioPresent);
  if (f.reading()) {
    r.ParsedMarker = TableOf(f).index <= 0;
    ReadWindows(f, r);
    ReadRegion(f, r);
  } else {
    WriteWindows(f["MotionDetectWindow"], r);
    WriteRegion(f, r);
  }
  f.ifPresent("EventHandler", r.EventHandler);
  f.ifPresent("RemoteEventHandler", r.RemoteEventHandler);
}

static void Map(Fields f, LossDetectConfig& r) {
  f("Enable", r.Enable);
  f("EventHandler", r.EventHandler);
}

static void Map(Fields f, BlindDetectConfig& r) {
  f("Enable", r.Enable);
  f("Level", r.Level);
  f("EventHandler", r.EventHandler);
}

static void Map(Fields f, UnFocusDetectConfig& r) {
  f("Enable", r.Enable);
  f("Sensitivity", r.Sensitivity);
  f("EventHandler", r.EventHandler);
}

extern const Rows<Command> VideoDetectionCommands = {
    Row<BlindDetectConfig>("BlindDetect", OneRecord.withAnyResult().ofOneChannel(), {}),
    Row<LossDetectConfig>("LossDetect", OneRecord.withAnyResult().ofOneChannel(), {}),
    Row<MotionDetectConfig>(
        "MotionDetect",
        {.ifMissing = ParseRules::SucceedsWithoutLength, .ifOtherType = ParseRules::SucceedsWithoutLength},
        {.root = PackRules::ArrayUnlessOne}),
    Row<UnFocusDetectConfig>("UnFocusDetect", OneRecord.withAnyResult().ofOneChannel(), {}),
};

}  // namespace Quorin
