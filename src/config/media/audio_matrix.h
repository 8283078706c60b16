// Where the sounds of a matrix go, how loud they are, and the channels that are shown together.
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
  AudioSpiritProperty* Properties;  // the caller's
  int32_t PropertyNum;              // its room before reading
  int32_t OutNum;
  int32_t Out[32];
};
static_assert(sizeof(AudioSpirit) == 160);

struct AudioMatrixOutput {
  ExactBool Present;  // else nothing of it is written
  CountOrNone InputChannelNum;
  int16_t InputChannels[32];
};
static_assert(sizeof(AudioMatrixOutput) == 72);

struct AudioMatrix {
  ExactBool Present;  // the same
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
  int32_t MatrixIndex, OutputIndex;  // below 4 and 8
  CountOrNone InputChannelNum;
  int16_t InputChannels[32];
};
static_assert(sizeof(AudioSilenceEntry) == 76);

struct AudioMatrixSilence {
  int32_t MaxEntryNum;  // the room for entries, set by the caller; the number of them to write
  int32_t RetEntryNum;
  AudioSilenceEntry* Entries;  // the caller's
};
static_assert(sizeof(AudioMatrixSilence) == 16);

struct ComposeChannel {  // "ComposeLinkage"
  int32_t Split;
  int32_t Channels[256];
  int32_t ChannelNum;
};
static_assert(sizeof(ComposeChannel) == 1032);

struct LowerMatrixOutput {
  char Name[128];
  int32_t Mode;
  int32_t In[64];
  int32_t InNum;
};
static_assert(sizeof(LowerMatrixOutput) == 392);

struct LowerMatrixGroup {
  int32_t OutputNum;
  LowerMatrixOutput Outputs[32];
};
static_assert(sizeof(LowerMatrixGroup) == 12548);

struct LowerMatrix {
  int32_t GroupNum;
  LowerMatrixGroup Groups[16];
};
static_assert(sizeof(LowerMatrix) == 200772);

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
  int32_t Pitches[64];  // -50 to 50; any other for none
};
static_assert(sizeof(AudioTouchConfig) == 264);

}  // namespace Quorin
