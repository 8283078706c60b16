// Threads may use the library until the process ends, when what main has made is gone already.
#include <cstdio>
#include <cstdlib>

#include "check.h"
#include "config/command.h"
#include "zqprotocolstack/events/event.h"

static bool Works() { return FindCommand("Encode") && !GetEventVariant(1); }

static const struct LastUser {  // made before main, so that it goes behind everything else
  ~LastUser() {
    if (Works()) return;
    std::puts("The library fails at the end of the process");
    std::_Exit(1);
  }
} last;

TEST(Exit, EverythingWorksUntilThen) { EXPECT_TRUE(Works()); }
