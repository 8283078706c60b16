#include "zqprotocolstack/access/person_collection.h"

#include "zqprotocolstack/check_request.h"

TEST(PersonCollection, Notifications) {
  CAttachAccessPersonCollection attach;
  EXPECT_EQ(Call(attach), "AccessPersonCollection.attachPersonCollection null\n");
  EXPECT_TRUE(Accepts(attach, R"({"result":true,"params":{"SID":12}})"));
  EXPECT_EQ(Values(attach.m_nSID, attach.GetResult()), "12 0");
  EXPECT_TRUE(
      Accepts(attach, R"({"method":"client.notifyPersonCollection","params":{"SID":12,"UTC":1704423845,"UUID":"a",
      "Userid":"b","DataInfo":)" +
                          ListOf(25, R"({"Length":1,"Offset":2,"Type":3,"ErrorCode":4})") + "}}"));
  const NET_NOTIFY_PERSON_COLLECTION& r = attach.m_stuNotice;
  EXPECT_EQ(Values(attach.GetResult(), r.stuTime.Day, r.szUUID, r.szUserID, r.nDataInfoNum, r.stuDataInfo[19].nLength,
                   r.stuDataInfo[19].nOffset, r.stuDataInfo[19].nType, r.stuDataInfo[19].nErrorCode),
            "1 5 a b 20 1 2 3 4");
}

TEST(PersonCollection, PushedUsers) {
  const auto attach = std::make_unique<CAttachAccessPersonCollectionPushProc>();
  const std::string user = R"({"method":"client.notifyPushUserInfo","params":{"info":{"UserID":"a","UserName":"b",
      "Password":"c","IDCardNo":"d","BinaryDataInfo":[{"Type":1,"Offset":2,"Length":3},{}],"CardNo":["e","f"],
      "uuid":"g","FingerPrintData":["YWJj")";
  EXPECT_TRUE(Accepts(*attach, user + "]}}}"));
  const NET_NOTIFY_PUSH_USER_INFO& r = attach->m_stuNotice;
  EXPECT_EQ(
      Values(r.szUserID, r.szUserName, r.szPassword, r.szIDCardNo, r.stuBinaryDataInfo[0].nType,
             r.stuBinaryDataInfo[0].nOffset, r.stuBinaryDataInfo[0].nLength, r.stuBinaryDataInfo[1].nType, r.nCardNoNum,
             r.szCardNo[1], r.nFingerPrintNum, r.nFingerPrintLen[0], r.byFingerPrintData[0][0], r.szUUID),
      "a b c d 1 2 3 -1 2 f 1 3 97 g");
  EXPECT_NE(attach->Deserialize((user + ",5]}}}").c_str(), 0), 0);
}

TEST(PersonCollection, Records) {
  NET_PERSON_COLLECTION_INFO info = {0, 1, "a", 2, 3, 4, 5, 6, "b", 7, 8, 9};
  Json::Value written;
  Write(written, info);
  EXPECT_EQ(Json::Write(written), Line(R"({"Info":{"Type":1,"UUID":"a","AllowTime":2,"FaceCount":3,"FingferCount":4,
      "CardCount":5,"IrisCount":6,"Userid":"b","PalmCount":7,"PalmStyle":8,"IrisStyle":9}})"));
  NET_PERSON_COLLECTION_CAPS caps;
  Read(Tree(R"({"Caps":{"SupportMixedCollection":true,"SupportCollectionType":5,"CardReaderIDList":["a"],
      "FingerReaderIDList":["b","c"]}})"),
       caps);
  EXPECT_EQ(Values(caps.bSupportMixedCollection, caps.nSupportCollectionType, caps.nCardReaderNum,
                   caps.szCardReaderIDs[0], caps.nFingerReaderNum, caps.szFingerReaderIDs[1]),
            "1 5 1 a 2 c");
}
