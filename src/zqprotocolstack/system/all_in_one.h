// All-in-one terminals: uploads of files, the Android Debug Bridge, the screen, and advertisements.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct AIOFileNotifyInfo {
  uint32_t Reserved1;
  int32_t status;  // 1 begin, 2 uploading, 3 end
  int32_t type;    // 1 system, 2 application
  int32_t length;
  uint8_t Reserved2[16];
};
static_assert(sizeof(AIOFileNotifyInfo) == 32);
void Map(Fields f, AIOFileNotifyInfo& r);

struct AIOAndroidAdbInput {
  uint32_t dwSize;
  Bool Enable;
};
static_assert(sizeof(AIOAndroidAdbInput) == 8);
void Map(Fields f, AIOAndroidAdbInput& r);

struct AIOScreenOutput {
  uint32_t dwSize;
  char name[256];
};
static_assert(sizeof(AIOScreenOutput) == 260);
void Map(Fields f, AIOScreenOutput& r);

struct AIOAdvertInput {
  uint32_t dwSize;
  int32_t action;  // 1 start, 2 stop
  uint32_t speed;
  int32_t Position;  // 1 top, 2 middle, 3 bottom
};
static_assert(sizeof(AIOAdvertInput) == 16);
void Map(Fields f, AIOAdvertInput& r);

struct AIOUploadFileInfo {
  const char* text;  // must not be null or empty, but is not written
  uint64_t Reserved1;
  uint32_t length;
  uint32_t Reserved2[3];
  int32_t type;  // 1 system, 2 application
  uint32_t Reserved3;
};
static_assert(sizeof(AIOUploadFileInfo) == 40);
struct AIOUpload {
  AIOUploadFileInfo file;
  int32_t status;  // 1 begin, 2 uploading, 3 end
};
bool Map(Fields f, AIOUpload& r);

struct CReqAIOManagerAttachFileproc : Order<"AIOManager.attachFileproc", NoRecord, Proc::Session> {};
struct CReqAIOManagerDetachFileproc : Order<"AIOManager.detachFileproc", NoRecord, Proc::Session> {};
struct CReqNotifyAIOFile : Notified<"client.notifyAIOFile", AIOFileNotifyInfo> {};
struct CReqAIOManagerControlAndroidAdb : Order<"AIOManager.androidAdb", AIOAndroidAdbInput> {};
struct CReqAIOManagerScreen : Request<"AIOManager.screen", NoRecord, AIOScreenOutput> {};
struct CReqAIOManagersetAdvert : Order<"AIOManager.setAdvert", AIOAdvertInput> {};
struct CReqAIOManagerUpload : Order<"AIOManager.uploadFile", AIOUpload> {};

}  // namespace Quorin
