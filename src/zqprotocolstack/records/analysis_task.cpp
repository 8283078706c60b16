#include "zqprotocolstack/records/analysis_task.h"

#include "Mapping/fields.h"
#include "Texts/dictionary.h"

namespace Quorin {

void Map(Fields f, RemoteStreamSource& r) {
  f("Protocol", r.Protocol);
  f("Path", r.Path);
  f("IP", r.ip);
  f("Port", r.Port);
  f("UserName", r.userName);
  f("Password", r.password);
  f("Channel", r.Channel);
  f("Subtype", r.Subtype);
}

void Map(Fields f, RuleIdentity& r) {
  f("Class", r.ruleClass);
  f("Type", r.ruleType);
  f("Name", r.name);
  r.eventTypeCode = EventTypeNameToCode(f["Type"].asText());  // not from r.ruleType, which may be cut
}

static void Map(Fields f, NET_EMERGENCY_FILE_INFO_EXTERN& r) {
  f("CaseCode", r.caseCode);
  f("Uid", r.uid);
  f("UserName", r.userName);
  f("VideoResolution", r.videoResolution);
  f("Md5", r.md5);
  f("VideoKeyEncryptionKeyIds", r.keyIds, r.keyIdCount);
}

void Map(Fields f, NET_EMERGENCY_FILE_INFO& r) {
  f("UniqueID", r.uniqueId);
  f("OriginalDeviceID", r.originalDeviceId);
  f.inRange("Format", r.format, 1, 3, 0);
  f("FileType", r.fileType, ",dav,mp4,aac,mp3,jpg");
  f("FileName", r.fileName);
  f("FilePath", r.filePath);
  f("StartTime", r.startTime);
  f("EndTime", r.endTime);
  f("Length", r.length);
  MapDateTimeUtcZ(f["StartTimeRealUTC"], r.startTimeRealUtc);
  MapDateTimeUtcZ(f["EndTimeRealUTC"], r.endTimeRealUtc);
  int32_t count = 0;  // the record has no member for the count of flags
  f("Flags", r.flags, count, ",Timing,Event,Marked,Card,Tag,Restrict");
  f("Remark", r.remark);
  Map(f, r.extension);
}

}  // namespace Quorin
