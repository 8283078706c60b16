#include "zqprotocolstack/split/window_manager_drawing.h"

#include "config/media/split_mode.h"

namespace Quorin {

void Map(Fields f, WindowModeInput& r) {
  f("window", r.window);
  MapSplitMode(f["mode"], r.mode);
}

static void Map(Fields f, LaidOutWindow& r) {
  f.exactly("rect", r.rect);
  f("window", r.window);
  f("zorder", r.zorder);
  f("ControlID", r.ControlID);
}

bool Map(Fields f, NET_OUT_WM_SETMODE& r) {
  if (f.isNull()) return false;
  f("windows", r.windows, r.windowNum);
  return true;
}

static void Map(Fields f, FishEyeRegion& r) {
  f("X", r.X);
  f("Y", r.Y);
  f("H", r.H);
  f("V", r.V);
  f("Available", r.Available);
}

void Map(Fields f, NET_IN_WM_SETFISHEYEPARAM& r) {
  f("window", r.window);
  const Fields operation = f["operation"], start = operation["InitParam"], ptz = f["EPtz"];
  if (r.PlaceHolder) operation("PlaceHolder", r.PlaceHolder);
  if (r.CalibrateMode) operation("CalibrateMode", r.CalibrateMode);
  start("UseRegion", r.UseRegion);
  start("Circular", r.Circular);
  start("Panorama", r.Panorama);
  start.orNull("Region", r.Region, r.RegionNum);
  ptz("OptWayType", r.OptWayType);
  ptz("OptWinNum", r.OptWinNum);
  ptz("OptWayData", r.OptWayData);
}

void Map(Fields f, AnnotationInput& r) {
  f("Window", r.Window);
  f("AnnotationState", r.AnnotationState, ",Start,Continue,End");
  f("Point", r.Point);
  f("Color", r.Color);
  f("Thickness", r.Thickness);
}

void Map(Fields f, ClearAnnotationInput& r) { f("Window", r.Window); }

}  // namespace Quorin
