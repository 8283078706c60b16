#include "zqprotocolstack/access/fingerprints.h"

#include "zqprotocolstack/check_request.h"

TEST(AccessFingerprints, Batches) {
  ACS_FINGERPRINT_RECORD prints[2] = {{"u", 9, 2, {}, 1, "long", {0}, {"a", "b", "c"}, {}},
                                      {"u", 9, -1, {}, 1, "long", {1}, {"a", "b", "c"}, {}}};
  CReqFingerPrintServiceInsert insert;
  insert.SetRequest({}, {0, {2}, prints});
  EXPECT_EQ(Call(insert), "AccessFingerprint.insertMulti " + Line(R"({"AccessFingerprints":[
      {"UserID":"u","FingerprintPacket":{"Length":9,"Count":2,"DuressIndex":1,"FingerPrintName":["a","b"]}},
      {"UserID":"long","FingerprintPacket":{"Length":9,"Count":-1,"DuressIndex":1,"FingerPrintName":["a","b","c"]}}]})"));

  int32_t code = 9;
  ACS_FAIL_EXTRA_OUT older = {.dwSize = 16, .nMaxRetNum = 1, .pFailCodes = &code, .nExtraInfoNum = 7};
  CReqFingerPrintServiceUpdate update;
  EXPECT_TRUE(update.SetRequest({}, {0, {1}, prints}, &older));
  EXPECT_EQ(Values(update.m_stuOut.stuFailed.dwSize, update.m_stuOut.stuFailed.nExtraInfoNum), "6160 0");
  update.Deserialize(R"({"result":false,"error":{"code":5,"detail":{"FailCodes":[1],"ExtraInfo":["x"]}}})", 0);
  EXPECT_EQ(Values(code, update.m_stuOut.nError, update.m_stuOut.stuFailed.szExtraInfo[0]), "1 5 x");
  EXPECT_TRUE(Accepts(update, R"({"result":true})"));
  EXPECT_EQ(update.m_stuOut.nError, 0u);
  older.dwSize = 3;
  EXPECT_FALSE(update.SetRequest({}, {0, {1}, prints}, &older));
}

TEST(AccessFingerprints, Get) {
  CReqFingerPrintServiceGet get;
  get.SetRequest({}, {0, "u", "long", {1}});
  EXPECT_EQ(Call(get), "AccessFingerprint.get " + Line(R"({"UserID":"long"})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"FingerprintPacket":{"Length":9,"Count":5,"DuressIndex":1,
                               "UpdateTime":1704423845,"FingerPrintName":["a","b","c","d"]}}})"));
  const ACS_FINGERPRINT_GET_OUT& r = get.m_stuOut.stuOut;
  EXPECT_EQ(Values(r.dwSize, r.nLength, r.nCount, r.nDuressIndex, r.stuUpdateTime.Day, r.szFingerPrintName[2]),
            "152 9 5 1 5 c");
  get.Deserialize(R"({"result":false,"error":{"code":5}})", 0);
  EXPECT_EQ(Values(get.m_stuOut.nError, r.nLength), "5 0");

  const auto ex = std::make_unique<CReqFingerPrintServiceGetEx>();
  ex->SetRequest({}, {0, "u"});
  EXPECT_EQ(Call(*ex), "AccessFingerprint.getEx " + Line(R"({"UserID":"u"})"));
  EXPECT_TRUE(Accepts(*ex, R"({"result":true,"params":{"FingerPrintInfo":)" +
                               ListOf(4, R"({"FingerPrintName":"n","FingerPrintID":6})") + R"(,"FingerprintPacket":{
      "Length":9,"Count":2,"DuressIndex":1,"UpdateTime":7,"DataURL":["a","b"],"FingerPrintName":["c","d"],
      "FingerprintData":["e","f"]}}})"));
  const ACS_FINGERPRINT_GET_EX_OUT& x = ex->m_stuOut.stuOut;
  EXPECT_EQ(Values(x.nInfoNum, x.stuInfo[2].szFingerPrintName, x.stuInfo[2].nFingerPrintID, x.nLength, x.nCount,
                   x.nDuressIndex, x.nUpdateTime, x.szDataURL[1], x.szFingerPrintName[1], x.szFingerprintData[1]),
            "3 n 6 9 2 1 7 b d f");
}

TEST(AccessFingerprints, Search) {
  EXPECT_EQ(Call<CReqFingerprintServiceStartFind>({}), "AccessFingerprint.startFind " + Line(R"({"Condition":""})"));
  CReqFingerprintServiceDoFind find;
  find.SetRequest({}, {{0, 0, -1}, 5});
  EXPECT_TRUE(
      Accepts(find, R"({"result":true,"params":{"Info":[{},{"UserID":"u","FingerPrintName":"n","FingerPrintData":"d",
      "FingerPrintID":6,"Force":7,"CreateTime":1704423845,"CreateTimeRealUTC":1704510245}]}})"));
  const ACS_FINGERPRINT_FIND_RECORD& r = find.m_stuOut.pstuInfo[1];
  EXPECT_EQ(Values(find.m_stuOut.nRetNum, r.szUserID, r.szFingerPrintName, r.szFingerPrintData, r.nFingerPrintID,
                   r.nForce, r.stuCreateTime.Day, r.stuCreateTimeRealUTC.Day),
            "2 u n d 6 7 5 6");
}
