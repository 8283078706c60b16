// Searches for X-ray pictures of parcels by their danger or by what is inside.
#pragma once
#include "zqprotocolstack/search/file_fields.h"

namespace Quorin {

struct XRayFileCondition {  // search kind 0x5000b, finds MEDIAFILE_XRAY_DETECTION_INFO
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t By;  // 0 searches by Grade, 1 by Inside
  int32_t GradeNum, Grade[8];
  int32_t InsideNum, Inside[32];  // Inside: codes of XRayObjectTypeNames
  int32_t TimeMode;               // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(XRayFileCondition) == 280);
void Map(Fields f, XRayFileCondition& r);

struct MEDIAFILE_XRAY_DETECTION_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  char FilePath[260], OriginalPath[260];
  uint32_t OriginalLength;
  int32_t Grade;                  // 0 to 2; -1 any other or missing
  int32_t Inside[32], InsideNum;  // Inside: codes of XRayObjectTypeNames
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MEDIAFILE_XRAY_DETECTION_INFO) == 768);
void Map(Fields f, MEDIAFILE_XRAY_DETECTION_INFO& r);

}  // namespace Quorin
