#include "zqprotocolstack/split/sources.h"

#include <algorithm>

#include "config/media/split_mode.h"
#include "zqprotocolstack/records/remote_device_desc.h"

namespace Quorin {

static void Map(Fields f, NET_CASCADE_AUTH_INFO& r) {
  f("UserName", r.UserName);
  f("PassWord", r.PassWord);
  f("SerialNo", r.SerialNo);
}

static void WriteUrls(Fields f, char (&urls)[8][260], int32_t count) {
  if (count > 0) f.create();
  for (int32_t i = 0; i < std::min(count, 8); ++i)
    if (urls[i][0]) Map(f[i], urls[i]);
}

template <size_t N, size_t M>
static void WriteEither(Fields f, Json::Name key, bool usesText, char (&text)[N], char (&other)[M]) {
  if (usesText) f(key, text);
  else f(key, other);
}

static void WriteInput(Fields f, NET_SPLIT_SOURCE_INFO& r) {
  f("ServiceType", r.ServiceType, Names("TCP,UDP,MCAST,AUTO").writeUnnamedAs(3));
  WriteEither(f, "MainStreamUrl", r.HasLongUrls, r.LongMainStreamUrl, r.MainStreamUrl);
  WriteEither(f, "ExtraStreamUrl", r.HasLongUrls, r.LongExtraStreamUrl, r.ExtraStreamUrl);
  f("Name", r.ChannelName);
  f("Caption", r.Caption);
  const Fields encrypt = f["Encrypt"];
  encrypt("Level", r.EncryptLevel, EncryptLevelNames);
  encrypt("Algorithm", r.EncryptAlgorithm, EncryptAlgorithmNames);
  encrypt("Exchange", r.EncryptExchange, EncryptExchangeNames);
  encrypt("PSK", r.EncryptPSK);
  encrypt("Unvarnished", r.EncryptUnvarnished);
  WriteUrls(f["OptionalMainUrls"], r.OptionalMainUrls, r.OptionalMainUrlNum);
  WriteUrls(f["OptionalExtraUrls"], r.OptionalExtraUrls, r.OptionalExtraUrlNum);
}

static void WriteDevice(Fields f, NET_SPLIT_SOURCE_INFO& r) {
  if (r.Definition > 0) f("Definition", r.Definition, Names("Standard,High").writeUnnamedAs(0));
  MapDeviceProtocol(f["ProtocolType"], r.ProtocolType);
  WriteEither(f, "Address", r.Address[0], r.Address, r.IP);
  f("Port", r.Port);
  f("SerialNo", r.SerialNo);
  WriteEither(f, "UserName", r.UserName[0], r.UserName, r.ShortUserName);
  WriteEither(f, "Password", r.Password[0], r.Password, r.ShortPassword);
  WriteEither(f, "Name", r.Name[0], r.Name, r.IP);
  f("VideoInputChannels", r.VideoInputChannels);
  f("AudioInputChannels", r.AudioInputChannels);
  f["Enable"].store(true);
  if (r.HttpPort) f("HttpPort", r.HttpPort);
  if (r.RtspPort) f("RtspPort", r.RtspPort);
  f.unlessEmpty("DeviceClass", r.DeviceClass);
  f.unlessEmpty("DeviceType", r.DeviceType);
  if (r.VideoChannel >= 0 && r.VideoChannel < MaxVideoInputs) WriteInput(f["VideoInputs"][r.VideoChannel], r);
  f("Hint", r.Hint, Names("Normal,Alarm").writeUnnamedAs(0));
}

void Map(Fields f, NET_SPLIT_SOURCE_INFO& r) {
  if (r.PushMode != 1 && !r.Device[0] && !r.Address[0] && !r.IP[0]) return f.create();
  f("Enable", r.Enable);
  if (r.PushMode == 1) {
    f["ConnectingMethod"].store(r.ServiceType == 1 ? "UDP-Push" : "TCP-Push");
    if (r.ServiceType <= 1) f("PushStream", r.PushStream, PushStreamNames.omitUnnamed());
    return;
  }
  f["Device"].create();
  f.unlessEmpty("Device", r.Device);
  f("VideoChannel", r.VideoChannel);
  f("VideoStream", r.VideoStream, SplitStreamNames);
  f("Interval", r.Interval);
  if (r.CascadeAuthenticator.UserName[0]) f("CascadeAuthenticator", r.CascadeAuthenticator);
  if (r.SRect[0] || r.SRect[1] || r.SRect[2] || r.SRect[3]) f.all("SRect", r.SRect);
  if (!r.Device[0]) WriteDevice(f["DeviceInfo"], r);
}

static void ReadDevice(Fields f, SplitSourceReply& r) {
  const char* name = f.asText();
  const bool isLocal = !*name || !std::strncmp(name, "Local", 5), isUnique = !std::strcmp(name, "Unique");
  r.DeviceKind = isUnique ? 2 : 1;
  if (isLocal) r.DeviceKind = 0;
  if (r.DeviceKind == 1 && std::strcmp(name, "Remote") != 0) Map(f, r.Device);
}

void Map(Fields f, SplitSourceReply& r) {
  r.HasDevice = f.has("Device") || f.has("DeviceInfo");
  f("Enable", r.Enable);
  f("MapChannel", r.MapChannel);
  f("VideoChannel", r.VideoChannel);
  f("VideoStream", r.VideoStream, SplitStreamNames);
  f("AudioChannel", r.AudioChannel);
  f("AudioStream", r.AudioStream, SplitStreamNames);
  f("RemoteChannel", r.RemoteChannel);
  f("UniqueChannel", r.UniqueChannel);
  ReadDevice(f["Device"], r);
  if (f.has("DeviceInfo")) {
    r.DeviceKind = 1;
    r.HasDeviceInfo = true;
    f("DeviceInfo", r.DeviceInfo);
    f("Device", r.DeviceInfo.ID);
  }
  f("CascadeAuthenticator", r.CascadeAuthenticator);
  f("ConnectingMethod", r.ConnectingMethod, "Pull,TCP-Push,UDP-Push");
  if (r.ConnectingMethod) f("PushStream", r.PushStream, PushStreamNames);
  f.strict("Interval", r.Interval);
  f.all("SRect", r.SRect);
}

}  // namespace Quorin
