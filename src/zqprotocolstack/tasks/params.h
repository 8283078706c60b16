// Records for further requests about analysis tasks, and for their replies. Comments say which record is the reply to
// which request. The replies to the other requests have no parameters. The library has no request classes for these
// records; applications define their own classes (zqprotocolstack/request.h).
#pragma once
#include "zqprotocolstack/tasks/queries.h"
#include "zqprotocolstack/tasks/task.h"

namespace Quorin {

struct NET_OUT_TASK_CHANNEL {  // the reply to ANALYSE_TASK_SOURCE_REF
  uint32_t dwSize, TaskID, VirtualChannel;
};
void Map(Fields f, NET_OUT_TASK_CHANNEL& r);

struct NET_IN_TASK_ID {  // also the reply to NET_IN_ADD_POLLING_TASK
  uint32_t dwSize, TaskID;
};
void Map(Fields f, NET_IN_TASK_ID& r);

struct NET_TASK_STATE_INFO : NET_ANALYSE_TASK_STATE_INFO {};  // Code: 1 to 6; State: 0 for removed tasks

struct NET_TASK_STATE_LIST {  // the reply to a request without parameters
  uint32_t dwSize;
  int32_t TasksNum;
  NET_TASK_STATE_INFO Tasks[256];
};
void Map(Fields f, NET_TASK_STATE_LIST& r);

struct NET_IN_TASK_CLIENT_DATA {
  uint32_t dwSize, TaskID;
  char ClientIP[128], DeviceID[128];
};
void Map(Fields f, NET_IN_TASK_CLIENT_DATA& r);

struct NET_IN_TASK_GROUP_SIMILARITY {  // writing fails if one of the two counts is 0
  uint32_t dwSize;
  Bool action;
  int32_t groupIDNum;
  char groupID[128][64];
  int32_t similaryNum;
  uint32_t similary[128];
};
bool Map(Fields f, NET_IN_TASK_GROUP_SIMILARITY& r);

struct NET_IN_TASK_ENABLE {
  uint32_t dwSize;
  Bool Enable;
  int32_t TaskId;
};
void Map(Fields f, NET_IN_TASK_ENABLE& r);

struct NET_IN_TASK_CHANNELS {
  uint32_t dwSize;
  int32_t TaskInfoNum;
  struct {
    uint32_t TaskID;
    uint8_t Reserved[252];
  } TaskInfo[1024];
};
void Map(Fields f, NET_IN_TASK_CHANNELS& r);
struct NET_TASK_CHANNELS_INFO {
  int32_t ChannelsNum, Channels[64];
  int32_t VirtualChannel;
  char Path[256];
  uint32_t TaskID;
  uint8_t Reserved[252];
};
static_assert(sizeof(NET_TASK_CHANNELS_INFO) == 776);
struct NET_TASK_CHANNELS_LIST {  // the reply to NET_IN_TASK_CHANNELS
  uint32_t dwSize;
  int32_t TaskChannelsInfoNum;
  NET_TASK_CHANNELS_INFO TaskChannelsInfo[1024];
};
void Map(Fields f, NET_TASK_CHANNELS_LIST& r);

struct PollingTask {
  int32_t Interval, LoopCount;
  CountOrNone InfoListNum;
  POLLING_TASK_INFO* InfoList;  // the caller's array, with `InfoListNum` elements
};
struct NET_IN_ADD_POLLING_TASK {
  uint32_t dwSize;
  PollingTask Task;
};
void Map(Fields f, NET_IN_ADD_POLLING_TASK& r);
struct NET_IN_UPDATE_POLLING_TASK {
  uint32_t dwSize, TaskID;
  PollingTask Task;
};
void Map(Fields f, NET_IN_UPDATE_POLLING_TASK& r);

struct NET_IN_TASK_SOURCE_TYPE {
  uint32_t dwSize;
  int32_t SourceType;  // code of DataSourceTypeNames
};
void Map(Fields f, NET_IN_TASK_SOURCE_TYPE& r);

}  // namespace Quorin
