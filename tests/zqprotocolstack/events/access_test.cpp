#include "zqprotocolstack/events/access/doors.h"
#include "zqprotocolstack/events/check_event.h"

using Access = DEV_EVENT_ACCESS_CONTROL_INFO;

TEST(AccessEvents, Codes) {
  EventContext event = Notification();
  const struct {
    const char *data, *values;
  } cases[] = {
      {"{}", "0 1 -1 0 -1 0 0"},
      {R"({"Type":"exit","Status":0,"CardType":9,"Method":10,"UserType":6,"SnapURL":"/a"})", "2 0 -1 0 -1 1 0"},
      {R"({"Type":"Other","Status":7,"CardType":255,"Method":17,"UserType":5,"Numbers":4,"Mask":1})",
       "0 1 255 18 5 4 2"},
      {R"({"Method":8})", "0 1 -1 10 -1 0 0"},
      {R"({"Method":-3})", "0 1 -1 0 -1 0 0"},
  };
  for (const auto& c : cases) {
    const auto r = Structure<Access>(516, event, c.data);
    EXPECT_EQ(Values(r->Type, r->Status, r->CardType, r->Method, r->UserType, r->Numbers, r->Mask), c.values) << c.data;
  }
}

TEST(AccessEvents, People) {
  EventContext event = Notification();
  const Json::Value entry = Tree(R"({"Index":4})");
  event.Entry = &entry;
  const auto r =
      Structure<Access>(516, event,
                        R"({"ObjectProperties":{"HatInfo":{"HatColor":"Transparent"},"RedScarfResult":0},"HSJCInfo":{},
                      "CitizenIDMinzu":3,"AttendanceMode":"Late","CompanionNames":["n"],"CardName":"c",
                      "VaccineInfo":{"VaccinateDate":["2021-01-02","2021-02-03"]},"CompanionCards":)" +
                            ListOf(8, R"("77")") + "}");
  EXPECT_EQ(Values(r->Common.Channel, r->HatColor, r->RedScarfResult, r->HSJCInfoResult, r->CitizenIDEthnicity,
                   r->InfoEx->AttendanceMode),
            "4 -1 1 -1 3 Late");
  EXPECT_EQ(Values(r->CompanionCardsNum, r->CompanionsNum, r->Companions[7].Card, r->Companions[0].Name, r->CardNameEx,
                   r->VaccinateDates[1]),
            "6 8 77 n c 2021-02-03");
}
