#include "zqprotocolstack/audio/audio_formats.h"

namespace Quorin {

void Map(Fields f, NET_IN_AUDIO_CHANNEL_STREAM& r) {
  f("stream", r.emStream, "Main,Extra1,Extra2,Extra3,Talkback");
  f["channel"].store(r.emStream == 4 ? r.nChannel + 1 : r.nChannel);
}

static void MapInteger(Fields f, const char* key, int32_t& number) { f.inRange(key, number, INT32_MIN, INT32_MAX, 0); }
static void Map(Fields f, NET_AUDIO_FORMAT_INFO& r) {
  f("Compression", r.emCompression,
    ",PCM,G.711A,AMR,G.711Mu,G.726,,,AAC,OGG,G.729,MPEG2,MPEG2-Layer2,G.722.1,,,,,,,,ADPCM,MP3");
  MapInteger(f, "Depth", r.nDepth);
  MapInteger(f, "Frequency", r.nFrequency);
  MapInteger(f, "PacketPeriod", r.nPacketPeriod);
}
void Map(Fields f, NET_AUDIO_FORMAT_LIST& r) { f("formats", r.stuFormats, r.nFormatCount); }

void Map(Fields f, NET_AUDIO_SOURCE_CAPS& r) {
  const Fields caps = f["caps"];
  caps("SupportSourceSelect", r.bSupportSourceSelect);
  caps("SourceType", r.szSourceType, r.nSourceTypeCount);
}

}  // namespace Quorin
