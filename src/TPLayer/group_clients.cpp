#include "TPLayer/group_clients.h"

#include <net/if.h>
#include <netinet/in.h>

#include <algorithm>
#include <cerrno>

#include "TPLayer/address_texts.h"
#include "Utils/log.h"

namespace Quorin::DEV_IVIR {

int32_t TPBroadcast::Open(const char* broadcastIp, int32_t port) {
  if (Create(broadcastIp ? broadcastIp : "255.255.255.255", port)) {
    LOG(LogError, "Create udp socket failed");
    return -1;
  }
  if (const SocketRef socket = GetSocket()) {
    const int on = 1;
    if (const int result = setsockopt(socket->fd, SOL_SOCKET, SO_BROADCAST, &on, sizeof on))
      LOG(LogError, "set socket SO_BROADCAST failed, Local socket:%d, return %d, errno = %d", socket->fd, result,
          errno);
  }
  return StartReceiving() ? -1 : 1;
}

int32_t TPBroadcast::OpenWithLocal(const char* localIp, int32_t localPort, const char* broadcastIp, int32_t port) {
  SetLocalAddress(localIp, localPort);
  IPAddress local;
  if (!IPAddress::tryParse(m_szLocalIp, m_localPort, &local)) {
    LOG(LogError, "Local IP Parse failed, Local ip:%s, Local port:%d", m_szLocalIp, localPort);
    return -1;
  }
  if (local.family() != AF_INET) {
    LOG(LogError, "IPv6 not support broadcast");
    return -1;
  }
  return Open(broadcastIp, port);
}

int32_t TPBroadcast::CreateBroadcastSocket() { return CreateOnInterface(AF_INET, m_localPort) ? 0 : -1; }

int32_t TPMulticastClient::OpenWithLocal(const char* localIp, int32_t localPort, const char* groupIp,
                                         int32_t groupPort) {
  SetLocalAddress(localIp, localPort ? localPort : groupPort);
  return Open(groupIp, groupPort);
}

int32_t TPMulticastClient::Open(const char* groupIp, int32_t groupPort) {
  if (LogIfOpen()) return -1;
  IPAddress local;
  if (!IPAddress::tryParse(m_szLocalIp, m_localPort, &local)) {
    LOG(LogError, "Local IP Parse failed, Local ip:%s, Local port:%d", m_szLocalIp, ntohs(m_localPort));
    return -1;
  }
  SetPeerAddress(local.family() == AF_INET6 ? "FF02::B" : groupIp, groupPort);
  if (!IPAddress::tryParse(m_szPeerIp, m_nPeerPort, &m_pAddress)) {
    LOG(LogError, "Remote IP Parse failed, Remote ip:%s, Remote port:%d", m_szPeerIp, groupPort);
    return -1;
  }
  if (!CreateOnInterface(local.family(), m_localPort ? m_localPort : m_nPeerPort)) return -1;
  if (const SocketRef socket = GetSocket(); socket && !Join(socket->fd)) {
    CloseSocket(this);
    return -1;
  }
  return StartReceiving();
}

bool TPMulticastClient::Join(int fd) {
  const auto set = [fd](int level, int option, const char* name, const auto& value) {
    if (!setsockopt(fd, level, option, &value, sizeof value)) return true;
    LOG(LogError, "Set socket %s failed. Local socket:%d", name, fd);
    return false;
  };
  IPAddress local;
  IPAddress::tryParse(m_szLocalIp, m_localPort, &local);
  if (m_pAddress.family() == AF_INET6) {
    // If the address doesn't name its interface, look it up: with the index 0 the system would choose an interface.
    unsigned interface = unsigned(std::max(local.scopeId(), 0));
    char name[IFNAMSIZ];
    if (!interface && GetEthNameIPv6(m_szLocalIp, name, sizeof name)) interface = if_nametoindex(name);
    const ipv6_mreq group = {reinterpret_cast<const sockaddr_in6*>(m_pAddress.sockAddr())->sin6_addr, interface};
    return set(IPPROTO_IPV6, IPV6_JOIN_GROUP, "IPV6_JOIN_GROUP", group) &&
           set(IPPROTO_IPV6, IPV6_MULTICAST_HOPS, "IPV6_MULTICAST_HOPS", 8) &&
           set(IPPROTO_IPV6, IPV6_MULTICAST_LOOP, "IPV6_MULTICAST_LOOP", 0);
  }
  const in_addr interface = reinterpret_cast<const sockaddr_in*>(local.sockAddr())->sin_addr;
  const ip_mreq group = {reinterpret_cast<const sockaddr_in*>(m_pAddress.sockAddr())->sin_addr, interface};
  if (*m_szLocalIp) set(IPPROTO_IP, IP_MULTICAST_IF, "IP_MULTICAST_IF", interface);
  return set(IPPROTO_IP, IP_ADD_MEMBERSHIP, "IP_ADD_MEMBERSHIP", group) &&
         set(IPPROTO_IP, IP_MULTICAST_TTL, "IP_MULTICAST_TTL", 8) &&
         set(IPPROTO_IP, IP_MULTICAST_LOOP, "IP_MULTICAST_LOOP", 0);
}

}  // namespace Quorin::DEV_IVIR
