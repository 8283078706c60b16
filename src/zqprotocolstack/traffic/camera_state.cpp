#include "zqprotocolstack/traffic/camera_state.h"

#include <cstdlib>

#include "Json/value.h"

namespace Quorin {

static void Map(Fields f, NET_TRAFFIC_CAMERA_STORAGE_DETAIL& r) {
  f("TotalBytes", r.TotalBytes);
  f("UsedBytes", r.UsedBytes);
  f("IsError", r.IsError);
}
static void Map(Fields f, NET_TRAFFIC_CAMERA_STORAGE_INFO& r) {
  f("State", r.State, ",Error,Initializing,Success");
  f("Detail", r.Detail, r.DetailNum);
}

// Reads the number at the beginning of a string like "2048kbps".
static void ReadRate(Fields f, uint32_t& rate) {
  const char* text = f.asText();
  char* end;
  const unsigned long number = std::strtoul(text, &end, 10);
  if (end != text) rate = uint32_t(number);
}
static void Map(Fields f, NET_TRAFFIC_CAMERA_WORK_STATE& r) {
  f("Online", r.Online);
  f("Version", r.Version);
  f("Temperature", r.Temperature);
  f("Power", r.Power);
  f("CPUUsage", r.CPUUsage);
  f("StorageInfo", r.StorageInfo, r.StorageInfoNum);
  f("DeviceType", r.DeviceType);
  f["UpTime"]("Last", r.LastUpTime);
  f["UpTime"]("Total", r.TotalUpTime);
  f["MemoryInfo"]("total", r.TotalMemory);
  f["MemoryInfo"]("free", r.FreeMemory);
  const Fields net = f["NetResourceStat"];
  ReadRate(net["IPChanneIn"], r.NetResourceStat.IPChanneIn);
  ReadRate(net["NetRemain"], r.NetResourceStat.NetRemain);
  ReadRate(net["NetCapability"], r.NetResourceStat.NetCapability);
  ReadRate(net["RemotePreview"], r.NetResourceStat.RemotePreview);
  ReadRate(net["RemotePlayAndDownload"], r.NetResourceStat.RemotePlayAndDownload);
  ReadRate(net["RemoteSendRemain"], r.NetResourceStat.RemoteSendRemain);
  ReadRate(net["RemoteSendCapability"], r.NetResourceStat.RemoteSendCapability);
}

static void Map(Fields f, TrafficPeripheral& r) {
  f("SerialNo", r.SerialNo);
  f("Vendor", r.Vendor);
  f("Type", r.Type);
  f("Version", r.Version);
  f("MatchState", r.MatchState);
  f("WokingState", r.WokingState);
}
static void Map(Fields f, NET_TRAFFIC_DETECTOR_INFO& r) {
  Map(f, static_cast<TrafficPeripheral&>(r));
  f("Usage", r.Usage, r.UsageNum);
}
static void Map(Fields f, NET_TRAFFIC_LAMP_INFO& r) { Map(f, static_cast<TrafficPeripheral&>(r)); }
static void Map(Fields f, NET_TRAFFIC_ZQRS_LAMP_INFO& r) {
  Map(f, static_cast<TrafficPeripheral&>(r));
  f("Address", r.Address);
  f("WokingStateCode", r.WokingStateCode);
  f("Luminance", r.Luminance);
  f("Sensibility", r.Sensibility);
  f("Power", r.Power);
}

void Map(Fields f, NET_TRAFFIC_CAMERA_STATE_INFO& r) {
  f("Channel", r.Channel);
  const Fields camera = f["Camera"], attached = camera["Peripheral"];
  camera("WorkState", r.WorkState);
  attached("DetectorInfo", r.DetectorInfo, r.DetectorInfoNum);
  attached("StroboscopicLampInfo", r.StroboscopicLampInfo, r.StroboscopicLampInfoNum);
  attached("ZqrsStroboscopicLampInfo", r.ZqrsStroboscopicLampInfo, r.ZqrsStroboscopicLampInfoNum);
  attached("FlashLampInfo", r.FlashLampInfo, r.FlashLampInfoNum);
  attached("ZqrsFlashLampInfo", r.ZqrsFlashLampInfo, r.ZqrsFlashLampInfoNum);
  attached("ZqrsSteadyLampInfo", r.ZqrsSteadyLampInfo, r.ZqrsSteadyLampInfoNum);
}

void ParseTrafficCameraLocalState(const Json::Value& from, NET_TRAFFIC_CAMERA_STATE_INFO& r) {
  if (!from["Local"].isNull()) Read(from["Local"], r.WorkState);
}

}  // namespace Quorin
