/*
 * Checks the calls that start and stop a tag, report its state, and search for tags page by page.
 * A search starts with a condition, receives a token, and passes that token to doFind and
 * stopFind. Tag records go into arrays the caller owns, so the pointer and its maximum must be set
 * before a reply is parsed.
 */
#include "zqprotocolstack/storage/tags.h"

#include "zqprotocolstack/check_request.h"

TEST(Tags, Marks) {
  // Both texts are filled in, and HasContextEx decides which is sent. Either way it travels under
  // the key "context".
  for (const bool isLong : {false, true})
    EXPECT_EQ(Call<CReqTagManagerStartTag>({.context = "short", .contextEx = "long", .HasContextEx = {isLong}}),
              "TagManager.startTag " +
                  Line(std::string(R"({"channel":0,"context":")") + (isLong ? "long" : "short") + "\"}"));
  EXPECT_EQ(Call<CReqTagManagerStopTag>({.channel = 4}), "TagManager.stopTag " + Line(R"({"channel":4})"));
  EXPECT_EQ(Call<CReqTagManagerSetSubTag>({.subTagName = "s"}),
            "TagManager.setSubTag " + Line(R"({"channel":0,"subTagName":"s"})"));

  const auto info = std::make_unique<NET_TAG_MANAGER_TAG_STATE_INFO[]>(1);
  CReqTagManagerGetTagState get;
  // The maximum is what keeps the reply's second entry from being written past this one-element
  // array.
  get.m_stuOut.maxInfoNum = 1;
  get.m_stuOut.info = info.get();
  EXPECT_EQ(Call(get), "TagManager.getTagState null\n");
  const std::string context(100, 'c');
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"state":2,"info":[{"Channel":4,"SubTag":[{"SubTagName":"s"}],
      "StartTime":"2024-01-02 03:04:05","Context":")" +
                               context + R"("},{}]}})"));
  // The 100-character text is cut to 63 in Context, and ContextEx holds it whole.
  EXPECT_EQ(Values(get.m_stuOut.state, get.m_stuOut.infoNum, info[0].Channel, std::strlen(info[0].Context),
                   info[0].ContextEx, info[0].StartTime.Hour, info[0].SubTag[0].SubTagName),
            "2 1 4 63 " + context + " 3 s");
}

TEST(Tags, Search) {
  CReqTagManagerStartFind start;
  start.m_stuIn.startTime = {2024, 1, 2, 3, 4, 5};
  // With a start time but no end time, neither is sent. Both appear once endTime is set.
  EXPECT_EQ(Call(start), "TagManager.startFind " + Line(R"({"condition":{"channel":0,"context":""}})"));
  start.m_stuIn.endTime = {2024, 1, 2, 3, 4, 6};
  EXPECT_EQ(Call(start), "TagManager.startFind " + Line(R"({"condition":{"channel":0,"context":"",
      "startTime":"2024-01-02 03:04:05","endTime":"2024-01-02 03:04:06"}})"));
  EXPECT_TRUE(Accepts(start, R"({"result":true,"params":{"token":7,"totalCount":8}})"));
  EXPECT_EQ(Values(start.m_stuOut.token, start.m_stuOut.totalCount), "7 8");

  const auto tags = std::make_unique<NET_TAG_MANAGER_TAG_INFO[]>(1);
  CReqTagManagerDoFind find;
  // The 7 is the search token. It is stored apart from beginNumber and count, but all three are
  // sent inside one condition.
  find.m_stuIn = {7, {.beginNumber = 1, .count = 2}};
  find.m_stuOut.maxTagNum = 1;
  find.m_stuOut.tags = tags.get();
  EXPECT_EQ(Call(find), "TagManager.doFind " + Line(R"({"condition":{"beginNumber":1,"count":2,"token":7}})"));
  // Keys here begin in lower case, unlike those in the getTagState reply, so the two readers
  // cannot share their key names.
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"tags":[{"context":"c","endTime":"2024-01-02 03:04:05",
      "subTag":)" + ListOf(25, R"({"subTagName":"s"})") +
                                "},{}]}}"));
  // The second tag is dropped for lack of room, and 25 subtags are cut to 20, making index 19 the
  // last.
  EXPECT_EQ(Values(find.m_stuOut.tagNum, tags[0].context, tags[0].endTime.Day, tags[0].subTagNum,
                   tags[0].subTag[19].subTagName),
            "1 c 2 20 s");
  EXPECT_EQ(Call<CReqTagManagerStopFind>({7}), "TagManager.stopFind " + Line(R"({"token":7})"));
  CReqTagManagerGetCaps caps;
  EXPECT_EQ(Call(caps), "TagManager.getCaps null\n");
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"maxCount":9}})"));
  EXPECT_EQ(caps.m_stuOut.value, 9u);
}
