// Searches for recordings and pictures by what the analysis saw in them: the rule that fired, or the kind of object.
#pragma once
#include "Mapping/points.h"
#include "zqprotocolstack/search/file_fields.h"

namespace Quorin {

struct IVSEventFileCondition {  // search kind 0x50008, finds MEDIAFILE_IVS_EVENT_INFO
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t Types;        // code of FileTypeNames
  int32_t VideoStream;  // code of FileStreamNames
  int32_t Events[256];  // codes of event types, 1 for any
  CountOrNone EventsNum;
  int32_t Flags[128];  // codes of RecordFlagNames
  CountOrNone FlagsNum;
  int32_t Rule;    // code of an event type, 1 for any
  int32_t Action;  // 1 Inside, 2 Cross, 3 Appear, 4 Disappear; 0 is not written
  int32_t ObjectTypeNum;
  int32_t ObjectType[16];  // 1 Unknown, 2 Human, 3 Vehicle, 4 NonMotor
  int32_t TimeMode;        // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(IVSEventFileCondition) == 1736);
void Map(Fields f, IVSEventFileCondition& r);

struct AnalyseObjectFileCondition {  // search kind 0x50009, finds MEDIAFILE_ANALYSE_OBJECT_INFO
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t Types, VideoStream;      // codes of FileTypeNames and FileStreamNames
  int32_t Events[256], EventsNum;  // Events: codes of event types, 1 for any
  int32_t Flags[128];              // codes of RecordFlagNames
  CountOrNone FlagsNum;
  int32_t Type;      // code of ObjectTypeNames
  int32_t TimeMode;  // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(AnalyseObjectFileCondition) == 1664);
bool Map(Fields f, AnalyseObjectFileCondition& r);

struct MEDIAFILE_IVS_EVENT_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  char FilePath[128];
  uint32_t Type;  // code of FileTypeNames
  uint32_t Length, Cluster, Repeat, Disk;
  uint32_t VideoStream;            // code of FileStreamNames
  int32_t Events[256], EventsNum;  // Events: codes of event types
  uint8_t Reserved1[516];
  int32_t Rule;    // code of an event type
  int32_t Action;  // 1 Inside, 2 Cross, 3 Appear, 4 Disappear; 5 any other, 0 if missing
  uint64_t FileLength;
  int32_t ObjectType;  // 1 Unknown, 2 Human, 3 Vehicle, 4 NonMotor
  int32_t ImageLength;
  char ImagePath[128];
  uint8_t Reserved2[256];
  PointU16 Center;
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
  char EventUUIDStr[32];
};
static_assert(sizeof(MEDIAFILE_IVS_EVENT_INFO) == 2248);
void Map(Fields f, MEDIAFILE_IVS_EVENT_INFO& r);

struct MEDIAFILE_ANALYSE_OBJECT_INFO {
  uint32_t dwSize;
  int32_t Channel;
  DateTime StartTime, EndTime;
  char FilePath[128];
  uint32_t Type;  // code of FileTypeNames
  uint32_t Length, Cluster, Repeat, Disk;
  uint32_t VideoStream;            // code of FileStreamNames
  int32_t Events[256], EventsNum;  // Events: codes of event types
  uint8_t Reserved1[516];
  int32_t ObjectType;  // code of ObjectTypeNames; 14 any other or missing
  uint64_t FileLength;
  Given32 HasRealUTC;
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MEDIAFILE_ANALYSE_OBJECT_INFO) == 1824);
void Map(Fields f, MEDIAFILE_ANALYSE_OBJECT_INFO& r);

}  // namespace Quorin
