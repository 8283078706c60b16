#include "zqprotocolstack/ptz/intelli_tracker.h"

#include "zqprotocolstack/check_request.h"

static std::string Sends(void* detail, int32_t size, uint32_t operation) {
  NET_IN_INTELLI_TRACKER in = {.dwSize = sizeof in, .operation = operation, .detail = detail, .detailSize = size};
  CReqIntelliTracker request;
  request.SetRequestInfo({3, 4, 0});
  request.m_pInput = &in;
  int length = 0;
  const char* text = request.Serialize(&length);
  EXPECT_EQ(text ? std::strlen(text) : 0, size_t(length));
  return text ? text : "none";
}
static std::string Operation(const std::string& method, const std::string& params) {
  return Line(R"({"id":4,"object":0,"session":3,"method":"devIntelliTracker.)" + method + "\",\"params\":" + params +
              "}");
}

TEST(IntelliTracker, Operations) {
  NET_INTELLI_TRACKER_SCENE scene = {sizeof scene, 5};
  NET_INTELLI_TRACKER_SCENE_LIMIT limit = {sizeof limit, 6, 3};
  NET_INTELLI_TRACKER_TRACK_OBJECT object = {sizeof object, -5, {1, 2, 3, 4}, 7, 8, "u"};
  EXPECT_EQ(Sends(&scene, sizeof scene, 0), Operation("markScene", R"({"scene":5})"));
  EXPECT_EQ(Sends(&scene, sizeof scene, 1), Operation("gotoScene", R"({"scene":5})"));
  EXPECT_EQ(Sends(&limit, sizeof limit, 2), Operation("markSceneLimit", R"({"scene":6,"type":"Right"})"));
  limit.type = 7;
  EXPECT_EQ(Sends(&limit, sizeof limit, 3), Operation("gotoSceneLimit", R"({"scene":6,"type":"Top"})"));
  EXPECT_EQ(Sends(&scene, sizeof scene, 4), Operation("markSceneMaxZoom", R"({"scene":5})"));
  EXPECT_EQ(Sends(&object, sizeof object, 5), Operation("trackObject", R"({"object":{"ObjectID":-1,
      "BoundingBox":[1,2,3,4],"TrackTimeOut":7,"StaticTimeOut":8,"LinkTargetUUID":"u"}})"));
  EXPECT_EQ(Sends(nullptr, 0, 6), Operation("start", "null"));
  EXPECT_EQ(Sends(nullptr, 0, 7), Operation("stop", "null"));
  EXPECT_EQ(Sends(nullptr, 0, 8) + Sends(nullptr, 8, 0) + Sends(&limit, sizeof limit, 0), "nonenonenone");

  CReqIntelliTracker request;
  EXPECT_EQ(request.Deserialize("no", 0), 0);
  EXPECT_EQ(request.Deserialize(R"({"result":true})", 0), 1);
  EXPECT_EQ(request.m_nReply, 1);
  EXPECT_EQ(Values(request.Deserialize(R"({"error":{"code":5}})", 0), request.m_nReply), "1 0");
}

TEST(IntelliTracker, Copies) {
  uint32_t older[] = {8, 5};  // a limit without its side
  const NET_IN_INTELLI_TRACKER in = {.dwSize = sizeof in, .operation = 2, .detail = older, .detailSize = 8};
  NET_IN_INTELLI_TRACKER copy = {.dwSize = sizeof copy};
  EXPECT_TRUE(ParamConvertIntelliTrackerIn(&in, &copy));
  const auto* limit = static_cast<const NET_INTELLI_TRACKER_SCENE_LIMIT*>(copy.detail);
  EXPECT_EQ(Values(copy.operation, copy.detailSize, limit->dwSize, limit->scene, limit->type), "2 12 12 5 0");
  EXPECT_TRUE(FreeIntelliTrackerIn(&copy));
  EXPECT_FALSE(copy.detail);

  // An older record that ends before detailSize: the memory behind it isn't read.
  NET_IN_INTELLI_TRACKER old = in;
  old.dwSize = offsetof(NET_IN_INTELLI_TRACKER, detailSize);
  EXPECT_TRUE(ParamConvertIntelliTrackerIn(&old, &copy));
  EXPECT_EQ(Values(copy.operation, copy.detail == nullptr), "2 1");
}

TEST(IntelliTracker, State) {
  CAttachIntelliTrackerDetail attach;
  attach.SetRequestInfo({305, 7, 0});
  EXPECT_EQ(Call(attach), "devIntelliTracker.attachDetail " + Line(R"({"proc":7})"));
  EXPECT_EQ(attach.m_nProc, 7u);
  EXPECT_TRUE(Accepts(attach, R"({"result":true})"));
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyTrackerState","callback":8,"params":{"state":"stop",
      "info":{"stopType":6}}})"));
  EXPECT_EQ(Values(attach.m_nProc, attach.m_stuNotice.state, attach.m_stuNotice.stopType), "8 2 6");
  EXPECT_EQ(attach.Deserialize(R"({"method":"client.notifyTrackerState","params":{}})", 0), 0);
  EXPECT_EQ(attach.m_nProc, 8u);
  EXPECT_EQ(Call<CDetachIntelliTrackerDetail>({8}), "devIntelliTracker.detachDetail " + Line(R"({"proc":8})"));

  for (const uint32_t own : {0, 9}) {
    CReqSetLockDuration lock;
    lock.SetRequest({0, 0, own}, {.time = 4}, 5);
    EXPECT_EQ(Call(lock), "devIntelliTracker.setLockDuration " + Line(R"({"time":4})"));
    EXPECT_EQ(Tree(Sent(lock))["object"].asUInt(), own ? own : 5u);
  }
}
