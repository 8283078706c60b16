// A device's reply to "Encode" read into its records, and what a user would write instead: RapidJSON's document and the
// same members read from it. Then the records written, beside RapidJSON's writer and a document that is ready for it.
#include "config/media/encode.h"

#include <rapidjson/document.h>
#include <rapidjson/writer.h>

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <nlohmann/json.hpp>
#include <string>
#include <vector>

#include "client.h"
#include "measure.h"

using Quorin::EncodeConfig;
using Quorin::StreamFormat;

constexpr int Channels = 32;

// One stream's members as a pattern for Vary. FPS becomes a real such as 17.000000, which is why
// ReadFormat accepts any number there and not just an integer. Channel is built from this string
// during static initialization, so this must stay above it.
static const std::string Format = R"({ "Audio" : { "Channels" : [ 0, 1 ], "Compression" : "<AAC|G.711A|G.711Mu>",
  "Depth" : 16, "Frequency" : <8000|16000|48000>, "Mix" : false, "Mode" : 0, "Pack" : "VODE", "PacketPeriod" : 20 },
  "AudioEnable" : <true|false>, "SnapEnable" : false, "Video" : { "BitRate" : <256-8192>, "BitRateControl" : "<CBR|VBR>",
  "Compression" : "<H.264|H.265>", "FPS" : <10-30>.000000, "GOP" : <20-120>, "Height" : <576|720|1080|1440|2160>,
  "MaxBitrate" : 8192, "Pack" : "VODE", "Profile" : "<Main|High>", "Quality" : <1-6>,
  "Width" : <704|1280|1920|2560|3840>, "resolution" : "<D1|720P|1080P|4K>" }, "VideoEnable" : true })";

// Six formats: one extra, four main and one snap. The placeholders are still unexpanded here, so
// Vary draws separate values for each of the six.
static const std::string Channel = R"({ "ExtraFormat" : [ )" + Format + R"( ], "MainFormat" : [ )" + Format + ", " +
                                   Format + ", " + Format + ", " + Format + R"( ], "SnapFormat" : [ )" + Format +
                                   " ] }";

static std::string Reply() {
  std::string channels;
  for (int i = 0; i < Channels; ++i) channels += (i ? ", " : "") + Vary(Channel);
  return R"({ "id" : 4, "params" : { "table" : [ )" + channels + R"( ] }, "result" : true, "session" : 1187345 })";
}

// ---- with RapidJSON ----

using Json = rapidjson::Value;

// Sets `has` to false for a missing member and for a null one, and then returns null, so that
// callers leave the record's field as it was. Flag is deduced, since callers pass both the
// record's fields and a plain bool.
template <class Flag> static const Json* Find(const Json& object, const char* name, Flag& has) {
  const auto found = object.FindMember(name);
  has = found != object.MemberEnd() && !found->value.IsNull();
  return has ? &found->value : nullptr;
}
template <class Flag> static void ReadInt(const Json& object, const char* name, Flag& has, int32_t& number) {
  // A value of another type, such as 2.5 or a string, still sets the flag but reads as 0.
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
  // The code is the name's position in the list: "AAC" in Sounds gives 4. An unknown name gives N,
  // so 9 for Sounds, one past the last valid code.
  code = int32_t(std::find_if(names, names + N, [&](const char* n) { return std::strcmp(n, text) == 0; }) - names);
}

static void ReadFormat(const Json& format, StreamFormat& r) {
  // The order in these lists decides the codes and must agree with the library's, or the
  // comparison in MeasureEncode ends the program. In Profiles, "Main" is 2 and "High" is 4.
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
      // A longer list is cut to 8, and ChannelsNum counts only what is kept, unlike the counts of
      // ReadFormats.
      r.ChannelsNum = int32_t(std::min<uint32_t>(list->Size(), 8));
      for (int i = 0; i < r.ChannelsNum; ++i) r.Channels[i] = (*list)[uint32_t(i)].GetUint();
    }
  }
  ReadBool(format, "VideoEnable", r.HasVideoEnable, r.VideoEnable);
  // Find needs a flag to set, but nothing reads this one: it serves for Video itself and for
  // MaxBitrate.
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

// Stores the full length of the device's list in `count`, though at most 4 formats are read: a
// list of 6 gives 6. Whoever walks `formats` by `count` must therefore stop at 4.
static void ReadFormats(const Json& channel, const char* name, StreamFormat (&formats)[4], uint32_t& count) {
  const auto list = channel.FindMember(name);
  count = list != channel.MemberEnd() && list->value.IsArray() ? list->value.Size() : 0;
  for (uint32_t i = 0; i < std::min(count, 4u); ++i) ReadFormat(list->value[i], formats[i]);
}

static bool ReadWithRapidJson(const char* text, EncodeConfig* channels, uint32_t room) {
  // Built and freed anew in each run, so the timing includes its memory. The records take only
  // numbers and codes from it, and nothing stored in them points into it afterwards.
  rapidjson::Document reply;
  if (reply.Parse(text).HasParseError() || !reply["result"].GetBool()) return false;
  const Json& table = reply["params"]["table"];
  for (uint32_t i = 0; i < std::min(table.Size(), room); ++i) {
    EncodeConfig& r = channels[i];
    // Marker and Channel aren't read from the JSON, but MeasureEncode compares whole records byte
    // by byte, so they have to be set as the library sets them.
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

static bool ReadWithLibrary(const char* text, EncodeConfig* channels, uint32_t room) {
  return CLIENT_ParseData("Encode", text, channels, uint32_t(room * sizeof *channels), nullptr);
}

void MeasureEncode() {
  // Static, because Measure only registers the tasks: they run after this function has returned,
  // and reach these objects without capturing them.
  static std::vector<EncodeConfig> channels(Channels), expected(Channels);
  static const std::string reply = Reply();
  // Checked before anything is timed, so that both sides are known to produce the same records.
  // The first call also fills the channels that are written below.
  if (!ReadWithLibrary(reply.c_str(), channels.data(), Channels) ||
      !ReadWithRapidJson(reply.c_str(), expected.data(), Channels) ||
      std::memcmp(channels.data(), expected.data(), Channels * sizeof channels[0]) != 0) {
    std::puts("The libraries read different records.");
    std::exit(1);
  }
  Measure("Encode read/Quorin", reply.size(), [] { return ReadWithLibrary(reply.c_str(), channels.data(), Channels); });
  Measure("Encode read/RapidJSON", reply.size(),
          [] { return ReadWithRapidJson(reply.c_str(), expected.data(), Channels); });
  Measure("Encode read/nlohmann, parsed only", reply.size(), [] { return !nlohmann::json::parse(reply).empty(); });

  // Both write the same members.
  static char text[100000];
  constexpr uint32_t size = uint32_t(Channels * sizeof channels[0]);
  // This text gives the length for both rates and the content of the document, so it has to be
  // written first. Parse copies the strings, so the document doesn't depend on `text`, which the
  // next task overwrites.
  CLIENT_PacketData("Encode", channels.data(), size, text, sizeof text);
  static rapidjson::Document document;
  document.Parse(text);
  Measure("Encode written/Quorin", std::strlen(text),
          [] { return CLIENT_PacketData("Encode", channels.data(), size, text, sizeof text); });
  Measure("Encode written/RapidJSON", std::strlen(text), [] {
    rapidjson::StringBuffer out;
    rapidjson::Writer writer(out);
    return document.Accept(writer);
  });
}
