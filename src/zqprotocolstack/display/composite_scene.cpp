#include "zqprotocolstack/display/composite_scene.h"

#include "Mapping/callers_array.h"
#include "Mapping/short_and_long.h"
#include "config/media/split_mode.h"

namespace Quorin::Display {

static constexpr Names StreamNames = SplitStreamNames.readUnknownAs(-2).omitUnnamed();

void Map(Fields f, WindowOsdItem& r) {
  f("Enable", r.Enable);
  f.exactly("FrontColor", r.FrontColor);
  f.exactly("BackColor", r.BackColor);
  f.exactly("ForegroundRect", r.ForegroundRect);
  f.exactly("BackgroundRect", r.BackgroundRect);
  f("Type", r.Type, Names("Text,Icon,Time").orMinusOne());
  MapShortAndLong(f, "Content", r.Content, r.ContentEx, r.ContentEx[0]);
  f("Font", r.Font);
  f("TextAlign", r.TextAlign, Names("Left,Center,Right").orMinusOne());
  f("IsRoll", r.IsRoll);
  f("RollMode", r.RollMode, Names("L2R,R2L,T2B,B2T").orMinusOne());
  f("RollSpeed", r.RollSpeed);
  f("Pitch", r.Pitch);
  f("FontType", r.FontType);
}

void Map(Fields f, WindowSource& r) {
  f("Enable", r.Enable);
  if (f.reading() || r.Device[0]) f("Device", r.Device);
  f("ControlID", r.ControlID);
  f("VideoChannel", r.VideoChannel);
  f("VideoStream", r.VideoStream, StreamNames);
  f("AudioChannel", r.AudioChannel);
  f("AudioStream", r.AudioStream, StreamNames);
  f("Interval", r.Interval);
  if (f.reading() || r.SRect[0] || r.SRect[1] || r.SRect[2] || r.SRect[3]) f.all("SRect", r.SRect);
  if (f.reading()) f("UniqueChannel", r.UniqueChannel);
  if (f.has("DeviceInfo", r.HasDeviceInfo)) MapTableEntry(f["DeviceInfo"], r.DeviceInfo);
}

template <class Window> static void MapWindow(Fields f, Window& r) {
  f("Enable", r.Enable);
  f("WindowID", r.WindowID);
  f("ControlID", r.ControlID);
  const Fields position = f["FreePosition"];
  position.exactly("Rect", r.Rect);
  position("Directable", r.Directable);
  position("Zorder", r.Zorder);
  f("Source", r.Source);
  f("Lock", r.Lock);
  f("Dock", r.Dock);
  f("MeetingMode", r.MeetingMode);
  f("AudioEnable", r.AudioEnable);
  f("TourEnable", r.TourEnable);
}
static void Map(Fields f, SceneWindow& r) {
  MapWindow(f, r);
  f("OSD", r.OSD, r.OSDNum);
}
static void Map(Fields f, SceneWindowCompact& r) {
  MapWindow(f, r);
  MapVersions(f, "OSD", r.OSD, r.OSDNum, r.OSDReturned);
}

void Map(Fields f, CompositeSceneInfo& r) {
  f("ControlID", r.ControlID);
  MapSplitMode(f["Mode"], r.Mode);
  const bool hasWindows = r.Windows && r.WindowNum;
  if (f.reading() || hasWindows) MapVersions(f, "Windows", r.Windows, r.WindowNum, r.WindowsReturned);
  if (f.reading() || !hasWindows)
    MapVersions(f, "Windows", r.CompactWindows, r.CompactWindowNum, r.CompactWindowsReturned);
}

}  // namespace Quorin::Display
