#include "zqprotocolstack/robots/task_manager.h"

#include "zqprotocolstack/check_request.h"

constexpr char WayPoint[] = R"({"Type":1,"ExecTime":2,"DestPoint":"p","Position":[3,4],"LinearVelocity":5,
    "DestAngle":-90,"AngleVelocity":7,"ShelfAngle":8,"FreePlan":true,"BodyAngleType":9,"Attribute":10})";
constexpr char Action[] = R"({"Cmd":"HookV2","Async":1,"Param0":2,"Param1":3,"Param2":4,"NeedACK":1,"Param3":5,
    "ID":"a","Timeout":6,"Param4":"shelf-7","FailureHandle":2})";
static std::string Task(const std::string& actions) {
  return R"({"ID":"i","Name":"n","Source":"Local","Type":1,"Priority":2,"StartPoint":"s","EndPoint":"e","WayPoints":[)" +
         std::string(WayPoint) + R"(],"Actions":)" + actions + R"(,"Timing":{"Enable":true,"StartDate":"2024-01-02",
      "Time":"03:04:05","Week":[1,0,1,0,1,0,1],"EndDate":"2025-06-07","MonthDay":8},"Timeout":9,"NeedACK":0,
      "EndPosition":{"Position":[10,11],"Angle":-90},"Area":"r"})";
}

TEST(RobotTaskManager, ThereAndBack) {
  CReqRobot_GetTaskInfo get;
  NET_IN_ROBOTTASKMANAGER_GETTASKINFO ids = {0, 2, {"a", "b"}};
  get.SetRequest({}, ids);
  EXPECT_EQ(Call(get), "RobotTaskManager.getTaskInfo " + Line(R"({"TaskID":["a","b"]})"));
  const std::string arm = R"({"Arm":[)" + std::string(Action) + "]}";
  const std::string more = R"([{"Arm":[],"Robot":[)" + std::string(Action) + R"(]},{"Lift":[]},)" + arm + "]";
  ASSERT_TRUE(Accepts(get, R"({"result":true,"params":{"Info":[)" + Task(more) + "," + Task("[" + arm + "]") + "]}}"));
  const NET_OUT_ROBOTTASKMANAGER_GETTASKINFO& r = *get.m_stuOut.record;
  const NET_ROBOT_ACTION_GROUP_INFO* groups = r.Info[0].ActionGroups;
  EXPECT_EQ(Values(r.InfoNum, r.Info[0].ActionGroupsNum, groups[0].Type, groups[0].ActionsNum, groups[1].Type,
                   groups[1].ActionsNum, groups[2].Type, groups[2].Actions[0].Cmd),
            "2 3 2 0 1 1 2 52");

  const auto add = std::make_unique<NET_IN_ROBOTTASKMANAGER_ADDTASK>();
  CReqRobot_AddTask request;
  int length;
  EXPECT_EQ(request.Serialize(&length), nullptr);
  request.SetRequest({}, {add.get()});
  EXPECT_EQ(Call(request), "RobotTaskManager.addTask " + Line("null"));
  add->Task[add->TaskNum++] = r.Info[1];
  EXPECT_EQ(Call(request), "RobotTaskManager.addTask " + Line(R"({"Task":[)" + Task("[" + arm + "]") + "]}"));
  add->Task[0] = r.Info[0];  // a task with actions that have no code is sent without any
  EXPECT_TRUE(Has(Tree(Sent(request))["params"]["Task"][0], R"({"ID":"i","Actions":"absent"})"));
  add->TaskNum = 7;
  EXPECT_EQ(Tree(Sent(request))["params"]["Task"].size(), 5u);
  EXPECT_FALSE(Accepts(request, R"({"result":false,"params":{"FailedList":[{"TaskID":"t","Error":"e"}]}})"));
  const NET_ROBOT_FAILED_TASK_INFO& failed = request.m_stuOut.FailedList[0];
  EXPECT_EQ(Values(request.m_stuOut.FailedListNum, failed.TaskID, failed.Error), "1 t e");
  EXPECT_FALSE(Accepts(get, R"({"result":true,"params":{}})"));
}

TEST(RobotTaskManager, States) {
  const std::string states = R"("States":[{"TaskID":"t","State":"WaitingACK","Reason":"FailedToOpenDoor",
      "SliceState":{"State":"Failed","SliceID":"s"},"TaskProgress":1,"RemainTime":2,"ErrorNumber":25097},
      {"ErrorNumber":25098},{}])";
  const auto told = [](const NET_ROBOT_TASK_STATE_INFO* s) {
    return Values(s->TaskID, s->State, s->Reason, s->SliceState, s->SliceID, s->TaskProgress, s->RemainTime,
                  s->ErrorNumber, s[1].ErrorNumber, s[2].ErrorNumber);
  };
  CReqRobot_GetTaskState get;
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{)" + states + "}}"));
  EXPECT_EQ(told(get.m_stuOut.States), "t 7 35 3 s 1 2 25097 -1 0");
  EXPECT_FALSE(Accepts(get, R"({"result":true,"params":{}})"));

  CReqRobotTaskManagerAttach attach;
  const std::string method = R"({"method":"client.notifyRobotTask","params":{"SerialNumber":"n",)";
  EXPECT_TRUE(Accepts(attach, method + states + "}}"));
  EXPECT_EQ(told(attach.m_stuNotice.States), "t 7 35 3 s 1 2 25097 -1 0");
  EXPECT_EQ(Values(attach.m_stuNotice.StatesNum, attach.m_stuNotice.SerialNumber), "3 n");
  EXPECT_FALSE(Accepts(attach, method + R"("States":[]}})"));
}

TEST(RobotTaskManager, Changes) {
  const auto path = std::make_unique<CReqRobot_UpdateTaskPath>();
  strcpy(path->m_stuIn.TaskID, "t");
  path->m_stuIn.Type = 2;
  EXPECT_EQ(Call(*path), "RobotTaskManager.updatePath " + Line(R"({"TaskID":"t","Type":"modify"})"));
  const auto resumed = std::make_unique<NET_IN_ROBOTTASKMANAGER_RESUMETASK>();
  resumed->TasksNum = 1;
  strcpy(resumed->Tasks[0].TaskID, "t");
  CReqRobot_ResumeTask resume;
  resume.SetRequest({}, {resumed.get()});
  EXPECT_EQ(Call(resume), "RobotTaskManager.resumeTask " + Line(R"([{"TaskID":"t"}])"));
  EXPECT_EQ(Call<CReqRobot_AckTaskState>({0, "t", 1, "x"}),
            "RobotTaskManager.ackTaskState " + Line(R"({"ACK":{"TaskID":"t","ACK":"OK"}})"));
  EXPECT_EQ(
      Call<CReqRobot_AckTaskState>({0, "t", 2, "x"}),
      "RobotTaskManager.ackTaskState " + Line(R"({"ACK":{"TaskID":"t","ACK":"NewTask","Data":{"NewTaskId":"x"}}})"));

  NET_ROBOT_TASK_ID_INFO ids[2] = {};
  CReqRobot_GetCurTask current;
  current.SetRequest({}, {}, {24, 2, 0, ids});
  EXPECT_TRUE(Accepts(current, R"({"result":true,"params":{"IdList":["a","b","c"]}})"));
  EXPECT_EQ(Values(current.m_stuOut.RetCount, ids[0].ID, ids[1].ID), "2 a b");
  current.m_stuOut.MaxCount = 0;
  EXPECT_FALSE(Accepts(current, R"({"result":true,"params":{"IdList":["a"]}})"));
}
