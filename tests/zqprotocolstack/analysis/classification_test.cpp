#include "zqprotocolstack/analysis/classification.h"

#include "zqprotocolstack/analysis/variable_caps.h"
#include "zqprotocolstack/check_request.h"

TEST(Classification, Classes) {
  CReqClassifyManagerGetClassify get;
  EXPECT_FALSE(Accepts(get, R"({"result":true,"params":{}})"));
  const auto classes = std::make_unique<NET_CLASSIFY_INFO[]>(3);
  std::strcpy(classes[1].fileName, "kept");
  for (const int room : {0, -1, 3}) {
    get.m_stuOut = {sizeof get.m_stuOut, {room}, 0, classes.get()};
    EXPECT_EQ(
        get.Deserialize((R"({"result":true,"params":{"result":)" +
                         ListOf(5, R"({"classifyId":4,"version":"v","classifyResource":{"algorithmType":"IRSolution",
        "preTrainCheck":{"imgFormat":["123456789012"],"labelLimit":{"maxNumMarkTypeLevel3":5},"maxImgSize":[6]},
        "supportMarkTypeShape":["s"]}})") +
                         "}}")
                            .c_str(),
                        0),
        0);
    EXPECT_EQ(get.m_stuOut.nRetCount, room > 0 ? room : 0);
  }
  const NET_CLASSIFY_INFO& r = classes[1];
  const NET_PRE_TRAIN_CHECK& check = r.classifyResource.preTrainCheck;
  EXPECT_EQ(Values(r.classifyId, r.fileName, r.version, r.classifyResource.algorithmType, check.imgFormat[0],
                   check.labelLimit.maxNumMarkTypeLevel3, check.maxImgSize[0], check.maxImgSize[1],
                   r.classifyResource.supportMarkTypeShape[0]),
            "4  v 6 123456789 5 6 0 s");
}

TEST(Classification, PickUp) {
  CReqGetAiPickUpWorkState state;
  state.SetRequest({}, {4});
  EXPECT_EQ(Call(state), "AiPickUp.getWorkState " + Line(R"({"channel":4})"));
  EXPECT_TRUE(Accepts(state, R"({"params":{"State":5}})"));
  EXPECT_EQ(state.m_stuOut.value, 5);
  CReqGetAiPickUpDeviceInfo info;
  EXPECT_TRUE(Accepts(info, R"({"params":{"MAC":"m","CPUMainVer":4,"CPUExtraVer":5,"CPUAiVer":6,"IP":"i"}})"));
  EXPECT_EQ(Values(info.m_stuOut.MAC, info.m_stuOut.CPUMainVer, info.m_stuOut.CPUExtraVer, info.m_stuOut.CPUAiVer,
                   info.m_stuOut.IP),
            "m 4 5 6 i");
}

TEST(VariableCaps, Calls) {
  CReqDevVariableCapsManagerCheckStart start;
  NET_VARIABLE_CAPS_TABLE table = {0, {2}};
  start.m_stuIn = {.Channel = 4, .PtzPresetID = {5, 6}, .PtzPresetIDCount = 2, .FuncType = 7};
  const std::string rest = R"("Channel":4,"PtzPresetID":[5,6],"FuncType":"SmartMotion")";
  EXPECT_EQ(Call(start), "DevVariableCapsManager.checkStart " + Line("{" + rest + "}"));
  start.m_stuIn.pTable = &table;
  EXPECT_EQ(Call(start), "DevVariableCapsManager.checkStart " + Line(R"({"Table":{"Enable":true},)" + rest + "}"));

  const std::string reply = R"({"result":true,"params":{"Reboot":true,"FunTypes":[{"ExclusionType":["Normal","x"],
      "PtzPresetID":8,"OutofResourcesType":[5,6,"1"]},{}]}})";
  EXPECT_FALSE(Accepts(start, reply));
  const auto types = std::make_unique<NET_VARIABLE_FUN_TYPE_INFO[]>(1);
  start.m_stuOut.FunTypes = types.get();
  start.m_stuOut.nMaxCount.value = 1;
  EXPECT_TRUE(Accepts(start, reply));
  EXPECT_EQ(Values(start.m_stuOut.Reboot, start.m_stuOut.nRetCount, types[0].ExclusionTypeCount,
                   types[0].ExclusionType[0], types[0].ExclusionType[1], types[0].PtzPresetID,
                   types[0].OutofResourcesType[0], types[0].OutofResourcesType[1]),
            "-1 1 2 5 0 8 5 0");

  CReqDevVariableCapsManagerGetFuncTypeList list;
  EXPECT_EQ(Call(list), "DevVariableCapsManager.getFuncTypeList null\n");
  EXPECT_TRUE(Accepts(list, R"({"result":true,"params":{"FuncTypeList":["Intelligent"]}})"));
  EXPECT_EQ(Values(list.m_stuOut.FuncTypeListNum, list.m_stuOut.FuncTypeList[0]), "1 11");
}
