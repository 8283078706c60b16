#include "zqprotocolstack/display/wall_collections.h"

#include "zqprotocolstack/check_request.h"

using namespace Display;

TEST(WallCollections, Content) {
  const auto get = std::make_unique<CReqMonitorWallGetCollection>();
  get->SetRequest({}, {1, "Day"});
  EXPECT_EQ(Call(*get), "monitorWall.getCollection " + Line(R"({"channel":1,"name":"Day"})"));
  const std::string window = R"({"Enable":true,"WindowID":2,"FreePosition":{"Rect":[1,2,3,4,5],"Zorder":6},
    "Source":{"Device":"cam","VideoStream":"Extra2","Interval":7,"DeviceInfo":{"UserName":"u","Port":8}}})";
  EXPECT_EQ(get->Deserialize((R"({"result":true,"params":{"collection":{"Type":"Additional","MonitorWall":{"Name":"w"},
    "Blocks":{"b":{"ScreenBackground":{"Enable":true,"Name":")" +
                              std::string(200, 'n') + R"("},"DisplayTitle":[{"IsRoll":2,"Content":"t"}],
                   "CompositeScene":{"Mode":"Split9","Screen":3,"Windows":)" +
                              ListOf(150, window) + R"(}},"a":{}}}}})")
                                 .c_str(),
                             0),
            0);
  const MonitorWallCollection& r = get->m_stuOut->value;
  const SplitScene& b = r.Blocks[1];
  EXPECT_EQ(Values(r.Type, r.MonitorWall.Name, r.BlockNum, r.Blocks[0].Name, b.Name, b.Mode, b.Screen),
            "2 w 2 a b 9 3");
  EXPECT_EQ(Values(b.WindowNum, b.AllWindowsCapacity, b.AllWindowsReturned, std::strlen(b.ScreenBackgroundName),
                   b.DisplayTitle[0].IsRoll.value, b.DisplayTitle[0].ContentEx),
            "128 150 150 129 2 t");
  for (const SplitWindow* w : {b.Windows + 127, static_cast<const SplitWindow*>(b.AllWindows + 149)})
    EXPECT_EQ(Values(w->WindowID, w->Rect[3], w->Zorder, w->Device, w->VideoStream, w->UserName, w->Port, w->Interval),
              "2 4 6 cam 2 u 8 7");
}

TEST(WallCollections, ReplyAsItCame) {
  CReqMonitorWallGetCollectionV1 get;
  EXPECT_EQ(get.Deserialize("no JSON", 4), 0);
  EXPECT_EQ(get.m_strReply, "no J");
  EXPECT_NE(get.Deserialize("no JSON", -1), 0);
}

TEST(WallCollections, Names) {
  CReqMonitorWallGetCollectionNames names;
  names.SetRequest({1, 2, 7}, {3});
  EXPECT_EQ(Call(names), "monitorWall.getCollectionNames null\n");
  EXPECT_TRUE(Accepts(names, R"({"result":true,"params":{"names":["a","b","c"],"controlIDs":["1","2"]}})"));
  const CollectionNames& r = names.m_stuOut;
  EXPECT_EQ(Values(r.count, r.items[1].name, r.items[1].controlID, r.items[2].name, r.items[2].controlID), "3 b 2 c ");
  EXPECT_TRUE(Accepts(names, R"({"result":true,"params":{"names":["a"],"controlIDs":"x"}})"));
  EXPECT_EQ(r.count, 0);
}

TEST(WallCollections, Orders) {
  const auto expect = [](const std::string& call, const char* method, const char* params) {
    EXPECT_EQ(call, method + std::string(" ") + Line(params));
  };
  expect(Call<CReqMonitorWallLoadCollection>({0, 1, nullptr}), "monitorWall.loadCollection",
         R"({"channel":1,"name":""})");
  expect(Call<CReqMonitorWallSaveCollection>({0, 1, "a", nullptr}), "monitorWall.saveCollection",
         R"({"channel":1,"name":"a"})");
  expect(Call<CReqMonitorWallSaveCollectioneEx>({0, 1, "a", "c", 0, 3}), "monitorWall.saveCollectionEx",
         R"({"channel":1,"name":"a","controlID":"c","type":""})");
  expect(Call<CReqMonitorWallSetCollectionName>({0, 1, "a", "b"}), "monitorWall.setCollectionName",
         R"({"channel":1,"oldName":"a","newName":"b"})");
  expect(Call<CReqWindowSetCollectionControlID>({0, 1, {}, "a", "c"}), "monitorWall.setCollectionControlID",
         R"({"channel":1,"name":"a","controlID":"c"})");
  expect(Call<CReqMonitorWallCollectionInstance>({1}), "monitorWallCollection.factory.instance", R"({"channel":1})");
}

TEST(WallCollections, Schedules) {
  const auto get = std::make_unique<CReqMonitorWallCollectionGetSchedule>();
  CollectionGetScheduleInput& wanted = get->m_stuIn;
  EXPECT_EQ(Call(*get), "monitorWallCollection.getSchedule " + Line(R"({"channel":0,"name":null})"));
  wanted.nameNum = 2;
  std::strcpy(wanted.name[1], "b");
  EXPECT_EQ(Call(*get), "monitorWallCollection.getSchedule " + Line(R"({"channel":0,"name":["","b"]})"));
  wanted.all = true;
  get->SetRequestInfo({1, 2, 6});
  EXPECT_EQ(Call(*get), "monitorWallCollection.getSchedule " + Line(R"({"object":6,"name":["All"]})"));
  EXPECT_TRUE(Accepts(*get, R"({"result":true,"params":{"info":{"b":{},
                                "a":{"schedule":[[],["1 8:5:0-9:0:0","1 08:00-12:00","1 1:1:1-2:2:2"]]}}}})"));
  const CollectionScheduleList& r = get->m_stuOut;
  const TimeSection(&day)[6] = r.info[0].schedule[1];
  EXPECT_EQ(Values(r.count, r.info[0].name, day[0].BeginMinute, day[0].EndHour, day[2].Enable, r.info[1].name),
            "2 a 5 9 1 b");

  const auto set = std::make_unique<CReqMonitorWallCollectionSetSchedule>();
  EXPECT_EQ(Call(*set), "monitorWallCollection.setSchedule " + Line(R"({"channel":0,"info":null})"));
  set->m_stuIn.count = 1;
  set->m_stuIn.info[0] = r.info[0];
  const Json::Value sent = Tree(Sent(*set))["params"]["info"]["a"]["schedule"];
  EXPECT_EQ(Values(sent.size(), sent[0].size(), sent[1][0].asText()), "8 6 1 08:05:00-09:00:00");
}
