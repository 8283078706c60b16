#include "zqprotocolstack/synopsis/buckets.h"

#include "check.h"

TEST(Buckets, Lists) {
  BucketName names[2] = {};
  NET_OUT_BUCKET_LIST list = {.pstuNames = names, .nMaxNum = 2};
  Read(Tree(R"({"total":5,"bucketName":["a","b","c"]})"), list);
  EXPECT_EQ(Values(list.total, list.nRetNum, names[1].bucketName), "5 2 b");
  Json::Value page;
  Write(page, NET_IN_BUCKET_FILE_LIST{.offset = 1, .count = 2, .bucketName = "a"});
  EXPECT_EQ(Json::Write(page), Line(R"({"bucketName":"a","count":2,"offset":1})"));
}
