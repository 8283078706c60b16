#include "zqprotocolstack/display/play_lists.h"

#include "check.h"

TEST(PlayLists, PlayLists) {
  const auto list = std::make_unique<NET_MEDIA_PLAY_LIST_EX>();
  list->emMode = 3;
  list->emType = 2;
  list->nFileNum = 1;
  list->stuFile[0] = {4, "u", 2, 3, "x"};
  Json::Value sent;
  Write(sent, *list);
  EXPECT_TRUE(Has(sent, R"({"Mode":"Alone","Type":"Add","FileList":[{"FileType":"TXT","URL":"u","Sustain":2,
      "PlayWithMode":3,"URLEx":"x"}]})"));
  list->nFileNumEx = 1;
  list->stuFileEx[0].nID = 5;
  Write(sent, *list);
  EXPECT_EQ(
      Values(sent["FileList"].size(), sent["FileList"][0]["ID"].asInt(), sent["FileList"][0]["TimeSection"].size()),
      "1 5 7");
  list->nFileNum = list->nFileNumEx = 0;
  EXPECT_TRUE(Has(Tree(Written(*list)), R"({"FileList":[]})"));

  const auto plain = std::make_unique<NET_MEDIA_PLAY_LIST>();
  plain->emMode = 3;
  EXPECT_EQ(Written(*plain), Line(R"({"Port":0,"Mode":""})"));
}
