#include "zqprotocolstack/split/outputs.h"

#include "zqprotocolstack/check_request.h"

TEST(SplitOutputs, Background) {
  CReqSplitGetBackground get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"enable":true,"name":"n"}})"));
  EXPECT_EQ(Values(get.m_stuOut.enable, get.m_stuOut.name), "1 n");
  EXPECT_EQ(Call<CReqSplitSetBackground>({0, 1, {2}, nullptr}),
            "split.setBackground " + Line(R"({"channel":1,"enable":true,"name":null})"));
  EXPECT_EQ(Call<CReqSplitSetBackground>({0, 1, {0}, "n"}),
            "split.setBackground " + Line(R"({"channel":1,"enable":false,"name":"n"})"));
}

TEST(SplitOutputs, Audio) {
  EXPECT_EQ(Call<CReqSplitSetAudioOutput>({0, 1, 5, 2}),
            "split.setAudioOutput " + Line(R"({"channel":1,"window":2,"mode":"Multi"})"));
  EXPECT_EQ(Call<CReqSplitSetAudioOutput>({0, 1, 9, 2}),
            "split.setAudioOutput " + Line(R"({"channel":1,"window":2,"mode":"Auto"})"));
  CReqSplitGetAudioOutput get;
  EXPECT_FALSE(Accepts(get, R"({"params":{"window":4},"error":{"code":268632064}})"));
  EXPECT_TRUE(Accepts(get, R"({"params":{"window":4,"mode":"ForceOne"}})"));
  EXPECT_EQ(Values(get.m_stuOut.window, get.m_stuOut.mode), "4 2");
  CReqSplitGetAudioOutputEx more;
  const SplitAudioOutput& r = more.m_stuOut;
  EXPECT_TRUE(Accepts(more, R"({"params":{"window":[3,5],"mode":"ForceOne"}})"));
  EXPECT_EQ(Values(r.returned, r.windows[1], r.window), "2 5 3");
  EXPECT_TRUE(Accepts(more, R"({"params":{"window":4}})"));
  EXPECT_EQ(r.returned, 0);
}

TEST(SplitOutputs, Tours) {
  CReqSplitEnableTour enable;
  enable.SetRequest({}, {{1}}, 2);
  EXPECT_EQ(Call(enable), "split.enableTour " + Line(R"({"channel":2,"enable":true})"));
  CReqSplitIsTourStarted started;
  EXPECT_TRUE(started.m_stuOut.value);
  EXPECT_TRUE(Accepts(started, R"({"result":true})"));
  EXPECT_FALSE(started.m_stuOut.value);
  EXPECT_FALSE(Accepts(started, R"({"result":false,"params":{"started":true}})"));
  EXPECT_TRUE(started.m_stuOut.value);

  CReqSplitAttachTour attach;
  attach.SetRequest({5, 3}, {}, 1);
  EXPECT_EQ(Call(attach), "split.attachTour " + Line(R"({"channel":1,"proc":6})"));
  CReqSplitDetachTour detach;
  detach.SetRequest({}, {attach.GetProc()}, 1);
  EXPECT_EQ(Call(detach), "split.detachTour " + Line(R"({"channel":1,"proc":6})"));
  CReqSplitNotifySplitTour notice;
  EXPECT_FALSE(Accepts(notice, R"({"method":"client.notifySplitTourStatus","params":{}})"));
  EXPECT_TRUE(Accepts(notice, R"({"method":"client.notifySplitTourStatus","params":{"info":{"window":3,
      "status":"stop","source":{"VideoChannel":4}}}})"));
  EXPECT_EQ(Values(notice.m_stuOut.window, notice.m_stuOut.status, notice.m_stuOut.source.VideoChannel), "3 2 4");
}

TEST(SplitOutputs, Collections) {
  EXPECT_EQ(Call<CReqSplitSaveCollection>({0, 3, "a"}), "split.saveCollection " + Line(R"({"channel":3,"name":"a"})"));
  EXPECT_EQ(Call<CReqSplitLoadCollection>({0, 3, nullptr}),
            "split.loadCollection " + Line(R"({"channel":3,"name":""})"));
  EXPECT_EQ(Call<CReqSplitSetCollectionName>({0, 3, "a", "b"}),
            "split.setCollectionName " + Line(R"({"channel":3,"oldName":"a","newName":"b"})"));
  SplitCollectionName names[] = {{"a"}, {nullptr}, {"b"}};
  EXPECT_EQ(Call<CReqSplitDeleteCollection>({0, 3, names, {3}}),
            "split.deleteCollection " + Line(R"({"channel":3,"names":["a","","b"]})"));
  EXPECT_EQ(Call<CReqSplitDeleteCollection>({0, 3, names, {0}}),
            "split.deleteCollection " + Line(R"({"channel":3,"names":null})"));
  CReqSplitGetCollectionNames get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"names":["a",5,"b"]}})"));
  EXPECT_EQ(Values(get.m_stuOut.count, get.m_stuOut.items[0].text, get.m_stuOut.items[2].text), "3 a b");
}
