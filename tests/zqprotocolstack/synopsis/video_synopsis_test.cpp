#include "zqprotocolstack/synopsis/video_synopsis.h"

#include "check.h"

static std::string Sent(CReqVideoSynopsis& request, uint32_t code, void* in) {
  int length = 0;
  request.m_nSubType = code;
  request.m_pRecord = in;
  const char* text = request.Serialize(&length);
  EXPECT_EQ(text ? int(std::strlen(text)) : 0, length);
  if (!text) return "null";
  const Json::Value root = Tree(text);
  return std::string(root["method"].asText()) + " " + Json::Write(root["params"]);
}

static int Got(CReqVideoSynopsis& request, uint32_t code, void* out, const std::string& reply) {
  request.m_nSubType = code;
  request.m_pRecord = out;
  return request.Deserialize(reply.c_str(), 0);
}

TEST(VideoSynopsis, Tasks) {
  const auto request = std::make_unique<CReqVideoSynopsis>();
  using Request = CReqVideoSynopsis;
  NET_VIDEO_SYNOPSIS_SOURCE_FILE files[3] = {{.IsLocal = {1}, .LocalFile = {.LocalFilePath = "a"}},
                                             {.RemoteFile = {.Port = 5, .ProtocolType = 2, .StreamType = 2}},
                                             {.RemoteFile = {.ProtocolType = 3, .FilePath = "b"}}};
  files[1].RemoteFile.StartCluster = 6;
  NET_IN_VIDEO_SYNOPSIS_ADD_PRE_TASK prepare = {.Files = files, .FileNum = 3};
  const std::string zero = "0000-00-00 00:00:00";
  EXPECT_EQ(Sent(*request, Request::AddPreTask, &prepare),
            "videoSynopsisServer.addPreTask " + Line(R"({"fileList":[
      {"Type":"Local","LocalFilePath":"a"},
      {"Type":"Remote","StartCluster":6,"DriveNo":0,"Device":{"ProtocolType":"TarVo2"},"RemoteFile":{
        "Device":{"Address":"","Port":5,"UserName":"","Password":"","ProtocolType":"Tarvo2"},
        "Tarvo2File":{"StartCluster":6,"DriveNo":0,"Channel":0,"StreamType":"Extra1","StartTime":")" +
                                                     zero + R"(","EndTime":")" + zero + R"("}}},
      {"Type":"Remote","FilePath":"b","Device":{"ProtocolType":"TarVo3"},"RemoteFile":{"FilePath":"b",
        "Device":{"Address":"","Port":0,"UserName":"","Password":"","ProtocolType":"Tarvo3"}}}]})"));

  const auto add = std::make_unique<NET_IN_VIDEO_SYNOPSIS_ADD>();
  add->Global.Jitter = 3;
  add->Global.CalibrateAreaNum = 1;
  add->Global.CalibrateArea[0].Type = 5;
  add->Global.CalibrateArea[0].StaffNum = 2;
  add->Global.CalibrateArea[0].Staff[0] = {{1, 2}, {3, 4}, 0.5f, 4};
  add->Global.CalibrateArea[0].Staff[1].Type = 7;
  add->Module.Sensitivity = 9;
  add->Module.ExcludeRegionNum = 2;
  add->Module.ExcludeRegion[1] = {1, {{5, 6}}};
  Sent(*request, Request::Add, add.get());
  int length;
  EXPECT_TRUE(
      Has(Tree(request->Serialize(&length)), R"({"method":"videoSynopsisServer.add","params":{"fileList":"absent",
      "videoSynopsisGlobal":{"Scene":{"Type":"","Jitter":3,"Dejitter":0,"CalibrateArea":[{"Staff":[
        {"Type":"Cross","Length":0.5,"Start":[1,2],"End":[3,4]},{"Type":7,"Length":0.0,"Start":[0,0],"End":[0,0]}]}]}},
      "videoSynopsisAnalyseModule":{"Sensitivity":9,"ExcludeRegion":[null,[[5,6]]]},
      "videoSynopsisAnalyseRule":{"OutputType":null,"DetailRule":null}}})"));

  uint32_t tasks[2] = {7, 8};
  NET_IN_VIDEO_SYNOPSIS_REMOVE remove = {.TaskID = tasks, .TaskIDNum = 2, .Type = 3};
  EXPECT_EQ(Sent(*request, Request::Remove, &remove), "videoSynopsisServer.remove " + Line(R"({"taskID":[7,8]})"));
  NET_IN_VIDEO_SYNOPSIS_PAUSE pause = {};
  EXPECT_EQ(Sent(*request, Request::Pause, &pause), "videoSynopsisServer.pause null\n");
  NET_IN_STORAGE_ADD_FILE_INFO add_files = {};
  EXPECT_EQ(Sent(*request, Request::AddFiles, &add_files), "null");
  EXPECT_EQ(Sent(*request, Request::Resume, nullptr), "null");
  EXPECT_EQ(Sent(*request, 0xf012, nullptr), " null\n");

  NET_OUT_VIDEO_SYNOPSIS_ADD added = {.TaskID = tasks, .TaskIDNum = 2};
  EXPECT_EQ(Got(*request, Request::Add + 1, &added, R"({"result":true,"params":{"taskID":[4,5,6]}})"), 1);
  EXPECT_EQ(Values(added.TaskIDNum, tasks[1], request->GetResult()), "2 5 0");
  NET_OUT_VIDEO_SYNOPSIS_GET_STATE state = {};
  const struct {
    uint32_t code;
    void* out;
    const char* reply;
    int good;
  } replies[] = {
      {Request::Pause + 1, nullptr, R"({"result":true})", 1},
      {Request::Pause + 1, nullptr, R"({"result":false})", 0},
      {Request::GetState + 1, nullptr, R"({"result":true})", 0},
      {Request::GetState + 1, &state, R"({"result":true,"params":{"progress":5,"state":"Syno"}})", 1},
      {Request::StopFindHistory + 1, nullptr, R"({"result":true})", 0},
      {Request::StopFindHistory + 2, nullptr, R"({"result":false})", 0},
      {Request::Add + 1, &added, R"({"result":false})", 0},
      {Request::Add + 1, nullptr, "no", 0},
  };
  for (const auto& r : replies) EXPECT_EQ(Got(*request, r.code, r.out, r.reply), r.good) << r.code << r.reply;
  EXPECT_EQ(Values(state.Progress, state.State), "5 4");
}

TEST(VideoSynopsis, Searches) {
  const auto request = std::make_unique<CReqVideoSynopsis>();
  using Request = CReqVideoSynopsis;
  NET_VIDEO_SYNOPSIS_FIND_TASK_CONDITION condition = {.TaskID = 7};
  NET_VIDEO_SYNOPSIS_FIND_TASK_INFO find = {.Count = 9, .BeginNumber = 1, .Condition = &condition, .MaxTaskNum = 1};
  EXPECT_EQ(Sent(*request, Request::FindTasks, &find),
            "videoSynopsisServer.doFindTaskInfo " + Line(R"({"beginNumber":1,"condition":{"taskID":7},"count":9})"));
  const auto tasks = std::make_unique<NET_VIDEO_SYNOPSIS_TASK_INFO[]>(1);
  const auto objects = std::make_unique<NET_VIDEO_SYNOPSIS_OBJECT_INFO[]>(2);
  request->SetFindBuffers(tasks.get(), objects.get());
  EXPECT_EQ(
      Got(*request, Request::FindTasks + 1, &find, R"({"result":true,"params":{"totalCount":20,"found":2,"results":[
      {"RecNo":3,"CreateTime":0,"Name":"n","VideoSourceFilePath":{"Type":"Remote","RemoteFile":{"Device":{
        "ProtocolType":"TarVo2","UserName":"u"}}},"SynopsisVideoFilePath":{"Type":"Local","LocalFilePath":"p","Size":4},
      "VideoSynopsisAnalyseModule":{"DetectRegion":[[1,2]]},"VideoSynopsisAnalyseRule":{"Density":5},
      "VideoSynopsisGlobal":{"Scene":{"Type":"TwentyCharactersLong","Dejitter":true,
        "CalibrateArea":[{"Staff":[{"Type":"Cross"}]}]}}},{}]}})"),
      1);
  const NET_VIDEO_SYNOPSIS_TASK_INFO& t = tasks[0];
  EXPECT_EQ(Values(find.TotalCount, find.Count, t.RecNo, t.CreateTime.Year, t.Name,
                   t.VideoSourceFilePath.RemoteFile.ProtocolType, t.SynopsisVideoFilePath.LocalFile.Size,
                   t.VideoSynopsisAnalyseModule.DetectRegion[0].y, t.VideoSynopsisAnalyseRule.Density,
                   t.VideoSynopsisGlobal.Type, t.VideoSynopsisGlobal.TypeEx, t.VideoSynopsisGlobal.Dejitter,
                   t.VideoSynopsisGlobal.CalibrateArea[0].Staff[0].Type),
            "20 1 3 1970 n 2 4 2 5 TwentyCharacter TwentyCharactersLong 1 4");

  NET_VIDEO_SYNOPSIS_FIND_TASK_INFO older = {.dwSize = offsetof(NET_VIDEO_SYNOPSIS_FIND_TASK_INFO, MaxTaskNum),
                                             .Count = 1,
                                             .MaxTaskNum = 9};  // lies behind the end of the older record
  EXPECT_EQ(Got(*request, Request::FindTasks + 1, &older, R"({"result":true,"params":{"results":[{},{}]}})"), 1);
  EXPECT_EQ(older.Count, 1u);

  NET_VIDEO_SYNOPSIS_FIND_OBJECT_CONDITION wanted = {.StartTime = {2024, 1, 2, 3, 4, 5, 6}};
  wanted.Object.ObjectID = 4;
  NET_VIDEO_SYNOPSIS_FIND_OBJECT_INFO found = {.Count = 2, .Condition = &wanted};
  const std::string colors = R"({"Black":0,"Blue":0,"Cyan":0,"Green":0,"Purple":0,"Red":0,"White":0,"Yellow":0})";
  const std::string times = R"(,"StartTime":"2024-01-02 03:04:05.6","EndTime":"2024-01-02 03:04:05.7")";
  for (const std::string& sent : {std::string(), times}) {
    EXPECT_EQ(Sent(*request, Request::FindObjects, &found),
              "videoSynopsisServer.doFindObjectInfo " + Line(R"({"beginNumber":0,"count":2,"condition":{"Direction":0,
                  "ObjectID":4,"ObjectType":"","Speed":0,"ColorSimilar":)" +
                                                             colors + sent + "}}"));
    wanted.EndTime = {2024, 1, 2, 3, 4, 5, 7};
  }
  EXPECT_EQ(Got(*request, Request::FindObjects + 1, &found, R"({"result":true,"params":{"found":3,"results":[{},
      {"taskID":7,"object":{"ObjectID":5,"Direction":6,"Image":{"FilePath":"i"},
       "SnapShotFilePath":{"LocalFilePath":"p"}}},{}]}})"),
            1);
  const NET_VIDEO_SYNOPSIS_OBJECT_INFO& o = objects[1];
  EXPECT_EQ(Values(found.Count, objects[0].dwSize, o.taskID, o.object.ObjectID, o.objectEx.ObjectID, o.Direction,
                   o.SnapShotFilePath.LocalFile.LocalFilePath, static_cast<char*>(o.object.Image.FilePath)),
            "2 4528 7 5 5 6 p i");

  NET_VIDEO_SYNOPSIS_HISTORY_INFO records[1] = {};
  NET_OUT_VIDEO_SYNOPSIS_DO_FIND_HISTORY history = {.MaxInfoNum = 1, .Info = records};
  EXPECT_EQ(Got(*request, Request::DoFindHistory + 1, &history,
                R"({"result":true,"params":{"info":[{"Disk":13,"Locked":true},{}]}})"),
            1);
  EXPECT_EQ(Values(history.RetInfoNum, records[0].Disk, records[0].Partition, records[0].Locked), "2 1 5 1");
}

TEST(VideoSynopsis, Notices) {
  const auto request = std::make_unique<CReqVideoSynopsis>();
  using Request = CReqVideoSynopsis;
  const std::string object = R"({"params":{"taskID":5,"object":{"ObjectID":6,"Image":{"FilePath":"i"}}}})";
  for (int i = 0; i < 2; ++i) EXPECT_EQ(Got(*request, Request::ObjectNotice, nullptr, object), 1);
  EXPECT_EQ(Values(request->GetResult(), request->m_stuObject.dwSize, request->m_stuObject.TaskID,
                   request->m_stuObject.Object.ObjectID),
            "1 2828 5 6");
  EXPECT_EQ(Got(*request, Request::StateNotice, nullptr,
                R"({"params":{"synopsisSource":[null,{"taskID":5,"state":"Syno","progress":50}]}})"),
            1);
  EXPECT_EQ(Values(request->m_nStateNum, request->m_stuStates[0].taskID, request->m_stuStates[0].state), "1 5 Syno");
  EXPECT_EQ(Got(*request, Request::StateNotice, nullptr, R"({"result":true})"), 1);
  EXPECT_EQ(Values(request->GetResult(), request->m_nReply, request->m_nStateNum), "0 1 1");

  Json::Value root = Tree(object);
  root["result"] = true;
  for (uint32_t code = 0xf002; code <= 0xf030; ++code) {  // with nothing to fill
    request->m_nSubType = code;
    request->m_pRecord = nullptr;
    Mistreat(root, [&] { request->Deserialize(Json::Write(root).c_str(), 0); });
  }
}
