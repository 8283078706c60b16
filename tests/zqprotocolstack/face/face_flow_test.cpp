#include "zqprotocolstack/face/face_flow.h"

#include "zqprotocolstack/check_request.h"

TEST(FaceFlow, Search) {
  CReqGetFaceFlowStatCaps caps;
  EXPECT_EQ(Call(caps), "FaceFlowStat.getCaps null\n");
  EXPECT_TRUE(Accepts(caps, R"({"params":{"Caps":{"Support":3}}})"));
  EXPECT_EQ(caps.m_stuOut.value.value, 3u);

  CReqStartFindFaceFlowStat start;
  start.m_stuIn = {.Granularity = 4, .Sex = 3, .Age = {18, 60}, .Channel = 4};
  EXPECT_EQ(Call(start), "FaceFlowStat.startFind " + Line(R"({"condition":{"StartTime":"0000-00-00 00:00:00",
      "EndTime":"0000-00-00 00:00:00","Granularity":"Year","Persion":{"Sex":"","Age":[18,60]},"Channel":4,
      "PresetID":[]}})"));
  EXPECT_TRUE(Accepts(start, R"({"params":{"token":5,"totalCount":6}})"));
  EXPECT_EQ(Values(start.m_stuOut.token, start.m_stuOut.totalCount), "5 6");

  const auto find = std::make_unique<CReqDoFindFaceFlowStat>();
  find->m_stuIn = {.token = 5, .beginNumber = 1, .count = 2};
  EXPECT_EQ(Call(*find), "FaceFlowStat.doFind " + Line(R"({"token":5,"beginNumber":1,"count":2})"));
  const std::string info = ListOf(100, R"({"Channel":4,"PresetID":[5,6],"EndTime":"2024-01-02 03:04:05","RepeatCount":7,
      "FaceDetectCount":8,"FaceAnalysisCount":9})");
  for (const uint32_t found : {100, 3}) {
    const std::string reply = R"({"params":{"info":)" + info + ",\"found\":" + std::to_string(found) + "}}";
    EXPECT_EQ(find->Deserialize(reply.c_str(), 0), 0);
    EXPECT_EQ(find->m_stuOut.infoNum, found > 64 ? 64 : found);
  }
  const NET_FACE_FLOW_STAT_INFO& r = find->m_stuOut.info[2];
  EXPECT_EQ(Values(r.Channel, r.PresetIDNum, r.PresetID[1], r.EndTime.Second, r.RepeatCount, r.FaceDetectCount,
                   r.FaceAnalysisCount),
            "4 2 6 5 7 8 9");
  EXPECT_EQ(Call<CReqStopFindFaceFlowStat>({5}), "FaceFlowStat.stopFind " + Line(R"({"token":5})"));
}
