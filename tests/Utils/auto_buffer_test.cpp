/*
 * Checks that a buffer copies its source or starts zeroed, and can replace its content.
 */
#include "Utils/auto_buffer.h"

#include "check.h"

TEST(AutoBuffer, HoldsCopiesAndZeros) {
  EXPECT_FALSE(CAutoBuffer::CreateBuffer(0, "a", true));
  EXPECT_FALSE(CAutoBuffer::CreateBuffer(-5, "a", true));
  const Ref<CAutoBuffer> copy = CAutoBuffer::CreateBuffer(5, "abcdefg", true),
                         zeros = CAutoBuffer::CreateBuffer(5, nullptr, false);
  EXPECT_EQ(Values(copy->GetLength(), copy->GetBuffer()), "5 abcde");
  EXPECT_EQ(std::string(zeros->GetBuffer(), zeros->GetLength()), std::string(5, 0));
  // The source lies inside the buffer being replaced, so the old memory must outlive the copying.
  EXPECT_TRUE(copy->SetCopy(3, copy->GetBuffer() + 1));
  EXPECT_EQ(Values(copy->GetLength(), copy->GetBuffer()), "3 bcd");
  // Hands the array over to the buffer; nothing here deletes it.
  EXPECT_TRUE(copy->SetBuffer(2, new char[2]{'x', 'y'}));
  EXPECT_EQ(std::string(copy->GetBuffer(), copy->GetLength()), "xy");
}
