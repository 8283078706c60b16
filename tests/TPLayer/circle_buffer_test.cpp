/*
 * Drives a ring buffer and its allocator through wrapping, resizing and refused calls. Reads and
 * writes go through Take and Write, and the results are compared as text.
 */
#include "TPLayer/circle_buffer.h"

#include "check.h"

using Ring = ZQTools::simpleCircleBuffer;

static std::string Take(Ring& ring, int32_t length) {
  std::string bytes(20, 0);
  const int32_t count = ring.Read(bytes.data(), length);
  return Values(count, bytes.c_str());
}

TEST(CircleBuffer, GoesRound) {
  for (const bool plain : {false, true}) {
    Ring ring(8, plain);
    char byte = '-';
    // One of the 8 places stays free, so 7 bytes fit. Reading from the empty ring gives -1 and
    // leaves the byte at 45, the minus sign.
    EXPECT_EQ(Values(ring.GetCapacity(), ring.Peek(&byte, 1), ring.Read(&byte, 1), byte), "7 -1 -1 45");
    EXPECT_EQ(ring.Write("abcde", 5), 1);
    EXPECT_EQ(Take(ring, 4), "4 abcd");
    // Wraps round: with e left in place 4, fgh fills places 5 to 7 and ijk goes to the start.
    EXPECT_EQ(ring.Write("fghijk", 6), 1);
    EXPECT_EQ(Values(ring.GetDataLength(), ring.IsFull(), ring.Write("l", 1), ring.Write("l", -1)), "7 1 0 0");
    EXPECT_EQ(Values(ring.Peek(&byte, 1), byte), "1 101");
    EXPECT_EQ(Take(ring, 20), "7 efghijk");
    EXPECT_TRUE(ring.IsEmpty());
  }
}

TEST(CircleBuffer, ChangesItsSize) {
  Ring ring(8, true);
  ring.Write("12345", 5);
  Take(ring, 5);
  // The data wraps here as well, so Resize has to join both parts in order.
  ring.Write("abcdef", 6);
  EXPECT_FALSE(ring.Resize(1));
  EXPECT_TRUE(ring.Resize(16));
  EXPECT_EQ(Values(ring.GetDataLength(), ring.GetFreeSpace()), "6 9");
  // Shrinking below the length of the data keeps the oldest bytes, abcd of abcdef.
  EXPECT_TRUE(ring.Resize(4));
  EXPECT_EQ(Values(ring.GetDataLength(), ring.GetFreeSpace(), ring.IsFull()), "4 0 1");
  EXPECT_EQ(Take(ring, 20), "4 abcd");
  EXPECT_TRUE(ring.Write("xyz", 3));
  EXPECT_FALSE(ring.resetBuffer(0));
  EXPECT_TRUE(ring.resetBuffer(3));
  EXPECT_EQ(ring.GetFreeSpace(), 2u);
  EXPECT_TRUE(ring.Clear());

  Ring none(-1, false);
  EXPECT_EQ(Values(none.GetCapacity(), none.Write("a", 1), none.Clear(), none.Resize(8)), "0 0 0 0");
}

TEST(CircleBuffer, AllocatesByMode) {
  for (uint32_t mode : {0, 1}) {
    CircleBufferAllocator allocator(mode);
    uint8_t* const bytes = allocator.Allocate(3);
    ASSERT_TRUE(bytes);
    EXPECT_TRUE(allocator.Free(bytes));
  }
  // Mode 2 provides no memory, unlike 0 and 1.
  CircleBufferAllocator none(2);
  uint8_t byte;
  EXPECT_EQ(Values(none.Allocate(3) != nullptr, none.Free(&byte), CircleBufferAllocator(0).Free(nullptr)), "0 0 0");
}
