#include "zqprotocolstack/analysis/classification.h"

#include "zqprotocolstack/check_request.h"

TEST(Classification, Classes) {
  CReqClassifyManagerGetClassify get;
  EXPECT_FALSE(Accepts(get, R"({"result":true,"params":{}})"));
  const auto classes = std::make_unique<NET_CLASSIFY_INFO[]>(3);
  std::strcpy(classes[1].fileName, "kept");
  for (const int room : {0, -1, 3}) {
    get.m_stuOut = {sizeof get.m_stuOut, {room}, 0, classes.get()};
    EXPECT_EQ(
        get.Deserialize((R"({"result":true,"params":{"result":)" +
                         ListOf(5, R"({"classifyId":4,"version":"v","classifyResource":{"algorithmType":"IRSolution",
        "preTrainCheck":{"imgFormat":["123456789012"],"labelLimit":{"maxNumMarkTypeLevel3":5},"maxImgSize":[6]},
        "supportMarkTypeShape":["s"]}})") +
                         "}}")
                            .c_str(),
                        0),
        0);
    EXPECT_EQ(get.m_stuOut.nRetCount, room > 0 ? room : 0);
  }
  const NET_CLASSIFY_INFO& r = classes[1];
  const NET_PRE_TRAIN_CHECK& check = r.classifyResource.preTrainCheck;
  EXPECT_EQ(Values(r.classifyId, r.fileName, r.version, r.classifyResource.algorithmType, check.imgFormat[0],
                   check.labelLimit.maxNumMarkTypeLevel3, check.maxImgSize[0], check.maxImgSize[1],
                   r.classifyResource.supportMarkTypeShape[0]),
            "4  v 6 123456789 5 6 0 s");
}
