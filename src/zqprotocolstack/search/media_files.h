// Searches for files such as recordings and pictures, by criteria such as time and event, and for police recordings.
// Also the records of files with a video synopsis, and of files with their duration.
#pragma once
#include "zqprotocolstack/search/file_fields.h"
#include "zqprotocolstack/search/record_files.h"

namespace Quorin {

struct MediaQueryCardCondition {
  uint32_t dwSize;
  int32_t Type;  // 0 searches by No, Trade, Amount, Error and Change, 1 by Field
  char No[256];
  int32_t Trade;
  char Amount[64];
  int32_t Error;
  uint32_t FieldNum;
  char Field[16][256];
  char Change[32];
};
static_assert(sizeof(MediaQueryCardCondition) == 4468);
// Writes the condition `r` if `flags` include code 14, "Card".
void MapSoughtCard(Fields f, const int32_t (&flags)[128], uint32_t flagsNum, MediaQueryCardCondition& r);

struct MediaQueryEventEx {
  int32_t Code;                           // code of an event type; 1 for any, 512 for "AllIntelli"
  int32_t ObjectType[16], ObjectTypeNum;  // ObjectType: 1 Human, 2 Vehicle, 3 NonMotor, 4 any, 5 Unknown
  uint8_t Reserved[512];
};
static_assert(sizeof(MediaQueryEventEx) == 584);

struct MediaQueryCondition {  // search kind 0x50004, finds NET_OUT_MEDIA_QUERY_FILE
  uint32_t dwSize;
  uint8_t Reserved1[4];
  const char* Dirs;  // directories, separated by ";"
  int32_t Types;     // 1 jpg, 2 dav, 3 audio, 4 log, 5 gps; 0 is not written
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t Events[256];  // codes of event types; 1 for any, 512 for "AllIntelli"
  CountOrNone EventsNum;
  uint8_t VideoStream;  // code of SoughtStreamNames
  uint8_t Reserved2[3];
  int32_t Flags[128];  // codes of RecordFlagNames
  CountOrNone FlagsNum;
  MediaQueryCardCondition Card;  // used if Flags include "Card"
  CountOrNone UsersNum;
  char Users[4][128];
  int32_t Order;  // 1 Ascent, 2 Descent; 0 is not written
  uint8_t Reserved3[4];
  int32_t Combination;  // 0 not written, 1 true, 2 false
  MediaQueryEventEx EventsEx[16];
  CountOrNone EventsExNum;
  int32_t TimeMode;  // 0 local, 1 UTC
  DateTime StartTimeRealUTC, EndTimeRealUTC;
};
static_assert(sizeof(MediaQueryCondition) == 16016);
void Map(Fields f, MediaQueryCondition& r);
// Search kind 0x50011, finds NET_OUT_MEDIA_QUERY_FILE. Searches by EventsEx instead of Events.
struct MediaQueryConditionEx : MediaQueryCondition {};
void Map(Fields f, MediaQueryConditionEx& r);

struct PoliceRecordCondition {  // search kind 0x50023, finds NET_OUT_MEDIA_QUERY_FILE
  uint32_t dwSize;
  DateTime StartTime, EndTime;
  char PoliceManID[32], PoliceCarID[32], PoliceOfficeID[32];
};
void Map(Fields f, PoliceRecordCondition& r);

bool Map(Fields f, NET_OUT_MEDIA_QUERY_FILE& r);

struct VideoSynopsisTaskInfo {
  uint32_t dwSize;
  uint32_t RecNo;
  uint32_t OutputType;  // 1 VideoSummary, 2 SynopsisVideo, 3 both
  char CurrentState[64];
};
static_assert(sizeof(VideoSynopsisTaskInfo) == 76);

struct MediaSynopsisFileInfo {  // a file of search kind 0x50002, which CReqSearch can't search for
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

struct MediaDurationFileInfo {  // a file of search kind 0x50003, which CReqSearch can't search for
  uint32_t dwSize;
  char FilePath[260];
  uint32_t Length, Duration;
  uint64_t FileLength;
};
static_assert(sizeof(MediaDurationFileInfo) == 280);
void Map(Fields f, MediaDurationFileInfo& r);

}  // namespace Quorin
