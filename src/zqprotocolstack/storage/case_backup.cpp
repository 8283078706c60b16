#include "zqprotocolstack/storage/case_backup.h"

namespace Quorin {

static void Map(Fields f, CaseBackupInquest& r) {
  f("Title", r.Title);
  f("Text", r.Text);
}
void Map(Fields f, CaseBackupCondition& r) {
  const Fields condition = f["Condition"], mode = f["Mode"];
  condition("Channels", r.Channels, r.ChannelsNum);
  condition("StartTime", r.StartTime);
  condition("EndTime", r.EndTime);
  condition("FileType", r.FileType, r.FileTypeNum, Names(",dav,jpg,txt"));
  condition("CaseNo", r.CaseNo);
  condition("InquestInfo", r.InquestInfo, r.InquestInfoNum);
  mode("BackupMode", r.BackupMode, ",Sync,Cycle");
  mode("DeviceName", r.DeviceName, r.DeviceNameNum);
  mode("Pack", r.Pack, ",VODE,MP4,PS");
  mode("ExtraFile", r.ExtraFile);
  mode("DataCheck", r.DataCheck);
}

void Map(Fields f, CaseBackupAttachResult& r) {
  f("ErrorCode", r.ErrorCode,
    ",Normal,Backuping,NoFindFile,DeviceBusy,NoSupportMediaFormat,DeviceError,BackupFileOverLimit,UnknownError");
}

template <class State> static void MapState(Fields f, State& r) {
  f("State", r.State, ",Init,Stop,Stopping,Backuping,ChangeDisk,PrepareExtraFile,WaitExtraFile,UploadFileStart");
  f("ErrorCode", r.ErrorCode, ",Normal,SpaceFull,StartError,StopError,WriteError,UnknownError");
}
static void Map(Fields element, CaseBackupDevice& r) {
  const Fields f = element["Device"];
  f("DeviceId", r.DeviceId);
  f("DeviceName", r.DeviceName);
  f("TotalSpace", r.TotalSpace);
  f("RemainSpace", r.RemainSpace);
  MapState(f, r);
}
// Maps a 64-bit number that the JSON object has in two members: one for the upper and one for the lower 32 bits.
static void MapHalves(Fields f, Json::Name high, Json::Name low, uint64_t& length) {
  uint32_t halves[] = {uint32_t(length >> 32), uint32_t(length)};
  f(high, halves[0]);
  f(low, halves[1]);
  if (f.reading()) length = uint64_t(halves[0]) << 32 | halves[1];
}
void Map(Fields f, CaseBackupState& r) {
  const Fields files = f["BackupFileInfo"];
  MapState(f["BackupRetState"], r);
  files("FileCount", r.FileCount);
  files("CurFileNum", r.CurFileNum);
  MapHalves(files, "FileTotalLengthH", "FileTotalLengthL", r.FileTotalLength);
  MapHalves(files, "CurBackupTotalLengthH", "CurBackupTotalLengthL", r.CurBackupTotalLength);
  MapHalves(files, "CurBackupFileTotalLengthH", "CurBackupFileTotalLengthL", r.CurBackupFileTotalLength);
  MapHalves(files, "CurBackupFileLengthH", "CurBackupFileLengthL", r.CurBackupFileLength);
  f("DeviceInfo", r.DeviceInfo, r.DeviceInfoNum);
}

}  // namespace Quorin
