#include "zqprotocolstack/access/fingerprint_manager.h"

#include "zqprotocolstack/check_request.h"

TEST(FingerprintManager, Cards) {
  const auto card = std::make_unique<NET_ACCESS_CARD_RECORD>();
  card->nRecNo = 5, card->bFingerprintEx = true,
  card->nFaceDataNum = 1;  // reading must clear the faces of an earlier card
  CReqFingerPrintGet get;
  get.SetRequest({}, {0, 4, card.get(), {}});
  EXPECT_EQ(Call(get), "FingerPrintManager.getCardAndFingerPrint " + Line(R"({"recno":5})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"record":{"RecNo":6,"CreateTime":1704423845,"CardName":"a",
      "CardNo":"b","UserID":"c","CardStatus":1,"CardType":2,"FirstEnter":true,"Password":"d","Doors":)" +
                               ListOf(40, "3") +
                               R"(,"TimeSections":[4],"UseTime":5,"ValidDateStart":"2024-01-06 03:04:05",
      "ValidDateEnd":"2024-01-07 03:04:05","VTOPosition":"e","IsValid":true,"Handicap":true,
      "FingerprintPacket":{"Length":6,"Count":7,"DuressIndex":8},"DynamicCheckCode":"f","CitizenIDNo":"g",
      "SpecialDaysSchedule":[9]}}})"));
  const NET_ACCESS_CARD_RECORD& r = *card;
  EXPECT_EQ(Values(r.nRecNo, r.stuCreateTime.Day, r.szCardName, r.szCardNo, r.szUserID, r.nCardStatus, r.nCardType,
                   r.bFirstEnter, r.szPassword, r.nDoorNum, r.nDoorNumEx, r.nDoorsEx[39], r.bLargeDoorLists,
                   r.nTimeSectionNumEx, r.nTimeSections[0]),
            "6 5 a b c 1 2 1 d 32 40 3 1 1 4");
  EXPECT_EQ(Values(r.nUseTime, r.stuValidDateStart.Day, r.stuValidDateEnd.Day, r.szVTOPosition, r.bIsValid, r.bHandicap,
                   r.nFingerprintLengthEx, r.nFingerprintCountEx, r.nPacketLengthEx, r.nDuressIndex,
                   r.szDynamicCheckCode, r.szCitizenIDNo, r.nSpecialDaysSchedule[0], r.nFaceDataNum),
            "5 6 7 e 1 1 6 7 42 8 f g 9 0");
  get.SetPacketLength(50);
  EXPECT_EQ(r.nPacketLengthEx, 50);
  int length = 0;
  get.SetRequest({}, {0, 3, card.get(), {}});
  EXPECT_FALSE(get.Serialize(&length));

  EXPECT_EQ(
      Call<CReqFingerPrintInsert>({"a", "b", "c", 1, 2}),
      "FingerPrintManager.insertMulti " +
          Line(
              R"({"info":{"FingerPrintName":"a","UserID":"b","CardNo":"c","FingerPrintPacket":{"Length":1,"Count":2}}})"));
  EXPECT_EQ(Call<CReqFingerPrintRemoveByCardNo>({"a"}),
            "FingerPrintManager.removeByCardNo " + Line(R"({"cardNo":"a"})"));
}

TEST(FingerprintManager, Users) {
  CReqFingerPrintGetCaps caps;
  EXPECT_NE(caps.Deserialize(R"({"result":false,"params":{"caps":{"FingerPrintIsolate":true}}})", 0), 0);
  EXPECT_TRUE(caps.m_stuOut.FingerPrintIsolate);

  CReqFingerPrintInsertByUserID insert;
  insert.SetRequest({}, {0, "u", 1, 2, {}});
  EXPECT_EQ(Call(insert), "FingerPrintManager.insertByUserID " +
                              Line(R"({"info":{"UserID":"u","FingerPrintPacket":{"Length":1,"Count":2}}})"));
  EXPECT_TRUE(Accepts(insert, R"({"result":true,"params":{"FingerPrintID":)" + ListOf(12, "3") + "}}"));
  EXPECT_EQ(Values(insert.m_stuOut.FingerPrintIDNum, insert.m_stuOut.FingerPrintID[9]), "10 3");
  EXPECT_EQ(insert.Deserialize(R"({"result":true,"params":{"FailedCode":4}})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(insert.m_stuOut.FailedCode, 4);

  CReqFingerPrintGetEx get;
  get.SetRequest({}, {0, 5});
  EXPECT_EQ(Call(get), "FingerPrintManager.get " + Line(R"({"FingerPrintID":5})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"length":6,"info":{"FingerPrintName":"n","UserID":"u",
                               "FingerPrintID":7}}})"));
  EXPECT_EQ(Values(get.m_stuOut.length, get.m_stuOut.FingerPrintName, get.m_stuOut.UserID, get.m_stuOut.FingerPrintID),
            "6 n u 7");

  CReqFingerPrintGetByUserID byUser;
  byUser.SetRequest({}, {0, "u"});
  EXPECT_EQ(Call(byUser), "FingerPrintManager.getByUserID " + Line(R"({"UserID":"u"})"));
  byUser.SetPacketLength(11);
  EXPECT_TRUE(Accepts(byUser, R"({"result":true,"params":{"fingerPrintPacket":{"Length":8,"FingerPrintID":[9]}}})"));
  EXPECT_EQ(Values(byUser.m_stuOut.Length, byUser.m_stuOut.FingerPrintIDNum, byUser.m_stuOut.FingerPrintID[0],
                   byUser.m_stuOut.PacketLength),
            "8 1 9 11");
  EXPECT_EQ(byUser.Deserialize(R"({"result":true,"params":{"fingerPrintPacket":{"Length":10}}})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(byUser.m_stuOut.Length, 10);
}
