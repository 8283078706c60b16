/*
 * Checks the running state of video diagnosis in two records: one with a fixed pair of states, and
 * one that is an array sized by the caller. Both read the list "state", and where an element is
 * missing or unusable, its codes become -1 so that they differ from a real state 0.
 */
#include "config/analysis/diagnosis_state.h"

#include "config/check_command.h"

TEST(DiagnosisState, OfTwoProjects) {
  const auto r = ReadNew<ProjectRunStates>(R"({"state":[{"Enable":true,"Running":true,"CurrentProject":"p",
      "CurrentTask":"t","CurrentProfile":"f","SourceCountOfCurrentTask":1,"IndexOfCurrentSource":2,
      "CurrentTimeSection":"1 08:00:00-12:00:00","TaskCountOfCurrentProject":3,"IndexOfCurrentTask":4,
      "IncompleteCause":5,"TaskState":0}]})");
  const ProjectRunState &a = r->state[0], &b = r->state[1];
  EXPECT_EQ(Values(a.Enable, a.Running, a.CurrentProject, a.CurrentTask, a.CurrentProfile, a.SourceCountOfCurrentTask,
                   a.IndexOfCurrentSource, a.CurrentTimeSection.EndHour, a.TaskCountOfCurrentProject,
                   a.IndexOfCurrentTask, a.IncompleteCause, a.TaskState),
            "1 1 p t f 1 2 12 3 4 5 0");
  // One state was sent, so the second shows the defaults. The two spaces are the empty task name
  // between its neighbours.
  EXPECT_EQ(Values(b.Enable, b.CurrentTask, b.IncompleteCause, b.TaskState), "0  -1 -1");
  EXPECT_EQ(Written(ProjectName{0, "p"}), Line(R"({"Project":"p"})"));
}

TEST(DiagnosisState, OfTheServer) {
  Buffer<VideoDiagnosisState> r("videoDiagnosisServer.getState", 2);
  EXPECT_TRUE(r.parse(
      R"({"result":true,"params":{"state":[{"TaskState":3,"CurrentTimeSection":"1 08:00:00-18:30:00"},{"TaskState":"2"},{}]}})"));
  // A state sent as the text "2" is not converted and gives -1. The third element has no room:
  // 1672 bytes are two records of 836.
  EXPECT_EQ(Values(r.length, r[0].TaskState, r[0].CurrentTimeSection.EndMinute, r[1].TaskState), "1672 3 30 -1");
  EXPECT_TRUE(r.parse("{}"));
  // Without a list the call still succeeds with the length of one record, and the minute 30 from
  // before is cleared.
  EXPECT_EQ(Values(r.length, r[0].CurrentTimeSection.EndMinute), "836 0");
}
