#include "zqprotocolstack/storage/classrooms.h"

#include "zqprotocolstack/check_request.h"

TEST(Classrooms, BindChannels) {
  const struct {
    int32_t mode;
    const char* params;
  } cases[] = {{0, R"({"classroomId":5})"},
               {2, R"({"classroomId":5,"bindMode":"SemiAutomatic"})"},
               {9, R"({"classroomId":5,"bindMode":""})"}};
  for (const auto& c : cases)
    EXPECT_EQ(Call<CSetBindMode>({0, 5, c.mode}), "CourseCompositeChannel.setBindMode " + Line(c.params));
  EXPECT_EQ(Call<CBindCourseCompositeChannel>({0, 5, 0x80000000}),
            "CourseCompositeChannel.bindChannel " + Line(R"({"classroomId":5,"realChannel":2147483648})"));
  CGetBindMode get;
  get.SetRequest({}, {0, 5});
  EXPECT_EQ(Call(get), "CourseCompositeChannel.getBindMode " + Line(R"({"classroomId":5})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"bindMode":"Manual"}})"));
  EXPECT_EQ(get.m_stuOut.bindMode, 3);
}

TEST(Classrooms, Records) {
  const auto channels = std::make_unique<CourseRealLogicChannels>();
  channels->count = 2, channels->real[1] = 4, channels->logic[1].logic[1] = 5;
  EXPECT_EQ(Written(*channels), Line(R"({"real":[0,4],"logic":[[0,0],[0,5]]})"));
  EXPECT_EQ(Written(CourseRealChannels{0, 1, {4}}), Line(R"({"realChannel":[4]})"));
  EXPECT_EQ(Written(ClassroomRecordStates{0, 5, {-1}, {}}), Line(R"({"classroomId":5})"));
  EXPECT_EQ(Written(ClassroomTime{0, 5, {2024, 1, 5, 3, 4, 5}}),
            Line(R"({"classroomId":5,"time":"2024-01-05 03:04:05"})"));
  EXPECT_EQ(Written(ClassroomLogicChannelB{0, 9, 5, 6}), Line(R"({"classroomId":5,"logicChannel":6})"));
  const std::string info =
      R"("Info":{"courseName":"c","teacherName":"t","compositeChannelMode":3,"canStartStream":[1,0]}})";
  EXPECT_EQ(Written(CourseCompositeInfoRequest{0, 5, "c", "t", 3, {2}, {1}}), Line(R"({"classroomId":5,)" + info));
  CourseCompositeInfo composite;
  Read(Tree("{" + info), composite);
  EXPECT_EQ(Written(composite), Line("{" + info));

  CourseMediaTypes types;
  Read(Tree(R"({"media":["VGA","HDMI","DVI"]})"), types);
  EXPECT_EQ(Values(types.count, types.media[0], types.media[1], types.media[2]), "3 1 2 0");
  ClassroomRecordings recordings;
  Read(Tree(R"({"Info":{"isRecord":[0,1]}})"), recordings);
  EXPECT_EQ(Values(recordings.count, recordings.isRecord[1]), "2 1");
  CompositeChannelState states[3];
  Read(Tree(R"({"state":0})"), states[0]);
  Read(Tree(R"({"state":1})"), states[1]);
  Read(Tree("{}"), states[2]);
  EXPECT_EQ(Values(states[0].isOn, states[1].isOn, states[2].isOn), "1 0 1");
}
