// Audio settings: routing, muting, mixing, volume, pitch, a custom sound, and reactions to the sound level
// (AudioSpirit).
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct AudioSpiritProperty {
  int32_t Channel, Priority, Preset;
};
static_assert(sizeof(AudioSpiritProperty) == 12);

struct AudioSpirit {
  Bool Enable;
  int32_t AudioLimit, DelayTime;
  int32_t Reserved;
  AudioSpiritProperty* Properties;  // the caller's array, with `PropertyNum` elements
  int32_t PropertyNum;              // set by the caller to the capacity of Properties; reading sets it to the count
  int32_t OutNum;
  int32_t Out[32];
};
static_assert(sizeof(AudioSpirit) == 160);

struct AudioMatrixOutput {
  ExactBool Present;  // false if null or missing in the JSON
  CountOrNone InputChannelNum;
  int16_t InputChannels[32];
};
static_assert(sizeof(AudioMatrixOutput) == 72);

struct AudioMatrix {
  ExactBool Present;  // false if null or missing in the JSON
  CountOrNone OutputNum;
  AudioMatrixOutput Outputs[8];
};
static_assert(sizeof(AudioMatrix) == 584);

struct AudioMatrixConfig {
  CountOrNone MatrixNum;
  AudioMatrix Matrices[4];
};
static_assert(sizeof(AudioMatrixConfig) == 2340);

struct AudioSilenceEntry {
  int32_t MatrixIndex;  // 0 to 3
  int32_t OutputIndex;  // 0 to 7
  CountOrNone InputChannelNum;
  int16_t InputChannels[32];
};
static_assert(sizeof(AudioSilenceEntry) == 76);

struct AudioMatrixSilence {
  int32_t MaxEntryNum;         // capacity of Entries, set by the caller; this many are written
  int32_t RetEntryNum;         // how many entries were read
  AudioSilenceEntry* Entries;  // the caller's array, with `MaxEntryNum` elements
};
static_assert(sizeof(AudioMatrixSilence) == 16);

struct AudioVolume {  // "AudioInputVolume", "AudioMixVolume", "AudioOutputVolume"
  CountOrNone Num;
  uint8_t Volumes[32];
};
static_assert(sizeof(AudioVolume) == 36);

struct AudioMix {
  int32_t ChannelNum;
  int32_t Channels[32];
};
struct AudioMixChannelConfig {
  int32_t MixNum;
  AudioMix Mixes[16];
};
static_assert(sizeof(AudioMixChannelConfig) == 2116);

struct AudioTouchConfig {
  Bool Enable;
  int32_t PitchNum;
  int32_t Pitches[64];  // -50 to 50; any other is written as null, which reads as -999
};
static_assert(sizeof(AudioTouchConfig) == 264);

struct CFG_CUSTOM_AUDIO {  // "CustomAudio"
  char szPlateNotInDB[260];
};

}  // namespace Quorin
