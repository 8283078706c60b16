#include "config/media/encode_plan.h"

#include <algorithm>

#include "Texts/resolution.h"
#include "config/command.h"

namespace Quorin {

// The names for writing. Some differ from those of ResolutionCodeToName, which returns "640x480" in place of "VGA".
constexpr Names ResolutionNames =
    "D1,HD1,BCIF,CIF,QCIF,VGA,QVGA,SVCD,QQVGA,SVGA,XVGA,WXGA,SXGA,WSXGA,UXGA,WUXGA,ND1,720,1080,1_3M,2_5M,5M,3M,5_0M,"
    "1_2M,1408x1024,3296x2472,5_1M,960H,DV720P,2560x1600,2336x1752,2592x2048";
static void MapResolution(Fields f, int32_t& resolution) {
  if (f.writing()) f.name(resolution, ResolutionNames);
  else resolution = std::min(ResolutionNameToCode(f.asText()), 33);
}

template <class Encoding> static void MapEncoding(Fields f, Encoding& r) {
  if (f.has("Resolution")) MapResolution(f["Resolution"], r.Resolution);
  f("BitRate", r.BitRate);
}

static void Map(Fields f, EncodePlanEntry& r) {
  if (f.reading()) r.Valid = !f.isNull();
  f("ExpectTime", r.ExpectTime);
  MapEncoding(f, r);
}
static uint32_t MapPlan(Fields f, const Records& records) {
  if (f.reading()) return records.list(f);
  for (uint32_t i = 0; i < records.count(); ++i)
    if (records.at<EncodePlanEntry>(i).Valid) records.map(i, f[int(i)]);
  return records.count();
}

static void Map(Fields f, EncodeAdaptConfig& r) {
  f("Policy", r.Policy, Names("None,Quality,Fluency").from(1).omitUnnamed());
  f("FluencyMode", r.FluencyMode, Names("Fast,Slow,Sync,Slowsync").from(1).omitUnnamed());
}

static void Map(Fields f, CompressPlayConfig& r) {
  f("Enable", r.Enable);
  MapEncoding(f, r);
}

static void Map(Fields f, SmartEncodeConfig& r) { f("Enable", r.Enable); }

static void MapDynamicTrack(Fields f, uint8_t& track) {  // a boolean or the number 2
  if (f.writing()) {
    if (track == 2) f.store(2);
    else f.store(track != 0);
    return;
  }
  if (f.isBool()) track = f.asBool();
  else track = f.asInt() == 2 ? 2 : 0;
}

static void Map(Fields f, VideoEncodeROIConfig& r) {
  f("Regions", r.Regions, r.RegionNum);
  f("Quality", r.Quality);
  f("Main", r.Main);
  f("Extra1", r.Extra1);
  f("Extra2", r.Extra2);
  f("Extra3", r.Extra3);
  f("Snapshot", r.Snapshot);
  MapDynamicTrack(f["DynamicTrack"], r.DynamicTrack);
  f("DynamicDelayTime", r.DynamicDelayTime);
}

static void Map(Fields f, CFG_EXTRA_FORMAT_ADAPT& r) {
  f("IPSmooth", r.nIPSmooth);
  if (f.reading()) f("AdaptEnable", r.bAdaptEnable);
  else f["AdaptEnable"].store(int32_t(r.bAdaptEnable != 0));
}
static void Map(Fields f, CFG_NET_AUTO_ADAPT_ENCODE& r) {
  f["MainFormat"][0]("IPSmooth", r.nMainIPSmooth);
  f.all("ExtraFormat", r.stuExtraFormat);
}

extern const Rows<Command> EncodePlanCommands = {
    Row<EncodePlanEntry>(
        "EncodePlan",
        {.result = ParseRules::IsIgnored, .ifOtherType = ParseRules::SucceedsWithLength0, .mayBeOneRecord = false}, {},
        MapPlan),
    Row<EncodeAdaptConfig>(
        "EncodeAdapt", {.ifMissing = ParseRules::Fails},
        {.ifTooShort = PackRules::WritesNull, .root = PackRules::ArrayUnlessExact, .clearsBuffer = false}),
    TableRow<CFG_NET_AUTO_ADAPT_ENCODE>("NetAutoAdaptEncode", Holds::Many),
    Row<CompressPlayConfig>("CompressPlay",
                            {.ifMissing = ParseRules::Fails, .ifOtherType = ParseRules::SucceedsWithoutLength},
                            ArrayUnlessExact(WholeText)),
    Row<SmartEncodeConfig>("SmartEncode", {.ifOtherType = ParseRules::ReadsAnyway},
                           {.ifTooShort = PackRules::FailsIfEmpty, .root = PackRules::ArrayUnlessExact}),
    Row<VideoEncodeROIConfig>("VideoEncodeROI", OneOrEmpty.withAnyResult(), {}),
};

}  // namespace Quorin
