// Requests that add and remove analysis tasks, change their rules, and say which pictures to analyse.
#pragma once
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/tasks/task.h"

namespace Quorin {

struct REMOTE_STREAM_SOURCE {
  static constexpr Names Protocols = StreamProtocolNames;

  uint8_t Reserved[4];
  int32_t Protocol;  // code of Protocols
  char Path[256], IP[64];
  uint32_t Port;
  char UserName[64], Password[64];
  int32_t Channel;
  uint32_t Subtype;
  char ChannelId[260];
};
struct MULTI_ANALYSE_TASK_INFO {
  uint8_t Reserved1[4];
  int32_t SourceType;  // must be 1, a remote stream
  char TaskUserData[512];
  REMOTE_STREAM_SOURCE RemoteStream;
  ANALYSE_TASK_GLOBAL Global;
  ANALYSE_TASK_MODULE Module;
  ANALYSE_TASK_RULE_LIST Rules;
  Bool IsStart, SaveIntelliFrame;
  int32_t IsRepeat;
  char TaskName[128];
  struct {
    int32_t Width, Height, FrameRate;
  } StreamInfo;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(MULTI_ANALYSE_TASK_INFO) == 102504);
struct NET_IN_ADD_MULTI_ANALYSE_TASK {
  uint32_t dwSize;
  CountOrNone TaskNum;
  MULTI_ANALYSE_TASK_INFO* pstuTaskInfo;  // the caller's array, with `TaskNum` elements
};
static_assert(sizeof(NET_IN_ADD_MULTI_ANALYSE_TASK) == 16);
bool Map(Fields f, NET_IN_ADD_MULTI_ANALYSE_TASK& r);

struct ANALYSE_TASK_OPERATE_RESULT {
  char Path[128];
  Bool Result;
  uint32_t TaskID;
  Given32 HasVirtualChannel;
  uint32_t VirtualChannel;
  uint8_t Reserved[512];
};
struct NET_OUT_ADD_MULTI_ANALYSE_TASK {
  uint32_t dwSize;
  int32_t TaskResultNum;
  ANALYSE_TASK_OPERATE_RESULT TaskResult[128];
};
static_assert(sizeof(NET_OUT_ADD_MULTI_ANALYSE_TASK) == 83976);
void Map(Fields f, NET_OUT_ADD_MULTI_ANALYSE_TASK& r);
using NET_OUT_REMOVE_MULTI_ANALYSE_TASK = NET_OUT_ADD_MULTI_ANALYSE_TASK;

struct NET_IN_REMOVE_MULTI_ANALYSE_TASK {
  uint32_t dwSize;
  int32_t TaskIDNum;
  uint32_t TaskID[128];
};
static_assert(sizeof(NET_IN_REMOVE_MULTI_ANALYSE_TASK) == 520);
void Map(Fields f, NET_IN_REMOVE_MULTI_ANALYSE_TASK& r);

struct UPDATE_TASK_RULE : TaskRuleHead {
  CountOrNone ObjectTypesNum;
  char ObjectTypes[16][16];
  uint8_t Reserved[764];
};
struct NET_IN_UPDATE_ANALYSE_TASK_RULES {
  uint32_t dwSize, TaskID;
  int32_t RulesNum;  // 0 leaves out "Rules"; to write an empty list, set HasRulesText, and RulesText to "[]"
  UPDATE_TASK_RULE Rules[16];
  uint8_t Reserved[4];
  Bool HasRulesText;
  const char* RulesText;  // JSON text that is written instead of Rules if HasRulesText is set and the text is valid
};
static_assert(sizeof(NET_IN_UPDATE_ANALYSE_TASK_RULES) == 16672);
void Map(Fields f, NET_IN_UPDATE_ANALYSE_TASK_RULES& r);

struct CAddMultiAnalyseTask
    : ReadsRefusals<"analyseTaskManager.addMulti", NET_IN_ADD_MULTI_ANALYSE_TASK, NET_OUT_ADD_MULTI_ANALYSE_TASK> {};
struct CRemoveMultiAnalyseTask : ReadsRefusals<"analyseTaskManager.removeMulti", NET_IN_REMOVE_MULTI_ANALYSE_TASK,
                                               NET_OUT_REMOVE_MULTI_ANALYSE_TASK> {};
struct CReqUpdateAnalyseTaskRules : Request<"analyseTaskManager.updateRules", NET_IN_UPDATE_ANALYSE_TASK_RULES> {
 protected:
  bool PacketParams(Json::Value& root) override;
};

// Describes a picture that the device is to analyse. Serialize writes this description, but not the picture itself.
struct NET_PUSH_PICTURE_FILE_INFO {
  char FileID[128];
  uint32_t Offset, Length;
  int32_t ViewType;  // -1 is not written
  char SerialNumber[252], Url[768];
};
static_assert(sizeof(NET_PUSH_PICTURE_FILE_INFO) == 1160);
struct NET_PUSH_PICTURE_FILE_EXTRA {
  char ModelPath[512];
  int32_t IndexInData, PictureType;
  char CitizenIDNo[544];
};
static_assert(sizeof(NET_PUSH_PICTURE_FILE_EXTRA) == 1064);
struct NET_IN_PUSH_ANALYSE_PICTURE_FILE {
  uint32_t dwSize, TaskID;
  NET_PUSH_PICTURE_FILE_INFO Files[32];
  uint32_t FileCount;
  uint8_t Reserved[12];
  NET_PUSH_PICTURE_FILE_EXTRA FileExtras[32];  // FileExtras[i] belongs to Files[i]
};
static_assert(sizeof(NET_IN_PUSH_ANALYSE_PICTURE_FILE) == 71192);
void Map(Fields f, NET_IN_PUSH_ANALYSE_PICTURE_FILE& r);

struct NET_PUSH_PICTURE_REMOTE_STREAM {
  static constexpr Names Protocols = StreamProtocolNames;

  int32_t Protocol;  // code of Protocols
  uint8_t Reserved1[4];
  char Path[256], IP[64];
  uint16_t Port;
  char UserName[64], Password[64];
  int32_t Channel;
  uint32_t Subtype;
  uint8_t Reserved2[1024];
};
static_assert(sizeof(NET_PUSH_PICTURE_REMOTE_STREAM) == 1492);
struct NET_PUSH_PICTURE_FILE_BY_RULE_INFO {
  char FileID[128];
  uint32_t Offset, Length;
  ANALYSE_TASK_RULE_LIST Rules;
  char UserDefineData[512], ModelUrl[512];
  NET_PUSH_PICTURE_REMOTE_STREAM RemoteStream;
  uint32_t DetectType;
  int32_t PicUrlCount;
  char PicUrls[64][512];
  uint8_t Reserved[260];
};
static_assert(sizeof(NET_PUSH_PICTURE_FILE_BY_RULE_INFO) == 70256);
struct NET_IN_PUSH_ANALYSE_PICTURE_FILE_BY_RULE {
  uint32_t dwSize, TaskID;
  NET_PUSH_PICTURE_FILE_BY_RULE_INFO* Files;  // the caller's array, with `FileCount` elements
  uint32_t FileCount;
  uint8_t Reserved[12];
};
static_assert(sizeof(NET_IN_PUSH_ANALYSE_PICTURE_FILE_BY_RULE) == 32);
void Map(Fields f, NET_IN_PUSH_ANALYSE_PICTURE_FILE_BY_RULE& r);

struct CReqPushAnalysePictureFile
    : Request<"analyseTaskManager.analysePushPictureFile", NET_IN_PUSH_ANALYSE_PICTURE_FILE> {};
struct CReqPushAnalysePictureFileByRule
    : Request<"analyseTaskManager.analysePushPictureFileByRule", NET_IN_PUSH_ANALYSE_PICTURE_FILE_BY_RULE> {};

}  // namespace Quorin
