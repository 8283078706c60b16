// A device's file transfer: face and number plate libraries to download, their versions, files to upload, FTP servers,
// and what the device supports. The library has no request classes for these records; applications define their own
// classes (zqprotocolstack/request.h).
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct NET_FACE_LIB_DOWNLOAD_TASK_ITEM {
  uint32_t URLListNum;
  char URLList[4][256], ID[32], FaceUUID[32], UserName[128];
  int32_t Role;  // the number in the JSON plus 1; 0 is not written
  char CardNo[32];
  int32_t OptType;  // the number in the JSON plus 1; 0 is not written
  uint8_t Reserved[1880];
};
static_assert(sizeof(NET_FACE_LIB_DOWNLOAD_TASK_ITEM) == 3140);
struct NET_FACE_LIB_DOWNLOAD_TASK {
  uint32_t dwSize;
  uint8_t Reserved[4];
  char FaceLibVersion[36];
  uint32_t TaskInfoNum;
  NET_FACE_LIB_DOWNLOAD_TASK_ITEM* TaskInfo;  // the caller's array
  uint32_t PacketTotal, PacketIndex;
  char GroupID[64];
};
static_assert(offsetof(NET_FACE_LIB_DOWNLOAD_TASK, GroupID) == 64);
void Map(Fields f, NET_FACE_LIB_DOWNLOAD_TASK& r);

struct NET_FTP_SERVER_INFO {
  char IP[32], UserName[32], Password[32];
  uint32_t Port;
  int32_t Protocol;  // 0 FTPS
  uint32_t Timeout;
  char Directory[1148];
};
static_assert(sizeof(NET_FTP_SERVER_INFO) == 1256);
struct NET_FTP_SERVER_LIST {
  uint32_t dwSize;
  uint32_t FTPServersNum;
  NET_FTP_SERVER_INFO FTPServers[4];
};
void Map(Fields f, NET_FTP_SERVER_LIST& r);

struct NET_FACE_LIB_INFO_EX {
  char GroupID[64], FaceLibVersion[32];
  uint32_t TotalDownloadCount, SuccessDownloadCount;
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_FACE_LIB_INFO_EX) == 1128);
struct NET_FACE_LIB_INFO {
  uint32_t dwSize;
  char FaceLibVersion[32];
  uint32_t TotalDownloadCount, SuccessDownloadCount;
  char GroupID[64];
  int32_t FaceLibInfoExNum;
  NET_FACE_LIB_INFO_EX FaceLibInfoEx[8];
};
void Map(Fields f, NET_FACE_LIB_INFO& r);

struct NET_FILE_TRANSFER_CAPS {
  uint32_t dwSize;
  Bool SupportFaceLibDownload, SupportPlateNumberLibDownload, SupportDownloadFaceLibByGroupID;
};
void Map(Fields f, NET_FILE_TRANSFER_CAPS& r);

struct NET_PLATE_NUMBER_LIB_DOWNLOAD_TASK_ITEM {
  uint32_t URLListNum;
  char URLList[4][256];
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_PLATE_NUMBER_LIB_DOWNLOAD_TASK_ITEM) == 2048);
struct NET_PLATE_NUMBER_LIB_DOWNLOAD_TASK {
  uint32_t dwSize;
  uint32_t TaskInfoNum;
  NET_PLATE_NUMBER_LIB_DOWNLOAD_TASK_ITEM* TaskInfo;  // the caller's array
  char PlateNumberLibVersion[32];
  uint32_t PacketTotal, PacketIndex;
};
void Map(Fields f, NET_PLATE_NUMBER_LIB_DOWNLOAD_TASK& r);
struct NET_PLATE_NUMBER_LIB_INFO {
  uint32_t dwSize;
  char PlateNumberLibVersion[32];
};
void Map(Fields f, NET_PLATE_NUMBER_LIB_INFO& r);

struct NET_FILE_UPLOAD_TASK_ITEM {
  uint32_t TaskId;
  uint32_t URLListNum;
  char URLList[4][256];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_FILE_UPLOAD_TASK_ITEM) == 2056);
struct NET_FILE_UPLOAD_TASK {
  uint32_t dwSize;
  uint32_t PacketTotal, PacketIndex, DelayTime;
  NET_FILE_UPLOAD_TASK_ITEM* TaskInfo;  // the caller's array
  uint32_t TaskInfoNum;
};
void Map(Fields f, NET_FILE_UPLOAD_TASK& r);

}  // namespace Quorin
