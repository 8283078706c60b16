#include "zqprotocolstack/analysis/training_tasks.h"

#include <algorithm>

#include "Utils/log.h"

namespace Quorin {

void Map(Fields f, NET_IN_FIND_TRAINING_TASK& r) {
  const Fields condition = f["condition"];
  condition("name", r.name);
  condition("modelStoreId", r.modelStoreId);
  condition("classifyId", r.classifyId);
  f("begin", r.begin);
  f("count", r.count);
}

static void Map(Fields f, NET_TRAINING_MASK_TASK_INFO& r) {
  f("id", r.id);
  f("name", r.name);
}
static void Map(Fields f, NET_TRAINING_TASK_LABEL_PROPERTY& r) {
  f("property", r.property);
  f("propertyValue", r.propertyValue, r.propertyValueNum);
}
static void Map(Fields f, NET_TRAINING_TASK_LABEL& r) {
  f("markType", r.markType);
  f("properties", r.properties, r.propertiesNum);
}
static bool ReadTask(Fields f, NET_TRAINING_TASK_INFO& r) {
  f("id", r.id);
  f("name", r.name);
  f("userId", r.userId);
  f("classifyId", r.classifyId);
  f("start", r.start);
  f("end", r.end);
  f("startTime", r.startTime);
  f("runningTime", r.runningTime);
  f("totalIterationNumber", r.totalIterationNumber);
  f("finishedIterationNumber", r.finishedIterationNumber);
  f("status", r.status);
  f("baseModelId", r.baseModelId);
  f("estimateTrainTime", r.estimateTrainTime);
  if (f.has("labelList") && !r.pstuLabelList) {
    LOG(LogInfo, "m_stuOutParam.pstuLabelList is NULL");
    return false;
  }
  f.callersArray("labelList", r.pstuLabelList, r.maxLabelNum, r.labelNum);
  f("maskTaskInfo", r.maskTaskInfo, r.maskTaskInfoNum);
  f("modelStoreId", r.modelStoreId);
  f("errorMsg", r.errorMsg);
  return true;
}
bool Map(Fields f, NET_OUT_FIND_TRAINING_TASK& r) {
  f.preserve(r.tasks, r.maxTaskNum);
  f("total", r.total);
  const Fields tasks = f["result"];
  r.taskNum = tasks.isArray() && r.tasks ? std::min(r.maxTaskNum, tasks.size()) : 0;
  for (uint32_t i = 0; i < r.taskNum; ++i)
    if (!ReadTask(tasks[int(i)], r.tasks[i])) return false;
  return true;
}

void Map(Fields f, NET_IN_ATTACH_TRAIN_TASK& r) {
  if (r.taskIdNum) f["condition"]("taskId", r.taskId, r.taskIdNum);
}
void Map(Fields f, NET_TRAIN_TASK_NOTIFY_INFO& r) {
  f("taskId", r.taskId);
  f("status", r.status);
  f("totalIterationNumber", r.totalIterationNumber);
  f("finishedIterationNumber", r.finishedIterationNumber);
  f("runningTime", r.runningTime);
  f("modelStatus", r.modelStatus);
}

}  // namespace Quorin
