// When a diagnosis server works on which tasks, and how far it is.
#pragma once
#include "config/analysis/diagnosis_tasks.h"

namespace Quorin {

struct VideoDiagnosisProjectTask {
  Bool Enable;
  char Name[260];  // of the task; an entry without one is not written
  struct TimeSection TimeSection[7][6];
  ExactBool IsCycle, IsRepeat;
  int32_t CycleInterval;
};
static_assert(sizeof(VideoDiagnosisProjectTask) == 1452);

struct VideoDiagnosisProject {
  char Name[260];
  int32_t MaxTasks, RetTasks;
  VideoDiagnosisProjectTask* Tasks;  // the caller's
};
static_assert(sizeof(VideoDiagnosisProject) == 280);

struct VideoDiagnosisGlobal {
  ExactGiven TourProjectFlag;
  char TourProject[260];
  ExactGiven RealTimeProjectFlag;
  char RealTimeProject[260];
};
static_assert(sizeof(VideoDiagnosisGlobal) == 528);

struct VideoDiagnosisCollect {  // "videoDiagnosisServer.factory.getCollect"
  int32_t Channels;
};

struct VideoDiagnosisRealProject {
  char Project[260];
  VideoDiagnosisTask Task;
};
struct VideoDiagnosisRealProjectList {  // "VideoDiagnosisRealProject", only written
  uint32_t ProjectNum;
  VideoDiagnosisRealProject* Projects;  // the caller's
};
static_assert(sizeof(VideoDiagnosisRealProject) == 800 && sizeof(VideoDiagnosisRealProjectList) == 16);

}  // namespace Quorin
