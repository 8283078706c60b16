#include "zqprotocolstack/robots/media_files.h"

#include "zqprotocolstack/robots/robot.h"

namespace Quorin {

static void Map(Fields f, NET_ROBOT_MEDIA_FILE_INFO& r) {
  f("fileName", r.fileName);
  f("startTime", r.startTime);
  f("endTime", r.endTime);
  const Fields description = f["fileDescription"];
  description("serialNumber", r.serialNumber);
  description("targetID", r.targetID);
  description("taskID", r.taskID);
  description("taskEndTime", r.taskEndTime);
  if (f.reading()) description.upTo("TargetType", r.targetType, 7);
  else description("targetType", r.targetType);
  description("targetViewID", r.targetViewID);
  description("targetAnalyseResult", r.targetAnalyseResult);
  description("targetStatus", r.targetStatus);
  description.all("targetRect", r.targetRect);
}

void Map(Fields f, NET_OUT_ROBOTMEDIAFILEMANAGER_GETCAPS& r) { f["caps"]("MaxPageSize", r.MaxPageSize); }
static void Map(Fields f, NET_ROBOT_ADD_FILE_INFO& r) {
  f("fileType", r.fileType);
  f("url", r.url);
  f("localFileName", r.localFileName);
  f("purposeDir", r.purposeDir);
}
void Map(Fields f, NET_IN_ROBOTMEDIAFILEMANAGER_ADDFILE& r) { f("fileList", r.Files, r.FileCount); }
void Map(Fields f, NET_IN_ROBOTMEDIAFILEMANAGER_DELETEFILE& r) {
  f("FileName", r.FileName, r.FileCount);
  f("fileType", r.fileType);
  f("purposeDir", r.purposeDir);
}
void Map(Fields f, NET_IN_ROBOTMEDIAFILEMANAGER_SETURL& r) { f("url", r.url); }
void Map(Fields f, NET_IN_ROBOTMEDIAFILEMANAGER_UPLOADFILE& r) {
  f("autoDelete", r.autoDelete);
  f("fileInfo", r.fileInfo);
}
void Map(Fields f, NET_NOTIFY_UPLOADSTATE& r) {
  f("fileInfo", r.fileInfo);
  f.upTo("state", r.state, 4);
}

}  // namespace Quorin
