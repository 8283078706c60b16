#include "config/analysis/diagnosis_profiles.h"

#include <cstring>
#include <string>

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, VideoDiagnosisCaps& r) {
  if (f.reading()) std::memset(&r, 0, sizeof r);
  f("SupportedType", r.SupportedType, r.SupportedTypeCount);
  f("MaxProfiles", r.MaxProfiles);
  f("MaxTasks", r.MaxTasks);
  f("MaxSourcesOfTask", r.MaxSourcesOfTask);
  f("MaxProjects", r.MaxProjects);
  if (f.writing()) return;
  f("SupportedProfileConfig", r.SupportedProfileConfig);
  f("MaxSources", r.MaxSources);
  f("MaxConcurrent", r.MaxConcurrent);
  f("LeftSources", r.LeftSources);
  f("LeftDiskSpace", r.LeftDiskSpace);
  f("LeftDiskUsedDays", r.LeftDiskUsedDays);
}

template <class T> static void MapThresholds(Fields f, T& r) {
  f.ifPresent("Enable", r.Enable);
  f.ifPresent("Threshold1", r.Threshold1);
  f.ifPresent("Threshold2", r.Threshold2);
  f.ifPresent("MinDuration", r.MinDuration);
}
static void Map(Fields f, DiagnosisThresholdCheck& r) { MapThresholds(f, r); }
static void Map(Fields f, DiagnosisStriationCheck& r) {
  MapThresholds(f, r);
  if (f.has("UVDetection")) f.zeroOrOne("UVDetection", r.UVDetection);
}
static void Map(Fields f, DiagnosisLevelCheck& r) { MapThresholds(f, r); }
static void Map(Fields f, DiagnosisDurationCheck& r) {
  f.ifPresent("Enable", r.Enable);
  f.ifPresent("MinDuration", r.MinDuration);
}
static void Map(Fields f, DiagnosisSwitchCheck& r) { f.ifPresent("Enable", r.Enable); }
static void Map(Fields f, DiagnosisBrightnessCheck& r) {
  f.ifPresent("Enable", r.Enable);
  f.ifPresent("MinDuration", r.MinDuration);
  f.ifPresent("LowerThreshold1", r.LowerThreshold1);
  f.ifPresent("LowerThreshold2", r.LowerThreshold2);
  f.ifPresent("UpperThreshold1", r.UpperThreshold1);
  f.ifPresent("UpperThreshold2", r.UpperThreshold2);
}

static void MapAlgorithm(Fields f, const std::string& name, DiagnosisAlgorithm& r) {
  f.ifPresent(name + "Threshold", r.Threshold);
  const Fields percents = f[name];
  percents.ifPresent("DetectionPercent", r.DetectionPercent);
  percents.ifPresent("RecognitionPercent", r.RecognitionPercent);
  percents.ifPresent("AttributePercent", r.AttributePercent);
}
static void Map(Fields f, DiagnosisAlgorithmCheck& r) {
  f.ifPresent("Enable", r.Enable);
  MapAlgorithm(f, "FaceAlgorithm", r.Face);
  MapAlgorithm(f, "HumanBodyAlgorithm", r.HumanBody);
  MapAlgorithm(f, "VehicleAlgorithm", r.Vehicle);
  MapAlgorithm(f, "PlateNumAlgorithm", r.PlateNum);
}

template <class T> static void MapCheck(Fields f, const char* key, T* check) {
  if (check) f.ifPresent(key, *check);
}
static void MapLevels(Fields f, const char* key, DiagnosisLevelCheck* check) {
  if (!check || !f.has(key)) return;
  const Fields levels = f[key];
  levels.ifPresent("Enable", check->Enable);
  levels.ifPresent("WarnThreshold", check->Threshold1);
  levels.ifPresent("AlarmThreshold", check->Threshold2);
  levels.ifPresent("MinDuration", check->MinDuration);
}

static void Map(Fields f, VideoDiagnosisProfile& r) {
  MapCheck(f, "VideoDitherDetection", r.VideoDitherDetection);
  MapCheck(f, "VideoStriationDetection", r.VideoStriationDetection);
  MapCheck(f, "VideoLossDetection", r.VideoLossDetection);
  MapCheck(f, "VideoCoverDetection", r.VideoCoverDetection);
  MapCheck(f, "VideoFrozenDetection", r.VideoFrozenDetection);
  MapCheck(f, "VideoBrightnessDetection", r.VideoBrightnessDetection);
  MapCheck(f, "VideoContrastDetection", r.VideoContrastDetection);
  MapCheck(f, "VideoUnbalanceDetection", r.VideoUnbalanceDetection);
  MapCheck(f, "VideoNoiseDetection", r.VideoNoiseDetection);
  MapCheck(f, "VideoBlurDetection", r.VideoBlurDetection);
  MapCheck(f, "VideoSceneChangeDetection", r.VideoSceneChangeDetection);
  MapCheck(f, "VideoDelay", r.VideoDelay);
  MapCheck(f, "PTZMoving", r.PTZMoving);
  MapCheck(f, "VideoBlackAndWhite", r.VideoBlackAndWhite);
  MapCheck(f, "VideoDramaticChange", r.VideoDramaticChange);
  MapCheck(f, "VideoAvailability", r.VideoAvailability);
  MapLevels(f, "SnowflakeDetection", r.SnowflakeDetection);
  MapCheck(f, "VideoAlgorithmType", r.VideoAlgorithmType);
  MapLevels(f, "VideoFilckeringDetection", r.VideoFilckeringDetection);
  MapLevels(f, "VideoLossFrameDetection", r.VideoLossFrameDetection);
  f("IsCompareRecord", r.IsCompareRecord);
}
static bool Map(Fields f, VideoDiagnosisList<VideoDiagnosisProfile>& r) { return r.MaxCount && MapNamed(f, r); }

constexpr ParseRules One =
    But(But(OneKeptAlways, &ParseRules::exact, true), &ParseRules::result, ParseRules::MustNotBeFalse);
constexpr PackRules ExactText{.exact = true, .clears = false, .cutsNewline = false};

extern const Rows<Command> DiagnosisProfileCommands = {
    Row<VideoDiagnosisCaps>("videoDiagnosisServer.getCaps",
                            But(But(One, &ParseRules::table, "caps"), &ParseRules::result, ParseRules::MustSayTrue),
                            ExactText),
    Row<VideoDiagnosisList<VideoDiagnosisProfile>>("VideoDiagnosisProfile", One, ExactText),
};

}  // namespace Quorin
