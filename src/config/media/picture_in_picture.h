// Small pictures over the windows of a layout (split), the free combinations of each split mode, and the channels that
// are combined in a layout.
//
// The caller sets each pointer to an array, and Max...Num to its capacity. Ret...Num is the number of elements in use.
#pragma once
#include "Mapping/types.h"

namespace Quorin {

struct PicInPicSmallPic {
  char DeviceID[64];
  int32_t Channel;
  ExactBool Audio;
  int32_t Position[4];
};
static_assert(sizeof(PicInPicSmallPic) == 88);

struct PicInPicWindow {
  ExactBool Enable;
  char DeviceID[64];
  int32_t Channel;
  int32_t MaxSmallPicNum, RetSmallPicNum;
  PicInPicSmallPic* SmallPics;
};
static_assert(sizeof(PicInPicWindow) == 88);

struct PicInPicSplit {
  int32_t SplitMode;  // as returned by ConvertSplitModeName (config/media/split_mode.h)
  int32_t MaxWindowNum, RetWindowNum;
  uint8_t Reserved[4];
  PicInPicWindow* Windows;
};
static_assert(sizeof(PicInPicSplit) == 24);

// "PicInPic". The caller's buffer is an array: the first record is the main layout, the others are its extensions.
struct PicInPicDescriptor {
  // The capacity of Splits, set by the caller. It should be one more than the number of splits: otherwise the last
  // split may not be read if the JSON also has the member "Extend".
  int32_t MaxSplitNum;
  int32_t RetSplitNum;
  PicInPicSplit* Splits;
};
static_assert(sizeof(PicInPicDescriptor) == 16);

struct CombinationEntry {
  int32_t MaxItemNum, RetItemNum;
  int32_t* Items;
};
struct SplitModeCombinations {
  int32_t SplitMode;  // as returned by ConvertSplitModeName (config/media/split_mode.h)
  int32_t MaxCombinationNum, RetCombinationNum;
  CombinationEntry* Combinations;
};
struct CombinationList {  // "FreeCombination"
  uint32_t MaxModeNum;
  int32_t RetModeNum;
  SplitModeCombinations* Modes;
};
static_assert(sizeof(CombinationList) == 16);

struct ComposeChannel {  // "ComposeChannel", "ComposeLinkage"
  int32_t Split;         // as returned by ConvertSplitModeName (config/media/split_mode.h)
  int32_t Channels[256];
  int32_t ChannelNum;
};
static_assert(sizeof(ComposeChannel) == 1032);

}  // namespace Quorin
