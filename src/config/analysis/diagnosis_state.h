// The progress of the projects of a video diagnosis server.
#pragma once
#include "Mapping/times.h"

namespace Quorin {

struct ProjectName {  // the library has no request class for this record
  uint32_t dwSize;
  char Project[260];
};
void Map(Fields f, ProjectName& r);

struct ProjectRunState {
  Bool Enable, Running;
  char CurrentProject[260], CurrentTask[260], CurrentProfile[260];
  int32_t SourceCountOfCurrentTask, IndexOfCurrentSource;
  TimeSection CurrentTimeSection;
  int32_t TaskCountOfCurrentProject, IndexOfCurrentTask;
  int32_t IncompleteCause, TaskState;  // -1 if missing
  uint8_t Reserved[504];
};
struct ProjectRunStates {  // the library has no request class for this record
  uint32_t dwSize;
  ProjectRunState state[2];
};
void Map(Fields f, ProjectRunStates& r);

struct VideoDiagnosisState {  // "videoDiagnosisServer.getState"
  Bool Enable, Running;
  char CurrentProject[260], CurrentTask[260], CurrentProfile[260];
  int32_t SourceCountOfCurrentTask, IndexOfCurrentSource;
  TimeSection CurrentTimeSection;
  int32_t TaskCountOfCurrentProject, IndexOfCurrentTask;
  int32_t TaskState;  // 0 to 3; -1 any other or missing
};
static_assert(sizeof(VideoDiagnosisState) == 836);

}  // namespace Quorin
