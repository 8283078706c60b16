// The projects of a video diagnosis server (which tasks it carries out, and when), and its number of channels.
#pragma once
#include "config/analysis/diagnosis_tasks.h"

namespace Quorin {

struct VideoDiagnosisProjectTask {
  Bool Enable;
  char Name[260];  // name of the task; if empty, the task is written as null or left out
  struct TimeSection TimeSection[7][6];
  ExactBool IsCycle, IsRepeat;
  int32_t CycleInterval;
};
static_assert(sizeof(VideoDiagnosisProjectTask) == 1452);

// To read a list of projects, the caller must set Tasks and MaxTasks in the first one at least.
struct VideoDiagnosisProject {
  char Name[260];
  int32_t MaxTasks;                  // capacity of Tasks, set by the caller
  int32_t RetTasks;                  // how many tasks were read; ignored by writing
  VideoDiagnosisProjectTask* Tasks;  // the caller's array, with `MaxTasks` elements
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
  VideoDiagnosisRealProject* Projects;  // the caller's array, with `ProjectNum` elements
};
static_assert(sizeof(VideoDiagnosisRealProject) == 800 && sizeof(VideoDiagnosisRealProjectList) == 16);

}  // namespace Quorin
