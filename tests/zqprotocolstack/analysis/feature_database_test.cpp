#include "zqprotocolstack/analysis/feature_database.h"

#include "zqprotocolstack/check_request.h"

TEST(FeatureDatabase, States) {
  CReqAttachFeatureDBState attach;
  EXPECT_EQ(Call(attach), "featureDBManager.attachState null\n");
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyState","params":{"SID":4,"TaskStates":[{"RequestID":"r",
      "RepositoryType":4,"State":"Finish","CurrentFeatureCount":5,"Code":1,"RepositoryInfo":[{"ShardID":"s"}]},
      {"State":"finish","Code":2}]}})"));
  const NET_FEATURE_DB_TASK_STATES& r = *attach.m_stuNotice.record;
  const NET_FEATURE_DB_TASK_STATE& s = r.TaskStates[0];
  EXPECT_EQ(Values(attach.m_nSID, r.TaskStatesNum, s.RequestID, s.RepositoryType, s.State, s.CurrentFeatureCount,
                   s.Code, s.RepositoryInfo[0].ShardID, r.TaskStates[1].State, r.TaskStates[1].Code),
            "4 2 r -1 3 5 1 s 0 0");
}

TEST(FeatureDatabase, Lists) {
  const auto tasks = std::make_unique<NET_IN_FEATURE_DB_TASK_LIST>();
  EXPECT_EQ(Written(*tasks), "null\n");
  tasks->FeaturelListNum = 1;
  tasks->FeaturelList[0].RepositoryInfoNum = 1;
  EXPECT_EQ(Written(*tasks), Line(R"({"FeaturelList":[{"RequestID":"","RepositoryID":"","RepositoryType":0,
      "RepositoryInfo":[{"ShardID":""}],"Pfurl":"","FeatureType":0}]})"));
  const auto shards = std::make_unique<NET_IN_FEATURE_DB_SHARD_LIST>();
  shards->FeaturelListNum = 1;
  shards->FeaturelList[0] = {.ShardID = {"s"}, .ShardIDNum = 1};
  EXPECT_EQ(Written(*shards), Line(R"({"FeaturelList":[{"RepositoryID":"","ShardID":["s"],"RepositoryType":0}]})"));
  char feature[] = "f";
  const auto features = std::make_unique<NET_IN_FEATURE_DB_FEATURE_LIST>();
  features->FeaturelListNum = 2;
  features->FeaturelList[0] = {.CapTime = 5000000000, .Feature = feature, .Vendor = "v"};
  const std::string rest = R"("RepositoryID":"","FeatureID":"","RepositoryType":0,"ShardID":"","ObjectSubType":0,
      "AlgorithmVersion":"")";
  EXPECT_EQ(Written(*features), Line(R"({"FeaturelList":[{"CapTime":5000000000,"Feature":"f","Vendor":"v",)" + rest +
                                     R"(},{"CapTime":0,"Feature":null,"Vendor":"",)" + rest + "}]}"));
  const auto ids = std::make_unique<NET_IN_FEATURE_DB_FEATURE_ID_LIST>();
  ids->FeaturelListNum = 1;
  EXPECT_EQ(Written(*ids), Line(R"({"FeaturelList":[{"RepositoryID":"","FeatureID":"","ShardID":""}]})"));
}

TEST(FeatureDatabase, Retrieval) {
  const auto in = std::make_unique<NET_IN_FEATURE_DB_RETRIEVAL>();
  in->RetrievalMessagesNum = in->RetrievalMessages[0].FeatureDataInfoNum = in->RepositoryIDNum = 1;
  in->TopN = 4;
  EXPECT_EQ(Written(*in), Line(R"({"FeaturelList":{"RetrievalMessages":[{"RequestID":"","FeatureDataInfo":[
      {"FeatureData":null,"AlgorithmVersion":"","Vendor":""}]}],"RepositoryID":[""],"Threshold":0,"StartTime":0,
      "EndTime":0,"TopN":4,"ObjectSubType":0,"MultiMergeResult":0}})"));

  const auto out = std::make_unique<NET_OUT_FEATURE_DB_RETRIEVAL>();
  Json::Value reply = Tree(R"({"results":[{"RequestID":"r","ErrorCode":4,"RetrievalSingleResults":[{"Similarity":5,
      "CapTime":6}],"ProcessInfo":[{"RepositoryID":"p","Total":7}]}]})");
  Mistreat(reply, [&] { Read(reply, *out); });
  Read(reply, *out);
  const NET_FEATURE_DB_RETRIEVAL_RESULT& r = out->results[0];
  EXPECT_EQ(Values(out->resultsNum, r.RequestID, r.ErrorCode, r.RetrievalSingleResultsNum,
                   r.RetrievalSingleResults[0].Similarity, r.RetrievalSingleResults[0].CapTime, r.ProcessInfo[0].Total),
            "1 r 4 1 5 6 7");
}
