// Searches for recordings, pictures and logs by time, event and flag; also those of the police, those that a synopsis
// was made of, and those that are told with their duration.
#pragma once
#include "Utils/record_files.h"
#include "zqprotocolstack/search/file_fields.h"

namespace Quorin {

struct MediaQueryCardCondition {
  uint32_t dwSize;
  int32_t Type;  // 0 a payment, 1 the fields
  char No[256];
  int32_t Trade;
  char Amount[64];
  int32_t Error;
  uint32_t FieldNum;
  char Field[16][256];
  char Change[32];
};
static_assert(sizeof(MediaQueryCardCondition) == 4468);
// Written only when the flags sought include "Card".
void MapSoughtCard(Fields f, const int32_t (&flags)[128], uint32_t flagsNum, MediaQueryCardCondition& r);

struct MediaQueryEventEx {
  int32_t Code;
  int32_t ObjectType[16], ObjectTypeNum;  // 1 Human, 2 Vehicle, 3 NonMotor, 4 any
  uint8_t Reserved[512];
};
static_assert(sizeof(MediaQueryEventEx) == 584);

struct MediaQueryCondition {  // 0x50004, brings NET_OUT_MEDIA_QUERY_FILE
  uint32_t dwSize;
  uint8_t Reserved1[4];
  const char* Dirs;  // "a;b"
  int32_t Types;     // 1 jpg, 2 dav, 3 audio, 4 log, 5 gps
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t Events[256];
  CountOrNone EventsNum;
  uint8_t VideoStream;  // of SoughtStreamNames
  uint8_t Reserved2[3];
  int32_t Flags[128];
  CountOrNone FlagsNum;
  MediaQueryCardCondition Card;
  CountOrNone UsersNum;
  char Users[4][128];
  int32_t Order;  // 1 Ascent, 2 Descent
  uint8_t Reserved3[4];
  int32_t Combination;  // 0 not told, 1 yes, 2 no
  MediaQueryEventEx EventsEx[16];
  CountOrNone EventsExNum;
  int32_t TimeMode;  // 0 local, 1 UTC, here and in every condition
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MediaQueryCondition) == 16016);
void Map(Fields f, MediaQueryCondition& r);
struct MediaQueryConditionEx : MediaQueryCondition {};  // 0x50011, sought by EventsEx, brings the same
void Map(Fields f, MediaQueryConditionEx& r);

struct PoliceRecordCondition {  // 0x50023, brings NET_OUT_MEDIA_QUERY_FILE
  uint32_t dwSize;
  DateTime StartTime, EndTime;
  char PoliceManID[32], PoliceCarID[32], PoliceOfficeID[32];
};
void Map(Fields f, PoliceRecordCondition& r);

bool Map(Fields f, NET_OUT_MEDIA_QUERY_FILE& r);

struct VideoSynopsisTaskInfo {
  uint32_t dwSize;
  uint32_t RecNo;
  uint32_t OutputType;  // bit 0 VideoSummary, 1 SynopsisVideo
  char CurrentState[64];
};
static_assert(sizeof(VideoSynopsisTaskInfo) == 76);

struct MediaSynopsisFileInfo {  // 0x50002, without a condition
  uint32_t dwSize;
  int32_t Channel;
  char FilePath[260];
  uint32_t Length;
  DateTime StartTime, EndTime;
  uint32_t WorkDirSN, Cluster;
  uint8_t Repeat, Disk;
  uint8_t Reserved[18];
  int32_t SummaryNewNum;
  VideoSynopsisTaskInfo SummaryNew[16];
  char SnapPicPath[512];
  uint32_t MaxTime, MinTime;
  uint64_t FileLength;
};
static_assert(sizeof(MediaSynopsisFileInfo) == 2096);
void Map(Fields f, MediaSynopsisFileInfo& r);

struct MediaDurationFileInfo {  // 0x50003, without a condition
  uint32_t dwSize;
  char FilePath[260];
  uint32_t Length, Duration;
  uint64_t FileLength;
};
static_assert(sizeof(MediaDurationFileInfo) == 280);
void Map(Fields f, MediaDurationFileInfo& r);

}  // namespace Quorin
