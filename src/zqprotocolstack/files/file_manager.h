// Manages the files of a device. CReqFileManagerInstance creates an object on the device, whose number the other
// requests need in their RequestInfo.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/system/remote_files.h"

namespace Quorin {

struct FileDirectory {
  const char* name;
};
bool Map(Fields f, FileDirectory& r);

struct FileNames {
  const char* const* names;
  int32_t count;
};
bool Map(Fields f, FileNames& r);  // returns false when there are no names

struct FileNewName {
  const char *oldName, *newName;
};
bool Map(Fields f, FileNewName& r);

struct FileAttribute {
  uint32_t dwSize, Disk, Partition, Cluster;
  int32_t Action;  // 1 marks the file
  char Value[64];
};
static_assert(sizeof(FileAttribute) == 84);
void Map(Fields f, FileAttribute& r);

struct DownloadFileInput {
  const char* fileName;
  // Where the file is written if DownloadFileOutput has no buffer. Must stay valid until the reply has been read.
  const char* localPath;
};
struct DownloadFileOutput {
  uint32_t dwSize, dwFileBufLen;
  char* pstFileBuf;       // the caller's buffer, or null
  uint32_t dwRetFileLen;  // the length of the file, even if the buffer is too small; not set without a buffer
};
static_assert(sizeof(DownloadFileOutput) == 24);

struct DownloadPieceInput {
  uint32_t dwSize;
  char fileName[260];
  uint32_t offset, needLength;
};
static_assert(sizeof(DownloadPieceInput) == 272);
bool Map(Fields f, DownloadPieceInput& r);
struct DownloadPieceOutput {
  uint32_t dwSize;
  int32_t fileLength, packetLength;
  char* pData;  // pData and nDataLength are for the caller's own use
  uint32_t nDataLength;
};
static_assert(sizeof(DownloadPieceOutput) == 32);
void Map(Fields f, DownloadPieceOutput& r);

struct UploadFileInput {
  const char* fileName;
  uint64_t Reserved;
  uint32_t fileLength;
  const char* Path;  // may be null
  int32_t Status;    // 1 begin, 2 uploading, 3 end
};
bool Map(Fields f, UploadFileInput& r);

struct PreUploadFileInput {
  const char* filePath;
  uint32_t fileLength;
};
void Map(Fields f, PreUploadFileInput& r);

struct UploadPathInput {
  uint32_t dwSize;
  char inName[128];
};
void Map(Fields f, UploadPathInput& r);
struct UploadPathOutput {
  uint32_t dwSize;
  char uploadName[128], filePath[256];
};
static_assert(sizeof(UploadPathOutput) == 388);
void Map(Fields f, UploadPathOutput& r);

struct DelayUploadClient {
  uint32_t dwSize;
  char UUID[36];
};
void Map(Fields f, DelayUploadClient& r);

struct ExFileInfoInput {
  uint32_t dwSize;
  char path[256];
};
void Map(Fields f, ExFileInfoInput& r);
struct ExFileInfo {
  uint32_t dwSize;
  int32_t state;  // 1 uploading, 2 paused, 3 succeeded
  DateTimeEx startTime, endTime;
  uint32_t progress, currentSlice;
  uint64_t fileLength;
  int32_t reason;
};
static_assert(sizeof(ExFileInfo) == 104);
void Map(Fields f, ExFileInfo& r);

struct MediaFileInput {
  uint32_t dwSize, Reserved;
  char filePath[640];
};
static_assert(sizeof(MediaFileInput) == 648);
void Map(Fields f, MediaFileInput& r);
struct MediaFileOutput {
  uint32_t dwSize, Duration;
  uint8_t Reserved[2044];
};
static_assert(sizeof(MediaFileOutput) == 2052);
void Map(Fields f, MediaFileOutput& r);

struct MediaFileEntry {
  char fileName[128];
  uint32_t picId;
  int32_t channelsNum, channels[256];
  uint8_t Reserved[128];
};
static_assert(sizeof(MediaFileEntry) == 1288);
struct RemoveMediaFilesInput {
  uint32_t dwSize;
  int32_t fileInfoNum;
  MediaFileEntry fileInfo[256];
  DateTime startTime, endTime;
};
static_assert(sizeof(RemoveMediaFilesInput) == 329784);
void Map(Fields f, RemoveMediaFilesInput& r);
struct RemoveMediaFilesOutput {
  uint32_t dwSize;
  int32_t beingStoredVideoNum;
  char beingStoredVideo[128][256];  // file names
};
static_assert(sizeof(RemoveMediaFilesOutput) == 32776);
void Map(Fields f, RemoveMediaFilesOutput& r);

struct UploadTaskState {  // the library has no request class for this record
  uint32_t dwSize, Progress;
  uint8_t Reserved[256];
  char UniqueID[128], FilePath[256];
  int32_t State;       // 1 preparing, 2 loading, 3 succeeded, 4 failed, 5 cancelled
  uint32_t errorCode;  // only read and written if State is 4
};
void Map(Fields f, UploadTaskState& r);

struct CReqFileManagerInstance : Instance<"FileManager.factory.instance"> {};
struct CReqFileManagerDestroy : Order<"FileManager.destroy"> {};
struct CReqFileManagerCreate : Order<"FileManager.createDirectory", FileDirectory> {};
class CReqFileManagerRemove : public Order<"FileManager.removeFiles", FileNames> {
 public:
  // Copies the names: the caller may delete them afterwards.
  void SetRequest(const RequestInfo& info, const FileNames& in);

 private:
  Arena m_names;
};
struct CReqFileManagerRename : Order<"FileManager.rename", FileNewName> {};
struct CReqFileManagerSetAttribute : Order<"FileManager.setAttribute", FileAttribute> {};

// Downloads a file to the buffer in m_stuFile or, without a buffer, to m_stuIn.localPath. In the reply, the file
// follows the JSON text. The caller must pass the whole reply to Deserialize: the text, a zero byte, the file, and one
// more byte. `length` is the size of all four together.
class CReqFileManagerDownload : public IREQ {
 public:
  CReqFileManagerDownload() : IREQ("FileManager.downloadFile") {}
  void SetRequest(const RequestInfo& info, const DownloadFileInput& in, const DownloadFileOutput& out) {
    SetRequestInfo(info);
    m_stuIn = in;
    m_stuFile = out;
  }
  int Deserialize(const char* text, int length) override;
  DownloadFileInput m_stuIn = {};
  DownloadFileOutput m_stuFile = {sizeof(DownloadFileOutput), 0, nullptr, 0};

 protected:
  bool PacketParams(Json::Value& root) override;

 private:
  bool HasBuffer() const { return m_stuFile.pstFileBuf && m_stuFile.dwFileBufLen; }
};
struct CReqFileManagerDownloadPiece : Request<"FileManager.downloadPiece", DownloadPieceInput, DownloadPieceOutput> {};

struct CReqFileManagerUpload : Order<"FileManager.uploadFile", UploadFileInput> {};
struct ReqFileManagerPreUpload
    : Request<"FileManager.preUploadFile", PreUploadFileInput, NET_OUT_REMOTE_PRE_UPLOAD_FILE> {};
struct CReqGetUploadPath : Request<"FileManager.getUploadPath", UploadPathInput, UploadPathOutput> {};
struct CReqAddDelayUploadClient : Request<"FileManager.addDelayUploadClient", DelayUploadClient> {};

struct CGetExFileInfoByPath : Request<"FileManager.getExFileInfoByPath", ExFileInfoInput, ExFileInfo> {};
struct CFileManagerMediaFileInfo : Request<"FileManager.getMediaFileInfo", MediaFileInput, MediaFileOutput> {};
struct CRemoveMediaFilesInfo : Request<"FileManager.removeMediaFiles", RemoveMediaFilesInput, RemoveMediaFilesOutput> {
};

}  // namespace Quorin
