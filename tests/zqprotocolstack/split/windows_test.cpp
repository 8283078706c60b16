/*
 * Checks the split-screen requests from both sides: the method and params a request writes, and
 * what it keeps from a reply. Call gives the method name followed by the params as text, Sent
 * gives the whole message, and Accepts feeds a reply to the request, whose output members are then
 * read. Request objects are reused within a test, so a later SetRequest or Accepts has to replace
 * what the earlier one left.
 */
#include "zqprotocolstack/split/windows.h"

#include "zqprotocolstack/check_request.h"

TEST(Split, Addresses) {
  CReqSplitCloseWindow close;
  close.SetRequest({}, {0, -1, 2, nullptr});
  // Channel -1 goes out unsigned here, as 2^32 - 1 = 4294967295, while setTopWindow below writes
  // the same value as -1.
  EXPECT_EQ(Call(close), "split.closeWindow " + Line(R"({"channel":4294967295,"window":2})"));
  close.SetRequest({}, {0, 3, 2, "wall"});
  EXPECT_EQ(Call(close), "split.closeWindow " + Line(R"({"compositeID":"wall","window":2})"));
  // Once the third header value names an object, here 5, that object is the address, and both
  // channel and compositeID are left out.
  close.SetRequest({1, 2, 5}, {0, 3, 2, "wall"});
  EXPECT_TRUE(Has(Tree(Sent(close)), R"({"object":5,"params":{"window":2}})"));
  EXPECT_EQ(Call(close), "split.closeWindow " + Line(R"({"window":2})"));

  CReqSplitSetTopWindow top;
  top.SetRequest({}, {0, -1, 2});
  EXPECT_EQ(Call(top), "split.setTopWindow " + Line(R"({"channel":-1,"window":2})"));
  // The temporary string dies at the end of this statement, so the request must hold its own copy,
  // which is cut from 70 characters to 63.
  top.SetRequest({}, {0, -1, 2}, 4, std::string(70, 'a').c_str());
  EXPECT_EQ(std::strlen(Tree(Sent(top))["params"]["compositeID"].asText()), 63u);

  CReqSplitInstance output(7), screen("wall");
  EXPECT_EQ(Call(output), "split.factory.instance " + Line(R"({"channel":7})"));
  EXPECT_EQ(Call(screen), "split.factory.instanceByCompositeID " + Line(R"({"compositeID":"wall"})"));
  EXPECT_FALSE(Accepts(screen, R"({"result":false})"));
  EXPECT_TRUE(Accepts(screen, R"({"result":9})"));
  EXPECT_EQ(screen.GetObject(), 9u);
  CReqSplitDestroy destroy;
  EXPECT_TRUE(Has(Tree(Sent(destroy)), R"({"object":0,"params":null})"));
}

TEST(Split, Windows) {
  CReqSplitOpenWindow open;
  open.SetRequest({}, {0, 1, {-7, 2, 3, 4}, {2}});
  EXPECT_EQ(Call(open), "split.openWindow " + Line(R"({"channel":1,"rect":[-7,2,3,4],"directable":true})"));
  EXPECT_TRUE(Accepts(open, R"({"result":true,"params":{"window":3,"zorder":1}})"));
  EXPECT_EQ(Values(open.m_stuOut.window, open.m_stuOut.zorder), "3 1");

  CReqSplitOpenWindows more;
  int length;
  // Serialize has to fail until SetRequest supplies the rect array.
  EXPECT_FALSE(more.Serialize(&length));
  Rect rects[] = {{1, 2, 3, 4}, {5, 6, 7, 8}};
  more.SetRequest({}, {0, 1, nullptr, {2}, rects, {0}});
  EXPECT_EQ(Call(more),
            "split.openWindows " + Line(R"({"channel":1,"rects":[[1,2,3,4],[5,6,7,8]],"directable":false})"));
  EXPECT_TRUE(Accepts(more, R"({"result":true,"params":{"windows":[{"window":3,"zorder":1,"ControlID":"c"}]}})"));
  const NET_SPLIT_OPENED_WINDOW& opened = *more.m_stuOut.items;
  EXPECT_EQ(Values(more.m_stuOut.count, opened.dwSize, opened.window, opened.zorder, opened.ControlID), "1 140 3 1 c");

  CReqSplitGetRect rect;
  rect.SetRequest({}, {0, 1, 2});
  EXPECT_EQ(Call(rect), "split.getRect " + Line(R"({"channel":1,"window":2})"));
  EXPECT_TRUE(Accepts(rect, R"({"result":true,"params":{"rect":[1,2,3,-4]}})"));
  EXPECT_EQ(rect.m_stuOut.rect[3], -4);
  // Only three numbers arrive, so the fourth must become 0 and not keep the -4 of the previous
  // reply.
  EXPECT_TRUE(Accepts(rect, R"({"result":true,"params":{"rect":[1,2,3]}})"));
  EXPECT_EQ(rect.m_stuOut.rect[3], 0);
  EXPECT_EQ(Call<CReqSplitSetRect>({0, 1, 2, {3, 4, 5, 6}, {1}}),
            "split.setRect " + Line(R"({"channel":1,"window":2,"rect":[3,4,5,6],"directable":true})"));

  CReqSplitSetTopWindow top;
  EXPECT_TRUE(Accepts(top, R"({"result":true,"params":{"zorders":[{"window":3,"zorder":1},{"window":4}]}})"));
  EXPECT_EQ(Values(top.m_stuOut.count, top.m_stuOut.items[0].zorder, top.m_stuOut.items[1].window), "2 1 4");
}
