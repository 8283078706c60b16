#include "config/device/serial_ports.h"

#include "config/check_command.h"
#include "config/device/enclosures.h"

TEST(SerialPorts, Comm) {
  Buffer<CommPortTable> r("Comm");
  EXPECT_TRUE(r.parse(Reply(ListOf(20, R"({"ProtocolName":"P","Attribute":[9600,8,"even"]})"))));
  EXPECT_EQ(Values(r.length, r->PortNum, r->Ports[15].Attribute.baudRateIndex, r->Ports[15].Attribute.parityIndex),
            "644 16 5 0");
  r->PortNum = 1;
  r->Ports[0].Attribute = {3, 0, 1, 12};
  EXPECT_EQ(r.pack(), Line(R"([{"Address":0,"Attribute":[null,8,"Odd","1"],"ProtocolName":"P"}])"));
  r->Ports[0].Attribute = {3, 9, 9, 5};
  EXPECT_EQ(Json::Write(Tree(r.pack())[0]["Attribute"]), Line("[9600,8]"));
  EXPECT_FALSE(r.parse(Reply("{}")));
  EXPECT_TRUE(Has(Echo("Comm", "[{}]")[0], R"({"Address":0,"Attribute":"absent"})"));
}

TEST(SerialPorts, InfraredBoards) {
  Buffer<InfraredBoardTemplateTable> r("InfraredBoardTemplate");
  EXPECT_TRUE(
      r.parse(Reply(R"([{"ID":3,"Category":"TV","Keys":)" + ListOf(200, R"({"Name":"Up","Text":"1"})") + "}]")));
  EXPECT_EQ(Values(r.length, r->TemplateNum.value, r->Templates[0].Category, r->Templates[0].KeyNum.value),
            "197828 1 1 128");
  r->Templates[0].KeyNum.value = 0;
  r->Templates[0].Category = 5;
  EXPECT_EQ(r.pack(), Line(R"([{"Category":"","ID":3,"Name":""}])"));
  EXPECT_TRUE(Has(Echo("InfraredBoard", R"([{"CommPort":4294967295,"TemplateID":2}])")[0],
                  R"({"CommPort":-1,"TemplateID":2})"));
}

TEST(SerialPorts, CANFilter) {
  int32_t pids[3] = {};
  Buffer<CanFilterTable> r("CANFilter", 1, 0);
  EXPECT_TRUE(r.parse(Reply("null")));
  EXPECT_EQ(r.length, 0);
  r->MaxFilterNum = 2;
  const std::string filters = ListOf(3, R"({"ResponseTimeout":9,"Filter":{"PID":[1,2,3,4,5],"Policy":"White"}})");
  EXPECT_FALSE(r.parse(Reply(filters)));  // nowhere to put the PIDs
  EXPECT_EQ(r.length, 0);
  for (CanFilterInfo& filter : r->Filters) filter.PIDs = pids, filter.MaxPIDNum = 3;
  EXPECT_TRUE(r.parse(Reply(filters)));
  EXPECT_EQ(
      Values(r.length, r->RetFilterNum, r->Filters[1].RetPIDNum, r->Filters[1].Policy, r->Filters[2].Policy, pids[2]),
      "520 3 5 2 0 3");
  r->MaxFilterNum = 1;
  r->Filters[0].Policy = 0;
  EXPECT_EQ(r.pack(), Line(R"([{"Filter":{"PID":[1,2,3],"Policy":null},"RequestTimeout":0,"ResponseTimeout":9}])"));
}

TEST(Enclosures, Schedules) {
  Buffer<EnclosureTimeScheduleInfo> r("EnclosureTimeSchedule");
  EXPECT_TRUE(
      r.parse(Reply(R"({"Enclosure":{"EnclosureID":7,"TimeSchedule":[["1 08:00:00-09:00:00"]]},"Version":"2"})")));
  EXPECT_EQ(Values(r.length, r->EnclosureNum.value, r->Enclosures[0].EnclosureID,
                   r->Enclosures[0].TimeSchedule[0][0].EndHour),
            "172612 1 7 9");
  EXPECT_EQ(Tree(r.pack())["Enclosure"][0]["TimeSchedule"].size(), 8u);
  EXPECT_TRUE(r.parse(Reply(R"({"Version":"3"})")));
  EXPECT_EQ(Values(r->EnclosureNum.value, r->Version), "0 3");
  EXPECT_EQ(r.pack(), "null\n");

  Buffer<StandingTimeInfo> standing("StandingTime", 3);
  EXPECT_TRUE(standing.parse(Reply(ListOf(3, R"({"Enable":true,"Interval":5})"))));
  EXPECT_EQ(Values(standing.length, standing[2].Interval), "36 5");
}
