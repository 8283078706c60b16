// Lists of anti-theft gates, which several requests contain. nDeviceChannel is the number of a gate.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

template <int reserved> struct EasChannel {
  int32_t nDeviceChannel;
  uint8_t byReserved[reserved];
};
template <int reserved> void Map(Fields f, EasChannel<reserved>& r) { f("DeviceChannel", r.nDeviceChannel); }

template <class Channel> struct EasChannels {
  uint32_t dwSize;
  int32_t nChannelNum;
  Channel stuChannels[64];
};
template <class Channel> void Map(Fields f, EasChannels<Channel>& r) { f("Info", r.stuChannels, r.nChannelNum); }

template <class Channel> struct EasSubscription {
  uint32_t dwSize;
  uint64_t Reserved[2];
  int32_t nChannelNum;
  Channel stuChannels[64];
};
template <class Channel> void Map(Fields f, EasSubscription<Channel>& r) { f("Info", r.stuChannels, r.nChannelNum); }

}  // namespace Quorin
