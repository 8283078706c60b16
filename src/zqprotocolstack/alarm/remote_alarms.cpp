#include "zqprotocolstack/alarm/remote_alarms.h"

#include <algorithm>

namespace Quorin {

void Map(Fields f, NET_IN_REMOTEALARM_GETCONFIG& r) {
  f("Channel", r.Channel);
  if (r.HasDeviceID) f("DeviceID", r.DeviceID);
  if (r.HasAlarmChannel) f("AlarmChannel", r.AlarmChannel);
  f("OnlyLocal", r.OnlyLocal);
}

static void ReadNames(Fields f, NET_REMOTE_ALARM_CONFIG_LIST& r) {
  r.EntriesNum = f.isArray() ? f.size() : 0;
  for (uint32_t i = 0; r.Entries && i < r.EntriesNum && i < r.EntriesMax; ++i) f[int(i)]("Name", r.Entries[i].Name);
}
// Devices send one list of alarms, or a list of such lists.
void Map(Fields f, NET_OUT_REMOTEALARM_GETCONFIG& r) {
  for (NET_REMOTE_ALARM_CONFIG_LIST& list : r.AlarmConfig) f.preserve(list.EntriesMax, list.Entries);
  const Fields config = f["AlarmConfig"];
  if (!config.isArray()) return;
  if (config[0].isArray()) {
    r.AlarmConfigNum = int32_t(std::min(config.size(), 1024u));
    for (int i = 0; i < r.AlarmConfigNum; ++i) ReadNames(config[i], r.AlarmConfig[i]);
  } else if (config[0].isObject()) {
    r.AlarmConfigNum = 1;
    ReadNames(config, r.AlarmConfig[0]);
  }
}

void Map(Fields f, NET_IN_REMOTEALARM_GETINSLOTS& r) { f("Channel", r.Channel, r.ChannelNum); }
static void Map(Fields f, NET_ALARMIN_SLOT_INFO& r) {
  f("Channel", r.Channel);
  f("Inputs", r.Inputs);
}
void Map(Fields f, NET_OUT_REMOTEALARM_GETINSLOTS& r) { f("InSlots", r.InSlots, r.InSlotsNum); }

void Map(Fields f, NET_ALARMIN_CHANNEL_LIST& r) { f("Channel", r.Channel, r.ChannelNum); }
static void Map(Fields f, NET_ALARMIN_STATE_INFO& r) {
  f("Channel", r.Channel);
  f("AlarmInState", r.AlarmInState);
}
void Map(Fields f, NET_ALARMIN_STATE_LIST& r) { f("States", r.States, r.StatesNum); }

}  // namespace Quorin
