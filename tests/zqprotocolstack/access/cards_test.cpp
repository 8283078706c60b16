#include "zqprotocolstack/access/cards.h"

#include "zqprotocolstack/check_request.h"

TEST(AccessCards, Batches) {
  ACS_CARD_RECORD cards[2] = {{.szCardNo = "1", .szUserID = "u", .nCardType = 3, .szDynamicCheckCode = "c"},
                              {.szCardNo = "2", .szUserID = "u", .szUserIDEx = "long", .bUserIDEx = {1}}};
  int32_t codes[3] = {9, 9, 9};
  COperateAccessCardService_Insert insert;
  insert.SetRequest({305, 7, 0}, {0, {2}, cards}, {.nMaxRetNum = 2, .pFailCodes = codes});
  EXPECT_EQ(Sent(insert), Line(R"({"id":7,"method":"AccessCard.insertMulti","service":"ACS","session":305,
      "params":{"CardList":[{"CardNo":"1","UserID":"u","CardType":3,"DynamicCheckCode":"c"},
                            {"CardNo":"2","UserID":"long","CardType":0,"DynamicCheckCode":""}]}})"));
  EXPECT_TRUE(Accepts(insert, R"({"result":true,"error":{"detail":{"FailCodes":[0,0]}}})"));
  std::fill_n(codes, 3, 9);
  insert.Deserialize(R"({"result":false,"error":{"code":268632064,"detail":{"FailCodes":[0,286064897,5],
                         "ExtraInfo":["a",7,"b"]}}})",
                     0);
  EXPECT_EQ(Values(codes[0], codes[1], codes[2]), "0 2 9");
  EXPECT_EQ(Values(insert.m_stuOut.nExtraInfoNum, insert.m_stuOut.szExtraInfo[1], insert.m_stuOut.szExtraInfo[2]),
            "3  b");

  COperateAccessCardService_Update update;
  update.SetRequest({}, {0, {-1}, cards}, {{.nMaxRetNum = -1, .pFailCodes = codes}, 0});
  EXPECT_EQ(Call(update), "AccessCard.updateMulti null\n");
  update.Deserialize(R"({"result":false,"ErrCode":4,"error":{"detail":{"FailCodes":[1]}}})", 0);
  EXPECT_EQ(Values(update.m_stuOut.ErrCode, codes[0]), "4 0");

  COperateAccessCardService_Remove remove;
  remove.SetRequest({}, {.nNum = 150}, {.nMaxRetNum = 3, .pFailCodes = codes});
  EXPECT_EQ(Tree(Sent(remove))["params"]["CardNoList"].size(), 100u);
  remove.Deserialize(R"({"result":false,"error":{"detail":{"FailCodes":[1]}}})", 0);
  EXPECT_EQ(codes[0], 1);
  EXPECT_EQ(Call<COperateAccessCardService_Clear>({}), "AccessCard.removeAll null\n");
}

TEST(AccessCards, FailCodes) {  // as controllers send them, and as callers get them
  const struct {
    int32_t sent, code;
  } cases[] = {{0, 0},           {0x110d0101, 2},  {0x110d0119, 20}, {0x11350005, 25}, {0x110d0120, 27},
               {0x11350019, 49}, {0x100e0000, 50}, {0x11350017, 47}, {0x110d0148, 1},  {0x1135001a, 62},
               {0x110d0141, 67}, {1, 1},           {0x10030000, 1}};
  for (const auto& c : cases) {
    int32_t code = 9;
    COperateAccessCardService_Remove remove;
    remove.SetRequest({}, {}, {.nMaxRetNum = 1, .pFailCodes = &code});
    remove.Deserialize((R"({"result":false,"error":{"detail":{"FailCodes":[)" + Values(c.sent) + "]}}}").c_str(), 0);
    EXPECT_EQ(code, c.code) << std::hex << c.sent;
  }
}

TEST(AccessCards, List) {
  ACS_CARD_RECORD cards[3] = {};
  int32_t codes[3] = {};
  COperateAccessCardService_Get get;
  get.SetRequest({}, {.nNum = 2, .szCardNo = {"1", "2"}}, {.nMaxNum = 2, .pstuInfo = cards, .pFailCodes = codes});
  EXPECT_EQ(Call(get), "AccessCard.list " + Line(R"({"CardNoList":["1","2"]})"));
  const std::string card = R"({"CardNo":"5","UserID":")" + std::string(40, 'u') + R"(","UpdateTime":1704423845})";
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"Cards":)" + ListOf(3, card) + "}}"));
  EXPECT_EQ(Values(cards[1].szCardNo, std::strlen(cards[1].szUserID), std::strlen(cards[1].szUserIDEx),
                   cards[1].bUserIDEx, cards[1].stuUpdateTime.Day, cards[2].szCardNo),
            "5 31 40 1 5 ");

  // A refusal brings a card for each code, or changes none.
  get.Deserialize(R"({"result":false,"error":{"code":1}})", 0);
  EXPECT_STREQ(cards[0].szCardNo, "5");
  get.Deserialize(
      (R"({"result":false,"error":{"detail":{"FailCodes":[1],"Cards":)" + ListOf(2, R"({"CardNo":"6"})") + "}}}")
          .c_str(),
      0);
  EXPECT_EQ(Values(codes[0], cards[0].szCardNo, cards[1].szCardNo), "1 6 ");
}

TEST(AccessCards, Search) {
  const auto condition = [](const ACS_CARD_FIND_START_IN& in) { return Call<CReqCardInfoServiceStartFind>(in); };
  EXPECT_EQ(condition({}), "AccessCard.startFind " + Line(R"({"Condition":null})"));
  EXPECT_EQ(condition({.szCardNo = "1"}), "AccessCard.startFind " + Line(R"({"Condition":{"CardNo":"1"}})"));
  EXPECT_EQ(condition({.szUserID = "u", .bUserIDEx = {1}, .szUserIDEx = "long"}),
            "AccessCard.startFind " + Line(R"({"Condition":{"UserID":"long"}})"));
  CReqCardInfoServiceStartFind start;
  EXPECT_TRUE(Accepts(start, R"({"result":true,"params":{"Token":5,"Total":9},"ErrCode":3})"));
  EXPECT_EQ(Values(start.m_stuOut.Token, start.m_stuOut.Total, start.m_stuOut.Caps, start.m_stuOut.ErrCode), "5 9 0 3");

  CReqCardInfoServiceDoFind find;
  find.SetRequest({}, {{.nOffset = 20, .nCount = 2}, 5});
  EXPECT_EQ(Call(find), "AccessCard.doFind " + Line(R"({"Token":5,"Offset":20,"Count":2})"));
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"Info":[{"CardNo":"1"},{"CardNo":"2"},{}]}})"));
  EXPECT_EQ(Values(find.m_stuOut.nRetNum, find.m_stuOut.pstuInfo[1].szCardNo), "2 2");
  EXPECT_EQ(find.Deserialize(R"({"result":true,"params":{}})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(Call<CReqCardInfoServiceStopFind>({5}), "AccessCard.stopFind " + Line(R"({"Token":5})"));
}
