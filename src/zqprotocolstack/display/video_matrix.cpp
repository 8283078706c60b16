#include "zqprotocolstack/display/video_matrix.h"

#include "Mapping/mask.h"
#include "config/media/split_mode.h"

namespace Quorin {

bool Map(Fields f, MatrixSwitchInput& r) {
  const Fields action = f["action"];
  MapSplitMode(action["mode"], r.mode);
  action.orNull("out", r.out, r.outCount);
  action.orNull("in", r.in, r.inCount);
  return r.out && r.in;
}
bool Map(Fields f, MatrixSwitchNameInput& r) {
  f["name"].store(r.name);
  return r.name && r.name[0];
}

static constexpr Names SignalNames = ",CVBS,VGA,DVI,HDMI,SDI";

// Reads the members that both records of a card have.
template <class Card> static void ReadCard(Fields f, Card& r) {
  f("Interface", r.Interface);
  f("VideoInputChannels", r.VideoInputChannels);
  f.all("VideoInputChannelsRange", r.VideoInputChannelsRange);
  f("AudioInputChannels", r.AudioInputChannels);
  f.all("AudioInputChannelsRange", r.AudioInputChannelsRange);
  f("VideoOutputChannels", r.VideoOutputChannels);
  f.all("VideoOutputChannelsRange", r.VideoOutputChannelsRange);
  f("AudioOutputChannels", r.AudioOutputChannels);
  f.all("AudioOutputChannelsRange", r.AudioOutputChannelsRange);
  f("VideoEncodeChannels", r.VideoEncodeChannels);
  f.all("VideoEncodeChannelsRange", r.VideoEncodeChannelsRange);
  f("AudioEncodeChannels", r.AudioEncodeChannels);
  f.all("AudioEncodeChannelsRange", r.AudioEncodeChannelsRange);
  f("VideoDecodeChannels", r.VideoDecodeChannels);
  f.all("VideoDecodeChannelsRange", r.VideoDecodeChannelsRange);
  f("AudioDecodeChannels", r.AudioDecodeChannels);
  f.all("AudioDecodeChannelsRange", r.AudioDecodeChannelsRange);
  f("VideoAnalyseChannels", r.VideoAnalyseChannels);
  f.all("VideoAnalyseChannelsRange", r.VideoAnalyseChannelsRange);
  f("AlarmInputChannels", r.AlarmInputChannels);
  f.all("AlarmInputChannelsRange", r.AlarmInputChannelsRange);
  f("AlarmOutputChannels", r.AlarmOutputChannels);
  f.all("AlarmOutputChannelsRange", r.AlarmOutputChannelsRange);
  f("CascadeChannels", r.CascadeChannels);
  f("CascadeChannelBitrate", r.CascadeChannelBitrate);
  f("Address", r.Address);
  f("Port", r.Port);
  f("Mac", r.Mac);
  f("CommPorts", r.CommPorts);
  f.all("CommChannelsRange", r.CommChannelsRange);
  f("Version", r.Version);
  f("BuildTime", r.BuildTime);
  f("BiosVersion", r.BiosVersion);
  f("MonitorWallEchoDisplayChannels", r.MonitorWallEchoDisplayChannels);
  f("MonitorWallEchoDisplayChannelsEnum", r.MonitorWallEchoDisplayChannelsEnum,
    r.MonitorWallEchoDisplayChannelsEnumNum);
  f("VideoOutputChannelsEnum", r.VideoOutputChannelsEnum, r.VideoOutputChannelsEnumNum);
}

void Map(Fields f, MatrixCardInfo& r) {
  ReadCard(f, r);
  uint32_t main;
  MapMask(f["Type"], r.Type, "Input,Output,Encode,Decode,Cascade,Intelligent,Alarm,Raid,NetDecode,NetEncode");
  MapMask(f["Type"], main, "Main");
  r.Type |= main << 28;
  r.present = !f.isNull();
  f("Definition", r.Definition, Names("Standard,High"));
  f("Status", r.Status, CardStatusNames);
}

bool CReqMatrixGetCardInfo::PacketParams(Json::Value& root) {
  m_stuInfo.object = 0;
  return m_stuIn.value >= 0 && Request::PacketParams(root);
}

void Map(Fields f, MatrixCardPhysicalInfo& r) {
  ReadCard(f, r);
  f("Host", r.Host);
  f("Card", r.Card);
  f("Type", r.Type, r.TypeNum, CardKindNames);
  f("Definition", r.Definition);
  f("VideoInputInterfaceType", r.VideoInputInterfaceType, r.VideoInputInterfaceTypeNum, SignalNames);
  f("VideoOutputInterfaceType", r.VideoOutputInterfaceType, r.VideoOutputInterfaceTypeNum, SignalNames);
  f("Mask", r.Mask);
  f("Gateway", r.Gateway);
  f("Status", r.Status);
  f("Mode", r.Mode);
  f("AudioType", r.AudioType);
  f("ChipNum", r.ChipNum);
  f("MCUVersion", r.MCUVersion, r.MCUVersionNum);
  f("FPGAVersion", r.FPGAVersion, r.FPGAVersionNum);
}
void Map(Fields f, MatrixCardsInfoOutput& r) { f("info", r.records, r.count); }
void Map(Fields f, MatrixCardPhysicalInfoInput& r) {
  f("host", r.host);
  f("card", r.card);
}
void Map(Fields f, MatrixCardPhysicalInfoOutput& r) { f("info", r.info); }

void Map(Fields f, MatrixDeviceDelay& r) {
  f("deviceID", r.deviceID);
  f("delay", r.delay);
}

}  // namespace Quorin
