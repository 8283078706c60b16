// The rule for a summary of recordings, with settings such as the objects to show, the density and the resolution.
#pragma once
#include "Mapping/points.h"
#include "Mapping/times.h"

namespace Quorin {

namespace Json {
class Value;
}

struct NET_VIDEO_SYNOPSIS_CONDITION_FILTER {
  uint32_t dwSize;
  DateTime BeginTime, EndTime;  // only hour, minute and second are used
  char ObjectType[16], Category[64];
  uint32_t MainColor[16], LowerBodyColor[16];  // red in the highest byte, then green, blue and alpha
  int32_t MinSizeClass, MaxSizeClass, MinSpeed, MaxSpeed;
  uint32_t MainColorNum, LowerBodyColorNum;
  Bool PartitionLowerUpperBodyColor;  // whether LowerBodyColor is used
};
static_assert(sizeof(NET_VIDEO_SYNOPSIS_CONDITION_FILTER) == 288);

struct NET_VIDEO_SYNOPSIS_ANALYSE_RULE {
  uint32_t dwSize;
  uint8_t OutputType;  // 1 summary, 2 video, 3 both
  uint8_t Density;
  Bool8 EnableShowTime, EnableShowBox, EnableRecordResult;
  uint8_t Time;
  uint8_t Reserved[2];
  NET_VIDEO_SYNOPSIS_CONDITION_FILTER ConditionFilter[16];
  uint32_t ConditionFilterNum;
  char* DetailRule;        // a buffer for a JSON text, or null
  uint32_t DetailRuleLen;  // the size of the buffer
  Bool HasResolution;      // false if the resolution is "Original" or missing
  int32_t Resolution;      // if HasResolution is set: as returned by ResolutionNameToCode (Texts/resolution.h)
  Bool EnableMaximizeUsedCPU, EnableSmoothBorder;
  int32_t OutputSubType;  // 1 normal playback, 2 fast and slow playback with ExtractFrameRate
  int32_t ExtractFrameRate, Speed, Size;
  ExactGiven HasDirection;
  Point16 Direction[2];
};
static_assert(sizeof(NET_VIDEO_SYNOPSIS_ANALYSE_RULE) == 4680);

// The field DetailRule holds the JSON member "DetailRule" as a JSON text. Reading wraps the member like the table in a
// reply: {"params":{"table":...}}. Writing accepts the text with or without this wrapping.
//
// Before reading, the caller must zero the record. To get the text, he then sets DetailRule to a buffer, and
// DetailRuleLen to the size of this buffer.
void ParseVideoSynopsisAnalyseRule(const Json::Value& from, NET_VIDEO_SYNOPSIS_ANALYSE_RULE& rule);
void PacketVideoSynopsisAnalyseRule(Json::Value& to, const NET_VIDEO_SYNOPSIS_ANALYSE_RULE& rule);

}  // namespace Quorin
