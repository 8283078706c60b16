#include "Utils/os_thread.h"

#include <thread>

#include "Utils/locked_counter.h"
#include "Utils/os_mutex.h"
#include "Utils/read_write_mutex.h"
#include "check.h"

static void* Count(void* counter) {
  static_cast<LockedCounter*>(counter)->Increment();
  return nullptr;
}
TEST(OSThread, IsWaitedForOnce) {
  LockedCounter counter;
  COSThread thread;
  EXPECT_EQ(thread.WaitThread(0), -1);
  EXPECT_FALSE(thread.TerminateThread(0));
  EXPECT_EQ(thread.CreateThread(0, Count, &counter, 0, nullptr), 0);
  EXPECT_EQ(thread.WaitThread(0), 0);
  EXPECT_EQ(thread.WaitThread(0), 0);
  EXPECT_EQ(counter.Add(0), 1);
  thread.CloseThread();
  EXPECT_EQ(thread.WaitThread(0), -1);
}

TEST(LockedCounter, SequencesBeginAgain) {
  const uint32_t first = NextSequenceNumber();
  uint32_t last = first;
  for (int i = 1; i < 8388592; ++i) last = std::max(last, NextSequenceNumber());
  EXPECT_EQ(Values(last, NextSequenceNumber()), Values(8388592, first));
}

// Another thread than the first reader may be the last to leave.
TEST(ReadWriteMutex, KeepsWritersAlone) {
  ZQTools::CReadWriteMutex mutex;
  { const ZQTools::CReadWriteMutexLock unused(mutex, true, false); }
  int value = 0, seen = 0;
  mutex.EnterReading();
  mutex.EnterReading();
  std::thread writer([&] {
    const ZQTools::CReadWriteMutexLock lock(mutex, true);
    value = 1;
  });
  seen = value;
  std::thread([&] {
    mutex.LeaveReading();
    mutex.LeaveReading();
  }).join();
  writer.join();
  ZQTools::CReadWriteMutexLock lock(mutex, false);
  EXPECT_EQ(Values(seen, value), "0 1");
  lock.Unlock();
  lock.Unlock();
  lock.Lock(true);  // would wait forever if the second Unlock had left the mutex again
}

TEST(MutexPointerGuard, LocksWhatThereIs) {
  pthread_mutex_t* mutex = nullptr;
  { MutexPointerGuard none(mutex); }
  CreateRecursiveMutex(mutex);
  {
    MutexPointerGuard guard(mutex), again(mutex);
    again.Unlock();
    again.Relock();
    std::thread([&] { EXPECT_NE(pthread_mutex_trylock(mutex), 0); }).join();
  }
  std::thread([&] {
    EXPECT_EQ(pthread_mutex_trylock(mutex), 0);
    UnlockMutex(mutex);
  }).join();
  DestroyHeapMutex(mutex);
  EXPECT_FALSE(mutex);
}
