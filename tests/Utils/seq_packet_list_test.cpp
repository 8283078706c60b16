#include "Utils/seq_packet_list.h"

#include "check.h"

TEST(SeqNum16, BeginsAgainAfterTheLast) {
  const struct {
    uint32_t a, b, after, before, distance, sum, difference;
  } cases[] = {
      {5, 0xfff0, 1, 0, 21, 0xfff5, 21},
      {10, 3, 1, 0, 7, 13, 7},
      {0xe000, 0, 1, 0, 0xe000, 0xe000, 0xe000},
      {0xe001, 0, 0, 1, 0x1fff, 0xe001, 0xe001},
      {0xffff, 1, 0, 1, 2, 0, 0xfffe},
      {7, 7, 0, 0, 0, 14, 0},
      {0xffffffff, 5, 0, 1, 0, 0, 0},
  };
  for (const auto& c : cases) {
    EXPECT_EQ(Values(SeqNum16(c.a) > c.b, SeqNum16(c.a) < c.b, SeqNum16(c.a) <= c.b, SeqNum16(c.a) >= c.b),
              Values(c.after, c.before, !c.after, !c.before));
    if (c.a > 0xffff) continue;
    EXPECT_EQ(Values(SeqNum16::Distance(c.a, c.b), SeqNum16::Distance(c.b, c.a), SeqNum16::Add(c.a, c.b).Get(),
                     SeqNum16::Subtract(c.a, c.b).Get()),
              Values(c.distance, c.distance, c.sum, c.difference));
  }
  SeqNum16 seq;
  seq.Increment();
  EXPECT_EQ(seq.Get(), 0u);
  seq.Decrement();
  EXPECT_EQ(seq.Get(), 0xffffu);
  seq.Increment();
  EXPECT_EQ(seq.Get(), 0u);

  std::list<SeqNum16> runs;
  for (uint32_t n : {0xfffeu, 0xffffu, 0u, 5u, 0xffffffffu, 6u, 6u}) AppendSeqRun(runs, n);
  std::string all;
  for (SeqNum16 n : runs) all += std::to_string(n.Get()) + " ";
  EXPECT_EQ(all, "65534 0 5 6 6 6 ");
}

static std::unique_ptr<DataBlock> Packet(uint32_t seq) { return std::make_unique<DataBlock>("data", 4, seq); }

TEST(SeqPacketList, SortsPackets) {
  const struct {
    std::vector<uint32_t> arriving;
    std::string sorted;
    uint32_t highest;
  } cases[] = {{{10, 12, 11}, "10 11 12 ", 12},
               {{0xfffe, 1, 0xffff}, "65534 65535 1 ", 1},
               {{8, 9, 5}, "5 8 9 ", 9},
               {{}, "", ~0u}};
  for (const auto& c : cases) {
    CSeqPacketList list;
    for (uint32_t seq : c.arriving) EXPECT_TRUE(list.Insert(Packet(seq)));
    for (uint32_t seq : c.arriving) {
      auto again = Packet(seq);
      EXPECT_FALSE(list.Insert(std::move(again)));
      EXPECT_TRUE(again);  // still the caller's
    }
    EXPECT_EQ(list.GetSeq(), c.highest);
    EXPECT_EQ(list.Size(), c.arriving.size());
    std::string sorted;
    while (const auto packet = list.PopFront()) sorted += std::to_string(packet->seq.Get()) + " ";
    EXPECT_EQ(sorted, c.sorted);
  }
}

TEST(SeqPacketList, RefusesAndDrops) {
  CSeqPacketList list;
  EXPECT_FALSE(list.Insert(nullptr));
  EXPECT_FALSE(list.Insert(std::make_unique<DataBlock>("", 0, 1)));
  EXPECT_FALSE(list.Insert(Packet(0x10000)));
  for (uint32_t seq : {10, 11, 12}) list.Insert(Packet(seq));
  list.DropThrough({});
  EXPECT_EQ(list.Size(), 3u);
  list.DropThrough(11);
  EXPECT_EQ(Values(list.Size(), list.GetFrontSeq(), list.GetSeq()), "1 12 12");
  list.SetSeq(11);
  list.RaiseSeqAndDrop(20);
  EXPECT_EQ(Values(list.Size(), list.GetFrontSeq(), list.GetSeq()), "0 4294967295 20");
  EXPECT_TRUE(list.Insert(Packet(15)));
  list.Clear();
  EXPECT_EQ(Values(list.Size(), list.GetSeq()), "0 4294967295");
}
