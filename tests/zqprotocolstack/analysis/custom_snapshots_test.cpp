#include "zqprotocolstack/analysis/custom_snapshots.h"

#include "zqprotocolstack/check_request.h"

TEST(CustomSnapshots, Pigs) {
  CReqAttachCustomSnapPic attach;
  attach.SetRequest({305, 7, 0}, {.Channel = 4});
  EXPECT_EQ(Call(attach), "CustomSnap.attachProc " + Line(R"({"Channel":4,"proc":7})"));
  EXPECT_TRUE(Accepts(attach, R"({"params":{"SID":5}})"));
  EXPECT_EQ(attach.m_stuOut.value, 5u);
  EXPECT_EQ(Call<CDetachReqCustomSnapPic>({5, 7, 4}),
            "CustomSnap.detachProc " + Line(R"({"SID":5,"proc":7,"Channel":4})"));

  CNotifyCustomSnapPic notify;
  EXPECT_TRUE(Accepts(notify, R"({"method":"client.notifyCustomSnapData","params":{"DataInfo":{"Channel":4,
      "Time":"2024-01-02 03:04:05","PicType":"PigTemper","Detail":{"PigInfo":)" +
                                  ListOf(50, R"({"Rect":[1,2,3,4],"ID":5,"Temper":[36.5,37]})") + "}}}}"));
  const NET_CUSTOM_SNAP_INFO& r = notify.m_stuOut;
  const NET_PIG_INFO& pig = r.pDetail->PigInfo[47];
  EXPECT_EQ(Values(r.Channel, r.Time.Second, r.PicType, r.pDetail->PigInfoNum, pig.Rect.bottom, pig.ID, pig.Temper[0],
                   pig.Temper[1], pig.Temper[2]),
            "4 5 1 48 4 5 36.5 37 0");
  EXPECT_TRUE(Accepts(notify, R"({"method":"client.notifyCustomSnapData","params":{"DataInfo":{"Detail":{}}}})"));
  EXPECT_FALSE(r.pDetail);
}
