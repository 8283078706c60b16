// Alarms about recordings, for example about failures, changed schedules, uploads and backups. Also about requests for
// recordings and snapshots, lost frames, and new files.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct RecordLoss {
  int32_t Index, Action;
  char IP[40];
  int32_t Port;
  uint8_t Reserved[1024];
};
static_assert(sizeof(RecordLoss) == 1076);
using VideoFrameLoss = RecordLoss;

struct RecordFailure {
  uint32_t dwSize;
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  int32_t Index;
};
static_assert(sizeof(RecordFailure) == 12);

struct CourseRecordUpload : ActionTimeHead {
  Bool UploadResult;
  int32_t FilesNum;
  struct File {
    char FilePath[256];
    uint64_t FileTime, FileLength;
    int32_t Index, FileUploadProcess;
    int32_t Status;     // the number in the JSON (1 to 3), otherwise 0
    int32_t ErrorCode;  // the number in the JSON (0 to 6), otherwise -1
    uint8_t Reserved[1008];
  } Files[64];
  uint32_t Id;
  DateTime FileStartTime, FileEndTime;
  int32_t Status;  // the number in the JSON (1 to 3), otherwise 0
  uint32_t FileId;
  int32_t Channel;
  char CallID[64];
  int32_t RecordType;  // the number in the JSON (1 to 3), otherwise 0
  uint8_t Reserved[892];
};
static_assert(sizeof(CourseRecordUpload) == 84016);

struct ReqRecord : ActionIndexTimeHead {
  uint32_t EventID;
  int32_t CollectMode;  // the number in the JSON (0 to 3) plus 1; 0 if missing or invalid
  uint32_t Interval, Duration;
  uint8_t Reserved[1020];
};
static_assert(sizeof(ReqRecord) == 1080);

struct ReqSnap : ActionIndexTimeHead {
  uint32_t EventID;
  int32_t CollectMode;  // the number in the JSON (0 to 2) plus 1; 0 if missing or invalid
  uint32_t Interval;
  uint8_t Reserved[1024];
};
static_assert(sizeof(ReqSnap) == 1080);

struct NewFile {
  uint32_t dwSize;
  int32_t Index;
  uint32_t EventID;
  int32_t Event;  // code of an event type; 0 any other
  int32_t Size, FileIndex;
  int32_t StoragePoint;  // 4097 read and write, 4098 read only, 4099 redundant, 4100 backup, 4101 draw frame, 4102 FTP,
                         // 4103 NFS, 4104 SMB, 4105 ISCSI, 4106 cloud
  char File[128];
  int32_t GroupID, FilesInGroup, MailTimeout;
  char DeviceIP[40];
  int32_t PoliceIDNum;
  char PoliceID[32][32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NewFile) == 2260);

struct RecordState {  // the alarm "Record"
  int32_t Stopped;    // 0 when the alarm starts, otherwise 1
  int32_t Index;
  char StoragePoint[64];
  int32_t StreamType;  // code of StreamTypeNames
  char User[128];
  uint8_t Reserved[828];
};
static_assert(sizeof(RecordState) == 1032);

struct CGIRecord : StreamEventHead {
  DateTimeEx Start, End;
  uint8_t Reserved[512];
};
static_assert(sizeof(CGIRecord) == 640);

struct RecordScheduleChange {
  int32_t Index;
  uint32_t EventID;
  double PTS;
  DateTimeEx UTC;
  int32_t Action;
  char User[128];
  uint8_t Reserved[1024];
};
static_assert(sizeof(RecordScheduleChange) == 1208);

struct RecordBackupFailure {
  DateTimeEx UTC;
  uint32_t Id;
  char DeviceIP[64];
  uint32_t Port, Channel, RemoteChannel;
  DateTime StartTime, EndTime;
  int32_t FileType, StreamType;  // FileType: 0 common, 1 alarm, 2 motion; StreamType: 0 main, 1 and 2 extra
  uint32_t Reason;
  uint8_t Reserved[256];
};
static_assert(sizeof(RecordBackupFailure) == 432);

struct ChannelRecShortageAlarm {
  int32_t Index, Action, days;
  uint32_t time;
  uint8_t Reserved[1024];
};
static_assert(sizeof(ChannelRecShortageAlarm) == 1040);

}  // namespace Quorin::Stream
