// Docking and highlighting the windows of a split, swapping their sources, and their decoder policies.
#pragma once
#include "zqprotocolstack/split/windows.h"

namespace Quorin {

struct SplitDockInput {
  uint32_t dwSize;
  int32_t channel;
  char compositeID[64];
  int32_t window;
  ExactBool dock;
};
static_assert(sizeof(SplitDockInput) == 80);
void Map(Fields f, SplitDockInput& r);
struct CReqSplitDockControl : SplitRequest<"split.dockControl", SplitDockInput> {};

struct SplitExchangeInput {
  int32_t window1, window2;
};
void Map(Fields f, SplitExchangeInput& r);
struct CReqSplitExchangeSource : SplitRequest<"split.exchangeSource", SplitExchangeInput> {};

struct SplitHighLightInput {
  uint32_t dwSize;
  int32_t channel, window;
  ExactBool enable;
  Color color;
  int32_t blinkTimes, blinkInterval;
};
static_assert(sizeof(SplitHighLightInput) == 40);
void Map(Fields f, SplitHighLightInput& r);
struct CReqSplitSetHighLight : SplitRequest<"split.setHighLight", SplitHighLightInput> {};

// The device defines what the values of a policy mean.
struct CReqSplitGetDecoderPolicy : Addressed<NeedsNoResult<"split.getDecoderPolicy", SplitWindowInput, One<"policy">>> {
};
struct SplitDecoderPolicyInput {
  uint32_t dwSize;
  int32_t channel, window, policy;
};
void Map(Fields f, SplitDecoderPolicyInput& r);
struct CReqSplitSetDecoderPolicy : SplitOrder<"split.setDecoderPolicy", SplitDecoderPolicyInput> {};

}  // namespace Quorin
