// Alarms about cameras: pan and tilt, lost frames, bit rates, video timing, and changed channels and analysis types.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct VideoTiming {
  uint32_t dwSize;
  int32_t Action, Index;
};
static_assert(sizeof(VideoTiming) == 12);

struct PtzDiagnoses {
  int32_t Index;
  DateTimeEx UTC;
  int32_t Status;  // 1 normal, 2 "PanOCFailed", 3 "TileOCFailed", 4 "OCFailed"
  uint8_t Reserved[512];
};
static_assert(sizeof(PtzDiagnoses) == 556);

struct BufDropFrame {
  int32_t Stopped;  // 0 when the alarm starts, otherwise 1
  int32_t Type;     // the buffer: 1 "DevBuf", 2 "ExtBuf", 3 "NetBuf", 4 "Extra1NetBuf"
  uint8_t Reserved[1024];
};
static_assert(sizeof(BufDropFrame) == 1032);

struct BitRatesOverLimit {
  int32_t Index, Action, LimitBps, CurrentBps;
  uint8_t Reserved[1024];
};
static_assert(sizeof(BitRatesOverLimit) == 1040);

struct PtzAbnormal : ActionIndexTimeHead {
  int32_t PtzAction;  // 1 none, 2 pattern, 3 scan, 4 tour, 5 pan
  int32_t Reason;     // the number in the JSON (1 to 3), otherwise 0
  uint8_t Reserved[1024];
};
static_assert(sizeof(PtzAbnormal) == 1076);

struct ChannelCapsChange {
  uint32_t Channel;
  int32_t Action;
  double PTS;
  DateTimeEx UTC;
  uint32_t EventID;
  int32_t OldCapsNum, NewCapsNum;
  char OldCaps[16][64], NewCaps[16][64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(ChannelCapsChange) == 3136);

struct IntelliTypeChange {
  int32_t Action, Index;
  char Name[128];
  // The elements of TypeListAfterChange and TypeListBeforeChange are codes of RuleClassNames.
  int32_t TypeListAfterChangeNum, TypeListBeforeChangeNum, TypeListAfterChange[16], TypeListBeforeChange[16];
  DateTimeEx UTC;
  DateTimeMs LocaleTime;
  uint8_t Reserved[1032];
};
static_assert(sizeof(IntelliTypeChange) == 1368);

struct LossFrameAlarm : IndexActionTimeHead {
  char Group[32];
  uint8_t Reserved[1024];
};
static_assert(sizeof(LossFrameAlarm) == 1100);

struct NET_CHANGE_CHANNEL_INFO {
  char Name[256], SerialNo[64];
  uint32_t Port, Channel;
  char Mac[64], Address[64], ProtocolType[32], OperationType[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_CHANGE_CHANNEL_INFO) == 1576);

struct ChannelInfoChange : EventHeaderBlock {
  int32_t ChangeInfoNum;
  NET_CHANGE_CHANNEL_INFO* ChangeInfo;
  uint8_t Reserved[1024];
};
static_assert(sizeof(ChannelInfoChange) == 2144);

}  // namespace Quorin::Stream
