#include "zqprotocolstack/configuration/config_request.h"

#include "check.h"
#include "config/device/streaming.h"

TEST(ConfigRequest, Envelopes) {
  ConfigNameInput name = {0, "Door"};
  const struct {
    uint32_t kind;
    const char* members;
  } cases[] = {{CReqConfig::Delete, R"("method":"configManager.deleteConfig","params":{"name":"Door"}})"},
               {CReqConfig::MemberNames, R"("method":"configManager.getMemberNames","params":{"name":"Door"}})"},
               {CReqConfig::Multicast, R"("params":null})"}};
  for (const auto& c : cases) {
    CReqConfig request;
    request.SetRequestInfo({3, 4, 0});
    request.m_nSubType = c.kind;
    request.m_pRecord = &name;
    int length = 0;
    EXPECT_EQ(request.Serialize(&length), Line(R"({"session":3,"id":4,"object":0,)" + std::string(c.members)));
  }
}

TEST(ConfigRequest, Replies) {
  CReqConfig request;
  EXPECT_EQ(request.Deserialize("{}", 0), 0);
  request.m_nSubType = CReqConfig::Delete;
  ConfigDeleteResult deleted = {};
  request.m_pRecord = &deleted;
  EXPECT_EQ(Values(request.Deserialize("{", 0), request.Deserialize("{}", 0), request.GetResult()), "0 1 -1");
  EXPECT_EQ(Values(request.Deserialize(R"({"error":{"code":5}})", 0), request.m_nReply), "1 0");
  EXPECT_EQ(request.Deserialize(R"({"result":false,"params":{"options":["needreboot","ValidateFailed","x"]}})", 0), 1);
  EXPECT_EQ(Values(deleted.options, request.GetResult(), request.m_nReply), "18 0 0");

  char first[20] = "", second[9] = "12345678";
  ConfigMemberBuffer names[3] = {{0, 0, first, 20, 0}, {0, 0, second, 8, 0}, {}};
  ConfigMemberNames members = {{}, 2, 0, 0, names};
  request.m_nSubType = CReqConfig::MemberNames;
  request.m_pRecord = &members;
  EXPECT_EQ(request.Deserialize(R"({"result":true,"params":{"names":["0123456789","0123456789","c"]}})", 0), 1);
  EXPECT_EQ(Values(members.count, first, names[0].length, second, names[1].length, names[1].dwSize, names[2].dwSize),
            "2 0123456789 11 0123456 8 24 0");

  const auto multicast = std::make_unique<CFG_MULTICAST_INFO>();
  multicast->stuZEZI.nCount = 1;  // of another device
  request.m_nSubType = CReqConfig::Multicast;
  request.m_pRecord = multicast.get();
  const std::string entry = R"({"Enable":true,"MulticastAddr":"a","Port":1,"LocalAddr":"l","Channel":2,
                                "StreamType":"extra2"})";
  EXPECT_EQ(request.Deserialize(
                (R"({"result":false,"params":{"table":{"RTP":{},"TS":)" + ListOf(300, entry) + "}}}").c_str(), 0),
            1);
  const CFG_MULTICAST_ENTRY_INFO& last = multicast->stuTS.stuEntries[255];
  EXPECT_EQ(Values(multicast->stuTS.dwSize, multicast->stuTS.nCount, multicast->stuRTP.dwSize,
                   multicast->stuZEZI.nCount, last.dwSize, last.bEnable, last.szMulticastAddr, last.nPort,
                   last.szLocalAddr, last.nChannel, last.emStreamType),
            "137224 256 0 0 536 1 a 1 l 2 2");
  request.Deserialize(R"({"result":true,"params":{"table":null}})", 0);
  EXPECT_EQ(multicast->stuTS.nCount, 0);
}
