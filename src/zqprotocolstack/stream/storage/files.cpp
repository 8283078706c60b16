#include "zqprotocolstack/stream/storage/files.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

static void Map(Fields f, SnapUpload& r) {
  MapEvent(f, r);
  f("result", r.result);
  f("FilePath", r.FilePath);
}

static void Map(Fields f, UploadPic& r) {
  MapEvent(f, r);
  f("FailCount", r.FailCount);
}

static void Map(Fields f, OfflineLogSync& r) {
  MapEvent(f, r);
  f("DevAddrs", r.DevAddrs);
  f("Status", r.Status, ",Failed,Succeeded");
}

static void Map(Fields f, DownloadRemoteFile& r) {
  MapEvent(f, r);
  f("FileUrl", r.FileUrl);
  f("Progress", r.Progress);
  f("Velocity", r.Velocity);
}

static void Map(Fields f, NASFileStatus& r) {
  MapEvent(f, r);
  f.plusOne("status", r.status, 1);
  f("ID", r.ID);
  f.plusOne("type", r.type, 1);
  f("srcList", r.srcList, r.srcListNum);
  f("dstPath", r.dstPath);
  f("progress", r.progress);
}

static void Map(Fields f, ALARM_NAS_FILE_REMOVE_STATUS_INFO& r) {
  MapEvent(f, r);
  f.plusOne("status", r.status, 1);
  f("ID", r.ID);
  f("progress", r.progress);
}

static void Map(Fields f, ALARM_NAS_APK_INSTALL_STATUS_INFO& r) {
  MapEvent(f, r);
  f.plusOne("Status", r.Status, 2);
  f("ApkPath", r.ApkPath);
  f("Progress", r.Progress);
}

static void Map(Fields f, ALARM_FILE_COMPRESS_STATUS_INFO& r) {
  MapEvent(f, r);
  f("ID", r.ID);
  f.plusOne("Type", r.Type, 1);
  f("SrcList", r.SrcList, r.SrcListNum);
  f("Dst", r.Dst);
  f.plusOne("Status", r.Status, 4);
  f("Progress", r.Progress);
}

static void Map(Fields f, EmergencyFile& r) {
  Map(f, static_cast<NET_EMERGENCY_FILE_INFO&>(r));
  f("Format", r.format);
}

static void Map(Fields f, EmergencyFileUpload& r) {
  MapEvent(f, r);
  int32_t files = 0;
  f("Files", r.Files, files);
}

static void Map(Fields f, EmergencyFileUploadCancel::File& r) { f("UniqueID", r.UniqueID); }
static void Map(Fields f, EmergencyFileUploadCancel& r) {
  MapEvent(f, r);
  f("Files", r.Files, r.FilesNum);
}

static void Map(Fields f, DelayedFile& r) {
  f("Format", r.Format);
  f("FileType", r.FileType);
  f("UniqueID", r.UniqueID);
  f("FilePath", r.FilePath);
  f("Length", r.Length);
  MapUtcSeconds(f["AlarmRealUTC"], r.AlarmRealUTC);
  MapDateTimeUtcZ(f["StartTimeRealUTC"], r.StartTimeRealUTC);
  MapDateTimeUtcZ(f["EndTimeRealUTC"], r.EndTimeRealUTC);
}

static void Map(Fields f, SpecialFileDelayUpload& r) {
  MapEvent(f, r);
  f("UploadSeq", r.UploadSeq);
  f("Files", r.Files, r.FilesNum);
}

static void Map(Fields f, LeTransferSendData& r) {
  MapEvent(f, r);
  f("Data", r.Data);
}

extern const Rows<AlarmType> FileAlarms = {
    {"SnapUpload", TypeOf<SnapUpload>},
    {"UploadPic", TypeOf<UploadPic>},
    {"UploadPicFail", EventOnly<UploadPicFail>},
    {"OfflineLogSync", TypeOf<OfflineLogSync>},
    {"DownloadRemoteFile", TypeOf<DownloadRemoteFile>},
    {"NASFileStatus", TypeOf<NASFileStatus>},
    {"NASFileRemoveStatus", TypeOf<ALARM_NAS_FILE_REMOVE_STATUS_INFO>},
    {"NASApkInstallStatus", TypeOf<ALARM_NAS_APK_INSTALL_STATUS_INFO>},
    {"FileCompressStatus", TypeOf<ALARM_FILE_COMPRESS_STATUS_INFO>},
    {"EmergencyFileUpload", TypeOf<EmergencyFileUpload>},
    {"EmergencyFileUploadCancel", TypeOf<EmergencyFileUploadCancel>},
    {"SpecialFileDelayUpload", TypeOf<SpecialFileDelayUpload>},
    {"LeTransferSendData", TypeOf<LeTransferSendData>},
};

}  // namespace Quorin::Stream
