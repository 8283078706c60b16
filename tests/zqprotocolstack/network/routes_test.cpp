#include "zqprotocolstack/network/routes.h"

#include "zqprotocolstack/check_request.h"

TEST(Routes, Change) {
  const NET_ROUTE_INFO route = {"d", 1, "n", 2, "", 3, {}};
  const std::string text = R"({"Destination":"d","MaskLength":1,"NextHop":"n","Distance":2,"Egress":"","Type":3})";
  EXPECT_EQ(Call<CReqAddRouteInfo>({0, route}), "NetInterfaceManager.addRouteInfo " + Line("{\"Info\":" + text + "}"));
  EXPECT_TRUE(Has(Tree(Call<CReqModRouteInfo>({0, {}, route}).substr(33)),
                  R"({"Info":{"OldRouteInfo":{"Type":0},"NewRouteInfo":)" + text + "}}"));
  const auto remove = std::make_unique<CReqDelRouteInfo>();
  EXPECT_EQ(Call(*remove), "NetInterfaceManager.delRouteInfo null\n");
  remove->m_stuIn.InfoNum = 300;
  EXPECT_EQ(Tree(Sent(*remove))["params"]["Info"].size(), 256u);
}

TEST(Routes, Find) {
  EXPECT_EQ(Call<CReqStartFindRoute>({0, -1}), "NetInterfaceManager.startFindRoute null\n");
  CReqStartFindRoute start;
  EXPECT_EQ(Call(start), "NetInterfaceManager.startFindRoute " + Line(R"({"Condition":{"Type":0}})"));
  EXPECT_TRUE(Accepts(start, R"({"result":true,"params":{"Token":4,"Count":5}})"));
  EXPECT_EQ(Values(start.m_stuOut.token, start.m_stuOut.totalCount), "4 5");
  CReqDoFindRoute find;
  find.SetRequest({}, {{0, 1, 2}, 4});
  EXPECT_EQ(Call(find), "NetInterfaceManager.doFindRoute " + Line(R"({"Token":4,"Offset":1,"Count":2})"));
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"Info":[{},{"NextHop":"n"}]}})"));
  EXPECT_EQ(Values(find.m_stuOut->InfoNum, find.m_stuOut->Info[1].NextHop), "2 n");
  EXPECT_FALSE(Accepts(find, R"({"result":true,"params":{}})"));
}
