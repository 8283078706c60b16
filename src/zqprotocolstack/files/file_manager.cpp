#include "zqprotocolstack/files/file_manager.h"

#include <algorithm>
#include <cstdio>
#include <cstring>

#include "Json/value.h"
#include "Utils/log.h"

namespace Quorin {

static bool IsEmpty(const char* text) { return !text || !*text; }

bool Map(Fields f, FileDirectory& r) {
  if (r.name) f["name"].store(r.name);
  return r.name;
}

bool Map(Fields f, FileNames& r) {
  for (int32_t i = 0; i < r.count; ++i) f["fileName"][i].store(r.names[i]);
  return r.count > 0;
}
void CReqFileManagerRemove::SetRequest(const RequestInfo& info, const FileNames& in) {
  SetRequestInfo(info);
  m_names.clear();
  m_stuIn = {};
  if (!in.names || in.count <= 0) return;
  const auto names = static_cast<const char**>(m_names.allocate(size_t(in.count) * sizeof(char*)));
  m_stuIn = {names, names ? in.count : 0};
  for (int32_t i = 0; i < m_stuIn.count; ++i) names[i] = m_names.copy(in.names[i]);
}

bool Map(Fields f, FileNewName& r) {
  if (IsEmpty(r.oldName) || IsEmpty(r.newName)) return false;
  f["oldName"].store(r.oldName);
  f["newName"].store(r.newName);
  return true;
}

void Map(Fields f, FileAttribute& r) {
  const Fields file = f["file"], property = f["property"];
  file("Disk", r.Disk);
  file("Partition", r.Partition);
  file("Cluster", r.Cluster);
  property("Action", r.Action, ",Mark");
  property("Value", r.Value);
}

bool CReqFileManagerDownload::PacketParams(Json::Value& root) {
  if (IsEmpty(m_stuIn.fileName) || (IsEmpty(m_stuIn.localPath) && !HasBuffer())) {
    LOG(LogError, "A download needs a name, and a buffer with room or a local path");
    return false;
  }
  root["params"]["fileName"] = m_stuIn.fileName;
  return true;
}
static bool WriteFile(const char* path, const char* content, size_t length) {
  FILE* file = std::fopen(path, "wbe");
  if (!file) return false;
  const bool isWritten = std::fwrite(content, 1, length, file) == length;
  return std::fclose(file) == 0 && isWritten;
}
int CReqFileManagerDownload::Deserialize(const char* text, int length) {
  Json::Value parsed;
  if (!text || !Json::Parse(text, parsed)) return ERR_DATA_INVALID;
  const Json::Value& root = parsed;
  const int32_t size = root["params"]["fileLength"].asInt();
  if (!root["result"].asBool() || size < 0) return ERR_DATA_INVALID;
  if (HasBuffer()) {
    m_stuFile.dwRetFileLen = uint32_t(size);
    if (m_stuFile.dwFileBufLen < uint32_t(size)) {
      LOG(LogError, "The length of pstFileBuf is not enough, and expectant length is %d.", size);
      return ERR_BUFFER_TOO_SMALL;
    }
  }
  // The file ends one byte before the end of the reply, and must begin behind the text.
  const int64_t start = int64_t(length) - 1 - size;
  if (size && start <= int64_t(std::strlen(text))) {
    LOG(LogError, "The reply doesn't hold the file's %d bytes", size);
    return ERR_DATA_INVALID;
  }
  const char* const content = size ? text + start : text;
  if (HasBuffer()) std::memcpy(m_stuFile.pstFileBuf, content, size_t(size));
  else if (IsEmpty(m_stuIn.localPath) || !WriteFile(m_stuIn.localPath, content, size_t(size))) return ERR_FILE;
  return 0;
}

bool Map(Fields f, DownloadPieceInput& r) {
  f("fileName", r.fileName);
  f("offset", r.offset);
  f("needLength", r.needLength);
  return r.fileName[0];
}
void Map(Fields f, DownloadPieceOutput& r) {
  f.preserve(r.pData, r.nDataLength);
  f("fileLength", r.fileLength);
  f("packetLength", r.packetLength);
}

bool Map(Fields f, UploadFileInput& r) {
  if (IsEmpty(r.fileName)) return false;
  f["fileName"].store(r.fileName);
  f("fileLength", r.fileLength);
  if (r.Path) f["Path"].store(r.Path);
  f("Status", r.Status, Names("Begin,Uploading,End").from(1).omitUnnamed());
  return true;
}
void Map(Fields f, PreUploadFileInput& r) {
  f("fileLength", r.fileLength);
  f["filePath"].create();
  if (r.filePath) f["filePath"].store(r.filePath);
}

void Map(Fields f, UploadPathInput& r) { f("inName", r.inName); }
void Map(Fields f, UploadPathOutput& r) {
  f("uploadName", r.uploadName);
  f("filePath", r.filePath);
}

void Map(Fields f, DelayUploadClient& r) { f("UUID", r.UUID); }

void Map(Fields f, ExFileInfoInput& r) { f("path", r.path); }
void Map(Fields f, ExFileInfo& r) {
  const Fields info = f["fileInfos"];
  MapTimeWithMs(info["startTime"], r.startTime);
  MapTimeWithMs(info["endTime"], r.endTime);
  info("state", r.state, ",Uploading,Paused,Succeeded");
  info("progress", r.progress);
  info("currentSlice", r.currentSlice);
  info("fileLength", r.fileLength);
  info("reason", r.reason);
}

void Map(Fields f, MediaFileInput& r) { f("filePath", r.filePath); }
void Map(Fields f, MediaFileOutput& r) { f["fileInfo"]("Duration", r.Duration); }

static void Map(Fields f, MediaFileEntry& r) {
  f("fileName", r.fileName);
  f("picId", r.picId);
  f("channels", r.channels, r.channelsNum);
}
void Map(Fields f, RemoveMediaFilesInput& r) {
  f("fileInfo", r.fileInfo, r.fileInfoNum);
  f("startTime", r.startTime);
  f("endTime", r.endTime);
}
void Map(Fields f, RemoveMediaFilesOutput& r) {
  const Fields files = f["beingStoredVideo"];
  r.beingStoredVideoNum = files.isArray() ? int32_t(std::min(files.size(), 128u)) : 0;
  for (int i = 0; i < r.beingStoredVideoNum; ++i) files[i]("videoFileName", r.beingStoredVideo[i]);
}

void Map(Fields f, UploadTaskState& r) {
  f("FilePath", r.FilePath);
  f("UniqueID", r.UniqueID);
  f("Progress", r.Progress);
  f("State", r.State, ",Preparing,Loading,Succeeded,Failed,Cancelled");
  if (r.State == 4) f("errorCode", r.errorCode);
}

}  // namespace Quorin
