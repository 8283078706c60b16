#include "zqprotocolstack/face/remote_faces.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/face/work_suits.h"

static const std::string Remote = "RemoteFaceRecognition.";

TEST(RemoteFaces, Groups) {
  CReqRemoteFaceRecognitionCreateGroup create;
  create.m_stuIn.channel = UINT32_MAX;
  create.m_stuIn.GroupType = 7;
  EXPECT_EQ(Call(create), Remote + "createGroup " + Line(R"({"channel":4294967295,"group":{"GroupDetail":"",
      "GroupName":""}})"));
  EXPECT_TRUE(Accepts(create, R"({"result":true,"params":{"groupID":"g"}})"));
  EXPECT_STREQ(create.m_stuOut.groupID, "g");
  EXPECT_EQ(create.Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);

  CReqRemoteFaceRecognitionFindGroup find;
  EXPECT_EQ(Call(find), Remote + "findGroup " + Line(R"({"channel":0,"groupID":""})"));
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"GroupList":[{"groupType":"AlarmDB","groupSize":3,
      "groupID":"g","channels":[4,5],"similarity":[80],"FeatureState":[6,7]},{"groupType":"WhiteListDB"}]}})"));
  const NET_REMOTE_FACE_RECOGNITION_GROUP_INFO* groups = find.m_stuOut->Groups;
  EXPECT_EQ(Values(find.m_stuOut->GroupNum, groups->groupType, groups->groupSize, groups->groupID, groups->channels[1],
                   groups->similarityNum, groups->FeatureState[1], groups->FeatureState[2], groups[1].groupType),
            "2 3 3 g 5 1 7 0 -1");

  CReqRemoteFaceRecognitionModifyGroup modify;
  const Json::Value all = Tree(Sent(modify))["params"]["group"];
  EXPECT_TRUE(Has(all, R"({"Similarity":0})"));
  EXPECT_EQ(all["TimeSection"].size(), 7u);
  modify.m_stuIn.KeepSimilarity = modify.m_stuIn.KeepTimeSection = true;
  EXPECT_EQ(Call(modify), Remote + "modifyGroup " + Line(R"({"channel":0,"group":{"GroupDetail":"","GroupID":"",
      "GroupName":"","GroupType":""}})"));
  EXPECT_EQ(Call<CReqRemoteFaceRecognitionDeleteGroup>({.groupID = "g"}),
            Remote + "deleteGroup " + Line(R"({"channel":0,"groupID":"g"})"));

  CReqRemoteFaceRecognitionSetGroup set;
  set.m_stuIn.channel = -1;
  set.m_stuIn.groupIDNum = 1;
  set.m_stuIn.similaryNum = 2;
  set.m_stuIn.similary[1] = 200;
  EXPECT_EQ(Call(set), Remote + "setGroup " + Line(R"({"channel":-1,"groupID":[""],"similary":[0,200]})"));
  CReqRemoteFaceRecognitionGetGroup get;
  EXPECT_EQ(Call(get), Remote + "getGroup " + Line(R"({"channel":0})"));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"groupID":["a","b"],"similary":[80]}})"));
  EXPECT_EQ(
      Values(get.m_stuOut.groupIDNum, get.m_stuOut.groupID[1], get.m_stuOut.similary[0], get.m_stuOut.similary[1]),
      "2 b 80 0");
  EXPECT_EQ(Call<CReqRemoteFaceRecognitionPutDisposition>({.groupID = "g", .similary = 80}),
            Remote + "putDisposition " + Line(R"({"channel":0,"groupID":"g","similary":80})"));
  EXPECT_EQ(Call<CReqRemoteFaceRecognitionDelDisposition>({.groupID = "g"}),
            Remote + "deleteDisposition " + Line(R"({"channel":0,"groupID":"g"})"));
}

TEST(RemoteFaces, People) {
  const auto people = std::make_unique<FaceDbPersonInfo[]>(1);
  people[0].byType = 3;
  CReqRemoteFaceRecognitionMultiAppendAsync append;
  append.m_stuIn.Input.channel = 4;
  EXPECT_EQ(Call(append), Remote + "multiAppendAsync " + Line(R"({"channel":4})"));
  append.m_stuIn = {{.personNum = {1}, .persons = people.get()}, 1};
  EXPECT_STREQ(Tree(Sent(append))["params"]["person"][0]["Type"].asText(), "ArgXT");
  EXPECT_TRUE(Accepts(append, R"({"result":true,"params":{"token":[7,8]}})"));
  EXPECT_EQ(Values(append.m_stuOut.tokenNum, append.m_stuOut.token[1]), "2 8");

  CReqRemoteFaceRecognitionModifyPerson modify;
  modify.m_stuIn.Input.person.byType = 3;
  EXPECT_TRUE(Has(Tree(Sent(modify)), R"({"params":{"channel":0,"person":{"Type":"Thief"}}})"));
  EXPECT_EQ(Call<CReqRemoteFaceRecognitionDeletePerson>({.GroupID = "g"}),
            Remote + "deletePerson " + Line(R"({"channel":0,"person":{"GroupID":"g","UID":""}})"));

  CRemoteFaceRecognitionAppendStateAttach attach;
  attach.SetRequestInfo({305, 7, 0});
  EXPECT_EQ(Call(attach), Remote + "attachAppendState " + Line(R"({"proc":7})"));
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyRemoteFaceAppendState","params":{"state":{"Token":[1,2],
      "Report":[3],"UID":["u"],"UUID":["v"],"channel":[4],"ErrorCode":[5,6]}}})"));
  const NET_REMOTE_FACE_APPEND_STATE_INFO& r = attach.m_stuNotice.value;
  EXPECT_EQ(
      Values(r.TokenNum, r.Token[1], r.Report[0], r.UID[0], r.UUID[0], r.channel[0], r.ErrorCodeNum, r.ErrorCode[1]),
      "2 2 3 u v 4 2 6");
  EXPECT_EQ(Call<CRemoteFaceRecognitionAppendStateDetach>({7}), Remote + "detachAppendState " + Line(R"({"proc":7})"));
}

TEST(RemoteFaces, Searches) {
  const auto start = std::make_unique<CReqRemoteFaceRecognitionStartFindRegInfo>();
  start->m_stuIn.RangeNum = 2;
  start->m_stuIn.Range[0] = 3;
  start->m_stuIn.BirthdayRange[1] = {1990, 1, 2};
  EXPECT_EQ(Call(*start), Remote + "startFindRegInfo " + Line(R"({"channel":0,"condition":{"Range":["AlarmDB",""],
      "BirthdayRange":["","1990-01-02 00:00:00"],"StartTime":"0000-00-00 00:00:00","EndTime":"0000-00-00 00:00:00",
      "OrderType":""},"person":{"CertificateType":"","City":"","FeatureState":0,"ID":"","Name":"","Province":"",
      "Sex":""}})"));
  EXPECT_TRUE(Accepts(*start, R"({"result":true,"params":{"token":17,"totalCount":250}})"));
  uint32_t token;
  int32_t total;
  start->GetFindResult(token, total);
  EXPECT_EQ(Values(token, total), "17 250");

  const auto found = std::make_unique<NET_REMOTE_FACE_RECOGNITION_CANDIDATE[]>(2);
  CReqRemoteFaceRecognitionDoFind find;
  find.m_stuIn = {17, 4, {.beginNumber = 1, .count = 2, .NeedData = 3}};
  find.m_stuOut.Candidates = found.get();
  EXPECT_EQ(Call(find), Remote + "doFind " +
                            Line(R"({"channel":4,"condition":{"NeedData":3,"beginNumber":1,"count":2,"token":17}})"));
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"found":3,"candidates":[{"Range":"WhiteListDB"},
      {"Range":"AlarmDB","Person":{"Name":"n","Image":[{"FilePath":"p"}]}},{}]}})"));
  EXPECT_EQ(Values(find.m_stuOut.found, find.m_stuOut.CandidateNum, found[0].Range, found[1].Range,
                   found[1].Person.szPersonName, static_cast<char*>(found[1].Person.stuFacePicInfo[0].FilePath)),
            "3 2 -1 3 n p");
  EXPECT_EQ(Call<CReqRemoteFaceRecognitionStopFind>({17, 4}),
            Remote + "stopFind " + Line(R"({"channel":4,"token":17})"));

  CReqRemoteFaceRecognitionDownloadPiece piece;
  EXPECT_EQ(Call(piece), Remote + "downloadPiece " + Line(R"({"channel":0,"fileName":"","needLength":0,"offset":0})"));
  EXPECT_TRUE(Accepts(piece, R"({"result":true,"params":{"fileLength":5,"packetLength":6}})"));
  EXPECT_EQ(Values(piece.m_stuOut.fileLength, piece.m_stuOut.packetLength), "5 6");

  CReqRemoteFaceRecognitionGetCaps caps;
  EXPECT_EQ(Call(caps), Remote + "getCaps " + Line(R"({"channel":0})"));
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"function":2,"reAbstract":1,"ModifyPersonByToken":2,
      "SearchObjectTypeMask":12,"FaceBoxColor":{"DefaultColor":[1,2,3,4]},"PersonWithMultiFace":true}})"));
  const NET_OUT_REMOTE_FACE_RECOGNITION_GET_CAPS& r = caps.m_stuOut;
  EXPECT_EQ(Values(r.function, r.reAbstract, r.ModifyPersonByToken, r.SearchObjectTypeMaskState, r.SearchObjectTypeMask,
                   r.FaceBoxDefaultColor.alpha, r.PersonWithMultiFace),
            "-1 1 0 2 12 4 1");
}

TEST(WorkSuits, Requests) {
  const std::string service = "WorkSuitCompareServer.";
  const auto create = std::make_unique<CReqCreateWorkSuitCompareGroup>();
  create->m_stuIn.Group.GroupType = 2;
  EXPECT_EQ(Call(*create),
            service + "createGroup " + Line(R"({"Group":{"CutoutPolicy":0,"GroupDetail":"","GroupName":""}})"));
  EXPECT_TRUE(Accepts(*create, R"({"result":true,"params":{"GroupID":"g"}})"));
  EXPECT_STREQ(create->m_stuOut.GroupID, "g");
  const auto modify = std::make_unique<CReqModifyWorkSuitCompareGroup>();
  modify->m_stuIn.Group.Similarity = 80;
  EXPECT_EQ(Call(*modify), service + "modifyGroup " + Line(R"({"Group":{"GroupDetail":"","GroupID":"","GroupName":"",
      "GroupType":"","Similarity":80}})"));
  EXPECT_EQ(Call<CReqDeleteWorkSuitCompareGroup>({.GroupID = "g"}),
            service + "deleteGroup " + Line(R"({"GroupID":"g"})"));

  const auto groups = std::make_unique<NET_WORK_SUIT_COMPARE_GROUP_INFO[]>(1);
  CReqFindWorkSuitCompareGroup find;
  find.m_stuOut.MaxGroupNum = 1;
  find.m_stuOut.Groups = groups.get();
  EXPECT_EQ(Call(find), service + "findGroup " + Line(R"({"GroupID":""})"));
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"GroupList":[{"GroupID":"g","CutoutPolicy":2,
      "GroupType":"BlockListDB","Channels":[4,5],"Similarity":[80]},{}]}})"));
  EXPECT_EQ(Values(find.m_stuOut.GroupNum, groups[0].CutoutPolicy, groups[0].GroupType, groups[0].ChannelNum,
                   groups[0].Channels[1].Channel, groups[0].Channels[0].Similarity),
            "1 -1 1 2 5 80");
  EXPECT_EQ(find.Deserialize(R"({"result":true,"params":{"GroupList":5}})", 0), ERR_DATA_INVALID);

  const auto set = std::make_unique<CReqSetWorkSuitCompareGroupToChannel>();
  set->m_stuIn.GroupNum = 2;
  set->m_stuIn.Groups[1].Similary = 80;
  EXPECT_EQ(Call(*set),
            service + "setGroup " + Line(R"({"Channel":0,"GroupList":[{"GroupID":""},{"GroupID":"","Similary":80}]})"));

  CReqGetWorkSuitCompareGroupAppendToken token;
  EXPECT_EQ(Call(token), service + "getAppendToken null\n");
  EXPECT_TRUE(Accepts(token, R"({"result":true,"params":{"Token":7}})"));
  EXPECT_EQ(token.m_stuOut.Token, 7u);
  NET_WORK_SUIT_INFO suit = {.SourceUID = "u", .Length = 5};
  CReqMultiAppendToWorkSuitCompareGroup append;
  append.m_stuIn = {.WorkSuitNum = 1, .WorkSuits = &suit, .Token = 7, .State = {true}};
  EXPECT_EQ(Call(append), service + "multiAppend " + Line(R"({"Info":{"State":true,"Token":7},"WorkSuit":[{"GroupID":"",
      "GroupName":"","SourceFileName":"","SourceUID":"u","Image":{"FilePath":"","Height":0,"Length":5,"Offset":0,
      "Width":0}}]})"));
  CReqDeleteWorkSuitBySourceUID remove;
  EXPECT_EQ(Call(remove), service + "deleteBySourceUID " + Line(R"({"GroupID":""})"));
  const std::string codes = R"({"result":true,"params":{"ErrCode":[0,3,"1"]}})";
  EXPECT_TRUE(Accepts(append, codes) && Accepts(remove, codes));
  EXPECT_EQ(Values(append.m_stuOut.ErrCodeNum, append.m_stuOut.ErrCode[1], append.m_stuOut.ErrCode[2],
                   remove.m_stuOut.ErrCode[0], remove.m_stuOut.ErrCode[1]),
            "3 3 -1 0 -1");
}
