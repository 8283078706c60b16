#include "config/analysis/calibration.h"

#include <algorithm>

#include "config/command.h"
#include "config/media/ptz.h"

namespace Quorin {

void Map(Fields f, CalibrateStaff& r) {
  f("Start", r.Start);
  f("End", r.End);
  f("Length", r.Length);
  if (f.reading() || r.Type) f("Type", r.Type, AnyCase(",Horizontal,Vertical,Any,Cross").ignoreUnknown());
}

void Map(Fields f, CalibrateAreaInfo& r) {
  f("Line", r.Line, r.LineNum);
  f("Length", r.Length);
  f("Method", r.Method, ",Scene,Lane,Plate,Stereo");
  f.orEmptyList("Area", r.Area, r.AreaNum);
  f("Staffs", r.Staffs, r.StaffNum);
  if (f.reading() || r.Type) f("Type", r.Type, AnyCase(",Groud,Horizontal,Vertical,Any").ignoreUnknown());
}

static void Map(Fields f, VideoAnalyseCalibrateInfo& r) {
  f("SceneID", r.SceneID);
  f("PtzPresetID", r.PtzPresetID);
  if (f.reading()) r.HasCalibrateArea = f.has("CalibrateArea");
  f("CalibrateArea", r.CalibrateArea.Areas, r.CalibrateArea.AreaNum);
  MapPtzPosition(f["Position"], r.Pan, r.Tilt, r.Zoom);
}

static bool Map(Fields f, VideoAnalyseCalibrateList& r) {
  f.preserve(r.MaxCount, r.Scenes);
  if (f.reading()) r.Count = int32_t(std::min(f.size(), uint32_t(std::max(r.MaxCount, 0))));
  if (r.Count && !r.Scenes) return false;
  for (int32_t i = 0; i < r.Count; ++i) {
    const Fields scene = f[i];
    if (f.writing()) Map(scene, r.Scenes[i]);
    else if (scene.isNull() || !scene.isObject()) return false;
    else scene.readInto(&r.Scenes[i], TypeOf<VideoAnalyseCalibrateInfo>);
  }
  return true;
}

extern const Rows<Command> CalibrationCommands = {
    Row<VideoAnalyseCalibrateList>("VideoAnalyseCalibrate",
                                   {.result = ParseRules::IsIgnored,
                                    .clears = ParseRules::AllButCallersMembers,
                                    .ifMissing = ParseRules::ReadsAnyway,
                                    .mayBeArray = false,
                                    .recordIsArray = true,
                                    .length = ParseRules::NotReturned},
                                   UnclearedText),
};

}  // namespace Quorin
