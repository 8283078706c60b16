#include "zqprotocolstack/synopsis/buckets.h"

namespace Quorin {

template <class In> static void MapPage(Fields f, In& r) {
  f("offset", r.offset);
  f("count", r.count);
}
void Map(Fields f, NET_IN_BUCKET_LIST& r) { MapPage(f, r); }
void Map(Fields f, NET_IN_BUCKET_FILE_LIST& r) {
  MapPage(f, r);
  f("bucketName", r.bucketName);
}

static void Map(Fields f, BucketName& r) { Map(f, r.bucketName); }
static void Map(Fields f, BucketFile& r) { Map(f, r.fileName); }
static int32_t Room(uint32_t max) { return int32_t(max < INT32_MAX ? max : INT32_MAX); }

void Map(Fields f, NET_OUT_BUCKET_LIST& r) {
  f("total", r.total);
  f.kept("bucketName", r.pstuNames, Room(r.nMaxNum), r.nRetNum);
}
void Map(Fields f, NET_OUT_BUCKET_FILE_LIST& r) {
  f("total", r.total);
  f.kept("fileName", r.pstuFiles, Room(r.nMaxNum), r.nRetNum);
}

}  // namespace Quorin
