#include "config/analysis/diagnosis_tasks.h"

#include <cstring>

#include "Utils/text.h"
#include "config/command.h"

namespace Quorin {

static void Map(Fields f, VideoDiagnosisRemoteSource& r) {
  f("Address", r.Address);
  f("Port", r.Port);
  f("UserName", r.UserName);
  f("Password", r.Password);
  f("ProtocolType", r.ProtocolType);
  f.callersArrayWithAdded("VideoInputs", r.VideoInputs, r.MaxVideoInputs, r.RetVideoInputs);
}

template <class T> static void MapRecording(Fields f, T& r) {
  f("StartTime", r.StartTime);
  f("SourceType", r.SourceType, Names("Device,Center,Third").from(1).omitUnnamed());
  f("RecordType", r.RecordType, Names("All,Manual,Alarm").from(1).omitUnnamed());
  f("PreSeconds", r.PreSeconds);
}
static void Map(Fields f, VideoDiagnosisCompareRecordInfo& r) { MapRecording(f, r); }
static void Map(Fields f, VideoDiagnosisRecordInfo& r) {
  MapRecording(f, r);
  f("LocalRecordFilePath", r.LocalRecordFilePath);
}

static bool HasOrigin(const VideoDiagnosisSource& r) {
  return (r.DeviceFlag && r.Device[0]) || (r.DeviceInfoFlag && r.DeviceInfo.Address[0]);
}
static void Map(Fields f, VideoDiagnosisSource& r) {
  f("StartTime", r.StartTime, r.StartTimeFlag);
  if (f.writing() && !HasOrigin(r)) return;
  if (f.reading()) r.DeviceFlag = f.has("Device");
  f("Device", r.Device);
  Map(f.in("DeviceInfo", r.DeviceInfoFlag), r.DeviceInfo);
  f("Path", r.Path);
  f("VideoChannel", r.VideoChannel);
  f("VideoStream", r.VideoStream, AnyCase(",Main,Extra1,Extra2,Extra3,Snapshot,Object"));
  f("Duration", r.Duration);
  f("VideoChannelSourceInputType", r.VideoChannelSourceInputType, ",STD,AHD,KRELV,VGA");
  f("RecordInfo", r.RecordInfo, r.RecordInfoFlag);
  f("CompareRecordInfo", r.CompareRecordInfo, r.CompareRecordInfoFlag);
}

void Map(Fields f, VideoDiagnosisTask& r) {
  f.preserve(r.Name);
  if (f.writing() && !r.Profile[0]) return;
  f("Profile", r.Profile);
  f.callersArrayWithAdded("Sources", r.Sources.Records, r.Sources.MaxCount, r.Sources.RetCount);
}

using Tasks = VideoDiagnosisList<VideoDiagnosisTask>;
static bool HasArrays(const Tasks& r) {
  return r.Records && r.MaxCount > 0 && r.Records[0].Sources.Records && r.Records[0].Sources.MaxCount;
}
static bool Map(Fields f, Tasks& r) {
  f.preserve(r.MaxCount, r.Records);
  return r.MaxCount && (f.writing() || HasArrays(r)) && MapNamed(f, r);
}

// Converts the single task of the command "VideoDiagnosisTask.x". If the reply's "params" have a "name" such as
// "VideoDiagnosisTask.Night", the part behind the last dot becomes the name of the task.
static uint32_t MapTask(Fields f, const Records& records) {
  auto& r = records.at<Tasks>(0);
  const bool isMissing = f.reading() ? !HasArrays(r) : !r.Records || r.MaxCount != 1;
  if (isMissing) return Failed;
  VideoDiagnosisTask& task = r.Records[0];
  if (f.writing()) {
    Map(f, task);
    return 1;
  }
  r.RetCount = 1;
  const Fields name = TableOf(f).reply["params"]["name"];
  const char* last = std::strrchr(name.asText(), '.');
  if (last) CopyText(last + 1, task.Name);
  f.readInto(&task, TypeOf<VideoDiagnosisTask>);
  return 1;
}

extern const Rows<Command> DiagnosisTaskCommands = {
    Row<Tasks>("VideoDiagnosisTask", ExactRecord, ExactRecordText),
    Row<Tasks>("VideoDiagnosisTask.x", ExactRecord.whenMissing(ParseRules::SucceedsWithoutLength), ExactRecordText,
               MapTask),
};

}  // namespace Quorin
