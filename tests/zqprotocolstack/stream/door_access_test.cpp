#include "zqprotocolstack/stream/access/doors.h"
#include "zqprotocolstack/stream/access/intercoms.h"
#include "zqprotocolstack/stream/access/locks.h"
#include "zqprotocolstack/stream/access/visitors.h"
#include "zqprotocolstack/stream/check_stream.h"

TEST(DoorAccess, Locks) {
  const auto code = Structure<DynamicPwdLockUploadRandomCode>("DynamicPwdLockUploadRandomCode",
                                                              R"("ID":"i","RandCode":"r","OpenKeyVer":"v")");
  EXPECT_EQ(Values(code.Index, code.Action, code.UTCMS, code.ID, code.RandCode, code.OpenKeyVer), "9 2 250 i r v");
  EXPECT_STREQ(Structure<DynamicPwdLockClose>("DynamicPwdLockClose", R"("CloseCode":"c")").CloseCode, "c");
  EXPECT_STREQ(Structure<DynamicPwdLockForOpen>("DynamicPwdLockForOpen", R"("ID":"i")").ID, "i");
  for (const auto& [type, expected] : {std::pair{"Add", 0}, {"Update", 1}, {"Remove", 2}, {"add", -1}, {"", -1}}) {
    const auto user = Structure<SyncUserInfo>("SyncUserInfo", R"("UserID":"u","Type":")" + std::string(type) + "\"");
    EXPECT_EQ(Values(user.UserID, user.Type), Values("u", expected));
  }
}

TEST(DoorAccess, Doors) {
  const auto door = Structure<DoorControl>("DoorControl", R"("Name":"n","Method":1,"State":2,"SourceID":"s")");
  EXPECT_EQ(Values(door.Name, door.Method, door.State, door.SourceID), "n 1 -1 s");
  const auto cards = Structure<SwipCardStatus>("SwipCardStatus", R"("CurrentTime":"2024-05-06 07:08:09",
      "Device":[{"BusinessType":3,"Status":0},{},{},{},{},{}])");
  EXPECT_EQ(Values(cards.CurrentTime.Second, cards.DeviceNum, cards.Device[0].BusinessType, cards.Device[0].Status,
                   cards.Device[1].Status),
            "9 5 3 1 0");
  const auto talk = Structure<VideoTalk>("VideoTalk", R"("Type":"Answer","Time":"2023-7-9 8:05:30","IP":"1.2.3.4")");
  EXPECT_EQ(Values(talk.Type, talk.Time.Day, talk.Time.Second, talk.IP), "3 9 30 1.2.3.4");
  EXPECT_EQ(Structure<VideoTalk>("VideoTalk", R"("Time":5)").Time.Year, 0);
  const auto approval = Structure<RemoteApproval>("RemoteApproval", R"("ReviewerName":"r","CabinList":[7,8])");
  EXPECT_EQ(Values(approval.ReviewerName, approval.CabinListNum, approval.CabinList[1]), "r 2 8");
  EXPECT_EQ(Structure<NoPassage>("NoPassage", R"("RealUTC":172800)").RealUTC.Day, 3);
}
