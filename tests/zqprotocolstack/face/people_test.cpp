#include "zqprotocolstack/face/people.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/face/groups.h"
#include "zqprotocolstack/face/permissions.h"

static const std::string Service = "faceRecognitionServer.";

TEST(FacePeople, Append) {
  const auto add = std::make_unique<CReqAddFaceRecognitionDB>();
  FacePersonInput& in = add->m_stuIn.Input;
  in.Person.bySex = in.PersonEx.bySex = 2;
  in.Person.byType = 3;
  std::strcpy(in.Person.szPersonName, "short");
  std::strcpy(in.PersonEx.szPersonName, "long");
  add->m_stuIn.Mode = 1;
  EXPECT_TRUE(Has(Tree(Sent(*add)), R"({"params":{"person":{"Name":"short","Sex":"Female","Type":"ArgXT"}}})"));
  in.UseEx = true;
  EXPECT_TRUE(Has(Tree(Sent(*add)), R"({"params":{"person":{"Name":"long"}}})"));
  EXPECT_TRUE(Accepts(*add, R"({"result":true,"params":{"UID":"7","UID2":"8","UIDType":1}})"));
  EXPECT_EQ(Values(add->m_stuOut.szUID, add->m_stuOut.szUID2, add->m_stuOut.nUIDType), "7 8 1");

  const auto people = std::make_unique<FaceDbPersonInfo[]>(2);
  NET_FACE_RECOGNITION_APPEND_RESULT results[3] = {};
  CReqBatchAppendFaceRecognition batch;
  batch.m_stuIn.Input.nToken = 5;
  batch.m_stuIn.Input.emState = 4;
  EXPECT_EQ(Call(batch), Service + "multiAppend " + Line(R"({"Info":{"State":"Cancle","Token":5}})"));
  batch.m_stuIn.Input.pstuPersons = people.get();
  batch.m_stuIn.Input.nPersonNum = 2;
  EXPECT_EQ(Tree(Sent(batch))["params"]["person"].size(), 2u);
  const struct {
    const char* params;
    std::string results;
  } cases[] = {
      {R"("UID":[7,8,9,10],"ErrCode":[0,268632064,1],"ErrorMsg":["a","b"])",
       Values(3, 7, "", 0, "a", uint32_t(0x8000043e), 268632064, uint32_t(ERR_DATA_INVALID))},
      {R"("UIDType":1,"UID":[7,8],"UID2":["x"])", Values(2, 0, "x", 0, "", 0, 0, uint32_t(ERR_DATA_INVALID))},
  };
  for (const auto& c : cases) {
    Json::Value reply = Tree(std::string(R"({"result":true,"params":{)") + c.params + "}}");
    batch.m_stuOut = {.nResultNum = 3, .pstuResults = results};
    Mistreat(reply, [&] { batch.Deserialize(Json::Write(reply).c_str(), 0); });
    batch.m_stuOut = {.nResultNum = 3, .pstuResults = results};
    EXPECT_EQ(batch.Deserialize(Json::Write(reply).c_str(), 0), 0);
    EXPECT_EQ(Values(batch.m_stuOut.nResultNum, results[0].nUID, results[0].szUID2, results[0].nError,
                     results[0].szErrorMsg, results[1].nError, results[1].nErrCode, results[2].nError),
              c.results);
  }
  batch.m_stuOut.nResultNum = -1;
  EXPECT_TRUE(Accepts(batch, R"({"result":true,"params":{"UID":[7]}})") && !batch.m_stuOut.nResultNum);
}

TEST(FacePeople, Remove) {
  const char uids[2][32] = {"a", "b"}, uuids[1][64] = {"c"};
  CReqDeleteByUIDFaceRecognitionDB byUID(2, uids);
  EXPECT_EQ(Call(byUID), Service + "deleteByUID " + Line(R"({"UID":["a","b"]})"));
  EXPECT_TRUE(Accepts(byUID, R"({"result":true,"params":{"ErrCode":)" + ListOf(600, "5") + "}}"));
  EXPECT_EQ(Values(byUID.m_stuOut.nErrCodeNum, byUID.m_stuOut.nErrCodes[511]), "512 5");
  CReqDeleteByUIDFaceRecognitionDB nobody(0, uids);
  int length;
  EXPECT_EQ(nobody.Serialize(&length), nullptr);

  CDeleteByUUIDFaceRecognitionDB byUUID(1, uuids);
  EXPECT_EQ(Call(byUUID), Service + "deleteByUUID " + Line(R"({"UUID":["c"]})"));
  EXPECT_TRUE(Accepts(byUUID, R"({"result":true,"params":{"ErrCode":[2,5,"1",-1]}})"));
  const uint32_t* codes = byUUID.m_stuOut.nErrCodes;
  EXPECT_EQ(Values(codes[0], int(codes[1]), int(codes[2]), int(codes[3])), "2 -1 -1 -1");

  const auto filter = std::make_unique<CReqDeletePersonByCondition>();
  filter->m_stuIn.Sex = 2;
  filter->m_stuIn.FeatureState = 3;
  std::strcpy(filter->m_stuIn.Country, "CN");
  std::strcpy(filter->m_stuIn.GroupID, "g");
  EXPECT_EQ(Call(*filter), Service + "deleteByCondition " + Line(R"({"groupID":"g","filterCondition":{"Sex":"Female",
      "Name":"","CertificateType":"","ID":"","Country":"CN","FeatureState":3}})"));
}

TEST(FacePeople, Find) {
  CReqFindFaceRecognitionUUID find;
  char uuids[2][64];
  NET_OUT_FIND_UUID out = {.UUIDs = uuids, .MaxCount = 2};
  find.m_stuIn.ModifyTimeEnable = true;
  find.m_stuOut.record = &out;
  EXPECT_EQ(Call(find), Service + "findUUID " + Line(R"({"Condition":{"EndModifyTime":"0000-00-00 00:00:00",
      "GroupID":"","StartModifyTime":"0000-00-00 00:00:00"}})"));
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"UUID":["a",5,"c"]}})"));
  EXPECT_EQ(Values(out.ReturnCount, uuids[0], uuids[1]), "2 a ");
  out.UUIDs = nullptr;
  EXPECT_EQ(find.Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);

  CReqGetFaceRecognitionAppendToken token;
  EXPECT_EQ(Call(token), Service + "getAppendToken null\n");
  EXPECT_TRUE(Accepts(token, R"({"result":true,"params":{"Token":7}})"));
  EXPECT_EQ(token.m_stuOut.Token, 7u);
}

TEST(FacePeople, Types) {
  CReqGetFaceRecognitionServerPersonType get;
  EXPECT_EQ(Call(get), Service + "getPersonTypes null\n");
  const std::string reply = R"({"result":true,"params":{"Types":["VIP","Friend of the house"],
                                "Default":["VIP","Thief","ArgXYF"]}})";
  for (const uint32_t mode : {0u, 1u}) {
    get.SetTypeNameMode(mode);
    EXPECT_TRUE(Accepts(get, reply));
    EXPECT_EQ(Values(get.m_stuOut.TypeCount, get.m_stuOut.Types[1], get.m_stuOut.DefaultCount, get.m_stuOut.Default[0],
                     get.m_stuOut.Default[1], get.m_stuOut.Default[2]),
              mode ? "2 Friend of the h 3 4 0 3" : "2 Friend of the h 3 4 3 0");
  }
  EXPECT_NE(get.Deserialize(R"({"result":false})", 0), 0);
  EXPECT_EQ(Values(get.m_stuOut.TypeCount, get.m_stuOut.DefaultCount), "2 3");
  EXPECT_EQ(Call<CReqAddFaceRecognitionServerPersonType>({.Type = "a"}),
            Service + "addPersonType " + Line(R"({"Type":"a"})"));
  EXPECT_EQ(Call<CReqModifyFaceRecognitionServerPersonType>({.Type = "a", .NewType = "b"}),
            Service + "modifyPersonType " + Line(R"({"NewType":"b","Type":"a"})"));
  CReqDeleteFaceRecognitionServerPersonType remove;
  EXPECT_EQ(Call(remove), Service + "deletePersonType " + Line(R"({"Type":""})"));
  EXPECT_NE(remove.Deserialize(R"({"result":false,"params":{"FailedCode":"InUse"}})", 0), 0);
  EXPECT_STREQ(remove.m_stuOut.FailedCode, "InUse");
}

TEST(FaceGroups, Requests) {
  const auto add = std::make_unique<CReqAddFaceRecognitionGroup>();
  NET_FACE_GROUP_INFO& group = add->m_stuIn.value;
  group.GroupType = 2;
  group.OverWrite = 1;
  group.PasserbyDBConfig.DuplicateRemove.TimeSection[0][0] = {1, 2, 3, 4, 5, 6, 7};
  Json::Value sent = Tree(Sent(*add))["params"]["group"];
  Json::Value& sections = sent["PasserbyDBConfig"]["DuplicateRemove"]["TimeSection"];
  EXPECT_EQ(Values(sections.size(), sections[7].size(), sections[0][0].asText()), "8 6 1 02:03:04-05:06:07");
  sections = 0;
  EXPECT_EQ(Json::Write(sent), Line(R"({"GroupDetail":"","GroupID":"","GroupName":"",
      "GroupType":"BlackListDB","OverWrite":0,"PasserbyDBConfig":{"Capacity":0,"FileHoldTime":0,
      "OverWrite":0,"DuplicateRemove":{"Enable":false,"Interval":0,"TimeSection":0,"Type":0}}})"));
  EXPECT_TRUE(Accepts(*add, R"({"result":true,"params":{"groupID":"7"}})"));
  EXPECT_STREQ(add->m_stuOut.groupID, "7");

  CReqFindFaceRecognitionGroup find;
  EXPECT_EQ(Call(find), Service + "findGroup " + Line(R"({"groupID":""})"));
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"GroupList":[{"groupID":"7","groupType":"whitelistdb",
      "groupSize":3,"similarity":[80],"channels":[1,2],"FeatureState":[1,2,3,4],"GroupAttribute":"VIP"},
      {"channels":[1,-1,3],"FeatureState":[1,2,3],"GroupAttribute":"vip"}]}})"));
  const NET_FACE_GROUP_INFO* found = find.m_stuOut.items;
  EXPECT_EQ(Values(find.m_stuOut.count, found->dwSize, found->GroupID, found->GroupType, found->groupSize,
                   found->similarity[0], found->channelsNum, found->FeatureState[3], found->GroupAttribute),
            "2 10588 7 3 3 80 2 4 4");
  EXPECT_EQ(Values(found[1].channelsNum, found[1].FeatureState[0], found[1].GroupAttribute), "0 0 0");
  EXPECT_EQ(Call<CReqModifyFaceRecognitionGroup>({*found}),  // members that devices don't send aren't written
            Service + "modifyGroup " + Line(R"({"group":{"GroupAttribute":"VIP","GroupDetail":"","GroupID":"7",
                                                "GroupName":"","GroupType":"WhiteListDB"}})"));

  EXPECT_NE(find.Deserialize(R"({"result":false,"params":{"GroupList":[{"groupID":"8"}]}})", 0), 0);
  EXPECT_EQ(Values(find.m_stuOut.count, find.m_stuOut.items->GroupID), "1 8");

  const auto set = std::make_unique<CReqSetFaceRecognitionGroup>();
  set->m_stuIn.channel = 4;
  set->m_stuIn.groupIDNum = 1;
  set->m_stuIn.similaryNum = -1;
  sent = Tree(Sent(*set))["params"];
  EXPECT_EQ(Values(sent["channel"].asInt(), sent["groupID"].size(), sent["similary"].size()), "4 1 128");
  EXPECT_EQ(Call<CReqDeleteFaceRecognitionGroup>({.groupID = "7"}),
            Service + "deleteGroup " + Line(R"({"groupID":"7"})"));

  CReqGetFaceRecognitionGroupSpaceInfo space;
  EXPECT_EQ(Call(space), Service + "getGroupSpaceInfo null\n");
  EXPECT_TRUE(Accepts(space, R"({"result":true,"params":{"totalSize":1,"freeSize":2,"totalCount":3,"freeCount":4}})"));
  const NET_OUT_GET_GROUP_SPACE_INFO& r = space.m_stuOut;
  EXPECT_EQ(Values(r.totalSize, r.freeSize, r.totalCount, r.freeCount), "1 2 3 4");
}

TEST(FacePermissions, Find) {
  CReqStartFindPermission start;
  start.m_stuIn.UIDCount = 2;
  start.m_stuIn.UIDs[1] = 5;
  EXPECT_EQ(Call(start), Service + "startFindPermission " + Line(R"({"condition":{"UIDs":[0,5]}})"));
  EXPECT_TRUE(Accepts(start, R"({"result":true,"params":{"token":7,"totalCount":8}})"));
  EXPECT_EQ(Values(start.m_stuOut.token, start.m_stuOut.totalCount), "7 8");

  NET_FIND_PERMISSION_ITEM items[2] = {};
  CReqDoFindPermission find;
  find.m_stuIn = {{.BeginNumber = 1, .Count = 2}, 7};
  find.m_stuOut.Permissions.Items = items;
  find.m_stuOut.Permissions.MaxCount = 2;
  EXPECT_EQ(Call(find), Service + "doFindPermission " + Line(R"({"condition":{"beginNumber":1,"count":2,"token":7}})"));
  const std::string permission = R"({"UID":3,"PerGroupID":)" + ListOf(400, "4") + "}";
  const struct {
    const char* found;
    int32_t count;
  } cases[] = {{"10", 2}, {"1", 1}, {"0", 0}, {"-1", 0}};
  for (const auto& c : cases) {
    EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"results":{"found":)" + std::string(c.found) +
                                  R"(,"candidates":)" + ListOf(3, permission) + "}}}"));
    EXPECT_EQ(find.m_stuOut.Permissions.ReturnCount, c.count) << c.found;
  }
  EXPECT_EQ(Values(items[1].UID, items[1].GroupCount, items[1].GroupIDs[355]), "3 356 4");
  EXPECT_EQ(find.Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);
  EXPECT_EQ(Call<CStopFindPermission>({7}), Service + "stopFindPermission " + Line(R"({"token":7})"));

  NET_PERMISSION_PERSON_RESULT people;
  Read(Tree(R"({"UID":[7],"ErrCode":[1,5,2]})"), people);
  EXPECT_EQ(Values(people.UIDCount, people.UID[0], people.ErrCodeCount, people.ErrCode[0], people.ErrCode[1],
                   people.ErrCode[2]),
            "1 7 3 1 0 2");
}
