// Analysis tasks. Each kind of source that a device analyses, such as a stream or a file, has its own record.
#pragma once
#include "zqprotocolstack/tasks/rule_list.h"
#include "zqprotocolstack/tasks/scene.h"

namespace Quorin {

inline constexpr Names DataSourceTypeNames =
    ",RemoteStream,PushPictureFile,RemoteVideoFile,RemotePictureFile,OffLineVideoFile,PushPictureFileByRule,"
    "LocalStream,AllSourceType";
enum DataSourceType : int32_t { RemoteStream = 1, PushPictureFile = 2, RemotePictureFile = 4, LocalStream = 7 };
inline constexpr Names StreamProtocolNames = ",Private,Tarvo3,RTSP,Onvif,GB28181,HIKVISION,BSCP";

struct AnalyseTaskHead {
  uint8_t Reserved1[4];
  int32_t StartRule;  // 0 starts the task, any other number doesn't
  ANALYSE_TASK_RULE_LIST Rules;
};
struct AnalyseTaskTexts {               // JSON texts for the members "Rules", "Global" and "Module"
  Bool Enable;                          // false: the texts are ignored
  const char *Rules, *Global, *Module;  // a text is ignored if it is null or invalid
};
struct VIDEO_KEY_ENCRYPTION_KEY {
  char Id[64], Key[512];
};

struct ANALYSE_TASK_REMOTE_STREAM : AnalyseTaskHead {
  static constexpr const char* SourceType = "RemoteStream";
  static constexpr Names Protocols = StreamProtocolNames;

  int32_t Protocol;  // code of Protocols
  char Path[256], IP[64];
  uint16_t Port;
  uint8_t Reserved2[2];
  char UserName[64], Password[64];
  int32_t Channel;
  uint32_t Subtype;
  char TaskUserData[4360];
  ANALYSE_TASK_GLOBAL Global;
  ANALYSE_TASK_MODULE Module;
  char ChannelId[32];
  AnalyseTaskTexts Texts;
};

struct ANALYSE_TASK_PUSH_PICTURE_FILE : AnalyseTaskHead {
  static constexpr const char* SourceType = "PushPictureFile";

  char TaskUserData[4360];
  ANALYSE_TASK_GLOBAL Global;
  ANALYSE_TASK_MODULE Module;
  AnalyseTaskTexts Texts;
};

struct ANALYSE_TASK_REMOTE_VIDEO_FILE : AnalyseTaskHead {
  static constexpr const char* SourceType = "RemoteVideoFile";
  static constexpr Names Protocols = ",RTSP,RabbitMq,HTTP,Private,Onvif,GB28181,HIKVISION,BSCP";
  bool usesMQ() const { return Protocol == 2; }

  int32_t Protocol;  // code of Protocols
  char Path[256], IP[64];
  uint16_t Port;
  char UserName[64], Password[64], FileID[128], TaskUserData[256], MQConfig[4096];
  int32_t IsRepeat;
  uint32_t VideoAnalysisProcess;
  DateTime StartTime, EndTime;
  int32_t Channel;
  uint32_t Subtype;
  int32_t VideoKeyEncryptionKeysNum;
  VIDEO_KEY_ENCRYPTION_KEY VideoKeyEncryptionKeys[8];
  AnalyseTaskTexts Texts;
};

struct ANALYSE_TASK_REMOTE_FILE {
  char FileID[128], Path[772];
};
struct ANALYSE_TASK_REMOTE_PICTURE_FILE : AnalyseTaskHead {
  static constexpr const char* SourceType = "RemotePictureFile";
  static constexpr Names Protocols = ",,RabbitMq,HTTP,,,,,,ActiveMq";
  bool usesMQ() const { return Protocol == 2 || Protocol == 9; }

  int32_t Protocol;  // code of Protocols
  char IP[64];
  uint16_t Port;
  char UserName[64], Password[64];
  ANALYSE_TASK_REMOTE_FILE Files[32];
  char TaskUserData[256], MQConfig[4096];
  int32_t IsRepeat;
  AnalyseTaskTexts Texts;
};

struct ANALYSE_TASK_OFFLINE_VIDEO_FILE : AnalyseTaskHead {
  static constexpr const char* SourceType = "OffLineVideoFile";
  static constexpr Names Protocols = ",RTSP";

  int32_t Protocol;  // code of Protocols
  char Path[260], FileID[128], IP[64];
  uint16_t Port;
  char UserName[64], Password[64], TaskUserData[4354];
  int32_t IsRepeat;
  uint32_t VideoAnalysisProcess;
  uint64_t FileSize;
  Bool isReportPTS;
  uint8_t Reserved2[4];
  uint32_t WidePort;
  int32_t PortKind;  // 1: WidePort is written instead of Port
  int32_t VideoKeyEncryptionKeysNum;
  VIDEO_KEY_ENCRYPTION_KEY VideoKeyEncryptionKeys[8];
  AnalyseTaskTexts Texts;
};

struct ANALYSE_TASK_PUSH_PICTURE_FILE_BY_RULE {  // has no rules: each picture comes with its own
  static constexpr const char* SourceType = "PushPictureFileByRule";

  uint8_t Reserved[4];
  int32_t StartRule;  // 0 starts the task, any other number doesn't
  char TaskUserData[512];
};

struct ANALYSE_TASK_LOCAL_STREAM : AnalyseTaskHead {
  static constexpr const char* SourceType = "LocalStream";

  int32_t Channel;
  uint32_t Subtype;
  char TaskUserData[512];
  int32_t IsRepeat;
  ANALYSE_TASK_GLOBAL Global;
  ANALYSE_TASK_MODULE Module;
  AnalyseTaskTexts Texts;
};

// Writes a task as the member "Task" of a request's parameters. The type Task is an ANALYSE_TASK_ record with a
// SourceType.
template <class Task> void PacketTask(const Task& task, Json::Value& params);

// Parses a JSON text, and stores its value as a member of the object, in place of an old value. Changes nothing if the
// text is null or invalid.
void ReplaceByText(Json::Value& object, const char* member, const char* text);

// Writes the members that several records of sources have in common, as far as this record has them.
template <class Source> void MapTaskSource(Fields f, Source& r) {
  if constexpr (requires { r.Protocol; }) {
    f("Protocol", r.Protocol, Source::Protocols);
    f("IP", r.IP);
    f("Port", r.Port);
    f("UserName", r.UserName);
    f("Password", r.Password);
  }
  if constexpr (requires { r.Path; }) f("Path", r.Path);
  if constexpr (requires { r.FileID; }) f("FileID", r.FileID);
  if constexpr (requires { r.VideoAnalysisProcess; }) f("VideoAnalysisProcess", r.VideoAnalysisProcess);
  if constexpr (requires { r.Channel; }) f("Channel", r.Channel);
  if constexpr (requires { r.Subtype; }) f("Subtype", r.Subtype);
  if constexpr (requires { r.ChannelId; }) f("ChannelId", r.ChannelId);
}

// A task with its number. Of the record behind pSourceData, the members IsRepeat, Global, Module, Texts.Global and
// Texts.Module are not written.
struct ANALYSE_TASK_SOURCE_REF {
  uint32_t dwSize, TaskID;
  uint8_t Reserved[4];
  int32_t emDataSourceType;  // code of DataSourceTypeNames; only RemoteStream, PushPictureFile or LocalStream
  const void* pSourceData;   // the caller's record for this kind, such as an ANALYSE_TASK_REMOTE_STREAM
};
// Returns false if pSourceData is null, or if emDataSourceType is not RemoteStream, PushPictureFile or LocalStream.
bool PacketAnalyseTaskBySourceType(const ANALYSE_TASK_SOURCE_REF& in, Json::Value& params);

// A source of a polling task, which analyses a list of sources. Of the record behind pSourceData, the members
// StartRule, TaskUserData, IsRepeat, Global, Module and Texts are not written.
struct POLLING_TASK_INFO {
  int32_t emDataSourceType;  // code of DataSourceTypeNames; only RemoteStream or LocalStream
  const void* pSourceData;   // the caller's ANALYSE_TASK_REMOTE_STREAM or ANALYSE_TASK_LOCAL_STREAM
  char UserData[64], TaskUserData[256];
};
static_assert(sizeof(POLLING_TASK_INFO) == 336);
void Map(Fields f, POLLING_TASK_INFO& r);  // for writing only

struct TASK_ID_CHANNEL_PATH {  // a reply; the library has no request class for this record
  uint32_t dwSize, TaskID, VirtualChannel;
  char Path[256];
};
void Map(Fields f, TASK_ID_CHANNEL_PATH& r);

}  // namespace Quorin
