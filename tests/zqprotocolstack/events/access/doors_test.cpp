#include "zqprotocolstack/events/access/doors.h"

#include "zqprotocolstack/events/check_event.h"

using Access = DEV_EVENT_ACCESS_CONTROL_INFO;

TEST(DoorEvents, AccessCodes) {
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
    const auto r = Structure<Access>(516, c.data);
    EXPECT_EQ(Values(r->Type, r->Status, r->CardType, r->Method, r->UserType, r->Numbers, r->Mask), c.values) << c.data;
  }
}

TEST(DoorEvents, People) {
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

TEST(DoorEvents, Status) {
  EXPECT_EQ(Structure<DEV_EVENT_DOORSTATUS_INFO>(773, R"({"Status":"OpenAlways"})")->Status, 4);
}

TEST(DoorEvents, DoorsOfBox) {
  const auto doors = Structure<DEV_EVENT_DOOR_STATUS_FOR_BOX_INFO>(
      1114, R"({"DoorStatus":)" + ListOf(300, R"({"Number":1,"Status":2})") + "}");
  EXPECT_EQ(Values(doors->DoorStatusNum, doors->DoorStatus[255].Status), "256 2");
}
