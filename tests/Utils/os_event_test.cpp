#include "Utils/os_event.h"

#include <thread>

#include "check.h"

TEST(OSEvent, ReleasesAsManyWaitsAsItWasSet) {
  COSEvent event;
  EXPECT_FALSE(event.SetEvent());
  EXPECT_FALSE(event.ResetEvent());
  EXPECT_EQ(event.WaitForEvent(0), -1);

  event.CreateEvent(false, true);
  event.SetEvent();
  for (const int expected : {0, 0, -1}) EXPECT_EQ(event.WaitForEvent(5), expected);
  event.CreateEvent(true, false);
  EXPECT_EQ(event.WaitForEvent(0), -1);
  event.SetEvent();
  EXPECT_EQ(Values(event.WaitForEvent(0), event.WaitForEvent(COSEvent::Forever)), "0 0");
  EXPECT_TRUE(event.ResetEvent());
  EXPECT_EQ(event.WaitForEvent(0), -1);
}

TEST(OSEvent, WakesOtherThreads) {
  for (const bool close : {false, true}) {
    COSEvent event;
    event.CreateEvent(false, false);
    int32_t result = 5;
    std::thread waiting([&] { result = event.WaitForEvent(COSEvent::Forever); });
    if (close) event.CloseEvent();
    else event.SetEvent();
    waiting.join();
    EXPECT_EQ(result, close ? -1 : 0);
  }
}
