// Tags in a recording that was opened on the device (file_streams.h).
#pragma once
#include "Mapping/times.h"
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/storage/tags.h"

namespace Quorin {

struct StreamTag {
  uint32_t dwSize;
  DateTime Time;
  char Context[64], UserName[32], ChannelName[64];
  int32_t Duration;
};
static_assert(sizeof(StreamTag) == 192);
void Map(Fields f, StreamTag& r);

struct StreamTagList {
  uint32_t dwSize;
  CountOrNone nTagNum;
  StreamTag* pstuTags;  // the caller's array, with `nTagNum` elements
};
void Map(Fields f, StreamTagList& r);

struct StreamTagsToClear : StreamTagList {};
void Map(Fields f, StreamTagsToClear& r);

struct StreamTagInfo {
  uint32_t dwSize;
  DateTime Time;
  int32_t Millisecond, Sequence;
  char Context[64];
  DateTime StartTime, EndTime;
  int32_t Type;  // 1 normal, 2 alarm, 3 detection
  char UserName[32], ChannelName[64];
  int32_t Duration;
};
static_assert(sizeof(StreamTagInfo) == 252);

struct StreamTagsOutput {
  uint32_t dwSize;
  int32_t nMaxNum, nRetNum;
  StreamTagInfo* pstuTags;  // the caller's array, with `nMaxNum` elements
};
void Map(Fields f, StreamTagsOutput& r);

struct StreamTagFilter {
  uint32_t dwSize;
  char Context[64], UserName[32], ChannelName[64];
};
static_assert(sizeof(StreamTagFilter) == 164);
void Map(Fields f, StreamTagFilter& r);

using SubTagInfo = NET_TAG_MANAGER_TAG_STATE_SUB_TAG;
struct FoundTag {
  char Context[64];
  DateTime StartTime, EndTime;
  int32_t SubTagNum;
  SubTagInfo SubTag[20];
  uint8_t Reserved[1024];
};
static_assert(sizeof(FoundTag) == 13140);

struct FindTagsInput {
  uint32_t dwSize;
  Bool UseCondition;  // true for the first page, which sends Context; false for later pages, which send token
  char Context[64];
  uint8_t Reserved[1024];
  uint32_t token;
  int32_t offset, count;
};
static_assert(sizeof(FindTagsInput) == 1108);
void Map(Fields f, FindTagsInput& r);
struct FindTagsOutput {
  uint32_t dwSize;
  int32_t token, total, nMaxNum, nRetNum;
  FoundTag* pstuTags;  // the caller's array, with `nMaxNum` elements
};
static_assert(sizeof(FindTagsOutput) == 32);
void Map(Fields f, FindTagsOutput& r);

struct CReqFileStreamSetTags : Request<"fileStream.setTags", StreamTagList> {};
struct CReqFileStreamClearTags : Request<"fileStream.clearTags", StreamTagsToClear> {};
struct CReqFileStreamGetTags : Request<"fileStream.getTags", NoRecord, StreamTagsOutput> {};
struct CReqFileStreamFilterTags : Request<"fileStream.filterTags", StreamTagFilter, StreamTagsOutput> {};
struct CReqFileStreamFindTags : Request<"fileStream.findTags", FindTagsInput, FindTagsOutput> {};

}  // namespace Quorin
