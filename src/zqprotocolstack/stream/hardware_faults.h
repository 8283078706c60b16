// The hardware of devices and what it transmits: buffers, bit rates, lenses, lights, controllers that change over.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct BufDropFrame {
  int32_t Stopped;  // 0 only when it starts, here and below
  int32_t Type;     // 1 device buf, 2 ext buf, 3 net buf, 4 extra1 net buf
  uint8_t Reserved[1024];
};
static_assert(sizeof(BufDropFrame) == 1032);

struct BitRatesOverLimit {
  int32_t Index, Action, LimitBps, CurrentBps;
  uint8_t Reserved[1024];
};
static_assert(sizeof(BitRatesOverLimit) == 1040);

struct FibreOpticAbort : IndexActionTimeHead {
  uint8_t Reserved[1024];
};
static_assert(sizeof(FibreOpticAbort) == 1068);

struct DoubleDevVersionAbnormal {
  int32_t Stopped;
  char Master[64], Slave[64];
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(DoubleDevVersionAbnormal) == 2220);

struct DCSSwtich {
  int32_t Stopped;
  char Master[32], Slave[32];
  DateTimeEx StartTime;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[2044];
};
static_assert(sizeof(DCSSwtich) == 2192);

struct RegisterReOnline {
  uint32_t dwSize;
};
static_assert(sizeof(RegisterReOnline) == 4);

struct AIOAppConfigEvent {
  uint8_t Reserved1[36];
  char Address[16];
  uint8_t Reserved2[1024];
};
static_assert(sizeof(AIOAppConfigEvent) == 1076);

struct SwitchScreen {
  int32_t Index;
  uint8_t Reserved[512];
};
static_assert(sizeof(SwitchScreen) == 516);

struct PtzDiagnoses {
  int32_t Index;
  DateTimeEx UTC;
  int32_t Status;  // 1 normal, 2 pan OC failed, 3 tile OC failed, 4 OC failed
  uint8_t Reserved[512];
};
static_assert(sizeof(PtzDiagnoses) == 556);

struct VideoUnFocus {
  int32_t Action, Index;
  Bool HasRealUTC;
  uint8_t Reserved1[4];
  DateTimeEx RealUTC;
  uint8_t Reserved2[1080];
};
static_assert(sizeof(VideoUnFocus) == 1132);

struct VideoStatic {
  uint32_t dwSize;
  int32_t Stopped;
  int32_t Mode;  // 1 indoor, 2 outdoor
  int32_t Index;
};
static_assert(sizeof(VideoStatic) == 16);

struct FlashLightFault {
  double PTS;
  DateTimeEx UTC;
  int32_t Action, DevIDNum, DevID[8], Lane;
  uint8_t Reserved[512];
};
static_assert(sizeof(FlashLightFault) == 600);
using StroboscopicLightFault = FlashLightFault;

}  // namespace Quorin::Stream
