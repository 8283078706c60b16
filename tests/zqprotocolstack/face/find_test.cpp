#include "zqprotocolstack/face/find.h"

#include "Mapping/versions.h"
#include "zqprotocolstack/check_request.h"

static const std::string EmptyCondition = R"({"Age":[0,0],"BirthdayRange":["",""],"EndTime":"0000-00-00 00:00:00",
    "FindObjRecord":false,"MachineAddress":"","StartTime":"0000-00-00 00:00:00"})";

TEST(FaceFind, Condition) {
  const auto written = [](const NET_FACE_FIND_CONDITION& r) {
    Json::Value v;
    Write(v, r);
    return v;
  };
  const auto r = std::make_unique<NET_FACE_FIND_CONDITION>();
  EXPECT_EQ(Json::Write(written(*r)), Line(EmptyCondition));
  *r = {.StartTime = {2024, 1, 2, 3, 4, 5},
        .RangeCount = 3,
        .Range = {2, 7, 1},
        .Type = 3,
        .GroupIDCount = {-1},
        .GroupID = {"g"},
        .BirthdayRange = {{1990, 2, 3}, {}},
        .Age = {20, 30},
        .Emotion = {3, 5, 15},
        .EmotionCount = 3,
        .UIDCount = 1,
        .UIDs = {"u"},
        .UUIDCount = 100,
        .RealUTCEnable = {1},
        .StartTimeRealUTC = {2024, 1, 2, 3, 4, 5},
        .ModifyTimeEnable = {1},
        .FindObjRecord = {1}};
  const Json::Value tree = written(*r);
  EXPECT_TRUE(Has(tree, R"({"Range":["BlackListDB",null,"HistoryDB"],"StartTime":"absent","Type":"RecFail",
      "StartTimeRealUTC":"2024-01-02T03:04:05Z","StartModifyTime":"0000-00-00 00:00:00","GroupID":"absent",
      "StartRegisterStorageTime":"absent","BirthdayRange":["1990-02-03",""],"Age":[20,30],
      "Emotion":["Anger","Disgust",""],"UIDs":["u"],"FindObjRecord":true})"));
  EXPECT_EQ(tree["UUIDs"].size(), 64u);
  r->Emotion[1] = 0;
  EXPECT_TRUE(Has(written(*r), R"({"Emotion":["*"]})"));

  Json::Value less;
  PacketFaceFindConditionB({&less, Context{false}}, *r);
  EXPECT_TRUE(Has(less, R"({"Range":["BlackListDB","","HistoryDB"],"StartTime":"2024-01-02 03:04:05",
      "type":"RecFail","Type":"absent","Age":[20,30],"UIDs":"absent"})"));
}

TEST(FaceFind, Options) {
  const NET_FACE_FIND_OPTIONS r = {.Important = 1,
                                   .Mode = 2,
                                   .AreaCount = 2,
                                   .Areas = {5, 1},
                                   .Accuracy = 3,
                                   .Similarity = 80,
                                   .MaxCandidate = 9,
                                   .QueryMode = 2,
                                   .Ordered = 4};
  Json::Value v;
  Write(v, r);
  EXPECT_EQ(Json::Write(v), Line(R"({"Important":1,"Mode":"Area","Areas":["Cheek","Eyebrow"],"Accuracy":3,
      "Similarity":80,"MaxCandidate":9,"QueryMode":1,"Ordered":4})"));
}

TEST(FaceFind, Starts) {
  const std::string options = R"("options":{"Accuracy":0,"Important":0,"MaxCandidate":0,"Ordered":0,"Similarity":0},)"
                              R"("condition":)" +
                              EmptyCondition;
  int32_t channels[] = {4, 5};

  const auto one = std::make_unique<CReqStartFindFaceDB>();
  one->m_stuIn.Input.PersonEnable = true;
  one->m_stuIn.Input.Person.byType = 3;
  one->m_stuIn.Input.SmallIDCount.value = -1;
  one->m_stuIn.Input.Channel = 7;
  for (const char* type : {"Thief", "ArgXT"}) {
    one->m_stuIn.Mode = type[0] == 'A';
    const Json::Value params = Tree(Sent(*one))["params"];
    EXPECT_TRUE(Has(params, "{" + options + R"(,"channel":7,"ObjectType":0,"ChannelString":"","SmallID":"absent"})"));
    EXPECT_STREQ(params["person"]["Type"].asText(), type);
  }
  EXPECT_TRUE(Accepts(*one, R"({"result":true,"params":{"token":8,"totalCount":9}})"));
  EXPECT_EQ(Values(one->m_stuOut.token, one->m_stuOut.totalCount), "8 9");

  const auto many = std::make_unique<CReqStartMultiFindFace>();
  const auto in = std::make_unique<NET_IN_STARTMULTIFIND_FACE>();
  SetSizes(LayoutOf<NET_IN_STARTMULTIFIND_FACE>, in.get());
  in->Channels = channels;
  in->ChannelCount = 2;
  in->ObjectType = in->ProcessType = -1;
  in->ChannelStringCount = 600;
  in->TaskIDEnable = true;
  many->SetRequest({}, *in, 0);
  Json::Value params = Tree(Sent(*many))["params"];
  EXPECT_EQ(params["ChannelString"].size(), 512u);
  params["ChannelString"] = 0;
  EXPECT_EQ(Json::Write(params), Line("{" + options + R"(,"channel":[4,5],"ChannelString":0,"TaskID":[null]})"));
  in->dwSize = 24;  // an older record, which ends before Person
  many->SetRequest({}, *in, 0);
  EXPECT_TRUE(Has(Tree(Sent(*many))["params"], R"({"channel":[4,5],"TaskID":"absent"})"));

  const auto pictures = std::make_unique<CReqStartMultiFindFaceEx>();
  pictures->m_stuIn.Input.PersonEnable = true;
  pictures->m_stuIn.Input.PersonImage.ImageNum = 1;
  EXPECT_EQ(Tree(Sent(*pictures))["params"]["person"]["Image"].size(), 1u);
  EXPECT_TRUE(Accepts(*pictures, R"({"result":true,"params":{"token":8,"totalCount":9,"countDetail":)" +
                                     ListOf(70, R"({"PictureID":5,"count":6})") + "}}"));
  const NET_OUT_STARTMULTIFIND_FACE_EX& found = pictures->m_stuOut;
  EXPECT_EQ(
      Values(found.Token, found.TotalCount, found.DetailCount, found.Detail[63].PictureID, found.Detail[63].Count),
      "8 9 64 5 6");

  const auto people = std::make_unique<CReqStartMultiPersonFindFace>();
  people->m_stuIn.Input.ChannelCount = 3;  // but Channels is null
  people->m_stuIn.Input.TaskIDs = channels;
  people->m_stuIn.Input.TaskIDCount = 2;
  people->m_stuIn.Input.SmallIDCount = 40;
  params = Tree(Sent(*people))["params"];
  EXPECT_TRUE(Has(params, R"({"channel":"absent","TaskID":[4,5],"ObjectType":0})"));
  EXPECT_EQ(params["smallID"].size(), 32u);

  const auto records = std::make_unique<CReqStartMultiFindFaceRecord>();
  records->m_stuIn.Input.AlarmType = 3;
  records->m_stuIn.Input.PersonEnable.value = 2;  // any number but 1 counts as false
  records->m_stuIn.Input.GroupIDCount = 1;
  EXPECT_EQ(Call(*records), "faceRecognitionServer.startRecogFind " + Line(R"({"AlarmType":"WhiteList",
      "EndTime":"0000-00-00 00:00:00","GroupID":[""],"MachineAddress":"","StartTime":"0000-00-00 00:00:00"})"));

  EXPECT_EQ(Call<CReqStopFindFaceDB>({8}), "faceRecognitionServer.stopFind " + Line(R"({"token":8})"));
}

TEST(FaceFind, Pages) {
  const std::string candidates = R"({"result":true,"params":{"results":{"found":30,"candidates":)" +
                                 ListOf(24, R"({"Similarity":90,"Person":{"Name":"n","Comment":"c","GroupName":"g",
                                     "Image":[{"FilePath":"p"}],"CustomResidentsInfo":{"House":[{"Floor":3}]}}})") +
                                 "}}}";
  const auto find = std::make_unique<CReqDoFindFaceDB>();
  find->m_stuIn = {1, 20, 4000000000, 4};
  EXPECT_EQ(Call(*find), "faceRecognitionServer.doFind " +
                             Line(R"({"condition":{"NeedData":0,"beginNumber":1,"count":20,"token":4000000000}})"));
  EXPECT_EQ(find->Deserialize(R"({"result":true,"params":{}})", 0), ERR_DATA_INVALID);
  ASSERT_TRUE(Accepts(*find, candidates));
  const FoundFaces& found = find->m_stuOut;
  EXPECT_EQ(Values(found.found, found.CandidatesNum, found.Candidates[19].bySimilarity,
                   found.Candidates[19].stPersonInfo.pszComment, found.CandidatesEx[19].stPersonInfo.szPersonName),
            "30 20 90 c n");

  const auto out = std::make_unique<NET_OUT_DOFIND_FACE_DB>();
  char name[2], path[8];
  CustomResidentsInfo residents = {};
  out->dwSize = sizeof *out;
  out->Candidates[1].stPersonInfo.pszGroupName = name;
  out->Candidates[1].stPersonInfo.byGroupNameLen = sizeof name;
  out->CandidatesEx[1].stPersonInfo.stuFacePicInfo[0].FilePath = path;
  out->CandidatesEx[1].stPersonInfo.stuFacePicInfo[0].nFilePathLen = sizeof path;
  out->CandidatesEx[1].stPersonInfo.pstuResidentsInfo = &residents;
  CopyFoundFaces(found, out.get());
  const FaceDbPersonInfo& person = out->CandidatesEx[1].stPersonInfo;
  EXPECT_EQ(Values(out->CandidatesNum, out->CandidatesExNum, name, path, residents.House[0].Floor, person.wFacePicNum),
            "20 20 g p 3 1");
  EXPECT_FALSE(out->Candidates[1].stPersonInfo.pszComment || out->Candidates[0].stPersonInfo.pszGroupName ||
               person.pstuPasserbyInfo);
  const std::string fewer = R"({"result":true,"params":{"results":{"found":30,"candidates":[{},{}]}}})";
  ASSERT_EQ(find->Deserialize(fewer.c_str(), 0), 0);
  CopyFoundFaces(found, out.get());
  EXPECT_EQ(Values(out->CandidatesNum, name, path, residents.House[0].Floor, person.wFacePicNum), "2   0 0");

  const auto ex = std::make_unique<CReqDoFindFaceDBEx>();
  const auto room = std::make_unique<NonMotorCandidate[]>(5);
  ex->m_stuIn = {8, {.beginNumber = 1, .count = 20, .NeedData = 3, .HasPictureID = {1}, .PictureID = 6}};
  ex->m_stuOut.Candidates.nMaxCandidateNum = 5;
  ex->m_stuOut.Candidates.pstuCandidates = room.get();
  EXPECT_EQ(Call(*ex), "faceRecognitionServer.doFind3 " + Line(R"({"condition":{"NeedData":3,"PictureID":6,
      "beginNumber":1,"count":20,"token":8}})"));
  ASSERT_TRUE(Accepts(*ex, candidates));
  EXPECT_EQ(Values(ex->m_stuOut.m_nFound, ex->m_stuOut.Candidates.nCandidateNum, room[4].Face.bySimilarity), "30 5 90");
  room[1].Face.stPersonInfo.pstuResidentsInfo = &residents, residents.HouseNum = 1;
  ASSERT_EQ(ex->Deserialize(fewer.c_str(), 0), 0);
  EXPECT_EQ(
      Values(ex->m_stuOut.Candidates.nCandidateNum, room[1].Face.bySimilarity, room[1].Face.stPersonInfo.szPersonName,
             room[1].Face.stPersonInfo.pstuResidentsInfo == &residents, residents.HouseNum),
      "2 0  1 0");
}

TEST(FaceFind, Records) {
  const auto find = std::make_unique<CReqDoFindFaceRecognitionRecord>();
  find->m_stuIn = {1, 20, 8};
  EXPECT_EQ(Call(*find),
            "faceRecognitionServer.doRecogFind " + Line(R"({"condition":{"beginNumber":1,"count":20,"token":8}})"));
  ASSERT_EQ(find->Deserialize((R"({"result":true,"params":{"results":{"found":2,"recognition":)" +
                               ListOf(3, R"({"Channel":4,"IsGlobalScene":true,"ImageInfo":{"Length":5,"FilePath":"a"},
                                   "Object":{"ObjectID":6,"Image":{"Length":7}},"MachineAddress":"m",
                                   "Candidates":[{},{"Similarity":80,"Person":{"Image":[{"Length":9}]}}]})") +
                               "}}}")
                                  .c_str(),
                              0),
            0);
  const NET_FACE_RECOGNITION_RESULTS& found = find->m_stuOut;
  const NET_FACE_RECOGNITION_RECORD& r = found.stuResults[1];
  EXPECT_EQ(Values(found.nResultNum, r.Channel, r.IsGlobalScene, r.ImageInfo.Length, r.ImageInfo.FilePath,
                   r.Object.ObjectID, r.ObjectImage.Length, r.MachineAddress, r.CandidatesNum,
                   r.Candidates[1].bySimilarity, r.CandidateImages[1].ImageNum, r.CandidateImages[1].Image[0].Length),
            "2 4 1 5 a 6 7 m 2 80 1 9");
}

TEST(FaceFind, Comparison) {
  NET_IN_SET_SEARCH_IMAGE_INFO image = {.channel = 4, .filePath = "a.jpg"};
  EXPECT_EQ(Call<CReqFaceRecognitionServerSetSearchImageInfo>({&image}),
            "faceRecognitionServer.setSearchImageInfo " + Line(R"({"channel":4,"filePath":"a.jpg"})"));

  CReqFaceRecognitionMatchTwoImage match;
  NET_IN_MATCH_TWO_FACE& in = match.m_stuIn;
  in.imageinfo[1] = {1, 2, 3, 4, {}};
  in.Type = 2;
  int length;
  EXPECT_EQ(match.Serialize(&length), nullptr);  // Type 2 needs features
  in.FeatureLen[0] = in.FeatureLen[1] = 3;
  std::memcpy(in.Feature, "abc", 3);
  const std::string images = R"("imageinfo":[{"Height":0,"Length":0,"Offset":0,"Width":0},
                                             {"Height":4,"Length":2,"Offset":1,"Width":3}])";
  EXPECT_EQ(Call(match),
            "faceRecognitionServer.matchTwoFace " + Line("{" + images + R"(,"Type":1,"Feature":["YWJj","AAAA"]})"));
  in.Type = 0;
  EXPECT_EQ(Call(match), "faceRecognitionServer.matchTwoFace " + Line("{" + images + "}"));
  EXPECT_TRUE(Accepts(match, R"({"result":true,"params":{"similarity":77}})"));
  EXPECT_EQ(match.m_stuOut.similarity, 77u);
  EXPECT_EQ(match.Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);
}

template <class List, class Copy> static void CopyResults(Copy copy) {
  using Result = std::remove_pointer_t<decltype(List::stuResults)>;
  const auto from = std::make_unique<Result[]>(3), to = std::make_unique<Result[]>(2);
  char path[] = "path", room[3];
  from[1].Object.Image.FilePath = path;
  from[1].CandidatesNum = 60;
  from[1].Candidates[49].bySimilarity = 80;
  from[1].Channel = 4;
  to[1].Object.Image.FilePath = room;
  to[1].Object.Image.nFilePathLen = sizeof room;
  const List found = {sizeof found, from.get(), 0, 3};
  List list = {8, to.get(), 2, 0};
  copy(&found, &list);
  EXPECT_EQ(list.nResultNum, 0);
  list.dwSize = sizeof list;
  copy(&found, &list);
  EXPECT_EQ(Values(list.nResultNum, to[1].CandidatesNum, to[1].Candidates[49].bySimilarity, to[1].Channel, room),
            "2 50 80 4 pa");
}

TEST(FaceFind, FaceResults) {
  CopyResults<FaceRecognitionResultList>(CopyFaceRecognitionResultListBySize);
  CopyResults<NET_FACE_RECOGNITION_RESULTS>(CopyFaceRecognitionResultListExBySize);
}
