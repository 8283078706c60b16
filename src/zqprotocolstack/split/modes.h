// The mode of a split (how the split is divided into windows), its work mode, and what the device supports. The codes
// of split modes are those that ConvertSplitModeName returns (config/media/split_mode.h).
#pragma once
#include "zqprotocolstack/split/split_request.h"

namespace Quorin {

struct NET_OUT_SPLIT_GETMODE {
  uint32_t dwSize;
  int32_t mode, group;
  int32_t displayType;  // 1 general, 2 picture in picture, 3 custom; 1 any other or missing
};
static_assert(sizeof(NET_OUT_SPLIT_GETMODE) == 16);
bool Map(Fields f, NET_OUT_SPLIT_GETMODE& r);  // only for reading
struct CReqSplitGetMode : SplitRequest<"split.getMode", NoRecord, NET_OUT_SPLIT_GETMODE> {};

struct SplitModeInput {
  int32_t mode, group;
  int32_t displayType;  // 1 general, 2 picture in picture, 3 custom; only 2 and 3 are written
};
void Map(Fields f, SplitModeInput& r);
struct CReqSplitSetMode : SplitRequest<"split.setMode", SplitModeInput> {};

struct SplitModeQuery {
  int32_t mode;
};
void Map(Fields f, SplitModeQuery& r);
struct CReqSplitGroupCount : SplitRequest<"split.getGroupCount", SplitModeQuery, One<"count">> {};

struct NET_OUT_SPLIT_GETCAPS {
  uint32_t dwSize;
  int32_t ModeNum, Modes[64];
  int32_t DisplaySources, FreeWindowCount, SupportedMonitorCollection;
  uint32_t DisplayTypes;  // a mask: 1 general, 2 picture in picture
  int32_t PIPModeNum, PIPModes[64];
  int32_t InputChannels[256], InputChannelNum;
  int32_t BootModeNum, BootModes[64];
};
static_assert(sizeof(NET_OUT_SPLIT_GETCAPS) == 1828);
void Map(Fields f, NET_OUT_SPLIT_GETCAPS& r);  // only for reading
struct CReqSplitGetCaps : SplitRequest<"split.getCaps", NoRecord, One<"caps", NET_OUT_SPLIT_GETCAPS>> {};

struct NET_IN_SPLIT_CONFIG {
  uint32_t dwSize;
  int32_t channel;
  const char* compositeID;
  int32_t WorkMode;  // 1 local, 2 replay
};
static_assert(sizeof(NET_IN_SPLIT_CONFIG) == 24);
void Map(Fields f, NET_IN_SPLIT_CONFIG& r);
struct CReqSplitConfig : SplitOrder<"split.config", NET_IN_SPLIT_CONFIG> {};

}  // namespace Quorin
