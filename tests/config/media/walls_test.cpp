/*
 * Checks walls, scene collections, monitor collections, display sources, picture-in-picture,
 * analog matrices and input descriptions through the same parse and pack steps. Where a record
 * points to items, windows or inputs, the test owns the arrays and sets pointers and capacities
 * before parsing. Several tests parse more than once into the same record, so each step relies on
 * what the one before left behind, and leftovers are part of what is checked.
 */
#include "config/check_command.h"
#include "config/media/analog_matrix.h"
#include "config/media/monitor_wall.h"
#include "config/media/picture_in_picture.h"
#include "config/media/window_sources.h"

TEST(Walls, MonitorWall) {
  const Json::Value text = Echo("MonitorWall", R"([{"Name":"Hall","CoordinateType":1,"Blocks":[{"Rect":[1,2,3,4],
      "VideoOutputs":[{"PosX":7}],"PowerSchedule":[["1 08:00:00-09:00:00"]]},{}]}])");
  EXPECT_TRUE(Has(text[0], R"({"Enable":false,"CoordinateType":1})"));
  EXPECT_TRUE(Has(text[0]["Blocks"][0], R"({"Rect":[1,2,3,4]})"));
  EXPECT_TRUE(Has(text[0]["Blocks"][0]["VideoOutputs"][0], R"({"PosX":7,"PosY":0})"));
  EXPECT_TRUE(Has(text[0]["Blocks"][1], R"({"VideoOutputs":null,"Rect":[0,0,0,0]})"));
  EXPECT_EQ(text[0]["Blocks"][0]["PowerSchedule"].size(), 7u);
  // A single wall may come without the outer list; it is still written as the first element of
  // one.
  EXPECT_TRUE(Has(Echo("MonitorWall", R"({"Enable":true,"Blocks":[{"VideoOutputs":[{"PosX":7}]}]})")[0],
                  R"({"Enable":true,"CoordinateType":"absent"})"));
}

TEST(Walls, Collections) {
  auto scenes = std::make_unique<MonitorWallScene[]>(1);
  CompositeSceneBlock block = {};
  CompositeWindow windows[2] = {};
  // Not mentioned in the reply, so it must survive the parse and be written as "Extra3".
  windows[0].source.videoStream = 3;
  block.windows = windows, block.windowCapacity = 2;
  scenes[0].blocks = &block, scenes[0].blockCapacity = 1;
  Buffer<MonitorWallCollection> r("MonitorWallCollection", 1, 0);
  r->scenes = scenes.get();
  r->capacity = 1;
  EXPECT_TRUE(r.parse(Reply(R"([{"Night":{"Type":"Video","Blocks":{"B1":{"CompositeScene":{"Mode":"Split4","Windows":[
      {"Enable":true,"FreePosition":{"Rect":[1,2,3,4]},"Source":{"Device":"Gate","AudioStream":"Extra2"}}]}}}}}])")));
  EXPECT_EQ(Values(r.length, r->count, scenes[0].name, scenes[0].type, block.name, block.splitMode, block.windowCount),
            "16 1 Night 1 B1 4 1");
  EXPECT_EQ(Values(windows[0].rect[3], windows[0].source.videoStream, windows[0].source.audioStream), "4 3 2");
  EXPECT_EQ(Values(scenes[0].monitorWall.dwSize, scenes[0].monitorWall.disabled), "7582040 1");
  const Json::Value scene = Tree(r.pack())[0]["Night"]["Blocks"]["B1"]["CompositeScene"];
  EXPECT_TRUE(Has(scene, R"({"Mode":"Split4"})"));
  EXPECT_TRUE(Has(scene["Windows"][0], R"({"Source":{"VideoStream":"Extra3","DeviceInfo":"absent"}})"));
  // An unused window within the capacity is written as disabled and without a source.
  EXPECT_TRUE(Has(scene["Windows"][1], R"({"Enable":false,"Source":"absent"})"));
  EXPECT_TRUE(r.parse(Reply("[{}]")));
  // Names and count are emptied, the pointers to the caller's arrays are kept.
  EXPECT_EQ(Values(r->count, scenes[0].name, scenes[0].blocks == &block, block.windows == windows, block.name),
            "0  1 1 ");
  EXPECT_EQ(r.pack(), Line("[null]"));  // what has no name is none
}

TEST(Walls, ToursAndMaps) {
  Buffer<MonitorWallCollectionTour> tour("MonitorWallCollectionTour");
  EXPECT_TRUE(tour.parse(Reply(R"({"Interval":5,"Group":)" + ListOf(70, "\"A\"") + "}")));
  EXPECT_EQ(Values(tour.length, tour->groupCount), "8200 64");
  // The entries stay in memory; setting the count to 0 is enough to write none.
  tour->groupCount = 0;
  EXPECT_EQ(tour.pack(), Line(R"({"Group":null,"Interval":5})"));

  Buffer<MonitorWallCollectionMap> map("MonitorWallCollectionMap", 1, 0);
  EXPECT_TRUE(map.parse(Reply(R"({"B":{"VideoName":"V"},"A":{"ControlID":"1"}})")));
  EXPECT_EQ(Values(map.length, map->wallCount, map->walls[0].mapCount, map->walls[0].maps[1].videoName),
            "100496 1 2 V");
  const std::string wall =
      R"({"A":{"AdditionalName":"","ControlID":"1","VideoName":""},"B":{"AdditionalName":"","ControlID":"","VideoName":"V"}})";
  EXPECT_EQ(map.pack(), Line(wall));
  EXPECT_TRUE(map.parse(Reply("[" + wall + "," + wall + "]")));
  EXPECT_EQ(map.pack(), Line("[" + wall + "," + wall + "]"));
  // The refusal leaves the two walls in place. The next step then fails because of the missing
  // byte alone.
  EXPECT_FALSE(map.parse(Reply("null")));
  map.size -= 1;
  EXPECT_EQ(map.pack(), "failed");
}

TEST(Walls, MonitorCollection) {
  std::vector<MonitorCollectionItem> items(4);
  // Each item needs its size word, since an item with a different one is not filled.
  for (auto& item : items) SetSizes(LayoutOf<MonitorCollectionItem>, &item);
  items[2].dwSize = 100;  // another layout: left alone, but counted
  Buffer<MonitorCollectionConfig> r("MonitorCollection", 1, 0);
  *r.operator->() = {.dwSize = 24, .Items = items.data(), .Capacity = 4};
  const std::string gate =
      R"("Gate":{"Mode":"Split3","Windows":[{"Enable":true,"Source":{"Device":"A","VideoStream":"Extra1"}},null,{}]})";
  const std::string table = "{" + gate + R"(,"Floor":{"Directory":true,"Night":{"Mode":"Split4A"}}})";
  EXPECT_TRUE(r.parse(Reply(table)));
  // The tree is flattened in sorted order: the directory "Floor", then "Night" with the path
  // "Floor", then "Gate". The third name is empty because that item's size word is 100, but Count
  // still includes it.
  EXPECT_EQ(Values(r.length, r->Count, items[0].Name, items[0].Directory, items[1].Name, items[1].Path, items[2].Name),
            "24 3 Floor 1 Night Floor ");
  items[2].dwSize = sizeof items[2];
  EXPECT_TRUE(r.parse(Reply(table)));
  // The null window is skipped, which gives two windows. WindowIndex keeps the place in the list,
  // so the second stored window has index 2.
  EXPECT_EQ(Values(items[2].SplitMode, items[2].WindowCount.value, items[2].Windows[1].WindowIndex), "10 2 2");
  r->Capacity = 3;
  const Json::Value text = Tree(r.pack());
  EXPECT_TRUE(
      Has(text, R"({"Floor":{"Directory":true,"Night":{"Mode":"Split4A","Windows":null}},"Gate":{"Mode":"Split3"}})"));
  // The gap at index 1 is rebuilt as null from the window indexes.
  EXPECT_TRUE(text["Gate"]["Windows"][1].isNull());
  // No audio stream was sent; "Main" is written for it.
  EXPECT_TRUE(Has(text["Gate"]["Windows"][0],
                  R"({"Enable":true,"Source":{"Device":"A","VideoStream":"Extra1","AudioStream":"Main"}})"));
  items[2].Windows[1].WindowIndex = 2000000000;  // no place that a monitor has
  // The window with the impossible index is left out, and the list is not stretched to reach it.
  EXPECT_EQ(Tree(r.pack())["Gate"]["Windows"].size(), 1u);
  EXPECT_TRUE(r.parse(Reply("{" + gate + "}")));
  // A shorter reply also clears the names of the items it no longer fills.
  EXPECT_EQ(Values(r->Count, items[0].Name, items[1].Name, items[2].Name), "1 Gate  ");
  r->Capacity = 1;
  EXPECT_TRUE(r.parse(Reply(table)));
  // Count stops at the capacity here, although the table holds three items.
  EXPECT_EQ(r->Count, 1);
  // No table at all is accepted as an empty collection.
  EXPECT_TRUE(r.parse(Reply("null")));
  EXPECT_EQ(Values(r.length, r->Count), "0 0");
}

TEST(Walls, DisplayAndRecordSources) {
  EXPECT_TRUE(Has(Echo("DisplaySource", R"([null,{"Device":"Camera","VideoStream":"Auto"}])")[1],
                  R"({"Device":"Camera","VideoStream":"Auto","Enable":false})"));
  Buffer<DisplaySourceConfig> r("DisplaySource", 1, 0);
  SetSizes(LayoutOf<DisplaySourceConfig>, &r[0]);
  EXPECT_TRUE(r.parse(Reply(R"([[{"VideoChannel":2}],[]])")));
  // Two channels are sent for one record, so the length covers the first alone.
  EXPECT_EQ(Values(r.length, r->Count.value, r->Windows[0].VideoChannel), "12296 1 2");
  EXPECT_FALSE(r.parse(Reply("{}")));
  // A stream has to be given by name; the number 5 falls back to "Main".
  EXPECT_TRUE(Has(Echo("RecordSource", R"({"VideoStream":5})"), R"({"VideoStream":"Main"})"));
}

TEST(Walls, PicInPic) {
  PicInPicSmallPic pictures[2] = {};
  PicInPicWindow windows[2] = {{.MaxSmallPicNum = 2, .SmallPics = pictures}, {}};
  PicInPicSplit splits[3] = {{.MaxWindowNum = 2, .Windows = windows}, {}, {}};
  Buffer<PicInPicDescriptor> r("PicInPic", 2, 0);
  r[0] = {.MaxSplitNum = 3, .Splits = splits};
  const std::string small = ListOf(5, R"({"Position":[1,2,3,4],"Audio":true})");
  // The second window comes without small pictures and has no array for them either, so parsing
  // must not touch its null pointer.
  EXPECT_TRUE(r.parse(Reply(R"({"Extend":[{}],"PIP1":[{"Channel":3,"SmallPic":)" + small + R"(},{"Channel":4}]})")));
  EXPECT_EQ(Values(r.length, r[0].RetSplitNum, splits[0].SplitMode, splits[0].RetWindowNum, windows[0].RetSmallPicNum),
            "16 1 1001 2 2");
  r.size = sizeof r[0];
  const Json::Value text = Tree(r.pack());
  EXPECT_EQ(text["PIP1"][0]["SmallPic"].size(), 2u);
  EXPECT_TRUE(Has(text["PIP1"][1], R"({"Channel":4,"SmallPic":"absent"})"));  // goes on behind one without pictures
}

TEST(Walls, AnalogMatrix) {
  AnalogMatrixInput inputs[4] = {};
  Buffer<AnalogMatrix> r("AnalogMatrix", 2, 0);
  r->inputs = inputs;
  r->inputCapacity = 4;
  EXPECT_TRUE(r.parse(Reply(R"({"M2":{},"M1":{"Name":"Hall","CommPort":{"PortIndex":1,"Attribute":[9600,8,"None","1"]},
                                "InputChannelSource":[{"Active":5}]}})")));
  // Matrices are stored in the order of their sorted names, M1 before M2, 2 * 584 = 1168 bytes.
  // Active keeps the number 5 and is written as true.
  EXPECT_EQ(Values(r.length, r[0].id, r[1].id, r[0].serial.baudRateIndex, r[0].inputCount, inputs[0].active.value),
            "1168 M1 M2 5 1 5");
  const Json::Value text = Tree(r.pack());
  // All four inputs of the capacity are written, not just the one that was read. M2 has no array,
  // so its list is null.
  EXPECT_EQ(text["M1"]["InputChannelSource"].size(), 4u);
  EXPECT_TRUE(Has(text["M1"]["InputChannelSource"][0], R"({"Active":true,"Format":"VGA"})"));
  EXPECT_TRUE(text["M2"]["InputChannelSource"].isNull());
  EXPECT_TRUE(r.parse(Reply(R"({"M1":{}})")));
  // The missing list clears the inputs, while the port index from the earlier reply stays 1.
  EXPECT_EQ(Values(r->inputCount, inputs[0].active.value, r->commPortIndex), "0 0 1");
  EXPECT_TRUE(r.parse(Reply("[]")));
  EXPECT_EQ(r.length, 0);
  EXPECT_EQ(Json::Write(Echo("AnalogMatrixProtocol", R"({"P":{"Protocol":"X"}})")), Line(R"({"P":{"Protocol":"X"}})"));
}

TEST(Walls, VideoIn) {
  Buffer<VideoInChannel> r("VideoIn", 2);
  EXPECT_TRUE(r.parse(Reply(R"([{"SignalType":"KRELT","LineType":"x"},{},{}])")));
  // "KRELT" is stored as 8. The third channel finds no room, so the length covers two.
  EXPECT_EQ(Values(r.length, r[0].signalType, r[0].upperOutputChannel), "2872 8 1431655765");
  EXPECT_TRUE(Has(Tree(r.pack())[0], R"({"SignalType":"KRELT","LineType":"absent","RegisterWay":"StandardSIP3261"})"));
}
