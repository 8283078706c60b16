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

void Map(Fields f, NET_OUT_BUCKET_LIST& r) {
  f("total", r.total);
  f.callersArray("bucketName", r.pstuNames, r.nMaxNum, r.nRetNum);
}
void Map(Fields f, NET_OUT_BUCKET_FILE_LIST& r) {
  f("total", r.total);
  f.callersArray("fileName", r.pstuFiles, r.nMaxNum, r.nRetNum);
}

}  // namespace Quorin
