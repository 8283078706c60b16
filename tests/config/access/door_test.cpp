#include "config/access/door.h"

#include "config/check_command.h"

TEST(Door, AccessControl) {
  Buffer<CFG_ACCESS_CONTROL_INFO> r("AccessControl", 2);
  const std::string door = R"({"State":"normal","Mode":"saferoom","Method":0,"ProtocolType":4,"Enable":1,
      "FirstEnter":{"Status":"keepopen","Enable":true},"RemoteDetail":{"TimeOutDoorStatus":"OPEN"},
      "TimeSchedule":[[{"TimeSection":"08:00:00-18:30:00","Method":5}]]})";
  EXPECT_TRUE(r.parse(Reply(ListOf(3, door))));
  EXPECT_EQ(Values(r.length, r->emState, r->emMode, r->emMethod, r->emProtocolType, r->bEnable.value),
            "7344 5 1 1 -1 1431655765");
  EXPECT_EQ(Values(r->emFirstEnterStatus, r->emRemoteDetailTimeOutDoorStatus), "1431655765 1");
  const CFG_DOOR_TIME_SECTION_INFO& section = r->stuTimeSchedule[0][0];
  EXPECT_EQ(Values(section.nBeginHour, section.nEndHour, section.nEndMinute, section.emMethod), "8 18 30 6");

  const Json::Value text = Tree(r.pack());
  EXPECT_EQ(text.size(), 2u);
  EXPECT_TRUE(Has(text[1], R"({"State":"absent","Mode":"SafeRoom","Method":0,"ProtocolType":"absent"})"));
  EXPECT_EQ(text[0]["TimeSchedule"].size(), 7u);
}
