#include "config/media/audio_matrix.h"

#include <algorithm>

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, AudioSpiritProperty& r) {
  f("Channel", r.Channel);
  f("Priority", r.Priority);
  f("Preset", r.Preset);
}
static void Map(Fields f, AudioSpirit& r) {
  f("Enable", r.Enable);
  f("AudioLimit", r.AudioLimit);
  f("DelayTime", r.DelayTime);
  f.callersArray("Property", r.Properties, r.PropertyNum, r.PropertyNum);
  f["Linkage"]["LowerMatrix"].orNull("Out", r.Out, r.OutNum);
}

static void Map(Fields f, AudioMatrixOutput& r) {
  if (f.reading()) r.Present = !f.isNull();
  if (r.Present) f.orEmptyList("InputChannel", r.InputChannels, r.InputChannelNum);
}
static void Map(Fields f, AudioMatrix& r) {
  if (f.reading()) r.Present = !f.isNull();
  if (!r.Present) return;
  f.createList();
  f.list(r.Outputs, r.OutputNum);
}
static void Map(Fields f, AudioMatrixConfig& r) { f.list(r.Matrices, r.MatrixNum); }

// The entries are the silenced outputs, with their indexes in the JSON. Reading empties the whole array first, since
// writing includes all entries up to MaxEntryNum.
static bool Map(Fields f, AudioMatrixSilence& r) {
  constexpr int32_t Matrices = 4, Outputs = 8;
  f.preserve(r.Entries, r.MaxEntryNum);
  const int32_t capacity = r.Entries ? r.MaxEntryNum : 0;
  if (f.writing()) {
    for (int32_t i = 0; i < capacity; ++i) {
      AudioSilenceEntry& entry = r.Entries[i];
      if (uint32_t(entry.MatrixIndex) >= Matrices || uint32_t(entry.OutputIndex) >= Outputs) return false;
      f[entry.MatrixIndex][entry.OutputIndex]("InputChannel", entry.InputChannels, entry.InputChannelNum);
    }
    return true;
  }
  std::fill_n(r.Entries, capacity, AudioSilenceEntry());
  for (int32_t matrix = 0; matrix < Matrices; ++matrix) {
    for (int32_t output = 0; output < Outputs && r.RetEntryNum < capacity; ++output) {
      const Fields silenced = f[matrix][output];
      if (silenced.isNull()) continue;
      AudioSilenceEntry& entry = r.Entries[r.RetEntryNum++];
      entry.MatrixIndex = matrix;
      entry.OutputIndex = output;
      silenced("InputChannel", entry.InputChannels, entry.InputChannelNum);
    }
  }
  return true;
}

static void Map(Fields f, AudioVolume& r) { f.list(r.Volumes, r.Num); }

static void Map(Fields f, AudioMix& r) { f("Combination", r.Channels, r.ChannelNum); }
static void Map(Fields f, AudioMixChannelConfig& r) { f.list(r.Mixes, r.MixNum); }

static void Map(Fields f, AudioTouchConfig& r) {
  f("Enable", r.Enable);
  const Fields all = f["Info"];
  if (f.reading()) r.PitchNum = all.isArray() ? int32_t(std::min(all.size(), 64u)) : 0;
  for (uint32_t i = 0; i < std::min(uint32_t(r.PitchNum), 64u); ++i) {
    const Fields info = all[int(i)];
    if (f.reading() && info.isNull()) r.Pitches[i] = -999;
    else if (f.reading() || (r.Pitches[i] >= -50 && r.Pitches[i] <= 50)) info("Pitch", r.Pitches[i]);
  }
}

static void Map(Fields f, CFG_CUSTOM_AUDIO& r) { f("PlateNotInDB", r.szPlateNotInDB); }

extern const Rows<Command> AudioMatrixCommands = {
    Row<AudioSpirit>("AudioSpirit", OneOrEmpty.withCallersMembers(), NullForShort),
    Row<AudioMatrixConfig>("AudioMatrixConfig", OneOrEmpty.asArray(), NullForShort),
    Row<AudioMatrixSilence>("AudioMatrixSilence", OneOrEmpty.withCallersMembers().asArray(), NullForShort),
    Row<AudioVolume>("AudioInputVolume", OneRecord.asArray(), UnclearedText),
    Row<AudioVolume>("AudioOutputVolume", OneRecord.asArray(), UnclearedText),
    Row<AudioVolume>("AudioMixVolume", OneRecord.asArray(), UnclearedText),
    TableRow<AudioMixChannelConfig>("AudioMixChannel", Holds::OneArray),
    TableRow<AudioTouchConfig>("AudioTouch"),
    TableRow<CFG_CUSTOM_AUDIO>("CustomAudio", Holds::One, true),
};

}  // namespace Quorin
