/*
 * Checks two containers by calling them directly: a pool of equal blocks whose flags tell when it
 * has become full or empty, and a table that keeps pointers under chosen numbers, with extra bytes
 * for each if wanted.
 */
#include "TPLayer/block_pool.h"
#include "TPLayer/slot_table.h"
#include "check.h"

using namespace Quorin::DEV_IVIR;

TEST(FixedBlockPool, TellsWhenItIsFullOrEmpty) {
  FixedBlockPool pool;
  bool full, wasFull, nowEmpty;
  EXPECT_EQ(pool.Alloc(full), nullptr);
  EXPECT_FALSE(pool.Init(8, 0));
  ASSERT_TRUE(pool.Init(8, 2));
  void* const first = pool.Alloc(full);
  EXPECT_FALSE(full);
  void* const second = pool.Alloc(full);
  EXPECT_TRUE(full);
  EXPECT_EQ(static_cast<char*>(second) - static_cast<char*>(first), 8);
  EXPECT_EQ(pool.Alloc(full), nullptr);
  // One byte past the start is no block boundary, so the pool refuses it and both blocks stay in
  // use.
  EXPECT_FALSE(pool.Free(static_cast<char*>(first) + 1, wasFull, nowEmpty));
  EXPECT_TRUE(pool.Free(first, wasFull, nowEmpty));
  EXPECT_EQ(Values(wasFull, nowEmpty), "1 0");
  EXPECT_FALSE(pool.Free(first, wasFull, nowEmpty));
  EXPECT_TRUE(pool.Free(second, wasFull, nowEmpty));
  EXPECT_EQ(Values(wasFull, nowEmpty), "0 1");
}

TEST(SlotTable, KeepsPointersUnderNumbers) {
  int data;
  SlotTable table(4), plain(0);
  EXPECT_EQ(table.Insert(100, &data), 0);
  // Refused are a negative index, one that is taken and one that is too large.
  for (const int32_t index : {-1, 100, 5000001}) EXPECT_EQ(table.Insert(index, &data), -1) << index;
  EXPECT_EQ(table.Insert(5, nullptr), -1);
  EXPECT_EQ(table.GetData(100), &data);
  EXPECT_EQ(table.GetData(99), nullptr);
  EXPECT_EQ(*static_cast<int32_t*>(table.GetPayload(100)), 0);
  EXPECT_EQ(table.Remove(100), 0);
  EXPECT_EQ(table.Remove(100), -1);
  EXPECT_EQ(plain.Insert(0, &data), 0);
  EXPECT_EQ(plain.GetPayload(0), nullptr);
}
