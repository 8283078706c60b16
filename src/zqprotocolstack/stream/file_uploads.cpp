#include "zqprotocolstack/stream/file_uploads.h"

#include "zqprotocolstack/stream/stream.h"

namespace Quorin::Stream {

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

void Map(Fields f, SpecialFileDelayUpload& r) {
  MapEvent(f, r);
  f("UploadSeq", r.UploadSeq);
  f("Files", r.Files, r.FilesNum);
}

static void Map(Fields f, EmergencyFileExtra& r) {
  f("Uid", r.Uid);
  f("UserName", r.UserName);
  f("VideoResolution", r.VideoResolution);
  f("VideoKeyEncryptionKeyIds", r.VideoKeyEncryptionKeyIds, r.VideoKeyEncryptionKeyIdsNum);
  f("CaseCode", r.CaseCode);
  f("Md5", r.Md5);
}
static void Map(Fields f, EmergencyFile& r) {
  f("UniqueID", r.UniqueID);
  f("OriginalDeviceID", r.OriginalDeviceID);
  f("Format", r.Format);
  f("FileType", r.FileType, ",dav,mp4,aac,mp3,jpg");
  f("FileName", r.FileName);
  f("FilePath", r.FilePath);
  f("StartTime", r.StartTime);
  f("EndTime", r.EndTime);
  f("Length", r.Length);
  MapDateTimeUtcZ(f["StartTimeRealUTC"], r.StartTimeRealUTC);
  MapDateTimeUtcZ(f["EndTimeRealUTC"], r.EndTimeRealUTC);
  int32_t flags = 0;
  f("Flags", r.Flags, flags, ",Timing,Event,Marked,Card,Tag,Restrict");
  Map(f, r.Extra);
  f("Remark", r.Remark);
}

void Map(Fields f, EmergencyFileUpload& r) {
  MapEvent(f, r);
  f.all("Files", r.Files);
}

static void Map(Fields f, EmergencyFileUploadCancel::File& r) { f("UniqueID", r.UniqueID); }
void Map(Fields f, EmergencyFileUploadCancel& r) {
  MapEvent(f, r);
  f("Files", r.Files, r.FilesNum);
}

void Map(Fields f, LeTransferSendData& r) {
  MapEvent(f, r);
  f("Data", r.Data);
}

extern const Rows<AlarmType> FileUploadAlarms = {
    {13433, TypeOf<EmergencyFileUpload>},
    {13438, TypeOf<EmergencyFileUploadCancel>},
    {13535, TypeOf<SpecialFileDelayUpload>},
    {13593, TypeOf<LeTransferSendData>},
};

}  // namespace Quorin::Stream
