#include "Utils/openssl_data.h"

#include "check.h"

TEST(OpensslData, LivesAsLongAsItIsHeld) {
  struct Watched : OpensslData {
    explicit Watched(int& alive) : alive(alive) { ++alive; }
    ~Watched() override { --alive; }
    int& alive;
  };
  int alive = 0;
  OpensslDataRef first(new Watched(alive));
  {
    OpensslDataRef second;
    EXPECT_FALSE(second);
    second = first;
    first.Reset(first.get());
    first = nullptr;
    EXPECT_EQ(alive, 1);
    first = new Watched(alive);
    EXPECT_EQ(alive, 2);
  }
  EXPECT_EQ(alive, 1);
  first = OpensslDataRef(first);
  first.Reset(nullptr);
  EXPECT_EQ(alive, 0);
}

TEST(OpensslData, HasTwoCountersAndBuffersOfEachKind) {
  const OpensslDataRef data(new OpensslData);
  for (int index : {-1, 0, 1, 2}) data->SetCounter(uint64_t(7 + index), index);
  EXPECT_EQ(Values(data->GetCounter(-1), data->GetCounter(0), data->GetCounter(1), data->GetCounter(2)), "0 7 8 0");
  EXPECT_EQ(data->GetFirstBuffer(2), nullptr);
  EXPECT_EQ(data->GetSecondBuffer(-1), nullptr);
  data->GetFirstBuffer(1)[51199] = 'x';
  EXPECT_EQ(data->GetFirstBuffer(1)[51199], 'x');
  EXPECT_EQ(data->GetSecondBuffer(1)[51199], 0);
  EXPECT_EQ(data->GetEvent().WaitForEvent(0), -1);
  EXPECT_TRUE(data->GetEvent().SetEvent());
}
