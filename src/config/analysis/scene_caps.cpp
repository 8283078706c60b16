#include "config/analysis/scene_caps.h"

#include <algorithm>
#include <cstring>

#include "Mapping/fields.h"
#include "Texts/dictionary.h"

namespace Quorin {

static void ReadStaffs(Fields f, uint8_t (&staffs)[2]) {
  if (f.size() < 2) return;
  Map(f[1], staffs[0]);
  Map(f[0], staffs[1]);
}

static void Read(Fields scene, SceneModuleCaps& r) {
  const Fields calibration = scene["SupportedCalibrateParams"], params = scene["SupportedSceneParams"];
  const Fields f = scene["SupportedModuleParams"], measured = f["SizeFilter"]["MeasureMode"];
  constexpr const char* AreaTypes[] = {"Groud", "Horizontal", "Vertical", "Any"};
  for (int i = 0; i < 4; ++i) {
    if (!calibration.has(AreaTypes[i])) continue;
    CalibrateAreaCaps& area = r.CalibrateAreas[r.CalibrateAreaNum++];
    area.Type = i + 1;
    ReadStaffs(calibration[AreaTypes[i]]["HorizontalStaffs"], area.HorizontalStaffs);
    ReadStaffs(calibration[AreaTypes[i]]["VerticalStaffs"], area.VerticalStaffs);
  }
  calibration("MaxCelibateAreas", r.MaxCelibateAreas);
  params("CameraAspect", r.CameraAspect);
  params("Jitter", r.Jitter);
  params("Dejitter", r.Dejitter);
  params("SupportFightCalibrate", r.SupportFightCalibrate);
  f("Disturbance", r.Disturbance);
  f("AntiDisturbance", r.AntiDisturbance);
  f("Backlight", r.Backlight);
  f("Shadow", r.Shadow);
  f("Accuracy", r.Accuracy);
  f("MovingStep", r.MovingStep);
  f("ScalingFactor", r.ScalingFactor);
  f("ThresholdY", r.ThresholdY);
  f("ThresholdUV", r.ThresholdUV);
  f("ThresholdEdge", r.ThresholdEdge);
  f("DetectBalance", r.DetectBalance);
  f("AlgorithmIndex", r.AlgorithmIndex);
  f("Highlight", r.Highlight);
  f("Snapshot", r.Snapshot);
  f("DetectRegion", r.DetectRegion);
  f("ExcludeRegion", r.ExcludeRegion);
  f("ContourAssistantTrack", r.ContourAssistantTrack);
  measured("Pixel", r.Pixel);
  measured("Metric", r.Metric);
  measured("CalibratedPixel", r.CalibratedPixel);
  scene("MaxRules", r.MaxRules);
  scene("SupportedSetModule", r.SupportedSetModule);
}

static void Read(Fields f, FaceDetectParamCaps& r) {
  f("FaceDetectTypes", r.FaceDetectTypes, r.FaceDetectTypeNum, ",Visual,Thermal,SwitchByTime");
  f["Visual"]("SupportFaceRight", r.SupportFaceRight);
  f["Visual"]("SupportFaceUp", r.SupportFaceUp);
  f["Visual"]("SupportFaceRoll", r.SupportFaceRoll);
}
static void Read(Fields events, LastEventListCaps& r) {
  for (uint32_t i = 0; i < std::min(events.size(), 32u); ++i) {
    const Fields name = events[int(i)];
    const uint32_t code = name.isString() ? EventTypeNameToCode(name.asText()) : 0;
    if (code) r.Events[r.EventNum++] = code;
  }
}
static void Read(Fields scene, const char* name, SceneDetailCaps& r) {
  scene("ClassAlias", r.ClassAlias);
  scene["Calibration"]("HorizontalLines", r.HorizontalLines);
  scene["Calibration"]("VerticalLines", r.VerticalLines);
  if (std::strcmp(name, "AnatomyTempDetect") == 0) Read(scene["SupportedFaceDetectParams"], r.FaceDetectParams);
  if (std::strcmp(name, "StereoBehavior") == 0) Read(scene["OnlyFindLastEvtList"], r.OnlyFindLastEvtList);
}

static void Map(Fields f, GenealAttitudeCaps& r) {
  f("MaxRules", r.MaxRules);
  f("ShowType", r.ShowType);
}

template <class T> static int32_t ReadScenes(Fields caps, T (&scenes)[32]) {
  const Fields all = caps["SupportedScenes"];
  const int32_t count = all.isObject() ? int32_t(std::min(all.size(), 32u)) : 0;
  for (int32_t i = 0; i < count; ++i) {
    T& r = scenes[i];
    const Fields scene = all.memberAt(i, r.Name), rules = scene["SupportedRules"];
    scene("SupportedObjectTypes", r.ObjectTypes, r.ObjectTypeNum);
    r.RuleNum = rules.isObject() ? int32_t(std::min(rules.size(), 128u)) : 0;
    for (int32_t k = 0; k < r.RuleNum; ++k) ReadRuleCaps(rules[rules.keyAt(k)], rules.keyAt(k), r.Rules[k]);
    Read(scene, r.Module);
    caps["SupportedSceneSubType"](r.Name, r.Module.SubTypes, r.Module.SubTypeNum);
    Read(scene, r.Name, r.Detail);
    if constexpr (requires { r.Attitudes; }) {
      const Fields params = scene["SupportedSceneParams"];
      scene("VehicleTypeSplit", r.VehicleTypeSplit, r.VehicleTypeSplitNum, ",Func,Standard");
      params("PrivacyMaskSupport", r.PrivacyMaskSupport);
      params("PrivacyMaskTypes", r.PrivacyMaskTypes, r.PrivacyMaskTypeNum, ",HumanFace,Human");
      if (std::strcmp(r.Name, "GenealAttitude") == 0) scene("GenealAttitude", r.Attitudes, r.AttitudeNum);
    }
  }
  return count;
}
int32_t ReadSceneCaps(Fields caps, SceneCaps (&scenes)[32]) { return ReadScenes(caps, scenes); }
int32_t ReadSceneCaps(Fields caps, SceneCapsEx (&scenes)[32]) { return ReadScenes(caps, scenes); }

}  // namespace Quorin
