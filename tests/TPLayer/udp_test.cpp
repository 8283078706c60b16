/*
 * Tests the UDP, multicast and broadcast clients, the helpers for address texts, and the whole way
 * of a frame from one RTP transmitter to another. The sockets use addresses of this machine and
 * are opened with port 0 where possible, so PortOf asks for the port before anyone sends to it.
 * Parts that need IPv6 are passed over where the machine lacks it.
 */
#include <fstream>

#include "TPLayer/address_texts.h"
#include "TPLayer/check_sockets.h"
#include "TPLayer/group_clients.h"
#include "TPLayer/rtp_transmitter.h"

namespace {

int32_t PortOf(TPObject& socket) {
  char ip[64] = "";
  int32_t port = 0;
  EXPECT_EQ(socket.GetLocalAddress(ip, sizeof ip, &port), 0);
  return port;
}

}  // namespace

TEST(UdpClient, AnswersTheFirstOneWhoSends) {
  Pool pool;
  for (const char* home : {Home, "::1"}) {
    Recorder events[3];
    TPUDPClient device(&pool, 2000, &events[0]), first(&pool, 2000, &events[1]), second(&pool, 2000, &events[2]);
    if (device.OpenWithLocal(home, 0, nullptr, 0)) continue;  // this machine has no such address
    const int32_t port = PortOf(device);
    // For port 0 the library picks a port from 10000 to 19999 instead of leaving the choice to the
    // system.
    EXPECT_TRUE(port >= 10000 && port < 20000) << port;
    ASSERT_EQ(first.Open(home, port), 0);
    EXPECT_EQ(first.Open(home, port), -1);
    ASSERT_EQ(second.Open(home, port), 0);
    EXPECT_EQ(first.Send(1, "one ", 4), 0);
    EXPECT_TRUE(events[0].Receives("one "));
    EXPECT_EQ(second.Send(-1, "two", 3), 0);
    EXPECT_TRUE(events[0].Receives("one two"));
    EXPECT_EQ(device.Send(7, "answer", 6), 0);
    EXPECT_TRUE(events[1].Receives("answer"));
    // The first sender became the peer of device, so the answer does not go to second, although
    // that one sent last. The send with id -1 is not reported either, which leaves both values of
    // second empty.
    EXPECT_EQ(Values(events[0].sent, events[1].sent, events[2].sent, events[2].received), "7  1   ");
    device.Close();
    EXPECT_EQ(device.Send(1, "x", 1), -1);
  }
}

TEST(UdpClient, LooksNamesUpOnce) {
  struct Client : TPUDPClient {
    using TPUDPClient::m_szPeerIp, TPUDPClient::TPUDPClient;
  };
  Pool pool;
  Client client(&pool, 2000, nullptr);
  ASSERT_EQ(client.Open("localhost", 9), 0);
  // getIpVersion gives 0 for a text that is no address, so the name has been replaced by the
  // address it stands for.
  EXPECT_NE(IPAddress::getIpVersion(client.m_szPeerIp, 0), 0) << client.m_szPeerIp;
}

TEST(UdpClient, KeepsWhatTheListenerCannotUseYet) {
  Pool pool;
  Recorder events;
  // The first datagram is kept whole; the second call gets 3 + 3 = 6 bytes, which are used up
  // together.
  events.onData = [](char*, int32_t length) { return length < 6 ? length : 0; };
  TPUDPClient device(&pool, 2000, &events), client(&pool, 2000, nullptr);
  ASSERT_EQ(device.OpenWithLocal(Home, 0, nullptr, 0), 0);
  ASSERT_EQ(client.Open(Home, PortOf(device)), 0);
  EXPECT_EQ(client.Send(1, "abc", 3), 0);
  EXPECT_EQ(client.Send(1, "def", 3), 0);
  EXPECT_TRUE(events.Receives("abcdef"));
  EXPECT_EQ(client.Send(1, std::string(70000, 'x').data(), 70000), -1);
}

TEST(GroupClients, ReceiveWhatIsSentToTheirGroup) {
  Pool pool;
  Recorder events;
  TPMulticastClient member(&pool, 2000, &events);
  ASSERT_EQ(member.OpenWithLocal(Home, 0, "239.1.2.3", 0), 0);
  const int fd = socket(AF_INET, SOCK_DGRAM, 0);
  IPAddress home, group;
  ASSERT_TRUE(IPAddress::tryParse(Home, 0, &home));
  // Bound to the loopback address, the socket sends to the group through that interface, which is
  // where the member has joined.
  EXPECT_EQ(bind(fd, home.sockAddr(), socklen_t(home.sockAddrLen())), 0);
  // The port is passed in network byte order, while PortOf gives it in that of the host.
  ASSERT_TRUE(IPAddress::tryParse("239.1.2.3", htons(uint16_t(PortOf(member))), &group));
  EXPECT_EQ(sendto(fd, "all", 3, 0, group.sockAddr(), socklen_t(group.sockAddrLen())), 3);
  close(fd);
  EXPECT_TRUE(events.Receives("all"));
  EXPECT_EQ(member.Open("239.1.2.3", 0), -1);

  TPBroadcast broadcast(&events, &pool);
  // IPv6 has no broadcast.
  EXPECT_EQ(broadcast.OpenWithLocal("::1", 0, nullptr, 9), -1);
  EXPECT_EQ(broadcast.OpenWithLocal(Home, 0, "127.255.255.255", 9), 1);
  EXPECT_EQ(broadcast.Send(1, "all", 3), 0);
}

TEST(GroupClients, JoinOnTheInterfaceOfTheirAddress) {
  Pool pool;
  TPMulticastClient member(&pool, 2000, nullptr);
  if (member.OpenWithLocal("::1", 0, "", 9000)) GTEST_SKIP() << "this machine has no such address";
  // Linux lists the groups of each interface here, with addresses written as 32 hex digits.
  std::ifstream memberships("/proc/net/igmp6");
  bool joined = false;
  for (std::string line; std::getline(memberships, line);)
    joined |= line.find(" lo ") != line.npos && line.find(" ff02000000000000000000000000000b ") != line.npos;
  EXPECT_TRUE(joined);
}

TEST(AddressTexts, NameInterfacesAndHosts) {
  char name[16] = "", host[] = "fe80::1%eth0", text[64];
  EXPECT_EQ(GetEthName(Home, name, sizeof name), 1);
  EXPECT_STREQ(name, "lo");
  EXPECT_EQ(GetEthName("1.2.3.4", name, sizeof name), 0);
  StripScopeId(host, sizeof host);
  EXPECT_STREQ(host, "fe80::1");
  const uint8_t bytes[] = {192, 168, 1, 200};
  uint32_t length = 63;
  // A size of 63 is refused, although the text needs just 14 bytes.
  EXPECT_EQ(FormatIPv4(bytes, text, &length), nullptr);
  length = 64;
  EXPECT_STREQ(FormatIPv4(bytes, text, &length), "192.168.1.200");
}

TEST(RtpTransmitter, CarriesFrames) {
  struct Frames {
    static void Add(const CRTPPacket*, int32_t isAudio, int32_t isNonIdr, int32_t bytes, int32_t packets, int32_t index,
                    const uint8_t* prefix, int32_t prefixLength, const uint8_t* payload, int32_t length, void* frames,
                    void*) {
      auto& self = *static_cast<Frames*>(frames);
      self.monitor.Change([&] {
        // The prefix brings back the start code and, for fragments, the unit header, so prefixes
        // and payloads together give the unit as it was.
        self.data.append(prefix, prefix + prefixLength).append(payload, payload + length);
        if (index + 1 == packets) self.list += Values(isAudio, isNonIdr, bytes, packets) + "; ";
      });
    }
    Monitor monitor;
    std::string data, list;
  } frames;
  Pool pool;
  CRTPTransmitter from(&pool, 0), to(&pool, 0);
  to.SetCallback(Frames::Add, &frames, nullptr);
  for (int i = 0; i < 1100; ++i) to.OnData(nullptr, 0, std::string(12, '\x80').data(), 12);  // ignored without a socket
  ASSERT_EQ(to.Start(Home, 0, nullptr, 0), 0);
  ASSERT_EQ(from.Start(Home, 0, Home, PortOf(to)), 0);

  // The 4000 bytes after the first unit's header go out 1398 at a time, so it takes three packets,
  // numbered 65534, 65535 and 0. A frame is handed over once a later one has begun, so the third
  // unit, a bare header, pushes out the second.
  const std::string units[] = {std::string("\0\0\0\1\x65", 5) + std::string(4000, 'i'),
                               std::string("\0\0\0\1\x41", 5) + std::string(100, 'p'), std::string("\0\0\0\1\x41", 5)};
  uint16_t number = 65534;
  uint32_t timestamp = 0;
  for (const std::string& unit : units) {
    CRTPTransmitter::Packets packets;
    EXPECT_EQ(from.Packetize(0, unit.data(), int32_t(unit.size()), packets), 0);
    // Packets with the same timestamp belong to one frame, so each unit gets its own.
    ++timestamp;
    for (const auto& each : packets) {
      each->SetSequenceNumber(number++);
      each->SetTimestamp(timestamp);
      uint32_t length;
      const std::unique_ptr<uint8_t[]> bytes(each->Detach(length));
      EXPECT_EQ(from.Send(1, reinterpret_cast<const char*>(bytes.get()), int32_t(length)), 0);
    }
  }
  EXPECT_TRUE(frames.monitor.Await([&] { return frames.data.size() >= units[0].size() + units[1].size(); }));
  EXPECT_TRUE(frames.data == units[0] + units[1]);  // the last frame may still be incomplete
  EXPECT_EQ(frames.list, "0 0 4005 3; 0 1 105 1; ");
}
