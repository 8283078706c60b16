#include "zqprotocolstack/logic_devices/device_channels.h"

#include "Json/value.h"

namespace Quorin {

void Map(Fields f, ChannelCountInfo& r) {
  f("MaxLocal", r.MaxLocal);
  f("CurLocal", r.CurLocal);
  f("MaxRemote", r.MaxRemote);
  f("CurRemote", r.CurRemote);
  r.MaxTotal = int32_t(uint32_t(r.MaxLocal) + uint32_t(r.MaxRemote));
  r.CurTotal = int32_t(uint32_t(r.CurLocal) + uint32_t(r.CurRemote));
  f.ifPresent("MaxTotal", r.MaxTotal);
  f.ifPresent("CurTotal", r.CurTotal);
}

void Map(Fields f, VideoInputInfoQuery& r) { f("Type", r.Type, ",VideoInputBandWidthInfo"); }
bool Map(Fields f, VideoInputInfo& r) {
  const Fields info = f["VideoInputBandWidthInfo"];
  f.preserve(r.BandWidth);
  if (!r.BandWidth) return false;
  info("BandWidthLimit", r.BandWidth->BandWidthLimit);
  info("BandWidthLeft", r.BandWidth->BandWidthLeft);
  return true;
}

static void Map(Fields f, ActiveChannelItem& r) {
  f("Channel", r.Channel);
  f("Port", r.Port);
  f("Name", r.Name);
  f("SerialNo", r.SerialNo);
  f("Mac", r.Mac);
  f("Address", r.Address);
  f("ProtocolType", r.ProtocolType);
}
void Map(Fields f, ActiveChannelList& r) { f("Camera", r.Camera, r.CameraNum); }

static void Map(Fields f, EthBandSpeedInfo& r) {
  f("EthName", r.EthName);
  f("ReceivedBytes", r.ReceivedBytes);
  f("TransmittedBytes", r.TransmittedBytes);
}
void Map(Fields f, DeviceEthBandInfo& r) { f("BandSpeedInfo", r.BandSpeedInfo, r.count); }

void Map(Fields f, CameraSleepInput& r) {
  f("IsSleepAllowed", r.IsSleepAllowed);
  f("UniqueChannel", r.UniqueChannel);
}
void Map(Fields f, CameraWakeUpInput& r) { f("uniqueChannel", r.uniqueChannel); }

void Map(Fields f, CameraPasswordInput& r) {
  f("uniqueChannel", r.uniqueChannel);
  f("userName", r.userName);
  f("password", r.password);
  f("oldPassword", r.oldPassword);
}
void Map(Fields f, CameraPasswordOutput& r) {
  f.ifPresent("remainModifyTimes", r.remainModifyTimes);
  f.ifPresent("remainLockSeconds", r.remainLockSeconds);
}
bool CReqLogicDeviceManagerModifyPassword::ParseResult(const Json::Value& root) {
  const bool good = root["result"].asBool();
  m_stuOut = {sizeof m_stuOut, good ? 0 : uint32_t(ParseRpcError(root)), UINT32_MAX, UINT32_MAX};
  Read(root["error"]["detail"], m_stuOut);
  return good;
}

void Map(Fields f, MaxLocalChannels& r) { f["channelCountInfo"]("MaxLocal", r.MaxLocal); }
void Map(Fields f, ChannelKindQuery& r) { f("type", r.type, "All,Input,Output"); }
void Map(Fields f, ChannelKindInfo& r) {
  const Fields in = f["info"]["Input"], out = f["info"]["Output"];
  in("Thermography", r.Thermography, r.ThermographyNum);
  in("MultiPreview", r.MultiPreview, r.MultiPreviewNum);
  in("PIP", r.PIP, r.PIPNum);
  in("CompressPlay", r.CompressPlay, r.CompressPlayNum);
  in("SD", r.SD, r.SDNum);
  in("PTZ", r.PTZ, r.PTZNum);
  in("FuseRadar", r.FuseRadar, r.FuseRadarNum);
  in("PureRadar", r.PureRadar, r.PureRadarNum);
  out("VGA", r.VGA, r.VGANum);
  out("TV", r.TV, r.TVNum);
  in("SD", r.AllSD, r.AllSDNum);
  in("PTZ", r.AllPTZ, r.AllPTZNum);
  r.HasPTZ = r.HasAllPTZ = in.has("PTZ");
}

void Map(Fields f, ChannelKindList& r) {
  f("kind", r.kind);
  f("channel", r.channel, r.channelNum);
}

}  // namespace Quorin
