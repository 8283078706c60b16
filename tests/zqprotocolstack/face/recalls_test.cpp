#include "zqprotocolstack/face/recalls.h"

#include "zqprotocolstack/check_request.h"

TEST(Recalls, Calls) {
  CAttachRecallInfo attach;
  EXPECT_EQ(Call(attach), "RecallInfo.attach null\n");
  EXPECT_TRUE(
      Accepts(attach, R"({"method":"client.notifyRecallInfo","params":{"SID":4,"Info":{"Code":"c","Message":")" +
                          std::string(2000, 'm') + R"("}}})"));
  EXPECT_EQ(Values(attach.GetResult(), attach.m_nSID, attach.m_stuNotice.value.Code,
                   std::strlen(attach.m_stuNotice.value.Message)),
            "1 4 c 1023");

  const auto check = std::make_unique<CCheckRecallAlgorithmData>();
  EXPECT_EQ(Call(*check), "RecallInfo.checkAlgorithmData null\n");
  check->m_stuIn = {.nUserIDNum = 2, .szUserID = {"a", "b"}};
  EXPECT_EQ(Call(*check), "RecallInfo.checkAlgorithmData " + Line(R"({"UserIDList":["a","b"]})"));
  EXPECT_TRUE(Accepts(*check, R"({"result":true,"params":{"FaceFeatureDataList":[{"UserID":"a","FaceDataMD5":["f"],
      "EigenValue":["1","2","3","4","5","6","7"],"FeatureCompareResult":[8]}]}})"));
  const NET_FACE_FEATURE_DATA_INFO& r = check->m_stuOut.FaceFeatureDataList[0];
  EXPECT_EQ(Values(check->m_stuOut.FaceFeatureDataListNum, r.UserID, r.FaceDataMD5[0], r.EigenValueCount,
                   r.EigenValue[4], r.FeatureCompareResult[0]),
            "1 a f 5 5 8");
}
