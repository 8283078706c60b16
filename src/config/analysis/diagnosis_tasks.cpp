#include "config/analysis/diagnosis_tasks.h"

#include <cstring>

#include "config/command.h"

namespace Quorin {

static void Map(Fields f, VideoDiagnosisRemoteSource& r) {
  f.ifPresent("Address", r.Address);
  f.ifPresent("Port", r.Port);
  f.ifPresent("UserName", r.UserName);
  f.ifPresent("Password", r.Password);
  f.ifPresent("ProtocolType", r.ProtocolType);
  f.keptWhole("VideoInputs", r.VideoInputs, r.MaxVideoInputs, r.RetVideoInputs);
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
  return (r.DeviceFlag || r.DeviceInfoFlag) && (!r.DeviceFlag || r.Device[0]) &&
         (!r.DeviceInfoFlag || r.DeviceInfo.Address[0]);
}
static void Map(Fields f, VideoDiagnosisSource& r) {
  f("StartTime", r.StartTime, r.StartTimeFlag);
  if (f.reading()) {
    r.DeviceFlag = f.has("Device");
    r.DeviceInfoFlag = f.has("DeviceInfo");
  } else if (!HasOrigin(r)) {
    return;
  }
  f.ifPresent("Device", r.Device);
  f.ifPresent("DeviceInfo", r.DeviceInfo);
  f("Path", r.Path);
  f.ifPresent("VideoChannel", r.VideoChannel);
  f("VideoStream", r.VideoStream, AnyCase(",Main,Extra1,Extra2,Extra3,Snapshot,Object"));
  f.ifPresent("Duration", r.Duration);
  f("VideoChannelSourceInputType", r.VideoChannelSourceInputType, ",STD,AHD,KRELV,VGA");
  f("RecordInfo", r.RecordInfo, r.RecordInfoFlag);
  f("CompareRecordInfo", r.CompareRecordInfo, r.CompareRecordInfoFlag);
}

void Map(Fields f, VideoDiagnosisTask& r) {
  if (f.writing() && !r.Profile[0]) return;
  f("Profile", r.Profile);
  f.keptWhole("Sources", r.Sources.Records, r.Sources.MaxCount, r.Sources.RetCount);
}

using Tasks = VideoDiagnosisList<VideoDiagnosisTask>;
static bool HasRoom(const Tasks& r) {
  return r.Records && r.MaxCount > 0 && r.Records[0].Sources.Records && r.Records[0].Sources.MaxCount;
}
static bool Map(Fields f, Tasks& r) { return r.MaxCount && (f.writing() || HasRoom(r)) && MapNamed(f, r); }

// One task on its own. A device says its name behind the command's.
static uint32_t MapTask(Fields f, const Records& records) {
  auto& r = records.at<Tasks>(0);
  if (f.reading() ? !HasRoom(r) : !r.Records || r.MaxCount != 1) return Refused;
  VideoDiagnosisTask& task = r.Records[0];
  if (f.reading()) {
    r.RetCount = 1;
    const Fields name = TableOf(f).reply["params"]["name"];
    const char* last = std::strrchr(name.asText(), '.');
    if (last) {
      std::memset(task.Name, 0, sizeof task.Name);
      std::memcpy(task.Name, last + 1, strnlen(last + 1, sizeof task.Name - 1));
    }
  }
  Map(f, task);
  return 1;
}

constexpr ParseRules One =
    But(But(OneKeptAlways, &ParseRules::exact, true), &ParseRules::result, ParseRules::MustNotBeFalse);
constexpr PackRules ExactText{.exact = true, .clears = false, .cutsNewline = false};

extern const Rows<Command> DiagnosisTaskCommands = {
    Row<Tasks>("VideoDiagnosisTask", One, ExactText),
    Row<Tasks>("VideoDiagnosisTask.x", But(One, &ParseRules::missing, ParseRules::SucceedsUntold), ExactText, MapTask),
};

}  // namespace Quorin
