#include "Utils/seq_packet_reorder.h"

#include "check.h"

static std::unique_ptr<DataBlock> Arriving(uint32_t seq) { return std::make_unique<DataBlock>("data", 4, seq); }

static std::string PopAll(CSeqPacketReorder& buffer) {
  std::string all;
  while (const auto packet = buffer.Pop()) all += std::to_string(packet->seq.Get()) + " ";
  return all;
}

TEST(SeqPacketReorder, HandsOutInOrder) {
  const struct {
    uint32_t accepted;
    std::vector<uint32_t> pushed;
    std::string popped;
  } cases[] = {
      {101, {103, 102}, "102 103 "}, {101, {104, 102}, "102 "},
      {0xffff, {1, 0}, "0 1 "},      {9, {11, 12, 20000}, "20000 "},  // too far ahead: the sequence begins again
      {9, {11, 12, 8203}, ""},                                        // as far ahead as allowed
  };
  for (const auto& c : cases) {
    CSeqPacketReorder buffer;
    EXPECT_TRUE(buffer.AcceptInOrder(c.accepted));
    for (uint32_t seq : c.pushed) EXPECT_TRUE(buffer.Push(Arriving(seq)));
    EXPECT_EQ(PopAll(buffer), c.popped);
  }
}

TEST(SeqPacketReorder, RefusesWhatIsLateOrThere) {
  CSeqPacketReorder buffer;
  EXPECT_FALSE(buffer.AcceptInOrder({}));
  EXPECT_TRUE(buffer.AcceptInOrder(100));
  EXPECT_TRUE(buffer.AcceptInOrder(101));
  EXPECT_FALSE(buffer.AcceptInOrder(103));
  EXPECT_TRUE(buffer.Push(Arriving(103)));
  for (uint32_t seq : {99, 103, 0x10000}) {
    auto packet = Arriving(seq);
    EXPECT_FALSE(buffer.Push(std::move(packet)));
    EXPECT_TRUE(packet);  // still the caller's
  }
  EXPECT_FALSE(buffer.Push(nullptr));
  EXPECT_TRUE(buffer.AcceptInOrder(102));
  EXPECT_EQ(PopAll(buffer), "103 ");
}

TEST(SeqPacketReorder, GivesUpMissingPackets) {
  CSeqPacketReorder buffer;
  buffer.AcceptInOrder(101);
  for (uint32_t seq = 103; seq < 132; ++seq) buffer.Push(Arriving(seq));
  EXPECT_EQ(PopAll(buffer), "");
  buffer.Push(Arriving(140));
  EXPECT_EQ(buffer.Pop()->seq.Get(), 103u);
  EXPECT_FALSE(buffer.Push(Arriving(102)));
  EXPECT_TRUE(buffer.AcceptInOrder(104));

  CSeqPacketReorder unordered;
  unordered.SetLimits({100, 0});
  EXPECT_EQ(PopAll(unordered), "");
  unordered.Push(Arriving(7));
  unordered.Push(Arriving(5));
  EXPECT_EQ(PopAll(unordered), "5 7 ");
}
