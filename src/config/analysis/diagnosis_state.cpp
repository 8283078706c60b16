#include "config/analysis/diagnosis_state.h"

#include "config/command.h"

namespace Quorin {

void Map(Fields f, ProjectName& r) { f("Project", r.Project); }

template <class State> static void MapState(Fields f, State& r) {
  f("Enable", r.Enable);
  f("Running", r.Running);
  f("CurrentProject", r.CurrentProject);
  f("CurrentTask", r.CurrentTask);
  f("CurrentProfile", r.CurrentProfile);
  f("SourceCountOfCurrentTask", r.SourceCountOfCurrentTask);
  f("IndexOfCurrentSource", r.IndexOfCurrentSource);
  f("CurrentTimeSection", r.CurrentTimeSection);
  f("TaskCountOfCurrentProject", r.TaskCountOfCurrentProject);
  f("IndexOfCurrentTask", r.IndexOfCurrentTask);
}
static void Map(Fields f, ProjectRunState& r) {
  MapState(f, r);
  f.natural("IncompleteCause", r.IncompleteCause, -1);
  f("TaskState", r.TaskState, -1);
}
void Map(Fields f, ProjectRunStates& r) {
  for (int i = 0; i < 2; ++i) Map(f["state"][i], r.state[i]);
}

static void Map(Fields f, VideoDiagnosisState& r) {
  MapState(f, r);
  f.inRange("TaskState", r.TaskState, 0, 3, -1);
}

extern const Rows<Command> DiagnosisStateCommands = {
    ReadRow<VideoDiagnosisState>("videoDiagnosisServer.getState", {.table = "state",
                                                                   .result = ParseRules::MustBeTrueOrMissing,
                                                                   .ifMissing = ParseRules::ReadsAnyway,
                                                                   .ifOtherType = ParseRules::SucceedsWithoutLength}),
};

}  // namespace Quorin
