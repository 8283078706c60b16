/*
 * Follows media through RTP without a network: building and parsing a packet, cutting a block of
 * media into packets, and putting packets that arrive out of order back into frames. Order sends
 * each packet through its byte form, inserts it and then empties the queue, so an expected text
 * shows exactly what one arrival sets free. The last test covers a simpler list that orders single
 * packets and knows nothing of frames.
 */
#include "TPLayer/packet_order.h"
#include "TPLayer/rtp_transmitter.h"
#include "check.h"

using namespace Quorin::DEV_IVIR;

TEST(RtpPacket, HasAHeaderAndAPayload) {
  CRTPPacket packet(40);
  packet.SetPayloadType(96);
  packet.SetMarker(true);
  // The second type replaces 96 but must leave the marker bit alone: 0x80 | 8 gives the expected
  // 0x88.
  packet.SetPayloadType(8);
  packet.SetSequenceNumber(0x102);
  packet.SetTimestamp(0x3040506);
  packet.SetSSRC(0x708090a);
  packet.SetCSRCCount(1);
  packet.SetCSRC(0, 11);
  // The count is 1, so index 1 lies outside the list and 12 does not show up in the bytes.
  packet.SetCSRC(1, 12);
  EXPECT_EQ(Values(packet.GetExtensionProfile(), packet.GetExtensionLength()), "65535 0");
  packet.SetExtension(true);
  packet.SetExtensionProfile(13);
  packet.SetExtensionData("data", 4);
  EXPECT_TRUE(packet.SetPayload("load", 4));
  // The header, one CSRC, the extension's header and its data take 12 + 4 + 4 + 4 = 24 of the 40
  // bytes, which leaves 16 for a payload.
  EXPECT_FALSE(packet.SetPayload("too much for it", 17));
  const uint8_t expected[] = {0x91, 0x88, 1, 2,  3, 4, 5,   6,   7,   8,   9,   10,  0,   0,
                              0,    11,   0, 13, 0, 1, 'd', 'a', 't', 'a', 'l', 'o', 'a', 'd'};
  uint32_t length;
  const std::unique_ptr<uint8_t[]> bytes(packet.Detach(length));
  EXPECT_EQ(std::string(bytes.get(), bytes.get() + length), std::string(std::begin(expected), std::end(expected)));
  EXPECT_EQ(packet.GetLength(), 0);

  CRTPPacket other(28);
  EXPECT_FALSE(other.Assign(bytes.get(), 11));
  EXPECT_FALSE(other.Assign(bytes.get(), 29));
  ASSERT_TRUE(other.Assign(bytes.get(), 28));
  EXPECT_EQ(Values(other.GetVersion(), other.GetMarker(), other.GetPayloadType(), other.GetCSRC(0)), "2 1 8 11");
  EXPECT_EQ(Values(other.GetSequenceNumber(), other.GetTimestamp(), other.GetSSRC()), "258 50595078 117967114");
  EXPECT_EQ(std::string(other.GetPayload(), other.GetPayload() + other.GetPayloadLength()), "load");
  ASSERT_TRUE(other.Assign(bytes.get(), 14));  // which ends within its header
  EXPECT_EQ(other.GetPayloadLength(), 0);
}

TEST(RtpTransmitter, CutsMediaIntoPackets) {
  const std::string start("\0\0\0\1", 4);
  const auto cut = [](int32_t mode, int32_t type, const std::string& data) {
    CRTPTransmitter::Packets packets;
    std::string all =
        Values(CRTPTransmitter(nullptr, mode).Packetize(type, data.data(), int32_t(data.size()), packets));
    for (const auto& each : packets)
      all += "; " + Values(each->GetPayloadType(), each->GetMarker(), each->GetPayloadLength(), each->GetPayload()[0],
                           each->GetPayload()[1]);
    return all;
  };
  const std::string large(3000, 'e');  // a unit of type 5
  EXPECT_EQ(cut(0, 1, large), "0; 8 0 1400 101 101; 8 0 1400 101 101; 8 1 200 101 101");
  EXPECT_EQ(cut(1, 0, large.substr(0, 1400)), "0; 96 1 1400 101 101");
  EXPECT_EQ(cut(0, 0, start + large.substr(0, 1400)), "0; 96 1 1400 101 101");
  // The unit's first byte, 0x65, is split into 124 (0x60 | 28) and a byte that holds type 5, plus
  // 0x80 in the first fragment or 0x40 in the last. A packet has room for 1398 of the remaining
  // 1400 bytes, so the last one has 2 + 2 = 4.
  EXPECT_EQ(cut(0, 0, start + large.substr(0, 1401)), "0; 96 0 1400 124 133; 96 1 4 124 69");
  EXPECT_EQ(cut(0, 0, start + large), "0; 96 0 1400 124 133; 96 0 1400 124 5; 96 1 205 124 69");
  EXPECT_EQ(cut(0, 0, large), "-1");
  EXPECT_EQ(cut(1, 0, ""), "0");
}

namespace {

// Inserts a packet, and returns the descriptions of all packets that Pop returns then.
struct Order {
  explicit Order(int32_t mode) : packets(mode) {}
  std::string operator()(uint32_t number, uint32_t timestamp, const std::string& payload, bool marker = false,
                         uint8_t type = 96) {
    CRTPPacket* const packet = packets.GetFreePacket();
    if (!packet) return "none free";
    CRTPPacket sent(100);
    sent.SetSequenceNumber(uint16_t(number));
    sent.SetTimestamp(timestamp);
    sent.SetMarker(marker);
    sent.SetPayloadType(type);
    sent.SetPayload(payload.data(), int32_t(payload.size()));
    uint32_t length;
    const std::unique_ptr<uint8_t[]> bytes(sent.Detach(length));
    EXPECT_TRUE(packet->Assign(bytes.get(), int32_t(length)));
    // A refused packet still belongs to the caller and must go back, or the free ones would run
    // out.
    if (packets.Insert(packet) < 0) {
      packets.ReleasePacket(packet);
      return "refused";
    }
    std::string all;
    while (const RTPSortEntry* const each = packets.Pop()) {
      all += Values(each->sequence, each->frameIndex, each->framePackets, each->frameBytes, each->prefixLength) + "; ";
      packets.ReleasePacket(&each->packet);
    }
    return all;
  }
  CSortRTPPacket packets;
};

// The first three are fragments of a unit of type 5, told apart by 0x80 and 0x40 in their second
// byte; the last is a whole unit. A fragmented unit gets a prefix of 5 bytes, the start code and
// the rebuilt unit header, and a whole one just the 4 of the start code.
const std::string First = "\x7c\x85", Middle = "\x7c\x05", Last = "\x7c\x45", Single = "\x41";

}  // namespace

TEST(RtpOrder, PutsFramesTogether) {
  Order add(0);
  EXPECT_EQ(add(65534, 1, First + "a"), "");
  EXPECT_EQ(add(0, 1, Last + "ccc"), "");
  EXPECT_EQ(add(0, 1, Last + "ccc"), "refused");
  EXPECT_EQ(add(1, 2, Single), "");
  // The gap closes across the wrap from 65535 to 0. The frame has 5 + 1 + 2 + 3 = 11 bytes. Packet
  // 1 stays behind, since even a finished frame waits until a later one has begun.
  EXPECT_EQ(add(65535, 1, Middle + "bb"), "65534 0 3 11 5; 65535 1 3 11 0; 0 2 3 11 0; ");
  EXPECT_EQ(add(2, 3, Single), "1 0 1 5 4; ");
  EXPECT_EQ(add(1, 2, Single), "1 0 1 5 4; ");  // a sender that begins anew may use the same numbers again
  EXPECT_EQ(add(3, 3, ""), "refused");
  EXPECT_EQ(add(3, 3, "\x7c"), "refused");
}

TEST(RtpOrder, GivesUpFramesWithGaps) {
  Order add(0);
  EXPECT_EQ(add(1, 1, First), "");
  EXPECT_EQ(add(3, 1, Last), "");
  uint32_t i = 4;
  for (; i < 20; ++i) EXPECT_EQ(add(i, 2, Single), "") << i;
  EXPECT_EQ(add(i, 2, Single), "");  // the first frame is gone, and the second one may go on
  // Packets 4 to 20 make one frame, and 17 times 4 + 1 bytes is 85.
  EXPECT_EQ(add(i + 1, 3, Single).substr(0, 12), "4 0 17 85 4;");
  for (i = 0; i < 1000; ++i) EXPECT_EQ(add(100 + i, 4, Single).find("none free"), std::string::npos);

  // The queue for sound is full before 17 packets wait behind this frame, which has no marker.
  for (i = 0; i < 4; ++i) EXPECT_EQ(add(i, 1, "sound", false, 8), "");
  for (; i < 19; ++i) EXPECT_EQ(add(i, i, "sound", false, 8), "") << i;
  // This is the 20th packet. The frame of packets 0 to 3 is given up, and those after it, which
  // have timestamps of their own, come out as frames of one packet.
  EXPECT_EQ(add(i, i, "sound", false, 8).substr(0, 12), "4 0 1 5 0; 5");
}

TEST(RtpOrder, EndsOtherFramesAtTheirMarker) {
  Order add(1);
  EXPECT_EQ(add(40000, 1, "a"), "");
  EXPECT_EQ(add(40002, 2, "c", true), "");
  EXPECT_EQ(add(40001, 1, "b", true), "40000 0 2 2 0; 40001 1 2 2 0; ");
  EXPECT_EQ(add(1, 1, "sound", true, 8), "");
  EXPECT_EQ(add(2, 2, "sound", true, 8), "1 0 1 5 0; ");
  EXPECT_EQ(add(3, 3, "sound", false, 8), "2 0 1 5 0; ");  // many devices send it without markers
  EXPECT_EQ(add(4, 4, "sound", false, 8), "3 0 1 5 0; ");
  EXPECT_EQ(add(5, 5, "", false, 8), "refused");
}

TEST(RtpOrder, TakesLargeFrames) {
  Order add(0);
  EXPECT_EQ(add(0, 1, First), "");
  for (uint32_t i = 1; i < 999; ++i) EXPECT_EQ(add(i, 1, Middle), "") << i;
  EXPECT_EQ(add(999, 1, Last), "");
  // The fragments hold nothing after their two header bytes, so the 5 bytes of the frame are its
  // prefix alone.
  EXPECT_EQ(add(1000, 2, Single).substr(0, 12), "0 0 1000 5 5");
}

TEST(PacketOrder, ReleasesPacketsInOrder) {
  SortPacketList list;
  const auto add = [&](uint32_t sequence) {
    auto item = std::make_unique<SortPacketItem>();
    item->sequence = sequence;
    std::ostringstream all;
    all << InsertSortedPacket(std::move(item), list);
    while (const auto next = PopSortedPacket(list)) all << " " << next->sequence;
    return all.str();
  };
  EXPECT_EQ(add(65533), "1 65533");
  EXPECT_EQ(add(65535), "1");
  EXPECT_EQ(add(1), "1");
  EXPECT_EQ(add(1), "-1");
  // Number 0 is not waited for: 1 counts as the successor of 65535.
  EXPECT_EQ(add(65534), "0 65534 65535 1");
  EXPECT_EQ(add(65535), "0");  // too late
  for (uint32_t i = 3; i < 32; ++i) EXPECT_EQ(add(i), "1") << i;
  EXPECT_EQ(add(32), "1");
  // Packet 2 is still missing, but with 31 packets waiting the list goes on without it.
  EXPECT_EQ(add(33).substr(0, 7), "1 3 4 5");
}
