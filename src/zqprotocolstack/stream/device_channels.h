// Changes of a device's channels: what they are connected to, what they can do and analyse.
#pragma once
#include "zqprotocolstack/stream/heads.h"

namespace Quorin::Stream {

struct NET_CHANGE_CHANNEL_INFO {
  char Name[256], SerialNo[64];
  uint32_t Port, Channel;
  char Mac[64], Address[64], ProtocolType[32], OperationType[64];
  uint8_t Reserved[1024];
};
static_assert(sizeof(NET_CHANGE_CHANNEL_INFO) == 1576);

struct ChannelInfoChange : EventHeaderBlock {
  int32_t ChangeInfoNum;
  NET_CHANGE_CHANNEL_INFO* ChangeInfo;  // owned
  uint8_t Reserved[1024];
};
static_assert(sizeof(ChannelInfoChange) == 2144);
void Map(Fields f, ChannelInfoChange& r);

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
void Map(Fields f, ChannelCapsChange& r);

struct IntelliTypeChange {
  int32_t Action, Index;
  char Name[128];
  int32_t TypeListAfterChangeNum, TypeListBeforeChangeNum, TypeListAfterChange[16], TypeListBeforeChange[16];
  DateTimeEx UTC;
  DateTimeMs LocaleTime;
  uint8_t Reserved[1032];
};
static_assert(sizeof(IntelliTypeChange) == 1368);
void Map(Fields f, IntelliTypeChange& r);

}  // namespace Quorin::Stream
