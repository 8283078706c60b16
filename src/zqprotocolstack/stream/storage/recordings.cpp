#include "zqprotocolstack/stream/storage/recordings.h"

#include "Texts/device_names.h"
#include "Texts/dictionary.h"
#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, RecordLoss& r) {
  MapEvent(f, r);
  f("IP", r.IP);
  f("Port", r.Port);
}

static void Map(Fields f, CourseRecordUpload::File& r) {
  f("FilePath", r.FilePath);
  f("FileTime", r.FileTime);
  f("FileLength", r.FileLength);
  f("Index", r.Index);
  f("FileUploadProcess", r.FileUploadProcess);
  f.inRange("Status", r.Status, 1, 3, 0);
  f.inRange("ErrorCode", r.ErrorCode, 0, 6, -1);
}

static void Map(Fields f, CourseRecordUpload& r) {
  MapEvent(f, r);
  f("UploadResult", r.UploadResult);
  f("FileInfo", r.Files, r.FilesNum);
  f("Id", r.Id);
  f("FileStartTime", r.FileStartTime);
  f("FileEndTime", r.FileEndTime);
  f.inRange("Status", r.Status, 1, 3, 0);
  f("FileId", r.FileId);
  f("Channel", r.Channel);
  f("CallID", r.CallID);
  f.inRange("RecordType", r.RecordType, 1, 3, 0);
}

static void Map(Fields f, ReqRecord& r) {
  MapEvent(f, r);
  if (f.has("CollectMode")) f.plusOne("CollectMode", r.CollectMode, 3);
  f("Interval", r.Interval);
  f("Duration", r.Duration);
}

static void Map(Fields f, ReqSnap& r) {
  MapEvent(f, r);
  if (f.has("CollectMode")) f.plusOne("CollectMode", r.CollectMode, 2);
  f("Interval", r.Interval);
}

static void Map(Fields f, NewFile& r) {
  MapEvent(f, r);
  r.Event = int32_t(EventTypeNameToCode(f["Event"].asText()));
  f("Size", r.Size);
  f("Index", r.FileIndex);
  r.StoragePoint = DiskGroupTypeNameToCode(f["StoragePoint"].asText());
  f("File", r.File);
  f("GroupID", r.GroupID);
  f("CountInGroup", r.FilesInGroup);
  f("MailTimeout", r.MailTimeout);
  f("DeviceIP", r.DeviceIP);
  f("PoliceID", r.PoliceID, r.PoliceIDNum);
}

static void Map(Fields f, RecordState& r) {
  MapEvent(f, r);
  f("StoragePoint", r.StoragePoint);
  f("StreamType", r.StreamType, StreamTypeNames);
  f("User", r.User);
}

static void Map(Fields f, CGIRecord& r) {
  MapEvent(f, r);
  MapTimeWithMs(f["Start"], r.Start);
  MapTimeWithMs(f["End"], r.End);
}

static void Map(Fields f, RecordScheduleChange& r) {
  MapEvent(f, r);
  f("User", r.User);
}

static void Map(Fields f, RecordBackupFailure& r) {
  MapEvent(f, r);
  f("Id", r.Id);
  const Fields taskInfo = f["TaskInfo"];
  taskInfo("DeviceIP", r.DeviceIP);
  taskInfo("Port", r.Port);
  taskInfo("Channel", r.Channel);
  taskInfo("RemoteChannel", r.RemoteChannel);
  taskInfo("StartTime", r.StartTime);
  taskInfo("EndTime", r.EndTime);
  taskInfo("FileType", r.FileType, "Common,Alarm,MotionDetect");
  taskInfo("StreamType", r.StreamType, "Main,Extra1,Extra2");
  f("Reason", r.Reason);
}

static void Map(Fields f, ChannelRecShortageAlarm& r) {
  MapEvent(f, r);
  f("days", r.days);
  r.time = uint32_t(f["time"].asUInt64());
}

extern const Rows<AlarmType> RecordingAlarms = {
    {"RecordFailure", EventOnly<RecordFailure>},
    {"CourseRecordUpload", TypeOf<CourseRecordUpload>},
    {"ReqRecord", TypeOf<ReqRecord>},
    {"ReqSnap", TypeOf<ReqSnap>},
    {"NewFile", TypeOf<NewFile>},
    {"RecordLoss", TypeOf<RecordLoss>},
    {"VideoFrameLoss", TypeOf<VideoFrameLoss>},
    {"Record", TypeOf<RecordState>},
    {"CGIRecord", TypeOf<CGIRecord>},
    {"RecordScheduleChange", TypeOf<RecordScheduleChange>},
    {"RecordBackupFailure", TypeOf<RecordBackupFailure>},
    {"ChannelRecShortageAlarm", TypeOf<ChannelRecShortageAlarm>},
};

}  // namespace Quorin::Stream
