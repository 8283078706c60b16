#include "zqprotocolstack/video/detection.h"

namespace Quorin {

constexpr Names SoundTypeNames = ",AudioCry,AudioAlarm,AudioGunshot,AudioExplosion,AudioScream,AudioCrashingGlass";

void Map(Fields f, NET_OUT_AUDIO_DETECT_CAPS& r) {
  const Fields caps = f["caps"];
  caps("VolumeDetect", r.VolumeDetect);
  caps("AnomalyDetect", r.AnomalyDetect);
  caps.all("AnomalySensitiveRange", r.AnomalySensitiveRange);
  caps("MutationDetect", r.MutationDetect);
  caps.all("MutationThreoldRange", r.MutationThreoldRange);
  caps("InfantCryDetect", r.InfantCryDetect);
  caps("IntensityDetect", r.IntensityDetect);
  caps.all("IntensityDecibelGateRange", r.IntensityDecibelGateRange);
  const Fields smart = caps["SmartSoundDetect"];
  smart("Support", r.SmartSoundSupport);
  if (r.SmartSoundSupport) smart("Types", r.Types, r.TypeCount, SoundTypeNames);
  smart["Conflict"]("Intelli", r.ConflictIntelli, r.ConflictCount);
}

void Map(Fields f, NET_IN_ATTACH_SOUND_DATA& r) { f("Source", r.Source); }

void Map(Fields f, NET_SOUND_DATA_INFO& r) {
  const Fields data = f["Data"];
  data("Channel", r.Channel);
  data("SoundVolume", r.SoundVolume);
  data.strict("Source", r.Source);
}

void Map(Fields f, NET_OUT_VIDEO_DETECT_CAPS& r) {
  const Fields caps = f["caps"];
  caps("SupportBlind", r.SupportBlind);
  caps("SupportLoss", r.SupportLoss);
  caps("SupportMotion", r.SupportMotion);
  caps("MotionResult", r.MotionResult);
  caps("MotionColumns", r.MotionColumns);
  caps("MotionRows", r.MotionRows);
  caps("MotionDetectWindow", r.MotionDetectWindow);
  caps("BlindColumns", r.BlindColumns);
  caps("BlindRows", r.BlindRows);
  caps("BlindDetectWindow", r.BlindDetectWindow);
  caps("PositionDetect", r.PositionDetect);
  caps("DetectVersion", r.DetectVersion, r.DetectVersionCount, Names(",V1.0,V3.0"));
  caps("BlindDetectVersion", r.BlindDetectVersion, r.BlindDetectVersionCount,
       Names(",FullScreenDetect,MultiWindowDetect"));
  r.MotionLinkPtzPreset = !caps["MotionLinkPtzPreset"].isBool() || caps["MotionLinkPtzPreset"].asBool();
  caps("MotionLinkPtzTour", r.MotionLinkPtzTour);
  caps("MotionLinkPtzPattern", r.MotionLinkPtzPattern);
  caps("UnFocusDetect", r.UnFocusDetect);
  caps("AlarmDetect", r.AlarmDetect);
  caps("SupportMovedDetect", r.SupportMovedDetect);
  caps["SmartMotion"]("Support", r.SmartMotionSupport);
  caps["SmartMotion"]("SmartType", r.SmartType, r.SmartTypeCount, Names(",Human,Vehicle"));
}

static void Map(Fields f, NET_MOTION_DATA_ITEM& r) {
  f("id", r.id);
  f("threshold", r.threshold);
}

void Map(Fields f, NET_MOTION_DATA_INFO& r) {
  f("data", r.Data, r.DataCount);
  uint32_t rows[32];
  f("Region", rows, r.RegionRows);
  r.RegionColumns = 22;  // the device sends each row as a number: bit 21 is the first column, bit 0 the last
  for (int row = 0; row < r.RegionRows; ++row)
    for (int i = 0; i < r.RegionColumns; ++i) r.Region[row][i] = rows[row] >> (r.RegionColumns - 1 - i) & 1;
}

}  // namespace Quorin
