#include "zqprotocolstack/files/file_list.h"

#include <algorithm>
#include <new>

#include "Json/value.h"
#include "Utils/log.h"

namespace Quorin {

using Json::Value;

void CReqResRemoteFile::SetMaxFileCount(int32_t count) {
  if (count <= 0) return LOG(LogError, "CReqResRemoteFile::SetMaxFileCount(%d)", count);
  m_files.clear();
  m_stuOut.pstuFiles = static_cast<RemoteFileEntry*>(m_files.allocate(size_t(count) * sizeof(RemoteFileEntry)));
  m_stuOut.nMaxFileCount = m_stuOut.pstuFiles ? count : 0;
}
bool CReqResRemoteFile::PacketPath(Value& root, const char* key) {
  if (m_stuIn.pszPath) root["params"][key] = m_stuIn.pszPath;
  return m_stuIn.pszPath;
}
bool CReqResRemoteFile::ReadFiles(const Value& list, void (*read)(Fields f, RemoteFileEntry& r)) {
  const Context context{true};
  const uint32_t count = list.isArray() ? list.size() : 0;
  m_stuOut.nRetFileCount = int32_t(std::min(count, uint32_t(m_stuOut.nMaxFileCount)));
  for (int i = 0; i < m_stuOut.nRetFileCount; ++i) {
    m_stuOut.pstuFiles[i] = {.dwSize = sizeof(RemoteFileEntry)};
    read({list[i], context}, m_stuOut.pstuFiles[i]);
  }
  return true;
}

bool CFileManagerList::PacketParams(Value& root) { return PacketPath(root, "path"); }
bool CFileManagerList::ParseResult(const Value& root) {
  return ReadFiles(root["params"]["elementInfo"], [](Fields f, RemoteFileEntry& r) {
    int32_t type;
    f("type", type, Names("File,Directory").readUnknownAs(-1));
    if (type < 0) return;
    const Fields info = f[type ? "directory" : "file"];
    r.type = type;
    info("path", r.path);
    info("CreateTime", r.CreateTime);
    if (type) return;
    info("ModifyTime", r.ModifyTime);
    info("FileType", r.FileType);
    r.Size = Clamped<int64_t>(info["Size"].asDouble());
  });
}

bool CFileManagerFileNames::PacketParams(Value& root) { return PacketPath(root, "directory"); }
bool CFileManagerFileNames::ParseResult(const Value& root) {
  return ReadFiles(root["params"]["fileInfo"], [](Fields f, RemoteFileEntry& r) { f("fileName", r.path); });
}

bool CFileManagerListCond::PacketParams(Value& root) {
  root["params"]["condition"] = m_stuIn.emCondition == 1 ? "Voice" : "";
  return true;
}
bool CFileManagerListCond::ParseResult(const Value& root) {
  return ReadFiles(root["params"]["fileList"], [](Fields f, RemoteFileEntry& r) { Map(f, r.path); });
}

CReqResRemoteFile* CreateRemoteFileListRequest(const tagZQ_IN_LIST_REMOTE_FILE& in) {
  if (in.emCondition == 1) return new (std::nothrow) CFileManagerListCond;
  if (in.emCondition) {
    LOG(LogError, "remote file condition invalid");
    return nullptr;
  }
  if (in.bFileNameOnly) return new (std::nothrow) CFileManagerFileNames;
  return new (std::nothrow) CFileManagerList;
}

void Map(Fields f, FileListStart& r) { f("path", r.path); }
void Map(Fields f, FileListPage& r) {
  f("token", r.token);
  f("count", r.count);
}
void Map(Fields f, ListedElement& r) {
  const Fields file = f["file"], directory = f["directory"];
  f("type", r.type, ",File,Directory");
  file("CreateTime", r.file.CreateTime);
  file("ModifyTime", r.file.ModifyTime);
  file("Size", r.file.Size);
  file("path", r.file.path);
  file("FileType", r.file.FileType);
  directory("CreateTime", r.directory.CreateTime);
  directory("path", r.directory.path);
}
bool CFileManagerDoList::ParseResult(const Value& root) {
  const Value& elements = root["params"]["elementInfo"];
  if (!root["result"].asBool() || elements.isNull()) return false;
  const uint32_t count = elements.isArray() ? std::min(elements.size(), m_stuIn.count) : 0;
  const size_t before = m_lstElements.size();
  m_lstElements.resize(before + count);
  for (uint32_t i = 0; i < count; ++i) Read(elements[int(i)], m_lstElements[before + i]);
  return true;
}

void Map(Fields f, FileListInput& r) { f["Condition"].unlessEmpty("Path", r.Path); }
static void Map(Fields f, FileListEntry& r) {
  f("Size", r.Size);
  f("Name", r.Name);
  f("Duration", r.Duration);
  f("Status", r.Status);
  f("FileType", r.FileType);
  f("ID", r.ID);
}
void Map(Fields f, FileListOutput& r) { f("FileList", r.FileList, r.FileListNum); }

}  // namespace Quorin
