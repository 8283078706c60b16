#include "zqprotocolstack/records/remote_device.h"

#include "Texts/device_names.h"
#include "Utils/text.h"

namespace Quorin {

// Writes the name of the code. A code without a name, such as -1, is not written.
static void StoreProtocol(Fields f, int32_t code) {
  char name[64] = "";
  DeviceProtocolCodeToName(uint8_t(code), name, sizeof name);
  if (name[0]) f.store(name);
}

void MapDeviceProtocol(Fields f, int32_t& code) {
  if (f.writing()) {
    if (code < 100) f.name(code, RemoteProtocolNames);
    else StoreProtocol(f, code - 100);
    return;
  }
  code = CodeOf(f.asText(), RemoteProtocolNames);
  if (code >= 0) return;
  const int32_t other = DeviceProtocolNameToCode(f.asText());
  if (other || !StrCaseCompare(f.asText(), "Private")) code = 100 + other;
}

static void MapVendor(Fields f, int32_t& code) {
  constexpr const char* Own = "Tarvo";
  if (f.writing()) {
    if (code) StoreProtocol(f, code);
    else f.store(Own);
    return;
  }
  code = DeviceProtocolNameToCode(f.asText());
  if (!code && std::strcmp(f.asText(), Own) != 0) code = -1;
}

static void Map(Fields f, ZQRemoteDeviceVideoInput& r) {
  f("Enable", r.Enable);
  f("Name", r.Name);
  f("ControlID", r.ControlID);
  f("MainStreamUrl", r.MainStreamUrl);
  f("ExtraStreamUrl", r.ExtraStreamUrl);
  f("ServiceType", r.ServiceType, Names("AUTO,TCP,UDP,MCAST").from(-1).readUnknownAs(-2).omitUnnamed());
  f.orNull("OptionalMainUrls", r.OptionalMainUrls, r.OptionalMainUrlCount);
  f.orNull("OptionalExtraUrls", r.OptionalExtraUrls, r.OptionalExtraUrlCount);
}

void Map(Fields f, RemoteDeviceInfo& r) {
  f("Name", r.Name);
  f("Enable", r.Enable);
  f("Definition", r.Definition, Names("Standard,High").orMinusOne());
  MapDeviceProtocol(f["ProtocolType"], r.ProtocolType);
  f("VideoInputChannels", r.VideoInputChannels);
  f("AudioInputChannels", r.AudioInputChannels);
  f.unlessEmpty("Address", r.Address);
  f("Port", r.Port);
  f.unlessEmpty("UserName", r.UserName);
  f.unlessEmpty("Password", r.Password);
  f("DeviceClass", r.DeviceClass);
  f("DeviceType", r.DeviceType);
  f("HttpPort", r.HttpPort);
  f("RtspPort", r.RtspPort);
  f("MachineAddress", r.MachineAddress);
  f("SerialNo", r.SerialNo);
  f("VendorAbbr", r.VendorAbbr);
  MapVendor(f["Vendor"], r.Vendor);
  f("Hint", r.Hint, Names("Normal,Alarm").orMinusOne());
  if (f.reading() || r.VideoInputCount >= 0) f.orNull("VideoInputs", r.VideoInputs, r.VideoInputCount);
  f.unlessEmpty("Mac", r.Mac);
  if (f.reading() || r.HttpsPort) f("HttpsPort", r.HttpsPort);
  if (f.writing()) return;
  f("SoftwareVersion", r.SoftwareVersion);
  f("ActivationTime", r.ActivationTime);
}

}  // namespace Quorin
