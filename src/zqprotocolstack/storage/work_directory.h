// Requests about the work directories of a device, for example about their groups, and about the days for which they
// have files.
#pragma once
#include "zqprotocolstack/storage/array_result.h"

namespace Quorin {

struct WorkDirectoryName {
  char name[256], subClassID[32];
};
void Map(Fields f, WorkDirectoryName& r);

struct WorkDirectoryGroupParam {
  uint32_t dwSize;
  uint8_t Reserved[288];
  char group[32];
};
static_assert(sizeof(WorkDirectoryGroupParam) == 324);
void Map(Fields f, WorkDirectoryGroupParam& r);

struct WorkDirectoryBitmapQuery {
  uint32_t dwSize;
  uint8_t Reserved1[288];
  int32_t Year, Month, Channel;
  int32_t TypesNum;
  int32_t Types[32];  // 1 dav, 2 jpg, 3 mp4
  Given32 HasEvents;
  int32_t EventsNum;
  int32_t Events[256];  // 1 any, 2 local alarm, 3 motion, 4 face
  uint8_t Reserved2[256];
};
static_assert(sizeof(WorkDirectoryBitmapQuery) == 1724);
void Map(Fields f, WorkDirectoryBitmapQuery& r);

struct WorkDirectoryBitmap {
  uint32_t dwSize;
  uint32_t bitmap;  // a bit for each day of the month, set if the day has files that match the query
};
static_assert(sizeof(WorkDirectoryBitmap) == 8);
void Map(Fields f, WorkDirectoryBitmap& r);

struct FileTypeQuery {
  uint32_t dwSize;
  uint8_t Reserved[288];
  char FileType[32];
};
static_assert(sizeof(FileTypeQuery) == 324);
void Map(Fields f, FileTypeQuery& r);

struct FileTypeStorageInfo {
  struct State {
    Bool isCurrent, isError;
  } Image, Video;
  uint8_t Reserved[1024];
};
static_assert(sizeof(FileTypeStorageInfo) == 1040);

void Map(Fields f, FileTypeStorageInfo& r);

struct CWorkDirectoryInstance : Instance<"workDirectory.factory.instance", WorkDirectoryName> {
  bool PacketParams(Json::Value& root) override;
};
struct CWorkDirectoryDestroy : Request<"workDirectory.destroy"> {};
struct CSetWorkDirectoryGoup : Request<"workDirectory.setGroup", WorkDirectoryGroupParam> {};
struct CGetWorkDirectoryBitmapEx : Request<"workDirectory.getBitmapEx", WorkDirectoryBitmapQuery, WorkDirectoryBitmap> {
};
struct CGetStorageInfoByFileType
    : Request<"workDirectory.getStorageInfoByFileType", FileTypeQuery, ArrayResult<"info", FileTypeStorageInfo>> {};

}  // namespace Quorin
