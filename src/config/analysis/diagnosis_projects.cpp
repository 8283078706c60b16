#include "config/analysis/diagnosis_projects.h"

#include <cstdio>

#include "config/command.h"

namespace Quorin {

// Writes "1 8:0:0-18:30:0", where the Map of a TimeSection writes "1 08:00:00-18:30:00".
static void WritePlain(Fields f, const TimeSection& r) {
  char text[128];
  std::snprintf(text, sizeof text, "%d %d:%d:%d-%d:%d:%d", r.Enable, r.BeginHour, r.BeginMinute, r.BeginSecond,
                r.EndHour, r.EndMinute, r.EndSecond);
  f.store(text);
}

static void Map(Fields f, VideoDiagnosisProjectTask& r) {
  f("Enable", r.Enable);
  f("Name", r.Name);
  f("IsCycle", r.IsCycle);
  f("IsRepeat", r.IsRepeat);
  f("CycleInterval", r.CycleInterval);
  if (f.reading()) return f.all("TimeSection", r.TimeSection);
  for (int day = 0; day < 7; ++day)
    for (int i = 0; i < 6; ++i) WritePlain(f["TimeSection"][day][i], r.TimeSection[day][i]);
}

static void Map(Fields f, VideoDiagnosisProject& r) {
  f.preserve(r.Name);
  if (f.reading()) return f.callersArrayWithAdded("Tasks", r.Tasks, r.MaxTasks, r.RetTasks);
  for (int32_t i = 0; r.Tasks && i < r.MaxTasks; ++i)
    if (r.Tasks[i].Name[0]) Map(f["Tasks"][i], r.Tasks[i]);
}
static bool Map(Fields f, VideoDiagnosisList<VideoDiagnosisProject>& r) {
  f.preserve(r.MaxCount, r.Records);
  if (f.reading() && (r.MaxCount < 1 || !r.Records || !r.Records[0].Tasks || !r.Records[0].MaxTasks)) return false;
  return MapNamed(f, r);
}

static void Map(Fields f, VideoDiagnosisGlobal& r) {
  f("TourProject", r.TourProject, r.TourProjectFlag);
  f("RealTimeProject", r.RealTimeProject, r.RealTimeProjectFlag);
}
static bool Map(Fields f, VideoDiagnosisList<VideoDiagnosisGlobal>& r) {
  f.callersArrayWithAdded(nullptr, r.Records, r.MaxCount, r.RetCount);
  return r.Records && r.MaxCount;
}

static void Map(Fields f, VideoDiagnosisCollect& r) { Map(f, r.Channels); }

static void Map(Fields f, VideoDiagnosisRealProject& r) {
  f("Project", r.Project);
  f["Task"].create();
  f("Task", r.Task);
}
static bool Map(Fields f, VideoDiagnosisRealProjectList& r) {
  if (f.reading() || (r.ProjectNum && !r.Projects)) return false;
  for (uint32_t i = 0; i < r.ProjectNum; ++i) Map(f[int(i)], r.Projects[i]);
  return true;
}

extern const Rows<Command> DiagnosisProjectCommands = {
    Row<VideoDiagnosisList<VideoDiagnosisProject>>("VideoDiagnosisProject", ExactRecord, ExactRecordText),
    Row<VideoDiagnosisList<VideoDiagnosisGlobal>>("VideoDiagnosisGlobal",
                                                  {.result = ParseRules::MustBeTrueOrMissing,
                                                   .clears = ParseRules::AllButCallersMembers,
                                                   .ifMissing = ParseRules::SucceedsWithoutLength,
                                                   .ifOtherType = ParseRules::SucceedsWithoutLength,
                                                   .mayBeArray = false,
                                                   .recordIsArray = true,
                                                   .needsExactSize = true},
                                                  ExactRecordText),
    Row<VideoDiagnosisRealProjectList>("VideoDiagnosisRealProject", ExactRecord.asArray(), ExactRecordText),
    ReadRow<VideoDiagnosisCollect>("videoDiagnosisServer.factory.getCollect", ExactRecord.withTable("channels")),
};

}  // namespace Quorin
