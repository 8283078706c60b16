#include "zqprotocolstack/analysis/experience_registry.h"

#include "zqprotocolstack/check_request.h"

static const std::string Service = "RemoteExperienceRegistry.";

TEST(ExperienceRegistry, Groups) {
  const auto create = std::make_unique<CReqCreateRemoteExperienceRegistryGroup>();
  create->m_stuIn = {.channel = 4,
                     .group = {.groupName = "n",
                               .cutoutPolicy = -1,
                               .channel = -2,
                               .dispositionCount = 1,
                               .dispositions = {{5, 80, {true}, {}}}},
                     .groupID = "g"};
  EXPECT_EQ(Call(*create), Service + "createGroup " + Line(R"({"Channel":4,"GroupID":"g","Group":{"AlgoType":"",
      "Channel":-2,"ClassType":"","CutoutPolicy":-1,"DetectType":"","Enable":false,"GroupDetail":"","GroupName":"n",
      "GroupType":"","ObjectType":"","OpenType":"","RuleType":"","SampleAttribute":0,"Similarity":0,
      "Disposition":[{"DeployedChannel":5,"Enable":true,"Similarity":80}]}})"));
  EXPECT_TRUE(Accepts(*create, R"({"result":true,"params":{"GroupID":"g","GroupNumID":3}})"));
  EXPECT_EQ(Values(create->m_stuOut.groupID, create->m_stuOut.groupNumID), "g 3");

  const auto groups = std::make_unique<NET_REMOTE_EXPERIENCE_REGISTRY_GROUP_INFO[]>(2);
  CReqFindRemoteExperienceRegistryGroup find;
  EXPECT_EQ(Call(find), Service + "findGroup " + Line(R"({"Channel":0,"GroupType":""})"));
  EXPECT_EQ(find.Deserialize(R"({"result":true})", 0), ERR_DATA_INVALID);
  find.m_stuOut.capacity = 2;
  find.m_stuOut.groups = groups.get();
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"GroupList":)" +
                                ListOf(5, R"({"GroupID":"g","CutoutPolicy":3,"TaskIDs":[7,8],"EventType":"e",
                                    "Disposition":[{"Similarity":80}]})") +
                                "}}"));
  const NET_REMOTE_EXPERIENCE_REGISTRY_GROUP_INFO& group = groups[1];
  EXPECT_EQ(Values(find.m_stuOut.returnedCount, group.groupID, group.cutoutPolicy, group.taskIDs[1], group.eventType,
                   group.dispositions[0].similarity),
            "2 g -1 8 e 80");

  const auto modify = std::make_unique<CReqModifyRemoteExperienceRegistryGroup>();
  modify->m_stuIn.group.dispositionCount = 1;
  EXPECT_EQ(Call(*modify), Service + "modifyGroup " + Line(R"({"Channel":0,"Disposition":[{"DeployedChannel":0,
      "Enable":false,"Similarity":0}],"Group":{"Enable":false,"GroupDetail":"","GroupID":"","GroupName":"",
      "Similarity":0}})"));
  EXPECT_TRUE(Accepts(*modify, R"({"result":true,"params":{"ErrCode":3,"TaskIds":[4],"ChannelIntelliList":[5,6]}})"));
  const NET_OUT_MODIFY_REMOTE_EXPERIENCE_REGISTRY_GROUP& changed = modify->m_stuOut;
  EXPECT_EQ(Values(changed.errCode, changed.taskIDs[0], changed.channelCount, changed.channels[1]), "3 4 2 6");
  EXPECT_EQ(Call<CReqDeleteRemoteExperienceRegistryGroup>({.channel = 4, .groupID = "g"}),
            Service + "deleteGroup " + Line(R"({"Channel":4,"GroupID":"g"})"));

  CReqGetRemoteExperienceRegistryGroupSpaceInfo space;
  EXPECT_EQ(Call(space), Service + "getGroupSpaceInfo " + Line(R"({"Channel":0,"GroupType":""})"));
  EXPECT_TRUE(Accepts(space, R"({"result":true,"params":{"TotalSize":1,"FreeSize":2,"TotalCount":3,"FreeCount":4}})"));
  const auto& s = space.m_stuOut;
  EXPECT_EQ(Values(s.totalSize, s.freeSize, s.totalCount, s.freeCount), "1 2 3 4");
  CReqReAbstractRemoteExperienceRegistryGroup again;
  again.m_stuIn.groupIDCount = 1;
  EXPECT_EQ(Call(again), Service + "groupReAbstract " + Line(R"({"Channel":0,"GroupID":[""]})"));
  EXPECT_TRUE(Accepts(again, R"({"result":true,"params":{"Token":7}})"));
  EXPECT_EQ(again.m_stuOut.token, 7u);
}

TEST(ExperienceRegistry, Capabilities) {
  const auto types = std::make_unique<NET_REMOTE_EXPERIENCE_REGISTRY_GROUP_TYPE_CAPS[]>(1);
  const auto get = std::make_unique<CReqGetAppendRemoteExperienceRegistryCaps>();
  EXPECT_EQ(Call(*get), Service + "getCaps " + Line(R"({"AlgoType":"","Channel":0})"));
  get->m_stuOut.groupTypeCapacity = 1;
  get->m_stuOut.groupTypes = types.get();
  EXPECT_TRUE(Accepts(*get, R"({"result":true,"params":{"MaxGroupNum":3,"AlgoList":[{"AlgoName":"a","Subclasses":true}],
      "OpenAlgoList":["b"],"GroupTypeList":[{"GroupType":"t","SupportedScenes":[1,2,3,4],
      "SupportedObjects":[{"ObjectType":"o"}]},{}]}})"));
  const NET_OUT_GET_APPEND_REMOTE_EXPERIENCE_REGISTRY_CAPS& r = get->m_stuOut;
  EXPECT_EQ(Values(r.maxGroupNum, r.algos[0].algoName, r.algos[0].subclasses, r.openAlgos[0], r.groupTypeCount,
                   types[0].supportedSceneCount, types[0].supportedObjects[0].objectType),
            "3 a 1 b 1 4 o");
}

TEST(ExperienceRegistry, Pictures) {
  const auto append = std::make_unique<CReqMultiAppendRemoteExperienceRegistry>();
  EXPECT_EQ(Call(*append),
            Service + "multiAppend " + Line(R"({"Channel":0,"Info":{"DetectWay":0,"State":false,"Token":0}})"));
  append->m_stuIn.picCount = 1;
  append->m_stuIn.pictures[0].imageWidth = 5;
  append->m_stuIn.pictures[0].objectRectCount = 1;
  append->m_stuIn.pictures[0].objectRects[0] = {-5, 2, 3, 4};
  EXPECT_EQ(Json::Write(Tree(Sent(*append))["params"]["PicInfo"]), Line(R"([{"BigID":"","BigName":"","EventInfo":{
      "Channel":0,"Class":"","ObjectType":"","PtzPresetId":0,"RuleType":"","UTC":0},"GroupID":"","Image":{"FilePath":"",
      "Height":0,"Length":0,"Offset":0,"Width":5},"ObjectRect":[[-5,2,3,4]],"SmallName":""}])"));
  EXPECT_NE(append->Deserialize(R"({"result":false,"params":{"ErrCode":[1,2,3],"SuccessPicInfo":[{"ID":"i"}]}})", 0),
            0);
  EXPECT_EQ(Values(append->m_stuOut.errCodeCount, append->m_stuOut.successCount, append->m_stuOut.success[0].id),
            "3 1 i");

  CReqStartFindRemoteExperienceRegistry start;
  start.m_stuIn.featureStateCount = 9;
  EXPECT_EQ(Call(start), Service + "startFind " + Line(R"({"Channel":0,"Condition":{"FeatureState":[0,0,0,0,0]}})"));
  EXPECT_TRUE(Accepts(start, R"({"result":true,"params":{"TotalCount":8,"Token":7}})"));
  EXPECT_EQ(Values(start.m_stuOut.Out.dwSize, start.m_stuOut.Out.totalCount, start.m_stuOut.token), "8 8 7");

  const auto pictures = std::make_unique<NET_REMOTE_EXPERIENCE_REGISTRY_PIC_INFO[]>(2);
  CReqDoFindRemoteExperienceRegistry find;
  find.m_stuIn = {7, 4, {.beginNumber = 1, .count = 2}};
  find.m_stuOut.capacity = 2;
  find.m_stuOut.pictures = pictures.get();
  EXPECT_EQ(Call(find),
            Service + "doFind " + Line(R"({"Channel":4,"Condition":{"BeginNumber":1,"Count":2,"Token":7}})"));
  EXPECT_TRUE(Accepts(find, R"({"result":true,"params":{"Results":{"Found":25,"PicInfoList":[{"Object":[1,2,3]},
      {"Object":[1,2,3,4],"Image":{"Length":5},"EventInfo":{"Class":"c"},"SmallName":"s"},{}]}}})"));
  const NET_REMOTE_EXPERIENCE_REGISTRY_PIC_INFO& p = pictures[1];
  EXPECT_EQ(Values(find.m_stuOut.found, find.m_stuOut.returnedCount, pictures[0].objectRect.top, p.objectRect.bottom,
                   p.imageLength, p.eventClass, p.smallName),
            "25 2 0 4 5 c s");
  EXPECT_EQ(Call<CReqStopFindRemoteExperienceRegistry>({7, 4}),
            Service + "stopFind " + Line(R"({"Channel":4,"Token":7})"));

  const auto again = std::make_unique<CReqReAbstractRemoteExperienceRegistry>();
  again->m_stuIn.picCount = 1;
  EXPECT_EQ(Call(*again),
            Service + "reAbstract " + Line(R"({"Channel":0,"GroupID":"","PicInfoList":[{"SmallID":""}]})"));
  EXPECT_EQ(Call<CReqGetAppendRemoteExperienceRegistryDetectToken>({.channel = 4}),
            Service + "getDetectToken " + Line(R"({"Channel":4})"));
  CReqDownloadRemoteExperienceRegistryPiece piece;
  EXPECT_EQ(Call(piece), Service + "downloadPiece " +
                             Line(R"({"Channel":0,"fileName":"","groupType":"","needLength":0,"offset":0})"));
  piece.m_stuOut.Reserved[0] = 7;
  EXPECT_TRUE(Accepts(piece, R"({"result":true,"params":{"fileLength":5,"packetLength":6}})"));
  EXPECT_EQ(Values(piece.m_stuOut.fileLength, piece.m_stuOut.packetLength, piece.m_stuOut.Reserved[0]), "5 6 7");
}
