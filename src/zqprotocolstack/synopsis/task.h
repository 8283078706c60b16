// A task that makes a summary of recordings: its files, the scene that they show, the regions to analyse, its progress,
// and the objects that it finds.
#pragma once
#include "zqprotocolstack/records/object.h"
#include "zqprotocolstack/synopsis/rule.h"

namespace Quorin {

struct NET_VIDEO_SYNOPSIS_LOCAL_FILE {
  uint32_t dwSize;
  char LocalFilePath[260];
  DateTime StartTime, EndTime;  // not written
  uint32_t Size;                // not written
};
struct NET_VIDEO_SYNOPSIS_REMOTE_FILE {
  uint32_t dwSize;
  char Address[260];
  uint32_t Port;
  char UserName[16], Password[16];
  uint8_t ProtocolType;  // 2 the file is identified by StartCluster and DriveNo, 3 by FilePath
  uint8_t Reserved[3];
  char FilePath[260];              // not read
  uint32_t StartCluster, DriveNo;  // not read
  DateTime StartTime, EndTime;     // not read
  uint32_t Channel;                // not read
  uint32_t StreamType;             // 1 main stream, 2 and 3 extra streams; not read
};
struct NET_VIDEO_SYNOPSIS_SOURCE_FILE {
  uint32_t dwSize;
  Bool IsLocal;  // whether LocalFile is written instead of RemoteFile
  NET_VIDEO_SYNOPSIS_LOCAL_FILE LocalFile;
  NET_VIDEO_SYNOPSIS_REMOTE_FILE RemoteFile;
};
static_assert(sizeof(NET_VIDEO_SYNOPSIS_SOURCE_FILE) == 952);
void Map(Fields f, NET_VIDEO_SYNOPSIS_SOURCE_FILE& r);

struct NET_VIDEO_SYNOPSIS_STAFF {
  Point16 Start, End;
  float Length;
  int32_t Type;  // 1 horizontal, 2 vertical, 3 any, 4 across
};
static_assert(sizeof(NET_VIDEO_SYNOPSIS_STAFF) == 16);

struct NET_VIDEO_SYNOPSIS_CALIBRATE_AREA {
  uint8_t Reserved[88];
  uint32_t AreaNum;
  Point16 Area[20];
  uint32_t StaffNum;
  NET_VIDEO_SYNOPSIS_STAFF Staff[20];
  int32_t Type;  // 1 ground, 2 horizontal, 3 vertical, 4 any
};
static_assert(sizeof(NET_VIDEO_SYNOPSIS_CALIBRATE_AREA) == 500);

struct NET_VIDEO_SYNOPSIS_GLOBAL {
  uint32_t dwSize;
  char Type[16];
  uint8_t Reserved[324];
  uint32_t CalibrateAreaNum;
  NET_VIDEO_SYNOPSIS_CALIBRATE_AREA CalibrateArea[10];
  int32_t Jitter, Dejitter;
  Bool HasTypeEx;  // whether TypeEx is written instead of Type
  char TypeEx[128];
};
static_assert(sizeof(NET_VIDEO_SYNOPSIS_GLOBAL) == 5488);
void Map(Fields f, NET_VIDEO_SYNOPSIS_GLOBAL& r);

struct NET_VIDEO_SYNOPSIS_EXCLUDE_REGION {
  uint32_t PointNum;
  Point16 Points[20];
};
struct NET_VIDEO_SYNOPSIS_ANALYSE_MODULE {
  uint32_t dwSize;
  uint8_t Sensitivity;
  uint8_t Reserved[3];
  uint32_t DetectRegionNum;
  Point16 DetectRegion[16];
  uint32_t ExcludeRegionNum;
  NET_VIDEO_SYNOPSIS_EXCLUDE_REGION ExcludeRegion[10];
};
static_assert(sizeof(NET_VIDEO_SYNOPSIS_ANALYSE_MODULE) == 920);
void Map(Fields f, NET_VIDEO_SYNOPSIS_ANALYSE_MODULE& r);

struct NET_VIDEO_SYNOPSIS_TASK_INFO {
  uint32_t dwSize;
  uint32_t RecNo;
  NET_VIDEO_SYNOPSIS_ANALYSE_MODULE VideoSynopsisAnalyseModule;
  NET_VIDEO_SYNOPSIS_ANALYSE_RULE VideoSynopsisAnalyseRule;
  NET_VIDEO_SYNOPSIS_GLOBAL VideoSynopsisGlobal;
  DateTime CreateTime;  // in UTC
  char CurrentState[64], CreateUserID[16];
  uint32_t Progress;
  char LocalFilePath[260];
  uint32_t CountOfObjet;
  NET_VIDEO_SYNOPSIS_SOURCE_FILE VideoSourceFilePath, SynopsisVideoFilePath;
  char FailedCode[128], Name[64];
};
static_assert(sizeof(NET_VIDEO_SYNOPSIS_TASK_INFO) == 13568);
void Map(Fields f, NET_VIDEO_SYNOPSIS_TASK_INFO& r);  // doesn't read VideoSynopsisAnalyseRule

struct NET_VIDEO_SYNOPSIS_OBJECT_INFO {
  uint32_t dwSize;
  uint32_t taskID;
  ZQ_MSG_OBJECT object;
  NET_VIDEO_SYNOPSIS_SOURCE_FILE SnapShotFilePath;  // LocalFile.LocalFilePath is read even if IsLocal is false
  uint32_t SnapShotFileSize, Direction;
  VideoObjectFull objectEx;  // the same object as `object`
};
static_assert(sizeof(NET_VIDEO_SYNOPSIS_OBJECT_INFO) == 4528);
void Map(Fields f, NET_VIDEO_SYNOPSIS_OBJECT_INFO& r);

struct NET_VIDEO_SYNOPSIS_TASK_STATE {
  uint32_t Reserved;
  uint32_t taskID, countOfObjet, progress;
  char state[64];
  uint32_t progressOfCurrentState;
  char FailedCode[128], PicPath[512];
  int32_t MaxTime, MinTime;
  char VideoPath[512];
};
bool Map(Fields f, NET_VIDEO_SYNOPSIS_TASK_STATE& r);

}  // namespace Quorin
