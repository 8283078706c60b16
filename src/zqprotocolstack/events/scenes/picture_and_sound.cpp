#include "zqprotocolstack/events/scenes/picture_and_sound.h"

#include <algorithm>

#include "Texts/device_names.h"
#include "zqprotocolstack/events/traffic_event.h"

namespace Quorin {

static void Map(Fields f, DEV_EVENT_VIDEO_ABNORMAL_DETECTION_INFO& r) {
  MapSceneEvent(f, r);
  f("Type", r.Type,
    "Loss,Frozen,Blind,SceneChange,Dark,Light,Unbalance,Noise,Striation,Blur,Contrast,Motion,Filckering,Color,UnFocus,"
    "OverExposure,DramaticChange,SnowNoise,NoVideoData");
  if (!f.has("Type")) r.Type = 255;
  else if (!std::strcmp(f["Type"].asText(), "Cover")) r.Type = 2;
}

void Map(Fields f, DEV_EVENT_VIDEOMOTION_INFO& r) {
  MapEvent(f, r);
  MapCommInfo(f["CommInfo"], r.CommInfo);
  f.ifPresent("SenseMethod", r.SenseMethod, SensorTypeNames);
  f("DefenceAreaType", r.DefenceAreaType, DefenceAreaTypeNames);
  f("UserID", r.UserID);
  f("UserName", r.UserName);
  f("SN", r.SN);
  f("ExAlarmIn", r.ExAlarmIn);
}

static void Map(Fields f, DEV_EVENT_AUDIOABNORMAL_INFO& r) {
  MapEvent(f, r);
  f("Decibel", r.Decibel);
  f("Frequency", r.Frequency);
  f("AlarmType", r.AlarmType);
}

static void Map(Fields f, DEV_EVENT_VIDEOBLIND_INFO::Image& r) {
  f("IndexInData", r.IndexInData, -1);
  f("Offset", r.Offset);
  f("Length", r.Length);
  f.inRange("Type", r.Type, 0, 1, -1);
}

static void Map(Fields f, DEV_EVENT_VIDEOBLIND_INFO& r) {
  MapEvent(f, r);
  r.Time = EventOf(f).FileInfo.Time;
  f("DriverID", r.DriverID);
  f("ImageInfo", r.ImageInfo, r.ImageInfoNum);
  CopyRelatingVideos(f, r.RelatingVideoInfo, r.RelatingVideoInfoNum);
}

static void Map(Fields f, DEV_EVENT_VIDEOSTATIC_INFO& r) {
  MapEvent(f, r);
  f("Mode", r.Mode, AnyCase(",Indoor,Outdoor"));
}

using Motion = DEV_EVENT_SMARTMOTIONHUMAN_INFO;

static void Map(Fields f, Motion::Object& r) {
  f("HumanID", r.HumanID);
  f("Rect", r.Rect);
}

static void Map(Fields f, Motion& r) {
  MapEvent(f, r);
  const Fields windows = f["WindowId"], names = f["RegionName"];
  if (windows.isArray() && names.isArray()) r.RegionsNum = int32_t(std::min({windows.size(), names.size(), 32u}));
  for (int32_t i = 0; i < r.RegionsNum; ++i) {
    Map(windows[i], r.Regions[i].WindowId);
    Map(names[i], r.Regions[i].RegionName);
  }
  f("object", r.Objects, r.ObjectsNum);
}

static void Map(Fields f, DEV_EVENT_AUDIO_INTENSITY_INFO& r) {
  MapEvent(f, r);
  f["BelmoreAudioIntensity"]("Type", r.Type);
  f["BelmoreAudioIntensity"]("Msg", r.Msg);
}

static void Map(Fields f, DEV_EVENT_DO_TALK_ACTION_INFO& r) {
  MapEvent(f, r);
  f("CallID", r.CallID);
  f("Action", r.TalkAction, ",Invite,Hangup");
  const uint32_t callers = f["CallSrcMask"].asUInt();
  for (int i = 3; i > 0; --i)
    if (callers >> (i - 1) & 1) r.CallSrcMask = i;
  f("HangupReason", r.HangupReason, ",AnswerByVTH,RefuseByVTH,HangupByVTO");
}

static void Map(Fields f, DEV_EVENT_VIDEO_NORMAL_DETECTION_INFO& r) {
  MapEvent(f, r);
  f("Type", r.Type, PictureFaultNames);
}

static void Map(Fields f, DEV_EVENT_AI_PICK_DETECT_INFO& r) {
  MapEvent(f, r);
  f("Content", r.Content);
}

void Map(Fields f, NET_DEV_EVENT_AUDIO_MUTATION_INFO& r) {
  MapEvent(f, r);
  f("StartTime", r.StartTime);
  f("ACK", r.ACK);
  f("GroupID", r.SoundGroupID);
  f("Type", r.Type, ",AudioCry,AudioAlarm,AudioGunshot,AudioExplosion,AudioScream,AudioCrashingGlass");
  f("MaxEnergyValue", r.MaxEnergyValue);
  f("MinEnergyValue", r.MinEnergyValue);
  f("AverageEnergyValue", r.AverageEnergyValue);
}

void Map(Fields f, NET_DEV_EVENT_AUDIO_SAMPLE_INFO& r) {
  MapEvent(f, r);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("AudioRtsp", r.AudioRtsp);
  f("AudioDownload", r.AudioDownload);
}

static void Map(Fields f, DEV_EVENT_AUDIO_ANALYSIS_INFO& r) {
  MapEvent(f, r);
  f("TargetType", r.TargetType);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

static void Map(Fields f, DEV_EVENT_SMART_MOTION_EQUIPMENT_INFO::Equipment& r) {
  f("Rect", r.Rect);
  f["Image"]("IndexInData", r.ImageIndexInData, -1);
  f.inRange("MotionStatus", r.MotionStatus, 1, 2, 0);
  f("AlarmRegionId", r.AlarmRegionId);
}

static void Map(Fields f, DEV_EVENT_SMART_MOTION_EQUIPMENT_INFO& r) {
  MapSceneEvent(f, r);
  f["SceneImage"]("IndexInData", r.SceneImageIndexInData, -1);
}

extern const Rows<EventType> PictureAndSoundEvents = {
    {"VideoAbnormalDetection", TypeOf<DEV_EVENT_VIDEO_ABNORMAL_DETECTION_INFO>},
    {"VideoMotion", TypeOf<DEV_EVENT_VIDEOMOTION_INFO>},
    {"AudioAbnormalDetection", TypeOf<DEV_EVENT_AUDIOABNORMAL_INFO>},
    {"VideoBlind", TypeOf<DEV_EVENT_VIDEOBLIND_INFO>},
    {"VideoStatic", TypeOf<DEV_EVENT_VIDEOSTATIC_INFO>},
    {"SceneChange", EventOnly<DEV_EVENT_SCENE_CHANGE_INFO>},
    {"VideoUnFocus", EventOnly<DEV_EVENT_VIDEOUNFOCUS_INFO>},
    {"SmartMotionHuman", TypeOf<DEV_EVENT_SMARTMOTIONHUMAN_INFO>},
    {"SmartMotionVehicle", TypeOf<DEV_EVENT_SMARTMOTIONVEHICLE_INFO>},
    {"AudioIntensity", TypeOf<DEV_EVENT_AUDIO_INTENSITY_INFO>},
    {"_DoTalkAction_", TypeOf<DEV_EVENT_DO_TALK_ACTION_INFO>},
    {"VideoNormalDetection", TypeOf<DEV_EVENT_VIDEO_NORMAL_DETECTION_INFO>},
    {"AIPickDetect", TypeOf<DEV_EVENT_AI_PICK_DETECT_INFO>},
    {"AudioAnalysis", TypeOf<DEV_EVENT_AUDIO_ANALYSIS_INFO>},
    {"SmartMotionEquipment", TypeOf<DEV_EVENT_SMART_MOTION_EQUIPMENT_INFO>},
};

}  // namespace Quorin
