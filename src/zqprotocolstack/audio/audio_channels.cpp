#include "zqprotocolstack/audio/audio_channels.h"

#include "zqprotocolstack/records/remote_device_desc.h"

namespace Quorin {

void Map(Fields f, NET_OUT_AUDIO_CHANNEL_COUNT& r) { f("channels", r.nChannels); }
void Map(Fields f, NET_IN_SET_AUDIO_VOLUME& r) {
  f("Channel", r.nChannel);
  f("Volume", r.nVolume);
}
void Map(Fields f, NET_IN_SET_AUDIO_OUTPUT& r) {
  f("Channel", r.nChannel);
  f("Enable", r.bEnable);
}

constexpr Names SourceStreamNames = ",Main,Extra1,Extra2,Extra3,Auto,Preview,None";

void Map(Fields f, NET_IN_BIND_AUDIO_SOURCE_DEVICE_ID& r) {
  f("Channel", r.nChannel);
  const Fields source = f["Source"];
  source("VideoChannel", r.nVideoChannel);
  source("Device", r.szDevice);
  source("VideoStream", r.emVideoStream, SourceStreamNames);
}

static void Map(Fields f, NET_AUDIO_SOURCE_VIDEO_INPUT& r) {
  f("Name", r.szName);
  f("Caption", r.szCaption);
  f("ControlID", r.szControlID);
  f("MainStreamUrl", r.szMainStreamUrl);
  f("ExtraStreamUrl", r.szExtraStreamUrl);
  f("OptionalMainUrls", r.szOptionalMainUrls, r.nOptionalMainUrlsNum);
  f("OptionalExtraUrls", r.szOptionalExtraUrls, r.nOptionalExtraUrlsNum);
  f("ServiceType", r.emServiceType, ",TCP,UDP,MCAST,AUTO");
  const Fields encrypt = f["Encrypt"];
  encrypt("Level", r.emEncryptLevel, EncryptLevelNames);
  encrypt("Algorithm", r.emEncryptAlgorithm, EncryptAlgorithmNames);
  encrypt("PSK", r.szEncryptPSK);
  encrypt("Exchange", r.emEncryptExchange, EncryptExchangeNames);
  encrypt("Unvarnished", r.bEncryptUnvarnished);
}
static void Map(Fields f, NET_AUDIO_SOURCE_DEVICE_INFO& r) {
  f("Enable", r.bEnable);
  f("Definition", r.emDefinition, ",Standard,High");
  f("ProtocolType", r.emProtocolType, ",Tarvo,Tarvo2,Tarvo3,Private,General");
  f("Address", r.szAddress);
  f("UserName", r.szUserName);
  f("Password", r.szPassword);
  f("Name", r.szName);
  f("Port", r.nPort);
  f("VideoInputChannels", r.nVideoInputChannels);
  f("AudioInputChannels", r.nAudioInputChannels);
  f("HttpPort", r.nHttpPort);
  f("RtspPort", r.nRtspPort);
  f("DeviceClass", r.szDeviceClass);
  f("DeviceType", r.szDeviceType);
  f("Hint", r.szHint);
  f("VideoInputs", r.pstuVideoInputs, r.nVideoInputsNum);
}
void Map(Fields f, NET_IN_BIND_AUDIO_SOURCE_DEVICE& r) {
  f("Channel", r.nChannel);
  const Fields source = f["Source"];
  source("Enable", r.bEnable);
  source("VideoChannel", r.nVideoChannel);
  source("VideoStream", r.emVideoStream, SourceStreamNames);
  source("Interval", r.nInterval);
  source("DeviceInfo", r.stuDeviceInfo);
}

void Map(Fields f, NET_IN_CLEAR_AUDIO_SOURCE& r) {
  f("Channel", r.nChannel);
  f["Source"].create();
}

void devAudioOutput::Map(Fields f, NET_IN_AUDIO_OUTPUT_CAPS& r) { f("channel", r.nChannel); }
bool devAudioOutput::Map(Fields f, NET_OUT_AUDIO_OUTPUT_CAPS& r) {
  const Fields caps = f["caps"], type = caps["Type"];
  type("LineOut", r.nLineOut);
  type("Speaker", r.nSpeaker);
  return !caps.isNull();
}

void Map(Fields f, AudioInputCaps& r) {
  f["caps"]("Mic", r.Mic);
  f["caps"]("LineIn", r.LineIn);
}

}  // namespace Quorin
