#include "zqprotocolstack/access/partners.h"

#include "zqprotocolstack/check_request.h"

TEST(Partners, Users) {
  const std::string user =
      R"({"UserID":"u","CompanionName":["a","b"],"CompanionCompany":["c","d"],"CompanionCard":["e","f"]})";
  AccessUserPartners users[3] = {};
  ReqAccessOperateList list;
  list.SetRequest({}, {0, 2, {"u", "v"}}, {0, 2, users, 0});
  EXPECT_EQ(Call(list), "AccessPartner.listUserPartner " + Line(R"({"UserIDList":["u","v"]})"));
  EXPECT_TRUE(Accepts(list, R"({"result":true,"params":{"Users":)" + ListOf(3, user) + "}}"));
  EXPECT_EQ(Values(list.m_stuOut.nRetNum, users[1].PartnerNum, users[1].Partners[1].CompanionCard, users[2].UserID),
            "2 2 f ");
  EXPECT_NE(list.Deserialize(R"({"result":false})", 0), 0);
  EXPECT_EQ(users[1].PartnerNum, 2);
  ReqAccessOperateRefresh refresh;
  refresh.SetRequest({}, {0, {2}, users});
  EXPECT_EQ(Call(refresh), "AccessPartner.refreshUserPartner " + Line(R"({"UserList":)" + ListOf(2, user) + "}"));
  EXPECT_EQ(Tree(Sent(refresh))["service"].asString(), "ACS");
  const auto remove = std::make_unique<ReqAccessOperateDel>();
  remove->m_stuIn.nNum = 150;
  EXPECT_EQ(Tree(Sent(*remove))["params"]["UserIDList"].size(), 100u);
}

TEST(Partners, Communities) {
  std::vector<Community> all(200);
  all[0] = {"i", "a", "n", {{"c", "d", {}}}, 1, {}};
  all[1].ChannelNum = 70;
  CSetCommunityInfo set;
  set.SetRequest({}, {0, 1, all.data()});
  EXPECT_EQ(Call(set), "CommunityInfoManager.setCommunityInfo " + Line(R"({"CommunityInfo":[{"CommunityId":"i",
      "CommunityAddr":"a","CommunityName":"n","ChannelList":[{"ChannelCode":"c","ChannelName":"d"}]}]})"));
  set.m_stuIn.nNum = 200;
  const Json::Value sent = Tree(Sent(set))["params"]["CommunityInfo"];
  EXPECT_EQ(Values(sent.size(), sent[1]["ChannelList"].size()), "128 64");
  EXPECT_EQ(set.Deserialize("{}", 0), ERR_DATA_INVALID);
}
