#include "config/analysis/diagnosis_profiles.h"

#include <string>

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, VideoDiagnosisCaps& r) {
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
  f("Enable", r.Enable);
  f("Threshold1", r.Threshold1);
  f("Threshold2", r.Threshold2);
  f("MinDuration", r.MinDuration);
}
static void Map(Fields f, DiagnosisThresholdCheck& r) { MapThresholds(f, r); }
static void Map(Fields f, DiagnosisStriationCheck& r) {
  MapThresholds(f, r);
  f.zeroOrOne("UVDetection", r.UVDetection);
}
static void Map(Fields f, DiagnosisLevelCheck& r) { MapThresholds(f, r); }
static void Map(Fields f, DiagnosisDurationCheck& r) {
  f("Enable", r.Enable);
  f("MinDuration", r.MinDuration);
}
static void Map(Fields f, DiagnosisSwitchCheck& r) { f("Enable", r.Enable); }
static void Map(Fields f, DiagnosisBrightnessCheck& r) {
  f("Enable", r.Enable);
  f("MinDuration", r.MinDuration);
  f("LowerThreshold1", r.LowerThreshold1);
  f("LowerThreshold2", r.LowerThreshold2);
  f("UpperThreshold1", r.UpperThreshold1);
  f("UpperThreshold2", r.UpperThreshold2);
}

static void MapAlgorithm(Fields f, const std::string& name, DiagnosisAlgorithm& r) {
  f(name + "Threshold", r.Threshold);
  const Fields percents = f[name];
  percents("DetectionPercent", r.DetectionPercent);
  percents("RecognitionPercent", r.RecognitionPercent);
  percents("AttributePercent", r.AttributePercent);
}
static void Map(Fields f, DiagnosisAlgorithmCheck& r) {
  f("Enable", r.Enable);
  MapAlgorithm(f, "FaceAlgorithm", r.Face);
  MapAlgorithm(f, "HumanBodyAlgorithm", r.HumanBody);
  MapAlgorithm(f, "VehicleAlgorithm", r.Vehicle);
  MapAlgorithm(f, "PlateNumAlgorithm", r.PlateNum);
}

template <class T> static void MapCheck(Fields f, const char* key, T* const& check) {
  f.preserve(check);
  if (check) f(key, *check);
}
static void MapLevels(Fields f, const char* key, DiagnosisLevelCheck* const& check) {
  f.preserve(check);
  if (!check) return;
  const Fields levels = f[key];
  levels("Enable", check->Enable);
  levels("WarnThreshold", check->Threshold1);
  levels("AlarmThreshold", check->Threshold2);
  levels("MinDuration", check->MinDuration);
}

static void Map(Fields f, VideoDiagnosisProfile& r) {
  f.preserve(r.Name);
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
static bool Map(Fields f, VideoDiagnosisList<VideoDiagnosisProfile>& r) {
  f.preserve(r.MaxCount, r.Records);
  return r.MaxCount && MapNamed(f, r);
}

extern const Rows<Command> DiagnosisProfileCommands = {
    Row<VideoDiagnosisCaps>("videoDiagnosisServer.getCaps",
                            ExactRecord.withTable("caps").withResult(ParseRules::MustBeExactlyTrueOrMissing),
                            ExactRecordText),
    Row<VideoDiagnosisList<VideoDiagnosisProfile>>("VideoDiagnosisProfile", ExactRecord, ExactRecordText),
};

}  // namespace Quorin
