// Requests that read, set and save the sources of a split's windows, and adjust their pictures and margins. Also
// requests for backup sources, and for sources that are pulled in advance.
#pragma once
#include "zqprotocolstack/split/sources.h"
#include "zqprotocolstack/split/split_request.h"

namespace Quorin {

struct LoneSplitSource : SplitSourceReply {};  // UniqueChannel is -1 if missing
void Map(Fields f, LoneSplitSource& r);
struct CReqSplitGetSource : SplitRequest<"split.getSource", One<"window">, One<"source", LoneSplitSource>> {};
struct CReqSplitGetSources : SplitRequest<"split.getSources", NoRecord, List<"sources", SplitSourceReply>> {};
struct CReqSplitSaveSources : SplitRequest<"split.saveSources"> {};

struct SplitSourceList {
  SplitSourceReply* items;
  int32_t count;
};
void Map(Fields f, SplitSourceList& r);  // only for reading
struct WindowSourceLists {
  Bool all;  // whether the sources of all windows were requested, or those of one window
  SplitSourceList* windows;
  int32_t windowNum;
};
void Map(Fields f, WindowSourceLists& r);  // only for reading
class CReqSplitGetWinSource
    : public SplitRequest<"split.getWinSource", One<"window">, WindowSourceLists, SignedSplitAddress> {
 protected:
  bool ParseResult(const Json::Value& root) override;
};

struct SetSourceInput {
  int32_t window;                 // if negative, all sources are written, one for each window; otherwise only source[0]
  NET_SPLIT_SOURCE_INFO* source;  // the caller's array, with `sourceNum` elements
  uint32_t sourceNum;
};
void Map(Fields f, SetSourceInput& r);
struct CReqSplitSetSource : SplitRequest<"split.setSource", SetSourceInput, NoRecord, SignedSplitAddress> {};

struct SetWinSourceInput {
  int32_t window;
  NET_SPLIT_SOURCE_INFO* source;  // the caller's array, with `sourceNum` elements
  CountOrNone sourceNum;
};
bool Map(Fields f, SetWinSourceInput& r);
struct CReqSplitSetWinSource : Addressed<Order<"split.setWinSource", SetWinSourceInput>, SignedSplitAddress> {};

struct SetMultiWindowSourceInput {
  int32_t channel;
  char compositeID[64];
  Bool HasMode;  // whether mode and group are written
  int32_t mode;  // as returned by ConvertSplitModeName (config/media/split_mode.h)
  int32_t group;
  int32_t* window;                // the caller's array, with `sourceNum` elements: window[i] shows source[i]
  NET_SPLIT_SOURCE_INFO* source;  // the caller's array, with `sourceNum` elements
  CountOrNone sourceNum;
};
bool Map(Fields f, SetMultiWindowSourceInput& r);
struct CReqSplitSetMulitWindowSource
    : Addressed<Order<"split.setMultiWindowSource", SetMultiWindowSourceInput>, SignedSplitAddress> {};

struct SetBackupSourcesInput {
  uint32_t dwSize;
  uint32_t sourceNum;
  NET_SPLIT_SOURCE_INFO* source;  // the caller's array, with `sourceNum` elements
};
static_assert(sizeof(SetBackupSourcesInput) == 16);
void Map(Fields f, SetBackupSourcesInput& r);
struct CReqSetBackupSources : Request<"windowManager.setBackupSources", SetBackupSourcesInput> {};

struct NET_IN_SPLIT_SET_PREPULL_SOURCE {
  uint32_t dwSize;
  int32_t channel, window;
  uint32_t sourceNum;
  NET_SPLIT_SOURCE_INFO* source;  // the caller's array, with `sourceNum` elements
};
static_assert(sizeof(NET_IN_SPLIT_SET_PREPULL_SOURCE) == 24);
void Map(Fields f, NET_IN_SPLIT_SET_PREPULL_SOURCE& r);
struct NET_PREPULL_SOURCE_RESULT {
  uint32_t dwSize;
  Bool success;
  uint32_t code;  // the library's code for the device's error; 0xFFFFFFFF if the error is unknown
};
static_assert(sizeof(NET_PREPULL_SOURCE_RESULT) == 12);
struct PrepullSourceResults {
  // items[i] is the result for source[i] of the request. Its dwSize is 0 if the reply has no result for this source.
  NET_PREPULL_SOURCE_RESULT* items;
  uint32_t count;
};
void Map(Fields f, PrepullSourceResults& r);  // only for reading
struct NET_OUT_SPLIT_SET_PREPULL_SOURCE {
  uint32_t dwSize;
  uint32_t count;  // the capacity of `results`; GetPrepullSourceResult changes it to the number of elements in use
  NET_PREPULL_SOURCE_RESULT* results;
};
static_assert(sizeof(NET_OUT_SPLIT_SET_PREPULL_SOURCE) == 16);
struct CReqSplitSetPrepullSrc
    : Addressed<
          ReadsRefusals<"split.setPrepullSource", NET_IN_SPLIT_SET_PREPULL_SOURCE, One<"info", PrepullSourceResults>>> {
  // Copies the results to the caller's array, whose elements may be older records. Returns false if `out` is null.
  bool GetPrepullSourceResult(NET_OUT_SPLIT_SET_PREPULL_SOURCE* out) const;
};

struct NET_IN_SPLIT_SET_SOURCE_ATTRIBUTE {
  uint32_t dwSize;
  int32_t channel;
  char compositeID[64];
  int32_t window;
  uint8_t Brightness, Contrast, Saturation, EQ;
  int32_t Reserved1;
  int32_t Margin[4];
  uint8_t Reserved2[512];
};
static_assert(sizeof(NET_IN_SPLIT_SET_SOURCE_ATTRIBUTE) == 612);
void Map(Fields f, NET_IN_SPLIT_SET_SOURCE_ATTRIBUTE& r);
struct CReqSplitSetSourceAttribute : SplitRequest<"split.setSourceAttribute", NET_IN_SPLIT_SET_SOURCE_ATTRIBUTE> {};

}  // namespace Quorin
