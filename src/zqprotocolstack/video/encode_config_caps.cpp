#include "zqprotocolstack/video/encode_config_caps.h"

#include <cstdlib>

#include "Json/value.h"
#include "Texts/resolution.h"
#include "Utils/text.h"
#include "config/media/encode.h"

namespace Quorin {

struct EncodeCapsContext : Context {
  explicit EncodeCapsContext(bool ntsc) : Context{true, nullptr, &Family<EncodeCapsContext>}, ntsc(ntsc) {}
  bool ntsc;
};

void Map(Fields f, NET_IN_ENCODE_GET_CONFIG_CAPS& r) {
  f("channel", r.nChannel);
  f("stream", r.emStream, Names("Main,Extra1,Extra2,Extra3,Snapshot").omitUnnamed());
}

// Reads a name such as "VGA", or a size such as "704x576". Returns false on failure.
static bool Map(Fields f, NET_ENCODE_RESOLUTION& r) {
  static constexpr struct {
    const char* name;
    int16_t width, height, ntscHeight;
  } sizes[] = {
      {"NHD", 640, 360},      {"VGA", 640, 480},       {"QVGA", 320, 240},      {"SVCD", 480, 480},
      {"QQVGA", 160, 128},    {"SVGA", 800, 592},      {"SVGA1", 800, 600},     {"WVGA", 800, 480},
      {"FWVGA", 854, 480},    {"DVGA", 960, 640},      {"XVGA", 1024, 768},     {"WXGA", 1280, 800},
      {"WXGA2", 1280, 768},   {"WXGA3", 1280, 854},    {"WXGA4", 1366, 768},    {"SXGA", 1280, 1024},
      {"SXGA+", 1400, 1050},  {"WSXGA", 1600, 1024},   {"UXGA", 1600, 1200},    {"WUXGA", 1920, 1200},
      {"ND1", 240, 192},      {"720P", 1280, 720},     {"1080P", 1920, 1080},   {"QFHD", 3840, 2160},
      {"1_3M", 1280, 960},    {"2_5M", 1872, 1408},    {"5M", 3744, 1408},      {"3M", 2048, 1536},
      {"5_0M", 2432, 2048},   {"1_2M", 1216, 1024},    {"5_1M", 2560, 1920},    {"DV720P", 960, 720},
      {"HVGAW", 640, 360},    {"1080N", 960, 1080},    {"720", 1280, 720},      {"1080", 1920, 1080},
      {"D1", 704, 576, 480},  {"HD1", 352, 576, 480},  {"BCIF", 704, 288, 240}, {"2CIF", 704, 288, 240},
      {"CIF", 352, 288, 240}, {"QCIF", 176, 144, 120}, {"960H", 960, 576, 480},
  };
  const EncodeCapsContext* context = f.context().find<EncodeCapsContext>();
  const bool isNtsc = context && context->ntsc;
  const char* text = f.asText();
  NET_ENCODE_RESOLUTION found = {};
  for (const auto& size : sizes)
    if (!StrCaseCompare(size.name, text))
      found = {size.width, isNtsc && size.ntscHeight ? size.ntscHeight : size.height};
  if (const char* by = std::strchr(text, 'x'); by && !std::strchr(by + 1, 'x'))
    found = {int16_t(std::strtol(text, nullptr, 10)), int16_t(std::strtol(by + 1, nullptr, 10))};
  if (!found.nWidth || !found.nHeight) return false;
  r = found;
  return true;
}
static void Map(Fields f, NET_ENCODE_RESOLUTION_LIMIT& r) {
  r.emResolution1 = ExactResolutionFromName(f[0].asText());
  r.emResolution2 = ExactResolutionFromName(f[1].asText());
}

static void ReadReversed(Fields f, int32_t (&pair)[2]) {
  int32_t sent[2];
  if (!f.readNumbers(sent, 2)) return;
  pair[0] = sent[1];
  pair[1] = sent[0];
}

static void MapVideo(Fields f, NET_ENCODE_FORMAT_CAPS& r) {
  const Fields individual = f["IndividualResolution"];
  r.bIndividualResolution = !individual.isNull();
  if (!r.bIndividualResolution) f("ResolutionTypes", r.stuResolution, r.nResolutionNum);
  f("EncodingResolutionLimit", r.stuResolutionLimit, r.nResolutionLimitNum);
  f("EncodingResolutionLimitEx", r.stuResolutionLimitEx, r.nResolutionLimitExNum);

  constexpr Names compressions = VideoCompressionNames.readUnknownAs(-1);
  const Fields types = f["CompressionTypes"];
  for (int i = 0; types.isArray() && i < int(types.size()); ++i) {
    const char* name = types[i].asText();
    const int32_t compression = CodeOf(name, compressions);
    if (compression < 0) continue;
    r.dwVideoCompressionMask |= 1u << compression;
    if (!r.bIndividualResolution) continue;
    individual(name, r.stuIndividualResolution[compression], r.nIndividualResolutionNum[compression]);
    r.nResolutionNum = r.nIndividualResolutionNum[compression];
  }

  f("FPSMax", r.nFPSMax);
  if (f.has("ResolutionFPSMax")) {
    const Fields names = f["ResolutionTypes"], most = f["ResolutionFPSMax"];
    NET_ENCODE_RESOLUTION known;
    r.nFPSMax = 0;
    // Skip the frame rates of unknown resolutions, since stuResolution doesn't have these resolutions either.
    for (int i = 0, n = 0; i < int(most.size()) && n < 64; ++i) {
      const bool isUnknown = i < int(names.size()) && !Map(names[i], known);
      if (!isUnknown) r.nResolutionFPSMax[n++] = most[i].asInt();
    }
  }
  ReadReversed(f["BitRateOptions"], r.nBitRateOptions);
  f("H264Profile", r.byH264Profile, r.nH264ProfileNum, AnyCase(",Baseline,Main,Extended,High"));
  ReadReversed(f["CifPFrameSize"], r.nCifPFrameSize);
}

static void Map(Fields f, NET_ENCODE_FORMAT_CAPS& r) {
  f["Audio"]("CompressionTypes", r.emAudioCompression, r.nAudioCompressionNum,
             AnyCase(",PCM,G.711A,AMR,G.711Mu,G.726,,,AAC,,,,,,,,,,,,,ADPCM"));
  if (f.has("Video")) MapVideo(f["Video"], r);
}

void Map(Fields f, NET_OUT_ENCODE_GET_CONFIG_CAPS& r) {
  f("MainFormat", r.stuMainFormat, r.nMainFormatNum);
  f("ExtraFormat", r.stuExtraFormat, r.nExtraFormatNum);
  f("SnapFormat", r.stuSnapFormat, r.nSnapFormatNum);
}

void CReqEncodeGetCfgCaps::clearCaps() {
  m_out.clear();
  const auto clear = [](auto& formats) {
    for (NET_ENCODE_FORMAT_CAPS& format : formats)
      for (int i = 0; i < 10; ++i)
        for (NET_ENCODE_RESOLUTION_LIMIT* limit : {&format.stuResolutionLimit[i], &format.stuResolutionLimitEx[i]})
          limit->emResolution1 = limit->emResolution2 = -1;
  };
  clear(m_stuOut.stuMainFormat);
  clear(m_stuOut.stuExtraFormat);
  clear(m_stuOut.stuSnapFormat);
}

bool CReqEncodeGetCfgCaps::PacketParams(Json::Value& root) {
  Json::Value config;
  if (!Request::PacketParams(root)) return false;
  if (!m_stuIn.pszConfig || !Json::Parse(m_stuIn.pszConfig, config)) return true;
  if (config.isObject()) root["params"]["config"][0] = config;
  else if (config.isArray()) root["params"]["config"] = config;
  return true;
}

bool CReqEncodeGetCfgCaps::ParseResult(const Json::Value& root) {
  if (!root["result"].asBool()) return false;
  clearCaps();
  const EncodeCapsContext context(m_nVideoStandard == 1);
  const Json::Value& caps = root["params"]["caps"];
  if (caps.isObject()) MapAny<NET_OUT_ENCODE_GET_CONFIG_CAPS>(Fields(caps, context), &m_stuOut);
  else if (caps.isArray())  // the array has one element for all channels, or one for each channel
    MapAny<NET_OUT_ENCODE_GET_CONFIG_CAPS>(Fields(caps[caps.size() == 1 ? 0 : m_stuIn.nChannel], context), &m_stuOut);
  return true;
}

}  // namespace Quorin
