#include "zqprotocolstack/display/monitor_wall.h"

#include "Mapping/versions.h"
#include "zqprotocolstack/check_request.h"

using namespace Display;
static const std::string Section = R"("1 08:00:00-12:30:00")", NoSection = R"("0 00:00:00-00:00:00")";

static const std::string Row = "[" + Section + "," + ListOf(5, NoSection).substr(1),
                         Schedule = "[" + Row + "," + ListOf(7, ListOf(6, NoSection)).substr(1);

static const std::string Wall =
    R"({"Name":"Hall","GridLine":2,"GridColumn":3,"Enable":true,"Desc":"d","CoordinateType":1,"Blocks":[
  {"Name":"a","CompositeID":"c","ControlID":"i","BlockType":"LCD","Column":4,"Line":5,"Rect":[1,2,3,4],"Delay":6,
   "PowerSchedule":)" +
    Schedule +
    R"(,"VideoOutputs":[{"Device":"d","Channel":7,"Name":"n","Virtual":true,
   "Address":"10.0.0.1","Mode":{"Width":8,"Height":9},"PosX":10,"PosY":11}]}]})";

static const std::string Window = R"({"Enable":true,"WindowID":1,"ControlID":"w","Lock":true,"Dock":false,
  "MeetingMode":true,"AudioEnable":false,"TourEnable":true,
  "FreePosition":{"Rect":[1,2,3,4],"Directable":true,"Zorder":5},
  "Source":{"Enable":true,"Device":"cam","ControlID":"s","VideoChannel":6,"VideoStream":"Extra1","AudioChannel":7,
            "AudioStream":"Main","Interval":8,"SRect":[0,0,9,9]},
  "OSD":[{"Enable":true,"FrontColor":[1,2,3,4],"BackColor":[5,6,7,8],"ForegroundRect":[1,2,3,4],
          "BackgroundRect":[5,6,7,8],"Type":"Icon","Content":"text","Font":9,"TextAlign":"Right","IsRoll":true,
          "RollMode":"B2T","RollSpeed":3,"Pitch":1.25,"FontType":"f"}]})";

static const std::string Scene = "{\"MonitorWall\":" + Wall +
                                 R"(,"Blocks":{"a":{"CompositeScene":{"ControlID":"x","Mode":"Split4","Windows":[)" +
                                 Window + R"(]}},"b":{"CompositeScene":{"ControlID":"","Mode":"PIP1"}}}})";

TEST(MonitorWall, SceneComesBackAsItWasRead) {
  CReqMonitorWallGetScene get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"currentCollectionName":"Day","infos":)" + Scene + "}}"));
  const MonitorWallSceneResult& out = get.m_stuOut;
  EXPECT_EQ(Values(out.currentCollectionName, out.infos.BlockNum, out.infos.Blocks[0].Name, out.infos.Blocks[0].Mode,
                   out.infos.Blocks[1].Name, out.infos.Blocks[1].Mode, out.infos.Blocks[1].Windows),
            "Day 2 a 4 b 1001 0");
  const SceneWindowCompact& window = out.infos.Blocks[0].CompactWindows[0];
  EXPECT_EQ(Values(window.OSDReturned, window.OSD[0].Content, window.OSD[0].Type, window.Source.VideoStream),
            "1 text 1 1");

  MonitorWallSetSceneInput in = {sizeof in, 2, out.infos};
  EXPECT_EQ(Call<CReqMonitorWallSetScene>(in),
            "monitorWall.setScene " + Line(R"({"channel":2,"infos":)" + Scene + "}"));
  in.infos.Blocks[0].Windows = nullptr;  // the compact ones serve as well
  CReqMonitorWallSetScene set;
  set.SetRequest({1, 2, 3}, in);
  EXPECT_EQ(Call(set), "monitorWall.setScene " + Line("{\"infos\":" + Scene + "}"));
}

TEST(MonitorWall, SceneForCallers) {
  CompositeSceneInfo block = {};
  SceneWindowCompact window = {};
  RemoteDeviceCredentialEx credentials = {};
  window.Source.DeviceInfo.CredentialEx = &credentials;
  block.CompactWindows = &window;
  block.CompactWindowNum = 1;
  MonitorWallSceneResult mine = {.dwSize = sizeof mine};
  mine.infos.Blocks = &block;
  mine.infos.BlockNum = 1;
  {
    CReqMonitorWallGetScene get;
    get.Deserialize((R"({"result":true,"params":{"infos":)" + Scene + "}}").c_str(), 0);
    RemoteDeviceCredentialEx sent = {.Password = "long one"};
    get.m_stuOut.infos.Blocks[0].CompactWindows[0].Source.DeviceInfo.CredentialEx = &sent;
    CopyVersion(&get.m_stuOut, &mine);
  }
  EXPECT_EQ(Values(mine.infos.MonitorWall.Name, mine.infos.MonitorWall.Blocks, mine.infos.MonitorWall.BlocksReturned,
                   mine.infos.BlocksReturned, block.Name, block.WindowsReturned, block.CompactWindowsReturned,
                   window.ControlID, window.OSDReturned, credentials.Password),
            "Hall 0 0 1 a 0 1 w 0 long one");
}

TEST(MonitorWall, CallersOlderRecords) {
  struct OldOutput {  // as it was before the positions
    uint32_t dwSize;
    char Device[128];
    int32_t Channel;
  } outputs[] = {{sizeof(OldOutput), "a", 1}, {sizeof(OldOutput), "b", 2}};
  MonitorWallBlock block = {};
  block.dwSize = sizeof block;
  block.VideoOutputs = reinterpret_cast<MonitorWallOutput*>(outputs);
  block.VideoOutputNum = 2;
  MonitorWallInfo wall = {};
  wall.Disabled = true;
  wall.Blocks = &block;
  wall.BlockNum = 1;
  const auto written = [&](int coordinateType) {
    wall.CoordinateType = coordinateType;
    Json::Value text;
    Write(text, wall);
    return text;
  };
  EXPECT_TRUE(Has(written(1), R"({"Enable":false,"CoordinateType":0})"));
  EXPECT_TRUE(
      Has(written(1)["Blocks"][0]["VideoOutputs"][1], R"({"Device":"b","Channel":2,"Name":"absent","PosX":"absent"})"));
  EXPECT_TRUE(Has(written(2)["Blocks"][0]["VideoOutputs"][1], R"({"Device":"b","PosX":"absent","PosY":"absent"})"));
  EXPECT_TRUE(Has(written(0), R"({"CoordinateType":"absent"})"));
}

TEST(MonitorWall, CallersLists) {  // with room for more blocks than were returned
  MonitorWallBlock blocks[4] = {{.dwSize = sizeof(MonitorWallBlock)}};
  MonitorWallInfo wall = {.Blocks = blocks, .BlocksReturned = 1};
  wall.BlockNum = 4;
  const auto sent = [&] {
    Json::Value text;
    Write(text, wall);
    return text["Blocks"].size();
  };
  EXPECT_EQ(sent(), 1u);
  std::strcpy(blocks[2].Name, "added");
  EXPECT_EQ(sent(), 3u);
}

TEST(MonitorWall, WindowCounts) {
  CReqMonitorWallGetScene count(true);
  count.SetRequest({1, 2, 0}, {5});
  EXPECT_EQ(Call(count), "monitorWall.getScene " + Line(R"({"channel":5})"));
  count.SetRequest({1, 2, 9}, {5});
  EXPECT_EQ(Call(count), "monitorWall.getScene null\n");
  EXPECT_TRUE(Accepts(count, R"({"result":true,"params":{"infos":{"Blocks":{"b":{},
                                "a":{"CompositeScene":{"Windows":[{},{}]}}}}}})"));
  EXPECT_EQ(Values(count.m_stuCounts.BlockNum, count.m_stuCounts.WindowNum[0], count.m_stuCounts.WindowNum[1]),
            "2 2 0");
}
