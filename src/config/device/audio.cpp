#include "config/device/audio.h"

#include "config/command.h"

namespace Quorin {

static bool Map(Fields f, CFG_AUDIO_DETECT_INFO& r) {
  if (f.reading() && f.isNull()) return false;
  f.strict("Enable", r.bEnable);
  f.strict("MinVolume", r.nMinVolume);
  f.strict("MaxVolume", r.nMaxVolume);
  f.strict("AnomalyDetect", r.bAnomalyDetect);
  f.strict("AnomalySensitive", r.nAnomalySensitive);
  f.strict("MutationDetect", r.bMutationDetect);
  f.strict("MutationThreold", r.nMutationThreshold);
  f("EventHandler", r.stuEventHandler);
  f.strict("IntensityDetect", r.bIntensityDetect);
  f("IntensityDecibelGate", r.nIntensityDecibelGate);
  return true;
}

static void Map(Fields f, CFG_EQUALIZER_STEP_INFO& r) {
  f("MinFrequency", r.nMinFrequency);
  f("MaxFrequency", r.nMaxFrequency);
  f("Gain", r.nGain);
}

static bool MapChannel(Fields f, CFG_AUDIO_OUT_EQUALIZER_CHANNEL_INFO& r) {
  if (f.reading() && !f["EqualizerStep"].isArray()) return false;
  f.orNull("EqualizerStep", r.stuSteps, r.nStepCount);
  return true;
}

static bool MapChannel(Fields f, CFG_AUDIO_OUT_SUPPRESSION_CHANNEL_INFO& r) {
  if (f.reading() && f.isNull()) return false;
  f("AutoFrequencyControl", r.bAutoFrequencyControl);
  f("AutoEchoCancellation", r.bAutoEchoCancellation);
  return true;
}

static bool MapChannel(Fields f, CFG_AUDIO_IN_CONTROL_CHANNEL_INFO& r) {
  if (f.reading() && f.isNull()) return false;
  f("Power", r.bPower);
  f("SquishSuppression", r.bSquishSuppression);
  return true;
}

template <class Channel, int N> static void MapChannels(Fields f, Channel (&channels)[N], int32_t& count) {
  if (f.writing()) {
    for (uint32_t i = 0; i < uint32_t(count) && i < N; ++i)
      if (channels[i].nChannel >= 0 && channels[i].nChannel <= N) MapChannel(f[channels[i].nChannel], channels[i]);
    return;
  }
  count = 0;
  for (int i = 0; f.isArray() && i < int(f.size()) && i < N; ++i)
    if (MapChannel(f[i], channels[count])) channels[count++].nChannel = i;
}

static void Map(Fields f, CFG_AUDIO_OUT_EQUALIZER_INFO& r) { MapChannels(f, r.stuChannels, r.nChannelCount); }
static void Map(Fields f, CFG_AUDIO_OUT_SUPPRESSION_INFO& r) { MapChannels(f, r.stuChannels, r.nChannelCount); }
static void Map(Fields f, CFG_AUDIO_IN_CONTROL_INFO& r) { MapChannels(f, r.stuChannels, r.nChannelCount); }

constexpr ParseRules Channels = OneOrEmpty.asArray();

static void Map(Fields f, AudioInput& r) { f("AudioSource", r.AudioSource); }

extern const Rows<Command> AudioCommands = {
    Row<CFG_AUDIO_DETECT_INFO>("AudioDetect",
                               {.clears = ParseRules::AllButCallersMembers,
                                .ifMissing = ParseRules::Fails,
                                .ifOtherType = ParseRules::SucceedsWithLength0,
                                .length = ParseRules::BytesThatFit},
                               ArrayUnlessOne(WholeText)),
    Row<CFG_AUDIO_IN_CONTROL_INFO>("AudioInControl", Channels, WholeText),
    Row<CFG_AUDIO_OUT_EQUALIZER_INFO>("AudioOutEqualizer", Channels, WholeText),
    Row<CFG_AUDIO_OUT_SUPPRESSION_INFO>("AudioOutSuppression", Channels, WholeText),
    Row<AudioInput>("AudioInput", OneOrEmpty.ofOneChannel(), NullForShort),
};

}  // namespace Quorin
