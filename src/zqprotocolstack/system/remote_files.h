// Requests to a recorder about the devices that are connected to it: managing their files, and collecting their logs
// and network packets.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_REMOTE_COLLECT_CAPS {
  uint32_t dwSize;
  int32_t channel;
};
static_assert(sizeof(NET_IN_REMOTE_COLLECT_CAPS) == 8);
using NET_IN_REMOTE_COLLECT_CHANNEL = NET_IN_REMOTE_COLLECT_CAPS;
void Map(Fields f, NET_IN_REMOTE_COLLECT_CAPS& r);

struct NET_OUT_REMOTE_COLLECT_CAPS {
  uint32_t dwSize;
  Bool SupportRemoteCollectSniffer, SupportRemoteCollectLog;
};
static_assert(sizeof(NET_OUT_REMOTE_COLLECT_CAPS) == 12);
void Map(Fields f, NET_OUT_REMOTE_COLLECT_CAPS& r);

struct NET_REMOTE_COLLECT_FILE {
  char path[260];
  uint32_t fileSize;
  uint8_t Reserved[248];
};
static_assert(sizeof(NET_REMOTE_COLLECT_FILE) == 512);

struct NET_REMOTE_COLLECT_INFO {
  int32_t type, status;  // the number in the JSON plus 1; 0 if missing
  NET_REMOTE_COLLECT_FILE fileInfo[128];
  int32_t nFileNum;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_REMOTE_COLLECT_INFO) == 66568);

struct NET_OUT_REMOTE_COLLECT_INFO {
  uint32_t dwSize;
  int32_t nInfoNum;
  NET_REMOTE_COLLECT_INFO info[8];
};
static_assert(sizeof(NET_OUT_REMOTE_COLLECT_INFO) == 532552);
void Map(Fields f, NET_OUT_REMOTE_COLLECT_INFO& r);

struct NET_REMOTE_COLLECT_PORTS {
  int32_t mode;  // 0: the ports are not written, 1: they are written, any other: written as negative numbers
  int32_t num;
  uint16_t ports[16];
};
struct NET_REMOTE_COLLECT_RULE {
  int32_t type;                               // 1 network packets, 2 log; 0 is written as null, and ends the array
  int32_t level;                              // only written if type is 2
  char networkCard[128];                      // only written if type is 1
  NET_REMOTE_COLLECT_PORTS srcPort, dstPort;  // only written if type is 1
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_REMOTE_COLLECT_RULE) == 1240);

struct NET_IN_REMOTE_COLLECT_TO_FILE {
  uint32_t dwSize;
  int32_t channel;
  NET_REMOTE_COLLECT_RULE rule[8];
  int32_t nRuleNum;
};
void Map(Fields f, NET_IN_REMOTE_COLLECT_TO_FILE& r);

struct NET_IN_REMOTE_UPLOAD_FILE {
  char fileName[128], Path[256];
  uint32_t fileLength;  // written as 0 unless Upload::Status is 2
  int32_t Channel;
};

struct NET_IN_REMOTE_PRE_UPLOAD_FILE {
  uint32_t dwSize;
  int32_t Channel;
  uint8_t Reserved[256];
  char fileName[260], Path[260];
};

struct NET_OUT_REMOTE_PRE_UPLOAD_FILE {
  uint32_t dwSize;
  Bool Continue2Upload;
  int32_t Reason;  // the number in the JSON (0 to 8), otherwise 0
};
bool Map(Fields f, NET_OUT_REMOTE_PRE_UPLOAD_FILE& r);

struct NET_IN_REMOTE_FILE_LIST {
  uint32_t dwSize;
  int32_t Channel;
  char Path[256];
};
static_assert(sizeof(NET_IN_REMOTE_FILE_LIST) == 264);
void Map(Fields f, NET_IN_REMOTE_FILE_LIST& r);

struct NET_REMOTE_FILE_INFO {
  char Path[256];
  uint32_t Size;
  uint8_t Reserved[508];
};
static_assert(sizeof(NET_REMOTE_FILE_INFO) == 768);

struct NET_OUT_REMOTE_FILE_LIST {
  uint32_t dwSize;
  NET_REMOTE_FILE_INFO* pstuFiles;  // the caller's array, with `nMaxNum` elements
  int32_t nMaxNum, nRetNum;
};
static_assert(sizeof(NET_OUT_REMOTE_FILE_LIST) == 24);
void Map(Fields f, NET_OUT_REMOTE_FILE_LIST& r);

struct NET_IN_REMOTE_FILE_RENAME {
  uint32_t dwSize;
  int32_t Channel;
  char OldName[128], NewName[128];
};
static_assert(sizeof(NET_IN_REMOTE_FILE_RENAME) == 264);
void Map(Fields f, NET_IN_REMOTE_FILE_RENAME& r);

struct NET_IN_REMOTE_REMOVE_FILES {
  uint32_t dwSize;
  int32_t Channel, nFileNum;
  char** pszFiles;
};
static_assert(sizeof(NET_IN_REMOTE_REMOVE_FILES) == 24);
void Map(Fields f, NET_IN_REMOTE_REMOVE_FILES& r);

struct NET_IN_REMOTE_UPLOAD_FILE_ONCE {
  uint32_t dwSize;
  int32_t Channel;
  char fileName[128], Path[256];
  uint8_t Reserved1[8];
  uint32_t fileLength;
  uint8_t Reserved2[4];
};
static_assert(sizeof(NET_IN_REMOTE_UPLOAD_FILE_ONCE) == 408);
void Map(Fields f, NET_IN_REMOTE_UPLOAD_FILE_ONCE& r);

namespace RemoteCollectDevInfo {

struct GetCaps : Request<"RemoteCollectDevInfo.getCaps", NET_IN_REMOTE_COLLECT_CAPS, NET_OUT_REMOTE_COLLECT_CAPS> {};
struct GetInfo : Request<"RemoteCollectDevInfo.getInfo", CallersRecord<NET_IN_REMOTE_COLLECT_CHANNEL>,
                         LargeRecord<NET_OUT_REMOTE_COLLECT_INFO>> {};
struct StartCollectToFile
    : Request<"RemoteCollectDevInfo.startCollectToFile", CallersRecord<NET_IN_REMOTE_COLLECT_TO_FILE>> {};
struct StopCollectToFile
    : Request<"RemoteCollectDevInfo.stopCollectToFile", CallersRecord<NET_IN_REMOTE_COLLECT_TO_FILE>> {};

}  // namespace RemoteCollectDevInfo

namespace RemoteFileManager {

struct Upload {
  NET_IN_REMOTE_UPLOAD_FILE* file;  // the caller's record; must not be null
  int32_t Status;                   // 1 begin, 2 uploading, 3 end
};
bool Map(Fields f, Upload& r);
struct PreUpload {
  const NET_IN_REMOTE_PRE_UPLOAD_FILE* file;  // the caller's record; must not be null
  uint32_t fileLength;
};
bool Map(Fields f, PreUpload& r);

struct UploadFile : Request<"RemoteFileManager.uploadFile", Upload> {};
struct UploadFileOnce : Request<"RemoteFileManager.uploadFile", NET_IN_REMOTE_UPLOAD_FILE_ONCE> {};
struct PreUploadFile
    : Request<"RemoteFileManager.preUploadFile", PreUpload, CallersRecord<NET_OUT_REMOTE_PRE_UPLOAD_FILE>> {};
struct List : NeedsParams<"RemoteFileManager.list", NET_IN_REMOTE_FILE_LIST, NET_OUT_REMOTE_FILE_LIST> {};
struct Rename : Request<"RemoteFileManager.rename", NET_IN_REMOTE_FILE_RENAME> {};
struct RemoveFiles : Request<"RemoteFileManager.removeFiles", NET_IN_REMOTE_REMOVE_FILES> {
  // Copies the names: the caller may delete them afterwards.
  void SetRequest(const RequestInfo& info, const NET_IN_REMOTE_REMOVE_FILES& in);

 private:
  Arena m_names;
};

}  // namespace RemoteFileManager

}  // namespace Quorin
