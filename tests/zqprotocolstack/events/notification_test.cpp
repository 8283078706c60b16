/*
 * Checks how whole notifications are read, from the JSON text to the records that the application
 * gets. The exported functions hand each record to a callback, while the request classes keep
 * theirs until the caller reads or takes them. Both ways are tested with malformed, mixed and very
 * long texts. The last test makes sure that the records of one notification together stay within a
 * memory budget.
 */
#include "zqprotocolstack/events/notification.h"

#include <pthread.h>

#include <thread>

#include "check_log.h"
#include "client.h"
#include "zqprotocolstack/events/check_event.h"
#include "zqprotocolstack/events/people/classrooms.h"
#include "zqprotocolstack/events/pictures.h"
#include "zqprotocolstack/events/scenes/regions.h"
#include "zqprotocolstack/events/traffic/car_parks.h"
#include "zqprotocolstack/records/traffic_flow.h"
#include "zqprotocolstack/stream/listener.h"
#include "zqprotocolstack/tasks/results.h"

// The application's callback. Appends to the string stream `user` what it gets: members of a stay event, otherwise the
// type and the size.
static void Receive(uint32_t type, void* data, uint32_t size, void* reserved, int32_t reserved2, void* user) {
  EXPECT_FALSE(reserved || reserved2);
  std::ostringstream& received = *static_cast<std::ostringstream*>(user);
  // A space goes before each record but the first, so the text shows the number and order of the
  // calls.
  received << (received.str().empty() ? "" : " ");
  if (type == 6) {
    const auto* stay = static_cast<DEV_EVENT_STAY_INFO*>(data);
    received << "stay:"
             << Values(stay->Common.Channel, int(stay->Action), int(stay->FileInfo.CountInGroup), stay->Count);
  } else {
    received << std::hex << type << ":" << std::dec << size;
  }
}

TEST(Notification, Exports) {
  const std::string stay = R"({"Code":"StayDetection","Data":{}})";
  // Unlike `stay`, this event sets Action, CountInGroup and Count, so the cases can show which of
  // them last beyond their own event.
  const std::string stop = R"({"Code":"StayDetection","Action":"stop","Data":{"CountInGroup":3,"Count":true}})";
  const std::string crowd = "{\"Event\":" + ListOf(130, stay) + "}";
  // Events without Data or with a code in the wrong case are skipped. Action and CountInGroup
  // carry over to later events, Count doesn't: `stop` and then `stay` give "2 3 1" and "2 3 0",
  // but `stay` first gives zeros. With both lists present, the first function reads only Event,
  // the second Event and then EventList. The return value isn't the number of records: an empty
  // VideoAnalyseRule makes the second function return 0 although the callback got a record.
  const struct {
    std::string text;
    int events, all;  // what the two functions return
    const char *receivedEvents, *receivedAll;
  } cases[] = {
      {"{", 0, 0, "", ""},
      {"[]", 1, 0, "", ""},
      {"{\"event\":[" + stay + "]}", 1, 0, "", ""},
      {"{\"Event\":" + stay + "}", 1, 1, "", ""},
      {"{\"EventList\":[" + stop + ",{},{\"Code\":\"StayDetection\"},{\"Code\":\"staydetection\",\"Data\":{}}," + stay +
           "]}",
       1, 1, "stay:-1 2 3 1 stay:-1 2 3 0", "stay:-1 2 3 1 stay:-1 2 3 0"},
      {"{\"Event\":[" + stay + "],\"EventList\":[" + stop + "]}", 1, 1, "stay:-1 0 0 0", "stay:-1 0 0 0 stay:-1 2 3 1"},
      {R"({"Event":[{"Code":"ParkingStatusChangeDetection","Data":{}},{"Code":"ParkingLimitDetection","Data":{}}]})", 1,
       1, "36f:5632", "36f:5632"},
      {R"({"VideoStatSummary":{},"ObjectList":[{"Image":{"FilePath":"a"}},{}],"VideoAnalyseRule":[]})", 1, 1, "",
       "1000001:24 1000002:1480 1000000:14132"},
      {R"({"VideoStatSummary":null})", 1, 1, "", ""},
      {R"({"VideoAnalyseRule":[]})", 1, 0, "", "1000001:24"},
      {R"({"VideoAnalyseRule":[{"Type":"StayDetection"}]})", 1, 1, "", "1000001:24"},
      {R"({"TrafficFlowStatInfo":[{"Lane":1}]})", 1, 1, "", "1000003:2840"},
      {R"({"TrafficFlowStatInfo":null})", 1, 1, "", "1000003:0"},
      {R"({"TrafficFlowStat":{"Config":)" + ListOf(10, "{}") + "}}", 1, 1, "", "1000004:5429096"},
      {R"({"TrafficFlowStatInfo":5,"ObjectList":[]})", 1, 1, "", ""},
      {R"({"VideoSynopsisAnalyseRule":{}})", 1, 1, "", "1000005:4680"},
  };
  for (const auto& c : cases) {
    SCOPED_TRACE(c.text);
    std::ostringstream events, all;
    EXPECT_EQ(CLIENT_ParseAnalyzerEventData(c.text.c_str(), 0, Receive, &events), c.events);
    EXPECT_EQ(CLIENT_ParseDataByCallback(c.text.c_str(), 0, Receive, &all), c.all);
    EXPECT_EQ(Values(events.str(), all.str()), Values(c.receivedEvents, c.receivedAll));
  }
  // A null text is refused with 0, like malformed JSON.
  EXPECT_FALSE(CLIENT_ParseAnalyzerEventData(nullptr, 0, Receive, nullptr));
  EXPECT_FALSE(CLIENT_ParseDataByCallback("{}", 2, nullptr, nullptr));

  int count = 0;
  // The lambda captures nothing, so that it converts to a plain function pointer; the counter
  // reaches it through `user`.
  const auto add = [](uint32_t, void*, uint32_t, void*, int32_t, void* user) { ++*static_cast<int*>(user); };
  CLIENT_ParseAnalyzerEventData(crowd.c_str(), 0, add, &count);
  // 130 events are sent, but at most 128 are delivered in one call.
  EXPECT_EQ(count, 128);
}

TEST(Notification, CallbackMayEndItsThread) {
  // With glibc, pthread_exit unwinds the stack through the library's frames. A noexcept function
  // or a catch (...) that doesn't rethrow on that path would abort the whole process.
  const auto end = [](uint32_t, void*, uint32_t, void*, int32_t, void*) { pthread_exit(nullptr); };
  bool hasReturned = false;
  std::thread([&] {
    CLIENT_ParseAnalyzerEventData(R"({"Event":[{"Code":"StayDetection","Data":{}}]})", 0, end, nullptr);
    hasReturned = true;
  }).join();
  // join has finished, so the flag can be read without a race. It's still false because the code
  // after the call never ran.
  EXPECT_FALSE(hasReturned);
}

TEST(Notification, Deserialize) {
  CReqRealPicture request;
  EXPECT_EQ(request.Deserialize("{", 1), 0);
  // A plain reply is read successfully whether it reports success or an error. Only m_nReply tells
  // the two apart; GetResult is 0 for both, as neither carries events.
  for (const auto& [reply, answer] : {std::pair(R"({"result":true})", 1), {R"({"error":{"code":5}})", 0}}) {
    EXPECT_EQ(request.Deserialize(reply, 0), 1);
    EXPECT_EQ(Values(request.GetResult(), request.m_nReply), Values(0, answer));
  }
  EXPECT_TRUE(request.m_lstEvents.empty());

  // The outer members describe the notification as a whole and have to reach both events. The
  // second event sends no GroupID of its own.
  const char* const text = R"({"params":{"info":{"Channel":2,"Resolution":[1920,1080],"Flags":["Event"],"Repeat":1,
      "CountInGroup":4,"FTPPath":"/ftp","Image":[{"Offset":5,"Path":"a.jpg"}],"Events":[
      {"Code":"StayDetection","Data":{"GroupID":9}},
      {"Code":"TrafficParkingSpaceParking","Data":{"RealUTC":86400,"UTCMS":7}}]}}})";
  EXPECT_EQ(request.Deserialize(text, 0), 1);
  EXPECT_EQ(Values(request.GetResult(), request.m_lstEvents.size()), "1 2");
  // The request still owns the structure, and the cast is unchecked: it must fit the type of the
  // record.
  const auto* stay = static_cast<DEV_EVENT_STAY_INFO*>(request.m_lstEvents[0].structure.get());
  EXPECT_EQ(Values(stay->Common.Channel, stay->Flags, stay->PictureIndex, stay->PicturesNum, stay->Pictures[0].Path),
            "2 16 1 1 a.jpg");
  const EventRecord& second = request.m_lstEvents[1];
  const auto* parking = static_cast<DEV_EVENT_TRAFFIC_PARKING_SPACE_PARKING_INFO*>(second.structure.get());
  // CountInGroup and the path come from the outer members. GroupID 9 was sent only with the first
  // event and carries over to the second.
  EXPECT_EQ(Values(second.type, parking->FileInfo.CountInGroup, parking->FileInfo.GroupID, parking->CommInfo.FTPPath),
            "299 4 9 /ftp");
  // 86400 seconds is one whole day after the epoch, hence January 2nd, and UTCMS supplies the
  // milliseconds.
  EXPECT_EQ(Values(parking->HasRealUTC, parking->RealUTC.Day, parking->RealUTC.Millisecond, parking->Resolution.Width),
            "1 2 7 1920");
}

TEST(Notification, RequestedEvent) {
  // Only the first event succeeds. The others fail because Data is missing, because the code
  // doesn't belong to the requested type, or because the type isn't offered by this function.
  const struct {
    const char* event;
    uint32_t type, error;
  } cases[] = {
      {R"({"Code":"WriteOnTheBoardDetection","Action":"Stop","Index":4,"Data":{"PresetID":5}})", 668, 0},
      {R"({"Code":"WriteOnTheBoardDetection"})", 668, uint32_t(ERR_DATA_INVALID)},
      {R"({"Code":"WriteOnTheBoardDetection","Data":{}})", 525, uint32_t(ERR_DATA_INVALID)},
      {R"({"Code":"StayDetection","Data":{}})", 6, uint32_t(ERR_NOT_SUPPORTED)},
  };
  Arena owner;
  for (const auto& c : cases) {
    DEV_EVENT_WRITE_ON_THE_BOARD_DETECTION_INFO r = {};
    uint32_t written = 0;
    const auto read = [&](uint32_t size) {
      return CReqRealPicture::ParseRequestedEvent(Tree(c.event), c.type, &r, size, &written, owner);
    };
    // The buffer size may be larger than the structure; the first case then reports the 1216 bytes
    // of the structure as written, not 1217.
    EXPECT_EQ(read(sizeof r + 1), c.error) << c.event;
    // Channel gets the event's Index, 4. After an error nothing may have been written, so the
    // structure and the count are still 0.
    EXPECT_EQ(Values(written, r.Channel, r.Action, r.PresetID), c.error ? "0 0 0 0" : "1216 4 2 5");
    // The size is checked before the event: a size of 0 gives this error even for the events that
    // fail for other reasons above.
    EXPECT_EQ(Values(read(0), written), Values(uint32_t(ERR_BUFFER_TOO_SMALL), written));
    // A buffer that is too short but not empty is no error: the structure is cut off after 100
    // bytes.
    if (!c.error) { EXPECT_EQ(Values(read(100), written), "0 100"); }
  }
}

// All records of a notification share one budget, so that a small text can't claim gigabytes. The records beyond it are
// dropped, which is logged once.
TEST(Notification, Budget) {
  // One event asks for 9999 drivers at two characters each, so its record is far larger than its
  // text.
  const std::string drivers = R"({"Code":"TrafficJunction","Data":{"CommInfo":{"Drivers":)" + ListOf(9999, "0") + "}}}";
  // The cases reach the budget in different ways: by a few huge records, by many lists that are
  // each of moderate length, and by one long list. Each goes through another request class.
  const struct {
    int sent;
    std::string text;
    int (*read)(const char* text);  // returns the number of records
  } cases[] = {
      {99, R"({"params":{"info":{"Events":)" + ListOf(99, drivers) + "}}}",
       [](const char* text) {
         CReqRealPicture request;
         request.Deserialize(text, 0);
         return int(request.m_lstEvents.size());
       }},
      {9 * 999,
       R"({"method":"client.notifyTaskResult","params":{"Infos":)" +
           ListOf(9, R"({"Events":)" + ListOf(999, R"({"Code":"GroundThingDetection"})") + "}") + "}}",
       [](const char* text) {
         CReqAttachAnalyseTaskResult request;
         request.Deserialize(text, 0);
         int found = 0;
         // nEventNumEx may include entries whose record was dropped, so only those with a
         // structure are counted.
         for (const NET_ANALYSE_TASK_RESULT_INFO& r : request.m_stuNotice.stuTaskResultInfos)
           for (int i = 0; i < r.nEventNumEx; ++i) found += r.pstuEventInfosEx[i].pstEventInfo != nullptr;
         return found;
       }},
      {9999,
       R"({"method":"client.notifyEventStream","params":{"eventList":)" +
           ListOf(9999, R"({"Code":"GasTankDetection","Data":{}})") + "}}",
       [](const char* text) {
         CReqListenEvent request;
         request.m_nSubType = CReqListenEvent::Subscription;
         request.Deserialize(text, 0);
         int found = 0;
         // Each record is given back before the next is taken; the loop ends when TakeResult finds
         // no more.
         for (Stream::EventRecord event; request.TakeResult(event); request.FreeResult(&event)) ++found;
         return found;
       }},
  };
  for (const auto& c : cases) {
    SCOPED_TRACE(c.text.substr(0, 60));
    int found = 0;
    const std::string log = LogOf([&] { found = c.read(c.text.c_str()); });
    // The budget must neither refuse nearly everything nor let all records through.
    EXPECT_GT(found, 9);
    EXPECT_LT(found, c.sent);
    // Needed for the next check, which would also pass if the word were missing, since find and
    // rfind would then return the same npos.
    EXPECT_NE(log.find("dropped"), std::string::npos);
    // The first and the last occurrence are the same, so the message was logged exactly once,
    // however many records were dropped.
    EXPECT_EQ(log.find("dropped"), log.rfind("dropped"));
  }
}
