#include "zqprotocolstack/records/remote_device_desc.h"

#include <algorithm>

#include "Mapping/arena.h"
#include "Mapping/callers_array.h"
#include "Mapping/short_and_long.h"
#include "Utils/text.h"
#include "zqprotocolstack/records/remote_device.h"

namespace Quorin {

static void Map(Fields f, RemoteVideoInputDesc& r) {
  f("Enable", r.Enable);
  f("Name", r.Name);
  f("ControlID", r.ControlID);
  f("MainStreamUrl", r.MainStreamUrl);
  f("ExtraStreamUrl", r.ExtraStreamUrl);
  if (f.writing()) return;
  f("OptionalMainUrls", r.OptionalMainUrls, r.OptionalMainUrlNum);
  f("OptionalExtraUrls", r.OptionalExtraUrls, r.OptionalExtraUrlNum);
  f("Caption", r.Caption);
  f("ServiceType", r.ServiceType, Names(",TCP,UDP,MCAST,AUTO").orMinusOne());
  const Fields encrypt = f["Encrypt"];
  encrypt("level", r.EncryptLevel, EncryptLevelNames);
  encrypt("Algorithm", r.EncryptAlgorithm, EncryptAlgorithmNames);
  encrypt("Exchange", r.EncryptExchange, EncryptExchangeNames);
  encrypt("Unvarnished", r.EncryptUnvarnished);
  encrypt("PSK", r.EncryptPSK);
}

// Maps the user name and the password, each of which has a short and a long member, and the members of CredentialEx.
static void MapCredentials(Fields f, RemoteDeviceDesc& r) {
  RemoteDeviceCredentialEx* const more = r.CredentialEx;
  MapShortAndLong(f, "UserName", r.ShortUserName, r.UserName, r.UserName[0]);
  MapShortAndLong(f, "Password", r.ShortPassword, r.Password, r.Password[0]);
  if (!more) return;
  if (f.reading()) {
    more->HasPassword = f.has("Password");
    more->HasAddress = f.wasCut(r.Address);
  }
  if (more->HasPassword) f("Password", more->Password);
  if (more->HasAddress && !r.Address[0]) f.wholeOrEmpty("Address", more->Address);
}

void Map(Fields f, RemoteDeviceDesc& r) {
  f.preserve(r.VideoInputs, r.VideoInputCapacity, r.CredentialEx);
  f("Enable", r.Enable);
  f.wholeOrEmpty("Address", r.Address);
  MapCredentials(f, r);
  f("Port", r.Port);
  f("VideoInputChannels", r.VideoInputChannels);
  f("AudioInputChannels", r.AudioInputChannels);
  f("Definition", r.Definition, Names("Standard,High").orMinusOne());
  MapDeviceProtocol(f["ProtocolType"], r.ProtocolType);
  f("DeviceClass", r.DeviceClass);
  f("DeviceType", r.DeviceType);
  f("Name", r.Name);
  f("HttpPort", r.HttpPort);
  f("RtspPort", r.RtspPort);
  f("SerialNo", r.SerialNo);
  f("MachineAddress", r.MachineAddress);
  if (f.writing()) return f("VideoInputs", r.VideoInputs, r.VideoInputNum);
  f("VendorAbbr", r.VendorAbbr);
  f("SoftwareVersion", r.SoftwareVersion);
  f("ActivationTime", r.ActivationTime);
  if (r.VideoInputCapacity) f.callersArray("VideoInputs", r.VideoInputs, r.VideoInputCapacity, r.VideoInputNum);
  else f("VideoInputs", r.VideoInputs, r.VideoInputNum);
}

// Leaves `to` empty if the string doesn't fit: a cut address, user name or password is useless.
template <size_t N, size_t M> static void CopyWhole(const char (&from)[N], char (&to)[M]) {
  std::memset(to, 0, M);
  if (strnlen(from, N) < M) CopyText(from, to);
}

// Copies the members that have the same names in both records of a video input, except ServiceType: its codes differ.
template <class From, class To> static void CopyInput(const From& from, To& to) {
  to.Enable = from.Enable;
  CopyText(from.Name, to.Name);
  CopyText(from.ControlID, to.ControlID);
  CopyText(from.MainStreamUrl, to.MainStreamUrl);
  CopyText(from.ExtraStreamUrl, to.ExtraStreamUrl);
  std::memcpy(to.OptionalMainUrls, from.OptionalMainUrls, sizeof to.OptionalMainUrls);
  std::memcpy(to.OptionalExtraUrls, from.OptionalExtraUrls, sizeof to.OptionalExtraUrls);
}
// Copies the members that have the same names in both records of a device, except the address, the user name, the
// password and the video inputs, which need a conversion.
template <class From, class To> static void CopyDevice(const From& from, To& to) {
  to.Enable = from.Enable;
  to.Port = from.Port;
  to.Definition = from.Definition;
  to.ProtocolType = from.ProtocolType;
  CopyText(from.Name, to.Name);
  to.VideoInputChannels = from.VideoInputChannels;
  to.AudioInputChannels = from.AudioInputChannels;
  CopyText(from.DeviceClass, to.DeviceClass);
  CopyText(from.DeviceType, to.DeviceType);
  to.HttpPort = from.HttpPort;
  CopyText(from.MachineAddress, to.MachineAddress);
  CopyText(from.SerialNo, to.SerialNo);
  to.RtspPort = from.RtspPort;
  CopyText(from.VendorAbbr, to.VendorAbbr);
  CopyText(from.SoftwareVersion, to.SoftwareVersion);
  to.ActivationTime = from.ActivationTime;
  CopyText(from.Mac, to.Mac);
  to.HttpsPort = from.HttpsPort;
}

static void ConvertInput(const ZQRemoteDeviceVideoInput& from, RemoteVideoInputDesc& to) {
  CopyInput(from, to);
  to.OptionalMainUrlNum = from.OptionalMainUrlCount;
  to.OptionalExtraUrlNum = from.OptionalExtraUrlCount;
  to.ServiceType = from.ServiceType == -1 ? 4 : from.ServiceType + 1;
}
static void ConvertInput(const RemoteVideoInputDesc& from, ZQRemoteDeviceVideoInput& to) {
  CopyInput(from, to);
  to.OptionalMainUrlCount = from.OptionalMainUrlNum;
  to.OptionalExtraUrlCount = from.OptionalExtraUrlNum;
  to.ServiceType = from.ServiceType % 4 - 1;  // 0 and 4 become -1 (automatic), -1 becomes -2 (any other)
}

void ConvertRemoteDeviceToNet(const RemoteDeviceInfo& from, RemoteDeviceDesc& to) {
  CopyDevice(from, to);
  CopyWhole(from.Address, to.Address);
  CopyWhole(from.UserName, to.UserName);
  CopyWhole(from.Password, to.Password);
  CopyText(to.UserName, to.ShortUserName);
  CopyText(to.Password, to.ShortPassword);
  if (RemoteDeviceCredentialEx* more = to.CredentialEx) {
    more->HasPassword = more->HasAddress = true;
    CopyText(from.Password, more->Password);
    CopyText(from.Address, more->Address);
  }
  const bool hasInputs = from.VideoInputs && to.VideoInputs && from.VideoInputCount > 0;
  to.VideoInputNum = hasInputs ? std::min(uint32_t(from.VideoInputCount), uint32_t(to.VideoInputCapacity)) : 0;
  for (uint32_t i = 0; to.VideoInputs && i < to.VideoInputCapacity; ++i) {
    RemoteVideoInputDesc input = {};
    input.dwSize = sizeof input;
    if (i < to.VideoInputNum) ConvertInput(from.VideoInputs[i], input);
    CopyElement(LayoutOf<RemoteVideoInputDesc>, &input, to.VideoInputs, i);
  }
}

static bool IsBlank(const RemoteVideoInputDesc& r) {
  return !r.Enable.value && !r.Name[0] && !r.ControlID[0] && !r.MainStreamUrl[0] && !r.ExtraStreamUrl[0];
}

void ConvertRemoteDeviceFromNet(const RemoteDeviceDesc& from, RemoteDeviceInfo& to, Arena& arena) {
  const RemoteDeviceCredentialEx* more = from.CredentialEx;
  CopyDevice(from, to);
  CopyText(from.Address, to.Address);
  if (more && more->HasAddress) CopyText(more->Address, to.Address);
  if (from.UserName[0]) CopyText(from.UserName, to.UserName);
  else CopyText(from.ShortUserName, to.UserName);
  if (from.Password[0]) CopyText(from.Password, to.Password);
  else CopyText(from.ShortPassword, to.Password);
  if (more && more->HasPassword) CopyText(more->Password, to.Password);
  to.Vendor = to.Hint = to.VideoInputCount = -1;
  to.VideoInputs = nullptr;
  // If VideoInputNum is 0, blank inputs at the end of the caller's array are not counted.
  const uint32_t count = from.VideoInputNum ? from.VideoInputNum : from.VideoInputCapacity;
  if (!from.VideoInputs || !count) return;
  to.VideoInputs = static_cast<ZQRemoteDeviceVideoInput*>(arena.allocate(count * sizeof *to.VideoInputs));
  if (!to.VideoInputs) return;
  CallersArray<RemoteVideoInputDesc> inputs(from.VideoInputs);
  for (uint32_t i = 0; i < count; ++i) {
    const RemoteVideoInputDesc& input = inputs[i];
    ConvertInput(input, to.VideoInputs[i]);
    if (from.VideoInputNum || !IsBlank(input)) to.VideoInputCount = int32_t(i + 1);
  }
}

void MapTableEntry(Fields f, RemoteDeviceDesc& r) {
  RemoteDeviceInfo device = {};
  if (f.writing()) {
    Arena arena;
    ConvertRemoteDeviceFromNet(r, device, arena);
    return Map(f, device);
  }
  Map(f, device);
  r.dwSize = sizeof r;
  r.CredentialEx = static_cast<RemoteDeviceCredentialEx*>(f.allocateRecord(sizeof *r.CredentialEx));
  const uint32_t count = r.VideoInputCapacity = uint32_t(device.VideoInputCount);
  r.VideoInputs = nullptr;
  if (count) r.VideoInputs = static_cast<RemoteVideoInputDesc*>(f.allocate(count * sizeof *r.VideoInputs));
  for (uint32_t i = 0; r.VideoInputs && i < count; ++i) r.VideoInputs[i].dwSize = sizeof *r.VideoInputs;
  ConvertRemoteDeviceToNet(device, r);
  // Set the flags only for a password or an address that doesn't fit into the record itself.
  if (RemoteDeviceCredentialEx* const more = r.CredentialEx) {
    more->HasPassword = !r.Password[0] && more->Password[0];
    more->HasAddress = !r.Address[0] && more->Address[0];
  }
  r.VideoInputCapacity = 0;  // since VideoInputs isn't the caller's array
}

}  // namespace Quorin
