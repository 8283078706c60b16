#include "zqprotocolstack/storage/course_recording.h"

#include "zqprotocolstack/check_request.h"

TEST(CourseRecording, Modes) {
  EXPECT_EQ(Call<ReqSetCourseRecordMode>({0, 2, 7}),
            "CourseRecordManager.setMode " + Line(R"({"recordMode":"Normal","classroomId":7})"));
  ReqGetCourseRecordMode get;
  get.SetRequest({}, {0, 7});
  EXPECT_EQ(Call(get), "CourseRecordManager.getMode " + Line(R"({"classroomId":7})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"recordMode":"Course"}})"));
  EXPECT_EQ(get.m_stuOut.recordMode, 1);
}

TEST(CourseRecording, Channels) {
  const LogicChannelList logic = {0, {2}, {{{1, 2}, {}}, {{3, 4}, {}}}};
  ReqGetRealPreviewChannel get;
  get.SetRequest({}, logic);
  EXPECT_EQ(Call(get), "CourseChannelManager.getRealChannel " + Line(R"({"logic":[[1,2],[3,4]]})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"real":)" + ListOf(70, "9") + "}}"));
  EXPECT_EQ(Values(get.m_stuOut.realNum, get.m_stuOut.real[63]), "64 9");
  EXPECT_EQ(Call<ReqGetDefultRealChannel>({0, {-1}, {}}), "CourseChannelManager.getDefaultRealChannel null\n");
}

TEST(CourseRecording, Control) {
  const struct {
    int32_t type;
    const char *uuid, *info;
  } cases[] = {{1, "u", R"({"Type":"on","UUID":"u"})"},
               {1, "", R"({"Type":"on"})"},
               {3, "u", R"({"Type":"off"})"},
               {4, "u", R"({"Type":""})"}};
  for (const auto& c : cases) {
    ManualRecordControl in = {.Type = c.type};
    std::strcpy(in.UUID, c.uuid);
    EXPECT_EQ(Call<CReqManualControlCourseRecord>(in),
              "CourseRecordManager.manualControlRecord " + Line(R"({"Info":)" + std::string(c.info) + "}"));
  }
  CReqManualControlCourseRecord control;
  EXPECT_TRUE(Accepts(control, R"({"result":true,"params":{"ErrorCode":5}})"));
  EXPECT_EQ(control.m_stuOut.ErrorCode, -1);
}
