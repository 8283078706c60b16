// The audio formats and audio sources of a device, and a record that selects a channel and stream. The library has no
// request classes for these records; applications define their own classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct NET_IN_AUDIO_CHANNEL_STREAM {
  uint32_t dwSize;
  int32_t nChannel;
  int32_t emStream;  // 0 main, 1 to 3 extra streams 1 to 3, 4 talkback, for which nChannel + 1 is written
};
void Map(Fields f, NET_IN_AUDIO_CHANNEL_STREAM& r);

struct NET_AUDIO_FORMAT_INFO {
  int32_t emCompression;  // code of TalkAudioCompressionNames (speak.h), but never 6 or 7
  int32_t nDepth, nFrequency, nPacketPeriod;
  uint8_t byReserved[60];
};
static_assert(sizeof(NET_AUDIO_FORMAT_INFO) == 76);
struct NET_AUDIO_FORMAT_LIST {
  uint32_t dwSize;
  int32_t nFormatCount;
  NET_AUDIO_FORMAT_INFO stuFormats[64];
};
void Map(Fields f, NET_AUDIO_FORMAT_LIST& r);

struct NET_AUDIO_SOURCE_CAPS {
  uint32_t dwSize;
  Bool bSupportSourceSelect;
  int32_t nSourceTypeCount;
  char szSourceType[16][32];
};
void Map(Fields f, NET_AUDIO_SOURCE_CAPS& r);

}  // namespace Quorin
