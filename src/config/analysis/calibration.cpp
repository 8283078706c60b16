#include "config/analysis/calibration.h"

#include <algorithm>

#include "config/command.h"
#include "config/media/ptz.h"

namespace Quorin {

void Map(Fields f, CalibrateStaff& r) {
  f("Start", r.Start);
  f("End", r.End);
  f.ifPresent("Length", r.Length);
  if (f.reading() || r.Type) f.ifPresent("Type", r.Type, AnyCase(",Horizontal,Vertical,Any,Cross").keepUnknown());
}

void Map(Fields f, CalibrateAreaInfo& r) {
  f.ifPresent("Line", r.Line, r.LineNum);
  f.ifPresent("Length", r.Length);
  f.ifPresent("Method", r.Method, ",Scene,Lane,Plate,Stereo");
  f.orEmpty("Area", r.Area, r.AreaNum);
  f.ifPresent("Staffs", r.Staffs, r.StaffNum);
  if (f.reading() || r.Type) f.ifPresent("Type", r.Type, AnyCase(",Groud,Horizontal,Vertical,Any").keepUnknown());
}

static void Map(Fields f, VideoAnalyseCalibrateInfo& r) {
  f.ifPresent("SceneID", r.SceneID);
  f.ifPresent("PtzPresetID", r.PtzPresetID);
  if (f.reading()) r.HasCalibrateArea = f.has("CalibrateArea");
  f("CalibrateArea", r.CalibrateArea.Areas, r.CalibrateArea.AreaNum);
  MapPtzPosition(f["Position"], r.Pan, r.Tilt, r.Zoom);
}

static bool Map(Fields f, VideoAnalyseCalibrateList& r) {
  if (f.reading()) r.Count = int32_t(std::min(f.size(), uint32_t(std::max(r.MaxCount, 0))));
  if (r.Count && !r.Scenes) return false;
  for (int32_t i = 0; i < r.Count; ++i) {
    if (f.reading() && (f[i].isNull() || !f[i].isObject())) return false;
    Map(f[i], r.Scenes[i]);
  }
  return true;
}

extern const Rows<Command> CalibrationCommands = {
    Row<VideoAnalyseCalibrateList>("VideoAnalyseCalibrate",
                                   {.result = ParseRules::Unread,
                                    .clears = ParseRules::Nothing,
                                    .missing = ParseRules::ReadsEmpty,
                                    .arrays = false,
                                    .lists = true,
                                    .length = ParseRules::Untold},
                                   {.clears = false, .cutsNewline = false}),
};

}  // namespace Quorin
