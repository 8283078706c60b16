#include "zqprotocolstack/system/calls.h"

#include "zqprotocolstack/check_request.h"

struct GetDoor : Request<"door.get", One<"channel">, One<"seconds">> {};
struct Unsent : IREQ {
  Unsent() : IREQ("none") {}
  bool PacketParams(Json::Value&) override { return false; }
};

TEST(SystemCalls, Several) {
  GetDoor first, second;
  Unsent unsent;
  CReqMulticall calls;
  int length = 5;
  EXPECT_FALSE(calls.AddRequest(nullptr));
  EXPECT_FALSE(calls.Serialize(&length));
  first.SetRequest({3, 8, 0}, {1});
  for (IREQ* request : std::initializer_list<IREQ*>{&first, &unsent, &second}) EXPECT_TRUE(calls.AddRequest(request));
  EXPECT_EQ(Call(calls), "system.multicall " + Line(R"([{"id":8,"method":"door.get","params":{"channel":1},"session":3},
                                         {"id":0,"method":"door.get","params":{"channel":0},"session":0}])"));
  EXPECT_EQ(calls.m_lstErrors[0], ERR_DATA_INVALID);  // no reply yet
  EXPECT_TRUE(Accepts(calls, R"({"result":true,"params":[{"result":true,"params":{"seconds":4}},
                              {"result":true,"params":{"seconds":5}},{"result":true,"params":{"seconds":6}}]})"));
  EXPECT_EQ(Values(first.m_stuOut.value, second.m_stuOut.value), "4 5");
  Sent(calls);
  EXPECT_TRUE(Accepts(calls, R"({"result":true,"params":[{"result":true,"params":{"seconds":7}},null]})"));
  EXPECT_EQ(first.m_stuOut.value, 7);
  EXPECT_EQ(Values(calls.m_lstErrors[0], calls.m_lstErrors[2] == ERR_DATA_INVALID), "0 1");  // no reply for the last
  EXPECT_EQ(calls.Deserialize(R"({"params":[{"result":true}]})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(first.m_stuOut.value, 7);
}

TEST(SystemCalls, Cascade) {
  GetDoor door;
  CJsonParamsCascadeCallReq call;
  int length = 0;
  EXPECT_FALSE(call.Serialize(&length));
  CascadeCallTarget target = {0, -1, 4};
  call.Init({3, 8, 0}, &door, "text", &target);
  EXPECT_EQ(Call(call), "system.cascadeCall " + Line(R"({"channel":4,"content":"text"})"));
  target.type = 0;
  EXPECT_EQ(Call(call), "system.cascadeCall " + Line(R"({"channel":4,"content":"text","type":0})"));
  EXPECT_TRUE(Accepts(call, R"({"result":true,"params":{"content":"{\"result\":true,\"params\":{\"seconds\":9}}"}})"));
  EXPECT_EQ(door.m_stuOut.value, 9);
  for (const char* reply :
       {R"({"result":false,"error":{"code":268632064}})", R"({"result":1,"params":{"content":""}})", "no"})
    EXPECT_EQ(call.Deserialize(reply, 0), ERR_JSON_PARSE) << reply;
}

TEST(SystemCalls, Names) {
  CReqSystemListService services;
  CReqSystemListMethod methods("door.listMethod");
  CReqSystemSupportTargetListMethod targets;
  EXPECT_EQ(Call(methods), "door.listMethod null\n");
  for (int i = 0; i < 2; ++i) {
    services.Deserialize(R"({"result":true,"params":{"service":["a","b"]}})", 0);
    methods.Deserialize(R"({"result":true,"params":{"method":["a","b"]}})", 0);
    targets.Deserialize(R"({"result":true,"params":{"list":["c"]}})", 0);
  }
  EXPECT_EQ(Values(services.m_lstNames.size(), methods.m_lstNames.size(), targets.m_lstNames[0]), "4 2 c");
  EXPECT_EQ(services.Deserialize(R"({"result":false,"error":{"code":268632064}})", 0), int(0x8000043e));
  EXPECT_EQ(targets.Deserialize(R"({"result":true,"params":{"list":[]}})", 0), 0);
  EXPECT_EQ(targets.Deserialize(R"({"result":true,"params":{"list":"x"}})", 0), ERR_DATA_INVALID);
  EXPECT_TRUE(targets.m_lstNames.empty());
}
