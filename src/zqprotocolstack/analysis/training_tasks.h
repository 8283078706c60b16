// The tasks in which a device trains analysis models with labelled data: a search, and notifications of their progress.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_FIND_TRAINING_TASK {
  uint32_t dwSize;
  char name[64];
  uint32_t modelStoreId, classifyId;
  uint8_t Reserved[252];
  uint32_t begin, count;
};
static_assert(sizeof(NET_IN_FIND_TRAINING_TASK) == 336);
void Map(Fields f, NET_IN_FIND_TRAINING_TASK& r);

struct NET_TRAINING_MASK_TASK_INFO {
  uint32_t id;
  char name[64];
  uint8_t Reserved[252];
};
static_assert(sizeof(NET_TRAINING_MASK_TASK_INFO) == 320);
struct NET_TRAINING_TASK_LABEL_PROPERTY {
  char property[64];
  int32_t propertyValueNum;
  char propertyValue[30][64];
  uint8_t Reserved[252];
};
static_assert(sizeof(NET_TRAINING_TASK_LABEL_PROPERTY) == 2240);
struct NET_TRAINING_TASK_LABEL {
  char markType[64];
  int32_t propertiesNum;
  NET_TRAINING_TASK_LABEL_PROPERTY properties[30];
  uint8_t Reserved[252];
};
static_assert(sizeof(NET_TRAINING_TASK_LABEL) == 67520);
struct NET_TRAINING_TASK_INFO {
  uint32_t id;
  char name[64];
  uint32_t userId, classifyId;
  char start[32], end[32];
  uint8_t Reserved1[4];
  uint64_t startTime;
  uint32_t runningTime, totalIterationNumber, finishedIterationNumber, status, baseModelId, estimateTrainTime;
  CountOrNone maxLabelNum;
  uint32_t labelNum;
  // The caller's array, with `maxLabelNum` elements. If it is null but the device sends a list of labels, even an
  // empty one, reading the reply fails.
  NET_TRAINING_TASK_LABEL* pstuLabelList;
  int32_t maskTaskInfoNum;
  NET_TRAINING_MASK_TASK_INFO maskTaskInfo[99];
  uint32_t modelStoreId;
  char errorMsg[1024];
  uint8_t Reserved2[256];
};
static_assert(sizeof(NET_TRAINING_TASK_INFO) == 33160);
struct NET_OUT_FIND_TRAINING_TASK {
  uint32_t dwSize;
  uint32_t total;
  uint32_t maxTaskNum, taskNum;
  NET_TRAINING_TASK_INFO* tasks;  // the caller's array, with `maxTaskNum` elements
};
static_assert(sizeof(NET_OUT_FIND_TRAINING_TASK) == 24);
bool Map(Fields f, NET_OUT_FIND_TRAINING_TASK& r);

struct NET_IN_ATTACH_TRAIN_TASK {
  uint32_t dwSize;
  int32_t taskIdNum;
  uint32_t taskId[128];
  uint8_t Reserved[16];
};
static_assert(sizeof(NET_IN_ATTACH_TRAIN_TASK) == 536);
void Map(Fields f, NET_IN_ATTACH_TRAIN_TASK& r);
struct NET_TRAIN_TASK_NOTIFY_INFO {
  uint32_t taskId, status, totalIterationNumber, finishedIterationNumber, runningTime, modelStatus;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_TRAIN_TASK_NOTIFY_INFO) == 1044);
void Map(Fields f, NET_TRAIN_TASK_NOTIFY_INFO& r);

struct CReqTrainingTaskManagerfindTask
    : Request<"TrainingTaskManager.findTask", NET_IN_FIND_TRAINING_TASK, NET_OUT_FIND_TRAINING_TASK> {};
struct CAttachTrainTask : Attach<"TrainingTaskManager.attachTrainTaskInfo", "client.notifyTrainTaskInfo",
                                 One<"trainTaskInfo", NET_TRAIN_TASK_NOTIFY_INFO>, NET_IN_ATTACH_TRAIN_TASK> {};
struct CDetachTrainTask : Detach<"TrainingTaskManager.detachTrainTaskInfo", One<"SID">> {};

}  // namespace Quorin
