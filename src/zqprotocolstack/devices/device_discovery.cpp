#include "zqprotocolstack/devices/device_discovery.h"

#include "Json/value.h"

namespace Quorin {

bool Map(Fields f, NET_DISCOVERED_DEVICE& r) {
  if (f.reading() && f.isNull()) return false;
  f("MachineName", r.szMachineName);
  f("DeviceClass", r.szDeviceClass);
  f("DeviceType", r.szDeviceType);
  f("SerialNo", r.szSerialNo);
  f("Version", r.szVersion);
  f("Mac", r.szMac);
  f("VideoInputChannels", r.nVideoInputChannels);
  f("RemoteVideoInputChannels", r.nRemoteVideoInputChannels);
  f("VideoOutputChannels", r.nVideoOutputChannels);
  f("AlarmInputChannels", r.nAlarmInputChannels);
  f("AlarmOutputChannels", r.nAlarmOutputChannels);
  f("AudioInputChannels", r.nAudioInputChannels);
  f("Port", r.nPort);
  f("Vendor", r.szVendor);
  f("Init", r.nInit);
  const Fields ip = f["IPv4Address"], ipv6 = f["IPv6Address"];
  ip("IPAddress", r.szIPAddress);
  ip("SubnetMask", r.szSubnetMask);
  ip("DefaultGateway", r.szDefaultGateway);
  ip("DhcpEnable", r.bDhcpEnable);
  ipv6.wholeOrEmpty("IPAddress", r.szIPv6Address);
  ipv6.wholeOrEmpty("DefaultGateway", r.szIPv6DefaultGateway);
  ipv6.wholeOrEmpty("LinkLocalAddress", r.szIPv6LinkLocalAddress);
  ipv6("DhcpEnable", r.bIPv6DhcpEnable);
  f("Protocol", r.szProtocol);
  return true;
}

bool CReqDeviceDiscoveryInstance::PacketParams(Json::Value& root) {
  static const char* const names[] = {"", "Onvif", "UPnP"};
  if (m_nSubClass >= 0 && m_nSubClass < 3) root["subClassID"] = names[m_nSubClass];
  return true;
}

bool CReqDeviceDiscoveryNotify::ParseResult(const Json::Value& root) {
  if (std::strcmp(root["method"].asText(), m_pMethod) != 0) return false;
  const Json::Value& devices = root["params"]["deviceInfo"];
  if (devices.size() > Arena::Budget / sizeof(NET_DISCOVERED_DEVICE)) return false;
  m_nAnnounced = devices.size();
  const Context context{true};
  for (int i = 0; devices.isArray() && i < int(m_nAnnounced); ++i) {
    NET_DISCOVERED_DEVICE device = {};
    if (MapAny<NET_DISCOVERED_DEVICE>({devices[i], context}, &device)) m_lstDevices.push_back(device);
  }
  return true;
}

}  // namespace Quorin
