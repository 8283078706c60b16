#include "zqprotocolstack/system/remote_files.h"

#include <algorithm>
#include <string>

#include "Mapping/versions.h"
#include "Utils/log.h"

namespace Quorin {

void Map(Fields f, NET_IN_REMOTE_COLLECT_CAPS& r) { f["channel"].store(uint32_t(r.channel)); }
void Map(Fields f, NET_OUT_REMOTE_COLLECT_CAPS& r) {
  f("SupportRemoteCollectLog", r.SupportRemoteCollectLog);
  f("SupportRemoteCollectSniffer", r.SupportRemoteCollectSniffer);
}

static void Map(Fields f, NET_REMOTE_COLLECT_FILE& r) {
  f("path", r.path);
  f("fileSize", r.fileSize);
}
static void Map(Fields f, NET_REMOTE_COLLECT_INFO& r) {
  f.plusOne("type", r.type);
  f.plusOne("status", r.status);
  f("fileInfo", r.fileInfo, r.nFileNum);
}
void Map(Fields f, NET_OUT_REMOTE_COLLECT_INFO& r) { f("info", r.info, r.nInfoNum); }

static void MapPorts(Fields f, const NET_REMOTE_COLLECT_PORTS& r) {
  if (!r.mode) return;
  for (uint32_t i = 0; i < std::min(uint32_t(r.num), 16u); ++i)
    f[int(i)].store(r.mode == 1 ? int32_t(r.ports[i]) : -int32_t(r.ports[i]));
}
void Map(Fields f, NET_IN_REMOTE_COLLECT_TO_FILE& r) {
  f["channel"].store(uint32_t(r.channel));
  f["rule"].create();
  for (int i = 0; i < std::min(r.nRuleNum, 8); ++i) {
    const Fields rule = f["rule"][i];
    NET_REMOTE_COLLECT_RULE& from = r.rule[i];
    rule.create();
    if (!from.type) return LOG(LogError, "Rule %d  has unknown type!", i);  // the next rules are not written
    rule["type"].store(int32_t(uint32_t(from.type) - 1));
    if (from.type == 2) rule["level"].store(from.level);
    if (from.type != 1) continue;
    rule("networkCard", from.networkCard);
    MapPorts(rule["srcPort"], from.srcPort);
    MapPorts(rule["dstPort"], from.dstPort);
  }
}

bool RemoteFileManager::Map(Fields f, Upload& r) {
  if (!r.file) return false;
  f["Channel"].store(r.file->Channel);
  f("fileName", r.file->fileName);
  f["fileLength"].store(r.Status == 2 ? r.file->fileLength : 0);
  f.unlessEmpty("Path", r.file->Path);
  f("Status", r.Status, ",Begin,Uploading,End");
  return true;
}
void Map(Fields f, NET_IN_REMOTE_UPLOAD_FILE_ONCE& r) {
  f["Channel"].store(uint32_t(r.Channel));
  f("fileName", r.fileName);
  f("fileLength", r.fileLength);
  f.unlessEmpty("Path", r.Path);
}

bool RemoteFileManager::Map(Fields f, PreUpload& r) {
  if (!r.file) return false;
  NET_IN_REMOTE_PRE_UPLOAD_FILE file = {};
  TakeVersion(r.file, &file);
  std::string path(file.Path, strnlen(file.Path, sizeof file.Path - 1));
  if (!path.empty() && path.back() != '/') path += '/';
  path.append(file.fileName, strnlen(file.fileName, sizeof file.fileName - 1));
  f["Channel"].store(file.Channel);
  f["fileLength"].store(r.fileLength);
  f["filePath"].store(path.substr(0, 259).c_str());
  return true;
}
bool Map(Fields f, NET_OUT_REMOTE_PRE_UPLOAD_FILE& r) {
  if (!f.isObject() || !f.size()) {
    f.preserve(r);
    return false;
  }
  f("Continue2Upload", r.Continue2Upload);
  f["Details"].inRange("Reason", r.Reason, 0, 8, 0);
  return true;
}

void Map(Fields f, NET_IN_REMOTE_FILE_LIST& r) {
  f("Channel", r.Channel);
  f("Path", r.Path);
}
static void Map(Fields f, NET_REMOTE_FILE_INFO& r) {
  f("Path", r.Path);
  f("Size", r.Size);
}
void Map(Fields f, NET_OUT_REMOTE_FILE_LIST& r) { f.callersArray("FileInfo", r.pstuFiles, r.nMaxNum, r.nRetNum); }

void Map(Fields f, NET_IN_REMOTE_FILE_RENAME& r) {
  f("Channel", r.Channel);
  f("OldName", r.OldName);
  f("NewName", r.NewName);
}

void Map(Fields f, NET_IN_REMOTE_REMOVE_FILES& r) {
  f("Channel", r.Channel);
  f("FileName", r.pszFiles, r.nFileNum);
}
void RemoteFileManager::RemoveFiles::SetRequest(const RequestInfo& info, const NET_IN_REMOTE_REMOVE_FILES& in) {
  Request::SetRequest(info, in);
  m_names.clear();
  const size_t n = in.pszFiles && in.nFileNum > 0 ? size_t(in.nFileNum) : 0;
  m_stuIn.pszFiles = static_cast<char**>(m_names.allocate(n * sizeof(char*)));
  m_stuIn.nFileNum = m_stuIn.pszFiles ? int32_t(n) : 0;
  for (int32_t i = 0; i < m_stuIn.nFileNum; ++i)
    if (in.pszFiles[i]) m_stuIn.pszFiles[i] = m_names.copy(in.pszFiles[i]);
}

}  // namespace Quorin
