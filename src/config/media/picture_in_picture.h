// Small pictures over the windows of a split. The caller provides all lists and says how long they are.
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
  int32_t SplitMode;
  int32_t MaxWindowNum, RetWindowNum;
  uint8_t Reserved[4];
  PicInPicWindow* Windows;
};
static_assert(sizeof(PicInPicSplit) == 24);

struct PicInPicDescriptor {  // the first is the main layout, those behind it extend it
  // The room has to be for one more than there are splits: "Extend", where a device sends it, takes a place, too.
  int32_t MaxSplitNum, RetSplitNum;
  PicInPicSplit* Splits;
};
static_assert(sizeof(PicInPicDescriptor) == 16);

struct CombinationEntry {
  int32_t MaxItemNum, RetItemNum;
  int32_t* Items;
};
struct SplitModeCombinations {
  int32_t SplitMode;
  int32_t MaxCombinationNum, RetCombinationNum;
  CombinationEntry* Combinations;
};
struct CombinationList {  // "FreeCombination"
  uint32_t MaxModeNum;
  int32_t RetModeNum;
  SplitModeCombinations* Modes;
};
static_assert(sizeof(CombinationList) == 16);

}  // namespace Quorin
