#include "zqprotocolstack/robots/task_groups.h"

#include "zqprotocolstack/check_request.h"

TEST(RobotTaskGroups, Requests) {
  NET_IN_ADDTASKGROUP group = {};
  group.TaskGroupInfo = {"g", 1, 2, {}, 3, {}};
  const std::string info = R"("TaskGroupInfo":{"GroupID":"g","GroupType":1,"Priority":2,"Timing":{"Enable":false,
      "StartDate":"0000-00-00","Time":"00:00:00","Week":[0,0,0,0,0,0,0],"EndDate":"0000-00-00","MonthDay":0},
      "Timeout":3})";
  CReqRobot_AddTaskGroup add;
  add.SetRequest({}, group);
  EXPECT_EQ(Call(add), "RobotTaskManager.addTaskGroup " + Line("{" + info + "}"));
  add.m_stuIn.TaskNum = 1;
  int length;
  EXPECT_EQ(add.Serialize(&length), nullptr);

  const auto task = std::make_unique<NET_ROBOT_TASK_INFO>();
  CReqRobot_AddTaskToGroup more;
  more.SetRequest({}, {0, "g", "t", {1}, task.get()});
  EXPECT_TRUE(Has(Tree(Sent(more))["params"], R"({"TaskGroupID":"g","TaskID":"t"})"));
  EXPECT_EQ(Tree(Sent(more))["params"]["Task"].size(), 1u);
  more.m_stuIn.TaskNum = 0;
  EXPECT_EQ(more.Serialize(&length), nullptr);

  NET_ROBOT_FAILED_TASK_INFO failed[2] = {};
  more.m_stuOut = {24, 0, 2, failed};
  EXPECT_TRUE(Accepts(more, R"({"result":true,"params":{"FailedList":[{"TaskID":"a"},{"Error":"b"},{}]}})"));
  EXPECT_EQ(Values(more.m_stuOut.RetCount, failed[0].TaskID, failed[1].Error), "2 a b");
  more.m_stuOut.MaxCount = 0;
  EXPECT_FALSE(Accepts(more, R"({"result":true})"));

  EXPECT_EQ(Call<CReqRobot_DeleteTaskGroup>({0, "g"}),
            "RobotTaskManager.deleteTaskGroup " + Line(R"({"TaskGroupID":"g"})"));
  EXPECT_EQ(Call<CReqRobot_AckActionState>({0, "a", 2, {}}),
            "RobotTaskManager.ackAction " + Line(R"({"ACK":{"ID":"a","ACK":"NOK"}})"));
}

TEST(RobotTaskGroups, Reports) {
  CReqRobotActionManagerAttach actions;
  EXPECT_TRUE(Accepts(actions, R"({"method":"client.notifyActionState","params":{"SerialNumber":"n","States":[{},
      {"ID":"i","State":"Failed","Reason":"ExcuteFailed","TaskId":"t","CMD":"c"}]}})"));
  const NET_ROBOT_ACTION_STATE_INFO& a = actions.m_stuNotice.States[1];
  EXPECT_EQ(Values(actions.m_stuNotice.SerialNumber, a.ID, a.State, a.Reason, a.TaskId, a.CMD), "n i 3 1 t c");

  CReqRobotPathPlanManagerAttach path;
  EXPECT_TRUE(Accepts(path, R"({"method":"client.notifyPathPlan","params":{"Positions":[[1,2],[3]]}})"));
  const NET_NOTIFY_PATHPLAN& p = path.m_stuNotice;
  EXPECT_EQ(Values(p.PositionsNum, p.Positions[0].y, p.Positions[1].x, p.Positions[1].y), "2 2 3 0");
  EXPECT_FALSE(Accepts(path, R"({"method":"client.notifyPathPlan","params":{}})"));

  CReqRobotAttachTargetInfo targets;
  EXPECT_EQ(Call(targets), "RobotTaskManager.attachTargetInfo " + Line(R"({"proc":0})"));
  targets.SetRequest({1, 7, 0}, {"c"});
  EXPECT_EQ(Call(targets), "RobotTaskManager.attachTargetInfo " + Line(R"({"proc":7,"Support":"Ack","ClientID":"c"})"));
  EXPECT_TRUE(Accepts(targets, R"({"method":"client.notifyTargetInfo","params":{"TargetID":"a","TaskID":"b",
      "TaskEndTime":"2024-01-02 03:04:05","TargetViewID":"c","TargetAnalyseResult":"d","TargetStatus":"e",
      "TargetRect":[1,2,3,4],"SerialNumber":"f","ReportID":"g","TargetType":7}})"));
  const NET_NOTIFY_TARGETINFO& t = targets.m_stuNotice;
  EXPECT_EQ(Values(t.TargetID, t.TaskID, t.TaskEndTime.Second, t.TargetViewID, t.TargetAnalyseResult, t.TargetStatus,
                   t.TargetRect[3], t.SerialNumber, t.ReportID, t.TargetType),
            "a b 5 c d e 4 f g 7");
  CReqRobotConfirmReport confirm;
  confirm.SetRequest({1, 8, 0}, {"g"});
  EXPECT_EQ(Call(confirm), "RobotTaskManager.confirmReport " + Line(R"({"proc":8,"ReportID":"g"})"));
}
