// The alarms of the remote devices that are connected to a device's channels: their names, how many alarm inputs a
// channel has, and the states of these inputs.
#pragma once
#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_IN_REMOTEALARM_GETCONFIG {
  uint32_t dwSize;
  int32_t Channel;
  Bool HasDeviceID, HasAlarmChannel;
  int32_t AlarmChannel;
  Bool OnlyLocal;
  char DeviceID[128];
};
static_assert(sizeof(NET_IN_REMOTEALARM_GETCONFIG) == 152);
void Map(Fields f, NET_IN_REMOTEALARM_GETCONFIG& r);

struct RemoteAlarmConfig {
  char Name[64];
  uint8_t Others[1024];  // not changed by reading
};
struct NET_REMOTE_ALARM_CONFIG_LIST {
  // EntriesMax: capacity of Entries; EntriesNum: how many alarms the device sent, which may be more.
  uint32_t EntriesMax, EntriesNum;
  RemoteAlarmConfig* Entries;  // the caller's array
};
struct NET_OUT_REMOTEALARM_GETCONFIG {
  uint32_t dwSize;
  int32_t AlarmConfigNum;
  NET_REMOTE_ALARM_CONFIG_LIST AlarmConfig[1024];
};
static_assert(sizeof(NET_OUT_REMOTEALARM_GETCONFIG) == 16392);
void Map(Fields f, NET_OUT_REMOTEALARM_GETCONFIG& r);

struct NET_IN_REMOTEALARM_GETINSLOTS {
  uint32_t dwSize;
  int32_t ChannelNum, Channel[128];
};
static_assert(sizeof(NET_IN_REMOTEALARM_GETINSLOTS) == 520);
void Map(Fields f, NET_IN_REMOTEALARM_GETINSLOTS& r);
struct NET_ALARMIN_SLOT_INFO {
  int32_t Channel, Inputs;
  uint8_t Reserved[256];
};
struct NET_OUT_REMOTEALARM_GETINSLOTS {
  uint32_t dwSize;
  int32_t InSlotsNum;
  NET_ALARMIN_SLOT_INFO InSlots[128];
};
static_assert(sizeof(NET_OUT_REMOTEALARM_GETINSLOTS) == 33800);
void Map(Fields f, NET_OUT_REMOTEALARM_GETINSLOTS& r);

struct CGetRemoteAlarmConfig
    : Request<"RemoteAlarm.getConfig", NET_IN_REMOTEALARM_GETCONFIG, NET_OUT_REMOTEALARM_GETCONFIG> {};
struct CGetDevRemoteInChannelAlarmSlots
    : Request<"RemoteAlarm.getInSlots", NET_IN_REMOTEALARM_GETINSLOTS, NET_OUT_REMOTEALARM_GETINSLOTS> {};

// ---- the states of alarm inputs: records for the "params" of a request and of its reply ----
struct NET_ALARMIN_CHANNEL_LIST {
  uint32_t dwSize;
  int32_t ChannelNum;
  uint32_t Channel[128];
};
static_assert(sizeof(NET_ALARMIN_CHANNEL_LIST) == 520);
void Map(Fields f, NET_ALARMIN_CHANNEL_LIST& r);
struct NET_ALARMIN_STATE_INFO {
  int32_t Channel;
  uint32_t AlarmInState;
  uint8_t Reserved[256];
};
struct NET_ALARMIN_STATE_LIST {
  uint32_t dwSize;
  int32_t StatesNum;
  NET_ALARMIN_STATE_INFO States[128];
};
static_assert(sizeof(NET_ALARMIN_STATE_LIST) == 33800);
void Map(Fields f, NET_ALARMIN_STATE_LIST& r);

}  // namespace Quorin
