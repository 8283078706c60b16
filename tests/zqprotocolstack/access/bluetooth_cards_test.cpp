#include "zqprotocolstack/access/bluetooth_cards.h"

#include "zqprotocolstack/check_request.h"

TEST(BluetoothCards, Requests) {
  CInsertMultiAccessBTCard insert;
  insert.SetRequest({}, {0, 1, {{18446744073709551615u, "u", "c", {}}}});
  EXPECT_EQ(Call(insert), "AccessBTCard.insertMulti " +
                              Line(R"({"BTCardList":[{"AKID":18446744073709551615,"UserID":"u","BTCardNo":"c"}]})"));
  EXPECT_NE(
      insert.Deserialize((R"({"result":false,"error":{"code":5,"message":"m","detail":{"FailCount":3,"FailCodes":)" +
                          ListOf(8, "6") + "}}}")
                             .c_str(),
                         0),
      0);
  const NET_OUT_BT_CARD_WRITE& r = insert.m_stuOut;
  EXPECT_EQ(Values(r.nErrorCode, r.szMessage, r.nFailCount, r.nRetFailCodes, r.nFailCodes[4]), "5 m 3 5 6");

  CListAccessBTCard list;
  list.SetRequest({}, {0, 2, {7, 8}});
  EXPECT_EQ(Call(list), "AccessBTCard.list " + Line(R"({"CardAKIDList":[7,8]})"));
  EXPECT_TRUE(Accepts(list, R"({"result":true,"params":{"BTCards":)" + ListOf(9, R"({"AKID":9})") + "}}"));
  EXPECT_EQ(Values(list.m_stuOut.nRetNum, list.m_stuOut.stuBTCards[4].nAKID), "5 9");

  CReqStartFindAccessBTCard start;
  start.SetRequest({}, {{0, "no JSON"}});
  EXPECT_EQ(Call(start), "AccessBTCard.startFind " + Line(R"({"Condition":null})"));
}
