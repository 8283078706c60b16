#include "zqprotocolstack/access/card_manager.h"

#include "zqprotocolstack/check_request.h"

TEST(CardManager, Insert) {
  const auto card = std::make_unique<NET_ACCESS_CARD_RECORD>();
  int32_t numbers[3] = {9, 9, 9};
  CReqAccessCardManager insert;
  insert.SetRequest({}, {{1}, 99, card.get()}, {3, numbers});
  card->stuCreateTime = {2024, 1, 5, 3, 4, 5}, card->stuValidDateStart = {2024, 1, 6, 3, 4, 5};
  std::strcpy(card->szCardNo, "a"), std::strcpy(card->szUserID, "b"), std::strcpy(card->szPassword, "c");
  std::strcpy(card->szCardName, "d"), std::strcpy(card->szVTOPosition, "e"), std::strcpy(card->szFaceData[0], "f");
  std::strcpy(card->szDynamicCheckCode, "g"), std::strcpy(card->szCitizenIDNo, "h");
  card->nCardStatus = 1, card->nCardType = 2, card->nUseTime = 3, card->nFaceDataNum = 1;
  card->nDoorNum = 40, card->nTimeSectionNum = uint32_t(-1), card->nFingerprintCount = 4, card->nFingerprintLength = 5;
  card->nSpecialDaysScheduleNum = 1, card->nSpecialDaysSchedule[0] = 6;
  card->bIsValid = true;
  EXPECT_EQ(Call(insert), "AccessCardManager.insertCards " + Line(R"({"record":[{"CreateTime":1704423845,"CardNo":"a",
      "UserID":"b","CardStatus":1,"CardType":2,"Password":"c","Doors":)" +
                                                                  ListOf(32, "0") + R"(,"TimeSections":null,
      "UseTime":3,"ValidDateStart":"2024-01-06 03:04:05","IsValid":true,
      "FirstEnter":false,"CardName":"d","VTOPosition":"e","Handicap":false,"FingerprintPacket":{"Count":4,"Length":5},
      "FaceData":["f"],"DynamicCheckCode":"g","CitizenIDNo":"h","SpecialDaysSchedule":[6]}],"length":99})"));
  card->bLargeDoorLists = card->bFingerprintEx = true;
  card->nDoorNumEx = 200, card->nFingerprintCountEx = 1, card->nFingerprintLengthEx = 7, card->nDuressIndex = 8;
  std::strcpy(card->szFingerPrintName[0], "i");
  const Json::Value record = Tree(Sent(insert))["params"]["record"][0];
  EXPECT_EQ(record["Doors"].size(), 128u);
  EXPECT_TRUE(Has(record, R"({"FingerprintPacket":{"Count":1,"Length":7,"DuressIndex":8,"FingerPrintName":["i"]}})"));

  EXPECT_TRUE(Accepts(insert, R"({"result":true,"params":{"recno":[4,5]}})"));
  EXPECT_EQ(Values(numbers[0], numbers[1], numbers[2]), "4 5 0");
}

TEST(CardManager, KeepsDoorsBeyondTheShortList) {
  const auto card = ReadNew<NET_ACCESS_CARD_RECORD>(R"({"Doors":)" + ListOf(70, "5") + "}");
  card->nDoors[3] = 6, card->bLargeDoorLists = false;
  const Json::Value text = TreeOf(*card), &doors = text["Doors"];
  EXPECT_EQ(Values(doors.size(), doors[3].asInt(), doors[69].asInt()), "70 6 5");
}
