#include "zqprotocolstack/files/file_streams.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/files/stream_tags.h"

static const std::string FileStream = "fileStream.";
static const RecordFileCondition Recording = {1,   "p", {2024, 1, 2, 3, 4, 5}, {2024, 1, 2, 3, 4, 6}, 2, 3, -1, 0,
                                              255, 4};

TEST(FileStreams, Open) {
  const std::string recording = R"("Channel":1,"FilePath":"p","Disk":2,"Cluster":3,"Partition":255,"Type":"dav",
      "RecordType":"All","StreamType":""}})";
  const std::string times = R"({"condition":{"StartTime":"2024-01-02 03:04:05","EndTime":"2024-01-02 03:04:06",)";
  CReqFileStreamFactory open;
  open.m_stuIn = {520, 0, "f", Recording, 0, {0}, {2024, 1, 2, 3, 4, 7}, {2024, 1, 2, 3, 4, 8}};
  EXPECT_EQ(Call(open), FileStream + "factory.create " + Line(times + recording));
  open.m_stuIn.UseRealUTC = true;
  EXPECT_EQ(Call(open),
            FileStream + "factory.create " + Line(R"({"condition":{"StartTimeRealUTC":"2024-01-02T03:04:07Z",
      "EndTimeRealUTC":"2024-01-02T03:04:08Z",)" + recording));
  open.m_stuIn.Mode = 1;
  EXPECT_EQ(Call(open), FileStream + "factory.create " + Line(R"({"filename":"f"})"));
  EXPECT_TRUE(Accepts(open, R"({"result":7})"));
  EXPECT_EQ(open.GetObject(), 7u);
  EXPECT_EQ(Call<CReqFileStreamMotionMatchInstance>({548, 0, "f", Recording, 0, {}}),
            FileStream + "factory.create " + Line(times + recording));
}

TEST(FileStreams, Motion) {
  CReqFileStreamMotionMatch match;
  match.m_stuIn.regionNum = -1;
  EXPECT_EQ(Call(match), FileStream + "motionMatch " + Line("null"));
  match.m_stuIn.regionNum = 2;
  match.m_stuIn.region[1] = {3, -4};
  EXPECT_EQ(Call(match), FileStream + "motionMatch " + Line(R"({"region":[[0,0],[3,-4]]})"));
  EXPECT_TRUE(Accepts(match, R"({"result":true,"params":{"timeSections":[{},{"StartTime":"2024-01-02 03:04:05",
      "EndTime":"2024-01-02 03:04:06"}]}})"));
  const MotionSection& section = match.m_stuOut.timeSections[1];
  EXPECT_EQ(Values(match.m_stuOut.timeSectionsNum, section.StartTime.Second, section.EndTime.Second), "2 5 6");

  CReqFileStreamGetFrameInfo frames;
  frames.SetRequest({}, {6, 9});
  EXPECT_EQ(Call(frames),
            FileStream + "getFrameInfo " + Line(R"({"condition":{"count":9,"type":["Human","Vehicle"]}})"));
  EXPECT_TRUE(Accepts(frames, R"({"result":true,"params":{"infos":[{"Channel":1,"StartTime":"2024-01-02 03:04:05",
      "EndTime":"2024-01-02 03:04:06","StartTimeRealUTC":"2024-01-02T03:04:07Z","EndTimeRealUTC":"2024-01-02T03:04:08Z",
      "StreamType":"extra2","MotionFrame":{"Pts":"2024-01-02 03:04:09","PtsRealUTC":"2024-01-02T03:04:10Z",
      "MotionResult":[0,5],"MotionResultHuman":)" +
                                  ListOf(40, "1") + R"(,"MotionResultVehicle":[2147483648]}},{}]}})"));
  ASSERT_EQ(frames.m_stuOut.count, 2);
  const FrameInfo& frame = frames.m_stuOut.items[0];
  EXPECT_EQ(Values(frame.Channel, frame.StartTime.Second, frame.EndTime.Second, frame.StartTimeRealUTC.Second,
                   frame.EndTimeRealUTC.Second, frame.StreamType, frames.m_stuOut.items[1].pMotionFrame == nullptr),
            "1 5 6 7 8 2 1");
  const MotionFrame& motion = *frame.pMotionFrame;
  EXPECT_EQ(Values(motion.dwSize, motion.Pts.Second, motion.PtsRealUTC.Second, motion.MotionResult.Rows,
                   motion.MotionResult.Columns, motion.MotionResult.Cells[1][0], motion.MotionResult.Cells[1][1],
                   motion.MotionResult.Cells[1][2], motion.MotionResultHuman.Cells[31][0],
                   motion.MotionResultVehicle.Cells[0][31]),
            "3148 9 10 18 22 1 0 1 1 1");
}

TEST(FileStreams, Tags) {
  StreamTag tags[] = {{192, {2024, 1, 2, 3, 4, 5}, "c", "u", "n", 6}, {28, {2024, 1, 2, 3, 4, 6}, "c", "u", "n", 6}};
  const std::string first = R"({"tags":[{"Time":"2024-01-02 03:04:05","Context":"c","UserName":"u","ChannelName":"n")";
  const std::string second =
      R"({"Time":"2024-01-02 03:04:06","Context":"","UserName":"","ChannelName":"")";  // is older
  EXPECT_EQ(Call<CReqFileStreamSetTags>({16, {2}, tags}),
            FileStream + "setTags " + Line(first + R"(,"Duration":6},)" + second + R"(,"Duration":0}]})"));
  EXPECT_EQ(Call<CReqFileStreamClearTags>({{16, {2}, tags}}),
            FileStream + "clearTags " + Line(first + "}," + second + "}]}"));
  EXPECT_EQ(Call<CReqFileStreamSetTags>({16, {0}, tags}), FileStream + "setTags " + Line("null"));

  StreamTagInfo found[2] = {};
  CReqFileStreamFilterTags filter;
  filter.SetRequest({}, {164, "c", "u", "n"}, {24, 2, 0, found});
  EXPECT_EQ(Call(filter),
            FileStream + "filterTags " + Line(R"({"filter":{"Context":"c","UserName":"u","ChannelName":"n"}})"));
  EXPECT_TRUE(
      Accepts(filter, R"({"result":true,"params":{"tags":[{"Time":"2024-01-02 03:04:05","Millisecond":1,"Sequence":2,
      "Context":"c","StartTime":"2024-01-02 03:04:06","EndTime":"2024-01-02 03:04:07","Type":"ALARM","UserName":"u",
      "ChannelName":"n","Duration":3},{},{}]}})"));
  const StreamTagInfo& tag = found[0];
  EXPECT_EQ(
      Values(filter.m_stuOut.nRetNum, tag.Time.Second, tag.Millisecond, tag.Sequence, tag.Context, tag.StartTime.Second,
             tag.EndTime.Second, tag.Type, tag.UserName, tag.ChannelName, tag.Duration, found[1].Time.Second),
      "2 5 1 2 c 6 7 2 u n 3 0");

  const auto room = std::make_unique<FoundTag[]>(1);
  CReqFileStreamFindTags find;
  find.SetRequest({}, {1108, {1}, "c", {}, 7, 1, 2}, {32, 0, 0, 1, 0, room.get()});
  EXPECT_EQ(Call(find), FileStream + "findTags " + Line(R"({"offset":1,"count":2,"condition":{"Context":"c"}})"));
  find.m_stuIn.UseCondition = false;
  EXPECT_EQ(Call(find), FileStream + "findTags " + Line(R"({"offset":1,"count":2,"token":7})"));
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"token":7,"total":8,"tags":[{"Context":"c",
      "StartTime":"2024-01-02 03:04:05","EndTime":"2024-01-02 03:04:06","SubTag":)" +
                                ListOf(25, R"({"Time":"2024-01-02 03:04:07","SubTagName":"s"})") + "},{}]}}"));
  EXPECT_EQ(
      Values(find.m_stuOut.token, find.m_stuOut.total, find.m_stuOut.nRetNum, room[0].Context, room[0].StartTime.Second,
             room[0].EndTime.Second, room[0].SubTagNum, room[0].SubTag[19].Time.Second, room[0].SubTag[19].SubTagName),
      "7 8 1 c 5 6 20 7 s");
}
