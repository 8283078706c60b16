// Detection in the sound and the picture of a device: what it supports, and subscriptions to the volume of the sound
// and to the regions of the picture where something moves.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_OUT_AUDIO_DETECT_CAPS {
  uint32_t dwSize;
  Bool VolumeDetect, AnomalyDetect;
  uint32_t AnomalySensitiveRange[2];
  Bool MutationDetect;
  uint32_t MutationThreoldRange[2];
  Bool InfantCryDetect, IntensityDetect;
  uint32_t IntensityDecibelGateRange[2];
  Bool SmartSoundSupport;
  int32_t TypeCount, Types[32];  // 1 crying, 2 alarm, 3 gunshot, 4 explosion, 5 scream, 6 breaking glass
  int32_t ConflictCount;
  char ConflictIntelli[32][32];
};
static_assert(sizeof(NET_OUT_AUDIO_DETECT_CAPS) == 1212);
void Map(Fields f, NET_OUT_AUDIO_DETECT_CAPS& r);

struct NET_IN_ATTACH_SOUND_DATA {
  uint32_t dwSize;
  uint8_t Reserved[24];
  char Source[36];
};
static_assert(sizeof(NET_IN_ATTACH_SOUND_DATA) == 64);
void Map(Fields f, NET_IN_ATTACH_SOUND_DATA& r);

struct NET_SOUND_DATA_INFO {
  uint32_t Reserved1;
  uint32_t Channel, SoundVolume;
  char Source[32];
  uint8_t Reserved2[256];
};
static_assert(sizeof(NET_SOUND_DATA_INFO) == 300);
void Map(Fields f, NET_SOUND_DATA_INFO& r);

struct NET_OUT_VIDEO_DETECT_CAPS {
  uint32_t dwSize;
  int32_t SupportBlind, SupportLoss, SupportMotion, MotionResult;
  uint32_t MotionColumns, MotionRows, MotionDetectWindow, BlindColumns, BlindRows, BlindDetectWindow;
  int32_t PositionDetect;
  int32_t DetectVersionCount, DetectVersion[64];            // 1 "V1.0", 2 "V3.0"
  int32_t BlindDetectVersionCount, BlindDetectVersion[64];  // 1 the whole picture, 2 several windows
  Bool MotionLinkPtzPreset;                                 // true if missing
  int32_t MotionLinkPtzTour, MotionLinkPtzPattern;
  uint32_t UnFocusDetect, AlarmDetect;
  int32_t SupportMovedDetect;
  Bool SmartMotionSupport;
  int32_t SmartTypeCount, SmartType[8];  // 1 people, 2 vehicles
  uint8_t Reserved[512];
};
static_assert(sizeof(NET_OUT_VIDEO_DETECT_CAPS) == 1144);
void Map(Fields f, NET_OUT_VIDEO_DETECT_CAPS& r);

struct NET_MOTION_DATA_ITEM {
  int32_t id, threshold;
  uint8_t Reserved[512];
};

struct NET_MOTION_DATA_INFO {
  uint32_t Reserved;
  int32_t DataCount;
  NET_MOTION_DATA_ITEM Data[4];
  int32_t RegionRows, RegionColumns;
  uint8_t Region[32][32];  // 1 where something moves
};
static_assert(sizeof(NET_MOTION_DATA_INFO) == 3120);
void Map(Fields f, NET_MOTION_DATA_INFO& r);

template <Key method> struct DetectionInstance : Instance<method, One<"channel">> {
  DetectionInstance() { this->m_stuIn.value = -1; }
};
struct CReqDevAudioDetectInstance : DetectionInstance<"devAudioDetect.factory.instance"> {};
struct CReqDevAudioDetectDestroy : Order<"devAudioDetect.destroy"> {};
struct CReqDevAudioDetect : Request<"devAudioDetect.getCaps", NoRecord, NET_OUT_AUDIO_DETECT_CAPS> {};
struct CAttachSoundData : Attach<"devAudioDetect.attachSoundData", "devAudioDetect.notifySoundData",
                                 NET_SOUND_DATA_INFO, NET_IN_ATTACH_SOUND_DATA> {};
struct CDetachSoundData : Detach<"devAudioDetect.detachSoundData"> {};

struct CReqDevVideoDetectInstance : DetectionInstance<"devVideoDetect.factory.instance"> {};
struct CReqDevVideoDetectDestroy : Order<"devVideoDetect.destroy"> {};
struct CReqDevVideoDetect : Request<"devVideoDetect.getCaps", NoRecord, NET_OUT_VIDEO_DETECT_CAPS> {};
struct CReqDevVideoDetectAttachMotionData : Attach<"devVideoDetect.attachMotionData", "devVideoDetect.notifyMotionData",
                                                   NET_MOTION_DATA_INFO, NoRecord, Proc::Session> {};
struct CReqDevVideoDetectDetachMotionData : Detach<"devVideoDetect.detachMotionData", NoRecord, Proc::Session> {};

}  // namespace Quorin
