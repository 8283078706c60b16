#include "zqprotocolstack/analysis/own_experience_registry.h"

#include "zqprotocolstack/check_request.h"

TEST(OwnExperienceRegistry, Calls) {
  const auto append = std::make_unique<CReqMultiAppendExperienceRegistry>();
  append->m_stuIn.token = 4;
  append->m_stuIn.state = true;
  EXPECT_EQ(Call(*append),
            "ExperienceRegistry.multiAppend " + Line(R"({"Info":{"DetectWay":0,"State":true,"Token":4}})"));
  NET_EXPERIENCE_REGISTRY_SUCCESS_PIC_INFO success[3] = {};
  append->m_stuOut.success = success;
  append->m_stuOut.successCapacity.value = 3;
  EXPECT_TRUE(Accepts(*append, R"({"params":{"ErrCode":[1,2],"SuccessPicInfo":)" + ListOf(5, R"({"ID":"i"})") + "}}"));
  EXPECT_EQ(Values(append->m_stuOut.errCodeCount, append->m_stuOut.successCount, success[2].id), "2 3 i");
  EXPECT_NE(append->Deserialize(R"({"result":false,"params":{"ErrCode":[3]}})", 0), 0);
  EXPECT_EQ(append->m_stuOut.errCodes[0], 3u);

  CReqFindExperienceRegistryGroup find;
  find.m_stuIn = {.groupIDCount = 1, .groupIDs = {"g"}, .groupType = "t"};
  EXPECT_EQ(Call(find), "ExperienceRegistry.findGroup " + Line(R"({"GroupID":["g"],"GroupType":"t"})"));
  CReqGetExperienceRegistryDetectToken token;
  EXPECT_EQ(Call(token), "ExperienceRegistry.getDetectToken null\n");
  EXPECT_TRUE(Accepts(token, R"({"params":{"Token":7}})"));
  EXPECT_EQ(token.m_stuOut.token, 7u);

  CReqAttachExperienceRegistryFeatureState attach;
  attach.m_stuIn = {.tokenCount = 40, .tokens = {4, 5}};
  EXPECT_EQ(Tree(Sent(attach))["params"]["Tokens"].size(), 32u);
  EXPECT_TRUE(
      Accepts(attach, R"({"method":"client.notifyFeatureState","params":{"SID":-1,"info":{"Progress":4,"Token":5,
      "SucceedCnt":6,"FailedCnt":7,"FailedPicDetails":[{"DetectWay":8,"ErrCode":9,"SmallName":"s"}],
      "SuccessPicDetails":[{"BigID":"b"}],"GroupID":"g"}}})"));
  const NET_EXPERIENCE_REGISTRY_FEATURE_STATE& r = *attach.m_stuNotice.record;
  EXPECT_EQ(Values(int32_t(attach.m_nSID), r.progress, r.token, r.succeedCnt, r.failedCnt, r.failedPicCount,
                   r.failedPics[0].errCode, r.failedPics[0].smallName, r.successPics[0].bigID, r.groupID),
            "-1 4 5 6 7 1 9 s b g");
  EXPECT_EQ(Call<CReqDetachExperienceRegistryFeatureState>({-1}),
            "ExperienceRegistry.detachFeatureState " + Line(R"({"SID":-1})"));

  Json::Value change, source;
  const auto in = std::make_unique<NET_IN_EXPERIENCE_REGISTRY_MODIFY_GROUP>();
  in->group.dispositionCount = 1;
  Write(change, *in);
  EXPECT_TRUE(Has(change, R"({"Group":{"Enable":false},"Channel":"absent","Disposition":[{"DeployedChannel":0,
      "Enable":false,"Similarity":0}]})"));
  Write(source, NET_IN_EXPERIENCE_REGISTRY_SOURCE_PIC{.sourcePicCount = 1, .sourcePicIDs = {"p"}, .groupID = "g"});
  EXPECT_EQ(Json::Write(source), Line(R"({"GroupID":"g","SourcePicID":["p"]})"));
}
