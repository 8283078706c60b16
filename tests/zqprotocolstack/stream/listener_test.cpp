/*
 * Exercises the request that subscribes to device events: writing the JSON, reading the replies
 * and collecting notifications. m_nSubType selects the step, CreateInstance or Subscription, and
 * has to be set before either direction is used. Notifications are queued inside the request; the
 * caller takes them one by one with TakeResult and hands each back to FreeResult. What is still
 * queued at the end belongs to the request.
 */
#include "zqprotocolstack/stream/listener.h"

#include "zqprotocolstack/stream/check_stream.h"

// Serialize hands over an array that the caller must delete, hence the unique_ptr. The reported
// length leaves out the terminator.
static std::string Sent(CReqListenEvent& request, uint32_t subType) {
  request.m_nSubType = subType;
  int length = 0;
  const std::unique_ptr<char[]> text(request.Serialize(&length));
  EXPECT_EQ(std::strlen(text.get()), size_t(length));
  return text.get();
}

TEST(ListenEvent, Requests) {
  CReqListenEvent request;
  // The three numbers come back in the JSON as session 7, id 8 and object 9.
  const RequestInfo info = {7, 8, 9};
  // The slots after the third are zero, so the same array also serves as a full list of 64.
  const uint32_t codes[64] = {12888, 5, 13458};
  request.SetListenParam(&info, 0, codes, 3);
  EXPECT_EQ(Sent(request, CReqListenEvent::CreateInstance),
            Line(R"({"id":8,"method":"eventManager.factory.instance","params":null,"session":7})"));
  const std::string attach = R"({"id":8,"method":"eventManager.attach","object":9,)";
  // With 0 as second argument the codes are ignored and "All" is requested.
  EXPECT_EQ(Sent(request, CReqListenEvent::Subscription), Line(attach + R"("params":{"codes":["All"]},"session":7})"));
  request.SetListenParam(&info, 1, codes, 64);
  // Code 5 and the zero slots have no name to send and are skipped; the two known codes remain.
  EXPECT_EQ(Sent(request, CReqListenEvent::Subscription),
            Line(attach + R"("params":{"codes":["RobotEmergencyStop","GestureDetection"]},"session":7})"));
  request.SetListenParam(&info, 1, codes, 0);
  // An empty list leaves out params altogether instead of sending an empty codes array.
  EXPECT_EQ(Sent(request, CReqListenEvent::Subscription), Line(attach + R"("session":7})"));
}

TEST(ListenEvent, Replies) {
  // The values are the return value, GetResult and m_nReply. Creating an instance puts the
  // returned number in m_nReply, while subscribing turns the answer into 1 or 0, with an error
  // object counting as 0. A notification returns 0 but sets the result to 1, and broken text or an
  // unknown step leaves both at -1.
  const struct {
    uint32_t subType;
    const char *text, *values;
  } cases[] = {{CReqListenEvent::CreateInstance, R"({"result":1234})", "1 -1 1234"},
               {CReqListenEvent::CreateInstance, "{}", "1 -1 -1"},
               {CReqListenEvent::Subscription, R"({"result":true})", "1 0 1"},
               {CReqListenEvent::Subscription, R"({"result":false})", "1 0 0"},
               {CReqListenEvent::Subscription, R"({"error":{"code":1}})", "1 0 0"},
               {CReqListenEvent::Subscription, R"({"method":"client.notifyEventStream"})", "0 1 -1"},
               {CReqListenEvent::Subscription, "{", "0 -1 -1"},
               {5, "{}", "0 -1 -1"}};
  for (const auto& c : cases) {
    CReqListenEvent request;
    request.m_nSubType = c.subType;
    const int handled = request.Deserialize(c.text, 1);
    EXPECT_EQ(Values(handled, request.GetResult(), request.m_nReply), c.values) << c.text;
  }
}

TEST(ListenEvent, Notifications) {
  // Event names are case sensitive, which makes "robotslip" an unknown event.
  const std::string slip = R"({"Code":"RobotSlip","Data":{"EventID":)", unknown = R"({"Code":"robotslip","Data":{}})";
  const struct {
    std::string method, events;
    // The first number is what ParseResponse returned, followed by the EventID of each queued
    // event. Unknown events are skipped without stopping the list, and a single object is accepted
    // in place of an array.
    const char* ids;
  } cases[] = {{"client.NotifyEventStream", "[" + slip + "1}}," + unknown + "," + slip + "2}}]", "1 1 2"},
               {"client.notifyEventStream", slip + "3}}", "1 3"},
               {"client.notifyEventStream", "[" + unknown + "]", "0"},
               {"client.notifyEventStream", "5", "0"},
               {"client.notifyEvents", slip + "3}}", "0"}};
  for (const auto& c : cases) {
    CReqListenEvent request;
    request.m_nSubType = CReqListenEvent::Subscription;
    const std::string text = R"({"method":")" + c.method + R"(","params":{"eventList":)" + c.events + "}}";
    // The given size ends the JSON, and the seven bytes of "payload" behind it are passed as the
    // extra length.
    std::string found = Values(request.ParseResponse((text + "payload").c_str(), int(text.size()), 7));
    // TakeResult returns false once the queue is empty, which ends the loop.
    for (EventRecord event; request.TakeResult(event); request.FreeResult(&event)) found += Values("", event.EventID);
    EXPECT_EQ(found, c.ids) << text;
  }
  CReqListenEvent request;  // what nobody takes goes with the request
  request.m_nSubType = CReqListenEvent::Subscription;
  EXPECT_EQ(request.Deserialize(
                (R"({"method":"client.notifyEventStream","params":{"eventList":)" + slip + "1}}}}").c_str(), 0),
            1);
  const char* const finger = R"({"method":"client.notifyEventStream","params":{"eventList":{"Code":"Fingerprint",
      "Data":{"CollectResult":true,"FingerprintPacket":{"Count":1,"Length":10}}}}})";
  EXPECT_EQ(request.ParseResponse(finger, 0, -1), 1);  // without what follows the text
  EventRecord event = {};
  // ParseEventText fills the caller's record directly, so the caller frees it; a failed parse, as
  // below, returns false.
  EXPECT_TRUE(request.ParseEventText(slip + "4}}", &event, nullptr, 0));
  EXPECT_EQ(event.EventID, 4u);
  request.FreeResult(&event);
  EXPECT_FALSE(request.ParseEventText("{", &event, nullptr, 0));
}
