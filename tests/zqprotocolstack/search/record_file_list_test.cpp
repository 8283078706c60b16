/*
 * Checks how recorded files are gathered into a query's list and handed to the worker that asked.
 * Files come either from JSON replies or from a buffer of RecordFileEntry; both ways skip what
 * doesn't fit the window, add the rest to context.lstRecords and tell whether this was the last
 * page. PostRecordFileListResult then sends the list as one message. The context keeps its list
 * between calls, so the sizes below add up.
 */
#include "zqprotocolstack/search/record_file_list.h"

#include "check.h"

// The window is one whole day, next to a leap day, so a wrong step over the month's end would
// show.
static const DateTime Start = {2024, 2, 28, 0, 0, 0}, End = {2024, 2, 29, 0, 0, 0};

TEST(RecordFileList, FromReplies) {
  RecordFileQueryContext context;
  context.stuWindowStart = Start;
  context.stuWindowEnd = End;
  const std::string file = R"({"Type":"dav","StartTime":"2024-02-28 10:00:00","EndTime":"2024-02-28 11:00:00"})";
  const std::string other = R"({"Type":"dav","StartTime":"2023-02-28 10:00:00","EndTime":"2023-02-28 11:00:00"})";
  const std::string empty = R"({"Type":"dav","StartTime":"2024-02-28 10:00:00","EndTime":"2024-02-28 10:00:00"})";
  // Reads one page and gives the last mark together with the number of files gathered so far, not
  // just those of this page.
  const auto collect = [&](int found, const std::string& files) {
    const std::string page = R"({"params":{"found":)" + std::to_string(found) + R"(,"infos":)" + files + "}}";
    char last = 0;
    EXPECT_EQ(CollectRecordFilesFromReply(page.c_str(), int(page.size()), &context, &last), 1);
    return Values(int(last), context.lstRecords.size());
  };
  // The empty file goes in right after the opening bracket, making 32 files, of which 31 are kept.
  // The page counts as full by what was found, so last stays 0.
  EXPECT_EQ(collect(32, ListOf(31, file).insert(1, empty + ",")), "0 31");  // full, though one file was passed over
  // Two files are fewer than a full page, so this is the last one. The file from 2023 is outside
  // the window, and the total grows from 31 to 32.
  EXPECT_EQ(collect(2, "[" + file + "," + other + "]"), "1 32");
  char last = 0;
  // Text that isn't JSON, an empty reply and a refusal each return 0, where a page that was read
  // returns 1.
  EXPECT_EQ(CollectRecordFilesFromReply("no", 2, &context, &last), 0);
  EXPECT_EQ(CollectRecordFilesFromReply("", 0, &context, &last), 0);
  const std::string refused = R"({"result":false,"error":{"code":268632064}})";
  EXPECT_EQ(CollectRecordFilesFromReply(refused.c_str(), int(refused.size()), &context, &last), 0);
}

TEST(RecordFileList, FromEntries) {
  RecordFileQueryContext context;
  context.stuWindowStart = Start;
  context.stuWindowEnd = End;
  RecordFileEntry entries[4] = {};
  // All four entries start out valid, and each line below changes just one thing.
  for (RecordFileEntry& entry : entries) entry.StartTime = Start, entry.EndTime = {2024, 2, 28, 23, 59, 59};
  entries[0].EndTime = {2024, 2, 27, 0, 0, 0};  // before the window
  entries[1].StartTime = End;                   // ends before it begins
  entries[2].nRecordFileType = RecordFileMotion;
  entries[3].nRecordFileType = 7;
  DateTime next = {};
  char last = 0;
  // The size is given in bytes, not entries. Success is 0 here, unlike for the JSON replies.
  EXPECT_EQ(CollectRecordFilesFromBuffer(entries, sizeof entries, &context, &next, &last), 0);
  ASSERT_EQ(context.lstRecords.size(), 2u);
  // Motion gives event 284 and type 7 gives 338. The next start is 29 February at 0 hours, one
  // second after the last kept entry ends.
  EXPECT_EQ(Values(context.lstRecords.front()->Events[0], context.lstRecords.back()->Events[0], next.Month, next.Day,
                   next.Hour, int(last)),
            "284 338 2 29 0 0");
  // An empty buffer is no error: it marks the end of the files.
  EXPECT_EQ(CollectRecordFilesFromBuffer(entries, 0, &context, &next, &last), 0);
  EXPECT_EQ(last, 1);

  RecordFileQueryWorker worker;
  worker.event.CreateEvent(false, false);
  PostRecordFileListResult(&context, 0);  // to nobody
  context.pWorker = &worker;
  context.stuCaller.values[2] = 9;
  PostRecordFileListResult(&context, 0);
  // A wait of 0 doesn't block, so the event must already be set when the post returns.
  EXPECT_EQ(worker.event.WaitForEvent(0), 0);
  ASSERT_EQ(worker.messages.size(), 1u);
  // The receiver owns both the message and the result in it and must free each. The result is an
  // object of its own, as the context here lives on the stack.
  const std::unique_ptr<WorkerMessage> message(worker.messages.front());
  const std::unique_ptr<RecordFileQueryContext> result(message->pResult);
  // The two kept entries arrive as an array, and the caller's value 9 comes back untouched.
  EXPECT_EQ(Values(message->type, result->nError, result->nRecords, result->pRecords[0].Events[0],
                   result->stuCaller.values[2]),
            "5 0 2 284 9");
}
