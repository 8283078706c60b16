// A device's reply to "Encode" read into its records, and what a user would write instead: RapidJSON's document and the
// same members read from it. nlohmann's document is parsed only.
#include "config/media/encode.h"

#include <benchmark/benchmark.h>
#include <rapidjson/document.h>

#include <algorithm>
#include <cstdio>
#include <cstring>
#include <nlohmann/json.hpp>
#include <string>
#include <vector>

#include "client.h"

using Quorin::EncodeConfig;
using Quorin::StreamFormat;

constexpr int Channels = 32;

// As a device writes it, with some variety in the numbers.
static std::string Formats(int channel, int count) {
  std::string list = "[ ";
  for (int i = 0; i < count; ++i) {
    char format[800];
    std::snprintf(format, sizeof format,
                  R"({ "Audio" : { "Channels" : [ 0, 1 ], "Compression" : "G.711A", "Depth" : 16, "Frequency" : 8000, )"
                  R"("Mix" : false, "Mode" : 0, "Pack" : "VODE", "PacketPeriod" : 20 }, "AudioEnable" : true, )"
                  R"("SnapEnable" : false, "Video" : { "BitRate" : %d, "BitRateControl" : "VBR", )"
                  R"("Compression" : "%s", "FPS" : %d.000000, "GOP" : %d, "Height" : %d, "MaxBitrate" : 8192, )"
                  R"("Pack" : "VODE", "Profile" : "High", "Quality" : %d, "Width" : %d, "resolution" : "%s" }, )"
                  R"("VideoEnable" : true })",
                  4096 >> i, channel % 3 ? "H.265" : "H.264", 25 - i, 50 + channel, channel % 5 ? 1080 : 720, 4 + i % 3,
                  channel % 5 ? 1920 : 1280, channel % 5 ? "1920x1080" : "720P");
    if (i) list += ", ";
    list += format;
  }
  return list + " ]";
}

static const std::string& Reply() {
  static const std::string reply = [] {
    std::string text = R"({ "id" : 4, "params" : { "table" : [ )";
    for (int i = 0; i < Channels; ++i) {
      text += i ? R"(, { "ExtraFormat" : )" : R"({ "ExtraFormat" : )";
      text += Formats(i, 1) + R"(, "MainFormat" : )" + Formats(i, 4) + R"(, "SnapFormat" : )" + Formats(i, 1) + " }";
    }
    return text + R"( ] }, "result" : true, "session" : 1187345 })";
  }();
  return reply;
}

// ---- with RapidJSON ----

using Json = rapidjson::Value;

template <class Flag> static const Json* Find(const Json& object, const char* name, Flag& has) {
  const auto found = object.FindMember(name);
  has = found != object.MemberEnd() && !found->value.IsNull();
  return has ? &found->value : nullptr;
}
template <class Flag> static void ReadInt(const Json& object, const char* name, Flag& has, int32_t& number) {
  if (const Json* v = Find(object, name, has)) number = v->IsInt() ? v->GetInt() : 0;
}
template <class Flag> static void ReadBool(const Json& object, const char* name, Flag& has, Quorin::Bool& on) {
  if (const Json* v = Find(object, name, has)) on = v->IsBool() && v->GetBool();
}
template <class Flag, size_t N>
static void ReadName(const Json& object, const char* name, Flag& has, int32_t& code, const char* const (&names)[N]) {
  const Json* v = Find(object, name, has);
  if (!v) return;
  const char* text = v->IsString() ? v->GetString() : "";
  code = int32_t(std::find_if(names, names + N, [&](const char* n) { return std::strcmp(n, text) == 0; }) - names);
}

static void ReadFormat(const Json& format, StreamFormat& r) {
  static const char* const Sounds[] = {"G.711A", "PCM",          "G.711Mu", "AMR",    "AAC",
                                       "G.726",  "MPEG2-Layer2", "G.729",   "G.722.1"};
  static const char* const Pictures[] = {"MPEG4", "MS-MPEG4",  "MPEG2", "MPEG1", "H.263",
                                         "MJPG",  "FCC-MPEG4", "H.264", "H.265", "SVAC"};
  static const char* const Controls[] = {"CBR", "VBR"};
  static const char* const Packs[] = {"VODE", "PS"};
  static const char* const Profiles[] = {"", "Baseline", "Main", "Extended", "High"};

  ReadBool(format, "AudioEnable", r.HasAudioEnable, r.AudioEnable);
  if (const Json* audio = Find(format, "Audio", r.HasAudio); audio && audio->IsObject()) {
    ReadName(*audio, "Compression", r.HasAudioCompression, r.AudioCompression, Sounds);
    ReadInt(*audio, "Depth", r.HasDepth, r.Depth);
    ReadInt(*audio, "Frequency", r.HasFrequency, r.Frequency);
    ReadInt(*audio, "Mode", r.HasMode, r.Mode);
    ReadName(*audio, "Pack", r.HasAudioPack, r.AudioPack, Packs);
    ReadInt(*audio, "PacketPeriod", r.HasPacketPeriod, r.PacketPeriod);
    ReadBool(*audio, "Mix", r.HasMix, r.Mix);
    if (const Json* list = Find(*audio, "Channels", r.HasChannels); list && list->IsArray()) {
      r.ChannelsNum = int32_t(std::min<uint32_t>(list->Size(), 8));
      for (int i = 0; i < r.ChannelsNum; ++i) r.Channels[i] = (*list)[uint32_t(i)].GetUint();
    }
  }
  ReadBool(format, "VideoEnable", r.HasVideoEnable, r.VideoEnable);
  bool has;
  if (const Json* video = Find(format, "Video", has); video && video->IsObject()) {
    ReadInt(*video, "BitRate", r.HasBitRate, r.BitRate);
    ReadName(*video, "BitRateControl", r.HasBitRateControl, r.BitRateControl, Controls);
    ReadName(*video, "Compression", r.HasCompression, r.Compression, Pictures);
    if (const Json* fps = Find(*video, "FPS", r.HasFPS)) r.FPS = fps->IsNumber() ? fps->GetFloat() : 0;
    ReadInt(*video, "GOP", r.HasGOP, r.GOP);
    ReadInt(*video, "Height", r.HasHeight, r.Height);
    ReadName(*video, "Pack", r.HasPack, r.Pack, Packs);
    ReadName(*video, "Profile", r.HasProfile, r.Profile, Profiles);
    ReadInt(*video, "Quality", r.HasQuality, r.Quality);
    ReadInt(*video, "Width", r.HasWidth, r.Width);
    ReadInt(*video, "MaxBitrate", has, r.MaxBitrate);
  }
  ReadBool(format, "SnapEnable", r.HasSnapEnable, r.SnapEnable);
}

static void ReadFormats(const Json& channel, const char* name, StreamFormat (&formats)[4], uint32_t& count) {
  const auto list = channel.FindMember(name);
  count = list != channel.MemberEnd() && list->value.IsArray() ? list->value.Size() : 0;
  for (uint32_t i = 0; i < std::min(count, 4u); ++i) ReadFormat(list->value[i], formats[i]);
}

static bool ReadWithRapidJson(const char* text, EncodeConfig* channels, uint32_t room) {
  rapidjson::Document reply;
  if (reply.Parse(text).HasParseError() || !reply["result"].GetBool()) return false;
  const Json& table = reply["params"]["table"];
  for (uint32_t i = 0; i < std::min(table.Size(), room); ++i) {
    EncodeConfig& r = channels[i];
    r.Marker = 3;
    r.Channel = int32_t(i);
    ReadFormats(table[i], "MainFormat", r.MainFormat, r.MainFormatNum);
    ReadFormats(table[i], "ExtraFormat", r.ExtraFormat, r.ExtraFormatNum);
    ReadFormats(table[i], "SnapFormat", r.SnapFormat, r.SnapFormatNum);
    r.ExtraFormatListNum = int32_t(std::min(r.ExtraFormatNum, 4u));
    std::copy_n(r.ExtraFormat, r.ExtraFormatListNum, r.ExtraFormatList);
  }
  return true;
}

// ---- the comparison ----

static std::vector<EncodeConfig> Read(bool withRapidJson) {
  std::vector<EncodeConfig> channels(Channels);
  const uint32_t size = uint32_t(channels.size() * sizeof channels[0]);
  const bool good = withRapidJson ? ReadWithRapidJson(Reply().c_str(), channels.data(), Channels)
                                  : CLIENT_ParseData("Encode", Reply().c_str(), channels.data(), size, nullptr);
  if (!good) channels.clear();
  return channels;
}

static void Encode(benchmark::State& state, bool withRapidJson) {
  const auto expected = Read(true), found = Read(false);
  if (expected.empty() || std::memcmp(expected.data(), found.data(), expected.size() * sizeof expected[0]) != 0)
    return state.SkipWithError("they read different records");
  std::vector<EncodeConfig> channels(Channels);
  for (auto _ : state) {
    const uint32_t size = uint32_t(channels.size() * sizeof channels[0]);
    if (withRapidJson) ReadWithRapidJson(Reply().c_str(), channels.data(), Channels);
    else CLIENT_ParseData("Encode", Reply().c_str(), channels.data(), size, nullptr);
    benchmark::DoNotOptimize(channels.data());
    benchmark::ClobberMemory();
  }
  state.SetBytesProcessed(int64_t(state.iterations() * Reply().size()));
}
BENCHMARK_CAPTURE(Encode, CLIENT_ParseData, false);
BENCHMARK_CAPTURE(Encode, RapidJSON, true);

static void EncodeParsed(benchmark::State& state) {
  for (auto _ : state) benchmark::DoNotOptimize(nlohmann::json::parse(Reply()));
  state.SetBytesProcessed(int64_t(state.iterations() * Reply().size()));
}
BENCHMARK(EncodeParsed)->Name("Encode/nlohmann, parsed only");

BENCHMARK_MAIN();
