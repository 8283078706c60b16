#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/inspection/detection_levels.h"
#include "zqprotocolstack/inspection/package_search.h"
#include "zqprotocolstack/inspection/unpacking.h"

TEST(PackageSearch, Finds) {
  const auto in = std::make_unique<NET_IN_XRAY_PACKAGE_START_FIND>();
  EXPECT_EQ(Call<CReqStartFindXRayPkg>(*in),
            "XRayPackageFind.startFind " + Line(R"({"Condition":{"SimilarityRange":[0,0]}})"));
  *in = {0, 2, {2024, 1, 2, 3, 4, 5}, {2025, 1, 2, 3, 4, 5}, {300, 80}, 2, {1, 0}, 1, {"Toy"}};
  EXPECT_EQ(Call<CReqStartFindXRayPkg>(*in),
            "XRayPackageFind.startFind " + Line(R"({"Condition":{"StartTime":"2024-01-02 03:04:05",
                "EndTime":"2025-01-02 03:04:05","TimeOrder":1,"SimilarityRange":[44,80],"ObjectType":["Knife","","Toy"]}})"));
  EXPECT_EQ(Call<CReqSetFindXRayPkgOffset>({7, 8}),
            "XRayPackageFind.setFindOffset " + Line(R"({"Token":7,"Offset":8})"));

  const auto records = std::make_unique<NET_XRAY_PACKAGE_FIND_INFO[]>(2);
  CReqDoFindXRayPkg next;
  next.SetRequest({}, {7, 8}, {sizeof next.m_stuOut, 2, 0, {}, records.get()});
  EXPECT_TRUE(Accepts(next, R"({"result":true,"params":{"Items":[{"Time":"2024-01-02 03:04:05","ChannelIn":1,
      "ChannelOut":2,"User":"me","ViewInfo":[{"ViewType":2,"EnergyLength":3,"EnergyPath":"e","ColorLength":4,
      "ColorPath":"c","ColorOverlayLength":5,"ColorOverlayPath":"o","Object":[{"Type":"Knife","Grade":2,"Similarity":6},
      {"Type":"Toy"}]}]},{},{}]}})"));
  const auto& [time, channelIn, channelOut, user, views, rest] = records[0];
  const auto& view = views[0];
  EXPECT_EQ(Values(next.m_stuOut.RetCount, time.Second, channelIn, channelOut, user, view.ViewType, view.EnergyLength,
                   view.EnergyPath, view.ColorLength, view.ColorPath, view.ColorOverlayLength, view.ColorOverlayPath),
            "2 5 1 2 me 2 3 e 4 c 5 o");
  EXPECT_EQ(Values(view.ObjectCount, view.Objects[0].Type, view.Objects[0].TypeName, view.Objects[0].Grade,
                   view.Objects[0].Similarity, view.Objects[1].Type, view.Objects[1].TypeName, view.Objects[1].Grade),
            "2 1  2 6 0 Toy -1");
  EXPECT_EQ(views[1].ObjectCount, 0);
}

TEST(PackageSearch, Downloads) {
  EXPECT_EQ(Call<CReqXRayDownloadRecord>({0, {2024, 1, 2, 3, 4, 5}, {}, 6}),
            "XRayRecordDownload.getRecord " + Line(R"({"Condition":{"Channel":6,"StartTime":"2024-01-02 03:04:05",
                                                        "EndTime":"0000-00-00 00:00:00"}})"));
  CReqXRayDownloadRecord download;
  EXPECT_TRUE(Accepts(download, R"({"result":true,"params":{"FileInfo":{"Path":"/a","Size":5000000000}}})"));
  EXPECT_EQ(Values(download.m_stuOut.Path, download.m_stuOut.Size), "/a 5000000000");
}

TEST(Unpacking, Calls) {
  const auto check = std::make_unique<NET_IN_XRAY_UPLOAD_UNPACKING_CHECK_INFO>();
  *check = {.UTC = 1,
            .UTCMS = 2,
            .PackageTag = "tag",
            .RelatedImage = {{3, 4, 5}},
            .RelatedImageCount = 1,
            .AlarmTime = 6,
            .CitizenName = "name",
            .Sex = 2,
            .CitizenIDNo = "no",
            .Age = 7,
            .ContrabandClassCount = 2,
            .ProcessMode = -1,
            .Checker = "checker",
            .AlarmLocation = "here",
            .ContrabandClass = {3, 0},
            .PlaceOfDeparture = "from",
            .Destination = "to"};
  const auto request = std::make_unique<CReqXRayUploadUppackingCheck>();
  request->SetRequest({}, *check);
  EXPECT_EQ(Call(*request), "UnpackingManager.uploadUnpackingCheckInfo " + Line(R"({"CheckInfo":{"UTC":1,"UTCMS":2,
      "PackageTag":"tag","RelatedImage":[{"ImageType":3,"Offset":4,"Length":5}],"AlarmTime":6,"IdentityInfo":
      {"CitizenName":"name","Sex":"Female","CitizenIDNo":"no","Age":7},"ContrabandClass":["Gun",""],"Checker":"checker",
      "AlarmLocation":"here","PlaceOfDeparture":"from","Destination":"to"}})"));

  const auto status = std::make_unique<CReqSetWaybillStatus>();
  status->m_stuIn.Flag = 5;
  EXPECT_EQ(Call(*status), "XRayUnpackingTableManager.setWaybillStatus " + Line(R"({"Flag":5})"));
  const auto waybills = std::make_unique<CReqSetWaybillInfo>();
  waybills->m_stuIn.WaybillCount = 1;
  std::strcpy(waybills->m_stuIn.Waybills[0].Number, "no");
  EXPECT_EQ(Call(*waybills),
            "XRayUnpackingTableManager.setWaybillInfo " + Line(R"({"WaybillInfo":[{"Number":"no"}]})"));
  const auto result = std::make_unique<CReqSetUnpackingResultWithPacket>();
  std::strcpy(result->m_stuIn.Package.PackageTag, "tag");
  EXPECT_EQ(Call(*result), "XRayUnpackingTableManager.setUnpackingResultWithPacket " +
                               Line(R"({"Content":{"UnpackingResult":{"PackageTag":"tag"}}})"));
}

TEST(DetectionLevels, ComeBackAsTheyWere) {
  const std::string group = R"({"GroupType":"Knife","GroupEnable":true,"GroupGrade":2,"GroupColor":7,
      "GroupEventHandler":{"AlarmOutChannels":[1,2],"AlarmOutEnable":true,"AlarmOutLatch":3,"MessageEnable":true,
      "VoiceEnable":false,"Voice":{"AudioFileName":"a"},"MoveStop":true,"BeepEnable":false},
      "Objects":[{"Type":"Toy","Enable":true,"DetectThreshold":4}]})";
  const std::string params = R"({"CurrentLevel":5,"MultiLevelConfig":[{"Level":6,"DefaultReferenceLevel":0,"Name":"n",
                                 "ObjectGroups":[)" +
                             group + R"(],"SlaveViewObjectGroups":[)" + group + "]}]}";
  const auto levels = std::make_unique<NET_XRAY_MULTI_LEVEL_CONFIG[]>(2);
  CGetXRayMultiLevelDetectCfg get;
  get.SetRequest({}, {}, {.dwSize = sizeof get.m_stuOut, .LevelCount = 1, .LevelConfigs = levels.get()});
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":)" + params + "}"));
  EXPECT_EQ(Values(get.m_stuOut.CurrentLevel, get.m_stuOut.ReturnedLevelCount, levels[0].ObjectGroups[0].GroupType),
            "5 1 1");
  EXPECT_EQ(Call<CSetXRayMultiLevelDetectCfg>(get.m_stuOut), "XRayMultiLevelDetectConfig.setConfig " + Line(params));
  EXPECT_TRUE(Accepts(get, R"({"result":true,"params":{"CurrentLevel":9,"MultiLevelConfig":[{},{},{}]}})"));
  EXPECT_EQ(Values(get.m_stuOut.CurrentLevel, get.m_stuOut.ReturnedLevelCount), "-1 3");
}
