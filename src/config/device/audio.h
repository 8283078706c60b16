// Detection of sounds, and settings of audio inputs and outputs.
#pragma once
#include "config/alarm/linkage.h"

namespace Quorin {

struct CFG_AUDIO_DETECT_INFO {  // "AudioDetect" of one input
  Bool bEnable;
  int32_t nMinVolume, nMaxVolume;
  Bool bAnomalyDetect;
  int32_t nAnomalySensitive;
  Bool bMutationDetect;
  int32_t nMutationThreshold;
  AlarmLinkage stuEventHandler;
  Bool bIntensityDetect;
  uint32_t nIntensityDecibelGate;
};
static_assert(sizeof(CFG_AUDIO_DETECT_INFO) == 337188);

// For "AudioOutEqualizer", "AudioOutSuppression" and "AudioInControl", nChannel is the index of the element in the
// JSON. The element may have another index in stuChannels.
struct CFG_EQUALIZER_STEP_INFO {
  int32_t nMinFrequency, nMaxFrequency, nGain;
};
struct CFG_AUDIO_OUT_EQUALIZER_CHANNEL_INFO {
  int32_t nChannel, nStepCount;
  CFG_EQUALIZER_STEP_INFO stuSteps[16];
};
struct CFG_AUDIO_OUT_EQUALIZER_INFO {  // "AudioOutEqualizer"
  int32_t nChannelCount;
  CFG_AUDIO_OUT_EQUALIZER_CHANNEL_INFO stuChannels[16];
};
static_assert(sizeof(CFG_AUDIO_OUT_EQUALIZER_INFO) == 3204);

struct CFG_AUDIO_OUT_SUPPRESSION_CHANNEL_INFO {
  int32_t nChannel;
  Bool bAutoFrequencyControl, bAutoEchoCancellation;
};
struct CFG_AUDIO_OUT_SUPPRESSION_INFO {  // "AudioOutSuppression"
  int32_t nChannelCount;
  CFG_AUDIO_OUT_SUPPRESSION_CHANNEL_INFO stuChannels[16];
};
static_assert(sizeof(CFG_AUDIO_OUT_SUPPRESSION_INFO) == 196);

struct CFG_AUDIO_IN_CONTROL_CHANNEL_INFO {
  int32_t nChannel;
  Bool bPower, bSquishSuppression;
};
struct CFG_AUDIO_IN_CONTROL_INFO {  // "AudioInControl"
  int32_t nChannelCount;
  CFG_AUDIO_IN_CONTROL_CHANNEL_INFO stuChannels[32];
};
static_assert(sizeof(CFG_AUDIO_IN_CONTROL_INFO) == 388);

struct AudioInput {
  char AudioSource[256];
};
static_assert(sizeof(AudioInput) == 256);

}  // namespace Quorin
