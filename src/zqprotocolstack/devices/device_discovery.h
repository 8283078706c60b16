// Requests that let a device search its network for other devices, and notifications about the devices that it finds.
#pragma once
#include <vector>

#include "zqprotocolstack/request.h"

namespace Quorin {

struct NET_DISCOVERED_DEVICE {
  uint32_t dwSize;
  char szMachineName[32], szDeviceClass[32], szDeviceType[32], szSerialNo[32], szVersion[32], szMac[32];
  int32_t nVideoInputChannels, nRemoteVideoInputChannels, nVideoOutputChannels;
  int32_t nAlarmInputChannels, nAlarmOutputChannels, nAudioInputChannels;
  int32_t nPort;
  char szVendor[32];
  int32_t nInit;
  char szIPAddress[32], szSubnetMask[32], szDefaultGateway[32];
  Bool bDhcpEnable;
  char szIPv6Address[32], szIPv6DefaultGateway[32], szIPv6LinkLocalAddress[32];
  Bool bIPv6DhcpEnable;
  char szProtocol[32];
};
static_assert(sizeof(NET_DISCOVERED_DEVICE) == 492);
bool Map(Fields f, NET_DISCOVERED_DEVICE& r);

class CReqDeviceDiscoveryInstance : public Instance<"deviceDiscovery.factory.instance"> {
 public:
  void SetRequest(const RequestInfo& info, int32_t subClass) {
    SetRequestInfo(info);
    m_nSubClass = subClass;
  }
  int32_t m_nSubClass = 0;  // 0 "", 1 "Onvif", 2 "UPnP"; any other is not written

 protected:
  bool PacketParams(Json::Value& root) override;
};
struct CReqDeviceDiscoveryAttach : Order<"deviceDiscovery.attach", NoRecord, Proc::Session> {};
struct CReqDeviceDiscoveryStart : Request<"deviceDiscovery.start", One<"timeout">> {};
struct CReqDeviceDiscoveryStop : Order<"deviceDiscovery.stop"> {};
struct CReqDeviceDiscoveryDetach : Order<"deviceDiscovery.detach"> {};
struct CReqDeviceDiscoveryDestroy : Order<"deviceDiscovery.destroy"> {};

// Reads notifications. Each one adds its devices to m_lstDevices.
class CReqDeviceDiscoveryNotify : public IREQ {
 public:
  CReqDeviceDiscoveryNotify() : IREQ("client.notifyDeviceInfo") {}
  std::vector<NET_DISCOVERED_DEVICE> m_lstDevices;
  uint32_t m_nAnnounced = 0;  // the count of elements in the last notification, including null elements

 protected:
  bool ParseResult(const Json::Value& root) override;
};

}  // namespace Quorin
