#include "zqprotocolstack/analysis/variable_caps.h"

#include "zqprotocolstack/check_request.h"

TEST(VariableCaps, Calls) {
  CReqDevVariableCapsManagerCheckStart start;
  NET_VARIABLE_CAPS_TABLE table = {0, {2}};
  start.m_stuIn = {.Channel = 4, .PtzPresetID = {5, 6}, .PtzPresetIDCount = 2, .FuncType = 7};
  const std::string rest = R"("Channel":4,"PtzPresetID":[5,6],"FuncType":"SmartMotion")";
  EXPECT_EQ(Call(start), "DevVariableCapsManager.checkStart " + Line("{" + rest + "}"));
  start.m_stuIn.pTable = &table;
  EXPECT_EQ(Call(start), "DevVariableCapsManager.checkStart " + Line(R"({"Table":{"Enable":true},)" + rest + "}"));

  const std::string reply = R"({"result":true,"params":{"Reboot":true,"FunTypes":[{"ExclusionType":["Normal","x"],
      "PtzPresetID":8,"OutofResourcesType":[5,6,true]},{}]}})";
  EXPECT_FALSE(Accepts(start, reply));
  const auto types = std::make_unique<NET_VARIABLE_FUN_TYPE_INFO[]>(1);
  start.m_stuOut.FunTypes = types.get();
  start.m_stuOut.nMaxCount.value = 1;
  EXPECT_TRUE(Accepts(start, reply));
  EXPECT_EQ(Values(start.m_stuOut.Reboot, start.m_stuOut.nRetCount, types[0].ExclusionTypeCount,
                   types[0].ExclusionType[0], types[0].ExclusionType[1], types[0].PtzPresetID,
                   types[0].OutofResourcesType[0], types[0].OutofResourcesType[1], types[0].OutofResourcesType[2]),
            "-1 1 2 5 0 8 5 0 0");

  CReqDevVariableCapsManagerGetFuncTypeList list;
  EXPECT_EQ(Call(list), "DevVariableCapsManager.getFuncTypeList null\n");
  EXPECT_TRUE(Accepts(list, R"({"result":true,"params":{"FuncTypeList":["Intelligent"]}})"));
  EXPECT_EQ(Values(list.m_stuOut.FuncTypeListNum, list.m_stuOut.FuncTypeList[0]), "1 11");
}
