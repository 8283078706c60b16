#include "zqprotocolstack/ptz/master_slave_tracker.h"

#include "zqprotocolstack/check_request.h"

// What is sent for a method, its input made from the caller's record.
template <class T> static std::string Sends(const char* method, T in) {
  in.dwSize = sizeof in;
  MainSubRecord caller = {}, record = {};
  std::strcpy(caller.method, method);
  std::strcpy(record.method, method);
  caller.block = &in;
  EXPECT_TRUE(AllocMainSubInput(&record) && CopyMainSubInputBySize(&caller, &record));
  CReqMainSub request;
  request.SetRequestInfo({3, 4, 0});
  request.m_pInput = &record;
  int length = 0;
  const char* text = request.Serialize(&length);
  return text ? text : "none";
}

static std::string Tracker(const std::string& method, const std::string& params) {
  return Line(R"({"id":4,"object":0,"session":3,"method":")" + method + "\",\"params\":" + params + "}");
}

TEST(MasterSlaveTracker, Sends) {
  EXPECT_EQ(Sends("masterSlaveTracker.start", MainSubNothing()), Tracker("masterSlaveTracker.start", "null"));
  EXPECT_EQ(Sends("another", MainSubNothing()), Tracker("another", "null"));
  EXPECT_EQ(Sends("masterSlaveTracker.selectPointTrack", MainSubPointInput{0, {1, -2}}),
            Tracker("masterSlaveTracker.selectPointTrack", R"({"point":[1,-2]})"));
  EXPECT_EQ(
      Sends("masterSlaveTracker.manualSelectObjectTrack", MainSubObjectInput{0, -5}),
      Tracker("masterSlaveTracker.manualSelectObjectTrack", R"({"object":{"BoundingBox":[0,0,0,0],"ObjectID":-1}})"));
  EXPECT_EQ(Sends("masterSlaveTracker.addCalibratePoint",
                  MainSubAddPointInput{0, {1}, {sizeof(MainSubPointPair), {1, 2}, {3, 4}}}),
            Tracker("masterSlaveTracker.addCalibratePoint",
                    R"({"masterPoint":[1,2],"slavePoint":[3,4],"slavePointEnable":true})"));
  EXPECT_EQ(Sends("masterSlaveTracker.removeCalibratePoint", MainSubRemovePointInput{0, {5, 6}}),
            Tracker("masterSlaveTracker.removeCalibratePoint", R"({"masterPoint":[5,6]})"));
  MainSubRecord empty = {"masterSlaveTracker.start", nullptr};
  CReqMainSub request;
  int length = 0;
  EXPECT_FALSE(request.Serialize(&length));
  request.m_pInput = &empty;
  EXPECT_FALSE(request.Serialize(&length));
}

TEST(MasterSlaveTracker, Receives) {
  CReqMainSub request;
  EXPECT_FALSE(request.SetMethod(nullptr));
  EXPECT_TRUE(request.SetMethod("masterSlaveTracker.getCalibratePoints"));
  EXPECT_EQ(request.Deserialize("no", 0), 0);
  Json::Value reply = Tree(R"({"result":true,"params":{"pointGroups":)" +
                           ListOf(300, R"({"masterPoint":[1,2],"slavePoint":[70000,4,5]})") + "}}");
  Mistreat(reply, [&] { request.Deserialize(Json::Write(reply).c_str(), 0); });
  EXPECT_EQ(request.Deserialize(Json::Write(reply).c_str(), 0), 1);
  const auto* points = static_cast<const CalibratePointsOutput*>(request.m_stuReply.block);
  const MainSubPointPair& last = points->pointGroups[255];
  EXPECT_EQ(Values(request.m_nReply, points->dwSize, points->pointGroupsNum, last.dwSize, last.masterPoint[0],
                   last.masterPoint[1], last.slavePoint[0], last.slavePoint[1]),
            "1 3080 256 12 1 2 4464 4");

  uint32_t shorter[500] = {sizeof shorter};  // has no room for all pairs
  MainSubRecord to = {"masterSlaveTracker.getCalibratePoints", shorter};
  EXPECT_TRUE(CopyMainSubOutputBySize(&request.m_stuReply, &to));
  EXPECT_EQ(Values(shorter[1], shorter[3]), "256 0");

  request.SetMethod("masterSlaveTracker.addCalibratePoint");
  EXPECT_EQ(request.Deserialize(R"({"params":{"slavePoint":[1.5,2]}})", 0), 1);
  const auto* added = static_cast<const MainSubAddPointOutput*>(request.m_stuReply.block);
  EXPECT_EQ(Values(request.m_nReply, added->slavePoint[0], added->slavePoint[1]), "1 0 2");
  request.SetMethod("masterSlaveTracker.stop");
  EXPECT_EQ(request.Deserialize(R"({"result":false})", 0), 1);
  EXPECT_EQ(Values(request.m_nReply, request.m_stuReply.block), "0 0");
}
