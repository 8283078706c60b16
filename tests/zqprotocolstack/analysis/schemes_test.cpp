#include "zqprotocolstack/analysis/schemes.h"

#include "zqprotocolstack/check_request.h"

TEST(Schemes, Requests) {
  CReqGetSchemeInfo get;
  get.m_stuIn.schemeID = 3;
  EXPECT_EQ(Call(get), "intelliScheme.getSchemeInfo " + Line(R"({"schemeID":3})"));
  EXPECT_FALSE(Accepts(get, R"({"result":true,"params":null})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"Infos":[{"schemeID":1,"schemeState":1,"schemeName":"n",
      "masterSlaveMode":-1},{"masterSlaveMode":0},{}]}})"));
  const NET_SCHEME_INFO(&r)[32] = get.m_stuOut.Infos;
  EXPECT_EQ(Values(get.m_stuOut.InfosNum, r[0].schemeID, r[0].schemeState, r[0].schemeName, r[0].masterSlaveMode,
                   r[1].masterSlaveMode, r[2].masterSlaveMode),
            "3 1 1 n 1 2 0");

  CReqBeginTransaction begin;
  EXPECT_FALSE(Accepts(begin, R"({"result":true,"params":null})"));
  EXPECT_TRUE(Accepts(begin, R"({"result":true,"params":{"transactionID":7}})"));
  EXPECT_EQ(begin.m_stuOut.transactionID, 7u);
  EXPECT_EQ(Call<CReqSetScheme>({0, 1, 7, {5}}),
            "intelliScheme.setScheme " + Line(R"({"enable":true,"schemeID":1,"transactionID":7})"));
  EXPECT_EQ(Call<CReqEndTransaction>({0, 7}), "intelliScheme.endTransaction " + Line(R"({"transactionID":7})"));
  EXPECT_EQ(Call<CReqModifyScheme>({0, 1, "n"}),
            "intelliScheme.modifyScheme " + Line(R"({"Info":{"schemeID":1,"schemeName":"n"}})"));
  EXPECT_EQ(Call<CReqDeleteScheme>({0, 1}), "intelliScheme.deleteScheme " + Line(R"({"schemeID":1})"));
}
