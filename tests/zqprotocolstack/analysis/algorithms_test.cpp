#include "zqprotocolstack/analysis/algorithms.h"

#include "zqprotocolstack/check_request.h"

TEST(Algorithms, Queries) {
  const auto query = std::make_unique<CReqQueryAlgorithmManager>();
  EXPECT_EQ(Call(*query), "AlgorithmManager.query " + Line(R"({"AlgIds":[]})"));
  EXPECT_TRUE(Accepts(*query, R"({"result":true,"params":{"Algos":[{"AlgoPackId":1,"Enable":true,"Name":"n","Type":"t",
      "AlgId":"a","UserData":{"AlarmId":2},"PresetAlgId":"p"}]}})"));
  const NET_ALGORITHM_MANAGER_INFO& r = query->m_stuOut.Algos[0];
  EXPECT_EQ(
      Values(query->m_stuOut.AlgoCount, r.AlgoPackId, r.Enable, r.Name, r.Type, r.AlgId, r.AlarmId, r.PresetAlgId),
      "1 1 1 n t a 2 p");
  CGetAlgMatchInfo match;
  EXPECT_FALSE(Accepts(match, R"({"result":true})"));
  EXPECT_TRUE(Accepts(match, R"({"result":true,"params":{"MatchType":"AlgorithmPartition","Info":"i"}})"));
  EXPECT_EQ(Values(match.m_stuOut.MatchType, match.m_stuOut.Info), "2 i");
}

TEST(Algorithms, Import) {
  CImportByUrl import;
  EXPECT_EQ(Call(import),
            "AlgoPackManager.importByUrl " +
                Line(R"({"AlgoPackName":"","AlgoSolution":"","AlgoTemplateCfg":null,"CheckSum":"","Url":""})"));
  const auto object = std::make_unique<NET_ALGO_TEMPLATE_OBJECT>();
  object->Key = 1;
  object->AttributeNum = 2;
  object->Attribute[0].AttrID = 3;
  object->Attribute[0].AttrMapNum = 1;
  object->Attribute[0].AttrMap[0] = {"v", 4, {}};
  NET_ALGO_TEMPLATE_CFG templates[] = {{"n", "t", "a", 5, {1}, object.get(), {}}, {}};
  import.SetRequest({}, {0, {}, "u", "c", "p", 3, {2}, templates});
  EXPECT_EQ(Call(import), "AlgoPackManager.importByUrl " + Line(R"({"AlgoPackName":"p","AlgoSolution":"OD_OC_Solution",
      "CheckSum":"c","Url":"u","AlgoTemplateCfg":[{"AlgoID":"a","Name":"n","Type":"t","UserData":{"AlarmId":5},"Objects":[
      {"Key":1,"Label":"","Attribute":[{"AttrID":3,"AttrName":"","AttrMap":[{"Key":4,"Value":"v"}]},
      {"AttrID":0,"AttrName":""}]}]},{"AlgoID":"","Name":"","Type":"","UserData":{"AlarmId":0},"Objects":null}]})"));
  EXPECT_FALSE(Accepts(import, R"({"result":true})"));
  EXPECT_TRUE(Accepts(import, R"({"result":true,"params":{"TaskID":6}})"));
  EXPECT_EQ(import.m_stuOut.TaskID, 6u);
  EXPECT_EQ(Call<CCancelImport>({0, 6}), "AlgoPackManage.cancelImport " + Line(R"({"TaskID":6})"));

  CAttachImportResult attach;
  EXPECT_EQ(Call(attach), "AlgoPackManager.attachImportResult " + Line(R"({"TaskID":[]})"));
  EXPECT_TRUE(Accepts(attach, R"({"method":"client.notifyAlgoPackResult","params":{"Infos":[{"TaskID":6,"State":"s",
      "Progress":50,"FailedCode":65535},{"FailedCode":7},{"FailedCode":12},{}]}})"));
  const NET_IMPORT_RESULT_INFO(&r)[32] = attach.m_stuNotice.Infos;
  EXPECT_EQ(Values(attach.m_stuNotice.InfosNum, r[0].TaskID, r[0].State, r[0].Progress, r[0].FailedCode,
                   r[1].FailedCode, r[2].FailedCode, r[3].FailedCode),
            "4 6 s 50 11 7 -1 -1");
}
