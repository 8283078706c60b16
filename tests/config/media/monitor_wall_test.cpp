/*
 * Checks that video wall layouts, collections of scenes, tours, maps and local outputs survive
 * being parsed into structures and packed again. A Buffer holds the record: parse fills it from a
 * reply and sets length, and pack turns its current content back into text. Scenes, blocks and
 * windows live in arrays that the test owns and links by pointer before parsing, so these pointers
 * and capacities have to be in place first.
 */
#include "config/media/monitor_wall.h"

#include "config/check_command.h"

TEST(MonitorWall, Blocks) {
  const Json::Value text = Echo("MonitorWall", R"([{"Name":"Hall","CoordinateType":1,"Blocks":[{"Rect":[1,2,3,4],
      "VideoOutputs":[{"PosX":7}],"PowerSchedule":[["1 08:00:00-09:00:00"]]},{}]}])");
  // Enable was not sent and is written as false. The last check is the other way round: there
  // CoordinateType is missing from the input and is left out of the output too.
  EXPECT_TRUE(Has(text[0], R"({"Enable":false,"CoordinateType":1})"));
  EXPECT_TRUE(Has(text[0]["Blocks"][0], R"({"Rect":[1,2,3,4]})"));
  EXPECT_TRUE(Has(text[0]["Blocks"][0]["VideoOutputs"][0], R"({"PosX":7,"PosY":0})"));
  EXPECT_TRUE(Has(text[0]["Blocks"][1], R"({"VideoOutputs":null,"Rect":[0,0,0,0]})"));
  // One day was sent, but the schedule is written with all seven days.
  EXPECT_EQ(text[0]["Blocks"][0]["PowerSchedule"].size(), 7u);
  EXPECT_TRUE(Has(Echo("MonitorWall", R"({"Enable":true,"Blocks":[{"VideoOutputs":[{"PosX":7}]}]})")[0],
                  R"({"Enable":true,"CoordinateType":"absent"})"));
}

TEST(MonitorWall, Collections) {
  auto scenes = std::make_unique<MonitorWallScene[]>(1);
  CompositeSceneBlock block = {};
  CompositeWindow windows[2] = {};
  // Set before parsing because the reply names no video stream: the 3 must outlast the parse and
  // be written as "Extra3".
  windows[0].source.videoStream = 3;
  CFG_REMOTE_DEVICE_VIDEO_INPUT_INFO input = {};
  windows[0].source.deviceInfo.pstuVideoInputs = &input;
  windows[0].source.deviceInfo.nMaxVideoInputs = 1;
  block.windows = windows;
  block.windowCapacity = 2;
  scenes[0].blocks = &block;
  scenes[0].blockCapacity = 1;
  Buffer<MonitorWallCollection> r("MonitorWallCollection", 1, 0);
  r->scenes = scenes.get();
  r->capacity = 1;
  EXPECT_TRUE(r.parse(Reply(R"([{"Night":{"Type":"Video","Blocks":{"B1":{"CompositeScene":{"Mode":"Split4","Windows":[
      {"Enable":true,"FreePosition":{"Rect":[1,2,3,4]},"Source":{"Device":"Gate","AudioStream":"Extra2"}}]}}}}}])")));
  EXPECT_EQ(Values(r.length, r->count, scenes[0].name, scenes[0].type, block.name, block.splitMode, block.windowCount),
            "16 1 Night 1 B1 4 1");
  EXPECT_EQ(Values(windows[0].rect[3], windows[0].source.videoStream, windows[0].source.audioStream), "4 3 2");
  EXPECT_EQ(windows[0].source.deviceInfo.pstuVideoInputs, &input);  // stays, although the device sent no "DeviceInfo"
  // The reply has no wall for this scene, yet the wall's size word is filled in and the wall is
  // marked as disabled.
  EXPECT_EQ(Values(scenes[0].monitorWall.dwSize, scenes[0].monitorWall.disabled), "7582040 1");
  const Json::Value scene = Tree(r.pack())[0]["Night"]["Blocks"]["B1"]["CompositeScene"];
  EXPECT_TRUE(Has(scene, R"({"Mode":"Split4"})"));
  EXPECT_TRUE(Has(scene["Windows"][0], R"({"Source":{"VideoStream":"Extra3","DeviceInfo":"absent"}})"));
  // windowCount is 1, but the second window is written as well, since windowCapacity is 2.
  EXPECT_TRUE(Has(scene["Windows"][1], R"({"Enable":false,"Source":"absent"})"));
  // An entry without a scene resets the count and clears the names of scene and block, but the
  // links to the caller's arrays must remain, or the next parse would have nowhere to write.
  EXPECT_TRUE(r.parse(Reply("[{}]")));
  EXPECT_EQ(Values(r->count, scenes[0].name, scenes[0].blocks == &block, block.windows == windows, block.name),
            "0  1 1 ");
  EXPECT_EQ(r.pack(), Line("[null]"));  // what has no name is none
}

TEST(MonitorWall, ToursAndMaps) {
  Buffer<MonitorWallCollectionTour> tour("MonitorWallCollectionTour");
  // Only 64 of the 70 groups fit.
  EXPECT_TRUE(tour.parse(Reply(R"({"Interval":5,"Group":)" + ListOf(70, "\"A\"") + "}")));
  EXPECT_EQ(Values(tour.length, tour->groupCount), "8200 64");
  tour->groupCount = 0;
  EXPECT_EQ(tour.pack(), Line(R"({"Group":null,"Interval":5})"));

  Buffer<MonitorWallCollectionMap> map("MonitorWallCollectionMap", 1, 0);
  // Entries follow the sorted order of their keys, not the order in the text, so "A" becomes
  // maps[0] and "B" maps[1].
  EXPECT_TRUE(map.parse(Reply(R"({"B":{"VideoName":"V"},"A":{"ControlID":"1"}})")));
  EXPECT_EQ(Values(map.length, map->wallCount, map->walls[0].mapCount, map->walls[0].maps[1].videoName),
            "100496 1 2 V");
  const std::string wall =
      R"({"A":{"AdditionalName":"","ControlID":"1","VideoName":""},"B":{"AdditionalName":"","ControlID":"","VideoName":"V"}})";
  // One wall is written as a plain object, two walls as a list of objects.
  EXPECT_EQ(map.pack(), Line(wall));
  EXPECT_TRUE(map.parse(Reply("[" + wall + "," + wall + "]")));
  EXPECT_EQ(map.pack(), Line("[" + wall + "," + wall + "]"));
  EXPECT_FALSE(map.parse(Reply("null")));
  // With a single byte less than the record needs, packing fails instead of writing a part.
  map.size -= 1;
  EXPECT_EQ(map.pack(), "failed");
}

TEST(MonitorWall, LocalOutputs) {
  Buffer<VideoOutConfig> r("VideoOut");
  r->dwSize = 64;
  EXPECT_FALSE(r.parse(Reply("null")));
  EXPECT_EQ(r.length, -1);
  EXPECT_TRUE(r.parse(Reply(R"({"Margin":[1,2,3],"Mode":{"Format":"hdmi","ScanFormat":"INTERLACE"}})")));
  // Three numbers do not fill the margin, so Margin[0] is 0 and not 1. The lower-case "hdmi"
  // matches no format and gives -1, which is written as "Auto".
  EXPECT_EQ(Values(r->Margin[0], r->Format, r->ScanFormat), "0 -1 1");
  EXPECT_TRUE(Has(Tree(r.pack()), R"({"Mode":{"Format":"Auto","ScanFormat":"INTERLACE"}})"));
}
