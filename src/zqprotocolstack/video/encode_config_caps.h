// Asks how the streams of a video channel can be encoded, for example with which compressions, resolutions and bit
// rates.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_ENCODE_GET_CONFIG_CAPS {
  uint32_t dwSize;
  int32_t nChannel;
  int32_t emStream;       // 0 main, 1 to 3 extra, 4 snapshot; any other value is not written
  const char* pszConfig;  // JSON text of a configuration on which the device bases its answer, or null
};
static_assert(sizeof(NET_IN_ENCODE_GET_CONFIG_CAPS) == 24);
void Map(Fields f, NET_IN_ENCODE_GET_CONFIG_CAPS& r);

struct NET_ENCODE_RESOLUTION {
  int16_t nWidth, nHeight;
};
// Two resolutions that limit each other: codes of ExactResolutionFromName (Texts/resolution.h).
struct NET_ENCODE_RESOLUTION_LIMIT {
  int32_t emResolution1, emResolution2;
  uint8_t byReserved[1024];
};
static_assert(sizeof(NET_ENCODE_RESOLUTION_LIMIT) == 1032);

// The code of a video compression, from VideoCompressionNames (config/media/encode.h), is the number of its bit in
// dwVideoCompressionMask, and its index in stuIndividualResolution and nIndividualResolutionNum.
struct NET_ENCODE_FORMAT_CAPS {
  uint32_t dwSize;
  // Codes of TalkAudioCompressionNames (zqprotocolstack/audio/speak.h), but only 1 to 5, 8 and 21; 0 any other.
  int32_t emAudioCompression[64], nAudioCompressionNum;
  uint32_t dwVideoCompressionMask;
  NET_ENCODE_RESOLUTION stuResolution[64];
  int32_t nResolutionFPSMax[64];
  int32_t nResolutionNum;      // if bIndividualResolution is set, the count for the last known compression in the JSON
  int32_t nBitRateOptions[2];  // [0] is the second number in the JSON, [1] the first
  uint8_t byH264Profile[4];    // 1 baseline, 2 main, 3 extended, 4 high
  int32_t nH264ProfileNum;
  int32_t nCifPFrameSize[2];  // [0] is the second number in the JSON, [1] the first
  int32_t nFPSMax;            // 0 if each resolution has its own maximum in nResolutionFPSMax
  NET_ENCODE_RESOLUTION stuIndividualResolution[16][64];  // the resolutions for each video compression
  Bool bIndividualResolution;  // whether the resolutions are in stuIndividualResolution, not in stuResolution
  int32_t nIndividualResolutionNum[16];
  int32_t nResolutionLimitNum, nResolutionLimitExNum;
  NET_ENCODE_RESOLUTION_LIMIT stuResolutionLimit[10], stuResolutionLimitEx[10];
};
static_assert(sizeof(NET_ENCODE_FORMAT_CAPS) == 25624);

struct NET_OUT_ENCODE_GET_CONFIG_CAPS {
  uint32_t dwSize;
  NET_ENCODE_FORMAT_CAPS stuMainFormat[3], stuExtraFormat[3], stuSnapFormat[2];
  int32_t nMainFormatNum, nExtraFormatNum, nSnapFormatNum;
};
static_assert(sizeof(NET_OUT_ENCODE_GET_CONFIG_CAPS) == 205008);
void Map(Fields f, NET_OUT_ENCODE_GET_CONFIG_CAPS& r);

class CReqEncodeGetCfgCaps
    : public Request<"encode.getConfigCaps", NET_IN_ENCODE_GET_CONFIG_CAPS, NET_OUT_ENCODE_GET_CONFIG_CAPS> {
 public:
  CReqEncodeGetCfgCaps() { clearCaps(); }
  uint32_t m_nVideoStandard = 0;  // 0 PAL, 1 NTSC: some resolutions depend on it

 protected:
  bool PacketParams(Json::Value& root) override;
  bool ParseResult(const Json::Value& root) override;

 private:
  void clearCaps();
};

}  // namespace Quorin
