// The pictures that a device takes: what the device supports, storing and uploading pictures, and taking pictures from
// recordings and remote streams.
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"

namespace Quorin {

struct UploadConfirm {
  uint32_t dwSize;
  char filePath[256];
  Bool result;
};
static_assert(sizeof(UploadConfirm) == 264);
void Map(Fields f, UploadConfirm& r);

struct SnapCaps {
  uint32_t dwSize;
  Bool SupportSnapSchedule, SupportFtpPathMode, SupportFtpUpNoplate, SupportPicLocalURL, DeviceSnapshot;
  uint8_t Reserved1[128];
  Bool TransferOffline;
  uint32_t MaxOfflines;
  uint8_t Reserved2[128];
  Bool EncryptNotify;
  int32_t AlgorithmNum, AlgorithmList[8];  // 1 "AES256-OFB", 2 "SM1-OFB", 3 "SM4-OFB"
  uint8_t Reserved3[256];
};
static_assert(sizeof(SnapCaps) == 584);
void Map(Fields f, SnapCaps& r);

struct SnapCustomCaps {
  uint32_t dwSize;
  Bool SupportXRaySubscribeRule;
};
static_assert(sizeof(SnapCustomCaps) == 8);
void Map(Fields f, SnapCustomCaps& r);

struct StoragePictureParam {
  uint32_t dwSize;
  int32_t channel;
  Bool storageWholePic;
};
static_assert(sizeof(StoragePictureParam) == 12);
void Map(Fields f, StoragePictureParam& r);

struct UploadAck {
  uint32_t PicID[2];
  char ClientID[64], ClientIP[32], EventUUID[40], IPv6[48];
};
static_assert(sizeof(UploadAck) == 192);
struct UploadAnswer {
  UploadAck Ack;
  Bool result;
};
void Map(Fields f, UploadAnswer& r);

struct SnapFromRecordParam {
  uint32_t dwSize, Channel;
  DateTime Time;
  int32_t Type, Size, StreamType;
  Given32 HasStreamType;
};
static_assert(sizeof(SnapFromRecordParam) == 48);
void Map(Fields f, SnapFromRecordParam& r);

struct SnapFromRecordResult {
  uint32_t dwSize;
  DateTime Time;
  uint32_t ImageSize;
  uint8_t Reserved[16];
};
static_assert(sizeof(SnapFromRecordResult) == 48);
void Map(Fields f, SnapFromRecordResult& r);

// The library has no request classes for SnapFilter, SnapTaskList and SnapTaskId; applications define their own classes
// (zqprotocolstack/request.h). SnapFilter and SnapTaskList are for requests, SnapTaskId is for a reply.
struct SnapFilter {
  uint32_t dwSize;
  int32_t TargetType;  // 0 client, 1 FTP server
  char ClientIP[16];
  DateTime StartTime, EndTime;
};
static_assert(sizeof(SnapFilter) == 72);
void Map(Fields f, SnapFilter& r);

struct SnapTaskInfo {
  char CameraID[64], IP[64];
  uint32_t Port;
  char UserName[64], Password[64], Protocol[32], Url[796];
  uint32_t Width, Height, format;
  uint8_t Reserved[244];
};
static_assert(sizeof(SnapTaskInfo) == 1344);
struct SnapTaskList {
  uint32_t dwSize;
  int32_t TaskNum;
  SnapTaskInfo* Tasks;  // the caller's array
};
static_assert(sizeof(SnapTaskList) == 16);
void Map(Fields f, SnapTaskList& r);

struct SnapTaskId {
  uint32_t dwSize, taskId;
};
void Map(Fields f, SnapTaskId& r);

struct CReqSnapManagerInstance : Instance<"snapManager.factory.instance"> {};
struct CReqSnapManagerDestroy : Order<"snapManager.destroy"> {};
struct CReqSnapManagerConfirmUpload : Order<"snapManager.confirmUpload", CallersRecord<UploadConfirm>> {};
struct CReqSnapManagerGetCaps : Request<"snapManager.getCaps", NoRecord, SnapCaps> {};
struct CReqGetCustomInfoCaps : Request<"snapManager.getCustomInfoCaps", NoRecord, SnapCustomCaps> {};
struct CReqSnapManagerStoragePicture : Request<"snapManager.storagePicture", StoragePictureParam> {};
struct CReqSnapManagerAckUpload : Order<"snapManager.ackUpload", UploadAnswer> {};
struct CReqSnapManagerSnapFromRecord
    : NeedsNoResult<"snapManager.snapfromRec", SnapFromRecordParam, SnapFromRecordResult> {};

}  // namespace Quorin
