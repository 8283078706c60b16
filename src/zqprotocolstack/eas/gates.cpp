#include "zqprotocolstack/eas/gates.h"

#include "Utils/log.h"
#include "zqprotocolstack/alarm/arming.h"

namespace Quorin {

static void Map(Fields f, NET_EAS_DETECT_CHANNEL_INFO& r) {
  f("Name", r.szName);
  f("DetectChannel", r.nDetectChannel);
  f("DetectChannelState", r.nDetectChannelState);
}
static void Map(Fields f, NET_EAS_DEVICE_CHANNEL_INFO& r) {
  f("DeviceChannel", r.nDeviceChannel);
  f("ChannelState", r.nChannelState);
  f("Name", r.szName);
  f("SN", r.szSN);
  f("DetectChannelInfo", r.stuDetectChannel, r.nDetectChannelNum);
}
void Map(Fields f, NET_CB_EAS_DEVICE_CHANNEL_INFO& r) { f("Info", r.stuInfo, r.nInfoNum); }
void Map(Fields f, NET_OUT_GET_EAS_DEVICE_CHANNEL_INFO& r) { f("Info", r.stuInfo, r.nInfoNum); }

static void MapAlarms(Fields f, EasAlarms& r, uint32_t& count, uint32_t& strength) {
  f("DeviceChannel", r.nDeviceChannel);
  f("Type", r.szType);
  const Fields data = f["AlarmData"];
  data("FalseAlarmCount", r.nFalseAlarmCount, r.nFalseAlarmCountNum);
  data("AlarmCount", count);
  data("AlarmSignalStrength", strength);
}
static void Map(Fields f, NET_EAS_ALARM_INFO_NOTIFY& r) {
  MapAlarms(f, r, r.nAlarmCount, r.nAlarmSignalStrength);
  f("AlarmChannel", r.nAlarmChannel);
}
void Map(Fields f, NET_CB_EAS_ALARM_INFO& r) { f("Info", r.stuInfo, r.nInfoNum); }
void Map(Fields f, NET_OUT_GET_EAS_ALARM_INFO& r) {
  const Fields info = f["Info"];
  const int32_t sent = info.isArray() ? int32_t(info.size()) : 0;
  r.nInfoNum = sent < 64 ? sent : 64;
  for (int i = 0; i < r.nInfoNum; ++i) MapAlarms(info[i], r.stuInfo[i], r.nAlarmCount[i], r.nAlarmSignalStrength[i]);
}

void Map(Fields f, NET_IN_EAS_ALARM_TEST& r) { f("Info", r.pstuChannels, r.nChannelNum); }

static void Map(Fields f, NET_EAS_ORIGINAL_DATA_CHANNEL& r) {
  f("DeviceChannel", r.nDeviceChannel);
  f("DetectChannel", r.nDetectChannel);
}
void Map(Fields f, NET_IN_GET_EAS_CHANNEL_ORIGINAL_DATA& r) { f("Info", r.pstuChannels, r.nChannelNum); }
static void Map(Fields f, NET_EAS_ORIGINAL_DATA& r) {
  f("Data", r.nData, r.nDataNum);
  f("UpperLimit", r.nUpperLimit);
  f("LowerLimit", r.nLowerLimit);
}
static void Map(Fields f, NET_EAS_CHANNEL_ORIGINAL_DATA& r) {
  f("DeviceChannel", r.nDeviceChannel);
  f("DetectChannel", r.nDetectChannel);
  ReadCounted(f["OriginalData"], &r.stuOriginalData[0], 64, r.nOriginalDataNum);
}
bool Map(Fields f, NET_OUT_GET_EAS_CHANNEL_ORIGINAL_DATA& r) {
  f.preserve(r.nEASChannelOriDataNum, r.pstuEASChannelOriData);
  if (!r.nEASChannelOriDataNum || !r.pstuEASChannelOriData) {
    LOG(LogInfo, "nEASChannelOriDataNum == 0 or pstuEASChannelOriData is NULL");
    return false;
  }
  ReadCounted(f["Info"], r.pstuEASChannelOriData, r.nEASChannelOriDataNum, r.nRetEASChannelOriDataNum);
  return true;
}

void Map(Fields f, NET_OUT_GET_EAS_CAPS& r) { f("SupportEASManager", r.bSupportEASManager); }

static void Map(Fields f, NET_EAS_DEVICE_CAPS& r) {
  f("DeviceChannel", r.nDeviceChannel);
  const Fields caps = f["Caps"];
  caps("SupportLedColor", r.bSupportLedColor);
  const Fields sound = caps["SoundCaps"];
  sound("ToneNum", r.nToneNum);
  sound("VolumeMin", r.nVolumeMin);
  sound("VolumeMax", r.nVolumeMax);
}
static void Map(Fields f, NET_EAS_ALARM_INFO_CAPS& r) {
  f["Caps"]("AlarmInfoCaps", r.emAlarmInfoCaps, r.nAlarmInfoCapsNum, ",All,FalseAlarm,AlarmCount,AlarmSignalStrength");
}
void Map(Fields f, NET_OUT_GET_EAS_DEVICE_CAPS& r) {
  f("Info", r.stuCaps, r.nInfoNum);
  f("Info", r.stuAlarmInfoCaps, r.nInfoNum);
}

static void Map(Fields f, NET_EAS_SYSTEM_STATUS& r) {
  f("DeviceChannel", r.nDeviceChannel);
  f("PowerFrequency", r.nPowerFrequency);
  f("PowerVoltage", r.nPowerVoltage);
}
void Map(Fields f, NET_OUT_GET_EAS_SYSTEM_STATUS& r) { f("Info", r.stuInfo, r.nInfoNum); }

}  // namespace Quorin
