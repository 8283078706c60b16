// Records for requests that list a device's storage buckets, or the files in a bucket, page by page. Applications
// define these requests themselves (zqprotocolstack/request.h).
#pragma once
#include "Mapping/fields.h"

namespace Quorin {

struct NET_IN_BUCKET_LIST {
  uint32_t dwSize;
  uint32_t offset, count;
};
void Map(Fields f, NET_IN_BUCKET_LIST& r);

struct BucketName {
  char bucketName[64];
  uint8_t Reserved[256];
};
struct NET_OUT_BUCKET_LIST {
  uint32_t dwSize;
  uint32_t total;
  uint32_t nRetNum;
  BucketName* pstuNames;  // the caller's array, with `nMaxNum` elements
  uint32_t nMaxNum;
  uint32_t Reserved;
};
void Map(Fields f, NET_OUT_BUCKET_LIST& r);

struct NET_IN_BUCKET_FILE_LIST {
  uint32_t dwSize;
  uint32_t offset, count;
  char bucketName[260];
  char Reserved[260];
};
void Map(Fields f, NET_IN_BUCKET_FILE_LIST& r);

struct BucketFile {
  char fileName[1024];
  uint8_t Reserved[256];
};
struct NET_OUT_BUCKET_FILE_LIST {
  uint32_t dwSize;
  uint32_t total;
  uint32_t nRetNum;
  BucketFile* pstuFiles;  // the caller's array, with `nMaxNum` elements
  uint32_t nMaxNum;
  uint32_t Reserved;
};
void Map(Fields f, NET_OUT_BUCKET_FILE_LIST& r);

}  // namespace Quorin
