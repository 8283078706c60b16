// The rules of the tables, seen through the exported functions.
#include "check_log.h"
#include "client.h"
#include "config/alarm/alarm_server.h"
#include "config/check_command.h"
#include "config/media/overlay.h"
#include "config/media/video_in.h"

static const std::string Channel = ListOf(3, R"({"Type":"Mechanism","Delay":4})");

TEST(Commands, Arguments) {
  char out[4000];
  int32_t length = 7;
  const std::string reply = Reply("{}");
  EXPECT_EQ(CLIENT_ParseData("videowidget2", reply.c_str(), out, 4, &length), 1);  // in any case
  EXPECT_EQ(CLIENT_ParseData("VideoWidget2 ", reply.c_str(), out, 4, &length), 0);
  EXPECT_EQ(CLIENT_ParseData(nullptr, reply.c_str(), out, 4, &length), 0);
  EXPECT_EQ(CLIENT_ParseData("VideoWidget2", nullptr, out, 4, &length), 0);
  EXPECT_EQ(CLIENT_ParseData("VideoWidget2", reply.c_str(), nullptr, 4, &length), 0);
  EXPECT_EQ(CLIENT_ParseData("VideoWidget2", reply.c_str(), out, 3, &length), 0);
  EXPECT_EQ(length, 11);
  EXPECT_EQ(CLIENT_ParseData("VideoWidget2", reply.c_str(), out, 4, nullptr), 1);
  EXPECT_EQ(CLIENT_PacketData("VideoWidget2", nullptr, 4, out, 100), 0);
  EXPECT_EQ(CLIENT_PacketData("VideoWidget2", out, 4, nullptr, 100), 0);
  EXPECT_EQ(CLIENT_PacketData("VideoWidget2", out, 4, out, 0), 0);
}

TEST(Commands, TheLogTellsWhyACallFailed) {
  const std::string log = LogOf([] {
    char out[4] = {};
    for (const char* reply : {"?", R"({"result":false})"}) CLIENT_ParseData("VideoWidget2", reply, out, 4, nullptr);
    CLIENT_ParseData("VideoWidget2", "{}", out, 3, nullptr);
    CLIENT_ParseData("VideoWidget3", "{}", out, 4, nullptr);
    CLIENT_PacketData("VideoWidget2", out, 4, out, 4);
    CLIENT_ParseDataByCallback("{}", 2, nullptr, nullptr);
  });
  for (const char* reason : {"VideoWidget2: the reply is no JSON text", "VideoWidget2: the device refused",
                             "VideoWidget2: no room for a record", "Unknown command: VideoWidget3",
                             "VideoWidget2: no room for the text", "CLIENT_ParseDataByCallback: a parameter"})
    EXPECT_NE(log.find(reason), std::string::npos) << reason << log;
}

TEST(Commands, Tables) {
  struct Case {
    const char* command;
    std::string reply;
    int good, added;
  };
  const Case cases[] = {
      {"VideoWidget2", Reply("[{},{},{}]"), 1, 8},  // room for two
      {"VideoWidget2", Reply("[null,{},{}]"), 1, 8},
      {"VideoWidget2", Reply("[{},null]"), 1, 4},
      {"VideoWidget2", Reply("{}"), 1, 4},
      {"VideoWidget2", Reply("[]"), 1, 4},
      {"VideoWidget2", Reply("null"), 1, 0},
      {"VideoWidget2", R"({"result":true})", 1, 0},
      {"VideoWidget2", R"({"result":false,"params":{"table":{}}})", 0, 0},
      {"VideoWidget2", R"({"params":{"table":{}}})", 0, 0},
      {"VideoWidget2", "[1", 0, 0},
      {"VideoInDayNight", Reply("[" + Channel + ",[]]"), 1, 96},
      {"VideoInDayNight", Reply("[[]," + Channel + "]"), 1, 96},
      {"VideoInDayNight", Reply(Channel), 1, 48},
      {"VideoInDayNight", Reply("[[],[]]"), 1, 96},
  };
  for (const Case& c : cases) {
    SCOPED_TRACE(c.command + c.reply);
    VideoInDayNight records[2];
    const uint32_t room = FindCommand(c.command)->record.size * 2 + 1;
    int32_t length = 100;
    EXPECT_EQ(CLIENT_ParseData(c.command, c.reply.c_str(), records, std::min(room, 96u), &length), c.good);
    EXPECT_EQ(length, 100 + c.added);
  }

  // A record that is an object isn't read from an array of all channels: it would come out empty.
  Buffer<AlarmServerConfig> server("AlarmServer");
  EXPECT_TRUE(server.parse(Reply(R"({"Port":5})")));
  EXPECT_FALSE(server.parse(Reply(R"([{"Port":6},{"Port":7}])")));
  EXPECT_EQ(server->Main.Port, 5);
}

TEST(Commands, Results) {
  const struct {
    const char *command, *reply;
    bool good;
  } cases[] = {
      {"SplitTour", R"({"result":false,"id":3,"params":null})", false},
      {"SplitTour", R"({"result":false,"SplitTour":{}})", true},
      {"SplitTour", R"({"error":{"code":268632064},"id":3})", false},
      {"recordManager.getCaps", R"({"result":1,"params":{"caps":{}}})", false},
      {"masterSlaveTracker.factory.getCollect", R"({"result":0,"params":{"channels":4}})", true},
      {"masterSlaveTracker.factory.getCollect", R"({"result":false,"params":{"channels":4}})", false},
      {"Snap", R"({"result":true,"params":{"table":[{},{}]}})", false},  // of all channels
      {"PtzTour", R"({"result":true,"params":{"table":[[],[{}]]}})", false},
  };
  for (const auto& c : cases) {
    Buffer<char> r(c.command, FindCommand(c.command)->record.size, 0);
    if (r.command.layout) SetSizes(*r.command.layout, r.records.data());
    EXPECT_EQ(r.parse(c.reply), c.good) << c.command << c.reply;
  }
}

TEST(Commands, FailuresWithLengthZero) {
  for (const char* command :
       {"AnalogMatrix", "MonitorWallCollection", "OSDManager.getCaps", "OSDManager.getCustomCaps",
        "ParkingSpaceCellStatus", "ParkingSpaceScreen", "PicInPic", "RainBrushMode", "RecordToGroup", "StorageDevGroup",
        "VideoIn", "VideoInBoundary", "WorkState", "encode.getCropCaps", "encode.getNAACaps"}) {
    Buffer<char> r(command, FindCommand(command)->record.size, 0);
    if (r.command.layout) SetSizes(*r.command.layout, r.records.data());
    EXPECT_FALSE(r.parse("no text"));
    EXPECT_EQ(r.length, 0) << command;
  }
}

TEST(Commands, Texts) {
  const OsdLineSpacing records[2] = {{3}, {4}};
  const std::string one = Line(R"({"OSDLineSpacing":3})");
  const struct {
    uint32_t size, room;
    std::string text;
  } cases[] = {{8, 100, Line(R"([{"OSDLineSpacing":3},{"OSDLineSpacing":4}])")},
               {7, uint32_t(one.size()) + 1, one},
               {7, uint32_t(one.size()), "failed"},
               {3, 6, "null\n"},
               {3, 5, "failed"}};
  for (const auto& c : cases) {
    std::vector<char> text(c.room, 'x');
    const int good = CLIENT_PacketData("VideoWidget2", records, c.size, text.data(), c.room);
    EXPECT_EQ(good ? text.data() : "failed", c.text);
  }
}

TEST(Commands, ShortInputs) {
  const struct {
    const char* command;
    uint32_t size;
    const char* text;
  } cases[] = {{"Comm", 643, "null\n"},        {"InfraredBoard", 1283, "failed"}, {"InfraredBoard", 0, "null\n"},
               {"PtzTour", 70147, "failed"},   {"PtzTour", 0, "null\n"},          {"SplitTour", 584, "null\n"},
               {"SmartEncode", 259, "null\n"}, {"SmartEncode", 0, "failed"},      {"VideoInFocus", 4, "null\n"},
               {"VideoInFocus", 0, "failed"},  {"VideoInZoom", 0, "null\n"},      {"SmartHomeSceneList", 0, "failed"}};
  for (const auto& c : cases) {
    Buffer<char> r(c.command, c.size + 1, 0);
    r.size = c.size;
    EXPECT_EQ(r.pack(), c.text) << c.command << " " << c.size;
  }
}
