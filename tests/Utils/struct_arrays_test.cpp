#include "Utils/struct_arrays.h"

#include "check.h"

TEST(StructArrays, CountAndSizes) {
  const struct {
    uint32_t size;
    int32_t buffer;
    uint32_t count;
  } cases[] = {{264, 1000, 3},       {264, 100, 0x80000007}, {0, 100, 0x800001a7},
               {3, 100, 0x800001a7}, {264, 3, 0x80000007},   {264, -8, 0x80000007}};
  for (const auto& c : cases) EXPECT_EQ(GetStructArrayCount(&c.size, c.buffer), c.count) << c.size << " " << c.buffer;

  const int32_t equal[] = {8, 1, 8, 2}, unequal[] = {8, 1, 4, 2};
  EXPECT_TRUE(CheckStructArraySize(equal, 2));
  EXPECT_FALSE(CheckStructArraySize(unequal, 2));
  EXPECT_FALSE(CheckStructArraySize(equal, 0));
  EXPECT_FALSE(CheckStructArraySize(nullptr, 1));
}
