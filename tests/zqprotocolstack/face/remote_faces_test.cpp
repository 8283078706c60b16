#include "zqprotocolstack/face/remote_faces.h"

#include "zqprotocolstack/check_request.h"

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
  piece.m_stuOut.Reserved2 = 7;
  EXPECT_TRUE(Accepts(piece, R"({"result":true,"params":{"fileLength":5,"packetLength":6}})"));
  EXPECT_EQ(Values(piece.m_stuOut.fileLength, piece.m_stuOut.packetLength, piece.m_stuOut.Reserved2), "5 6 7");

  CReqRemoteFaceRecognitionGetCaps caps;
  EXPECT_EQ(Call(caps), Remote + "getCaps " + Line(R"({"channel":0})"));
  EXPECT_TRUE(Accepts(caps, R"({"result":true,"params":{"function":2,"reAbstract":1,"ModifyPersonByToken":2,
      "SearchObjectTypeMask":12,"FaceBoxColor":{"DefaultColor":[1,2,3,4]},"PersonWithMultiFace":true}})"));
  const NET_OUT_REMOTE_FACE_RECOGNITION_GET_CAPS& r = caps.m_stuOut;
  EXPECT_EQ(Values(r.function, r.reAbstract, r.ModifyPersonByToken, r.SearchObjectTypeMaskState, r.SearchObjectTypeMask,
                   r.FaceBoxDefaultColor.alpha, r.PersonWithMultiFace),
            "-1 1 0 2 12 4 1");
}
