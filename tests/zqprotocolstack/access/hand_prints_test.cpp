#include "zqprotocolstack/access/hand_prints.h"

#include "zqprotocolstack/check_request.h"

TEST(HandPrints, Batches) {
  const auto user = std::make_unique<NET_ACCESS_HANDPRINT_INFO>();
  std::strcpy(user->szUserID, "u");
  user->nHandPrintNum = 1;
  NET_HANDPRINT_GROUP& group = user->stuHandPrint[0];
  group.nGroupID = 7, group.nHandNum = 2;
  group.stuHand[1] = {3, 3, {'a', 'b', 'c'}, "url", "eigen", 2, {'a', 'b'}, "infrared", "iurl", {}};
  group.stuHand[0].nHandPhotoLen = 5;  // the photo begins with a zero byte: so it isn't sent
  CReqInsertMultiAccessHandPrint insert;
  insert.SetRequest({}, {0, 1, user.get()});
  EXPECT_EQ(Call(insert), "AccessHandPrint.insertMulti " + Line(R"({"HandPrintList":[{"UserID":"u","HandPrintData":[
      {"GroupID":7,"HandPrintInfo":[{"Type":0},{"Type":3,"PhotoUrl":"url","InfraredPhotoUrl":"iurl","EigenValue":"eigen",
       "InfraredEigenValue":"infrared","HandPhotoData":"YWJj","InfraredHandPhotoData":"YWI="}]}]}]})"));
  EXPECT_TRUE(Has(Tree(Sent(insert)), R"({"service":"ACS"})"));
  int length = 0;
  for (const int wrong : {0, 409601}) {
    group.stuHand[1].nHandPhotoLen = wrong;
    EXPECT_FALSE(insert.Serialize(&length));
  }
  insert.SetRequest({}, {0, 1, nullptr});
  EXPECT_EQ(Call(insert), "AccessHandPrint.insertMulti null\n");

  int32_t codes[3] = {9, 9, 9};
  insert.m_stuOut.nMaxRetNum = 2, insert.m_stuOut.pFailCodes = codes;
  EXPECT_NE(insert.Deserialize(R"({"result":false,"error":{"code":5,"message":"m",
      "detail":{"FailCount":4,"FailCodes":[0,123456789,1]}}})",
                               0),
            0);
  const NET_OUT_HANDPRINT_WRITE& r = insert.m_stuOut;
  EXPECT_EQ(Values(r.nErrorCode, r.szMessage, r.nFailCount, r.nRetFailCodes, codes[0], codes[2]), "5 m 4 2 0 9");
  EXPECT_EQ(codes[1], ERR_DATA_INVALID);  // a failure that the library doesn't know is no success
}

TEST(HandPrints, List) {
  CReqListAccessHandPrint list;
  list.SetRequest({}, {{0, 1, {"u"}}});
  EXPECT_EQ(Call(list), "AccessHandPrint.list " + Line(R"({"UserIDList":["u"]})"));
  CReqRemoveMultiAccessHandPrint remove;
  remove.SetRequest({}, {{0, 1, {"u"}}});
  EXPECT_EQ(Call(remove), "AccessHandPrint.removeMulti " + Line(R"({"UserList":["u"]})"));

  const auto user = std::make_unique<NET_ACCESS_HANDPRINT_INFO>();
  list.m_stuOut.pstuHandPrintList = user.get(), list.m_stuOut.nMaxNum = 1;
  const std::string users = R"({"HandPrintDataList":[{"UserID":"v","HandPrintData":[{"GroupID":7,"HandPrintInfo":[
      {"Type":3,"PhotoUrl":"url","EigenValue":"eigen","HandPhotoData":"YWJj","InfraredHandPhotoData":"YWI="}]}]},{}]})";
  EXPECT_TRUE(Accepts(list, R"({"result":true,"params":)" + users + "}"));
  const NET_HANDPRINT_HAND& hand = user->stuHandPrint[0].stuHand[0];
  EXPECT_EQ(Values(list.m_stuOut.nRetNum, user->szUserID, user->nHandPrintNum, user->stuHandPrint[0].nGroupID,
                   user->stuHandPrint[0].nHandNum, hand.nType, hand.szPhotoUrl, hand.szEigenValue, hand.nHandPhotoLen,
                   hand.nInfraredHandPhotoLen),
            "1 v 1 7 1 3 url eigen 3 2");
  user->szUserID[0] = 0;
  EXPECT_NE(list.Deserialize((R"({"result":false,"error":{"detail":)" + users + "}}").c_str(), 0), 0);
  EXPECT_STREQ(user->szUserID, "v");
  const std::string large =
      R"({"HandPrintData":[{"HandPrintInfo":[{"EigenValue":")" + std::string(4096, 'e') + "\"}]}]}";
  EXPECT_TRUE(Accepts(list, R"({"result":true,"params":{"HandPrintDataList":[)" + large + "]}}"));
  EXPECT_STREQ(hand.szEigenValue, "");
}

TEST(HandPrints, Search) {
  EXPECT_EQ(Call<CReqStartFindAccessHandPrint>({0, R"({"UserID":"u"})"}),
            "AccessHandPrint.startFind " + Line(R"({"Condition":{"UserID":"u"}})"));
  CReqStartFindAccessHandPrint start;
  start.SetRequest({}, {0, "no JSON"});
  EXPECT_EQ(Call(start), "AccessHandPrint.startFind null\n");
  EXPECT_TRUE(Accepts(start, R"({"result":true,"params":{"Token":1,"Total":2,"Caps":3}})"));
  EXPECT_EQ(Values(start.m_stuOut.Token, start.m_stuOut.Total, start.m_stuOut.Caps), "1 2 3");

  NET_HANDPRINT_FIND_INFO found[2] = {};
  CReqDoFindAccessHandPrint find;
  find.SetRequest({}, {{0, 20, 2}, 5});
  EXPECT_EQ(Call(find), "AccessHandPrint.doFind " + Line(R"({"Token":5,"Offset":20,"Count":2})"));
  EXPECT_NE(find.Deserialize(R"({"result":true,"params":{"Info":[{}]}})", 0), 0);  // pstuInfo is null
  find.m_stuOut.pstuInfo = found, find.m_stuOut.nMaxNum = 2;
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"Info":[{"UserID":"u","MD5":[{"Type":1,"PhotoMD5":"a",
      "EigenValueMD5":"b","InfraPhotoMD5":"c","InfraEigenValueMD5":"d"}]}]}})"));
  const NET_HANDPRINT_MD5_INFO& r = found[0].stuMD5[0];
  EXPECT_EQ(Values(find.m_stuOut.nRetNum, found[0].szUserID, found[0].nMD5Num, r.nType, r.szPhotoMD5, r.szEigenValueMD5,
                   r.szInfraPhotoMD5, r.szInfraEigenValueMD5),
            "1 u 1 1 a b c d");
  EXPECT_NE(find.Deserialize(R"({"result":true,"params":{}})", 0), 0);
}

TEST(HandPrints, PalmEigenValues) {
  char photo[] = "abc", infrared[] = "ab";
  const auto eigen = std::make_unique<CReqGetAccessHandPrintPalmEigen>();
  eigen->SetRequest({}, {0, 3, photo, infrared, 2});
  EXPECT_EQ(Call(*eigen),
            "AccessHandPrint.getPalmEigen " + Line(R"({"HandPhotoData":"YWJj","InfraredHandPhotoData":"YWI="})"));
  eigen->SetRequest({}, {});
  EXPECT_EQ(Call(*eigen), "AccessHandPrint.getPalmEigen null\n");
  EXPECT_TRUE(Accepts(*eigen, R"({"result":true,"params":{"EigenValue":"YWJj","InfraredEigenValue":"YWI="}})"));
  EXPECT_EQ(
      Values(eigen->m_stuOut.nEigenValueLen, eigen->m_stuOut.byEigenValue[2], eigen->m_stuOut.nInfraredEigenValueLen),
      "3 99 2");
  eigen->Deserialize(R"({"result":false,"error":{"code":5,"message":"m"}})", 0);
  EXPECT_EQ(Values(eigen->m_stuOut.nErrorCode, eigen->m_stuOut.szMessage), "5 m");
}
