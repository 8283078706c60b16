#include "zqprotocolstack/ptz/lens_func.h"

namespace Quorin {

void Map(Fields f, LensFocusSteps& r) {
  f("Channel", r.Channel);
  const Fields steps = f["CmdInfo"];
  steps("Zoom", r.Zoom);
  steps("Focus", r.Focus);
  steps("Action", r.Action);
}
void Map(Fields f, LensInfo& r) { f["Info"]("Type", r.Type); }

void Map(Fields f, LensAngleAdjustment& r) {
  f("Channel", r.Channel);
  f["Direction"].store(int64_t(r.Direction) - 1);
  f("Velocity", r.Velocity);
}
void Map(Fields f, LensFocusAdjustment& r) {
  f("Channel", r.Channel);
  f("Type", r.Type);
  f("Direction", r.Direction);
  f("Step", r.Step);
  f("Mode", r.Mode);
}

void Map(Fields f, LensCaps& r) {
  const Fields caps = f["Caps"], angle = caps["AngleAdjust"], scene = caps["SceneCorrection"];
  caps("DepthField", r.DepthField);
  r.AngleAdjustSupport = angle.has("Support") ? angle["Support"].asUInt() + 1 : 0;
  angle("MaxVelocity", r.MaxVelocity);
  scene("Support", r.SceneCorrectionSupport);
  scene("Modes", r.Modes, r.ModesNum, ",Manual,Auto");
}
void Map(Fields f, LensDepthFieldStatus& r) {
  const Fields status = f["status"];
  status("Status", r.Status, ",Normal,AutoDepthField");
  status("DepthField", r.DepthField);
  status("TotalDepthFieldSteps", r.TotalDepthFieldSteps);
}

}  // namespace Quorin
