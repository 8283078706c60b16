#include "zqprotocolstack/face/work_suits.h"

#include "zqprotocolstack/check_request.h"

TEST(WorkSuits, Requests) {
  const std::string service = "WorkSuitCompareServer.";
  const auto create = std::make_unique<CReqCreateWorkSuitCompareGroup>();
  create->m_stuIn.Group.GroupType = 2;
  EXPECT_EQ(Call(*create),
            service + "createGroup " + Line(R"({"Group":{"CutoutPolicy":0,"GroupDetail":"","GroupName":""}})"));
  EXPECT_TRUE(Accepts(*create, R"({"result":true,"params":{"GroupID":"g"}})"));
  EXPECT_STREQ(create->m_stuOut.GroupID, "g");
  const auto modify = std::make_unique<CReqModifyWorkSuitCompareGroup>();
  modify->m_stuIn.Group.Similarity = 80;
  EXPECT_EQ(Call(*modify), service + "modifyGroup " + Line(R"({"Group":{"GroupDetail":"","GroupID":"","GroupName":"",
      "GroupType":"","Similarity":80}})"));
  EXPECT_EQ(Call<CReqDeleteWorkSuitCompareGroup>({.GroupID = "g"}),
            service + "deleteGroup " + Line(R"({"GroupID":"g"})"));

  const auto groups = std::make_unique<NET_WORK_SUIT_COMPARE_GROUP_INFO[]>(1);
  CReqFindWorkSuitCompareGroup find;
  find.m_stuOut.MaxGroupNum = 1;
  find.m_stuOut.Groups = groups.get();
  EXPECT_EQ(Call(find), service + "findGroup " + Line(R"({"GroupID":""})"));
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"GroupList":[{"GroupID":"g","CutoutPolicy":2,
      "GroupType":"BlockListDB","Channels":[4,5],"Similarity":[80]},{}]}})"));
  EXPECT_EQ(Values(find.m_stuOut.GroupNum, groups[0].CutoutPolicy, groups[0].GroupType, groups[0].ChannelNum,
                   groups[0].Channels[1].Channel, groups[0].Channels[0].Similarity),
            "1 -1 1 2 5 80");
  EXPECT_EQ(find.Deserialize(R"({"result":true,"params":{"GroupList":5}})", 0), ERR_DATA_INVALID);

  const auto set = std::make_unique<CReqSetWorkSuitCompareGroupToChannel>();
  set->m_stuIn.GroupNum = 2;
  set->m_stuIn.Groups[1].Similary = 80;
  EXPECT_EQ(Call(*set),
            service + "setGroup " + Line(R"({"Channel":0,"GroupList":[{"GroupID":""},{"GroupID":"","Similary":80}]})"));

  CReqGetWorkSuitCompareGroupAppendToken token;
  EXPECT_EQ(Call(token), service + "getAppendToken null\n");
  EXPECT_TRUE(Accepts(token, R"({"result":true,"params":{"Token":7}})"));
  EXPECT_EQ(token.m_stuOut.Token, 7u);
  NET_WORK_SUIT_INFO suit = {.SourceUID = "u", .Length = 5};
  CReqMultiAppendToWorkSuitCompareGroup append;
  append.m_stuIn = {.WorkSuitNum = 1, .WorkSuits = &suit, .Token = 7, .State = {true}};
  EXPECT_EQ(Call(append), service + "multiAppend " + Line(R"({"Info":{"State":true,"Token":7},"WorkSuit":[{"GroupID":"",
      "GroupName":"","SourceFileName":"","SourceUID":"u","Image":{"FilePath":"","Height":0,"Length":5,"Offset":0,
      "Width":0}}]})"));
  CReqDeleteWorkSuitBySourceUID remove;
  EXPECT_EQ(Call(remove), service + "deleteBySourceUID " + Line(R"({"GroupID":""})"));
  const std::string codes = R"({"result":false,"params":{"ErrCode":[0,3,"1"]}})";
  EXPECT_FALSE(Accepts(append, codes) || Accepts(remove, codes));
  EXPECT_EQ(Values(append.m_stuOut.ErrCodeNum, append.m_stuOut.ErrCode[1], append.m_stuOut.ErrCode[2],
                   remove.m_stuOut.ErrCode[0], remove.m_stuOut.ErrCode[1]),
            "3 3 -1 0 -1");
}
