#include "config/legacy/encoding.h"

#include <algorithm>

#include "config/legacy/translator.h"
#include "config/media/encode.h"
#include "config/storage/record.h"

namespace Quorin {

static constexpr Names Compressions = VideoCompressionNames.orMinusOne();
static constexpr Names RateControls = Names("CBR,VBR").orMinusOne();
static constexpr Names Profiles = AnyCase("Baseline,Main,Extended,High").from(1).orMinusOne();
static constexpr Names AudioFormats = Names("G.711A,PCM,G.711Mu,AMR,AAC").orMinusOne();

// The index is the code of a resolution. The heights are for PAL and for NTSC.
static constexpr struct {
  int16_t width, heights[2];
} Resolutions[] = {
    {704, {576, 480}},    {352, {576, 480}},    {704, {288, 240}},    {352, {288, 240}},    {176, {144, 120}},
    {640, {480, 480}},    {320, {240, 240}},    {480, {480, 480}},    {160, {128, 128}},    {800, {592, 592}},
    {1024, {768, 768}},   {1280, {800, 800}},   {1280, {1024, 1024}}, {1600, {1024, 1024}}, {1600, {1200, 1200}},
    {1920, {1200, 1200}}, {240, {192, 192}},    {1280, {720, 720}},   {1920, {1080, 1080}}, {1280, {960, 960}},
    {1872, {1408, 1408}}, {3744, {1408, 1408}}, {2048, {1536, 1536}}, {2432, {2050, 2050}}, {1216, {1024, 1024}},
    {1408, {1024, 1024}}, {3296, {2472, 2472}}, {2560, {1920, 1920}}, {960, {576, 480}},    {960, {720, 720}},
    {640, {360, 360}},    {320, {180, 180}},    {160, {90, 90}},
};
static void Resolution(const Fields& f, uint8_t& code, bool isNtsc) {
  const Fields width = f["Width"], height = f["Height"];
  if (f.writing()) {
    if (code >= std::size(Resolutions)) return;
    width.store(int32_t(Resolutions[code].width));
    height.store(int32_t(Resolutions[code].heights[isNtsc]));
  } else if (!width.isNull() && !height.isNull()) {
    code = 255;
    for (uint8_t i = std::size(Resolutions); i-- > 0;)
      if (width.asInt() == Resolutions[i].width && height.asInt() == Resolutions[i].heights[isNtsc]) code = i;
  }
}

// Returns the highest bit of the quality in a record: 128 for a quality from 0 to 100, and 0 for one of six levels. If
// the device doesn't send the range, the bit stays as it was.
static uint8_t RangeOf(const Fields& f, uint8_t quality) {
  if (f.has("QualityRange")) return f["QualityRange"].asInt() == 100 ? 128 : 0;
  return quality & 128;
}

static void MapStream(const Fields& f, LegacyStreamFormat& r, bool isNtsc) {
  const Fields video = f["Video"], audio = f["Audio"];
  f.ifPresent("VideoEnable", r.VideoEnable);
  video.ifPresent("Compression", r.Compression, Compressions);
  Resolution(video, r.Resolution, isNtsc);
  video.ifPresent("BitRateControl", r.BitRateControl, RateControls);
  MapCapped(video, "BitRate", r.BitRate);
  MapCapped(video, "GOP", r.GOP);
  video.ifPresent("Profile", r.Profile, Profiles);
  int32_t rate = uint8_t(r.FrameRate), quality = r.Quality & 127;
  video.ifPresent("FPS", rate);
  video.ifPresent("Quality", quality);
  if (f.reading()) {
    r.FrameRate = int8_t(rate);
    r.Quality = uint8_t(RangeOf(f, r.Quality) | (quality & 127));
  } else {
    f["QualityRange"].store(r.Quality & 128 ? 100 : 6);
  }
  f.ifPresent("AudioEnable", r.AudioEnable);
  audio.ifPresent("Compression", r.AudioFormat, AudioFormats);
  audio.ifPresent("Frequency", r.AudioFrequency);
  audio.ifPresent("Depth", r.AudioDepth);
}

// In records and legacy JSON, the frame rate of snapshots may be negative: -5 stands for one frame in 5 seconds.
static double RateOf(int32_t number) { return number < 0 ? -1.0 / number : number; }
static int32_t NumberOf(double rate) {
  return Clamped<int32_t>(rate > 0 && rate < 1 ? -(1 / rate + 0.5) : std::max(rate, 0.0));
}

static void Snapshot(const Fields& f, LegacyStreamFormat& r, bool isNtsc) {
  static constexpr uint8_t Levels[] = {10, 30, 50, 60, 80, 100};  // the record's numbers for the device's levels 1 to 6
  const Fields rate = f["FPS"], quality = f["Quality"];
  f.ifPresent("Compression", r.Compression, Compressions);
  Resolution(f, r.Resolution, isNtsc);
  const bool isLevel = r.Quality < 128 && r.Quality > 9;
  const uint8_t* const level = std::find(Levels, Levels + 6, r.Quality);
  if (f.writing()) {
    f["QualityRange"].store(r.Quality & 128 ? 100 : 6);
    int32_t number = r.Quality & 127;
    if (isLevel) number = level == Levels + 6 ? 0 : int32_t(level - Levels) + 1;
    quality.store(number);
    if (r.FrameRate > -128) rate.store(RateOf(r.FrameRate));
    return;
  }
  if (!rate.isNull()) r.FrameRate = int8_t(std::clamp(NumberOf(rate.asDouble()), -128, 127));
  const int32_t sent = quality.asInt();
  const uint8_t range = RangeOf(f, r.Quality);
  if (quality.isNull()) return;
  if (range || !isLevel) r.Quality = uint8_t(range | (sent & 127));
  else if (sent > 0 && sent < 7) r.Quality = Levels[sent - 1];
}

static bool Encode(const Fields& f, const ProtocolFixParam& param) {
  auto* r = LegacyRecord<LegacyEncodeConfig>(f, param);
  const uint32_t size = f.reading() ? param.ParseTargetSize : param.PackSourceSize;
  if (!r || size <= 408) return false;
  const bool isNtsc = param.VideoStandard == 1;
  for (int i = 0; i < 3; ++i) {
    MapStream(f["MainFormat"][i], r->MainFormat[i], isNtsc);
    MapStream(f["ExtraFormat"][i], r->ExtraFormat[i], isNtsc);
  }
  const Fields snapshots = f["SnapFormat"];
  // The call fails for a record that is too short for the snapshots, although the streams have been converted.
  if (size < sizeof *r) return false;
  for (int i = 0; i < 2; ++i)
    if (const Fields video = snapshots[i]["Video"]; f.writing() || !video.isNull())
      Snapshot(video, r->SnapFormat[i], isNtsc);
  snapshots[0]("SnapEnable", r->SnapEnable);
  return true;
}

static void Period(const Fields& f, LegacyColorPeriod& r) {
  f.ifPresent("Brightness", r.Brightness);
  f.ifPresent("Contrast", r.Contrast);
  f.ifPresent("Saturation", r.Saturation);
  f.ifPresent("Hue", r.Hue);
  if (f.has("TimeSection")) MapRecordSection(f["TimeSection"], r.Section);
}
static void VideoColor(const Fields& f, LegacyEncodeConfig& r) {
  if (f.reading() && f.isObject()) return Period(f, r.Colors[0]);
  for (int i = 0; i < 2 && (f.writing() || i < int(f.size())); ++i) Period(f[i], r.Colors[i]);
}

static void CopyAudioFormat(const Json::Value& from, Json::Value& to, bool toLegacy) {
  static constexpr const char* FormatNames[][2] = {{"G.711A", "G711A"}, {"G.711Mu", "G711U"}};
  to = from;
  for (const auto& names : FormatNames)
    if (from.asView() == names[!toLegacy]) to = names[toLegacy];
}

// Legacy JSON has no "QualityRange". A quality above 6 is treated as one from 0 to 100, any other as a
// level from 1 to 6.
static int32_t RangeOf(const Json::Value& quality) { return quality.asInt() > 6 ? 100 : 6; }

static void StreamText(const LegacyText& t) {
  t.flag("VideoEnable", "VideoEn");
  t.flag("AudioEnable", "AudioEn");
  const LegacyText video = t.in("Video");
  for (const char* key : {"Compression", "Width", "Height", "BitRateControl", "Quality", "BitRate"}) video.copy(key);
  if (t.toLegacy) {
    video.integer("FPS", "FPS");
    video.integer("GOP", "GOP");
    return;
  }
  video.copy("FPS");
  video.copy("GOP");
  (*t.to)["QualityRange"] = RangeOf(video.from["Quality"]);
}
static void SnapshotText(const LegacyText& t) {
  for (const char* key : {"Width", "Height", "Quality"}) t.integer(key, key);
  if (!t.has("FPS", "FPS")) return;
  const Json::Value& rate = t.from["FPS"];
  if (t.toLegacy) {
    (*t.to)["FPS"] = NumberOf(rate.asDouble());
  } else {
    (*t.to)["FPS"] = RateOf(rate.asInt());
    (*t.to)["QualityRange"] = RangeOf(t.from["Quality"]);
  }
}
static void EncodeText(const LegacyText& all) {
  LegacyText t = all;
  t.whole = !t.toLegacy;
  for (const char* key : {"MainFormat", "ExtraFormat"})
    for (int i = 0; i < 3; ++i) {
      const LegacyText stream = t.in(key).at(i);
      StreamText(stream);
      if (const Json::Value& format = t.from["Audio"]["Format"]; !t.toLegacy && !format.isNull())
        CopyAudioFormat(format, (*stream.to)["Audio"]["Compression"], false);
    }
  for (int i = 0; i < 2; ++i) SnapshotText(t.in("SnapFormat").at(i).in("Video"));
  const Json::Value& format = t.from["MainFormat"][0]["Audio"]["Compression"];
  if (t.toLegacy && !format.isNull()) CopyAudioFormat(format, (*t.to)["Audio"]["Format"], true);
}

static void VideoColorText(const LegacyText& t) {
  const bool isList = t.from.type() == Json::TypeArray;
  const LegacyText colors = t.toLegacy ? LegacyText{isList ? t.from[0] : t.from, &(*t.to)["VideoColor"], true}
                                       : LegacyText{t.from["VideoColor"], &(*t.to)[0], false};
  for (const char* key : {"Brightness", "Contrast", "Saturation", "Hue"}) colors.copy(key);
}

static const LegacySetting Settings[] = {
    {"Encode", Encode, AsText<EncodeText>},
    {"VideoColor", AsRecord<LegacyEncodeConfig, VideoColor>, AsText<VideoColorText>, "Encode"},
};
const LegacySettings LegacyEncodingSettings = Settings;

}  // namespace Quorin
