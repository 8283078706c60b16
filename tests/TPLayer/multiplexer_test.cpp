/*
 * Runs poll loops on real threads and checks how drivers are added, called and removed. Each
 * driver owns a pipe: Notify makes it readable, the loop finds the event, and HandleEvents drains
 * the pipe and calls the test's function. The tests wait on a Monitor for these calls. Drivers
 * must outlive their registration, since the multiplexer is given plain pointers.
 */
#include "TPLayer/multiplexer.h"

#include <set>
#include <thread>

#include "TPLayer/check_sockets.h"

namespace {

// Waits for a byte in a pipe of its own.
struct Driver final : IIODriver {
  explicit Driver(std::function<void()> handle) : handle(std::move(handle)) {}
  // Remembers its place in the caller's array, where HandleEvents later looks for the events of
  // the same pass.
  void FillPollEntry(pollfd* entries, uint32_t* count) override { *(entry = &entries[(*count)++]) = pipe.Entry(); }
  int32_t HandleEvents(void*, void*) override {
    if (!entry || !entry->revents) return 0;
    // Emptied before the call, so that a byte sent during handle is kept for the next pass.
    pipe.Drain();
    handle();
    return 1;
  }
  std::function<void()> handle;
  WakeupPipe pipe;
  pollfd* entry = nullptr;
};

struct Running : TPPollMultiplexer {
  // The thread uses this object, so it must end before the base class is destroyed.
  ~Running() override {
    Stop();
    thread.join();
    EXPECT_EQ(result, 0);
  }
  int32_t result = 5;
  // Declared after result, which must be initialised before the thread can write to it.
  std::thread thread{[this] { result = Run(); }};
};

}  // namespace

TEST(PollMultiplexer, ServesManyDrivers) {
  constexpr int Count = 300;
  Monitor monitor;
  int calls = 0;
  // A deque does not move its elements when it grows at the end, so pointers to the drivers stay
  // valid.
  std::deque<Driver> drivers;
  for (int i = 0; i < Count; ++i) drivers.emplace_back([&] { monitor.Change([&] { ++calls; }); });
  Running multiplexer;
  for (Driver& each : drivers) {
    EXPECT_EQ(multiplexer.Add(each.pipe.Entry().fd, &each), 0);
    each.pipe.Notify();
  }
  EXPECT_TRUE(monitor.Await([&] { return calls == Count; }));
  EXPECT_EQ(multiplexer.GetCount(), Count);
  for (Driver& each : drivers) multiplexer.Remove(each.pipe.Entry().fd, &each);
  EXPECT_EQ(multiplexer.Remove(7, &drivers[0]), 0);
  EXPECT_EQ(multiplexer.GetCount(), 0);
}

TEST(PollMultiplexer, LetsDriversRemoveThemselvesAndOthers) {
  Monitor monitor;
  std::string calls;
  Running multiplexer;
  std::deque<Driver> drivers;
  const auto remove = [&](size_t i) { multiplexer.Remove(drivers[i].pipe.Entry().fd, &drivers[i]); };
  const auto note = [&](char name) { monitor.Change([&] { calls += name; }); };
  // Removes itself and the next driver during the pass. b already has a byte waiting but must not
  // be called any more, while c still must.
  drivers.emplace_back([&] {
    note('a');
    remove(0);
    remove(1);
  });
  drivers.emplace_back([&] { note('b'); });
  drivers.emplace_back([&] { note('c'); });
  // All three have a byte when the first pass begins.
  for (Driver& each : drivers) each.pipe.Notify();
  // Adds the three from within the loop's own thread, so that no pass can start with just some of
  // them.
  Driver blocking([&] {
    for (Driver& each : drivers) multiplexer.Add(each.pipe.Entry().fd, &each);
  });
  blocking.pipe.Notify();
  multiplexer.Add(blocking.pipe.Entry().fd, &blocking);
  EXPECT_TRUE(monitor.Await([&] { return calls.size() == 2; }));
  EXPECT_EQ(calls, "ac");
  remove(2);
  multiplexer.Remove(blocking.pipe.Entry().fd, &blocking);
  EXPECT_EQ(multiplexer.GetCount(), 0);
}

TEST(PollMultiplexer, RemovesADriverOnlyWhenItsCallHasEnded) {
  Running multiplexer;
  Monitor monitor;
  bool called = false;
  std::atomic<bool> ended = false;
  Driver driver([&] {
    monitor.Change([&] { called = true; });
    std::this_thread::yield();
    ended = true;
  });
  driver.pipe.Notify();
  multiplexer.Add(driver.pipe.Entry().fd, &driver);
  EXPECT_TRUE(monitor.Await([&] { return called; }));
  // Must wait for the running call, or ended could still be false below.
  multiplexer.Remove(driver.pipe.Entry().fd, &driver);
  EXPECT_TRUE(ended);
}

TEST(PollThreadPool, SpreadsSocketsOverItsThreads) {
  TPPollThreadPool pool;
  EXPECT_EQ(pool.PickMultiplexer(), nullptr);
  EXPECT_EQ(pool.Start(3), 0);
  EXPECT_EQ(pool.Start(8), 0);
  std::deque<Driver> drivers;
  for (int i = 0; i < 7; ++i) drivers.emplace_back([] {});
  // The six sockets below go evenly to three multiplexers, so this one ends up with two. The
  // second Start has added no threads.
  const auto first = pool.PickMultiplexer();
  std::set<TPMultiplexer*> all;
  for (int i = 0; i < 6; ++i) {
    const auto picked = pool.PickMultiplexer();
    all.insert(picked.get());
    EXPECT_EQ(picked->Add(i, &drivers[size_t(i)]), 0);
  }
  EXPECT_EQ(all.size(), 3u);
  EXPECT_EQ(first->GetCount(), 2);
  pool.Stop();
  EXPECT_EQ(pool.PickMultiplexer(), nullptr);
  // The pointer outlives Stop, but the multiplexer takes no more drivers.
  EXPECT_EQ(first->Add(7, &drivers[6]), -1);
  // Even with 0 threads requested, the pool can be used.
  EXPECT_EQ(pool.Start(0), 0);
  EXPECT_NE(pool.PickMultiplexer(), nullptr);
}
