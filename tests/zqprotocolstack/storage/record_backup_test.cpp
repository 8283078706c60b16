/*
 * Covers backup and restore tasks from three sides: local tasks, tasks for remote devices, and the
 * paged search. Requests are filled with SetRequest and compared as JSON text, then replies are
 * parsed by the same object and read from m_stuOut or from arrays the caller supplied. The shared
 * Task text goes through two different readers, which do not number its values alike. Many rows
 * fill more fields than the request may send, to show which ones the chosen kind picks.
 */
#include "zqprotocolstack/storage/record_backup.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/storage/remote_backup.h"

static const std::string Service = "recordBackupRestore.";
static const std::string Times = R"("StartTime":"2024-01-02 03:04:05","EndTime":"2024-01-02 03:04:06")";
static constexpr DateTime Start = {2024, 1, 2, 3, 4, 5}, End = {2024, 1, 2, 3, 4, 6};

static const std::string Task = R"({"Id":1,"Device":"d","Channel":2,"RemoteChannel":3,)" + Times + R"(,"State":"Pause",
    "StreamType":["Main","Extra1"],"Progress":{"FilePath":"p","Type":4,"Position":5,"Percent":6,"RemainingTime":7},
    "FailReason":"noFiles","ExecuteTaskStartTime":"2024-01-02 03:04:07","ExecuteTaskEndTime":"2024-01-02 03:04:08",
    "Length":9.5})";

TEST(RecordBackup, Tasks) {
  CReqRecBakRestoreInstance instance;
  // The three numbers are session, id and object. The instance call sends 305 and 7 but no object,
  // since its reply is what supplies one.
  instance.SetRequestInfo({305, 7, 9});
  EXPECT_EQ(Sent(instance),
            Line(R"({"id":7,"method":"recordBackupRestore.factory.instance","params":null,"session":305})"));
  EXPECT_TRUE(Accepts(instance, R"({"result":7})"));
  EXPECT_EQ(instance.GetObject(), 7u);
  CReqRecBakRestoreStart start;
  EXPECT_EQ(Sent(start), Line(R"({"id":0,"method":"recordBackupRestore.start","object":0,"params":null,"session":0})"));

  int32_t channels[] = {1, 2};
  char ids[][64] = {"a"};
  // The stream type count of 20 is larger than the sent list may be, which stops at 16. Type 2
  // becomes "Main", while 5 has no name and goes out as an empty string.
  RecordBackupTaskDesc task = {0, "d", channels, 2, Start, End, "u", {1}, 20, {2, 5}, "s", ids, 1};
  CReqRecBakRestoreAddTask add;
  add.SetRequest({}, task);
  Json::Value sent = Tree(Sent(add))["params"]["task"];
  EXPECT_EQ(sent["StreamType"].size(), 16u);
  EXPECT_EQ(Values(sent["StreamType"][0].asText(), sent["StreamType"][1].asText()), "Main ");
  // The long list has been checked above, so a plain 0 takes its place and the remaining fields
  // can be compared as one text.
  sent["StreamType"] = 0;
  EXPECT_EQ(Json::Write(sent), Line(R"({"Device":"d","Channels":[1,2],"Url":"u","IsOffline":true,"StreamType":0,
      "RecordSource":"s","ChannelIDs":["a"],)" +
                                    Times + "}"));
  // IsOffline 2 is sent as false where 1 was sent as true, so the value is not treated as a simple
  // nonzero flag. Device, both channel lists and StreamType vanish when empty, but Url,
  // RecordSource and the zero times are still written.
  task = {.IsOffline = {2}};
  EXPECT_EQ(Call<CReqRecBakRestoreAddTask>(task), Service + "addTask " + Line(R"({"task":{"IsOffline":false,"Url":"",
      "RecordSource":"","StartTime":"0000-00-00 00:00:00","EndTime":"0000-00-00 00:00:00"}})"));

  uint32_t tasks[] = {7, 8};
  EXPECT_EQ(Call<CReqRecBakRestoreRemoveTask>({0, tasks, 2}), Service + "removeTask " + Line(R"({"tasks":[7,8]})"));
  CReqRecBakRestoreRemoveTask remove;
  int length;
  // With no task ids set there is nothing to remove, and Serialize returns null instead of a
  // request.
  EXPECT_EQ(remove.Serialize(&length), nullptr);

  // The second number selects the kind of query and is sent one lower: 1 goes out as FindType 0
  // with the task id, 2 as 1 with the channel, 3 as 2 with the device. An empty start time drops
  // both times, and kind 4 yields null parameters.
  const std::pair<RecordBackupTaskQuery, std::string> queries[] = {
      {{0, 1, 7, 8, Start, End, "d"}, R"({"FindType":0,"TaskID":7})"},
      {{0, 2, 7, 8, Start, End, "d"}, R"({"FindType":1,"LocalChannelID":8,)" + Times + "}"},
      {{0, 3, 7, 8, Start, End, "d"}, R"({"FindType":2,"DeviceID":"d",)" + Times + "}"},
      {{0, 3, 7, 8, {}, End, "d"}, R"({"FindType":2,"DeviceID":"d"})"},
      {{0, 4, 7, 8, Start, End, "d"}, "null"}};
  for (const auto& [query, expected] : queries)
    EXPECT_EQ(Call<CReqRecBakRestoreFindTaskInfos>(query), Service + "findTaskInfos " + Line(expected));

  CReqRecBakRestoreGetTask get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"tasks":[)" + Task + R"(,{"State":"Paused"}]}})"));
  ASSERT_EQ(get.m_stuOut.count, 2);
  const RecordBackupTaskInfo &r = get.m_stuOut.items[0], &other = get.m_stuOut.items[1];
  // "Pause" reads as 4 and "Paused" as 5. The second task gives no Length and gets -1, which keeps
  // a missing length apart from a real zero.
  EXPECT_EQ(Values(r.dwSize, r.Id, r.Device, r.Channel, r.RemoteChannel, r.StartTime.Second, r.EndTime.Second, r.State,
                   r.FailReason, r.ExecuteTaskStartTime.Second, r.ExecuteTaskEndTime.Second, r.Length, other.State,
                   other.Length),
            "1040 1 d 2 3 5 6 4 2 7 8 9.5 5 -1");
  EXPECT_EQ(Values(r.Progress.FilePath, r.Progress.ProgressType, r.Progress.Position, r.Progress.Percent,
                   r.Progress.RemainingTime),
            "p 4 5 6 7");
}

TEST(RecordBackup, Remote) {
  const auto tasks = std::make_unique<RecordBackupRemoteTask[]>(2);
  // File type 3 has no name and is sent as an empty string, whereas the second task's zero becomes
  // "Common". A zero stream type is left out altogether; 2 is sent as "Extra1".
  tasks[0] = {2, {1, 2}, {3, 4}, "i", 5, "u", "p", Start, End, 3, 0, {}};
  tasks[1].StreamType = 2;
  CReqRecBakRestoreAdddRemoteTask add;
  const auto ids = std::make_unique<RecordBackupTaskIdInfo[]>(2);
  EXPECT_EQ(Call(add), Service + "addRemoteTask " + Line(R"({"task":null})"));
  // The ids array matches the two tasks in length. The reply below returns three entries, and the
  // caller's array has no room for the third.
  add.SetRequest({}, {0, 2, tasks.get()}, {0, ids.get()});
  const Json::Value sent = Tree(Sent(add))["params"]["task"];
  EXPECT_EQ(Json::Write(sent[0]),
            Line(R"({"Channels":[1,2],"RemoteChannels":[3,4],"DeviceIP":"i","Port":5,"UserName":"u",
      "Password":"p","FileType":"",)" +
                 Times + "}"));
  EXPECT_TRUE(Has(sent[1], R"({"StreamType":"Extra1","FileType":"Common","Channels":"absent"})"));
  EXPECT_TRUE(Accepts(
      add, R"({"result":true,"params":{"TaskIDInfo":[{"TaskID":[7]},{"TaskID":)" + ListOf(600, "8") + "},{}]}}"));
  // The second entry brings 600 ids, of which 512 are kept, so index 511 is the last one filled.
  EXPECT_EQ(Values(ids[0].TaskIDCount, ids[0].TaskIDs[0], ids[1].TaskIDCount, ids[1].TaskIDs[511]), "1 7 512 8");
  EXPECT_EQ(add.Deserialize(R"({"result":true,"params":{"TaskIDInfo":[{"TaskID":[9]}]}})", 0), 0);
  EXPECT_FALSE(Accepts(add, R"({"params":{},"error":{"code":1}})"));
  // The shorter reply overwrote the first entry with 9, and the refused one left it alone. The
  // second entry's count has dropped from 512 to 0, so no old ids remain visible.
  EXPECT_EQ(Values(ids[0].TaskIDs[0], ids[1].TaskIDCount), "9 0");

  CGetRecordBackupRestoreTaskInfoOffline offline;
  offline.m_stuOut.MaxTaskCount = 1;
  EXPECT_TRUE(Accepts(offline, R"({"result":true,"params":{"tasks":[{"Id":7},{}]}})"));
  // MaxTaskCount is 1, so the second task is dropped. A missing Length is 0 in this reader, not
  // the -1 of the others.
  EXPECT_EQ(Values(offline.m_stuOut.TaskCount, offline.m_stuOut.Tasks[0].Id, offline.m_stuOut.Tasks[0].Length),
            "1 7 0");
}

TEST(RecordBackup, Search) {
  // Here the kind is sent unchanged, unlike in the task query. Kind 1 searches by task types,
  // channel and times, and leaves out an empty type list and channel -1; kinds 2, 3 and 4 send
  // just the device, the address or the task id. An empty condition becomes null.
  const std::pair<RecordBackupFindCondition, std::string> conditions[] = {
      {{0, 1, 2, {5, 6}, 7, Start, End, "d", "i", 8},
       R"({"FindType":1,"TaskType":[5,6],"LocalChannelID":7,)" + Times + "}"},
      {{0, 1, 0, {}, -1, Start, End, "d", "i", 8}, R"({"FindType":1,)" + Times + "}"},
      {{0, 2, 0, {}, 7, Start, End, "d", "i", 8}, R"({"FindType":2,"DeviceID":"d"})"},
      {{0, 3, 0, {}, 7, Start, End, "d", "i", 8}, R"({"FindType":3,"RemoteDeviceIP":"i"})"},
      {{0, 4, 0, {}, 7, Start, End, "d", "i", 8}, R"({"FindType":4,"TaskID":8})"},
      {{}, "null"}};
  for (const auto& [condition, expected] : conditions)
    EXPECT_EQ(Call<CReqRecordBackupRestoreStartFind>(condition),
              Service + "startFind " + Line("{\"condition\":" + expected + "}"));
  CReqRecordBackupRestoreStartFind start;
  EXPECT_TRUE(Accepts(start, R"({"result":true,"params":{"Token":7}})"));
  EXPECT_EQ(start.m_stuOut.value, 7);

  const auto find = std::make_unique<CReqRecordBackupRestoreDoFind>();
  find->SetRequest({}, {{12, 1, 2}, 7});
  EXPECT_EQ(Call(*find), Service + "doFind " + Line(R"({"Token":7,"Offset":1,"Count":2})"));
  EXPECT_TRUE(Accepts(*find, R"({"result":true,"params":{"Found":300,"TaskInfos":[)" + Task + ",{}]}}"));
  const RecordBackupTaskInfoEx& r = find->m_stuOut.Tasks[0];
  // Found is the 300 the device reports for the whole search, while TaskCount is the 2 tasks in
  // this reply. The same "Pause" that getTask read as 4 is 5 here, so state numbers cannot be
  // passed between the two structs.
  EXPECT_EQ(Values(find->m_stuOut.Found, find->m_stuOut.TaskCount, r.Id, r.Device, r.Channel, r.RemoteChannel,
                   r.StartTime.Second, r.EndTime.Second, r.Length, r.StreamTypeCount, r.StreamTypes[0],
                   r.StreamTypes[1], r.State, r.Progress.Percent, r.FailReason, r.ExecuteTaskStartTime.Second,
                   r.ExecuteTaskEndTime.Second, find->m_stuOut.Tasks[1].Length),
            "300 2 1 d 2 3 5 6 9.5 2 2 0 5 6 2 7 8 -1");
  // A reply without Found and TaskInfos is an error, but a null list beside Found 0 is an ordinary
  // empty result.
  EXPECT_EQ(find->Deserialize(R"({"result":true,"params":{}})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(find->Deserialize(R"({"result":true,"params":{"Found":0,"TaskInfos":null}})", 0), 0);
}
