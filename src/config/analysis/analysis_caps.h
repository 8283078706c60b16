// The capabilities of the video and audio analysis of a device, and the setting "VideoAnalyseWhole".
#pragma once
#include "config/analysis/scene_caps.h"

namespace Quorin {

struct AnalyseCapsHead {
  int32_t SupportedSceneNum;
  char SupportedScene[32][128];
  int32_t MaxModules;
  int32_t ObjectTypeNum;
  char ObjectTypes[16][128];
  int32_t MaxRules;
  int32_t RuleNum;
  uint32_t Rules[128];  // codes of event types
  int32_t MaxStaffs, MaxPointOfLine, MaxPointOfRegion, MaxInternalOptions;
  Bool8 ComplexSizeFilter, SpecifiedObjectFilter;
  int32_t MaxExcludeRegions;     // set if the device sends one number
  int32_t ExcludeRegionPair[2];  // set if the device sends two numbers; [0] is the second one, [1] the first
  int32_t MaxSpecialDetectRegions;
  int32_t SupportedTimeSectionNum;                               // 6 if missing
  int32_t SpecialRegionPropertyNum, SpecialRegionProperties[4];  // codes of SpecialRegionPropertyNames
  uint32_t VideoChannelTypeMask;                                 // bit mask: 1 digital, 2 analogue, 4 both
  Bool8 SupportMultiSceneSwitch;
  int32_t SceneNum;  // the count of Scenes in VideoAnalyseCaps or VideoAnalyseCapsEx
};
static_assert(sizeof(AnalyseCapsHead) == 6748);

struct CompCaps {  // an element of "SupportedComp": an array of names
  int32_t NameNum;
  char Names[8][16];
};

struct NumberStatCaps {
  uint32_t CameraType;
  Bool SupportScheduleReport;
  int32_t ReportPeriodNum, ReportPeriods[16];
  struct {
    Bool Support, SupportLocalDataStore;
    int32_t RuleType;  // 1 people counting, 2 face recognition, 3 people counting in clusters
    int32_t ChannelNum, Channels[1024];
    int32_t AreaNum;
    Bool SupportTimeCfg;
    int32_t DirectionNum, Directions[32];  // 1 in, 2 out
    int32_t GranularityNum;
    char Granularities[8][8];
  } Accurate;
};

struct NumberStatMultCaps {
  uint32_t MaxRules;
  Bool HiddenDetail;
  uint32_t CameraType;
  int32_t RuleNum;
  struct RuleLimits {
    uint32_t NumberStat, QueueDetection, ManNumDetection;
  } Rules[128];
};
static_assert(sizeof(NumberStatMultCaps) == 1552);

struct VideoAnalyseCaps {  // "devRemoteVideoAnalyse.getCaps", "devVideoAnalyse.getCaps"
  AnalyseCapsHead Head;
  SceneCaps Scenes[32];
  NumberStatCaps NumberStat;
  int32_t CompNum;
  CompCaps Comps[4];
  uint8_t FilterMask;
  int32_t DisplayCameraAngle;  // how the camera's angle is shown: 1 as a number, 2 as a mode
  int32_t NumberStatMultNum;
  NumberStatMultCaps NumberStatMult[32];
  char FullScenes[32][128];
  int32_t FullSceneNum;
  uint8_t Reserved1[4];
  int32_t DynamicScenes[32], DynamicSceneNum;  // codes of RuleClassNames
  uint8_t Reserved2[252];
  char ShortObjectTypes[32][32];
  int32_t ShortObjectTypeNum;
  uint8_t Reserved3[1020];
};
static_assert(sizeof(VideoAnalyseCaps) == 60287920);

struct VideoAnalyseCapsEx {  // "devVideoAnalyse.getCapsEx"
  AnalyseCapsHead Head;
  SceneCapsEx Scenes[32];
  int32_t CompNum;
  CompCaps Comps[4];
  uint8_t FilterMask;
  int32_t DisplayCameraAngle;                  // how the camera's angle is shown: 1 as a number, 2 as a mode
  int32_t DynamicScenes[32], DynamicSceneNum;  // codes of RuleClassNames
  uint8_t Reserved[252];
};
static_assert(sizeof(VideoAnalyseCapsEx) == 24127096);

// ---- other commands ----

struct AudioAnalyseCaps {  // "devAudioAnalyse.getCaps"
  int32_t RuleNum;
  uint32_t Rules[128];  // codes of event types
};

struct AnalyseModeCaps {  // "intelli.getCaps.AnalyseMode"
  int32_t AnalyseMode;    // 0 live streams, 1 recordings, 2 pictures
};

struct VideoAnalyseWholeInfo {  // "VideoAnalyseWhole"
  int32_t VideoChannelType;     // 0 digital, 1 analogue, 2 both
};

}  // namespace Quorin
