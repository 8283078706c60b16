#include "config/analysis/analysis_caps.h"

#include <algorithm>

#include "Texts/dictionary.h"
#include "Utils/log.h"
#include "config/analysis/modules.h"
#include "config/command.h"
#include "config/rules/rule.h"

namespace Quorin {

static void ReadHead(Fields f, AnalyseCapsHead& r) {
  f("SupportedScene", r.SupportedScene, r.SupportedSceneNum);
  f("SupportedObjectType", r.ObjectTypes, r.ObjectTypeNum);
  const Fields rules = f["SupportedRules"];
  r.RuleNum = rules.isArray() ? int32_t(std::min(rules.size(), 128u)) : 0;
  for (int i = 0; i < r.RuleNum; ++i) r.Rules[i] = EventTypeNameToCode(rules[i].asText());
  f("MaxModules", r.MaxModules);
  f("MaxRules", r.MaxRules);
  f("MaxStaffs", r.MaxStaffs);
  f("MaxPointOfLine", r.MaxPointOfLine);
  f("MaxPointOfRegion", r.MaxPointOfRegion);
  f("MaxInternalOptions", r.MaxInternalOptions);
  f("ComplexSizeFilter", r.ComplexSizeFilter);
  f("SpecifiedObjectFilter", r.SpecifiedObjectFilter);
  f("MaxExcludeRegions", r.MaxExcludeRegions);
  const Fields pair = f["MaxExcludeRegions"];
  if (pair.size() > 1) {
    r.ExcludeRegionPair[0] = pair[1].asInt();
    r.ExcludeRegionPair[1] = pair[0].asInt();
  }
  f("MaxSpecialDetectRegions", r.MaxSpecialDetectRegions);
  f("SupportedTimeSectionNum", r.SupportedTimeSectionNum, 6);
  f("SupportedSpecialDetectRegionProperty", r.SpecialRegionProperties, r.SpecialRegionPropertyNum,
    SpecialRegionPropertyNames);
  const Fields channels = f["SupportedVideoChannelType"];
  for (int i = 0; i < int(channels.size()); ++i) {
    int32_t type = -1;
    channels[i].name(type, AnyCase("Digital,Anolog,Both").readUnknownAs(-1));
    if (type >= 0) r.VideoChannelTypeMask |= 1u << type;
  }
  f("SupportMultiSceneSwitch", r.SupportMultiSceneSwitch);
}

static void Map(Fields f, CompCaps& r) { f.list(r.Names, r.NameNum); }

template <class T> static void ReadCaps(Fields params, T& r) {
  const Fields f = params["caps"];
  ReadHead(f, r.Head);
  r.Head.SceneNum = ReadSceneCaps(f, r.Scenes);
  f("SupportedComp", r.Comps, r.CompNum);
  f("FilterMask", r.FilterMask);
  f("DisplayCameraAngle", r.DisplayCameraAngle, ",Num,Mode");
  if (f.has("DisplayCameraAngle") && !r.DisplayCameraAngle)
    LOG(LogInfo, "This display type of the camera angle is unknoen.");
  params["dynamicCaps"]("SupportedScene", r.DynamicScenes, r.DynamicSceneNum, RuleClassNames);
}

static void Map(Fields f, NumberStatCaps& r) {
  f("CameraType", r.CameraType);
  const Fields report = f["SupportScheduleReport"], accurate = f["AccurateNumberStat"];
  report("Enable", r.SupportScheduleReport);
  report("SupportPeriod", r.ReportPeriods, r.ReportPeriodNum);
  accurate("Support", r.Accurate.Support);
  accurate("SupportLocalDataStore", r.Accurate.SupportLocalDataStore);
  accurate("SupportTimeCfg", r.Accurate.SupportTimeCfg);
  accurate("RuleType", r.Accurate.RuleType, ",NumberStat,FaceRecognition,NumberStatCluster");
  accurate("Channels", r.Accurate.Channels, r.Accurate.ChannelNum);
  accurate("AreaNum", r.Accurate.AreaNum);
  accurate("Direction", r.Accurate.Directions, r.Accurate.DirectionNum, ",Enter,Exit");
  accurate("Granularity", r.Accurate.Granularities, r.Accurate.GranularityNum);
}

static void Map(Fields f, NumberStatMultCaps::RuleLimits& r) {
  f["NumberStat"]("MaxRules", r.NumberStat);
  f["QueueDetection"]("MaxRules", r.QueueDetection);
  f["ManNumDetection"]("MaxRules", r.ManNumDetection);
}
static void Map(Fields f, NumberStatMultCaps& r) {
  f("MaxRules", r.MaxRules);
  f("HiddenDetail", r.HiddenDetail);
  f("CameraType", r.CameraType);
  f("SupportedRules", r.Rules, r.RuleNum);
}

static void Map(Fields reply, VideoAnalyseCaps& r) {
  const Fields params = reply["params"], caps = params["caps"];
  ReadCaps(params, r);
  caps["SupportedScenes"]("NumberStat", r.NumberStat);
  caps("NumberStatMult", r.NumberStatMult, r.NumberStatMultNum);
  caps("SupportedObjectTypes", r.ShortObjectTypes, r.ShortObjectTypeNum);
  params["full"]("SupportedScene", r.FullScenes, r.FullSceneNum);
}
static void Map(Fields reply, VideoAnalyseCapsEx& r) { ReadCaps(reply["params"], r); }

static void Map(Fields f, AudioAnalyseCaps& r) {
  const Fields rules = f["SupportedRules"];
  r.RuleNum = rules.isObject() ? int32_t(std::min(rules.size(), 128u)) : 0;
  for (int i = 0; i < r.RuleNum; ++i) r.Rules[i] = EventTypeNameToCode(rules.keyAt(i));
}

static void Map(Fields f, AnalyseModeCaps& r) {
  f("AnalyseMode", r.AnalyseMode, AnyCase("RealStream,RecordFileStream,PicFileStream"));
}

static void Map(Fields f, VideoAnalyseWholeInfo& r) {
  f("VideoChannelType", r.VideoChannelType, AnyCase("Digital,Anolog,Both").omitUnnamed());
}

extern const Rows<Command> AnalysisCapsCommands = {
    ReadRow<VideoAnalyseCaps>("devVideoAnalyse.getCaps", {.table = nullptr}),
    ReadRow<VideoAnalyseCaps>("devRemoteVideoAnalyse.getCaps", {.table = nullptr}),
    ReadRow<VideoAnalyseCapsEx>("devVideoAnalyse.getCapsEx", {.table = nullptr}),
    ReadRow<AudioAnalyseCaps>("devAudioAnalyse.getCaps", Caps.withOptionalResult().whenMissing(ParseRules::Fails)),
    ReadRow<AnalyseModeCaps>("intelli.getCaps.AnalyseMode", Caps.withOptionalResult()),
    Row<VideoAnalyseWholeInfo>("VideoAnalyseWhole", OneOrEmpty, {}),
};

}  // namespace Quorin
