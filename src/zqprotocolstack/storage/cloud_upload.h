// Requests that make a device upload pictures and videos to cloud storage, notifications about the uploads, and what
// the device supports.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct CloudUploadPictureInput {
  uint32_t dwSize;
  int32_t channel, serverType, type;
  char fileName[256], accessKeyId[64], accessKeySecret[64], bucketName[32], fileKey[256], endpoint[64];
  uint32_t fileLength;
  uint8_t Reserved[12];
};
static_assert(sizeof(CloudUploadPictureInput) == 768);
void Map(Fields f, CloudUploadPictureInput& r);

struct CloudUploadPictureOutput {
  uint32_t dwSize;
  char fileName[256], url[2048];
  uint32_t Reserved;
};
static_assert(sizeof(CloudUploadPictureOutput) == 2312);
void Map(Fields f, CloudUploadPictureOutput& r);

struct CloudUploadVideoInput {
  uint32_t dwSize;
  int32_t channel, serverType, action, strategy;
  char accessKeyId[64], accessKeySecret[64], bucketName[32], fileKey[256], endpoint[64];
};
static_assert(sizeof(CloudUploadVideoInput) == 500);
void Map(Fields f, CloudUploadVideoInput& r);

struct CloudUploadVideoOutput {
  uint32_t dwSize;
  uint32_t Reserved;
};
inline void Map(Fields, CloudUploadVideoOutput&) {}

struct CloudUploadStateInfo {
  struct Picture {
    char fileName[256];
    Bool state;
    char url[2048];
    uint8_t Reserved[1024];
  } snapPicInfo;
  struct Video {
    char fileName[256];
    uint32_t channel;
    DateTime startTime, endTime;
    Bool state;
    uint8_t Reserved[3072];
  } videoInfo;
};
static_assert(sizeof(CloudUploadStateInfo) == 6716);
void Map(Fields f, CloudUploadStateInfo& r);

struct CloudUploadCaps {  // the library has no request class for this record
  uint32_t dwSize;
  Bool SupportAsyncUpload;
};
void Map(Fields f, CloudUploadCaps& r);

struct CloudUploadProcInput {  // the library has no request class for this record
  uint32_t dwSize;
  int32_t proc;
};
void Map(Fields f, CloudUploadProcInput& r);

struct CReqCloudUploadPicture
    : ReadsRefusals<"CloudUpload.UploadPicture", CloudUploadPictureInput, CloudUploadPictureOutput> {};
struct CReqCloudUploadVideo : Request<"CloudUpload.UploadVideo", CloudUploadVideoInput, CloudUploadVideoOutput> {};
struct CReqCloudUploadState
    : Attach<"CloudUpload.attachState", "client.notifyCloudUploadState", CloudUploadStateInfo, NoRecord, Proc::Id> {};

}  // namespace Quorin
