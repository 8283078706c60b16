#include "config/analysis/diagnosis_state.h"

#include "Mapping/fields.h"

namespace Quorin {

void Map(Fields f, ProjectName& r) { f("Project", r.Project); }

static void Map(Fields f, ProjectRunState& r) {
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
  f.natural("IncompleteCause", r.IncompleteCause, -1);
  f("TaskState", r.TaskState, -1);
}
void Map(Fields f, ProjectRunStates& r) {
  for (int i = 0; i < 2; ++i) Map(f["state"][i], r.state[i]);
}

}  // namespace Quorin
