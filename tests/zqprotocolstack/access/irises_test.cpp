#include "zqprotocolstack/access/irises.h"

#include "zqprotocolstack/check_request.h"

TEST(Irises, Batches) {
  char photo[] = "abc", eigen[] = "ab";
  NET_IRIS_ENTRY small = {.nType = 2, .szPhotoUrl = "small"};
  const auto insert = std::make_unique<CReqMultiInsertAccessIris>();
  insert->m_stuIn.nNum = 1;
  NET_ACCESS_IRIS_INFO& user = insert->m_stuIn.stuIrisList[0];
  std::strcpy(user.szUserID, "u");
  user.nIrisDataNum = 2;
  NET_IRIS_GROUP& group = user.stuIrisData[0];
  group = {{{1, 3, photo, "url", eigen, 2, 0, 0, {}}}, 1, {1}, &small, {}};
  user.stuIrisData[1].nIrisInfoSmallNum = 3;  // but pstuIrisInfoSmall is null
  EXPECT_EQ(Call(*insert), "AccessIris.insertMulti " + Line(R"({"IrisList":[{"UserID":"u","IrisData":[
      {"IrisInfo":[{"Type":1,"PhotoData":"YWJj","PhotoUrl":"url","EigenValue":"YWI="}],
       "IrisInfoSmall":[{"Type":2,"PhotoUrl":"small"}]},null]}]})"));

  EXPECT_NE(insert->Deserialize(R"({"result":false,"error":{"detail":{"FailCount":2,"FailCodes":[0,123456789]}}})", 0),
            0);
  EXPECT_EQ(Values(insert->m_stuOut.nFailCount, insert->m_stuOut.nFailCodes[0], insert->m_stuOut.nFailCodes[1]),
            "2 0 1");
}

TEST(Irises, List) {
  char photo[8] = {}, eigen[8] = {}, smallPhoto[8] = {};
  NET_IRIS_ENTRY small = {.nPhotoDataLen = 8, .pszPhotoData = smallPhoto, .pszEigenValue = eigen, .nEigenValueLen = 8};
  const auto user = std::make_unique<NET_ACCESS_IRIS_LIST_INFO>();
  NET_IRIS_LIST_GROUP& group = user->stuIrisData[0];
  group.pstuIrisInfoSmall = &small, group.nIrisInfoSmallMax = 1;
  group.stuIrisInfo[0].pszPhotoData = photo, group.stuIrisInfo[0].nPhotoDataLen = 8;
  CReqListAccessIris list;
  list.SetRequest({}, {{0, -1, {"u"}}});
  EXPECT_EQ(Tree(Sent(list))["params"]["UserIDList"].size(), 10u);
  list.m_stuOut.pstuIrisDataList = user.get(), list.m_stuOut.nMaxNum = 1;
  EXPECT_EQ(list.Deserialize(R"({"result":true,"params":{"IrisDataList":[{"UserID":"v","IrisData":[{
      "IrisInfo":[{"Type":1,"PhotoData":"YWJj","PhotoUrl":"url","EigenValue":"YWI="}],
      "IrisInfoSmall":[{"Type":2,"PhotoData":"YWI=","EigenValue":"YWJj","PhotoUrl":"small"},{}]}]},{}]}})",
                             0),
            0);
  const NET_IRIS_LIST_ENTRY& r = group.stuIrisInfo[0];
  EXPECT_EQ(Values(list.m_stuOut.nRetNum, user->szUserID, user->nIrisDataNum, r.nType, photo, r.nPhotoDataLen,
                   r.szPhotoUrl, r.nEigenValueLen, group.nIrisInfoSmallRet, small.nType, smallPhoto,
                   small.nPhotoDataRetLen, eigen, small.nEigenValueRetLen, small.szPhotoUrl),
            "1 v 1 1 abc 3 url 2 1 2 ab 2 abc 3 small");

  int32_t code = 9;
  list.m_stuOut.pFailCodes = &code, list.m_stuOut.nMaxRetNum = 1;
  EXPECT_NE(list.Deserialize(R"({"result":false,"error":{"code":5,"message":"m","detail":{"FailCount":3,"FailCodes":[0],
      "IrisDataList":[{"UserID":"w"}]}}})",
                             0),
            0);
  EXPECT_EQ(Values(code, user->szUserID, list.m_stuOut.nErrorCode, list.m_stuOut.nFailCount), "0 w 5 3");
  EXPECT_EQ(list.Deserialize(R"({"result":true,"params":{"IrisDataList":[{"IrisData":[{"IrisInfoSmall":[{}]}]}]}})", 0),
            0);
  EXPECT_STREQ(smallPhoto, "");
}

TEST(Irises, Search) {
  const auto found = std::make_unique<NET_IRIS_FIND_INFO>();
  CReqDoFindAccessIris find;
  find.SetRequest({}, {{0, 20, 2}, 5}, {0, 0, found.get(), 1});
  EXPECT_EQ(Call(find), "AccessIris.doFind " + Line(R"({"Offset":20,"Count":2,"Token":5})"));
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"Info":[{"UserID":"u","MD5":[{"LeftirisMD5":"a",
      "RightirisMD5":"b","LeftEigenMD5":"c","RightEigenMD5":"d","SmallLeftirisMD5":"e","SmallRightirisMD5":"f",
      "SmallLeftEigenMD5":"g","SmallRightEigenMD5":"h"}]},{}]}})"));
  const NET_IRIS_MD5_INFO& r = found->stuMD5[0];
  EXPECT_EQ(Values(find.m_stuOut.nRetNum, found->szUserID, r.szLeftirisMD5, r.szRightirisMD5, r.szLeftEigenMD5,
                   r.szRightEigenMD5, r.szSmallLeftirisMD5, r.szSmallRightirisMD5, r.szSmallLeftEigenMD5,
                   r.szSmallRightEigenMD5),
            "1 u a b c d e f g h");
}
