// Lists files of a device, all at once or page by page.
#pragma once
#include <vector>

#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct tagZQ_IN_LIST_REMOTE_FILE {
  uint32_t dwSize;
  const char* pszPath;  // the caller's string
  Bool bFileNameOnly;
  int32_t emCondition;  // 0 the files in pszPath, 1 voice files
};
static_assert(sizeof(tagZQ_IN_LIST_REMOTE_FILE) == 24);

struct RemoteFileEntry {
  uint32_t dwSize;
  int32_t type;  // 1 directory; 0 file, any other or missing
  char path[260];
  DateTime CreateTime, ModifyTime;
  int64_t Size;  // in bytes
  char FileType[64];
};
static_assert(sizeof(RemoteFileEntry) == 392);

struct tagZQ_OUT_LIST_REMOTE_FILE {
  uint32_t dwSize;
  RemoteFileEntry* pstuFiles;            // memory of the request, which SetMaxFileCount allocates
  int32_t nMaxFileCount, nRetFileCount;  // the capacity and the count of pstuFiles
};
static_assert(sizeof(tagZQ_OUT_LIST_REMOTE_FILE) == 24);

class CReqResRemoteFile : public IREQ {
 public:
  // Allocates memory for the files of the reply. Without this call, no files are returned.
  void SetMaxFileCount(int32_t count);

  tagZQ_IN_LIST_REMOTE_FILE m_stuIn = {sizeof(tagZQ_IN_LIST_REMOTE_FILE), nullptr, {}, 0};
  tagZQ_OUT_LIST_REMOTE_FILE m_stuOut = {sizeof(tagZQ_OUT_LIST_REMOTE_FILE), nullptr, 0, 0};

 protected:
  using IREQ::IREQ;
  bool PacketPath(Json::Value& root, const char* key);
  bool ReadFiles(const Json::Value& list, void (*read)(Fields f, RemoteFileEntry& r));

 private:
  Arena m_files;
};
struct CFileManagerList : CReqResRemoteFile {
  CFileManagerList() : CReqResRemoteFile("FileManager.list") {}

 protected:
  bool PacketParams(Json::Value& root) override;
  bool ParseResult(const Json::Value& root) override;
};
struct CFileManagerFileNames : CReqResRemoteFile {
  CFileManagerFileNames() : CReqResRemoteFile("FileManager.getFileNames") {}

 protected:
  bool PacketParams(Json::Value& root) override;
  bool ParseResult(const Json::Value& root) override;
};
struct CFileManagerListCond : CReqResRemoteFile {
  CFileManagerListCond() : CReqResRemoteFile("FileManager.listCondition") {}

 protected:
  bool PacketParams(Json::Value& root) override;
  bool ParseResult(const Json::Value& root) override;
};
// Creates the request that fits emCondition and bFileNameOnly. Returns null if emCondition is invalid or memory runs
// out. The caller must set m_stuIn of the request, and delete the request at the end.
CReqResRemoteFile* CreateRemoteFileListRequest(const tagZQ_IN_LIST_REMOTE_FILE& in);

struct FileListStart {
  uint32_t dwSize, Reserved;
  char path[600];
};
static_assert(sizeof(FileListStart) == 608);
void Map(Fields f, FileListStart& r);

struct FileListPage {
  uint32_t Reserved, count;
  uint32_t token;
};
void Map(Fields f, FileListPage& r);

struct ListedElement {
  struct File {
    DateTime CreateTime, ModifyTime;
    uint64_t Size;
    char path[600], FileType[32];
    uint8_t Reserved[2048];
  } file;
  struct Directory {
    DateTime CreateTime;
    char path[600];
    uint8_t Reserved[2048];
  } directory;
  int32_t type;  // 1 file, 2 directory; 0 any other or missing
  uint8_t Reserved[2044];
};
static_assert(sizeof(ListedElement) == 7456);
void Map(Fields f, ListedElement& r);

struct CFileManagerStartList : Request<"FileManager.startList", FileListStart, One<"token", uint32_t>> {};
struct CFileManagerDoList : Request<"FileManager.doList", FileListPage> {
  std::vector<ListedElement> m_lstElements;  // of all pages that were read

 protected:
  bool ParseResult(const Json::Value& root) override;
};
struct CFileManagerStopList : Order<"FileManager.stopList", One<"token", uint32_t>> {};

struct FileListInput {
  uint32_t dwSize, Reserved;
  char Path[1280];
};
static_assert(sizeof(FileListInput) == 1288);
void Map(Fields f, FileListInput& r);
struct FileListEntry {
  char Size[32], Name[128], Duration[32], Status[16], FileType[32];
  uint32_t ID;
  uint8_t Reserved[204];
};
static_assert(sizeof(FileListEntry) == 448);
struct FileListOutput {
  uint32_t dwSize;
  int32_t FileListNum;
  FileListEntry FileList[1024];
};
static_assert(sizeof(FileListOutput) == 458760);
void Map(Fields f, FileListOutput& r);

struct CReqGetFileList : Request<"FileManager.getFileList", FileListInput, FileListOutput> {};

}  // namespace Quorin
