// Manages the tasks of a device that make summaries of recordings. Also searches for the objects that these tasks
// found, and for recordings, and registers files on the device. The pointers in the input and output records point to
// arrays or records of the caller, except for the paths in objects (see SetFindBuffers).
#pragma once
#include "zqprotocolstack/list_request.h"
#include "zqprotocolstack/synopsis/task.h"

namespace Quorin {

struct NET_IN_VIDEO_SYNOPSIS_ADD {
  uint32_t dwSize;
  NET_VIDEO_SYNOPSIS_SOURCE_FILE* Files;
  uint32_t FileNum;
  NET_VIDEO_SYNOPSIS_GLOBAL Global;
  NET_VIDEO_SYNOPSIS_ANALYSE_MODULE Module;
  NET_VIDEO_SYNOPSIS_ANALYSE_RULE Rule;
  uint32_t Reserved;
};
struct NET_IN_VIDEO_SYNOPSIS_ADD_PRE_TASK {
  uint32_t dwSize;
  NET_VIDEO_SYNOPSIS_SOURCE_FILE* Files;
  uint32_t FileNum;
  uint32_t Reserved;
  char Name[64];
};
struct NET_OUT_VIDEO_SYNOPSIS_ADD {
  uint32_t dwSize;
  uint32_t* TaskID;
  uint32_t TaskIDNum;  // the capacity of TaskID; reading changes it to the count
};
using NET_OUT_VIDEO_SYNOPSIS_ADD_PRE_TASK = NET_OUT_VIDEO_SYNOPSIS_ADD;

struct NET_IN_VIDEO_SYNOPSIS_ADD_PRE_TASK_BY_CHANNEL {
  uint32_t dwSize;
  CountOrNone ChannelNum;
  int32_t Channel[4];
  DateTime StartTime, EndTime;
};
struct NET_OUT_VIDEO_SYNOPSIS_ADD_PRE_TASK_BY_CHANNEL {
  uint32_t dwSize;
  int32_t MaxTaskIDNum;
  int32_t RetTaskIDNum;  // how many the device sent; may be more than MaxTaskIDNum
  uint32_t* TaskID;
};

struct NET_IN_VIDEO_SYNOPSIS_ADD_SYNO_INFO {
  uint32_t dwSize;
  int32_t TaskID;
  NET_VIDEO_SYNOPSIS_GLOBAL Global;
  NET_VIDEO_SYNOPSIS_ANALYSE_MODULE Module;
  NET_VIDEO_SYNOPSIS_ANALYSE_RULE Rule;
  uint32_t Reserved;
};
struct NET_OUT_VIDEO_SYNOPSIS_ADD_SYNO_INFO {
  uint32_t dwSize;
  uint32_t FiltID, Time;
};

struct NET_IN_VIDEO_SYNOPSIS_PAUSE {
  uint32_t dwSize;
  uint32_t* TaskID;
  uint32_t TaskIDNum;
};
struct NET_IN_VIDEO_SYNOPSIS_REMOVE {
  uint32_t dwSize;
  uint32_t* TaskID;
  uint32_t TaskIDNum;
  uint32_t Reserved;
  int32_t Type;  // 1 tasks that only prepare, 2 tasks that make summaries; 0 is not written
};

struct NET_IN_VIDEO_SYNOPSIS_GET_STATE {
  uint32_t dwSize;
  uint32_t TaskID;
};
struct NET_OUT_VIDEO_SYNOPSIS_GET_STATE {
  uint32_t dwSize;
  int32_t Progress;
  int32_t State;  // 1 succeeded, 2 failed, 3 preparing, 4 making the summary; 0 any other
};

// FindTasks and FindObjects get one page of a search. Their input, a NET_VIDEO_SYNOPSIS_FIND_TASK_INFO or a
// NET_VIDEO_SYNOPSIS_FIND_OBJECT_INFO, also receives the counts in the reply.
struct NET_VIDEO_SYNOPSIS_FIND_TASK_CONDITION {
  uint32_t dwSize;
  uint32_t TaskID;
};
struct NET_VIDEO_SYNOPSIS_FIND_TASK_INFO {
  uint32_t dwSize;
  uint32_t TotalCount;
  // How many tasks to get. If the caller set an array for them, reading changes Count to how many it stored there.
  uint32_t Count;
  uint32_t BeginNumber;
  NET_VIDEO_SYNOPSIS_FIND_TASK_CONDITION* Condition;
  uint32_t MaxTaskNum;  // the capacity of the array `tasks` in SetFindBuffers
};
struct NET_VIDEO_SYNOPSIS_FIND_OBJECT_CONDITION {
  uint32_t dwSize;
  int32_t* TaskID;
  uint32_t TaskIDNum;
  ZQ_MSG_OBJECT Object;  // only ObjectID and ObjectType are used
  int32_t Speed, Direction;
  DateTimeEx StartTime, EndTime;
  struct {
    int32_t Red, Yellow, Green, Cyan, Blue, Purple, Black, White;
    uint8_t Reserved[512];
  } ColorSimilar;
};
struct NET_VIDEO_SYNOPSIS_FIND_OBJECT_INFO {
  uint32_t dwSize;
  uint32_t TotalCount;
  // How many objects to get. The array `objects` in SetFindBuffers must have this capacity. If the array isn't null,
  // reading changes Count to how many objects it stored there.
  uint32_t Count;
  uint32_t BeginNumber;
  NET_VIDEO_SYNOPSIS_FIND_OBJECT_CONDITION* Condition;
};

struct NET_STORAGE_FILE_PATH {
  uint32_t dwSize;
  char Path[260];
};
struct NET_IN_STORAGE_ADD_FILE_INFO {
  uint32_t dwSize;
  uint32_t PathNum;
  NET_STORAGE_FILE_PATH* Paths;
};
static_assert(sizeof(NET_STORAGE_FILE_PATH) == 264);

struct NET_IN_VIDEO_SYNOPSIS_START_FIND_HISTORY {
  uint32_t dwSize;
  CountOrNone ChannelNum;
  int32_t* Channel;
  DateTime StartTime, EndTime;
};
struct NET_OUT_VIDEO_SYNOPSIS_START_FIND_HISTORY {
  uint32_t dwSize;
  int32_t Token, TotalCount;
};
struct NET_IN_VIDEO_SYNOPSIS_DO_FIND_HISTORY {
  uint32_t dwSize;
  int32_t Token, BeginNumber, Count;
};
struct NET_IN_VIDEO_SYNOPSIS_STOP_FIND_HISTORY {
  uint32_t dwSize;
  int32_t Token;
};
struct NET_VIDEO_SYNOPSIS_HISTORY_INFO {
  int32_t Channel;
  DateTime StartTime, EndTime;
  int32_t Disk, Partition;
  int32_t Cluster, FileLength, FileSize;
  Bool Locked;
  DateTime BeginWrite, EndWrite;
  uint8_t Reserved[976];
};
static_assert(sizeof(NET_VIDEO_SYNOPSIS_HISTORY_INFO) == 1100);
struct NET_OUT_VIDEO_SYNOPSIS_DO_FIND_HISTORY {
  uint32_t dwSize;
  int32_t MaxInfoNum;
  int32_t RetInfoNum;  // how many the device sent; may be more than MaxInfoNum
  NET_VIDEO_SYNOPSIS_HISTORY_INFO* Info;
};

struct NET_VIDEO_SYNOPSIS_OBJECT_NOTIFY {
  uint32_t dwSize;
  uint32_t TaskID;
  VideoObjectFull Object;
};
static_assert(sizeof(NET_VIDEO_SYNOPSIS_OBJECT_NOTIFY) == 2828);

// The caller sets m_nSubType before each call. For Serialize, it is one of the methods below. For Deserialize, it is
// the method plus 1 (StopFindHistory plus 2), or for a notification ObjectNotice or StateNotice.
class CReqVideoSynopsis : public CRequest {
 public:
  enum : uint32_t {
    ObjectNotice = 0xf002,
    StateNotice = 0xf004,
    Add = 0xf006,
    Pause = 0xf008,
    Resume = 0xf00a,
    Remove = 0xf00c,
    FindTasks = 0xf00e,
    FindObjects = 0xf010,
    AddFiles = 0xf020,
    AddPreTask = 0xf022,
    AddSynoInfo = 0xf024,
    AddPreTaskByChannel = 0xf026,
    GetState = 0xf028,
    StartFindHistory = 0xf02a,
    DoFindHistory = 0xf02c,
    StopFindHistory = 0xf02e,
  };

  // Sets the caller's arrays for the results of FindTasks and FindObjects. If an array is null, Deserialize only reads
  // the counts. In each element of `tasks`, VideoSynopsisAnalyseRule.DetailRule must be null or point to a buffer. The
  // paths in the objects belong to the request, and are valid until it reads the next reply.
  void SetFindBuffers(NET_VIDEO_SYNOPSIS_TASK_INFO* tasks, NET_VIDEO_SYNOPSIS_OBJECT_INFO* objects) {
    m_pTasks = tasks;
    m_pObjects = objects;
  }

  // Returns null if m_pRecord is null, or if its member Condition or Paths is null. The request owns the text.
  char* Serialize(int* length) override;
  // Returns 1, or 0 on failure. With ObjectNotice or StateNotice, it only fails if the text isn't JSON.
  int Deserialize(const char* text, int length) override;

  NET_VIDEO_SYNOPSIS_OBJECT_NOTIFY m_stuObject = {};  // from the last ObjectNotice
  int32_t m_nStateNum = 0;  // count of m_stuStates, which has the states from the last StateNotice
  NET_VIDEO_SYNOPSIS_TASK_STATE m_stuStates[64] = {};

 private:
  void ReadNotice(const Json::Value& params);
  void ReadTasks(const Json::Value& params);
  void ReadObjects(const Json::Value& params);

  NET_VIDEO_SYNOPSIS_TASK_INFO* m_pTasks = nullptr;
  NET_VIDEO_SYNOPSIS_OBJECT_INFO* m_pObjects = nullptr;
  Arena m_notice, m_found;
};

}  // namespace Quorin
