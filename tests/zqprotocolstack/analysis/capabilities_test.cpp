#include "zqprotocolstack/analysis/capabilities.h"

#include "zqprotocolstack/check_request.h"

TEST(Capabilities, Capabilities) {
  const auto caps = std::make_unique<CReqAnalyseGetCaps>();
  EXPECT_EQ(Call(*caps), "intelli.getCaps " + Line(R"({"capsName":"Algorithm"})"));
  caps->SetRequest({}, 13);
  int length;
  EXPECT_FALSE(caps->Serialize(&length));
  const auto read = [&](uint32_t group, const std::string& members) {
    caps->SetRequest({}, group);
    EXPECT_TRUE(Accepts(*caps, R"({"result":true,"params":{"caps":{)" + members + "}}}"));
    return Json::Write(Tree(Sent(*caps))["params"]["capsName"]);
  };
  const std::string capacity =
      R"("TotalCapacity":[{"Class":"Normal","Type":["CrossLineDetection"],"Number":3,"NeedResources":4}])";
  EXPECT_EQ(read(0, R"("SupportedScene":["Traffic","Mosaic","x"],)" + capacity), "null\n");
  const NET_ANALYSE_CAPS_DEFAULT& all = caps->m_stuDefault;
  EXPECT_EQ(Values(all.SceneCount, all.Scenes[0], all.Scenes[1], all.Scenes[2], all.CapacityCount,
                   all.Capacities[0].Class, all.Capacities[0].TypeCount, all.Capacities[0].Types[0].value,
                   all.Capacities[0].Number, all.Capacities[0].NeedResources),
            "3 2 93 0 1 1 1 2 3 4");
  read(1,
       R"("Algorithm":[{"Class":"City","AlgorithmVersion":"v","AlgorithmVendor":"Omrel","AlgorithmLibVersion":"l"}])");
  const NET_INTELLI_ALGORITHM_INFO& algorithm = caps->m_stuAlgorithm.Algorithms[0];
  EXPECT_EQ(
      Values(algorithm.Class, algorithm.AlgorithmVersion, algorithm.AlgorithmVendor, algorithm.AlgorithmLibVersion),
      "22 v 3 l");
  read(2, capacity + R"(,"TotalDecodeCaps":1,"TotalComputingCaps":2,"SingleTaskComputingCaps":3)");
  EXPECT_EQ(Values(caps->m_stuTotalCapacity.CapacityCount, caps->m_stuTotalCapacity.TotalDecodeCaps,
                   caps->m_stuTotalCapacity.TotalComputingCaps, caps->m_stuTotalCapacity.SingleTaskComputingCaps),
            "1 1 2 3");

  const std::string sdk = R"("SdkInfo":[{"ApiVersion":1,"Compiler":2,"Name":"n","SdkVersion":"s"}])",
                    storage =
                        R"("Storage":)" + ListOf(20, R"({"Type":"File","Addr":1,"Size":2,"Fstype":"ubifs","Block":3})"),
                    build = R"("BuildInfo":{"Svn":{"Revision":5,"Addr":"a"},"PackName":"p"})";
  read(3, R"("SupportOnlyAlgorithmUpgrade":true,"SupportUpgradeAIType":[{)" + sdk + "}]," + storage + "," + build);
  const NET_ANALYSE_CAPS_UPGRADE& upgrade = caps->m_stuUpgrade;
  EXPECT_EQ(Values(upgrade.SupportOnlyAlgorithmUpgrade, upgrade.AITypeListed, upgrade.AITypeCount,
                   upgrade.AITypes[0].SdkInfoCount, upgrade.AITypes[0].SdkInfos[0].SdkVersion,
                   upgrade.Storage.StorageCount, upgrade.Storage.Storages[15].Fstype, upgrade.BuildInfo.SvnAddr),
            "1 1 1 1 s 16 3 a");
  EXPECT_EQ(read(8, R"("SupportUpgradeAIType":[{},{)" + sdk + R"(,"ModelInfo":[{"Name":"m","Version":"v"}]}])"),
            "\"SupportUpgradeAIType\"\n");
  const NET_ANALYSE_AI_TYPE_INFO& type = caps->m_stuUpgradeAIType.AITypes[1];
  EXPECT_EQ(Values(type.SdkInfos[0].Compiler, type.ModelInfoCount, type.ModelInfos[0].Version), "2 1 v");
  EXPECT_STREQ(upgrade.AITypes[0].SdkInfos[0].SdkVersion, "s");
  read(4, R"("PlatformInfo":{"Platform":"p","Engine":"e","EngineVersion":"v"})");
  EXPECT_EQ(
      Values(caps->m_stuPlatformInfo.Platform, caps->m_stuPlatformInfo.Engine, caps->m_stuPlatformInfo.EngineVersion),
      "p e v");
  EXPECT_EQ(read(6, R"("SupporAnalyseTaskManager":true)"), "\"SupporAnalyseTaskManager\"\n");
  EXPECT_EQ(Values(caps->m_stuTaskManager.Support, caps->m_stuFeatureDB.Support), "1 0");
  read(9, storage);
  read(10, build);
  read(12, R"("AISolutionList":[{"AMCC":"a","SolutionType":"IRSolution"}])");
  EXPECT_EQ(Values(caps->m_stuStorage.Storage.StorageCount, caps->m_stuBuildInfo.BuildInfo.SvnRevision,
                   caps->m_stuAISolutionList.SolutionCount, caps->m_stuAISolutionList.Solutions[0].SolutionType),
            "16 5 1 6");
}
