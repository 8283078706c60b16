#include "zqprotocolstack/analysis/dial_recognition.h"

#include "zqprotocolstack/check_request.h"
#include "zqprotocolstack/events/traffic/hazards.h"

TEST(DialRecognition, Tasks) {
  EXPECT_EQ(Call<CReqDialRecognitionAddTaskEx>({0, 1, 2, 2}),
            "DialRecognition.addTaskEx " + Line(R"({"PresetID":2,"TaskInfo":{"Type":"QRCodeCheck"},"channel":1})"));
  CReqDialRecognitionAddTask add;
  add.SetRequest({}, {0, 1, 2});
  EXPECT_EQ(Call(add), "DialRecognition.addTask " + Line(R"({"PresetID":2,"channel":1})"));
  const struct {
    const char* sent;
    int32_t result;
  } cases[] = {{"0", 1}, {"2", 2}, {"1", 0}, {"3", 0}};
  for (const auto& c : cases) {
    EXPECT_EQ(add.Deserialize(
                  (R"({"result":true,"params":{"TaskID":"t","addResult":)" + std::string(c.sent) + "}}").c_str(), 0),
              0);
    EXPECT_EQ(Values(add.m_stuOut.emAddResult, add.m_stuOut.szTaskID), Values(c.result, "t"));
  }
}

TEST(DialRecognition, Results) {
  const auto attach = std::make_unique<CReqTaskProc>();
  const NET_DIAL_TASK_STATE_INFO& r = attach->m_stuNotice;
  EXPECT_EQ(Call(*attach), "DialRecognition.attachTaskProc null\n");
  const std::string notice = R"({"method":"DialRecognition.notifyTaskState","params":{"TaskID":"t","StateInfo":
                                 {"State":"Succeeded","ErrorCode":"AlgoError"},)";
  EXPECT_TRUE(Accepts(*attach, notice + R"("Info":{"Channel":1,"PresetID":2,"Type":"Meter","DialResult":"5 V",
                                            "ImageInfo":[{"PicType":0,"Length":6},{"PicType":1,"FilePath":"f"}]}}})"));
  ASSERT_TRUE(r.pResult);
  for (const auto* dial : {&r.stuDialRecognition, static_cast<const NET_DIAL_RECOGNITION_INFO*>(r.pResult)})
    EXPECT_EQ(
        Values(r.szTaskID, r.emState, r.emErrorCode, r.emCode, dial->nPresetID, dial->emType, dial->szDialResult,
               dial->nImageNum, dial->stuImages[0].nPicType, dial->stuImages[1].nPicType, dial->stuImages[7].nPicType),
        "t 2 3 1 2 3 5 V 2 0 -1 -1");

  EXPECT_TRUE(Accepts(*attach, notice + R"("Code":"ElectricFaultDetect","Info":{"Class":"ElectricDetect","UTC":86400,
      "EnableRules":["CorrosionDetect"],"AirborneDetect":[{"Type":"Kite","BoundingBox":[1,2,3,4]}],"DoorDetect":
      [{"State":"Close"}],"NestDetect":[{"BoundingBox":[5,6,7,8]}],"SceneImage":{"Length":9}}}})"));
  ASSERT_TRUE(r.pResult);
  const auto& fault = *static_cast<const NET_ELECTRIC_FAULT_INFO*>(r.pResult);
  EXPECT_EQ(Values(fault.emClass, fault.stuUTC.Day, fault.emEnableRules[0], fault.nAirborneNum,
                   fault.stuAirborne[0].emState, fault.stuAirborne[0].stuBoundingBox.right, fault.stuDoor[0].emState,
                   fault.stuNest[0].stuBoundingBox.top, fault.stuSceneImage.Length, fault.stuSceneImage.IndexInData),
            "58 2 11 1 3 3 2 6 9 -1");

  EXPECT_TRUE(Accepts(*attach, notice + R"("Code":"QRCodeCheck","Info":{"Name":"n","QRCode":"q"}}})"));
  ASSERT_TRUE(r.pResult);
  EXPECT_STREQ(static_cast<const NET_QRCODE_CHECK_INFO*>(r.pResult)->szQRCode, "q");
  EXPECT_TRUE(Accepts(*attach, notice + R"("Code":"Other"}})"));
  EXPECT_EQ(Values(r.emCode, r.pResult == nullptr), "0 1");
}
