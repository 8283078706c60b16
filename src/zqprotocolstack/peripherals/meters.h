// Power switchers and hygrothermographs (for temperature and humidity) on the communication channels of a device.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_ACCESSORY_CHANNEL_FILTER {
  int32_t Channel;
  uint8_t Reserved[252];
};
static_assert(sizeof(NET_ACCESSORY_CHANNEL_FILTER) == 256);
struct NET_IN_ATTACH_POWER_SWITCHER {
  uint32_t dwSize;
  uint64_t Callback, User;  // not written: for the caller's own use
  int32_t FilterNum;
  NET_ACCESSORY_CHANNEL_FILTER Filter[256];
};
static_assert(sizeof(NET_IN_ATTACH_POWER_SWITCHER) == 65568);
void Map(Fields f, NET_IN_ATTACH_POWER_SWITCHER& r);
using NET_IN_ATTACH_HYGROTHERMOGRAPH = NET_IN_ATTACH_POWER_SWITCHER;

struct NET_POWER_SWITCHER_OUTPUT {
  int32_t PowerVoltage, PowerCurrent, PowerValue;
  int32_t InterfaceType;  // 1 "A", 2 "B", 3 "C"
  uint8_t Reserved[256];
};
static_assert(sizeof(NET_POWER_SWITCHER_OUTPUT) == 272);
struct NET_POWER_SWITCHER_NOTIFY_INFO {
  int32_t InfoNum;
  NET_POWER_SWITCHER_OUTPUT Info[3];
  int32_t Electricity, ActivePower, PowerFactor, Channel;
  uint8_t Reserved[1008];
};
static_assert(sizeof(NET_POWER_SWITCHER_NOTIFY_INFO) == 1844);
void Map(Fields f, NET_POWER_SWITCHER_NOTIFY_INFO& r);

struct NET_HYGROTHERMOGRAPH_NOTIFY_INFO {
  float Temperature, Humidity;
  int32_t Channel;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_HYGROTHERMOGRAPH_NOTIFY_INFO) == 1032);
void Map(Fields f, NET_HYGROTHERMOGRAPH_NOTIFY_INFO& r);

struct NET_IN_SET_POWER_SWITCHER_CONFIG {
  uint32_t dwSize;
  int32_t CurrentRange[2], VoltageRange[2], CommChannel;
};
static_assert(sizeof(NET_IN_SET_POWER_SWITCHER_CONFIG) == 24);
void Map(Fields f, NET_IN_SET_POWER_SWITCHER_CONFIG& r);

struct NET_IN_SET_HYGROTHERMOGRAPH_CONFIG {
  uint32_t dwSize;
  int32_t TemperatureRange[2], HumidityRange[2], CommChannel;
};
static_assert(sizeof(NET_IN_SET_HYGROTHERMOGRAPH_CONFIG) == 24);
void Map(Fields f, NET_IN_SET_HYGROTHERMOGRAPH_CONFIG& r);

struct NET_HYGROTHERMOGRAPH_INFO {
  Bool online;
  float TemperatureAlarm, HumidityAlarm, CurrentTemperature, CurrentHumidity;
  uint8_t Reserved[1020];
};
static_assert(sizeof(NET_HYGROTHERMOGRAPH_INFO) == 1040);
struct NET_OUT_GET_HYGROTHERMOGRAPH_INFO {
  uint32_t dwSize;
  int32_t infosNum;
  NET_HYGROTHERMOGRAPH_INFO infos[6];
};
static_assert(sizeof(NET_OUT_GET_HYGROTHERMOGRAPH_INFO) == 6248);
void Map(Fields f, NET_OUT_GET_HYGROTHERMOGRAPH_INFO& r);

struct CAttachPowerSwitcher : Attach<"PowerSwitcher.attach", "client.notifyPowerInfo", NET_POWER_SWITCHER_NOTIFY_INFO,
                                     NET_IN_ATTACH_POWER_SWITCHER> {};
struct CDetachPowerSwitcher : Detach<"PowerSwitcher.detach"> {};
struct CReqSetPowerSwitcherConfig : Order<"PowerSwitcher.setConfig", NET_IN_SET_POWER_SWITCHER_CONFIG> {};

struct CAttachHygrothermograph : Attach<"Hygrothermograph.attach", "client.notifyHygrothermographInfo",
                                        NET_HYGROTHERMOGRAPH_NOTIFY_INFO, NET_IN_ATTACH_HYGROTHERMOGRAPH> {};
struct CDetachHygrothermograph : Detach<"Hygrothermograph.detach"> {};
struct CReqSetHygrothermographConfig : Order<"Hygrothermograph.setConfig", NET_IN_SET_HYGROTHERMOGRAPH_CONFIG> {};
struct CReqGetHygrothermographInfo : Request<"Hygrothermograph.getInfos", NoRecord, NET_OUT_GET_HYGROTHERMOGRAPH_INFO> {
};

}  // namespace Quorin
