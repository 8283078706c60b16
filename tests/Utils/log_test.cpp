#include "Utils/log.h"

#include <dirent.h>
#include <unistd.h>

#include <algorithm>
#include <atomic>
#include <fstream>
#include <thread>

#include "Utils/log_files.h"
#include "Utils/log_one.h"
#include "check.h"

namespace {

// A folder of its own for the log files of a test.
class Log : public testing::Test {
 protected:
  Log() { EXPECT_TRUE(mkdtemp(folder)); }
  ~Log() override {
    LogClose();
    for (const std::string& file : Files()) unlink((std::string(folder) + "/" + file).c_str());
    rmdir(folder);
  }

  LogOpenParams Params(const char* file) const {
    LogOpenParams params = {};
    std::snprintf(params.path, sizeof params.path, "%s/%s", folder, file);
    params.level = LogTrace;
    return params;
  }
  std::vector<std::string> Files() const {
    std::vector<std::string> files;
    DIR* dir = opendir(folder);
    while (const dirent* entry = readdir(dir))
      if (*entry->d_name != '.') files.push_back(entry->d_name);
    closedir(dir);
    std::sort(files.begin(), files.end());
    return files;
  }
  // The records without their time stamps, processes and threads.
  std::string Text(const char* file) const {
    std::ifstream in(std::string(folder) + "/" + file, std::ios::binary);
    std::string text, line;
    const std::string process = ' ' + std::to_string(getpid()) + ':';
    while (std::getline(in, line)) {
      EXPECT_EQ(line.back(), '\r');
      line.pop_back();
      if (line.starts_with("Begin Time:")) line = "Begin";
      const size_t level = line.find(' '), ids = line.find(process);
      if (ids != line.npos) line = line.substr(level + 1, ids - level - 1) + line.substr(line.find(' ', ids + 1));
      text += line + "\n";
    }
    return text;
  }

  char folder[32] = "/tmp/quorin_log_XXXXXX";
};

TEST_F(Log, WritesRecordsAsTheirLocationSays) {
  LOG(LogError, "nobody listens");
  LogOpenParams params = Params("a.log");
  params.version = 7;
  params.level = LogInfo;
  params.categoryMask = 4;
  ASSERT_EQ(LogOpen(&params), 0);
  LogPrint("without a location");
  LogSetLocation("D:\\work\\net\\transport", 88, LogWarning);
  LogPrint("%s %d", "code\r\n", 5);
  LogSetLocation("../net/socket.cpp", 9, LogInfo);
  LogPrint("masked out");
  LogPrintCategory(6, "%s", std::string(60000, 'x').c_str());
  LogSetLocation("a", 1, LogTrace);
  LogPrint("too detailed");
  LogSetLocation("a", 2, LogError);
  LogHexDump("\x01\xab\xff", 3);
  EXPECT_EQ(Text("a.log"), "warn Quorin:7 transport:88]code   5\ninfo Quorin:7 socket.cpp:9]" +
                               std::string(51198, 'x') + "\nerror Quorin:7 a:2]01 AB FF \n");

  setenv("LC_ALL", "C", 1);  // like a service that has none
  params = Params("b.log");  // closes the first
  ASSERT_EQ(LogOpen(&params), 0);
  LogSetLocation("a", 3, LogError);
  int32_t id;
  LogOne* logger =
      GetLoggerRegistry().FindByName(std::wstring(params.path, params.path + strlen(params.path)).c_str(), id);
  ASSERT_TRUE(logger);
  { const FunctionTrace trace(&logger, "AFunctionNameOfJustAboutFortyCharacters", 12); }
  logger->Print(0, "back");
  logger->PrintExLoc(LogError, 0, "w", 4, L"%ls %d", L"K\u00fcche", 5);
  logger->Suspend();
  LOG(LogError, "suspended");
  EXPECT_EQ(Text("b.log"),
            "info Quorin:0 AFunctionNameOfJustAboutFortyCharacters:12][Enter]\n"
            "info Quorin:0 AFunctionNameOfJustAboutFortyCharacters:12][Leave]\n"
            "error Quorin:0 a:3]back\nerror Quorin:0 w:4]K\u00fcche 5\n");
  LogCloseByName("another");
  EXPECT_FALSE(LogIsOpen());
  EXPECT_FALSE(GetLoggerRegistry().FindById(id));
}

TEST_F(Log, KeepsSoManyFullFiles) {
  LogOpenParams params = Params("a.log");
  params.maxFileSize = 1;
  params.fileCount = 3;
  ASSERT_EQ(LogOpen(&params), 0);
  const std::string text(1000, 'x');
  for (int i = 1; i <= 6; ++i) {
    LogSetLocation("a", i, LogError);
    LogPrint("%s", text.c_str());
  }
  EXPECT_EQ(Files(), std::vector<std::string>({"1_a.log", "2_a.log", "3_a.log", "a.log"}));
  EXPECT_EQ(Text("a.log"), "Begin\nerror Quorin:0 a:6]" + text + "\n");
  LogSetMaxFileSize(3 << 20);  // 3 GiB
  LogSetMaxFileSize(-1);       // changes nothing
  LogPrint("%s", text.c_str());
  LogPrint("%s", text.c_str());
  EXPECT_EQ(Files().size(), 4u);
}

TEST_F(Log, ResolvesPaths) {
  char program[260];
  GetExecutableDir(program, sizeof program);
  const std::string own = program, parent = own.substr(0, own.rfind('/'));
  char small[8];
  GetExecutableDir(small, sizeof small);
  EXPECT_STREQ(small, "");  // not a folder further up
  const std::string inFolder = std::string(folder) + "/";
  const std::vector<std::vector<std::string>> cases = {
      {"a.log", own + "/", "a.log"},           {"./a.log", own + "/", "a.log"},
      {"..\\a.log", parent + "/", "a.log"},    {"/a.log", "/", "a.log"},
      {inFolder + "a.log", inFolder, "a.log"}, {"/proc/none/a.log", own + "/Log/", "MyLog.log"}};
  for (const auto& c : cases) {
    std::string directory, file;
    ResolveLogPath(c[0].c_str(), directory, file);
    EXPECT_EQ(directory + " " + file, c[1] + " " + c[2]);
  }
  rmdir((own + "/Log").c_str());
}

struct Heard {
  std::atomic<int> records = 0;
  std::atomic<bool> closes = false;
};
void Hear(int32_t sequence, const char* text, int32_t length, void* user) {
  auto& heard = *static_cast<Heard*>(user);
  EXPECT_EQ(int32_t(strlen(text)), length);
  EXPECT_GT(sequence, heard.records);
  ++heard.records;
  LOG(LogError, "heard");
  if (heard.closes) LogClose();
}
void Await(const Heard& heard, int records) {
  while (heard.records < records) std::this_thread::yield();
}

TEST_F(Log, CallbackMayLogAndClose) {
  for (const bool closes : {false, true}) {
    Heard heard;
    heard.closes = closes;
    LogOpenParams params = Params("a.log");
    params.callback = Hear;
    params.user = &heard;
    ASSERT_EQ(LogOpen(&params), 0);
    LOG(LogError, "first");
    Await(heard, closes ? 1 : 3);
    while (closes && LogIsOpen()) std::this_thread::yield();
    LogClose();
    const int records = heard.records;
    LOG(LogError, "closed");
    EXPECT_EQ(heard.records, records);
  }
}

TEST_F(Log, NeedsAFileOrACallback) {
  Heard heard;
  LogOpenParams params = {"/proc/self/none.log"};
  params.callback = Hear;
  params.user = &heard;
  ASSERT_EQ(LogOpen(&params), 0);
  LOG(LogError, "first");
  Await(heard, 2);
  params.callback = nullptr;
  EXPECT_EQ(LogOpen(&params), -2);
  LogClose();
  char program[260];
  GetExecutableDir(program, sizeof program);
  const std::string defaults = program + std::string("/sdk_log");
  EXPECT_EQ(unlink((defaults + "/sdk_log.log").c_str()), 0);
  rmdir(defaults.c_str());
}

TEST_F(Log, ManyThreadsLogWhileItOpensAndCloses) {
  std::atomic<bool> over = false;
  std::vector<std::thread> threads;
  for (int i = 0; i < 8; ++i)
    threads.emplace_back([&] {
      while (!over) LOG(LogError, "%s", "record");
    });
  Heard heard;
  LogOpenParams params = Params("a.log");
  params.callback = Hear;
  params.user = &heard;
  for (int i = 0; i < 20; ++i) {
    EXPECT_EQ(LogOpen(&params), 0);
    LOG(LogError, "own");
    LogClose();
    heard.records = 0;
  }
  over = true;
  for (std::thread& thread : threads) thread.join();
}

}  // namespace
