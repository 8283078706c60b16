// Memory that can't be had is a failure, whichever piece of it: nothing is read or written by half, and nothing is
// lost.
#include <unistd.h>

#include <filesystem>
#include <fstream>
#include <new>

#include "Utils/log_one.h"
#include "Utils/log_one_impl.h"
#include "Utils/log_print.h"
#include "check.h"
#include "client.h"
#include "config/media/encode.h"
#include "zqprotocolstack/request.h"
#include "zqprotocolstack/search/record_file_list.h"
#include "zqprotocolstack/statistics/video_statistics.h"
#include "zqprotocolstack/storage/storage_info.h"
#include "zqprotocolstack/stream/listener.h"
#include "zqprotocolstack/stream/stream.h"

#ifndef __SANITIZE_ADDRESS__
#ifdef __has_feature
#if __has_feature(address_sanitizer)
#define __SANITIZE_ADDRESS__  // which has an allocator of its own
#endif
#endif
#endif
#ifndef __SANITIZE_ADDRESS__

// The allocator of the whole process: on this thread it may refuse one call, and counts what is held.
static thread_local int callsLeft = -1, blocksHeld = 0;
static void* Count(void* block) { return blocksHeld += block != nullptr, block; }
static bool Refuses() { return callsLeft >= 0 && callsLeft-- == 0; }
extern "C" {
void* __libc_malloc(size_t size);
void* __libc_calloc(size_t count, size_t size);
void* __libc_realloc(void* block, size_t size);
void __libc_free(void* block);
void* malloc(size_t size) noexcept { return Refuses() ? nullptr : Count(__libc_malloc(size)); }
void* calloc(size_t count, size_t size) noexcept { return Refuses() ? nullptr : Count(__libc_calloc(count, size)); }
void* realloc(void* block, size_t size) noexcept {
  if (Refuses()) return nullptr;
  return block ? __libc_realloc(block, size) : Count(__libc_malloc(size));
}
void free(void* block) noexcept {
  blocksHeld -= block != nullptr;
  __libc_free(block);
}
}

// What the last operation gave, in a place that needs no memory.
static char given[1 << 20];

// An operation gives a text, or says that it failed. Classes throw for want of memory, the C functions never.
static void Starve(bool (*operation)(), bool throws) {
  ASSERT_TRUE(operation());  // makes what stays for good
  given[0] = 0;
  ASSERT_TRUE(operation());
  const std::string whole = given;
  for (int n = 0; callsLeft < 0; ++n) {
    const int held = blocksHeld;
    given[0] = 0;
    bool good = false, threw = false;
    callsLeft = n;
    try {
      good = operation();
    } catch (const std::bad_alloc&) { threw = true; }
    const bool isDone = callsLeft >= 0;
    callsLeft = -1;
    EXPECT_TRUE(throws || !threw) << n;
    EXPECT_TRUE(good ? whole == given : !isDone) << n << " " << given;
    EXPECT_EQ(blocksHeld, held) << n;
    if (isDone) break;
  }
}

static const std::string Channel = R"({"MainFormat":[{"Video":{"BitRate":512,"Compression":"H.265"}}]})";

TEST(Memory, Commands) {
  static EncodeConfig channels[2];
  static const std::string reply = R"({"result":true,"params":{"table":)" + ListOf(2, Channel) + "}}";
  Starve(
      [] {
        int32_t length = 0;
        if (!CLIENT_ParseData("Encode", reply.c_str(), channels, sizeof channels, &length)) return false;
        std::snprintf(given, sizeof given, "%d %d", length, channels[1].MainFormat[0].BitRate);
        return true;
      },
      false);
  Starve([] { return CLIENT_PacketData("Encode", channels, sizeof channels, given, sizeof given) != 0; }, false);
}

TEST(Memory, Events) {
  static const std::string events = R"({"EventList":[{"Code":"CrossLineDetection","Data":{"Name":"a",
      "Objects":[{"ObjectType":"Human"},{"ObjectType":"Vehicle"}]}}]})";
  Starve(
      [] {
        const auto tell = [](uint32_t type, void*, uint32_t size, void*, int32_t, void*) {
          std::snprintf(given, sizeof given, "%u %u", type, size);
        };
        return CLIENT_ParseAnalyzerEventData(events.c_str(), int32_t(events.size()), tell, nullptr) && given[0];
      },
      false);
}

struct Shelf {
  char Label[32];
  char* Note;
};
static void Map(Fields f, Shelf& r) {
  f("Label", r.Label);
  f("Note", r.Note);
}

TEST(Memory, Requests) {
  Starve(
      [] {
        Request<"shelf.find", Shelf, List<"items", Shelf>> request;
        request.m_stuIn = {"a", const_cast<char*>("a note that is longer than what fits into a short string")};
        int length = 0;
        const std::unique_ptr<char[]> text(request.Serialize(&length));
        if (!text || request.Deserialize(R"({"result":true,"params":{"items":[{"Label":"b","Note":"first"},
            {"Label":"c","Note":"second"}]}})",
                                         0))
          return false;
        for (int i = 0; i < request.m_stuOut.count; ++i) std::strcat(given, request.m_stuOut.items[i].Note);
        std::strcat(given, text.get());
        return true;
      },
      true);
  Starve(
      [] {
        CReqListenEvent listener;
        listener.m_nSubType = CReqListenEvent::Subscription;
        if (!listener.Deserialize(R"({"method":"client.notifyEventStream","params":{"eventList":[
            {"Code":"CrossLineDetection","Action":"Start","Data":{"Name":"gate","Object":{"ObjectType":"Human"}}}]}})",
                                  0))
          return false;
        Stream::EventRecord event = {};
        const bool good = listener.TakeResult(event) && event.Structure;
        std::snprintf(given, sizeof given, "%u %u", event.AlarmCode, event.StructureSize);
        listener.FreeResult(&event);
        return good;
      },
      true);
  Starve(
      [] {
        ReqVideoStatistics::CNotifyVideoStatStream stream(6);
        if (stream.Deserialize(R"({"params":{"VideoStatSummary":{"TotalCount":5}}})", 0)) return false;
        const auto* const record = static_cast<const NET_VIDEOSTAT_STREAM_TOTALCOUNT*>(stream.GetRecord());
        std::snprintf(given, sizeof given, "%d", record ? int(record->TotalCount) : -1);
        return true;
      },
      true);
  Starve(
      [] {
        static pthread_mutex_t mutex = PTHREAD_MUTEX_INITIALIZER;
        std::list<RecordInfoBatch*> batches;
        CReqStorageAttachRecordInfo attach;
        attach.SetQueue(&batches, &mutex, nullptr);
        if (attach.Deserialize(R"({"method":"client.notifyRecordInfo","params":{"info":[{"Channel":4}]}})", 0))
          return false;
        const std::unique_ptr<RecordInfoBatch> batch(batches.front());
        std::snprintf(given, sizeof given, "%d", int(batch->records[0].Channel));
        return true;
      },
      true);
}

TEST(Memory, RecordFiles) {
  static const std::string page =
      R"({"params":{"found":2,"infos":)" +
      ListOf(2, R"({"Type":"dav","StartTime":"2024-02-28 10:00:00","EndTime":"2024-02-28 11:00:00"})") + "}}";
  Starve(
      [] {
        RecordFileQueryContext context;
        context.stuWindowStart = {2024, 2, 28, 0, 0, 0};
        context.stuWindowEnd = {2024, 2, 29, 0, 0, 0};
        char last = 0;
        if (!CollectRecordFilesFromReply(page.c_str(), int(page.size()), &context, &last)) return false;
        std::snprintf(given, sizeof given, "%zu", context.lstRecords.size());
        return true;
      },
      true);
  Starve(
      [] {
        const RecordFileEntry entries[2] = {};
        RecordFileQueryWorker worker;
        RecordFileQueryContext context;
        context.pWorker = &worker;
        DateTime next;
        char last = 0;
        if (CollectRecordFilesFromBuffer(entries, sizeof entries, &context, &next, &last)) return false;
        PostRecordFileListResult(&context, 0);
        if (worker.messages.empty()) return false;
        const std::unique_ptr<WorkerMessage> message(worker.messages.front());
        const std::unique_ptr<RecordFileQueryContext> result(message->pResult);
        std::snprintf(given, sizeof given, "%d", result->nRecords);
        return !result->nError;
      },
      true);
}

// A reply that can't be read for want of memory leaves the old record whole, with what it points to.
TEST(Memory, LargeRecord) {
  Request<"shelf.get", NoRecord, LargeRecord<Shelf>> request;
  ASSERT_EQ(request.Deserialize(R"({"result":true,"params":{"Label":"a","Note":"first"}})", 0), 0);
  const char* const note = request.m_stuOut->Note;
  for (int n = 0, error = 1; error; ++n) {
    const int held = blocksHeld;
    callsLeft = n;
    try {
      error = request.Deserialize(R"({"result":true,"params":{"Label":"b","Note":"second"}})", 0);
    } catch (const std::bad_alloc&) {}
    callsLeft = -1;
    EXPECT_EQ(blocksHeld, held) << n;
    if (error) { EXPECT_EQ(request.m_stuOut->Note, note) << n; }
  }
  EXPECT_STREQ(request.m_stuOut->Note, "second");
}

// A log file that can't be replaced for want of memory doesn't end the log.
TEST(Memory, Log) {
  char folder[] = "/tmp/quorin_memory_XXXXXX";
  ASSERT_TRUE(mkdtemp(folder));
  bool isDone = false;
  for (int n = 0; !isDone; ++n) {
    const std::string path = std::string(folder) + "/" + std::to_string(n) + ".log";
    LogOpenParams params = {};
    path.copy(params.path, sizeof params.path - 1);
    params.maxFileSize = 1;
    params.level = LogTrace;
    ASSERT_EQ(LogOpen(&params), 0);
    int32_t id;
    LogOne* logger = GetLoggerRegistry().FindByName(std::wstring(path.begin(), path.end()).c_str(), id);
    LogSetLocation("a", 1, LogError);
    LogPrint("%s", std::string(1024, 'x').c_str());  // fills the file
    callsLeft = n;
    { const FunctionTrace trace(&logger, "f", 2); }
    isDone = callsLeft >= 0;
    callsLeft = -1;
    const std::string last = "last " + std::to_string(n);
    LogPrint("%s", last.c_str());
    LogClose();
    std::string all;
    for (const std::string& file : {path, std::string(folder) + "/MyLog.log"}) {
      std::ifstream in(file);
      all.append(std::istreambuf_iterator<char>(in), {});
    }
    EXPECT_NE(all.find("]" + last + "\r\n"), all.npos) << n;
  }
  std::filesystem::remove_all(folder);
}

TEST(Memory, DeletedLogFile) {
  const std::string path = testing::TempDir() + "quorin_memory_" + std::to_string(getpid()) + ".log";
  for (int n = 0; n < 4; ++n) {
    LogOneImpl log(path.c_str(), 1);
    ASSERT_TRUE(log.OpenLogFile());
    std::filesystem::remove(path);
    callsLeft = n;
    try {
      log.OpenLogFile();
    } catch (const std::bad_alloc&) {}
    callsLeft = -1;
  }
  std::filesystem::remove(path);
}

#endif
