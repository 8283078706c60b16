#include "zqprotocolstack/synopsis/rule.h"

#include <algorithm>
#include <cstdio>

#include "Json/value.h"
#include "Mapping/fields.h"
#include "Texts/resolution.h"

namespace Quorin {

struct PackedColor {
  uint32_t value;
};
static void Map(Fields f, PackedColor& r) {
  uint32_t value = 0;
  for (int i = 0; i < 4; ++i) {
    const uint32_t shift = uint32_t(24 - 8 * i);
    if (f.reading()) value |= (f[i].asUInt() & 255) << shift;
    else f[i].store(r.value >> shift & 255);
  }
  if (f.reading()) r.value = value;
}
static void MapColors(Fields f, uint32_t (&colors)[16], uint32_t& count) {
  PackedColor all[16];
  for (int i = 0; i < 16; ++i) all[i].value = colors[i];
  f.list(all, count);
  if (f.reading())
    for (uint32_t i = 0; i < count; ++i) colors[i] = all[i].value;
}

// Reading ignores everything up to and including the first dash, if there is one.
static void MapTimeOfDay(Fields f, DateTime& r) {
  TimeOfDay time = {r.Hour, r.Minute, r.Second};
  if (f.writing()) return Map(f, time);
  const char *text = f.asText(), *dash = std::strchr(text, '-');
  std::sscanf(dash ? dash + 1 : text, "%d : %d : %d", &r.Hour, &r.Minute, &r.Second);
}

static void Map(Fields f, NET_VIDEO_SYNOPSIS_CONDITION_FILTER& r) {
  MapTimeOfDay(f["BeginTime"], r.BeginTime);
  MapTimeOfDay(f["EndTime"], r.EndTime);
  f("ObjectType", r.ObjectType);
  f("Category", r.Category);
  f("MinSizeClass", r.MinSizeClass);
  f("MaxSizeClass", r.MaxSizeClass);
  f("MinSpeed", r.MinSpeed);
  f("MaxSpeed", r.MaxSpeed);
  MapColors(f["MainColor"], r.MainColor, r.MainColorNum);
  f.zeroOrOne("PartitionLowerUpperBodyColor", r.PartitionLowerUpperBodyColor);
  if (r.PartitionLowerUpperBodyColor) MapColors(f["LowerBodyColor"], r.LowerBodyColor, r.LowerBodyColorNum);
}

// Maps an array that contains "VideoSummary" (`type` 1), "SynopsisVideo" (2) or both names (3).
static void MapOutputType(Fields f, uint8_t& type) {
  int32_t types[2] = {type == 2 ? 2 : 1, 2};
  int32_t count = 0;
  if (type == 1 || type == 2) count = 1;
  if (type == 3) count = 2;
  f.orNull("OutputType", types, count, Names("VideoSummary,SynopsisVideo").from(1));
  if (f.writing()) return;
  if (count == 2) type = 3;
  else type = uint8_t(count ? types[0] : 0);
}
static void MapResolution(Fields f, NET_VIDEO_SYNOPSIS_ANALYSE_RULE& r) {
  const Fields resolution = f["Resolution"];
  if (f.writing()) {
    if (!r.HasResolution) resolution.store("Original");
    else if (r.Resolution != 255) resolution.store(ResolutionCodeToName(r.Resolution));
    return;
  }
  r.HasResolution = f.has("Resolution") && std::strcmp(resolution.asText(), "Original") != 0;
  r.Resolution = r.HasResolution ? ResolutionNameToCode(resolution.asText()) : 0;
}

// Reads numbers above 255 as 255. Doesn't write 255, since the number may have been larger.
static void MapByte(Fields f, Json::Name key, uint8_t& number) {
  if (f.reading()) number = uint8_t(std::min(f[key].asUInt(), 255u));
  else if (number != 255) f(key, number);
}

static void Map(Fields f, NET_VIDEO_SYNOPSIS_ANALYSE_RULE& r) {
  MapOutputType(f, r.OutputType);
  MapByte(f, "Time", r.Time);
  MapByte(f, "Density", r.Density);
  f("EnableShowTime", r.EnableShowTime);
  f("EnableShowBox", r.EnableShowBox);
  f("EnableRecordResult", r.EnableRecordResult);
  f("EnableMaximizeUsedCPU", r.EnableMaximizeUsedCPU);
  f("EnableSmoothBorder", r.EnableSmoothBorder);
  MapResolution(f, r);
  f("ConditionFilter", r.ConditionFilter, r.ConditionFilterNum);
  if (f.reading() || r.OutputType == 2 || r.OutputType == 3) {
    f("OutputSubType", r.OutputSubType, Names("NormalPlayBack,FastSlowPlayBack").from(1).omitUnnamed());
    if (r.OutputSubType == 2) f("ExtractFrameRate", r.ExtractFrameRate);
  }
  f("Speed", r.Speed);
  f("Size", r.Size);
  if (f.has("Direction", r.HasDirection)) f.all("Direction", r.Direction);
}

void ParseVideoSynopsisAnalyseRule(const Json::Value& from, NET_VIDEO_SYNOPSIS_ANALYSE_RULE& rule) {
  Read(from, rule);
  if (!rule.DetailRule || !rule.DetailRuleLen) return;
  Json::Value reply;
  reply["params"]["table"] = from["DetailRule"];
  std::snprintf(rule.DetailRule, rule.DetailRuleLen, "%s", Json::Write(reply).c_str());
}

void PacketVideoSynopsisAnalyseRule(Json::Value& to, const NET_VIDEO_SYNOPSIS_ANALYSE_RULE& rule) {
  Write(to, rule);
  Json::Value detail;
  if (!rule.DetailRule || !rule.DetailRule[0]) to["DetailRule"];
  else if (Json::Parse(rule.DetailRule, detail))
    to["DetailRule"] = detail.isMember("params") ? detail["params"]["table"] : detail;
}

}  // namespace Quorin
