/*
 * Reads the reply to "speak.getCaps" into a SpeakCaps record: the row at the end leads to the
 * outermost Map, whose calls on f descend through the other overloads to the formats, their
 * properties and the play paths.
 */
#include "config/media/talk.h"

#include <cstring>

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, SpeakAudioFormatProperty& r) {
  f("BitRate", r.BitRate);
  f("SampleBit", r.SampleBit);
  f("SampleRate", r.SampleRate);
}
static void Map(Fields f, SpeakAudioFormat& r) {
  f("Format", r.Format, "PCM,ADPCM,G.711A,G.711Mu,G.726,G.729,MPEG2,AMR,AAC");
  f("Property", r.Properties, r.PropertyNum);
}

static void Map(Fields f, SpeakPlayPath& r) {
  f("Path", r.Path);
  f("SupportUpload", r.SupportUpload);
  // SupportUpload has to be mapped before this test. Without upload support both limits keep the
  // zeros from the memset in the SpeakCaps overload.
  if (!r.SupportUpload) return;
  f("MaxFileUploadNum", r.MaxFileUploadNum);
  f("MaxUploadFileSize", r.MaxUploadFileSize);
}

static void Map(Fields f, SpeakCaps& r) {
  if (f.isNull()) return;  // leaves the caller's record as it was
  // The row turns clearing off, so old contents are removed here, once it is known that there is
  // something to read.
  std::memset(&r, 0, sizeof r);
  f("SupportedAudioFormat", r.Formats, r.FormatNum);
  f("AudioPlayPath", r.PlayPaths, r.PlayPathNum);
  f["VoicePlayPlan"]("Support", r.VoicePlayPlan);
  f["VoicePlayPlan"]("VoiceTaskNum", r.VoiceTaskNum);
}

extern const Rows<Command> TalkCommands = {
    ReadRow<SpeakCaps>("speak.getCaps", Caps.withoutClearing()),
};

}  // namespace Quorin
