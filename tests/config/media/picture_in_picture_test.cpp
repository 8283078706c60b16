/*
 * Checks picture-in-picture splits, free combinations of windows and combined channels.
 * Descriptors, splits, windows and small pictures form a chain of caller-owned arrays, each with a
 * capacity that limits reading and a returned count that tells how much was filled.
 */
#include "config/media/picture_in_picture.h"

#include "config/check_command.h"

TEST(PictureInPicture, PicInPic) {
  PicInPicSmallPic pictures[2] = {};
  PicInPicWindow windows[2] = {{.MaxSmallPicNum = 2, .SmallPics = pictures}, {}};
  PicInPicSplit splits[3] = {{.MaxWindowNum = 2, .Windows = windows}, {}, {}};
  Buffer<PicInPicDescriptor> r("PicInPic", 2, 0);
  r[0] = {.MaxSplitNum = 3, .Splits = splits};
  const std::string small = ListOf(5, R"({"Position":[1,2,3,4],"Audio":true})");
  EXPECT_TRUE(r.parse(Reply(R"({"Extend":[{}],"PIP1":[{"Channel":3,"SmallPic":)" + small + R"(},{"Channel":4}]})")));
  // "Extend" takes no split, so the only one is "PIP1" with mode 1001. Of its five small pictures,
  // two fit.
  EXPECT_EQ(Values(r.length, r[0].RetSplitNum, splits[0].SplitMode, splits[0].RetWindowNum, windows[0].RetSmallPicNum),
            "16 1 1001 2 2");
  // Limits packing to the first descriptor.
  r.size = sizeof r[0];
  const Json::Value text = Tree(r.pack());
  EXPECT_EQ(text["PIP1"][0]["SmallPic"].size(), 2u);
  EXPECT_TRUE(Has(text["PIP1"][1], R"({"Channel":4,"SmallPic":"absent"})"));  // goes on behind one without pictures
}

TEST(PictureInPicture, FreeCombination) {
  int32_t items[4] = {};
  CombinationEntry combinations[2] = {{4, 0, items}, {}};
  SplitModeCombinations modes[2] = {{0, 2, 0, combinations}, {}};
  Buffer<CombinationList> r("FreeCombination", 1, 0);
  r[0] = {2, 0, modes};
  EXPECT_TRUE(r.parse(Reply(R"({"Split4A":[],"Split3":[{"Combination":[1,2,3,4,5]}]})")));
  // Keys come in sorted order, so "Split3" (10) precedes "Split4A" (4001). Of five items, four
  // fit.
  EXPECT_EQ(Values(r->RetModeNum, modes[0].SplitMode, modes[0].RetCombinationNum, combinations[0].RetItemNum, items[3],
                   modes[1].SplitMode),
            "2 10 1 4 4 4001");
  // A mode without combinations is not written.
  EXPECT_EQ(r.pack(), Line(R"({"Split3":[{"Combination":[1,2,3,4]}]})"));
  EXPECT_TRUE(r.parse(Reply(R"({"Split3":[{}]})")));
  EXPECT_EQ(combinations[0].RetItemNum, 0);
  EXPECT_EQ(r.pack(), Line(R"({"Split3":[{"Combination":null}]})"));
  // Both capacities are 0 here, yet the counts of 1 and 2 are followed. The items are zeros
  // because the parse without "Combination" cleared the earlier 1, 2, 3, 4.
  CombinationEntry own = {0, 2, items};  // for writing, the counts are enough
  modes[0] = {4, 0, 1, &own};
  r[0] = {0, 1, modes};
  EXPECT_EQ(r.pack(), Line(R"({"Split4":[{"Combination":[0,0]}]})"));
}

TEST(PictureInPicture, CombinedChannels) {
  // No split was sent; it is written as "Split1".
  EXPECT_EQ(Json::Write(Echo("ComposeLinkage", R"({"ChannelCombination":[1,2]})")),
            Line(R"({"ChannelCombination":[1,2],"Split":"Split1"})"));
}
