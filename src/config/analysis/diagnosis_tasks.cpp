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
  f.keptGrowing("VideoInputs", r.VideoInputs, r.MaxVideoInputs, r.RetVideoInputs);
}

template <class T> static void MapRecording(Fields f, T& r) {
  f("StartTime", r.StartTime);
  f("SourceType", r.SourceType, Names("Device,Center,Third").from(1).omitOthers());
  f("RecordType", r.RecordType, Names("All,Manual,Alarm").from(1).omitOthers());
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
  f.keep(r.Name);
  if (f.writing() && !r.Profile[0]) return;
  f("Profile", r.Profile);
  f.keptGrowing("Sources", r.Sources.Records, r.Sources.MaxCount, r.Sources.RetCount);
}

using Tasks = VideoDiagnosisList<VideoDiagnosisTask>;
static bool HasRoom(const Tasks& r) {
  return r.Records && r.MaxCount > 0 && r.Records[0].Sources.Records && r.Records[0].Sources.MaxCount;
}
static bool Map(Fields f, Tasks& r) {
  f.keep(r.MaxCount, r.Records);
  return r.MaxCount && (f.writing() || HasRoom(r)) && MapNamed(f, r);
}

// One task on its own. A device says its name behind the command's.
static uint32_t MapTask(Fields f, const Records& records) {
  auto& r = records.at<Tasks>(0);
  if (f.reading() ? !HasRoom(r) : !r.Records || r.MaxCount != 1) return Refused;
  VideoDiagnosisTask& task = r.Records[0];
  if (f.writing()) return Map(f, task), 1;
  r.RetCount = 1;
  const Fields name = TableOf(f).reply["params"]["name"];
  const char* last = std::strrchr(name.asText(), '.');
  if (last) CopyText(last + 1, task.Name);
  f.renew(&task, TypeOf<VideoDiagnosisTask>);
  return 1;
}

extern const Rows<Command> DiagnosisTaskCommands = {
    Row<Tasks>("VideoDiagnosisTask", ExactRecord, ExactText),
    Row<Tasks>("VideoDiagnosisTask.x", But(ExactRecord, &ParseRules::missing, ParseRules::SucceedsUntold), ExactText,
               MapTask),
};

}  // namespace Quorin
