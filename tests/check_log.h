// What the library logs as errors while something is done.
#pragma once
#include <unistd.h>

#include <fstream>

#include "Utils/log.h"
#include "Utils/log_open.h"
#include "check.h"

template <class Work> std::string LogOf(Work work) {
  const std::string path = testing::TempDir() + "quorin_" + std::to_string(getpid()) + ".log";
  LogOpenParams params = {.level = LogError};
  std::strcpy(params.path, path.c_str());
  EXPECT_EQ(LogOpen(&params), 0);
  work();
  LogClose();
  std::ostringstream log;
  log << std::ifstream(path).rdbuf();
  unlink(path.c_str());
  return log.str();
}
