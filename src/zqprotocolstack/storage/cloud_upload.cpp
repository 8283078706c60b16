#include "zqprotocolstack/storage/cloud_upload.h"

#include "Json/value.h"

namespace Quorin {

template <class Upload> static void MapTarget(Fields f, Upload& r) {
  f("channel", r.channel);
  f("serverType", r.serverType);
  f("accessKeyId", r.accessKeyId);
  f("accessKeySecret", r.accessKeySecret);
  f("bucketName", r.bucketName);
  f("fileKey", r.fileKey);
  f("endpoint", r.endpoint);
}

void Map(Fields f, CloudUploadPictureInput& r) {
  MapTarget(f, r);
  f("type", r.type);
  f("fileName", r.fileName);
  f("fileLength", r.fileLength);
}
void Map(Fields f, CloudUploadPictureOutput& r) {
  f("fileName", r.fileName);
  f("url", r.url);
}

void Map(Fields f, CloudUploadVideoInput& r) {
  MapTarget(f, r);
  f("action", r.action);
  f("strategy", r.strategy);
}

static void Map(Fields f, CloudUploadStateInfo::Picture& r) {
  f("fileName", r.fileName);
  f.strict("state", r.state);
  f("url", r.url);
}
static void Map(Fields f, CloudUploadStateInfo::Video& r) {
  f("fileName", r.fileName);
  f("channel", r.channel);
  f("startTime", r.startTime);
  f("endTime", r.endTime);
  f.strict("state", r.state);
}
void Map(Fields f, CloudUploadStateInfo& r) {
  f("snapPicInfo", r.snapPicInfo);
  f("videoInfo", r.videoInfo);
}

void Map(Fields f, CloudUploadCaps& r) { f["caps"].strict("SupportAsyncUpload", r.SupportAsyncUpload); }

void Map(Fields f, CloudUploadProcInput& r) { f("proc", r.proc); }

}  // namespace Quorin
