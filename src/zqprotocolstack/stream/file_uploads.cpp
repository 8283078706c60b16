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

static void Map(Fields f, EmergencyFile& r) {
  Map(f, static_cast<NET_EMERGENCY_FILE_INFO&>(r));
  f("Format", r.format);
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
