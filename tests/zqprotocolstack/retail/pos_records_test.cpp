/*
 * Writes a POS search condition as JSON and reads a page of search results back into a structure.
 */
#include "zqprotocolstack/retail/pos_records.h"

#include "check.h"

TEST(PosRecords, Condition) {
  // The condition only points at this array, so it has to outlive both writes.
  int32_t channels[] = {6, 7};
  NET_IN_POS_FIND_CONDITION r = {.Channel = 4,
                                 .StartTime = {2024, 1, 2, 3, 4, 5},
                                 .Goods = {"", "rice", "", "tea"},
                                 .fuzzy = {1, 0, 1, 2},
                                 .PosID = 5,
                                 .channelCount = {2},
                                 .channels = channels,
                                 .GoodsEx = {"milk"},
                                 .goodsExCount = 9,
                                 .posIDCount = 1,
                                 .PosIDs = {8}};
  // This tail is shared by both expected texts. The four fuzzy entries yield just two words, and
  // the unset EndTime is written as zeros.
  const std::string rest = R"("Channel":4,"StartTime":"2024-01-02 03:04:05","EndTime":"0000-00-00 00:00:00",
      "FuzzyPattern":["Goods","Goods"],"PosID":5,"Channels":[6,7],"PosIDs":[8]}})";
  Json::Value all, one;
  Write(all, r);
  EXPECT_EQ(Json::Write(all), Line(R"({"condition":{"Goods":["rice","tea"],)" + rest));
  // The Goods key is now filled from GoodsEx; its one name is written although goodsExCount is 9.
  r.bGoodsEx = true;
  Write(one, r);
  EXPECT_EQ(Json::Write(one), Line(R"({"condition":{"Goods":["milk"],)" + rest));
}

TEST(PosRecords, Page) {
  const auto r = std::make_unique<NET_OUT_POS_DO_FIND>();
  // YWJj is base64 for abc. The 684 characters stand for 684 / 4 * 3 = 513 bytes, and that detail
  // ends up with length 0.
  Json::Value page = Tree(R"({"found":3,"info":[{"PosID":4,"Channel":5,"Time":"2024-01-02 03:04:05","detail":"YWJj"},
      {"detail":")" + std::string(684, 'a') +
                          R"("}]})");
  Mistreat(page, [&] { Read(page, *r); });
  // A found of -1 gives way to the number of entries in info, 2.
  page["found"] = -1;
  Read(page, *r);
  EXPECT_EQ(Values(r->found, r->Time[0].Hour, r->Info[0].PosID, r->Info[0].Channel, r->Info[0].detailLength,
                   reinterpret_cast<const char*>(r->Info[0].detail), r->Info[1].detailLength),
            "2 3 4 5 3 abc 0");
}
