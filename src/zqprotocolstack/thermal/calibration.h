// The calibration of a thermal device, its adaptive temperature raise, and the temperature of its environment.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_GET_ADAPTIVE_TEMP_RAISE {
  uint32_t dwSize;
  uint32_t channel;
};
inline void Map(Fields f, NET_IN_GET_ADAPTIVE_TEMP_RAISE& r) { f("channel", r.channel); }
struct NET_OUT_GET_ADAPTIVE_TEMP_RAISE {
  uint32_t dwSize;
  int32_t AdaptiveRaiseTemp, EnvTemp;
};
void Map(Fields f, NET_OUT_GET_ADAPTIVE_TEMP_RAISE& r);

struct NET_IN_SET_ENV_TEMP {
  uint32_t dwSize;
  int32_t EnvironmentTemp;
};
inline void Map(Fields f, NET_IN_SET_ENV_TEMP& r) { f["info"]("EnvironmentTemp", r.EnvironmentTemp); }

struct NET_IN_ONE_CLICK_BLACK_DRAW_RECT {
  uint32_t dwSize;
  uint32_t Channel, Mode;
};
void Map(Fields f, NET_IN_ONE_CLICK_BLACK_DRAW_RECT& r);
struct NET_IN_ONE_CLICK_BLACK_CALI {
  uint32_t dwSize;
  uint32_t Channel, Mode;
  int32_t EnvTemp;
};
void Map(Fields f, NET_IN_ONE_CLICK_BLACK_CALI& r);
struct NET_IN_BLACK_CLICK_ABORT {
  uint32_t dwSize;
  uint32_t Channel;
};
inline void Map(Fields f, NET_IN_BLACK_CLICK_ABORT& r) { f("Channel", r.Channel); }
using NET_IN_GET_BLACK_CALI_PROGRESS = NET_IN_BLACK_CLICK_ABORT;
struct NET_OUT_GET_BLACK_CALI_PROGRESS {
  uint32_t dwSize;
  uint32_t progress;
};
inline void Map(Fields f, NET_OUT_GET_BLACK_CALI_PROGRESS& r) { f("progress", r.progress); }

struct CReqTemperCustomGetAdaptiveTempRaise
    : Request<"TemperCustom.getAdaptiveTempRaise", NET_IN_GET_ADAPTIVE_TEMP_RAISE, NET_OUT_GET_ADAPTIVE_TEMP_RAISE> {};
struct CReqTemperCustomSetEnvTemp : Request<"TemperCustom.setEnvTemp", NET_IN_SET_ENV_TEMP> {};
struct CReqTemperCustomClickDrawRectCustom
    : Request<"TemperCustom.oneClickBlackDrawRectCustom", NET_IN_ONE_CLICK_BLACK_DRAW_RECT> {};
struct CReqTemperCustomClickCaliCustom : Request<"TemperCustom.oneClickBlackCaliCustom", NET_IN_ONE_CLICK_BLACK_CALI> {
};
struct CReqTemperCustomClickAbortCustom : Request<"TemperCustom.blackClickAbortCustom", NET_IN_BLACK_CLICK_ABORT> {};
struct CReqTemperCustomGetCaliProgressCustom
    : Request<"TemperCustom.getBlackCaliProgressCustom", NET_IN_GET_BLACK_CALI_PROGRESS,
              NET_OUT_GET_BLACK_CALI_PROGRESS> {};

}  // namespace Quorin
