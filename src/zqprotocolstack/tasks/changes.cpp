#include "zqprotocolstack/tasks/changes.h"

#include <algorithm>

#include "Json/value.h"
#include "Utils/log.h"

namespace Quorin {

static void Map(Fields f, REMOTE_STREAM_SOURCE& r) { MapTaskSource(f, r); }
static void Map(Fields f, MULTI_ANALYSE_TASK_INFO& r) {
  if (r.SourceType != RemoteStream) return;
  f("SourceType", r.SourceType, DataSourceTypeNames);
  f("TaskUserData", r.TaskUserData);
  f("TaskName", r.TaskName);
  f("IsStart", r.IsStart);
  f("SaveIntelliFrame", r.SaveIntelliFrame);
  f("IsRepeat", r.IsRepeat);
  f("RemoteStream", r.RemoteStream);
  f.orNull("Global", r.Global);
  f("Module", r.Module);
  f.orNull("Rules", r.Rules);
  f["StreamInfo"]("Width", r.StreamInfo.Width);
  f["StreamInfo"]("Height", r.StreamInfo.Height);
  f["StreamInfo"]("FrameRate", r.StreamInfo.FrameRate);
}
bool Map(Fields f, NET_IN_ADD_MULTI_ANALYSE_TASK& r) {
  if (!r.pstuTaskInfo) {
    LOG(LogError, "m_stuInParam.pstuTaskInfo is NULL");
    return false;
  }
  f("Task", r.pstuTaskInfo, r.TaskNum);
  return true;
}

static void Map(Fields f, ANALYSE_TASK_OPERATE_RESULT& r) {
  f("Path", r.Path);
  f("Result", r.Result);
  f("TaskID", r.TaskID);
  f("VirtualChannel", r.VirtualChannel, r.HasVirtualChannel);
}
void Map(Fields f, NET_OUT_ADD_MULTI_ANALYSE_TASK& r) { f("TaskResult", r.TaskResult, r.TaskResultNum); }

void Map(Fields f, NET_IN_REMOVE_MULTI_ANALYSE_TASK& r) { f("TaskID", r.TaskID, r.TaskIDNum); }

static void Map(Fields f, UPDATE_TASK_RULE& r) {
  Map(f, static_cast<TaskRuleHead&>(r));
  f("ObjectTypes", r.ObjectTypes, r.ObjectTypesNum);
}
void Map(Fields f, NET_IN_UPDATE_ANALYSE_TASK_RULES& r) {
  f("TaskID", r.TaskID);
  f("Rules", r.Rules, r.RulesNum);
}
bool CReqUpdateAnalyseTaskRules::PacketParams(Json::Value& root) {
  const bool good = Request::PacketParams(root);
  if (m_stuIn.HasRulesText) ReplaceByText(root["params"], "Rules", m_stuIn.RulesText);
  return good;
}

static void MapFile(Fields f, NET_PUSH_PICTURE_FILE_INFO& r, NET_PUSH_PICTURE_FILE_EXTRA& extra) {
  f("FileID", r.FileID);
  f("Url", r.Url);
  f("Offset", r.Offset);
  f("Length", r.Length);
  if (r.ViewType != -1) f["XRayCustomInfo"]("ViewType", r.ViewType);
  f["XRayCustomInfo"]("SerialNumber", r.SerialNumber);
  f("IndexInData", extra.IndexInData);
  f("PictureType", extra.PictureType);
  f("ModelPath", extra.ModelPath);
  f("CitizenIDNo", extra.CitizenIDNo);
}
void Map(Fields f, NET_IN_PUSH_ANALYSE_PICTURE_FILE& r) {
  f("TaskID", r.TaskID);
  f["Files"].create();
  for (uint32_t i = 0; i < std::min(r.FileCount, 32u); ++i) MapFile(f["Files"][int(i)], r.Files[i], r.FileExtras[i]);
}

static void Map(Fields f, NET_PUSH_PICTURE_REMOTE_STREAM& r) { MapTaskSource(f, r); }
static void Map(Fields f, NET_PUSH_PICTURE_FILE_BY_RULE_INFO& r) {
  f("RemoteStream", r.RemoteStream);
  f("FileID", r.FileID);
  f("UserDefineData", r.UserDefineData);
  f("Offset", r.Offset);
  f("Length", r.Length);
  f("DetectType", r.DetectType);
  f("ModelUrl", r.ModelUrl);
  f("PicUrl", r.PicUrls, r.PicUrlCount);
  f.orNull("Rules", r.Rules);
}
void Map(Fields f, NET_IN_PUSH_ANALYSE_PICTURE_FILE_BY_RULE& r) {
  f("TaskID", r.TaskID);
  f.orNull("Files", r.Files, r.FileCount);
}

}  // namespace Quorin
