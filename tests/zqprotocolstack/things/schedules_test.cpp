#include "zqprotocolstack/things/schedules.h"

#include "zqprotocolstack/check_request.h"

TEST(Schedules, Lists) {
  const auto in = std::make_unique<NET_SCHEDULE_ID_AND_LIST>();
  in->ScheduleListNum = 1;
  in->ID[0] = 4294967295;
  in->ScheduleList[0] = {.Name = "n", .Type = 2};
  in->ScheduleList[0].Days[0][0] = {1, 8, 0, 0, 17, 30, 0};
  const std::string none = R"("0 00:00:00-00:00:00")", day = ListOf(6, none);
  const std::string days = R"([["1 08:00:00-17:30:00",)" + ListOf(5, none).substr(1) + "," + ListOf(6, day).substr(1);
  EXPECT_EQ(Written(*in), Line(R"({"ID":[-1],"ScheduleList":[{"Name":"n","Type":"Week","Days":)" + days + "}]}"));

  const auto r = std::make_unique<NET_SCHEDULE_DETAIL_LIST>();
  Read(Tree(R"({"ScheduleList":[{"ID":4294967295,"Name":"n","Type":"Day","Days":[[null,"1 8:00:00-18:30:00"]]},
                                {"Type":"ALL"}]})"),
       *r);
  const NET_SCHEDULE_DETAIL_INFO& s = r->ScheduleList[0];
  EXPECT_EQ(Values(r->ScheduleListNum, s.ID, s.Name, s.Type, s.Days[0][1].Enable, s.Days[0][1].BeginHour,
                   s.Days[0][1].EndMinute, r->ScheduleList[1].Type),
            "2 4294967295 n 1 1 8 30 0");
  NET_SCHEDULE_ID_LIST ids = {};
  Read(Tree(R"({"ID":[3,4294967295]})"), ids);
  EXPECT_EQ(Values(ids.IDNum, ids.ID[1]), "2 4294967295");
  EXPECT_EQ(Written(NET_SCHEDULE_QUERY{0, 3}), Line(R"({"Type":"ALL"})"));
}
