#include "zqprotocolstack/things/iot_box.h"

#include "Json/value.h"
#include "Utils/log.h"

namespace Quorin {

static void Map(Fields f, NET_IOTBOX_TAG_FILTER& r) { f("TagName", r.TagName); }
template <class Tag> static void MapTag(Fields f, Tag& r) {
  f("TagName", r.TagName);
  f("Describe", r.Describe);
  f("Value", r.Value);
  f("Unity", r.Unity);
  f("ValueType", r.ValueType);
  f("AlarmValue", r.AlarmValue);
  f("QualityStamp", r.QualityStamp);
  f("AlarmName", r.AlarmName);
}
template <class Device> static void MapDevice(Fields f, Device& r) {
  f("DeviceName", r.DeviceName);
  f("DeviceStatusName", r.DeviceStatusName);
  f("DeviceStatusValue", r.DeviceStatusValue);
  f("DeviceControlName", r.DeviceControlName);
  f("DeviceControlValue", r.DeviceControlValue);
  f("Tags", r.Tags, r.TagsNum);
}
template <class Channel> static void MapChannel(Fields f, Channel& r) {
  f("ChannelName", r.ChannelName);
  f("ChannelStatusName", r.ChannelStatusName);
  f("ChannelStatusValue", r.ChannelStatusValue);
  f("ChannelControlName", r.ChannelControlName);
  f("ChannelControlValue", r.ChannelControlValue);
}

static void Map(Fields f, NET_IOTBOX_TAG_DATA& r) { MapTag(f, r); }

static void Map(Fields f, NET_IOTBOX_DEVICE_DATA& r) { MapDevice(f, r); }

static void Map(Fields f, NET_IOTBOX_CHANNEL_DATA& r) {
  MapChannel(f, r);
  f("Devices", r.Devices, r.DevicesNum);
}

void Map(Fields f, NET_IOTBOX_REALDATA& r) { f("Deviceinfo", r.Deviceinfo, r.DeviceinfoNum); }

static void Map(Fields f, NET_IOTBOX_TAG_DATA_EX& r) { MapTag(f, r); }

static void Map(Fields f, NET_IOTBOX_DEVICE_DATA_EX& r) { MapDevice(f, r); }

static void Map(Fields f, NET_IOTBOX_CHANNEL_DATA_EX& r) {
  MapChannel(f, r);
  f("Devices", r.Devices, r.DevicesNum);
}

void Map(Fields f, NET_IOTBOX_REALDATA_BY_COND& r) { f("Deviceinfo", r.Deviceinfo, r.DeviceinfoNum); }

void Map(Fields, NET_IN_ATTACH_IOTBOX_COMM&) {}

static void Map(Fields f, NET_IOTBOX_DEVICE_FILTER& r) {
  f("DeviceName", r.DeviceName);
  f("Tags", r.Tags, r.TagsNum);
}

static void Map(Fields f, NET_IOTBOX_CHANNEL_FILTER& r) {
  f("ChannelName", r.ChannelName);
  f("Devices", r.Devices, r.DevicesNum);
}

void Map(Fields f, NET_IN_ATTACH_IOTBOX_COMM_BY_COND& r) {
  f.orNull("filter", r.filter, r.filterNum);
  f("NotifyPeriod", r.NotifyPeriod);
}

static void Map(Fields f, NET_IOTBOX_CHANNEL_INFO& r) {
  MapChannel(f, r);
  f.callersArray("Devices", r.Devices, r.DevicesRoom, r.DevicesNum);
}

bool Map(Fields f, NET_OUT_FIND_IOTBOX_COMM_ALL& r) {
  for (NET_IOTBOX_CHANNEL_INFO& channel : r.Deviceinfo) f.preserve(channel.Devices, channel.DevicesRoom);
  f("Deviceinfo", r.Deviceinfo, r.DeviceinfoNum);
  for (int i = 0; i < r.DeviceinfoNum; ++i) {
    if (!r.Deviceinfo[i].Devices && f["Deviceinfo"][i]["Devices"].size()) {
      LOG(LogError, "pstuDevices is NULL!");
      return false;
    }
  }
  return true;
}

static void Map(Fields f, NET_IOTBOX_TAG_VALUE& r) {
  f("ChannelName", r.ChannelName);
  f("DeviceName", r.DeviceName);
  f("TagName", r.TagName);
  f("ValueType", r.ValueType);
  const Fields value = f["Value"];
  for (int type = 0; type < 5; ++type) value[type].create();
  if (r.ValueType == 1) Map(value[1], r.BoolValue);
  if (r.ValueType == 2) Map(value[2], r.RealValue);
  if (r.ValueType == 3) Map(value[3], r.IntValue);
  if (r.ValueType == 4) Map(value[4], r.TextValue);
}

void Map(Fields f, NET_IN_WRITE_IOTBOX_SENSOR_VALUE& r) { f("TagValues", r.TagValues, r.TagValuesNum); }

void Map(Fields f, NET_IN_GET_IOTBOX_HISTORY_DATA& r) {
  const Fields condition = f["condition"];
  condition("ChannelName", r.ChannelName);
  condition("DeviceName", r.DeviceName);
  condition("TagName", r.TagName);
  condition("StartTime", r.StartTime);
  condition("EndTime", r.EndTime);
  condition("TargetType", r.TargetType);
}

static void Map(Fields f, NET_IOTBOX_HISTORY_DATA& r) {
  f("SystemTime", r.SystemTime);
  f("MaxValueOccurTime", r.MaxValueOccurTime);
  f("MinValueOccurTime", r.MinValueOccurTime);
  f("MaxValue", r.MaxValue);
  f("MinValue", r.MinValue);
  f("AverageValue", r.AverageValue);
}

void Map(Fields f, NET_OUT_GET_IOTBOX_HISTORY_DATA& r) { f("data", r.data, r.dataNum); }

void Map(Fields, NET_IOTBOX_REALDATA_TEXT&) {}
bool CAttachIotboxCommEx::ReadNotice(const Json::Value& params) {
  m_arena.clear();
  const std::string text = params["Deviceinfo"].toStyledString();
  m_stuNotice.pszOutBuf = m_arena.copy(text.c_str());
  m_stuNotice.nLen = m_stuNotice.pszOutBuf ? int32_t(text.size()) : 0;
  return m_stuNotice.pszOutBuf != nullptr;
}

}  // namespace Quorin
