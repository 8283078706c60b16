// Moves a lens by steps, and reads its type. Also records about the angle, the depth of field, the focus and the
// capabilities of a lens.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct LensFocusSteps {
  uint32_t dwSize, Channel;
  int32_t Zoom, Focus, Action;
  uint8_t Reserved[1024];
};
static_assert(sizeof(LensFocusSteps) == 1044);
void Map(Fields f, LensFocusSteps& r);

struct LensInfo {
  uint32_t dwSize;
  int32_t Type;
};
void Map(Fields f, LensInfo& r);

// The library has no request classes for the following records; applications define their own classes
// (zqprotocolstack/request.h).

struct LensAngleAdjustment {
  uint32_t dwSize;
  int32_t Channel;
  int32_t Direction;  // the number in the JSON plus 1
  uint32_t Velocity;
};
void Map(Fields f, LensAngleAdjustment& r);

template <Key key> struct LensDepth {
  uint32_t dwSize, Channel;
  float value;
};
template <Key key> void Map(Fields f, LensDepth<key>& r) {
  f("Channel", r.Channel);
  f(key.name, r.value);
}
using LensDepthField = LensDepth<"DepthField">;
using LensDepthFieldSpeed = LensDepth<"DepthFieldSpeed">;

struct LensFocusAdjustment {
  uint32_t dwSize, Channel;
  int32_t Type, Direction;
  uint32_t Step;
  int32_t Mode;
};
void Map(Fields f, LensFocusAdjustment& r);

struct LensCaps {
  uint32_t dwSize;
  int32_t DepthField;
  uint32_t AngleAdjustSupport;  // the number in the JSON plus 1; 0 if missing
  uint32_t MaxVelocity;
  Bool SceneCorrectionSupport;
  int32_t ModesNum;
  int32_t Modes[32];  // 1 manual, 2 automatic
};
static_assert(sizeof(LensCaps) == 152);
void Map(Fields f, LensCaps& r);

struct LensDepthFieldStatus {
  uint32_t dwSize;
  float DepthField;
  uint32_t TotalDepthFieldSteps;
  int32_t Status;  // 1 normal, 2 automatic
};
void Map(Fields f, LensDepthFieldStatus& r);

struct CReqLensFuncAdjustFocusRel : Request<"LensFunc.adjustFocusRel", LensFocusSteps> {};
struct CReqLensFuncGetLensInfo : NeedsNoResult<"LensFunc.getLensInfo", One<"Channel", uint32_t>, LensInfo> {};

}  // namespace Quorin
