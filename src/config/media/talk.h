// The capabilities of a device for playing sounds, such as its audio formats.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct SpeakAudioFormatProperty {
  int32_t BitRate, SampleBit, SampleRate;
};

struct SpeakAudioFormat {
  int32_t Format;  // 0 PCM, 1 ADPCM, 2 G.711A, 3 G.711Mu, 4 G.726, 5 G.729, 6 MPEG2, 7 AMR, 8 AAC
  int32_t PropertyNum;
  SpeakAudioFormatProperty Properties[32];
};
static_assert(sizeof(SpeakAudioFormat) == 392);

struct SpeakPlayPath {
  char Path[256];
  Bool SupportUpload;
  int32_t MaxFileUploadNum, MaxUploadFileSize;
};
static_assert(sizeof(SpeakPlayPath) == 268);

struct SpeakCaps {  // "speak.getCaps"; unchanged if the reply lacks "caps"
  int32_t FormatNum;
  SpeakAudioFormat Formats[16];
  int32_t PlayPathNum;
  SpeakPlayPath PlayPaths[8];
  Bool VoicePlayPlan;
  int32_t VoiceTaskNum;
};
static_assert(sizeof(SpeakCaps) == 8432);

}  // namespace Quorin
