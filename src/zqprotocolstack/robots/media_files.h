// Requests for the media files of a robot, for example to add, delete or upload files.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_ROBOT_MEDIA_FILE_INFO {
  char fileName[256];
  DateTime startTime, endTime;
  char serialNumber[32], targetID[64], taskID[64];
  DateTime taskEndTime;
  char targetViewID[64];
  int32_t targetRect[4];
  char targetAnalyseResult[128], targetStatus[32];
  int32_t targetType;  // 0 to 7
  uint8_t Reserved[596];
};
static_assert(sizeof(NET_ROBOT_MEDIA_FILE_INFO) == 1328);

struct NET_OUT_ROBOTMEDIAFILEMANAGER_GETCAPS {
  uint32_t dwSize, MaxPageSize;
};
void Map(Fields f, NET_OUT_ROBOTMEDIAFILEMANAGER_GETCAPS& r);
struct CReqRobotGetMediaFileCaps
    : NeedsParams<"RobotMediaFileManager.getCaps", NoRecord, NET_OUT_ROBOTMEDIAFILEMANAGER_GETCAPS> {};

struct NET_ROBOT_ADD_FILE_INFO {
  int32_t fileType;
  char url[128], localFileName[128], purposeDir[1024];
};
struct NET_IN_ROBOTMEDIAFILEMANAGER_ADDFILE {
  uint32_t dwSize;
  int32_t FileCount;
  NET_ROBOT_ADD_FILE_INFO Files[32];
};
void Map(Fields f, NET_IN_ROBOTMEDIAFILEMANAGER_ADDFILE& r);
struct CReqRobotAddFile : Request<"RobotMediaFileManager.addFile", NET_IN_ROBOTMEDIAFILEMANAGER_ADDFILE> {};

struct NET_IN_ROBOTMEDIAFILEMANAGER_DELETEFILE {
  uint32_t dwSize;
  int32_t FileCount;
  char FileName[32][128], purposeDir[16];
  int32_t fileType;
};
void Map(Fields f, NET_IN_ROBOTMEDIAFILEMANAGER_DELETEFILE& r);
struct CReqRobotDeleteFile : Request<"RobotMediaFileManager.deleteFile", NET_IN_ROBOTMEDIAFILEMANAGER_DELETEFILE> {};

struct NET_IN_ROBOTMEDIAFILEMANAGER_SETURL {
  uint32_t dwSize;
  char url[256];
};
void Map(Fields f, NET_IN_ROBOTMEDIAFILEMANAGER_SETURL& r);
struct CReqSetUploadUrl : Request<"RobotMediaFileManager.setUrl", NET_IN_ROBOTMEDIAFILEMANAGER_SETURL> {};

struct NET_IN_ROBOTMEDIAFILEMANAGER_UPLOADFILE {
  uint32_t dwSize;
  Bool autoDelete;
  NET_ROBOT_MEDIA_FILE_INFO fileInfo;
};
static_assert(sizeof(NET_IN_ROBOTMEDIAFILEMANAGER_UPLOADFILE) == 1336);
void Map(Fields f, NET_IN_ROBOTMEDIAFILEMANAGER_UPLOADFILE& r);
struct CReqUploadFile : Request<"RobotMediaFileManager.uploadFile", NET_IN_ROBOTMEDIAFILEMANAGER_UPLOADFILE> {};

struct NET_NOTIFY_UPLOADSTATE {
  NET_ROBOT_MEDIA_FILE_INFO fileInfo;
  int32_t state;  // 0 to 4
  uint8_t Reserved[1020];
};
void Map(Fields f, NET_NOTIFY_UPLOADSTATE& r);
struct CReqUploadStateAttach
    : Attach<"RobotMediaFileManager.attachUploadState", "client.notifyUploadState", NET_NOTIFY_UPLOADSTATE> {};
struct CReqDetachUploadState : Request<"RobotMediaFileManager.detachUploadState", One<"proc", uint32_t>> {};

}  // namespace Quorin
